#include "driver/Sight.h"
#include "draw/Canvas.h"
#include "driver/Driver.h"
#include <fnmatch.h>
#include <stdexcept>

namespace {
constexpr int fingertip = 48;      // points across
constexpr int faint = 24;          // of 255

// Shows one thing alone, as it stands in the world.
struct Lens : Node {
    Node* thing = nullptr;
    void visit(Painter& painter, const Affine&, Color) override {
        Affine shift{.tx = position.x, .ty = position.y};
        thing->visit(painter, thing->parent() ? shift * thing->parent()->toWorld() : shift);
    }
};

bool isClearAround(const Node* thing, Point finger) {
    auto lens = make<Lens>();
    lens->thing = const_cast<Node*>(thing);
    lens->position = Point(fingertip, fingertip) / 2 - finger;
    auto seen = Canvas::snapshot(lens, {fingertip, fingertip});
    for (size_t alpha = 3; alpha < seen.pixels.size(); alpha += 4)
        if (seen.pixels[alpha] > faint) return false;
    return true;
}

void descend(Node* node, const std::function<void(Node*)>& call) {
    if (!node || !node->visible) return;
    call(node);
    for (auto& child : node->children()) descend(child, call);
}

bool isCalled(const Node* node, const std::string& name) {
    return !fnmatch(name.c_str(), sight::nameOf(node).c_str(), 0) || !fnmatch(name.c_str(), node->name.c_str(), 0);
}
}

void sight::forEachShown(const std::function<void(Node*)>& call) { descend(engine().scene(), call); }

bool sight::isOnScreen(const Node* node) { return node->worldBox().meets(Rect({}, engine().view).grown(-1)); }

std::string sight::nameOf(const Node* node) {
    auto sprite = dynamic_cast<const Sprite*>(node);
    auto frame = sprite ? sprite->picture() : nullptr;
    auto name = !frame ? "" : !frame->name.empty() || !frame->texture ? frame->name : frame->texture->path;
    return name.empty() ? node->name : name.substr(name.rfind('/') + 1);
}

int sight::differingPixels(const Image& one, const Image& other) {
    int count = 0;
    auto a = one.pixels.data(), b = other.pixels.data();
    for (auto end = a + std::min(one.pixels.size(), other.pixels.size()); a < end; a += 4, b += 4) {
        bool areSolid = a[3] > 200 && b[3] > 200;
        count += areSolid ? std::abs(a[0] - b[0]) + std::abs(a[1] - b[1]) + std::abs(a[2] - b[2]) > faint : std::abs(a[3] - b[3]) > 100;
    }
    return count;
}

Aim::Aim(const Node* node) : given(const_cast<Node*>(node)) {
    if (!node) throw std::runtime_error("the finger aims at nothing");
}

Aim::Aim(const Node* node, Point inIt) : Aim(node) {
    place = inIt;
    isInIt = true;
}

Aim::Aim(const std::string& name) : name(name) {}

const Node* Aim::node() const { return name.empty() ? given.get() : Driver().thing(name); }

Rect Aim::box() const {
    auto thing = node();
    return thing ? thing->worldBox() : Rect(place, Size());
}

Point Aim::at() const {
    auto thing = node();
    if (!thing) return place;
    auto finger = isInIt ? thing->toWorld(place) : thing->worldBox().middle();
    const char* fault = !thing->scene() || !thing->isShown() ? "hidden"
                        : !Rect({}, engine().view).has(finger) ? "off the screen"
                        : isClearAround(thing, finger) ? "clear around the finger" : nullptr;
    if (fault) throw std::runtime_error(fmt::format("\"{}\" at ({:.0f}, {:.0f}) is {}", sight::nameOf(thing), finger.x, finger.y, fault));
    return finger;
}

std::vector<Ref<Node>> Driver::things(const std::string& name) const {
    std::vector<Ref<Node>> found;
    sight::forEachShown([&](Node* node) { if (node->opacity > 0 && isCalled(node, name) && sight::isOnScreen(node)) found.push_back(node); });
    return found;
}

Node* Driver::thing(const std::string& name) const {
    auto found = things(name);
    if (found.empty()) throw std::runtime_error(fmt::format("\"{}\" is hidden, off the screen, or not there", name));
    return found.back();
}
