/*
 * Builds the sheet of one character and handles its buttons, its popups and the ways out. The
 * sheet holds on to a slot, and who() finds the data for it anew at each call, in the list or in
 * newcomer. A change goes into the list and the stored slot, then showState() writes the buttons
 * again. One popup at a time stands in front, and room->backType says which, so openPopup() and
 * closePopup() must keep the two together. While the host works, isWaiting holds back closing.
 */
#include "room/LayerMyStatus.h"
#include "Engine.h"
#include "Host.h"
#include "Sounds.h"
#include "common/MyMenuItem.h"
#include "common/Slots.h"
#include "room/VoiceMenu.h"
#include "room/Wardrobe.h"
#include "widget/EditBox.h"

namespace {
constexpr Color onHub{255, 73, 108}, hidden{114, 69, 69};   // the header's
constexpr Color ink{60, 60, 60}, softInk{100, 100, 100};
constexpr int grades = 7;

// A plate that grows under the finger shows the same on both its pictures.
template <class Write> void writeOn(MenuItem* plate, Write write) {
    for (auto picture : {plate->normalPicture(), plate->pressedPicture()}) {
        // showState() comes here again after each change; without this the captions would pile up.
        picture->removeChildren();
        write(picture);
    }
}

// Who doesn't read yet finds its family by their faces.
void portray(Sprite* plate, int grade, const std::string& text, float size, Color colour) {
    // The face fills a square at the left end, as high as the plate, and the caption is centred in
    // what remains: on a plate of 200 by 50 its middle is at 250 / 2 - 3 = 122, and it may be 200
    // - 50 - 18 = 132 wide.
    auto [width, height] = plate->size;
    auto face = plate->add(Sprite::frame("grade_{}.png", grade), {height / 2, height / 2});
    face->scale = height / face->size.height;
    plate->add(Label::create(text, size, colour), {(width + height) / 2 - 3, height / 2 + 2})->fit(width - height - 18);
}
}

LayerMyStatus::LayerMyStatus(LayerMyRoomChar* list, int listIndex) : list(list), room(list->room) {
    room->backType = LayerMyRoom::Nothing;
    // Of a stored character only the slot is kept, as who() looks up the rest. An index past the
    // list takes the first empty slot and a name by chance, and starts out invisible.
    if (listIndex < int(Util::faceDataList.size())) newcomer.slot = Util::faceDataList[listIndex].slot;
    else newcomer = {.slot = slots::firstEmpty(), .name = room->texts[fmt::format("name_{}", dice(slots::firstNames))], .visible = false};

    room->addBackdrop(this, "status.jpg", onHub, RSC::getCharacterImageFile("status_bar").c_str());
    add(Label::create(room->texts["char_status"], 50), {110, size.height - 50})->anchor = {0, 0.5f};
    add(Sprite::frame("character_back.png"), {150, 360});

    // The name box and the blocker beside it are added at 7 and 6, and so lie over these buttons.
    buttonMenu = add(Menu::create(), {}, 5);
    float top = size.height - 48;
    addButton("home.png", {60, top}, &LayerMyStatus::menuHomeCallback);
    customFaceButton = addButton(commonImage("icon_magicstick.png"), {664, top}, &LayerMyStatus::menuCustomFaceCallback);
    voiceButton = addButton("icon_voice.png", {764, top}, &LayerMyStatus::menuVoiceCallback);
    helpButton = addButton("icon_help.png", {864, top}, &LayerMyStatus::menuHelpCallback);
    trashButton = addButton("icon_trash.png", {964, top}, &LayerMyStatus::menuTrashCallback);
    visibleButton = addButton("name_back.png", {150, 210}, &LayerMyStatus::menuCheckCallback);
    nameButton = addButton("name_back.png", {150, 145}, &LayerMyStatus::menuNameCallback);
    gradeButton = addButton("name_back.png", {150, 80}, &LayerMyStatus::menuGradeCallback);
    // The order matters: the name box takes its size and place from nameButton, the face boxes go
    // into buttonMenu, and showState() touches the face boxes and the wardrobe.
    makeNameBox();
    makeFaceBoxes();
    wardrobe = add(make<Wardrobe>(room, newcomer.slot));
    showState();
}

IndexData& LayerMyStatus::who() {
    // Looked up each time, because the list can change while the sheet is open: a new character
    // enters it with its first face, and a deleted one leaves it. Don't keep the reference across
    // such a step.
    int place = slots::place(newcomer.slot);
    return place < 0 ? newcomer : Util::faceDataList[place];
}

MenuItem* LayerMyStatus::addButton(const std::string& picture, Point at, Call call) {
    return buttonMenu->add(MyMenuItem::create(picture, [this, call](MenuItem*) { (this->*call)(); }), at);
}

// What the buttons say, and which of them answer: for a new character only the first face, in the guide only what it points at.
void LayerMyStatus::showState() {
    auto& texts = room->texts;
    bool isVisible = who().visible, isStored = !isNew();
    child("header")->color = isVisible ? onHub : hidden;
    writeOn(visibleButton, [&](Sprite* on) {
        on->add(Label::create(texts[isVisible ? "visible" : "invisible"], 22, ink), on->middle() + Point(20, 2));
        on->add(Sprite::frame(isVisible ? "name_pick.png" : "name_basic.png"), {30, on->middle().y + 2})->scale = 0.5f;
    });
    writeOn(nameButton, [&](Sprite* on) { on->add(Label::create(who().name, 28, ink), on->middle() + Point(0, 2))->fit(on->size.width - 10); });
    int grade = std::max(0, who().grade);
    writeOn(gradeButton, [&](Sprite* on) { portray(on, grade, texts[fmt::format("grade_{}", grade)], 28, ink); });

    // In the guide the buttons are free only at its last step, Goodbye. Before that, offer() lets
    // a button answer just at its own step: at TellName the name button does and the grade button
    // doesn't, though it isn't pale if the character is stored.
    bool isFree = !Util::isTutorial || Util::tutorialStep == Guide::Goodbye;
    auto offer = [&](MenuItem* button, bool isThere, Guide::Step step = Guide::Goodbye) {
        button->enabled = isThere && (isFree || Util::tutorialStep == step);
        button->opacity = isThere ? 255 : LayerMyRoom::pale;
    };
    offer(visibleButton, isStored);
    offer(nameButton, isStored, Guide::TellName);
    offer(gradeButton, isStored, Guide::TellGrade);
    offer(faceBoxes[0], true, Guide::TakePhoto);
    for (int face = 1; face < faces::moods; face++) offer(faceBoxes[face], isStored);
    wardrobe->enable(isFree);
    for (auto button : {customFaceButton, voiceButton, helpButton, trashButton}) offer(button, true);

    // A new character can be neither deleted nor painted. Voice and help then move 100 to the
    // right, to 864 and 964, and close the gap.
    customFaceButton->visible = trashButton->visible = isStored;
    voiceButton->position.x = isStored ? 764 : 864;
    helpButton->position.x = voiceButton->position.x + 100;
}

void LayerMyStatus::guide(Guide::Step step) {
    if (!Util::isTutorial) return;
    // Comes before showState(), which goes by the guide's step.
    room->showTutorial(step);
    showState();
}

void LayerMyStatus::begin() {
    stopTyping();
    playThemeEffect("ui_base_1.mp3");
}

void LayerMyStatus::refreshData() { wardrobe->refreshData(); }
void LayerMyStatus::setGradeData() { host->setCharData(who().slot, slots::isBachim(who().name), 1); }

void LayerMyStatus::menuCheckCallback() {
    Util::isCharChanged = true;
    // The sound is chosen by the old state, so before the switch. doneSetFace() calls this too, to
    // turn a new character from invisible to visible.
    playThemeEffect(who().visible ? "ui_base_2.mp3" : "ui_base_1.mp3");
    slots::set(who().slot, "visible", who().visible = !who().visible);
    setGradeData();
    showState();
}

// What opens in front of the sheet

Node* LayerMyStatus::openPopup(LayerMyRoom::BackType kind, Call onTapBeside) {
    begin();
    // Must come before backType is set, because closePopup() puts it back to Nothing.
    if (popup) closePopup();
    room->backType = kind;
    auto dim = add(Blocker::create({0, 0, 0, 100}), {}, inFront);
    dim->onTap = [this, onTapBeside] { (this->*onTapBeside)(); };
    return popup = dim;
}

Node* LayerMyStatus::addBoard(Node* to, Size boardSize, const char* title) {
    constexpr float rim = 14;
    auto board = to->add(Node::create(), to->middle() - boardSize.middle());
    board->size = boardSize;
    board->add(NineSlice::frame("box_4.png", {boardSize.width + 2 * rim, boardSize.height + 2 * rim}), board->middle());
    // The board takes the touches that fall on it; otherwise they would reach the dimmed layer
    // behind and close the popup.
    board->onTouch([board](const Touch& touch) { return board->covers(touch.at); });
    board->add(Label::create(room->texts[title], 35, softInk), {boardSize.width / 2, boardSize.height - 40}, 3)->fit(360);
    return board;
}

void LayerMyStatus::menuGradeCallback() {
    constexpr Size board{400, 450};
    auto menu = addBoard(openPopup(LayerMyRoom::GradePanel, &LayerMyStatus::menuBackCallback), board, "input_grade")->add(Menu::create(), {}, 2);
    for (int grade = 0; grade < grades; grade++) {
        auto text = room->texts[fmt::format("grade_{}", grade)];
        // Pairs from the top down, and the last one alone in the middle: grade 3 is at x 200 + 100
        // = 300, y 330 - 85 = 245, grade 6 at x 200, y 75.
        Point at{board.width / 2 + float(grade == grades - 1 ? 0 : grade % 2 * 200 - 100), 330 - 85 * (grade / 2)};
        // The present grade is a mere picture with a tick, so it can't be chosen again.
        if (grade == who().grade) {
            auto held = menu->add(Sprite::frame("name_back.png"), at);
            portray(held, grade, text, 30, softInk);
            held->add(Sprite::frame("name_pick.png"), {held->size.width - 12, held->size.height - 6}, 1)->scale = 0.45f;
            continue;
        }
        auto choose = [this, grade](MenuItem*) { menuSelectGradeCallback(grade); };
        auto button = menu->add(MyMenuItem::create(commonImage("btn/button_small.png"), choose), at);
        button->scale = 1.2f;
        writeOn(button, [&](Sprite* on) { portray(on, grade, text, 26, white); });
    }
    guide(Guide::GradeOffered);
}

void LayerMyStatus::menuSelectGradeCallback(int grade) {
    // List and slot get the grade before the buttons are written again from them.
    // menuBackCallback() then closes the panel and takes the guide on to Goodbye.
    slots::set(who().slot, "grade", who().grade = grade);
    setGradeData();
    showState();
    menuBackCallback();
}

void LayerMyStatus::menuVoiceCallback() {
    if (Util::isTutorial) return;
    auto board = addBoard(openPopup(LayerMyRoom::VoicePanel, &LayerMyStatus::menuVoiceBackCallback), VoiceMenu::board, "input_voice");
    board->add(make<VoiceMenu>(who().slot, [this](int voice, std::function<void()> done) {
        host->makeVoice(who().slot, voice, standStillUntil([done](bool) { done(); }));
    }), {}, 2);
}

void LayerMyStatus::menuVoiceBackCallback() {
    // A tap beside the board mustn't close it while the host still owes an answer.
    if (!isWaiting) menuBackCallback();
}

void LayerMyStatus::menuHelpCallback() {
    auto help = Sprite::file(RSC(RSC::Image).getCommonAllLangPath("room/help.jpg"));
    openPopup(LayerMyRoom::Help, &LayerMyStatus::menuBackCallback)->add(help, middle());
}

void LayerMyStatus::menuBackCallback() {
    playThemeEffect("ui_base_2.mp3");
    closePopup();
    guide(Guide::Goodbye);
}

void LayerMyStatus::closePopup() {
    // The pointer is emptied along with the popup, so a second call finds nothing to remove.
    if (popup) std::exchange(popup, nullptr)->remove();
    room->backType = LayerMyRoom::Nothing;
}

// The ways out

void LayerMyStatus::menuTrashCallback() {
    begin();
    room->showPopup(Util::faceDataList.size() == 1 ? BaseLayer::AtLeastOne : BaseLayer::ConfirmDeleteChar);
}

void LayerMyStatus::deleteCharacter(bool onlyCharacter) {
    // A copy taken in time: once the slot has been removed, who() falls back on newcomer, and
    // setGradeData() still needs the slot and the name.
    newcomer = who();
    if (onlyCharacter) slots::reset(who(), room->texts["name_0"]);
    else slots::remove(who().slot);
    setGradeData();
    menuHomeCallback();
}

// Not while the host works: what it has written must be taken in.
void LayerMyStatus::menuHomeCallback() {
    if (Util::isTutorial || isWaiting || room->isShopping()) return;
    playThemeEffect("ui_base_2.mp3");
    // One thing for each call: first the popup, then the name box, and the sheet itself when
    // neither is open.
    if (room->backType != LayerMyRoom::Nothing) closePopup();
    else if (nameBox->visible) stopTyping();
    else close();
}

void LayerMyStatus::close() {
    // Cleared first, so that the tab passes nothing more to a sheet that is going.
    list->status = nullptr;
    list->setPause();
    list->reload();
    // The timer belongs to the list, as the sheet won't be there to run it; remove() comes last
    // because the lines before it still use the sheet's members.
    list->after(0.1f, Texture::forgetUnused);
    remove();
}
