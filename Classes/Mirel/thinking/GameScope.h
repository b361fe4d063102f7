#pragma once
#include "Mirel/thinking/ThinkingGame.h"

// It is night but for a lens. The child moves it over the picture, and taps the friend who hides there. Six friends make a play.
class GameScope : public ThinkingGame {
public:
    bool init() override;

private:
    void initGame() override;
    void makeBg() override;
    void makeLens();
    void moveLens(Point to);
    void followArrow(const Touch&);
    bool isOnFriend(Point) const;

    bool touchBegan(const Touch&);
    void touchMoved(const Touch&);
    void touchEnded(const Touch&);

    void openLens();
    void jumpOut();
    void smile();
    void nextStage();

    std::vector<int> pictureOrder;
    std::string letters;
    Ref<Skeleton> hider;
    Ref<Clip> darkness;
    Ref<Sprite> lens;
    Ref<Node> arrows;
    bool isLensActive = false;
    bool isFriendTouched = false;      // ever since the finger went down
};
