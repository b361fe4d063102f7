#pragma once
#include "scene/Node.h"
#include <optional>

// For a thing that wants to be turned: every few seconds it shows which way.
Action rock(float degrees);

// A thing that a finger turns once round its anchor, one way only. What has been turned stays when the finger lifts.
//
//     wheelTurn = Turn(wheel, {.way = Turn::Anticlockwise, .done = [this] { rollAway(); }});
//     wrenchTurn = Turn(wrench, {.tip = Point(235, 54), .deadZone = 100, .widestStep = 90,
//                                .turned = [=](float share) { nut->rotation = wrench->rotation; nut->scale = 1.1f - 0.2f * share; }});
//
// It begins at rotation 0 and ends there, and then answers no more: the next nut gets a new Turn.
class Turn {
public:
    enum Way { Anticlockwise = -1, Clockwise = 1 };
    struct Settings {
        Way way = Clockwise;
        std::optional<Point> tip;                     // of a handle, in its own space: it swings to the finger. A wheel has none
        float around = 0;                             // so far beyond its box a finger still counts: on an arrow that is drawn there
        float deadZone = 0;                           // no grip so near the anchor
        float widestStep = 180;                       // degrees; a move of so many or more turns nothing
        bool needsGrip = true;                        // otherwise every move inside its box turns it, wherever the finger came down
        std::function<void(float share)> turned;      // up to 1
        std::function<void()> done;
    };
    Turn() = default;
    Turn(Node* thing, Settings settings) : thing(thing), settings(std::move(settings)) {}

    bool began(const Touch&);                         // inside its box, or near it
    void moved(const Touch&);
    void ended(const Touch&) { gripped = false; }

private:
    bool isUnder(const Touch&) const;
    Weak<Node> thing;
    Settings settings;
    bool gripped = false;
};
