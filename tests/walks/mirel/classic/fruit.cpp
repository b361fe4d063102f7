/*
 * Taps fruit out of the air until ten cards are won, after one wrong tap on purpose. inTheAir
 * picks what may be tapped, and both kinds of things go through it, told apart by the numbers of
 * their pictures.
 */
#include "Mirel/classic/GameFruit.h"
#include "Walk.h"

namespace {
Node* inTheAir(Driver& child, std::initializer_list<const char*> names) {
    // Only what is opaque, in layer 1 and higher than 125 counts, so things already landed or
    // fading are left alone.
    for (auto name : names)
        for (auto& thing : child.things(name))
            if (thing->z == 1 && thing->opacity == 255 && thing->position.y > 125) return thing;
    return nullptr;
}

const Walk walk{"fruit", {Theme::Mirel, 0, 6}, [](Child& child) {
    auto fruit = [&] { return inTheAir(child, {"0?.png", "1[0-4].png"}); };
    auto noFruit = [&] { return inTheAir(child, {"1[5-7].png"}); };
    child.wait(6.2f).look("up they go").until(noFruit);
    child.tap(noFruit()).wait(0.15f).look("that is no fruit");
    bool hasSeenACard = false;
    for (int taps = 0; child.game()->cardCount < 10 && taps < 100; taps++) {   // what falls meanwhile comes again
        child.ready();
        child.until([&] { return fruit() || child.game()->cardCount == 10; }, 10);
        if (!fruit()) break;
        // The cross of an earlier mistake has to be gone first, or the check below would blame
        // this tap for it.
        child.until([&] { return !child.sees("x.png"); }).tap(fruit()).wait(0.15f);
        EXPECT_FALSE(child.sees("x.png")) << "socks beside a berry don't answer for it";
        if (taps == 0) child.wait(0.3f).look("into the basket");
        if (!hasSeenACard && (hasSeenACard = child.sees("[01]?_1.png"))) child.wait(0.5f).look("a card");
    }
    EXPECT_EQ(child.game()->cardCount, 10);
}, {.isQuick = true}};
}
