#include "scene/Node.h"
#include "physics/Physics.h"
#include "scene/Stage.h"

// The tree, its spaces, and how it is drawn. What runs on nodes is in Work.cpp.

Node::Node() = default;

Node::~Node() {
    engine().stage->busy.remove(*this);
    engine().stage->movers.remove(*this);
    for (auto& kid : kids) kid->owner = nullptr;
    if (physics) physics->owner = nullptr;
}

Layer::Layer() {
    anchor = {0.5f, 0.5f};
    size = engine().view;
    cornered = true;
}

// The tree

void Node::attach(Ref<Node> child) {
    if (!child) return;
    static int count = 0;
    bool stays = running && child->running && child->scene() == scene();
    if (!stays && child->running) child->leave();
    if (!stays && child->owner) child->hold(false);
    child->detach();
    child->owner = this;
    child->added = ++count;
    kids.push_back(child);
    if (running && !child->running) child->enter();
}

void Node::detach() {
    if (!owner) return;
    auto& brothers = std::exchange(owner, nullptr)->kids;
    brothers.erase(std::find(brothers.begin(), brothers.end(), this));
}

void Node::remove() {
    if (!owner) return;
    Ref<Node> self = this;
    detach();
    if (running) leave();
    dropWork();
    engine().stage->removed.push_back(self);
}

void Node::removeChildren() {
    auto all = kids;
    for (auto kid = all.rbegin(); kid != all.rend(); ++kid) if ((*kid)->owner == this) (*kid)->remove();
}

std::vector<Ref<Node>> Node::children() const {
    sortChildren();
    return kids;
}

Node* Node::child(int tag) const {
    sortChildren();
    for (auto& kid : kids) if (kid->tag == tag) return kid;
    return nullptr;
}

Node* Node::child(std::string_view name) const {
    sortChildren();
    for (auto& kid : kids) if (kid->name == name) return kid;
    return nullptr;
}

Scene* Node::scene() const {
    auto top = this;
    while (top->owner) top = top->owner;
    return dynamic_cast<Scene*>(const_cast<Node*>(top));
}

bool Node::isShown() const {
    for (auto node = this; node; node = node->owner) if (!node->visible) return false;
    return true;
}

void Node::enter() {
    if (running) return;
    running = true;
    if (work) engine().stage->busy.add(*this);
    engine().stage->movers.add(*this);
    if (physics) physics->enter();
    for (auto& kid : std::vector(kids)) if (kid->owner == this && !kid->running) kid->enter();
}

void Node::leave() {
    if (!running) return;
    if (physics) physics->leave();
    running = false;
    engine().stage->busy.remove(*this);
    engine().stage->movers.remove(*this);
    for (auto& kid : std::vector(kids)) if (kid->running) kid->leave();
}

// Nodes that don't override it are called once, and then no more.
void Node::advance(float) { engine().stage->movers.remove(*this); }

void Node::sortChildren() const {
    auto before = [](const Ref<Node>& a, const Ref<Node>& b) { return a->z != b->z ? a->z < b->z : a->added < b->added; };
    if (!std::is_sorted(kids.begin(), kids.end(), before)) std::sort(kids.begin(), kids.end(), before);
}

void Node::setBody(Ref<Body> body) {
    if (physics == body) return;
    if (body && body->owner) body->owner->setBody(nullptr);
    if (physics) {
        if (running) physics->leave();
        physics->owner = nullptr;
    }
    physics = body;
    if (!body) return;
    body->owner = this;
    if (running) body->enter();
}

// Spaces

Affine Node::toParent() const {
    Affine m;
    if (rotation.x == 0 && rotation.y == 0) {
        m.a = scale.x;
        m.d = scale.y;
    } else {  // clockwise; where x and y differ, the axes aren't perpendicular any more
        float x = radians(rotation.y), y = radians(rotation.x);
        m.a = std::cos(x) * scale.x;
        m.b = -std::sin(x) * scale.x;
        m.c = std::sin(y) * scale.y;
        m.d = std::cos(y) * scale.y;
    }
    if (skew.x != 0 || skew.y != 0) m = m * Affine{1, std::tan(radians(skew.y)), std::tan(radians(skew.x)), 1, 0, 0};
    Point pivot{anchor.x * size.width, anchor.y * size.height};
    Point at = position - m * pivot + (cornered ? pivot : Point());
    m.tx = at.x;
    m.ty = at.y;
    return m;
}

Affine Node::toWorld() const {
    Affine m = toParent();
    for (auto node = owner; node; node = node->owner) m = node->toParent() * m;
    return m;
}

Rect Node::box() const { return toParent().box({Point(), size}); }

Rect Node::worldBox() const { return owner ? owner->toWorld().box(box()) : box(); }

// Drawing

void Node::visit(Painter& painter, const Affine& parent, Color handed) {
    if (!visible) return;
    Affine world = parent * toParent();
    Color look = color * Color(255, 255, 255, std::clamp(opacity, 0, 255)) * handed, below = sharesLook ? look : white;

    sortChildren();
    size_t i = 0;
    for (; i < kids.size() && kids[i]->z < 0; i++) kids[i]->visit(painter, world, below);
    if (look.a) draw(painter, world, look);
    for (; i < kids.size(); i++) kids[i]->visit(painter, world, below);
}
