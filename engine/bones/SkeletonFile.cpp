// Reads skeleton files of the versions 3.5 to 3.8. What a file leaves out has its usual value; what hangs in
// the air (a slot on no bone, a picture that the atlas lacks) is left out too.
#include "base/Log.h"
#include "bones/SkeletonData.h"
#include "draw/Painter.h"
#include <algorithm>
#include <cstring>
#include <rapidjson/document.h>
#include <rapidjson/error/en.h>

namespace {
using Json = rapidjson::Value;

const Json& in(const Json& json, const char* name) {
    static const Json nothing;
    if (!json.IsObject()) return nothing;
    auto found = json.FindMember(name);
    return found == json.MemberEnd() ? nothing : found->value;
}
float number(const Json& json, const char* name, float usual = 0) {
    auto& value = in(json, name);
    return value.IsNumber() ? value.GetFloat() : usual;
}
bool flag(const Json& json, const char* name, bool usual = false) {
    auto& value = in(json, name);
    return value.IsBool() ? value.GetBool() : usual;
}
std::string text(const Json& json, const char* name, const std::string& usual = "") {
    auto& value = in(json, name);
    return value.IsString() ? value.GetString() : usual;
}
auto list(const Json& json) {
    static const Json none(rapidjson::kArrayType);
    return (json.IsArray() ? json : none).GetArray();
}
auto members(const Json& json) {
    static const Json none(rapidjson::kObjectType);
    return (json.IsObject() ? json : none).GetObject();
}
std::vector<float> numbers(const Json& json) {
    std::vector<float> all;
    for (auto& value : list(json)) all.push_back(value.IsNumber() ? value.GetFloat() : 0);
    return all;
}
template <class Value> Value oneOf(const Json& json, const char* name, std::initializer_list<std::pair<const char*, Value>> known) {
    auto word = text(json, name);
    for (auto& [key, value] : known)
        if (word == key) return value;
    return known.begin()->second;
}
int find(const std::map<std::string, int, std::less<>>& names, const std::string& name) {
    auto found = names.find(name);
    return found == names.end() ? -1 : found->second;
}

Tint tint(const Json& json, const char* name, Tint usual = {}) {
    auto word = text(json, name);
    if (word.size() < 6) return usual;
    auto part = [&](size_t i) { return word.size() < i + 2 ? 1 : float(std::strtol(word.substr(i, 2).c_str(), nullptr, 16)) / 255; };
    return {part(0), part(2), part(4), part(6)};
}

Joint joint(const Json& json) {
    return {{number(json, "x"), number(json, "y")}, number(json, "rotation"), {number(json, "scaleX", 1), number(json, "scaleY", 1)},
            {number(json, "shearX"), number(json, "shearY")}};
}

class Reader {
public:
    Reader(const Json& json, const Atlas& atlas, const std::string& name) : json(json), atlas(atlas), data(std::make_shared<SkeletonData>()) { data->name = name; }

    std::shared_ptr<const SkeletonData> read() {
        data->pages = atlas.pages;
        readBones();
        readSlots();
        readConstraints();
        readSkins();
        for (auto& [name, animation] : members(in(json, "animations"))) readAnimation(name.GetString(), animation);
        planSteps();
        return data;
    }

private:
    const Json& json;
    const Atlas& atlas;
    std::shared_ptr<SkeletonData> data;

    int bone(const std::string& name) { return find(data->boneNames, name); }
    int slot(const std::string& name) { return find(data->slotNames, name); }
    int look(const std::string& name) { return data->looks.try_emplace(name, int(data->looks.size())).first->second; }
    int constraint(const std::string& name, Constraint::Kind kind) {
        for (size_t i = 0; i < data->constraints.size(); i++)
            if (data->constraints[i].name == name && data->constraints[i].kind == kind) return int(i);
        return -1;
    }

    void readBones() {
        for (auto& from : list(in(json, "bones"))) {
            BoneData bone{text(from, "name"), this->bone(text(from, "parent")), number(from, "length"), joint(from)};
            bone.inherit = oneOf<Inherit>(from, "transform", {{"normal", Inherit::Normal}, {"onlyTranslation", Inherit::OnlyTranslation},
                {"noRotationOrReflection", Inherit::NoRotationOrReflection}, {"noScale", Inherit::NoScale}, {"noScaleOrReflection", Inherit::NoScaleOrReflection}});
            bone.ofSkin = flag(from, "skin");
            data->boneNames.emplace(bone.name, int(data->bones.size()));
            data->bones.push_back(bone);
        }
        if (data->bones.empty()) data->bones.push_back({"root"});
    }

    void readSlots() {
        for (auto& from : list(in(json, "slots"))) {
            SlotData slot{text(from, "name"), std::max(0, bone(text(from, "bone")))};
            if (auto shown = text(from, "attachment"); !shown.empty()) slot.look = look(shown);
            slot.tint = tint(from, "color");
            slot.twoTints = in(from, "dark").IsString();
            slot.dark = tint(from, "dark", {0, 0, 0});
            slot.blend = oneOf<Blend>(from, "blend", {{"normal", Blend::Over}, {"additive", Blend::Add}, {"multiply", Blend::Multiply}, {"screen", Blend::Screen}});
            data->slotNames.emplace(slot.name, int(data->slots.size()));
            data->slots.push_back(slot);
        }
    }

    void readConstraints() {
        using enum Constraint::Kind;
        auto each = [&](const char* key, Constraint::Kind kind, auto&& readRest) {
            for (auto& from : list(in(json, key))) {
                Constraint made{kind, text(from, "name"), int(number(from, "order")), flag(from, "skin")};
                for (auto& name : list(in(from, "bones")))
                    if (int found = name.IsString() ? bone(name.GetString()) : -1; found >= 0) made.bones.push_back(found);
                made.target = kind == Path ? slot(text(from, "target")) : bone(text(from, "target"));
                if (made.target < 0 || made.bones.empty()) continue;
                readRest(made, from);
                data->constraints.push_back(made);
            }
        };
        each("ik", Reach, [&](Constraint& made, const Json& from) {
            made.mix = reach(from);
            made.uniform = flag(from, "uniform");
            if (made.bones.size() > 1 && data->bones[made.bones[1]].parent != made.bones[0]) made.bones.resize(1);
        });
        each("transform", Copy, [&](Constraint& made, const Json& from) {
            made.mix = {number(from, "rotateMix", 1), number(from, "translateMix", 1), number(from, "scaleMix", 1), number(from, "shearMix", 1)};
            made.local = flag(from, "local");
            made.relative = flag(from, "relative");
            made.offset = joint(from);
            made.offset.scale = {number(from, "scaleX"), number(from, "scaleY")};
        });
        each("path", Path, [&](Constraint& made, const Json& from) {
            made.mix = {number(from, "position"), number(from, "spacing"), number(from, "rotateMix", 1), number(from, "translateMix", 1)};
            made.percentPosition = text(from, "positionMode", "percent") == "percent";
            made.spacing = oneOf<Constraint::Space>(from, "spacingMode", {{"length", Constraint::Space::Length}, {"fixed", Constraint::Space::Fixed}, {"percent", Constraint::Space::Percent}});
            made.turn = oneOf<Constraint::Turn>(from, "rotateMode", {{"tangent", Constraint::Turn::Tangent}, {"chain", Constraint::Turn::Chain}, {"chainScale", Constraint::Turn::ChainScale}});
            made.offset.rotation = number(from, "rotation");
        });
        std::ranges::stable_sort(data->constraints, {}, &Constraint::order);
    }

    static std::vector<float> reach(const Json& from) {
        return {number(from, "mix", 1), number(from, "softness"), float(flag(from, "bendPositive", true)), float(flag(from, "compress")), float(flag(from, "stretch"))};
    }

    // Skins

    struct Link { std::shared_ptr<Attachment> mesh; std::string parent, skin; int slot; bool bends; const Atlas::Region* region; };
    std::vector<Link> links;

    void readSkins() {
        auto& skins = in(json, "skins");
        for (auto& [name, slots] : members(skins)) readSkin(name.GetString(), slots);     // up to 3.7
        for (auto& from : list(skins)) {                                                 // 3.8
            auto name = text(from, "name", "default");
            readSkin(name, in(from, "attachments"));
            auto& skin = data->skins[name];
            for (auto& bone : list(in(from, "bones")))
                if (int found = bone.IsString() ? this->bone(bone.GetString()) : -1; found >= 0) skin.bones.push_back(found);
            for (auto [key, kind] : {std::pair{"ik", Constraint::Kind::Reach}, {"transform", Constraint::Kind::Copy}, {"path", Constraint::Kind::Path}})
                for (auto& one : list(in(from, key)))
                    if (int found = one.IsString() ? constraint(one.GetString(), kind) : -1; found >= 0) skin.constraints.push_back(found);
        }
        // A linked mesh can come before the one whose shape it shares, and that one can be linked itself.
        for (size_t tries = links.size(); !links.empty() && tries; tries--)
            std::erase_if(links, [&](Link& link) {
                auto found = data->skins.find(link.skin);
                auto parent = found == data->skins.end() ? nullptr : found->second.find(link.slot, look(link.parent));
                if (!parent || parent->shares.empty()) return false;
                auto& mesh = *link.mesh;
                mesh.points = parent->points, mesh.pulls = parent->pulls, mesh.pullsOf = parent->pullsOf;
                mesh.shares = parent->shares, mesh.triangles = parent->triangles;
                if (link.bends) mesh.bentAs = parent->bentAs;
                place(mesh, *link.region);
                return true;
            });
        links.clear();
    }

    void readSkin(const std::string& name, const Json& slots) {
        auto& skin = data->skins[name];
        for (auto& [slotName, attachments] : members(slots)) {
            int slot = this->slot(slotName.GetString());
            if (slot < 0) continue;
            for (auto& [key, from] : members(attachments))
                if (auto made = attachment(key.GetString(), from, slot)) skin.attachments[{slot, look(key.GetString())}] = made;
        }
    }

    std::shared_ptr<Attachment> attachment(const std::string& key, const Json& from, int slot) {
        auto made = std::make_shared<Attachment>();
        made->name = text(from, "name", key);
        made->tint = tint(from, "color");
        auto type = text(from, "type", "region");
        if (type == "point") {
            made->points = {{number(from, "x"), number(from, "y")}};
            return made;
        }
        if (type == "boundingbox" || type == "clipping" || type == "path") {
            if (!readCorners(*made, in(from, "vertices"), size_t(std::max(0.0f, number(from, "vertexCount"))))) return nullptr;
            if (type == "clipping") {
                made->kind = Attachment::Kind::Clipping;
                made->endSlot = this->slot(text(from, "end"));
            }
            if (type == "path") {
                made->kind = Attachment::Kind::Path;
                made->closed = flag(from, "closed");
                made->evenSpeed = flag(from, "constantSpeed", true);
                made->lengths = numbers(in(from, "lengths"));
            }
            return made;
        }
        // All others show a picture.
        auto region = atlas.regions.find(text(from, "path", made->name));
        if (region == atlas.regions.end()) {
            log("{} finds no picture {} in its atlas, for the slot {}", data->name, text(from, "path", made->name), data->slots[slot].name);
            return nullptr;
        }
        made->kind = Attachment::Kind::Picture;
        made->page = region->second.page;
        if (type == "region") quad(*made, from, region->second);
        else if (type == "linkedmesh")
            links.push_back({made, text(from, "parent"), text(from, "skin", "default"), slot, flag(from, "deform", true), &region->second});
        else {
            auto uvs = numbers(in(from, "uvs"));
            for (size_t i = 0; i + 1 < uvs.size(); i += 2) made->shares.push_back({uvs[i], uvs[i + 1]});
            if (!readCorners(*made, in(from, "vertices"), made->shares.size())) return nullptr;
            for (float corner : numbers(in(from, "triangles"))) {
                if (!(corner >= 0 && corner < float(made->shares.size()))) return nullptr;
                made->triangles.push_back(uint16_t(corner));
            }
            made->triangles.resize(made->triangles.size() / 3 * 3);
            place(*made, region->second);
        }
        return made;
    }

    // Corners are pairs of numbers, or, when there are more, for each corner how many bones pull it, then for
    // each of them its index, a place and a weight.
    bool readCorners(Attachment& made, const Json& from, size_t count) {
        auto all = numbers(from);
        if (all.size() == count * 2) {
            for (size_t i = 0; i < all.size(); i += 2) made.points.push_back({all[i], all[i + 1]});
            return true;
        }
        for (size_t i = 0; i < all.size();) {
            auto pulls = size_t(std::max(0.0f, all[i++]));
            if (pulls > (all.size() - i) / 4) return false;
            made.pullsOf.push_back(uint16_t(pulls));
            for (; pulls--; i += 4) {
                if (!(all[i] >= 0 && all[i] < float(data->bones.size()))) return false;
                made.pulls.push_back({uint16_t(all[i]), all[i + 3]});
                made.points.push_back({all[i + 1], all[i + 2]});
            }
        }
        return made.pullsOf.size() == count && !made.pulls.empty();
    }

    // A picture's rectangle covers only what the atlas kept of it.
    void quad(Attachment& made, const Json& from, const Atlas::Region& region) {
        auto stands = joint(from);
        Size size{number(from, "width", region.whole.width), number(from, "height", region.whole.height)};
        float turn = radians(stands.rotation), cos = std::cos(turn), sin = std::sin(turn);
        float left = region.offset.x / region.whole.width, right = left + region.size.width / region.whole.width;
        float top = region.offset.y / region.whole.height, bottom = top + region.size.height / region.whole.height;
        for (Point kept : {Point{left, bottom}, {left, top}, {right, top}, {right, bottom}}) {
            Point p{(kept.x - 0.5f) * size.width * stands.scale.x, (0.5f - kept.y) * size.height * stands.scale.y};
            made.points.push_back(stands.at + Point{p.x * cos - p.y * sin, p.x * sin + p.y * cos});
            made.shares.push_back(kept);
        }
        made.triangles = {0, 1, 2, 2, 3, 0};
        place(made, region);
        made.shares = {{0, 1}, {0, 0}, {1, 0}, {1, 1}};   // another picture fills the same rectangle
    }

    void place(Attachment& made, const Atlas::Region& region) {
        auto size = atlas.pages[region.page].size;
        for (Point share : made.shares) {
            auto pixel = region.onPage(share);
            made.uvs.push_back({pixel.x / size.width, pixel.y / size.height});
        }
    }

    // Animations

    static Curve curve(const Json& key) {
        auto& from = in(key, "curve");
        if (from.IsString()) return {std::strcmp(from.GetString(), "stepped") ? Curve::Linear : Curve::Stepped};
        auto four = numbers(from);
        if (from.IsNumber()) four = {from.GetFloat(), number(key, "c2"), number(key, "c3", 1), number(key, "c4", 1)};   // 3.8
        if (four.size() != 4) return {};
        return {Curve::Bezier, std::clamp(four[0], 0.0f, 1.0f), four[1], std::clamp(four[2], 0.0f, 1.0f), four[3]};
    }

    // Each key's numbers, as `read` finds them.
    template <class Read> void timeline(Animation& animation, Timeline made, const Json& keys, Read read) {
        if (list(keys).Empty()) return;
        bool curved = false;
        for (auto& key : list(keys)) {
            std::vector<float> values = read(key);
            made.width = int(values.size());
            made.times.push_back(number(key, "time"));
            made.values.insert(made.values.end(), values.begin(), values.end());
            made.curves.push_back(curve(key));
            curved |= made.curves.back().kind != Curve::Linear;
        }
        if (!curved) made.curves.clear();
        animation.length = std::max(animation.length, made.times.back());
        animation.moves[made.property] = true;
        animation.timelines.push_back(std::move(made));
    }

    void readAnimation(const std::string& name, const Json& from) {
        Animation made{name};
        made.moves.resize(data->order() + 1);
        for (auto& [slotName, kinds] : members(in(from, "slots")))
            if (int slot = this->slot(slotName.GetString()); slot >= 0) slotTimelines(made, slot, kinds);
        for (auto& [boneName, kinds] : members(in(from, "bones")))
            if (int bone = this->bone(boneName.GetString()); bone >= 0) boneTimelines(made, bone, kinds);
        constraintTimelines(made, from);
        for (auto key : {"deform", "ffd"})
            for (auto& [skinName, slots] : members(in(from, key)))
                for (auto& [slotName, attachments] : members(slots))
                    for (auto& [attachment, keys] : members(attachments)) bend(made, skinName.GetString(), slot(slotName.GetString()), attachment.GetString(), keys);
        for (auto key : {"drawOrder", "draworder"})
            timeline(made, {Timeline::Order, 0, data->order()}, in(from, key), [&](const Json& key) { return order(in(key, "offsets")); });
        readEvents(made, in(from, "events"));
        data->animations.emplace(name, std::move(made));
    }

    void slotTimelines(Animation& made, int slot, const Json& kinds) {
        timeline(made, {Timeline::Look, slot, data->ofSlot(slot, 0)}, in(kinds, "attachment"), [&](const Json& key) {
            auto name = text(key, "name");
            return std::vector{name.empty() ? -1.0f : float(look(name))};
        });
        timeline(made, {Timeline::Color, slot, data->ofSlot(slot, 1)}, in(kinds, "color"), [&](const Json& key) {
            auto [r, g, b, a] = tint(key, "color");
            return std::vector{r, g, b, a};
        });
        timeline(made, {Timeline::TwoColors, slot, data->ofSlot(slot, 1)}, in(kinds, "twoColor"), [&](const Json& key) {
            auto light = tint(key, "light"), dark = tint(key, "dark", {0, 0, 0});
            return std::vector{light.r, light.g, light.b, light.a, dark.r, dark.g, dark.b};
        });
    }

    void boneTimelines(Animation& made, int bone, const Json& kinds) {
        using enum Timeline::Kind;
        timeline(made, {Rotate, bone, data->ofBone(bone, Rotate)}, in(kinds, "rotate"), [&](const Json& key) { return std::vector{number(key, "angle")}; });
        for (auto [name, kind, still] : {std::tuple{"translate", Translate, 0.0f}, {"scale", Scale, 1.0f}, {"shear", Shear, 0.0f}})
            timeline(made, {kind, bone, data->ofBone(bone, kind)}, in(kinds, name), [still = still](const Json& key) {
                return std::vector{number(key, "x", still), number(key, "y", still)};
            });
    }

    void constraintTimelines(Animation& made, const Json& from) {
        auto each = [&](const char* group, Constraint::Kind kind, auto&& found) {
            for (auto& [name, keys] : members(in(from, group)))
                if (int i = constraint(name.GetString(), kind); i >= 0) found(i, keys);
        };
        auto mix = [&](int i, int first, const Json& keys, auto read) {
            Timeline line{Timeline::Constrain, i, data->ofConstraint(i, first)};
            line.first = first;
            timeline(made, line, keys, read);
        };
        each("ik", Constraint::Kind::Reach, [&](int i, const Json& keys) { mix(i, 0, keys, reach); });
        each("transform", Constraint::Kind::Copy, [&](int i, const Json& keys) {
            mix(i, 0, keys, [](const Json& key) { return std::vector{number(key, "rotateMix", 1), number(key, "translateMix", 1), number(key, "scaleMix", 1), number(key, "shearMix", 1)}; });
        });
        for (auto group : {"path", "paths"})
            each(group, Constraint::Kind::Path, [&](int i, const Json& kinds) {
                mix(i, Constraint::Position, in(kinds, "position"), [](const Json& key) { return std::vector{number(key, "position")}; });
                mix(i, Constraint::Spacing, in(kinds, "spacing"), [](const Json& key) { return std::vector{number(key, "spacing")}; });
                mix(i, Constraint::PathRotate, in(kinds, "mix"), [](const Json& key) { return std::vector{number(key, "rotateMix", 1), number(key, "translateMix", 1)}; });
            });
    }

    void bend(Animation& made, const std::string& skinName, int slot, const std::string& name, const Json& keys) {
        auto skin = data->skins.find(skinName);
        auto attachment = skin == data->skins.end() ? nullptr : skin->second.find(slot, look(name));
        if (!attachment) return;
        Timeline line{Timeline::Bend, slot, data->ofSlot(slot, 2)};
        line.attachment = attachment;
        timeline(made, line, keys, [&](const Json& key) {
            std::vector<float> all(attachment->points.size() * 2);
            auto some = numbers(in(key, "vertices"));
            auto offset = size_t(std::max(0.0f, number(key, "offset")));
            for (size_t i = 0; i < some.size() && offset + i < all.size(); i++) all[offset + i] = some[i];
            return all;
        });
    }

    // Slots that are named move by so many places; all others fill what is left, in their old order.
    std::vector<float> order(const Json& offsets) {
        std::vector<float> order(data->slots.size(), -1);
        std::vector<bool> moved(order.size());
        for (auto& from : list(offsets)) {
            int slot = this->slot(text(from, "slot"));
            float to = float(slot) + number(from, "offset");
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
        for (auto& key : list(keys)) {
            auto name = text(key, "name");
            auto& usual = in(in(json, "events"), name.c_str());
            made.events.push_back({name, text(key, "string", text(usual, "string")), int(number(key, "int", number(usual, "int"))),
                                   number(key, "float", number(usual, "float")), number(key, "time")});
            made.length = std::max(made.length, made.events.back().time);
        }
        std::ranges::stable_sort(made.events, {}, &EventData::time);
    }

    // Bones take their places parents first. A constraint acts when all that it needs stands; what hangs on the
    // bones it moved takes its place again.
    void planSteps() {
        std::vector<bool> stands(data->bones.size());
        auto put = [&](auto& put, int bone) -> void {
            if (bone < 0 || stands[bone]) return;
            put(put, data->bones[bone].parent);
            stands[bone] = true;
            data->steps.push_back({false, bone});
        };
        for (size_t i = 0; i < data->constraints.size(); i++) {
            auto& constraint = data->constraints[i];
            if (constraint.kind == Constraint::Kind::Path) {
                put(put, data->slots[constraint.target].bone);
                for (auto& [name, skin] : data->skins)
                    for (auto& [where, attachment] : skin.attachments)
                        if (where.first == constraint.target)
                            for (auto& pull : attachment->pulls) put(put, pull.bone);
            } else {
                put(put, constraint.target);
            }
            for (int bone : constraint.bones) put(put, bone);
            data->steps.push_back({true, int(i)});
            std::vector<bool> moved(stands.size());
            for (int bone : constraint.bones) moved[bone] = true;
            for (size_t bone = 0; bone < moved.size(); bone++) {
                int parent = data->bones[bone].parent;
                if (parent < 0 || !moved[parent] || moved[bone]) continue;
                moved[bone] = true;
                stands[bone] = false;
            }
        }
        for (size_t bone = 0; bone < stands.size(); bone++) put(put, int(bone));
    }
};
}

std::shared_ptr<const SkeletonData> SkeletonData::parse(const std::string& json, const Atlas& atlas, const std::string& name) {
    rapidjson::Document document;
    document.Parse<rapidjson::kParseIterativeFlag>(json.c_str() + (json.starts_with("\xEF\xBB\xBF") ? 3 : 0));
    if (document.IsObject()) return Reader(document, atlas, name).read();
    log("{} can't be read: {} At {}", name, document.HasParseError() ? rapidjson::GetParseError_En(document.GetParseError()) : "No object.", document.GetErrorOffset());
    return nullptr;
}
