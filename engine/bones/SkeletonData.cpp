/*
 * Loads skeleton data through a cache and answers what playback asks of it. SkeletonData::file
 * compares the change time of the json with the cached one, reads both files, completes the page
 * sizes and hands the rest to parse, whose reader calls planSteps last. That plan is a flat list
 * of bones and constraints, so nobody has to work out the order again for every pose. Timeline::at
 * finds the two keys around a time and sends the share between them through Curve::at.
 */
#include "bones/SkeletonData.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "device/Damage.h"
#include "device/Files.h"
#include "draw/Texture.h"
#include <algorithm>

// A cubic Bezier curve from (0, 0) to (1, 1): finds the t at which x is `share`, and returns y there.
float Curve::at(float share) const {
    if (kind == Linear) return share;
    if (kind == Stepped || share <= 0) return 0;
    if (share >= 1) return 1;
    auto bezier = [](float a, float b, float t) { return ((1 - 3 * b + 3 * a) * t + 3 * b - 6 * a) * t * t + 3 * a * t; };
    // The root lies between low and high. The reader keeps x1 and x2 within 0 to 1, so x never
    // falls as t grows, and a positive miss means that t is too large.
    float low = 0, high = 1, t = share;
    for (int i = 0; i < 20; i++) {
        float miss = bezier(x1, x2, t) - share;
        if (std::abs(miss) < 1e-5f) break;
        (miss > 0 ? high : low) = t;
        float slope = 3 * ((1 - 3 * x2 + 3 * x1) * t * t + 2 * (x2 - 2 * x1) * t + x1);
        t -= miss / slope;                                  // Newton's step, or half of what is left
        // A flat slope throws t far out of the bracket or makes it NaN; the negated test catches
        // both and halves instead.
        if (!(t > low && t < high)) t = (low + high) / 2;
    }
    return bezier(y1, y2, t);
}

Timeline::Moment Timeline::at(float time) const {
    // Finds the first key later than `time`, so of several keys at one time the last counts and
    // the division below never meets a zero span. With keys at 0, 1 and 3, time 2 gives next = 2
    // and share 0.5.
    auto next = size_t(std::upper_bound(times.begin(), times.end(), time) - times.begin());
    // Null pointers say that no key has been reached yet; after the last key both pointers are
    // that key, so its value holds.
    if (next == 0) return {nullptr, nullptr, 0};
    auto from = values.data() + (next - 1) * width;
    if (next == times.size()) return {from, from, 0};
    float share = (time - times[next - 1]) / (times[next] - times[next - 1]);
    return {from, from + width, curves.empty() ? share : curves[next - 1].at(share)};
}

static int numberOf(const std::string& name, const std::map<std::string, int, std::less<>>& names) {
    auto found = names.find(name);
    return found == names.end() ? -1 : found->second;
}
int SkeletonData::bone(const std::string& name) const { return numberOf(name, boneNames); }
int SkeletonData::slot(const std::string& name) const { return numberOf(name, slotNames); }
int SkeletonData::look(const std::string& name) const { return numberOf(name, looks); }

const Attachment* SkeletonData::find(const Skin* skin, int slot, int look) const {
    if (look < 0) return nullptr;
    if (auto own = skin ? skin->find(slot, look) : nullptr) return own;
    auto usual = skins.find("default");
    return usual == skins.end() ? nullptr : usual->second.find(slot, look);
}

// Bones are placed parents first. A constraint acts once all that it needs is placed; the children of the bones
// that it moves are then placed again.
void SkeletonData::planSteps() {
    std::vector<bool> stands(bones.size());
    auto put = [&](auto& put, int bone) -> void {
        if (bone < 0 || stands[bone]) return;
        put(put, bones[bone].parent);
        stands[bone] = true;
        steps.push_back({false, bone});
    };
    for (size_t i = 0; i < constraints.size(); i++) {
        auto& constraint = constraints[i];
        if (constraint.kind == Constraint::Kind::Path) {
            put(put, slots[constraint.target].bone);
            // Any skin may supply the path, so the bones that pull it in each of them are placed
            // first.
            for (auto& [name, skin] : skins)
                for (auto& [where, attachment] : skin.attachments)
                    if (where.first == constraint.target)
                        for (auto& pull : attachment->pulls) put(put, pull.bone);
        } else {
            put(put, constraint.target);
        }
        for (int bone : constraint.bones) put(put, bone);
        steps.push_back({true, int(i)});
        std::vector<bool> moved(stands.size());
        for (int bone : constraint.bones) moved[bone] = true;
        // One pass reaches all descendants because parents have lower numbers. With bones 0, 1, 2
        // in a chain and a constraint on 1 with target 0, the steps are bone 0, bone 1, the
        // constraint, bone 2.
        for (size_t bone = 0; bone < moved.size(); bone++) {
            int parent = bones[bone].parent;
            if (parent < 0 || !moved[parent] || moved[bone]) continue;
            moved[bone] = true;
            stands[bone] = false;
        }
    }
    for (size_t bone = 0; bone < stands.size(); bone++) put(put, int(bone));
}

namespace {
struct Known { std::time_t changed; std::shared_ptr<const SkeletonData> data; };
std::map<std::pair<std::string, std::string>, Known>& known() {
    static std::map<std::pair<std::string, std::string>, Known> all;
    return all;
}
}

// Packs are replaced while the app runs, so a file that has changed is read anew.
std::shared_ptr<const SkeletonData> SkeletonData::file(const std::string& json, const std::string& atlas) {
    constexpr size_t many = 100;
    // Taken before the text is read: if the file is replaced in between, the older time is stored
    // and the next call reads it again.
    auto changed = files::changed(json);
    auto& all = known();
    if (auto found = all.find({json, atlas}); found != all.end() && found->second.changed == changed) return found->second.data;
    // A use count of 1 means that the cache alone holds the data. What is in use stays, so the map
    // can grow past `many`.
    if (all.size() >= many) std::erase_if(all, [](auto& one) { return one.second.data.use_count() == 1; });

    auto text = files::readText(json), regions = files::readText(atlas);
    if (text.empty() || regions.empty()) {
        missing("No skeleton", fmt::format("{} with {}", json, atlas));
        return nullptr;
    }
    auto pictures = Atlas::parse(regions, atlas.substr(0, atlas.rfind('/') + 1));
    // Texture coordinates are pixels divided by the page size, so parse needs it.
    for (auto& page : pictures.pages)
        if (page.size == Size{})
            if (auto texture = Texture::file(page.picture, true)) page.size = {texture->width, texture->height};
    auto data = parse(text, pictures, json);
    if (!data) files::onDamage(json);
    if (pictures.regions.empty()) files::onDamage(atlas);
    if (data) all[{json, atlas}] = {changed, data};
    return data;
}

// Data still in use lives on through its other shared pointers.
void SkeletonData::forgetFiles() { known().clear(); }
