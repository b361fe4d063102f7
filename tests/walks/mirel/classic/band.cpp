/*
 * Waits for a soloist of the band to step out and taps it for a card, or, in the test, lets it go
 * by on purpose. Both rely on nextSoloist, which waits until one is in sight. The count of cards
 * is read from the game after each tap, so a solo that was missed is simply tried again.
 */
#include "Mirel/classic/GameBand.h"
#include "Walk.h"
#include <set>

namespace {
constexpr GameId band{Theme::Mirel, 0, 1};
const std::string soloist = "ch0?-[45].png", inTheBand = "ch0?-[123].png";

Node* nextSoloist(Driver& child) { return child.until([&] { return child.sees(soloist); }, 20).thing(soloist); }

const Walk walk{"band", band, [](Child& child) {
    bool isFirst = true;
    for (int card = 0, seen = 0; card < 10; card = child.game()->cardCount) {
        nextSoloist(child);
        // Waits 0.6 or 1.6 seconds by turns, so taps come early and late in a solo.
        child.wait(card % 2 + 0.6f);
        if (card < 6 && child.round == 0 && card == seen) seen++, child.look("a solo");   // once: who thinks for long has missed it
        // Looked up anew, since the first soloist may have gone in the meantime.
        child.tap(nextSoloist(child)).wait(1.2f);
        if (std::exchange(isFirst, false)) child.look("its instrument").wait(1.5f).look("all together");
    }
    child.wait(1.5f).look("all ten");
}};
}

TEST(Band, OnlyTheSoloistGivesACardAndWhoIsMissedMakesWayForTheNext) {
    Child child(band);
    child.begin();
    std::vector<Node*> soloists;
    while (soloists.size() < 7) {
        soloists.push_back(nextSoloist(child));
        for (auto& other : child.things(inTheBand)) child.tap(other->worldBox().middle()).wait(0.2f);   // at the rim they touch the soloist
        // The tap comes only once the soloist is back in the band, so it must not count.
        child.until([&] { return !child.sees(soloist); }, 10).tap(soloists.back());
    }
    // Seven missed solos by six players: each has its turn before the first comes again.
    EXPECT_EQ(std::set(soloists.begin(), soloists.end()).size(), 6u);
    EXPECT_EQ(soloists.back(), soloists.front());
    EXPECT_EQ(child.wait(1.5f).first<GameBand>()->cardCount, 0);
    EXPECT_FLOAT_EQ(music::volume(), musicVolume);
}
