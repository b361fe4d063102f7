#include "Playing.h"

struct Touches : Playing {
    std::string story;
    Node* listener(Node* parent, const std::string& name, bool claims = true, int z = 0, bool swallows = true) {
        auto node = parent->add(Node::create(), {}, z);
        node->onTouch([=, this](const Touch& t) { story += name + std::to_string(t.id); return claims; },
                      [=, this](const Touch& t) { story += fmt::format(" {}:{}>{}", name, t.before.x, t.at.x); },
                      [=, this](const Touch& t) { story += " " + name + "/" + std::to_string(t.id); }, swallows);
        return node;
    }
    std::string told() {
        steps(1);
        return std::exchange(story, "");
    }
};

TEST_F(Touches, GoFrontFirstUntilSwallowed) {
    auto back = listener(scene, "a");
    auto middle = listener(scene, "b", true, 0, false);
    listener(middle, "c", false);
    listener(middle, "d", false, -1);
    auto hidden = listener(scene, "e", true, 5);
    hidden->visible = false;
    engine().touchBegan(1, {});
    EXPECT_EQ(told(), "c0b0d0a0");
    engine().touchEnded(1, {});
    EXPECT_EQ(told(), " b/0 a/0");
    back->z = 1;
    engine().touchBegan(1, {});
    EXPECT_EQ(told(), "a0");
}

TEST_F(Touches, NumberFingersFromTheLowestFree) {
    listener(scene, "a");
    engine().touchBegan(70, {500, 300});
    engine().touchBegan(71, {500, 300});
    engine().touchBegan(72, {500, 300});
    EXPECT_EQ(told(), "a0a1a2");
    engine().touchEnded(71, {});
    engine().touchEnded(70, {});
    engine().touchBegan(73, {500, 300});
    engine().touchBegan(74, {500, 300});
    EXPECT_EQ(told(), " a/1 a/0a0a1");
}

// A child holds a tablet by its edge: games listen to the first finger, and that isn't the one.
TEST_F(Touches, KeepNoNumberForAFingerThatNobodyHasTaken) {
    engine().touchBegan(70, {});
    EXPECT_EQ(told(), "");
    auto gone = listener(scene, "a");
    engine().touchBegan(71, {});
    EXPECT_EQ(told(), "a0");
    gone->remove();
    listener(scene, "b");
    engine().touchBegan(72, {});
    EXPECT_EQ(told(), "b0");
    engine().play(scene = Scene::create());
    listener(scene, "c");
    engine().touchBegan(73, {});
    EXPECT_EQ(told(), "c0");
    for (long finger = 70; finger <= 73; finger++) engine().touchEnded(finger, {});
    EXPECT_EQ(told(), " c/0");
}

TEST_F(Touches, MakeWayWhereAHandHoldsTheTablet) {
    listener(scene, "a");
    engine().touchBegan(70, {1015, 300});
    engine().touchBegan(71, {500, 300});
    EXPECT_EQ(told(), "a0 a/0a0");
    engine().touchMoved(70, {1014, 301});
    engine().touchMoved(71, {1015, 300});
    engine().touchBegan(72, {500, 300});
    EXPECT_EQ(told(), " a:500>1015a1") << "who has come to the edge is at work";
}

TEST_F(Touches, MoveOnceInAStepAndKnowWhereTheyWere) {
    listener(scene, "a");
    engine().touchBegan(1, {10, 0});
    engine().touchMoved(1, {20, 0});
    engine().touchMoved(1, {30, 0});
    EXPECT_EQ(told(), "a0 a:10>30");
    engine().touchMoved(1, {40, 0});
    engine().touchMoved(1, {50, 0});
    EXPECT_EQ(told(), " a:30>50");
    engine().touchMoved(2, {60, 0});  // never went down
    EXPECT_EQ(told(), "");
}

TEST_F(Touches, CancelledCountAsEndedUnlessToldOtherwise) {
    auto node = listener(scene, "a");
    engine().touchBegan(1, {});
    engine().touchCancelled(1);
    EXPECT_EQ(told(), "a0 a/0");
    auto minding = make<TouchListener>();
    minding->began = [](const Touch&) { return true; };
    minding->cancelled = [this](const Touch&) { story += "cancelled"; };
    node->stopTouches();
    node->onTouch(minding);
    engine().touchBegan(1, {});
    engine().touchBegan(1, {});  // the end of the first was lost
    EXPECT_EQ(told(), "cancelled");
}

TEST_F(Touches, ReachNobodyWhoIsGone) {
    Ref<Node> node = listener(scene, "a");
    engine().touchBegan(1, {});
    told();
    node->remove();
    engine().touchMoved(1, {5, 5});
    engine().touchEnded(1, {});
    EXPECT_EQ(told(), "");
    scene->add(node);  // it listens again
    engine().touchBegan(1, {});
    EXPECT_EQ(told(), "a0");
}

TEST_F(Touches, KeysGoToAllWhoListenedWhenTheyCame) {
    auto below = scene->add(Node::create()), box = scene->add(Node::create());
    below->onKey([this](Key) { story += "below "; });
    box->onKey([&, box](Key key) {
        story += key == Key::Back ? "box " : "other ";
        below->remove();
        box->remove();
        scene->add(Node::create())->onKey([this](Key) { story += "new "; });
    });
    engine().keyReleased(Key::Back);
    EXPECT_EQ(told(), "box below ");
    engine().keyReleased(Key::Back);
    EXPECT_EQ(told(), "new ");
}
