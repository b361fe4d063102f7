#include "Mirel/song/paws/GameWashHands_songGame.h"
#include "Mirel/song/paws/SongGame_20.h"
#include "song.h"

namespace {
using Washing = GameWashHands_songGame;

// Where the two paws are seen at each of the five taps.
const Rect paws[] = {{{280, 180}, Size(450, 180)}, {{264, 240}, Size(470, 172)}, {{257, 270}, Size(480, 176)},
                     {{350, 230}, Size(330, 190)}, {{440, 190}, Size(290, 270)}};

// So that three plays see all five.
void deal(int variant) {
    unsigned seed = 0;
    do srand(++seed);
    while (dice(5) != variant);
    fixRandomSeed(seed);
}

void wash(Child& child, Ref<Washing> game) {
    auto area = paws[game->washVariant];
    Point left{area.x, area.y + area.height / 2}, right{area.right(), left.y}, middle = (left + right) * 0.5f;
    auto during = [&](Washing::Step step, const std::function<void()>& play) {
        ASSERT_EQ(game->washStep, step) << "At tap " << game->washVariant;
        for (int i = 0; i < 30 && game->washStep == step; i++) play();
    };
    child.down(middle).wait(0.7f).look("dirty paws").up(middle);
    during(Washing::Wetting, [&] { child.drag(left + Point(0, 40), right + Point(0, 40), 3); });
    during(Washing::Soaping, [&] { child.rub(area, {}, 16); });
    child.down(middle).step().move(middle - Point(game->washVariant < 3 ? 70 : 20, 0)).wait(0.7f).look("rubbing").up(middle);
    during(Washing::Rubbing, [&] { child.trace({middle, middle - Point(130, 40), middle - Point(130, -40), middle}, 2); });
    during(Washing::Rinsing, [&] { child.drag(left + Point(-60, 80), right + Point(60, 80), 4); });
    during(Washing::Drying, [&] { child.rub(area); });
    ASSERT_EQ(game->washStep, Washing::Finished);
    if (child.round == 0) child.look("clean");
}

// It jumps for what hangs high and over what crawls.
void run(Child& child) {
    Ref<HandsRun> game = child.first<HandsRun>();
    auto isAhead = [&](Node* it, float from, float to) {
        float ahead = it->position.x - game->runner->position.x;
        return ahead > from && ahead < to;
    };
    child.wait(9.5f).look("the chase");
    for (int level = 0; level < 3; level++) {
        for (int i = 0; i < 1200 && game->level == level; i++) {
            bool jumps = std::ranges::any_of(game->items, [&](auto& it) { return it->position.y > 300 && isAhead(it, 150, 240); }) ||
                         std::ranges::any_of(game->germs, [&](auto& it) { return it->position.y < 250 && isAhead(it, 130, 240); });
            jumps && !game->isJumping ? child.tap(800, 300) : child.wait(0.1f);
        }
        ASSERT_EQ(game->level, level + 1);
        if (level == 0) child.wait(0.5f).look("one is washed away").wait(4).look("soap");
    }
    child.wait(4.3f).look("the great shower");
}

const Walk walk{"paws", {Theme::Mirel, 8, 9}, [](Child& child) {
    for (int round = 0; round < 2; round++) {
        child.until([&] { return child.first<Washing>() && !child.first<Washing>()->ending && !engine().isChanging(); });
        deal(round == 0 && child.round == 1 ? 3 : 0);
        wash(child, child.first<Washing>());
    }
    child.until([&] { return child.first<SongGame_20>() && !engine().isChanging(); });
    toSecondGame(child);
    run(child);
}, {.begin = [](Child& child) {
        Washing::washRoundCounter = 2;         // whatever an earlier child has left half done
        deal(std::array{1, 2, 4}[child.round]);
        hearConcert(child);
    }, .end = songManner.end, .again = songManner.again, .plays = 3, .endsAlone = true}};

TEST(TheGermRun, EndsALevelWhenTheGaugeRunsOver) {
    Child child({Theme::Mirel, 8, 9});
    engine().play(SongGame_20::createScene(SongGame_20::ToTheRun));
    Ref<HandsRun> game = child.step().first<HandsRun>();
    child.until([&] { return !game->items.empty(); });
    for (auto& germ : std::exchange(game->germs, {})) germ->remove();
    game->gaugeValue = 90;
    game->items[0]->position = game->runner->position;
    child.wait(0.3f);
    EXPECT_EQ(game->level, 1);
    EXPECT_EQ(game->gaugeValue, 0);
}
}
