#include "MonsterTruck/MonsterTruck_10.h"
#include "task/Motions.h"

const InMenu<MonsterTruck_10> inMenu{Theme::Bexa, 5, 9};

namespace {
constexpr struct {
    const char* driver;
    Point cabinA, cabinB, cabinC, tv, stick, redLight;
} cabs[] = {
    {"bexa", {795, H - 571}, {201, H - 575}, {203, H - 480}, {763, H - 458}, {913, H - 532}, {73, H - 571}},
    {"quon", {334, H - 479}, {141, H - 559}, {799, H - 470}, {875, H - 548}, {263, H - 486}, {166, H - 472}},
};
constexpr RoadAhead::Tracks verges{{{{510, 245}, {0, 550}}, {{750, 245}, {1230, 550}}}};
constexpr float slow = 0.9f, fast = 1.2f, handleLimit = 40, reach = 100, bumper = 250;

constexpr int monsterCount = 6;
constexpr float damage[monsterCount] = {33.4f, 25, 20, 16.7f, 14.3f, 12.5f};   // of one tap, by the cards won: 3 to 8 taps
constexpr int tickTag = 999, barTag = 10;

// Each animation plays on the track of its number.
void rest(Skeleton* figure) { figure->playAfresh("1", true, 1); }
void playOnce(Skeleton* figure, int animation = 2) { figure->playAfresh(std::to_string(animation), false, animation); }
bool isAtPlay(const Skeleton* toy) { return toy->isPlaying(2) || toy->isPlaying(3); }
}

bool MonsterTruck_10::init() {
    seedRandom();
    _busIdx = dice(2);
    return GameScene::init({.itemSlots = monsterCount, .sheets = {"source/monsterTruck_10_source", "card/monsterTruck_10_card"}});
}

// Behind the title the road already runs, so that its sides aren't bare when the child sees it.
void MonsterTruck_10::buildPlay() {
    _gameLayer = stage->add(Layer::create());
    _gameLayer->visible = false;
    makeBg();
    makeMonsters();
    startRoad();
    stage->onTouch([this](auto& t) { return touchBegan(t); }, [this](auto& t) { touchMoved(t); }, [this](auto&) { touchEnded(); });
}

void MonsterTruck_10::gameBegin() {
    after(0.5f, [this] { playNarration(pack("narr_1.mp3")); });
    _isStarted = _isTouchEnable = _gameLayer->visible = true;
    _monsterTimer = 0;
    stopRoad();
    after(4.8f, [this] { driveOn(); });
}

void MonsterTruck_10::makeBg() {
    auto& cab = cabs[_busIdx];
    road = _gameLayer->add(packSprite("source/10_back_2.jpg"), {W / 2, H / 2 + 30});
    ahead = RoadAhead(road, verges);
    warning = _gameLayer->add(packSprite("source/10_back_4.png"), middle());
    crack = _gameLayer->add(packSprite("source/10_back_3.png"), middle());
    warning->visible = crack->visible = false;

    auto mount = [this](auto part, Point at) { return _gameLayer->add(part, at, 2); };
    mount(Sprite::frame("10_{}.png", cab.driver), {512, 119.5f});
    _cabinB = mount(packSkeleton("json/{}_b", cab.driver), cab.cabinB);
    _tv = mount(packSkeleton("json/c_1"), cab.tv);
    _cabinC = mount(packSkeleton("json/{}_c", cab.driver), cab.cabinC);
    _stick = mount(Sprite::frame("10_a_1.png"), cab.stick);
    auto downStick = _stick->add(Sprite::frame("10_a_2.png"), _stick->middle());
    downStick->name = "downStick";
    downStick->visible = false;
    _handle = mount(Sprite::frame("10_{}_handle.png", cab.driver), {512, H - 476});
    _cabinA = mount(packSkeleton("json/{}_a", cab.driver), cab.cabinA);
    _redLight = mount(packSkeleton("json/b_1"), cab.redLight);

    for (auto& toy : {_cabinB, _tv, _cabinC}) toy->play("1", true);
    for (Skeleton* toy : {_tv, _cabinC, _redLight}) toy->onComplete([toy](const TrackTime& time) { if (time.track >= 2) rest(toy); });
    _cabinB->onComplete([this](const TrackTime& time) {
        if (time.track != 2) return;
        rest(_cabinB);
        rest(_redLight);
    });
}

void MonsterTruck_10::makeMonsters() {
    for (int i = 0; i < monsterCount; i++) {
        auto figure = road->add(packSkeleton("json/monster_{}", char('a' + i)));
        figure->tag = i + 1;
        figure->visible = false;
        figure->onComplete([=, this](const TrackTime& time) {
            if (time.track == 2) _isCrashed ? figure->playAfresh("4", true, 4) : rest(figure);   // it asks again who stops halfway
        });
        for (int layer : {1, 2}) figure->add(Sprite::frame("10_gage_{}.png", layer), {0, 270});
        auto bar = figure->add(ProgressBar::create(sheets::find("10_gage_3.png")), {0, 270});
        bar->tag = barTag;
        bar->percent = 100;
        _monsters.push_back(figure);
    }
    shuffle(_monsters);
}

// ---- the drive ----

// Each second something comes along. After a halt, that second goes on where it stopped.
void MonsterTruck_10::startRoad() {
    everyStep([this](float dt) { update(dt); });
    ahead.halt(false);
    auto tick = [this] { run(sequence([this] { makeCharacter(); }, wait(1)).forever(), tickTag); };
    if (_isStarted) run(sequence(wait(std::max(0.0f, 1 - _tickTimer)), tick), tickTag);
    else tick();
}

void MonsterTruck_10::stopRoad() {
    stopEveryStep();
    stop(tickTag);
    ahead.halt(true);
    _isMonsterComing = false;
    engine().timeScale = 1;
}

void MonsterTruck_10::driveOn() {
    crack->visible = monster()->visible = false;
    if (!_isFast) engine().timeScale = slow;
    _isMonsterComing = _isCrashed = false;
    _isTouchEnable = true;
    _monsterGauge = 100;
    if (std::exchange(_isKeepDriving, false)) return;
    playPack("snd_bus_start.mp3");
    startRoad();
}

void MonsterTruck_10::update(float dt) {
    if (!_isMonsterComing) _monsterTimer += dt;
    ahead.pass();
    if (_isMonsterComing && _monsterGauge > 0 && monster()->position.y < bumper) crash();
    else _tickTimer += dt;
    ahead.steer(_handle->rotation, dt);
}

void MonsterTruck_10::makeCharacter() {
    _tickTimer = 0;
    int monsterSide = dice(2);
    bool isMonsterDue = _isStarted && _monsterTimer > dice(3) + 2;
    if (_isStarted) ahead.addShadow(packSprite("source/bus_1_a_13.png"));
    for (auto side : {RoadAhead::Left, RoadAhead::Right}) {
        int first = dice(101) > 50 ? 10 : 8;
        auto thing = Sprite::frame("bus_1_a_{}.png", first + dice(2));
        thing->flippedX = side == RoadAhead::Left;
        if (isMonsterDue && side == monsterSide) sendMonster();
        ahead.addBeside(thing, side);
    }
}

void MonsterTruck_10::crash() {
    _isTouchEnable = false;
    _isCrashed = true;
    playPack("snd_break.mp3");
    stopRoad();
    monster()->stopActions();
    rest(monster());
    playOnce(_redLight);
    playPack("snd_red.mp3");
    playPack("snd_touch_{}.mp3", dice(3));
    warning->visible = crack->visible = true;
    _handle->rotation = 0;
    _gameLayer->run(shake({-10, 0}, 0.02f, 10));
    after(2.7f, [this] {
        _isTouchEnable = _isMonsterComing = true;
        monster()->playAfresh("4", true, 4);          // a hand beckons
    });
}

// ---- the cab ----

bool MonsterTruck_10::touchBegan(const Touch& touch) {
    if (touch.id != 0 || !_isTouchEnable) return false;
    playWithToys(touch.at);
    if (_stick->box().has(touch.at)) held = _stick;
    else if (_handle->box().has(touch.at)) held = _handle;
    if (held != _stick && _isMonsterComing && isOnMonster(touch.at)) tickle();   // it shows between the wheel's spokes, too
    return true;
}

// Far away it is small, and easy to meet; near by all of it is meant, and its gauge, too.
bool MonsterTruck_10::isOnMonster(Point finger) const {
    Point at = road->toLocal(finger);
    return monster()->scale >= 0.03f && (monster()->position.distance(at) <= reach || monster()->box().has(at) ||
                                         std::ranges::any_of(monster()->children(), [finger](auto& gauge) { return gauge->covers(finger); }));
}

void MonsterTruck_10::touchMoved(const Touch& touch) {
    if (held != _handle || !_isTouchEnable) return;
    float rotation = _handle->rotation + turnedBy(_handle, touch);
    if (std::abs(rotation) <= handleLimit) _handle->rotation = rotation;
}

void MonsterTruck_10::touchEnded() {
    if (std::exchange(held, nullptr) == _stick && _isTouchEnable) shiftGear();
    _handle->rotation = 0;
}

void MonsterTruck_10::playWithToys(Point finger) {
    auto wakes = [&](Skeleton* toy) { return toy->box().has(finger) && !isAtPlay(toy); };
    auto sound = [this](const std::string& file) {
        effects::stop(_effectSoundId);
        _effectSoundId = playPack(file);
    };
    if (wakes(_tv)) {
        playThemeEffect("ui_base_1.mp3");
        bool showsValo = coin();
        playOnce(_tv, showsValo ? 3 : 2);
        playPack(showsValo ? "snd_tv_valo.mp3" : "snd_tv_jorb.mp3");
    }
    if (wakes(_cabinC)) {
        sound("snd_arrow.mp3");
        playOnce(_cabinC);
    }
    if (wakes(_redLight) || wakes(_cabinB)) {         // the lamps flash with it
        sound("snd_red.mp3");
        playOnce(_redLight);
        playOnce(_cabinB);
    }
}

void MonsterTruck_10::shiftGear() {
    playPack("snd_stick.mp3");
    _isFast = !_isFast;
    _stick->opacity = _isFast ? 0 : 255;
    _stick->child("downStick")->visible = _isFast;
    engine().timeScale = _isFast ? fast : slow;
    playOnce(_cabinA, _isFast ? 1 : 2);
}

// ---- the monsters ----

void MonsterTruck_10::sendMonster() {
    _isMonsterComing = true;
    _monsterTimer = 0;
    _monsterIdx = (_monsterIdx + 1) % monsterCount;
    monster()->playAfresh("1", true);
    monster()->z = ahead.behindAll();
    monster()->visible = true;
    ahead.approach(monster(), {{630, 220}, {630, road->size.height}}, 2);
    playPack("snd_comein_{}.mp3", dice(3));
}

void MonsterTruck_10::tickle() {
    sparkle(road, monster()->position, {70, 70}, BlingBling::Coloured, 0.7f, monster()->z + 100);
    float left = _monsterGauge - damage[_completeCnt];
    monster()->child(barTag)->run(sequence(progressFromTo(0.2f, _monsterGauge, left), [this] {
        if (_monsterGauge > 0) return;
        monster()->removeChildren();
        winCard();
        whirlAway();
    }));
    _monsterGauge = int(left);
    playOnce(monster());
    if (_monsterGauge > 0) return;
    playPack("snd_fly_{}.mp3", dice(3));
    _isTouchEnable = false;
}

void MonsterTruck_10::winCard() {
    _isKeepDriving = !_isCrashed;
    warning->visible = false;
    showGetItemPopup(sheets::find(fmt::format("{}.png", monster()->tag)), monster()->tag);
    if (++_completeCnt < monsterCount) {
        after(_isCrashed ? 2.5f : 2, [this] { driveOn(); });
        return;
    }
    stopRoad();
    after(4, [this] { initEndingScene(); });
}

// It spins off into the sky, and the last that is seen of it is a twinkle.
void MonsterTruck_10::whirlAway() {
    auto figure = monster();
    float size = figure->scale;
    playPack("snd_goaway.mp3");
    figure->stopActions();
    figure->playAfresh("3", true, 3);
    figure->run(rotateBy(0.25f, 360).forever());
    figure->run(together(scaleTo(size + 1, 0), fadeOut(size + 2)));
    figure->run(sequence(jumpBy(size + 1, {coin() ? 200 : -200, 300 * size}, 300 * size), [=, this] {
        figure->stopActions();
        figure->scale = 1;
        figure->rotation = 0;
        figure->opacity = 0;
        playPack("snd_bling.mp3");
        auto twinkle = figure->add(Sprite::file(commonImage("etc/twinkle.png")));
        twinkle->scale = 0.4f;
        twinkle->run(sequence(scaleTo(0.2f, 0.6f), scaleTo(0.5f, 0)));
    }));
}
