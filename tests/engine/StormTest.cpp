#include "Playing.h"
#include <random>

// A fuzz test: callbacks of every kind do random things to random nodes. Nothing may crash, hang or leak; the
// sanitizers watch.
struct Storm : Playing {
    std::mt19937 chance{7};
    int calls = 0;
    bool isOver = false;
    void TearDown() override {
        isOver = true;                         // cancelling the touches calls back, too
        for (int i = 0; i < calls; i++) engine().pop();   // leaves no pushed scene for the next test
        Playing::TearDown();
    }
    int pick(int sides) { return int(chance() % unsigned(sides)); }

    Ref<Node> someone() {
        Ref<Node> node = engine().scene();
        while (node && !node->children().empty() && pick(4)) node = node->children()[size_t(pick(int(node->children().size())))];
        return node;
    }

    void act() {
        if (isOver) return;
        calls++;
        Ref<Node> node = someone(), other = someone();
        if (!node) return;
        std::function<void()> again = [this] { act(); };
        switch (pick(24)) {
            case 0: node->remove(); break;
            case 1: if (pick(20) == 0) node->removeChildren(); break;
            case 2: case 3: case 4: case 5: node->add(Node::create(), {pick(900), pick(600)}, pick(5) - 2)->after(0.1f, again); break;
            case 6: node->run(sequence(moveBy(0.1f, {5, 5}), again, wait(0), again), pick(5)); break;
            case 7: node->run(sequence(again, wait(0.3f)).forever().easeIn(2), pick(5)); break;
            case 8: node->run(sequence(again, moveBy(0.3f, {9, 0})).times(2).elasticOut(), pick(5)); break;
            case 9: node->run(together(removeSelf(), fadeOut(0.2f), again)); break;
            case 10: node->stop(pick(5)); break;
            case 11: node->stopActions(); break;
            case 12: node->every(0.01f, [=](float) { again(); if (node->parent()) node->stopTimer("burst"); }, "burst"); break;
            case 13: node->everyStep([this](float) { if (pick(30) == 0) act(); }); break;
            case 14: node->stopTimers(); break;
            case 15: node->onTouch([=](const Touch&) { again(); return true; }, [=](const Touch&) { again(); }, [=](const Touch&) { again(); }, pick(2)); break;
            case 16: node->onKey([=](Key) { again(); }); break;
            case 17: node->stopTouches(); break;
            case 18: pick(2) ? node->pause() : node->resume(); break;
            case 19: pick(2) ? engine().scene()->freeze() : engine().scene()->unfreeze(); break;
            case 20: {
                for (Node* above = other; above; above = above->parent()) if (above == node) return;
                if (!dynamic_cast<Scene*>(node.get())) other->add(node);
                break;
            }
            case 21: if (pick(10) == 0) { engine().replace(fresh(), 0.1f * float(pick(3))); } break;
            case 22: if (pick(10) == 0) { engine().push(fresh()); } break;
            case 23: if (pick(5) == 0) engine().pop(); break;
        }
    }

    Ref<Scene> fresh() {
        auto scene = Scene::create();
        for (int i = 0; i < 20; i++) scene->add(Node::create())->run(sequence([this] { act(); }, wait(0.05f)).forever());
        return scene;
    }
};

TEST_F(Storm, IsSurvived) {
    scene = nullptr;
    engine().play(fresh());
    for (int i = 0; i < 3000; i++) {
        long finger = pick(4);
        Point at{pick(1024), pick(614)};
        switch (pick(8)) {
            case 0: engine().touchBegan(finger, at); break;
            case 1: engine().touchMoved(finger, at); break;
            case 2: engine().touchEnded(finger, at); break;
            case 3: engine().keyReleased(Key::Back); break;
        }
        engine().step();
        if (i % 25 == 24) engine().play(fresh());
    }
    EXPECT_GT(calls, 1000);
}
