#include "hub/FriendSprite.h"
#include "RSC.h"
#include "Sounds.h"
#include "common/Paint.h"
#include "draw/Particles.h"

namespace {
constexpr float walkSpeed = 50, climbSpeed = 30;
constexpr float gravity = 49;              // with the square of the time in the air
constexpr Point airDrag{10, 40};           // what each second takes from its speed
constexpr float bounce = -0.2f;
constexpr float whee = 20;                 // sideways speed of a real throw
constexpr float blend = 0.15f;             // seconds from one animation to the next
constexpr float shadowOnGround = 20, shadowGone = 357;   // heights of those who fly
constexpr float shadowWidth = 169;
constexpr int squashing = 1;               // the action's tag

// Where a walking state leads: -1, 0 or 1 on each axis
Point way(FriendSprite::State state) {
    if (state < FriendSprite::Left || state > FriendSprite::RightUp) return {};
    return {state % 2 ? -1 : 1, state < FriendSprite::LeftDown ? 0 : state < FriendSprite::LeftUp ? -1 : 1};
}

float towards0(float value, float by) { return value > 0 ? std::max(0.0f, value - by) : std::min(0.0f, value + by); }
}

FriendSprite::FriendSprite(const std::string& json, const std::string& atlas, const std::string& json2, const std::string& atlas2, float scale)
    : container(Node::create()), body(Skeleton::create(json, atlas, scale)) {
    container->add(body)->name = "left";
    if (!json2.empty()) {
        bodyRight = Skeleton::create(json2, atlas2, scale);
        container->add(bodyRight)->name = "right";
        bodyRight->visible = false;
    }
    for (auto one : bodies()) one->mixAll(blend);
}

void FriendSprite::stand(Node* shadows) {
    for (auto one : bodies()) one->advance(0);
    float width = body->box().width / shadowWidth;
    shadow = shadows->add(Sprite::file(commonImage("shadow.png")), {container->position.x, airborne ? shadowOnGround : container->position.y});
    shadowSize = width * 0.55f;
    if (bodyRight) {
        shadow->anchor = {0.5f, 0.2f};
        shadow->rotation = -3;
        shadowSize = {width * 0.8f, width * 0.4f};
    }
    castShadow();
}

bool FriendSprite::isAt(Point world, bool byPaint) const {
    return shown()->box().has(container->toLocal(world)) && (!byPaint || isPaintedAt(shown(), world));
}

void FriendSprite::remove() {
    effects::stop(soundId);
    if (shadow) shadow->remove();
    container->remove();
}

std::vector<Skeleton*> FriendSprite::bodies() const {
    if (bodyRight) return {body, bodyRight};
    return {body};
}

void FriendSprite::play(const std::string& animation, bool loop) {
    for (auto one : bodies()) {
        if (!one->isPlaying(0)) one->toSetupPose();
        one->play(animation, loop);
    }
}

void FriendSprite::say(const std::string& sound) {
    effects::stop(soundId);
    soundId = sound.empty() ? effects::none : playEffect(sound);
}

// Wandering

void FriendSprite::wander(float dt) {
    if (state == Falling) {
        fall(dt);
    } else {
        if (stateTimer <= 0) decide();
        walk(dt);
    }
    stateTimer -= dt;
}

void FriendSprite::wait() {
    if (way(state) == Point()) return;
    state = Stand;
    play("stand", true);
}

void FriendSprite::decide() {
    stateTimer = float(dice(10)) * 0.2f + 2;
    auto before = std::exchange(state, State(dice(Falling)));
    bool stood = before == Stand || before >= Falling;
    if (state == Stand) {
        if (before != Stand) play("stand", true);
        return;
    }
    if (stood) play("walk", true);
    head(state);
}

void FriendSprite::head(State to) {
    state = to;
    bool right = way(to).x > 0;
    bool turns = bodyRight ? bodyRight->visible != right : (body->scale.x < 0) != right;
    if (turns && !container->action(squashing)) stretch(-0.12f);
    if (bodyRight) {
        body->visible = !right;
        bodyRight->visible = right;
        shadow->rotation = right ? 3 : -3;
    } else {
        body->scale.x = right ? -1 : 1;
    }
}

void FriendSprite::walk(float dt) {
    auto to = way(state);
    if (to.x == 0) return;
    auto& at = container->position;
    float x = at.x + to.x * walkSpeed * dt;
    if (to.x < 0 ? x < minX : x > maxX) head(to.x < 0 ? Right : Left);
    else at.x = x;

    to = way(state);
    if (to.y != 0) {
        float y = at.y + to.y * climbSpeed * dt;
        if (to.y < 0 ? y < minY : y > maxY) state = State(state - int(to.y) * (LeftUp - LeftDown));
        else at.y = y;
    }
    castShadow();
}

void FriendSprite::fall(float dt) {
    auto& at = container->position;
    at.y += velocity.y - gravity * stateTimer * stateTimer;
    if (at.y <= groundY) {
        float impact = gravity * stateTimer * stateTimer;
        at.y = groundY;
        stretch(std::clamp(impact * 0.02f, 0.1f, 0.35f));
        if (impact > 5) raiseDust();
        state = Reacting;
        stateTimer = 0;
        velocity = {};
    }
    velocity.y = towards0(velocity.y, airDrag.y * dt);
    float x = at.x + velocity.x;
    at.x = std::clamp(x, float(minX), float(maxX));
    if (x >= maxX || x <= minX) velocity.x *= bounce;
    velocity.x = towards0(velocity.x, airDrag.x * dt);
    castShadow(false);
}

void FriendSprite::raiseDust() {
    auto dust = container->parent()->add(Particles::create(14), {container->position.x, groundY + 4}, container->z + 1);
    dust->emitterVary = {body->box().width * 0.3f, 0};
    dust->rate = Particles::allAtOnce;
    dust->life = {0.45f, 0.1f};
    dust->angle = {90, 85};
    dust->speed = {70, 40};
    dust->gravity = {0, -60};
    dust->startSize = {18, 8};
    dust->endSize = {34};
    dust->startLook = {{255, 250, 235, 150}};
    dust->endLook = {{255, 250, 235, 0}};
    dust->removeWhenDone = true;
    dust->free = false;
}

// In a hand

void FriendSprite::hold(Point world) {
    grip = container->toLocal(world);
    before = container->position;
    velocity = {};
    stretch(0.06f);
}

void FriendSprite::lift(Point to) {
    behind = container->position - to;
    play("reverse", true);
    stretch(-0.15f);
    say(liftSound);
}

void FriendSprite::carry(Point to, bool lifted) {
    container->position = to;
    castShadow(!lifted);
}

void FriendSprite::drop() {
    groundY = shadow->position.y;
    if (std::abs(velocity.x) > whee) playThemeEffect("ui_base_5.mp3");
    state = Falling;
    stateTimer = 0;
}

void FriendSprite::react(int number) {
    auto& at = container->position;
    at = {std::clamp(at.x, float(minX), float(maxX)), std::clamp(at.y, float(minY), float(maxY))};
    castShadow();
    shadow->opacity = 255;
    play(fmt::format("act_{}", number), false);
    state = Reacting;
    stateTimer = 10;
}

// A pendulum: the feet lag behind the hand, and sway until they rest.
void FriendSprite::swing(float dt, bool hangs) {
    constexpr float pull = 160, drag = 9, lag = 2.5f, widest = 40, rest = 0.8f;
    auto moved = container->position - std::exchange(before, container->position);
    if (hangs && moved == Point()) velocity = velocity * rest;   // a hand that waits throws no more
    float aim = hangs ? std::clamp(moved.x * lag, -widest, widest) : 0;
    turning += ((aim - angle) * pull - turning * drag) * dt;
    angle += turning * dt;
    behind = behind * rest;
    for (auto one : bodies()) {
        one->rotation = angle;
        one->position = {};
        one->position = behind + grip - one->toParent() * Point(grip.x * one->scale.x, grip.y);
    }
}

// High friends fade their shadow; one that is lifted leaves a smaller one below.
void FriendSprite::castShadow(bool followsFeet) {
    auto at = container->position;
    shadow->position.x = at.x;
    if (airborne) {
        shadow->opacity = int(255 * std::clamp((shadowGone - at.y) / (shadowGone - shadowOnGround), 0.0f, 1.0f));
        return;
    }
    if (followsFeet) shadow->position.y = at.y;
    float height = std::max(0.0f, at.y - shadow->position.y);
    shadow->scale = shadowSize;
    shadow->scale *= 1 - std::min(0.5f, height / 800);
}

void FriendSprite::stretch(float wider) {
    container->stop(squashing);
    container->run(sequence(scaleTo(0.05f, {1 + wider, 1 - wider}), scaleTo(0.5f, 1).elasticOut()), squashing);
}
