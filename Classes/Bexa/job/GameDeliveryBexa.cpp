/*
 * A shuffled queue of house numbers feeds a timer that sends houses along the scrolling street,
 * while four buttons set which gift the van carries. As the street moves, the gift is compared
 * with the wish of a house in reach: a match serves the house and quickens the street up to a
 * limit, a mismatch halts everything for two seconds and takes the pace back to its start. A house
 * that leaves the screen unserved goes back into the queue, so the game ends once all ten numbers
 * are served.
 */
#include "Bexa/job/GameDeliveryBexa.h"
#include "common/MyMenuItem.h"
#include "task/Motions.h"

const InMenu<GameDeliveryBexa> inMenu{Theme::Bexa, 0, 7};

namespace {
constexpr const char* thanks[] = {   // by house
    "snd_jorb_thanks.mp3", "snd_quon_thanks.mp3", "snd_wemi_yaho.mp3", "snd_gusto_yaho.mp3", "snd_kelpo_thanks.mp3",
    "snd_skav_thanks.mp3", "snd_pirra_yaho.mp3", "snd_pumbo_yaho.mp3", "snd_rulik_thanks.mp3", "snd_quesh_thanks.mp3",
};
constexpr int houseCount = std::size(thanks), mostHurry = 5;
constexpr float buttonX[] = {202, 409, 617, 823}, restingButton = 0.8f;
constexpr float streetPeriod = 6.5f, reach = 100;
constexpr Point giftPlace{107, H - 368};
constexpr int passing = 0;                            // a house's move
enum Track { Reaction = 1, Start = 100 };

void playCommon(const std::string& file) { playEffect("sound/commonAll/common/" + file); }
}

void GameDeliveryBexa::initGame() {
    deliveredCount = giftOnBoard = hurry = 0;
    isJudged = isStopped = false;
    houses.clear();
    houseQueue.clear();
    for (int number = 1; number <= houseCount; number++) houseQueue.push_back(number);
    shuffle(houseQueue);
}

void GameDeliveryBexa::makeBg() {
    makeVehicle();
    street = stage->add(MoveBackGround::create(pack("bg.png"), true, streetPeriod));
    makeButtons();
    narrateAfter(1, 1);
    street->everyStep([this](float) { checkGift(); }, "judge");
    startHouseTimer();
}

// ---- the van and its load

void GameDeliveryBexa::makeVehicle() {
    giftHolder = stage->add(Node::create(), giftPlace, 3);
    vehicle = stage->add(packSkeleton("3"), {172, H - 335}, 2);
    wearFace(vehicle, "face0_0", 0);
    vehicle->play("1", true, Start);
    // A reaction plays once and then gives way to the endless idle. The gift starts to bob at the
    // end of a loop, here or after the first idle loop, which keeps it in time with the van.
    vehicle->onComplete([this](const TrackTime& t) {
        if (t.track == Reaction) vehicle->playAfresh("1", true);
        if (t.track == Reaction || (t.track == Start && t.loops == 1)) bobGift();
    });
}

void GameDeliveryBexa::bobGift() {
    giftHolder->position = giftPlace;
    giftHolder->run(bob({0, 4.3f}, 0.3333f, 0.3333f));
}

void GameDeliveryBexa::react(const std::string& animation) {
    giftHolder->stopActions();
    vehicle->playAfresh(animation, false, Reaction);
}

void GameDeliveryBexa::makeButtons() {
    stage->add(Sprite::frame("5_1.png"), {507, H - 549});
    auto menu = stage->add(AnswerMenu::create());
    for (int gift = 1; gift <= 4; gift++) {
        auto chosen = [=] { return Sprite::frame("{}_2.png", gift + 5); };
        auto button = MenuItem::create(Sprite::frame("{}_1.png", gift + 5), chosen(), [=, this](MenuItem*) { onClickGift(gift); }, chosen());
        buttons[gift - 1] = menu->add(button, {buttonX[gift - 1], H - 548});
    }
    load(0);
}

void GameDeliveryBexa::onClickGift(int gift) {
    if (isStopped) return;
    playCommon("ui_base_2.mp3");
    load(gift);
    auto picture = giftHolder->add(Sprite::frame("4_{}.png", gift));
    picture->scale = restingButton;
    picture->run(together(scaleTo(0.3f, 1).elasticOut(), jumpBy(0.5f, {}, 20)));
}

// The loaded gift's button is disabled and stands at full size, the others are enabled at 0.8.
// With 0 no button matches, so all four are enabled and the van is empty.
void GameDeliveryBexa::load(int gift) {
    giftOnBoard = gift;
    giftHolder->removeChildren();
    for (int i = 0; i < 4; i++) {
        float size = i + 1 == gift ? 1 : restingButton;
        buttons[i]->enabled = i + 1 != gift;
        buttons[i]->scale = size;
        buttons[i]->stopActions();
        buttons[i]->run(pulseInTurn(i + 1, 1.1f * size, 0.2f, size));
    }
}

// ---- the street. Its timers stand still with it

void GameDeliveryBexa::startHouseTimer() {
    street->stopTimer("houses");
    // The interval is worked out once, so a new pace needs a new timer: 6.5 / 1 / 2 gives a house
    // every 3.25 seconds, and the top pace of 2 one every 1.625.
    street->every(streetPeriod / street->pace / 2, [this](float) { makeHouse(); }, "houses");
}

void GameDeliveryBexa::makeHouse() {
    if (houseQueue.empty()) return;
    int number = houseQueue.front(), wish = dice(4) + 1;
    houseQueue.pop_front();
    auto house = Sprite::frame("1_{}.png", number);
    float width = house->size.width;
    house->anchor = {0, 0.5f};
    stage->add(house, {W + dice(W - width), H - 222});
    house->run(animate(FrameAnimation::create({sheets::find("1_{}.png", number), sheets::find("1_{}_2.png", number)}, 0.5f)).forever());
    // The time is worked out without the pace, and the action's own speed does the rest, so
    // setHurry can quicken a house already under way. From x 1500, with a width of 300 and a
    // street speed of 150, it is 12 seconds, or 6 at pace 2.
    auto pass = moveTo((house->position.x + width) / street->speed, {-width, house->position.y});
    house->run(sequence(pass, [this, gone = house.get()] { removeNode(gone); }), passing)->speed = street->pace;

    auto bubble = house->add(Sprite::frame("2_{}.png", wish), {width, 0});
    bubble->anchor = {1, 0};
    houses.push_back({house, bubble, number, wish});
}

void GameDeliveryBexa::removeNode(Node* picture) {
    auto house = std::ranges::find_if(houses, [=](auto& one) { return one.picture.get() == picture; });
    // This keeps every unserved number either in the queue or on the street; a served one is gone
    // for good.
    if (house->answer != Served) houseQueue.push_back(house->number);
    picture->remove();
    houses.erase(house);
}

void GameDeliveryBexa::setHurry(int steps) {
    hurry = steps;
    street->pace = 1 + 0.2f * hurry;
    for (auto& house : houses) house.picture->action(passing)->speed = street->pace;
}

// ---- right or wrong

void GameDeliveryBexa::checkGift() {
    for (auto& house : houses) {
        // Houses are listed in the order they were made, and one already answered ends the check
        // until removeNode takes it out. So a house is judged once, and those listed after it
        // wait.
        if (house.answer != Waiting) return;
        if (giftHolder->position.distance(house.bubble->toWorld({})) >= reach) continue;
        if (isJudged) return;
        if (house.wish == giftOnBoard) return deliver(house);
        // Wishes run from 1 to 4, so an empty van, with 0 on board, counts as wrong too.
        house.answer = Missed;
        return pauseAllAnimation();
    }
    if (!houses.empty()) isJudged = false;
}

void GameDeliveryBexa::deliver(House& house) {
    auto gift = stage->add(Sprite::frame("4_{}.png", giftOnBoard), giftHolder->position, 999);
    gift->run(sequence(together(fadeOut(0.5f), moveBy(0.5f, {0, 200})), removeSelf()));
    // Comes after the picture that flies off, which still needs giftOnBoard for its frame.
    load(0);
    house.answer = Served;
    showGetItemPopup(sheets::find("{}.png", house.number), 0);
    say(thanks[house.number - 1]);
    react("2");
    if (++deliveredCount == houseCount) {
        // The queue is empty by now, so the timer makes no more houses in the three seconds left.
        setHurry(0);
        after(3, [this] { endGame(); });
    } else if (hurry < mostHurry) {
        setHurry(hurry + 1);
        startHouseTimer();
    }
}

void GameDeliveryBexa::pauseAllAnimation() {
    playCommon("game_base_6.mp3");
    isStopped = isJudged = true;
    setHurry(0);
    street->pause();
    for (auto& house : houses) house.picture->pause();
    react("3");
    auto cross = giftHolder->add(Sprite::frame("x.png"), {}, 10);
    cross->scale = 0.5f;
    after(2, [=, this] {
        cross->remove();
        resumeAllAnimation();
    });
}

void GameDeliveryBexa::resumeAllAnimation() {
    isStopped = false;
    street->resume();
    startHouseTimer();
    for (auto& house : houses) house.picture->resume();
}
