#include "Mirel/classic/GameFruit.h"
#include "common/Paint.h"
#include "task/Draws.h"
#include <ranges>

const InMenu<GameFruit> inMenu{Theme::Mirel, 0, 6};

namespace {
constexpr Point spots[] = {{160, 250}, {270, 380}, {440, 440}, {450, 250}, {630, 160}, {700, 370}, {830, 190}, {350, 300}, {680, 350}};
constexpr Point toss{0, 1000}, hover{0, 20};
constexpr float hedgeHeight = 60;                 // no touch counts there
constexpr int firstWrongThing = 15, glad = 1;

float stray() { return 5 * dice(9) - 20; }
}

bool GameFruit::init() { return ClassicGame::init({"data_item", "data_other"}, {0, glad}, 112, -0.45f); }

void GameFruit::buildPlay() {
    backSprite = stage->add(backdrop("bg.jpg"));
    for (int i = int(fruits.size()) - 1; i >= 0; i--)   // where two overlap, the first lies on top
        fruits[i] = {stage->add(Sprite::create(), -toss, 1)};
    stage->add(backdrop("bg2.png"), {}, 2);
    fennicSprite = stand(stage->add(Sprite::frame("fennic1.png"), {100, 0}));   // both behind the fruit, or they would hide some

    auto kidBody = stand(stage->add(Sprite::frame("kid_body.png"), {916, 0}));
    kidBody->run(breathing());
    hooded(addHeroFace(kidBody, 150, 0.45f));     // beside the basket, and clear of the nearest spot
    basketMarker = stand(kidBody->add(Sprite::frame("01.png"), {kidBody->middle().x - 20, 10}));
    basketMarker->scale = 0.5f;
    basketMarker->opacity = 0;
    kidBody->add(Sprite::frame("kid_basket.png"), {kidBody->middle().x + 3, 30});
}

void GameFruit::decorateEnding(Sprite* picture) {
    constexpr Point heap[] = {{512, 318}, {452, 282}, {574, 286}, {484, 260}, {542, 256}};
    for (size_t i = 0; i < std::min(cardValues.size(), std::size(heap)); i++)
        picture->add(Sprite::frame("{:02}.png", cardValues[i] + 1), heap[i])->scale = 0.73f;
    picture->add(Sprite::frame("ed_basket.png"), {512, 208});
}

void GameFruit::gameBegin() {
    waves = {};
    slotItems = itemList.deal();
    setFruit(true);
    say("voice.mp3");
    onFinger(stage, [this](const Touch& touch) {
        if (touch.at.y >= hedgeHeight) touchFruit(touch.at);
        return true;
    });
}

void GameFruit::setFennicAnimation(const std::vector<int>& frames, float secondsEach) {
    fennicSprite->stopActions();
    fennicSprite->scale = 1;
    fennicSprite->run(flipBook("fennic{}.png", frames, secondsEach));
}

void GameFruit::setFruit(bool first) {
    float delay = first ? 4 : 1;
    setFennicAnimation({1}, delay);
    fennicSprite->run(breathing());
    fennicSprite->after(delay, [this] { setFennicAnimation({2, 3}, 0.35f); });

    int goodCount = 2 * waves.cardsWon() / 5 + 3, badCount = int(goodCount / 1.9);
    waves.send(goodCount, badCount);
    std::vector kinds(goodCount, Kind::Right);
    kinds.insert(kinds.end(), badCount, Kind::Wrong);
    shuffle(kinds);
    auto spotOrder = shuffledNumbers(0, fruits.size());
    for (size_t i = 0; i < kinds.size(); i++) {
        auto& [sprite, kind] = fruits[spotOrder[i]];
        kind = kinds[i];
        sprite->position = spots[spotOrder[i]] + Point{stray(), stray()} - toss;
        sprite->opacity = 255;
        sprite->showFrame("{:02}.png", kind == Kind::Wrong ? firstWrongThing + dice(3) : item());
        sprite->run(sequence(wait(delay), jumpBy(1, toss, 200), moveBy(0.5f, hover), moveBy(0.5f, -hover), moveBy(1, -toss).expoIn(),
                             [this] { countFruit(); }));
        delay += 0.4f + 0.1f * dice(3);
    }
}

void GameFruit::touchFruit(Point finger) {
    showEffect(finger);
    auto fromBehind = std::views::reverse(fruits);
    auto fruit = frontAt(fromBehind, finger, [](Fruit& one) { return one.kind == Kind::Taken ? nullptr : one.sprite.get(); });
    if (!fruit) return void(playThemeEffect("game_base_5.mp3"));
    fruit->sprite->stopActions();
    if (std::exchange(fruit->kind, Kind::Taken) == Kind::Wrong) refuse(fruit->sprite);
    else pick(fruit->sprite);
}

void GameFruit::refuse(Sprite* thing) {
    playThemeEffect("game_base_6.mp3");
    thing->scale = 1.2f;
    thing->run(sequence(wait(0.2f), scaleTo(0, 1)));
    thing->run(sequence(wait(0.5f), fadeOut(0.5f), [this] { countFruit(); }));
    backSprite->stopActions();
    backSprite->position = {};
    backSprite->run(sequence(moveBy(0.03f, {0, -4}), moveBy(0.03f, {0, 4}), moveBy(0.03f, {-4, 0}), moveBy(0.03f, {4, 0})).times(8));
    stage->add(Sprite::frame("x.png"), thing->position, 10)->run(sequence(fadeOut(0.5f), removeSelf()));
}

void GameFruit::pick(Sprite* fruit) {
    playPack("game_fruit_1.mp3");
    fruit->opacity = 0;
    fruit->after(0.7f, [this] { countFruit(); });

    auto flying = stage->add(Sprite::of(Ref<Frame>(fruit->picture())), fruit->position, 10);
    flying->run(rotateBy(0.7f, 360));
    flying->run(sequence(scaleTo(0.2f, 1.2f), wait(0.2f), scaleTo(0, 1), scaleTo(0.5f, 0.5f), fadeOut(0.3f), removeSelf()));
    flying->run(sequence(wait(0.2f), moveTo(0.5f, basketMarker->toWorld({basketMarker->middle().x, 100}))));
    if (waves.catchOne()) winCard();
}

void GameFruit::winCard() {
    setFennicAnimation({4, 5}, 0.3f);
    showGetItemPopup(sheets::find("{:02}_1.png", item()), item() - 1);
    showHeroFaceFor(glad, 1.8f);
    heroFace->rotation = -3;
    heroFace->run(sequence(wobble(6, 0.3f).times(3), rotateTo(0, 0)));
    basketMarker->showFrame("{:02}.png", item());
    basketMarker->opacity = 255;
    basketMarker->run(sequence(jumpBy(0.5f, {}, 50), wait(0.5f), fadeOut(0.5f)));
}

void GameFruit::countFruit() {
    if (waves.oneIsGone()) waves.areAllWon() ? endAfter(2) : setFruit(false);
}
