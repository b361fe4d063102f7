// Reads skeleton files of the versions 3.5 to 3.8. What a file leaves out has its usual value; what hangs in
// the air (a slot on no bone, a picture that the atlas lacks) is left out too.
#include "base/Json.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "bones/SkeletonData.h"
#include "draw/Painter.h"
#include <algorithm>
#include <cstdlib>

namespace {
// Flattens a list into floats; the callers check the count themselves.
std::vector<float> numbers(const Json& list) {
    std::vector<float> all;
    for (auto value : list) all.push_back(value.number());
    return all;
}

// The words of a file, and what they mean here. Others mean the first.
template <class Value> using Words = std::initializer_list<std::pair<const char*, Value>>;
// The order within the tables below therefore matters: the first pair is also the answer for a
// word that is missing, and a table must have at least one pair.
template <class Value> Value oneOf(Words<Value> known, const Json& word) {
    auto text = word.text();
    for (auto& [key, value] : known)
        if (text == key) return value;
    return known.begin()->second;
}
constexpr Words<Inherit> transforms{{"normal", Inherit::Normal},
                                  {"onlyTranslation", Inherit::OnlyTranslation},
                                  {"noRotationOrReflection", Inherit::NoRotationOrReflection},
                                  {"noScale", Inherit::NoScale},
                                  {"noScaleOrReflection", Inherit::NoScaleOrReflection}};
constexpr Words<Blend> blends{{"normal", Blend::Over}, {"additive", Blend::Add}, {"multiply", Blend::Multiply}, {"screen", Blend::Screen}};
using Space = Constraint::Space;
constexpr Words<Space> spacingModes{{"length", Space::Length}, {"fixed", Space::Fixed}, {"percent", Space::Percent}};
using Turn = Constraint::Turn;
constexpr Words<Turn> rotateModes{{"tangent", Turn::Tangent}, {"chain", Turn::Chain}, {"chainScale", Turn::ChainScale}};

// Up to version 3.5 two flags say what later is one word.
Inherit inheritOf(const Json& bone) {
    // Files without the flags get true for both and so fall through to the word. Rotation false
    // with scale true gives NoRotationOrReflection.
    bool turns = bone["inheritRotation"].flag(true), scales = bone["inheritScale"].flag(true);
    if (turns && scales) return oneOf(transforms, bone["transform"]);
    return turns ? Inherit::NoScale : scales ? Inherit::NoRotationOrReflection : Inherit::OnlyTranslation;
}

// "rrggbb" or "rrggbbaa"
Tint tint(const Json& color, Tint usual = {}) {
    auto word = color.text();
    if (word.size() < 6) return usual;
    // Digits that aren't there count as 1, which makes six-digit colours opaque: "ff8000" gives 1,
    // about 0.5, 0 and alpha 1.
    auto part = [&](size_t i) { return word.size() < i + 2 ? 1 : float(std::strtol(word.substr(i, 2).c_str(), nullptr, 16)) / 255; };
    return {part(0), part(2), part(4), part(6)};
}

// A scale that is left out is 1 here. That suits bones and pictures; the offsets of a Copy
// constraint need another default and overwrite it.
Joint joint(const Json& json) {
    return {{json["x"].number(), json["y"].number()}, json["rotation"].number(), {json["scaleX"].number(1), json["scaleY"].number(1)},
            {json["shearX"].number(), json["shearY"].number()}};
}

// Builds one SkeletonData from a parsed file. It keeps references to the Json and the atlas, and
// `links` points into the atlas, so both must outlive the reader. The finished data holds its own
// copy of the pages.
class Reader {
public:
    Reader(const Json& json, const Atlas& atlas, const std::string& name) : json(json), atlas(atlas), data(std::make_shared<SkeletonData>()) { data->name = name; }

    // The order of these calls matters. Names turn into numbers only once their owners are read,
    // property numbers depend on the final counts of bones, slots and constraints, Bend timelines
    // measure the attachments of the skins, and planSteps looks at the paths in all skins.
    std::shared_ptr<const SkeletonData> read() {
        data->pages = atlas.pages;
        readBones();
        readSlots();
        readConstraints();
        readSkins();
        for (auto& [name, animation] : json["animations"].members()) readAnimation(name, animation);
        data->planSteps();
        return data;
    }

private:
    const Json& json;
    const Atlas& atlas;
    std::shared_ptr<SkeletonData> data;

    int bone(const std::string& name) { return data->bone(name); }
    int slot(const std::string& name) { return data->slot(name); }
    // Unlike bone and slot this never fails: a new name gets the next free number, so looks may
    // hold names that no skin has an attachment for.
    int look(const std::string& name) { return data->looks.try_emplace(name, int(data->looks.size())).first->second; }
    // Constraints of different kinds may share a name, so both are compared. The number is valid
    // only after the sorting at the end of readConstraints.
    int constraint(const std::string& name, Constraint::Kind kind) {
        for (size_t i = 0; i < data->constraints.size(); i++)
            if (data->constraints[i].name == name && data->constraints[i].kind == kind) return int(i);
        return -1;
    }

    void readBones() {
        for (auto from : json["bones"]) {
            // The parent is sought among the bones read so far, so its number is always lower than
            // the bone's own; planSteps relies on this. A parent that is unknown or comes later
            // gives -1, which makes the bone a root.
            BoneData bone{from["name"].text(), this->bone(from["parent"].text()), from["length"].number(), joint(from)};
            bone.inherit = inheritOf(from);
            bone.ofSkin = from["skin"].flag();
            // With a repeated name the first bone keeps it; the later one still takes its place in
            // the list but can't be found by name.
            data->boneNames.emplace(bone.name, int(data->bones.size()));
            data->bones.push_back(bone);
        }
        // Slots fall back to bone 0, so there must be one. This bone isn't entered in boneNames.
        if (data->bones.empty()) data->bones.push_back({"root"});
    }

    void readSlots() {
        for (auto from : json["slots"]) {
            // An unknown bone gives -1, which becomes bone 0. The slot stays in the list and keeps
            // its place in the drawing order.
            SlotData slot{from["name"].text(), std::max(0, bone(from["bone"].text()))};
            // Without a name the look stays -1, which means that the slot shows nothing at first.
            if (auto shown = from["attachment"].text(); !shown.empty()) slot.look = look(shown);
            slot.tint = tint(from["color"]);
            slot.twoTints = !from["dark"].isNull();
            slot.dark = tint(from["dark"], {0, 0, 0});
            slot.blend = oneOf(blends, from["blend"]);
            data->slotNames.emplace(slot.name, int(data->slots.size()));
            data->slots.push_back(slot);
        }
    }

    void readConstraints() {
        using enum Constraint::Kind;
        // Reads what the three kinds have in common; `readRest` adds what is special to one.
        auto each = [&](const char* key, Constraint::Kind kind, auto&& readRest) {
            for (auto from : json[key]) {
                Constraint made{kind, from["name"].text(), int(from["order"].number()), from["skin"].flag()};
                for (auto name : from["bones"])
                    if (int found = bone(name.text()); found >= 0) made.bones.push_back(found);
                made.target = kind == Path ? slot(from["target"].text()) : bone(from["target"].text());
                // From here on a constraint has a valid target and at least one bone, so
                // `readRest` may use bones[0] and planSteps may index with the target.
                if (made.target < 0 || made.bones.empty()) continue;
                readRest(made, from);
                data->constraints.push_back(made);
            }
        };
        each("ik", Reach, [&](Constraint& made, const Json& from) {
            made.mix = reachMix(from);
            made.uniform = from["uniform"].flag();
            // Two bones can only reach together if the second is a child of the first; otherwise
            // the first one reaches alone.
            if (made.bones.size() > 1 && data->bones[made.bones[1]].parent != made.bones[0]) made.bones.resize(1);
        });
        each("transform", Copy, [&](Constraint& made, const Json& from) {
            made.mix = copyMix(from);
            made.local = from["local"].flag();
            made.relative = from["relative"].flag();
            made.offset = joint(from);
            // As an offset, a scale that is left out adds nothing, so the default of 1 from
            // joint() is replaced.
            made.offset.scale = {from["scaleX"].number(), from["scaleY"].number()};
        });
        each("path", Path, [&](Constraint& made, const Json& from) {
            // The order is that of Position, Spacing, PathRotate and PathTranslate, by which the
            // path timelines address these numbers.
            made.mix = {from["position"].number(), from["spacing"].number(), from["rotateMix"].number(1), from["translateMix"].number(1)};
            made.percentPosition = from["positionMode"].text("percent") == "percent";
            made.spacing = oneOf(spacingModes, from["spacingMode"]);
            made.turn = oneOf(rotateModes, from["rotateMode"]);
            made.offset.rotation = from["rotation"].number();
        });
        // Puts all kinds into one sequence; those of equal order stay as read, ik before transform
        // before path. It must happen before skins and animations are read, since they store
        // constraints by number.
        std::ranges::stable_sort(data->constraints, {}, &Constraint::order);
    }

    // What a constraint begins with, and each key of its timeline has, too.
    static std::vector<float> copyMix(const Json& from) {
        // In the order of Rotate, Translate, Scale and Shear. A key that leaves a number out gets
        // 1, not the number that the constraint itself began with.
        return {from["rotateMix"].number(1), from["translateMix"].number(1), from["scaleMix"].number(1), from["shearMix"].number(1)};
    }
    // In the order of Strength, Softness, BendPositive, Compress and Stretch. Flags become 0 or 1
    // so that they fit among the floats of a timeline.
    static std::vector<float> reachMix(const Json& from) {
        return {from["mix"].number(1), from["softness"].number(), float(from["bendPositive"].flag(true)),
                float(from["compress"].flag()), float(from["stretch"].flag())};
    }

    // Skins

    // A mesh that shares the shape of another one, its parent, with a picture of its own.
    struct Link {
        std::shared_ptr<Attachment> mesh;
        std::string parent, skin;
        int slot;
        bool bendsAsParent;
        // Points into the atlas, which outlives the reader.
        const Atlas::Region* region;
    };
    // Filled while the skins are read and worked off at the end of readSkins, when every possible
    // parent is there.
    std::vector<Link> links;

    void readSkins() {
        auto skins = json["skins"];
        for (auto& [name, slots] : skins.members()) readSkin(name, slots);     // up to 3.7
        for (auto from : skins) {                                                 // 3.8
            auto name = from["name"].text("default");
            readSkin(name, from["attachments"]);
            auto& skin = data->skins[name];
            for (auto bone : from["bones"])
                if (int found = this->bone(bone.text()); found >= 0) skin.bones.push_back(found);
            for (auto [key, kind] : {std::pair{"ik", Constraint::Kind::Reach}, {"transform", Constraint::Kind::Copy}, {"path", Constraint::Kind::Path}})
                for (auto one : from[key])
                    if (int found = constraint(one.text(), kind); found >= 0) skin.constraints.push_back(found);
        }
        // A mesh can be linked to one that comes later, and that is linked itself: each round finds at least one shape more.
        for (size_t rounds = links.size(); rounds > 0; rounds--) std::erase_if(links, [this](Link& link) { return takeShape(link); });
        // What is left has no usable parent, or the links lead round in a circle. Those meshes
        // stay in their skins without corners or triangles.
        links.clear();
    }

    // True means done, and the link is removed; false keeps it for the next round.
    bool takeShape(Link& link) {
        auto skin = data->skins.find(link.skin);
        auto parent = skin == data->skins.end() ? nullptr : skin->second.find(link.slot, look(link.parent));
        // A parent without shares is an outline, or a linked mesh still waiting for its own shape.
        // If C links to B and B to A, with C listed first, the first round settles B and the
        // second C.
        if (!parent || parent->shares.empty()) return false;
        auto& mesh = *link.mesh;
        mesh.points = parent->points;
        mesh.pulls = parent->pulls;
        mesh.pullsOf = parent->pullsOf;
        mesh.shares = parent->shares;
        mesh.triangles = parent->triangles;
        // Takes the parent's bentAs and not the parent, so a chain of links leads straight to the
        // mesh whose timelines count. Otherwise the mesh keeps following its own.
        if (link.bendsAsParent) mesh.bentAs = parent->bentAs;
        place(mesh, *link.region);
        return true;
    }

    void readSkin(const std::string& name, const Json& slots) {
        // Creates the skin even when it has no slots; readSkins comes back to it for its bones and
        // constraints.
        auto& skin = data->skins[name];
        for (auto& [slotName, attachments] : slots.members()) {
            int slot = this->slot(slotName);
            if (slot < 0) continue;
            // Filed under the key, since slots and timelines ask by that. The attachment's own
            // name may differ and helps to find the picture.
            for (auto& [key, from] : attachments.members())
                if (auto made = attachment(key, from, slot)) skin.attachments[{slot, look(key)}] = made;
        }
    }

    // Null means that the attachment is left out of its skin. The name falls back to the key and
    // the path to the name: key "head" with name "a/head" and no path looks for "a/head" in the
    // atlas.
    std::shared_ptr<Attachment> attachment(const std::string& key, const Json& from, int slot) {
        auto made = std::make_shared<Attachment>();
        made->name = from["name"].text(key);
        made->tint = tint(from["color"]);
        auto type = from["type"].text("region");
        if (type == "point") {
            // The kind stays Place, as it does for a bounding box.
            made->points = {{from["x"].number(), from["y"].number()}};
            return made;
        }
        bool isOutline = type == "boundingbox" || type == "clipping" || type == "path";
        if (isOutline) return readOutline(*made, from, type) ? made : nullptr;

        // All others show a picture.
        auto path = from["path"].text(made->name);
        auto found = atlas.regions.find(path);
        if (found == atlas.regions.end()) {
            missing(data->name + " finds no picture in its atlas for the slot", fmt::format("{}: {}", data->slots[slot].name, path));
            return nullptr;
        }
        auto& region = found->second;
        made->kind = Attachment::Kind::Picture;
        made->page = region.page;
        // A region gets its corners at once, a linked mesh waits in `links`, and whatever else
        // there is must read as a mesh.
        if (type == "region") quad(*made, from, region);
        else if (type == "linkedmesh") links.push_back({made, from["parent"].text(), from["skin"].text("default"), slot, from["deform"].flag(true), &region});
        else if (!readMesh(*made, from, region)) return nullptr;
        return made;
    }

    bool readOutline(Attachment& made, const Json& from, const std::string& type) {
        // Negative counts and NaN become 0 before the cast, which has no defined result for them.
        auto corners = size_t(std::max(0.0f, from["vertexCount"].number()));
        if (!readCorners(made, from["vertices"], corners)) return false;
        if (type == "clipping") {
            made.kind = Attachment::Kind::Clipping;
            // An end slot that is missing or unknown gives -1.
            made.endSlot = slot(from["end"].text());
        }
        if (type == "path") {
            made.kind = Attachment::Kind::Path;
            made.closed = from["closed"].flag();
            made.evenSpeed = from["constantSpeed"].flag(true);
            made.lengths = numbers(from["lengths"]);
        }
        return true;
    }

    bool readMesh(Attachment& made, const Json& from, const Atlas::Region& region) {
        auto uvs = numbers(from["uvs"]);
        // An odd number at the end has no partner and is ignored.
        for (size_t i = 0; i + 1 < uvs.size(); i += 2) made.shares.push_back({uvs[i], uvs[i + 1]});
        // The number of uv pairs is the corner count, by which readCorners tells plain corners
        // from pulled ones.
        if (!readCorners(made, from["vertices"], made.shares.size())) return false;
        for (float corner : numbers(from["triangles"])) {
            // Tested as a float, before the cast could hide a bad value; written so that NaN fails
            // too. One bad corner drops the whole mesh.
            if (!(corner >= 0 && corner < float(made.shares.size()))) return false;
            made.triangles.push_back(uint16_t(corner));
        }
        made.triangles.resize(made.triangles.size() / 3 * 3);   // whole ones
        place(made, region);
        return true;
    }

    // Corners are pairs of numbers: x, y. Where bones pull them there are more: how many bones pull this corner, then for each
    // of these the bone, the corner's x and y as that bone sees it, and how strongly it pulls.
    bool readCorners(Attachment& made, const Json& from, size_t count) {
        auto all = numbers(from);
        // The count alone tells the two forms apart: four plain corners are 8 numbers, while four
        // corners with one pull each are 20, as each takes a count and four numbers.
        if (all.size() == count * 2) {
            for (size_t i = 0; i < all.size(); i += 2) made.points.push_back({all[i], all[i + 1]});
            return true;
        }
        for (size_t i = 0; i < all.size();) {
            auto pulls = size_t(std::max(0.0f, all[i++]));
            // `i` already stands behind the count. Dividing what is left, instead of multiplying
            // `pulls` by 4, can't overflow on a huge count.
            if (pulls > (all.size() - i) / 4) return false;
            made.pullsOf.push_back(uint16_t(pulls));
            for (size_t pull = 0; pull < pulls; pull++, i += 4) {
                float bone = all[i], x = all[i + 1], y = all[i + 2], weight = all[i + 3];
                // These numbers index the bone list later, in planSteps for one, so a bad one
                // fails the whole attachment.
                if (!(bone >= 0 && bone < float(data->bones.size()))) return false;
                made.pulls.push_back({uint16_t(bone), weight});
                // Here points has one entry for each pull, not for each corner; corners() counts
                // pullsOf instead.
                made.points.push_back({x, y});
            }
        }
        // Empty pulls would mark the attachment as plain, so a list in which no bone pulls
        // anything is refused.
        return made.pullsOf.size() == count && !made.pulls.empty();
    }

    // A picture's rectangle covers only what the atlas kept of it.
    void quad(Attachment& made, const Json& from, const Atlas::Region& region) {
        auto stands = joint(from);
        Size size{from["width"].number(region.whole.width), from["height"].number(region.whole.height)};
        float turn = radians(stands.rotation), cos = std::cos(turn), sin = std::sin(turn);
        // If the atlas kept 80 by 40 of a 100 by 50 picture at offset 10, 5, the sides are at 0.1
        // and 0.9 both ways. Unscaled and unturned, the first corner below is then at -40, -20.
        float left = region.offset.x / region.whole.width, right = left + region.size.width / region.whole.width;
        float top = region.offset.y / region.whole.height, bottom = top + region.size.height / region.whole.height;
        // Bottom left, top left, top right, bottom right: the triangles and the final shares count
        // on this order. Shares run downwards and points upwards, hence the swapped subtraction
        // for y.
        for (Point kept : {Point{left, bottom}, {left, top}, {right, top}, {right, bottom}}) {
            Point p{(kept.x - 0.5f) * size.width * stands.scale.x, (0.5f - kept.y) * size.height * stands.scale.y};
            made.points.push_back(stands.at + Point{p.x * cos - p.y * sin, p.x * sin + p.y * cos});
            made.shares.push_back(kept);
        }
        made.triangles = {0, 1, 2, 2, 3, 0};
        // Must come before the shares are replaced, because the place on the page follows from the
        // part that was kept.
        place(made, region);
        made.shares = {{0, 1}, {0, 0}, {1, 0}, {1, 1}};   // another picture fills the same rectangle
    }

    // Adds one uv for each share, so it may run only once for an attachment and after its shares
    // are set. The page size must be known by then; SkeletonData::file fills in those that the
    // atlas leaves out.
    void place(Attachment& made, const Atlas::Region& region) {
        auto size = atlas.pages[region.page].size;
        for (Point share : made.shares) {
            auto pixel = region.onPage(share);
            made.uvs.push_back({pixel.x / size.width, pixel.y / size.height});
        }
    }

    // Animations

    static Curve curve(const Json& key) {
        // The curve is a word, a list of four numbers, or a number with c2 to c4 beside it.
        // Anything else is linear.
        auto from = key["curve"];
        if (from.text() == "stepped") return {Curve::Stepped};
        auto four = numbers(from);
        if (from.isNumber()) four = {from.number(), key["c2"].number(), key["c3"].number(1), key["c4"].number(1)};   // 3.8
        if (four.size() != 4) return {};
        // x stays within 0 to 1 because Curve::at searches along it and needs it to rise. y is
        // left free, so a curve can overshoot its keys.
        return {Curve::Bezier, std::clamp(four[0], 0.0f, 1.0f), four[1], std::clamp(four[2], 0.0f, 1.0f), four[3]};
    }

    // Each key's numbers, as `read` finds them.
    template <class Read> void timeline(Animation& animation, Timeline made, const Json& keys, Read read) {
        // No keys, no timeline: the property then doesn't count as moved, and times.back() below
        // has something to return.
        if (!keys.size()) return;
        bool curved = false;
        for (auto key : keys) {
            std::vector<float> values = read(key);
            // Every key must yield equally many numbers, since Timeline::at steps through the
            // values by this one width.
            made.width = int(values.size());
            made.times.push_back(key["time"].number());
            made.values.insert(made.values.end(), values.begin(), values.end());
            made.curves.push_back(curve(key));
            curved |= made.curves.back().kind != Curve::Linear;
        }
        // Curves are either empty or one for each key. The last key's is never asked for, as
        // nothing follows it.
        if (!curved) made.curves.clear();
        animation.length = std::max(animation.length, made.times.back());
        animation.moves[made.property] = true;
        animation.timelines.push_back(std::move(made));
    }

    void readAnimation(const std::string& name, const Json& from) {
        Animation made{name};
        // order() is the highest property number, hence the one more. With 2 bones, 3 slots and 1
        // constraint it is 2 * 4 + 3 * 3 + 1 * 4 = 21, so there are 22 flags.
        made.moves.resize(data->order() + 1);
        for (auto& [slotName, kinds] : from["slots"].members())
            if (int slot = this->slot(slotName); slot >= 0) slotTimelines(made, slot, kinds);
        for (auto& [boneName, kinds] : from["bones"].members())
            if (int bone = this->bone(boneName); bone >= 0) boneTimelines(made, bone, kinds);
        constraintTimelines(made, from);
        // Two keys for the same thing; both are tried, and the same goes for the drawing order
        // below.
        for (auto key : {"deform", "ffd"})
            for (auto& [skinName, slots] : from[key].members())
                for (auto& [slotName, attachments] : slots.members())
                    for (auto& [attachment, keys] : attachments.members()) bend(made, skinName, slot(slotName), attachment, keys);
        for (auto key : {"drawOrder", "draworder"})
            timeline(made, {Timeline::Order, 0, data->order()}, from[key], [&](const Json& key) { return order(key["offsets"]); });
        readEvents(made, from["events"]);
        if (made.length > 0) made.length = std::max(made.length, 0.001f);   // each loop is told, and a step must end
        // Of two animations with one name the first stays.
        data->animations.emplace(name, std::move(made));
    }

    void slotTimelines(Animation& made, int slot, const Json& kinds) {
        timeline(made, {Timeline::Look, slot, data->ofSlot(slot, 0)}, kinds["attachment"], [&](const Json& key) {
            auto name = key["name"].text();
            // Looks travel as floats like all other values; -1 stands for showing nothing, as in
            // SlotData.
            return std::vector{name.empty() ? -1.0f : float(look(name))};
        });
        timeline(made, {Timeline::Color, slot, data->ofSlot(slot, 1)}, kinds["color"], [&](const Json& key) {
            auto [r, g, b, a] = tint(key["color"]);
            return std::vector{r, g, b, a};
        });
        // Has the same property number as Color, since both set the slot's colour. A key is seven
        // numbers wide: the dark tint's alpha is dropped.
        timeline(made, {Timeline::TwoColors, slot, data->ofSlot(slot, 1)}, kinds["twoColor"], [&](const Json& key) {
            auto light = tint(key["light"]), dark = tint(key["dark"], {0, 0, 0});
            return std::vector{light.r, light.g, light.b, light.a, dark.r, dark.g, dark.b};
        });
    }

    void boneTimelines(Animation& made, int bone, const Json& kinds) {
        using enum Timeline::Kind;
        timeline(made, {Rotate, bone, data->ofBone(bone, Rotate)}, kinds["rotate"], [&](const Json& key) { return std::vector{key["angle"].number()}; });
        // `still` is what a missing x or y means: no shift and no shear, but a scale of 1, as 0
        // would flatten the bone.
        for (auto [name, kind, still] : {std::tuple{"translate", Translate, 0.0f}, {"scale", Scale, 1.0f}, {"shear", Shear, 0.0f}})
            timeline(made, {kind, bone, data->ofBone(bone, kind)}, kinds[name], [still = still](const Json& key) {
                return std::vector{key["x"].number(still), key["y"].number(still)};
            });
    }

    void constraintTimelines(Animation& made, const Json& from) {
        auto each = [&](const char* group, Constraint::Kind kind, auto&& found) {
            for (auto& [name, keys] : from[group].members())
                if (int i = constraint(name, kind); i >= 0) found(i, keys);
        };
        auto mix = [&](int i, int first, const Json& keys, auto read) {
            // Each constraint has four property numbers. With 2 bones and 3 slots, first = 2 of
            // constraint 1 is 8 + 9 + 4 + 2 = 23. `first` also says where in the constraint's mix
            // the numbers go.
            Timeline line{Timeline::Constrain, i, data->ofConstraint(i, first)};
            line.first = first;
            timeline(made, line, keys, read);
        };
        each("ik", Constraint::Kind::Reach, [&](int i, const Json& keys) { mix(i, 0, keys, reachMix); });
        each("transform", Constraint::Kind::Copy, [&](int i, const Json& keys) { mix(i, 0, keys, copyMix); });
        for (auto group : {"path", "paths"})
            each(group, Constraint::Kind::Path, [&](int i, const Json& kinds) {
                mix(i, Constraint::Position, kinds["position"], [](const Json& key) { return std::vector{key["position"].number()}; });
                mix(i, Constraint::Spacing, kinds["spacing"], [](const Json& key) { return std::vector{key["spacing"].number()}; });
                // One timeline of two numbers: it starts at PathRotate and so covers
                // PathTranslate, which comes next in the mix.
                mix(i, Constraint::PathRotate, kinds["mix"], [](const Json& key) { return std::vector{key["rotateMix"].number(1), key["translateMix"].number(1)}; });
            });
    }

    void bend(Animation& made, const std::string& skinName, int slot, const std::string& name, const Json& keys) {
        auto skin = data->skins.find(skinName);
        auto attachment = skin == data->skins.end() ? nullptr : skin->second.find(slot, look(name));
        // An unknown skin, slot or attachment ends here; a slot of -1 is in no skin.
        if (!attachment) return;
        Timeline line{Timeline::Bend, slot, data->ofSlot(slot, 2)};
        line.attachment = attachment;
        timeline(made, line, keys, [&](const Json& key) {
            // Two numbers for each point, so for each pull where bones pull the corners. A key
            // holds only a run of them, and the rest stay 0: with 4 points, offset 2 and vertices
            // 5, -3, the second point gets 5, -3. Numbers past the end are dropped.
            std::vector<float> all(attachment->points.size() * 2);
            auto some = numbers(key["vertices"]);
            auto offset = size_t(std::max(0.0f, key["offset"].number()));
            for (size_t i = 0; i < some.size() && offset + i < all.size(); i++) all[offset + i] = some[i];
            return all;
        });
    }

    // Slots that are named move by so many places; all others fill what is left, in their old order.
    std::vector<float> order(const Json& offsets) {
        // The index is the place and the value the slot, -1 while free. With four slots, moving
        // slot 0 by 2 gives -1, -1, 0, -1 and, once filled, 1, 2, 0, 3.
        std::vector<float> order(data->slots.size(), -1);
        std::vector<bool> moved(order.size());
        for (auto from : offsets) {
            int slot = this->slot(from["slot"].text());
            float to = float(slot) + from["offset"].number();
            // Skips unknown slots, places out of range or taken, and slots that have moved
            // already. So each moved slot fills exactly one place, and the search for the next
            // unmoved slot below can't run past the end.
            if (slot < 0 || !(to >= 0 && to < float(order.size())) || order[size_t(to)] >= 0 || moved[slot]) continue;
            order[size_t(to)] = float(slot);
            moved[slot] = true;
        }
        size_t next = 0;
        for (auto& place : order) {
            if (place >= 0) continue;
            while (moved[next]) next++;
            place = float(next++);
        }
        return order;
    }

    void readEvents(Animation& made, const Json& keys) {
        for (auto key : keys) {
            auto name = key["name"].text();
            // The skeleton's own entry for this event supplies what the key leaves out.
            auto usual = json["events"][name];
            made.events.push_back({name, key["string"].text(usual["string"].text()), int(key["int"].number(usual["int"].number())),
                                   key["float"].number(usual["float"].number()), key["time"].number()});
            // An event after the last key lengthens the animation, so that playback gets as far as
            // the event.
            made.length = std::max(made.length, made.events.back().time);
        }
        // Events at the same time keep the order of the file.
        std::ranges::stable_sort(made.events, {}, &EventData::time);
    }
};
}

std::shared_ptr<const SkeletonData> SkeletonData::parse(const std::string& json, const Atlas& atlas, const std::string& name) {
    // This text serves when the input parses but its root is no object.
    std::string error = "No object.";
    auto root = Json::parse(json, &error);
    if (root.isObject()) return Reader(root, atlas, name).read();
    missing(fmt::format("{} can't be read:", name), error);
    return nullptr;
}
