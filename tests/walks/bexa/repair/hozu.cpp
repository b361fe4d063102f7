#include "Bexa/repair/hozu/GameRepairHozu.h"
#include "driver/Sight.h"
#include "repair.h"
#include <filesystem>

namespace {
void answerCall(Child& child) {
    Ref<Node> called;
    auto listen = [&] {
        Ref<Node> who;
        child.until([&] {
            for (auto [name, figure] : {std::pair{"quon", "1_b.json"}, {"valo", "1_d.json"}, {"bexa", "1_e.json"}})
                for (int n : {1, 2})
                    if (child.hears(fmt::format("snd_{}_{}.mp3", name, n))) who = child.thing(figure);
            return bool(who);
        }, 8);
        EXPECT_NE(std::exchange(called, who), who) << "never the same one twice";
    };
    listen();
    child.until([&] { return child.sees("*cnt_2.png"); }).look("he calls").wait(2.5f).tap(called);   // too late
    listen();
    child.tap("1_c.json").wait(0.2f).look("not this one").tap(called);                              // only the first tap answers
    auto isFound = [&] { return static_cast<Skeleton*>(called.get())->playing(0) == "2"; };
    do listen(), child.tap(called->position.x + 70, called->position.y - 110).wait(0.5f);           // by a knob of the television
    while (!isFound());                                                                             // a stray finger may have answered first
    child.look("found");
}

void putUpSignal(Child& child) {
    child.look("a traffic light").finish().until([&] { return child.sees("2_d_2.png"); }).wait(0.6f);
    child.down({300, 420}).move({500, 400}).wait(0.1f).look("the roller").up({500, 400}).finish().wait(1.5f).look("it shines");
}

void catchRobbers(Child& child) {
    auto standing = [&](std::string_view kinds) {
        std::vector<Ref<Node>> up;
        for (char kind : kinds)
            for (auto& one : child.things(fmt::format("5_{}_1.png", kind)))
                if (one->position.y == 0 && one->scale.y == 1) up.push_back(one);
        return up;
    };
    auto hit = [&](std::string_view kinds) -> Driver& {
        child.until([&] { return !standing(kinds).empty(); });
        return child.tap(standing(kinds).front()).wait(0.1f);
    };
    EXPECT_FALSE(hit("f").look("not the chick").sees("5_g_*.png"));

    // A hat means who wears it, though somebody stands in the window above.
    // He has only just come up, or he could duck before the finger is there.
    Ref<Node> wearer;
    std::vector<Ref<Node>> longUp = standing("abcde");
    child.until([&] {
        for (auto& one : standing("abcde"))
            for (auto& other : standing("abcdef"))
                if (Point up = other->worldBox().middle() - one->worldBox().middle();
                    std::ranges::find(longUp, one) == longUp.end() && std::abs(up.x) < 50 && up.y > 50 && up.y < 200) wearer = one;
        longUp = standing("abcde");
        return bool(wearer);
    }, 300);
    Rect box = wearer->worldBox();
    child.tap(box.middle().x, box.top() - 4).wait(0.1f);
    EXPECT_FALSE(wearer->parent());                             // a dazed one has taken his place

    for (int n = 2, misses = 0; n <= 10;) {
        if (!hit("abcde").sees(fmt::format("5_g_{}.png", n))) ASSERT_LT(++misses, 3) << "he may just have ducked, but not always";
        else if (n++ == 4) child.look("caught");
    }
    child.wait(0.6f).look("all ten");
}

const Walk walk{"hozu", {Theme::Bexa, 4, 7}, [](Child& child) {
    Mechanic mechanic{child};
    answerCall(mechanic.next());
    putUpSignal(mechanic.next());
    mechanic.paint();
    mechanic.fit();
    catchRobbers(mechanic.next());
    mechanic.scan();
    mechanic.drive();
}};
}

TEST(Hozu, CountsDownAfterACallThatCouldNotBeHeard) {
    allowMissing("snd_");
    Child child({Theme::Bexa, 4, 7});
    for (auto name : {"quon", "valo", "bexa"})
        for (int n : {1, 2}) ASSERT_TRUE(std::filesystem::remove(child.game()->pack("snd_{}_{}.mp3", name, n)));
    child.begin();
    child.until([&] { return child.sees("*cnt_3.png"); }, 6);
}
