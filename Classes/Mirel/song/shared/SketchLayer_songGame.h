#pragma once
#include "layer/SketchLayer.h"

// The songs' wipe layer, in play from the start: a cloth in the child's hand rubs the cover off. It is done eight points before
// `needed`.
class SketchLayer_songGame : public SketchLayer {
public:
    static Ref<SketchLayer_songGame> create(Task task) { return make<SketchLayer_songGame>(std::move(task)); }
    explicit SketchLayer_songGame(Task task) : SketchLayer_songGame(std::move(task), "source/2_2/cleaning_2-2_j.png", 40) {}

protected:
    SketchLayer_songGame(Task, const char* clothPicture, float reach);
    static std::string inPack(const std::string& name);
    void stroke(Point to) override;
    void lift() override;
    void wiped() override;
    Ref<BlingBling> makeSparkle(Size area, int kind, float scale, float delay) const override {
        return PlayLayer::makeSparkle(area, kind, scale, delay);
    }
    Ref<Sprite> cloth;
    Point clothAside;                          // from the finger
};
