#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// One of the three scenes in which a friend is put to bed.
class BedtimeScene : public OneFingerStage {
public:
    explicit BedtimeScene(int friendIndex) : friendIndex(friendIndex) {}
    const int friendIndex;

protected:
    enum Move { Yawn = 1, Refuse, Glad, Ready, Walk };
    static constexpr float fade = 1.5f;
    static constexpr int steps = 555;          // the tag of their sound

    const char* friendName() const { return std::array{"fennic", "sisel", "gavi", "mirel"}[friendIndex]; }
    void murmur(const char* line, bool loop = false) { say(fmt::format("sound/{}_{}.mp3", friendName(), line), loop); }
    void walkTo(float x, std::function<void()> then) {
        loopMove(character, Walk);
        run(footsteps("snd_foot_0.mp3"), steps);
        character->run(sequence(moveTo(2.5f, {x, character->position.y}), [this] { stop(steps); }, then));
    }
    template <class Next> void leaveFor(const char* narration) {
        walkTo(-100, [=, this] { song->nextScene(SongStage::of<Next>(friendIndex), fade, narration); });
    }

    Ref<Skeleton> character;
};
