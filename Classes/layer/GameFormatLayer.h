#pragma once
#include "play/Stage.h"

// A stage that plays itself: wiping a picture free, placing stickers, finding what is hidden. The game creates it, adds it,
// opens it, and hears when it is over.
//
//     auto dirt = stage->add(SketchLayer::create({.picture = clean, .cover = dirty, .position = middle(), .points = spots, .needed = 20}));
//     dirt->over = [this] { initEndingScene(); };
//     dirt->open();
class GameFormatLayer : public Stage {
public:
    std::function<void(Node*)> actionFormat;               // something was found or placed
    void explain();                                        // the theme's voice says what is to do
    void setBling(bool on) { sparkles = on; }              // no sound and no sparkle at the end
    void pauseBling();
    bool isInPlay() const { return touchOn && !isOver; }
    bool isFinished() const { return isOver; }

protected:
    explicit GameFormatLayer(const char* narration, bool swallows = true) : Stage(swallows), narration(narration) {}
    void endGame1();                                       // sparkles, and then it is over
    Ref<BlingBling> makeSparkle(Size area, int kind, float scale, float delay) const override {
        return BlingBling2::create(area, kind, scale, delay, true);
    }

    const char* narration;
    Size sparkleArea = size * 0.8f;
    Point sparklePosition = middle();
    Ref<BlingBling> endSparkle;
    float endDelay = 2;                                    // while it sparkles, before the game hears of the end
    bool sparkles = true;
    int found = 0;
};
