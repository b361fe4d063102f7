#include "Bexa/repair/dravo/DravoTest.h"
#include "task/Motions.h"
#include "task/WhileHeld.h"

namespace {
constexpr Point pivot{68, 26};
constexpr Point slots[] = {{119, -113}, {228, -113}, {337, -113}, {119, -4}, {228, -4}, {337, -4}};   // from the bed's upper left corner
constexpr float deliverySeconds = 2.4f;
}

void DravoTest::build() {
    add(backdrop("4_back.jpg"));
    testSpine = add(packSkeleton("4_a"), {173, H - 452}, 1);
    testSpine->play("2", true);
    railWheel = add(Sprite::frame("4_d_2.png"), {221, H - 298});
    dragGauge = add(ProgressBar::create(sheets::find("4_e_1.png")), {539, H - 83}, 1);
    bedArrow = add(Sprite::frame("4_f_1.png"), {753, H - 138}, 1);
    bedArrow->run(beckon());
    dragGauge->visible = bedArrow->visible = false;

    cargoBed = add(Sprite::frame("4_b_1.png"), {593, H - 501});
    cargoBed->anchor = {pivot.x / cargoBed->size.width, pivot.y / cargoBed->size.height};
    cargoBed->add(Sprite::frame("4_b_2.png"), {0, cargoBed->size.height}, 1)->anchor = {0, 1};
    for (Point slot : slots) cargoBed->add(Sprite::frame("4_b_3.png"), slot + Point(0, cargoBed->size.height));
    addPatient(this);
    tipping = Hold(cargoBed, {.what = Hold::Rotation, .from = 0, .to = -30, .seconds = 3, .done = [this] {
        rejoice(testSpine, "3", 2);
        react("glad");
        finish();
    }});
}

bool DravoTest::began(const Touch& touch) { return loaded < std::size(slots) && drag.began(touch); }

// Anywhere in the upper right of the screen, or in the bed itself.
bool DravoTest::isAboveBed(Point at) const { return (at.x > W / 2 && at.y > H / 2) || cargoBed->box().has(at); }

void DravoTest::deliver() {
    testSpine->playAfresh("1", true);
    playWork("snd_rail.mp3");
    int kinds[] = {1, 2, 3};
    shuffle(kinds);
    std::vector<Ref<Sprite>> cargoItems;
    for (int i = 0; i < 3; i++)
        cargoItems.emplace_back(add(Sprite::frame("4_c_{}.png", kinds[i]), {-63 - 125 * i, H - 194}, 1))->run(moveBy(deliverySeconds, {400, 0}));
    auto beltCycle = FrameAnimation::named({"4_d_2.png", "4_d_1.png"}, 0.2f);
    railWheel->run(animate(beltCycle).times(6));
    cargoItems.back()->after(deliverySeconds, [=, this] { offer(cargoItems); });
}

void DravoTest::offer(const std::vector<Ref<Sprite>>& cargoItems) {
    stopWork();
    testSpine->playAfresh("2", true);
    dragGauge->percent = 0;
    dragGauge->visible = touchOn = true;
    dragGauge->run(sequence(progressFromTo(0.5f, 0, 100), wait(4)).forever());

    auto picked = [this](int) {
        playThemeEffect("snd_click.mp3");
        dragGauge->visible = false;
        dragGauge->stopActions();
    };
    auto drop = [=, this](int i, Point at) {
        touchOn = isAboveBed(at);                     // else not until it has slid back
        if (touchOn) load(cargoItems[i]);
        return isAboveBed(at);
    };
    drag = Drag({.beckons = 1.1f, .picked = picked, .hover = [this](int, Point at) { return isAboveBed(at); }, .drop = drop,
                 .home = [this](int) { touchOn = true; }});
    for (auto& piece : cargoItems) drag.add(piece);
}

void DravoTest::load(Sprite* piece) {
    auto rock = cargoBed->add(Sprite::of(piece->picture()), slots[loaded++] + Point(0, cargoBed->size.height + 70));
    sparkle(cargoBed, rock->position, {80, 80}, BlingBling::Stars, 1.5f, 100);
    rock->run(moveBy(0.8f, {0, -70}).bounceOut());
    piece->remove();
    react("glad");
    if (loaded % 3) return;
    touchOn = false;
    after(1, [this] { loaded < std::size(slots) ? deliver() : offerBed(); });
}

void DravoTest::offerBed() {
    bedArrow->visible = true;
    narrate(1);
    after(1, [this] { touchOn = true; });
    whilePressed(this, [this](const Touch& touch) { return touchOn && tip(touch); }, [this] { stopTipping(); });
}

bool DravoTest::tip(const Touch& touch) {
    if (!isOn(cargoBed, touch.at)) return false;
    bedArrow->visible = false;
    testSpine->playAfresh("1", true);
    playPack("snd_rotate.mp3");
    react("wince");
    tipping.press();
    return true;
}

void DravoTest::stopTipping() {
    if (!touchOn) return;                             // all is out, and he is glad
    testSpine->playAfresh("2", true);
    tipping.release();
}
