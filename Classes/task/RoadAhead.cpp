#include "task/RoadAhead.h"

namespace {
constexpr float growTime = 6.5f, leeway = 50;
constexpr struct {
    float far, near;
    int spread;                    // shadows lie a little to this side
} lanes[] = {{597, 358, 1}, {630, 630, 0}, {663, 907, -1}};
}

void RoadAhead::addShadow(Ref<Sprite> shadow) {
    int lane;
    do lane = dice(3);
    while (lane == lastLane);
    lastLane = lane;
    auto [far, near, spread] = lanes[lane];
    int shift = spread ? spread * dice(10) : dice(6) - 3;
    float top = picture->size.height;
    picture->add(shadow, {far + shift, top - 241})->scale = 0.01f;
    shadow->run(scaleTo(approachTime, dice(50) * 0.01f + 0.2f).easeIn(1.7f));
    shadow->run(sequence(moveTo(approachTime, {near + (spread ? 3 : 1) * shift, top - 594}).easeIn(3), removeSelf()));
    std::erase_if(shadows, [](auto& earlier) { return !earlier->parent(); });
    shadows.push_back(shadow);
}

void RoadAhead::addBeside(Ref<Sprite> thing, Side side) {
    thing->anchor = {side == Left ? 1 : 0, 0};
    approach(picture->add(thing, {}, behindAll()), kerbs[side], 1.7f);
    scenery[side].push_back(thing);
}

void RoadAhead::approach(Node* node, Track track, float size) {
    float top = picture->size.height;
    node->stopActions();
    node->position = {track.far.x, top - track.far.y};
    node->scale = 0.01f;
    node->run(moveTo(approachTime, {track.near.x, top - track.near.y}).easeIn(3));
    node->run(scaleTo(growTime, size).easeIn(1.7f));
}

bool RoadAhead::hasArrived(Node* node, Side side, float size) {
    if (node->scale >= size) return true;
    auto [far, near] = feet[side];
    float way = (node->position.x - far.x) / (near.x - far.x);
    node->position.y = picture->size.height - far.y - way * (near.y - far.y) - 122 * node->scale;
    return false;
}

void RoadAhead::pass() {
    for (Side side : {Left, Right})
        std::erase_if(scenery[side], [&](auto& thing) {
            bool gone = hasArrived(thing, side, 1.49f);
            if (gone) thing->remove();
            return gone;
        });
}

void RoadAhead::halt(bool stands) {
    for (auto things : {&scenery[Left], &scenery[Right], &shadows})
        for (auto& thing : *things) stands ? thing->pause() : thing->resume();
}

void RoadAhead::steer(float degrees, float dt) {
    float middle = engine().view.width / 2;
    picture->position.x = std::clamp(picture->position.x - 2 * degrees * dt, middle - leeway, middle + leeway);
}
