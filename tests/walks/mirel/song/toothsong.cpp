#include "Mirel/song/toothsong/SongGame_17.h"
#include "song.h"

namespace {
void chaseGerms(Child& child) {
    Ref<TeethGerms> game = child.first<TeethGerms>();
    auto& germs = game->germList;
    child.wait(1.4f).look("germs");
    int taps = 0;
    for (; !germs.empty() && taps < 40; taps++) {
        child.until([&] { return std::ranges::any_of(germs, TeethGerms::isInTheOpen); });
        child.tap((*std::ranges::find_if(germs, TeethGerms::isInTheOpen))).wait(0.2f);
        if (taps == 7) child.look("got one");
    }
    EXPECT_EQ(taps, 24) << "Two for each";
    child.wait(1.5f).look("no more germs");
}

// To and fro over the tooth, each time a little lower, until that has been enough. The finger is `aside` of where the tool works.
void scrub(Child& child, float aside, const char* look, const std::function<bool()>& isEnough, float holdsOn = 0) {
    Point finger(500 + aside, 400);
    child.down(finger);
    for (int i = 0; i < 6000 && !isEnough(); i++) {
        child.move(finger = {506 + aside + 185 * std::sin(i * 0.083f), 425 - i * 37 / 100 % 345});
        if (look && i == 450) child.look(look);
    }
    child.wait(holdsOn).up(finger);
}

void cleanTeeth(Child& child) {
    const std::vector<Point> germs[] = {{{404, 446}, {650, 416}, {662, 125}}, {{391, 446}, {662, 125}}, {{325, 420}, {617, 453}, {662, 125}}};
    Ref<TeethRow> game = child.first<TeethRow>();
    for (int tooth = 0; tooth < 3; tooth++) {
        child.until([&] { return !game->toothDone(); }).look(fmt::format("tooth {}", tooth + 1));
        for (auto germ : germs[tooth]) {
            ASSERT_EQ(game->_subStep, TeethRow::Spots);
            child.tap(germ).tap(germ).wait(1.1f);   // the second tap finds nothing
        }
        scrub(child, 200, tooth ? nullptr : "brushing", [&] { return game->_subStep == TeethRow::Rinsing; });
        EXPECT_EQ(child.things("2_f*.json").size(), 48u);
        scrub(child, 0, tooth ? nullptr : "rinsing", [&] { return game->toothDone(); }, tooth == 1 ? 5 : 0);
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
