/*
 * Moves each layer by its own share of this node's movement, working the places out anew on each
 * step and again just before drawing.
 */
#include "draw/Sprite.h"

void Parallax::addLayer(Ref<Node> child, Point share, Point offset, int z) {
    child->z = z;
    shares.push_back({add(child), share, offset});
    layOut();
}

void Parallax::layOut() {
    std::erase_if(shares, [this](const Share& s) { return s.node->parent() != this; });
    for (auto& [node, share, offset] : shares) {
        // With this node at x 100, a share of 0.5 and no offset, the layer is put at -50 and so
        // appears at 50.
        node->position = Point(position.x * share.x, position.y * share.y) - position + offset;
    }
}

void Parallax::advance(float) { layOut(); }

void Parallax::visit(Painter& painter, const Affine& parent, Color look) {
    layOut();
    Node::visit(painter, parent, look);
}
