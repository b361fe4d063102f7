/*
 * Shows the part of a picture that `percent` stands for. A straight bar cuts a rectangle out of
 * it, while a radial one builds a fan of triangles around the midpoint. Both fill in the node's
 * own directions, even when the picture is mirrored.
 */
#include "draw/Sprite.h"

Ref<ProgressBar> ProgressBar::create(Ref<Frame> frame, Kind kind) {
    auto bar = make<ProgressBar>();
    bar->show(frame);
    bar->kind = kind;
    if (kind == Kind::Radial) bar->midpoint = {0.5f, 0.5f};
    return bar;
}

void ProgressBar::draw(Painter& painter, const Affine& world, Color look) {
    float done = std::clamp(percent / 100, 0.0f, 1.0f);
    if (!shown || done <= 0) return;
    if (kind == Kind::Radial) return drawRadial(painter, world, look, done);
    // The visible part lies around the midpoint, pushed back inside.
    auto span = [done](float length, float middle, float rate, float& from, float& width) {
        // A quarter done at rate 1 and a middle of 0.5 on a length of 200 gives a width of 50 from
        // 75. With a middle of 0 it starts at 0, and a rate of 0 always shows the full length.
        float part = std::clamp(1 - rate * (1 - done), 0.0f, 1.0f);
        from = std::clamp(middle - part / 2, 0.0f, 1 - part) * length;
        width = part * length;
    };
    Rect part;
    span(size.width, midpoint.x, rate.x, part.x, part.width);
    span(size.height, midpoint.y, rate.y, part.y, part.height);
    if (flippedX) part.x = size.width - part.right();     // only the picture is mirrored, not the way it fills
    if (flippedY) part.y = size.height - part.top();
    painter.part(*shown, part, part, flipped(world), look, blend, shader);
}

// A hand that starts at the top sweeps over the picture.
void ProgressBar::drawRadial(Painter& painter, const Affine& world, Color look, float done) {
    if (done >= 1) return painter.quad(*shown, flipped(world), look, blend, shader);
    Point middle(midpoint.x * size.width, midpoint.y * size.height);
    // Only what the sheet kept of the picture is swept: around it lie its neighbours.
    auto picture = flipped({});
    Rect kept = shown->trimmed();
    Point a = picture * Point(kept.x, kept.y), b = picture * Point(kept.right(), kept.top());
    // The box is widened to hold the midpoint, so that no ray has to go backwards to reach an
    // edge.
    Point low(std::min({a.x, b.x, middle.x}), std::min({a.y, b.y, middle.y}));
    Point high(std::max({a.x, b.x, middle.x}), std::max({a.y, b.y, middle.y}));
    // The ray from the midpoint leaves the picture here.
    auto edge = [&](float turn) {
        float angle = turn * 2 * float(M_PI);
        Point way((reversed ? -1 : 1) * std::sin(angle), std::cos(angle));
        float reach = INFINITY;
        // The nearest edge ahead wins. Edges that the ray runs almost along are left out, as
        // dividing by nearly 0 would say nothing.
        if (way.x > 1e-6f) reach = std::min(reach, (high.x - middle.x) / way.x);
        if (way.x < -1e-6f) reach = std::min(reach, (low.x - middle.x) / way.x);
        if (way.y > 1e-6f) reach = std::min(reach, (high.y - middle.y) / way.y);
        if (way.y < -1e-6f) reach = std::min(reach, (low.y - middle.y) / way.y);
        return middle + way * reach;
    };
    std::vector<float> turns{0, done};
    for (Point end : {low, Point(high.x, low.y), Point(low.x, high.y), high}) {
        Point way = end - middle;
        // Sine and cosine's places are swapped so that turns count from the top, as in `edge`. In
        // a square with the midpoint centred, the top right corner is at 0.125 and the top left,
        // after adding 1, at 0.875.
        float turn = std::atan2(reversed ? -way.x : way.x, way.y) / (2 * float(M_PI));
        if (turn < 0) turn += 1;
        // Corners that the hand has passed become points of the fan, or its rim would cut straight
        // across them.
        if (turn < done) turns.push_back(turn);
    }
    std::sort(turns.begin(), turns.end());
    // A mirror undoes itself, so the affine that led from the picture to the node also leads back.
    auto corner = [&](Point at) { return Vertex{world * at, shown->uv(picture * at), look}; };
    std::vector<Vertex> corners{corner(middle)};
    std::vector<uint16_t> order;
    for (float turn : turns) {
        auto i = uint16_t(corners.size());
        corners.push_back(corner(edge(turn)));
        // Corner 0 is the midpoint and corner 1 has no neighbour before it, so triangles begin
        // with corner 2.
        if (i > 1) order.insert(order.end(), {0, uint16_t(i - 1), i});
    }
    painter.triangles(shown->texture, corners, order, blend, shader);
}
