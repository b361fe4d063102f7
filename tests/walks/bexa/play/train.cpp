/*
 * Seats passengers who hold tickets until ten are aboard. ticketHolder finds one well inside the
 * picture, and seat taps such holders until the card count is reached. The walk also taps a
 * passenger without a ticket and a helicopter. The test lets a long time pass without a tap and
 * must still be able to fill the train.
 */
#include "Bexa/play/GameTrainBexa.h"
#include "Walk.h"
#include "driver/Sight.h"
#include <set>

namespace {
constexpr GameId trainRide{Theme::Bexa, 2, 0};

// Takes a Driver, so that the walk and the test below can both use it. The middle of the ticket
// has to lie between 200 and 800, but its parent is returned, as that is who gets tapped.
Node* ticketHolder(Driver& child) {
    for (auto& ticket : child.things("train_d.png"))
        if (float x = ticket->worldBox().middle().x; x > 200 && x < 800) return ticket->parent();
    return nullptr;
}

void seat(Driver& child, int count) {
    while (child.first<GameTrainBexa>()->cardCount < count) {
        child.until([&] { return ticketHolder(child); });
        Ref<Node> holder = ticketHolder(child);
        if (!sight::Paint(holder).empty()) child.tap(Aim(holder).at());    // else a card is before it
        child.wait(2.2f);
    }
}

const Walk walk{"train", trainRide, [](Child& child) {
    Ref<Node> first = child.wait(3.5f).thing("train_a_*");          // who has no ticket
    child.wait(2.5f).tap(first).wait(0.2f).look("no ticket");
    EXPECT_TRUE(child.sees("x.png"));
    child.until([&] { return child.sees("train_e.json"); }).wait(2).look("the helicopter");
    // The helicopter seen before was only looked at and may have flown off, so this waits until
    // one is in sight. After the tap it must have no children left.
    Ref<Node> helicopter = child.until([&] { return child.sees("train_e.json"); }).wait(0.5f).thing("train_e.json");
    child.tap(helicopter).wait(0.5f);
    EXPECT_FALSE(helicopter->children().size());
    seat(child, 2);
    child.look("a card");
    seat(child, 10);
    child.wait(1).look("all aboard");
    auto riders = [&] {
        std::set<std::string> names;
        for (auto& rider : child.things("train_c_*")) names.insert(sight::nameOf(rider));
        return names;
    };
    // Names are kept in a set, so ten entries mean ten different riders, and their order doesn't
    // matter when compared at the end.
    auto aboard = riders();
    EXPECT_EQ(aboard.size(), 10u);
    child.until([&] { return child.hasEnded; }).wait(2);
    EXPECT_EQ(riders(), aboard) << "at the end they ride on";
}};
}

TEST(Train, TicketsThatWereMissedComeAgain) {
    auto driver = play(trainRide);
    driver.wait(3).tap(512, 300).wait(400);                         // more than ten walk by, and more than ten fly
    seat(driver, 10);
}
