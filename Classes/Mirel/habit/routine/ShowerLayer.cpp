#include "Mirel/habit/routine/ShowerLayer.h"

namespace {
constexpr Point standsAt{571, H - 326}, hanger{206, H - 245};
constexpr WashArea dress{standsAt + Point(29, -166), 90, 92}, onTheHanger{hanger, 20, 20};
constexpr Rect board{106, H - 344, 200, 220};        // behind the hanger: the dress may be let go all over it
constexpr WashArea headAndTummy[] = {{standsAt + Point(15, 0), 100, 90}, {standsAt + Point(31, -162), 68, 76}};   // either has room for all lather
constexpr WashArea mouthAndEyes[] = {{{622, H - 366}, 30, 30}, {{555, H - 315}, 45, 45}, {{676, H - 314}, 45, 45}};
constexpr int enoughLather = 23;
}

ShowerLayer::ShowerLayer(const std::string& folder)
    : BodyWash(folder, OwnGame, {.first = Undressing, .dropFrame = "1_2.png", .dropPower = 15, .dropsLandAt = 100, .dropsSpread = 350,
                                 .wetFrom = W / 2 - 550, .wetTo = W / 2 + 800,
                                 .moods = {.splashed = Tickled, .wet = Wet, .soapy = Soapy, .rinsed = Tickled,
                                           .dripping = Wet, .fresh = Fresh}}) {
    add(packSprite("bg.jpg"), middle());
    hint = add(Sprite::frame("1_a_9.png"), {330, 190});
    playAniamtion(hint, "Pulse");
    hint->rotation = 200;
    puddle = add(Sprite::frame("6_1.png"), {575, H - 550});
    character = add(packSkeleton("habit_shower"), standsAt);
    character->onComplete([this](const TrackTime& move) { if (move.animation == std::to_string(Tickled) && isDried) laugh(); });
    body = add(Lather::create({{"7_1.png", "7_2.png", "7_3.png"}, 215, 0.5f}), standsAt);
    dirt = body->add(Sprite::frame("5_13.png"));
    wetOverlay = body->add(Sprite::frame("6_2.png"));
    puddle->opacity = dirt->opacity = wetOverlay->opacity = 0;
    washed = {character, body};

    hangShowerHead(this, "1_1.png", {0.7f, 0.88f}, {862.2f, H - 37 + 55.1f}, -155);
    towel = WashTool::lay(this, "2_1.png", "2_2.png", {104, H - 467});
    soap = WashTool::lay(this, "3_1.png", "3_2.png", {248, H - 545});
    auto clothesPlace = add(Sprite::frame("9.png"), hanger);
    clothesPlace->color = {166, 166, 166};
    clothesPlace->opacity = 128;
    clothes = add(Sprite::frame("9.png"), hanger);
    clothes->visible = false;
    shower.dropLayer = add(Layer::create());
    shower.nozzleDistance = {85, 105, 105};
    shower.nozzleAngle = {0, -28, 28};
}

void ShowerLayer::open() {
    instruct(1);
    show(Dressed);
    startPlay();
}

void ShowerLayer::takeClothes(Point finger) {
    if (!dress.has(finger) && !hint->box().has(finger)) return;
    playPack("snd_clothes.mp3");
    clothesHeld = clothes->visible = true;
    dirt->opacity = 255;
    show(Undressed);
    pullClothes(finger);
}

// They straighten as they near the hanger.
void ShowerLayer::pullClothes(Point finger) {
    bool isThere = onTheHanger.has(finger);
    clothes->position = isThere ? hanger : finger;
    float way = clothes->position.distance(hanger);
    clothes->scale = 1 + 0.0015f * way;
    clothes->rotation = -0.05f * way;
    if (!isThere) return;
    clothesHeld = hint->visible = false;
    endStep();
}

void ShowerLayer::wet() {
    BodyWash::wet();
    puddle->opacity = int(wetness);
    dirt->opacity = inSight(soaked - wetness);
}

void ShowerLayer::lather(Point finger) {
    if (!isInAny(headAndTummy, finger)) return;
    if (startRubbing("snd_bubble.mp3")) show(Sponged);
    bool isCrowded = body->latherNear(finger, [] { return float(15 + dice(25)); });
    if (!isCrowded && !isInAny(mouthAndEyes, finger)) body->addLather(finger);
    isLathered = body->count() >= enoughLather;
}

void ShowerLayer::feelTowel(bool) {
    isDried.note();
    if (character->playing(0) != std::to_string(Tickled)) laugh();
}

void ShowerLayer::laugh() {
    character->playAfresh(std::to_string(Tickled));
    character->queue(std::to_string(Wet), true);
}

void ShowerLayer::touchBegan(const Touch& touch) {
    if (playStep == Undressing) takeClothes(touch.at);
    else BodyWash::touchBegan(touch);
}

void ShowerLayer::moved(const Touch& touch) {
    if (clothesHeld) pullClothes(touch.at);
    BodyWash::moved(touch);
}

void ShowerLayer::ended(const Touch& touch) {
    if (clothesHeld && !touch.isTap() && board.has(touch.at)) pullClothes(hanger);
    if (clothesHeld) {
        clothesHeld = clothes->visible = false;
        dirt->opacity = 0;
        show(Dressed);
    }
    BodyWash::ended(touch);
}
