#pragma once
#include "Mirel/episode/StagedEpisode.h"

// Wash day. Dabu plays hide-and-seek until he is caught three times; meanwhile the wind has taken the washing, which must be found.
// What is left of the suds makes bubbles.
class GameMirel03_05 : public StagedEpisode {
public:
    void gameBegin() override;

    Ref<Sprite> dabu;
    bool isDabuOut = false;                    // wholly: only then can he be caught
    int catchCount = 0;

private:
    void buildYard(Layer* on);
    void setPlayEnable(bool enabled) { isPlayEnabled = enabled; }
    void dabuAppear();
    void escape();
    void seekAgain();
    bool seek(const Touch&);
    void catchDabu();
    void jumpToMirel();

    Ref<Skeleton> mirel;
    int hidingPlace = 0;
    bool isPlayEnabled = false;
};
