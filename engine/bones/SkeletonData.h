#pragma once
#include "bones/Atlas.h"
#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <vector>

// What a skeleton's file says. It is read once and shared by all who show it: nothing here changes while
// they move.

enum class Blend;

struct Tint { float r = 1, g = 1, b = 1, a = 1; };

// How a bone stands in its parent. Here alone angles are anticlockwise, as artists' tools write them.
struct Joint {
    Point at;
    float rotation = 0;
    Point scale{1, 1}, shear;
};

// What a bone takes over from its parent, besides its place.
enum class Inherit : uint8_t { Normal, OnlyTranslation, NoRotationOrReflection, NoScale, NoScaleOrReflection };

struct BoneData {
    std::string name;
    int parent = -1;
    float length = 0;
    Joint joint;
    Inherit inherit = Inherit::Normal;
    bool ofSkin = false;               // there only while a skin asks for it
};

// What a slot can show. A picture is a mesh of four corners.
struct Attachment {
    enum class Kind : uint8_t { Picture, Clipping, Path, Place } kind = Kind::Place;
    std::string name;
    Tint tint;
    int page = -1;                     // of the atlas
    std::vector<Point> points;         // in the slot's bone; or one for each pull of a bone
    struct Pull { uint16_t bone; float weight; };
    std::vector<Pull> pulls;           // bone weights; empty when only the slot's bone moves it
    std::vector<uint16_t> pullsOf;     // how many pulls each corner has
    std::vector<Point> shares;         // corners in the whole picture, 0 to 1 from its top left
    std::vector<Point> uvs;            // and on the page
    std::vector<uint16_t> triangles;
    const Attachment* bentAs = this;   // whose Bend timelines it follows
    int endSlot = -1;                  // Clipping: the last slot that it clips
    bool closed = false, evenSpeed = true;   // Path
    std::vector<float> lengths;        // Path: of its curves, added up
    size_t corners() const { return pulls.empty() ? points.size() : pullsOf.size(); }
};

struct SlotData {
    std::string name;
    int bone = 0;
    int look = -1;                     // the name of what it shows at first
    Tint tint, dark{0, 0, 0, 0};
    bool twoTints = false;
    Blend blend{};
};

struct Skin {
    std::map<std::pair<int, int>, std::shared_ptr<Attachment>> attachments;   // by slot and name
    std::vector<int> bones, constraints;                                      // that are there only with it
    const Attachment* find(int slot, int look) const {
        auto found = attachments.find({slot, look});
        return found == attachments.end() ? nullptr : found->second.get();
    }
};

// Bones that follow others. All kinds stand in one list, in the order in which they act.
struct Constraint {
    enum class Kind : uint8_t { Reach, Copy, Path } kind;
    std::string name;
    int order = 0;
    bool ofSkin = false;
    std::vector<int> bones;
    int target = 0;                    // a bone; for Path a slot
    std::vector<float> mix;            // what its timelines change, see below

    // Reach: one or two bones that point to the target (inverse kinematics)
    enum { Strength, Softness, BendPositive, Compress, Stretch };
    bool uniform = false;

    // Copy: the target's transform, with offsets
    enum { Rotate, Translate, Scale, Shear };
    bool local = false, relative = false;
    Joint offset;

    // Path: bones spread along a path
    enum { Position, Spacing, PathRotate, PathTranslate };
    enum class Space : uint8_t { Length, Fixed, Percent } spacing = Space::Length;
    enum class Turn : uint8_t { Tangent, Chain, ChainScale } turn = Turn::Tangent;
    bool percentPosition = true;
};

// The interpolation between one key and the next.
struct Curve {
    enum Kind : uint8_t { Linear, Stepped, Bezier } kind = Linear;
    float x1 = 0, y1 = 0, x2 = 1, y2 = 1;
    float at(float share) const;
};

// One thing that changes in the course of an animation.
struct Timeline {
    enum Kind : uint8_t { Look, Color, TwoColors, Rotate, Translate, Scale, Shear, Constrain, Bend, Order } kind;
    int target = 0;                    // a bone, slot or constraint
    int property = 0;                  // what changes, numbered over the whole skeleton
    int first = 0, width = 1;          // Constrain: which numbers of its mix. All: numbers in a key
    const Attachment* attachment = nullptr;   // Bend
    std::vector<float> times, values;
    std::vector<Curve> curves;         // empty when all are linear

    struct Moment { const float *from, *to; float share; };   // between two keys
    Moment at(float time) const;
    bool steps() const { return kind == Look || kind == Order; }
};

struct EventData {
    std::string name, text;
    int number = 0;
    float value = 0;
    float time = 0;
};

struct Animation {
    std::string name;
    float length = 0;
    std::vector<Timeline> timelines;
    std::vector<bool> moves;           // by property
    std::vector<EventData> events;     // by time
};

struct SkeletonData {
    std::string name;                  // for the log
    std::vector<BoneData> bones;       // parents first
    std::vector<SlotData> slots;       // in drawing order
    std::vector<Constraint> constraints;
    std::map<std::string, Skin, std::less<>> skins;
    std::map<std::string, Animation, std::less<>> animations;
    std::vector<Atlas::Page> pages;

    // The number of each by its name, -1 for an unknown one. A look is the name of what a slot shows.
    std::map<std::string, int, std::less<>> boneNames, slotNames, looks;
    int bone(const std::string& name) const;
    int slot(const std::string& name) const;
    int look(const std::string& name) const;
    const Attachment* find(const Skin*, int slot, int look) const;         // in this skin, else in the default one

    // Properties, as timelines name them
    int ofBone(int bone, Timeline::Kind kind) const { return bone * 4 + kind - Timeline::Rotate; }
    int ofSlot(int slot, int which) const { return int(bones.size()) * 4 + slot * 3 + which; }   // look, colour, bend
    int ofConstraint(int constraint, int first) const { return ofSlot(int(slots.size()), constraint * 4 + first); }
    int order() const { return ofConstraint(int(constraints.size()), 0); }

    // Bones and constraints in the order in which they are worked out.
    struct Step { bool constrains; int index; };
    std::vector<Step> steps;
    void planSteps();                  // once all the rest is known

    // Null, and a line in the log, if it can't be read.
    static std::shared_ptr<const SkeletonData> parse(const std::string& json, const Atlas&, const std::string& name = "A skeleton");
    static std::shared_ptr<const SkeletonData> file(const std::string& json, const std::string& atlas);
    static void forgetFiles();
};
