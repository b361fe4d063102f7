/*
 * Ends the concert: endGame stops the play and clears the stage, setScore rolls three reels to the
 * score, and when the hundreds reel has run its course the fireworks go up. Once those are done
 * the delegate is told, if there is one.
 */
#include "Mirel/song/GameSongIntro.h"
#include "Mirel/song/Fireworks.h"

// When the song is over: the score rolls up, and fireworks hand over to the first game.

namespace {
constexpr Size cell{58, 86};
constexpr int mostToShow = 999;

// Units, tens, hundreds: they stop in this order.
constexpr struct {
    int worth;
    float x;
    int fastSpins, slowSpins;
} reels[] = {{1, 95, 2, 2}, {10, 2, 4, 2}, {100, -95, 2, 4}};

// The last cell is 0 again, so that nobody sees the reel jump back.
Ref<ScrollView> makeReel() {
    auto strip = Node::create();
    strip->size = {cell.width, 11 * cell.height};
    for (int n = 0; n <= 10; n++) strip->add(Sprite::frame("intro_q_{}.png", n % 10), cell.middle() + Point(0, n * cell.height))->tag = n;
    auto reel = ScrollView::create(cell, strip, ScrollView::Way::Vertical);
    reel->enabled = reel->bounces = false;
    return reel;
}
}

void GameSongIntro::endGame() {
    stopTimer();
    // Emptied before offFever, which would otherwise dress the bubbles afresh and send them up
    // again. offFever also lights one more beam, so the lamps are cleared after it.
    bubbleLayer->removeChildren();
    offFever();
    for (auto& lamp : lamps) {
        lamp->stopActions();
        lamp->removeChildren();
        lamp->showFrame("intro_a_1.png");
        lamp->pressed = nullptr;
    }
    gaugeFrame->run(fadeOut(0.5f));
    setScore();
}

void GameSongIntro::setScore() {
    after(1, [] { playThemeEffect("intro_score_up.mp3"); });
    auto board = add(Sprite::frame("intro_p.png"), {511, 900}, 75);
    board->run(sequence(wait(0.5f), moveTo(1, {511, H - 70}).elasticInOut()));

    for (int i = 0; auto& row : reels) {
        auto reel = board->add(makeReel(), board->middle() - cell.middle() + Point(row.x, -27));
        auto rollTo = [reel](int digit, float seconds) { return [=] { reel->scrollTo({0, -digit * cell.height}, seconds); }; };
        auto spin = [&](float seconds) { return sequence(rollTo(10, seconds), wait(seconds), rollTo(0, 0)); };
        // A score of 57 gives 7, 5 and 0; from 999 on all three show 9.
        int digit = std::min(score, mostToShow) / row.worth % 10;
        auto roll = sequence(wait(1.5f + 0.1f * i++), spin(0.4f).times(row.fastSpins), spin(0.7f).times(row.slowSpins),
                             rollTo(digit, digit * 0.12f));
        // The sequence doesn't wait for the final roll, which takes at most 9 * 0.12 = 1.08
        // seconds; the 1.1 covers it.
        reel->run(row.worth < 100 ? roll : sequence(roll, wait(1.1f), [this] { setFirework(); }));
    }
}

void GameSongIntro::setFirework() {
    playThemeEffect("intro_score_finish.mp3");
    for (int slot : {LeftDancer, RightDancer, Star}) playVoice(slot, true);
    bubbleLayer->add(Sprite::file(pack("intro/intro_m.png")))->anchor = {};
    addConfetti(*this, bubbleLayer, 0.3f);
    // 49 / 2 is whole, so the last one goes up after 24 * 0.1 = 2.4 seconds, and the delegate
    // hears 2.5 later.
    after(launchFireworks(*this, bubbleLayer, {100, 100, 800, 500}, 0.1f) + 2.5f, [this] { if (delegate) delegate->endFormat(this); });
}
