#include "Mirel/classic/GameJump.h"
#include "task/Motions.h"
#include "task/WhileHeld.h"

const InMenu<GameJump> inMenu{Theme::Mirel, 0, 8};

namespace {
constexpr Color nightSky{7, 77, 198};
constexpr float chin = 100, faceInRobot = 140, faceInRocket = 75.5f;
constexpr int ground = 50, lowestCloud = 200, cloudStep = 70;
constexpr float top = 12;                         // a bounce's phase there; it is top * top points high
constexpr float footRoom = 100;                   // the view keeps so much below the robot
constexpr float buttonAtRest = 1.2f, buttonHeld = 1.3f;
constexpr Point moon{836, 450};
enum Face { Glad = 1 };
constexpr int feverItem = 13;                     // a letter's tag is its card

int jitter() { return dice(11) * 4 - 20; }
}

bool GameJump::init() { return ClassicGame::init({"data_item", "data_nemt"}, {0, Glad}, chin); }

void GameJump::buildPlay() {
    stage->add(ColorLayer::create(nightSky));
    worldLayer = stage->add(Layer::create(), {}, 1);
    worldLayer->add(backdrop("bg1.jpg"));
    for (auto layer : {&backCloudLayer, &cloudLayer, &itemLayer}) *layer = worldLayer->add(Layer::create(), {}, 1);
    topBack = worldLayer->add(backdrop("bg2.jpg"));
    topBack->visible = false;

    robotNode = stand(worldLayer->add(Sprite::create(), {-160, ground}, 2));
    robotSprite = stand(robotNode->add(Sprite::create()));
    addHeroFace(robotSprite, faceInRobot, 0.35f)->run(wobble(6, 0.3f).forever());
    becomeRobot();

    leftButton = stage->add(Sprite::frame("button_left.png"), {50, 50}, 2);
    rightButton = stage->add(Sprite::frame("button_left.png"), {W - 50, 50}, 2);
    rightButton->flippedX = true;
    holdButtonsStill();
}

void GameJump::initGame() {
    itemPopupClass = 0;
    isStarted = isFever = isGameOver = false;
    letGo();
    itemsToFever = dice(5) + 8;
    jumpPhase = landingLevel = 0;
    baseHeight = ground;
    standingCloud = nullptr;
    robotSprite->scale.x = -1;
    robotNode->run(sequence(moveBy(3, {300, 0}), [this] { isStarted = true; }));

    letterRun = LetterRun(11, LetterRun::FromTheEleventh);
    letters = alphabet.deal();
    layTower();
    say("voice.mp3");

    onFrame([this](float dt) { if (!isGameOver) gameSchedule(dt); });
    whileHeld(stage, [this](const Touch& touch) { return steer(touch.at); }, [this] { letGo(); });
}

// On its way the robot may pass a finger that lies still, and goes on to the edge. One that slides steers anew.
bool GameJump::steer(Point finger) {
    if (!isStarted || isGameOver || isWaiting()) return false;
    if (direction != Straight && finger.distance(steeredFrom) < Touch::roll) return true;
    if (direction == Straight) showEffect(finger);
    steeredFrom = finger;
    bool isOnLeft = leftButton->box().has(finger), isOnRight = rightButton->box().has(finger);   // an arrow means its own side, also beside it
    direction = isOnLeft || (!isOnRight && robotNode->position.x > finger.x) ? Left : Right;
    holdButtonsStill();
    (direction == Left ? leftButton : rightButton)->scale = buttonHeld;
    if (!isFever) robotSprite->scale.x = direction == Left ? 1 : -1;
    return true;
}

void GameJump::letGo() {
    direction = Straight;
    holdButtonsStill();
    if (isGameOver) return;
    for (int place = 0; auto& button : {leftButton, rightButton})
        button->run(pulseInTurn(place++, 1.2f * buttonAtRest, 0.2f, buttonAtRest));
}

void GameJump::holdButtonsStill() {
    for (auto& button : {leftButton, rightButton}) {
        button->stopActions();
        button->scale = buttonAtRest;
    }
}

// The tower

void GameJump::layTower() {
    for (auto& layer : {backCloudLayer, cloudLayer, itemLayer}) layer->removeChildren();
    nextCloudY = lowestCloud;
    nextBackCloudY = 400;
    makeBackCloud();
    makeCloud(1);
}

void GameJump::makeBackCloud() {
    for (int i = 0; i < 100; i++) {
        int x = 90 * dice(10) + dice(100);
        nextBackCloudY += dice(100) + 50;
        backCloudLayer->add(packSprite("bg_cloud.png"), {x, nextBackCloudY})->scale = dice(7) * 0.1f + 0.4f;
    }
}

// Ten flights of five steps, to the right and back. In those to the right one step is missing, but for the very first.
void GameJump::makeCloud(int first) {
    int gap = dice(3) + 1;
    for (int i = first; i < 50; i++) {
        int column = i % 5;
        bool goesRight = i % 10 < 5, isTurn = column == 4;
        if (goesRight && (i >= 5 || first == 0)) {
            if (isTurn) gap = dice(3) + 1;
            else if (column == gap) continue;
        }
        Point at{(goesRight ? 110 + 200 * column : 920 - 200 * column) + jitter(), nextCloudY + jitter()};
        nextCloudY += cloudStep;
        auto cloud = cloudLayer->add(packSprite("cloud.png"), at);
        nextCloudAnimation(cloud, dice(7) <= 2 && !isTurn ? makeItem(at) : nullptr);
    }
}

GameJump::Item* GameJump::makeItem(Point on) {
    auto item = itemLayer->add(make<Item>(), on);
    stand(item);
    if (itemsToFever < 1) {
        item->tag = feverItem;
        item->showFrame("item.png");
        itemsToFever = dice(8) + 10;
    } else {
        item->tag = letterRun.getNextItem();
        item->showFrame("{}.png", char('a' + letters[item->tag]));
        itemsToFever--;
    }
    return item;
}

void GameJump::nextCloudAnimation(Sprite* cloud, Ref<Item> item) {
    auto drift = sequence(wait(dice(10) * 0.02f), bobbing(3, 0.7f).times(dice(4) + 1));
    cloud->run(sequence(drift, [=, this] { nextCloudAnimation(cloud, item); }));
    if (item && item->parent() && !item->isPulled) item->run(drift);
}

// The climb

void GameJump::gameSchedule(float dt) {
    float& x = robotNode->position.x;
    if (direction != Straight) x = std::clamp(x + int(direction) * 600 * dt, 40.f, W - 40);
    isFever ? soar(dt) : bounce(dt);

    if (auto clouds = cloudLayer->children(); clouds.size() < 25) {
        makeCloud(0);
    } else {
        for (auto& cloud : clouds) {
            if (!isFever && jumpPhase > top) checkCloud(cloud);
            if (isFarBelow(cloud)) cloud->remove();
        }
        checkItems(dt);
        if (isGameOver) return;
    }

    if (auto clouds = backCloudLayer->children(); clouds.size() < 50) makeBackCloud();
    else
        for (auto& cloud : clouds)
            if (isFarBelow(cloud)) cloud->remove();
}

void GameJump::bounce(float dt) {
    float y = baseHeight + top * top - (jumpPhase - top) * (jumpPhase - top);
    if (jumpPhase > top && y < ground) {
        standingCloud = nullptr;
        landingLevel = ground;
        playPack("game_jump_1.mp3");
        // After a fall from high up the lowest steps are gone, and there would be no way back.
        if (cloudLayer->children().front()->position.y > lowestCloud + cloudStep / 2) layTower();
    }
    jumpPhase += 2 * top * dt;
    if (landingLevel > 0 && y <= landingLevel) land();
    if (jumpPhase < 0) {
        jumpPhase += dt;
        y = baseHeight;
    }
    robotNode->position.y = y;
}

void GameJump::land() {
    jumpPhase = -2;
    baseHeight = std::exchange(landingLevel, 0);
    robotNode->scale.y = 0.85f;
    robotNode->run(scaleTo(1, 1).elasticOut(0.3f));
    follow();
    playPack("game_jump_1.mp3");
    if (standingCloud) standingCloud->run(sequence(jumpBy(0.2f, {}, -15), sequence(scaleTo(0.1f, 0.95f), scaleTo(0.1f, 1)).times(3)));
}

// The rocket gathers itself, creeps up the screen while the world races down, and sinks back in its last second.
void GameJump::soar(float dt) {
    constexpr float takeOff = 0.8f, lastSecond = 3, speed = 840;
    if (feverTime <= takeOff) {
        baseHeight += 7 * feverTime * dt;
    } else {
        baseHeight += speed * dt;
        float heightOnScreen = footRoom + 30 * feverTime;
        if (feverTime > lastSecond) {
            baseHeight -= 2 * feverTime;
            heightOnScreen = 220 - 120 * (feverTime - lastSecond);
        }
        worldLayer->position.y = heightOnScreen - baseHeight;
    }
    feverTime += dt;
    robotNode->position.y = baseHeight;
}

void GameJump::follow() {
    worldLayer->stopActions();
    worldLayer->run(moveTo(0.4f, {0, std::min(0.f, footRoom - baseHeight)}));
}

bool GameJump::isFarBelow(const Node* thing) const { return baseHeight - thing->position.y > 2 * H; }

bool GameJump::isUnderFoot(const Node* thing) const { return thing->box().meets({robotNode->position - Point(30, 0), Size(60, 10)}); }

void GameJump::checkCloud(Node* cloud) {
    if (!isUnderFoot(cloud)) return;
    landingLevel = int(cloud->position.y);
    standingCloud = cloud;
}

// One at most is taken in a frame.
void GameJump::checkItems(float dt) {
    for (auto& child : itemLayer->children()) {
        auto item = static_cast<Item*>(child.get());
        if (checkItem(item)) return item->remove();
        if (item->tag != feverItem) pull(item, dt);
        if (isFarBelow(item)) item->remove();
    }
}

bool GameJump::checkItem(Sprite* item) {
    if (!isUnderFoot(item) || (item->tag == feverItem && isFever)) return false;
    hopAway(item, item->position + worldLayer->position);
    item->tag == feverItem ? takeFever(item) : takeLetter(item);
    return true;
}

void GameJump::pull(Item* item, float dt) {
    Point way = robotNode->position - item->position;
    if (isFever && std::abs(way.x) < 1000 && std::abs(way.y) < 300) item->isPulled = true;
    if (item->isPulled && way != Point()) item->position += way / way.length() * 2000 * dt;
}

void GameJump::takeLetter(Sprite* item) {
    playThemeEffect("game_base_2.mp3");
    if (!letterRun.take(item->tag)) return;
    if (letterRun.isOver()) showHeroFace(Glad);       // all the way to the moon
    else if (!isFever) showHeroFaceFor(Glad, 1);
    showGetItemPopup(item->picture(), letters[item->tag]);
    if (letterRun.isOver()) flyToTheMoon(item->position.y);
}

// The rocket

void GameJump::takeFever(Sprite* item) {
    isFever = true;
    feverTime = 0;
    jumpPhase = 5;                                // the bounce goes on from here afterwards
    landingLevel = 0;                             // and not onto the cloud that it has left
    showHeroFace(Glad);
    becomeRocket(item->position.y, 0.6f, 30);
    robotSprite->after(4, [this] { endFever(); });
}

void GameJump::becomeRocket(float height, float crouchSeconds, int shakes) {
    playPack("game_jump_2.mp3");
    direction = Straight;
    baseHeight = height;
    follow();
    robotSprite->stopActions();
    robotSprite->scale = 1;
    robotSprite->run(sequence(scaleTo(crouchSeconds, {1, 0.85f}), wait(0.2f), scaleTo(0, {1, 0}), scaleTo(0.5f, 1).elasticOut(0.3f)));
    robotSprite->run(tremble({0, 5}, 0.02f, shakes));
    robotSprite->showFrame("nemt_rocket1.png");
    robotSprite->run(flipBook("nemt_rocket{}.png", {1, 2}, 1 / 24.f));
    heroFace->position = {faceInRocket, chin - 15};
}

void GameJump::becomeRobot() {
    robotSprite->stopActions();
    robotSprite->showFrame("nemt.png");
    heroFace->position.x = faceInRobot;
    restoreFace();
}

void GameJump::endFever() {
    isFever = false;
    becomeRobot();
    worldLayer->position.y = footRoom - baseHeight;
}

void GameJump::flyToTheMoon(float from) {
    isGameOver = true;
    isFever = false;
    holdButtonsStill();
    becomeRocket(from, 1, 40);
    topBack->position.y = 2 * H - worldLayer->position.y;
    topBack->visible = true;

    auto afterLiftOff = [](Action action) { return sequence(wait(1.2f), action); };
    worldLayer->run(afterLiftOff(moveTo(2.2f, {0, -topBack->position.y})));
    robotNode->run(afterLiftOff(together(moveTo(2.8f, topBack->position + moon), scaleTo(2.8f, 0.1f))));
    for (auto& fading : {robotSprite, heroFace}) fading->run(afterLiftOff(fadeOut(2.8f)));
    endAfter(5);

    itemLayer->removeChildren();
    for (auto& layer : {cloudLayer, backCloudLayer})
        for (auto& cloud : layer->children())
            if (cloud->position.y > baseHeight + H) cloud->remove();
}
