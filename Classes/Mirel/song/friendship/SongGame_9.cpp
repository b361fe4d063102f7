#include "Mirel/song/friendship/SongGame_9.h"

const InMenu<SongGame_9> inMenu{Theme::Mirel, 7, 8};

SongGame_9::SongGame_9() : SongStageGame({
    .number = 9,
    .concert = {"source/intro/intro_bg", "json/friend_in_",
                {{'a', 827.5f, 269.5f}, {'c', 173.5f, 318.5f}, {'d', 382, 317.5f}, {'e', 640.5f, 310}, {'f', 514.5f, 359.5f}}},
    .games = {SongStage::of<FriendRedLight>, SongStage::of<FriendKick>},
    .endings = {"source/1_ed.jpg", "source/2_ed.jpg"},
}) {}
