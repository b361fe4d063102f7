#pragma once
#include "Mirel/episode/StagedEpisode.h"

// Hulm blows up balloons for the fair, takes too deep a breath, and floats away. Each press and throw lets some of the air out,
// and after seven he drops into the bouncy castle.
class GameMirel03_20 : public StagedEpisode {
public:
    bool init() override { return Episode::init({.sheets = {"data_item"}, .endNarrations = 2}); }
    void gameBegin() override;

    bool canThrow = false;

private:
    void buildSky(Layer* on);
    void floatHulm(Node* on);
    bool press(const Touch&);
    void letGo();
    void puff(float scale);
    void landed();

    Ref<Sprite> sky;
    Ref<Skeleton> hulm;
    int form = 0;                              // the roundest first, and himself at last
    bool isPressed = false;
    int pressSoundId = effects::none;
};
