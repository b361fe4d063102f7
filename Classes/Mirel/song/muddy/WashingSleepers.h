#pragma once
#include "Mirel/song/muddy/MuddySleeper.h"
#include "Mirel/song/SongStageGame.h"
#include "Mirel/song/muddy/WashFaceLayer_songGame.h"

// Two friends have gone to bed muddy. The child wipes one clean, and then the other; they sleep on.
class WashingSleepers : public SongStage {
public:
    using Sleeper = WashFaceLayer_songGame::Sleeper;
    explicit WashingSleepers(std::vector<Sleeper>& chosen) : chosen(chosen) {}
    void build() override { SetObject(); }
    static std::vector<Point> createCheckNode(Sleeper);

private:
    void SetObject();
    void wiped();
    std::vector<Sleeper>& chosen;              // the song keeps them for its second game
};
