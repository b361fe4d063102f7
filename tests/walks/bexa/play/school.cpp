/*
 * Finds the card that belongs to the one behind the curtain until eight cards are won. cardOf
 * picks a card that fits or one that doesn't. The walk taps a wrong one first and the right one
 * too soon after it, which must win nothing.
 */
#include "Bexa/play/GameSchool.h"
#include "Walk.h"
#include <set>

namespace {
// A card whose friend is behind the curtain, or one whose friend isn't.
Node* cardOf(Child& child, bool theHiddenOne) {
    Node* found = nullptr;
    child.until([&] {
        std::set<std::string> dealt;
        for (auto& picture : child.things("*_card_*")) {
            auto card = picture->parent();
            dealt.insert(card->name);
            // For a card named cat the friend is there if something in sight matches *_cat.json.
            if (child.sees("*_" + card->name + ".json") == theHiddenOne) found = card;
        }
        // One fitting card isn't enough: four different names must be dealt, so nothing is tapped
        // while cards are still coming.
        return found && dealt.size() == 4;
    });
    return found;
}

const Walk walk{"school", {Theme::Bexa, 2, 4}, [](Child& child) {
    child.wait(0.6f).tap(cardOf(child, false)).wait(0.5f).look("not that one");
    child.tap(cardOf(child, true)).wait(3);                         // too early: the host still cries
    EXPECT_EQ(child.game()->cardCount, 0);
    for (int i = 0; child.game()->cardCount < 8; i++) {
        if (i == 2 || i == 5) child.look("who is it");
        child.tap(cardOf(child, true)).wait(1.1f);
        if (i == 2) child.look("there it is");
        child.wait(i < 7 ? 4 : 2);
    }
    EXPECT_EQ(child.game()->cardCount, 8);
}};
}
