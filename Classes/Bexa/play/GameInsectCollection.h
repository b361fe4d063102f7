#pragma once
#include "Bexa/BexaGame.h"
#include <deque>

// Three times three insects sit among the leaves. One that is tapped flies into the child's net.
class GameInsectCollection : public Outing {
public:
    bool init() override;

private:
    enum Pose { Walking = 1, Idle, Jumping };        // the character's animations
    void initGame() override;
    void makeBg() override;
    void makeInsect();
    void pose(Pose, int track = 0);
    bool touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    bool catchAt(Point finger);
    void catchInsect(Ref<Skeleton>);
    void jump();
    void cardAnimation(int id);
    void nextArea();
    void rejoice();

    int catcher = 1;                   // 1 or 2, in turns; `variant` is the landscape
    int area = 0, caughtInArea = 0;
    std::deque<int> insectIds;
    std::vector<Ref<Skeleton>> insects;              // still to be caught here
    bool hasNet = false;               // the finger, since it came down on the catcher
    Ref<Sprite> background, leaves;
    Ref<Layer> insectLayer;
    Ref<Skeleton> character;
};
