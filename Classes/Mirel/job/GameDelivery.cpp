#include "Mirel/job/GameDelivery.h"
#include "common/MyMenuItem.h"
#include "task/Motions.h"

const InMenu<GameDelivery> inMenu{Theme::Mirel, 2, 2};

namespace {
constexpr int residents = 10, giftKinds = 4, noGift = 0;
constexpr float basePeriod = 6.5f;                // in which the street's picture passes, and two houses with it
constexpr Point rack{101, H - 371};
constexpr float buttonX[giftKinds] = {193, 398, 605, 812};
constexpr int calm = 0, happy = 1, sad = 2;       // the child's faces
constexpr int passing = 0;                        // the tag of a house's move
}

void GameDelivery::gameBegin() {
    initGame();
    makeBg();
    driveOn();
    say("narr_01.mp3");
}

void GameDelivery::initGame() {
    deliveredCount = 0;
    refusalLatch = giftsBlocked = false;
    housesOnRoad.clear();
    houseQueue = {1, 2, 3, 4, 5, 6, 7, 8, 9, 10};
    shuffle(houseQueue);
}

void GameDelivery::makeBg() {
    road = stage->add(MoveBackGround::create(pack("bg.jpg"), true, basePeriod));
    stage->add(packSprite("3_1.png"), {158, H - 448.5f}, 2);
    driver = stage->add(Node::create(), {}, 2)->add(packSkeleton("job_delivery"), {168, H - 340});
    driver->playAfresh("1", true);
    heldGift = stage->add(Sprite::create(), rack, 2);
    stage->add(Sprite::frame("5_1.png"), {507, H - 549});
    giftMenu = stage->add(AnswerMenu::create());
    for (int kind = 1; kind <= giftKinds; kind++) {
        auto look = [kind](int n) { return Sprite::frame("{}_{}.png", kind + 5, n); };
        auto button = MenuItem::create(look(1), look(2), [this, kind](MenuItem*) { onClickGift(kind); }, look(2));
        giftMenu->add(button, {buttonX[kind - 1], H - 545})->tag = kind;
    }
    holdGift(noGift);
}

void GameDelivery::makeHouse() {
    if (houseQueue.empty()) return;
    int resident = houseQueue.front(), wish = dice(giftKinds) + 1;
    houseQueue.pop_front();
    auto house = stage->add(Sprite::frame("1_{}.png", resident));
    float width = house->size.width;
    house->anchor = {0, 0.5f};
    house->position = {W + dice(int(W - width)), H - 222};
    auto waving = {fmt::format("1_{}.png", resident), fmt::format("1_{}_2.png", resident)};
    house->run(flipBook(waving, 0.5f));
    float way = house->position.x + width;
    house->run(sequence(moveBy(way / int(road->speed), {-way, 0}), [this, house] { removeNode(house); }), passing)->speed = road->pace;
    auto sign = house->add(Sprite::frame("2_{}.png", wish), {width, 0});
    sign->anchor = {1, 0};
    housesOnRoad.push_back({house, sign, resident, wish});
}

// Who has got nothing comes again after the others.
void GameDelivery::removeNode(Node* sprite) {
    auto house = std::ranges::find_if(housesOnRoad, [&](auto& one) { return one.sprite.get() == sprite; });
    if (!house->isDelivered) houseQueue.push_back(house->resident);
    sprite->remove();
    housesOnRoad.erase(house);
}

void GameDelivery::onClickGift(int kind) {
    if (giftsBlocked || kind == heldKind) return;
    playThemeEffect("ui_base_2.mp3");
    holdGift(kind);
    heldGift->showFrame("4_{}.png", kind);
    heldGift->stopActions();
    heldGift->scale = 0;
    heldGift->position = rack;
    heldGift->run(together(scaleTo(0.3f, 1).elasticOut(0.3f), jumpBy(0.5f, {}, 20)));
}

void GameDelivery::holdGift(int kind) {
    heldKind = kind;
    heldGift->opacity = kind == noGift ? 0 : 255;
    for (int each = 1; each <= giftKinds; each++) {
        auto button = giftMenu->child<MenuItem>(each);
        button->enabled = each != kind;
        button->scale = each == kind ? 1 : 0.8f;
    }
}

void GameDelivery::checkGift() {
    if (heldKind == noGift || housesOnRoad.empty()) return;
    for (auto& house : housesOnRoad) {
        if (house.isDelivered || house.isRefused) return;
        Point signFoot = house.sprite->toParent() * Point(house.sprite->size.width - house.sign->size.width, 0);
        Rect gift = heldGift->box();
        if (heldKind == house.wish) signFoot.x = std::clamp(gift.middle().x, signFoot.x, signFoot.x + house.sign->size.width);
        if (!gift.has(signFoot)) continue;
        if (refusalLatch) return;
        if (heldKind == house.wish) return deliver(house);
        house.isRefused = true;
        return stall();
    }
    refusalLatch = false;
}

void GameDelivery::deliver(House& house) {
    stage->add(Sprite::frame("4_{}.png", heldKind), heldGift->position)
        ->run(sequence(together(fadeOut(0.5f), moveBy(0.5f, {0, 200})), removeSelf()));
    holdGift(noGift);
    changeFace(happy);
    house.isDelivered = true;
    showGetItemPopup(sheets::find("{}.png", house.resident), 0);
    say("snd_char{}.mp3", house.resident);
    if (++deliveredCount < residents) {
        setPace(std::min(road->pace + 0.2f, 2.f));
        scheduleHouses();
        driver->run(hops({{100, 0.6f}, {20, 0.3f}, {5, 0.1f}}));
        return;
    }
    stage->stopTimer("gifts");
    setPace(1);
    driver->rotation = -20;
    driver->run(sequence(hops({{200, 0.7f}, {50, 0.3f}, {10, 0.2f}}), [this] { driver->rotation = 0; }));
    stage->after(3, [this] { endGame(); });
}

void GameDelivery::stall() {
    changeFace(sad);
    playThemeEffect("game_base_6.mp3");
    refusalLatch = true;
    setPace(1);
    stage->stopTimers();
    setStanding(true);
    auto cross = heldGift->add(packSprite("x.png"), heldGift->middle());
    cross->scale = 0.5f;
    driver->parent()->run(shake({0, 1}, 0.025f, 20));   // the driver itself is held
    stage->after(2, [this, cross] {
        cross->remove();
        setStanding(false);
        driveOn();
    });
}

void GameDelivery::driveOn() {
    changeFace(calm);
    stage->every(0.1f, [this](float) { checkGift(); }, "gifts");
    scheduleHouses();
}

void GameDelivery::setPace(float pace) {
    road->pace = pace;
    for (auto& house : housesOnRoad) house.sprite->action(passing)->speed = pace;
}

void GameDelivery::scheduleHouses() { stage->every(basePeriod / road->pace / 2, [this](float) { makeHouse(); }, "houses"); }

void GameDelivery::setStanding(bool stands) {
    giftsBlocked = stands;
    std::vector<Node*> moving{road.get(), driver.get(), heldGift.get()};
    for (auto& house : housesOnRoad) moving.push_back(house.sprite.get());
    for (auto node : moving) stands ? node->pause() : node->resume();
}

void GameDelivery::changeFace(int face) {
    Util::changeSpineFace(driver, heroIndex, face, "source/3_5_head");
    if (face == happy) stage->after(1, [this] { changeFace(calm); });
}

void GameDelivery::endGame() {
    stage->stopTimers();
    initEndingScene();
}
