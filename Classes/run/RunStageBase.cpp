#include "run/RunStageBase.h"
#include "task/Draws.h"

namespace {
enum Tag { LandingCheck = 555, SpeedRamp = 654, Drift = 5555 };
constexpr float jumpTilt = 30;       // degrees, nose up
constexpr float farShare = 0.2f;     // of the land's speed
constexpr float tileWidth = 1024;
}

RunStageBase::RunStageBase(Land settings) : land(std::move(settings)), world(new b2World({0, -50})) {
    world->SetContactListener(this);
}

void RunStageBase::build() {
    seedRandom();

    b2BodyDef still;
    b2EdgeShape bottom;
    bottom.SetTwoSided({0, 0}, {visibleSize.width / meter, 0});
    edge = world->CreateBody(&still);
    edge->CreateFixture(&bottom, 0);
    for (auto& file : land.shapeFiles) shapes.load(pack(file));
    shuffle(land.groundLetters);

    worldNode = add(Node::create());
    worldNode->scale = land.zoomNormal;
}

RunStageBase::~RunStageBase() = default;

// ---- the scene ----

void RunStageBase::makeBackground(const std::string& low, const std::string& high, const std::string& far) {
    backNode = worldNode->add(Node::create());
    backNode->scale = 1 / land.zoomNormal;
    mountNode = backNode->add(Node::create(), {}, 1);
    auto twice = [this](Node* on, const std::string& file, float y) {
        Size size;
        for (int i : {0, 1}) {
            auto piece = on->add(backdrop(file));
            size = piece->size;
            piece->position = {i * size.width, y};
        }
        return size;
    };
    float height = twice(backNode, low, 0).height;
    if (!high.empty()) twice(backNode, high, height);
    mountNode->size = twice(mountNode, far, 0);
}

// So high and far that it is seen only when the view widens.
void RunStageBase::makeSun(const std::string& skeleton) {
    sun = worldNode->add(packSkeleton(skeleton), Point(900, 494) / land.zoomMin, 1);
    sun->scale = 1.8f;
    sun->play("1", true);
}

void RunStageBase::drift(Node* thing, float height, float toX, float seconds, int z) {
    worldNode->add(thing, Point(1200, height) / land.zoomMin, z);
    thing->run(sequence(moveTo(seconds + dice(101) * 0.01f, {toX, thing->position.y}), removeSelf()), Drift);
}

void RunStageBase::makeCloud(const std::string& name, int lowest, int z) {
    auto cloud = picture(name);
    cloud->scale = 0.7f + dice(61) * 0.01f;
    cloud->name = "cloud";
    drift(cloud, lowest + dice(80), -500, 10, z);
}

void RunStageBase::makeBird(const std::string& skeleton, int z) {
    auto bird = packSkeleton(skeleton);
    float size = 0.7f + dice(81) * 0.01f;
    bird->scale = {-size, size};
    bird->play("1", true);
    bird->name = "bird";
    drift(bird, 150 + dice(200), -150, 16, z);
}

void RunStageBase::hurrySky(float seconds) {
    for (auto name : {"cloud", "bird"})
        if (auto thing = worldNode->child(name); thing && thing->action(Drift)) thing->action(Drift)->setSeconds(seconds);
}

void RunStageBase::repeat(float seconds, std::function<void()> call) { worldNode->run(sequence(std::move(call), wait(seconds)).forever()); }

void RunStageBase::layFirstSegments() {
    groundNode = worldNode->add(Node::create(), {}, land.groundZ);
    for (int i : {0, 1}) makeGround(segments[i] = groundNode->add(Node::create(), {i * segmentWidth, 0}));
}

Sprite* RunStageBase::layTile(Node* segment, int place, const std::string& file, const std::string& shape) {
    auto tile = segment->add(backdrop(file), {place * tileWidth, 0});
    b2BodyDef still;
    still.position = {(groundNode->position.x + segment->position.x + tile->position.x) / meter, 0};
    shapes.addFixtures(grounds.emplace_back(world->CreateBody(&still)), shape, meter);
    return tile;
}

void RunStageBase::layTiles(Node* segment) {
    char letter = land.groundLetters[segmentCount % land.groundLetters.size()];
    for (int n = 1; n <= 3; n++) {
        auto named = [&](const std::string& format) { return fmt::format(fmt::runtime(format), letter, n); };
        layTile(segment, n - 1, named(land.tile), named(land.tileShape));
        if (!std::exchange(firstTile, false)) tileLaid(grounds.back()->GetPosition().x * meter, tileWidth, n);
    }
    segmentCount++;
}

Sprite* RunStageBase::layEnd(Node* segment) {
    segmentCount = EndLaid;
    layTile(segment, 1, land.endTile, land.endShape);
    return layTile(segment, 0, land.endTile, land.endShape);   // last, so that its goal may reach over the other
}

void RunStageBase::addVehicle(Skeleton* vehicle, const std::string& shape) {
    b2BodyDef moving;
    moving.type = b2_dynamicBody;
    moving.position = {vehicle->position.x / meter, vehicle->position.y / meter};
    moving.allowSleep = false;
    moving.enabled = vehicle->visible = vehicles.empty();
    vehicles.push_back({vehicle, world->CreateBody(&moving)});
    shapes.addFixtures(vehicles.back().body, shape, meter);
    if (vehicles.size() > 1) return;
    car = vehicle;
    driven = vehicles.back().body;
}

void RunStageBase::use(Skeleton* vehicle) {
    auto speed = driven->GetLinearVelocity();
    for (auto& [node, body] : vehicles) {
        body->SetEnabled(node->visible = node.get() == vehicle);
        if (node->visible) driven = body;
    }
    driven->SetLinearVelocity(speed);
}

void RunStageBase::dropToGround(Node* thing, Ball ball, std::function<void(float)> found) {
    b2BodyDef falling;
    falling.type = b2_dynamicBody;
    falling.position = {thing->position.x / meter, thing->position.y / meter};
    falling.gravityScale = 100;
    b2CircleShape circle;
    circle.m_radius = ball.radius;
    b2FixtureDef fixture;
    fixture.shape = &circle;
    fixture.density = ball.density;
    fixture.friction = ball.friction;
    fixture.filter.groupIndex = -1;          // neighbours overlap, and would climb on each other
    auto body = world->CreateBody(&falling);
    body->CreateFixture(&fixture);
    balls.push_back({thing, body});
    after(1, [=, this] {
        if (!world) return;
        found((body->GetPosition().y - ball.radius) * meter);
        std::erase_if(balls, [&](auto& one) { return one.body == body; });
        world->DestroyBody(body);
    });
}

std::vector<int> RunStageBase::dealItems() {
    auto kinds = shuffledNumbers(0, 3);
    for (int kind : shuffledNumbers(0, 3)) kinds.push_back(kind);
    return kinds;
}

Node* RunStageBase::layItem(Ref<Node> look, float lift, float later) {
    Ref<Node> item = worldNode->add(Node::create(), {1500 / land.zoomMin + dice(100) + later, 600}, land.groundZ);
    item->scale = 0.8f / land.zoomMin;
    item->add(look)->tag = 0;
    dropToGround(item, {.density = 10}, [item, lift](float ground) {
        auto figure = item->child<Skeleton>(0);
        if (!figure) return void(item->position.y = ground + 70 + dice(50));
        figure->play("1", true);
        figure->advance(0);
        item->position.y = ground + figure->box().height / 2 + lift;
    });
    return item;
}

// ---- every step ----

void RunStageBase::update(float dt) {
    float step = baseSpeed * dt * speedFactor;
    guardGravity(dt);
    zoom();
    scroll(step);
    travel(dt, step);
    stepWorld(dt, step);
    if (segmentDistance >= segmentWidth) swapSegments();
}

void RunStageBase::guardGravity(float dt) {
    floatTime = driven->GetGravityScale() < 0.1f ? floatTime + dt : 0;
    if (floatTime > 3) setGravity(1);
}

// The higher the car flies, the more of the land is seen.
void RunStageBase::zoom() {
    float low = 380 / land.zoomNormal, high = 480 / land.zoomMin, y = car->position.y;
    if (y < high) worldNode->scale = std::lerp(land.zoomNormal, land.zoomMin, std::max(0.0f, (y - low) / (high - low)));
}

void RunStageBase::scroll(float step) {
    groundNode->position.x -= step;
    if ((farDistance += farShare * step) > mountNode->size.width) farDistance -= mountNode->size.width;
    mountNode->position.x = -std::round(farDistance);   // on whole points it is drawn much quicker
    segmentDistance += step;
}

// Bodies drive forwards over the standing ground, and then all are set back: so they feel a slope as it is drawn.
void RunStageBase::stepWorld(float dt, float step) {
    for (auto body = world->GetBodyList(); body; body = body->GetNext())
        body->SetLinearVelocity({step / meter / dt, body->GetLinearVelocity().y});
    float before = driven->GetPosition().y;
    world->Step(dt, 8, 3);
    if (flight == Flight::Bomb) car->position.y += (driven->GetPosition().y - before) * meter;   // it tumbles down to the road
    std::erase_if(grounds, [&](b2Body* ground) {
        ground->SetTransform({ground->GetPosition().x - step / meter, 0}, 0);
        bool isGone = ground->GetPosition().x * meter <= -tileWidth;
        if (isGone) world->DestroyBody(ground);
        return isGone;
    });
    for (auto& [thing, ball] : balls) ball->SetTransform({thing->position.x / meter, ball->GetPosition().y}, 0);
    placeVehicles();
    worldStepped();
}

void RunStageBase::placeVehicles() {
    float tilt = degrees(driven->GetAngle());
    float y = nodeDrivesBody ? car->position.y : driven->GetPosition().y * meter;
    if (flight != Flight::Bomb) {
        tilt = std::clamp(tilt, -land.widestTilt, land.widestTilt);
        y = std::min(y, 480 / land.zoomMin);
    }
    if (flight == Flight::Tap || flight == Flight::Spring) {
        tilt = jumpTilt;
        driven->SetAngularVelocity(0);
    }
    if (nodeDrivesBody) driven->SetLinearVelocity({0, 0});
    if (y < 0) {
        log("down");
        y = 9 * meter;
    }
    if (flight != Flight::Bomb && !nodeDrivesBody) {
        car->position.y = y;
        car->rotation = -tilt;
    }
    for (auto& [node, body] : vehicles) {
        body->SetTransform({car->position.x / meter, y / meter}, radians(tilt));
        node->position = car->position;
        node->rotation = car->rotation;
    }
}

void RunStageBase::swapSegments() {
    segmentDistance -= segmentWidth;
    std::swap(segments[0], segments[1]);
    segments[1]->removeChildren();
    segments[1]->position.x = segments[0]->position.x + segmentWidth;
    makeGround(segments[1]);
    segmentSwapped();
}

void RunStageBase::speedUp(float target, bool up) {
    stop(SpeedRamp);
    speedFactor = up ? std::min(speedFactor + 0.1f, target) : std::max(speedFactor - 0.1f, target);
    if (speedFactor != target) run(sequence(wait(0.1f), [=, this] { speedUp(target, up); }), SpeedRamp);
}

// ---- in the air ----

bool RunStageBase::began(const Touch& touch) {
    if (segmentCount == Over || flight != Flight::None) return true;
    flight = Flight::Tap;
    leaveGround();
    car->run(sequence(moveBy(0.5f, {0, land.jumpHeight}), [this] { endJump(); }));
    run(sequence(wait(0.3f), [this] { setEnableJumpCheck(); }), LandingCheck);
    jumped(toLocal(touch.at));
    return true;
}

void RunStageBase::setGravity(float scale) {
    for (auto& vehicle : vehicles) vehicle.body->SetGravityScale(scale);
}

void RunStageBase::leaveGround() {
    setGravity(0);
    car->rotation = -jumpTilt;
    nodeDrivesBody = true;
    landingCheck = false;
}

void RunStageBase::endJump() {
    nodeDrivesBody = false;
    setGravity(1);
}

void RunStageBase::forgetJump() {
    stop(LandingCheck);
    landingCheck = false;
    if (flight == Flight::Tap) flight = Flight::None;
}

void RunStageBase::BeginContact(b2Contact* contact) {
    auto a = contact->GetFixtureA()->GetBody(), b = contact->GetFixtureB()->GetBody();
    if (!landingCheck || a == edge || b == edge || (a != driven && b != driven)) return;
    landingCheck = false;
    auto from = std::exchange(flight, Flight::None);
    if (from == Flight::Spring) landedFromSpring();
    if (from != Flight::Tap) return;
    car->stopActions();
    endJump();
}

void RunStageBase::throwByBomb(std::function<void(bool)> told) {
    car->stopActions();
    endJump();
    stop(SpeedRamp);
    speedFactor = 0;
    flight = Flight::Bomb;
    playThemeEffect("rungame/snd_bomb.mp3");
    playThemeEffect("rungame/snd_rotate.mp3");
    auto setOff = [this, told] {
        flight = Flight::None;
        playThemeEffect("rungame/snd_move.mp3");
        speedUp(1, true);
        told(true);
    };
    car->run(sequence(together(jumpBy(0.8f, {}, 250), rotateBy(0.8f, -1080)), jumpBy(0.2f, {}, 50), jumpBy(0.1f, {}, 20), [=, this] {
        flight = Flight::Stunned;
        told(false);
        after(0.5f, setOff);
    }));
}

// ---- the end ----

void RunStageBase::stopCourse() {
    segmentCount = Over;
    stopTimers();
    use(car);
    car->stopActions();
}

float RunStageBase::uprightHeight(Skeleton* vehicle) {
    auto tilt = std::exchange(vehicle->rotation, 0);
    vehicle->advance(0);
    float height = vehicle->box().height;
    vehicle->rotation = tilt;
    return height;
}

void RunStageBase::showAtEnd(Ref<Skeleton> figure, const std::string& cheers, Skeleton* insteadOf, float lift) {
    worldNode->add(figure, insteadOf->position + Point(0, lift), insteadOf->z);
    figure->scale = insteadOf->scale;
    figure->play(cheers, true);
    figure->advance(0);
    hearHops(figure);
    insteadOf->remove();
}

void RunStageBase::destroyWorld() {
    vehicles.clear();
    balls.clear();
    grounds.clear();
    edge = driven = nullptr;
    world.reset();
}
