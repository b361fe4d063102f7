#include "Bexa/job/GameWrecker.h"
#include "common/Paint.h"
#include "task/Motions.h"

const InMenu<GameWrecker> inMenu{Theme::Bexa, 0, 5};

struct GameWrecker::Landscape {
    const char* name;
    Point start, sign;
    int garageColumn;                                 // and the one to its right
    int garageNumber;                                 // among the buildings
    std::vector<Spot> spots;
    std::vector<Point> buildings, ornaments;          // in the order of their pictures; ornaments move
};

namespace {
const GameWrecker::Landscape city{
    "city", {246, H - 540}, {246, H - 443}, 2, 3, {{2, 3}, {2, 6}, {6, 0}, {6, 3}, {6, 6}, {9, 0}, {9, 6}},
    {{244, H - 202}, {666, H - 199}, {249, H - 430}, {553, H - 426}, {810, H - 450}},
    {{179, H - 276}, {277, H - 259}, {472, H - 210}, {614, H - 266}, {854, H - 259}, {789, H - 445}, {846, H - 472}, {606, H - 468},
     {500, H - 467}, {331, H - 466}, {168, H - 477}},
};
const GameWrecker::Landscape river{
    "river", {790, H - 540}, {785, H - 443}, 11, 6, {{1, 0}, {1, 3}, {5, 6}, {11, 6}, {7, 3}, {5, 0}, {11, 3}},
    {{364, H - 209}, {781, H - 212}, {633, H - 209}, {192, H - 419}, {462, H - 410}, {785, H - 415}},
    {{231, H - 218}, {446, H - 207}, {726, H - 204}, {817, H - 226}, {728, H - 255}, {817, H - 343}, {871, H - 355}, {866, H - 467},
     {714, H - 477}, {500, H - 393}, {226, H - 431}, {164, H - 468}},
};
struct {
    float x, below, tilt;
} constexpr facePlaces[] = {{71, 7, 20}, {47, 9, 0}, {52, 6, 0}, {24, 7, -20}};   // by heading, from the truck's upper left corner

constexpr int kinds = 8, mostCars = 6, middleRow = 3, topRow = 6;
constexpr int bridgeNumber = 3;                       // among the river's buildings
constexpr float speed = 300;
constexpr int looping = 0;                            // the tag of the truck's own animation

Action flicker(const char* prefix, char letter, const std::vector<int>& frames, float seconds) {
    return flipBook(fmt::format("{}_{}_{{}}.png", prefix, letter), frames, seconds);
}

Ref<Sprite> brokenCar(int kind) {
    auto car = Sprite::frame("all_{}_1.png", char('f' + kind - 1));
    car->run(flicker("all", 'f' + kind - 1, {1, 2}, 0.3f));
    return car;
}
}

const GameWrecker::Landscape& GameWrecker::landscape() const { return isCity() ? city : river; }

void GameWrecker::initGame() {
    map = RoadMap(isCity());
    deliveredCount = 0;
    driveSoundId = effects::none;
    heading = West;
    moveReady = true;
    towed.reset();
    cars.clear();
    carSpots.clear();
    carKinds = {1, 2, 3, 4, 5, 6, 7, 8};
    shuffle(carKinds);
}

void GameWrecker::makeBg() {
    backLayer = stage->add(Layer::create(), {}, 1);
    frontLayer = stage->add(Layer::create(), {}, 3);
    makeTruck();
    makeLandscape();
    narrateAfter(1, 1);
    enableTouchAfter(2);
    stage->every(5, [this](float) { makeCar(); });
}

void GameWrecker::makeTruck() {
    truck = stage->add(Sprite::frame("all_a_1.png"), landscape().start, 10);
    makeHeroFaces({0, 1});
    heroFace = truck->add(Sprite::frame("face0"), {facePlaces[West].x, truck->size.height - facePlaces[West].below});
    heroFace->anchor = {0.5f, 0};
    heroFace->scale = 0.35f;
    heroFace->add(Sprite::frame("cap.png"), heroFace->middle());
    finishMove();
}

void GameWrecker::makeLandscape() {
    auto name = landscape().name;
    auto layerOf = [this](Point at) { return at.y > H / 2 ? backLayer : frontLayer; };
    stage->add(packSprite("{}_back.png", name), middle());
    bridge = nullptr;
    for (int number = 1; Point at : landscape().buildings) {
        auto building = Sprite::frame("{}_a_{}.png", name, number);
        if (number == landscape().garageNumber) garage = building;
        if (number++ == bridgeNumber && !isCity()) bridge = stage->add(building, at, 10);
        else layerOf(at)->add(building, at);
    }
    for (char letter = 'b'; Point at : landscape().ornaments) {
        auto frames = !isCity() && letter == 'f' ? std::vector{1, 2} : std::vector{1, 2, 3, 4};
        layerOf(at)->add(Sprite::create(), at)->run(flicker(name, letter++, frames, 0.25f));
    }
}

// ---- driving

bool GameWrecker::touchBegan(const Touch& touch) {
    isPulled = truck->box().has(touch.at);
    if (std::exchange(moveReady, false)) {
        moveCar(touch.at);
        after(0.2f, [this] { moveReady = true; });
    }
    return true;
}

// The truck can be pulled to where it shall go, too.
void GameWrecker::touchEnded(const Touch& touch) {
    if (std::exchange(isPulled, false) && touchEnabled && !truck->box().has(touch.at)) moveCar(touch.at);
}

void GameWrecker::moveCar(Point tap) {
    auto meant = std::ranges::find_if(cars, [=](auto& car) { return isPaintedAt(car.picture, tap); });
    if (meant != cars.end()) tap = meant->picture->position;   // its wheels and its call mean it, wherever they reach
    auto start = map.tileAt(truck->position), target = map.tileAt(tap);
    if (target && target->kind == PoliceTile::OffRoad)
        target = garage->covers(tap) ? map.tile(landscape().garageColumn, 0) : map.getEndTile(tap);   // its roof means its gate, too
    if (!start || !target || start == target) return;
    truck->stopActions();
    if (driveSoundId == effects::none) driveSoundId = playEffect(pack("snd_police3.mp3"), true);

    std::vector<Action> drive;
    auto route = map.route(start, target);
    for (size_t i = 1; i < route.size(); i++) {
        auto from = route[i - 1], to = route[i];
        drive.push_back([=, this] {
            changeZOrder(from->row, to->row);
            carRotate(from, to);
        });
        drive.push_back(moveTo(map.centre(from).distance(map.centre(to)) / speed, map.centre(to)));
    }
    drive.push_back([this] {
        checkRoad();                                  // the last step of a drive counts, too
        finishMove();
    });
    truck->run(sequence(drive));
    truck->everyStep([this](float) { checkRoad(); });
}

// Along a row, the truck passes behind the houses below it.
void GameWrecker::changeZOrder(int fromRow, int toRow) {
    auto along = [=](int row) { return fromRow == row && toRow == row; };
    backLayer->z = along(topRow) ? 3 : 1;
    frontLayer->z = along(middleRow) ? 3 : 1;
    truck->z = along(topRow) || along(middleRow) ? 2 : 3;
    if (bridge) bridge->z = 10;
}

void GameWrecker::carRotate(const PoliceTile* from, const PoliceTile* to) {
    heading = to->column < from->column ? West : to->column > from->column ? East : to->row < from->row ? South : North;
    animateTruck();
    heroFace->stopActions();
    heroFace->position = {facePlaces[heading].x, truck->size.height - facePlaces[heading].below};
    heroFace->rotation = facePlaces[heading].tilt;
    if (towed) hitch();
}

void GameWrecker::animateTruck() {
    truck->stop(looping);
    truck->run(flicker("all", 'a' + int(heading), {1, 2}, 0.5f), looping);
}

void GameWrecker::finishMove() {
    stopSound(driveSoundId);
    truck->stopEveryStep();
    animateTruck();
    Point seat = heroFace->position;
    heroFace->stopActions();
    heroFace->rotation = 0;
    heroFace->run(sequence(place(seat - Point{0, 1}), wait(0.5f), place(seat), wait(0.5f)).forever());
}

void GameWrecker::checkRoad() {
    auto here = map.tileAt(truck->position);
    if (bridge && here && here->row == middleRow && (here->column == 8 || here->column == 10)) bridge->z = backLayer->z;
    if (!towed) {
        auto met = std::ranges::find_if(cars, [this](auto& car) { return car.picture->visible && truck->box().has(car.picture->position); });
        if (met != cars.end()) pickUp(*met);
    } else if (here && here->row == 0 && (here->column == landscape().garageColumn || here->column == landscape().garageColumn + 1)) {
        deliver();
    }
}

// ---- broken cars

void GameWrecker::makeCar() {
    if (cars.size() >= mostCars || carKinds.empty()) return;
    if (carSpots.size() < 2) setCarPosition();
    int row = carSpots.front().row, kind = carKinds.front();
    Point at = map.centre(map.tile(carSpots.front().column, row));
    carSpots.pop_front();
    carKinds.pop_front();

    auto car = stage->add(brokenCar(kind), at, row ? 2 : 3);   // before what stands behind the road, as the truck is
    car->add(Sprite::frame("call.png"), car->middle() + Point{-62, 22})->run(pulse());
    car->visible = false;
    car->run(sequence(wait(0.2f), show(), wait(dice(30) * 0.1f + 5), fadeOut(0.5f), [=, this] {
        carKinds.push_back(kind);
        removeCar(kind);
    }));
    car->run(sequence(scaleTo(0.2f, 1.1f), scaleTo(0.2f, 1), wait(3)).forever());
    cars.push_back({car, kind});

    playPack("snd_bomb.mp3");
    auto puff = stage->add(Sprite::frame("all_n_1.png"), at, 10);
    puff->scale = 0;
    puff->run(sequence(scaleTo(0.2f, 1), wait(0.1f), scaleTo(0.1f, 0), removeSelf()));
}

void GameWrecker::setCarPosition() {
    auto left = std::exchange(carSpots, {landscape().spots.begin(), landscape().spots.end()});
    shuffle(carSpots);
    if (!left.empty() && left.front() == carSpots.front()) std::ranges::rotate(carSpots, carSpots.begin() + 1);
}

void GameWrecker::removeCar(int kind) {
    auto car = std::ranges::find(cars, kind, &Car::kind);
    car->picture->remove();
    cars.erase(car);
}

void GameWrecker::pickUp(Car car) {
    towed = Car{truck->add(brokenCar(car.kind), {}, -1), car.kind};
    hitch();
    sparkle(stage, car.picture->position, {50, 50}, BlingBling::Stars, 1, 100)->run(sequence(wait(5), removeSelf()));
    removeCar(car.kind);
    garageSign = stage->add(Sprite::frame("all_e.png"), landscape().sign, 10);
    garageSign->run(beckon());
}

void GameWrecker::hitch() {
    auto [width, height] = truck->size;
    Point behind[] = {{width, height / 2}, {width / 2, 0}, {width / 2, height}, {0, height / 2}};
    towed->picture->position = behind[heading];
    if (heading == West || heading == East) towed->picture->flippedX = heading == East;
}

void GameWrecker::deliver() {
    garageSign->remove();
    showGetItemPopup(sheets::find("{}.png", towed->kind), 0);
    towed->picture->remove();
    towed.reset();
    moveReady = touchEnabled = false;
    truck->stopActions();
    finishMove();
    truck->position = landscape().start;
    playPack("snd_success.mp3");
    truck->run(sequence(hops({{50, 0.5f}, {10, 0.2f}, {5, 0.1f}}), wait(0.2f), [this] { moveReady = touchEnabled = true; }));
    heroFace->showFrame("face1");
    if (++deliveredCount < kinds) after(0.8f, [this] { heroFace->showFrame("face0"); });
    else after(3, [this] {
        stopSound(driveSoundId);
        endGame();
    });
}
