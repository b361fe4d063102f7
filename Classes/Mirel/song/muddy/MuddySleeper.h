#pragma once
#include "Mirel/song/shared/SketchLayer_songGame.h"

// A friend sleeps in the mud, and murmurs while a washcloth lays the task's `cover`, a clean face, over it. The task's `picture`
// only tells the size.
class MuddySleeper : public SketchLayer_songGame {
public:
    enum Who { Sisel, Fennic, Mirel, Gavi };
    static Ref<MuddySleeper> create(Task task, int who) { return make<MuddySleeper>(std::move(task), who); }
    MuddySleeper(Task, int who);
    ~MuddySleeper() override;

protected:
    void stroke(Point to) override;
    void lift() override;
    void erase(Point from, Point to) override;
    void wiped() override;

private:
    enum Sleep { Unset, Deep, Stirring };      // also the numbers of the sleeper's moves
    void setSleep(Sleep);
    void shineThrough();
    void hum(const char* voice);

    const int who;
    Ref<Sprite> cover;
    Ref<Skeleton> sleeper;
    Sprite* glimpse;
    Sleep sleep = Unset;
    int voiceId = effects::none;
};
