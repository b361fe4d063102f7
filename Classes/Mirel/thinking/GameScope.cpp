#include "Mirel/thinking/GameScope.h"
#include "task/Draws.h"
#include "task/Motions.h"
#include "task/Stars.h"

const InMenu<GameScope> inMenu{Theme::Mirel, 4, 7};

namespace {
struct Place {
    Point at;
    int z;
};
struct GameScopeInfo {
    std::vector<Place> decorations, hidingSpots;
};
const GameScopeInfo pictures[] = {
    {{{{185, H - 479}, 2}, {{319, H - 275}, 1}, {{915, H - 443}, 2}, {{739, H - 303}, 1}},
     {{{80, H - 363}, 1}, {{267, H - 370}, 1}, {{260, H - 229}, 0}, {{807, H - 255}, 0}, {{828, H - 403}, 1}}},
    {{{{799, H - 418}, 2}, {{632, H - 165}, 1}, {{729, H - 417}, 3}, {{291, H - 332}, 1}, {{178, H - 442}, 2}},
     {{{132, H - 353}, 1}, {{324, H - 255}, 0}, {{709, H - 198}, 0}, {{936, H - 248}, 1}, {{794, H - 406}, 2}}},
    {{{{855, H - 401}, 1}, {{689, H - 453}, 2}, {{440, H - 263}, 1}, {{126, H - 354}, 2}},
     {{{227, H - 369}, 1}, {{409, H - 221}, 0}, {{903, H - 275}, 0}, {{773, H - 449}, 1}}},
};
constexpr struct {
    Point way;
    float degrees;
} arrowWays[] = {{{-1, 0}, -90}, {{1, 0}, 90}, {{0, 1}, 0}, {{0, -1}, 180}};

constexpr int stages = 6;
constexpr float lensRadius = 126, tapReach = 20;
}

bool GameScope::init() { return ThinkingGame::init(stages); }

void GameScope::initGame() {
    pictureOrder = shuffledRounds(2, 1, std::size(pictures));
    letters = "abcdef";
    shuffle(letters);
    onFinger(stage, [this](auto& t) { return touchBegan(t); }, [this](auto& t) { touchMoved(t); }, [this](auto& t) { touchEnded(t); });
}

void GameScope::makeBg() {
    int number = pictureOrder[stageIndex];
    auto spots = pictures[number - 1].hidingSpots;
    stageLayer = stage->add(Layer::create());
    auto picture = stageLayer->add(backdrop("{}_back.jpg", number));
    for (int i = 1; auto [at, z] : pictures[number - 1].decorations) picture->add(Sprite::frame("{}_{}.png", number, i++), at, z);
    shuffle(spots);
    hider = addFigure(picture, fmt::format("1_{}", letters[stageIndex]), spots[0].at, spots[0].z);

    darkness = stageLayer->add(Clip::create(Sprite::frame("1_7.png"), 0), {}, 1);
    darkness->inverted = true;
    darkness->add(ColorLayer::create(black));
    makeLens();
    isLensActive = true;
}

void GameScope::makeLens() {
    lens = stageLayer->add(Sprite::frame("1_5.png"), {}, 2);
    arrows = lens->add(Node::create(), lens->middle());
    for (auto [way, degrees] : arrowWays) {
        auto arrow = arrows->add(Sprite::frame("1_6.png"), {way.x * (lens->size.width / 2 + 40), way.y * (lens->size.height / 2 + 40)});
        arrow->rotation = degrees;
        arrow->run(bob(way * 20, 0.5f, 0.5f));
    }
    moveLens(middle());
}

void GameScope::moveLens(Point to) { lens->position = darkness->stencil->position = to; }

// The lens glides to a tapped arrow.
void GameScope::followArrow(const Touch& touch) {
    if (!arrows->parent() || !touch.isTap()) return;
    auto isTapped = [&](auto& arrow) { return arrow->worldBox().grown(tapReach).has(touch.at); };
    if (std::ranges::none_of(arrows->children(), isTapped)) return;
    lens->run(onValue(0.3f, lens->position, touch.at, [this](Point to) { moveLens(to); }));
}

bool GameScope::isOnFriend(Point at) const { return at.distance(lens->position) < lensRadius && hider->box().has(at); }

bool GameScope::touchBegan(const Touch& touch) {
    if (!isLensActive) return false;
    lens->stopActions();
    isFriendTouched = isOnFriend(touch.at);
    return true;
}

void GameScope::touchMoved(const Touch& touch) {
    if (!isLensActive) return;
    if (touch.at.distance(touch.start) > tapReach) arrows->remove();   // it knows how; after a mere tap they still show it
    Point to = lens->position + touch.at - touch.before;
    if (to.x > 0 && to.x < W && to.y > 0 && to.y < H) moveLens(to);
    if (!isOnFriend(touch.at)) isFriendTouched = false;
}

void GameScope::touchEnded(const Touch& touch) {
    if (!isLensActive) return;
    if (touch.at.distance(lens->position) >= lensRadius) return followArrow(touch);
    if (isFriendTouched && isOnFriend(touch.at)) return openLens();
    playThemeEffect("ui_base_2.mp3");
    showEffect(touch.at);
}

void GameScope::openLens() {
    isLensActive = false;
    arrows->remove();
    playThemeEffect("ui_base_4.mp3");
    burstStars(stageLayer, lens->position, {90, 90});
    auto widen = scaleTo(1, 3 * W / lens->size.width);
    darkness->stencil->run(widen);
    lens->run(sequence(widen, [this] {
        darkness->remove();
        lens->remove();
    }));
    after(1.5f, [this] { jumpOut(); });
}

void GameScope::jumpOut() {
    hider->clear();
    hider->toSetupPose();
    hider->z = 10;
    Point high{(hider->position.x + W / 2) / 2, H};
    hider->run(sequence(bezierTo(0.5f, {high, high, {W / 2, H / 2 - 100}}), jumpBy(0.9f, {}, 10, 3), [this] { smile(); }));
    for (float seconds : {0.5f, 0.8f, 1.1f}) after(seconds, [this] { playPack("snd_jump.mp3"); });
}

void GameScope::smile() {
    hider->play("2", true);
    playPack("{}_smile.mp3", letters[stageIndex]);
    showGetItemPopup(sheets::find("{}_card.png", letters[stageIndex]), 0);
    after(4, [this] { nextStage(); });
}

void GameScope::nextStage() {
    if (++stageIndex == stages) return initEndingScene();
    stageLayer->remove();
    makeBg();
    stageLayer->add(ColorLayer::create(black), {}, 100)->run(sequence(fadeOut(2), removeSelf()));
}
