/*
 * Bakes cookies batch by batch and taps each one when it shows the picture of a done cookie.
 * tapNext waits for such a cookie on the pan before it taps, so the pace comes from the game. The
 * walk gets a card for each clean batch; the test taps too early, then too late, and gets none.
 */
#include "Mirel/classic/GameCooking.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
constexpr GameId cooking{Theme::Mirel, 0, 4};

Node* onThePan(Driver& child, const std::string& name) {
    // Only a cookie that is fully opaque, still belongs to the pan and has something to see
    // counts; one that is flying off or fading does not.
    for (auto& cookie : child.things(name))
        if (cookie->opacity == 255 && cookie->parent() == child.thing("pan.png") && !sight::Paint(cookie).empty()) return cookie;
    return nullptr;
}
void tapNext(Driver& child, const std::string& name) {
    child.until([&] { return onThePan(child, name); }, 20);
    Point at = Aim(onThePan(child, name)).at();
    child.down(at).wait(0.1f).up(at).wait(0.15f);            // who waits for the next one does nothing else
}

const Walk walk{"cooking", cooking, [](Child& child) {
    // Ten batches of growing size, 42 cookies together, for ten cards.
    for (int batch = 0; int size : {3, 3, 3, 4, 4, 4, 5, 5, 5, 6}) {
        if (batch == 1) child.wait(2.75f).look("dough flies");
        if (size == 6) child.until([&] { return onThePan(child, "cookie?-2.png"); }).wait(0.3f).look("one is done");
        child.ready();
        for (int i = 0; i < size; i++) tapNext(child, "cookie?-2.png");
        if (batch++ == 2) child.wait(0.5f).look("a card").wait(1.4f).look("yum");
    }
    child.wait(1.5f);
    EXPECT_EQ(child.game()->cardCount, 10);
}, {.isQuick = true}};
}

TEST(Cooking, DoughStaysOnThePanAndOneBurntCookieSpoilsTheBatch) {
    Child child(cooking);
    child.begin();
    child.wait(3.7f);
    auto dough = onThePan(child, "cookie?-0.png");
    EXPECT_EQ(child.tap(dough).wait(0.2f).thing("pan.png"), dough->parent());
    EXPECT_EQ(dough->opacity, 255);
    // Two of the three are taken in time and the third is left until it smokes. The batch is then
    // cleared, but must give no card.
    for (int i = 0; i < 2; i++) tapNext(child, "cookie?-2.png");
    child.until([&] { return child.sees("smog?.png"); }).wait(0.1f);
    tapNext(child.tap(child.thing("cookie?-3.png")), "cookie?-2.png");
    EXPECT_EQ(child.game()->cardCount, 0);
}
