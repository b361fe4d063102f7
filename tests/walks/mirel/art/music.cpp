/*
 * Plays the piano with scripted fingers and compares the list of notes the game keeps with what
 * they did. The walk records a slide over the keys, plays it back and then adds the drum, while
 * the tests look at two fingers at once and at recording and playing back in each other's way.
 * Most checks go through notesOf, which keeps just the note of every recorded event, so timing
 * does not matter to them.
 */
#include "Mirel/art/GameMusic.h"
#include "Walk.h"

namespace {
constexpr GameId piano{Theme::Mirel, 3, 0};
constexpr auto record = "4_a_1.png", playBack = "4_a_2.png", stop = "4_a_3.png", beat = "4_a_4.png";

// Keys lie 133 apart, the first at x = 117, so key(2) is (383, 145).
Point key(int note) { return {117 + 133 * note, 145}; }

std::vector<int> notesOf(GameMusic* game) {
    std::vector<int> notes;
    for (auto event : game->recorded) notes.push_back(event.note);
    return notes;
}

const Walk walk{"music", piano, [](Child& child) {
    auto game = child.game<GameMusic>();
    child.wait(1.5f).look("seven keys").tap("3_c.png").wait(0.25f).look("mi");
    child.tap("2_e.json").wait(0.25f).look("the fox sings so");
    EXPECT_TRUE(child.sees("*1_back_4.jpg"));
    child.tap("4_b_2.png").tap(record).wait(0.5f).drag("3_a.png", "3_g.png", 0.5f).look("a slide is recorded").wait(1).tap(stop);
    // One drag from c to g gives all seven notes in order, and the tap on stop closes the list
    // with endMark.
    EXPECT_EQ(notesOf(game), (std::vector{0, 1, 2, 3, 4, 5, 6, GameMusic::endMark}));

    child.tap("4_b_3.png").tap(playBack).wait(0.3f);
    EXPECT_TRUE(child.sees("*1_back_6.jpg"));
    child.until([&] { return child.sees("*1_back_3.jpg"); }, 5).look("and played back");
    child.until([&] { return !game->playing; }, 20).tap(beat).tap("3_f.png").wait(0.25f).look("with the drum");
    EXPECT_TRUE(music::isPlaying());
    child.tap(stop);
    EXPECT_FALSE(music::isPlaying());
}, {.ends = false}};
}

TEST(Music, EveryFingerPlaysButOnlyTheFirstSlides) {
    auto child = play(piano).wait(1).tap(record);
    // Finger 0 stays on its key and finger 1 slides from key 2 to key 3, yet no 3 is noted: the
    // presses give 0 and 2, the two taps below 2 and 2.
    child.down(key(0)).step().move(key(0) + Point(9, 9)).step().down(key(2), 1).step().move(key(3), 1).step().up(key(3), 1).up(key(0)).step();
    child.tap(key(2)).tap(key(2));
    EXPECT_EQ(notesOf(child.first<GameMusic>()), (std::vector{0, 2, 2, 2}));
}

TEST(Music, RecordingAndPlayingBackShutEachOtherOut) {
    auto child = play(piano).wait(1);
    auto game = child.first<GameMusic>();
    Point recordAt = Aim(record).at(), playAt = Aim(playBack).at();
    child.tap(playAt);
    EXPECT_FALSE(game->playing) << "with nothing to play";
    child.tap(recordAt).wait(1).tap(key(4)).tap(playAt);
    EXPECT_FALSE(game->playing);
    // The first tap ends the recording, so that play-back can start; the last one comes while it
    // runs and must not start another.
    child.tap(recordAt).tap(key(1)).tap(playAt).tap(recordAt);
    EXPECT_TRUE(game->playing && !game->recording);
    child.tap(playAt).wait(3);
    EXPECT_TRUE(child.sees("*1_back_1.jpg")) << "a stopped play-back went on";
    // Starting and stopping with no key in between leaves the endMark alone, so a new recording
    // drops the notes of the one before.
    child.tap(recordAt).tap(recordAt);
    EXPECT_EQ(notesOf(game), std::vector{GameMusic::endMark});
}
