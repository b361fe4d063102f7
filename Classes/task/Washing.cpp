#include "task/Washing.h"
#include "task/Motions.h"
#include "play/PlayLayer.h"

namespace {
constexpr int latherTag = 1;
constexpr float latherApart = 30;
constexpr float turnPerHit = 10, wornAway = 30;
constexpr std::pair<Point, float> mouthAndEyes[] = {{{513, H - 328}, 80}, {{411, H - 225}, 40}, {{614, H - 225}, 40}};

// A rotation runs clockwise from straight up, an angle the other way from the right.
float rotationToAngle(float rotation) { return 90 - rotation; }
Point towards(float angle, float length) { return Point(std::cos(radians(angle)), std::sin(radians(angle))) * length; }
}

Ref<WaterDropSprite> WaterDropSprite::createWithSpriteFrameName(const std::string& frame) {
    auto drop = make<WaterDropSprite>();
    drop->showFrame(frame);
    return drop;
}

int Lather::latherLayer(Point finger) {
    if (!hasLatherAt(finger)) addLather(finger);
    return count();
}

int Lather::latherFace(Point finger) {
    for (auto [at, reach] : mouthAndEyes)
        if (PlayLayer::isCollidedAsPositionWithOffset(finger, at, reach)) return count();
    return latherLayer(finger);
}

bool Lather::hasLatherAt(Point finger) const { return latherNear(finger, [] { return latherApart; }); }

Sprite* Lather::addLather(Point at) {
    auto lather = add(Sprite::frame(look.latherFrames[dice(3)]), at - position, 1);
    lather->opacity = look.latherOpacity;
    lather->scale = look.latherScale;
    lather->tag = latherTag;
    return lather;
}

Node* Lather::latherNear(Point at, const std::function<float()>& reach) const {
    for (auto& one : children())
        if (one->tag == latherTag && PlayLayer::isCollidedAsPositionWithOffset(one->position + position, at, reach())) return one;
    return nullptr;
}

int Lather::count() const { return int(std::ranges::count_if(kids, [](auto& one) { return one->tag == latherTag; })); }

int Lather::removeBubbleByWaterDrop(WaterDropSprite* drop, float reach) {
    if (auto hit = latherNear(drop->position, [reach] { return reach; })) {
        hit->rotation = hit->rotation + turnPerHit;
        hit->position.y -= 1;
        if (hit->rotation >= wornAway) hit->run(removeSelf());
        drop->run(removeSelf());
    }
    return count();
}

void callForWater(const std::vector<Ref<Node>>& washed, bool on) {
    for (auto& one : washed) {
        one->stopActions();
        one->scale = 1;
        if (on) one->run(pulse(1.05f, 0.5f));
    }
}

void Shower::startUsingShower(const Touch& touch) {
    showerOn = true;
    useShower(touch);
}

void Shower::useShower(const Touch& touch) {
    showerHead->rotation = PlayLayer::getAngleOffset(showerHead->position, touch.at) + aimTurn + showerAngleOffset;
}

void Shower::stopUsingShower() {
    showerOn = false;
    showerHead->rotation = showerRestRotation;
}

WaterDropSprite* Shower::createWaterDrops(const std::string& frameName, int landsAt, float power) {
    if (!showerOn) return nullptr;
    int i = std::exchange(nozzleIndex, (nozzleIndex + 1) % 3);
    float rotation = showerHead->rotation;
    auto nozzle = towards(rotationToAngle(rotation) + nozzleTurn + nozzleAngle[i], nozzleDistance[i]) + nozzleShift;
    auto drop = dropLayer->add(WaterDropSprite::createWithSpriteFrameName(frameName), showerHead->position + nozzle);
    drop->landsAt = landsAt;
    drop->force = towards(rotationToAngle(rotation + showerAngleOffset) + spread(), power);
    return drop;
}

void Shower::updateWaterDropBasicFunction(WaterDropSprite* drop) const {
    drop->force.y -= gravity;
    drop->rotation = PlayLayer::getAngleOffset(drop->position, drop->position + drop->force) - 180;
    drop->position += drop->force;
    if (drop->position.y < floor) drop->run(removeSelf());
}

std::vector<Ref<WaterDropSprite>> Shower::drops() const {
    std::vector<Ref<WaterDropSprite>> all;
    for (auto& child : dropLayer->children())
        if (auto drop = dynamic_cast<WaterDropSprite*>(child.get())) all.push_back(drop);
    return all;
}

WashTool WashTool::lay(Node* on, const std::string& atRest, const std::string& inHand, Point at) {
    WashTool tool{on->add(Sprite::frame(atRest), at), on->add(Sprite::frame(inHand), at)};
    tool.putBack();
    return tool;
}

void WashTool::take(Point finger) {
    atRest->visible = false;
    inHand->visible = true;
    inHand->position = finger;
}

void WashTool::putBack() {
    atRest->visible = true;
    inHand->visible = false;
    inHand->position = atRest->position;
}

void WashTool::putAway() {
    putBack();
    atRest->stopActions();
    atRest->scale = 1;
}
