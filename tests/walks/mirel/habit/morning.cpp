#include "Mirel/habit/GameHabitCharacter.h"
#include "routines.h"

namespace {
void breakfast(Child& child) {
    child.wait(1).look("breakfast");
    auto hungry = child.things("*_*.json").front();
    auto isDish = [](auto& thing) { return thing->z == 1; };   // the food, and not the plate below it
    for (auto& thing : child.things("0?-*.png")) {
        if (!isDish(thing)) continue;
        while (thing->visible) child.drag(thing, hungry).wait(0.3f);
        child.wait(2);
    }
}

void morning(Child& child) {
    struct {
        void (*play)(Child&);
        int cards;
    } constexpr routines[] = {{wake::up, 4}, {wash::face, 4}, {breakfast, 6}, {teeth::brush, 3}, {toilet::go, 4}};
    auto game = child.game();
    for (auto [play, cards] : routines) {
        play(child);
        EXPECT_EQ(game->cardCount, cards);
        child.until([&] { return game->cardCount == 0; }, 8);
        if (child.hasEnded) return;
        child.wait(1);
        if (play == wake::up) child.look("one routine fades into the next");
        child.wait(1.1f);
    }
}

const Walk walks[] = {
    {"mirel-morning", {Theme::Mirel, 5, 0}, morning},
    {"sisel-morning", {Theme::Mirel, 5, 1}, morning, {.plays = 1, .patientLooks = 1}},
    {"dabu-morning", {Theme::Mirel, 5, 2}, morning, {.plays = 1, .patientLooks = 1}},
    {"gavi-morning", {Theme::Mirel, 5, 3}, morning, {.plays = 1, .patientLooks = 1}},
    {"fennic-morning", {Theme::Mirel, 5, 4}, morning, {.plays = 1, .patientLooks = 1}},
    {"hulm-morning", {Theme::Mirel, 5, 5}, morning, {.plays = 1, .patientLooks = 1}},
    {"wobin-morning", {Theme::Mirel, 5, 6}, morning, {.plays = 1, .patientLooks = 1}},
    {"kukku-morning", {Theme::Mirel, 5, 7}, morning, {.plays = 1, .patientLooks = 1}},
};
}
