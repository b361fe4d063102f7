#pragma once
#include "draw/Sprite.h"
#include "task/Drag.h"
#include "task/Turn.h"

// Two tyres are changed: the worn ones are tapped off, new ones are dragged from a tray to their hubs, and each is turned once round.
//
//     tyres = back->add(Tyres::create({.tray = "tray.png", .spare = "small.png", .tyre = "tyre.png", .hubMark = "hub.png",
//                                      .turnHint = "turn.png", .wheels = {left, right}, .done = [this] { next(); }}));
class Tyres : public Node {
public:
    enum Phase { Removing, Mounting, Tightening };
    struct Wheel {
        std::string worn;
        Point wornAt, hub, onTray, arrow, turnHint, gleam;
    };
    struct Settings {
        std::string tray, spare, tyre, hubMark, turnHint;   // frames; a spare is a tyre as it lies on the tray
        std::string arrow = "arrow.png";                    // from the tray to the left hub; mirrored for the right one
        std::array<Wheel, 2> wheels;
        std::function<void(Point)> removed, mounted, tightened;
        std::function<void()> picked;
        std::function<void(Phase)> comes;                   // time to say what is next
        std::function<void()> done;
    };
    static Ref<Tyres> create(Settings settings) { return make<Tyres>(std::move(settings)); }
    explicit Tyres(Settings);

    bool began(const Touch&);
    void moved(const Touch&);
    void ended(const Touch&);

private:
    void knockOff(const Touch&);
    void raiseTray();
    bool mount(int wheel, Point at);
    void offerTurns();
    bool wasLast();                                         // counts a wheel; after the second no finger counts

    Settings settings;
    std::vector<Ref<Sprite>> oldTyres, trayTyres, newTyres, hubMarks, tyreArrows;
    Ref<Sprite> tyreTray;
    Drag drag;
    std::array<Turn, 2> turns;
    std::optional<Phase> phase = Removing;                  // none between them
    int progressCount = 0;
};
