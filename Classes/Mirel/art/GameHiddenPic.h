#pragma once
#include "Mirel/art/SearchGame.h"

// Things hide in a large picture, and a bar along the bottom shows which. When all are found, the next picture drops in.
class GameHiddenPic : public SearchGame {
public:
    bool init() override;
    void directPlay() override;
    void gameBegin() override;

private:
    void addInfo() { shufflePictures(0, 25); }
    void makeBg();
    void setPlayEnable(bool on) { playEnabled = on; }
    bool touchBegan(Point at);
    void found(int which);
    void restartHiddenPic();

    std::vector<Ref<Sprite>> icons;            // of what is still to find, in the same order
};
