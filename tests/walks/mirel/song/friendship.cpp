#include "Mirel/song/friendship/SongGame_9.h"
#include "song.h"

namespace {
constexpr GameId friendSong{Theme::Mirel, 7, 8};

void creepUp(Child& child) {
    Ref<FriendRedLight> game = child.first<FriendRedLight>();
    auto isBackTurned = [&] { return game->watcher->isPlaying(1); };
    auto creep = [&] { while (isBackTurned() && !game->finished) child.tap(400, 60).wait(0.25f); };
    child.tap(400, 60).until([&] { return game->playStarted; });
    EXPECT_EQ(game->avatar->position.x, 81) << "Not before the count-down is over";
    while (!child.sees("friend_2_aggro.png") && !game->finished) child.tap(400, 60).wait(0.2f);
    child.look("he is about to turn");
    creep();
    float x = child.wait(0.7f).thing("friend_2_e.json")->position.x;
    child.tap(400, 60).wait(0.5f).look("he looks");
    EXPECT_EQ(game->avatar->position.x, x) << "Who is watched can't move";
    for (int turn = 0; !game->finished; turn++) {
        child.until(isBackTurned);
        if (turn == 2) child.wait(0.1f).look("three are caught");
        creep();
    }
    child.wait(1.5f).look("all run back");
}

void kickWhen(Child& child, FriendKick* game, bool isClear) {
    auto gap = [&] {
        float least = H;
        auto heightOf = [](auto& it) { return it->worldBox().middle().y; };
        auto ball = child.things("friend_3_b_1.png");
        for (auto& defender : child.things("friend_3_[c-e].json"))
            if (!ball.empty()) least = std::min(least, std::abs(heightOf(defender) - heightOf(ball[0])));
        return least;
    };
    child.ready();
    child.until([&] { return (game->goalCount == 2 && game->goalScored) || (game->arrow->visible && (isClear ? gap() > 105 : gap() < 10)); }).tap(600, 60);
}

void scoreThreeGoals(Child& child) {
    Ref<FriendKick> game = child.first<FriendKick>();
    child.look("the pitch");
    if (!isCalm(child)) {
        kickWhen(child, game, false);
        child.until([&] { return game->blocked; }, 2).wait(0.3f).look("blocked");
    }
    for (int kicks = 0; game->goalCount + game->goalScored < 3;) {
        if (kicks++ > (isCalm(child) ? 20 : 3)) throw std::runtime_error("The defenders hold too many");
        kickWhen(child, game, true);
        int goal = game->goalCount;
        child.wait(1.25f);
        if (goal > 0) child.look(goal == 1 ? "a puppy runs after it" : "and a chick");
        child.until([&] { return game->goalScored || game->blocked; }, 2);
        if (goal == 2) child.wait(0.7f).look("a goal");
    }
}

const Walk walk{"friendship", friendSong, [](Child& child) {
    creepUp(child);
    toSecondGame(child);
    scoreThreeGoals(child);
}, songManner};

TEST(FriendSong, TheWatcherKeepsHisTimes) {
    Child child(friendSong);
    child.first<SongStageGame>()->skipCallReturn();
    Ref<FriendRedLight> game = child.wait(2.1f).first<FriendRedLight>();
    child.until([&] { return game->playStarted; });
    float now = 0;
    bool isBackTurned = true;
    for (float turn : {5.0f, 9.0f, 13.5f, 18.0f, 22.5f}) {
        child.wait(turn - 0.2f - now);
        EXPECT_EQ(game->watcher->isPlaying(1), isBackTurned) << "before " << turn;
        child.wait(0.4f);
        EXPECT_EQ(game->watcher->isPlaying(1), isBackTurned = !isBackTurned) << "after " << turn;
        now = turn + 0.2f;
    }
}
}
