#include "Mirel/episode/season4/GameMirel04_02.h"
#include "episode.h"

const Walk walk{"butterfly", {Theme::Mirel, 6, 16}, throughStages({"the wings", "the guests", "the first flight"})};
