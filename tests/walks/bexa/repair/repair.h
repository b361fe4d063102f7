#pragma once
#include "Bexa/repair/GameRepair.h"
#include "Walk.h"
#include "driver/Sight.h"
#include "run/RunGameLayer.h"
#include <map>

// How a child plays the stages that repair games share. Each begins by waiting for its stage, and takes its own looks.
struct Mechanic {
    Child& child;
    int stage = 0, pulls = 0;

    // Until the next stage has come into view. A game's own stages begin with this, too.
    Child& next() {
        child.until([&] { return child.game<GameRepair>()->stageIndex == stage; }, 20).wait(stage == 0 ? 1.1f : 3.1f);
        stage++;
        return child;
    }

    void drill(const std::string& bolt, const std::string& drill) {
        auto all = next().look("loose bolts").things(bolt).size();
        child.tap(bolt).wait(2.1f).drag(drill, {500, 120}).wait(0.3f).drag(drill, bolt).wait(2.1f);   // back to its place, and then to a bolt
        EXPECT_EQ(child.things(bolt).size(), all - 2);
        for (auto left = child.things(bolt).size(); child.sees(bolt); left--) {
            child.tap(bolt).wait(0.7f);
            if (left == 2) child.look("the drill");
            if (child.sees(bolt)) child.tap(bolt).wait(1.4f);   // the drill is busy
            EXPECT_EQ(child.things(bolt).size(), left - 1);
        }
    }

    void spray(const std::string& dirt) {
        next().look("dirt");
        for (bool isFirst = true; child.sees(dirt); isFirst = false) {
            Ref<Node> spot = child.thing(dirt);
            Point at = Aim(spot).at();
            if (isFirst) child.down(at).wait(0.8f).look("the spray").up(at);
            child.hold(at, [&] { return !spot->parent(); });
        }
    }

    // Round and round by the handle, wherever it is taken; first the way that the arrow shows.
    void tighten(const std::string& wrench) {
        Ref<Node> tool = next().wait(0.5f).look("the wrench").thing(wrench);
        std::string arrow = wrench;
        arrow.at(arrow.size() - 5) = '3';
        child.tap(arrow);
        EXPECT_GT(tool->rotation, 15);
        auto pull = [&](float turn) {
            Point grip = Aim(tool, {80 + 50 * (pulls++ % 4), 50}).at(), arm = grip - tool->position;
            std::vector<Point> way{grip};
            for (int i = 1; i <= 10; i++) {
                float angle = radians(-turn * i / 10), sine = std::sin(angle), cosine = std::cos(angle);
                way.push_back(tool->position + Point(arm.x * cosine - arm.y * sine, arm.x * sine + arm.y * cosine));
            }
            child.trace(way, 0.5f);
        };
        pull(120);
        float reached = tool->rotation;
        pull(-60);                                              // it never turns back
        EXPECT_NEAR(tool->rotation, reached, 0.1f);
        child.look("a nut half tight");
        while (tool->opacity > 0) {
            do pull(140); while (tool->rotation > 0);
            child.wait(1.1f);
        }
    }

    void paint() {
        next().trace({{250, 470}, {760, 440}, {250, 400}, {760, 360}}).look("paint");
        child.finish().wait(2.5f).look("painted");
    }

    void fit() {
        next().look("parts");
        child.finish().wait(2.6f).look("fitted");
    }

    void scan() {
        next().look("the last parts");
        child.finish().until([&] { return child.sees("2_2.png"); }).wait(1.2f).hold({100, 300}, 4).look("the scanner");   // only its button counts
        Point button = child.thing("2_2.png")->worldBox().middle();
        child.hold(button, 2).wait(2).look("half scanned");
        EXPECT_TRUE(child.sees("5_e_3.png"));
        child.hold(button, 1.2f).wait(1.7f).look("all is well");
        EXPECT_FALSE(child.sees("5_e_3.png"));
    }

    // The first time the child lets the vehicle meet all that lies on the road; the second time it taps without rest.
    void drive() {
        next().look("at the start");
        std::map<std::string, std::string> sights;
        if (child.round == 0) {
            child.wait(2).tap(512, 300).wait(0.45f).look("a jump");
            sights = {{"*sun.json", "high on the spring"}, {"*car_a.json", "the boost"}, {"*item_a.json", "a bomb"}};
        }
        child.until([&] {
            if (child.round > 0) child.tap(512, 300);
            std::erase_if(sights, [&](auto& sight) {
                if (!child.sees(sight.first)) return false;
                auto run = child.first<RunGameLayer>();
                int stars = run->starCount;
                child.wait(0.6f).look(sight.second);
                if (sight.first == "*sun.json") child.until([&] { return run->starCount >= stars + 20; }, 1.5f);   // the great star
                return true;
            });
            return child.wait(0.2f).sees("*car_b.json");
        }, 90).wait(1.4f).look("at the flag");
        EXPECT_TRUE(sights.empty());
        child.until([&] { return child.game()->cardCount == 5; }, 5);
    }
};
