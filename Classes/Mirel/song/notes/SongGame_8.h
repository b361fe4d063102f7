#pragma once
#include "Mirel/song/notes/NoteBand.h"
#include "Mirel/song/notes/NoteStave.h"

// The song of the notes: the child wakes a band with notes, and then colours those that a tune lacks.
class SongGame_8 : public SongStageGame {
public:
    SongGame_8();
};
