#include "Util.h"
#include "Faces.h"
#include "bones/Skeleton.h"
#include "device/Files.h"

// The child's face on characters made of bones, and its tinted variants.

std::string Util::facePath(int slot, int face) { return fmt::format("{}face{}_{}.png", files::writable(), slot, face); }

// The host leaves it as one more byte after the picture's end.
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
void saveTinted(faces::Colour colour, int slot, bool force) {
    if (!force && files::exists(faces::tintedPath(colour, slot, 0))) return;
    faces::Saving saving;
    for (int face = 0; face < faces::moods; face++)
        if (auto picture = Util::facePath(slot, face); files::exists(picture)) saving.addTinted(colour, slot, face, picture);
    saving.finish();
}
}

void Util::saveFaceYellow(int slot, bool force) { saveTinted(faces::Yellow, slot, force); }
void Util::saveFaceBlue(int slot, bool force) { saveTinted(faces::Blue, slot, force); }
void Util::saveFaceRed(int slot, bool force) { saveTinted(faces::Red, slot, force); }
void Util::saveFaceGreen(int slot, bool force) { saveTinted(faces::Green, slot, force); }
