#include "Mirel/habit/GameSleep.h"
#include "Walk.h"
#include <set>

namespace {
constexpr int sharedRoom = 2;
constexpr const char* sleepers[] = {"habit_sisel.json", "habit_mirel.json", "habit_hulm_hulm.json", "habit_gavi.json", "habit_fennic.json"};

int roomShown(Driver& child) {
    for (int k = 0; k < 5; k++)
        if (child.sees(fmt::format("b{}_1.png", k))) return k;
    return -1;
}

// Unless a stray finger was there before.
void putOut(Driver& child, const std::string& lamp) {
    if (child.sees(lamp)) child.tap(lamp);
}

const Walk walk{"bedtime", {Theme::Mirel, 1, 5}, [](Child& child) {
    allowMissing("heard: snd_star");                       // a toy beside the bed
    std::vector<int> visited;
    for (int i = 0; i < 5; i++) {
        int k = roomShown(child.until([&] { return roomShown(child) >= 0; }).wait(2));
        visited.push_back(k);
        if (child.round == 0) child.look("the light is on");
        auto sleeper = dynamic_cast<Skeleton*>(child.thing(sleepers[k]));
        child.tap(sleeper).wait(0.3f);
        EXPECT_EQ(sleeper->playing(0), "2") << "a poke only tickles";
        putOut(child, fmt::format("b{}_1.png", k));
        if (k == sharedRoom) {
            if (child.round == 0) child.wait(9).look("Wobin is still awake");
            EXPECT_EQ(child.game()->cardCount, i);
            putOut(child, "e2_1.png");
        }
        child.wait(2.5f);
        if (child.round == 1) child.look("asleep");
    }
    child.wait(2);
    EXPECT_EQ(child.game()->cardValues, visited);
    EXPECT_EQ(std::set(visited.begin(), visited.end()).size(), 5u);
}};
}
