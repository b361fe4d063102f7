#include "Bexa/job/GameDeliveryBexa.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
// The wish that comes next, once it is left of `within`; 0 for none.
int nextWish(const Driver& child, float within = W) {
    int wish = 0;
    for (int gift = 1; gift <= 4; gift++)
        for (auto& bubble : child.things(fmt::format("2_{}.png", gift)))
            if (float x = bubble->worldBox().x; x > 215 && x < within) {
                within = x;
                wish = gift;
            }
    return wish;
}

// The chosen one's button is another picture, and deaf. A card may lie over all of them.
void load(Driver& child, int gift) {
    for (auto& button : child.things(fmt::format("{}_1.png", gift + 5)))
        if (!sight::Paint(button, true).empty() && button->isShown()) child.tap(Aim(button).at());
}

const Walk walk{"delivery", {Theme::Bexa, 0, 7}, [](Child& child) {
    child.until([&] { return nextWish(child, 760); }).look("a wish");
    load(child, nextWish(child) % 4 + 1);
    child.until([&] { return child.sees("x.png"); }).wait(0.3f).look("the wrong gift");
    EXPECT_EQ(child.game()->cardCount, 0);
    child.until([&] { return !child.sees("x.png"); }).until([&] { return nextWish(child, 600); });
    load(child, nextWish(child));
    child.wait(0.6f).look("the right gift");
    auto deliverUntil = [&](const std::function<bool()>& isEnough) -> Driver& {
        return child.until([&] {
            if (isEnough()) return true;
            if (int wish = nextWish(child, 500)) load(child, wish);
            return false;
        }, 120);
    };
    deliverUntil([&] { return child.game()->cardCount > 0; }).wait(0.7f).look("delivered");
    deliverUntil([&] { return child.game()->isEnding; });
    EXPECT_EQ(child.game()->cardCount, 10);          // the house that was missed came again
}};
}
