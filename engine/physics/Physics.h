#pragma once
#include "scene/Node.h"
#include <box2d/box2d.h>

class PhysicsWorld;

struct Material { float density = 0.1f, bounce = 0.5f, friction = 0.5f; };

// What a node is to the laws of nature. The body follows the node and the node the body, moving parents
// included. Its origin is the middle of the node's content, whatever the anchor.
//
//     bunny->setBody(Body::circle(30));
//     bunny->body()->speedLimit = 0;      // keeps no momentum
class Body : public Counted {
public:
    static Ref<Body> empty();
    static Ref<Body> circle(float radius, Material = {}, Point offset = {});
    static Ref<Body> box(Size, Material = {}, Point offset = {});
    static Ref<Body> edgeBox(Size, Material = {}, float border = 1, Point offset = {});
    static Ref<Body> polygon(const std::vector<Point>&, Material = {}, Point offset = {});
    void addCircle(float radius, Material = {}, Point offset = {});
    void addPolygon(const std::vector<Point>&, Material = {}, Point offset = {});   // convex, up to 8 corners
    void addEdges(const std::vector<Point>&, Material = {});                         // a closed line
    ~Body() override;

    bool moves = true;                     // false: stands still whatever happens
    bool falls = true;                     // gravity acts on it
    bool turns = true;
    float speedLimit = -1;                 // points a second; -1 none, 0 keeps no momentum
    float damping = 0;
    uint32_t category = ~0u, collides = ~0u, reports = 0;  // 32 bits each
    int group = 0;
    Point velocity() const;
    void setVelocity(Point);
    void push(Point impulse);
    Node* node() const { return owner; }

private:
    friend class Node;
    friend class PhysicsWorld;
    virtual void enter();                  // its node has come into a running scene, whose world takes it in
    virtual void leave();
    struct Shape;
    std::vector<Shape> shapes;
    Node* owner = nullptr;
    b2Body* inWorld = nullptr;
    Body();
    template <class T, class... A> friend Ref<T> make(A&&...);
};

// Pulls a body towards a point with a limited force that may change while it runs: 0 is slack.
class Pull : public Counted {
public:
    Point target;
    float force = 0;
    void remove();

private:
    friend class PhysicsWorld;
    PhysicsWorld* world = nullptr;
    b2MouseJoint* joint = nullptr;
    Ref<Body> body;
};

// Keeps two bodies no further apart than its length.
class Rope : public Counted {
public:
    float length = 0;
    void remove();

private:
    friend class PhysicsWorld;
    PhysicsWorld* world = nullptr;
    b2Joint* joint = nullptr;
    Ref<Body> a, b;
    Point onA, onB;
};

class PhysicsWorld {
public:
    explicit PhysicsWorld(Scene&);
    ~PhysicsWorld();
    Point gravity{0, -98};
    float speed = 1;
    Ref<Pull> pull(Body*, Point target, float force);
    Ref<Rope> rope(Body* a, Body* b, float length, Point onA = {}, Point onB = {});
    std::function<bool(Body*, Body*)> onTouchBegan;   // false: these two pass through each other
    std::function<void(Body*, Body*)> onTouchEnded;
    Body* bodyAt(Point world) const;
    void step(float dt);

private:
    friend class Body;
    friend class Pull;
    friend class Rope;
    struct Inside;
    std::unique_ptr<Inside> inside;
};
