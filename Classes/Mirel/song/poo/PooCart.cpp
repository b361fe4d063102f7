#include "Mirel/song/poo/PooCart.h"
#include "task/Motions.h"

namespace {
constexpr auto watcherShadow = "2_1/poo_2_a_1";
constexpr float fallSeconds = 0.65f, gaugeStep = 12.5f;
}

void PooCart::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    after(4, [this] { bringWatcher(); });
    after(7, [this] { makeDDong(); });
    after(8, [this] { setDriving(true); });
    after(9, [this] { everyStep([this](float) { gameSchedule(); }); });
}

void PooCart::SetObject() {
    sheets::load(pack("source/2_1/songGame_14_2_source.plist"));
    add(backdrop("source/2_1/poo_2_back.jpg"));
    add(Sprite::frame("poo_2_f_1.png"), {68.5f, H - 272});
    gaugeBar = add(ProgressBar::create(sheets::find("poo_2_f_2.png")), {68.5f, 342});
    gaugeBar->rate = {0, 1};                   // it rises
    add(Sprite::frame("poo_2_f_3.png"), {68, H - 458.5f});
    add(Sprite::frame("poo_2_f_4.png"), {66.5f, H - 456});

    auto addPart = [this](Node* on, const char* frame, Point at, int z, Action motion) {
        auto part = on->add(Sprite::frame(frame), at, z);
        part->opacity = 0;
        part->run(sequence(wait(8), fadeIn(1)));
        driving.push_back(part->run(motion.forever()));
        return part;
    };
    auto toAndFro = sequence(moveBy(1.5f, {470, 0}), moveBy(1.5f, {-470, 0}));
    auto turning = animate(FrameAnimation::numbered("poo_2_e_{}.png", {2, 3, 4, 5}, 0.2f));
    cartSprite = addPart(this, "poo_2_e_6.png", {279.5f, H - 488.5f}, 1, toAndFro);
    addPart(this, "poo_2_e_7.png", {279.5f, H - 513.5f}, 2, toAndFro);
    for (int x : {12, 205}) addPart(cartSprite, "poo_2_e_2.png", {x, -23}, 0, turning)->anchor = {};
}

void PooCart::CreateCharacter() {
    dropperSkeleton = add(packSkeleton("json/2_1_b"), {514.5f, H + 69.5f}, 2);
    loopMove(dropperSkeleton, Hover);
    whenDone(dropperSkeleton, Drop, [this] { startMove(dropperSkeleton, Relief); });
    for (int move : {Press, Relief}) whenDone(dropperSkeleton, move, [this] { loopMove(dropperSkeleton, Hover); });
    auto boing = sound("bound_0.mp3");
    auto wobble = sequence(rotateBy(0.5f, -10), boing, rotateBy(0.5f, 20), boing, rotateBy(0.5f, -15), boing, rotateBy(0.5f, 5));
    dropperSkeleton->run(sequence(wait(2), together(moveBy(2, {0, -150}), wobble)));

    watcher = add(packSkeleton("json/2_1_a"), {W / 2, H + 150});
    loopMove(watcher, Watch);
    for (int move : {Hit, Miss}) whenDone(watcher, move, [this] { loopMove(watcher, Watch); });
    whenDone(watcher, Cheer, [this] { song->finishStage(); }, 3);
}

// Mirel tumbles off the bird, and hops aside to watch.
void PooCart::bringWatcher() {
    playThemeEffect("bound_0.mp3");
    startMove(dropperSkeleton, Drop);
    watcher->setSlotAlpha(watcherShadow, 0);
    after(0.3f, [this] { playPack("sound/mirel.mp3"); });
    watcher->run(sequence(wait(0.15f), sound("smile_1.mp3"), [this] { playPack("sound/snd_jump_0.mp3"); },
                          moveTo(2.1f, {W / 2, H - 467.5f}).bounceOut(), sound("snd_jump.mp3"), jumpTo(1, {917.5f, H - 367.5f}, 100),
                          [this] { watcher->setSlotAlpha(watcherShadow, 1); }));
}

void PooCart::setDriving(bool drives) {
    for (auto& motion : driving) motion->speed = drives;
    effects::stop(wheelSoundId);
    wheelSoundId = drives ? playEffect(pack("sound/s14_g2_wheel.mp3"), true) : effects::none;
}

void PooCart::makeDDong() {
    startMove(dropperSkeleton, Press);
    after(0.25f, [this] { playPack("sound/s14_g2_power.mp3"); });
    int number = dice(5) + 1;
    pooSprite = add(Sprite::frame("poo_2_c_{}.png", number), {W / 2, H});
    pooSprite->tag = number;
    pooSprite->run(together(moveBy(1.25f, {0, -80}), tremble({-5, 0}, 0.1f, 7)));
}

void PooCart::touchEnded(Point) {
    touchOn = false;
    startMove(dropperSkeleton, Drop);
    playPack("sound/snd_jump_0.mp3");
    setDriving(false);
    moveDDong();
    after(fallSeconds, [this] { setDriving(true); });
}

// The whole way of a miss; a hit cuts it short.
void PooCart::moveDDong() {
    int aside = dice(200) + 50, rise = dice(80), height = dice(120) + 50;
    Point hop{coin() ? aside : -aside, coin() ? rise : -rise};
    pooSprite->run(sequence(moveBy(fallSeconds, {0, -420}).easeIn(2), [this] {
        pooLanded = true;
        startMove(watcher, Miss);
        playThemeEffect("fail_0.mp3");
        playPack("sound/s14_g2_fail.mp3");
    }, jumpBy(0.7f, hop, height), [this] {
        add(Sprite::frame("poo_2_d_{}.png", pooSprite->tag), pooSprite->position);
        nextDDong();
    }, removeSelf()));
}

void PooCart::gameSchedule() {
    if (!pooSprite) return;
    auto [x, y] = pooSprite->position - Point(W / 2, H - 500);
    if (pooLanded) pooSprite->rotation = degrees(std::atan2(x, y)) + 180;
    else if (pooSprite->box().has(cartSprite->position + Point(0, 50))) hit();
}

void PooCart::hit() {
    gaugeBar->run(sequence(progressTo(0.2f, gaugeValue + gaugeStep), [this] { fillGauge(); }));
    startMove(watcher, Hit);
    playThemeEffect("smile_0.mp3");
    playPack("sound/snd_jump_1.mp3");
    auto poo = std::exchange(pooSprite, nullptr);
    Point inCart = poo->position - cartSprite->position + cartSprite->middle();
    auto copy = cartSprite->add(Sprite::frame("poo_2_c_{}.png", poo->tag), inCart);
    poo->remove();
    copy->run(sequence(together(scaleTo(0.65f, 0), sequence(moveBy(0.45f, {0, -100}), [this] { nextDDong(); })), removeSelf()));
}

void PooCart::fillGauge() {
    if ((gaugeValue += gaugeStep) < 100) return;
    playThemeEffect("smile_1.mp3");
    loopMove(dropperSkeleton, Relief);
    loopMove(watcher, Cheer);
    dropperSkeleton->run(sequence(wait(1), moveBy(1.25f, {0, 150})));
}

void PooCart::nextDDong() {
    if (gaugeValue >= 100) return;
    pooLanded = false;
    touchOn = true;
    makeDDong();
}
