#pragma once
#include "Mirel/art/SearchGame.h"

// Two pictures side by side differ here and there, and a fuse burns. Found in time or not, the next pair slides in.
class GameWrongPic : public SearchGame {
public:
    bool init() override;
    void directPlay() override;
    void gameBegin() override;
    float remainingTime = 0;

private:
    void addInfo() { shufflePictures(1, 30); }
    void makeBg();
    void makeBottomBg();
    void gameSchedule(float dt);
    void explode();
    void endGame();
    void holdStill();
    bool touchBegan(Point at);
    void found(std::vector<ItemData>::iterator difference);
    void restartWrongPic(bool success);

    Ref<Sprite> left, right, bar, bomb, fuseFigure;
    Ref<ProgressBar> fuse;
    Ref<Label> countLabel;
    bool hasWarned = false;
};
