#include "Mirel/song/cleaning/SongGame_19.h"
#include "song.h"

namespace {
void chaseDust(Child& child) {
    Ref<CleaningMonsters> game = child.first<CleaningMonsters>();
    child.wait(9).look("dust monsters");
    EXPECT_EQ(game->monsters.size(), 10);
    auto inSight = [](auto& it) { return Rect({40, 40}, Size(900, 480)).has(it.figure->position); };
    int taps = 0, dizzy = 0;
    for (int looked = 0; game->clearedCount < 3 && taps < 100; taps++) {
        child.until([&] { return std::ranges::any_of(game->monsters, inSight); });
        dizzy = int(std::ranges::count(game->monsters, true, &CleaningMonsters::Monster::isDizzy));
        child.down(std::ranges::find_if(game->monsters, inSight)->figure->position).step().up({}).wait(0.3f);
        if (game->clearedCount > looked && ++looked < 3) child.wait(3).look(looked == 1 ? "the cobwebs are gone" : "only stains are left");
    }
    EXPECT_EQ(taps, 2 * 24 + dizzy - 1) << "Two taps for each that is gone, and one for each that was left dizzy";
    child.wait(1.2f).look("a clean room");
}

// The balls of fluff, and later the stains: in the middle of each, or well beside it.
constexpr Point dirt[] = {{436, 482}, {656, 470}, {300, 346}, {388, 206}, {770, 360}, {684, 176}, {518, 262}, {510, 144}};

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
    for (auto& ball : dirt) {
        child.down(ball).wait(0.7f);
        if (&ball == &dirt[3]) child.look("the cleaner");
        child.wait(0.8f).up(ball).step();
    }
    ASSERT_EQ(game->step, CleaningRoom::Mop);
    child.hold(dirt[0], 1);
    EXPECT_EQ(game->dust[0], 100) << "A mop must be moved";
    for (auto& stain : dirt) {
        child.trace({stain, stain + Point(30, 0), stain, stain + Point(30, 0), stain}, 1.6f);
        if (&stain == &dirt[3]) child.look("the mop");
    }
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
