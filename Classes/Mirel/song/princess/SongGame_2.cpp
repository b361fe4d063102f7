#include "Mirel/song/princess/SongGame_2.h"

const InMenu<SongGame_2> inMenu{Theme::Mirel, 7, 1};

SongGame_2::SongGame_2() : SongStageGame({
    .number = 2,
    .concert = {"source/intro/princess_in_back", "json/princess_in_",
                {{'a', 874, 315}, {'b', 173, 273}, {'e', 377, 303}, {'f', 642, 314}, {'g', 514, 361}}},
    .endings = {"source/1_ed/princess_1_ed_back.jpg", "source/2_ed/princess_2_ed_back.jpg"},
}) {}
