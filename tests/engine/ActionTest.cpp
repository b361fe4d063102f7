#include "Playing.h"

using Actions = Playing;

TEST_F(Actions, BeginWithTheNextStepAndEndOnTheirTarget) {
    auto star = scene->add(Node::create(), {100.1f, 7.7f});
    star->run(moveTo(0.5f, {333.3f, -0.1f}));
    EXPECT_EQ(star->position, Point(100.1f, 7.7f));
    steps(1);
    EXPECT_GT(star->position.x, 100.1f);
    steps(28);
    EXPECT_TRUE(star->isActing());
    steps(1);
    EXPECT_EQ(star->position, Point(333.3f, -0.1f));
    EXPECT_FALSE(star->isActing());
}
