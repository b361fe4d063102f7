/*
 * Serves guests who want a balloon of their own colour until eight cards are won. nextGuest picks
 * the vehicle, buttonFor finds the button of its colour, and untilItTurns waits until it is done.
 * The walk starts with a wrong button and more taps after the guest has turned, which must win
 * nothing.
 */
#include "Bexa/play/GameBalloon.h"
#include "Walk.h"
#include "driver/Sight.h"
#include "sound/Heard.h"

namespace {
constexpr GameId balloon{Theme::Bexa, 2, 5};

// The vehicle that is about to reach the stall, unless all cards are won.
Ref<Node> nextGuest(Child& child) {
    Ref<Node> guest;
    child.ready();
    child.until([&] {
        // Guests that have turned have a negative scale.x and are passed over. Of the others left
        // of 700 the smallest x wins, so 420 beats 650. With eight cards won the result may be
        // null.
        for (auto& it : child.things("a_[1-8].json"))
            if (it->scale.x > 0 && it->position.x < 700 && (!guest || it->position.x < guest->position.x)) guest = it;
        return guest || child.game()->cardCount == 8;
    });
    return guest;
}

Ref<Node> buttonFor(Child& child, Node* guest) { return sight::ofColour(guest, child.things("color_[1-8].png")); }
void untilItTurns(Child& child, Node* guest) { child.until([=] { return guest->scale.x < 0; }); }

const Walk walk{"balloon", balloon, [](Child& child) {
    auto guest = nextGuest(child);
    auto buttons = child.things("color_[1-8].png");
    // The comparison serves as the index: 1 if the first button is the right one, else 0, so a
    // wrong one is tapped either way.
    child.look("the first guest").tap(buttons[buttons[0] == buttonFor(child, guest).get()]);
    untilItTurns(child, guest);
    child.wait(0.7f).look("the wrong colour").tap(buttons[0]).tap(buttons[1]);
    EXPECT_EQ(child.game()->cardCount, 0);
    auto isSorry = [](auto& sound) { return sound.file.find("snd_fail_") != std::string::npos; };
    EXPECT_TRUE(std::ranges::any_of(effects::heard(), isSorry)) << "The guest is heard out";

    for (int won = 0, guests = 0; child.game()->cardCount < 8 && guests < 200; guests++) {   // a calm child may miss a joy
        if (!(guest = nextGuest(child))) break;
        auto button = buttonFor(child, guest);
        if (button) child.tap(button);
        if (button && won == 1) child.look("its own colour");
        untilItTurns(child, guest);
        // won goes up only for a guest that plays "2" as it turns, so the two pictures belong to
        // the second success.
        if (static_cast<Skeleton*>(guest.get())->playing(0) == "2" && ++won == 2) child.wait(0.25f).look("glad").wait(0.6f).look("a card");
    }
    child.wait(3);
    EXPECT_EQ(child.game()->cardCount, 8);
}};
}
