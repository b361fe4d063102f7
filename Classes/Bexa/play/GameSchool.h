#pragma once
#include "Bexa/BexaGame.h"

// Who is behind the curtain? In one play its shadow tells, in the next a peephole.
class GameSchool : public Outing {
public:
    struct Pupil {
        const char* key;
        int card;
        std::array<int, 3> windows{};  // the peepholes that show something of it
    };
    bool init() override { return BexaGame::init({.itemSlots = 8}); }

private:
    enum Pose { Wondering = 1, Cheering, Crying };   // the host's animations
    bool isShadowMode() const { return variant == 1; }
    const char* modeWord() const { return isShadowMode() ? "shadow" : "part"; }
    void initGame() override;
    void makeBg() override;
    void pose(Pose);
    void makeStep();
    Ref<Sprite> makeShadow() const;
    Ref<Sprite> makePart() const;
    void makeMenuItem();
    Action slideTray(bool in) const;
    void menuCallBack(MenuItem* card);
    void answerWrong();
    void answerRight();
    void nextQuestion();

    std::vector<Pupil> roster;
    int step = 0, praise = 1;
    Ref<Skeleton> host, character;
    Ref<ColorLayer> tray;
    Ref<Menu> menu;
    Ref<Sprite> tent;
};
