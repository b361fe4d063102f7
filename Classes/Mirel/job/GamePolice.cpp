#include "Mirel/job/GamePolice.h"
#include "draw/Clip.h"
#include "task/Motions.h"

const InMenu<GamePolice> inMenu{Theme::Mirel, 2, 1};

namespace {
constexpr int thievesToCatch = 8, mostAppearances = 3;
constexpr Size popSize{110, 120};
constexpr float carSpeed = 300;
constexpr int flashing = 0, faceChange = 1, landing = 2;   // tags of actions

const struct Town {
    char letter;                                  // of its pictures
    int animatedZ;
    std::vector<Point> spawnPoints, still, animated;
} forest{'f', 0,
         {{219, H - 236}, {380, H - 203}, {544, H - 236}, {769, H - 106}, {671, H - 236}, {787, H - 229},
          {154, H - 454}, {317, H - 457}, {504, H - 347}, {524, H - 465}, {777, H - 449}},
         {{707, H - 195}, {264, H - 201}, {785, H - 448}, {524, H - 416}, {242, H - 419}},
         {{169, H - 238}, {616, H - 201}, {371, H - 450}, {242, H - 363}, {743, H - 173}, {856, H - 419}, {479, H - 462}}},
  snow{'s', 4,
       {{143, H - 233}, {271, H - 240}, {352, H - 117}, {556, H - 243}, {873, H - 250}, {178, H - 459},
        {362, H - 452}, {495, H - 457}, {616, H - 452}, {763, H - 439}, {878, H - 452}},
       {{717, H - 215}, {271, H - 202}, {823, H - 423}, {491, H - 418}, {179, H - 416}},
       {{782, H - 263}, {839, H - 447}, {411, H - 474}, {200, H - 214}, {547, H - 453}, {233, H - 416}}};

// The child's face on the car, by direction: it bobs between two heights, and leans back at speed.
constexpr struct { float x, belowTop[2], lean; } facePlaces[] = {{53, {5, 4}, 20}, {25, {8, 7}, 0}, {24, {2, 1}, 0}, {27, {6, 4}, -20}};

Action loop(const std::string& frames, const std::vector<int>& numbers, float seconds) {
    return flipBook(frames + "{}.png", numbers, seconds);
}
}

bool GamePolice::init() {
    if (!GameScene::init({.itemSlots = thievesToCatch, .sheets = {"data_item"}})) return false;
    isForestMap = dice(100) > 49;
    makeHeroFaces({0, 1, 2});
    return true;
}

void GamePolice::gameBegin() {
    initGame();
    makeBg();
    stage->every(2, [this](float) { thiefSchedule(); }, "holes");
    stage->every(0.1f, [this](float) { checkThief(); }, "catching");
    say("narr_01.mp3");
    auto drive = [this](Point to) { if (!isWaiting() && !isCarStopped && !isCarJumping) moveCar(to); };
    onFinger(stage, [=, this](const Touch& touch) {
        isPulled = carSprite->box().has(touch.at);
        drive(touch.at);
        return true;
    }, {}, [=, this](const Touch& touch) { if (isPulled && !touch.isTap()) drive(touch.at); });
}

void GamePolice::decorateEnding(Sprite* picture) {
    if (isForestMap) picture->showFile(pack("ed_2.jpg"));
}

void GamePolice::initGame() {
    appearanceCount = thiefCount = catchCount = 0;
    isCarStopped = isCarJumping = false;
    sirenId = effects::none;
    haltedAt.reset();
    thiefList.clear();
    isForestMap = !isForestMap;
    spawnPoints = (isForestMap ? forest : snow).spawnPoints;
    shuffle(spawnPoints);
}

void GamePolice::makeBg() {
    auto& town = isForestMap ? forest : snow;
    roads.setTile(isForestMap);
    stage->add(packSprite("{}bg.jpg", town.letter), middle());
    backLayer = stage->add(Layer::create(), {}, 1);
    frontLayer = stage->add(Layer::create(), {}, 3);
    for (int n = 1; Point at : town.still) layerAt(at)->add(Sprite::frame("{}1_{}.png", town.letter, n++), at);
    for (int n = 2; Point at : town.animated)
        layerAt(at)->add(Sprite::create(), at, town.animatedZ)->run(loop(fmt::format("{}{}_", town.letter, n++), {1, 2, 3, 4}, 0.25f));

    direction = Left;
    carSprite = stage->add(Sprite::frame("police1_1.png"), roads.centre(roads.tile(13, 6)), 2);
    animateCar();
    faceSprite = carSprite->add(Sprite::frame("face0"), {53, carSprite->size.height - 6});
    faceSprite->anchor = {0.5f, 0};
    faceSprite->scale = 0.25f;
    faceSprite->add(Sprite::frame("cap.png"), faceSprite->middle());
    bobFace(faceSprite->position - Point(0, 1), faceSprite->position);
}

// Who comes out of the ground

void GamePolice::thiefSchedule() {
    if (isWaiting()) return;
    for (int holes = 0; holes < 2 && dice(5) != 0; holes++) stage->after(dice(10) / 10.f, [this] { makeGround(); });
}

void GamePolice::makeGround() {
    if (appearanceCount == mostAppearances) return;
    appearanceCount++;
    auto next = [this] { std::ranges::rotate(spawnPoints, spawnPoints.begin() + 1); };
    while (carMeets({spawnPoints.front() - popSize.middle(), popSize})) next();   // whoever came up there would be caught by itself
    Point at = spawnPoints.front(), foot = at - Point(0, Sprite::frame("thief1.png")->size.height / 2);
    next();
    auto hole = layerAt(foot)->add(Sprite::create(), foot, 1);
    hole->run(loop("thief ground", {1, 2}, 0.2f));
    hole->after(1 + (dice(7) - 3) / 10.f, [=, this] { makeThief(hole, at); });
}

void GamePolice::makeThief(Node* hole, Point at) {
    if (isNarrationPending) return;
    if (dice(100) > 59) return makeRabbit(hole, at);
    hole->run(sequence(wait(0.5f), removeSelf()));
    if (thiefCount > 0) {                         // one at a time
        appearanceCount--;
        return;
    }
    thiefCount = 1;
    auto thief = Sprite::frame("thief1.png");
    thief->run(loop("thief", {1, 2, 3}, 0.2f));
    auto window = openWindow(Thief, thief, at);
    window->after(5.5f + dice(10) / 10.f, [=, this] {
        thiefCount--;
        say("snd_police4.mp3");
        removeThief(window);
    });
}

void GamePolice::makeRabbit(Node* hole, Point at) {
    hole->run(sequence(wait(3.5f), removeSelf()));
    auto window = openWindow(Rabbit, Sprite::frame("rabbit1.png"), at);
    window->after(3.5f, [=, this] { removeThief(window); });
}

// Somebody rises into sight, and can be caught once it is all out.
Node* GamePolice::openWindow(Who who, Ref<Sprite> picture, Point at) {
    auto window = layerAt(at)->add(Clip::create(ColorLayer::create(white, popSize)), at);
    window->size = popSize;
    window->anchor = {0.5f, 0.5f};
    window->tag = who;
    window->add(picture, popSize.middle() - Point(0, popSize.height))->run(moveBy(0.5f, {0, popSize.height}));
    window->after(0.5f, [=, this] {
        playPack("snd_police2.mp3");
        thiefList.push_back(window);
    });
    return window;
}

void GamePolice::removeThief(Node* window) {
    window->remove();
    std::erase_if(thiefList, [=](auto& one) { return one.get() == window; });
    appearanceCount--;
}

// Catching

bool GamePolice::carMeets(Rect window) const {
    Rect car = carSprite->box();
    return window.has({car.middle().x, car.y}) || window.has({car.middle().x, car.top() + 15});
}

void GamePolice::checkThief() {
    if (isWaiting()) return;
    auto met = std::ranges::find_if(thiefList, [&](auto& window) {
        return (window->tag == Thief || !isAfterThief) && carMeets(window->box());
    });
    if (met == thiefList.end()) return;
    Ref<Node> window = *met;
    bool isThief = window->tag == Thief;

    faceSprite->showFrame(isThief ? "face1" : "face2");
    faceSprite->rotation = 0;
    stage->stop(faceChange);
    stage->run(sequence(wait(2), [this] { faceSprite->showFrame("face0"); }), faceChange);

    auto caught = window->parent()->add(Sprite::frame(isThief ? "thief4.png" : "rabbit2.png"), window->position, window->z);
    caught->run(sequence(wait(isThief ? 1 : 2), removeSelf()));
    removeThief(window);
    haltCar();
    isThief ? catchThief() : catchRabbit();
}

void GamePolice::catchThief() {
    thiefCount--;
    playPack("snd_police5.mp3");
    isCarJumping = true;
    stage->stop(landing);                         // who is caught in mid-jump makes the car jump anew
    stage->run(sequence(wait(1), [this] { isCarJumping = false; }), landing);
    animateCar();
    carSprite->run(hops({{50, 0.5f}, {10, 0.2f}, {5, 0.1f}}));
    showCardInTurn(Frame::file(pack("card.png")), catchCount++);
    if (catchCount < thievesToCatch) return;
    isNarrationPending = true;
    stage->after(3, [this] { initEndingScene(); });
}

void GamePolice::catchRabbit() {
    afterCardVoice([this] { say("snd_police1.mp3"); });
    isCarStopped = true;
    faceSprite->stopActions();
    stage->after(2, [this] { resumeCar(); });
    carSprite->run(shake({3, 0}, 1 / 16.f, 8));
}

void GamePolice::resumeCar() {
    isCarStopped = false;
    haltCar();
    animateCar();
    bobFace(facePlace(0), facePlace(1));
}

// Driving

void GamePolice::moveCar(Point tap) {
    auto start = roads.tileUnder(carSprite->position), end = roads.getEndTile(tap);
    bool meansThief = false;
    for (auto& window : thiefList) {              // who touches somebody means the road at his feet
        if (!window->box().has(tap)) continue;
        end = roads.roadBy({window->position.x, window->box().y});
        meansThief = window->tag == Thief;
    }
    if (!end || start == end) return;
    isAfterThief = meansThief;
    carSprite->stopActions();
    haltedAt.reset();
    auto route = roads.route(start, end);
    if (route.empty()) return finishMove();
    if (sirenId == effects::none) sirenId = playEffect(pack("snd_police3.mp3"), true);

    std::vector<Action> drive;
    for (size_t i = 1; i < route.size(); i++) {
        auto from = route[i - 1], to = route[i];
        drive.push_back([=, this] {
            changeZOrder(from->row, to->row);
            carRotate(from, to);
        });
        drive.push_back(moveTo(roads.centre(from).distance(roads.centre(to)) / carSpeed, roads.centre(to)));
    }
    drive.push_back([this] { finishMove(); });
    carSprite->run(sequence(drive));
}

// On the top road and the middle one, the car passes behind what stands below them.
void GamePolice::changeZOrder(int rowFrom, int rowTo) {
    bool isOnTop = rowFrom == 10 && rowTo == 10, isInMiddle = rowFrom == 6 && rowTo == 6;
    backLayer->z = isOnTop ? 3 : 1;
    frontLayer->z = isInMiddle ? 3 : 1;
    carSprite->z = isOnTop || isInMiddle ? 2 : 3;
}

void GamePolice::carRotate(const Tile* from, const Tile* to) {
    if (isNarrationPending) return;
    direction = to->column == from->column ? (to->row < from->row ? Down : Up) : to->column < from->column ? Left : Right;
    animateCar();
    faceSprite->stopActions();
    faceSprite->position = facePlace(0);
    faceSprite->rotation = facePlaces[direction - 1].lean;
}

void GamePolice::finishMove() {
    stopSound(sirenId);
    animateCar();
    bobFace(faceSprite->position - Point(0, 1), faceSprite->position);
}

// A jump or a shake that is cut short must not leave the car beside the road.
void GamePolice::haltCar() {
    stopSound(sirenId);
    carSprite->stopActions();
    haltedAt = carSprite->position = haltedAt.value_or(carSprite->position);
}

void GamePolice::animateCar() {
    auto frames = fmt::format("police{}_", int(direction));
    carSprite->stop(flashing);
    carSprite->showFrame(frames + "1.png");
    carSprite->run(loop(frames, {1, 2}, 0.5f), flashing);
}

void GamePolice::bobFace(Point first, Point second) {
    faceSprite->stopActions();
    faceSprite->rotation = 0;
    faceSprite->run(sequence(place(first), wait(0.5f), place(second), wait(0.5f)).forever());
}

Point GamePolice::facePlace(int which) const {
    auto& seat = facePlaces[direction - 1];
    return {seat.x, carSprite->size.height - seat.belowTop[which]};
}
