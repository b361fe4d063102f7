#include "Mirel/song/bedtime/BedtimeRoom.h"

namespace {
constexpr struct {
    char letter;
    Point lightSwitch, sleeper, spread, folded;
    float hintAside;
} roomSpots[] = {
    {'d', {199, H - 171}, {514, H - 275}, {513, H - 463}, {797, H - 482}, -125},
    {'a', {208, H - 170}, {511, H - 308}, {513, H - 489}, {212, H - 482}, 130},
    {'b', {199, H - 171}, {511, H - 308}, {513, H - 463}, {206, H - 482}, 130},
    {'c', {199, H - 171}, {514, H - 300}, {515, H - 471}, {737, H - 482}, -100},
};

Action nudge(Axes to) { return sequence(scaleTo(0.1f, to), scaleTo(1, 1)).forever(); }
}

void BedtimeRoom::build() {
    murmur("sleep", true);
    SetObject();
    CreateCharacter();
}

void BedtimeRoom::SetObject() {
    auto& room = roomSpots[friendIndex];
    sheets::load(pack("source/songGame_15_1_3_source.plist"));
    roomPicture = add(backdrop("source/1_3_{0}/1_3_{0}_back.jpg", room.letter));
    lightSwitch = add(Sprite::frame("1_3_{}_c_1.png", room.letter), room.lightSwitch);
}

void BedtimeRoom::CreateCharacter() {
    auto& room = roomSpots[friendIndex];
    character = add(Skeleton::create(pack("json/1_3_{}", room.letter), 0.7f), room.sleeper);
    loopMove(character, Drowse);
    for (int step = Uncovered; step <= TuckedIn; step++) {
        bedtimeThings[step] = add(Sprite::frame("1_3_{}_b_{}.png", room.letter, step + 1), step == Uncovered ? room.folded : room.spread);
        bedtimeThings[step]->visible = step == Uncovered;
    }
    auto& folded = bedtimeThings[Uncovered];
    folded->scale = 0.9f;
    folded->rotation = -90;
    folded->flippedY = friendIndex == 0;

    swipeHint = add(ProgressBar::create(packSprite("source/7_j_1.png")->picture()), room.folded + Point(room.hintAside, 60), 3);
    swipeHint->midpoint = {1, 0};
    swipeHint->scale.x = room.hintAside > 0 ? -1 : 1;
    swipeHint->run(sequence(wait(1), progressTo(0.5f, 100), wait(2), progressTo(0, 0)).forever());
}

void BedtimeRoom::touchBegan(Point at) {
    auto isNear = [at](auto& thing) { return thing->position.distance(at) < 100; };
    if (isNear(bedtimeThings[Uncovered])) playThemeEffect("ui_button_clicked.mp3");
    if (bedtimeStep == Uncovered) return touchMoved(at);
    if (bedtimeStep == TuckedIn) {
        if (isNear(lightSwitch)) lightOff();
    } else if (auto& blanket = bedtimeThings[bedtimeStep]; blanket->worldBox().has(at)) {
        pullUp(blanket->position);
    }
}

void BedtimeRoom::touchMoved(Point at) {
    auto& folded = bedtimeThings[Uncovered];
    if (bedtimeStep != Uncovered || folded->position.distance(at) >= 150) return;
    swipeHint->visible = false;
    folded->position = at;
    if (!character->worldBox().has(at) && at.distance(character->position - Point(0, 200)) >= 150) return;   // or at its feet

    folded->stopActions();
    folded->run(fadeOut(0.15f));
    auto& spread = bedtimeThings[bedtimeStep = AtTheFeet];
    spread->opacity = 0;
    spread->visible = true;
    spread->run(fadeIn(0.25f));
    spread->run(nudge({1, 1.1f}));
}

void BedtimeRoom::touchEnded(Point) {
    if (bedtimeStep == Uncovered) bedtimeThings[Uncovered]->run(moveTo(0.1f, roomSpots[friendIndex].folded));
}

void BedtimeRoom::pullUp(Point tapped) {
    bedtimeThings[bedtimeStep]->visible = false;
    bedtimeThings[++bedtimeStep]->visible = true;
    praise(tapped);
    if (bedtimeStep != TuckedIn) return void(bedtimeThings[bedtimeStep]->run(nudge({1, 1.1f})));
    blockFor(1);
    murmur("deep_sleep", true);
    loopMove(character, Sleep);
    after(0.5f, [this] {
        song->say("sound/s15_g1_narr4.mp3");
        lightSwitch->run(nudge({1.1f, 1}));
    });
}

void BedtimeRoom::lightOff() {
    char letter = roomSpots[friendIndex].letter;
    touchOn = false;
    praise(lightSwitch->position);
    lightSwitch->stopActions();
    lightSwitch->scale = 1;
    lightSwitch->showFrame("1_3_{}_c_2.png", letter);
    roomPicture->showFile(pack("source/1_3_{0}/1_3_{0}_back2.jpg", letter));
    loopMove(character, Dream);
    after(3, [this] { song->finishStage(); });
}

void BedtimeRoom::praise(Point at) {
    burst(at);
    playThemeEffect("ui_base_4.mp3");
    playThemeEffect("ui_base_1.mp3");
}
