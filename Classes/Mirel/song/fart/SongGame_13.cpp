#include "Mirel/song/fart/SongGame_13.h"

const InMenu<SongGame_13> inMenu{Theme::Mirel, 8, 2};

SongGame_13::SongGame_13() : SongStageGame({
    .number = 13,
    .concert = {"source/intro/intro_bg", "json/fart_in_",
                {{'a', 880, 316}, {'b', 164, 306}, {'e', 379, 303}, {'f', 644, 311}, {'g', 515, 369}}},
    .games = {SongStage::of<FartMachine>, SongStage::of<FartRace>},
    .endings = {"source/1ed.jpg", "source/2ed.jpg"},
}) {}
