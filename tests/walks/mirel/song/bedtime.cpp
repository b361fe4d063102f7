#include "Mirel/song/bedtime/SongGame_15.h"
#include "driver/Sight.h"
#include "song.h"

namespace {
constexpr GameId bedtimeSong{Theme::Mirel, 8, 4};

template <class Scene> Ref<Scene> comeTo(Child& child) {
    return child.until([&] { return child.first<Scene>() && child.first<Scene>()->touchOn; }).template first<Scene>();
}

void dress(Child& child) {
    auto game = comeTo<BedtimeDoors>(child);
    auto pull = [&](const char* handle, std::vector<float> by) {
        std::vector<Point> way{Aim(handle).at()};
        for (float x : by) way.push_back(way[0] + Point(x, 0));
        child.trace(way).wait(0.5f);
    };
    child.wait(0.8f).look("two doors");
    pull("1_1_2.png", {60});
    EXPECT_FALSE(game->doorList[0].isIn);
    pull("1_1_a_3.png", {180, 10});              // the arrow is back, and may be pulled as well
    pull("1_1_a_2.png", {-180});                 // and so may the door, wherever it is seen
    child.look("four things");
    EXPECT_FLOAT_EQ(game->doorList[0].sprite->position.x, 178) << "It stays in, though the finger went back";
    child.drag("[fsgm]*_a_2.png", "[fsgm]*.json").wait(0.3f).look("not that");
    EXPECT_TRUE(game->touchOn);
    child.drag("[fsgm]*_a_1.png", "[fsgm]*.json").wait(1).look("pyjamas");
}

void setClock(Child& child) {
    auto game = comeTo<BedtimeClock>(child);
    // Where the pale hands blink
    auto tipOf = [](const Ref<Node>& hand, float aside = 0) { return hand->toWorld({hand->size.width / 2 + aside, hand->size.height - 12}); };
    auto turn = [&](const char* name, Point tip) { if (game->touchOn) child.drag(child.things(name).front(), tip, 0.6f); };
    constexpr auto hour = "1_2_b_2.png", minute = "1_2_b_3.png";
    child.wait(4.9f).look("the clock").until([&] { return child.things(hour).size() == 2 && child.things(minute).size() == 2; });
    Point hourTip = tipOf(child.thing(hour)), minuteTip = tipOf(child.thing(minute), 18);   // a minute beside
    turn(minute, minuteTip);
    turn(hour, hourTip);
    EXPECT_FALSE(game->touchOn);
    child.wait(0.5f).look("bedtime");
}

void tuckIn(Child& child) {
    auto game = comeTo<BedtimeRoom>(child);
    auto sleeper = Aim("1_3_?.json").box();
    child.wait(0.3f).look("no blanket").tap("1_3_*_c_1.png").drag("1_3_*_b_1.png", {sleeper.middle().x, sleeper.y - 20}, 0.6f).wait(0.5f);
    child.look("at the feet");
    EXPECT_EQ(game->bedtimeStep, BedtimeRoom::AtTheFeet);
    child.tap("1_3_*_b_2.png").wait(0.3f).tap("1_3_*_b_3.png").wait(1.2f).look("tucked in").tap("1_3_*_c_1.png").wait(1).look("lights out");
}

void dream(Child& child) {
    auto game = comeTo<BedtimeFlight>(child);
    Point finger = Aim("2_character_?.json").box().middle();
    child.wait(4).look("the dream").down(finger);
    for (bool sawMagnet = false; !game->moon;) {
        for (auto stars : {child.things("star_1.png"), child.things("bigstar.png")})
            for (auto& star : stars)
                if (star->position.x > 200 && star->position.x < 420) finger.y = std::min(star->position.y, 400.f);
        child.move(finger).wait(0.1f);
        if (game->isMagnet && !std::exchange(sawMagnet, true)) child.wait(0.7f).look("a big star");
    }
    child.up(finger).wait(4.5f).look("the moon");
    Node* last = nullptr;                            // to fly past: it may be still on its way when the moon comes
    sight::forEachShown([&](Node* node) { if (node->name.starts_with("2_friend_")) last = node; });
    if (last) allowMissing("on the screen: " + last->name);
    EXPECT_GE(game->starsEaten, 120);
    EXPECT_GE(game->glowLevel, 5);
}

const Walk walk{"bedtime", bedtimeSong, [](Child& child) {
    dress(child);
    setClock(child);
    tuckIn(child);
    toSecondGame(child);
    dream(child);
}, songManner};

TEST(BedtimeClock, TakesTheHourAlongWhenTheMinutesPassTheTop) {
    const struct {
        ClockTime from;
        float angle;
        ClockTime to;
    } turns[] = {{{354, 3}, 8, {6, 2}}, {{6, 2}, 355, {354, 3}}, {{354, 0}, 8, {6, 11}}, {{6, 12}, 2, {0, 1}}, {{174, 4}, 187, {186, 4}},
                 {{354, 3}, 359, {0, 3}}};
    for (auto [time, angle, to] : turns) {
        EXPECT_TRUE(time.turnMinuteHand(angle));
        EXPECT_EQ(time, to) << angle;
    }
}

TEST(BedtimeClock, BringsTheHourHandToTheFinger) {
    for (int minuteStep = 0; minuteStep < 360; minuteStep += 6)
        for (int angle = 0; angle < 360; angle += 7) {
            ClockTime time{minuteStep, 4};
            time.turnHourHand(angle);
            EXPECT_LE(std::abs(std::remainder(time.hourRotation() - angle, 360.0f)), 15) << angle << " at " << minuteStep / 6;
        }
}

TEST(BedtimeClock, TurnsTheHandThatIsTouchedThoughTheyLieCloseTogether) {
    Child child(bedtimeSong);
    auto song = child.first<SongStageGame>();
    song->skipCallReturn();
    child.wait(2.1f);
    song->nextScene(SongStage::of<BedtimeClock>(0), 0.1f, "sound/s15_g1_narr2.mp3");
    auto clock = comeTo<BedtimeClock>(child);
    child.until([&] { return bool(clock->bedtime); }).wait(1);
    clock->bedtime->hourCount = 99;               // it doesn't ring, whatever the hands pass
    auto hour = child.thing("1_2_b_2.png"), minute = child.thing("1_2_b_3.png");
    auto at = [middle = Aim("1_2_b_1.png").box().middle()](float angle, float far) {
        return middle + Point(std::sin(radians(angle)), std::cos(radians(angle))) * far;
    };
    for (int time = 0; time < 3; time++) child.drag(at(minute->rotation, 150), at(hour->rotation + 24, 150));   // the hour hand goes on meanwhile
    float before = minute->rotation;
    child.drag(at(before, 60), at(before + 60, 60));
    EXPECT_NEAR(std::remainder(minute->rotation - before, 360), 60, 6);
}

TEST(BedtimeRoom, PutsEachFriendToBed) {
    for (int friendIndex = 0; friendIndex < 4; friendIndex++) {
        Child child(bedtimeSong);
        auto song = child.first<SongStageGame>();
        song->skipCallReturn();
        child.wait(2.1f);
        song->nextScene(SongStage::of<BedtimeDoors>(friendIndex), 0.1f, "sound/s15_g1_narr1.mp3");
        child.wait(0.3f);
        for (auto scene : {dress, setClock, tuckIn}) scene(child);
        child.until([&] { return song->ending; }, 3);
    }
}
}
