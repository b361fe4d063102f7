#include "Bexa/play/GameJumpBexa.h"
#include "task/Motions.h"
#include "task/WhileHeld.h"

const InMenu<GameJumpBexa> inMenu{Theme::Bexa, 2, 8};

namespace {
constexpr int cards = 10, copies = 4, rocket = -1, jumping = 0;
constexpr float pageHeight = 1228, rung = pageHeight / 30, groundY = H - 409, treeScale = 0.8f;
enum Track { Glad = 2, Ignition, Flight, Burnout, LastIgnition = 10, LastFlight };

Action fall() { return moveBy(40, {0, -15000}); }
}

bool GameJumpBexa::init() {
    if (!BexaGame::init({.itemSlots = cards})) return false;
    variant = 0;                                  // so Jorb has the first turn
    return true;
}

void GameJumpBexa::initGame() {
    lettersCollected = copiesPlaced = steering = 0;
    for (int letter = 1; letter <= 26; letter++) letterList.push_back(letter);
    shuffle(letterList);
    touchCounts = {};
    rocketCountdown = dice(8) + 10;
    pages.clear();
    trees.clear();
}

void GameJumpBexa::makeBg() {
    leftArrow = stage->add(Sprite::frame("jump_arrow_1.png"), {58, H - 544}, 1);
    rightArrow = stage->add(Sprite::frame("jump_arrow_2.png"), {964, H - 544}, 1);
    gameLayer = stage->add(Layer::create());
    makeBg(0);
    makeBg(1);

    character = gameLayer->add(packSkeleton("jump_{}", variant == 0 ? "bexa" : "jorb"), {-131, groundY}, 1);
    wearFace(character, "face0_0", 0);
    character->onComplete([this](const TrackTime& t) { animationEnded(t); });
    jumpAnimation();
    character->run(sequence(moveBy(3, {300, 0}), [this] { touchEnabled = true; }));
    character->advance(0);
    characterSize = character->box().size();

    whileHeld(stage, [this](const Touch& touch) {
        if (touchEnabled) steer(touch.at.x <= W / 2 ? -1 : 1);
        return touchEnabled;
    }, [this] { steer(0); });
    stage->everyStep([this](float dt) { update(dt); });
    narrateAfter(1, 1);
}

void GameJumpBexa::steer(int direction) {
    steering = direction;
    leftArrow->scale = direction < 0 ? 1.1f : 1;
    rightArrow->scale = direction > 0 ? 1.1f : 1;
}

void GameJumpBexa::update(float dt) {
    int highest = pages.back()->tag;
    if (lettersCollected == cards) {
        if (cameraHeight() >= pageHeight * (highest + 1)) flyAway();
        return;
    }
    if (steering) character->position.x = std::clamp(character->position.x + steering * 600 * dt, 70.0f, W - 70);
    checkTree();

    if (lettersCollected == cards || cameraHeight() < pageHeight * highest) return;
    makeBg(highest + 1);
    if (pages.size() <= 3) return;
    std::erase_if(trees, [this](auto& tree) { return tree.sprite->parent() == pages.front().get(); });
    pages.front()->remove();
    pages.pop_front();
}

// The forest

// Three flights of five tree tops zigzag up a page. One of them has a gap, and the top after a gap hangs lower.
void GameJumpBexa::makeBg(int n) {
    auto page = gameLayer->add(backdrop("jump_back1.jpg"));
    page->position.y = pageHeight * n;
    page->tag = n;
    pages.push_back(page);
    if (n == 0) page->add(packSprite("jump_back3.png"), {512, H - 525});

    bool followsGap = false;
    for (int row = 0; row < 3; row++) {
        int gap = row == 2 - n % 3 ? dice(3) + 1 : -1;
        bool isFirstRow = n == 0 && row == 0;
        for (int place = 0; place < 5; place++) {
            Point jitter{dice(21) - 10, dice(11) - 5};
            bool isEmpty = place == gap || (isFirstRow && place < 2), isLowered = std::exchange(followsGap, isEmpty);
            if (isEmpty) continue;

            int column = (n + row) % 2 ? 4 - place : place;
            Point at{(page->size.width - 40) * (2 * column + 1) * 0.1f + 20, rung * (2 * place + 1 + 10 * row) - (isLowered ? 40 : 0)};
            Tree tree{.sprite = page->add(Sprite::frame("jump_tree_{}.png", dice(2) + 1), at + jitter)};
            tree.sprite->scale = treeScale;
            float width = tree.sprite->size.width * treeScale;
            tree.top = {tree.sprite->position.x - width / 2, page->position.y + at.y, width, 30};
            if (!isFirstRow && dice(15) < 6 && place != 4 && place + row > 0) {
                tree.item = page->add(nextItem(), tree.sprite->position, 1);
                tree.item->anchor = {0.5f, 0};
            }
            trees.push_back(tree);
            nextTreeAnimation(tree.sprite);
        }
    }
}

Ref<Sprite> GameJumpBexa::nextItem() {
    if (rocketCountdown < 1) {
        rocketCountdown = dice(8) + 15;
        auto item = Sprite::frame("jump_rocket.png");
        item->tag = rocket;
        return item;
    }
    rocketCountdown--;
    auto item = Sprite::frame("jump_alphabet_{}.png", letterList.front());
    item->tag = letterList.front();
    if (++copiesPlaced == copies) {
        copiesPlaced = 0;
        letterList.pop_front();
        letterList.push_back(item->tag);
        while (touchCounts[letterList.front()] == copies) letterList.pop_front();
        touchCounts[letterList.front()] = 0;
    }
    return item;
}

void GameJumpBexa::nextTreeAnimation(Sprite* tree) {
    auto delay = wait(dice(10) * 0.02f);
    auto sway = sequence(delay, sequence(jumpBy(0.7f, {}, 3), jumpBy(0.7f, {}, -3)).times(dice(4) + 1));
    tree->run(sequence(sway, [=, this] { nextTreeAnimation(tree); }));
    for (auto& it : trees)
        if (it.sprite.get() == tree && it.item) it.item->run(sway);
}

// Bouncing

void GameJumpBexa::jumpAnimation() {
    state = Rising;
    character->stop(jumping);
    character->run(sequence(together(moveBy(0.5f, {0, 160}), sequence(wait(0.3f), [this] { state = Falling; })), fall()), jumping);
    character->playAfresh("1");
}

void GameJumpBexa::checkTree() {
    // Once the ground's page is gone, the lowest page that is left ends the fall: below it there is no tree to climb back by.
    Point at = character->position;
    float bottom = pages.front()->position.y;
    if (state == Falling && at.y <= (bottom > 0 ? bottom + characterSize.height / 2 : groundY)) {
        playThemeEffect("snd_jump.mp3");
        moveCamera((cameraHeight() - bottom) / 300, bottom);
        return jumpAnimation();
    }

    Rect body{at.x - 50, at.y - 100, 100, 180}, wake{0, at.y - 500, W, 800};
    Rect feet{at + Point(25, 30) - characterSize.middle(), Size(characterSize.width - 50, 10)};
    for (auto& tree : trees) {
        if (tree.item) {
            Point foot = tree.item->position + tree.item->parent()->position;
            Rect box{foot - Point(tree.item->size.width / 2, 0), tree.item->size};
            bool isSwept = state == RocketFlight && wake.has(foot);
            if (isSwept) sweep(std::exchange(tree.item, nullptr));
            else if ((state == Rising || state == Falling) && body.meets(box)) pickUp(std::exchange(tree.item, nullptr));
            if (lettersCollected == cards) return finishAnimation();
            if (isSwept) return;
        }
        if (state == Falling && feet.meets(tree.top)) return land(tree);
    }
}

void GameJumpBexa::land(const Tree& tree) {
    moveCamera(0.4f, tree.top.y - 100);
    tree.sprite->run(sequence(jumpBy(0.2f, {}, -15), sequence(scaleTo(0.1f, 0.76f), scaleTo(0.1f, treeScale)).times(3)));
    playThemeEffect("snd_jump.mp3");
    jumpAnimation();
}

void GameJumpBexa::moveCamera(float seconds, float height) {
    gameLayer->stopActions();
    gameLayer->run(moveTo(seconds, {0, -std::max(height, pages.front()->position.y)}));
}

// Letters and rockets

void GameJumpBexa::pickUp(Ref<Sprite> item) {
    if (item->tag == rocket) {
        state = TakingRocket;
        character->stop(jumping);
        character->playAfresh("3", false, Ignition);
        moveCamera(0.3f, character->position.y - 200);
        character->run(moveBy(0.2f, {0, 50}));
        playPack("game_jump_2.mp3");
    } else {
        if (earnsCard(item->tag)) showCard(item->tag);
        character->playAfresh("2", false, Glad);
    }
    fling(item, leapAway());
}

void GameJumpBexa::sweep(Ref<Sprite> item) {
    if (item->tag != rocket && earnsCard(item->tag)) after(0.2f, [this, letter = item->tag] { showCard(letter); });
    Point beside{character->position.x, item->position.y + item->parent()->position.y};
    fling(item, sequence(moveTo(0.2f, beside), leapAway(200, 0.4f)));
}

// What is flung leaves its page, or the next one would cover it.
void GameJumpBexa::fling(Ref<Sprite> item, Action leap) {
    playThemeEffect("game_base_2.mp3");
    item->stopActions();
    gameLayer->add(item, item->position + item->parent()->position, 0);
    item->run(leap);
    if (lettersCollected == cards) item->remove();
}

bool GameJumpBexa::earnsCard(int letter) {
    if (++touchCounts[letter] != copies) return false;
    lettersCollected++;
    return true;
}

void GameJumpBexa::showCard(int letter) { showCardInTurn(sheets::find("{:c}.png", 'a' + letter - 1), letter - 1); }

// Flying

void GameJumpBexa::animationEnded(const TrackTime& t) {
    switch (t.track) {
        case Glad: return character->playAfresh("1", true);
        case Ignition:
            state = RocketFlight;
            character->playAfresh("4", true, Flight);
            return soar(5000);
        case Flight:
            if (t.loops <= 3) return soar(t.loops < 3 ? 5000 : 2900);
            character->stopActions();
            gameLayer->stopActions();
            return character->playAfresh("5", false, Burnout);
        case Burnout:
            state = Falling;
            character->run(fall(), jumping);
            return character->playAfresh("1");
        case LastIgnition: return finalFlight();
    }
}

void GameJumpBexa::soar(float height) {
    character->stopActions();
    character->run(moveBy(7, {0, height}));
    gameLayer->stopActions();
    gameLayer->run(moveBy(7, {0, -height}));
}

void GameJumpBexa::finishAnimation() {
    for (auto& tree : trees)
        if (tree.item) tree.item->remove();
    trees.clear();
    gameLayer->add(backdrop("jump_back2.jpg"))->position.y = pageHeight * (pages.back()->tag + 1);

    if (state == RocketFlight) return finalFlight();
    character->stopActions();
    character->playAfresh("3", false, LastIgnition);
    character->run(moveTo(0.2f, {W / 2, cameraHeight() + 190}));
    playPack("game_jump_2.mp3");
}

void GameJumpBexa::finalFlight() {
    state = FinalFlight;
    character->playAfresh("4", true, LastFlight);
    soar(4000);
}

void GameJumpBexa::flyAway() {
    stage->stopEveryStep();
    touchEnabled = false;
    gameLayer->stopActions();
    character->stopActions();
    character->playAfresh("4", true);
    character->run(together(moveTo(0.8f, {W / 2, cameraHeight() + 400}), scaleTo(1.3f, 0), fadeOut(1)));
    after(2, [this] { endGame(); });
}
