#include "Mirel/song/poo/SongGame_14.h"

const InMenu<SongGame_14> inMenu{Theme::Mirel, 8, 3};

SongGame_14::SongGame_14() : SongStageGame({
    .number = 14,
    .concert = {"source/intro/intro_bg", "json/in_",
                {{'a', 863.5f, 301.5f}, {'b', 192, 312}, {'c', 658, 326}, {'d', 369, 316.5f}, {'e', 511, 352.5f}}},
    .games = {SongStage::of<PooTummy>, SongStage::of<PooCart>},
    .endings = {"source/1_ed.jpg", "source/2_ed.jpg"},
}) {}
