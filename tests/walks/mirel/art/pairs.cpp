#include "Mirel/art/GameSameCard.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
constexpr GameId pairs{Theme::Mirel, 3, 7};

// For tests of the rules, which may know the answers: another closed card that is like this one, or unlike it.
GameSameCard::Card& another(GameSameCard* game, const GameSameCard::Card& to, bool isLike) {
    return *std::ranges::find_if(game->cards, [&](auto& card) { return &card != &to && (card.value == to.value) == isLike; });
}

// Turns two cards at a time, and knows again what it has seen. It looks all the time: an open card may close while it thinks.
class Memory {
public:
    explicit Memory(Child& child) : child(child), eyes(child.game()->add(Node::create())) {
        eyes->every(0.1f, [this](float) {
            for (auto& card : this->child.things("[a-d].png"))
                if (isOpen(card)) seen[card] = sight::nameOf(card->children().front());
        });
    }
    ~Memory() { eyes->remove(); }

    void turnTwo() {
        auto one = choose([&](Node* card) { return twin(card) != nullptr; });
        turn(one);
        auto match = twin(one);
        turn(match ? match : choose([&](Node* card) { return !seen.contains(card); }));
    }

private:
    static bool isOpen(Node* card) { return card->children().front()->opacity > 0; }
    Node* twin(Node* card) {
        for (auto& [other, face] : seen)
            if (other != card && !isOpen(other) && seen.contains(card) && face == seen[card]) return other;
        return nullptr;
    }
    Node* choose(const std::function<bool(Node*)>& isBest) {   // or else one that is new, or any
        auto closed = child.things("[a-d].png");
        std::erase_if(closed, isOpen);
        auto best = std::ranges::find_if(closed, isBest);
        if (best == closed.end()) best = std::ranges::find_if(closed, [&](auto& card) { return !seen.contains(card); });
        if (best == closed.end()) best = closed.begin();
        return best == closed.end() ? nullptr : best->get();
    }
    void turn(Node* card) {
        if (card) child.tap(card).wait(0.35f);
    }
    Child& child;
    Ref<Node> eyes;
    std::map<Node*, std::string> seen;
};

const Walk walk{"pairs", pairs, [](Child& child) {
    auto game = child.game<GameSameCard>();
    auto ready = [&] { return game->inputEnabled; };
    child.wait(1).look("ten cards");
    for (int stage = 0; stage < 4; stage++) {
        Memory memory(child);
        for (int turns = 0; game->pairsFound < 5 && game->cardCount == stage; turns++) {   // the next may be there before a calm child looks up
            child.until(ready, 5);
            memory.turnTwo();
            if (turns == 0 && stage == 0) child.look("two are open");
            child.wait(0.3f);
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
