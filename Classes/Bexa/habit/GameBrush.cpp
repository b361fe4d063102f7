#include "Bexa/habit/GameBrush.h"
#include "task/StageChange.h"

const InMenu<GameBrush> inMenu{Theme::Bexa, 1, 4};

namespace {
constexpr Point brushHome{840, H - 400};
constexpr int squeezesNeeded = 3, strokesNeeded = 500;
constexpr float secondsToRinse = 6;
constexpr const char* ownSheets[] = {"data_item.plist", "data_card.plist"};   // unchecked
}

void GameBrush::initGame() {
    step = Squeezing;
    squeezes = strokes = 0;
    soundId = effects::none;
    isAtMouth = isFoamFading = false;
    for (auto sheet : ownSheets) sheets::load(own(sheet));
    enableTouchAfter(2);
}

void GameBrush::makeBg() {
    sceneLayer = stage->add(Layer::create());
    character = sceneLayer->add(backdrop("back_1.png"))->add(Skeleton::create(own("habit_tooth_1_a")), {512, H - 248});
    character->play("0", true);
    narrateAfter(1, 1);
}

void GameBrush::makeSecondScene() {
    auto room = sceneLayer->add(backdrop("back_2.png"));
    character = room->add(Skeleton::create(own("habit_tooth_2_a")), {variant ? 494 : 501, H - 285});
    character->play("1", true);

    gaugeFrame = room->add(Sprite::frame("02_e_1.png"), {767, H - 523});
    gauge = gaugeFrame->add(makeBar("02_e_2.png"), gaugeFrame->middle());
    for (auto badge : {"02_e_3.png", "02_e_4.png"}) gaugeFrame->add(Sprite::frame(badge), gaugeFrame->middle());

    brush = room->add(Sprite::frame("02_b_2.png"), brushHome, 1);
    auto paste = brush->add(Sprite::frame("02_b_3.png"), {1, brush->size.height - 5});
    paste->anchor = {0, 0};
    paste->name = "toothpaste";
    cup = room->add(Sprite::frame("02_c_1.png"), {908, H - 322});
    foam = {room->add(Sprite::frame("02_b_1.png"), {483, H - 279}, 0), room->add(Sprite::frame("02_b_1.png"), {522, H - 259}, 2)};
    for (auto& heap : foam) heap->scale = 0;
    cupAnimation = room->add(packSkeleton("habit_tooth_2_d"), {}, 3);
    cupAnimation->visible = false;
    narrateAfter(2.5f, 2);
}

bool GameBrush::touchBegan(const Touch& touch) {
    if (step == Squeezing) {
        squeeze();
        return false;
    }
    if (step == Brushing) {
        brush->stopActions();
        brush->scale = 1;
    }
    touchMoved(touch);
    return true;
}

void GameBrush::touchMoved(const Touch& touch) {
    if (touchEnabled) step == Brushing ? brushAt(touch.at) : rinseAt(touch.at);
}

void GameBrush::touchEnded(const Touch&) {
    if (!touchEnabled) return;
    if (step == Brushing) {
        awayFromMouth();
        brush->run(sequence(moveTo(0.1f, brushHome), [this] { playAniamtion(brush, "Pulse"); }));
        touchEnabled = false;
        return enableTouchAfter(0.1f);
    }
    stopRinsing();
    cupAnimation->visible = false;
    cup->visible = true;
}

void GameBrush::squeeze() {
    touchEnabled = false;
    squeezes++;
    character->play(std::to_string(squeezes), false, squeezes);
    character->onComplete([this](const TrackTime& t) { if (t.track == squeezes && squeezes < squeezesNeeded) touchEnabled = true; });
    playPack("snd_paste.mp3");
    if (squeezes == squeezesNeeded) after(1.5f, [this] { showCard(); });
}

void GameBrush::atMouth(const char* sound) {
    if (std::exchange(isAtMouth, true)) return;
    character->playAfresh("2", true);
    soundId = playEffect(pack(sound), true);
}

void GameBrush::awayFromMouth() {
    if (!std::exchange(isAtMouth, false)) return;
    character->playAfresh("3", true);
    stopSound(soundId);
}

void GameBrush::brushAt(Point finger) {
    brush->position = finger;
    auto bristles = finger - Point(45, 0);
    if (bristles.distance(character->position) > 100) return awayFromMouth();

    atMouth("snd_chika.mp3");
    float size = std::min(++strokes * 0.01f, 1.0f);
    for (auto& heap : foam) heap->run(sequence(scaleTo(0.01f, size * 1.2f), scaleTo(0.01f, size)));
    gauge->percent = 100.0f * strokes / strokesNeeded;
    if (strokes == strokesNeeded) brushed();
}

void GameBrush::brushed() {
    touchEnabled = false;
    awayFromMouth();
    brush->child("toothpaste")->remove();
    brush->position = brushHome;
    gaugeFrame->run(sequence(wait(3), moveBy(1, {500, 0})));
    after(1, [this] { showCard(); });
}

void GameBrush::beginRinsing() {
    touchEnabled = true;
    playNarration(pack("narr_3.mp3"));
    playAniamtion(cup, "Pulse");
    character->playAfresh("3", true);
}

void GameBrush::rinseAt(Point finger) {
    cup->visible = false;
    cupAnimation->visible = true;
    cupAnimation->position = finger - Point(40, 0);
    if (foam[0]->position.distance(cupAnimation->position) > 200) return stopRinsing();
    if (std::exchange(isFoamFading, true)) return;

    atMouth("snd_gaggle.mp3");
    auto fade = fadeOut(foam[0]->opacity / 255.0f * secondsToRinse);
    foam[0]->run(sequence(fade, [this] { rinsed(); }));
    foam[1]->run(fade);
    cupAnimation->play("2", true, 2);
}

// What is left of the foam stays.
void GameBrush::stopRinsing() {
    isFoamFading = false;
    cupAnimation->clear();
    cupAnimation->toSetupPose();
    for (auto& heap : foam) heap->stopActions();
    awayFromMouth();
}

void GameBrush::rinsed() {
    touchEnabled = false;
    stopSound(soundId);
    character->playAfresh("4", true);
    playPack("snd_{}_success.mp3", who());
    cupAnimation->visible = false;
    cup->visible = true;
    cup->stopActions();
    cup->scale = 1;
    after(1, [this] { showCard(); });
}

void GameBrush::showCard() {
    showGetItemPopup(sheets::find("{}.png", step + 1), step);
    switch (step) {
        case Squeezing: after(2, [this] { nextScene(); }); break;
        case Brushing:
            step = Rinsing;
            after(2, [this] { beginRinsing(); });
            break;
        case Rinsing: after(3, [this] { endGame(); }); break;
    }
}

void GameBrush::nextScene() {
    step = Brushing;
    auto first = std::exchange(sceneLayer, stage->add(Layer::create()));
    changeStage(this, {.from = first, .to = sceneLayer, .wait = 1, .darken = 1.5f, .lighten = 1.5f, .buildAfter = 1,
                       .build = [this] { makeSecondScene(); }});
    after(5, [this] {
        touchEnabled = true;
        playAniamtion(brush, "Pulse");
    });
}

void GameBrush::endGame() {
    BexaGame::endGame();
    for (auto sheet : ownSheets) sheets::unload(own(sheet));
}
