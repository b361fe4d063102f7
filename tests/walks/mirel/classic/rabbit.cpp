#include "Mirel/classic/GameRabbit.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
// Who looks out of a hole, and be it with the ears only.
std::vector<Ref<Node>> rabbitsOut(Driver& child) {
    auto all = child.things("[01][0-9]-1.png");
    std::erase_if(all, [](auto& one) { return sight::Paint(one).empty(); });
    return all;
}

const Walk walk{"rabbit", {Theme::Mirel, 0, 3}, [](Child& child) {
    child.wait(5.5f).look("the first rabbits");
    for (int bops = 1, cards = 0; cards < 10; bops++) {      // a wave in which one got away comes again
        child.ready();
        for (int looks = 0; looks < 300 && rabbitsOut(child).empty() && child.game()->cardCount == cards; looks++) child.wait(0.1f);
        if (auto out = rabbitsOut(child); !out.empty()) child.tap(out.front()).wait(0.12f);
        if (bops == 7) child.look("bop");
        if (std::exchange(cards, child.game()->cardCount) == cards) continue;
        if (cards == 3) child.wait(0.5f).look("a vegetable");
        if (cards == 9) child.wait(3.5f).look("the last wave");   // any longer, and the first may be gone before its turn
    }
}, {.isQuick = true}};
}

TEST(Waves, ACardThatIsLostComesAgainAfterTheOthers) {
    Waves waves;
    std::vector<int> atStake;
    for (int wave = 0; !waves.areAllWon(); wave++) {
        bool missesOne = wave == 2 || wave == 7 || wave == 10;
        atStake.push_back(waves.card());
        waves.send(2, 1);
        EXPECT_FALSE(waves.catchOne());
        if (!missesOne) { ASSERT_TRUE(waves.catchOne()); }
        for (bool isLast : {false, false, true}) EXPECT_EQ(waves.oneIsGone(), isLast);
    }
    EXPECT_EQ(atStake, (std::vector{0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 2, 7, 2}));
}
