#include "Bexa/play/GameCarBexa.h"
#include "task/Draws.h"
#include "task/Motions.h"
#include "task/Stars.h"

const InMenu<GameCarBexa> inMenu{Theme::Bexa, 2, 3};

namespace {
constexpr struct {
    char letter;
    Size size;
    Point chin;
} bodies[] = {{'c', {308, 150}, {140, 33}}, {'d', {316, 133}, {130, 27}}};
constexpr Point rest{219, H - 447}, lookout{501, H - 294};
constexpr float bodyScale = 0.8f, roadSpeed = 500, farSpeed = 180, highY = 380;
constexpr int cards = 10, copies = 4;
constexpr int travelling = 0, stunt = CarRide::jumping;   // an item's action, and the vehicle's
enum Face { Calm, Glad, Sad, Startled = 4 };

Action flicker(const std::string& first, const std::string& second, float seconds) {
    return animate(FrameAnimation::create({sheets::find(first), sheets::find(second)}, seconds)).forever();
}

Node* pictureOf(Node* item) { return item->child(0); }

void hopAway(Node* item) {
    item->stopActions();
    item->run(sequence(jumpBy(0.8f, {}, 200), removeSelf()));
    pictureOf(item)->run(fadeOut(0.6f));
}
}

bool GameCarBexa::init() {
    if (!BexaGame::init({.itemSlots = cards, .countDown = true})) return false;
    makeHeroFaces({Calm, Glad, Sad, Startled});
    return true;
}

void GameCarBexa::initGame() {
    cardsEarned = caught = missed = copiesSpawned = 0;
    isFever = isLetterNext = false;
    mishap = None;
    items.clear();
    vehicleNumbers = shuffledNumbers<decltype(vehicleNumbers)>(1, 6);
    letterPool = shuffledNumbers<std::deque<char>>('a', 26);
}

void GameCarBexa::makeBg() {
    auto endless = [this](const std::string& file) {
        auto layer = stage->add(Node::create());
        for (int i = 0; i < 3; i++) {
            auto picture = layer->add(backdrop(file));
            layer->size = picture->size;
            picture->position.x = i * picture->size.width;
        }
        return layer;
    };
    farLayer = endless("car_back_1.jpg");
    for (int i : {0, 1}) park(bystanders[i] = farLayer->add(Sprite::create(), lookout + Point(i * farLayer->size.width, 0)));
    roadLayer = endless("car_back_2.png");

    auto& body = bodies[variant];
    auto frame = [&](int n) { return fmt::format("car_{}_1_{}.png", body.letter, n); };
    vehicle = stage->add(Sprite::frame(frame(2)), rest, 1);
    vehicle->run(flicker(frame(2), frame(3), 0.2f));
    shadow = stage->add(Sprite::frame("car_c_1_1.png"), rest - Point(0, body.size.height / 2 * bodyScale));
    vehicle->scale = shadow->scale = bodyScale;
    ride = {vehicle, shadow, rest, bodyScale};
    heroFaceY.fill(body.chin.y);
    heroFace = vehicle->add(Sprite::create(), body.chin);
    heroFace->anchor = {0.5f, 0};
    heroFace->scale = {-0.4f, 0.4f};
    sitUp();

    touchEnabled = true;
    scrollFactor = 0.05f;
    after(1, [this] { startAnimation(1); });
    after(3.5f, [this] {
        spawnClock = 1.4f;
        stage->everyStep([this](float dt) { update(dt); });
    });
    narrateAfter(1, 1);
}

bool GameCarBexa::touchBegan(const Touch& touch) {
    if (!touchStart()) return false;
    showEffect(touch.at);
    if (!ride.isJumping && mishap == None) setJump();
    return false;
}

void GameCarBexa::update(float dt) {
    if (mishap != None) return;
    spawnClock += scrollFactor * dt;
    if (isFever && (feverClock += dt) > 5) setFever(false);
    if (spawnClock >= 1.5f * hurry()) {
        spawnClock = 0;
        makeItem();
    }
    testItems();
}

// The town goes by

// Gathers speed, a twentieth of the full pace at a time. The last twentieth comes when a layer next wraps.
void GameCarBexa::startAnimation(int twentieths) {
    if (twentieths == 20 || cardsEarned == cards) return;
    if (twentieths == 1) playPack("snd_move.mp3");
    scroll(twentieths / 20.0f);
    for (auto& item : items) aim(item, scrollFactor);
    after(0.1f, [=, this] { startAnimation(twentieths + 1); });
}

void GameCarBexa::scroll(float pace) {
    for (auto& layer : {farLayer, roadLayer}) scrollLayer(layer, pace);
}

void GameCarBexa::scrollLayer(Node* layer, float pace) {
    scrollFactor = pace;
    bool isFar = layer == farLayer.get();
    float width = layer->size.width, way = layer->position.x + width;
    layer->stopActions();
    layer->run(sequence(moveBy(way / ((isFar ? farSpeed : roadSpeed) * pace) * hurry(), {-way, 0}), [=, this] {
        layer->position.x = 0;
        if (isFar) {
            vehicleNumbers.push_back(bystanders[0]->tag);
            park(bystanders[0]);
            swapBystanders();
        }
        scrollLayer(layer, 1);
    }));
}

void GameCarBexa::halt() {
    scrollFactor = 0;
    for (auto& layer : {farLayer, roadLayer}) layer->stopActions();
    for (auto& item : items) item->stopActions();
}

void GameCarBexa::park(Sprite* bystander) {
    int number = bystander->tag = vehicleNumbers.front();
    vehicleNumbers.pop_front();
    bystander->stopActions();
    bystander->run(flicker(fmt::format("car_a_{}_1.png", number), fmt::format("car_a_{}_2.png", number), 0.5f));
}

// When the far layer leaps by a picture's width, the one in sight stays where it is seen.
void GameCarBexa::swapBystanders() {
    std::swap(bystanders[0]->position, bystanders[1]->position);
    std::swap(bystanders[0], bystanders[1]);
}

// What comes along the road

void GameCarBexa::makeItem() {
    if (dice(100) < 50 || isLetterNext) {
        isLetterNext = false;
        if (copiesSpawned == copies) {
            letterPool.pop_front();
            copiesSpawned = 0;
        }
        if (letterPool.empty()) return;
        copiesSpawned++;
        addItem(Letter, Sprite::frame("{}.png", letterPool.front()), {letterPool.front()}, coin() ? rest.y : highY);
    } else if (dice(100) > 69) {
        addItem(Oil, Sprite::frame("car_e_1_1.png"), "", coin() ? 180 : highY);
    } else {
        isLetterNext = true;
        int lot = dice(3);
        if (lot == 0) {
            auto banana = addItem(Obstacle, Sprite::frame("car_e_2_1.png"), "banana", 150);
            auto shade = banana->add(Sprite::frame("car_e_3_1.png"), {0, -pictureOf(banana)->size.height / 2}, -1);
            shade->name = "shadow";
            shade->scale = 0.7f;
            return;
        }
        auto figure = packSkeleton(lot == 1 ? "e_4" : "e_3");
        figure->scale = 0.8f;
        figure->play("1", true);
        addItem(Obstacle, figure, lot == 1 ? "bomb" : "box", lot == 1 ? 160 : 140);
    }
}

Node* GameCarBexa::addItem(Kind kind, Ref<Node> picture, const std::string& name, float y) {
    auto item = stage->add(Node::create(), {W + 100, y});
    item->tag = kind;
    item->add(picture)->tag = 0;
    picture->name = name;
    items.push_back(item);
    aim(item, 1);
    return item;
}

void GameCarBexa::aim(Node* item, float pace) {
    item->stop(travelling);
    float seconds = (item->position.x + 100) / (roadSpeed * pace) * hurry();
    item->run(sequence(moveTo(seconds, {-100, item->position.y}), [=, this] { endItemAnimation(item); }), travelling);
}

void GameCarBexa::testItems() {
    Size size = bodies[variant].size * bodyScale;
    Rect body{vehicle->position - size.middle() + Point(30, 0), Size(size.width - 60, size.height - 30)};
    for (Node* item : items) {
        Point at = item->position;
        if (isFever && item->tag == Letter && at.x < vehicle->position.x + 400) {
            unlist(item);
            item->stopActions();
            float seconds = at.distance(vehicle->position) / roadSpeed * hurry() * 0.5f;
            item->run(sequence(moveTo(seconds, vehicle->position), [=, this] { itemCheck(item); }));
            return;
        }
        if (body.has(at)) return itemCheck(item);
        if (item->tag != Obstacle) continue;
        if (auto picture = pictureOf(item); picture->name != "bomb" && body.has(at - Point(picture->box().width / 2, 0))) itemCheck(item);
        return;
    }
}

void GameCarBexa::itemCheck(Node* item) {
    unlist(item);
    auto& name = pictureOf(item)->name;
    if (item->tag == Letter) {
        hopAway(item);
        playThemeEffect("game_base_2.mp3");
        countLetter(name[0], true);
    } else if (item->tag == Oil) {
        if (isFever) return;
        playPack("snd_oil_{}.mp3", variant + 1);
        hopAway(item);
        setFever(true);
    } else if (isFever) {
        knockAway(item);
    } else if (name == "banana") {
        setSlide();
        for (auto& picture : item->children()) picture->run(fadeOut(0.2f));
        item->run(sequence(wait(0.3f), removeSelf()));
    } else if (name == "bomb") {
        setBomb();
        burst(item);
    } else if (ride.isComingDown && vehicle->position.y - vehicle->size.height / 2 * bodyScale > item->position.y - 20) {
        playPack("snd_box.mp3");
        burst(item);
    } else {
        setCrashBox(item);
    }
}

void GameCarBexa::endItemAnimation(Node* item) {
    if (item->tag == Letter) countLetter(pictureOf(item)->name[0], false);
    unlist(item);
    item->remove();
}

void GameCarBexa::unlist(Node* item) {
    std::erase_if(items, [=](auto& it) { return it.get() == item; });
}

void GameCarBexa::countLetter(char letter, bool isCaught) {
    (isCaught ? caught : missed)++;
    if (caught + missed < copies) return;
    bool isWon = caught == copies;
    caught = missed = 0;
    if (!isWon) return letterPool.push_back(letter);

    showHeroFace(Glad);
    auto card = fmt::format("card_{}.png", letter);
    log("card === {}", card);
    showGetItemPopup(sheets::find(card), letter - 'a');
    if (++cardsEarned == cards) finishGame();
    else after(1, [this] { restoreFace(); });
}

void GameCarBexa::knockAway(Node* item) {
    playPack("game_car_6.mp3");
    if (Ref<Node> shade = item->child("shadow")) {   // it stays on the road
        shade->remove();
        stage->add(shade, item->position + shade->position, 0);
        shade->run(sequence(together(moveTo(0.5f, {1500, shade->position.y}), scaleBy(0.5f, shade->scale.x * 0.5f)), removeSelf()));
    }
    item->stopActions();
    item->run(sequence(knockedAway(), removeSelf()));
}

void GameCarBexa::burst(Node* item) {
    auto figure = item->child<Skeleton>(0);
    figure->playAfresh("2", false, 1);
    afterLoops(figure, 1, 1, [=] { item->run(sequence(wait(0.1f), removeSelf())); });
}

// The vehicle and its passenger

void GameCarBexa::setJump() {
    playPack("game_car_1.mp3");
    ride.jump();
}

void GameCarBexa::setFever(bool on) {
    isFever = on;
    feverClock = 0;
    scroll(1);
    for (auto& item : items) aim(item, 1);
    showHeroFace(on ? Glad : Calm);
    if (!on) return;

    playPack("game_car_5.mp3");
    whirlStars(vehicle, 2);
}

void GameCarBexa::suffer(Mishap what) {
    mishap = what;
    playPack("snd_crash_{}.mp3", variant + 1);
    halt();
    ride.fallBack();
}

void GameCarBexa::setSlide() {
    suffer(Sliding);
    startAnimation(6);
    playPack("game_car_4.mp3");
    slump(Startled);
    vehicle->run(sequence(tremble({20, 0}, 0.2f, 4), [this] {
        mishap = None;
        scroll(1);
        sitUp();
    }), stunt);
}

void GameCarBexa::setBomb() {
    suffer(Bombed);
    playPack("game_car_7.mp3");
    playPack("game_car_8.mp3");
    auto somersault = together(jumpTo(0.5f, rest, 400), rotateBy(0.5f, -1080)).easeOut(1.2f);
    vehicle->run(sequence(somersault, hops({{50, 0.4f}, {30, 0.3f}, {20, 0.2f}, {10, 0.1f}}), [this] {
        mishap = None;
        startAnimation(1);
    }), stunt);
}

void GameCarBexa::setCrashBox(Node* box) {
    suffer(Crashed);
    box->stopActions();
    pictureOf(box)->run(fadeOut(0.5f));
    box->run(sequence(wait(0.5f), removeSelf()));
    crashAnimation(box, 0);
    slump(Sad);
    vehicle->run(sequence(tremble({0, 5}, 0.05f, 20), [this] {
        mishap = None;
        sitUp();
        startAnimation(1);
    }), stunt);
}

// The vehicle recoils, so the world goes backwards.
void GameCarBexa::crashAnimation(Ref<Node> box, int step) {
    float by = 13 - step;
    for (auto& item : items) item->position.x += by;
    box->position.x += by;
    if ((roadLayer->position.x += by) > 0) roadLayer->position.x -= roadLayer->size.width;
    if ((farLayer->position.x += by * farSpeed / roadSpeed) > 0) {
        farLayer->position.x -= farLayer->size.width;
        swapBystanders();
    }
    if (step < 7) after(0.016f, [=, this] { crashAnimation(box, step + 1); });
}

void GameCarBexa::slump(int face) {
    showHeroFace(face);
    heroFace->stopActions();
    heroFace->rotation = -10;
}

void GameCarBexa::sitUp() {
    restoreFace();
    heroFace->rotation = -3;
    heroFace->run(sequence(rotateBy(0, 6), wait(0.3f), rotateBy(0, -6), wait(0.3f)).forever());
}

// A last stretch, over the finishing line.
void GameCarBexa::finishGame() {
    playPack("snd_success.mp3");
    stage->stopEveryStep();
    halt();
    for (auto& item : std::exchange(items, {})) item->remove();

    constexpr float way = W + 300, seconds = way / 350;
    auto finale = stage->add(Sprite::create(), {way, H - 348});
    finale->run(flicker("car_b_1_1.png", "car_b_1_2.png", 0.5f));
    finale->run(moveBy(seconds, {-way, 0}));
    roadLayer->run(moveBy(seconds, {-way, 0}));
    farLayer->run(moveBy(seconds, {-126 * seconds, 0}));
    stage->add(packSkeleton("f_1"), {528, H - 313}, 999)->play("1", true);
    after(6, [this] { endGame(); });
}
