#pragma once
#include "Bexa/BexaGame.h"
#include "layer/GameFormatLayer.h"
#include "task/Drag.h"
#include "task/StageChange.h"

// A day's work in several stages. `makeBg` builds the present one on `field`, and says with `listen` what a finger does there.
class StagedJob : public VehicleJob {
protected:
    void initGame() override;
    void nextField(StageChange times);                 // built beside the screen, and then it comes out of the dark

    struct Finger {                                    // in the field's space, and heard only while `touchEnabled`
        std::function<bool(Point)> began = {};
        std::function<void(Point at, Point by)> moved = {};
        std::function<void()> ended = {};
    };
    void listen(Finger);                               // a finger that is down already isn't heard
    void listen(Drag&);                                // it carries things
    bool touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    void touchEnded(const Touch&) override;

    Skeleton* addFigure(const std::string& name, Point at, int z = 0, int track = 0);   // on the field, playing "1"
    void sparkleAllOver(Node* on, float scale, int z, float delay = 0);
    template <class Format> Format* host(Format* layer, std::function<void()> done = {}) {   // it is open at once
        layer->over = std::move(done);
        layer->open();
        return layer;
    }
    struct Row { float y, firstX; int count; };
    static std::vector<Point> checkPoints(const std::vector<Row>&, float gap);

    Ref<Layer> field;
    int stageIndex = 0;

private:
    struct { std::function<bool(const Touch&)> began; std::function<void(const Touch&)> moved, ended; } finger;
    bool touchStarted = false;
};
