#pragma once
#include "bones/Pose.h"
#include "bones/Skeleton.h"

// The animations at work on a skeleton, each on its track. Each step only moves their time on; the pose is
// worked out when somebody wants to see it.
class Tracks {
public:
    Tracks(Pose& pose, const Node& owner) : pose(pose), owner(owner) {}

    void play(const Animation&, bool loop, int track);
    void queue(const Animation&, bool loop, int track, float delay);
    void clear(int track);
    void clear();
    void setSpeed(int track, float speed);
    const Animation* on(int track) const;
    TrackTime at(int track) const;

    void advance(float dt);
    void settle();                        // the pose shows what has been played so far
    void catchUp() { if (moved) settle(); }   // the same, but not yet what has just been started
    void hold() { stale = moved = false; }    // the pose was set by hand, until time moves

    std::map<std::pair<const Animation*, const Animation*>, float> mixes;
    float mixAll = 0;
    template <class Told> using Listeners = std::map<std::string, std::function<void(const Told&)>, std::greater<>>;   // "" comes last
    Listeners<TrackTime> onStart, onEnd, onComplete;
    Listeners<SkeletonEvent> onEvent;

private:
    struct Play : Counted {
        int track;
        const Animation* animation;
        bool loop;
        float speed = 1;
        double time = 0;                  // in this loop
        int loops = 0;                    // done
        size_t nextEvent = 0;
        unsigned born = 0;                // the step in which it began; it moves from the next one on
        Ref<Play> before;                 // what it replaced, while that fades out
        float fade = 0, faded = 0;        // seconds
        Ref<Play> next;                   // waits until this one has done some loops, or has run for some time
        int afterLoops = 0;
        double afterTime = 0;

        Play(int track, const Animation& animation, bool loop) : track(track), animation(&animation), loop(loop) {}
        bool isDone() const { return loops && (!loop || animation->length == 0); }
        double loopsTime() const { return loop ? loops * double(animation->length) : 0; }
        double timeOfNext() const { return next && loops >= next->afterLoops ? std::max(time, next->afterTime - loopsTime()) : INFINITY; }
        TrackTime now() const { return {track, animation->name, float(loopsTime() + time), animation->length, loops}; }
        float share() const { return before && faded < fade ? faded / fade : 1; }
    };
    std::vector<Ref<Play>>::iterator place(int track);
    Play* find(int track) const;
    void begin(const Ref<Play>&);
    bool move(Ref<Play>, double seconds);
    bool moveFaded(Play&, float dt);
    void lay(const Play&, const Animation* heir, float stays);
    template <class Told> bool tell(Listeners<Told>, const Told&);

    Pose& pose;
    const Node& owner;
    std::vector<Ref<Play>> plays;         // lowest track first
    unsigned step = 0;
    bool stale = false, moved = false;    // the pose: something was played, or time went on
    bool wasRunning = false, wasHeld = false;
};
