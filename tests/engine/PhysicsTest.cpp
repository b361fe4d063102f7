/*
 * Checks bodies in a scene: figures pulled towards a target, walls that stop them, ropes, falling,
 * touches, and shapes read from a file. A test hangs a body on a node, steps the engine and looks
 * where the node has got to, so nodes and bodies have to follow each other both ways. The
 * ShapeFile tests at the end go without a scene and put their fixtures straight into a Box2D
 * world.
 */
#include "Folder.h"
#include "Near.h"
#include "Playing.h"
#include "physics/Physics.h"
#include "physics/ShapeFile.h"
#include <random>

namespace {
// The two masks have no bit in common. A figure is in the first and collides with the second, so
// figures stop at walls but pass through each other.
constexpr uint32_t figures = 0x01111111, walls = 0x10000000;

// A scene with a fence around it, as the mazes have.
struct Physics : Playing {
    PhysicsWorld& world = scene->physics();
    // The box has its middle in the middle of the view, and its border reaches 3 inwards: a figure
    // of radius 20 comes to rest at 614 - 3 - 20 = 591 at the top.
    Physics() { scene->add(Node::create(), {512, 307})->setBody(Body::edgeBox({1024, 614}, {}, 3)); }

    // Makes a round body of radius 20 that only a pull moves: it neither falls nor turns, and a
    // speed limit of 0 holds nothing back. The place counts in the parent's coordinates, or the
    // scene's without one.
    Node* figure(Point at, Node* parent = nullptr) {
        auto node = (parent ? parent : scene)->add(Node::create(), at);
        node->setBody(Body::circle(20));
        auto& body = *node->body();
        body.speedLimit = 0;
        body.falls = body.turns = false;
        body.category = figures;
        body.collides = walls;
        return node;
    }
    // The outline is in the node's own coordinates, counted from the place given. As the body
    // doesn't move, it stays put whatever runs into it.
    Node* wall(std::vector<Point> outline, Point at = {}) {
        auto node = scene->add(Node::create(), at);
        node->setBody(Body::polygon(std::move(outline)));
        node->body()->moves = false;
        return node;
    }
};
}

TEST_F(Physics, AFigureFollowsTheFinger) {
    auto node = figure({200, 300});
    // A pull made without a force does nothing yet, so the figure stays for these 30 steps.
    auto pull = world.pull(node->body(), {600, 300});
    steps(30);
    expectNear(node->position, {200, 300}, 1e-3f);
    // Speed grows in proportion to the force: 331 a second, 1.3 times that is about 431, 1.6 times
    // about 531. Half a second covers half of it.
    for (auto [factor, speed] : {std::pair(1.f, 331), {1.3f, 431}, {1.6f, 531}}) {
        // Setting the node's position takes the body along, so each round starts from the same
        // place.
        node->position = {100, 300};
        pull->force = factor * 2'500'000;
        steps(30);
        EXPECT_NEAR(node->position.x - 100, speed / 2, 3);
    }
    steps(60);
    // The figure comes to rest on the target and doesn't shoot past it, though it arrives at full
    // speed.
    expectNear(node->position, {600, 300});
    pull->target = {620, 330};
    steps(10);
    expectNear(node->position, {620, 330});
    pull->force = 0;
    pull->target = {100, 100};
    steps(30);
    expectNear(node->position, {620, 330});
    EXPECT_EQ(node->rotation, 0);
}

TEST_F(Physics, ThinWallsStopIt) {
    wall({{0, 0}, {4, 0}, {4, 500}, {0, 500}}, {500, 0});
    auto node = figure({300, 200});
    // With three times the force the figure would go some 16 in a step (3 * 331 / 60), while the
    // wall is only 4 thick. A check at the end of each step alone could find it on the other side
    // already.
    auto pull = world.pull(node->body(), {}, 3 * 2'500'000);
    float furthest = 0;
    for (Point finger : {Point(900, 200), {900, 400}, {520, 20}, {900, 200}, {505, 300}})
        for (int i = 0; i < 60; i++) {
            pull->target = finger;
            steps(1);
            furthest = std::max(furthest, node->position.x);
        }
    // The wall begins at 500, so the middle of a figure of radius 20 gets no further than 480,
    // wherever the finger was.
    EXPECT_NEAR(furthest, 480, 1);
    auto before = node->position;
    steps(1);
    expectNear(node->position, before, 0.05f);  // it doesn't tremble there
    pull->target = {300, 2000};  // out of the view: the fence holds it
    steps(120);
    EXPECT_NEAR(node->position.y, 614 - 3 - 20, 1);
    pull->target = {800, 590};   // over the wall
    steps(120);
    expectNear(node->position, {800, 590}, 2);
}

TEST_F(Physics, ItSlidesAlongAWallOfManyPieces) {
    auto floor = scene->add(Node::create(), {100, 0});
    floor->setBody(Body::empty());
    floor->body()->moves = false;
    // Forty pieces of 20 lie side by side with their tops at 200. The seams between them must not
    // catch a body that slides over them.
    for (int x = 0; x < 800; x += 20) floor->body()->addPolygon({{x, 0}, {x + 20, 0}, {x + 20, 200}, {x, 200}});
    auto node = figure({150, 230});
    // The target lies inside the floor, so the figure is pressed down on it all the way and ends
    // on top at 200 + 20 = 220.
    world.pull(node->body(), {800, 100}, 2'500'000);
    steps(240);
    expectNear(node->position, {800, 220}, 3);
}

TEST_F(Physics, FriendsAreTowedThroughEachOtherAroundACorner) {
    wall({{0, 0}, {4, 0}, {4, 400}, {0, 400}}, {500, 0});
    // The first and the second start 60 apart, more than their rope allows, and have to be within
    // 45 after a single step. Only the child is pulled; the others hang behind it.
    auto child = figure({400, 100}), first = figure({380, 100}), second = figure({440, 100});
    auto pull = world.pull(child->body(), {400, 500}, 1.6f * 2'500'000);
    auto rope = world.rope(child->body(), first->body(), 40);
    world.rope(first->body(), second->body(), 40);
    for (Point finger : {Point(400, 500), {600, 500}, {600, 100}}) {
        pull->target = finger;
        for (int i = 0; i < 300; i++) {
            steps(1);
            EXPECT_LT(child->position.distance(first->position), 45);
            EXPECT_LT(first->position.distance(second->position), 45);
        }
        expectNear(child->position, finger, 1);
    }
    // The last of the row has come over the wall as well, whose right side is at 504.
    EXPECT_GT(second->position.x, 504);
    // Without its rope the first one is no longer towed and stays where it is while the child
    // moves on.
    rope->remove();
    auto stays = first->position;
    pull->target = {900, 300};
    steps(120);
    expectNear(first->position, stays, 1);
}

TEST_F(Physics, NodesAndBodiesFollowEachOtherWhateverTheParentDoes) {
    struct { const char* what; Point at; Axes scale, rotation; } parents[] = {
        {"plain", {0, 0}, 1, 0}, {"moved", {50, -20}, 1, 0}, {"scaled", {100, 100}, 0.5f, 0},
        {"mirrored", {900, 0}, {-1, 1}, 0}, {"turned", {500, 300}, 1, 90}, {"all", {500, 300}, {-0.8f, 0.8f}, 30},
    };
    wall({{0, 0}, {10, 0}, {10, 614}, {0, 614}}, {700, 0});
    for (auto& [what, at, scale, rotation] : parents) {
        SCOPED_TRACE(what);
        auto parent = scene->add(Node::create(), at);
        parent->scale = scale;
        parent->rotation = rotation;
        // Turned into the parent's coordinates, the start is the same place in the world for each
        // parent.
        auto node = figure(parent->toLocal({300, 300}), parent);
        node->size = {80, 40};      // its body sits in the middle of that,
        node->anchor = {0, 1};      // wherever it is held
        auto middle = [&] { return node->toWorld(node->middle()); };
        auto pull = world.pull(node->body(), {400, 350}, 2'500'000);
        steps(120);
        expectNear(middle(), {400, 350});
        pull->target = {900, 350};
        steps(120);
        // The body is scaled with its parent, so its radius in the world is 20 times the scale: at
        // 0.5 it stops at 690, at -0.8 at 684.
        EXPECT_NEAR(middle().x, 700 - 20 * std::abs(scale.x), 1);
        // Without this the pull would draw the figure back to the wall, and the move of the parent
        // couldn't be told from it.
        pull->force = 0;
        parent->position += Point(-100, 10);
        steps(2);
        EXPECT_NEAR(middle().x, 600 - 20 * std::abs(scale.x), 1);
        parent->remove();
    }
}

TEST_F(Physics, WhatFallsTurnsAndBounces) {
    world.gravity = {0, -300};
    auto ball = scene->add(Node::create(), {500, 400});
    ball->setBody(Body::polygon({{-20, -20}, {20, -20}, {20, 20}, {-20, 20}}, {.bounce = 0}));
    // Tilted, the square lands on a corner and has to tip over until it lies on a side.
    ball->rotation = 10;
    steps(60);
    // After one second of free fall it has dropped by 300 / 2 = 150 and is 300 fast.
    EXPECT_NEAR(ball->position.y, 400 - 150, 4);
    EXPECT_NEAR(ball->body()->velocity.y, -300, 1);
    steps(240);
    EXPECT_NEAR(ball->position.y, 23, 1);
    // Any side may be the lower one. The remainder goes to the nearest multiple of 90, so 89.5
    // gives -0.5 and not 89.5.
    EXPECT_NEAR(std::remainder(ball->rotation.x, 90), 0, 1);
    ball->body()->velocity = {100, 0};
    // Without falling nothing slows it down: at 100 a second it goes from 300 to 400 in one
    // second, and then the frozen scene holds it there.
    ball->body()->falls = false;
    ball->position = {300, 300};
    steps(60);
    expectNear(ball->position, {400, 300}, 2);
    scene->freeze();
    steps(10);
    expectNear(ball->position, {400, 300}, 2);
    scene->unfreeze();
}

TEST_F(Physics, OutlinesMayHaveAnyCorners) {
    // Box2D takes only convex polygons, so this outline has to be cut into pieces that leave the
    // hollow open. It is 80 wide inside and its bottom is at 200 + 90 = 290, so a figure of radius
    // 20 stops at 270.
    wall({{0, 0}, {0, 100}, {100, 100}, {100, 0}, {90, 0}, {90, 90}, {10, 90}, {10, 0}}, {400, 200});  // a cup, upside down
    wall({{0, 0}, {1, 1}, {2, 2}});  // no area at all: no wall either
    auto node = figure({450, 150});
    auto pull = world.pull(node->body(), {450, 350}, 2'500'000);
    steps(120);
    expectNear(node->position, {450, 270}, 1);  // it went in, up to the bottom of the cup
    pull->remove();
}

TEST_F(Physics, ATouchMayRemoveWhatTouches) {
    auto node = figure({300, 300});
    auto coin = wall({{-5, -5}, {5, -5}, {5, 5}, {-5, 5}}, {400, 300});
    auto pull = world.pull(node->body(), {600, 300}, 2'500'000);
    int touches = 0;
    // Box2D lets no body be destroyed inside its contact callbacks, yet a handler must be free to
    // remove a node or change the scene. The coin is gone after one touch, and the figure goes on
    // to its target.
    world.onTouchBegan = [&](Body* a, Body* b) {
        touches++;
        (a->node() == coin ? a : b)->node()->remove();
    };
    steps(90);
    EXPECT_EQ(touches, 1);
    expectNear(node->position, {600, 300});
    world.onTouchBegan = [&](Body*, Body*) { engine().play(Scene::create()); };
    // This wall reaches from 315 to 325 and the figure up to 320, so they touch at once.
    wall({{-5, -5}, {5, -5}, {5, 5}, {-5, 5}}, {600, 320});
    steps(5);
    EXPECT_NE(engine().scene(), scene);
    // The fixture still holds the old scene, so the pull may be used, but nothing steps that scene
    // any more. At full speed five steps would have carried the figure some 27 away.
    pull->target = {0, 0};
    steps(5);
    expectNear(node->position, {600, 300}, 20);
}

// The file counts in pixels and gives 32 to the metre. Its polygon of 128 x 32 is thus 4 x 1
// metres, and its circle of radius 16 is a sensor of half a metre.
TEST(ShapeFile, GivesBodiesTheShapesOfTheirPictures) {
    Folder folder;
    files::write("car.plist", R"(<?xml version="1.0" encoding="UTF-8"?><plist version="1.0"><dict>
        <key>metadata</key><dict><key>format</key><integer>1</integer><key>ptm_ratio</key><real>32</real></dict>
        <key>bodies</key><dict><key>car</key><dict><key>anchorpoint</key><string>{ 0.5000,0.0000 }</string>
        <key>fixtures</key><array>
            <dict><key>density</key><real>2</real><key>friction</key><real>0</real><key>restitution</key><real>0.25</real>
                <key>filter_categoryBits</key><integer>2</integer><key>filter_maskBits</key><integer>65535</integer>
                <key>isSensor</key><false/><key>fixture_type</key><string>POLYGON</string>
                <key>polygons</key><array><array><string>{ -64,0 }</string><string>{ 64,0 }</string><string>{ 64,32 }</string>
                    <string>{ -64,32 }</string></array></array></dict>
            <dict><key>density</key><real>1</real><key>isSensor</key><true/><key>fixture_type</key><string>CIRCLE</string>
                <key>circle</key><dict><key>radius</key><real>16</real><key>position</key><string>{ 32,-16 }</string></dict></dict>
        </array></dict></dict></dict></plist>)");
    ShapeFile shapes;
    EXPECT_FALSE(shapes.load("missing.plist"));
    ASSERT_TRUE(shapes.load(folder / "car.plist"));
    b2World world({0, -10});
    b2BodyDef def;
    def.type = b2_dynamicBody;
    auto car = world.CreateBody(&def);
    EXPECT_FALSE(shapes.addFixtures(car, "bus"));
    EXPECT_TRUE(shapes.addFixtures(car, "car"));
    // Mass is density times area: 2 * 4 * 1 for the polygon and 1 * pi * 0.5 * 0.5 for the circle.
    EXPECT_NEAR(car->GetMass(), 2 * 4 * 1 + 3.14f / 4, 0.01f);
    // Box2D puts a new fixture at the head of the list, so the circle, added last, comes first.
    auto wheel = car->GetFixtureList(), hull = wheel->GetNext();
    EXPECT_TRUE(wheel->IsSensor());
    EXPECT_TRUE(wheel->TestPoint({1, -0.9f}));
    EXPECT_TRUE(hull->TestPoint({-1.9f, 0.9f}));
    EXPECT_EQ(hull->GetFilterData().categoryBits, 2);
    EXPECT_EQ(hull->GetRestitution(), 0.25f);
}

// With such shapes, Box2D would abort the program.
TEST(ShapeFile, WithWildNumbersHarmsNobody) {
    Folder folder;
    // A fixed seed gives the same shapes in each run, so a failing round can be repeated.
    std::minstd_rand chance(1);
    const char* wild[] = {"0", "-1", "0.01", "0.1", "0.4", "3", "1e-40", "9000", "9000.4", "9001", "300000", "1e38", "-1e99", "-nan"};
    // One number in six is replaced by a wild one: zero, negative, tiny, huge or no number at all.
    auto number = [&](int usual) { return chance() % 6 ? std::to_string(usual) : wild[chance() % std::size(wild)]; };
    auto real = [&](const char* key, int usual) { return fmt::format("<key>{}</key><real>{}</real>", key, number(usual)); };
    int pieces = 0;
    for (int round = 0; round < 1200; round++) {
        // Every third round lies 9000 out, and every other one is shrunk to a fiftieth, where
        // corners nearly fall together.
        float away = round % 3 ? 0 : 9000, scale = round % 2 ? 1 : 0.02f;
        std::string corners;
        // Three to ten corners in any order, so outlines may cross themselves or have the same
        // corner twice.
        for (int i = 3 + int(chance() % 8); i--;) {
            auto place = [&] { return chance() % 30 ? std::to_string(away + scale * float(chance() % 8) * 8) : number(0); };
            corners += fmt::format("<string>{{{},{}}}</string>", place(), place());
        }
        auto stuff = real("density", 2) + real("friction", 1) + real("restitution", 0) + real("filter_maskBits", 65535);
        files::write("wild.plist", fmt::format(R"(<plist><dict><key>metadata</key><dict>{0}</dict>
            <key>bodies</key><dict><key>car</key><dict><key>fixtures</key><array>
                <dict>{1}<key>polygons</key><array><array>{2}</array></array></dict>
                <dict>{1}<key>circle</key><dict>{3}<key>position</key><string>{{{4},0}}</string></dict></dict>
            </array></dict></dict></dict></plist>)", real("ptm_ratio", 32), stuff, corners, real("radius", 16), number(32)));
        ShapeFile shapes;
        ASSERT_TRUE(shapes.load(folder / "wild.plist"));
        b2World world({0, -10});
        b2BodyDef def;
        shapes.addFixtures(world.CreateBody(&def), "car");
        def.type = b2_dynamicBody;
        auto car = world.CreateBody(&def);
        shapes.addFixtures(car, "car");
        for (int i = 0; i < 3; i++) world.Step(1 / 60.0f, 8, 3);
        ASSERT_TRUE(car->GetPosition().IsValid()) << round;
        // Counts the shapes that Box2D really got. More than two a round on average proves that
        // the loader doesn't get through by refusing everything.
        pieces += world.GetProxyCount();
    }
    EXPECT_GT(pieces, 2400);
}
