#include "Mirel/art/GameSameCard.h"
#include "Walk.h"

namespace {
constexpr GameId pairs{Theme::Mirel, 3, 7};

// Another closed card that is like this one, or unlike it.
GameSameCard::Card& another(GameSameCard* game, const GameSameCard::Card& to, bool isLike) {
    return *std::ranges::find_if(game->cards, [&](auto& card) { return &card != &to && (card.value == to.value) == isLike; });
}

const Walk walk{"pairs", pairs, [](Child& child) {
    auto game = child.game<GameSameCard>();
    auto ready = [&] { return game->inputEnabled; };
    auto& one = game->cards[0];
    child.wait(1).look("ten cards").tap(one.back).wait(0.2f).tap(another(game, one, false).back).wait(0.5f).look("not alike");
    child.until(ready, 1);
    EXPECT_EQ(one.face->opacity, 0);
    for (int stage = 0; stage < 4; stage++) {
        while (game->pairsFound < 5) {
            child.until(ready, 5);
            auto& card = game->first ? *game->first : *std::ranges::find(game->cards, false, &GameSameCard::Card::isMatched);
            Point twin = Aim(another(game, card, true).back).at();
            if (!game->first) child.tap(Aim(card.back).at()).wait(0.2f);
            child.tap(twin).wait(0.6f);
            if (game->pairsFound == 4) child.look(fmt::format("stage {}", stage + 1));
        }
        child.wait(1);
        if (stage == 0) child.look("its card");
        if (stage < 3) child.until(ready, 5);
    }
    child.wait(2.6f).look("all four");
    EXPECT_EQ(game->cardCount, 4);
    child.until(ready, 5).wait(0.5f).look("once more");
    EXPECT_EQ(game->cardCount, 0);
}, {.ends = false}};
}

TEST(SameCard, OnlyAClosedCardUnderTheLiftedFingerTurns) {
    auto driver = play(pairs).wait(1);
    auto game = driver.first<GameSameCard>();
    auto &one = game->cards[0], &twin = another(game, one, true), &other = another(game, one, false);
    driver.drag(one.back, {512, 600}).wait(0.5f);
    EXPECT_FALSE(game->first);
    driver.tap(one.back).wait(0.5f).tap(one.back).wait(0.5f);   // no pair with itself
    EXPECT_EQ(game->pairsFound, 0);
    driver.tap(twin.back).wait(0.15f).tap(other.back).wait(1).tap(one.back).wait(0.5f);   // too soon for a third; and a pair rests
    EXPECT_EQ(game->pairsFound, 1);
    EXPECT_FALSE(game->first);
    EXPECT_EQ(other.face->opacity, 0);
}
