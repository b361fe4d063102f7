/*
 * Checks when scenes run, stand still and take input while they are frozen, paused, pushed aside
 * or replaced. A Runner counts the frames it is given, so comparing its count with the steps taken
 * shows whether its scene ran. A second is 60 steps, and no time passes between them.
 */
#include "Playing.h"
#include "draw/Clip.h"

struct Scenes : Playing {
    struct Runner : Node {
        int moved = 0;
        void advance(float) override { moved++; }
    };
    // The base's members are built first, so scene already exists when this adds to it.
    Runner* runner = scene->add(make<Runner>());
};

TEST_F(Scenes, FreezingHoldsWhatRunsNowAndNothingElse) {
    std::string story;
    auto toy = scene->add(Node::create()), resting = scene->add(Node::create());
    toy->run(sequence(wait(0.5f), [&] { story += "a"; }));
    resting->run([&] { story += "never"; });
    resting->pause();
    engine().timeScale = 0.5f;
    scene->freeze();
    // Freezing also sets the time scale back to 1, so what is added from here on runs at full
    // speed.
    EXPECT_EQ(engine().timeScale, 1);
    toy->run(sequence(wait(0.1f), [&] { story += "b"; }));
    toy->every(0.3f, [&](float) { story += "c"; toy->stopTimer(); });
    auto box = scene->add(make<Runner>());
    seconds(1);
    EXPECT_EQ(story, "bc");
    EXPECT_EQ(runner->moved, 0);
    EXPECT_EQ(box->moved, 60);
    // A second freeze doesn't stack: one unfreeze is enough to let the held "a" and the runner go
    // on. What was paused before the freeze stays paused.
    scene->freeze();
    scene->unfreeze();
    seconds(1);
    EXPECT_EQ(story, "bca");
    EXPECT_EQ(runner->moved, 60);
    EXPECT_TRUE(resting->isPaused());
}

TEST_F(Scenes, StayFrozenWhilePushedAsideWithTheirStencils) {
    auto stencil = make<Runner>();
    scene->add(Clip::create(stencil));
    steps(1);
    scene->freeze();
    engine().push(Scene::create());
    steps(5);
    engine().pop();
    steps(5);
    EXPECT_EQ(runner->moved, 1);
    EXPECT_EQ(stencil->moved, 1);
    scene->unfreeze();
    steps(5);
    EXPECT_EQ(runner->moved, 6);
    EXPECT_EQ(stencil->moved, 6);
}

TEST_F(Scenes, StandStillAsLongAsThereIsAReason) {
    for (auto reason : {Engine::Film, Engine::Background}) engine().pause(reason);
    // Lifting the first reason isn't enough: the second round still counts 0 frames, as Background
    // holds until its own resume.
    for (auto reason : {Engine::Film, Engine::Background}) {
        steps(10);
        EXPECT_EQ(runner->moved, 0);
        engine().resume(reason);
    }
    steps(10);
    EXPECT_EQ(runner->moved, 10);
}

TEST_F(Scenes, ChangeWhileBothRunAndNobodyIsAsked) {
    int touches = 0;
    auto touchable = [&](Scene* scene) { scene->onTouch([&](const Touch&) { touches++; return true; }); scene->onKey([&](Key) { touches++; }); };
    auto next = Scene::create();
    auto nextRunner = next->add(make<Runner>());
    touchable(scene);
    touchable(next);
    engine().timeScale = 0.1f;
    engine().replace(next, 1);
    EXPECT_EQ(engine().timeScale, 1);
    EXPECT_EQ(engine().scene(), next);
    // 29 of the change's 60 frames are over, so the touch and the key come just before the middle
    // and reach neither scene, though both keep running.
    steps(29);
    engine().touchBegan(1, {});
    engine().keyReleased(Key::Back);
    steps(31);
    EXPECT_FALSE(engine().isChanging());
    EXPECT_EQ(runner->moved, 60);
    EXPECT_EQ(nextRunner->moved, 60);
    EXPECT_EQ(touches, 0);
    EXPECT_FALSE(scene->isRunning());
    engine().touchEnded(1, {});
    engine().touchBegan(1, {});
    engine().keyReleased(Key::Back);
    steps(1);
    EXPECT_EQ(touches, 2);
    EXPECT_EQ(runner->moved, 60);
}

// A child taps what it sees, so a scene takes touches before it has fully faded in.
TEST_F(Scenes, WhatFadesInAnswersOnceItIsSeen) {
    int touches = 0;
    auto next = Scene::create(), third = Scene::create();
    next->onTouch([&](const Touch&) {
        if (++touches == 2) engine().replace(third, 3);
        return true;
    });
    third->onTouch([&](const Touch&) { touches++; return true; });
    auto tap = [] {
        engine().touchBegan(1, {});
        engine().touchEnded(1, {});
        steps(1);
    };
    engine().replace(next, 3);
    seconds(1.6f);
    tap();
    EXPECT_EQ(touches, 0);
    // The first tap came 96 frames into the 180 and was too early; this one comes after 115, about
    // 1.9 seconds, and is answered before the change is over.
    seconds(0.3f);
    tap();
    EXPECT_EQ(touches, 1);
    EXPECT_TRUE(engine().isChanging());

    // This second answered touch starts the change to third while next is still fading in, which
    // drops the first scene at once. The tap after it finds next leaving and third barely begun,
    // so the count stays 2.
    tap();
    EXPECT_FALSE(scene->isRunning());
    tap();
    EXPECT_EQ(touches, 2);
}

TEST_F(Scenes, AFurtherReplacementTakesOverAtOnce) {
    auto second = Scene::create(), third = Scene::create();
    engine().replace(second, 3);
    steps(10);
    // Second is now the one that leaves, and the first scene stops without waiting for the rest of
    // its 3 seconds.
    engine().turnPage(third, 1, true);
    EXPECT_FALSE(scene->isRunning());
    EXPECT_TRUE(second->isRunning());
    seconds(1);
    EXPECT_FALSE(second->isRunning());
    EXPECT_EQ(engine().scene(), third);
    engine().replace(scene, 0);
    steps(1);
    EXPECT_FALSE(engine().isChanging());
    EXPECT_TRUE(scene->isRunning());
    EXPECT_FALSE(third->isRunning());
}

TEST_F(Scenes, APushedSceneComesBackAsItWas) {
    auto toy = scene->add(Node::create());
    toy->run(moveBy(1, {60, 0}));
    steps(30);
    engine().push(Scene::create());
    steps(30);
    EXPECT_FALSE(scene->isRunning());
    engine().pop();
    EXPECT_EQ(engine().scene(), scene);
    // Only one scene is left, so this pop leaves it playing: the toy, held at 30 while pushed
    // aside, covers the other 30.
    engine().pop();
    steps(30);
    EXPECT_EQ(toy->position.x, 60);
}
