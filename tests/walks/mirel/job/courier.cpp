#include "Mirel/job/GameDelivery.h"
#include "Walk.h"

namespace {
// The nearest sign that is still ahead, and the gift on it; none once all are happy.
std::pair<Ref<Node>, int> nextWish(Child& child) {
    std::pair<Ref<Node>, int> next;
    child.ready();
    child.until([&] {
        float nearest = 860;
        for (int kind = 1; kind <= 4; kind++)
            for (auto& sign : child.things(fmt::format("2_{}.png", kind)))
                if (float x = sign->worldBox().x; x > 300 && x < nearest) nearest = x, next = {sign, kind};
        return next.second != 0 || child.game()->cardCount == 10;
    });
    return next;
}

void load(Child& child, int kind) { child.tap(fmt::format("{}_*.png", kind + 5)); }

const Walk walk{"courier", {Theme::Mirel, 2, 2}, [](Child& child) {
    nextWish(child);
    child.wait(0.3f).look("a wish");
    auto [refused, wish] = nextWish(child);
    load(child, wish % 4 + 1);
    child.until([&] { return child.sees("x.png"); }, 5).wait(0.3f).look("the wrong gift");
    float stalledAt = refused->worldBox().x;
    load(child, wish);
    EXPECT_FALSE(child.sees(fmt::format("4_{}.png", wish)));
    child.wait(1);
    EXPECT_EQ(refused->worldBox().x, stalledAt);
    child.wait(1);
    auto isMissing = [&] { return child.wait(1.8f), child.game()->cardCount < 10; };   // a slow child lets some pass by
    for (int house = 0; house < 10 || isMissing(); house++) {
        auto [sign, kind] = nextWish(child);
        if (!kind) break;
        load(child, kind);
        if (house == 0) child.wait(0.8f).look("the right gift");
        child.until([&] { return !sign->isRunning() || sign->worldBox().x < 40; }, 5);
        if (house == 1) child.look("thank you");
    }
    EXPECT_EQ(child.game()->cardCount, 10);
}, {.endsAlone = true}};                             // what one house refuses may be the next one's wish

TEST(Courier, aSignTakesItsGiftAsLongAsItIsOverTheRack) {
    for (bool isRight : {true, false}) {
        Child child(GameId{Theme::Mirel, 2, 2});
        child.begin();
        auto [sign, kind] = nextWish(child);
        child.until([&] { return sign->worldBox().x < 50; });
        load(child, isRight ? kind : kind % 4 + 1);
        child.wait(isRight ? 2 : 0.3f);
        EXPECT_EQ(child.game()->cardCount, isRight ? 1 : 0);
        EXPECT_FALSE(child.sees("x.png")) << "what it doesn't want may be for the next house";
    }
}
}
