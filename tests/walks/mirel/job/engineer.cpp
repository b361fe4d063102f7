#include "Mirel/job/GameTrain.h"
#include "Walk.h"
#include "driver/Sight.h"

namespace {
const Walk walk{"engineer", {Theme::Mirel, 2, 9}, [](Child& child) {
    auto waitFor = [&](bool withTicket) {
        Ref<Node> found;
        child.ready();
        child.until([&] {
            auto passing = child.things("[ab]_[0-9]*.png");
            for (auto& one : passing) {
                auto covers = [&](auto& other) { return other != one && other->box().grown(20).has(one->position); };
                bool hasTicket = std::ranges::any_of(child.things("e_1.png"), [&](auto& ticket) { return ticket->parent() == one.get(); });
                if (hasTicket == withTicket && std::abs(one->position.x - 512) < 200 && (hasTicket ? !sight::Paint(one).empty() : std::ranges::none_of(passing, covers)))
                    found = one;
            }
            return bool(found);
        });
        return found;
    };
    child.wait(3).tap(waitFor(false)).wait(0.3f).look("no ticket");
    EXPECT_TRUE(child.sees("x.png"));
    child.wait(1);
    for (int seated = 1; child.things("c_*.png").size() < 8; seated++) {   // a slow second tap takes somebody else along
        auto passenger = waitFor(true);
        if (seated == 1 || seated == 8) {
            child.look(seated == 1 ? "a ticket" : "one seat left");
            passenger = waitFor(true);
        }
        child.tap(passenger).wait(0.12f).tap(passenger->position);
        EXPECT_TRUE(passenger->children().empty()) << "no cross for a second tap";
        child.until([&] { return !passenger->isRunning(); });
        if (seated == 3) child.wait(0.7f).look("all aboard");
        EXPECT_EQ(child.things("c_*.png").size(), seated);
    }
}};
}
