#include "Bexa/job/GameBus.h"
#include "common/Paint.h"
#include "task/Motions.h"
#include "task/StageChange.h"

const InMenu<GameBus> inMenu{Theme::Bexa, 0, 0};

namespace {
constexpr int friends = 6;

// The two drivers sit in cabs of their own.
struct Cab {
    const char* voice;
    const char* picture;
    struct {
        const char* bones;
        Point at;
    } toys[3];                     // radio, TV, turn signal
    Point stick;
    const char* wheel;             // the rim ends in _1, the horn in _2 and _3
    const char* inside;
    const char* backSeats;
    const char* frontSeats;
};
const Cab cabs[] = {
    {"bexa", "bus_1_j.png", {{"bus_1_o", {876, H - 522}}, {"bus_1_n", {723, H - 460}}, {"bus_1_l", {221, H - 479}}}, {355, H - 558}, "bus_1_k",
     "bus_2_back1.png", "bus_2_h_1.png", "bus_2_g_1.png"},
    {"valo", "bus_1_p.png", {{"bus_1_t", {194, H - 470}}, {"bus_1_v", {839, H - 506}}, {"bus_1_r", {513, H - 511}}}, {692, H - 558}, "bus_1_q",
     "bus_2_back2.png", "bus_2_g_2.png", "bus_2_h_2.png"},
};
constexpr const char* toyIdle[] = {"2", "1", "1"};

struct Seat {
    Point at;
    int z;
};
constexpr Seat allSeats[] = {{{351, H - 181}, 0}, {{661, H - 181}, 0}, {{257, H - 317}, 2}, {{755, H - 317}, 2}, {{171, H - 462}, 5}, {{834, H - 462}, 4}};

constexpr float slow = 0.7f;       // the pace while the stick is down
constexpr float braking = 0.5f;    // the slowest before the bus stands
constexpr float reach = 100;       // around a friend or an animal
constexpr float wheelLimit = 40;
constexpr int sceneryLoop = 1;     // its action's tag
}

bool GameBus::init() {
    driver = dice(2);
    firstScenery = coin();
    return GameScene::init({.itemSlots = friends});
}

// Each play has the other driver, on the other road.
void GameBus::buildPlay() {
    driver = 1 - driver;
    firstScenery = !firstScenery;
    playRunning = inputEnabled = isInside = false;
    callSoundId = effects::none;
    insideLayer = stage->add(Layer::create());
    roadLayer = stage->add(Layer::create());
    roadLayer->visible = false;
    stage->onTouch([this](const Touch& t) { return touchBegan(t); }, [this](const Touch& t) { touchMoved(t); }, [this](const Touch& t) { touchEnded(t); });
    makeBg();
}

void GameBus::gameBegin() {
    playRunning = inputEnabled = true;
    roadLayer->visible = true;
    sincePassenger = 0;
    passengerWaiting = false;
    engine().timeScale = 1;
    haltRoad(true);
    next(4.3f, Step::FirstWords);
    next(4.8f, Step::Drive);
    after(1, [this] { playNarration(pack("narr_1.mp3")); });
}

void GameBus::callBackWithNo(Step step) {
    auto& passenger = passengers[passengerIndex];
    auto voice = cabs[driver].voice;
    switch (step) {
        case Step::EnableInput:
            inputEnabled = true;
            break;
        case Step::FirstWords:
            voiceNo = driver == Bexa ? 1 : 2;
            playPack("snd_{}_{}.mp3", voice, driver == Bexa ? 3 : 1);
            break;
        case Step::DriverSpeaks:
            playPack("snd_{}_{}.mp3", voice, voiceNo);
            voiceNo = voiceNo % 3 + 1;
            break;
        case Step::ShowHorn:
            offerHorn(true);
            break;
        case Step::Board:
            passenger.state = Passenger::Served;
            showGetItemPopup(sheets::find(fmt::format("1-{}.png", passenger.number)), passenger.number);
            boarded++;
            next(2.2f, Step::DriverSpeaks);    // once the friend has said hello
            next(2.5f, Step::Drive);
            break;
        case Step::Drive:
            passenger.body->visible = false;
            if (boarded == friends) return next(1, Step::ChangeStage);
            engine().timeScale = stickUp ? 1 : slow;
            hornPressed = false;
            inputEnabled = true;
            playPack("snd_bus_start.mp3");
            haltRoad(false);
            break;
        case Step::ChangeStage:
            isInside = true;
            makeBg();
            changeStage(this, {.from = roadLayer, .to = insideLayer, .wait = 1, .darkness = 150, .swapped = [this] {
                setInitCardLayer();
                callBackWithNo(Step::EnableInput);
            }});
            break;
        case Step::GiveCard:
            showGetItemPopup(sheets::find(fmt::format("2-{}.png", passenger.number)), passenger.number);
            after(5, [this] { boarded == friends ? endGame() : characterAnimation(); });
            break;
        case Step::GiveUp:
            stopSound(callSoundId);
            passenger.state = Passenger::Free;
            passenger.body->playAfresh("1", true);
            passenger.body->after(3, [this] { characterAnimation(); });
            break;
    }
}

void GameBus::next(float seconds, Step step) {
    after(seconds, [=, this] { callBackWithNo(step); });
}

void GameBus::endGame() {
    playRunning = false;
    initEndingScene();
}

void GameBus::makeBg() {
    touchedToy = NoToy;
    boarded = passengerIndex = 0;
    passengers.clear();
    passengerWaiting = hornPressed = holdsStick = holdsWheel = false;
    sincePassenger = sinceTick = 0;
    bump = nullptr;
    animal = {};
    isInside ? makeInside() : makeRoad();
}

void GameBus::makeRoad() {
    auto& cab = cabs[driver];
    road = roadLayer->add(packSprite("{}", firstScenery ? "bus_1_back.png" : "bus_1_back2.png"), {W / 2, H / 2 + 30});
    ahead = RoadAhead(road);
    roadLayer->add(Sprite::frame("{}", cab.picture), {512, H - 500});
    for (Toy toy : {Radio, Tv, TurnSignal}) {
        toys[toy] = roadLayer->add(packSkeleton("{}", cab.toys[toy].bones), cab.toys[toy].at);
        toyRests(toy);
    }
    toys[Tv]->onComplete([this](const TrackTime& t) { if (t.track != 0) toyRests(Tv); });
    toys[TurnSignal]->onComplete([this](const TrackTime& t) { if (t.track == 2) toyRests(TurnSignal); });

    stickUp = true;
    stick = roadLayer->add(Sprite::frame("bus_1_s_1.png"), cab.stick);
    downStick = stick->add(Sprite::frame("bus_1_s_2.png"), stick->middle());
    downStick->visible = false;
    wheel = roadLayer->add(Sprite::frame("{}_1.png", cab.wheel), {511, H - 490});
    horn = MenuItem::create(Sprite::frame("{}_2.png", cab.wheel), Sprite::frame("{}_3.png", cab.wheel), [this](MenuItem*) { handleClickCallBack(); });
    wheel->add(Menu::create())->add(horn, wheel->middle());
    hornHint = roadLayer->add(Sprite::frame("bus_1_k_4.png"), {}, 1);
    offerHorn(false);

    for (int i = 0; i < friends; i++) {
        passengers.push_back({road->add(packSkeleton("bus_1_{}", char('b' + i))), i + 1});
        passengers.back().body->visible = false;
    }
    shuffle(passengers);
    haltRoad(false);
}

void GameBus::makeInside() {
    auto& cab = cabs[driver];
    inside = insideLayer->add(packSprite("{}", cab.inside), {W / 2, H / 2});
    inside->add(Sprite::frame("{}", cab.backSeats), {512, H - 371}, 1);
    inside->add(Sprite::frame("{}", cab.frontSeats), {512, H - 494}, 3);
    std::vector<Seat> seats(std::begin(allSeats), std::end(allSeats));
    shuffle(seats);
    for (int i = 0; i < friends; i++) {
        passengers.push_back({inside->add(packSkeleton("bus_2_{}", char('a' + i)), seats[i].at, seats[i].z), i + 1});
        passengers.back().body->play("1", true);
    }
    shuffle(passengers);
    after(5, [this] { characterAnimation(); });
    after(1, [this] { playNarration(pack("narr_2.mp3")); });
}

// What comes along the road

void GameBus::startScenery() {
    roadLayer->run(sequence([this] { makeCharacter(); }, wait(1)).forever(), sceneryLoop);
}

// Once a second of driving, something new appears on the horizon.
void GameBus::makeCharacter() {
    sinceTick = 0;
    bool passengerDue = playRunning && sincePassenger > 6;
    if (passengerDue) sincePassenger = 0;
    Side stop = coin() ? Right : Left;
    if (playRunning) {
        ahead.addShadow(Sprite::frame("bus_1_a_13.png"));
        if (firstScenery && !passengerWaiting && !bump && sincePassenger < 2 && dice(5) == 0) addBump();
        if (!passengerDue && !animal.body && coin()) addAnimal();
    }
    for (Side side : {Left, Right}) addScenery(side, passengerDue && side == stop);
}

void GameBus::addBump() {
    float top = road->size.height;
    bump = road->add(Sprite::frame("bus_1_a_12.png"), {630, top - 242}, 1);
    bump->anchor = {0.5f, 0};
    bump->scale = {0.15f, 0.03f};
    bump->run(moveTo(RoadAhead::approachTime, {630, top - 700}).easeIn(3));
    bump->run(scaleTo(RoadAhead::approachTime, 1.8f).easeIn(2.5f));
}

void GameBus::addAnimal() {
    std::string pair = firstScenery ? "cd" : "ab";
    shuffle(pair);
    animal = {.side = coin() ? Left : Right, .letter = pair[0]};
    animal.place = road->add(Node::create(), {}, ahead.behindAll());
    animal.body = animal.place->add(packSkeleton("animal_{}", animal.letter));
    animal.body->play("1", true);
    animal.body->onComplete([this](const TrackTime& t) {
        if (t.track != 1) return;
        animal.body->playAfresh("1", true);
        animal.reacts = false;
    });
    ahead.approach(animal.place, RoadAhead::kerbs[animal.side], 0.8f);
}

void GameBus::addScenery(Side side, bool busStop) {
    if (busStop) addPassenger(side);
    bool tall = dice(101) > 50;
    int picture = firstScenery ? dice(3) + (tall ? 4 : 1) : dice(2) + (tall ? 10 : 8);
    auto thing = busStop ? Sprite::frame("{}", side == Left ? "bus_1_a_7-2.png" : "bus_1_a_7.png") : Sprite::frame("bus_1_a_{}.png", picture);
    thing->flippedX = side == Left && !busStop;
    ahead.addBeside(thing, side);
}

void GameBus::addPassenger(Side side) {
    passengerWaiting = true;
    auto& passenger = nextPassenger();
    passenger.state = Passenger::Waiting;
    passenger.side = side;
    passenger.body->visible = true;
    passenger.body->z = ahead.behindAll();
    passenger.body->play("1", true);
    ahead.approach(passenger.body, RoadAhead::kerbs[side], 1);
    next(1, Step::ShowHorn);
}

// The bus stands or drives: so does all that comes towards it.
void GameBus::haltRoad(bool halt) {
    ahead.halt(halt);
    for (Node* node : std::initializer_list<Node*>{bump, animal.place})
        if (node) halt ? node->pause() : node->resume();
    if (halt) {
        roadLayer->stop(sceneryLoop);
        roadLayer->stopEveryStep();
    } else {
        roadLayer->everyStep([this](float dt) { drive(dt); });
        roadLayer->after(std::max(0.0f, 1 - sinceTick), [this] { startScenery(); });
    }
}

// Driving

void GameBus::drive(float dt) {
    if (!passengerWaiting) sincePassenger += dt;
    ahead.pass();
    if (animal.place && ahead.hasArrived(animal.place, animal.side, 0.7f)) {
        animal.place->remove();
        animal = {};
    }
    if (bump && bump->position.y <= 100) passBump();
    if (passengerWaiting) watchPassenger();

    if (hornPressed && passengers[passengerIndex].body->position.y < 250) return stopBus();
    if (hornPressed) engine().timeScale = std::max(braking, engine().timeScale - 0.1f * dt);
    sinceTick += dt;
    ahead.steer(wheel->rotation, dt);
}

void GameBus::passBump() {
    bump->remove();
    bump = nullptr;
    playPack("snd_up.mp3");
    road->run(sequence(moveBy(0.5f, {0, -30}), moveBy(0.5f, {0, 30}), wait(0.2f), moveBy(0.25f, {0, 15}), moveBy(0.255f, {0, -15})));
}

// A friend that nobody honks at is passed by, and waits again later.
void GameBus::watchPassenger() {
    auto& passenger = passengers[passengerIndex];
    float y = passenger.body->position.y;
    if (y < 260 && hornHint->visible) {
        offerHorn(false);
        passenger.body->play("2", true);               // too late to stop: the arms sink
    }
    if (y >= 100) return;
    sincePassenger = 0;
    passengerWaiting = false;
    passenger.body->visible = false;
    passenger.state = Passenger::Free;
}

// As long as the friend can hear it, the horn asks for a finger.
void GameBus::offerHorn(bool on) {
    horn->stopActions();
    hornHint->stopActions();
    horn->enabled = hornHint->visible = on;
    horn->scale = 1;
    hornHint->position = wheel->position + Point(0, 130);
    if (!on) return;
    horn->run(pulse(1.12f, 0.25f));
    hornHint->run(beckon());
}

void GameBus::stopBus() {
    haltRoad(true);
    passengerWaiting = false;
    engine().timeScale = 1;
    if (animal.body) greetAnimal();
    passengers[passengerIndex].body->stopActions();
    next(1, Step::Board);
}

void GameBus::handleClickCallBack() {
    if (isPaused) return;
    playPack("snd_bbang.mp3");
    inputEnabled = false;
    hornPressed = true;
    offerHorn(false);
}

void GameBus::flipStick() {
    playPack("snd_stick.mp3");
    stickUp = !stickUp;
    stick->opacity = stickUp ? 255 : 0;
    downStick->visible = !stickUp;
    engine().timeScale = stickUp ? 1 : slow;
}

// Toys on the dashboard, and the animals outside

void GameBus::playWith(Toy toy) {
    toys[toy]->toSetupPose();
    toys[toy]->clear();
    isToyBusy[toy] = true;
    if (toy == TurnSignal) {
        playPack("snd_arrow.mp3");
        toys[toy]->play("2", false, 2);
    } else if (toy == Tv) {
        int programme = dice(4) + 2;
        toys[toy]->play(std::to_string(programme), false, 2);
        playPack("snd_tv_{}.mp3", programme);
    } else {
        playPack("snd_music_{}.mp3", dice(3) + 1);
        toys[toy]->play("1", true, 2);
        toys[toy]->after(4, [this] { toyRests(Radio); });
    }
}

void GameBus::toyRests(Toy toy) {
    isToyBusy[toy] = false;
    toys[toy]->playAfresh(toyIdle[toy], true);
}

void GameBus::greetAnimal() {
    animal.body->playAfresh("2", false, 1);
    animal.reacts = true;
}

// Inside

GameBus::Passenger& GameBus::nextPassenger() {
    for (int i = 0; i < friends; i++) {
        passengerIndex = (passengerIndex + 1) % friends;
        if (passengers[passengerIndex].state == Passenger::Free) break;
    }
    return passengers[passengerIndex];
}

// One friend calls three times, then gives the next one a turn.
void GameBus::characterAnimation() {
    auto& passenger = nextPassenger();
    passenger.state = Passenger::Calling;
    auto call = [this, number = passenger.number] { callSoundId = playPack("snd_2_{}.mp3", number); };
    passenger.body->playAfresh(passenger.body->position.x < W / 2 ? "3" : "2", true, 2);   // the wish shows at the window's side
    passenger.body->onComplete([this, call](const TrackTime& t) {
        if (t.track != 2) return;
        t.loops == 3 ? callBackWithNo(Step::GiveUp) : call();
    });
    call();
}

void GameBus::serve(Passenger& passenger) {
    stopSound(callSoundId);
    passenger.state = Passenger::Served;
    auto body = passenger.body;
    body->playAfresh("1", true);
    body->stopActions();
    body->scale = 1;
    body->run(hops({{30, 0.5f}, {10, 0.3f}, {5, 0.2f}}));
    boarded++;
    sparkle(insideLayer, body->position);
    next(1, Step::GiveCard);
}

// Touches

bool GameBus::touchBegan(const Touch& touch) {
    if (touch.id != 0 || !inputEnabled || isPaused) return false;
    if (isInside) {
        for (auto& passenger : passengers)
            if (passenger.state == Passenger::Calling && passenger.body->box().has(touch.at)) serve(passenger);
        return true;
    }

    if (hornHint->visible && isPaintedAt(hornHint, touch.at)) {
        handleClickCallBack();
        return true;
    }
    if ((holdsStick = stick->box().has(touch.at))) return true;
    if ((holdsWheel = wheel->box().has(touch.at))) return true;
    for (Toy toy : {Radio, Tv, TurnSignal})
        if (!isToyBusy[toy] && toys[toy]->box().has(touch.at)) {
            touchedToy = toy;
            return true;
        }

    auto at = road->toLocal(touch.at);
    auto touches = [&](Node* node) { return node && node->position.distance(at) <= reach; };
    auto& passenger = passengers[passengerIndex];
    if (passengerWaiting && hornHint->visible && touches(passenger.body)) {
        handleClickCallBack();
        sparkle(road, passenger.body->position, {70, 70}, BlingBling::Stars, 0.7f, passenger.body->z + 100);
    } else if (touches(animal.place) && animal.place->position.y <= 500 && !animal.reacts) {
        greetAnimal();
        playPack("snd_animal_{}.mp3", animal.letter);
        sparkle(road, animal.place->position, {70, 70}, BlingBling::Stars, 0.7f, animal.place->z + 100);
    }
    return true;
}

void GameBus::touchMoved(const Touch& touch) {
    if (!holdsWheel || !inputEnabled || isPaused) return;
    float rotation = wheel->rotation + turnedBy(wheel, touch);
    if (std::abs(rotation) <= wheelLimit) wheel->rotation = rotation;
}

void GameBus::touchEnded(const Touch&) {
    if (std::exchange(holdsWheel, false)) wheel->rotation = 0;
    if (std::exchange(holdsStick, false) && inputEnabled) flipStick();
    if (auto toy = std::exchange(touchedToy, NoToy); toy != NoToy) playWith(toy);
}
