#include "Mirel/song/cook/SongGame_12.h"
#include "driver/Sight.h"
#include "song.h"

namespace {
// Taps the first of these fruits that is in sight with no other near it, and waits until it has landed.
void catchFruit(Child& child, CookTruck* game, const char* kinds) {
    child.ready();
    Point at;
    child.until([&] {
        auto all = child.things("cook_2_[m-p].png");
        return std::ranges::any_of(child.things(kinds), [&](auto& fruit) {
            at = fruit->position;
            auto isNear = [&](auto& other) { return other != fruit && other->position.distance(at) < 150; };
            return at.x > 320 && at.x < 800 && std::ranges::none_of(all, isNear);
        });
    }).tap(at).until([&] { return game->touchOn || game->gauge == 100; });
}

void drive(Child& child) {
    Ref<CookTruck> game = child.first<CookTruck>();
    child.wait(10).look("fruit on the way");
    catchFruit(child, game, "cook_2_[n-p].png");
    child.wait(0.1f).look("no strawberry");
    EXPECT_EQ(game->gauge, 0);
    EXPECT_EQ(game->spawnDelay, 150);
    catchFruit(child, game, "cook_2_m.png");
    EXPECT_FLOAT_EQ(game->pace, 1.3f);
    catchFruit(child, game, "cook_2_[n-p].png");
    EXPECT_FLOAT_EQ(game->pace, 0.975f);
    catchFruit(child, game, "cook_2_m.png");
    EXPECT_EQ(game->pace, 1);
    while (game->gauge < 100) {
        catchFruit(child, game, "cook_2_m.png");
        if (game->gauge == 60) child.wait(0.2f).look("six strawberries");
    }
    child.wait(1).tap(512, 100);
    EXPECT_FALSE(game->touchOn) << "Taps end with the tenth strawberry";
    child.wait(7).look("on the lorry");
}

void serve(Child& child) {
    Ref<CookTable> game = child.first<CookTable>();
    auto piecesLeft = [&] { return game->plates[0].size() + game->plates[1].size(); };
    const std::string thoughts = "cook_3_j*.png", onTheTable = "cook_3_[efh]_[2-7].png";
    auto wishIn = [&](const Ref<Node>& bubble) {
        Rect picture = Rect(bubble->worldBox().middle() + Point(0, 15), {}).grown(55);   // in it, above its dots
        return sight::shownIn(picture, child.things(onTheTable));
    };
    auto whoThinksOf = [&](const Ref<Node>& bubble) {            // its dots lead down to the right
        float head = bubble->worldBox().middle().x + 150;
        return std::ranges::min(child.things("cook_3_[abc].json"), {}, [&](auto& it) { return std::abs(it->worldBox().middle().x - head); });
    };
    child.wait(4).look("three wishes");
    Ref<Node> first = child.thing(thoughts), wished = wishIn(first);
    auto things = child.things(onTheTable);
    auto other = *std::ranges::find_if_not(things, [&](auto& it) { return bool(sight::ofColour(wished, {it})); });
    child.drag(other, whoThinksOf(first)->worldBox().middle());     // at its rim, it could be in the next one's thoughts
    EXPECT_TRUE(first->parent()) << "Something else was refused";
    EXPECT_EQ(piecesLeft(), 12u);
    for (int served = 0; !game->stageTwoWon; child.wait(0.5f))
        for (auto& bubble : child.things(thoughts)) {
            if (!bubble->parent()) continue;       // forgotten meanwhile
            child.drag(wishIn(bubble), whoThinksOf(bubble));
            if (++served == 7) child.wait(0.3f).look("yum");
        }
    EXPECT_EQ(piecesLeft(), 0u);
    child.look("all eaten");
}

const Walk walk{"cook", {Theme::Mirel, 8, 1}, [](Child& child) {
    drive(child);
    toSecondGame(child);
    serve(child);
}, songManner};

TEST(CookSong, AGuestIsServedWhereverItIsSeen) {
    Child child({Theme::Mirel, 8, 1});
    skipToSecondGame(child);
    Ref<CookTable> game = child.first<CookTable>();
    for (auto& guest : game->friendList) {
        child.until([&] { return game->touchOn && guest.wish != CookTable::Nothing; });
        EXPECT_FALSE(child.tap(806, 190).hears("se_btn_wrong_1.mp3")) << "a mere tap on the cake before a guest";
        Point from = Aim(guest.wish == CookTable::Water ? child.thing("cook_3_h_2.png") : game->plates[guest.wish].front().get()).box().middle();
        bool isFirst = &guest == &game->friendList[0];
        child.trace({from, isFirst ? guest.bubble->box().middle() : guest.figure->position + Point(0, 75)}, 0.3f);   // its wish; between the eyes
        EXPECT_EQ(guest.wish, CookTable::Nothing) << guest.who;
    }
}
}
