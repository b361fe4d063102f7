#include "Mirel/song/cub/SongGame_11.h"

const InMenu<SongGame_11> inMenu{Theme::Mirel, 8, 0};

SongGame_11::SongGame_11() : SongStageGame({
    .number = 11,
    .concert = {"source/intro/intro_bg", "json/bear_in_",
                {{'a', 873, 322}, {'b', 189, 282}, {'e', 379, 316}, {'f', 640, 314}, {'g', 516, 352}}},
    .games = {SongStage::of<BearTummy>, SongStage::of<BearRun>},
    .endings = {"source/1ed.jpg", "source/2ed.jpg"},
    .musicVolume = 0.75f,
}) {}
