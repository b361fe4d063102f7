#include "Bexa/job/GameCleanCar.h"
#include "common/Paint.h"
#include "task/Motions.h"

const InMenu<GameCleanCar> inMenu{Theme::Bexa, 0, 6};

namespace {
constexpr int streetWorks = 8, conveyorWorks = 6;   // seven pieces and the dirt; six pieces
constexpr float railEnd = 308, railFrameSeconds = 0.29f;
constexpr Point robotAt{912, H - 437};
const Rect dropArea{500, H - 500, 270, 330};
constexpr const char* robotColours[] = {"red", "blue", "yellow", "orange", "green", "pink"};

Ref<Sprite> litter(int kind) { return Sprite::frame("sweeper_1_b_{}.png", kind); }

std::vector<Point> litterSpots() {
    std::vector<Point> spots;
    for (float y : {60, 260})
        for (float x : {60.0f, 260.0f, W - 140, W - 340}) spots.push_back({x + dice(80), y + dice(80)});
    spots.push_back({W / 2 - 15 + dice(30), 60.0f + dice(80)});
    shuffle(spots);
    return spots;
}
}

void GameCleanCar::initGame() {
    StagedJob::initGame();
    lastRobot = -1;
}

void GameCleanCar::makeBg() {
    progressCount = 0;
    trash.clear();
    isStreet() ? makeStreet() : makeConveyor();
}

void GameCleanCar::winStage(std::string card) {
    if (isStreet()) sparkleAllOver(field, 1.5f, 999);
    after(isStreet() ? 2 : 3, [=, this] {
        showGetItemPopup(sheets::find(card), 0);
        if (stageIndex == 3) return void(after(3, [this] { endGame(); }));
        if (isStreet()) narrateAfter(5.5f, 2);
        nextField({.wait = 4, .lighten = 1.5f, .buildAfter = 0.5f});
    });
}

// ---- the street

void GameCleanCar::makeStreet() {
    carTrips = 0;
    makeDirt();
    shuffle(trashKinds);
    auto spots = litterSpots();
    for (int kind : trashKinds) trash.push_back(field->add(litter(kind), spots[trash.size()], 5));
    invite(trash);
    sweeper = field->add(packSkeleton("sweeper_1_a"), middle());
    sweep(false);
    litterer = field->add(packSkeleton("sweeper_1_{}", "cd"[half()]), {}, 3);
    litterer->visible = false;

    float lead = half() == 0 ? 1 : 5;
    narrateAfter(lead, 1);
    field->every(lead + 3, [this](float) { sendLitterer(); });
    auto follow = [this](Point at) { sweeper->position = {at.x, std::min(at.y + 50, 450.0f)}; };   // on the street
    listen({[=, this](Point at) {
                if (collect(at) && !isPaintedAt(sweeper, at)) return false;
                if (!touchEnabled || !sweeper->box().has(at)) return false;
                sweep(true);
                follow(at);
                return true;
            },
            [=, this](Point at, Point by) {
                if (by.x != 0) sweeper->scale.x = by.x > 0 ? -1 : 1;
                follow(at);
            },
            [this] { sweep(false); }});
    touchEnabled = true;
}

void GameCleanCar::makeDirt() {
    auto street = Sprite::frame("sweeper_1_back_{}_1.png", half() + 1), cover = Sprite::frame("sweeper_1_back_{}_2.png", half() + 1);
    float top = cover->size.height;
    std::vector<Row> rows;
    if (half() == 0) {
        for (float depth : {428.5f, 353.5f, 277.5f, 200.5f, 124.5f}) rows.push_back({top - depth, 89.5f, 7});
        for (float x : {89.5f, 929.5f}) rows.push_back({top - 50.5f, x, 1});
    } else {
        for (float depth : {435.5f, 363.5f, 291.5f, 219.5f, 147.5f, 75.5f}) rows.push_back({top - depth, 69.5f, 7});
        for (int i = 0; i < 5; i++) rows.push_back({rows[i].y, 1056.5f, 1});
    }
    auto points = checkPoints(rows, 140);
    dirt = host(field->add(SketchLayer2::create({.picture = street, .cover = cover, .position = street->middle(),
                                                 .coverPosition = Point(512, H - (half() == 0 ? 383 : 377)), .points = points,
                                                 .needed = int(points.size()), .swallows = false})),
                [this] { countStreet(); });
    dirt->setRenderClear(false);
    dirt->setBrushFramPath("sweeper_1_e.png");
    dirt->setBling(false);
}

void GameCleanCar::sweep(bool on) {
    dirt->setDrawEnable(on);
    wearFace(sweeper, "1/face0_0", on);
    sweeper->playAfresh(on ? "2" : "1", true);
    sweeper->z = on ? 6 : 4;                          // where it rests, it hides no litter
}

bool GameCleanCar::collect(Point finger) {
    auto found = std::ranges::find_if(trash, [&](auto& piece) { return piece != falling && piece->box().has(finger); });
    if (found == trash.end()) return false;
    auto piece = *found;
    trash.erase(found);
    Point from = piece->position, to = sweeper->position, high{(from.x + to.x) / 2, std::max(from.y, to.y) + 150};
    piece->stopActions();
    piece->run(sequence(bezierTo(0.3f, {high, high, to}), removeSelf()));
    sparkle(field, from, {80, 80});
    invite(trash);
    countStreet();
    return true;
}

void GameCleanCar::sendLitterer() {
    if (carTrips == 3 || trash.size() >= 6) return;
    carTrips++;
    auto honk = [this] { playPack("snd_car_move.mp3"); };
    honk();
    float side = coin() ? -1 : 1, y = 50 + dice(350), far = W / 2 + 300;   // 1: it comes from the right
    Point start{W / 2 + side * far, y}, stop{W / 2 - 200 + dice(400), y};
    float seconds = start.distance(stop) / far;
    litterer->position = start;
    litterer->scale.x = side;
    litterer->play("1", true);
    litterer->run(sequence(show(), moveTo(seconds, stop), wait(0.5f), honk, moveTo(2 - seconds, {W / 2 - side * far, y}), hide()));

    falling = trash.emplace_back(field->add(litter(trashKinds[dice(4)]), stop, 5));
    falling->visible = false;
    invite(trash);
    falling->run(sequence(wait(seconds + 0.5f), show(), [this] { playPack("snd_pop_trash.mp3"); }, jumpBy(0.5f, {side * 150, 0}, 70),
                          [this] { falling = nullptr; }));
}

void GameCleanCar::countStreet() {
    if (++progressCount != streetWorks) return;
    field->stopTimer();
    sweep(false);
    dirt->clearRender();
    touchEnabled = false;
    after(1, [this] { winStage(fmt::format("sweeper_{}.png", half() + 1)); });
}

// ---- the conveyor

void GameCleanCar::makeConveyor() {
    field->add(backdrop("sweeper_2_back.png"));
    rail = field->add(Sprite::frame("sweeper_2_g_2.png"), {0, 300});
    rail->anchor = {0, 0.5f};
    loader = addFigure("sweeper_2_e2", {134, H - 448});
    truck = addFigure("sweeper_2_d2", {564, H - 409}, 1);
    wearFace(truck, "face0_0", 0);
    for (auto one : {loader.get(), truck.get()}) one->onComplete([one](const TrackTime& t) { if (t.track == 2) one->play("1", true); });
    pushArrow = field->add(makeBar("sweeper_2_c_1.png"), {443, H - 166});
    makeTrashInRail();
    after(7, [this] { moveRail(); });

    listen({[this](Point at) {
                if (trash.empty() || !trash[0]->box().has(at)) return false;
                playEffect("sound/commonAll/common/snd_click.mp3");
                pushArrow->visible = false;
                trash[0]->stopActions();
                trash[0]->scale = 1.1f;
                trash[0]->position = at;
                isOverTruck = false;
                return true;
            },
            [this](Point at, Point) {
                trash[0]->position = at;
                if ((dropArea.has(at) || truck->box().has(at)) == isOverTruck) return;
                isOverTruck = !isOverTruck;
                if (isOverTruck) trash[0]->run(pulse());
                else trash[0]->stopActions();
            },
            [this] {
                trash[0]->stopActions();
                if (isOverTruck) dropInTruck();
                else trash[0]->run(sequence(together(moveTo(0.1f, dragStart), scaleTo(0.1f, 1)), pulseInTurn(0, 1.1f)));
            }});
}

void GameCleanCar::makeTrashInRail() {
    float right = 0;
    for (int i = 0; i < 3; i++) {
        auto piece = litter(trashKinds[i]);
        auto [width, height] = piece->size;
        piece->color = {170, 170, 195};                // it waits
        trash.push_back(field->add(piece, {right - width / 2, rail->position.y + rail->size.height / 2 + height / 2 - 10}, 3 - i));
        right -= width;
    }
}

void GameCleanCar::moveRail() {
    touchEnabled = false;
    float way = railEnd - trash[0]->position.x;
    int loops = int(way / 154 * 100) / 58;
    float seconds = loops * 2 * railFrameSeconds;
    rail->run(animate(FrameAnimation::numbered("sweeper_2_g_{}.png", {1, 2}, railFrameSeconds, loops)));
    for (auto& piece : trash) piece->run(moveBy(seconds, {way, 0}));
    after(seconds, [this, sound = playPack("snd_trash_move.mp3")] {
        arrowAnimation();
        effects::stop(sound);
        rail->stopActions();
        dragStart = {railEnd, trash[0]->position.y};
        trash[0]->color = white;                       // only this one may be taken
        trash[0]->run(pulseInTurn(0, 1.1f));
        touchEnabled = true;
    });
}

void GameCleanCar::arrowAnimation() {
    if (progressCount % 3 != 0) return;
    pushArrow->stopActions();
    pushArrow->percent = 0;
    pushArrow->visible = true;
    pushArrow->run(fillHint());
}

void GameCleanCar::dropInTruck() {
    touchEnabled = false;
    auto piece = trash[0];
    trash.erase(trash.begin());
    playPack("snd_down.mp3");
    piece->z = 0;
    piece->scale = 1;
    piece->position = {620, H - 120};
    piece->run(sequence(moveBy(0.5f, {0, -200}), [this] { pushed(); }, removeSelf()));
}

void GameCleanCar::pushed() {
    playPack("snd_push_trash.mp3");
    loader->playAfresh("2", false, 2);
    truck->playAfresh("2", false, 2);
    if (++progressCount < conveyorWorks) {
        if (trash.empty()) makeTrashInRail();
        return moveRail();
    }
    after(1, [this] {
        playPack("snd_trash_success.mp3");
        loader->playAfresh("2", true);
        truck->playAfresh("3", false, 3);
        afterLoops(truck, 3, 1, [this] { revealRobot(); });
    });
}

void GameCleanCar::revealRobot() {
    playPack("snd_bomb.mp3");
    auto flash = field->add(Sprite::frame("sweeper_2_fl.png"), robotAt, 10);
    flash->scale = 0;
    flash->run(sequence(scaleTo(0.2f, 5), wait(0.1f), scaleTo(0.1f, 0), removeSelf()));

    for (int before = lastRobot; lastRobot == before;) lastRobot = dice(6);
    std::string colour = robotColours[lastRobot];
    auto robot = field->add(packSkeleton("sweeper_2_a"), robotAt, 1);
    robot->visible = false;
    robot->run(sequence(wait(0.4f), show()));
    robot->play(colour + "1", true);
    robot->onComplete([=, this](const TrackTime& t) {   // each dance is on the next track, and the first three are heard
        if (t.track <= 3) playPack("snd_robot.mp3");
        robot->playAfresh(colour + "2", false, std::max(2, t.track + 1));
        if (t.track == 0) winStage(fmt::format("robot_{}.png", lastRobot + 1));
    });
}
