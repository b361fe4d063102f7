#pragma once
#include "task/DragBody.h"
#include "Mirel/song/shared/OneFingerStage.h"

// The child's boat follows the finger along a river of two screens. It picks up six animals, is thrown back by five
// hazards, and then lands at the goal.
class RowingRiver : public OneFingerStage {
public:
    void build() override;
    Ref<Node> boatNode;
    std::vector<Ref<Skeleton>> animals, hazards;   // those that are left
    Ref<Skeleton> goal;
    float scrollX = 0;
    bool isThrownBack = false, goalReached = false;

private:
    enum Move { Idle = 1, Row, React, Land, Cheer };

    void SetObject();
    void CreateCharacter();
    Skeleton* putOnRiver(const std::string& name, Point at, int z = 0);

    void touchBegan(Point) override;
    void touchMoved(Point) override;
    void touchEnded(Point) override;

    void gameSchedule();
    void react();
    void rescue(Ref<Skeleton> animal);
    void hit(Ref<Skeleton> hazard);
    void reachGoal();

    Ref<Sprite> sceneBackground;
    Ref<Skeleton> avatar;
    Ref<Pull> dragJoint;
    Point dragTarget;                              // on the river, not on the screen
    Move avatarState = Idle;
    int rowingSoundId = effects::none, rescuedCount = 0;
};
