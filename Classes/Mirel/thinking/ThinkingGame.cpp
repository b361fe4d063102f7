#include "Mirel/thinking/ThinkingGame.h"

bool ThinkingGame::init(int stages) {
    if (!GameScene::init({.itemSlots = stages})) return false;
    auto& characters = Util::faceDataList;
    bool isGone = std::ranges::find(characters, heroIndex, &IndexData::slot) == characters.end();
    if (isGone && !characters.empty()) heroIndex = characters.back().slot;
    return true;
}

void ThinkingGame::gameBegin() {
    stageIndex = 0;
    initGame();
    makeBg();
    say("narr_main.mp3");                      // until somebody answers
}

// The music is quieter behind a card that has more to say, and louder after it.
void ThinkingGame::showGetItemPopup(Ref<Frame> card, int value) {
    GameScene::showGetItemPopup(card, value);
    if (value < 0 || !customs.cardsSpeakAgain) return;
    setMusicVolume(0.3f);
    after(2, [this] { setOriginSoundVolum(); });
}

void ThinkingGame::slideOn(float delay) {
    auto slide = sequence(wait(delay), moveBy(1, {-W, 0}));
    stageLayer->run(sequence(slide, removeSelf()));
    stageIndex++;
    makeBg();
    stageLayer->position.x = W;
    stageLayer->run(slide);
}

Skeleton* ThinkingGame::addFigure(Node* on, const std::string& name, Point at, int z) {
    auto figure = on->add(packSkeleton(name), at, z);
    figure->play("1", true);
    return figure;
}

Skeleton* ThinkingGame::addHero(Node* on, const std::string& name, const std::string& faceSlot, Point at, int z) {
    auto hero = on->add(packSkeleton(name), at, z);
    hero->onStart([=, slot = heroIndex](const TrackTime&) { Util::changeSpineFace(hero, slot, 0, faceSlot); }, "face");
    hero->play("1", true);
    return hero;
}

void ThinkingGame::answerTouch(Point at) {
    showEffect(at);
    playThemeEffect("ui_base_2.mp3");
}
