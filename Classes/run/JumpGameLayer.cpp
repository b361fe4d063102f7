/*
 * Runs a long jump in which speed is a factor, _speedFactor, that taps raise and idleness lowers.
 * In each step update scrolls the land and then steps Box2D, which gives the truck its height and
 * tilt on the run-up. At the ramp closeUp holds everything back for a moment; then launch hands
 * the height over to a chain of actions, and endJump gives it back to the physics. Score, board
 * and fireworks follow. build must precede Carinformation, and that must precede open, as each
 * uses what the one before has made.
 */
#include "run/JumpGameLayer.h"
#include "run/FinishShow.h"
#include "run/RidingStickers.h"

namespace {
// Lengths are in points and speeds in points a second: at factor 1 the run-up takes 6650 / 250 =
// 26.6 seconds, at factor 4 a quarter of that.
constexpr float meter = 32, baseSpeed = 250, runUpLength = 6650, topSpeed = 4, slowMotion = 0.001f, zoomMin = 0.5f, landingY = 135;
enum Tag { Coasting = 111, Decay = 222, SpeedRamp = 654 };
enum Animation { Waits = 0, Drives = 1, Flies = 5, Cheers = 7 };          // after _aniBase; each band drives in its own way

constexpr int firstBand = 2;
// A band reaches from the limit before it up to its own: speed 2 lies in the second, which shows
// _speedEffect[1] and holds the close-up for 0.4 seconds.
constexpr struct { float below; int effect; float closeUpSeconds; } bands[] = {{1.5f, 0, 0.3f}, {2.25f, 1, 0.4f}, {3.25f, 3, 0.5f}, {4, 2, 0.6f}};

// Seconds, way and rise are for each unit of speed; `lower` is taken off the ramp's height.
constexpr struct { float seconds, way, rise, lower, ease; } arcs[] = {
    {0.95f, 80, 100, 0, 0.45f}, {0.45f, 100, 50, 100, 0.9f}, {0.25f, 125, 0, 200, 1}, {0.15f, 150, 0, 400, 1}};

constexpr struct { int place; float x, delay; int fastSpins, slowSpins; } rollers[] = {{1, 95, 0, 2, 2}, {10, 2, 0.1f, 4, 2}, {100, -95, 0.2f, 2, 4}};
const Size digitSize{59, 88};
}

// ---- the scene ----

void JumpGameLayer::build() {
    log("jumpLayer start");
    shapes.load(pack("source/5/1_a_0.plist"));
    shapes.load(pack("source/5/car_a.plist"));
    _scaleNode = add(Node::create());
    makeScenery();

    _groundNode = _scaleNode->add(Node::create(), {}, 1);
    starter = _groundNode->add(packSkeleton("json/5_d"), {6918, 412});
    starter->scale = 0.5f;
    starter->play("1", true, 1);
    for (int k = 0; k < 20; k++) {
        // The run-up fills the first segment, so the second begins at 7168 and the others follow
        // every 1024.
        auto segment = _groundNode->add(Node::create(), {k == 0 ? 0 : 6144 + 1024 * k, 0}, 1);
        makeGround(segment);
        // All nine hang on the second segment but reach far beyond it, from 750 to 5950.
        for (int n = 1; k == 1 && n <= 9; n++) segment->add(Sprite::frame("5_b_{}.png", n), {750 + 650 * (n - 1), 100});
    }
}

void JumpGameLayer::makeScenery() {
    auto row = [this](const char* file, int perPeriod, float y, float share, int z) {
        auto node = _scaleNode->add(Node::create(), {}, z);
        float width = 0;
        for (int i = -1; i < 2 * perPeriod; i++) {    // the close-up looks a little to the left of the screen
            auto piece = node->add(backdrop(file));
            width = piece->size.width;
            piece->position = {i * width, y};
        }
        // One period is what scroll may jump back by without being seen, so it has to be a whole
        // number of pictures.
        scenery.push_back({node, share, perPeriod * width});
    };
    row("source/5/4_5_back.jpg", 1, 0, 0.75f, 0);
    row("source/5/5_a_1.png", 2, 50, 1, 0);
    row("source/5/5_f.png", 2, 0, 1, 3);
}

void JumpGameLayer::makeGround(Node* segment) {
    // The first call makes the run-up, so the segments must be made from left to right.
    bool isRunUp = grounds.empty();
    for (int i = 0; i < (isRunUp ? 4 : 1); i++) segment->add(backdrop("source/5/5_c_1.png"), {1024 * i, 0}, 1);
    if (isRunUp) segment->add(backdrop("source/5/5_e_1.png"), {4096, 0}, 1);
    b2BodyDef still;
    still.position = {segment->position.x / meter, 0};
    shapes.addFixtures(grounds.emplace_back(_world->CreateBody(&still)), isRunUp ? "5_e_2" : "5_c_1", meter);
}

void JumpGameLayer::Carinformation(int stageNum, int carVariant, const std::map<int, Point>& stickers) {
    _stageNum = stageNum;
    // Eight animations for each variant: variant 1 starts at 9, and its Drives is "10".
    _aniBase = carVariant * 8 + 1;
    _car = _scaleNode->add(packSkeleton("json/5_{}", char('g' + stageNum)), {167, 168}, 5);
    perform(Waits, 0);
    for (int n = 1; auto& effect : _speedEffect) {
        effect = _car->add(packSkeleton("json/5_i_{}", n++), {-30, 38.5f});
        effect->visible = false;
        // All four play from the start, hidden, and showBand merely switches which one is seen.
        effect->play("1", true, 1);
    }
    stickOn(_car, stickers, {.bone = stageNum == 0 ? "5_g_6" : "5_h_6_1", .origin = {512, 301}, .spread = 0.247f, .size = 0.247f, .turns = true});

    b2BodyDef moving;
    moving.type = b2_dynamicBody;
    moving.position = {_car->position.x / meter, _car->position.y / meter};
    // Box2D would put a resting body to sleep, and the truck rests for four seconds before it sets
    // off.
    moving.allowSleep = false;
    shapes.addFixtures(carBody = _world->CreateBody(&moving), "5_g_full", meter);
    // Steps begin before open, at speed 0, so the truck settles on the ground while it waits.
    everyStep([this](float dt) { update(dt); });

    add(Sprite::frame("5_k_1.png"), {W / 2, H - 100}, 10);
    add(Sprite::frame("5_k_2.png"), {W / 2 + 195, H - 75}, 10);
    _progressMarker = add(Sprite::frame("5_k_{}.png", stageNum + 3), {W / 2, H - 100}, 10);
}

void JumpGameLayer::perform(int animation, int track) { _car->playAfresh(std::to_string(_aniBase + animation), true, track); }

// ---- the run-up ----

void JumpGameLayer::open() {
    log("start");
    stopAllSound();
    playBackground(pack("game_back_2.mp3"));
    after(4, [this] {
        touchOn = true;
        // _speedBand starts at 1, below the first band, so this call counts as a change and is not
        // skipped.
        showBand(firstBand);
        playThemeEffect("rungame/snd_move.mp3");
        _speedFactor = 1;
    });
}

bool JumpGameLayer::began(const Touch& touch) {
    sparkleAfter(0.15f, this, toLocal(touch.at), {50, 50}, BlingBling::Coloured, 1.5f, 999);
    if (_tookOff) return true;
    auto decay = [this] { if (_targetSpeed > 1) speedUp(_targetSpeed = std::max(_targetSpeed - 0.02f, 1.0f), false); };
    stop(Decay);
    stop(Coasting);
    // A tap cancels both the waiting and the loss of speed. After a second without taps the target
    // falls by 0.02 every 0.05 seconds, so from 2 to 1 takes 2.5 seconds.
    run(sequence(wait(1), [=, this] { run(sequence(decay, wait(0.05f)).forever(), Decay); }), Coasting);
    speedUp(_targetSpeed = std::min(_targetSpeed + 0.1f, topSpeed), true);
    return true;
}

// By a hundredth in every step.
void JumpGameLayer::speedUp(float target, bool up) {
    _speedFactor = up ? std::min(_speedFactor + 0.01f, target) : std::max(_speedFactor - 0.01f, target);
    // min and max return `target` itself at the end, so the comparison is exact and ends the
    // chain.
    if (_speedFactor == target) return;
    stop(SpeedRamp);
    run(sequence(wait(0.002f), [=, this] { speedUp(target, up); }), SpeedRamp);
    auto band = std::ranges::find_if(bands, [this](auto& one) { return _speedFactor < one.below; });
    // In the air the band stays as it is, or a driving animation would break into the flight.
    if (!_tookOff && band != std::end(bands)) showBand(firstBand + int(band - bands));
}

void JumpGameLayer::showBand(int band) {
    if (std::exchange(_speedBand, band) == band) return;
    perform(Drives + band - firstBand, band);
    for (int i = 0; i < 4; i++) _speedEffect[i]->visible = i == bands[band - firstBand].effect;
}

// ---- every step ----

void JumpGameLayer::update(float dt) {
    if (float way = -_groundNode->position.x; !_tookOff) {
        // The marker moves from 307 to 706; halfway up the run-up it stands at 506.5.
        if (way < runUpLength) _progressMarker->position.x = 307 + 399 * way / runUpLength;
        else if (closeUp()) return;
        else launch();
    }
    // The higher the truck flies, the more of the land is seen.
    constexpr float low = 480, high = 490 / zoomMin;
    // Scale is 1 at a height of 480 and 0.5 at 980, so 0.75 at 730. Outside that range it is left
    // alone.
    if (float y = _car->position.y; y >= low && y < high) _scaleNode->scale = std::lerp(1.0f, zoomMin, (y - low) / (high - low));
    float step = baseSpeed * dt * _speedFactor;
    scroll(step);
    stepWorld(dt, step);
}

void JumpGameLayer::scroll(float step) {
    _groundNode->position.x -= step;
    for (auto& [node, share, period] : scenery)
        if ((node->position.x -= share * step) < -period) node->position.x += period;
}

// The body drives forwards over the standing ground, and then both are set back: so it feels the ramp as it is drawn.
void JumpGameLayer::stepWorld(float dt, float step) {
    // Exactly the speed that covers `step` in dt. In a jump the action decides the height, so the
    // body gets no vertical speed of its own.
    carBody->SetLinearVelocity({step / meter / dt, _jumping ? 0 : carBody->GetLinearVelocity().y});
    if (_jumping) carBody->SetAngularVelocity(0);
    _world->Step(dt, 8, 3);
    for (auto ground : grounds) ground->SetTransform({ground->GetPosition().x - step / meter, 0}, 0);

    float angle = std::max(carBody->GetAngle(), -1.0f), y = _jumping ? _car->position.y / meter : carBody->GetPosition().y;
    // A body that has sunk below 0 is lifted to 9 metres, 288 points, and drops onto the road
    // again.
    if (y < 0) {
        log("down");
        y = 9;
    }
    if (_jumping) angle += (_noseUp ? 0.001f : -0.001f) * _speedFactor;
    carBody->SetTransform({_car->position.x / meter, y}, angle);
    _car->position.y = y * meter;
    // Box2D counts angles anticlockwise, the node clockwise.
    _car->rotation = -degrees(angle);
}

// ---- the jump ----

bool JumpGameLayer::closeUp() {
    if (engine().timeScale == slowMotion) {
        int k = _zoomInY++;
        if (k % 3 == 0) _car->run(scaleTo(0.25f * slowMotion, {1.0f, k % 6 == 3 ? 1.4f : 0.6f}));
        // Nine steps bring the view in, from 1 to 1.315; from the 28th on it draws back.
        if (k <= 8) _scaleNode->position.y -= 40, _zoomScale += 0.035f;
        if (k >= 27) _scaleNode->position.y += 40, _zoomScale -= 0.025f;
        _scaleNode->scale = _zoomScale;
    }
    if (!std::exchange(_takeoffStarted, true)) {
        playPack("sword.mp3");
        engine().timeScale = slowMotion;
        _scaleNode->position.x += 200;
        // The timer runs on the slowed clock, so its wait is scaled down as well; otherwise 0.3
        // seconds would last 300.
        after(bands[_speedBand - firstBand].closeUpSeconds * slowMotion, [] { engine().timeScale = 1; });
    }
    return engine().timeScale == slowMotion;
}

void JumpGameLayer::launch() {
    playPack("jump_{}.mp3", _stageNum + 1);
    playPack("snd_dravo_jump.mp3");
    playThemeEffect("snd_jump.mp3");
    _car->stopActions();
    _car->scale = _scaleNode->scale = 1;
    _scaleNode->position = {};
    for (auto& effect : _speedEffect) effect->visible = false;
    carBody->SetGravityScale(0);
    _tookOff = _jumping = _noseUp = true;
    // Holds the ground's place at takeoff for now; setEnableJumpCheck turns it into the distance.
    _distance = _groundNode->position.x;
    // Kept before the floor of 1.5 below, so a slow truck still flies properly but scores by its
    // true speed.
    _takeoffSpeed = _speedFactor;
    after(_speedFactor * 0.65f + 1.5f, [this] { _noseUp = false; });

    float speed = _speedFactor = std::max(_speedFactor, 1.5f);
    Point from = _car->position;
    std::vector<Action> flight;
    for (auto& arc : arcs) {
        if (!flight.empty()) flight.push_back([this] { playPack("snd_jump.mp3"); });
        // Each `way` counts from the takeoff, not from the last landing. At speed 2 the first arc
        // takes 1.9 seconds and lands 160 further right, the last one 300.
        flight.push_back(jumpTo(arc.seconds * speed, {from.x + arc.way * speed, landingY}, arc.rise * speed + from.y - arc.lower).easeInOut(arc.ease));
    }
    flight.push_back([this] { endJump(); });
    _car->run(sequence(flight));
    perform(Flies, 6);
    starter->playAfresh("2", false, 2);
}

void JumpGameLayer::endJump() {
    log("end jump");
    _jumping = false;
    carBody->SetGravityScale(0.5f);
    perform(Drives, 2);
    after(0.75f, [this] { setEnableJumpCheck(); });
}

// ---- how far it was ----

void JumpGameLayer::setEnableJumpCheck() {
    // The land has to stand still before its place is read.
    stopEveryStep();
    _distance -= _groundNode->position.x;
    // Takeoff at 3, a distance of 2720 and a final speed of 3 give 75 + 400 - 15 = 460.
    _scoreNum = int(_takeoffSpeed * 25 + int(_distance / 6.7917) - 15 * (topSpeed - _speedFactor));
    if (_scoreNum >= 870) _scoreNum = 900;
    log("distance ================================ {:f}", _distance);
    perform(Cheers, 5);
    setScore();
}

void JumpGameLayer::setScore() {
    playThemeEffect("intro_score_up.mp3");
    auto board = add(Sprite::frame("7_j_10.png"), {W / 2, 400}, 75);
    board->scale = 0.75f;
    board->opacity = 0;
    board->run(together(fadeIn(0.5f), sequence(scaleTo(0.25f, 1.2f), scaleTo(0.55f, 1)).sineIn()));

    for (auto& [place, x, delay, fastSpins, slowSpins] : rollers) {
        auto digits = Node::create();
        digits->size = {digitSize.width, 11 * digitSize.height};
        // Eleven digits, 0 to 9 and 0 again: the jump from the last back to the first cannot be
        // seen.
        for (int t = 0; t <= 10; t++) digits->add(Sprite::frame("7_j_{}.png", t % 10), digitSize.middle() + Point(0, t * digitSize.height));
        auto roller = board->add(ScrollView::create(digitSize, digits, ScrollView::Way::Vertical), board->middle() - digitSize.middle() + Point(x, 0));
        roller->enabled = roller->bounces = false;
        roller->scrollTo({});

        auto rollTo = [roller](int digit, float seconds) { return [=] { roller->scrollTo({0, -digit * digitSize.height}, seconds); }; };
        auto spin = [&](float seconds) { return sequence(rollTo(10, seconds), wait(seconds), rollTo(0, 0)); };
        // For 460 the units show 0, the tens 6 and the hundreds 4.
        int digit = _scoreNum / place % 10;
        auto rolling = sequence(wait(0.5f + delay), spin(0.4f).times(fastSpins), spin(0.7f).times(slowSpins), rollTo(digit, digit * 0.12f));
        // The hundreds start and stop last. rollTo does not wait for its own roll, which takes up
        // to 9 * 0.12 = 1.08 seconds, so 1.1 lets it finish.
        run(place == 100 ? sequence(rolling, wait(1.1f), [this] { setFirework(); }) : rolling);
    }
}

void JumpGameLayer::setFirework() {
    showFinish(*this, this, this);
    after(4.9f, [this] {
        // The world owns the bodies, so the pointers to them are dropped before it goes.
        grounds.clear();
        carBody = nullptr;
        _world.reset();
        finish(0);
    });
}
