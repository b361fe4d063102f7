/*
 * Brings three patients into the ambulance, one round for each. A figure is dragged to the door
 * and laid on the cart, the cart is pushed while a finger holds, and from the door it rolls in
 * alone. Then deliver() either ends the stage or sends the cart back for the next figure. The flag
 * isOnCart decides whether touches go to the drag or to the cart, and delivered is the place in
 * the queue.
 */
#include "Bexa/repair/ziva/ZivaTest.h"
#include "task/Motions.h"

namespace {
constexpr Point cartStart{728, H - 401}, atDoor{568, H - 330}, inside{270, atDoor.y};
constexpr Rect dropArea{500, 100, 500, 500}, pushArea{100, 100, 900, 500};
}

void ZivaTest::build() {
    add(backdrop("7_back.jpg"));
    add(Sprite::frame("7_i_1.png"), {386, H - 322}, 1);
    testSkel = add(packSkeleton("7_a"), {86, H - 413}, 1);
    testSkel->play("2", true);
    cart = add(Sprite::frame("7_b_1.png"), cartStart);
    testBar = add(ProgressBar::create(sheets::find("7_j_1.png")), {814, H - 272}, 3);
    testBar->midpoint = {1, 0};
    hintMark = add(Sprite::frame("7_j_2.png"), {746, H - 225}, 10);
    hintMark->run(beckon());
    testBar->visible = hintMark->visible = false;
    // Each entry carries its own mattress height, so the order can change without parting a figure
    // from its measure.
    shuffle(queue);
    showFigure();
}

void ZivaTest::open() {
    touchOn = testBar->visible = true;
    testBar->percent = 0;
    testBar->run(fillHint(0.5f, 4, 1));
}

void ZivaTest::showFigure() {
    isOnCart = false;
    figure = add(packSkeleton(queue[delivered].standing), {942, H - 409}, 4);
    figure->play("1", true);
    // A new Drag for each figure leaves the removed one behind. The drop answers with isOnCart,
    // which layOnCart() has just set if the figure was let go at the door.
    drag = Drag({.picked = [this](int) {
                     playThemeEffect("snd_click.mp3");
                     testBar->stopActions();
                     testBar->visible = false;
                 },
                 .hover = [this](int, Point at) { return isAtDoor(at); },
                 .drop = [this](int, Point at) {
                     if (isAtDoor(at)) layOnCart();
                     return isOnCart;
                 }});
    drag.add(figure);
}

// Beside her, or on her.
bool ZivaTest::isAtDoor(Point at) const { return dropArea.has(at) || testSkel->box().has(at); }

bool ZivaTest::began(const Touch& touch) {
    if (!isOnCart) return drag.began(touch);
    if (pushArea.has(touch.at)) push();
    // Touches outside the push area are taken too, though they move nothing.
    return true;
}

void ZivaTest::ended(const Touch& touch) { isOnCart ? halt() : drag.ended(touch); }

void ZivaTest::layOnCart() {
    auto lying = cart->add(packSkeleton(queue[delivered].lying));
    lying->play("1", true);
    // Puts the skeleton into the first pose of its animation, since its box is measured on the
    // next line.
    lying->advance(0);
    // It starts 50 too high and falls by as much: with a mattress of 96 the offset goes from 146
    // down to 96.
    lying->position = lying->box().size().middle() + Point(40, queue[delivered].mattress + 50);
    lying->run(moveBy(0.5f, {0, -50}).bounceOut());
    sparkle(cart, lying->position, {80, 80}, BlingBling::Stars, 1.5f, 100);
    figure->remove();
    if (delivered == 0) after(0.5f, [this] { narrate(1); });
    isOnCart = hintMark->visible = true;
}

void ZivaTest::push() {
    hintMark->visible = false;
    playWork("snd_trash_move.mp3");
    testSkel->playAfresh("1", true);
    cart->stopActions();
    // The time follows the way left, so the pace is the same after a pause: 2 seconds for the
    // whole way, 1 for half.
    cart->run(sequence(moveTo(2 * cart->position.distance(atDoor) / cartStart.distance(atDoor), atDoor), [this] { rollIn(); }));
}

void ZivaTest::halt() {
    stopWork();
    cart->stopActions();
    testSkel->playAfresh("2", true);
}

// From the door on it needs no finger.
void ZivaTest::rollIn() {
    // Touches go off before the cart rolls on, or a lifted finger could call halt() and leave it
    // standing in the doorway.
    touchOn = false;
    burst(cart->position - Point(50, 0), 100, 10);
    cart->run(sequence(moveTo(2, inside), [this] { deliver(); }));
}

void ZivaTest::deliver() {
    cart->removeChildren();
    // Counted up before the comparison, so delivered already points to the next patient when
    // showFigure() reads the queue.
    if (++delivered == std::ssize(queue)) {
        stopWork();
        rejoice(testSkel, "3", 2);
        return finish();
    }
    sparkle(this, {286, H - 309}, {360, 280}, BlingBling::Twinkles, 1.5f);
    cart->run(sequence(moveTo(2, atDoor), moveTo(2, cartStart), [this] {
        halt();
        open();
        showFigure();
    }));
}
