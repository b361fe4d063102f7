#include "Mirel/song/hero/SongGame_1.h"

const InMenu<SongGame_1> inMenu{Theme::Mirel, 7, 0};

SongGame_1::SongGame_1() : SongStageGame({
    .number = 1,
    .concert = {"source/intro/hero_intro_back", "json/intro_",
                {{'a', 190.5f, 145.5f}, {'b', 131, 318}, {'d', 378, 331.5f}, {'e', 656, 336.5f}, {'f', 516, 338}, {'c', 866, 299}}},
    .games = {SongStage::of<HeroTown>, SongStage::of<HeroBattle>},
    .endings = {"source/1_ed/1_ed.jpg", "source/2_ed/2_ed.jpg"},
    .narrations = {"sound/s1_g1_narr1.mp3", "sound/s1_g1_narr2.mp3"},
}) {}
