#pragma once
#include "Mirel/episode/StagedEpisode.h"

// A space wind has blown the sky empty. The child puts it back, and Nemt finds the way home.
class GameMirel03_04 : public StagedEpisode {
public:
    bool init() override { return Episode::init({.sheets = {"data_item"}, .openNarrations = 2}); }
    void gameBegin() override;

private:
    void thank();
    Ref<Sprite> nemt;
};
