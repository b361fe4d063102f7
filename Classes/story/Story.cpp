/*
 * Answers where the open story's files lie, who plays a role and which story follows, from the
 * state in `Util`, and holds the two ways out of a story.
 */
#include "story/Story.h"
#include "Sounds.h"
#include "common/Dictionary.h"
#include "common/Home.h"
#include "common/ToastBox.h"
#include "device/Files.h"
#include "scene/Engine.h"

namespace story {
ContentPack pack(int category, int index) {
    auto name = fmt::format("story{}_{}", category, index);
    return {currentTheme(), name, fmt::format("{}_{}_tts", themeWord(), name), "storyTTS"};
}

std::string folder() { return files::writable() + pack(Util::storyCategory, Util::storyIndex).place().brings; }

// Roles without a player hold -1. The pointer leads into `faceDataList` and must not outlive a
// change to that list.
const IndexData* playerOf(int role) {
    int place = Util::storyCast.at(role);
    return place >= 0 && place < int(Util::faceDataList.size()) ? &Util::faceDataList[place] : nullptr;
}

// With five stories and the last one open, it tries 0, 1, 2, 3. If none is present, the open story
// itself comes again.
int next() {
    for (int further = 1; further < Util::storyCount; further++) {
        int index = (Util::storyIndex + further) % Util::storyCount;
        if (pack(Util::storyCategory, index).isPresent()) return index;
    }
    return Util::storyIndex;
}

void leaveFor(Ref<Scene> (*screen)()) {
    Util::emptyCaches();
    stopAllSound();
    engine().replace(screen(), fadeSeconds);
}

void sayDamaged(Node* screen) {
    pack(Util::storyCategory, Util::storyIndex).setState(0);
    // With the list empty, the title screen does not start by itself.
    Util::storyRunList.clear();
    auto texts = Dictionary::read("strings_popup.xml");
    auto goBack = [](ToastBox*, int) { leaveFor(Home::createScene); };
    screen->add(ToastBox::create({.message = texts["damaged_pack"], .first = texts["confirm"]}, goBack), {}, 200);
}
}
