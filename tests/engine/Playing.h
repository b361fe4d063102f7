#pragma once
#include "scene/Engine.h"
#include <fmt/format.h>
#include <gtest/gtest.h>

// A test with a scene that plays, and time that passes when told.
struct Playing : testing::Test {
    Ref<Scene> scene = Scene::create();

    void SetUp() override { engine().play(scene); }
    void TearDown() override {
        engine().play(nullptr);
        engine().resume(Engine::Background);
        for (long finger = 0; finger < 100; finger++) engine().touchCancelled(finger);
        engine().step();
        engine().timeScale = 1;
    }
    static void steps(int count) { while (count-- > 0) engine().step(); }
    static void seconds(float s) { steps(int(std::lround(s * 60))); }
};
