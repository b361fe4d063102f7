#include "bones/Skeleton.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "bones/Scissors.h"
#include "bones/Tracks.h"

struct Skeleton::Figure {
    Figure(std::shared_ptr<const SkeletonData> from, const Node& owner, float scale) : data(*from), pose(std::move(from)), tracks(pose, owner), scale(scale) {
        for (auto& page : data.pages) {
            pages.push_back(Texture::file(page.picture, true));
            if (pages.back() && !page.smooth) pages.back()->smooth = false;
        }
    }

    const SkeletonData& data;
    Pose pose;
    Tracks tracks;
    float scale;
    std::vector<Ref<Texture>> pages;
    struct Other { Ref<Frame> picture; std::vector<Point> uvs; };
    std::map<const Attachment*, Other> others;   // pictures of its own, in place of the atlas's
    std::map<int, Ref<Shader>> shades;           // of slots with a second colour for their dark parts

    Pose& now() {
        tracks.settle();
        return pose;
    }
    const Animation* animation(const std::string& name) const {
        auto found = data.animations.find(name);
        if (found != data.animations.end()) return &found->second;
        missing(data.name + " has no animation", name);
        return nullptr;
    }
    Pose::Slot* slotNow(const std::string& name) {
        int i = data.slot(name);
        return i < 0 ? nullptr : &now().slots[i];
    }

    void draw(int slot, Painter&, const Affine& toView, Color);

    // Black turns into the slot's dark colour, white into its light one.
    Shader* shade(int slot) {
        auto& dark = pose.slots[slot].dark;
        if (!data.slots[slot].twoTints || dark.r + dark.g + dark.b == 0) return nullptr;
        auto& shader = shades[slot];
        if (!shader) shader = Shader::source(R"(
            precision mediump float;
            uniform sampler2D u_texture;
            uniform float u_red, u_green, u_blue;
            varying vec2 v_uv;
            varying vec4 v_color;
            void main() {
                vec4 picture = texture2D(u_texture, v_uv);
                vec3 dark = (picture.a - picture.rgb) * vec3(u_red, u_green, u_blue) * v_color.a;
                gl_FragColor = vec4(picture.rgb * v_color.rgb + dark, picture.a * v_color.a);
            })");
        if (!shader) return nullptr;
        shader->set("u_red", dark.r);
        shader->set("u_green", dark.g);
        shader->set("u_blue", dark.b);
        return shader;
    }
};

Skeleton::Skeleton(std::shared_ptr<const SkeletonData> data, float scale) : figure(std::make_unique<Figure>(std::move(data), *this, scale)) {}
Skeleton::~Skeleton() = default;

Ref<Skeleton> Skeleton::create(const std::string& name, float scale) { return create(name + ".json", name + ".atlas", scale); }
Ref<Skeleton> Skeleton::create(const std::string& json, const std::string& atlas, float scale) {
    auto skeleton = of(SkeletonData::file(json, atlas), scale);
    skeleton->name = json.substr(json.rfind('/') + 1);
    return skeleton;
}

Ref<Skeleton> Skeleton::of(std::shared_ptr<const SkeletonData> data, float scale) {
    static auto nobody = SkeletonData::parse("{}", {}, "A missing skeleton");
    return make<Skeleton>(data ? data : nobody, scale);
}

void Skeleton::forgetFiles() { SkeletonData::forgetFiles(); }

// Playing. Listeners may drop the skeleton, so it holds itself while it tells them.

void Skeleton::play(const std::string& name, bool loop, int track) {
    Ref<Skeleton> self = this;
    if (auto animation = figure->animation(name)) figure->tracks.play(*animation, loop, track);
}

void Skeleton::queue(const std::string& name, bool loop, int track, float delay) {
    Ref<Skeleton> self = this;
    if (auto animation = figure->animation(name)) figure->tracks.queue(*animation, loop, track, delay);
}

void Skeleton::playAfresh(const std::string& name, bool loop, int track) {
    if (!figure->animation(name)) return;
    toSetupPose();
    clear();
    play(name, loop, track);
}

void Skeleton::advance(float dt) {
    Ref<Skeleton> self = this;
    figure->tracks.advance(dt * std::max(0.0f, timeScale));
}

void Skeleton::clear(int track) { figure->tracks.clear(track); }
void Skeleton::clear() { figure->tracks.clear(); }

void Skeleton::toSetupPose() {
    figure->pose.bonesToSetup();
    figure->pose.slotsToSetup();
    figure->tracks.hold();
}

void Skeleton::mix(const std::string& from, const std::string& to, float seconds) {
    auto first = figure->animation(from), second = figure->animation(to);
    if (first && second) figure->tracks.mixes[{first, second}] = seconds;
}

void Skeleton::mixAll(float seconds) { figure->tracks.mixAll = seconds; }
void Skeleton::setTrackSpeed(int track, float speed) { figure->tracks.setSpeed(track, speed); }
bool Skeleton::isPlaying(int track) const { return figure->tracks.on(track); }
std::string Skeleton::playing(int track) const { return at(track).animation; }
TrackTime Skeleton::at(int track) const { return figure->tracks.at(track); }
bool Skeleton::hasAnimation(const std::string& name) const { return figure->data.animations.contains(name); }

float Skeleton::length(const std::string& name) const {
    auto animation = figure->animation(name);
    return animation ? animation->length : 0;
}

void Skeleton::onStart(std::function<void(const TrackTime&)> told, const std::string& name) { figure->tracks.onStart[name] = std::move(told); }
void Skeleton::onEnd(std::function<void(const TrackTime&)> told, const std::string& name) { figure->tracks.onEnd[name] = std::move(told); }
void Skeleton::onComplete(std::function<void(const TrackTime&)> told, const std::string& name) { figure->tracks.onComplete[name] = std::move(told); }
void Skeleton::onEvent(std::function<void(const SkeletonEvent&)> told, const std::string& name) { figure->tracks.onEvent[name] = std::move(told); }

// Slots

bool Skeleton::setPicture(const std::string& slot, const std::string& file) { return hasSlot(slot) && setPicture(slot, Frame::file(file)); }

// The picture replaces that of the attachment that the slot shows now, and comes back with it. An animation that has
// just been started doesn't count yet, unless the slot was empty.
bool Skeleton::setPicture(const std::string& name, Ref<Frame> picture) {
    int slot = figure->data.slot(name);
    if (slot < 0 || !picture) return false;
    figure->tracks.catchUp();
    auto shown = figure->pose.slots[slot].shown;
    if (!shown) shown = figure->now().slots[slot].shown;
    if (!shown || shown->kind != Attachment::Kind::Picture) return false;
    auto& other = figure->others[shown] = {picture};
    auto [x, y, width, height] = picture->trimmed();
    for (auto share : shown->shares) other.uvs.push_back(picture->uv({x + share.x * width, y + (1 - share.y) * height}));
    return true;
}

bool Skeleton::hasSlot(const std::string& name) const { return figure->data.slot(name) >= 0; }

float Skeleton::slotAlpha(const std::string& name) const {
    auto slot = figure->slotNow(name);
    return slot ? slot->tint.a : 0;
}

void Skeleton::setSlotAlpha(const std::string& name, float alpha) {
    if (auto slot = figure->slotNow(name)) slot->tint.a = alpha;
}

// Bones

Skeleton::BonePlace Skeleton::bone(const std::string& name) const {
    int bone = figure->data.bone(name);
    if (bone < 0) return {};
    auto& joint = figure->now().joints[bone];
    return {joint.at * figure->scale, joint.rotation, {joint.scale.x, joint.scale.y}};
}

void Skeleton::setBone(const std::string& name, const BonePlace& place) {
    int bone = figure->data.bone(name);
    if (bone < 0) return;
    auto& joint = figure->now().joints[bone];
    joint.at = place.at / figure->scale;
    joint.rotation = place.rotation;
    joint.scale = {place.scale.x, place.scale.y};
    figure->pose.touch();
}

Point Skeleton::bonePosition(const std::string& name) const {
    int bone = figure->data.bone(name);
    if (bone < 0) return {};
    auto& place = figure->now().bones()[bone];
    return Point{place.tx, place.ty} * figure->scale;
}

// What can be seen

Rect Skeleton::box() const {
    auto& pose = figure->now();
    auto toParent = this->toParent() * Affine{figure->scale, 0, 0, figure->scale};
    std::vector<Point> all, corners;
    for (int slot = 0; slot < int(pose.slots.size()); slot++) {
        if (!pose.shows(slot) || pose.slots[slot].shown->kind != Attachment::Kind::Picture) continue;
        pose.corners(slot, corners);
        for (auto corner : corners) all.push_back(toParent * corner);
    }
    return all.empty() ? Rect(position, {}) : boxAround(all);
}

namespace {
// Collects triangles for the painter, as long as they share texture, blend and shader. One for all skeletons, so
// that drawing allocates no memory.
struct Batch {
    std::vector<Vertex> corners;
    std::vector<uint16_t> triangles;
    struct Look {
        Texture* texture = nullptr;
        Blend blend = Blend::Over;
        Shader* shader = nullptr;
        bool operator==(const Look&) const = default;
    } look;
    Scissors scissors;

    void add(Painter& painter, const Look& next, std::span<const Vertex> fresh, std::span<const uint16_t> order) {
        constexpr size_t cutPieces = 16384;   // cutting makes more corners, but never so many
        if (next != look || corners.size() + (scissors.areOpen() ? cutPieces : fresh.size()) > 65535) draw(painter);
        look = next;
        if (scissors.areOpen()) return scissors.cut(fresh, order, corners, triangles);
        auto first = uint16_t(corners.size());
        corners.insert(corners.end(), fresh.begin(), fresh.end());
        for (auto corner : order) triangles.push_back(uint16_t(first + corner));
    }
    void draw(Painter& painter) {
        if (!triangles.empty()) painter.triangles(look.texture, corners, triangles, look.blend, look.shader);
        corners.clear();
        triangles.clear();
        look = {};
    }
} batch;

uint8_t part(uint8_t whole, float a, float b) { return uint8_t(std::clamp(float(whole) * a * b, 0.0f, 255.0f) + 0.5f); }
}

void Skeleton::Figure::draw(int i, Painter& painter, const Affine& toView, Color look) {
    static std::vector<Point> points;
    static std::vector<Vertex> corners;
    auto& shown = *pose.slots[i].shown;
    const Tint &slot = pose.slots[i].tint, &own = shown.tint;
    Color color{part(look.r, slot.r, own.r), part(look.g, slot.g, own.g), part(look.b, slot.b, own.b), part(look.a, slot.a, own.a)};
    auto other = others.find(&shown);
    bool isOther = other != others.end();
    auto texture = isOther ? other->second.picture->texture.get() : pages[shown.page].get();
    if (!color.a || !texture) return;
    auto& uvs = isOther ? other->second.uvs : shown.uvs;
    pose.corners(i, points);
    corners.clear();
    for (size_t c = 0; c < points.size(); c++) corners.push_back({toView * points[c], uvs[c], color});
    batch.add(painter, {texture, data.slots[i].blend, shade(i)}, corners, shown.triangles);
}

void Skeleton::draw(Painter& painter, const Affine& world, Color look) {
    auto& pose = figure->now();
    auto toView = world * Affine{figure->scale, 0, 0, figure->scale};
    int lastCut = -1;
    for (int i : pose.order) {
        auto kind = pose.shows(i) ? pose.slots[i].shown->kind : Attachment::Kind::Place;
        if (kind == Attachment::Kind::Picture) figure->draw(i, painter, toView, look);
        if (kind == Attachment::Kind::Clipping && !batch.scissors.areOpen()) {
            Polygon hole;
            pose.corners(i, hole);
            for (auto& point : hole) point = toView * point;
            batch.scissors.open(hole);
            lastCut = pose.slots[i].shown->endSlot;
        } else if (i == lastCut) {   // a clipping that ends at its own slot never ends
            batch.scissors.close();
        }
    }
    batch.scissors.close();
    batch.draw(painter);
}
