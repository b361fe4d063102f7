#include "Mirel/episode/season4/GameMirel04_05.h"
#include "episode.h"

const Walk walk{"oasis", {Theme::Mirel, 6, 19}, throughStages({"the desert", "the camp", "the night"})};
