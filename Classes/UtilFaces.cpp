#include "Util.h"
#include "Faces.h"
#include "base/Log.h"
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

namespace {
// Of several slots, one that is missing or empty is passed over.
bool wear(Skeleton* skeleton, const std::string& picture, const std::vector<std::string>& slotNames) {
    if (!skeleton || (slotNames.size() == 1 && !skeleton->hasSlot(slotNames[0]))) return false;
    if (!slotNames.empty() && !files::exists(picture)) return false;
    for (auto& name : slotNames) skeleton->setPicture(name, picture);
    return true;
}

// Some stories colour their hero: by category, the first five one way, the next five another.
std::optional<faces::Colour> heroColour(int category, int story) {
    if ((category != 6 && category != 7) || story < 0 || story > 9) return {};
    bool isFirstHalf = story < 5;
    if (category == 6) return isFirstHalf ? faces::Blue : faces::Red;
    return isFirstHalf ? faces::Yellow : faces::Green;
}
}

bool Util::changeSpineFace(Skeleton* skeleton, int slot, int face, const std::vector<std::string>& slotNames) {
    return wear(skeleton, facePath(slot, face), slotNames);
}

bool Util::changeSpineFaceForHero(Skeleton* skeleton, int slot, int face, const std::vector<std::string>& slotNames, int faceChange, int storyId) {
    auto picture = facePath(slot, face);
    if (faceChange == 1) {
        log(">>>>>> StorySubJect : {} , storyId : {}", storyCategory, storyId);
        auto colour = heroColour(storyCategory, storyId);
        if (!colour) return true;
        picture = faces::tintedPath(*colour, slot, face);
    }
    log(">>>> Spine Face Path : {}", picture);
    return wear(skeleton, picture, slotNames);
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
