#include "Bexa/repair/lumio/LumioTest.h"
#include "task/Motions.h"

namespace {
constexpr Point buttonAt{594, H - 495};
constexpr int allJumps = 5;
}

void LumioTest::build() {
    add(backdrop("4_back.jpg"));
    add(backdrop("4_d_1.png"), {}, 1);   // the road before the button
    wemi = add(packSkeleton("4_a"), {135, H - 320});
    lumio = add(packSkeleton("4_b"), {373, H - 291}, 1);
    for (auto& one : {wemi, lumio}) one->play("2", true);
    testButton = add(Sprite::frame("4_c_1.png"), buttonAt);
    beckon();
}

void LumioTest::beckon() { testButton->run(pulseInTurn(0, 1.1f)); }

bool LumioTest::began(const Touch&) {
    touchOn = false;
    testButton->stopActions();
    testButton->scale = 1;
    sparkle(this, buttonAt);
    Point dent{0, -testButton->size.height / allJumps};
    auto sink = moveBy(0.5f, dent);
    testButton->run(sequence(wait(0.6f), sink));
    // Her jump is drawn for the button at its full height, so she goes after it.
    lumio->run(sequence(moveBy(0.5f, dent * jumps), wait(0.1f), sink, moveTo(0.4f, lumio->position)));
    after(0.5f, [this] { playPack("snd_lumio_land.mp3"); });
    wemi->playAfresh("1");
    wemi->queue("2", true);
    lumio->playAfresh("1", false, 1);
    afterLoops(lumio, 1, 1, [this] { landed(); });
    return false;
}

void LumioTest::landed() {
    lumio->playAfresh("2", true);
    touchOn = ++jumps < allJumps;
    if (touchOn) return beckon();
    rejoice(wemi, "3", 2);
    finish();
}
