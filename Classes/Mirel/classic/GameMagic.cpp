/*
 * Drifts wand bubbles from right to left and lets the child throw balls at them. The frame
 * callback spawns bubbles into a deque, and a touch starts a ball whose arrival calls checkWand. A
 * bubble's third hit takes it out of the deque and compares its wand with wantedWand, which is
 * empty while nothing is wished for. A right wand brings a new costume and, after a pause, the
 * next wish, until cardsToWin is reached; a wrong one makes the magician tremble.
 */
#include "Mirel/classic/GameMagic.h"
#include "common/Paint.h"
#include "task/Draws.h"
#include "task/Motions.h"
#include <ranges>

const InMenu<GameMagic> inMenu{Theme::Mirel, 0, 9};

namespace {
constexpr float costumeHeights[] = {30, 30, 10, 30}, shadowWidth = 206;
constexpr float faceX = 62, reach = 90;
constexpr Point hand{250, 120};
constexpr int hitsToPop = 3;
// Both the drift and the aim in throwBall rest on these: 1224 / 15 = 81.6 units a second. From x
// 1124 a bubble ends at -100.
constexpr float flightOfBubble = 1224, secondsOfBubble = 15;
enum Face { Glad = 1, Throwing = 3 };

Action springBack() { return scaleTo(0.5f, 1).elasticOut(0.3f); }
}

bool GameMagic::init() { return ClassicGame::init({"data_item", "data_other"}, {0, Glad, Throwing}, 150, -0.5f); }

void GameMagic::buildPlay() {
    stage->add(backdrop("bg.jpg"));
    magicianShadow = stage->add(Sprite::frame("shadow.png"), {512, 40}, 1);
    magician = stand(stage->add(Sprite::frame("change1.png"), {512, 30}, 1));
    thoughtBubble = stage->add(Sprite::frame("think.png"), {708, 130}, 1);
    thoughtBubble->visible = false;
    thoughtBubble->run(bobbing(-3, 1).forever());
    wantedPicture = thoughtBubble->add(Sprite::create(), {130, 100});

    stage->add(Sprite::frame("shadow.png"), {200, 40}, 1)->scale = 0.5f;
    kid = stand(stage->add(Sprite::frame("kid1-1.png"), {200, 40}, 1));
    stand(hooded(addHeroFace(kid, faceX, {-0.5f, 0.5f})), {0.5f, 0.5f});
    resumeBodyAnimation(3);
    stage->add(Sprite::frame("shadow.png"), {100, 25}, 11)->scale = 0.4f;
    stand(stage->add(Sprite::frame("ball_pocket.png"), {100, 20}, 11));
    bubbleLayer = stage->add(Layer::create(), {}, 2);
}

// Sets the play back to its start. With spawnTimer at 0 the first bubble comes with the first
// frame, but the first wish only after 4 seconds; a wand popped before that counts as wrong.
void GameMagic::gameBegin() {
    isThrowAllowed = true;
    wantedWand.reset();
    bubbles.clear();
    spawnTimer = rightWands = spawnCount = 0;
    wantedOrder = shuffledNumbers(0, 10);
    wandList = shuffledRounds(5, 0, 10);
    dress(dice(4));
    magician->run(breathing());
    stage->after(4, [this] { nextKukItem(); });
    say("voice.mp3");
    onFrame([this](float dt) { gameSchedule(dt); });
    stage->onTouch([this](const Touch& touch) { return throwBall(touch); });
}

void GameMagic::gameSchedule(float dt) {
    if ((spawnTimer -= dt) > 0) return;
    spawnTimer = 1 + dice(11) * 0.1f;
    int wand = wandList[spawnCount++ % wandList.size()];
    auto bubble = bubbleLayer->add(Sprite::frame("water_drop.png"), {1124, 300 + dice(200)});
    bubbles.push_back({bubble, wand, hitsToPop});
    bubble->run(bobbing(-25, 1).forever());
    // pop_front fits because bubbles all take the same 15 seconds, so the one that arrives is the
    // oldest left. A popped bubble has its actions stopped: otherwise this callback would drop
    // another bubble's entry.
    bubble->run(sequence(moveBy(secondsOfBubble, {-flightOfBubble, 0}), [this] { bubbles.pop_front(); }, removeSelf()));
    bubble->add(Sprite::frame("wand{}.png", wand + 1), bubble->middle())->scale = 0.9f;
}

void GameMagic::nextKukItem() {
    wantedWand = wantedOrder[rightWands];
    wantedPicture->showFrame("wand{}.png", *wantedWand + 1);
    thoughtBubble->visible = true;
    thoughtBubble->scale = 0.8f;
    thoughtBubble->run(scaleTo(0.5f, 1).backOut());
}

// The frame is set before the shadow, whose scale comes from the magician's current width: a
// picture 103 wide gives 103 / 206 = 0.5.
void GameMagic::dress(int next) {
    costume = next;
    magician->showFrame("change{}.png", costume + 1);
    magician->position.y = costumeHeights[costume];
    magicianShadow->scale = magician->size.width / shadowWidth;
}

bool GameMagic::throwBall(const Touch& touch) {
    if (!isThrowAllowed || !acceptsTouch(touch)) return false;
    // Closed until resetThrow opens it after two waits of 0.15 s, so throws are at least 0.3 s
    // apart.
    isThrowAllowed = false;
    playThemeEffect("ui_base_5.mp3");
    showEffect(touch.at);

    heroFace->stopActions();
    showHeroFace(Throwing);
    heroFace->position.x = 50;
    heroFace->run(sequence(sequence(wait(0.15f), moveBy(0, {10, 0})).times(2), [this] { resetThrow(); }));
    kid->stopActions();
    kid->rotation = -5;
    kid->run(sequence(wait(0.15f), rotateBy(0, 5)));
    kid->run(animate(FrameAnimation::numbered("kid2-{}.png", {1, 2, 3}, 0.15f)));

    // The Ref goes along in the ball's callback, so the pointer can still be compared in checkWand
    // if another ball has popped that bubble meanwhile.
    Ref<Node> aimedAt(bubbleUnder(touch.at));
    // The ball needs 0.1 + 0.05 + 0.15 = 0.3 s to reach the hand. A touch 500 away from the hand
    // adds 0.15 s, so the aim moves 81.6 * 0.45, about 37, to the left.
    float seconds = hand.distance(touch.at) * 0.0003f;
    Point at = touch.at;
    if (aimedAt) at.x -= flightOfBubble / secondsOfBubble * (0.3f + seconds);   // it drifts on until the ball is there
    stage->add(Sprite::frame("ball.png"), {100, 30}, 10)
        ->run(sequence(jumpTo(0.1f, {140, 100}, 100), wait(0.05f), moveTo(0.15f, hand), moveTo(seconds, at),
                       [=, this] { checkWand(at, aimedAt.get()); }, removeSelf()));
    return true;
}

// The glass of one bubble may lie over another's wand: then the wand is meant.
Node* GameMagic::bubbleUnder(Point finger) const {
    // Newest first, as later bubbles are drawn over earlier ones.
    auto fromFront = std::views::reverse(bubbles);
    auto meant = std::ranges::find_if(fromFront, [=](auto& bubble) {
        auto wand = bubble.picture->children().front();
        return isPaintedAt(wand, finger);
    });
    if (meant == fromFront.end()) meant = std::ranges::find_if(fromFront, [=](auto& bubble) { return isPaintedAt(bubble.picture, finger); });
    return meant == fromFront.end() ? nullptr : meant->picture.get();
}

void GameMagic::resetThrow() {
    isThrowAllowed = true;
    restoreFace();
    heroFace->after(0.5f, [this] { resumeBodyAnimation(-3); });
}

void GameMagic::resumeBodyAnimation(float lean) {
    heroFace->position = {faceX, heroFaceY[0]};
    kid->stopActions();
    kid->rotation = lean;
    kid->run(sequence(wait(0.25f), rotateBy(0, -6), wait(0.25f), rotateBy(0, 6)).forever());
    kid->run(flipBook("kid1-{}.png", {1, 2}, 0.25f));
}

// A ball that was thrown at a bubble meets that one, and any other the first that is near.
void GameMagic::checkWand(Point ball, const Node* aimedAt) {
    // If the bubble aimed at has gone meanwhile, the ball hits nothing, even with others near.
    // Without an aim, the oldest within reach is taken.
    auto hit = std::ranges::find_if(bubbles, [=](auto& bubble) {
        return aimedAt ? bubble.picture == aimedAt : bubble.picture->position.distance(ball) < reach;
    });
    if (hit == bubbles.end()) return;
    auto bubble = hit->picture;
    bubble->scale = 0.9f;
    // hitsLeft is still the count before this hit: 3 gives 185, 2 gives 115 and 1 gives 45.
    bubble->opacity = 255 - 70 * (hitsToPop + 1 - hit->hitsLeft);
    if (--hit->hitsLeft > 0) {
        playPack("game_magic_2.mp3");
        bubble->run(springBack());
        return;
    }
    // Read before the erase, which makes the iterator invalid. The erase in turn comes before
    // rightWand, because the last right wand empties the whole deque; the local bubble keeps the
    // picture for pop.
    bool isRight = hit->wand == wantedWand;
    bubbles.erase(hit);
    isRight ? rightWand() : wrongWand();
    pop(bubble, 5);
}

void GameMagic::rightWand() {
    // Emptied at once, so that a bubble popped before nextKukItem sets the next wish counts as
    // wrong.
    int wand = *std::exchange(wantedWand, {});
    playPack("game_magic_4.mp3");
    showGetItemPopup(sheets::find("card{}.png", wand + 1), wand);
    showHeroFace(Glad);
    thoughtBubble->visible = false;
    stage->add(Sprite::frame("effect.png"), {512, 130}, 3)->run(sequence(fadeOut(1), removeSelf()));
    magician->stopActions();
    magician->scale = 0.9f;

    if (++rightWands < cardsToWin) {
        int next = costume;
        while (next == costume) next = dice(4);
        dress(next);
        magician->run(sequence(springBack(), [this] { magician->run(breathing()); }));
        stage->after(2, [this] { nextKukItem(); });
        return;
    }
    magician->position.y = costumeHeights[0];
    magician->run(flipBook("change5-{}.png", {1, 2}, 0.15f));
    // The others fade with their wands at the usual 0.9, while the wand just won swells to 5.
    for (auto& bubble : std::exchange(bubbles, {})) pop(bubble.picture, 0.9f);
    endAfter(4);
}

void GameMagic::wrongWand() {
    playPack("game_magic_3.mp3");
    magician->stopActions();
    magician->position.y = costumeHeights[costume];
    magician->run(tremble({0, -5}, 0.05f, 10));
    magician->run(breathing());
    for (float delay : {0.0f, 0.2f}) {
        auto puff = stage->add(Sprite::frame("effect.png"), Point{482 + dice(60), 80 + dice(100)}, 3);
        puff->scale = 0.5f;
        puff->opacity = 0;
        puff->run(sequence(wait(delay), fadeIn(0), fadeOut(0.6f), removeSelf()));
    }
}

// Stopping the actions ends the drift together with its pop_front, so the caller must take the
// bubble out of the deque itself. The wand is the bubble's only child, added in gameSchedule, and
// is removed with it.
void GameMagic::pop(Node* bubble, float wandScale) {
    bubble->stopActions();
    bubble->run(sequence(fadeOut(0.3f), removeSelf()));
    auto wand = bubble->children().front();
    wand->stopActions();
    wand->run(together(scaleTo(0.3f, wandScale), fadeOut(0.3f)));
}
