#include "Mirel/song/hide/HideSearch.h"
#include "Mirel/song/hide/HideShadows.h"
#include "Mirel/song/hide/SongGame_5.h"
#include "driver/Sight.h"
#include "song.h"

namespace {
constexpr GameId hideSong{Theme::Mirel, 7, 4};

void awaitEnding(Child& child, const char* look) { child.until([&] { return child.first<SongGame_5>()->endingShown; }).wait(1.6f).look(look); }

void matchShadows(Child& child) {
    for (int round = 0; round < 3; round++) {
        child.until([&] { return child.sees("hide_1_k.png"); }).wait(1);
        auto choices = child.things("hide_1_[l-q]_[12].png");
        std::ranges::sort(choices, std::greater(), [shadow = child.thing("hide_1_j_*")](auto& it) { return sight::likeness(shadow, it); });
        if (round == 0 && !isCalm(child)) {
            child.look("a shadow").tap(choices[1]).tap(choices[0]).wait(0.5f).look("not that one").wait(1.5f);
            EXPECT_TRUE(child.sees("hide_1_j_*")) << "No choice counts while the seeker shakes its head";
        }
        child.tap(choices[0]).wait(2.6f);
        if (round == 2) child.look("hidden");
    }
}

// So that the three plays see the three places.
void dealPlace(int place) {
    unsigned seed = 0;
    do srand(++seed);
    while (dice(3) != place);
    fixRandomSeed(seed);
}

void seek(Child& child) {
    Ref<HideSearch> game = child.first<HideSearch>();
    child.look("where they hide").tap("hide_2_1_j_1.png").wait(2);
    for (char letter = 'r'; letter <= 'w'; letter++) {
        int before = game->hiddenLeft;
        child.tap(fmt::format("hide_1_{}_*", letter)).wait(1.1f);
        ASSERT_EQ(game->hiddenLeft, before - 1) << letter;
    }
    child.look("all are found");
}

const Walk walk{"hide", hideSong, [](Child& child) {
    matchShadows(child);
    awaitEnding(child, "first ending");
    dealPlace(child.language == Language::Korean ? 2 : child.round);
    child.tap(512, 400).wait(4.1f);
    seek(child);
}, {.begin = hearConcert, .end = [](Child& child) { awaitEnding(child, "ending"); }, .again = songManner.again}};

TEST(HideSong, GoesOnAtOnceInContinuousPlay) {
    Child child(hideSong);
    Util::isGameAutoPlay = true;
    Ref<SongGame_5> song = child.first<SongGame_5>();
    song->endFormat(nullptr);
    for (int game = 0; game < 2; game++) {
        child.wait(4.1f).first<HideStage>()->won();
        child.until([&] { return song->endingShown; }).tap(512, 400).tap(512, 400);   // only the first counts
    }
    child.wait(1.5f);
    EXPECT_FALSE(song->isRunning());
    EXPECT_TRUE(child.sees("title.png"));
}
}
