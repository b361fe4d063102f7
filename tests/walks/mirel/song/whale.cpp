#include "Mirel/song/whale/SongGame_7.h"
#include "driver/Sight.h"
#include "song.h"

namespace {
constexpr GameId whaleSong{Theme::Mirel, 7, 6};

// Food of the whale's colour, or of another one
void feed(Child& child, const Ref<Node>& whale, Aim mouth, bool isItsColour = true) {
    Ref<Node> food;
    child.until([&] {
        for (auto& it : child.things("whale_1_[i-l]_*"))
            if (it->position.x > 60 && it->position.x < 960 && bool(sight::ofColour(whale, {it})) == isItsColour) food = it;
        return food != nullptr;
    });
    child.drag(food, mouth).wait(0.3f);
}

void feedTheWhales(Child& child) {
    Ref<WhaleFeeding> game = child.first<WhaleFeeding>();
    for (int little = 0; little < 4; little++) {
        if (little == 1) child.until([&] { return game->mChcount == 1; }).wait(2.2f).look("the big whale brings one");
        child.until([&] { return game->touchOn; });
        auto hungry = std::ranges::min(child.things("whale_1_[a-d].json"), {}, [](auto& whale) { return std::abs(whale->worldBox().middle().x - W / 2); });
        if (little == 0) {
            child.look("hungry");
            feed(child, hungry, hungry, false);
            EXPECT_EQ(game->feedCount, 0) << "Another colour is refused";
        }
        if (little == 1) {
            auto box = hungry->worldBox();
            feed(child, hungry, Point(box.middle().x, box.y + 0.85f * box.height));
            EXPECT_EQ(game->feedCount, 1) << "The rider takes it, too";
            feed(child, hungry, hungry);
            auto foam = Aim(hungry->children()[0]).box();
            feed(child, hungry, foam.middle() + Point(foam.width / 5, -foam.height / 4));
            EXPECT_EQ(game->feedCount, 1) << "And so does the foam before the whale";
        }
        while (game->touchOn) {
            int before = game->feedCount;
            feed(child, hungry, hungry);
            EXPECT_NE(game->feedCount, before) << "All food of its colour is eaten, also what came round for an earlier friend";
        }
        if (little == 2) child.look("grown twice");
    }
}

// Steers towards the nearest of these that is still ahead.
void steer(Child& child, WhaleLanes* game, const std::string& things) {
    Point hero = child.thing("whale_2_f.json")->position, goal{2000, hero.y};
    for (auto& it : child.things(things))
        if (it->opacity == 255 && it->position.x > hero.x && it->position.x < goal.x) goal = it->position;
    if (std::abs(goal.y - hero.y) > 100 && !game->boostActive && !game->hitLock) child.tap(400, goal.y);
    child.wait(0.1f);
}

void rideTheSpout(Child& child) {
    Ref<WhaleLanes> game = child.first<WhaleLanes>();
    Ref<Node> hero = child.thing("whale_2_f.json");
    float low = hero->position.y;
    child.wait(6.5f).tap(400, 540).look("on the spout");
    float middle = hero->position.y;
    child.tap(400, 540);
    EXPECT_NEAR(hero->position.y - middle, middle - low, 5) << "one lane at a time";
    while (!game->hitLock && !game->gaugeFull) steer(child, game, "whale_2_h.json");
    child.wait(0.1f).look("a bird");
    while (!game->boostActive && !game->gaugeFull) steer(child, game, "whale_2_i.json");
    child.wait(2).look("a boost").until([&] { return !game->boostActive; });
    if (float before = hero->position.y; !game->gaugeFull) {
        child.tap(400, before + 130);
        EXPECT_GT(hero->position.y, before) << "One tap is enough after a boost, too";
    }
    while (!game->gaugeFull) steer(child, game, "whale_2_j_*");
    child.until([&] { return hero->position.x > 425; }).look("the island");
}

const Walk walk{"whale", whaleSong, [](Child& child) {
    allowMissing("heard: sound/aggro");                    // few birds are met in a boost
    feedTheWhales(child);
    toSecondGame(child);
    rideTheSpout(child);
}, songThatEndsAlone};

TEST(WhaleSong, AFoodThatIsLetGoRidesOn) {
    Child child(whaleSong);
    child.first<SongStageGame>()->skipCallReturn();
    child.wait(2.1f).until([&] { return child.first<WhaleFeeding>()->touchOn; });
    Ref<Node> food = child.things("whale_1_[i-l]_*")[0];
    child.drag(food, {100, 500}).wait(0.3f);
    float x = food->position.x;
    child.wait(0.6f);
    EXPECT_NEAR(food->position.x - x, 100, 4);
    EXPECT_EQ(food->position.y, 103);
}

// Of forty shapes the gauge needs thirty-nine: none may get lost, not even one that the end of a boost sent on.
TEST(WhaleSong, TheGaugeFillsThoughNobodySteers) {
    Child child(whaleSong);
    skipToSecondGame(child);
    child.until([&] { return child.first<WhaleLanes>()->gaugeFull; }, 400);
}
}
