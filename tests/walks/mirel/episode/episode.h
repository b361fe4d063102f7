#pragma once
#include "Mirel/episode/StagedEpisode.h"
#include "Walk.h"

// How the stages of an episode are walked. Where all are format layers, the walk is a line:
//
//     const Walk walk{"robot", {Theme::Mirel, 6, 8}, throughStages({"the parts", "the cake"})};
//
// Else: playFormat(child, 0, "the puzzle"); untilStage(child, 1).look("a laid table"); ...

// Until it has slid or faded in, and takes touches.
inline Driver& untilStage(Child& child, int number) {
    auto game = child.game<StagedEpisode>();
    return child.until([=] { return game->stageNumber == number && game->isStageOn; }, 20);
}

// Stickers, a sketch, a jigsaw, hidden things or differences, with a look before and after.
inline void playFormat(Child& child, int number, const std::string& name) {
    untilStage(child, number).wait(1).look(name).finish().wait(0.5f).look(name + ", done");
}

inline Walk::Play throughStages(std::vector<std::string> names) {
    return [names](Child& child) {
        for (int i = 0; i < int(names.size()); i++) playFormat(child, i, names[i]);
    };
}
