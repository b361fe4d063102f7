/*
 * Runs two stages. In the first, one box after another is dragged off a stack, and its picture
 * goes into the shared cargo list and onto the trailer. In the second, those pictures are put on
 * the truck's skeleton in the same order, and he drives while a finger holds him, finishing only
 * when he reaches the goal.
 */
#include "Bexa/repair/wumba/WumbaTest.h"
#include "task/Motions.h"

namespace {
// Both lists run from the bottom up, so boxes.back() is the top of the stack and cargo.size() is
// the next free place on the trailer.
constexpr Point stack[] = {{889, H - 497}, {864, H - 378}, {883, H - 258}}, loadPoints[] = {{595, 147}, {562, 265}, {594, 384}};
constexpr Rect dropZone{400, 0, 400, 500};            // down to the trailer's wheel
constexpr Point setOff{827, H - 435}, goal{200, H - 435};
}

void WumbaLoading::build() {
    add(backdrop("5_back.jpg"));
    add(packSkeleton("5/4_a"), {107, H - 359})->play("2", true);
    cargoBed = add(Sprite::frame("5_b_2.png"), {396, H - 433});
    addPatient(this);
    hintSprite = add(Sprite::frame("5_b_1.png"), {695, H - 280}, 1);
    hintSprite->run(beckon());
    int kinds[] = {1, 2, 3};
    shuffle(kinds);
    for (int k = 0; k < 3; k++) boxes.push_back(add(Sprite::frame("5_box_{}.png", kinds[k]), stack[k], 1));
    offerTopBox();
}

// Each box gets a new Drag that knows no other box, so the lower ones can't be picked up.
void WumbaLoading::offerTopBox() {
    drag = Drag({.reach = 150, .beckons = 1.1f,
                 .picked = [this](int) { hintSprite->remove(); playThemeEffect("snd_click.mp3"); },
                 .hover = [](int, Point at) { return dropZone.has(at); },
                 .drop = [this](int, Point at) { return load(at); }});
    drag.add(boxes.back());
}

bool WumbaLoading::began(const Touch& touch) {
    if (drag.began(touch)) return true;
    boxes.back()->run(hops({{24, 0.3f}, {10, 0.2f}}));    // "Me first!"
    return false;
}

bool WumbaLoading::load(Point at) {
    if (!dropZone.has(at)) return false;
    // Read before the next line lengthens cargo: the first box gets place 0, {595, 147}, and the
    // second place 1.
    Point place = loadPoints[cargo.size()];
    cargoBed->add(Sprite::of(cargo.emplace_back(boxes.back()->picture())), place + Point(0, 70), -1)->run(moveBy(0.5f, {0, -70}).bounceOut());
    sparkle(this, place, {80, 80}, BlingBling::Stars, 1, 100);
    react("glad");
    boxes.back()->remove();
    boxes.pop_back();
    boxes.empty() ? finish() : offerTopBox();
    return true;
}

void WumbaTowing::build() {
    add(backdrop("5b_back.jpg"));
    hintSprite = add(Sprite::frame("5b_b.png"), {839, H - 226}, 10);
    hintSprite->run(beckon());
    driveSpine = add(packSkeleton("5b_a"), setOff);
    driveSpine->play("1", true);
    for (int i = 0; auto& box : cargo) driveSpine->setPicture(fmt::format("box{}", i++), box);   // as the child has stacked them
}

bool WumbaTowing::began(const Touch& touch) {
    if (driveSpine->position.distance(touch.at) > 200) return true;
    driveSpine->playAfresh("2", true);
    playWork("snd_move.mp3", false);
    // The time shrinks with the way left, which keeps his speed the same after each stop: all 627
    // units take 5 seconds, half of them 2.5.
    driveSpine->run(sequence(moveTo(5 * driveSpine->position.distance(goal) / setOff.distance(goal), goal), [this] {
        halt();
        finish();
    }));
    if (driveSpine->position == setOff) burst(setOff, 100, 10);
    hintSprite->visible = false;
    return true;
}

void WumbaTowing::ended(const Touch&) { halt(); }

// Stopping the actions also drops the callback waiting at the end of the drive, so a finger lifted
// early never leads to finish().
void WumbaTowing::halt() {
    stopWork();
    driveSpine->stopActions();
    driveSpine->playAfresh("1", true);
}
