#include "Mirel/song/cleaning/SongGame_19.h"

const InMenu<SongGame_19> inMenu{Theme::Mirel, 8, 8};

SongGame_19::SongGame_19() : SongStageGame({
    .number = 19,
    .concert = {"source/intro/intro_bg", "json/intro_in_",
                {{'a', 594, 75}, {'b', 849, 278}, {'e', 363, 316}, {'f', 673, 310}, {'g', 515, 367}, {'c', 178, 276}}},
    .endings = {"source/1ed.jpg", "source/2ed.jpg"},
}) {}
