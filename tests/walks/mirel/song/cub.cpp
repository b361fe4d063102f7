#include "Mirel/song/cub/SongGame_11.h"
#include "song.h"

namespace {
constexpr GameId bearSong{Theme::Mirel, 8, 0};

void tootQuietly(Child& child) {
    Ref<BearTummy> game = child.first<BearTummy>();
    auto isListening = [&] { return game->napper->isPlaying(4); };
    child.look("a full tummy").until(isListening, 120).wait(0.3f).look("he listens");
    child.tap("bear_1_a.json").wait(1.3f).look("caught").until([&] { return game->napper->isPlaying(1); });
    EXPECT_EQ(game->gaugeValue, 100) << "A toot that is heard doesn't count";
    for (int toots = 0; !game->stageFinished; toots++) {
        child.until([&] { return !isListening(); }).tap("bear_1_a.json").wait(0.25f);
        if (toots == 12) child.look("toot");
    }
    child.wait(0.5f).look("relieved");
}

void runHome(Child& child) {
    Ref<BearRun> game = child.first<BearRun>();
    child.until([&] { return game->crashed; }).wait(0.3f).look("a stumble");
    EXPECT_EQ(game->paceLevel, 0);
    child.until([&] { return !game->crashed; }).ready();
    for (int thrown = 0; !game->stageFinished; child.wait(0.1f))
        for (auto& toy : child.things("bear_2_b_*")) {
            Point at = toy->position;
            if (toy->opacity < 255 || at.x < child.thing("bear_2_a.json")->position.x + 70 || at.x > 860) continue;
            if (++thrown == 6) {
                child.look("toys");
                child.ready();
                break;
            }
            child.drag(toy, at + Point(90, 120), thrown % 4 ? 0.15f : 0.5f);   // a slow hand only drops it
            break;
        }
    child.until([&] { return game->bear->isPlaying(4); }).wait(0.3f).look("home");
}

const Walk walk{"cub", bearSong, [](Child& child) {
    tootQuietly(child);
    toSecondGame(child);
    runHome(child);
}, songThatEndsAlone};

TEST(BearSong, TheTummyFillsAgainAndNoFurther) {
    Child child(bearSong);
    child.first<SongStageGame>()->skipCallReturn();
    Ref<BearTummy> game = child.wait(2.1f).first<BearTummy>();
    child.until([&] { return !game->napper->isPlaying(4); }).tap(696, 300).wait(0.3f);
    EXPECT_EQ(game->gaugeValue, 97);
    child.wait(5);
    EXPECT_EQ(game->gaugeValue, 100);
}

TEST(BearSong, TheLastTootWinsThoughARefillIsUnderWay) {
    Child child(bearSong);
    child.first<SongStageGame>()->skipCallReturn();
    Ref<BearTummy> game = child.wait(2.1f).first<BearTummy>();
    child.until([&] { return !game->napper->isPlaying(4); });
    game->gaugeValue = 6;
    child.wait(0.04f).tap(696, 300).wait(0.3f);
    EXPECT_TRUE(game->stageFinished);
}

TEST(BearSong, TheBearGetsHomeThoughNobodyHelps) {
    Child child(bearSong);
    skipToSecondGame(child);
    child.until([&] { return child.first<SongGameScene>()->ending; }, 400);
}
}
