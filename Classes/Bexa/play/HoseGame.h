#pragma once
#include "Bexa/BexaGame.h"
#include "task/Spray.h"

// The zoo and the garden: the child stands at the left edge, and its hose follows the finger.
class HoseGame : public Outing {
protected:
    struct Hose {
        Point nozzle;
        const char* bone;              // of the hero: it turns with the jet
        float boneRest = 0;            // degrees above level at which it points by itself
        int drops = 0;                 // in a volley
        Action dropShows;              // a drop leaves the nozzle unseen
    };
    void addHose(const Hose&);
    virtual void hoseSwitched(bool /*on*/) {}
    virtual bool waterCheck(Point drop) = 0;         // yes: it steams
    void closeHose();                                // and no finger counts

    Ref<Skeleton> hero;

private:
    Ref<Spray> spray;
    int spraySound = effects::none;
};
