#include "Mirel/song/poo/PooMaze.h"
#include "task/Motions.h"
#include "task/Stars.h"

namespace {
constexpr struct {
    Point start, items[2], goal;
} mazePoints[] = {
    {{218, H - 393.5}, {{130, H - 156.5}, {517, H - 291.5}}, {900.5, H - 531.5}},
    {{119.5, H - 515.5}, {{401, H - 295.5}, {726.5, H - 439.5}}, {888.5, H - 154}},
    {{122.5, H - 521.5}, {{763, H - 521.5}, {790.5, H - 280.5}}, {908.5, H - 534}},
};
constexpr Point aboveFeet{0, 30};
constexpr float dragForce = 2500000, reach = 50;
constexpr int steps = 1000;                    // the tag of their sound
}

void PooMaze::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    everyStep([this](float) { if (touchActive) follow(); });
}

void PooMaze::SetObject() {
    mazeLayout = dice(3) + 1;
    auto gut = add(packSprite("source/1_2/poo_1_2_back_{}.jpg", mazeLayout), middle());
    makeWalls(gut, pack("source/1_2/{}.json", mazeLayout), std::to_string(mazeLayout));
    makeBorder(this, middle(), size);
    goalSkeleton = add(packSkeleton("json/1_2_d"), mazePoints[mazeLayout - 1].goal);
    loopMove(goalSkeleton, 1);
}

void PooMaze::CreateCharacter() {
    auto& points = mazePoints[mazeLayout - 1];
    holder = add(Node::create(), points.start);
    character = holder->add(packSkeleton("json/1_2_c"), aboveFeet);
    dragJoint = makeDragBody(holder, 20);
    loopMove(character, Stand);
    character->run(beckon());
    whenDone(character, Greet, [this] {
        pickupPause = false;
        loopMove(character, Walk);
        if (auto walking = action(steps)) walking->speed = 1;
    });
    whenDone(character, Cheer, [this] { song->finishStage(); }, 2);

    for (int i = 0; auto& item : items) {
        item.node = add(Node::create(), points.items[i], 100);
        item.figure = item.node->add(packSkeleton("json/1_2_{}", char('a' + i++)), aboveFeet);
        makeDragBody(item.node, 15)->remove();   // only a rope pulls it
        loopMove(item.figure, Wait);
        whenDone(item.figure, Join, [&item] { loopMove(item.figure, Follow); });
    }
}

void PooMaze::touchBegan(Point at) {
    pickupPause = false;
    run(footsteps("ui_base_1.mp3", underWords), steps);
    character->stopActions();
    character->position = aboveFeet;
    loopMove(character, Walk);
    finger = at;
}

// The finger may well rest on a friend or on the toilet, until the little one has come there.
void PooMaze::follow() {
    auto here = holder->position;
    if (!pickupPause) character->scale.x = finger.x >= here.x ? 1 : -1;
    dragJoint->force = pickupPause ? 0 : dragForce;
    dragJoint->target = finger;
    if (items[0].isInTow && items[1].isInTow && here.distance(goalSkeleton->position - aboveFeet) < reach) return win();
    for (int i : {0, 1})
        if (!items[i].isInTow && here.distance(items[i].node->position) < reach) pickUp(items[i], items[1 - i]);
}

void PooMaze::touchEnded(Point) {
    stop(steps);
    dragJoint->force = 0;
    loopMove(character, Stand);
}

void PooMaze::pickUp(Item& item, const Item& other) {
    pickupPause = item.isInTow = true;
    startMove(character, Greet);
    startMove(item.figure, Join);
    if (auto walking = action(steps)) walking->speed = 0;
    playThemeEffect("smile_0.mp3");
    playThemeEffect("ui_base_4.mp3");
    burstStars(this, item.node->position, {90, 90});
    holder->z = 1;
    scene()->physics().rope((other.isInTow ? other.node : holder)->body(), item.node->body(), other.isInTow ? 40 : 50);
    if (other.isInTow) loopMove(goalSkeleton, 2);
}

void PooMaze::win() {
    playPack("sound/snd_endLine.mp3");
    touchOn = touchActive = false;
    dragJoint->force = 0;
    stop(steps);
    playThemeEffect("ui_base_4.mp3");
    playThemeEffect("yaho_4.mp3");
    loopMove(character, Cheer);
    for (auto& item : items) loopMove(item.figure, Rejoice);
}
