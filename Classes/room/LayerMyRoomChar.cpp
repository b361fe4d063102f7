/*
 * Fills the row of character cards from Util::faceDataList and Util::slotCount, and opens a
 * character's sheet when its card is tapped. Card 0 adds a slot, so card n stands for list entry n
 * - 1, and callers from outside pass list indices, not card numbers. While a sheet is open, status
 * points to it and carries refreshes and deletions on to it; the sheet clears that pointer and
 * calls reload() when it closes.
 */
#include "room/LayerMyRoomChar.h"
#include "Engine.h"
#include "Sounds.h"
#include "common/CardRow.h"
#include "common/Slots.h"
#include "room/LayerMyStatus.h"

namespace {
constexpr Size cell{190, 290};
constexpr float withLongEars = 360;        // the row's height: nobody is cut off
constexpr int slotsInSight = 4;
}

LayerMyRoomChar::LayerMyRoomChar(LayerMyRoom* room) : RoomTab(room) {
    for (auto& who : Util::faceDataList) Util::makeFaceData(who);
    row = add(make<CardRow>(CardRow::Plan{
        .cell = cell,
        .count = [] { return Util::slotCount + 1; },
        .fill = [this](Node* card, int index) { fill(card, index); },
        .onTap = [this](int index) { tableCellTouched(index); },
        .arrows = {.left = leftArrow, .right = rightArrow},
    }));
    reload();
}

void LayerMyRoomChar::reload() {
    // Four slots make five cards with the adding one, 5 * 190 = 950 wide, centred and standing
    // still; from five slots on the row takes the full width and scrolls.
    int count = Util::slotCount;
    bool scrolls = count > slotsInSight;
    float width = scrolls ? size.width : cell.width * float(count + 1);
    row->reload({(size.width - width) / 2, 132, width, withLongEars}, scrolls);
}

void LayerMyRoomChar::fill(Node* card, int index) {
    if (index == 0) {
        card->add(NineSlice::frame("box_4.png", {171, 275}));
        card->add(Sprite::frame("add.png"));
    } else if (index > int(Util::faceDataList.size())) {
        // Past the end of the list the slot is empty. Opening it hands the sheet an index beyond
        // the list, which makes a new character.
        fillCard(card, {"box_1.png"});
    } else {
        auto& who = Util::faceDataList[index - 1];
        fillCard(card, {.frame = who.visible ? "box_3.png" : "box_1.png", .name = who.name, .figure = slots::figureOf(who), .isOnHub = who.visible});
    }
}

void LayerMyRoomChar::tableCellTouched(int index) {
    playThemeEffect("ui_base_1.mp3");
    if (index > 0) open(index - 1);
    else if (!Util::isTutorial) addSlot();
}

void LayerMyRoomChar::addSlot() {
    slots::add();
    // The count is read after slots::add(), so that the index is that of the last slot.
    open(Util::slotCount - 1);
}

void LayerMyRoomChar::open(int listIndex) {
    setPause();
    if (Util::isTutorial) room->showTutorial(Guide::TakePhoto);
    status = add(make<LayerMyStatus>(this, listIndex), {}, 10);
}

void LayerMyRoomChar::setCharStatus(int listIndex) {
    // The tap counts cards, hence the + 1; it creates the sheet at once, so status can be used on
    // the next line.
    tableCellTouched(listIndex + 1);
    status->menuVoiceCallback();
}

void LayerMyRoomChar::refreshData() {
    if (status) status->refreshData();
}

void LayerMyRoomChar::deleteCharacter(bool onlyCharacter) {
    if (status) status->deleteCharacter(onlyCharacter);
}

void LayerMyRoomChar::nextAnimation(Skeleton* figure) {
    // The tag takes the new choice and gives back the previous one: 1 plays "act_2", and 3 or more
    // means standing.
    int choice = dice(8), before = std::exchange(figure->tag, choice);
    if (choice < acts) {
        if (choice != before) figure->toSetupPose();
        return figure->play(fmt::format("act_{}", choice + 1));
    }
    // From standing to standing the loop just runs on, and only the wait is drawn anew: a 3 gives
    // 3 * 0.2 + 1 = 1.6 seconds.
    if (before < acts) {
        figure->toSetupPose();
        figure->play("stand", true);
    }
    figure->after(float(dice(6)) * 0.2f + 1, [figure] { nextAnimation(figure); });
}
