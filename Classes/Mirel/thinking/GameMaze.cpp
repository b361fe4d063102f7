#include "Mirel/thinking/GameMaze.h"
#include "task/StageChange.h"
#include "common/MyBodyParser.h"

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
constexpr int mazesPerPlay = 4, heroNumber = 9;

constexpr float figureRadius = 20, ropeLength = 40;
constexpr float pullForce = 2500000, stronger[] = {1, 1.3f, 1.6f};     // with each friend in tow
constexpr uint32_t figures = 0x01111111, walls = 0x10000000;
constexpr float friendNear = 50, doorNear = 30;
constexpr float walkSoundEvery = 0.4f, restsAfter = 3;
}

bool GameMaze::init() {
    if (!GameScene::init({.itemSlots = mazesPerPlay})) return false;
    addCache();
    return true;
}

// The child's face, sad and glad.
void GameMaze::addCache() {
    for (int i : {0, 1}) {
        auto path = Util::facePath(heroIndex, i);
        auto texture = files::exists(path) ? Texture::file(path) : nullptr;
        if (texture) sheets::add(fmt::format("face{}", i), Frame::part(texture, {0, 0, 256, 256}));
    }
}

void GameMaze::gameBegin() {
    stageIndex = 0;
    mapOrder = {0, 1, 2, 3, 4, 5, 6, 7, 8, 9};
    pairOrder = {0, 1, 2, 3};
    shuffle(mapOrder);
    shuffle(pairOrder);
    scene()->physics().gravity = {0, -300};
    auto frame = stage->add(Node::create(), middle());
    frame->setBody(Body::edgeBox(visibleSize, {}, 3));
    stage->onTouch([this](const Touch& t) { return touchBegan(t); }, [this](const Touch& t) { touchMoved(t); }, [this](const Touch& t) { touchEnded(t); });
    makeBg();
    playPack("narr_main.mp3");
}

void GameMaze::makeBg() {
    auto& layout = layouts[mapOrder[stageIndex]];
    pair = pairOrder[stageIndex];
    log("mapIdx === {}", mapOrder[stageIndex] + 1);
    mazeLayer = stage->add(Layer::create());
    ground = mazeLayer->add(packSprite("{}_back.jpg", mapOrder[stageIndex] + 1));
    ground->anchor = {};
    makeWalls();

    hero = makeWalker(heroNumber, layout.start, 3);
    face = hero.node->add(sheets::has("face0") ? Sprite::frameNamed("face0") : Sprite::create(), {0, 5}, 1);
    face->anchor = {0.5f, 0};
    face->scale = 0.3f;
    for (int i : {0, 1}) {
        friends[i] = makeWalker(2 * pair + i + 1, layout.friends[i], 1);
        show(friends[i], 'b');                 // calls for help
    }
    door = ground->add(Sprite::frameNamed("10.png"), layout.door);

    finger = scene()->physics().pull(hero.node->body(), layout.start, 0);
    lastInTow = hero.node;
    touchEnabled = dragging = moving = false;
    pickUps = 0;
    idleTime = 0;
    after(0.5f, [this] {
        touchEnabled = true;
        mazeLayer->everyStep([this](float dt) { stepOn(dt); });
    });
}

void GameMaze::makeWalls() {
    auto wall = mazeLayer->add(Sprite::of(Ref<Frame>(ground->picture())), middle());
    wall->opacity = 0;
    auto& parser = MyBodyParser::getInstance();
    parser.parseJsonFile(pack("{}.json", mapOrder[stageIndex] + 1));
    auto body = parser.bodyFormJson(wall, "1");
    if (!body) return;                         // a maze without walls can still be played
    body->moves = body->falls = false;
    wall->setBody(body);
}

GameMaze::Walker GameMaze::makeWalker(int number, Point at, int z) {
    Walker walker{.node = ground->add(Node::create(), at, z), .number = number, .lastX = at.x};
    walker.body = walker.node->add(Sprite::create(), {0, -20});
    walker.body->anchor = {0.5f, 0};
    show(walker, posesOf(walker).stand);
    auto body = Body::circle(figureRadius);
    body->falls = body->turns = false;
    body->speedLimit = 0;
    body->category = figures;
    body->collides = walls;
    walker.node->setBody(body);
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
    if (pose != posesOf(walker).stand) walker.body->run(animate(FrameAnimation::named({frame(1), frame(2)}, 0.4f, FrameAnimation::endless)));
}

// Faces the way it goes; stands while no finger moves it.
void GameMaze::walk(Walker& walker) {
    float way = walker.node->position.x - std::exchange(walker.lastX, walker.node->position.x);
    auto& poses = posesOf(walker);
    if (!moving) show(walker, poses.stand);
    else if (way != 0) show(walker, way < 0 ? poses.left : poses.right);
}

bool GameMaze::touchBegan(const Touch& touch) {
    if (touch.id != 0 || isWaiting() || !touchEnabled || !touchStart()) return false;
    dragging = true;
    touchBegin = touch.at;
    walkSoundTime = 0;
    playWalkSound();
    touchMoved(touch);
    return true;
}

void GameMaze::touchMoved(const Touch& touch) {
    if (!touchEnabled || !dragging) return;
    moving = true;
    if (touch.at != touchBegin) touchBegin = {-1, -1};       // it has moved: it may rest now
    if (pickUpFriends()) return;
    finger->target = touch.at;
    pull(true);
}

void GameMaze::touchEnded(const Touch&) {
    pull(false);
    moving = false;
}

void GameMaze::pull(bool on) {
    finger->force = on ? stronger[pickUps] * pullForce : 0;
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
    found.node->z = 2;
    show(found, posesOf(found).stand);
    playPack("{}_{}_1.mp3", pair + 1, index + 1);
    playThemeEffect("ui_base_4.mp3");
    sparkle(mazeLayer, found.node->position, {90, 90}, BlingBling::Stars, 1, 199);
    scene()->physics().rope(lastInTow->body(), found.node->body(), ropeLength);
    lastInTow = found.node;
}

void GameMaze::stepOn(float dt) {
    if (isWaiting() || !touchEnabled) return;
    if (moving) {
        // A finger that only rests where it went down lets go after a while.
        if (touchBegin.x >= 0 && (idleTime += dt) > restsAfter) finger->force = 0;
        if ((walkSoundTime += dt) > walkSoundEvery) {
            walkSoundTime = 0;
            playWalkSound();
        }
    }
    walk(hero);
    for (auto& one : friends)
        if (one.joined) walk(one);
    bool allHere = friends[0].joined && friends[1].joined;
    if (allHere && door->position.distance(hero.node->position) < doorNear) arriveAtDoor();
}

void GameMaze::playWalkSound() { playPack("snd_walk.mp3"); }

void GameMaze::arriveAtDoor() {
    touchEnabled = dragging = moving = false;
    mazeLayer->stopEveryStep();
    finger->remove();
    for (int i : {1, 2}) playPack("{}_{}_2.mp3", pair + 1, i);
    hero.node->position = door->position;
    for (auto walker : {&hero, &friends[0], &friends[1]}) {
        walker->node->setBody(nullptr);
        show(*walker, posesOf(*walker).finish);
    }
    if (sheets::has("face1")) face->showFrame("face1");
    face->position.x = 3;
    auto tilt = [this](float degrees) { return Action([this, degrees] { face->rotation = degrees; }); };
    face->run(sequence(tilt(-5), wait(0.3f), tilt(5), wait(0.3f)).forever());

    stageIndex++;
    after(2, [this] { cardAnimation(); });
    if (stageIndex == mazesPerPlay) after(5, [this] { initEndingScene(); });
    else changeStage(this, {.from = mazeLayer, .wait = 5.5f, .darken = 0.5f, .lighten = 0.5f, .z = 2, .build = [this] { makeBg(); }});
}

void GameMaze::cardAnimation() { showGetItemPopup(sheets::find(fmt::format("{}.png", pair + 1)), stageIndex - 1); }
