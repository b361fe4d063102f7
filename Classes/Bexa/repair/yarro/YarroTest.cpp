/*
 * Lets a held finger pump oil until the gauge is full. The hose sets the pace: pump() starts its
 * opening, and only when that has played does hoseHasMoved() let the oil rise. Letting go closes
 * the hose and halts the oil where it stands, and the next hold carries on from there until full()
 * ends the stage.
 */
#include "Bexa/repair/yarro/YarroTest.h"
#include "task/WhileHeld.h"

namespace {
constexpr Point gaugeAt{761, H - 470};
// Sets the filling time through the gauge's height: one 150 high would take 5 seconds.
constexpr float risePerSecond = 30;
constexpr auto pumping = "1", waiting = "2", glad = "3";                           // the tanker
constexpr auto opening = "1", pouring = "2", closing = "3", resting = "5";         // his hose
}

void YarroTest::build() {
    add(backdrop("4_back.jpg"));
    add(backdrop("4_d_1.png"), {}, 10);
    hose = add(packSkeleton("4_b"), {376, H - 381}, 1);
    hose->play(resting, true);
    // This also hears of the looping animations, which match neither branch of hoseHasMoved() and
    // are passed over.
    hose->onComplete([this](const TrackTime& time) { hoseHasMoved(time.animation); });
    tanker = add(packSkeleton("4_a"), {105, H - 469}, 1);
    tanker->play(waiting, true);
    makeGauge();
    whileHeld(this, [this](const Touch&) {
        // The exchange lets only the first call of a hold start the pump. Later calls find
        // isPumping already true until the release clears it.
        if (touchOn && !std::exchange(isPumping, true)) pump();
        return touchOn;
    }, [this] {
        isPumping = false;
        if (touchOn) stopPouring();                   // else it is full, and he is glad
    });
}

void YarroTest::makeGauge() {
    add(Sprite::frame("4_c_1.png"), gaugeAt);
    add(Sprite::frame("4_c_0.png"), gaugeAt, 2);
    auto gaugeStencil = Sprite::frame("4_c_4.png");
    gaugeStencil->position = gaugeAt;
    float depth = gaugeStencil->size.height;
    // The oil starts one full depth too low, outside the stencil, and comes into view as it rises.
    oilSprite = add(Clip::create(gaugeStencil, 0))->add(Sprite::frame("4_c_2.png"), gaugeAt - Point(0, depth));
    oilSprite->every(0.3f, [this, wave = 0](float) mutable { oilSprite->showFrame(++wave % 2 ? "4_c_3.png" : "4_c_2.png"); });
    oilSprite->pause();
    rising = Hold(oilSprite, {.from = gaugeAt.y - depth, .to = gaugeAt.y, .seconds = depth / risePerSecond, .done = [this] { full(); }});
}

void YarroTest::pump() {
    tanker->playAfresh(pumping, true);
    hose->playAfresh(opening);
    playWork("snd_concrete.mp3");
}

void YarroTest::hoseHasMoved(const std::string& animation) {
    if (animation == opening) {
        hose->playAfresh(pouring, true);
        oilSprite->resume();
        rising.press();
    } else if (animation == closing) {
        hose->playAfresh(resting, true);
        if (!isFull) tanker->playAfresh(waiting, true);
    }
}

void YarroTest::stopPouring() {
    stopWork();
    hose->playAfresh(closing);
    rising.release();
    oilSprite->pause();
}

void YarroTest::full() {
    // Set before the hose closes, because the end of closing would otherwise put the tanker back
    // to waiting while he is glad.
    isFull = true;
    stopPouring();
    // This has to follow stopPouring(), which pauses the wave timer; a running timer would replace
    // the full picture.
    oilSprite->showFrame("4_c_4.png");
    rejoice(tanker, glad, 1);
    finish(2);
}
