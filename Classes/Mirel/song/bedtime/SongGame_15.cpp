#include "Mirel/song/bedtime/SongGame_15.h"

const InMenu<SongGame_15> inMenu{Theme::Mirel, 8, 4};

SongGame_15::SongGame_15() : SongStageGame({
    .number = 15,
    .concert = {"source/intro/intro_bg", "json/intro_",
                {{'a', 907, 252}, {'b', 250, 219}, {'d', 388, 323}, {'e', 646, 322}, {'f', 524, 363}, {'c', 141, 269}}},
    .endings = {"source/1_ed.jpg", "source/2_ed.jpg"},
}) {}

Ref<SongStage> SongGame_15::makeStage(int stage) {
    seedRandom();
    int friendIndex = dice(4);
    return stage == FirstGame ? SongStage::of<BedtimeDoors>(friendIndex) : SongStage::of<BedtimeFlight>(friendIndex);
}
