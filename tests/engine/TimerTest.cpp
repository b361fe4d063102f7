#include "Playing.h"

struct Timers : Playing {
    Node* clock = scene->add(Node::create());
    int calls = 0;
    std::function<void(float)> count = [this](float) { calls++; };
};

TEST_F(Timers, CatchUpWhenShorterThanAStep) {
    float time = 0;
    clock->every(0.002f, [&](float dt) { calls++; time += dt; });
    seconds(1);
    EXPECT_EQ(calls, 500);
    EXPECT_NEAR(time, 1, 0.001f);
}

TEST_F(Timers, FirstCallAfterOneInterval) {
    clock->every(0.5f, count);
    seconds(0.5f);
    EXPECT_EQ(calls, 1);
    seconds(10);
    EXPECT_EQ(calls, 21);
}

TEST_F(Timers, EndTheirBurstWhenStoppedInside) {
    clock->every(0.001f, [&](float) { if (++calls == 3) clock->stopTimer(); });
    seconds(1);
    EXPECT_EQ(calls, 3);
}

TEST_F(Timers, SameNameIsTheSameTimer) {
    clock->every(1, count, "game");
    clock->every(0.1f, [this](float) {
        if (++calls == 5) clock->every(1, [this](float) { calls += 100; }, "game");  // replaces what is being called
    }, "game");
    seconds(0.5f);
    EXPECT_EQ(calls, 5);
    seconds(2);
    EXPECT_EQ(calls, 205);
    clock->stopTimer("game");
    seconds(2);
    EXPECT_EQ(calls, 205);
}

TEST_F(Timers, EveryStep) {
    float time = 0;
    clock->everyStep([&](float dt) { calls++; time += dt; });
    engine().timeScale = 0.5f;
    seconds(1);
    EXPECT_EQ(calls, 60);
    EXPECT_NEAR(time, 0.5f, 0.0001f);
    clock->stopEveryStep();
    steps(3);
    EXPECT_EQ(calls, 60);
}

TEST_F(Timers, StartedByAnActionCountFromTheNextStep) {
    clock->run([this] { clock->everyStep(count); });
    steps(1);
    EXPECT_EQ(calls, 0);
    steps(1);
    EXPECT_EQ(calls, 1);
}

TEST_F(Timers, OneTimeScaleForAll) {
    engine().timeScale = 0.001f;
    clock->run(sequence(wait(0.0003f), [] { engine().timeScale = 1; }));
    clock->every(0.0001f, count);
    steps(17);
    EXPECT_EQ(engine().timeScale, 0.001f);
    EXPECT_EQ(calls, 2);
    steps(1);
    EXPECT_EQ(engine().timeScale, 1);
}

TEST(Posting, RunsOnTheEnginesThreadAlsoWhilePaused) {
    engine().pause(Engine::Background);
    int ran = 0;
    engine().post([&] { ran++; engine().post([&] { ran += 10; }); });
    engine().step();
    EXPECT_EQ(ran, 1);
    engine().step();
    EXPECT_EQ(ran, 11);
    engine().resume(Engine::Background);
}

TEST_F(Timers, HearNoAnswerOnceTheirSceneHasGoneBetweenTwoSteps) {
    engine().post(clock->whileHere([this] { calls++; }));
    scene = nullptr;
    engine().play(nullptr);
    engine().step();
    EXPECT_EQ(calls, 0);
}
