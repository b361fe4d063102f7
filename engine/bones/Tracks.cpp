/*
 * Plays animations on numbered tracks: advance takes the plays in rising track order, moves their
 * time through moveFaded and move, and calls listeners on the way. Starting a play or moving time
 * marks the pose stale, and settle lays it afresh from the plays. Listeners may start, replace or
 * clear plays, so advance and move look plays up again after telling.
 */
#include "bones/Tracks.h"
#include <algorithm>
#include <climits>

std::vector<Ref<Tracks::Play>>::iterator Tracks::place(int track) {
    return std::ranges::lower_bound(plays, track, {}, [](auto& play) { return play->track; });
}

Tracks::Play* Tracks::find(int track) const {
    auto found = const_cast<Tracks*>(this)->place(track);
    return found != plays.end() && (*found)->track == track ? found->get() : nullptr;
}

const Animation* Tracks::on(int track) const {
    auto play = find(track);
    return play ? play->animation : nullptr;
}

TrackTime Tracks::at(int track) const {
    auto play = find(track);
    return play ? play->now() : TrackTime{track};
}

void Tracks::setSpeed(int track, float speed) {
    if (auto play = find(track)) play->speed = std::max(0.0f, speed);
}

void Tracks::play(const Animation& animation, bool loop, int track) {
    // Brings the pose up to the time already moved, before begin changes what is on the track.
    catchUp();
    auto play = make<Play>(track, animation, loop);
    // advance moves only plays born before its step, so one started by a listener waits for the
    // next step.
    play->born = step;
    begin(play);
    for (auto& [name, listener] : Listeners<TrackTime>(onStart))
        if (listener) listener(play->now());
}

void Tracks::begin(const Ref<Play>& play) {
    auto where = place(play->track);
    if (where == plays.end() || (*where)->track != play->track) {
        plays.insert(where, play);
    } else {
        play->before = std::exchange(*where, play);
        // Drops the queue of the replaced play. When move starts a queued one, this also keeps the
        // two from holding each other through next and before.
        play->before->next = nullptr;
        auto mix = mixes.find({play->before->animation, play->animation});
        play->fade = mix == mixes.end() ? mixAll : mix->second;
    }
    stale = true;
}

void Tracks::queue(const Animation& animation, bool loop, int track, float delay) {
    auto last = find(track);
    if (!last) return play(animation, loop, track);
    while (last->next) last = last->next;
    auto next = make<Play>(track, animation, loop);
    next->afterLoops = last->isDone() ? last->loops : last->loops + 1;
    if (delay != 0) {
        // Counted over all loops: with length 2, one loop done and delay -0.5, afterLoops is 2,
        // end is 4 and afterTime 3.5, which timeOfNext turns into 1.5 within the second loop.
        double end = last->loop ? next->afterLoops * double(last->animation->length) : last->animation->length;
        next->afterTime = delay > 0 ? delay : end + delay;
        next->afterLoops = 0;
    }
    last->next = next;
}

void Tracks::clear(int track) {
    catchUp();
    if (find(track)) plays.erase(place(track));
}

void Tracks::clear() {
    catchUp();
    plays.clear();
}

// Time. Whatever happens on the way is told at its moment, and the listener may change everything.

template <class Told> bool Tracks::tell(Listeners<Told> listeners, const Told& what) {   // a copy: they may replace themselves
    for (auto& [name, listener] : listeners) {
        if (listener) listener(what);
        if (owner.holders() <= 1 || owner.isRunning() != wasRunning) return false;       // it is gone
    }
    // A change of standsStill lets the remaining listeners hear this, but still ends the step.
    return owner.standsStill() == wasHeld;
}

void Tracks::advance(float dt) {
    wasRunning = owner.isRunning();
    wasHeld = owner.standsStill();
    auto now = ++step;
    for (int track = INT_MIN;; track++) {
        auto next = place(track);
        if (next == plays.end()) return;
        Ref<Play> play = *next;
        track = play->track;
        if (play->born < now && (!moveFaded(*play, dt) || !move(play, dt))) return;
    }
}

// What has been replaced goes on silently while it fades, and ends then.
bool Tracks::moveFaded(Play& play, float dt) {
    if (!play.before) return true;
    auto before = play.before;
    if (!moveFaded(*before, dt)) return false;
    before->time += dt * before->speed;
    if (double length = before->animation->length; before->loop && length > 0) before->time = std::fmod(before->time, length);
    play.faded += dt;
    if (play.faded < play.fade) return true;
    stale = moved = true;
    // Lays the replaced animation a last time with stays 0, before it is let go.
    settle();
    play.before = nullptr;
    return tell(onEnd, before->now());
}

bool Tracks::move(Ref<Play> play, double seconds) {
    while (find(play->track) == play) {
        stale = moved = true;
        auto& animation = *play->animation;
        bool done = play->isDone();
        if (done && !play->loop && !play->next) {
            settle();                     // its last pose stays
            plays.erase(place(play->track));
            return tell(onEnd, play->now());
        }
        bool hasEvent = !done && play->nextEvent < animation.events.size();
        // A looping animation of length 0 is done after one loop; without the infinite stop it
        // would complete over and over in one step.
        double stop = hasEvent ? animation.events[play->nextEvent].time : done ? INFINITY : animation.length;
        double change = play->timeOfNext();
        // Both can be 0 after a loop has wrapped: the next play then starts before the events at 0
        // of a loop that will not be played.
        bool changes = change < stop || (change == 0 && stop == 0);   // an end comes before what follows it
        stop = std::min(stop, change);

        double reach = play->time + seconds * play->speed;
        if (reach < stop) {
            play->time = reach;
            return true;
        }
        if (stop > play->time) {
            // At time 0.5 and speed 2, with stop 1 and 0.4 seconds, 0.25 are used up and 0.15
            // carry on. Speed is above 0 here, or reach would have stayed below stop.
            seconds -= (stop - play->time) / play->speed;
            play->time = stop;
        }
        if (changes) {
            play = play->next;
            begin(play);
            if (!tell(onStart, play->now())) return false;
        } else if (hasEvent) {
            auto& event = animation.events[play->nextEvent++];
            if (!tell(onEvent, SkeletonEvent{event.name, event.text, event.number, event.value, play->now()})) return false;
        } else {
            play->loops++;
            if (play->loop) play->time = play->nextEvent = 0;
            if (!tell(onComplete, play->now())) return false;
        }
    }
    return true;
}

// The pose

void Tracks::settle() {
    moved = false;
    if (!std::exchange(stale, false) || plays.empty()) return;
    pose.beginRound();
    for (auto& play : plays) lay(*play, nullptr, 1);
}

void Tracks::lay(const Play& play, const Animation* heir, float stays) {
    float share = play.share();
    // With faded 0.1 of fade 0.4, the play has share 0.25 and what it replaced stays 0.75; the
    // oldest is laid first.
    if (play.before) lay(*play.before, play.animation, 1 - share);
    pose.apply(*play.animation, float(play.time), share, heir, stays);
}
