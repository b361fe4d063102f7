#pragma once
#include "play/Games.h"
#include "play/PlayLayer.h"

class HabitFormat_songGame;

// The song that shows a routine.
class HabitFormatDelegate_songGame {
public:
    virtual ~HabitFormatDelegate_songGame() = default;
    virtual void endFormat(HabitFormat_songGame* layer) = 0;
    virtual void cardFormat(Ref<Frame> /*card*/, int /*number*/) {}
};

// A routine of the day as a game of a song. Its files are the song's.
class HabitFormat_songGame : public PlayLayer {
public:
    HabitFormat_songGame() { gamePath = packFolder(currentGame()); }
    virtual void startGame() = 0;
    void endGame() { if (delegate) delegate->endFormat(this); }
    HabitFormatDelegate_songGame* delegate = nullptr;
};
