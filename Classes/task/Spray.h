#pragma once
#include "draw/Sprite.h"

// A jet that shoots to the right, at the finger: ten volleys of drops a second, which land scattered around it.
//
//     spray = stage->add(Spray::create({.pivot = nozzle->position, .leftEdge = 250,
//                                       .aimed = [=](float degrees) { nozzle->rotation = degrees; },
//                                       .makeDrop = [this](float degrees) { return dropAtNozzle(degrees); },
//                                       .hits = [this](Point at) { return quench(at); }}));
//
// Drops and splashes become its brothers, and points are in their space. Degrees are clockwise from straight right.
class Spray : public Node {
public:
    struct Settings {
        Point pivot;                                  // what the nozzle turns about
        float leftEdge = 0;                           // no water for a finger here or left of it, nor left of the pivot
        int drops = 7;                                // in a volley
        float speed = 900;                            // points a second
        float scatter = 1 / 6.0f;                     // as a share of the way, on each axis
        int dropZ = 5, splashZ = 5;
        std::function<void(bool on)> switched;        // for the sound and the firefighter's pose
        std::function<void(float degrees)> aimed;
        std::function<Ref<Sprite>(float degrees)> makeDrop;   // placed where it leaves the nozzle
        std::function<bool(Point)> hits;              // a drop has landed: yes steams, no splashes blue
    };
    static Ref<Spray> create(Settings settings) { return make<Spray>(std::move(settings)); }
    explicit Spray(Settings settings) : settings(std::move(settings)) {}

    bool began(const Touch&);                         // leaves the water as it is for a finger behind the left edge
    void moved(const Touch&);                         // the water stops behind the left edge, and comes again before it
    void ended(const Touch&) { turn(false); }
    void turnOff() { turn(false); }                   // drops in the air still land

private:
    bool reaches(Point at) const;
    void turn(bool on);
    void shoot();
    void land(Node* drop);
    float angle() const;

    Settings settings;
    Point aim;
    float sinceVolley = 0;
    bool isOn = false;
};

// One step of a drop from a washing hose: so many points to the left, on a falling curve. Rotation 90 is level flight.
void flyLeft(Node* drop, float points);
