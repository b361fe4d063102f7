#include "Mirel/song/sleepy/SongGame_10.h"
#include "driver/Sight.h"
#include "song.h"
#include <map>
#include <set>

namespace {
constexpr GameId sleepSong{Theme::Mirel, 7, 9};

bool isAwake(const std::string& move) { return move.ends_with("_1") && move != "bomb_1"; }

// Waits for one that is all the way up and does such a move.
Ref<Node> awaitRisen(Child& child, const std::function<bool(const std::string& move)>& isWanted) {
    Ref<Node> risen;
    child.ready();
    child.until([&] {
        for (auto& it : child.things("1_character.json")) {
            auto figure = static_cast<Skeleton*>(it.get());
            bool isUp = std::abs(figure->position.y) < 0.01f && figure->timeScale == 1;
            if (isUp && isWanted(figure->playing(1) + figure->playing(2))) risen = it;
        }
        return risen != nullptr;
    }, 300).wait(0.05f);
    return risen;
}
void tapRisen(Child& child, const std::function<bool(const std::string& move)>& isWanted) { child.tap(awaitRisen(child, isWanted)); }

void sendAllToSleep(Child& child) {
    Ref<SleepBeds> game = child.first<SleepBeds>();
    child.until([&] { return child.things("1_character.json").size() >= 3; }).wait(0.6f).look("who is awake?");
    tapRisen(child, [](auto& move) { return move == "bomb_1"; });
    child.wait(0.3f).look("the bomb").wait(1);
    EXPECT_EQ(game->successes, 0);
    while (!game->cleared) {
        int before = game->successes;
        tapRisen(child, isAwake);
        child.wait(0.6f);
        if (before != 2 || game->successes != 3) continue;
        child.look("tucked in");
        tapRisen(child, [](auto& move) { return move.ends_with("_2"); });
        child.wait(1.3f);
        EXPECT_EQ(game->successes, 3) << "A sleeper counts only once";
    }
    child.wait(2.4f).look("all asleep");
}

void grantWishes(Child& child) {
    Ref<SleepWishes> game = child.first<SleepWishes>();
    const std::map<std::string, const char*> names{{"2_item_1.png", "a lamp"}, {"2_item_3.png", "a story"}, {"2_item_5.png", "water"},
                                                   {"2_item_7.png", "a teddy"}, {"2_item_9.png", "a lullaby"}, {"2_item_12.png", "a blanket"}};
    for (int served = 1; served <= 6; served++) {
        child.until([&] { return game->servedCount == served && !game->answerLock; });
        auto right = sight::shownIn(Aim("2_[1-6]_a.json").box(), child.things("2_item_*"));   // in the friend's thought
        ASSERT_TRUE(names.contains(sight::nameOf(right))) << sight::nameOf(right);
        auto look = names.at(sight::nameOf(right));
        if (served == 1) {
            auto offered = child.things("2_item_*");
            child.tap(offered[offered[0] == right]).wait(0.4f).look("not that");
            child.wait(6).until([&] { return right->parent()->scale.x > 1.05f; }, 2);   // the hint
        }
        if (game->_stageNum % 2) child.look(look);
        child.tap(right).wait(0.8f);
        if (served == 2) child.look("the spell");
        if (game->_stageNum % 2 == 0) child.wait(1.5f).look(look);
    }
}

const Walk walk{"sleepy", sleepSong, [](Child& child) {
    sendAllToSleep(child);
    toSecondGame(child);
    grantWishes(child);
}, songManner};

TEST(SleepSong, WhoGoesUnderComesAgainHoweverLongTheChildOnlyWatches) {
    Child child(sleepSong);
    child.first<SongStageGame>()->skipCallReturn();
    child.wait(1200);
    std::set<std::string> seen;                // by their moves, as "dabu_1"
    for (int second = 0; second < 120; second++, child.wait(1))
        for (auto& it : child.things("1_character.json")) {
            auto figure = static_cast<Skeleton*>(it.get());
            auto move = figure->playing(1) + figure->playing(2);
            seen.insert(move.substr(0, move.find('_')));
        }
    seen.erase("bomb");
    EXPECT_EQ(seen.size(), 7);
}

TEST(SleepSong, WhoIsAwakeAnswersFromTheFeetToTheEars) {
    Child child(sleepSong);
    child.first<SongStageGame>()->skipCallReturn();
    auto game = child.wait(2.1f).first<SleepBeds>();
    for (int tucked = 1; tucked <= 4; tucked++) {
        auto risen = awaitRisen(child, isAwake);
        Point middle = risen->worldBox().middle(), finger = middle;
        for (int i = 0; i < 30; i++)
            if (Point at = Aim(risen).at(); at.distance(middle) > finger.distance(middle)) finger = at;
        child.tap(finger).wait(0.6f);
        EXPECT_EQ(game->successes, tucked) << finger.x << ", " << finger.y;
    }
}
}
