/*
 * Runs particle effects in a playing scene and counts those alive: how many are born, when they
 * die, and when an effect is over.
 */
#include "Playing.h"
#include "draw/Particles.h"

using Flying = Playing;

TEST_F(Flying, NewOnesComeAtTheirRateUpToTheCount) {
    auto snow = scene->add(Particles::create(50));
    snow->rate = 60;
    snow->life = {10};
    seconds(0.5f);
    EXPECT_NEAR(snow->alive(), 30, 1);
    // By now 90 would have been born at 60 a second, but the count stops them at 50.
    seconds(1);
    EXPECT_EQ(snow->alive(), 50);
    snow->count = 0;                             // no new ones; those that fly live on
    seconds(1);
    EXPECT_EQ(snow->alive(), 50);
    seconds(9);
    EXPECT_EQ(snow->alive(), 0);
}

TEST_F(Flying, AllAtOnceComeOnceForEachStart) {
    // Held by a Ref, because the burst takes itself out of the scene and is asked for its parent
    // afterwards.
    Ref<Particles> burst = scene->add(Particles::flower(300));
    burst->rate = Particles::allAtOnce;
    burst->life = {0.5f};
    burst->duration = 1;
    steps(1);
    EXPECT_EQ(burst->alive(), 300);
    seconds(0.6f);
    EXPECT_EQ(burst->alive(), 0);
    burst->removeWhenDone = true;
    burst->restart();
    steps(1);
    EXPECT_EQ(burst->alive(), 300);
    seconds(0.6f);
    EXPECT_EQ(burst->parent(), nullptr);
}

TEST_F(Flying, TheyDontDisturbTheGamesChance) {
    srand(7);
    int first = rand(), second = rand();
    srand(7);
    EXPECT_EQ(rand(), first);
    scene->add(Particles::fireworks());
    seconds(1);
    // The sequence goes on where it was, so the fireworks have drawn nothing from rand().
    EXPECT_EQ(rand(), second);
}
