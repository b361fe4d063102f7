#include "MonsterTruck/MonsterTruck_9.h"
#include "Walk.h"

namespace {
const GameId id{Theme::Bexa, 5, 8};
using enum MonsterTruck_9::State;

// Holds an arrow until the truck is over the next belt up.
struct Climber {
    Child& child;
    Ref<Skeleton> truck = child.first<Skeleton>();
    Ref<MonsterTruck_9> game = child.game<MonsterTruck_9>();

    float feet() const { return truck->toWorld({0, -100}).y; }
    void hop() {
        Ref<Node> next;
        auto rise = [&](Node* belt) { return belt->worldBox().middle().y - feet(); };
        for (auto& belt : child.things("a_1.png"))
            if (rise(belt) > 30 && (!next || rise(belt) < rise(next))) next = belt;
        if (next && std::abs(next->position.x - truck->position.x) > 20) {
            int side = next->position.x > truck->position.x ? 1 : -1;
            Point arrow = Aim(side > 0 ? "m_2.png" : "m_1.png").at();
            child.down(arrow);
            for (int i = 0; i < 60 && side * (next->position.x - truck->position.x) > 10; i++) child.step();
            child.up(arrow);
        }
        child.until([&] { return game->state != Rising || isDone(); }).until([&] { return game->state != Falling || isDone(); });
    }
    bool seesAPart() const {
        for (auto name : {"c_*.png", "d_*.png", "e_*.png", "f_*.png"})
            for (auto& part : child.things(name))
                if (part->worldBox().top() < 500) return true;
        return false;
    }
    bool isDone() const { return child.hasEnded || truck->isPlaying(10) || game->state == Leaving; }
    void climbUntil(const std::function<bool()>& isThere) {
        for (int hops = 0; !isDone() && !isThere(); hops++) {
            if (hops == 1500) throw std::runtime_error("The truck gets nowhere");
            game->state == Rising || game->state == Falling ? hop() : void(child.wait(0.1f));
        }
    }
};

const Walk walk{"climb", id, [](Child& child) {
    Climber climber{child};
    auto cards = [&](int count) { return [&, count] { return child.game()->cardCount >= count; }; };
    child.wait(5.7f).look("on the factory floor");
    climber.climbUntil([&] { return climber.seesAPart(); });
    child.look("up the belts");
    climber.climbUntil([&] { return child.sees("light.png"); });
    child.wait(0.3f).look("a part");
    climber.climbUntil([&] { return child.sees("*back4.jpg"); });
    child.look("through the roof");
    climber.climbUntil(cards(5));
    child.wait(1.2f).look("among the stars");
    climber.climbUntil([] { return false; });
    child.until([&] { return climber.truck->scale < 0.85f; }).look("to the moon");
}};
}

TEST(Climb, ATruckThatComesDownFromHighUpFindsTheGroundAndStillReachesTheMoon) {
    Child child(id);
    child.begin();
    Climber climber{child};
    child.wait(3.1f);
    climber.climbUntil([&] { return climber.truck->position.y > 3000 && climber.game->state == Rising; });
    child.wait(0.31f);
    climber.truck->position = {70, 200};                  // past every belt
    child.until([&] { return child.sees("*back1.jpg") && child.sees("a_1.png"); }, 100);   // a spring may have thrown it far up
    climber.climbUntil([] { return false; });
    child.end();
}

TEST(Climb, ASpringIsAFlightThatEnds) {
    Child child(id);
    child.begin();
    Climber climber{child};
    child.wait(3.1f);
    climber.climbUntil([&] { return climber.game->state == Thrown; });
    ASSERT_EQ(climber.game->state, Thrown);
    float from = climber.truck->position.y;
    child.until([&] { return climber.game->state != Thrown && climber.game->state != Flying; }, 12);   // it may land at once
    if (climber.isDone()) return;                         // the last part was on its way
    EXPECT_GT(climber.truck->position.y - from, 2390);
    EXPECT_NEAR(climber.feet(), 150, 75) << "low on the screen, where the next belts are seen";
}
