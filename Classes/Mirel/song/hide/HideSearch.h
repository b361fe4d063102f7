#pragma once
#include "Mirel/song/hide/HideStage.h"

// Six friends hide in one of three places. A tap on a friend's thing brings it out; a tap on its portrait in the bar,
// or six idle seconds, make a thing twitch.
class HideSearch : public HideStage {
public:
    void setGameBg() override;
    void setCharacter() override;
    void startGame() override;
    int hiddenLeft = kinds;

private:
    struct Hider {
        Ref<Sprite> picture;                   // until it is found
        Ref<Button> button;
        Ref<Skeleton> foundSkel;
        bool friendReady = false;              // for another jump
    };
    enum Move { Stand = 1, Jump };
    void gameSchedule();
    void twitch(Node* picture);
    void touched(Point);
    void tickle(int i, Point);
    void setSpine(int i);
    void endGame();

    int roundIndex = 1;                        // the place, from 1
    std::array<Hider, kinds> hiders;
    Ref<Sprite> charBar;
    int idleSeconds = 0;
    bool touchEnabled = true;
};
