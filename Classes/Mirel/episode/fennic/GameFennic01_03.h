#pragma once
#include "Mirel/episode/fennic/FaceQuiz.h"

struct Fenx3Info {
    const char* name;
    Point position;
};

// A surprise party: each guest hides behind something large, and a peep-hole shows a little of them.
class GameFennic01_03 : public FaceQuiz {
public:
    GameFennic01_03();
    void gameBegin() override;

private:
    Node* makeRiddle(Sprite* background) override;
    void reveal() override;

    std::vector<Fenx3Info> characters;
    std::array<int, 5> coverTypes{1, 2, 3, 4, 5};
    Ref<Sprite> fullPicture;
    Ref<Canvas> cover;
};
