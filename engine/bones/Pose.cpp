#include "bones/Pose.h"
#include "bones/Turns.h"
#include <utility>

Pose::Pose(std::shared_ptr<const SkeletonData> from) : data(std::move(from)) {
    joints.resize(data->bones.size());
    slots.resize(data->slots.size());
    order.resize(data->slots.size());
    mixes.resize(data->constraints.size());
    written.resize(data->order() + 1);
    world.resize(data->bones.size());
    bonesToSetup();
    wear(nullptr);
    slotsToSetup();
}

void Pose::bonesToSetup() {
    for (size_t i = 0; i < joints.size(); i++) joints[i] = data->bones[i].joint;
    for (size_t i = 0; i < mixes.size(); i++) mixes[i] = data->constraints[i].mix;
    placed = false;
}

void Pose::slotsToSetup() {
    for (size_t i = 0; i < slots.size(); i++) {
        auto& setup = data->slots[i];
        order[i] = int(i);
        slots[i].tint = setup.tint;
        slots[i].dark = setup.dark;
        slots[i].bend.clear();
        show(int(i), setup.look);
    }
}

void Pose::wear(const Skin* other) {
    skin = other;
    there.assign(joints.size(), true);
    acts.assign(mixes.size(), true);
    for (size_t i = 0; i < there.size(); i++) there[i] = !data->bones[i].ofSkin;
    for (size_t i = 0; i < acts.size(); i++) acts[i] = !data->constraints[i].ofSkin;
    if (skin) {
        for (int bone : skin->bones)
            for (; bone >= 0; bone = data->bones[bone].parent) there[bone] = true;
        for (int constraint : skin->constraints) acts[constraint] = true;
    }
    for (size_t i = 0; i < slots.size(); i++) {
        slots[i].shown = data->find(skin, int(i), slots[i].look);
        slots[i].bend.clear();
    }
    placed = false;
}

void Pose::show(int slot, int look) {
    auto& now = slots[slot];
    if (now.look == look) return;
    auto before = std::exchange(now.shown, data->find(skin, slot, look));
    now.look = look;
    if (!before || !now.shown || before->bentAs != now.shown->bentAs) now.bend.clear();
}

void Pose::apply(const Animation& animation, float time, float share, const Animation* heir, float stays) {
    for (auto& line : animation.timelines) {
        bool taken = heir && heir->moves[line.property];
        if (!heir || !line.steps()) apply(line, time, taken ? share : share * stays);
        else if (!taken) apply(line, -1, 1);       // what it showed goes at once
    }
    placed = false;
}

void Pose::apply(const Timeline& line, float time, float strength) {
    bool isOfOther = line.kind == Timeline::Bend && (!slots[line.target].shown || slots[line.target].shown->bentAs != line.attachment);
    if (isOfOther) return;
    bool first = std::exchange(written[line.property], round) != round;
    auto [from, to, share] = line.at(time);
    if (!from && !first) return;                   // before its first key, lower tracks hold, or the setup pose
    // What the keys say here; without any, nothing changes.
    auto value = [&, from = from, to = to, share = share](int i, float nothing) { return from ? from[i] + (to[i] - from[i]) * share : nothing; };
    auto lay = [&](float& now, float setup, float wanted) {
        float base = first ? setup : now;
        now = strength == 1 ? wanted : base + (wanted - base) * strength;
    };
    auto layTint = [&](Tint& now, const Tint& setup, int i) {
        lay(now.r, setup.r, value(i, setup.r));
        lay(now.g, setup.g, value(i + 1, setup.g));
        lay(now.b, setup.b, value(i + 2, setup.b));
    };

    switch (line.kind) {
    case Timeline::Look:
        show(line.target, from ? int(*from) : data->slots[line.target].look);
        break;
    case Timeline::Color:
    case Timeline::TwoColors: {
        auto& setup = data->slots[line.target];
        auto& slot = slots[line.target];
        layTint(slot.tint, setup.tint, 0);
        lay(slot.tint.a, setup.tint.a, value(3, setup.tint.a));
        if (line.kind == Timeline::TwoColors) layTint(slot.dark, setup.dark, 4);
        break;
    }
    case Timeline::Rotate: {
        float setup = data->bones[line.target].joint.rotation, &now = joints[line.target].rotation;
        float base = first ? setup : now, wanted = from ? setup + *from + shortWay(*to - *from) * share : setup;
        now = strength == 1 ? wanted : base + shortWay(wanted - base) * strength;
        break;
    }
    case Timeline::Translate:
    case Timeline::Shear:
    case Timeline::Scale: {
        bool isScale = line.kind == Timeline::Scale;
        auto which = isScale ? &Joint::scale : line.kind == Timeline::Shear ? &Joint::shear : &Joint::at;
        Point setup = data->bones[line.target].joint.*which, &now = joints[line.target].*which;
        lay(now.x, setup.x, isScale ? setup.x * value(0, 1) : setup.x + value(0, 0));
        lay(now.y, setup.y, isScale ? setup.y * value(1, 1) : setup.y + value(1, 0));
        break;
    }
    case Timeline::Constrain: {
        auto& constraint = data->constraints[line.target];
        for (int i = 0; i < line.width; i++) {
            int which = line.first + i;
            bool isSwitch = constraint.kind == Constraint::Kind::Reach && which >= Constraint::BendPositive;
            float setup = constraint.mix[which], &now = mixes[line.target][which];
            if (isSwitch) now = from ? from[i] : setup;
            else lay(now, setup, value(i, setup));
        }
        break;
    }
    case Timeline::Bend: {
        auto& slot = slots[line.target];
        if (!from) {
            slot.bend.clear();
            break;
        }
        slot.bend.resize(slot.shown->points.size());
        for (size_t i = 0; i < slot.bend.size(); i++) {
            lay(slot.bend[i].x, 0, value(int(i) * 2, 0));
            lay(slot.bend[i].y, 0, value(int(i) * 2 + 1, 0));
        }
        break;
    }
    case Timeline::Order:
        for (size_t i = 0; i < order.size(); i++) order[i] = from ? int(from[i]) : int(i);
        break;
    }
}

// Bones take their places

const std::vector<Affine>& Pose::bones() {
    if (std::exchange(placed, true)) return world;
    stands = joints;
    for (auto [constrains, i] : data->steps) {
        if (!constrains) {
            world[i] = place(i, stands[i] = joints[i]);
        } else if (acts[i]) {
            auto& constraint = data->constraints[i];
            switch (constraint.kind) {
            case Constraint::Kind::Reach: reach(constraint, mixes[i]); break;
            case Constraint::Kind::Copy: constraint.local ? copyJoint(constraint, mixes[i]) : copy(constraint, mixes[i]); break;
            case Constraint::Kind::Path: follow(constraint, mixes[i]); break;
            }
        }
    }
    return world;
}

// What a bone inherits of its parent's transform, without the place.
Affine Pose::frame(int bone, float rotation) const {
    int parent = data->bones[bone].parent;
    if (parent < 0) return {};
    Affine p = world[parent];
    p.tx = p.ty = 0;
    float size = xAxis(p).length(), turned = p.a * p.d - p.b * p.c;
    switch (data->bones[bone].inherit) {
    case Inherit::Normal:
        return p;
    case Inherit::OnlyTranslation:
        return {};
    case Inherit::NoRotationOrReflection: {   // its stretch along the parent's axes stays
        float angle = size > 1e-4f ? angleOf(xAxis(p)) : angleOf(yAxis(p)) - 90;
        float height = size > 1e-4f ? std::abs(turned) / size : yAxis(p).length();
        return turn(angle) * Affine{size, 0, 0, height} * turn(-angle);
    }
    default: {                                // only where its x axis points to
        Point x = p * Point{std::cos(radians(rotation)), std::sin(radians(rotation))};
        if (float length = x.length(); length > 1e-5f) x = x / length;
        float side = data->bones[bone].inherit == Inherit::NoScale && turned < 0 ? -1 : 1;
        return Affine{x.x, x.y, -x.y * side, x.x * side} * turn(-rotation);
    }
    }
}

Affine Pose::place(int bone, const Joint& joint) const {
    float x = radians(joint.rotation + joint.shear.x), cos = std::cos(x), sin = std::sin(x);
    Affine local{cos * joint.scale.x, sin * joint.scale.x, -sin * joint.scale.y, cos * joint.scale.y, joint.at.x, joint.at.y};
    if (joint.shear.x != joint.shear.y) {
        float y = radians(joint.rotation + joint.shear.y);
        local.c = -std::sin(y) * joint.scale.y, local.d = std::cos(y) * joint.scale.y;
    }
    auto& data = this->data->bones[bone];
    if (data.parent < 0) return local;
    if (data.inherit == Inherit::Normal) return world[data.parent] * local;
    auto at = world[data.parent] * joint.at;
    local.tx = local.ty = 0;
    auto placed = frame(bone, joint.rotation) * local;
    placed.tx = at.x, placed.ty = at.y;
    return placed;
}

// The joint that puts a bone where it is now.
Joint Pose::standing(int bone) const {
    int parent = data->bones[bone].parent;
    auto local = frame(bone, stands[bone].rotation).inverse() * world[bone];
    Joint joint;
    joint.at = parent < 0 ? origin(world[bone]) : world[parent].inverse() * origin(world[bone]);
    float side = local.a * local.d - local.b * local.c < 0 ? -1 : 1;
    joint.rotation = angleOf(xAxis(local));
    joint.scale = {xAxis(local).length(), yAxis(local).length() * side};
    joint.shear = {0, shortWay(angleOf(yAxis(local) * side) - 90 - joint.rotation)};
    return joint;
}

void Pose::corners(int slot, std::vector<Point>& out) {
    auto& bones = this->bones();
    auto& attachment = *slots[slot].shown;
    auto& bend = slots[slot].bend;
    auto point = [&](size_t i) { return bend.empty() ? attachment.points[i] : attachment.points[i] + bend[i]; };
    out.resize(attachment.corners());
    if (attachment.pulls.empty()) {
        auto& bone = bones[data->slots[slot].bone];
        for (size_t i = 0; i < out.size(); i++) out[i] = bone * point(i);
        return;
    }
    size_t next = 0;
    for (size_t i = 0; i < out.size(); i++) {
        out[i] = {};
        for (auto last = next + attachment.pullsOf[i]; next < last; next++)
            out[i] += bones[attachment.pulls[next].bone] * point(next) * attachment.pulls[next].weight;
    }
}
