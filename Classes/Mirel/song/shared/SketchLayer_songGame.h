#pragma once
#include "layer/SketchLayer.h"

// The songs' wipe layer, in play from the start. Either a washcloth lays the task's `cover` over a friend who sleeps and
// murmurs (then `picture` only tells the size), or a towel rubs it off the picture. It is done eight points before `needed`.
class SketchLayer_songGame : public SketchLayer {
public:
    enum Character { Sisel, Fennic, Mirel, Gavi, Towel = 10 };
    static Ref<SketchLayer_songGame> create(Task task, int character) { return make<SketchLayer_songGame>(std::move(task), character); }
    SketchLayer_songGame(Task, int character);
    ~SketchLayer_songGame() override;

protected:
    void stroke(Point to) override;
    void lift() override;
    void erase(Point from, Point to) override;
    void wiped() override;
    Ref<BlingBling> makeSparkle(Size area, int kind, float scale, float delay) const override {
        return PlayLayer::makeSparkle(area, kind, scale, delay);
    }

private:
    enum Sleep { Unset, Deep, Stirring };      // also the numbers of the sleeper's moves
    void setSleep(Sleep);
    void hum(const char* voice);

    const int character;
    Ref<Sprite> cover, cloth;
    Ref<Skeleton> sleeper;
    Sleep sleep = Unset;
    int voiceId = effects::none;
};
