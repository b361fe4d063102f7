#include "layer/GameFormatLayer.h"

void GameFormatLayer::explain() {
    auto path = RSC(RSC::Sound).getThemeLangPath("narr/") + narration + ".mp3";
    log("____ GameFormatLayer [{}] setPlayEnable , Sound Path :: {}", __LINE__, path);
    playEffect(path);
}

void GameFormatLayer::pauseBling() {
    if (endSparkle) endSparkle->pauseBlingAction();
}

void GameFormatLayer::endGame1() {
    if (isOver) return;
    if (sparkles) {
        playThemeEffect("game_base_7.mp3");
        endSparkle = sparkle(this, sparklePosition, sparkleArea, BlingBling::Twinkles, 1.5f);
    }
    finish(endDelay);
}
