#include "Mirel/song/rowing/SongGame_4.h"
#include "guide.h"
#include "sound/Heard.h"
#include "song.h"

namespace {
void remember(Child& child) {
    Ref<RowingMemory> game = child.first<RowingMemory>();
    for (char round : {'a', 'b', 'c'}) {
        auto named = [&](const char* kind, int n) { return fmt::format("{}_{}_{}.png", kind, round, n); };
        int shown = 0;
        child.until([&] { return child.sees(fmt::format("1_1_{}_*", round)); }).wait(1.6f);
        for (int n = 1; n <= 6; n++)
            if (child.sees(named("1_1", n))) shown = n;
        if (round == 'a' && !isCalm(child)) child.look("the board").tap(512, 300);   // it would leave by itself
        child.until([&] { return child.sees(named("1_2", shown)); }).wait(1.6f);
        if (child.round == 0) child.look(fmt::format("scene {}", round));

        if (!isCalm(child)) child.tap(named("1_2", shown % 6 + 1)).tap(named("1_2", shown)).wait(1);
        EXPECT_EQ(game->curStage, round - 'a') << "No answer counts while a wrong one shakes";
        child.tap(named("1_2", shown)).wait(5.2f);
        if (round == 'a' && !isCalm(child)) child.look("a card");   // who looks at it for long misses the next board
    }
}

// Round the islands.
void rowUntil(Child& child, RowingRiver* river, Point to, const std::function<bool()>& isThere) {
    WayFinder guide(river->pack("source/2/1.json"), {0, 0, 2 * W, H}, 60, 32);
    for (int strokes = 0; !isThere(); strokes++) {
        if (strokes > 200) throw std::runtime_error("The boat is stuck");
        auto way = guide.way(river->boatNode->position, to);
        auto finger = way[std::min<size_t>(3, way.size() - 1)] - Point(river->scrollX, 0);
        child.down(finger).wait(0.4f).up(finger);
    }
}

void row(Child& child) {
    Ref<RowingRiver> river = child.first<RowingRiver>();
    child.look("the river");
    auto hazard = std::ranges::min(river->hazards, {}, [](auto& it) { return it->position.x; });
    rowUntil(child, river, hazard->position - Point(0, 30), [&] { return river->hazards.size() < 5; });
    EXPECT_TRUE(river->isThrownBack) << "It is thrown back";
    while (!river->animals.empty()) {
        auto next = std::ranges::min(river->animals, {}, [](auto& animal) { return animal->position.x; });
        rowUntil(child, river, next->position + Point(0, next->position.y > H / 2 ? -50 : 40), [&] { return !next->child(77); });
        if (river->animals.size() == 5) child.wait(1.1f).look("picked up");
        if (river->animals.size() == 2) child.wait(3).look("down the river");
    }
    child.wait(3).look("the goal");
    rowUntil(child, river, {1850, 110}, [&] { return river->goalReached; });
    child.wait(1.8f).look("landed");
}

const Walk walk{"rowing", {Theme::Mirel, 7, 3}, [](Child& child) {
    remember(child);
    toSecondGame(child);
    row(child);
}, songManner};

TEST(RowingRiver, TheBoatFollowsAFingerThatStaysDownAndRestsWithoutOne) {
    for (bool meetsAHazard : {false, true}) {
        Child child({Theme::Mirel, 7, 3});
        skipToSecondGame(child);
        Ref<RowingRiver> river = child.first<RowingRiver>();
        Point finger{200, H - 382};
        (meetsAHazard ? river->hazards : river->animals)[0]->position = finger;
        child.down(finger).wait(0.3f);
        EXPECT_EQ(river->isThrownBack, meetsAHazard);
        child.wait(4);
        EXPECT_LT(river->boatNode->position.distance(finger), 20) << "It came back by itself";
        child.up(finger).wait(0.1f);
        for (auto& sound : effects::heard()) EXPECT_EQ(sound.file.find("rowing"), std::string::npos);
    }
}
}
