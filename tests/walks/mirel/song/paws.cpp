#include "Mirel/song/paws/GameWashHands_songGame.h"
#include "Mirel/song/paws/SongGame_20.h"
#include "song.h"

namespace {
using Washing = GameWashHands_songGame;

// So that three plays see all five.
void deal(int variant) {
    unsigned seed = 0;
    do srand(++seed);
    while (dice(5) != variant);
    fixRandomSeed(seed);
}

Ref<Washing> washAt(Child& child, int variant) {
    Washing::washRoundCounter = 0;
    Washing::lastWashVariant = -1;
    deal(variant);
    engine().play(Washing::createScene());
    return child.wait(2).first<Washing>();
}

// What lies at each of the five taps.
const struct { std::string paws[2], soap, towel; } taps[] = {
    {{"1-1_d_1.png", "1-1_e_[12].png"}, "1-1_b.png", "1-1_c.png"}, {{"1-2_b_[12].png", "1-2_a_1.png"}, "1-2_d.png", "1-2_e.png"},
    {{"1-3_a_1.png", "1-3_b_1.png"}, "1-3_d.png", "1-3_e.png"}, {{"1-4_d_1.png", "1-4_b_1.png"}, "1-4_e.png", "1-4_f.png"},
    {{"1-5_d_1.png", "1-5_b_1.png"}, "1-5_e.png", "1-5_f.png"}};

void wash(Child& child, Ref<Washing> game) {
    auto& tap = *std::ranges::find_if(taps, [&](auto& one) { return child.sees(one.soap); });
    auto paw = [&](int which) { return child.thing(tap.paws[which]); };
    auto during = [&](Washing::Step step, const std::function<void(int paw, const std::function<bool()>& isOver)>& play) {
        ASSERT_EQ(game->washStep, step) << "At tap " << game->washVariant;
        auto isOver = [=] { return game->washStep != step; };
        for (int turn = 0; turn < 12 && !isOver(); turn++) play(turn % 2, isOver);
    };
    auto rubAWhile = [&](int which, const std::function<bool()>& isOver, const std::string& tool) {   // and then the other one
        child.rub(paw(which), [=, end = engine().steps() + 480] { return isOver() || engine().steps() > end; }, tool);
    };
    child.look("dirty paws");
    during(Washing::Wetting, [&](int which, auto&) {
        auto& hand = game->hands[which];
        if (!hand.isWetDone) child.hold(hand.cover, [&] { return hand.isWetDone; });
    });
    during(Washing::Soaping, [&](int which, auto& isOver) { rubAWhile(which, isOver, tap.soap); });
    if (child.round == 0) child.look("soapy paws");
    during(Washing::Rubbing, [&](int, auto&) {
        Point from = Aim(paw(1)).at(), way = (Aim(paw(0)).box().middle() - from) * 0.4f;
        child.trace({from, from + way, from, from + way, from}, 2);
    });
    during(Washing::Rinsing, [&](int which, auto& isOver) {
        for (auto& lather : child.things("1-?_[fg]_[123].png"))
            if (!isOver() && Aim(lather).isThere()) child.hold(lather, 1);
        if (!isOver()) child.hold(paw(which), 1);
    });
    during(Washing::Drying, [&](int which, auto& isOver) { rubAWhile(which, isOver, tap.towel); });
    ASSERT_EQ(game->washStep, Washing::Finished);
    if (child.round == 0) child.look("clean");
}

// It jumps for what hangs high and over what crawls, until the great shower comes.
void run(Child& child) {
    const std::string waterBar = "2_h_1.png", soapBar = "2_h_3.png", water = "2_d_?.png", germ = "2_[a-c].json", shower = "2_e.json";
    auto runner = child.thing("2_g.json");
    float ground = runner->position.y;
    auto isAhead = [&](const std::string& things, bool isHigh, float from) {
        return std::ranges::any_of(child.things(things), [&](auto& it) {
            float ahead = it->position.x - runner->position.x;
            return ahead > from && ahead < 240 && isHigh == (it->position.y > ground + 80);
        });
    };
    child.wait(9.5f).look("the chase");
    bool isSoapy = false;
    child.until([&] {
        if (!isSoapy && child.sees(soapBar)) isSoapy = true, child.wait(0.5f).look("one is washed away").wait(4).look("soap");
        bool jumps = runner->position.y < ground + 5 && (isAhead(water, true, 150) || isAhead(germ, false, 130));
        jumps ? child.tap(800, 300) : child.wait(0.1f);
        return child.sees(shower);
    }, 400);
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
    child.until([&] { return game->gaugeValue = 0, game->items.size() > 1; });   // whatever it runs into until then
    for (auto& germ : std::exchange(game->germs, {})) germ->remove();
    game->gaugeValue = 90;
    game->items[0]->position = game->runner->position;
    child.wait(0.6f);
    EXPECT_EQ(game->level, 1);
    EXPECT_EQ(game->gaugeValue, 0);
    EXPECT_LT(game->items.back()->opacity, 100) << "Water that comes too late looks so";
}
}

TEST(WashingPaws, TheHeldOneFollowsTheFinger) {
    Child child({Theme::Mirel, 8, 9});
    auto game = washAt(child, 2);
    game->washStep = Washing::Rubbing;
    auto pull = [&](auto& hand, float far) {
        Point palm = hand.wetOverlay->worldBox().middle();
        float x = hand.layer->position.x;
        child.down(palm).move(palm + Point(far, 0));
        EXPECT_EQ(hand.layer->position.x, x + far);
        child.up(palm);
    };
    for (auto& hand : game->hands) pull(hand, 40);
    EXPECT_FLOAT_EQ(game->hands[0].rub, 0.3f) << "They don't touch yet";
    pull(game->hands[0], 50);
    EXPECT_GT(game->hands[0].rub, 0.3f) << "They rub each other once they touch";
}

TEST(WashingPaws, TheTapGivesWaterAndTheFingersTakeSoap) {
    for (int variant = 0; variant < 5; variant++) {
        Child child({Theme::Mirel, 8, 9});
        auto game = washAt(child, variant);
        Point tap = game->shower.showerHead->worldBox().middle();
        child.down(tap).wait(0.2f);
        EXPECT_FALSE(game->shower.drops().empty()) << variant;
        child.up(tap);
        if (variant == 4) {
            child.hold({590, 174}, 1.5f);      // the lower paw's thumb
            EXPECT_GT(game->hands[1].wet, 20) << "The water doesn't fall short of it";
        }
        if (variant > 2) continue;             // there the sleeves lie over each other
        game->washStep = Washing::Soaping;
        float fingers = variant == 0 ? 364 : 250;
        child.trace({{320, fingers}, {440, fingers}}, 0.3f);
        EXPECT_GT(game->hands[0].layer->count(), 0) << variant;
    }
}

TEST(WashingPaws, WhatIsLeftIsSeen) {
    Child child({Theme::Mirel, 8, 9});
    auto game = washAt(child, 2);
    auto& hand = game->hands[0];
    child.hold(hand.cover, [&] { return hand.wet > 200; });
    EXPECT_FALSE(hand.isWetDone);
    EXPECT_GT(hand.cover->opacity, 100) << "mud";
    child.hold(hand.cover, [&] { return hand.isWetDone; });
    EXPECT_EQ(hand.cover->opacity, 0);
    game->washStep = Washing::Drying;
    child.rub(hand.wetOverlay, [&] { return hand.wet < 50; }, taps[2].towel);
    EXPECT_GT(hand.wet, 0);
    EXPECT_GT(hand.wetOverlay->opacity, 100) << "drops";
}
