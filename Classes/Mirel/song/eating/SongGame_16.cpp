#include "Mirel/song/eating/SongGame_16.h"

const InMenu<SongGame_16> inMenu{Theme::Mirel, 8, 5};

SongGame_16::SongGame_16() : SongStageGame({
    .number = 16,
    .concert = {"source/intro/intro_bg", "json/intro_",
                {{'a', 153, 293}, {'b', 861, 294}, {'d', 376, 304}, {'e', 644, 309}, {'f', 507, 357}}},
    .games = {SongStage::of<EatingCounter>, SongStage::of<EatingRun>},
    .endings = {"source/ed1.jpg", "source/ed2.jpg"},
}) {}
