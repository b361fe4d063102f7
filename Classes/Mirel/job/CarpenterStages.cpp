#include "Mirel/job/CarpenterStages.h"
#include "draw/Clip.h"
#include "task/Motions.h"
#include "task/Nearest.h"
#include "task/Rubbing.h"
#include "task/Stars.h"

namespace {
constexpr int strokesToCut = 30;
constexpr float turnedBack = 40;
constexpr Point sawAt{514, H - 299}, gaugeAt{W / 2, H - 155};
constexpr Rect nailArea{380, 0, 426, 490};        // the hammer is in it, too
constexpr float brushRadius = 30;
constexpr int arriving = 2, swinging = 21, rejoicing = 22, cheering = 41, beckoning = 42;   // tracks

// A tool shows how it moves, until the child takes it, and again after a rest.
constexpr float rest = 3;
Action showHow(float reach, float seconds) { return sequence(shake({reach, 0}, seconds, 2), wait(1)).forever(); }
}

const BedPlan& BedPlan::of(int bed) {
    static const BedPlan beds[] = {
        {{516, H - 276}, 300, {{176, 464}, {180, 390}, {570, 426}, {758, 425}},
         {{.picture = 4, .at = {407, H - 170}, .inTray = {106, H - 545}, .aside = -7},
          {.picture = 1, .at = {512, H - 388}, .inTray = {294, H - 539}},
          {.picture = 5, .at = {234, H - 274}, .inTray = {441, H - 551}, .twin = 6},
          {.picture = 7, .at = {669, H - 301}, .inTray = {550, H - 542}, .z = 1},
          {.picture = 2, .at = {342, H - 338}, .inTray = {667, H - 546}},
          {.picture = 3, .at = {512, H - 220}, .inTray = {828, H - 544}},
          {.picture = 6, .at = {790, H - 274}, .inTray = {971, H - 551}, .twin = 2}},
         {{"job_carpenter_4_dabu", {113, H - 331}}, {"job_carpenter_4_mirel", {923, H - 323}}}, "mirel"},
        {{560, H - 281}, 304, {{381, 370}, {563, 370}, {744, 370}, {890, 340}},
         {{.picture = 6, .at = {368, H - 286}, .inTray = {89, H - 533}, .z = 1},
          {.picture = 1, .at = {614, H - 399}, .inTray = {255, H - 546}},
          {.picture = 4, .at = {790, H - 318}, .inTray = {415, H - 545}},
          {.picture = 3, .at = {512, H - 220}, .inTray = {602, H - 544}},
          {.picture = 2, .at = {667, H - 158}, .inTray = {841, H - 541}},
          {.picture = 5, .at = {234, H - 274}, .inTray = {965, H - 533}}},
         {{"job_carpenter_4-2_sisel", {97, H - 312}}, {"job_carpenter_4-2_gavi", {924, H - 319}}}, "sisel"},
    };
    return beds[bed - 1];
}

void Sawing::build() {
    auto plank = add(Sprite::frame("1_4_1.png"), gaugeAt);
    cutLine = plank->add(Sprite::frame("1_4_2.png"));
    cutLine->anchor = {0, 0.5f};
    cutLine->position = plank->middle() - Point(cutLine->size.width / 2, 0);
    cutLine->scale.x = 0;
    add(Sprite::frame("1_4_3.png"), {480, gaugeAt.y});
    add(Sprite::frame("1_4_4.png"), gaugeAt - Point(plank->size.width / 2, 0));
    sawSprite = add(Sprite::frame("1_1.png"), sawAt);
    sawSprite->run(showHow(20, 0.25f));
    plankEnd = add(Sprite::frame("1_2.png"), {511, H - 464});
}

bool Sawing::began(const Touch& touch) {
    if (!touchStart()) return false;
    saw(touch.at);
    return true;
}

// A stroke comes across the middle, or turns back: who holds the saw by its end saws beside the middle.
void Sawing::saw(Point finger) {
    auto isRight = [](float x) { return x > W / 2; };
    float back = (farthest - finger.x) * sawSide;
    if (back < 0) farthest = finger.x;
    if (sawSide != 0 && back < turnedBack && isRight(farthest) == isRight(finger.x)) return;
    int side = sawSide = sawSide != 0 ? -sawSide : isRight(finger.x) ? 1 : -1;
    farthest = finger.x;
    playPack(side < 0 ? "snd_tob1.mp3" : "snd_tob2.mp3");
    sawSprite->stopActions();
    sawSprite->run(sequence(moveTo(0.2f, sawAt + Point(70 * side, 0)).expoOut(), moveTo(0.3f, sawAt), wait(rest), showHow(20, 0.25f)));
    if (!sawdust || !sawdust->isRunning()) {
        sawdust = add(Sprite::create(), {519, H - 442}, 1);
        sawdust->run(animate(FrameAnimation::numbered("1_3_{}.png", {1, 2, 3}, 0.1f)));
        sawdust->run(sequence(fadeOut(0.2f), removeSelf()));
    }
    cutLine->scale.x = float(++strokes) / strokesToCut;
    if (strokes < strokesToCut) return;
    touchOn = false;
    plankEnd->run(sequence(moveBy(1, {0, -80}), [this] { finish(0); }));
    playPack("snd_tob3.mp3");
}

void Hammering::build() {
    carpenter = add(packSkeleton("job_carpenter_2"), middle());
    wearFace(carpenter, "face0", 0);
    carpenter->play("1", false, arriving);
    carpenter->play("14", true, beckoning);       // an arrow beats over the nail
    afterLoops(carpenter, arriving, 1, [this] { Stage::open(); });
}

bool Hammering::began(const Touch& touch) {
    if (!touchStart() || !nailArea.has(touch.at)) return false;
    playPack("snd_hammer.mp3");
    swing();
    return false;
}

void Hammering::swing() {
    touchOn = false;
    carpenter->play(std::to_string(swings + 2), false, swinging);
    afterLoops(carpenter, swinging, 1, [this] { swung(); });
}

void Hammering::swung() {
    touchOn = ++swings % 4 != 3;
    if (touchOn) return;
    playThemeEffect("ui_base_4.mp3");
    auto sparkles = burstStars(this, {271, 337}, {100, 100}, 199, BlingBling::Twinkles);
    if (swings < 11) {
        sparkles->run(moveBy(1, {0, 230}));
        swing();
    } else {
        carpenter->play("13", false, rejoicing);
        afterLoops(carpenter, rejoicing, 1, [this] { finish(0); });
    }
}

void Painting::build() {
    add(Sprite::frame("3_{}_1.png", bed), plan.paintedAt);
    stencilTexture = Canvas::create(int(W), int(H));
    stencilTexture->position = middle();
    add(Clip::create(stencilTexture, 0))->add(Sprite::frame("3_{}_2.png", bed), plan.paintedAt);
    checkPoints = plan.moreCheckPoints;
    for (int column = 0; column < 4; column++)
        for (int y : {470, 390, 310, 230}) checkPoints.push_back({plan.firstColumn + 180 * column, y});
    brush = add(Sprite::frame("3_3.png"), plan.paintedAt, 2);
    brush->run(showHow(80, 0.4f));
}

bool Painting::began(const Touch& touch) {
    if (!touchStart()) return false;
    playPack("snd_brush.mp3");
    brush->stopActions();
    brushLast = touch.at + Point(0.1f, 0.1f);
    drawBrush(touch.at);
    return true;
}

void Painting::ended(const Touch&) { brush->run(sequence(wait(rest), showHow(80, 0.4f))); }

void Painting::drawBrush(Point finger) {
    Point from = std::exchange(brushLast, finger);
    brush->position = finger;
    rubOn(stencilTexture, from, finger, brushRadius, Blend::Over);
    int samples = int(from.distance(finger) / brushRadius + 1);
    for (int i = 1; i <= samples; i++)
        std::erase_if(checkPoints, [&](Point point) { return point.distance(from + (finger - from) * i / samples) <= brushRadius; });
    if (!checkPoints.empty()) return;
    add(Sprite::frame("3_{}_2.png", bed), plan.paintedAt, 1);
    stencilTexture->wipe();
    brush->remove();
    finish(0);
}

void Assembly::build() {
    for (int number = 1; auto& slot : plan.slots) {
        trayPieces.push_back(add(Sprite::frame("4_4_{}_{}.png", number, bed), slot.inTray));
        trayPieces.back()->run(pulseInTurn(number++));
        add(Sprite::frame("4_1_{}_{}.png", slot.picture, bed), slot.at, slot.z);
        slotSprites.push_back(add(Sprite::frame("4_2_{}_{}.png", slot.picture, bed), slot.at + Point(slot.aside, 0), slot.z));
    }
    for (auto& [skeleton, at] : plan.customers) {
        customers.push_back(add(packSkeleton(skeleton), at));
        customers.back()->play("1", true);
    }
}

bool Assembly::began(const Touch& touch) {
    if (!touchStart()) return false;
    auto piece = nearest(trayPieces, [&](auto& one) { return one->visible ? within(one->box(), touch.at) : INFINITY; });
    if (piece == trayPieces.end()) return false;
    playPack("snd_pickup.mp3");
    (*piece)->visible = false;
    heldSlot = piece - trayPieces.begin();
    heldPiece = add(Sprite::frame("4_3_{}_{}.png", plan.slots[heldSlot].picture, bed), touch.at, 3);
    return true;
}

void Assembly::moved(const Touch& touch) {
    if (!heldPiece) return;
    auto waitsHere = [&](int slot) { return slot >= 0 && slotSprites[slot]->visible && slotSprites[slot]->box().has(touch.at); };
    int twin = plan.slots[heldSlot].twin;
    if (waitsHere(heldSlot)) {
        playThemeEffect("ui_base_4.mp3");
        playPack("snd_{}1.mp3", plan.speaker);
        placePiece(heldSlot);
    } else if (waitsHere(twin)) {
        placePiece(twin);
    } else {
        heldPiece->position = touch.at;
    }
}

void Assembly::placePiece(int index) {
    auto& slot = plan.slots[index];
    slotSprites[index]->visible = false;
    add(Sprite::frame("4_3_{}_{}.png", slot.picture, bed), slot.at, slot.z + 1);
    std::exchange(heldPiece, nullptr)->remove();
    for (Skeleton* customer : customers) {
        customer->playAfresh("2", true, cheering);
        afterLoops(customer, cheering, 1, [=] { customer->playAfresh("1", true); });
    }
    if (++placed == int(plan.slots.size())) finish(0);
    else burstStars(this, slot.at, {100, 100});
}

void Assembly::ended(const Touch&) {
    if (!heldPiece) return;
    trayPieces[heldSlot]->visible = true;
    std::exchange(heldPiece, nullptr)->remove();
}
