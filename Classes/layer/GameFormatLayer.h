#pragma once
#include "Engine.h"
#include "common/BlingBling.h"

class GameFormatLayer;

// A game that lets a format layer run one of its stages hears of it here.
class GameFormatLayerDelegate {
public:
    virtual ~GameFormatLayerDelegate() = default;
    virtual void endFormat(GameFormatLayer* layer) = 0;
    virtual void actionFormat(Node*) {}        // something was found or placed; only if asked for
};

// A stage that plays itself: wiping a picture free, placing stickers, finding what is hidden. The game creates
// it, names itself as the delegate, adds it and switches its play on; at the end it hears `endFormat`.
//
//     auto dirt = stage->add(SketchLayer::create({.picture = clean, .cover = dirty, .position = middle(), .points = spots, .needed = 20}));
//     dirt->delegate = this;
//     dirt->setPlayEnable(true);
class GameFormatLayer : public Layer {
public:
    GameFormatLayerDelegate* delegate = nullptr;
    void setPlayEnable(bool on, bool narration = false);   // the narration says what is to do
    void setBling(bool on) { sparkles = on; }              // no sound and no sparkle at the end
    void setActionCallBack() { reports = true; }           // every find is told
    void setSubType(int type) { subType = type; }
    void pauseBling();
    bool isInPlay() const { return playEnabled && !finished; }
    bool isFinished() const { return finished; }
    int result = 0;                                        // what a layer has to tell beside its end

protected:
    explicit GameFormatLayer(const char* narration) : narration(narration) {}
    void endGame1();                                       // sparkles, then tells the delegate; only once
    void endGame2();
    BlingBling* sparkle(Point at, Size area = {100, 100}, int kind = BlingBling::Stars, float scale = 1);
    virtual Ref<BlingBling> makeSparkle(Size area, int kind, float scale) { return BlingBling2::create(area, kind, scale, 0, true); }
    void report(Node*);
    void claim(std::function<void(const Touch&)> began, std::function<void(const Touch&)> moved = {},
               std::function<void(const Touch&)> ended = {}, bool swallows = true);   // the first finger's touches, while play is on

    const char* narration;
    Size sparkleArea = size * 0.8f;
    Point sparklePosition = middle();
    Ref<BlingBling> endSparkle;
    float endDelay = 2;                                    // while it sparkles, before the game hears of the end
    bool playEnabled = false, reports = false, sparkles = true, finished = false;
    int found = 0;
    int subType = 0;
};
