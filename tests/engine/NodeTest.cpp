/*
 * Checks how a node's place, turn, scale, skew and anchor make up its matrix, in which order
 * siblings are drawn and found, and when actions and timers run. The fixture gives a playing
 * `scene` and moves time by hand: `steps` counts steps of a sixtieth of a second, `seconds` goes
 * on for a time. Small node types defined inside the tests record what the engine calls. The last
 * test pairs ways of being called back with ways of destroying the caller.
 */
#include "Near.h"
#include "Playing.h"
#include "draw/Painter.h"

using Nodes = Playing;

TEST_F(Nodes, StandTurnMirrorAndLean) {
    Node node;
    node.position = {100, 100};
    node.size = {40, 20};
    expectNear(node.toParent() * Point(40, 20), {140, 120});
    node.anchor = {0.5f, 0.5f};
    // The anchor now lies on the position, so the box starts half a size before it: 100 - 20 = 80
    // and 100 - 10 = 90.
    EXPECT_EQ(node.box(), Rect(80, 90, 40, 20));
    node.rotation = 90;  // clockwise: what was on the right is below
    expectNear(node.toParent() * Point(40, 10), {100, 80});
    node.rotation = 0;
    node.scale = {-2, 1};
    // The corner is (20, 10) away from the anchor; scaled by (-2, 1) that becomes (-40, 10), hence
    // (60, 110). The box below still has a positive width, since it is taken around the mirrored
    // corners.
    expectNear(node.toParent() * Point(40, 20), {60, 110});
    EXPECT_EQ(node.box(), Rect(60, 90, 80, 20));
    node.scale = 1;
    node.skew = {45, 0};
    // The point lies 10 above the anchor, so a lean of 45 degrees carries it 10 to the right.
    expectNear(node.toParent() * Point(20, 20), {110, 110});
    node.skew = {};
    node.cornered = true;  // stands by its corner, turns about its middle
    expectNear(node.toParent() * Point(0, 0), {100, 100});
    node.rotation = 180;
    expectNear(node.toParent() * Point(0, 0), {140, 120});
    // An anchor may lie outside the node: (2, -1) of a size of 40 x 20 is the point (80, -20), and
    // that lands on the position whatever the rotation, which is still 180 here.
    node.anchor = {2, -1};
    node.cornered = false;
    expectNear(node.toParent() * Point(80, -20), {100, 100});
}

// The turned and unevenly scaled arm and the hand's two different rotations make a matrix that is
// no plain turn, so the way back needs a true inverse. No step runs after the arm is moved: the
// hand's place in the world must follow at once.
TEST_F(Nodes, PointsGoToTheWorldAndBackAtOnce) {
    auto arm = scene->add(Node::create(), {500, 300}), hand = arm->add(Node::create(), {100, 0});
    arm->rotation = 30;
    arm->scale = {2, 0.5f};
    hand->rotation = {10, -20};
    Point there = hand->toWorld({7, 8});
    expectNear(hand->toLocal(there), {7, 8});
    arm->position.x += 50;
    expectNear(hand->toWorld({7, 8}), there + Point(50, 0));
}

TEST_F(Nodes, KeepTheOrderOfAddingBetweenEquals) {
    struct Witness : Node {
        std::string& story;
        explicit Witness(std::string& story) : story(story) {}
        void draw(Painter&, const Affine&, Color) override { story += name; }
    };
    Painter painter;
    std::string story;
    auto add = [&](const char* name, int z) { auto node = scene->add(make<Witness>(story), {}, z); node->name = name; return node; };
    auto a = add("a", 0), b = add("b", 0), c = add("c", -1);
    auto inside = b->add(make<Witness>(story), {}, -5);
    inside->name = "i";
    auto drawn = [&] { story.clear(); scene->visit(painter, {}); return story; };
    // A child with a negative z is drawn before its own parent, so "i" comes just ahead of "b",
    // not ahead of the whole scene.
    EXPECT_EQ(drawn(), "caib");
    a->z = 3;
    EXPECT_EQ(drawn(), "ciba");
    a->z = 0;
    // Back at the same z, "a" returns to its place by order of adding; a sort that merely kept the
    // present order would leave it behind "b".
    EXPECT_EQ(drawn(), "caib");
    b->visible = false;
    // Hiding a node hides its children too, so "i" is gone with "b".
    EXPECT_EQ(drawn(), "ca");
    c->opacity = 0;
    EXPECT_EQ(drawn(), "a");
}

TEST_F(Nodes, HandTheirLookDownOnlyWhereTheyShareIt) {
    struct Picture : Node {
        Color look;
        void draw(Painter&, const Affine&, Color c) override { look = c; }
    };
    Painter painter;
    auto menu = scene->add(make<Picture>()), item = menu->add(make<Picture>()), icon = item->add(make<Picture>());
    menu->opacity = 128;
    menu->color = {255, 0, 255};
    icon->opacity = 128;
    auto draw = [&] { scene->visit(painter, {}); };
    draw();
    EXPECT_EQ(icon->look, Color(255, 255, 255, 128));
    // The icon's look has to pass through both nodes above it, so both share theirs. The opacities
    // multiply: 128 * 128 / 255 is about 64, while the icon's own white takes on the menu's
    // colour.
    menu->sharesLook = item->sharesLook = true;
    draw();
    EXPECT_EQ(icon->look, Color(255, 0, 255, 64));
}

TEST_F(Nodes, RunOnlyInARunningScene) {
    int calls = 0;
    Ref<Node> page = Node::create();
    auto friend_ = page->add(Node::create());
    // The page is in no scene yet, so the action and the timer are kept but wait. The ten steps
    // below must not count: after the first step in the scene the node has moved by 60 / 60 = 1.
    friend_->run(moveBy(1, {60, 0}));
    friend_->everyStep([&](float) { calls++; });
    steps(10);
    EXPECT_EQ(friend_->position.x, 0);
    scene->add(page);
    steps(1);
    EXPECT_NEAR(friend_->position.x, 1, 0.001f);
    page->remove();  // drops what ran, below it too
    scene->add(page);
    steps(5);
    EXPECT_NEAR(friend_->position.x, 1, 0.001f);
    EXPECT_EQ(calls, 1);
}

TEST_F(Nodes, MoveOverWithAllThatRuns) {
    auto left = scene->add(Node::create()), right = scene->add(Node::create()), ball = left->add(Node::create(), {}, 4);
    ball->run(moveBy(1, {60, 0}));
    steps(30);
    // Adding a node that has a parent moves it over: it leaves the old one, keeps its z though
    // none is given here, and its action goes on with the 30 steps that are left.
    right->add(ball);
    steps(30);
    EXPECT_EQ(ball->position.x, 60);
    EXPECT_EQ(ball->z, 4);
    EXPECT_EQ(ball->parent(), right);
    EXPECT_TRUE(left->children().empty());
}

// Even before anything is drawn: else a game would find other nodes in a test than on the screen.
TEST_F(Nodes, AreFoundInDrawingOrder) {
    Node* front = scene->add(Node::create(), {}, 5);
    Node* back = scene->add(Node::create(), {}, 1);
    front->tag = back->tag = 7;
    front->name = back->name = "cloud";
    // Of two with the same tag the first in drawing order is found, here the one added later,
    // because its z is lower.
    EXPECT_EQ(scene->child(7), back);
    EXPECT_EQ(scene->child("cloud"), back);
    back->z = 9;
    EXPECT_EQ(scene->child(7), front);
    EXPECT_EQ(scene->children().back(), back);
}

TEST_F(Nodes, MayGoWhileSomebodyWalksOverThem) {
    for (int i = 0; i < 10; i++) scene->add(Node::create())->tag = i;
    // Removing inside the loop must neither skip a neighbour nor break the walk: of the tags 0 to
    // 9 the five even ones stay, and 8 is the last.
    for (auto& one : scene->children())
        if (one->tag % 2) one->remove();
    ASSERT_EQ(scene->children().size(), 5);
    EXPECT_EQ(scene->children().back()->tag, 8);
}

TEST_F(Nodes, AreStepOnlyWhereTheyWantTo) {
    struct Runner : Node {
        float time = 0;
        void advance(float dt) override { time += dt; }
    };
    auto runner = scene->add(make<Runner>());
    seconds(1);
    EXPECT_NEAR(runner->time, 1, 0.001f);
    runner->pause();
    seconds(1);
    EXPECT_NEAR(runner->time, 1, 0.001f);
    runner->resume();
    // At half speed a second of play gives the nodes only half a second, so the time grows from 1
    // to 1.5.
    engine().timeScale = 0.5f;
    seconds(1);
    EXPECT_NEAR(runner->time, 1.5f, 0.001f);
}

// What is removed lives until the step is over, so that the rest of the callback can still use it.
TEST_F(Nodes, CallbacksMayDestroyWhatCallsThem) {
    struct Layer : Node {
        int* score;
        int mine = 0;
        // The destructor leaves its mark in the score, so the test sees whether and how often the
        // layer was deleted.
        ~Layer() override { *score += 1000; }
    };
    using Destroy = std::function<void(Node* layer, Node* child)>;
    Destroy ways[] = {
        [](Node* layer, Node*) { layer->remove(); },
        [](Node*, Node* child) { child->remove(); },
        [](Node* layer, Node*) { layer->removeChildren(); },
        [](Node* layer, Node*) { layer->parent()->removeChildren(); },
        [](Node* layer, Node* child) { child->stopActions(); child->stopTimers(); child->stopTouches(); layer->remove(); },
        [](Node*, Node*) { engine().play(Scene::create()); },
        [](Node*, Node*) { engine().replace(Scene::create(), 0); },
    };
    using Start = std::function<void(Node* child, std::function<void()>)>;
    Start starts[] = {
        [](Node* child, std::function<void()> call) { child->run(sequence(call, moveBy(1, {1, 1}))); },
        [](Node* child, std::function<void()> call) { child->run(Action(call).forever()); },
        [](Node* child, std::function<void()> call) { child->run(onValue(1, 0, 1, [call](float) { call(); })); },
        [](Node* child, std::function<void()> call) { child->every(0.001f, [call](float) { call(); }); },
        [](Node* child, std::function<void()> call) { child->everyStep([call](float) { call(); }); },
        [](Node* child, std::function<void()> call) {
            child->onTouch([call](const Touch&) { call(); return true; });
            engine().touchBegan(5, {});
            engine().touchEnded(5, {});
        },
        [](Node* child, std::function<void()> call) { child->onKey([call](Key) { call(); }); engine().keyReleased(Key::Back); },
    };
    // Seven ways times seven starts make 49 pairs, each in a scene of its own.
    for (auto& destroy : ways) {
        for (auto& start : starts) {
            engine().play(scene = Scene::create());
            int score = 0;
            auto layer = scene->add(make<Layer>());
            layer->score = &score;
            auto child = layer->add(Node::create());
            start(child, [&score, &destroy, layer, child] {
                // The callback goes on using layer and child after destroying them. That holds
                // only while deletion waits for the end of the step.
                destroy(layer, child);
                layer->mine++;
                child->tag = 3;
                score += layer->mine;
            });
            // Drops the fixture's own hold on the scene, which would otherwise keep the layer
            // alive past the end.
            scene = nullptr;
            steps(5);
            engine().play(nullptr);
            steps(1);
            // 1 from a single call and 1000 from a single deletion. A second call would add 2
            // more, since `mine` grows each time.
            EXPECT_EQ(score, 1001);
        }
    }
}
