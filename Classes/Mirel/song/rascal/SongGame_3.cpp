#include "Mirel/song/rascal/SongGame_3.h"

const InMenu<SongGame_3> inMenu{Theme::Mirel, 7, 2};

SongGame_3::SongGame_3() : SongStageGame({
    .number = 3,
    .concert = {"source/intro/rascal_in_back", "json/rascal_in_",
                {{'a', 857, 216}, {'b', 173, 256}, {'e', 381, 315}, {'f', 648, 324}, {'g', 524, 359}}},
    .games = {SongStage::of<RascalRoads>, SongStage::of<RascalTorch>},
    .endings = {"1_ed.jpg", "3_ed.jpg"},
}) {}
