#include "Bexa/BexaGame.h"

bool BexaGame::init(const Needs& needs) {
    if (!GameScene::init(needs)) return false;
    variant = coin();
    return true;
}

void BexaGame::gameBegin() {
    variant = 1 - variant;
    touchEnabled = false;
    stage->onTouch([this](const Touch& touch) { return touch.id == 0 && touchEnabled && touchBegan(touch); },
                   [this](const Touch& touch) { touchMoved(touch); }, [this](const Touch& touch) { touchEnded(touch); });
    initGame();
    makeBg();
}

void BexaGame::showGetItemPopup(Ref<Frame> card, int value) {
    hush();
    GameScene::showGetItemPopup(card, value);
}

// The play that follows will be the other variant.
std::string BexaGame::titlePicture() const {
    return variant == 0 && files::exists(pack("op_2.jpg")) ? "op_2.jpg" : "op.jpg";   // unchecked: not all have one
}

void BexaGame::decorateEnding(Sprite* picture) {
    if (auto own = pack("ed_2.jpg"); variant == 1 && files::exists(own)) picture->showFile(own);   // unchecked: not all have one
}

void BexaGame::enableTouchAfter(float seconds) {
    after(seconds, [this] { touchEnabled = true; });
}

void BexaGame::narrateAfter(float seconds, int number) {
    after(seconds, [=, this] { playNarration(pack("narr_{}.mp3", number)); });
}

Ref<ProgressBar> BexaGame::makeBar(const std::string& frame, float percent, Side growsFrom) {
    auto bar = ProgressBar::create(sheets::find(frame));
    bar->midpoint = {growsFrom == Left ? 0 : 1, 0};
    bar->percent = percent;
    return bar;
}
