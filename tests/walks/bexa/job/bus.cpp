#include "Bexa/job/GameBus.h"
#include "Walk.h"

namespace {
constexpr int friends = 6;
constexpr auto hand = "bus_1_k_4.png";

// Somebody waits, and a hand points at the horn.
void pickUp(Driver& child, int count) {
    child.until([&] {
        if (child.sees(hand)) child.tap("bus_1_[kq]_2.png");
        return child.first<GameBus>()->cardCount == count;
    }, 180);
}

// The one who calls has a heart beside it.
Ref<Node> caller(const Driver& child) {
    for (auto& one : child.things("bus_2_?.json"))
        if (static_cast<Skeleton*>(one.get())->isPlaying(2)) return one;
    return nullptr;
}

void lookAfterEverybody(Driver& child) {
    auto game = child.first<GameBus>();
    child.until([&] { return game->cardCount == 0; }).until([&] {
        if (auto one = caller(child)) child.tap(one);
        return game->isEnding;
    }, 180);
    EXPECT_EQ(game->cardCount, friends);
}

const Walk walk{"bus", {Theme::Bexa, 0, 0}, [](Child& child) {
    allowMissing("heard: snd_animal");                     // they graze where the bus passes quickly
    child.wait(4);
    for (auto& toy : child.things("bus_1_[lnortv].json")) child.tap(toy);
    for (int flips = 0; flips < 2; flips++) child.tap("bus_1_s_*.png").wait(0.3f);
    child.wait(8).look("at the stop");
    pickUp(child, 1);
    child.wait(0.1f).look("the first on board");
    auto bumps = [&] { return child.sees("bus_1_a_12.png"); };
    if (child.sees("bus_1_back.png")) child.until(bumps, 600).until([&] { return !bumps(); });   // chance lays one on this road
    pickUp(child, friends);
    child.wait(11).look("inside");
    lookAfterEverybody(child);
}};
}

TEST(Bus, TheHandAtTheHornIsTheHorn) {
    auto driver = play({Theme::Bexa, 0, 0});
    driver.wait(3).tap(512, 300).until([&] { return driver.sees(hand); }).tap(Aim(hand).box().middle()).wait(0.1f);
    EXPECT_FALSE(driver.sees(hand));
    EXPECT_TRUE(driver.hears("snd_bbang.mp3"));
}

TEST(Bus, WhoWasMissedWaitsAgain) {
    auto driver = play({Theme::Bexa, 0, 0});
    auto game = driver.first<GameBus>();
    driver.wait(3).tap(512, 300).wait(40);      // nobody honks, and some are passed by
    EXPECT_EQ(game->cardCount, 0);
    pickUp(driver, friends);
}

TEST(Bus, WhoIsNotHeardGivesTheNextOneATurn) {
    auto driver = play({Theme::Bexa, 0, 0});
    pickUp(driver.wait(3).tap(512, 300), friends);
    std::string calls;
    LogListener listener([&](std::string_view line) {
        constexpr std::string_view call = "snd_2_";
        if (auto at = line.find(call); at != line.npos && line.find("PlayEffect") < at) calls += line[at + call.size()];
    });
    driver.until([&] { return calls.size() == 9; });
    for (int i = 0; i < 9; i++) EXPECT_EQ(calls[i], calls[i / 3 * 3]) << calls;           // each calls three times
    EXPECT_NE(calls[0], calls[3]);
    EXPECT_NE(calls[3], calls[6]);
    lookAfterEverybody(driver);                 // and all are served in the end
}
