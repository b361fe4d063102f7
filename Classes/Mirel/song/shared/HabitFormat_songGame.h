#pragma once
#include "play/Games.h"
#include "play/Stage.h"

// A routine of the day as a game of a song. Its files are the song's.
class HabitFormat_songGame : public Stage {
public:
    HabitFormat_songGame() { gamePath = packFolder(currentGame()); }
};
