#pragma once
#include "layer/RepairStage.h"
#include <deque>

// Is Hozu quick again? Robbers peek and pop up in nine windows, and ten must be caught with a toy hammer. The chick lives there.
class HozuLanes : public RepairStage {
    struct Lane {
        Ref<Node> window;
        Ref<Sprite> character;                        // none while it is free
        int kind = 0;
        bool isUp = false, isHit = false;
    };
    void build() override;
    void open() override;
    bool began(const Touch&) override;

    void makeCharacter();
    void showCharacter(Lane&, int picture);
    void popUp(Lane&);
    void goDown(Lane&);
    void vacate(Lane&);
    void hit(Lane&, Point at);
    void catchRobber(Lane&, Point at);

    std::array<Lane, 9> lanes;
    std::deque<int> laneQueue;                        // robbers who wait for a window
    Ref<Skeleton> watcherSpine;
    Ref<Sprite> hammer;
    int caught = 0;
};
