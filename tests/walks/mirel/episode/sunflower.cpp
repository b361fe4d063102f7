#include "Mirel/episode/season4/GameMirel04_04.h"
#include "episode.h"

const Walk walk{"sunflower", {Theme::Mirel, 6, 18}, throughStages({"the seed", "the flower", "its guests"})};
