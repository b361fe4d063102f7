#include "Mirel/episode/season4/GameMirel04_23.h"
#include "episode.h"

namespace {
void findCopies(Child& child, int number, char crowd, const std::string& name) {
    auto figure = [=](char letter) { return fmt::format("{}_find_{}_*.png", crowd, letter); };
    untilStage(child, number).wait(0.5f).look(name).tap(figure('a')).wait(0.3f).tap(30, 320).wait(0.7f);
    EXPECT_EQ(child.things(figure('*')).size(), 5u) << "neither the real one counts, nor the floor";
    Point copy = child.thing(figure('b'))->worldBox().middle();
    child.tap(figure('b')).wait(0.3f);
    auto puffs = child.things("effect.png");
    EXPECT_TRUE(puffs.size() == 1 && puffs[0]->worldBox().middle().distance(copy) < 2) << "the puff covers the copy";
    for (char letter : {'d', 'c', 'e'}) {
        if (child.sees(figure(letter))) child.tap(figure(letter)).wait(0.4f);    // a stray finger may have met it
        if (letter == 'd') child.look("poof");
    }
    child.wait(1.2f).look("the real one");
    EXPECT_EQ(child.things(figure('*')).size(), 1u);
}
}

const Walk walk{"copies", {Theme::Mirel, 6, 22}, [](Child& child) {
    playFormat(child, 0, "the stage");
    findCopies(child, 1, 'a', "five of Mirel");
    playFormat(child, 2, "the wagon");
    findCopies(child, 3, 'b', "five of Fennic");
}};
