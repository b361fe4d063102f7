/*
 * Runs a scene's bodies through Box2D in fixed steps and keeps nodes and bodies in agreement. A
 * step drops bodies that have left, copies the game's changes into Box2D, ties the joints, lets
 * Box2D move everything, writes the result back to the nodes and last reports touches. Joints need
 * the real bodies, so they come after these. Entering, leaving, pulls and ropes are only noted,
 * and the next step acts on them.
 */
#include "physics/Outline.h"
#include "physics/Physics.h"
#include "scene/Engine.h"
#include <map>

namespace {
constexpr float pointsPerMeter = 32;  // Box2D works best with bodies of about 1 to 5 metres: ours have some 20 to 200 points
b2Vec2 meters(Point p) { return {p.x / pointsPerMeter, p.y / pointsPerMeter}; }
Point points(b2Vec2 v) { return Point(v.x, v.y) * pointsPerMeter; }

// Where the body of a node is in the view.
struct Pose {
    Point place;
    float angle = 0;          // radians, anticlockwise
    Point scale;              // y is negative when it is mirrored
    bool operator==(const Pose&) const = default;
};

// The scale in y comes from the determinant, so its sign tells a mirrored node. One scaled by (-2,
// 3) gets width 2, angle pi and y = -6 / 2 = -3: a half turn plus a flip.
Pose poseOf(const Body& body) {
    auto space = body.node()->toWorld();
    float width = std::hypot(space.a, space.b);
    return {space * (body.node()->middle() + body.offset), std::atan2(space.b, space.a),
            {width, width > 0 ? (space.a * space.d - space.b * space.c) / width : 0}};
}
}

// A body as Box2D has it.
struct Member {
    Ref<Body> body;
    b2Body* real = nullptr;
    Pose pose;                // as of the last step: what differs now is the game's doing
    uint32_t category = 0, collides = 0;
    b2Vec2 place{0, 0};       // before the step
    float angle = 0;
};

struct PhysicsWorld::Inside : b2ContactFilter, b2ContactListener {
    b2World world{{0, 0}};
    b2Body* ground = nullptr;
    // Held by pointer, since Box2D keeps each Member's address as user data while this list grows.
    std::vector<std::unique_ptr<Member>> members;
    std::vector<Ref<Pull>> pulls;
    std::vector<Ref<Rope>> ropes;
    float owed = 0;

    std::map<std::pair<Member*, Member*>, int> touching;  // by how many of their shapes
    struct Event { Ref<Body> a, b; bool began; };
    std::vector<Event> events;

    Inside() {
        world.SetContactFilter(this);
        world.SetContactListener(this);
        world.SetAllowSleeping(false);
        b2BodyDef still;
        // The fixed end of the pulls. No member stands behind it, so it must get no fixture: the
        // contact callbacks would find null.
        ground = world.CreateBody(&still);
    }

    static Member* memberOf(b2Fixture* fixture) { return reinterpret_cast<Member*>(fixture->GetBody()->GetUserData().pointer); }

    bool ShouldCollide(b2Fixture* one, b2Fixture* other) override {
        auto &a = *memberOf(one)->body, &b = *memberOf(other)->body;
        return (a.category & b.collides) && (b.category & a.collides);
    }

    // What keeps no momentum doesn't bounce, and slides along walls as far as it is pulled.
    void PreSolve(b2Contact* contact, const b2Manifold*) override {
        if (memberOf(contact->GetFixtureA())->body->speedLimit && memberOf(contact->GetFixtureB())->body->speedLimit) return;
        contact->SetRestitution(0);
        contact->SetFriction(0);
    }
    void BeginContact(b2Contact* contact) override { count(contact, 1); }
    void EndContact(b2Contact* contact) override { count(contact, -1); }
    void count(b2Contact* contact, int change) {
        // Sorted, so that a pair has one key whichever fixture comes first. When two shapes meet
        // one wall and part again, the count goes 1, 2, 1, 0, and only the first and last change
        // make an event.
        std::pair pair = std::minmax({memberOf(contact->GetFixtureA()), memberOf(contact->GetFixtureB())});
        int before = touching[pair], now = touching[pair] += change;
        if (!now) touching.erase(pair);
        if (!now || !before) events.push_back({pair.first->body, pair.second->body, now > 0});
    }

    // Before a step, the bodies follow what the game has changed on their nodes.

    void takeIn(Member& member) {
        auto& body = *member.body;
        auto pose = poseOf(body);
        if (!member.real) {
            b2BodyDef def;
            def.userData.pointer = reinterpret_cast<uintptr_t>(&member);
            member.real = world.CreateBody(&def);
        }
        auto& real = *member.real;
        real.SetType(body.moves ? b2_dynamicBody : b2_staticBody);
        // Box2D can't scale a fixture, so a new scale means building new ones.
        if (pose.scale != member.pose.scale) shape(member, pose.scale);
        if (pose != member.pose) real.SetTransform(meters(pose.place), pose.angle);
        member.pose = pose;
        member.place = real.GetPosition();
        member.angle = real.GetAngle();
        if (body.category != member.category || body.collides != member.collides)
            for (auto fixture = real.GetFixtureList(); fixture; fixture = fixture->GetNext()) fixture->Refilter();
        member.category = body.category;
        member.collides = body.collides;
        real.SetFixedRotation(!body.turns);
        real.SetGravityScale(body.falls);
        real.SetLinearDamping(body.damping);
        real.SetLinearVelocity(meters(body.speedLimit == 0 ? Point() : body.velocity));
    }

    void shape(Member& member, Point scale) {
        while (auto old = member.real->GetFixtureList()) member.real->DestroyFixture(old);
        auto scaled = [&](Point p) { return Point(p.x * scale.x, p.y * scale.y) / pointsPerMeter; };
        for (auto& [outline, middle, radius, material] : member.body->shapes) {
            b2FixtureDef def;
            // This keeps the mass the same number in both units: 0.1 per square point is 102.4 per
            // square metre, and a circle of 20 points has about 126 either way.
            def.density = material.density * pointsPerMeter * pointsPerMeter;  // the games count mass by square points
            def.restitution = material.bounce;
            def.friction = material.friction;
            std::vector<Point> corners;
            for (Point p : outline) corners.push_back(scaled(p));
            // An empty outline marks a circle; it stays round, sized by the scale in x alone.
            if (!corners.empty()) addOutline(*member.real, def, corners);
            else addDisc(*member.real, def, scaled(middle), radius * std::abs(scale.x) / pointsPerMeter);
        }
    }

    void drop(Member& member) {
        if (!member.real) return;
        // Box2D destroys a body's joints along with it, so the bonds forget theirs first, and tie
        // can make new ones if the body returns.
        for (auto edge = member.real->GetJointList(); edge; edge = edge->next)
            reinterpret_cast<Bond*>(edge->joint->GetUserData().pointer)->joint = nullptr;
        world.DestroyBody(member.real);
    }

    b2Body* find(const Ref<Body>& body) const {
        for (auto& member : members) if (member->body == body) return member->real;
        return nullptr;
    }

    // Joints come and go with their bodies.
    template <class Kind, class Create, class Adjust> void tie(std::vector<Ref<Kind>>& joints, Create create, Adjust adjust) {
        std::erase_if(joints, [&](Ref<Kind>& joint) {
            if (joint->removed && joint->joint) world.DestroyJoint(joint->joint);
            return joint->removed;
        });
        for (auto& joint : joints) {
            // A pull has a single body, which is then both front and back. A bond whose body isn't
            // in the world stays in the list and waits.
            b2Body *a = find(joint->bodies.front()), *b = find(joint->bodies.back());
            if (!a || !b) continue;
            if (!joint->joint) {
                auto def = create(*joint, a, b);
                def.userData.pointer = reinterpret_cast<uintptr_t>(static_cast<Bond*>(joint.get()));
                def.collideConnected = true;
                joint->joint = world.CreateJoint(&def);
            }
            adjust(*joint, b);
        }
    }

    void tieAll() {
        tie(pulls, [&](Pull&, b2Body*, b2Body* body) {
            b2MouseJointDef def;
            def.bodyA = ground;
            def.bodyB = body;
            // Box2D pins the joint to the spot of the body that lies at this first target: its
            // origin.
            def.target = body->GetPosition();
            return def;
        }, pullOn);
        tie(ropes, [](Rope&, b2Body* a, b2Body* b) {
            // No stiffness and no least length are set, so the joint is slack up to its maximum.
            // The anchors default to the two origins.
            b2DistanceJointDef def;
            def.bodyA = a;
            def.bodyB = b;
            return def;
        }, [](Rope& rope, b2Body*) { static_cast<b2DistanceJoint*>(rope.joint)->SetMaxLength(rope.length / pointsPerMeter); });
    }

    // Takes the body to the target within this step if the force is enough. One that keeps its momentum is
    // slowed down in time, or it would overshoot.
    static void pullOn(Pull& pull, b2Body* real) {
        auto& joint = *static_cast<b2MouseJoint*>(pull.joint);
        auto& body = *pull.bodies.back();
        constexpr float dt = Engine::stepSeconds;
        Point at = points(real->GetPosition()), way = pull.target - at;
        // Force over mass is the acceleration a, and from sqrt(a * distance) the body can brake in
        // half the distance. With a = 2000 and 20 points to go, that is 200 points a second, or
        // 3.3 points in this step.
        float distance = way.length(), speed = std::sqrt(pull.force / real->GetMass() * distance);
        if (body.speedLimit > 0) speed = std::min(speed, body.speedLimit);
        if (body.speedLimit != 0 && speed * dt < distance) way = way * (speed * dt / distance);
        joint.SetTarget(meters(at + way));
        joint.SetMaxForce(pull.force / pointsPerMeter);
        joint.SetStiffness(1000 * real->GetMass() / (dt * dt));
    }

    // After it, the nodes follow their bodies.
    void giveBack(Member& member) {
        auto& body = *member.body;
        auto& real = *member.real;
        if (!body.moves) return;
        body.velocity = points(real.GetLinearVelocity());
        if (float speed = body.velocity.length(); body.speedLimit > 0 && speed > body.speedLimit)
            body.velocity = body.velocity * (body.speedLimit / speed);
        float turned = real.GetAngle() - member.angle;
        // An unmoved node isn't touched, or rounding would creep into its position.
        if (real.GetPosition() == member.place && turned == 0) return;

        auto& node = *body.node();
        auto around = node.parent() ? node.parent()->toWorld() : Affine();
        // With a negative determinant the parents mirror the node, and its clockwise degrees run
        // the other way.
        bool mirrored = around.a * around.d < around.b * around.c;
        if (turned != 0) node.rotation += degrees(mirrored ? turned : -turned);
        auto back = around.inverse();
        // The rotation must be set before this: around an anchor off the middle, turning shifts
        // the middle too. What is still missing is added in the parent's coordinates.
        node.position += back * points(real.GetPosition()) - back * poseOf(body).place;
        // Remembered, so that takeIn doesn't mistake this for a change by the game.
        member.pose = poseOf(body);
    }

    void step(PhysicsWorld* self) {
        std::erase_if(members, [&](auto& member) {
            bool gone = !member->body->node() || member->body->world != self;
            // Destroying the body ends its contacts, and EndContact still needs the member: so
            // drop comes before the erasing.
            if (gone) drop(*member);
            return gone;
        });
        for (auto& member : members) takeIn(*member);
        tieAll();
        world.SetGravity(meters(self->gravity));
        world.Step(Engine::stepSeconds, 10, 8);
        for (auto& member : members) giveBack(*member);
        for (auto& [a, b, began] : std::exchange(events, {})) {
            // Copied, since a callback may replace itself while it runs. Pairs with a body that
            // has left meanwhile are skipped.
            auto call = began ? self->onTouchBegan : self->onTouchEnded;
            if (call && a->world == self && b->world == self) call(a, b);
        }
    }
};

PhysicsWorld::PhysicsWorld() : inside(std::make_unique<Inside>()) {}

PhysicsWorld::~PhysicsWorld() {
    // Bodies can outlive the world. One that has already entered another world keeps that one.
    for (auto& member : inside->members) if (member->body->world == this) member->body->world = nullptr;
}

void PhysicsWorld::step(float dt) {
    // Half speed gives a step every second call, double speed two a call. The 0.999 is there for a
    // sum that rounding left just short of a whole step.
    for (inside->owed += dt; inside->owed > 0.999f * Engine::stepSeconds; inside->owed -= Engine::stepSeconds) inside->step(this);
}

Ref<Pull> PhysicsWorld::pull(Body* body, Point target, float force) {
    auto pull = make<Pull>();
    pull->bodies = {body};
    pull->target = target;
    pull->force = force;
    return inside->pulls.emplace_back(pull);
}

Ref<Rope> PhysicsWorld::rope(Body* a, Body* b, float length) {
    auto rope = make<Rope>();
    rope->bodies = {a, b};
    rope->length = length;
    return inside->ropes.emplace_back(rope);
}

void Body::enter() {
    auto& physics = owner->scene()->physics();
    world = &physics;
    auto& members = physics.inside->members;
    // A body that left and returned between two steps still has its member, with real body and
    // joints; a second one would double it.
    if (std::ranges::none_of(members, [this](auto& member) { return member->body == this; }))
        members.push_back(std::make_unique<Member>(Member{this}));
}

// Only a mark: the next step finds it and removes the real body.
void Body::leave() { world = nullptr; }
