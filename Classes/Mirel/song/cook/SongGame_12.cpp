#include "Mirel/song/cook/SongGame_12.h"

const InMenu<SongGame_12> inMenu{Theme::Mirel, 8, 1};

SongGame_12::SongGame_12() : SongStageGame({
    .number = 12,
    .concert = {"source/intro/intro_bg", "json/cook_in_",
                {{'a', 803.5f, 264.5f}, {'b', 167, 301.5f}, {'c', 392.5f, 307}, {'d', 644.5f, 306.5f}, {'e', 514.5f, 359.5f}}},
    .games = {SongStage::of<CookTruck>, SongStage::of<CookTable>},
    .endings = {"source/2_ed.jpg", "source/3_ed.jpg"},
    .musicVolume = 0.75f,
}) {}
