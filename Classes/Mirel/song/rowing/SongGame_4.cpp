#include "Mirel/song/rowing/SongGame_4.h"

const InMenu<SongGame_4> inMenu{Theme::Mirel, 7, 3};

SongGame_4::SongGame_4() : SongStageGame({
    .number = 4,
    .concert = {"source/intro/river_intro_bg", "json/intro_",
                {{'a', 500.5f, 103}, {'b', 161, 310.5f}, {'d', 369.5f, 342}, {'e', 661.5f, 332.5f}, {'f', 515, 347.5f}, {'c', 861, 304}}},
    .games = {SongStage::of<RowingMemory>, SongStage::of<RowingRiver>},
    .endings = {"source/1_ed/1_ed.jpg", "source/2_ed/2_ed.jpg"},
}) {}
