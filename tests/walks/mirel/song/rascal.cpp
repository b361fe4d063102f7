#include "Mirel/song/rascal/SongGame_3.h"
#include "song.h"

namespace {
constexpr GameId rascalSong{Theme::Mirel, 7, 2};

// Runs to the castle that is near to him and far from the guard.
void breakAll(Child& child) {
    Ref<RascalRoads> game = child.first<RascalRoads>();
    child.wait(0.5f).look("five castles");
    bool wasChased = false;
    for (int turns = 0; game->brokenCount < 5; turns++) {
        if (turns > 6000) throw std::runtime_error("The guard always wins");
        auto castles = child.things("rascal_2_1_c_1.png");
        auto far = [&](auto& it, const char* who) { return it->worldBox().middle().distance(Aim(who).box().middle()); };
        auto danger = [&](auto& it) { return far(it, "2_1_a.json") - far(it, "2_1_b*.json"); };
        if (!castles.empty() && child.sees("2_1_a.json") && !game->rascalNode->isActing() && !game->breaking) child.tap(std::ranges::min(castles, {}, danger));
        child.wait(0.1f);
        if (game->chasing && !std::exchange(wasChased, true)) child.wait(0.2f).look("seen");
    }
    child.wait(1).look("all are flat");
}

// Lets the light wander until somebody is seen, and finds them in turn by resting there and by letting go.
void findAll(Child& child) {
    auto light = [&] { return child.thing("1_5.png")->worldBox().middle(); };
    auto isFound = [&] { return child.sees("3_1_d.json"); };
    const std::string hidden = "3_?_b.json";
    child.look("in the dark");
    for (int room = 0; room < 4; room++) {
        child.until([&] { return !isFound(); }).wait(0.5f);
        for (int tries = 0; !isFound() && tries < 60; tries++) {
            if (!child.sees(hidden)) {
                child.drag(light(), {100 + tries % 6 * 150, 300});
                continue;
            }
            auto place = child.thing(hidden)->worldBox().middle();
            if ((room + child.round) % 2) child.drag(light(), place).wait(0.3f);
            else child.down(light()).move(place).wait(0.7f).look("somebody is there").wait(1.2f).up(place);
        }
        child.until(isFound, 1).wait(1.7f);
        if (child.round == 0) child.look(fmt::format("found {}", room + 1));
    }
}

const Walk walk{"rascal", rascalSong, [](Child& child) {
    allowMissing("heard: sound/quaestio");                 // the guard loses track of him only by chance
    breakAll(child);
    toSecondGame(child);
    findAll(child);
}, songManner};

TEST(RascalRoads, TheGuardMendsOneCastleForEachCatch) {
    Child child(rascalSong);
    child.first<SongGame_3>()->skipCallReturn();
    child.wait(2.1f);
    auto game = child.first<RascalRoads>();
    child.tap(351, H - 152).until([&] { return game->brokenCount == 1; }).wait(0.5f).tap(121, 280).wait(60);
    EXPECT_EQ(game->brokenCount, 1) << "He is safe, and she has only wondered";
    child.tap(351, H - 152).until([&] { return game->repairCredit == 1; }).until([&] { return game->repairCredit == 0; }).wait(1);
    EXPECT_EQ(game->brokenCount, 0);
    EXPECT_EQ(child.things("rascal_2_1_c_1.png").size(), 5u);
    EXPECT_LT(game->rascalNode->position.x, 150);
}

TEST(RascalRoads, HeRunsToACastleWhereverItIsTouched) {
    Child child(rascalSong);
    child.first<SongGame_3>()->skipCallReturn();
    child.wait(2.1f);
    Ref<Node> rascal = child.first<RascalRoads>()->rascalNode;
    Point start = rascal->position;
    for (auto& castle : child.things("rascal_2_1_c_1.png"))
        for (int i = 0; i < 20; i++) {
            Point at = Aim(castle).at();
            child.down(at).up(at);
            EXPECT_TRUE(rascal->isActing()) << at.x << ", " << at.y;
            rascal->stopActions();
            rascal->position = start;
        }
}

TEST(RascalTorch, ASecondFingerDoesNotLockTheTorch) {
    Child child(rascalSong);
    skipToSecondGame(child);
    auto game = child.first<RascalTorch>();
    child.down({100, 100}, 1).down({200, 100}, 2).up({100, 100}, 1).up({200, 100}, 2).drag({512, 307}, {612, 307});
    EXPECT_NEAR(game->torchCentre().x, 612, 1);
}

TEST(RascalTorch, TheLightGlidesToATappedArrow) {
    Child child(rascalSong);
    skipToSecondGame(child);
    auto arrow = child.things("1_6.png")[1];
    child.tap(arrow).wait(0.5f);
    EXPECT_GT(child.first<RascalTorch>()->torchCentre().x, W / 2 + 100);
}

TEST(RascalTorch, ATapFindsWhoeverShowsInTheLight) {
    Child child(rascalSong);
    skipToSecondGame(child);
    auto game = child.first<RascalTorch>();
    Point friendly = game->hiddenFriend->position, aside{friendly.x < W / 2 ? 90 : -90, 0};
    child.drag(game->torchCentre(), friendly + aside).tap(friendly + aside * 2).wait(0.1f);
    EXPECT_FALSE(child.sees("3_1_d.json")) << "Nobody is there";
    for (int i = 0; i < 5 && game->hiddenFriend->visible; i++) child.tap(game->hiddenFriend);   // a part of it may be in the dark
    EXPECT_TRUE(child.sees("3_1_d.json"));
}
}
