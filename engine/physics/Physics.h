#pragma once
#include "scene/Node.h"
#include <functional>
#include <memory>

class PhysicsWorld;
class b2Joint;

struct Material { float density = 0.1f, bounce = 0.5f, friction = 0.5f; };

// A node's body in the physics world. The body follows the node and the node the body, even while a parent
// moves. Its origin is the middle of the node's content, whatever the anchor.
//
//     bunny->setBody(Body::circle(20));
//     bunny->body()->speedLimit = 0;
class Body : public Counted {
public:
    static Ref<Body> empty() { return make<Body>(); }
    static Ref<Body> circle(float radius, Material = {});
    static Ref<Body> polygon(std::vector<Point> outline, Material = {});
    static Ref<Body> edgeBox(Size, Material = {}, float border = 1);   // four walls around this area
    void addCircle(float radius, Material = {}, Point middle = {});
    void addPolygon(std::vector<Point> outline, Material = {});        // any corners that don't cross

    bool moves = true;                     // false: stands still whatever happens
    bool falls = true;                     // gravity acts on it
    bool turns = true;
    float speedLimit = -1;                 // points a second; -1: none; 0: it keeps no momentum, and only goes while pulled
    float damping = 0;                     // how fast it loses its speed, as a share of it each second
    uint32_t category = ~0u, collides = ~0u;  // two meet when each one's category is among what the other collides with
    Point offset;                          // of its origin, from the node's middle
    Point velocity;                        // points a second
    Node* node() const { return owner; }

private:
    friend class Node;
    friend class PhysicsWorld;
    void enter();                          // its node has come into a running scene, whose world takes it in
    void leave();
    struct Shape { std::vector<Point> outline; Point middle; float radius; Material material; };
    std::vector<Shape> shapes;
    Node* owner = nullptr;
    PhysicsWorld* world = nullptr;
};

// A joint between bodies. It works while they are in the world, until it is removed.
class Bond : public Counted {
public:
    void remove() { removed = true; }

protected:
    friend class PhysicsWorld;
    std::vector<Ref<Body>> bodies;
    b2Joint* joint = nullptr;
    bool removed = false;
};

// Pulls a body towards a point of the view with a limited force. Both may change while it runs: with force 0
// it is slack, with 2,500,000 a figure of 20 points radius goes at some 300 points a second.
class Pull : public Bond {
public:
    Point target;
    float force = 0;
};

// Keeps the middles of two bodies no further apart than its length.
class Rope : public Bond {
public:
    float length = 0;
};

// The physics of a scene. Callbacks come when a step is done, and may remove what they like.
class PhysicsWorld {
public:
    PhysicsWorld();
    ~PhysicsWorld();
    Point gravity{0, -98};
    Ref<Pull> pull(Body*, Point target = {}, float force = 0);
    Ref<Rope> rope(Body* a, Body* b, float length);
    std::function<void(Body*, Body*)> onTouchBegan, onTouchEnded;
    void step(float dt);

private:
    friend class Body;
    struct Inside;
    std::unique_ptr<Inside> inside;
};
