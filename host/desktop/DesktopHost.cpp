#include "DesktopHost.h"
#include "base/Log.h"
#include "device/Files.h"
#include "device/Store.h"
#include "sound/Sound.h"

#include <algorithm>
#include <cctype>
#include <cstdlib>
#include <filesystem>
#include <random>
#include <regex>
#include <spawn.h>
#include <sys/wait.h>
#include <vector>

namespace {

bool run(std::vector<std::string> words) {
    std::vector<char*> arguments;
    for (auto& word : words) arguments.push_back(word.data());
    arguments.push_back(nullptr);
    pid_t child;
    int status = -1;
    return posix_spawnp(&child, arguments[0], nullptr, nullptr, arguments.data(), environ) == 0 &&
           waitpid(child, &status, 0) == child && status == 0;
}

bool isKorean(const std::string& text) {
    return std::any_of(text.begin(), text.end(), [](unsigned char c) { return c >= 0xEA && c <= 0xED; });
}

// Writes what is said into a sound file, in some 15 ms, and tells how many ms it lasts; 0 when nothing can be said.
int speak(const std::string& text, const std::string& file) {
    files::makeFolder(std::filesystem::path(file).parent_path());
    const char* voice = isKorean(text) ? "ko+f3" : "en-us+f3";
    if (!run({"espeak-ng", "-v", voice, "-p", "60", "-s", "140", "-w", file, "--", text})) {
        log("espeak-ng can't say {}", text);
        return 0;
    }
    constexpr int header = 44, bytesPerSecond = 2 * 22050;
    return int((std::filesystem::file_size(file) - header) * 1000 / bytesPerSecond);
}

}

// Made up at the first start.
std::string DesktopHost::getNewDeviceId() {
    auto id = store::get("device_id", "");
    if (id.empty()) {
        std::random_device random;
        id = fmt::format("{:08x}{:08x}{:08x}{:08x}", random(), random(), random(), random());
        store::set("device_id", id);
    }
    return id;
}

// The KR of LANG=ko_KR.UTF-8
std::string DesktopHost::getLocal() {
    const char* lang = std::getenv("LANG");
    const std::string text = lang ? lang : "";
    return text.size() >= 5 && text[2] == '_' ? text.substr(3, 2) : "US";
}

// And its ko
std::string DesktopHost::getLanguage() {
    const char* lang = std::getenv("LANG");
    return std::string(lang ? lang : "").substr(0, 2);
}

// A name has letters of any alphabet, digits, spaces, hyphens and apostrophes: what a voice can say.
bool DesktopHost::isSpecialCode(const std::string& name) {
    return std::any_of(name.begin(), name.end(), [](unsigned char c) {
        const bool isSign = c == 0xC2 || c == 0xE2 || c >= 0xEE;  // so begin the hearts, the arrows and the smileys
        return c < 0x80 ? !std::isalnum(c) && c != ' ' && c != '-' && c != '\'' : isSign;
    });
}

// The browser opens beside the app, which stays where it is.
bool DesktopHost::showBoard(int board) {
    return !boards.empty() && showLink(fmt::format("{}{}.html", boards, board));
}

bool DesktopHost::showLink(const std::string& address) {
    if (browse && address.starts_with("http")) browse(address);
    return false;
}

void DesktopHost::playMusic(const std::string& path) {
    stopMusic();
    narration = effects::play(path);
}

void DesktopHost::pauseMusic() { effects::pause(narration); }
void DesktopHost::resumeMusic() { effects::resume(narration); }
void DesktopHost::stopMusic() { effects::stop(narration); }

// Each sentence has a file of its own: what has been read once is remembered by its name.
void DesktopHost::speakTTS(const std::string& text, const std::string&, int, int, int, Answer<> spoken) {
    const auto file = fmt::format("{}spoken/{:x}.wav", files::writable(), std::hash<std::string>{}(text));
    stopMusic();
    narration = files::exists(file) || speak(text, file) ? effects::play(file) : effects::none;
    if (narration == effects::none) post(spoken);
    else effects::onEnd(narration, spoken);
}

// A child who is gone leaves no photo behind.
void DesktopHost::removeFaceData(int slot, bool) {
    const std::regex face(fmt::format("(origin_|[ybrg]_)?face{}_\\d+\\.png", slot));
    for (const auto& name : files::list(files::writable()))
        if (std::regex_match(name, face)) files::remove(files::writable() + name);
}

// First the name as one calls it, then as one tells of it: 하늘아, 하늘이; 무아야, 무아. Both themes know the child.
void DesktopHost::makeNameSound(const std::string& name, bool endsInConsonant, int slot, Answer<int, int> lengths) {
    const std::string endings[] = {endsInConsonant ? "아" : "야", endsInConsonant ? "이" : ""};
    int ms[2];
    for (int i = 0; i < 2; i++) {
        const auto sound = [&](const char* theme) { return fmt::format("{}{}/name{}_{}.wav", files::writable(), theme, slot, i); };
        ms[i] = speak(isKorean(name) ? name + endings[i] : name, sound("mirel"));
        if (ms[i]) files::copy(sound("mirel"), sound("bexa"));
    }
    answer(lengths, ms[0], ms[1]);
}

bool DesktopHost::savePhotoZoneImage(const std::string& file) {
    const auto folder = pictures.empty() ? files::writable() + "pictures/" : pictures;
    return files::copy(files::writable() + file, folder + file);
}
