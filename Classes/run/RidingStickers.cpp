/*
 * Places each sticker at a fixed offset from one bone and renews place and size in every step.
 */
#include "run/RidingStickers.h"

void stickOn(Skeleton* truck, const std::map<int, Point>& places, const StickerRide& ride) {
    // Works out the pose first, since the offsets below are measured from where the bone stands.
    truck->advance(0);
    for (auto [number, dropped] : places) {
        Point away = dropped - ride.origin, fromBone = Point(away.x * ride.spread.x, away.y * ride.spread.y) - truck->bonePosition(ride.bone);
        auto sticker = truck->add(Sprite::frame("3_e_{}.png", number + 1));
        auto follow = [=](float) {
            auto bone = truck->bone(ride.bone);
            sticker->position = truck->bonePosition(ride.bone) + fromBone;
            sticker->scale = {bone.scale.x * ride.size, bone.scale.y * ride.size};
            if (ride.turns) sticker->rotation = bone.rotation;
        };
        follow(0);
        sticker->everyStep(follow);
    }
}
