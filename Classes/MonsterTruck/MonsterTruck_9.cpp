#include "MonsterTruck/MonsterTruck_9.h"
#include "task/Motions.h"
#include "task/WhileHeld.h"

const InMenu<MonsterTruck_9> inMenu{Theme::Bexa, 5, 8};

namespace {
constexpr int parts = 6, piecesOfAPart = 4;
constexpr int rocket = 4, spring = -1;            // the rocket has no slot: it comes with animations of its own
constexpr int slotNumbers[4][parts] = {{13, 14, 15, 0, 25, 26}, {13, 14, 15, 0, 25, 26}, {14, 15, 13, 0, 26, 25}, {13, 14, 15, 0, 26, 25}};

constexpr float sectionHeight = 1228, rowHeight = sectionHeight / 30, beltScale = 0.8f, groundLine = H - 409;
constexpr int jumpTag = 0, beckoning = 1;

enum Animation { Jump = 1, Fly = 3, Hang = 6 };   // with the rocket, each is the next number
enum Track { Jumping = 0, Throw = 3, Flight, FlightEnd, RunUp = 10, Ascent };

Action fall() { return moveBy(40, {0, -15000}); }
Action hopAway(float height, float seconds, float fade) { return sequence(together(jumpBy(seconds, {}, height), fadeOut(fade)), removeSelf()); }
}

bool MonsterTruck_9::init() {
    seedRandom();
    return GameScene::init({.itemSlots = parts, .sheets = {"source/monsterTruck_9_source", "card/monsterTruck_9_card"}, .countDown = true});
}

void MonsterTruck_9::gameBegin() {
    SetObject();
    whileHeld(stage, [this](const Touch& touch) {
        if (_isTouchEnable) steer(touch.at.x > W / 2 ? 1 : -1);
        return _isTouchEnable;
    }, [this] { steer(0); });
    everyStep([this](float dt) { update(dt); });
    after(1, [this] { playNarration(pack("narr_1.mp3")); });
}

void MonsterTruck_9::SetObject() {
    _truckIdx = dice(4);
    _arrowLeft = stage->add(Sprite::frame("m_1.png"), {58, H - 544}, 1);
    _arrowRight = stage->add(Sprite::frame("m_2.png"), {964, H - 544}, 1);
    for (auto& arrow : {_arrowLeft, _arrowRight}) arrow->run(pulse(1.12f, 0.4f), beckoning);   // until the first touch
    _beltLayer = stage->add(Layer::create());
    _partOrder = {1, 2, 3, 4, 5, 6};
    shuffle(_partOrder);
    _springCnt = dice(8) + 8;
    makeBg(0);
    makeBg(1);
    CreateCharacter();
}

void MonsterTruck_9::CreateCharacter() {
    _truck = _beltLayer->add(packSkeleton("json/{}", char('i' + _truckIdx)), {-126, H - 436}, 1);
    jumpAnimation();
    _truck->run(sequence(moveBy(3, {300, 0}), [this] { _isTouchEnable = true; }));
}

void MonsterTruck_9::perform(int animation, bool loop, int track) {
    _truck->playAfresh(std::to_string(animation + (_pickCnt[rocket] >= piecesOfAPart)), loop, track);
    hideMissingParts();
}

void MonsterTruck_9::hideMissingParts() {
    for (int part = 1; part <= parts; part++)
        if (int slot = slotNumbers[_truckIdx][part - 1])
            _truck->setSlotAlpha(fmt::format("{}_{}", char('i' + _truckIdx), slot), _pickCnt[part] >= piecesOfAPart);
}

void MonsterTruck_9::steer(int direction) {
    _moveDir = direction;
    for (auto& arrow : {_arrowLeft, _arrowRight}) arrow->stop(beckoning);
    _arrowLeft->scale = direction < 0 ? 1.1f : 1;
    _arrowRight->scale = direction > 0 ? 1.1f : 1;
}

void MonsterTruck_9::update(float dt) {
    if (_completeCnt == parts) {
        if (-_beltLayer->position.y >= sectionHeight * (newestSection() + 1)) flyOff();
        return;
    }
    if (_moveDir) _truck->position.x = std::clamp(_truck->position.x + _moveDir * 600 * dt, 70.0f, W - 70);
    checkBelt();
    if (_completeCnt < parts) stream();
}

// ---- the field ----

// Three flights of five belts, which zigzag upwards. One belt is missing, and the one after it hangs lower.
void MonsterTruck_9::makeBg(int number) {
    auto picture = sectionPicture(number);
    picture->anchor = {};
    _beltLayer->add(picture, {0, sectionHeight * number});
    auto& section = sections[number] = {picture};

    for (int flight = 0; flight < 3; flight++) {
        int gap = flight == 2 - number % 3 ? dice(3) + 1 : -1;
        bool isFirstFlight = number == 0 && flight == 0, isAfterGap = false;
        for (int i = 0; i < 5; i++) {
            if (i == gap || (isFirstFlight && i < 2)) {
                isAfterGap = true;
                continue;
            }
            int column = (number + flight) % 2 ? 4 - i : i;
            float x = (W - 40) * (2 * column + 1) * 0.1f + 20, y = rowHeight * (2 * i + 1 + 10 * flight);
            bool isLow = std::exchange(isAfterGap, false);
            Point at{x + dice(21) - 10, y + dice(11) - 5 - (isLow ? 40 : 0)};
            Belt belt{.sprite = picture->add(Sprite::frame("a_1.png"), at), .height = picture->position.y + y - (isLow ? 30 : 0)};
            belt.sprite->scale = beltScale;
            if (!isFirstFlight && dice(25) <= 5 && i + flight > 0 && i < 4) {
                belt.item = picture->add(nextItem(), at + Point(0, 20), 1);
                belt.item->anchor = {0.5f, 0};
            }
            nextBeltAnimation(belt.sprite, belt.item);
            section.belts.push_back(belt);
        }
    }
}

// With half of its parts the truck comes out through the factory's roof.
Ref<Node> MonsterTruck_9::sectionPicture(int number) {
    if (_completeCnt >= 3 && roofSection == INT_MAX && number > newestSection()) roofSection = number;
    if (number == roofSection) return stacked({"source/back3.jpg", "source/back4.jpg"});
    if (number > roofSection) return packSprite("source/back4-2.jpg");
    auto hall = packSprite("source/back2-2.jpg");
    if (number == 0) hall->add(stacked({"source/back1.jpg"}));
    return hall;
}

Ref<Node> MonsterTruck_9::stacked(std::initializer_list<const char*> pictures) {
    auto stack = Node::create();
    for (float y = 0; auto name : pictures) stack->add(packSprite(std::string(name)), {0, std::exchange(y, y + H)})->anchor = {};
    return stack;
}

// Each part four times in a row, and a spring now and then.
Ref<Sprite> MonsterTruck_9::nextItem() {
    if (_springCnt-- < 1) {
        _springCnt = dice(8) + 15;
        auto item = Sprite::frame("b_1.png");
        item->tag = spring;
        return item;
    }
    auto item = Sprite::frame("{}_{}.png", char('c' + _truckIdx), _partOrder.front());
    item->tag = _partOrder.front();
    if (++_placeCnt == piecesOfAPart) {
        _placeCnt = 0;
        std::ranges::rotate(_partOrder, _partOrder.begin() + 1);
        while (_pickCnt[_partOrder.front()] == piecesOfAPart) _partOrder.pop_front();
    }
    return item;
}

void MonsterTruck_9::nextBeltAnimation(Sprite* belt, Ref<Sprite> item) {
    auto pause = wait(dice(10) * 0.02f);
    auto bobbing = sequence(pause, sequence(jumpBy(0.7f, {}, 3), jumpBy(0.7f, {}, -3)).times(dice(4) + 1));
    belt->run(sequence(bobbing, [=, this] { nextBeltAnimation(belt, item); }));
    if (item && item->parent()) item->run(bobbing);
}

// Sections come above and go below. A truck that falls finds those below again, all the way to the ground.
void MonsterTruck_9::stream() {
    int lowest = sections.begin()->first;
    if (-_beltLayer->position.y >= sectionHeight * newestSection()) {
        makeBg(newestSection() + 1);
        while (sections.size() > 3) sections.extract(sections.begin()).mapped().picture->remove();
    } else if (lowest > 0 && _truck->position.y < sectionHeight * lowest + H / 2) {
        makeBg(lowest - 1);
    }
}

// ---- the climb ----

void MonsterTruck_9::jumpAnimation() {
    state = Rising;
    _truck->stop(jumpTag);
    _truck->run(sequence(together(moveBy(0.5f, {0, 160}), sequence(wait(0.3f), [this] { state = Falling; })), fall()), jumpTag);
    perform(Jump, false, Jumping);
}

void MonsterTruck_9::checkBelt() {
    Point at = _truck->position;
    if (state == Falling && at.y <= groundLine) {
        _beltLayer->stopActions();
        playThemeEffect("snd_jump.mp3");
        _beltLayer->run(moveTo(std::max(0.0f, -_beltLayer->position.y / 300), {}));
        return jumpAnimation();
    }
    Rect body{at.x - 50, at.y - 100, 100, 180}, footBox{body.x, body.y, 100, 10}, flightBand{0, at.y - 500, W, 800};
    for (auto& [number, section] : sections)
        for (auto& belt : section.belts) {
            if (belt.item) {
                Point foot = belt.item->position + section.picture->position;
                Rect itemBox{foot - Point(belt.item->size.width / 2, 0), belt.item->size};
                if (state == Flying && flightBand.has(foot)) return pullIn(std::exchange(belt.item, nullptr));
                if ((state == Rising || state == Falling) && body.meets(itemBox)) take(std::exchange(belt.item, nullptr));
                if (_completeCnt == parts) return finishAnimation();
            }
            float width = belt.sprite->size.width * belt.sprite->scale;
            if (state == Falling && footBox.meets({belt.sprite->position.x - width / 2, belt.height, width, 10})) return land(belt);
        }
}

void MonsterTruck_9::land(const Belt& belt) {
    _beltLayer->stopActions();
    _beltLayer->run(moveTo(0.4f, {0, 100 - belt.height}));
    belt.sprite->run(sequence(jumpBy(0.2f, {}, -15), sequence(scaleTo(0.1f, 0.76f), scaleTo(0.1f, beltScale)).times(3)));
    playThemeEffect("snd_jump.mp3");
    jumpAnimation();
}

void MonsterTruck_9::take(Ref<Sprite> item) {
    if (item->tag == spring) throwUp();
    else {
        sparkle(_truck, {}, {80, 80}, BlingBling::Coloured, 1.5f, 9999);
        if (completes(item->tag, BlingBling::Stars)) showCard(item->tag);
    }
    item->stopActions();
    item->z = 20;
    playThemeEffect("game_base_2.mp3");
    item->run(hopAway(100, 0.8f, 0.6f));
}

void MonsterTruck_9::pullIn(Ref<Sprite> item) {
    int part = item->tag;
    item->stopActions();
    item->z = 20;
    playThemeEffect("game_base_2.mp3");
    if (part != spring && completes(part, BlingBling::Coloured)) {
        if (part == rocket) perform(Fly, true, Flight);
        after(0.2f, [=, this] { showCard(part); });
    }
    if (_completeCnt < parts) item->run(sequence(moveTo(0.2f, {_truck->position.x, item->position.y}), hopAway(200, 0.4f, 0.3f)));
    else {
        item->run(hopAway(200, 0.8f, 0.6f));
        finishAnimation();
    }
}

// Counts one more piece of it.
bool MonsterTruck_9::completes(int part, int sparkleKind) {
    if (++_pickCnt[part] != piecesOfAPart) return false;
    playPack("smile_{}_{}.mp3", _truckIdx, dice(4));
    sparkle(this, _truck->position + _beltLayer->position, {80, 80}, sparkleKind, 1.5f, 9999);
    _completeCnt++;
    hideMissingParts();
    return true;
}

void MonsterTruck_9::showCard(int part) { showCardInTurn(sheets::find(fmt::format("{}_{}.png", char('i' + _truckIdx), part)), 0); }

void MonsterTruck_9::throwUp() {
    state = Thrown;
    _truck->stop(jumpTag);
    perform(Fly, true, Throw);
    _beltLayer->stopActions();
    _beltLayer->run(moveTo(0.3f, {0, 200 - _truck->position.y}));
    _truck->run(moveBy(0.2f, {0, 50}));
    playPack("game_jump_2.mp3");
    _truck->onComplete([this](const TrackTime& time) { flightGoesOn(time); });
}

void MonsterTruck_9::flightGoesOn(const TrackTime& time) {
    if (time.track == Throw) {
        perform(Fly, true, Flight);
        state = Flying;
        soar({0, 5000}, 5000);
    } else if (time.track == FlightEnd) {
        _truck->run(sequence([this] { state = Falling; }, fall()), jumpTag);
        perform(Jump, false, Jumping);
    } else if (time.track == Flight) {
        if (time.loops <= 2) return soar({0, 5000}, 5000);
        if (time.loops == 3) return soar({0, 2900}, 3000);
        _truck->stopActions();
        _beltLayer->stopActions();
        perform(Hang, false, FlightEnd);
    }
}

// The world sinks as the truck rises, so that it keeps its place on the screen.
void MonsterTruck_9::soar(Point truckBy, float worldBy) {
    _truck->stopActions();
    _truck->run(moveBy(7, truckBy));
    _beltLayer->stopActions();
    _beltLayer->run(moveBy(7, {0, -worldBy}));
}

// ---- to the moon ----

void MonsterTruck_9::finishAnimation() {
    for (auto& [number, section] : sections)
        for (auto& belt : std::exchange(section.belts, {})) {
            if (belt.item) belt.item->remove();
            belt.sprite->run(fadeOut(1));
        }
    for (auto& arrow : {_arrowLeft, _arrowRight}) arrow->run(fadeOut(0.5f));

    // After a long way down, the moon would be out of the last ascent's reach.
    while (sectionHeight * (newestSection() - 1) > H - _beltLayer->position.y) sections.extract(newestSection()).mapped().picture->remove();
    _beltLayer->add(stacked({"source/back5.jpg", "source/back6.jpg", "source/back7.jpg"}), {0, sectionHeight * newestSection() + 10});

    auto ascend = [this](float aside) {
        perform(Fly, true, Ascent);
        state = Leaving;
        soar({aside, 3500}, 3500);
    };
    _truck->onComplete([=](const TrackTime& time) { if (time.track == RunUp) ascend(0); });
    float toMiddle = W / 2 - _truck->position.x;
    if (state == Flying) return ascend(toMiddle);
    _truck->stopActions();
    perform(Fly, false, RunUp);
    _truck->run(moveBy(1.5f, {toMiddle, 50}).sineIn());
    playPack("game_jump_2.mp3");
}

void MonsterTruck_9::flyOff() {
    _beltLayer->stopActions();
    _truck->stopActions();
    perform(Fly, true, Jumping);
    _truck->run(together(moveTo(0.8f, {W / 2, 400 - _beltLayer->position.y}), scaleTo(1.3f, 0), fadeOut(1)));
    _isTouchEnable = false;
    after(2, [this] { initEndingScene(); });
    stopEveryStep();
}
