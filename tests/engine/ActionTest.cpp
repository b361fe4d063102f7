/*
 * Runs actions on one node and checks where it stands, and what its callbacks have written, after
 * an exact number of frames. Time passes only through steps and seconds, with 60 steps to a
 * second, so running an action changes nothing before the next step. Positions are compared with
 * sums worked out by hand; callbacks add letters to a string, which shows when and how often they
 * ran.
 */
#include "Playing.h"

struct Actions : Playing {
    Ref<Node> star = scene->add(Node::create(), {100, 50});
    std::string story;
    Action tell(const std::string& word) {
        return [this, word] { story += word; };
    }
};

TEST_F(Actions, BeginWithTheNextStepAndEndOnTheirTarget) {
    // These fractions have no exact float, so a move that only added up its steps could miss the
    // target by a trace.
    star->position = {100.1f, 7.7f};
    star->run(moveTo(0.5f, {333.3f, -0.1f}));
    EXPECT_EQ(star->position, Point(100.1f, 7.7f));
    steps(1);
    EXPECT_GT(star->position.x, 100.1f);
    // Half a second is 30 steps: after 1 + 28 the move is still at work, and the next step ends
    // it.
    steps(28);
    EXPECT_TRUE(star->isActing());
    steps(1);
    EXPECT_EQ(star->position, Point(333.3f, -0.1f));
    EXPECT_FALSE(star->isActing());
}

TEST_F(Actions, MovesAddUpWithEachOtherAndWithTheGamesOwnWrites) {
    star->run(moveBy(1, {60, 0}));
    star->run(jumpBy(1, {0, 30}, 50, 2));
    star->run(bezierTo(0.5f, {{100, 80}, {150, 80}, {200, 50}}));
    steps(10);
    // Written while all three are at work, so each may add only its own change. One that set
    // positions from a remembered start would wipe this out.
    star->position.x += 1000;
    seconds(1);
    EXPECT_NEAR(star->position.x, 100 + 60 + 100 + 1000, 0.01f);
    EXPECT_NEAR(star->position.y, 50 + 30, 0.01f);
}

TEST_F(Actions, AreValuesForSeveralNodesAndSeveralTimes) {
    auto other = scene->add(Node::create(), {0, 0});
    Action hop = moveBy(0.1f, {10, 0});
    // Three hops for one node, two separate runs for the other: the shared value must not keep
    // progress of its own.
    star->run(sequence(hop, hop.times(2)));
    other->run(hop);
    seconds(0.1f);
    other->run(hop);
    seconds(0.5f);
    EXPECT_FLOAT_EQ(star->position.x, 130);
    EXPECT_FLOAT_EQ(other->position.x, 20);
}

TEST_F(Actions, ReachTheirEndInTime) {
    struct Case { const char* name; Action action; float seconds; std::function<bool()> reached; };
    // The rows build on each other, as all run on the same star: scaleBy halves what scaleTo left,
    // rotateBy turns 350 into 1070, and together adds 1 to the 9 where pathTo ended.
    Case cases[] = {
        {"scaleTo", scaleTo(0.2f, {2, -0.3f}), 0.2f, [&] { return star->scale.x == 2 && star->scale.y == -0.3f; }},
        {"scaleBy", scaleBy(0.2f, 0.5f), 0.2f, [&] { return star->scale.x == 1 && star->scale.y == -0.15f; }},
        {"rotateTo, the short way", rotateTo(0.2f, 350), 0.2f, [&] { return star->rotation.x == 350; }},
        {"rotateBy", rotateBy(0.2f, 720), 0.2f, [&] { return star->rotation.x == 1070; }},
        {"skewTo", skewTo(0.2f, {10, 0}), 0.2f, [&] { return star->skew == Point(10, 0); }},
        {"fadeOut", fadeOut(0.2f), 0.2f, [&] { return star->opacity == 0; }},
        {"fadeTo", fadeTo(0.2f, 99), 0.2f, [&] { return star->opacity == 99; }},
        {"tintTo", tintTo(0.2f, {1, 2, 3}), 0.2f, [&] { return star->color == Color(1, 2, 3); }},
        {"blink", blink(0.2f, 3), 0.2f, [&] { return star->visible; }},
        {"hide", hide(), 1 / 60.f, [&] { return !star->visible; }},
        {"show", show(), 1 / 60.f, [&] { return star->visible; }},
        {"place", place({5, 6}), 1 / 60.f, [&] { return star->position == Point(5, 6); }},
        {"a move of no time", moveTo(0, {7, 8}), 1 / 60.f, [&] { return star->position == Point(7, 8); }},
        {"pathTo", pathTo(0.2f, {{0, 0}, {50, 90}, {9, 9}}), 0.2f, [&] { return star->position == Point(9, 9); }},
        {"together", together(wait(0.1f), moveBy(0.2f, {1, 1})), 0.2f, [&] { return star->position == Point(10, 10); }},
    };
    for (auto& one : cases) {
        star->run(one.action);
        seconds(one.seconds);
        EXPECT_TRUE(one.reached()) << one.name;
        EXPECT_FALSE(star->isActing()) << one.name;
    }
}

TEST_F(Actions, TurnTheShortWay) {
    star->rotation = 350;
    star->run(rotateTo(1, 10));
    seconds(0.5f);
    // The short way is 20 degrees forwards, and the angle passes 360 without falling back to 0.
    EXPECT_NEAR(star->rotation, 360, 0.01f);
}

TEST_F(Actions, FollowASmoothPathThroughItsPoints) {
    star->run(pathBy(1, {{0, 0}, {100, 0}, {100, 100}}, 0));
    seconds(0.5f);
    EXPECT_NEAR(star->position.x, 200, 0.01f);
    EXPECT_NEAR(star->position.y, 50, 0.01f);
}

TEST_F(Actions, CountTimeOverTheSeamsOfASequence) {
    for (int i = 0; i < 60; i++) star->after(0, [] {});
    // A step of 1/60 second is longer than a round of 0.01. If the rest of a step were dropped at
    // each seam, 30 steps would tell at most 30 letters.
    star->run(sequence(wait(0.01f), tell("a")).times(100));
    seconds(0.5f);
    EXPECT_EQ(story.size(), 50);
}

TEST_F(Actions, NoTimeMeansTheNextStep) {
    // Callbacks in a row share a step, wait(0) puts off the rest to the next one, and removeSelf
    // comes a step later still. The fixture's Ref keeps the star alive after that.
    star->run(sequence(tell("a"), tell("b"), wait(0), tell("c"), removeSelf()));
    std::vector<std::string> told;
    for (int i = 0; i < 3; i++) {
        steps(1);
        told.push_back(story + (star->parent() ? "" : " gone"));
    }
    EXPECT_EQ(told, (std::vector<std::string>{"ab", "abc", "abc gone"}));
}

TEST_F(Actions, StartedByACallbackWaitForTheNextStep) {
    // The letter a is added last, so anything started here that ran at once would come before it.
    star->run([this] { star->run(tell("b")); star->after(0, [this] { story += "c"; }); story += "a"; });
    steps(1);
    EXPECT_EQ(story, "a");
    steps(1);
    EXPECT_EQ(story, "abc");
}

TEST_F(Actions, EndlessRepeatsOfNoTimeComeOnceInAStep) {
    // Rounds without length could repeat endlessly within one step, so each loop gets a single
    // round per step, even one inside another.
    star->run(Action(tell("a")).forever());
    star->run(sequence(wait(0), tell("b")).forever());
    star->run(sequence(moveTo(0, {1, 1}), tell("c")).forever().forever());
    steps(3);
    EXPECT_EQ(std::count(story.begin(), story.end(), 'a'), 3);
    EXPECT_EQ(std::count(story.begin(), story.end(), 'b'), 3);
    EXPECT_EQ(std::count(story.begin(), story.end(), 'c'), 3);
}

TEST_F(Actions, EndlessOnesKeepTheBeat) {
    int ticks = 0;
    // Ticks fall at 0, 0.25 and so on up to 99.75, which makes 400. Losing one step per round
    // would leave only 375.
    star->run(sequence([&] { ticks++; }, wait(0.25f)).forever());
    seconds(99.9f);
    EXPECT_EQ(ticks, 400);
}

TEST_F(Actions, Ease) {
    struct Case { const char* name; Action action; float half; };
    // Over 100 points and one second, the place at half time is 100 times the easing's value at
    // 0.5: squared, that gives 25.
    Action move = moveBy(1, {100, 0});
    Case cases[] = {
        {"in 2", move.easeIn(2), 25}, {"in 0.3", move.easeIn(0.3f), 81.2252f}, {"out 3", move.easeOut(3), 79.3701f},
        {"in out", move.easeInOut(3), 50}, {"sine in", move.sineIn(), 29.2893f}, {"sine out", move.sineOut(), 70.7107f},
        {"expo in", move.expoIn(), 3.125f}, {"expo out", move.expoOut(), 96.875f}, {"back in", move.backIn(), -8.76975f},
        {"back out", move.backOut(), 108.76975f}, {"bounce out", move.bounceOut(), 76.5625f}, {"bounce in", move.bounceIn(), 23.4375f},
        {"elastic out", move.elasticOut(0.3f), 101.5625f}, {"quint in", move.quintIn(), 3.125f}, {"quint in out", move.quintInOut(), 50},
    };
    for (auto& one : cases) {
        star->position = {0, 0};
        star->run(one.action);
        seconds(0.5f);
        EXPECT_NEAR(star->position.x, one.half, 0.01f) << one.name;
        seconds(0.5f);
        EXPECT_EQ(star->position.x, 100) << one.name;
        EXPECT_FALSE(star->isActing()) << one.name;
    }
}

// An elastic easing runs back and forth between the actions of a sequence: no function may be called twice, and no movement lost.
TEST_F(Actions, EaseWholeSequencesAndRepeats) {
    Action way = sequence(moveBy(0.5f, {100, 0}), tell("a"), moveBy(0.5f, {0, 100}), tell("b"));
    // At half time the easing stands at 0.25 of the sequence: half of the first move, and before
    // the first callback.
    star->run(way.easeIn(2));
    seconds(0.5f);
    EXPECT_NEAR(star->position.x, 150, 0.01f);
    EXPECT_EQ(story, "");
    seconds(0.5f);
    EXPECT_EQ(star->position, Point(200, 150));
    EXPECT_EQ(story, "ab");

    // Two more rounds lead from (200, 150) to (400, 350). The point added by hand near the end has
    // to survive, too.
    star->run(way.times(2).elasticOut());
    seconds(1.9f);
    star->position.y += 1;
    seconds(0.1f);
    EXPECT_NEAR(star->position.x, 400, 0.01f);
    EXPECT_NEAR(star->position.y, 351, 0.01f);
    EXPECT_EQ(story, "ababab");
}

TEST_F(Actions, ChangeTheirSpeedAndLengthAtWork) {
    auto move = star->run(moveBy(10, {100, 0}), 5555);
    seconds(5);
    EXPECT_NEAR(star->position.x, 150, 0.01f);
    move->speed = 0;
    seconds(5);
    EXPECT_NEAR(star->position.x, 150, 0.01f);
    move->speed = 2;
    seconds(1);
    EXPECT_NEAR(star->position.x, 170, 0.01f);
    move->speed = 1;
    // 5 seconds at normal speed and 1 at double speed make 7 of 10, so 0.3 of the new length is
    // left.
    star->action(5555)->setSeconds(1);
    EXPECT_FLOAT_EQ(move->seconds(), 1);
    seconds(0.3f);
    steps(1);
    EXPECT_EQ(star->position.x, 200);
    EXPECT_EQ(star->action(5555), nullptr);
}

TEST_F(Actions, StopByTagAlsoFromInside) {
    star->run(sequence(tell("a"), wait(0.1f)).forever(), 999);
    star->run(sequence([this] { star->stop(7); }, tell("never")), 7);
    steps(2);
    EXPECT_EQ(star->action(7), nullptr);
    EXPECT_TRUE(star->action(999));
    star->stop(999);
    EXPECT_FALSE(star->isActing());
    seconds(1);
    EXPECT_EQ(story, "a");
}

TEST_F(Actions, GoThroughValues) {
    std::vector<float> seen;
    star->run(onValue(0.05f, 10, 40, [&](float value) { seen.push_back(std::round(value)); }));
    // The value is reported after each of three steps, never the starting 10, and the last two
    // steps report nothing.
    steps(5);
    EXPECT_EQ(seen, (std::vector<float>{20, 30, 40}));
}
