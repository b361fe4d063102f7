#include "Mirel/episode/season4/GameMirel04_23.h"
#include "episode.h"

namespace {
void findCopies(Child& child, int number, char crowd, const std::string& name) {
    auto figure = [=](char letter) { return fmt::format("{}_find_{}_*.png", crowd, letter); };
    untilStage(child, number).wait(0.5f).look(name).tap(figure('a')).wait(0.3f).tap(30, 320).wait(0.7f);
    EXPECT_EQ(child.things(figure('*')).size(), 5u) << "neither the real one counts, nor the floor";
    Point copy = child.thing(figure('b'))->worldBox().middle();
    child.tap(figure('b')).wait(0.3f);
    EXPECT_NEAR(child.thing("effect.png")->worldBox().middle().x, copy.x, 1) << "the puff covers the copy";
    child.tap(figure('d')).wait(0.4f).look("poof");
    child.tap(figure('c')).wait(0.3f).tap(figure('e')).wait(1.6f).look("the real one");
    EXPECT_EQ(child.things(figure('*')).size(), 1u);
}
}

const Walk walk{"copies", {Theme::Mirel, 6, 22}, [](Child& child) {
    playFormat(child, 0, "the stage");
    findCopies(child, 1, 'a', "five of Mirel");
    playFormat(child, 2, "the wagon");
    findCopies(child, 3, 'b', "five of Fennic");
}};
