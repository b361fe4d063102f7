#include "Util.h"
#include "Host.h"
#include "Sounds.h"
#include "device/Files.h"
#include "device/Store.h"
#include "draw/Sheet.h"
#include "scene/Scene.h"
#include <algorithm>
#include <fmt/core.h>

namespace {
struct Setting {
    const char* key;
    bool* field;
    bool atFirst;
};
const Setting settings[] = {
    {"isBackSound", &Util::isBackSound, true},
    {"isAutoPlay", &Util::isAutoPlay, false},
    {"isGameAutoPlay", &Util::isGameAutoPlay, false},
    {"isGameMoviePlay", &Util::isGameMoviePlay, true},
    {"isStoryAutoPlay", &Util::isStoryAutoPlay, false},
    {"isNarration", &Util::isNarration, true},
    {"isFullScreen", &Util::isFullScreen, true},
};
constexpr int samplePictures = 18, sampleSounds = 2, facesOfASlot = 10;

void copyIfMissing(const std::string& from, const std::string& to) {
    if (!files::exists(to)) files::copy(from, to);
}
}

// All begin as empty constants, before any code runs: so no other file can ask for them too early.
std::string Util::appVersion, Util::deviceId, Util::newDeviceId, Util::country;
std::string Util::storyHeroName, Util::videoKey, Util::videoUrl, Util::noticeText;
std::vector<int> Util::storyRunList, Util::gameCategoryOrder, Util::storyCategoryOrder;
std::vector<std::string> Util::freshPacks;
std::vector<IndexData> Util::faceDataList;
std::vector<PopupData> Util::popupList;
std::optional<SchemeData> Util::schemeData;

void Util::init() {
    for (auto& setting : settings) *setting.field = store::get(setting.key, setting.atFirst);
    auto clear = [](auto&... fields) { ((fields = {}), ...); };
    clear(appVersion, newDeviceId, country, noticeText);
    clear(gameCategory, gameIndex, gameHero, gameScene, isGamePaused, isExitGame, toastBox);
    clear(storyCategory, storyIndex, storyCount, isStoryDirectStart, storyHeroName, storyRunList);
    clear(reopenList, listCategory, newGameCategory, newStoryCategory, defaultGameCategory, defaultStoryCategory);
    clear(gameCategoryOrder, storyCategoryOrder, allowMobileData, isDownloading, freshPacks);
    clear(slotCount, faceDataList, isCharChanged, isThemeChanged);
    clear(isBackKeyClosed, isTutorial, tutorialStep, popupList, popupMilliseconds, schemeData, videoKey, videoUrl, videoKind);
    deviceId = "123456789";
    storyCast.fill(-1);
    storyMusic = -1;
    playIntroSound = true;
}

void Util::change(bool& setting, const char* key, bool on) {
    setting = on;
    store::set(key, on);
    store::flush();
}

// Each theme's key bears the other theme's word; stored ones do, too.
const char* Util::resourcesKey() {
    return currentTheme() == Theme::Mirel ? "bexa_default_resouce_version2" : "mirel_default_resouce_version2";
}

void Util::initResData(const std::string& name) {
    auto word = themeWord();

    // The second theme's resources come later: by then the child may have dressed, named or deleted its character.
    if (!store::has("grade_0")) {
        store::set("name_0", name);
        store::set("body_0", "a_0");
        store::set("weight_0", 0);
        store::set("visible_0", true);
        store::set("weight", 1);
        store::set("grade_0", 6);
    }

    // The resources bring a first story and the first games, as far as there are any yet.
    for (auto [key, pack] : {std::pair{"story0_0_tts", "story0_0"}, {"game0_0", "game0_0"}, {"game0_1", "game0_1"}, {"game0_2", "game0_2"}})
        if (files::isFolder(files::writable() + RSC(RSC::Pack).getThemeLangPath(pack)))
            store::set(fmt::format("{}_{}", word, key), packIsPresent);

    if (store::get("dur0_0", 0) == 0) {
        store::set("dur1_0", 468);
        store::set("dur0_0", 435);
    }

    auto folder = files::writable();
    bool isDeleted = store::get("grade_0", -1) < 0;
    for (int face = 0; face < samplePictures && !isDeleted; face++) {
        auto sample = fmt::format("{}sample{}.png", folder, face);
        copyIfMissing(sample, facePath(0, face));
        copyIfMissing(sample, fmt::format("{}origin_face0_{}.png", folder, face));
    }
    for (int sound = 0; sound < sampleSounds; sound++)
        copyIfMissing(fmt::format("{}{}/sample_v{}.wav", folder, word, sound), fmt::format("{}{}/name0_{}.wav", folder, word, sound));

    store::set(resourcesKey(), false);     // last: an app that ends before this does it all again
    store::flush();
}

void Util::initFaceData() {
    faceDataList.clear();
    for (int slot = 0; slot < slotCount; slot++) {
        auto key = [slot](const char* what) { return fmt::format("{}_{}", what, slot); };
        IndexData data;
        data.slot = slot;
        data.grade = store::get(key("grade"), data.grade);
        if (data.grade < 0) continue;
        data.weight = store::get(key("weight"), data.weight);
        data.visible = store::get(key("visible"), data.visible);
        data.name = store::get(key("name"), data.name);
        data.body = store::get(key("body"), data.body);
        faceDataList.push_back(data);
    }
    std::stable_sort(faceDataList.begin(), faceDataList.end(), sortFunc);
}

bool sortFunc(const IndexData& a, const IndexData& b) { return a.weight > b.weight; }

void Util::makeFaceData(IndexData& data) {
    if (!files::exists(facePath(data.slot, 0))) return;
    for (int face = 0; face < facesOfASlot; face++) {
        auto path = facePath(data.slot, face);
        if (!files::exists(path)) continue;
        Texture::file(path);   // ready when a character needs it
        if (face < 5) data.faceMarks[face] = faceOffset(data.slot, face);
    }
}

void Util::setIsBackground(bool on) {
    change(isBackSound, "isBackSound", on);
    applySound();
}

void Util::applySound() {
    music::setVolume(isBackSound ? musicVolume : 0);
    effects::setVolumeOfAll(isBackSound ? effectsVolume : 0);
    if (isBackSound) effects::resumeAll();
    else effects::pauseAll();
}

void Util::destroyDirectory(const std::string& path) { files::remove(path); }

void Util::emptyCaches() {
    animations::clear();
    sheets::clear();
    Texture::forgetUnused();
}

bool Util::isWifiConnected() { return host->isWifiConnected(); }
bool Util::mayDownload() { return allowMobileData || isWifiConnected(); }
bool Util::isSpecialCodeJNI(const std::string& name) { return host->isSpecialCode(name); }
void Util::update_app() { host->moveGoogleStore(); }
