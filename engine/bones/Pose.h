#pragma once
#include "bones/SkeletonData.h"

// How a skeleton stands at this moment: bones, what its slots show, and in which order. Animations write into
// it, games too; what nobody writes stays.
class Pose {
public:
    explicit Pose(std::shared_ptr<const SkeletonData>);
    const std::shared_ptr<const SkeletonData> data;

    struct Slot {
        int look = -1;                        // the name of what it shows
        const Attachment* shown = nullptr;
        Tint tint, dark;
        std::vector<Point> bend;              // added to the attachment's points; empty when nothing is bent
    };
    std::vector<Joint> joints;                // of the bones
    std::vector<Slot> slots;
    std::vector<int> order;                   // of drawing

    void bonesToSetup();
    void slotsToSetup();
    void wear(const Skin*);
    void show(int slot, int look);
    bool shows(int slot) const { return slots[slot].shown && there[data->slots[slot].bone]; }

    // One round applies all animations, lower tracks first. With a share below 1, one is mixed with what lower
    // tracks wrote in this round, or with the setup pose. While it fades into an heir, it keeps its share of what the
    // heir moves, too, so that nothing sinks back to the setup pose on the way; of all else only `stays` is left.
    void beginRound() { round++; }
    void apply(const Animation&, float time, float share, const Animation* heir = nullptr, float stays = 1);

    const std::vector<Affine>& bones();       // in the skeleton's space
    void touch() { placed = false; }          // joints have been written

    void corners(int slot, std::vector<Point>& out);   // of what it shows, in the skeleton's space

private:
    void apply(const Timeline&, float time, float strength);
    Affine place(int bone, const Joint&) const;
    Affine frame(int bone, float rotation) const;
    Joint standing(int bone) const;
    void turnTo(int bone, Point target, float strength, const std::vector<float>& mix, bool uniform);
    void reach(const Constraint&, const std::vector<float>& mix);
    void copy(const Constraint&, const std::vector<float>& mix);
    void copyJoint(const Constraint&, const std::vector<float>& mix);
    void follow(const Constraint&, const std::vector<float>& mix);

    const Skin* skin = nullptr;
    std::vector<std::vector<float>> mixes;    // of the constraints
    std::vector<uint32_t> written;            // by property: the last round that wrote it
    uint32_t round = 1;
    std::vector<Affine> world;
    std::vector<Joint> stands;                // joints after the constraints
    std::vector<bool> there, acts;            // bones and constraints that this skin has
    bool placed = false;
};
