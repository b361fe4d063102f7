#pragma once
#include "Walk.h"
#include "driver/Sight.h"
#include "task/Washing.h"

// What the walks of the routines share. Each step goes on until it has won its card.
namespace wash {
inline bool hasCard(Child& child, int count) { return child.game()->cardCount >= count; }

// Whoever looks at the bubbles that are left, and holds the water on them.
inline void rinse(Child& child, const std::string& bubbles, int card) {
    for (int i = 0; i < 60 && child.sees(bubbles); i++) child.hold(bubbles, 1).wait(0.2f);
    child.until([&] { return hasCard(child, card); }, 1).wait(3);
}

// In its own game, and in a morning.
inline void face(Child& child) {
    std::string friendly = child.wait(2.5f).look("a sleepy face").sees("2.json") ? "2.json" : "habit_wash.json";
    auto card = [&](int count) { return [&child, count] { return hasCard(child, count); }; };
    child.hold(friendly, 1.5f).look("water").hold(friendly, card(1)).wait(3).look("wet");
    for (Point edge : {Point(592, 488), Point(470, 195)}) {   // forehead and chin, whoever's
        int before = child.first<Lather>()->count();
        child.down(Aim("4_3.png").at()).move(edge).up(edge).wait(0.2f);
        EXPECT_GT(child.first<Lather>()->count(), before) << edge.y;
    }
    child.rub(friendly, card(2), "4_3.png").look("all lathered").wait(3);
    rinse(child, "2_1[567].png", 3);
    int seen = 0;
    child.rub(friendly, [&, drops = child.thing("2_18.png")] {
        if (drops->opacity) seen = drops->opacity;
        return hasCard(child, 4);
    }, "4_2.png").wait(2).look("fresh");
    EXPECT_GT(seen, 100) << "the last drops are plain to see until the face is dry";
}
}
