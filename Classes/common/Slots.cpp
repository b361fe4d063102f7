#include "common/Slots.h"
#include "Engine.h"
#include "Faces.h"
#include "Host.h"
#include "common/CardRow.h"
#include "common/Dictionary.h"
#include "common/FinalConsonant.h"

namespace slots {
namespace {
constexpr const char* faceKeys[] = {"smile", "happy", "sad", "angry", "surprise"};
constexpr const char* tabKeys[] = {"color", "upper", "under", "emotion"};
constexpr const char* firstClothes = "a_0";
constexpr int samplePictures = 18;
constexpr int sampleLengths[] = {435, 468};
constexpr const char *leaving = "leavingSlot", *resetting = "resetSlot", *naming = "namedSlot";   // keys, for as long as that takes

void forgetFaceAndVoices(int slot, bool isOnlyCharacter) {
    if (store::get("mainFace", -1) == slot) store::set("mainFace", -1);
    for (int face = 0; face < faces::moods; face++) forgetChoices(slot, face);
    set(slot, "body", firstClothes);
    host->removeFaceData(slot, isOnlyCharacter);
    for (int voice = 0; voice < voices; voice++) files::remove(voicePath(slot, voice));
    Util::isCharChanged = true;
}

void giveSampleName(IndexData& who, const std::string& name) {
    auto sounds = files::writable() + themeWord();
    for (int sound : {0, 1}) files::copy(fmt::format("{}/sample_v{}.wav", sounds, sound), fmt::format("{}/name{}_{}.wav", sounds, who.slot, sound));
    setName(who, name, sampleLengths[0], sampleLengths[1]);
}
}

std::string choiceKey(int slot, int face, int tab) { return fmt::format("{}_{}_{}", slot, faceKeys[face], tabKeys[tab]); }
void forgetChoices(int slot, int face) {
    for (int tab = 0; tab < choicesOfAFace; tab++) store::remove(choiceKey(slot, face, tab));
}
std::string voicePath(int slot, int voice) { return fmt::format("{}voiceData{}_{}.wav", files::writable(), slot, voice); }
std::string bodyFolder() { return files::writable() + "body/"; }

void add() {
    int slot = Util::slotCount++;
    store::set("slotCount", Util::slotCount);
    set(slot, "name", "");
    set(slot, "body", firstClothes);
    set(slot, "grade", -1);
    set(slot, "weight", 0);
    set(slot, "visible", false);
}

void welcomeBack() {
    auto texts = Dictionary::read("strings_theme_myroom.xml");
    for (int slot = 0; slot < Util::slotCount; slot++) {
        if (store::has(fmt::format("grade_{}", slot)) || !files::exists(Util::facePath(slot, 0))) continue;
        IndexData who{.slot = slot};
        who.body = firstClothes;
        giveSampleName(who, texts[fmt::format("name_{}", slot % firstNames)]);
        fill(who);
    }
}

int firstEmpty() {
    int slot = 0;
    while (store::get(fmt::format("grade_{}", slot), -1) >= 0) slot++;
    return slot;
}

int place(int slot) {
    auto found = std::ranges::find(Util::faceDataList, slot, &IndexData::slot);
    return found == Util::faceDataList.end() ? -1 : int(found - Util::faceDataList.begin());
}

void fill(IndexData who) {
    who.grade = 0;
    who.weight = store::get("weight", 1);
    store::set("weight", who.weight + 1);
    set(who.slot, "name", who.name);
    set(who.slot, "body", who.body);
    set(who.slot, "weight", who.weight);
    set(who.slot, "grade", who.grade);     // last: with this the slot is filled
    Util::faceDataList.push_back(who);
    std::ranges::stable_sort(Util::faceDataList, sortFunc);
}

bool isBachim(const std::string& name) { return endsInConsonant(name) && !(name[0] >= 'A' && name[0] <= 'Z'); }

void makeNameSound(int slot, const std::string& name, std::function<void(int, int)> lengths) {
    store::set(naming, slot);
    host->makeNameSound(name, isBachim(name), slot, std::move(lengths));
}

void setName(IndexData& who, const std::string& name, int dur0, int dur1) {
    set(who.slot, "name", who.name = name);
    set(who.slot, "dur0", dur0);
    set(who.slot, "dur1", dur1);
    store::remove(naming);
}

void refreshFace(IndexData& who, int face) {
    for (int number : {face, face + faces::moods}) Texture::reload(Util::facePath(who.slot, number));
    if (files::exists(Util::facePath(who.slot, face))) who.faceMarks[face] = float(Util::faceOffset(who.slot, face));
}

void remove(int slot) {
    store::set(leaving, slot);
    set(slot, "grade", -1);
    set(slot, "name", "");
    forgetFaceAndVoices(slot, false);
    std::erase_if(Util::faceDataList, [slot](auto& who) { return who.slot == slot; });
    store::remove(leaving);
}

void reset(IndexData& who, const std::string& name) {
    store::set(resetting, who.slot);
    forgetFaceAndVoices(who.slot, true);
    for (int face = 0; face < samplePictures; face++)
        for (auto& path : {Util::facePath(who.slot, face), faces::originPath(who.slot, face)})
            files::copy(fmt::format("{}sample{}.png", files::writable(), face), path);
    for (int face = 0; face < faces::moods; face++) refreshFace(who, face);

    who.body = firstClothes;
    set(who.slot, "grade", who.grade = 0);
    giveSampleName(who, name);
    store::remove(resetting);
}

void tidyUp() {
    auto hasLeftTraces = [](int slot) {
        bool isGone = store::get(fmt::format("grade_{}", slot), 0) < 0;
        return isGone && (files::exists(Util::facePath(slot, 0)) || !store::get(fmt::format("name_{}", slot), "").empty());
    };
    for (int slot = 0; slot < Util::slotCount; slot++)
        if (slot == store::get(leaving, -1) || hasLeftTraces(slot)) remove(slot);
    if (int at = place(store::get(resetting, -1)); at >= 0) reset(Util::faceDataList[at], Dictionary::read("strings_theme_myroom.xml")["name_0"]);
    if (int at = place(store::get(naming, -1)); at >= 0) {
        auto who = Util::faceDataList[at];
        makeNameSound(who.slot, who.name, [who](int dur0, int dur1) mutable { if (dur0) setName(who, who.name, dur0, dur1); });
    }

    for (auto& who : Util::faceDataList)
        for (int face = 1; face < 2 * faces::moods; face++)
            if (auto path = Util::facePath(who.slot, face); !files::exists(path)) files::copy(Util::facePath(who.slot, 0), path);
}

Ref<Skeleton> figureOf(const IndexData& who) {
    auto figure = skeletonIfThere(bodyFolder() + who.body);
    if (!Util::changeSpineFace(figure, who.slot, 0, "face0")) Util::changeSpineFace(figure, who.slot, faces::moods, "face1");
    return figure;
}
}
