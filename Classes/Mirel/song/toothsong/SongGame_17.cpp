/*
 * Gives the teeth song its menu place and its data: the concert's figures, the two games in order
 * and their ending pictures.
 */
#include "Mirel/song/toothsong/SongGame_17.h"

const InMenu<SongGame_17> inMenu{Theme::Mirel, 8, 6};

SongGame_17::SongGame_17() : SongStageGame({
    .number = 17,
    .concert = {"source/intro/intro_bg", "json/teeth_in_",
                {{'a', 866, 322}, {'b', 165, 319}, {'e', 379, 267}, {'f', 651, 325}, {'g', 515, 365}}},
    .games = {SongStage::of<TeethGerms>, SongStage::of<TeethRow>},
    .endings = {"source/1_ed.jpg", "source/2_ed.jpg"},
}) {}
