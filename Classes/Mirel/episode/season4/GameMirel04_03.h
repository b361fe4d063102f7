#pragma once
#include "Mirel/episode/StagedEpisode.h"

// Five friends come through the rain, one by one. The child wipes the misted window to see who it is, and gets the guest's card.
class GameMirel04_03 : public StagedEpisode {
public:
    bool init() override { return Episode::init({.itemSlots = 5, .sheets = {"data_card"}}); }
    void gameBegin() override;

    std::string order;                         // of the guests, by their letters

private:
    Row window(char guest);
    void endFormat() override;
    void askWhoItIs();
    std::string riddle() const { return pack("narr_{}.mp3", order[stageNumber]); }
};
