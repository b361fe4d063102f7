#include "Voices.h"
#include "device/Files.h"
#include "sound/Heard.h"
#include <algorithm>
#include <filesystem>
#include <fmt/format.h>

namespace {
constexpr float softVoice = 0.5f;
constexpr int letBe = 30;   // steps
constexpr int mostAlike = 30;

// Of all sounds, only spoken lines are made at 56 kbit/s (content/kit/sound/speech.mjs); an mp3 tells that in its third byte.
bool isVoice(const std::string& file) {
    static std::map<std::string, bool> known;
    if (auto found = known.find(file); found != known.end()) return found->second;
    auto bytes = files::read(file);
    return known[file] = bytes && bytes->size() > 4 && (*bytes)[0] == 0xff && (*bytes)[2] >> 4 == 4;
}
}

void Voices::listen() {
    std::vector<int> speaking;
    std::map<std::string_view, int> alike, loops;
    for (auto& [id, file, volume, isLoop] : effects::heard()) {
        if (++alike[file] > mostAlike || (isLoop && ++loops[file] > 1)) piles.insert(std::filesystem::path(file).filename());
        if (volume < softVoice || !isVoice(file)) continue;
        for (int other : speaking) steps[{other, id}]++;
        names.try_emplace(id, std::filesystem::path(file).filename());
        speaking.push_back(id);
    }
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
