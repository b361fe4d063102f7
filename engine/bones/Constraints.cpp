// Bones that follow others.
#include "bones/Pose.h"
#include "bones/Turns.h"

// One bone points to the target.
void Pose::turnTo(int bone, Point target, float strength, const std::vector<float>& mix, bool uniform) {
    auto& joint = stands[bone];
    int parent = data->bones[bone].parent;
    auto inherit = data->bones[bone].inherit;
    bool looksAlong = parent >= 0 && (inherit == Inherit::NoScale || inherit == Inherit::NoScaleOrReflection);
    auto space = looksAlong ? world[parent] : frame(bone, joint.rotation);
    space.tx = space.ty = 0;
    auto way = space.inverse() * (target - origin(world[bone]));
    float wanted = angleOf(way) - joint.shear.x + (joint.scale.x < 0 ? 180 : 0);
    joint.rotation += shortWay(wanted - joint.rotation) * strength;

    float length = data->bones[bone].length * std::abs(joint.scale.x), distance = way.length();
    if (length > 0 && ((mix[Constraint::Compress] && distance < length) || (mix[Constraint::Stretch] && distance > length))) {
        float longer = 1 + (distance / length - 1) * strength;
        joint.scale.x *= longer;
        if (uniform) joint.scale.y *= longer;
    }
    world[bone] = place(bone, joint);
}

// Inverse kinematics of two bones, as an arm and its hand: the second bends until its end is as far away as the
// target, then the first turns there.
void Pose::reach(const Constraint& constraint, const std::vector<float>& mix) {
    float strength = mix[Constraint::Strength];
    if (strength == 0) return;
    auto target = origin(world[constraint.target]);
    int upper = constraint.bones[0];
    if (constraint.bones.size() == 1) return turnTo(upper, target, strength, mix, constraint.uniform);

    int lower = constraint.bones[1];
    auto &arm = stands[upper], &hand = stands[lower];
    auto stretched = [&](Point p) { return Point{p.x * arm.scale.x, p.y * arm.scale.y}; };
    auto elbow = stretched(hand.at);
    float length = data->bones[lower].length * hand.scale.x;
    if (length == 0 || elbow.length() == 0) return turnTo(upper, target, strength, mix, constraint.uniform);

    auto way = frame(upper, arm.rotation).inverse() * (target - origin(world[upper]));
    float straight = angleOf(hand.at) + (length < 0 ? 180 : 0);
    auto end = [&](float bend) {
        float angle = radians(straight + bend);
        return elbow + stretched(Point{std::cos(angle), std::sin(angle)} * length);
    };
    float side = (mix[Constraint::BendPositive] ? 1 : -1) * (arm.scale.x * arm.scale.y < 0 ? -1 : 1);
    float distance = way.length(), reach = end(0).length();
    // A soft arm slows down before it is straight, and is straight only when the target is as much too far away.
    if (float soft = mix[Constraint::Softness] * std::abs(arm.scale.x), beyond = distance - (reach - soft); soft > 0 && beyond > 0)
        distance = beyond < 2 * soft ? distance - beyond * beyond / (4 * soft) : reach;
    else if (mix[Constraint::Stretch] && distance > reach) {
        float longer = 1 + (distance / reach - 1) * strength;
        arm.scale.x *= longer;
        if (constraint.uniform) arm.scale.y *= longer;
    }
    float bend = 0;
    if (distance < reach) {
        float near = 180, far = 0;
        for (int i = 0; i < 22; i++) {
            bend = (near + far) / 2;
            (end(bend * side).length() > distance ? far : near) = bend;
        }
        bend *= side;
    }
    arm.rotation += shortWay(angleOf(way) - angleOf(end(bend)) - arm.rotation) * strength;
    hand.rotation += shortWay(straight + bend - hand.rotation) * strength;
    world[upper] = place(upper, arm);
    world[lower] = place(lower, hand);
}

// Bones copy the target's transform, in the skeleton's space.
void Pose::copy(const Constraint& constraint, const std::vector<float>& mix) {
    auto& target = world[constraint.target];
    auto& offset = constraint.offset;
    bool relative = constraint.relative;
    float side = target.a * target.d - target.b * target.c < 0 ? -1 : 1;
    for (int i : constraint.bones) {
        auto& bone = world[i];
        if (float share = mix[Constraint::Rotate]) {
            float way = angleOf(xAxis(target)) + offset.rotation * side - (relative ? 0 : angleOf(xAxis(bone)));
            auto at = origin(bone);
            bone.tx = bone.ty = 0;
            bone = turn(shortWay(way) * share) * bone;
            bone.tx = at.x, bone.ty = at.y;
        }
        if (float share = mix[Constraint::Translate]) {
            auto way = (target * offset.at - (relative ? Point{} : origin(bone))) * share;
            bone.tx += way.x, bone.ty += way.y;
        }
        if (float share = mix[Constraint::Scale]) {
            auto factor = [&](float own, float other, float more) {
                if (relative) return 1 + (other - 1 + more) * share;
                return own > 1e-5f ? (own + (other - own + more) * share) / own : 1;
            };
            float x = factor(xAxis(bone).length(), xAxis(target).length(), offset.scale.x);
            float y = factor(yAxis(bone).length(), yAxis(target).length(), offset.scale.y);
            bone.a *= x, bone.b *= x, bone.c *= y, bone.d *= y;
        }
        if (float share = mix[Constraint::Shear]) {
            float own = angleOf(yAxis(bone)), lean = angleOf(yAxis(target)) - angleOf(xAxis(target));
            float way = shortWay(lean - (relative ? 90 : own - angleOf(xAxis(bone)))) + offset.shear.y * side;
            auto y = turn(own + way * share) * Point{yAxis(bone).length(), 0};
            bone.c = y.x, bone.d = y.y;
        }
        stands[i] = standing(i);
    }
}

// The same in local space: how each stands in its own parent.
void Pose::copyJoint(const Constraint& constraint, const std::vector<float>& mix) {
    auto& offset = constraint.offset;
    auto target = stands[constraint.target];
    for (int i : constraint.bones) {
        auto& joint = stands[i];
        float rotate = mix[Constraint::Rotate], translate = mix[Constraint::Translate], scale = mix[Constraint::Scale], shear = mix[Constraint::Shear];
        if (constraint.relative) {
            joint.rotation += (target.rotation + offset.rotation) * rotate;
            joint.at += (target.at + offset.at) * translate;
            joint.scale.x *= 1 + (target.scale.x - 1 + offset.scale.x) * scale;
            joint.scale.y *= 1 + (target.scale.y - 1 + offset.scale.y) * scale;
            joint.shear.y += (target.shear.y + offset.shear.y) * shear;
        } else {
            joint.rotation += shortWay(target.rotation + offset.rotation - joint.rotation) * rotate;
            joint.at += (target.at + offset.at - joint.at) * translate;
            joint.scale += (target.scale + offset.scale - joint.scale) * scale;
            joint.shear.y += shortWay(target.shear.y + offset.shear.y - joint.shear.y) * shear;
        }
        world[i] = place(i, joint);
    }
}
