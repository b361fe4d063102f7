#include "Mirel/habit/routine/WashFaceLayer.h"

namespace {
struct {
    Point character, face;
} constexpr places[HabitFormat::Friends] = {
    {{516, H - 300}, {520.5f, H - 249.5f}}, {{516, H - 307}, {529, H - 272}},    {{509, H - 311.5f}, {514, H - 218}},
    {{516, H - 299}, {490, H - 245}},       {{512, H - 205}, {512, H - 205}},    {{515, H - 307}, {520, H - 203.5f}},
    {{502, H - 307}, {500.5f, H - 216.5f}}, {{516, H - 299}, {516, H - 170}},
};

constexpr float faceReach = 260;             // for drops, to either side of the middle
constexpr WashArea head{{W / 2, H - 265}, 210, 165};   // as it is drawn, whoever's it is
constexpr int enoughLather = 30;
}

WashFaceLayer::WashFaceLayer(const std::string& folder, Form form)
    : BodyWash(folder, form, {.dropFrame = "3_1.png", .dropPower = 24, .dropsLandAt = 200, .dropsSpread = 450,
                              .wetFrom = W / 2 - faceReach, .wetTo = W / 2 + faceReach,
                              .moods = {.splashed = Splashed, .wet = Wet, .soapy = Soapy, .rinsed = Rinsed,
                                        .dripping = Dripping, .fresh = Fresh}}) {
    int who = isOwnGame() ? Fennic : morningFriend();
    add(packSprite("1_bg.jpg"), middle());
    character = add(packSkeleton(who == Fennic ? "habit_wash" : "2"), places[who].character);
    body = add(Lather::create({{"2_15.png", "2_16.png", "2_17.png"}, 200}), places[who].face);
    wetOverlay = body->add(Sprite::frame("2_18.png"));
    wetOverlay->opacity = 0;
    washed = {character, body};

    auto toolLayer = add(Layer::create(), {}, 1);
    hangShowerHead(toolLayer, "3_2.png", {0.79f, 0.72f}, {969, H - 65}, -120);
    toolLayer->add(Sprite::frame("4_1.png"), middle());
    towel = WashTool::lay(toolLayer, "4_2.png", "6.png", {178, H - 536});
    soap = WashTool::lay(toolLayer, "4_3.png", "5.png", {779, H - 545});
    shower.dropLayer = add(Layer::create());
    shower.nozzleDistance = {40, 65, 65};
    shower.nozzleAngle = {0, -50, 50};
}

void WashFaceLayer::open() {
    instruct(1);
    show(Asleep);
    callForWater(washed);
    if (isOwnGame()) after(2, [this] { if (wetness == 0) playEffectGetId(pack(voice("sleep")), true); });   // unless a quick child has woken him
    startPlay();
}

void WashFaceLayer::lather(Point finger) {
    if (!head.has(finger) && !isCollidedAsPositionWithOffset(finger, body->position - Point(0, 30), 210, 150)) return;
    if (startRubbing("snd_bubble.mp3")) show(Soaped);
    isLathered = body->latherFace(finger) >= enoughLather;
}

void WashFaceLayer::feelTowel(bool isFirstRub) {
    if (isFirstRub) show(Towelled);
}

void WashFaceLayer::putTowelBack() {
    towel.putBack();
    if (wetness < soaked) show(Damp);
}

std::string WashFaceLayer::voice(const char* cry) const { return fmt::format("snd_{}{}.mp3", isOwnGame() ? "fennic_" : "", cry); }
