// Bones spread along a path: a caterpillar, a rope, a train.
#include "bones/Pose.h"
#include "bones/Turns.h"

namespace {
// Bezier curves one after the other. Their length is measured in short straight pieces.
class Way {
public:
    // A path's corners come in threes: handle, anchor, handle. Without even speed, the lengths in its file count.
    Way(std::vector<Point> all, const Attachment& path) : points(std::move(all)), closed(path.closed) {
        points.resize(points.size() / 3 * 3);
        std::rotate(points.begin(), points.begin() + 1, points.end());
        if (closed) points.push_back(points[0]);
        else points.resize(points.size() - 2);
        int curves = int(points.size()) / 3;
        bool even = path.evenSpeed || int(path.lengths.size()) < curves;
        for (int i = 0; i < curves * pieces; i++) {
            int curve = i / pieces;
            float whole = even ? 0 : path.lengths[curve] - (curve ? path.lengths[curve - 1] : 0);
            float length = even ? spot(i + 1).at.distance(spot(i).at) : whole / pieces;
            distances.push_back(distances.back() + length);
        }
    }

    struct Spot { Point at, direction; };
    float length() const { return distances.back(); }

    Spot at(float distance) const {
        if (closed && length() > 0) distance -= std::floor(distance / length()) * length();
        if (distance < 0 || distance > length()) {      // straight on beyond its ends
            auto end = spot(distance < 0 ? 0 : float(distances.size() - 1));
            float beyond = distance < 0 ? distance : distance - length();
            if (float size = end.direction.length(); size > 0) end.at += end.direction * (beyond / size);
            return end;
        }
        auto beyond = std::ranges::upper_bound(distances, distance) - distances.begin();   // the end of the piece that it lies on
        auto piece = std::clamp<long>(beyond, 1, long(distances.size()) - 1) - 1;
        float from = distances[piece], to = distances[piece + 1];
        return spot(float(piece) + (to > from ? (distance - from) / (to - from) : 0));
    }

private:
    static constexpr int pieces = 24;
    std::vector<Point> points;
    std::vector<float> distances{0};
    bool closed;

    Spot spot(float piece) const {
        size_t curve = std::min(size_t(piece) / pieces, points.size() / 3 - 1);
        float t = piece / pieces - float(curve), u = 1 - t;
        auto p = &points[curve * 3];
        Point direction = (p[1] - p[0]) * (u * u) + (p[2] - p[1]) * (2 * u * t) + (p[3] - p[2]) * (t * t);
        if (direction == Point()) direction = p[3] - p[0];
        return {p[0] * (u * u * u) + p[1] * (3 * u * u * t) + p[2] * (3 * u * t * t) + p[3] * (t * t * t), direction};
    }
};

// How far along the path the next bone begins.
float stepTo(Constraint::Space kind, float spacing, float boneSize, float boneLength, float wayLength) {
    switch (kind) {
    case Constraint::Space::Percent: return spacing * wayLength;
    case Constraint::Space::Fixed: return spacing * boneSize;
    default: return spacing * boneSize + boneLength;
    }
}
}

// Each bone first moves to its place on the path, and then turns about it: along the path, or towards the next bone's place.
void Pose::follow(const Constraint& constraint, const std::vector<float>& mix) {
    using Turn = Constraint::Turn;
    float rotate = mix[Constraint::PathRotate], translate = mix[Constraint::PathTranslate];
    auto path = slots[constraint.target].shown;
    if (!path || path->kind != Attachment::Kind::Path || path->corners() < 6 || (rotate == 0 && translate == 0)) return;

    std::vector<Point> points;
    corners(constraint.target, points);
    Way way(std::move(points), *path);
    auto& carrier = world[data->slots[constraint.target].bone];
    float offset = constraint.offset.rotation * (carrier.a * carrier.d - carrier.b * carrier.c < 0 ? -1 : 1);
    float distance = mix[Constraint::Position] * (constraint.percentPosition ? way.length() : 1);
    auto here = way.at(distance);
    for (int i : constraint.bones) {
        auto& bone = world[i];
        float size = xAxis(bone).length(), length = data->bones[i].length * size;
        distance += stepTo(constraint.spacing, mix[Constraint::Spacing], size, length, way.length());
        auto next = way.at(distance);
        bone.tx += (here.at.x - bone.tx) * translate;
        bone.ty += (here.at.y - bone.ty) * translate;
        auto at = origin(bone);
        auto ahead = next.at - here.at;
        if (constraint.turn == Turn::ChainScale && length > 0) {
            float longer = 1 + (ahead.length() / length - 1) * rotate;
            bone.a *= longer;
            bone.b *= longer;
        }
        bool goesAlong = constraint.turn == Turn::Tangent || ahead.length() < 1e-4f;
        float wanted = angleOf(goesAlong ? here.direction : ahead) + offset;
        bone.tx = bone.ty = 0;                               // so that it turns on the spot
        bone = turn(shortWay(wanted - angleOf(xAxis(bone))) * rotate) * bone;
        bone.tx = at.x;
        bone.ty = at.y;
        if (constraint.turn == Turn::Chain && offset == 0)   // a chain's next bone begins where this one ends
            next.at += (here.at + xAxis(bone) * data->bones[i].length - next.at) * rotate;
        here = next;
        stands[i] = standing(i);
    }
}
