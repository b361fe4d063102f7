#include "driver/Driver.h"
#include "layer/FindLayer.h"
#include "layer/SketchLayer.h"
#include "layer/StickerLayer2.h"
#include "sound/Heard.h"
#include <gtest/gtest.h>

// The ready-made stages of layer/, without a game around them. GameSceneTest plays the others inside of one.
namespace {
struct AStage : testing::Test {
    AStage() { moveIn(); }
    template <class L> L* show(Ref<L> layer) {
        driver = play(Scene::with(layer));
        layer->over = [=, this, shown = layer.get()] {
            ends++;
            if constexpr (requires { shown->chosen; }) chosen = shown->chosen;
        };
        layer->actionFormat = [this](Node* what) { reports.push_back(what->tag); };
        layer->open();
        return layer;
    }
    static Ref<Sprite> picture() { return Canvas::create(80, 80); }
    static StickerLayer::Task stickers(int count) {
        StickerLayer::Task task;
        for (int i = 0; i < count; i++) {
            task.stickers.push_back({picture(), picture(), picture(), inBar(i), place(i)});
            task.stickers.back().moving->tag = 10 + i;
        }
        return task;
    }
    static Point inBar(int i) { return {100 + 200 * i, 60}; }
    static Point place(int i) { return {100 + 250 * i, 400}; }

    Driver driver;
    int ends = 0, chosen = 0;
    std::vector<int> reports;
};
}

TEST_F(AStage, AStickerStaysWhereItBelongsAndElseFliesBack) {
    show(StickerLayer::create(stickers(2)));
    driver.drag(inBar(0), place(1)).wait(0.2f).drag(inBar(0), place(0) + Point(0, 101)).wait(0.2f);
    EXPECT_TRUE(reports.empty());
    driver.drag(inBar(0), place(0) + Point(0, 100)).drag(inBar(1), place(1)).wait(0.6f);   // the first has not settled yet
    EXPECT_EQ(reports, (std::vector{10, 11, int(StickerLayer::AllPlaced)}));
    driver.wait(3.7f);
    EXPECT_EQ(ends, 0);
    driver.wait(0.5f);
    EXPECT_EQ(ends, 1);
}

TEST_F(AStage, ALargePlaceTakesItsStickerWhereverItIsDrawn) {
    auto task = stickers(2);
    auto rainbow = Canvas::create(600, 300);               // much of its box is clear
    rainbow->stroke({50, 50}, {300, 250}, 60, black);
    rainbow->stroke({300, 250}, {550, 50}, 60, black);
    task.stickers[0].target = rainbow;
    task.stickers[0].at = {500, 400};
    show(StickerLayer::create(std::move(task)));
    driver.drag(inBar(0), {730, 530}).wait(0.2f);
    EXPECT_TRUE(reports.empty());
    driver.drag(inBar(0), {740, 310}).wait(0.2f);
    EXPECT_EQ(reports, std::vector{10});
    driver.drag(inBar(1) + Point(60, 0), place(1)).wait(0.2f);     // close beside it there is nothing else to mean
    EXPECT_EQ(reports.size(), 2u);
}

TEST_F(AStage, APlacedStickerLiesAboveTheOtherPlaces) {
    auto task = stickers(2);
    Node *placed = task.stickers[0].moving, *outline = task.stickers[1].target;
    auto layer = show(StickerLayer::create(std::move(task)));
    driver.drag(inBar(0), place(0)).wait(1);
    auto order = layer->children();
    EXPECT_TRUE(std::find(order.begin(), order.end(), placed) > std::find(order.begin(), order.end(), outline));
}

TEST_F(AStage, StickersOfAGroupShareTheirPlaces) {
    show(StickerLayer2::create(stickers(4)))->SetCollect(3);
    driver.drag(inBar(0), place(2)).wait(0.2f);
    driver.drag(inBar(1), place(2)).wait(0.2f);            // taken
    driver.drag(inBar(3), place(0)).wait(0.2f);            // not of the group
    EXPECT_EQ(reports, std::vector{10});
    driver.drag(inBar(1), place(0)).drag(inBar(3), place(3)).drag(inBar(2), place(1)).wait(3);
    EXPECT_EQ(reports, (std::vector{10, 11, 13, 12}));
    EXPECT_EQ(ends, 1);
    EXPECT_EQ(chosen, 12);
}

TEST_F(AStage, OneStickerInTheCommonPlaceIsEnough) {
    auto task = stickers(4);
    for (auto& sticker : task.stickers) sticker.target->tag = StickerLayer2::CommonPlace;
    show(StickerLayer2::create(std::move(task)));
    driver.drag(inBar(3), place(0)).drag(inBar(2), place(0), 0.1f).wait(3);   // the second comes too late, though the first still bounces
    EXPECT_EQ(ends, 1);
    EXPECT_EQ(chosen, 13);
}

TEST_F(AStage, ASketchIsDoneWhenAllThatItsCoverHidIsSeen) {
    auto picture = Canvas::create(400, 400), cover = Canvas::create(400, 400);
    for (auto& [sheet, colour] : {std::pair{picture, Color(230, 60, 60)}, {cover, white}}) {
        sheet->stroke({100, 200}, {300, 200}, 100, colour);
        sheet->stroke({100, 320}, {300, 320}, 60, white);  // as white as its cover
    }
    auto sketch = show(SketchLayer::create({.picture = picture, .cover = cover, .position = {512, 307},
                                            .points = {{412, 307}, {512, 307}, {612, 307}, {512, 427}, {512, 220}, {690, 307}}, .needed = 6}));
    driver.drag({410, 307}, {540, 307});
    EXPECT_TRUE(sketch->isInPlay());
    driver.drag({540, 307}, {610, 307});
    EXPECT_FALSE(sketch->isInPlay());
}

TEST_F(AStage, ARiddleShinesThroughOnlyWhenItIsSolved) {
    auto cover = Canvas::create(400, 400);
    cover->wipe(black);
    auto mist = show(SketchLayer::create({.picture = Canvas::create(400, 400), .cover = cover, .position = {512, 307},
                                          .points = {{400, 307}, {500, 307}, {600, 307}, {600, 207}}, .needed = 4, .isRiddle = true}));
    auto shinesThrough = [&] { return driver.wait(4.5f), mist->children().back()->opacity < 255; };
    driver.tap(400, 307);
    EXPECT_FALSE(shinesThrough());
    driver.tap(500, 307);
    EXPECT_TRUE(shinesThrough());
}

TEST_F(AStage, TheCarWashMayRubOnWhenEnoughIsClean) {
    auto cover = Canvas::create(400, 400);
    cover->wipe(black);
    auto wash = show(SketchLayer2::create({.picture = Canvas::create(400, 400), .cover = cover, .position = {512, 307}, .points = {{400, 307}, {500, 307}, {600, 307}}, .needed = 2}));
    wash->setRenderClear(false);
    wash->setBling(false);
    auto isDark = [&](Point at) { return Canvas::snapshot(engine().scene(), engine().view).at(int(at.x), int(engine().view.height - at.y)).a > 0; };
    driver.drag({400, 307}, {500, 307}).step();
    EXPECT_TRUE(effects::heard().empty()) << "a brush without a finger";
    EXPECT_FALSE(isDark({450, 307}));
    EXPECT_TRUE(isDark({600, 400}));
    driver.drag({550, 400}, {650, 400}).step();
    EXPECT_FALSE(isDark({600, 400}));
    driver.wait(2);
    EXPECT_EQ(ends, 1);
    driver.drag({400, 200}, {650, 200}).wait(3);
    EXPECT_EQ(ends, 1);
}

TEST_F(AStage, TheBombGivesEverybodyAnotherTry) {
    auto layer = show(FindWrongLayer::create(picture(), picture(), {{{200, 300}, 50}, {{300, 500}, 50}}));
    layer->startFindWrong();
    driver.tap(200, 350).wait(119.5f).tap(300, 500 - 51).wait(5);      // on the rim; beyond it
    driver.tap(200 + 512, 300).wait(2);
    EXPECT_EQ(ends, 0);
    driver.tap(300, 500).wait(3.2f);
    EXPECT_EQ(ends, 1);
}
