#include "Mirel/thinking/GameMaze.h"
#include "task/Draws.h"
#include "task/StageChange.h"
#include "task/Stars.h"
#include "task/Motions.h"

const InMenu<GameMaze> inMenu{Theme::Mirel, 4, 0};

namespace {
struct Layout {
    Point start, friends[2], door;
};
constexpr Layout layouts[] = {
    {{108, H - 207}, {{106, H - 474}, {780, H - 205}}, {905, H - 528}},
    {{115, H - 442}, {{444, H - 207}, {710, H - 570}}, {900, H - 528}},
    {{114, H - 178}, {{342, H - 448}, {778, H - 345}}, {900, H - 528}},
    {{114, H - 178}, {{314, H - 443}, {806, H - 574}}, {900, H - 156}},
    {{116, H - 180}, {{566, 118}, {906, 454}}, {910, 54}},
    {{132, H - 187}, {{381, H - 451}, {648, H - 192}}, {890, 111}},
    {{131, 448}, {{149, 125}, {750, H - 296}}, {883, 442}},
    {{118, H - 553}, {{300, H - 189}, {770, H - 558}}, {891, H - 180}},
    {{126, 447}, {{222, 200}, {520, H - 300}}, {890, 87}},
    {{118, H - 176}, {{310, H - 553}, {690, H - 365}}, {900, H - 528}},
};
constexpr int mazesPerPlay = 4, heroNumber = 9, glad = 1;

constexpr float figureRadius = 20, ropeLength = 40;
constexpr float pullForce = 2500000, stronger[] = {1, 1.3f, 1.6f};     // with each friend in tow
constexpr float friendNear = 68;                                       // in the middle of the way, a face covers the friend
constexpr float walkSoundEvery = 0.4f, restsAfter = 3;
}

bool GameMaze::init() {
    if (!ThinkingGame::init(mazesPerPlay)) return false;
    makeHeroFaces({0, glad}, 5);
    return true;
}

void GameMaze::initGame() {
    mapOrder = shuffledNumbers(1, std::size(layouts));
    pairOrder = shuffledNumbers(0, mazesPerPlay);
    scene()->physics().gravity = {0, -300};
    makeBorder(stage, middle(), visibleSize);
    onFinger(stage, [this](auto& t) { return touchBegan(t); }, [this](auto& t) { touchMoved(t); }, [this](auto&) { letGo(); });
}

void GameMaze::makeBg() {
    auto& layout = layouts[mapNumber() - 1];
    pair = pairOrder[stageIndex];
    log("mapIdx === {}", mapNumber());
    stageLayer = stage->add(Layer::create());
    ground = stageLayer->add(backdrop("{}_back.jpg", mapNumber()));
    makeWalls(ground, pack("{}.json", mapNumber()), "1");

    hero = makeWalker(heroNumber, layout.start, 3);
    heroFace = hero.figure->add(Sprite::create(), {}, 1);
    heroFace->anchor = {0.5f, 0};
    heroFace->scale = 0.3f;
    restoreFace();
    hero.figure->run(beckon());
    for (int i : {0, 1}) {
        friends[i] = makeWalker(2 * pair + i + 1, layout.friends[i], 1);
        show(friends[i], 'b');                 // calls for help
    }
    door = ground->add(Sprite::frame("10.png"), layout.door);
    door->anchor = {0.5f, 0.25f};              // who arrives stands on its doorstep

    lastInTow = hero.node;
    touchEnabled = dragging = moving = false;
    pickUps = 0;
    idleTime = 0;
    after(0.5f, [this] {
        touchEnabled = true;
        stageLayer->everyStep([this](float dt) { stepOn(dt); });
    });
}

GameMaze::Walker GameMaze::makeWalker(int number, Point at, int z) {
    Walker walker{.node = ground->add(Node::create(), at, z), .number = number, .lastX = at.x};
    walker.figure = walker.node->add(Node::create());
    walker.body = walker.figure->add(Sprite::create(), {0, -20});
    walker.body->anchor = {0.5f, 0};
    show(walker, posesOf(walker).stand);
    walker.pull = makeDragBody(walker.node, figureRadius);
    return walker;
}

const GameMaze::Poses& GameMaze::posesOf(const Walker& walker) {
    static constexpr Poses ofHero{'a', 'b', 'e', 'c'}, ofFriends{'a', 'c', 'e', 'd'};
    return walker.number == heroNumber ? ofHero : ofFriends;
}

void GameMaze::show(Walker& walker, char pose) {
    if (std::exchange(walker.pose, pose) == pose) return;
    walker.body->stopActions();
    auto frame = [&](int i) { return fmt::format("{}_{}_{}.png", walker.number, pose, i); };
    walker.body->showFrame(frame(1));
    if (pose != posesOf(walker).stand) walker.body->run(flipBook({frame(1), frame(2)}, 0.4f));
}

// Faces the way it goes; stands while no finger moves it.
void GameMaze::walk(Walker& walker) {
    float way = walker.node->position.x - std::exchange(walker.lastX, walker.node->position.x);
    auto& poses = posesOf(walker);
    if (!moving) show(walker, poses.stand);
    else if (way != 0) show(walker, way < 0 ? poses.left : poses.right);
}

bool GameMaze::touchBegan(const Touch& touch) {
    if (!touchEnabled) return false;
    dragging = true;
    hero.figure->stopActions();
    hero.figure->position = {};
    touchBegin = touch.at;
    walkSoundTime = 0;
    playPack("snd_walk.mp3");
    touchMoved(touch);
    return true;
}

void GameMaze::touchMoved(const Touch& touch) {
    if (!touchEnabled || !dragging) return;
    moving = true;
    touchNow = touch.at;
    hero.pull->target = meant(touch.at).value_or(touch.at);
    pull(true);
}

// A finger on a face, or on the door's arch, means the place where that stands.
std::optional<Point> GameMaze::meant(Point at) const {
    constexpr Rect figure{-60, -20, 120, 115};
    for (auto& one : friends)
        if (!one.joined && figure.has(at - one.node->position)) return one.node->position;
    return door->box().has(at) ? std::optional(door->position) : std::nullopt;
}

void GameMaze::letGo() {
    pull(false);
    moving = false;
}

void GameMaze::pull(bool on) {
    hero.pull->force = on ? stronger[pickUps] * pullForce : 0;
    idleTime = 0;
}

bool GameMaze::pickUpFriends() {
    bool found = false;
    for (int i : {0, 1})
        if (!friends[i].joined && friends[i].node->position.distance(hero.node->position) < friendNear) {
            pickUp(i);
            found = true;
        }
    if (!found) return false;
    pickUps++;
    pull(false);
    touchEnabled = false;
    after(0.1f, [this] {
        touchEnabled = true;
        pull(moving);
    });
    return true;
}

void GameMaze::pickUp(int index) {
    auto& found = friends[index];
    found.joined = true;
    if (lastInTow == hero.node) found.node->z = 2;           // in front of the one who follows
    show(found, posesOf(found).stand);
    say("{}_{}_1.mp3", pair + 1, index + 1);   // whoever is found last speaks
    playThemeEffect("ui_base_4.mp3");
    burstStars(stageLayer, found.node->position, {90, 90});
    scene()->physics().rope(lastInTow->body(), found.node->body(), ropeLength);
    lastInTow = found.node;
}

void GameMaze::stepOn(float dt) {
    if (!touchEnabled) return;
    if (moving) {
        if (pickUpFriends()) return;
        // A finger that only rests where it went down lets go after a while.
        if (touchNow == touchBegin && (idleTime += dt) > restsAfter) hero.pull->force = 0;
        if ((walkSoundTime += dt) > walkSoundEvery) {
            walkSoundTime = 0;
            playPack("snd_walk.mp3");
        }
    }
    walk(hero);
    for (auto& one : friends)
        if (one.joined) walk(one);
    bool allHere = friends[0].joined && friends[1].joined;
    if (allHere && door->box().has(hero.node->position)) arriveAtDoor();
}

void GameMaze::arriveAtDoor() {
    letGo();
    touchEnabled = dragging = false;
    stageLayer->stopEveryStep();
    hero.pull->remove();
    hush();
    for (int i : {1, 2}) playPack("{}_{}_2.mp3", pair + 1, i);
    hero.node->position = door->position;
    for (auto walker : {&hero, &friends[0], &friends[1]}) {
        walker->node->setBody(nullptr);
        show(*walker, posesOf(*walker).finish);
    }
    showHeroFace(glad);
    heroFace->position.x = 3;
    heroFace->run(sequence(rotateTo(0, -5), wait(0.3f), rotateTo(0, 5), wait(0.3f)).forever());

    stageIndex++;
    after(2, [this] { cardAnimation(); });
    if (stageIndex == mazesPerPlay) after(5, [this] { initEndingScene(); });
    else changeStage(this, {.from = stageLayer, .wait = 5.5f, .darken = 0.5f, .lighten = 0.5f, .z = 2, .build = [this] { makeBg(); }});
}

void GameMaze::cardAnimation() { showGetItemPopup(sheets::find("{}.png", pair + 1), stageIndex - 1); }
