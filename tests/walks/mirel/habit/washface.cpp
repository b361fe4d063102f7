#include "Mirel/habit/GameWashFace.h"
#include "Mirel/habit/routine/WashFaceLayer.h"
#include "wash.h"

namespace {
constexpr GameId game{Theme::Mirel, 1, 7};
const Walk walk{"washface", game, wash::face};
}

TEST(WashFace, SoapStaysOutOfEyesAndMouth) {
    Child child(game);
    child.begin();
    child.wait(1).hold("habit_wash.json", [&] { return wash::hasCard(child, 1); }).wait(3);
    struct {
        Point at;
        int lather;
    } constexpr rubs[] = {{{513, 286}, 0}, {{411, 389}, 0}, {{654, 389}, 0}, {{723, 389}, 0}, {{512, 480}, 1}, {{542, 480}, 1}, {{543, 480}, 2}};
    for (auto [at, lather] : rubs) {
        child.down({50, 300}).move(at).up(at).wait(0.2f);
        EXPECT_EQ(child.first<Lather>()->count(), lather) << at.x;
    }
}

TEST(WashFace, LatherGoesWithTheThirdDrop) {
    Child child(game);
    child.begin();
    auto face = child.first<Lather>();
    face->addLather({500, 400});
    for (auto [beside, left] : {std::pair{30.0f, 1}, {30.5f, 1}, {-30.0f, 1}, {0.0f, 0}}) {
        auto drop = WaterDropSprite::createWithSpriteFrameName("3_1.png");
        drop->position = {500 + beside, 400};
        EXPECT_EQ(face->removeBubbleByWaterDrop(drop), 1);
        child.step();
        EXPECT_EQ(face->count(), left) << beside;
    }
}

TEST(WashFace, ARoutineWithoutAHostEndsQuietly) {
    Child child(game);
    make<WashFaceLayer>(child.game()->gamePath, HabitFormat::OwnGame)->endGame();
    EXPECT_FALSE(sheets::has("4_2.png"));
    EXPECT_FALSE(child.game()->isEnding);
}
