#include "layer/GameFormatLayer.h"
#include "RSC.h"
#include "Sounds.h"

void GameFormatLayer::setPlayEnable(bool on, bool narrated) {
    playEnabled = on;
    if (!narrated) return;
    auto path = RSC(RSC::Sound).getThemeLangPath("narr/") + narration + ".mp3";
    log("____ GameFormatLayer [{}] setPlayEnable , Sound Path :: {}", __LINE__, path);
    playEffect(path);
}

void GameFormatLayer::pauseBling() {
    if (endSparkle) endSparkle->pauseBlingAction();
}

void GameFormatLayer::endGame1() {
    if (std::exchange(finished, true)) return;
    if (sparkles) {
        playThemeEffect("game_base_7.mp3");
        endSparkle = sparkle(sparklePosition, sparkleArea, BlingBling::Twinkles, 1.5f);
    }
    after(endDelay, [this] { endGame2(); });
}

void GameFormatLayer::endGame2() {
    if (delegate) delegate->endFormat(this);
}

BlingBling* GameFormatLayer::sparkle(Point at, Size area, int kind, float scale) {
    auto stars = makeSparkle(area, kind, scale);
    stars->anchor = {0.5f, 0.5f};
    return add(stars, at, 10);
}

void GameFormatLayer::report(Node* what) {
    if (reports && delegate) delegate->actionFormat(what);
}

void GameFormatLayer::claim(std::function<void(const Touch&)> began, std::function<void(const Touch&)> moved,
                            std::function<void(const Touch&)> ended, bool swallows) {
    onTouch([this, began](const Touch& touch) {
        if (touch.id != 0 || !playEnabled) return false;
        began(touch);
        return true;
    }, std::move(moved), std::move(ended), swallows);
}
