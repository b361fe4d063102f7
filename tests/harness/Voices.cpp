#include "Voices.h"
#include "device/Files.h"
#include "sound/Heard.h"
#include "sound/Sound.h"
#include <algorithm>
#include <filesystem>
#include <fmt/format.h>
#include <regex>

namespace {
constexpr float softVoice = 0.5f;
constexpr int letBe = 30;   // steps
constexpr int mostAlike = 30;

// What a touch sets off for longer: a friend's sleep, and machines that run on.
constexpr std::string_view lasting[] = {"deep_sleep", "snd_bim", "snd_heli_move", "snd_police3", "snd_rail", "snd_trash_move"};

bool mayLast(std::string_view file) {
    return std::ranges::any_of(lasting, [=](auto kind) { return file.find(kind) != file.npos; });
}

// Of all sounds, only spoken lines are made at 56 kbit/s (content/kit/sound/speech.mjs); an mp3 tells that in its third byte.
bool isVoice(const std::string& file) {
    static std::map<std::string, bool> known;
    if (auto found = known.find(file); found != known.end()) return found->second;
    auto bytes = files::read(file);
    return known[file] = bytes && bytes->size() > 4 && (*bytes)[0] == 0xff && (*bytes)[2] >> 4 == 4;
}

// Guests and cards come by lot, so sounds that differ only in a friend's name, a letter or a number are of one kind. But no line of
// the narrator's is left out, and nothing in a story.
std::string kindOf(const std::string& sound) {
    static const std::regex dealt = [] {
        std::string friends;               // all who have ever said something
        for (auto& speaker : std::filesystem::directory_iterator("content/recordings")) friends += speaker.path().filename().string() + '|';
        return std::regex("(^|[^a-z])(" + friends + "[a-z])(?![a-z])|[0-9]+");
    }();
    bool isTold = sound.starts_with("story") || sound.find("narr") != sound.npos;
    return isTold ? sound : std::regex_replace(sound, dealt, "$1#");
}
}

void Voices::listen(bool isTouching) {
    now++;
    sinceTouch = isTouching ? 0 : sinceTouch + 1;
    auto tune = music::heard();
    sounds.insert(tune);
    std::vector<int> speaking;
    std::map<std::string_view, int> alike, alikeLoops;
    for (auto& [id, file, volume, isLoop] : effects::heard()) {
        auto name = [&] { return std::filesystem::path(file).filename().string(); };
        if (++alike[file] > mostAlike || (isLoop && ++alikeLoops[file] > 1)) piles.insert(name());
        if (isLoop) {
            bool isFingers = loops.try_emplace(id, isTouching).first->second;
            if (!isFingers) selfStarting.insert(name());
            else if (sinceTouch > 60 && !mayLast(file)) outlasting.insert(name());
        }
        if (volume > 0) sounds.insert(file);
        if (volume < softVoice || !isVoice(file)) continue;
        auto& line = lines[file];
        if (line.id != id && !effects::isPlaying(line.id) && line.left * 60 > letBe && now - line.step < 120) stutters.insert(name());
        line = {id, now, effects::length(id) - effects::position(id)};
        for (int other : speaking) steps[{other, id}]++;
        names.try_emplace(id, name());
        speaking.push_back(id);
    }
    // A lesson's story is read where others have their music, which has no id.
    if (music::volume() >= softVoice && isVoice(tune))
        for (int other : speaking) {
            names.try_emplace(-other, std::filesystem::path(tune).filename().string());
            steps[{-other, other}]++;
        }
}

std::vector<std::string> Voices::unstopped() const {
    std::vector<std::string> faults;
    for (auto& name : piles) faults.push_back(name + " piles up");
    for (auto& name : outlasting) if (!selfStarting.contains(name)) faults.push_back(name + " goes on without the finger");
    return faults;
}

std::vector<std::string> Voices::unheard(const std::string& pack) const {
    namespace fs = std::filesystem;
    auto folder = fs::path(pack).parent_path().filename().string() + '/';   // in either language
    std::set<std::string> kinds{kindOf(folder + "title.mp3")};              // the menu says it
    for (auto& file : sounds)
        if (auto at = file.find('/' + folder); at != file.npos) kinds.insert(kindOf(file.substr(at + 1)));
    std::vector<std::string> silent;
    for (auto& entry : fs::recursive_directory_iterator(pack)) {
        auto name = entry.path().string().substr(pack.size());
        if (name.ends_with(".mp3") && !kinds.contains(kindOf(folder + name))) silent.push_back(name);
    }
    return silent;
}

std::vector<std::string> Voices::together() const {
    std::map<std::string, int> longest;
    for (auto& [ids, count] : steps)
        if (count > letBe) {
            auto& most = longest[names.at(ids.first) + " + " + names.at(ids.second)];
            most = std::max(most, count);
        }
    std::vector<std::string> lines;
    for (auto& [both, count] : longest) lines.push_back(fmt::format("{}: {:.1f} s", both, count / 60.0));
    return lines;
}
