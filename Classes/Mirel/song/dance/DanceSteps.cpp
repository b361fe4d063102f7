#include "Mirel/song/dance/DanceSteps.h"
#include "common/MyMenuItem.h"
#include "task/Draws.h"

namespace {
constexpr const char* colours[] = {"red", "yellow", "green", "blue", "purple"};
constexpr float lampY = H - 9, middleLampX = 510;
constexpr struct {
    float x;
    char beam;
    Point beamAt;
} sideLamps[] = {{137, 'c', {142, H - 256}}, {313, 'b', {317, H - 194}}, {709, 'b', {714, H - 194}}, {885, 'c', {891, H - 256}}};
constexpr Point starPlaces[] = {{439, H - 477}, {512, H - 477}, {584, H - 477}};
constexpr int lastLevel = 2;
constexpr float panelPeeps = 60;
constexpr int answering = 100;     // the tag of its action
}

void DanceSteps::build() {
    SetObject();
    seedRandom();
    CreateShape();
    CreateCharacter();
    dancer->onComplete([this](const TrackTime& done) {
        if (!song->ending && done.loops == (level == lastLevel ? 1 : 2)) showNextStep();
    });
    every(0.3f, [this](float) { gameSchedule(); });
}

void DanceSteps::SetObject() {
    playPack("sound/s6_g1_game_start.mp3");
    sheets::load(pack("source/1/songGame_6_1_source.plist"));
    background = add(backdrop("source/1/dance_1_back.jpg"));
    for (auto& lamp : sideLamps) background->add(Sprite::frame("dance_1_a_1.png"), {lamp.x, lampY});
    background->add(Sprite::frame("dance_1_a_1.png"), {middleLampX, lampY});
    panel = background->add(backdrop("dance_1_h.png"));
    panel->position = {0, panelPeeps - panel->size.height};
    lights = background->add(Node::create(), {}, 10);
}

void DanceSteps::CreateCharacter() {
    dancer = background->add(packSkeleton("json/dance_1_e"), {515, H - 274}, 10);
    kid = background->add(packSkeleton("json/dance_1_f"), {512, H - 329}, 10);
    song->wearFaces(kid);
    loopMove(dancer, Idle);
    loopMove(kid, Idle);
    whenDone(kid, Right, [this] { SuccessCall(); }, 1);
    kid->onComplete([this](const TrackTime& done) {
        if (done.track > Idle && done.track < Wrong && done.loops % 3 == 0) hint();
    });
}

void DanceSteps::CreateShape() {
    randShapeNum = drawDifferent(std::size(colours), std::size(colours));
    for (int& shape : randShapeNum) shape++;
    for (int slot = 0; slot < buttonCount(); slot++) {
        auto normal = Sprite::frame("dance_1_i_{}-1.png", randShapeNum[slot]), held = Sprite::frame("dance_1_i_{}-2.png", randShapeNum[slot]);
        auto& button = buttons.emplace_back(MenuItem::create(normal, held, [this, slot](MenuItem*) { menuCallback(slot); }));
        button->position = {363.5f + 150 * slot - 75 * level, H - 557};
        normal->scale = 0;
        held->scale = 1.2f;
    }
}

// Until the first tap of a try, a wave goes along the buttons.
void DanceSteps::gameSchedule() {
    if (++pulseTicks < 10 || isTapped) return;
    pulseTicks = 0;
    if (!isTurnPrepared) return;
    for (int slot = 0; auto& button : buttons) button->run(sequence(wait(0.2f * slot++), scaleTo(0.2f, 1.2f), scaleTo(0.2f, 1)));
}

// Mirel shows

void DanceSteps::showNextStep() {
    lights->removeChildren();
    if (isTurnPrepared) return;
    if (stepsShown == 0) {
        mCollectNumList = drawDifferent(buttonCount(), buttonCount());
        stepsShown = 1;
        return showStep();
    }
    auto leaving = sequence([] { playThemeEffect("se_btn_3.mp3"); }, farewell(stepsShown - 1));
    if (stepsShown == stepCount()) return void(stepPicture->run(sequence(leaving, [this] { childsTurn(); }, removeSelf())));
    if (++stepsShown == 2) effects::stop(colourSound);
    stepPicture->run(sequence(leaving, [this] { showStep(); }, removeSelf()));
}

void DanceSteps::showStep() {
    int shape = shapeOf(stepsShown - 1);
    loopMove(dancer, shape + 1);
    playColour(shape, false);
    stepPicture = addPicture(stepsShown - 1, 100);
    for (auto& lamp : sideLamps) {
        lights->add(Sprite::frame("dance_1_a_2.png"), {lamp.x, lampY});
        lights->add(Sprite::frame("dance_1_{}_{}.png", lamp.beam, shape), lamp.beamAt)->opacity = 150;
    }
}

// The step's shape, with its number in it.
Sprite* DanceSteps::addPicture(int step, int z) {
    auto picture = background->add(Sprite::frame("dance_1_g_{}-1.png", shapeOf(step)), {511, H - 139}, z);
    picture->add(Sprite::frame("dance_1_g_{}.png", step + 6), picture->middle());
    return picture;
}

Action DanceSteps::farewell(int step) const {
    return animate(FrameAnimation::numbered(fmt::format("dance_1_g_{}-{{}}.png", shapeOf(step)), {1, 2, 3}, 0.2f));   // unchecked
}

void DanceSteps::playColour(int shape, bool loop) {
    effects::stop(colourSound);
    colourSound = playEffect(pack("sound/s6_g1_btn_{}.mp3", colours[shape - 1]), loop);
}

// The child's turn

void DanceSteps::childsTurn() {
    if (!std::exchange(isTurnPrepared, true)) {
        middleLamp = background->add(Sprite::frame("dance_1_a_2.png"), {middleLampX, lampY});
        menu = panel->add(AnswerMenu::create());
        for (auto& button : buttons) menu->add(button);
        panel->run(sequence(moveTo(0.25f, {}), [this] { ActionCall(); }));
    }
    int shape = shapeOf(_collectCount);
    loopMove(dancer, Idle);
    loopMove(kid, shape + 1);
    playColour(shape, true);
    removeSprite(hintPicture);
    hintPicture = background->add(Sprite::frame("dance_1_d_{}.png", shape), {516, H - 238});
}

void DanceSteps::ActionCall() {
    for (auto& button : buttons) button->normalPicture()->run(together(rotateBy(0.5f, 360), scaleTo(0.5f, 1)));
}

void DanceSteps::hint() {
    isTapped = true;
    effects::stop(hintSound);
    hintSound = playThemeEffect("ui_base_1_1.mp3", true);
    auto beat = sequence(scaleTo(0.25f, 1.1f), scaleTo(0.25f, 1));
    buttons[mCollectNumList[_collectCount]]->run(sequence(beat.times(5), [this] { effects::stop(hintSound); }));
}

void DanceSteps::menuCallback(int slot) {
    if (isWon || _collectCount == stepCount()) return;
    bool isRight = slot == mCollectNumList[_collectCount];
    if (action(answering) && !(isRight && keepsStep)) {
        if (_collectCount == 0 || slot != mCollectNumList[_collectCount - 1]) keepsStep = false;   // a double tap is no other step
        return;
    }
    keepsStep = isRight;
    isTapped = true;
    stop(answering);
    run(wait(1.1f), answering);
    effects::stop(hintSound);
    showEffect(buttons[slot]->position);

    auto picture = addPicture(_collectCount);
    if (!isRight) {
        playThemeEffect("fail_0.mp3");
        startMove(kid, Wrong);
        auto wobble = sequence(moveBy(0.05f, {6, 0}).sineOut(), moveBy(0.05f, {-6, 0}).sineOut());
        return void(picture->run(sequence(wobble.times(10), [this] { ResetStage(); }, removeSelf())));
    }
    buttons[slot]->stopActions();
    buttons[slot]->scale = 1;
    playThemeEffect("smile_0.mp3");
    playThemeEffect("se_success.mp3");
    startMove(kid, Right);
    picture->run(sequence(farewell(_collectCount++), removeSelf()));
}

void DanceSteps::SuccessCall() {
    if (_collectCount < stepCount()) return childsTurn();
    panel->add(Sprite::frame("dance_1_j.png"), starPlaces[level]);
    if (level < lastLevel) {
        level++;
        return ResetStage();
    }
    isWon = true;
    middleLamp->visible = hintPicture->visible = false;
    loopMove(dancer, Victory);
    loopMove(kid, Victory);
    effects::stop(colourSound);
    playThemeEffect("yaho_4.mp3");
    after(1, [this] { song->finishStage(); });
}

// A new try, with new shapes.
void DanceSteps::ResetStage() {
    isTapped = isTurnPrepared = false;
    pulseTicks = _collectCount = stepsShown = 0;
    for (Node* gone : std::initializer_list<Node*>{middleLamp, hintPicture, menu}) gone->remove();
    buttons.clear();
    loopMove(kid, Idle);
    panel->stopActions();
    panel->position = {0, panelPeeps - panel->size.height};
    CreateShape();
    showNextStep();
}
