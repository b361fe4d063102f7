#pragma once
#include "layer/RepairStage.h"
#include "task/Drag.h"
#include "task/Turn.h"

// A vehicle gets two new tyres: the worn ones are tapped off, new ones are dragged from a tray to the hubs, and each is turned
// once round. The game gives their pictures and places.
class TyreStage : public RepairStage {
public:
    struct Wheel {
        std::string worn;
        Point wornAt, hub, onTray, arrow, turnHint, gleam;
    };
    struct Plan {
        std::string back;                             // a file of the pack; all others are frames
        std::string tray, spare, tyre, hubMark, turnHint;   // a spare is a tyre as it lies on the tray
        std::array<Wheel, 2> wheels;
        std::string tightSound = {};                  // of the theme
    };
    explicit TyreStage(Plan plan) : plan(std::move(plan)) {}

private:
    void build() override;
    bool began(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;

    void knockOff(const Touch&);
    void raiseTray();
    int bareWheel(Point at, float reach) const;
    bool mount(int tyre, Point at);
    void offerTurns();
    void tightened(int wheel);
    bool wasLast();                                   // counts a wheel; after the second no finger counts

    Plan plan;
    enum Phase { Removing, Mounting, Tightening } phase = Removing;
    std::vector<Ref<Sprite>> oldTyres, trayTyres, newTyres, hubMarks, tyreArrows;
    Ref<Sprite> tyreTray;
    Drag drag;
    std::array<Turn, 2> turns;
    int progressCount = 0;
};
