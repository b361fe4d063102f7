#include "Util.h"
#include "base/Log.h"
#include "bones/Skeleton.h"
#include "device/Files.h"
#include "draw/Canvas.h"

// The child's face on characters made of bones, and its tinted variants.

std::string Util::facePath(int slot, int face) { return fmt::format("{}face{}_{}.png", files::writable(), slot, face); }

// The face editor leaves it as one more byte after the picture's end.
int Util::faceOffset(int slot, int face) {
    auto path = facePath(slot, face);
    auto bytes = files::exists(path) ? files::read(path) : std::nullopt;
    return bytes && !bytes->empty() ? int8_t(bytes->back()) : 0;
}

bool Util::changeSpineFace(Skeleton* skeleton, int slot, int face, const std::string& slotName) {
    return skeleton && skeleton->setPicture(slotName, facePath(slot, face));
}

bool Util::changeSpineFace(Skeleton* skeleton, int slot, int face, const std::vector<std::string>& slotNames) {
    return changeSpineFaceForHero(skeleton, slot, face, slotNames, 0, 0);
}

bool Util::changeSpineFaceForHero(Skeleton* skeleton, int slot, int face, const std::vector<std::string>& slotNames, int faceChange, int storyId) {
    if (!skeleton) return false;
    auto path = facePath(slot, face);
    if (faceChange == 1) {
        // Some stories colour their hero: by category, the first five one way, the next five another.
        bool firstHalf = storyId >= 0 && storyId <= 4, secondHalf = storyId >= 5 && storyId <= 9;
        const char* tint = storyCategory == 6 ? (firstHalf ? "b" : "r") : (firstHalf ? "y" : "g");
        if ((storyCategory != 6 && storyCategory != 7) || !(firstHalf || secondHalf)) return true;
        path = fmt::format("{}{}_face{}_{}.png", files::writable(), tint, slot, face);
    }
    if (slotNames.size() == 1 && !skeleton->hasSlot(slotNames[0])) return false;
    if (!slotNames.empty() && !files::exists(path)) return false;
    for (auto& name : slotNames) skeleton->setPicture(name, path);   // a slot that is missing or empty is passed over
    return true;
}

namespace {
struct Sticker {
    const char* picture;
    float x, y;   // in parts of the face
};
struct Tint {
    const char* prefix;
    float hue, saturation;
    std::vector<Sticker> stickers;
};
const Tint yellow{"y", 22, 0.3f, {{"face_thunder", 0.5f, 0.7f}, {"shy", 0.3f, 0.28f}, {"shy", 0.7f, 0.28f}}};
const Tint blue{"b", 180, 0.1f, {{"face_star", 0.5f, 0.7f}, {"drop", 0.3f, 0.28f}, {"drop", 0.7f, 0.28f}}};
const Tint red{"r", -21, 0.1f, {{"face_fire", 0.5f, 0.7f}, {"light", 0.3f, 0.28f}}};
const Tint green{"g", 87, 0.1f, {}};

void saveTinted(const Tint& tint, int slot, bool force) {
    auto path = [&](int ofSlot, int face) { return fmt::format("{}{}_face{}_{}.png", files::writable(), tint.prefix, ofSlot, face); };
    if (!force && files::exists(path(0, 0))) return;
    for (int face = 0; face < 5; face++) {
        if (!files::exists(Util::facePath(slot, face))) continue;
        auto picture = Sprite::fileNamed(Util::facePath(slot, face));
        picture->SetH(tint.hue);
        picture->SetS(tint.saturation);
        picture->position = picture->middle();
        for (auto& sticker : tint.stickers)
            picture->add(Sprite::file("image/commonAll/common/customFace/{}.png", sticker.picture),
                         {picture->size.width * sticker.x, picture->size.height * sticker.y});
        auto canvas = Canvas::create(int(picture->size.width), int(picture->size.height));
        canvas->paint(picture);
        canvas->savePng(path(slot, face));
        Texture::forget(path(slot, face));
    }
}
}

void Util::saveFaceYellow(int slot, bool force) { saveTinted(yellow, slot, force); }
void Util::saveFaceBlue(int slot, bool force) { saveTinted(blue, slot, force); }
void Util::saveFaceRed(int slot, bool force) { saveTinted(red, slot, force); }
void Util::saveFaceGreen(int slot, bool force) { saveTinted(green, slot, force); }
