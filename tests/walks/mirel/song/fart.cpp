#include "Mirel/song/fart/SongGame_13.h"
#include "belt.h"

namespace {
constexpr GameId fartSong{Theme::Mirel, 8, 2};
bool isBoom(const std::string& dish) { return dish == "fart_1_h_16.png" || dish == "fart_1_h_17.png"; }   // its fuse flickers

void feedAll(Child& child) {
    Ref<FartMachine> game = child.first<FartMachine>();
    auto eater = [&] {                         // the others are small, and wait
        auto friends = child.things("fart_1_[b-e].json");
        return *std::ranges::max_element(friends, {}, [](auto& one) { return one->worldBox().height; });
    };
    auto feed = [&] { serve(child, "fart_1_h_*", eater(), std::not_fn(isBoom)); };
    bool hasTriedBoom = false;                 // the belt may carry none for a while
    child.wait(0.2f).look("the food machine");
    for (int turn = 0; turn < 4; turn++) {
        child.until([&] { return game->turnIndex == turn && game->touchOn; });
        int bitesNeeded = 6, bites = 0;
        for (; game->turnIndex == turn && game->touchOn; bites++) {
            if (game->fedCount > 0 && findDish(child, "fart_1_h_*", isBoom) && !std::exchange(hasTriedBoom, true)) {
                serve(child, "fart_1_h_*", eater(), isBoom);
                bitesNeeded++;                 // it undoes one
                child.wait(0.2f).look("a boom");
            }
            feed();
            if (turn == 2 && bites == 3) child.wait(1.3f).look("a round tummy");
        }
        EXPECT_EQ(bites, bitesNeeded);
        if (turn == 0) child.wait(4.4f).look("the next one comes");
    }
    EXPECT_TRUE(hasTriedBoom);
}

void race(Child& child) {
    Ref<FartRace> game = child.first<FartRace>();
    auto tootUntil = [&](auto holds) {
        for (int taps = 0; taps < 300 && !holds() && !game->player.isDone; taps++) child.tap(960, 300).wait(0.25f);
    };
    child.wait(1.2f).look("at the start").until([&] { return game->touchOn; });
    tootUntil([&] { return game->player.runState == FartRace::Boost; });
    child.wait(0.2f).look("a great toot");
    tootUntil([&] { return child.sees("fart_2_back5.jpg"); });
    child.look("high up");
    tootUntil([&] { return child.sees("fart_2_i.png"); });
    child.wait(1).look("the line");
    tootUntil([&] { return game->player.isDone; });
    child.wait(4.5f).look("arrived");
}

const Walk walk{"fart", fartSong, [](Child& child) {
    feedAll(child);
    toSecondGame(child);
    race(child);
}, songManner};

TEST(FartSong, TapsSetThePaceAndItWearsOff) {
    Child child(fartSong);
    skipToSecondGame(child);
    Ref<FartRace> game = child.first<FartRace>();
    auto& player = game->player;
    child.tap(512, 300).until([&] { return game->touchOn; }).wait(1);
    EXPECT_EQ(player.pace, 0) << "A tap before the start doesn't count";
    for (int i = 0; i < 8; i++) child.tap(512, 300);
    EXPECT_EQ(player.pace, 6);
    EXPECT_EQ((child.wait(1.2f), player.pace), 5);
    while (player.runState != FartRace::Boost) child.tap(512, 300).wait(0.1f);
    EXPECT_EQ((child.tap(512, 300), player.pace), 8);
    child.wait(6);
    EXPECT_EQ(player.pace, 0);
    EXPECT_EQ(player.runState, FartRace::Stand + player.padPhase);
}
}
