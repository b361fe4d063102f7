#pragma once
#include "play/Stage.h"
#include "task/Nearest.h"

// A stage in which a vehicle is mended or tried: what these have in common. TeskelTest is one to learn from.
class RepairStage : public Stage {
public:
    void close() override;

protected:
    void leave() override;

    // Whom a finger means: of the figures whose box it is in, the nearest.
    template <class All, class Figure = std::identity> static auto met(All& all, Point finger, Figure figure = {}) {
        return nearest(all, [&](auto& one) { return within(std::invoke(figure, one)->box(), finger); });
    }

    // Whether a finger is on a thing, or on what it carries.
    static bool isOn(const Node* carrier, Point finger) {
        return carrier->box().has(finger) || std::ranges::any_of(carrier->children(), [=](auto& load) { return load->covers(finger); });
    }

    void burst(Point at, float side = 80, int z = 100) { sparkle(this, at, {side, side}, BlingBling::Stars, 1.5f, z); }

    // The sound of the work at hand; a new one takes the place of the last.
    void playWork(const std::string& file, bool loop = true);
    void stopWork() { stopSound(loopSoundId); }

    // The test is passed: the vehicle shouts for joy, and so many loops of its animation end with the sound of a hop.
    void rejoice(Skeleton*, const std::string& animation, int hops);

    // The vehicle that is being mended, where the stage has no other figure of it: "patient_<number>", drawn for the screen's middle.
    // It has the animations "wait", "wince", "glad" and "cheer".
    Skeleton* addPatient(Node* on);
    void react(const std::string& animation);         // once, and then it waits again
    Ref<Skeleton> patient;

private:
    int loopSoundId = effects::none;
};
