/*
 * Gives the sleep song its place in the menu and its data: the concert's figures, the two games in
 * order and their ending pictures.
 */
#include "Mirel/song/sleepy/SongGame_10.h"

const InMenu<SongGame_10> inMenu{Theme::Mirel, 7, 9};

SongGame_10::SongGame_10() : SongStageGame({
    .number = 10,
    .concert = {"source/intro/intro_back", "json/intro_",
                {{'a', 870, 316}, {'b', 226, 323}, {'d', 377, 328}, {'e', 653, 318}, {'f', 511, 326}, {'c', 124, 293}}},
    .games = {SongStage::of<SleepBeds>, SongStage::of<SleepWishes>},
    .endings = {"source/1_ed/1_ed.jpg", "source/2_ed/2_ed.jpg"},
}) {}
