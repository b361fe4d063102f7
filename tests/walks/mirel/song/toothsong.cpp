#include "Mirel/song/toothsong/SongGame_17.h"
#include "driver/Sight.h"
#include "song.h"

namespace {
void chaseGerms(Child& child) {
    Ref<TeethGerms> game = child.first<TeethGerms>();
    const std::string germs = "1_[e-j].json";
    Ref<Node> next;
    auto seesOne = [&] {                             // that has come out from behind the teeth
        next = nullptr;
        for (auto& germ : child.things(germs)) {
            bool tumbles = static_cast<Skeleton*>(germ.get())->isPlaying(2);
            if (Rect(0, 165, W, 270).has(germ->worldBox().middle()) && !tumbles && !sight::Paint(germ).empty()) next = germ;
        }
        return bool(next);
    };
    child.wait(1.4f).look("germs");
    int taps = 0;
    for (; !game->germList.empty() && taps < 100; taps++) {
        child.ready();
        if (game->germList.empty()) break;           // a stray finger has got the last one
        child.until(seesOne).tap(next).wait(0.2f);
        if (taps == 7) child.look("got one");
    }
    EXPECT_GE(taps, 24) << "Two for each, or more where one has ducked away";
    child.wait(1.5f).look("no more germs");
}

// To and fro over the foam, each time a little lower, until it gleams.
void rinse(Child& child, const std::vector<Ref<Node>>& foam, const std::function<bool()>& isEnough, float holdsOn) {
    std::vector<Point> bubbles;
    for (auto& bubble : foam) bubbles.push_back(bubble->worldBox().middle());
    Rect tooth = boxAround(bubbles).grown(20);
    Point finger = tooth.middle();
    child.down(finger);
    for (int i = 0; i < 6000 && !isEnough(); i++) {
        child.move(finger = {tooth.middle().x + tooth.width / 2 * std::sin(i * 0.083f), tooth.top() - std::fmod(i * 0.37f, tooth.height)});
        if (i == 450 && holdsOn == 0) child.look("rinsing");
    }
    child.wait(holdsOn).up(finger);
}

void cleanTeeth(Child& child) {
    Ref<TeethRow> game = child.first<TeethRow>();
    for (int tooth = 0; tooth < 3; tooth++) {
        child.until([&] { return !game->toothDone(); }).look(fmt::format("tooth {}", tooth + 1));
        for (auto& germ : child.things(fmt::format("teeth_2_1_{}_[7-9].png", "bcd"[tooth]))) {
            if (!Aim(germ).isThere()) continue;   // a stray finger was there before
            ASSERT_EQ(game->_subStep, TeethRow::Spots);
            child.tap(germ).wait(1.1f);
        }
        auto isWhite = [&] { return game->_subStep == TeethRow::Rinsing; };
        auto yellow = Aim(fmt::format("teeth_2_1_{}_1.png", "bcd"[tooth])).box();
        for (int row = 0; !isWhite() && row < 60; row++) {
            float y = yellow.top() - std::fmod(15 + 30 * row, yellow.height), handle = tooth == 1 ? 0 : 200;   // the finger holds its end, or rubs the tooth itself
            child.trace({{yellow.x + handle, y}, {yellow.right() + handle, y}});
        }
        auto foam = child.things("2_f*.json");
        EXPECT_EQ(foam.size(), 48u);
        if (tooth == 0) child.look("foam");
        rinse(child, foam, [&] { return game->toothDone(); }, tooth == 1 ? 5 : 0);
        ASSERT_EQ(game->toothDone(), tooth != 1) << "The third has come while the finger stayed down";
        EXPECT_EQ(game->waterSoundId, effects::none);
        if (tooth == 0) child.wait(1).look("it gleams");
    }
}

// So that the second play sees the other mouth.
void begin(Child& child) {
    unsigned seed = rand();
    do srand(++seed);
    while (dice(2) != child.round);
    fixRandomSeed(seed);
    hearConcert(child);
}

const Walk walk{"toothsong", {Theme::Mirel, 8, 6}, [](Child& child) {
    chaseGerms(child);
    toSecondGame(child);
    cleanTeeth(child);
}, {.begin = begin, .end = songManner.end, .again = songManner.again}};
}
