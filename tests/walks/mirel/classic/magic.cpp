#include "Mirel/classic/GameMagic.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
bool isWhole(const Node* bubble) { return Aim(bubble).isThere() && bubble->opacity > 100 && bubble->position.x > 0; }

// A bubble in mid-air, perhaps hit already, with the wand of Kukku's thought, or with another.
Node* bubbleWith(Driver& child, bool theWanted) {
    if (!child.sees("think.png")) return nullptr;
    auto wandIn = [](const Node* holder) { return sight::nameOf(holder->children().front()); };
    auto wanted = wandIn(child.thing("think.png"));
    for (auto& bubble : child.things("water_drop.png"))
        if (isWhole(bubble) && bubble->position.x > 250 && bubble->position.x < 900 && (wandIn(bubble) == wanted) == theWanted)
            return bubble;
    return nullptr;
}

void pop(Driver& child, bool theWanted) {
    child.ready();
    child.until([&] { return bubbleWith(child, theWanted); });
    Ref<Node> bubble(bubbleWith(child, theWanted));
    for (int balls = 0; balls < 3 && isWhole(bubble); balls++) child.tap(bubble).wait(0.6f);
}

const Walk walk{"magic", {Theme::Mirel, 0, 9}, [](Child& child) {
    child.wait(11).look("Kukku thinks of a wand");
    pop(child, false);
    child.look("not that one").tap(800, 240).wait(0.33f).look("a throw").wait(1.2f);
    EXPECT_EQ(child.game()->cardCount, 0);
    for (int card = 0; card < 10; card++) {
        for (int tries = 0; tries < 8 && child.game()->cardCount == card; tries++) {
            pop(child, true);
            if (card == 0) child.wait(0.4f).look("the right one");
            child.wait(2.6f);
        }
        if (card < 3 && child.round == 0) child.look("another costume");
    }
    child.look("the final trick");
}};
}
