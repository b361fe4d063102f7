#include "Mirel/song/notes/SongGame_8.h"

const InMenu<SongGame_8> inMenu{Theme::Mirel, 7, 7};

SongGame_8::SongGame_8() : SongStageGame({
    .number = 8,
    .concert = {"source/intro/intro_bg", "json/intro_",
                {{'a', 869, 194}, {'b', 150, 188}, {'d', 331, 309}, {'e', 657, 334}, {'f', 518, 315}, {'c', 862, 371}}},
    .games = {SongStage::of<NoteBand>, SongStage::of<NoteStave>},
    .endings = {"source/1_ed/1_ed.jpg", "source/2_ed/2_ed.jpg"},
    .hasMusic = {false, true},
}) {}
