#pragma once
#include "Mirel/song/SongStageGame.h"

// Both games of the song of the notes have five friends, and end under confetti and fireworks.
class NoteStage : public SongStage {
protected:
    static constexpr int friends = 5;
    void finishShow(int cheer);                // they all cheer with this move, three times; then comes the ending
    std::vector<Ref<Skeleton>> characters;
};
