#include "Mirel/song/notes/SongGame_8.h"
#include "driver/Sight.h"
#include "song.h"

namespace {
constexpr GameId noteSong{Theme::Mirel, 7, 7};
constexpr auto smoke = "hide_1_h.json";

bool isWellInSight(Node* it) { return it->position.x > 150 && it->position.x < 850; }

void wakeTheBand(Child& child) {
    Ref<NoteBand> game = child.first<NoteBand>();
    child.wait(6).look("the band dozes");
    child.until([&] { return child.sees("1_g.json") && isWellInSight(child.thing("1_g.json")); });
    child.tap("1_g.json").wait(0.3f).look("a bomb").wait(2);
    EXPECT_FALSE(child.sees(smoke));
    for (int awake : {3, 5}) {
        while (std::ranges::count_if(game->gauges, [](int sleep) { return sleep <= 0; }) < awake) {
            for (auto& note : child.things("1_a_*")) {
                child.ready();
                bool isClear = note->opacity == 255 && note->position.y > 200 && !child.sees(smoke);
                if (note->scene() && isWellInSight(note) && isClear) child.tap(note);
            }
            child.wait(0.5f);
        }
        child.wait(awake == 5 ? 3.2f : 0.3f).look(awake == 5 ? "all are awake" : "three play");
    }
}

void colourTheTune(Child& child) {
    Ref<NoteStave> game = child.first<NoteStave>();
    while (game->paintCount < 12) {
        Ref<Node> empty;
        child.until([&] {
            for (auto& note : child.things("2_c_*"))
                if (note->children().empty() && note->position.x < 700) empty = note;
            return empty != nullptr;
        });
        int before = game->paintCount;
        auto key = sight::ofColour(empty, child.things("2_f_*"));
        ASSERT_TRUE(key) << sight::nameOf(empty) << " has no key's colour";
        if (before == 0 || before == 10) child.look(before ? "five friends are up" : "an empty note");
        if (before == 6) {
            child.until([&] { return game->cracked; }).wait(1).look("the tune is stuck");
            Point stuck = empty->position;
            child.tap("2_f_1.png").wait(1);
            EXPECT_EQ(empty->position, stuck) << "Another colour doesn't help";
        }
        child.tap(key).wait(0.2f);
        ASSERT_EQ(game->paintCount, before + 1);
    }
}

const Walk walk{"notes", noteSong, [](Child& child) {
    wakeTheBand(child);
    toSecondGame(child);
    colourTheTune(child);
}, songManner};

// A player who wakes hurries all that drifts, but not a bomb that has gone off: it must stay, to give the taps around it back.
TEST(NoteSong, ABombThatBurstsStaysWhereItIs) {
    Child child(noteSong);
    child.first<SongStageGame>()->skipCallReturn();
    Ref<NoteBand> game = child.wait(2.1f).first<NoteBand>();
    Ref<Node> bomb, note;
    child.until([&] {
        if (!child.sees("1_g.json") || !isWellInSight(bomb = child.thing("1_g.json"))) return false;
        for (auto& it : child.things("1_a_*"))
            if (isWellInSight(it) && it->position.distance(bomb->position) > 170) note = it;
        return note != nullptr;
    }, 120);
    game->gauges.fill(10);
    child.tap(note).tap(bomb).wait(0.1f);
    Point at = bomb->position;
    child.wait(1.3f);
    EXPECT_EQ(std::ranges::count(game->gauges, 0), 1);
    EXPECT_EQ(bomb->position, at);
}

TEST(NoteSong, AKeySoundsUpToItsEdge) {
    Child child(noteSong);
    skipToSecondGame(child);
    child.down({385, 55}).step();              // on the third one's left edge
    auto ball = child.first<NoteStave>()->heldBall;
    ASSERT_TRUE(ball);
    EXPECT_EQ(sight::nameOf(ball), "2_b_3.png");
}
}
