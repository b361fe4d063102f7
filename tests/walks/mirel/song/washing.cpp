#include "Mirel/song/hero/SongGame_1.h"
#include "Mirel/song/muddy/WashFaceLayer_songGame.h"
#include "Walk.h"
#include "device/Files.h"

// The songs' washing, by its rules. It is played over the first song, whose heroes stand in for the sleepers.

namespace {
using Washing = WashFaceLayer_songGame;

struct ASongsWashing : testing::Test {
    Child child{{Theme::Mirel, 7, 0}};
    Ref<SongGame_1> song = child.first<SongGame_1>();
    int ends = 0;

    ASongsWashing() { allowMissing(); }
};

TEST_F(ASongsWashing, WetsSoapsRinsesAndDriesEachFaceByItself) {
    for (auto name : {"a.json", "a.atlas", "e.json", "e.atlas"}) {
        auto bytes = *files::read(song->pack("json/2_g{}", name + 1));
        files::write(song->pack("json/wash_2_{}", name), bytes.data(), bytes.size());
    }
    auto layer = song->add(Washing::createLayer({0, 1}, {2, 0}), {}, 300);
    layer->over = [this] { ends++; };
    auto &left = layer->faces[0], &right = layer->faces[1];
    auto area = [](auto& face) { return Rect(face.faceLayer->position - Point(95, 65), Size(190, 130)); };
    child.hold({286, 333}, 1);
    EXPECT_EQ(left.wetness, 0);

    child.wait(0.6f).hold({286, 333}, [&] { return left.wetness > 0; });
    EXPECT_EQ(left.faceState, Washing::Stirring);
    EXPECT_EQ(child.wait(3).first<Washing>()->faces[0].character->playing(1), "1");
    child.hold({286, 333}, [&] { return left.faceWet; }).wait(1);
    EXPECT_EQ(left.facePicture->opacity, 0);
    EXPECT_EQ(right.wetness, 0);
    EXPECT_EQ(layer->playStep, Washing::Wetting);
    child.hold({734, 333}, [&] { return layer->playStep == Washing::Lathering; }).wait(2);

    child.rub(area(left));
    EXPECT_EQ(left.faceLayer->count(), 14);
    EXPECT_EQ(left.faceState, Washing::Soaped);
    EXPECT_EQ(layer->playStep, Washing::Lathering);
    child.rub(area(right)).step();
    ASSERT_EQ(layer->playStep, Washing::Rinsing);

    for (int i = 0; i < 20 && left.faceState != Washing::Awake; i++) child.drag({100, 333}, {450, 333}, 2);
    EXPECT_EQ(left.faceLayer->count(), 0);
    EXPECT_EQ(right.faceState, Washing::Soaped);
    for (int i = 0; i < 20 && layer->playStep == Washing::Rinsing; i++) child.drag({570, 333}, {920, 333}, 2);
    ASSERT_EQ(layer->playStep, Washing::Drying);

    // The finger is lifted with the very rub that dries a face.
    for (auto face : {&left, &right}) {
        auto at = face->faceLayer->position;
        int rubs = 0;
        for (child.down(at).step(); face->wetness > 0 && rubs < 200; child.step()) child.move(at + Point(++rubs % 2 * 20, 0));
        EXPECT_EQ(rubs, 137);
        child.up(at).step();
        EXPECT_EQ(face->faceState, Washing::Fresh);
    }
    EXPECT_EQ(child.wait(3.3f).first<Washing>()->playStep, Washing::Finished);
    EXPECT_EQ(ends, 0);
    child.wait(0.4f).drag({286, 333}, {734, 333}).wait(5);
    EXPECT_EQ(ends, 1);
}

TEST_F(ASongsWashing, SpraysAsEachOfItsTapsDoes) {
    // The head at (500, 300) turns to a finger straight above it; its nozzle is 40 points out.
    const struct {
        int stage;
        Point start;
        float fromDegrees, toDegrees;
        Point fliesOn, isGone;
        float reach;
    } cases[] = {
        {0, {500, 340}, 70, 109, {900, 41}, {500, 39}, 30},       {7, {500, 340}, 70, 109, {900, 41}, {500, 39}, 30},
        {1, {500, 370}, 70, 109, {500, 300}, {690, 300}, 30},     {2, {500, 370}, 70, 109, {351, 499}, {500, 99}, 30},
        {3, {467.2f, 322.9f}, 75, 104, {0, 151}, {500, 149}, 30}, {4, {543.1f, 479.4f}, 75, 84, {0, 301}, {500, 299}, 140},
    };
    for (auto& it : cases) {
        SCOPED_TRACE(it.stage);
        auto scene = song->add(make<HabitGameScene_WashType_songGame>());
        auto& shower = scene->shower;
        scene->setStageNum(it.stage);
        shower.showerHead = scene->add(Node::create(), {500, 300});
        shower.dropLayer = scene->add(Layer::create());
        shower.nozzleDistance = {40, 40, 40};
        Touch finger;
        finger.at = {500, 600};
        shower.startUsingShower(finger);
        for (int i = 0; i < 50; i++) scene->createWaterDrops("item_slot.png", 0, 10);
        auto drops = shower.drops();
        for (auto& drop : drops) {
            EXPECT_LT(drop->position.distance(it.start), 0.1f);
            float direction = std::round(degrees(std::atan2(drop->force.y, drop->force.x)));
            EXPECT_TRUE(direction >= it.fromDegrees && direction <= it.toDegrees) << direction;
        }

        auto hand = scene->add(Lather::create({{"item_slot.png", "item_slot.png", "item_slot.png"}}));
        for (int i = 0; i < 2; i++) EXPECT_EQ(scene->latherLayer(finger, hand, it.stage), 1);
        auto lather = scene->addedLather.at(0)->position;
        EXPECT_EQ(lather.y, it.stage == 2 ? 580 : 600);

        for (int i = 0; auto at : {it.fliesOn, it.isGone, lather + Point(it.reach + 1, 0), lather + Point(it.reach, 0)}) {
            auto& drop = drops[i];
            drop->position = at;
            drop->force = {};
            if (i < 2) scene->updateWaterDropBasicFunction(drop);
            else scene->removeBubbleByWaterDrop(drop, hand);
            child.wait(0.2f);
            EXPECT_EQ(drop->isRunning(), i % 2 == 0) << i;
            i++;
        }
        scene->remove();
    }
}
}
