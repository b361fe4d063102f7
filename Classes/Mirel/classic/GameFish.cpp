#include "Mirel/classic/GameFish.h"
#include "task/Motions.h"

const InMenu<GameFish> inMenu{Theme::Mirel, 0, 2};

namespace {
constexpr Point whaleAt{843, 190}, rodTip{-270, 275};   // the tip from the whale's middle
constexpr Point mirelSeat{239, 194}, dabuSeat{305, 163}, shadows[] = {{83, 202}, {239, 195}, {305, 164}};
constexpr float chin = 203;                       // in the child's picture
constexpr float waterLine = 35;
constexpr float fullGauge = 10, gaugeAtBite = 6, gaugeForTap = 2, gaugeLoss = 2.1f;
constexpr float biteSoundSeconds = 2.2f;
enum Face { Glad = 1, Sad, Pulling, Startled };
enum Mood { Calm = 1, Excited, Cheering };        // Mirel's and Dabu's pictures
constexpr int tilt = 0;                           // the whale's action
}

bool GameFish::init() { return ClassicGame::init({"bg", "card", "wave", "whaleWave"}, {0, Glad, Sad, Pulling, Startled}, chin); }

void GameFish::buildPlay() {
    stage->add(packSprite("fishing_bg.jpg"), middle());
    auto spout = stage->add(Sprite::create(), {826, 428});
    spout->run(flipBook("fishing_whalewater{}.png", {1, 2, 3}, 0.25f));
    spout->run(tremble({0, H * 0.02f}, 2.5f, 1));
    stage->add(Sprite::frame("fishing_wave2.png"), {W / 2, H * 0.15f}, 1)->run(bob({-10, 0}, 1.5f, 1.5f));
    stand(stage->add(Sprite::frame("fishing_wave1.png"), {512, 0}, 7))->run(bob({10, 0}, 1.5f, 1.5f));

    whaleSprite = stage->add(Sprite::frame("fishing_whale.png"), whaleAt, 3);
    whaleSprite->run(bobbing(-2, 1).forever());
    for (auto at : shadows) whaleSprite->add(Sprite::frame("fishing_shadow.png"), at, 4);
    mirelSprite = stand(whaleSprite->add(Sprite::create(), mirelSeat, 5));
    dabuSprite = stand(whaleSprite->add(Sprite::create(), dabuSeat, 6));
    addHeroFace(whaleSprite->add(Sprite::frame("human.png"), {13, 300}, 8), 172, 0.5f);

    fishLine = stage->add(LayerLine::create(), {}, 9);
    fishLine->start = {571, 464};
    fishLine->width = 2;
    floatSprite = stand(stage->add(Sprite::create(), {558, waterLine}, 11));

    gaugeBack = stage->add(Sprite::frame("down_back.png"), {50, 350}, 12);
    gaugeBack->rotation = -90;
    gaugeBar = gaugeBack->add(ProgressBar::create(sheets::find("down_gage.png")));
    gaugeBar->anchor = {};
    gaugeBack->opacity = gaugeBar->opacity = 0;
}

void GameFish::gameBegin() {
    playEffect(pack("game_fishing_1.mp3"), true);
    say("voice.mp3");
    cardsGiven = 0;
    gameCards = cardDeck.deal();
    biteTimer = 5 + dice(10) * 0.1f;
    showFriends(Calm);
    cast(1);
    onFrame([this](float dt) { gameSchedule(dt); });
    onFinger(stage, [this](const Touch& touch) { return tug(touch.at); });
}

void GameFish::gameSchedule(float dt) {
    if (isCatching) return;
    fishLine->start = whaleSprite->toWorld(whaleSprite->middle() + rodTip);
    if (isBiting) {
        if ((biteSoundTimer -= dt) <= 0) {
            biteSoundTimer = biteSoundSeconds;
            effectSoundId = playPack("game_fishing_2.mp3");
        }
        setGauge(gauge - gaugeLoss * dt);
        if (gauge <= 0) escape();
    } else if ((biteTimer -= dt) <= 0) {
        bite();
    }
    fishLine->end = floatSprite->position + Point(0, 10);
}

// Waiting

void GameFish::makeWave() {
    biteTimer = 3 + dice(11) * 0.1f;
    steadyWhale();
    whaleSprite->run(bobbing(-2, 1).forever());
    cast(0.5f);
}

void GameFish::cast(float bobSeconds) {
    isBiting = isCatching = false;
    floatSprite->stopActions();
    floatSprite->showFrame("fishing_float.png");
    floatSprite->position = {dice(725) + 150, waterLine};
    floatSprite->opacity = 255;
    floatSprite->run(sequence(rotateTo(0.1f, 3), rotateTo(0.1f, -3), rotateTo(0.1f, 0), wait(1.5f)).forever());
    floatSprite->run(bobbing(-2, bobSeconds).forever());
    fishLine->end = floatSprite->position + Point(0, 10);
    fishLine->visible = true;

    heroFace->stopActions();
    restoreFace();
    heroFace->rotation = -1;
    heroFace->run(wobble(2, 0.2f).forever());
    seatFriends();
    for (auto& one : {mirelSprite, dabuSprite}) one->run(jumpBy(0.3f, {}, 2).forever());
}

// On the hook

void GameFish::bite() {
    isBiting = true;
    setGauge(gaugeAtBite);
    gaugeBack->run(fadeTo(0.3f, 200));
    gaugeBar->run(fadeIn(0.3f));
    biteSoundTimer = biteSoundSeconds;
    effectSoundId = playPack("game_fishing_2.mp3");
    music::pause();

    floatSprite->stopActions();
    floatSprite->rotation = 0;
    floatSprite->run(flipBook("fishing_fish{}.png", {1, 2, 3}, 0.35f));
    whaleSprite->run(wobble(-1, 0.2f).forever());
    nextPosition();

    heroFace->stopActions();
    showHeroFace(Startled);
    seatFriends();
    showFriends(Excited);
}

void GameFish::nextPosition() {
    auto [x, y] = floatSprite->position;
    int dy = y > 60 ? -2 : y < 20 ? 2 : dice(5) - 2;
    int dx = x > 974 ? -200 : x < 50 ? 200 : dice(21) * 15 - 150;
    floatSprite->run(sequence(moveBy(0.2f, {dx, dy}), [this] { nextPosition(); }));
}

bool GameFish::tug(Point finger) {
    if (isCatching || !floatSprite->box().has(finger)) return false;
    showEffect(finger);
    whaleSprite->stop(tilt);
    whaleSprite->run(sequence(rotateTo(0, 5), wait(0.3f), rotateTo(0.2f, 0)), tilt);
    showHeroFace(Pulling);
    heroFace->stopActions();
    heroFace->after(0.5f, [this] { setFace(); });

    playThemeEffect(isBiting ? "game_base_5.mp3" : "game_base_6.mp3");
    if (!isBiting) return true;
    setGauge(std::min(gauge + gaugeForTap, fullGauge));
    if (gauge == fullGauge) land();
    return true;
}

// The catch ends, one way or the other

void GameFish::letGo() {
    isCatching = true;
    effects::stop(effectSoundId);
    music::resume();
    fadeAll(gaugeBack, true, 0.3f);
    fishLine->visible = false;
    steadyWhale();
}

void GameFish::escape() {
    letGo();
    playThemeEffect("game_base_6.mp3");
    showHeroFace(Sad);
    showFriends(Calm);
    floatSprite->run(fadeOut(1));
    whaleSprite->run(sequence(tremble({0, -2}, 0.05f, 10), wait(0.5f), [this] { makeWave(); }));
}

void GameFish::land() {
    playThemeEffect("game_base_7.mp3");
    letGo();
    floatSprite->opacity = 0;
    int card = gameCards[cardsGiven++];
    bool isLast = cardsGiven == cardsToWin;

    whaleSprite->run(jumpBy(1, {}, 20, 2));
    showFriends(Cheering);
    heroFace->stopActions();
    showHeroFace(Glad);
    heroFace->rotation = mirelSprite->rotation = dabuSprite->rotation = -3;
    auto rocking = wobble(6, 0.2f).times(isLast ? 10 : 4);
    heroFace->run(rocking);
    mirelSprite->run(rocking);
    dabuSprite->run(sequence(rocking, [this] { calmFriends(); }));

    showGetItemPopup(sheets::find("card_{}.png", card), card);
    if (isLast) endAfter(4);
    else whaleSprite->after(2, [this] { makeWave(); });
}

// Looks

void GameFish::setGauge(float value) {
    gauge = value;
    gaugeBar->percent = gauge * 10;
}

void GameFish::steadyWhale() {
    whaleSprite->stopActions();
    whaleSprite->position = whaleAt;
    whaleSprite->rotation = 0;
}

void GameFish::seatFriends() {
    mirelSprite->stopActions();
    dabuSprite->stopActions();
    mirelSprite->position = mirelSeat;
    dabuSprite->position = dabuSeat;
}

void GameFish::showFriends(int mood) {
    mirelSprite->showFrame("fishing_mirel{}.png", mood);
    dabuSprite->showFrame("fishing_dabu{}.png", mood);
}

void GameFish::setFace() { showHeroFace(isBiting ? Startled : 0); }

void GameFish::calmFriends() {
    mirelSprite->stopActions();                   // her last jerk may be still to come
    mirelSprite->rotation = dabuSprite->rotation = 0;
    showFriends(Calm);
}
