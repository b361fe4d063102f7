#include "Mirel/episode/season3/GameMirel03_07.h"
#include "episode.h"

const Walk walk{"treasure", {Theme::Mirel, 6, 12}, [](Child& child) {
    child.wait(1);
    EXPECT_FALSE(child.game<GameMirel03_07>()->isStageOn) << "the map is only looked at, at first";
    throughStages({"the map", "the ship", "the reef", "the island"})(child);
}};
