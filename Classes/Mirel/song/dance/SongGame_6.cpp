#include "Mirel/song/dance/SongGame_6.h"

const InMenu<SongGame_6> inMenu{Theme::Mirel, 7, 5};

SongGame_6::SongGame_6() : SongStageGame({
    .number = 6,
    .concert = {"source/intro/dance_in_back", "json/dance_in_",
                {{'a', 868, 322}, {'b', 170, 310}, {'e', 380, 303}, {'f', 637, 293}, {'g', 517, 368}}},
    .games = {SongStage::of<DanceSteps>, SongStage::of<DanceColours>},
    .endings = {"source/1ed.jpg", "source/2ed.jpg"},
    .hasMusic = {false, false},
}) {}
