/*
 * Plays the README's example through step by step: a balloon rises, is touched on its way, swells
 * and leaves the scene. Then it looks for the README's code block in this very source, so the two
 * must change together.
 */
#include "Engine.h"
#include <gtest/gtest.h>
#include <fstream>
#include <sstream>

static std::string textOf(const std::string& path) {
    std::stringstream text;
    text << std::ifstream(path).rdbuf();
    return text.str();
}

// What engine/README.md shows, word for word.
TEST(Readme, ItsExampleWorks) {
    auto scene = Scene::create();
    auto balloon = scene->add(ColorLayer::create({230, 60, 60}, {100, 120}), {200, 50});
    balloon->run(sequence(moveBy(2, {0, 300}).easeOut(2), removeSelf()));
    balloon->onTouch([=](const Touch& touch) {
        if (!balloon->covers(touch.at)) return false;
        balloon->stopActions();
        balloon->run(sequence(scaleTo(0.2f, 1.5f), removeSelf()));
        return true;
    });
    engine().play(scene);

    for (int i = 0; i < 60; i++) engine().step();    // a second passes; in the app the window sees to that
    engine().touchBegan(0, balloon->worldBox().middle());

    // Halfway through the 2 seconds, easeOut(2) has covered sqrt(0.5) of the way: 50 + 212, about
    // 262.
    EXPECT_NEAR(balloon->position.y, 50 + 300 * std::sqrt(0.5f), 0.1f);
    for (int i = 0; i < 6; i++) engine().step();
    EXPECT_GT(balloon->scale, 1.2f);
    for (int i = 0; i < 10; i++) engine().step();
    EXPECT_TRUE(scene->children().empty());
    engine().touchEnded(0, {});
    engine().play(nullptr);

    // Spaces and comments count too, so even a remark put between the example's lines breaks the
    // match.
    auto readme = textOf("engine/README.md");
    auto from = readme.find("```cpp\n") + 7, to = readme.find("```", from);
    EXPECT_NE(textOf("tests/engine/ReadmeTest.cpp").find(readme.substr(from, to - from)), std::string::npos);
}
