#pragma once
#include "Mirel/episode/fennic/FaceQuiz.h"

struct Fenx4Info {
    const char* name;
    Point posePositions[2];
};

// A shadow theatre: a friend poses behind the lit screen, which goes up when the child knows who it is.
class GameFennic01_04 : public FaceQuiz {
public:
    GameFennic01_04();
    void gameBegin() override;

private:
    Node* makeRiddle(Sprite* background) override;
    void reveal() override;

    std::vector<Fenx4Info> characters;
    Ref<Sprite> wipeMask;                      // where it is, the screen is not
};
