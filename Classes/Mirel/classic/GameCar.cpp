/*
 * Keeps the car near one spot while `distance` grows and the slots, whose x counts along the whole
 * road, come towards it. gameSchedule scrolls at a pace set by the car's state, lays half of the
 * slots anew when the end of the road draws near, then places those in use and acts on the ones
 * that the car's box meets. A slot's kind decides what happens, and changing it to Nothing or
 * PassedHurdle keeps it from happening twice. Being stuck, skidding and fever each end by a
 * delayed call, and a finished letter run leads to finish.
 */
#include "Mirel/classic/GameCar.h"
#include "task/Motions.h"
#include "task/Stars.h"

const InMenu<GameCar> inMenu{Theme::Mirel, 0, 0};

namespace {
constexpr Point onTheRoad{135, 122};
constexpr float chin = 92;                        // above the wheels
constexpr int roadY = 120, lowY = 150, highY = 340;
constexpr float drivingPace = 500, skidPace = 625, feverPace = 1125;
constexpr float backPeriod = 2048, shadowWidth = 209;
constexpr int half = 10;
enum Face { Glad = 1, Sad = 2, Startled = 4 };
// One above the jump's tag, so that the two actions can be told apart.
constexpr int skidding = CarRide::jumping + 1;    // the car's action

char letter(int number) { return char('a' + number); }
}

bool GameCar::init() { return ClassicGame::init({"data_item", "data_card", "img_house"}, {0, Glad, Sad, Startled}, chin); }

void GameCar::buildPlay() {
    auto endless = [this](const std::string& file, Point at, Point anchor) {
        auto back = stage->add(TiledSprite::file(file, {}), at);
        back->size = {W, back->picture() ? back->picture()->size.height : 0};
        back->anchor = anchor;
        return back;
    };
    farBack = endless(pack("back1.jpg"), {0, H}, {0, 1});
    nearBack = endless(pack("back2.jpg"), {}, {});
    nearBack->scale.y = 1.02f;
    houseSprite = stand(stage->add(Sprite::create(), {3000, 130}, 2), {1, 0});

    carShadow = stage->add(packSprite("car_shadow.png"), {onTheRoad.x, 130}, 2);
    carSprite = stand(stage->add(packSprite("car.png"), onTheRoad, 4));
    addHeroFace(carSprite, 87, {-0.4f, 0.4f});
    ride = {carSprite, carShadow, onTheRoad};
    bounce();
    sitUp();

    for (auto& slot : slots) {
        slot = {.sprite = stand(stage->add(Sprite::create(), {}, 3), {}),
                .shadow = stand(stage->add(packSprite("car_shadow.png"), {}, 2), {0, 0.5f})};
        slot.shadow->opacity = 0;
    }
}

void GameCar::initGame() {
    isGameOver = secondHalfNext = isStuck = isSkid = isFever = false;
    distance = 10000;
    letterRun = LetterRun();
    letters = alphabet.deal();
    layHalf(0, int(distance) + 3800);
    say("voice.mp3");
    shuffle(houseNumbers);
    houseCount = 0;
    nextHouse();

    onFrame([this](float dt) { gameSchedule(dt); });
    onTap([this](Point) { if (!ride.isJumping && !isStuck && !isSkid) setJump(); });
}

// The road

void GameCar::gameSchedule(float dt) {
    scroll(dt * (isStuck ? 0 : isSkid ? skidPace : isFever ? feverPace : drivingPace));
    if (houseSprite->position.x <= -1000) nextHouse();
    // While secondHalfNext is false, slots 0 to 9 were laid last: slot 9 is the end of the road so
    // far, and 10 to 19 follow from 700 beyond it. With slot 9 at 18000, that happens at distance
    // 15600, and the next slot lies at 18700.
    if (int lastX = slots[secondHalfNext ? 2 * half - 1 : half - 1].x; distance + 2400 >= lastX) {
        layHalf(secondHalfNext ? 0 : half, lastX + 700);
        secondHalfNext = !secondHalfNext;
    }

    Rect car{carSprite->position - Point(32, 32), Size(64, 100)};
    for (auto& slot : slots) {
        if (slot.kind == Nothing) continue;
        Point at{slot.x - distance, slot.y};
        slot.sprite->position = at;
        slot.shadow->position.x = at.x - 5;
        // This moves the slot and not the sprite, and the test below still uses the place from
        // before; the step shows in the next frame.
        if (slot.kind == Letter) pull(slot, dt);
        if (!car.meets({at.x, at.y - 50, 100, 100})) continue;

        switch (slot.kind) {
            case Letter: takeLetter(slot); break;
            case FeverItem: if (!isFever) takeFever(slot); break;
            case LowHurdle: if (!isSkid) isFever ? knockAway(slot) : skidOn(slot); break;
            // at.x is the hurdle's left edge. A car whose middle is still to the left of it has
            // run into the front; one beyond it has come down from above.
            case TallHurdle: isFever ? knockAway(slot) : carSprite->position.x < at.x ? crashInto(slot) : rideOver(slot); break;
            default: break;
        }
    }
}

void GameCar::scroll(float by) {
    distance += by;
    farBack->scroll.x = std::fmod(farBack->scroll.x - 0.2f * by, backPeriod);
    nearBack->scroll.x = std::fmod(nearBack->scroll.x - by, backPeriod);
    houseSprite->position.x -= 0.8f * by;
}

void GameCar::nextHouse() {
    // The count wraps round the shuffled numbers. At the usual pace a house takes 10 seconds from
    // 3000 to -1000, at 0.8 * 500 a second.
    int number = houseNumbers[houseCount++ % houseNumbers.size()];
    std::vector waving{sheets::find("1_{}.png", number), sheets::find("1_{}_2.png", number)};   // unchecked: no house 6 or 9
    houseSprite->stopActions();
    houseSprite->run(animate(FrameAnimation::create(waving, 0.5f)).forever());
    houseSprite->position.x = 3000;
}

void GameCar::layHalf(int first, int x) {
    for (int i = first; i < first + half; i++) {
        lay(slots[i], x);
        x += dice(10) * 20 + 500;
    }
}

void GameCar::lay(Slot& slot, int x) {
    bool isHigh = coin();
    int lot = dice(50);
    slot.kind = lot <= 30 ? Letter : lot <= 33 ? LowHurdle : lot <= 40 ? TallHurdle : FeverItem;
    bool isHurdle = slot.kind == LowHurdle || slot.kind == TallHurdle;
    slot.x = x;
    slot.y = isHurdle ? roadY : isHigh ? highY : lowY;
    slot.isPulled = false;
    // The slot may have been hidden or faded out when it was last used.
    slot.sprite->opacity = 255;
    slot.shadow->opacity = isHurdle ? 255 : 0;

    if (slot.kind == FeverItem) return slot.sprite->showFrame("item.png");
    if (slot.kind == Letter) {
        slot.number = letterRun.getNextItem();
        return slot.sprite->showFrame("{}.png", letter(letters[slot.number]));
    }
    slot.number = slot.kind == LowHurdle ? 1 : dice(3) + 2;
    slot.sprite->showFrame("hurdle{}.png", slot.number);
    float width = (slot.sprite->size.width + 10) / shadowWidth;
    slot.shadow->position.y = slot.y + 10;
    slot.shadow->scale = {width, 1.6f * width};
    // Done after the shadow is placed, so that this hurdle sinks by 5 and its shadow does not.
    if (slot.number == 4) slot.y -= 5;
}

// A letter that has once come near a car in fever follows it.
void GameCar::pull(Slot& slot, float dt) {
    Point way = carSprite->position + Point(0, 70) - slot.sprite->position;
    if (isFever && way.length() < 400) slot.isPulled = true;
    // A way of no length has no direction, and the next line would divide by zero.
    if (!slot.isPulled || way == Point()) return;
    Point step = way / way.length() * 600 * dt;
    // Fractions are dropped: a way of {-180, 240} with a dt of 0.02 gives a step of {-7.2, 9.6},
    // and the slot moves by -7 and 9.
    slot.x += int(step.x);
    slot.y += int(step.y);
}

// What the car meets

void GameCar::useUp(Slot& slot) {
    slot.kind = Nothing;
    slot.sprite->opacity = slot.shadow->opacity = 0;
}

void GameCar::takeLetter(Slot& slot) {
    hopAway(slot.sprite, slot.sprite->position);
    useUp(slot);
    if (letterRun.take(slot.number)) {
        int won = letters[slot.number];
        showHeroFaceFor(Glad, 1);
        showGetItemPopup(sheets::find("card_{}.png", letter(won)), won);
    }
    if (letterRun.isOver()) finish();
    else playThemeEffect("game_base_2.mp3");
}

void GameCar::takeFever(Slot& slot) {
    // This comes first because endSlide restores the usual face, which would otherwise replace the
    // glad one.
    if (isSkid) endSlide();
    isFever = true;
    playPack("game_car_5.mp3");
    showHeroFace(Glad);
    whirlStars(carSprite, 1.6f);
    carSprite->after(5, [this] { endFever(); });
    hopAway(slot.sprite, slot.sprite->position);
    useUp(slot);
}

void GameCar::skidOn(Slot& slot) {
    useUp(slot);
    knockDown(Startled);
    playPack("game_car_4.mp3");
    isSkid = true;
    carSprite->run(sequence(tremble({20, 0}, 0.2f, 4), [this] { endSlide(); }), skidding);
}

void GameCar::crashInto(Slot& slot) {
    slot.kind = PassedHurdle;
    slot.sprite->run(fadeOut(1));
    slot.shadow->run(fadeOut(1));
    stuckAnimation();
    // The skid's action goes too, and with it the call to endSlide, so isSkid is cleared by hand
    // below. The bounce is lost as well, until endStuck starts it again.
    carSprite->stopActions();
    carSprite->scale = 1;
    knockDown(Sad);
    isSkid = false;
    isStuck = true;
    playPack("game_car_2.mp3");
    carSprite->run(sequence(tremble({0, 5}, 0.05f, 20), [this] { endStuck(); }));
}

void GameCar::rideOver(Slot& slot) {
    slot.kind = PassedHurdle;
    // The height follows from the hurdle's number: 180 for hurdle 2 and 200 for hurdle 3.
    ride.leap(place({carSprite->position.x, 20 * slot.number + 140}));
    playPack("game_car_3.mp3");
}

void GameCar::knockAway(Slot& slot) {
    // With this kind gameSchedule no longer places the slot, so the actions below can carry sprite
    // and shadow off. They stay visible, unlike after useUp.
    slot.kind = Nothing;
    playPack("game_car_6.mp3");
    slot.sprite->run(knockedAway());
    slot.shadow->run(together(moveTo(0.5f, {1500, slot.shadow->position.y}), scaleBy(0.5f, 0.5f)));
}

// The car and its driver

void GameCar::setJump() {
    playPack("game_car_1.mp3");
    ride.jump();
}

// With the head askew.
void GameCar::knockDown(int face) {
    ride.fallBack();
    heroFace->stopActions();
    heroFace->rotation = -10;
    showHeroFace(face);
}

void GameCar::bounce() { carSprite->run(sequence(scaleTo(0.3f, {1, 0.9f}), scaleTo(0.5f, 1).backOut()).forever()); }

void GameCar::sitUp() {
    restoreFace();
    heroFace->stopActions();                      // a skid that a fever has cut short ends twice
    heroFace->rotation = -3;
    heroFace->run(wobble(6, 0.3f).forever());
}

void GameCar::endSlide() {
    isSkid = false;
    sitUp();
}

// Eight calls, for steps 0 to 7, scroll by -20, -19 and so on to -13, so the road slips back by
// 132. gameSchedule adds no pace of its own meanwhile, because crashInto sets isStuck.
void GameCar::stuckAnimation(int recoilStep) {
    scroll(recoilStep - 20);
    if (recoilStep < 7) stage->after(0.016f, [=, this] { stuckAnimation(recoilStep + 1); });
}

void GameCar::endStuck() {
    isStuck = false;
    bounce();
    sitUp();
}

void GameCar::endFever() {
    isFever = false;
    restoreFace();
}

// The road is cleared; after a last stretch the world stands still, and the car drives out of it.
void GameCar::finish() {
    isGameOver = true;
    isFever = false;
    stage->stopTouches();
    // takeLetter gets here from within gameSchedule's loop; as their kind is now Nothing, the
    // slots still to come there are skipped.
    for (auto& slot : slots) {
        slot.sprite->stopActions();
        slot.shadow->stopActions();
        useUp(slot);
    }
    after(3, [this] { endGame1(); });
}

void GameCar::endGame1() {
    for (auto& driving : {carSprite, carShadow}) driving->run(moveBy(2, {1000, 0}));
    endAfter(3);
}
