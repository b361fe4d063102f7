#include "Mirel/song/whale/SongGame_7.h"

const InMenu<SongGame_7> inMenu{Theme::Mirel, 7, 6};

SongGame_7::SongGame_7() : SongStageGame({
    .number = 7,
    .concert = {"source/intro/whale_in_back", "json/whale_in_",
                {{'a', 845, 257}, {'b', 169, 290}, {'e', 379, 307}, {'f', 640, 298}, {'g', 517, 368}}},
    .games = {SongStage::of<WhaleFeeding>, SongStage::of<WhaleLanes>},
    .endings = {"source/1ed.jpg", "source/2ed.jpg"},
}) {}
