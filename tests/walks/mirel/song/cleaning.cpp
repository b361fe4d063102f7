#include "Mirel/song/cleaning/SongGame_19.h"
#include "driver/Sight.h"
#include "song.h"

namespace {
void chaseDust(Child& child) {
    Ref<CleaningMonsters> game = child.first<CleaningMonsters>();
    child.wait(9).look("dust monsters");
    EXPECT_EQ(game->monsters.size(), 10);
    Ref<Node> next;
    auto seesOne = [&] {                             // below the menu's button
        next = nullptr;
        for (auto& it : child.things("cleaning_1_[deg].json"))
            if (!next && it->isActing() && Rect({40, 40}, Size(900, 400)).has(it->worldBox().middle()) && !sight::Paint(it).empty()) next = it;
        return bool(next);
    };
    int taps = 0, dizzy = 0;
    for (int looked = 0; game->clearedCount < 3 && taps < 100; taps++) {
        child.until(seesOne);
        dizzy = int(std::ranges::count(game->monsters, true, &CleaningMonsters::Monster::isDizzy));
        child.tap(Aim(next).at()).wait(0.3f);        // a place: it flies on
        if (game->clearedCount > looked && ++looked < 3) child.wait(3).look(looked == 1 ? "the cobwebs are gone" : "only stains are left");
    }
    EXPECT_EQ(taps, 2 * 24 + dizzy - 1) << "Two taps for each that is gone, and one for each that was left dizzy";
    child.wait(1.2f).look("a clean room");
}

// The balls of fluff, and later the stains, as long as any is seen.
void cleanAll(Child& child, char dirt, const char* look, const std::function<void(Point)>& clean) {
    Ref<CleaningRoom> game = child.first<CleaningRoom>();
    auto step = game->step;
    for (int round = 0; round < 4; round++)
        for (int number = 1; number <= 12; number++) {
            if (game->step != step) return;
            auto heap = static_cast<Skeleton*>(child.thing("cleaning_2-2_c.json"));
            auto slot = fmt::format("2_2/cleaning_2-2_{}_{}", dirt, number);
            auto place = heap->hasSlot(slot) ? sight::partOf(heap, slot) : std::nullopt;
            if (place) clean(*place);
            if (round == 0 && number == 4) child.look(look);
        }
}

void cleanHeap(Child& child) {
    Ref<CleaningRoom> game = child.first<CleaningRoom>();
    child.look("the door").tap(512, 300).wait(0.5f).look("they take fright").wait(3.7f).look("the heap");
    for (int n = 1; n <= 8; n++) {
        Point toy = Aim(fmt::format("cleaning_2-2_f_{}.png", n)).at(), aside{toy.x < 512 ? 220 : 800, 300};
        child.down(toy).step().move(aside).wait(0.3f);
        if (n == 3) child.look("a toy in hand");
        child.up(aside).wait(0.4f);
    }
    ASSERT_EQ(game->step, CleaningRoom::Cleaner);
    cleanAll(child, 'c', "the cleaner", [&](Point ball) { child.hold(ball, 1.5f); });
    ASSERT_EQ(game->step, CleaningRoom::Mop);
    child.hold("cleaning_2-2_c.json", 1);
    EXPECT_EQ(std::ranges::count(game->dust, 100), 8) << "A mop must be moved";
    cleanAll(child, 'e', "the mop", [&](Point stain) { child.trace({stain, stain + Point(30, 0), stain, stain + Point(30, 0), stain}, 1.6f); });
    ASSERT_EQ(game->step, CleaningRoom::Wiping);
    child.wait(0.3f).look("a sneeze").wait(2).rub(Rect({330, 260}, Size(300, 160))).look("who is there?");
    child.finish().wait(1).look("a friend");
}

const Walk walk{"cleaning", {Theme::Mirel, 8, 8}, [](Child& child) {
    chaseDust(child);
    toSecondGame(child);
    cleanHeap(child);
}, songManner};
}
