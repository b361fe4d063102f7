/*
 * Joins two washing games through the sleepers vector: WashingSleepers fills it by reference, and
 * WashingFaces then reads its first two entries. The order matters, since at() throws if either
 * entry has not been put in yet.
 */
#include "Mirel/song/muddy/SongGame_18.h"

const InMenu<SongGame_18> inMenu{Theme::Mirel, 8, 7};

namespace {
// The second game plays itself.
class WashingFaces : public SongStage {
public:
    explicit WashingFaces(SongGame_18* host) : host(host) {}
    void build() override { add(WashFaceLayer_songGame::createLayer(host->sleepers.at(0), host->sleepers.at(1)))->over = [this] { finish(0); }; }

private:
    SongGame_18* host;
};
}

SongGame_18::SongGame_18() : SongStageGame({
    .number = 18,
    .concert = {"source/intro/intro_bg", "json/wash_in_",
                {{'a', 869, 326}, {'b', 179, 321}, {'e', 378, 308}, {'f', 647, 310}, {'g', 515, 367}}},
    .endings = {"source/1ed.jpg", "source/2ed.jpg"},
}) {}

Ref<SongStage> SongGame_18::makeStage(int stage) {
    return stage == FirstGame ? SongStage::of<WashingSleepers>(sleepers) : SongStage::of<WashingFaces>(this);
}
