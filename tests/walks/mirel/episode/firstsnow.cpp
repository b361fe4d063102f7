#include "Mirel/episode/season3/GameMirel03_11.h"
#include "episode.h"

const Walk walk{"firstsnow", {Theme::Mirel, 6, 13}, throughStages({"the postcard", "the balloon", "the flight", "the summit", "the lost things"})};
