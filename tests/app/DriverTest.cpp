/*
 * Tests the driver itself: that it taps only what can be seen, gives up in time, and can finish
 * the layers it is given. Small pictures made in memory stand in for artwork. The fixture opens an
 * empty scene first, to which the tests add their nodes. A refusal shows as a std::runtime_error.
 */
#include "Walk.h"
#include "driver/Driver.h"
#include "driver/Sight.h"
#include "layer/FindLayer.h"
#include "layer/Jigsaw_PuzzleLayer.h"
#include "layer/SketchLayer.h"
#include "layer/StickerLayer2.h"
#include <gtest/gtest.h>

namespace {
Ref<Sprite> patch(int side, Color colour = white) { return Sprite::of(Texture::from(Image(side, side, colour))); }

// No two places of it are alike.
Ref<Sprite> quilt(int side) {
    Image image(side, side, white);
    for (int i = 0; i < side * side; i++) {
        // Cells are 40 pixels wide. For side 546, i = 600 is column 54 / 40 = 1 in row 0, which
        // gives red 97 and green 53. Unlike cells let a jigsaw piece be told from its neighbours.
        int column = i % side / 40, row = i / side / 40;
        image.pixels[4 * i] = column * 97 + row * 31;
        image.pixels[4 * i + 1] = column * 53 + row * 151;
    }
    return Sprite::of(Texture::from(image));
}

Ref<SketchLayer> dirt(Color colour) {
    // Picture and cover both reach from (350, 150) to (650, 450), so the outer points lie 10
    // inside two corners and nearly all of the way has to be wiped.
    return SketchLayer::create({.picture = patch(300), .cover = patch(300, colour), .position = {500, 300},
                                .points = {{360, 160}, {640, 440}, {500, 300}}, .needed = 3});
}

StickerLayer::Task stickers() {
    return {.stickers = {{patch(80), patch(80), patch(80), {200, 60}, {300, 400}}, {patch(80), patch(80), patch(80), {400, 60}, {700, 400}}}};
}

struct TheDriver : testing::Test {
    void SetUp() override {
        allowMissing();
        settleIn(Theme::Mirel);
        play(Scene::create());
    }
    Driver driver;
    int ends = 0;
};
}

TEST_F(TheDriver, TouchesOnlyWhatItSees) {
    auto tool = engine().scene()->add(patch(100), {500, 300});
    tool->name = "soap";
    EXPECT_NO_THROW(driver.tap(tool).drag("so*", {10, 10}));
    tool->visible = false;
    EXPECT_THROW(driver.tap(tool), std::runtime_error);
    tool->visible = true;
    tool->position = {1100, 300};
    EXPECT_THROW(driver.tap(tool), std::runtime_error);
    // Lies within the view and is visible, but has only clear pixels.
    EXPECT_THROW(driver.tap(engine().scene()->add(patch(100, clear), {500, 300})), std::runtime_error);
}

TEST_F(TheDriver, GivesUpAfterAnHour) {
    Child child(Language::English);
    EXPECT_NO_THROW(child.wait(59 * 60));
    // The waits add up: 59 and 2 minutes pass the hour, though neither does alone.
    EXPECT_THROW(child.wait(2 * 60), std::runtime_error);
}

TEST_F(TheDriver, RefusesACoverThatHidesNothing) {
    EXPECT_NO_THROW(sight::checkCover(dirt(black).get()));
    // White on a white picture looks the same before and after wiping.
    EXPECT_THROW(sight::checkCover(dirt(white).get()), std::runtime_error);
}

TEST_F(TheDriver, RefusesASketchThatNeedsMoreThanCanBeSeen) {
    auto speck = [](int needed) {
        // The cover ends at y = 250, so the point at 275 is on bare picture. Asking for all 3
        // points can still be met, asking for 4 of 3 can't.
        return SketchLayer::create({.picture = patch(300), .cover = patch(100, black), .position = {500, 200},
                                    .points = {{500, 200}, {530, 200}, {500, 275}}, .needed = needed});
    };
    for (int needed : {3, 4}) {
        auto layer = engine().scene()->add(speck(needed));
        layer->open();
        if (needed == 3) EXPECT_NO_THROW(driver.finish());
        else EXPECT_THROW(driver.finish(), std::runtime_error);
        layer->remove();
    }
}

TEST_F(TheDriver, FinishesEveryFormatLayer) {
    std::vector<HitCircle> spots{{{200, 300}, 40}, {{400, 400}, 40}};
    auto other = patch(500);
    for (auto& spot : spots) other->add(patch(50, black), spot.at);
    const Ref<GameFormatLayer> layers[] = {
        dirt(black), StickerLayer::create(stickers()), StickerLayer2::create(stickers()),
        FindHiidenLayer::create(patch(600), white, {patch(50), patch(50)}, spots), FindWrongLayer::create(patch(500), other, spots),
        Jigsaw_PuzzleLayer::create(patch(600), quilt(546))};
    for (auto& layer : layers) {
        engine().scene()->add(layer)->over = [this] { ends++; };
        layer->open();
        // The difference of addresses is the layer's index: for the third it is 2, so 3 endings
        // are due. An ending that is missing or comes twice upsets the count.
        driver.finish().until([&] { return ends == &layer - layers + 1; }, 5);
        layer->remove();
    }
}
