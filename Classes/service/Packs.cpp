#include "service/Packs.h"
#include "Util.h"
#include "base/Log.h"
#include "base/Text.h"
#include "device/Files.h"
#include "device/Store.h"
#include "device/Zip.h"
#include "service/MyDownloader.h"
#include "service/RPC.h"
#include <algorithm>
#include <atomic>
#include <fcntl.h>
#include <filesystem>
#include <fnmatch.h>
#include <map>
#include <mutex>
#include <set>
#include <sstream>
#include <sys/file.h>
#include <unistd.h>

namespace fs = std::filesystem;

namespace packs {
namespace {
constexpr auto sizesFile = "sizes.txt";    // a line for each file: its size, a space, its path

std::mutex guard;
std::set<std::string> distrusted;          // in this run

// Below the writable folder: what comes or is being unpacked, and what is whole and only has to move.
std::string halfDone() { return files::writable() + "packs/half/"; }
std::string whole() { return files::writable() + "packs/whole/"; }
// Old versions. Deleting one takes up to a second, in which no game could be drawn: so it is left to the next install or start.
std::string replaced() { return halfDone() + "replaced/"; }

std::string newName() {
    static std::atomic<int> count;
    return fmt::format("{}-{}", getpid(), ++count);
}

// Relative to the folder, hidden ones too; what is inside a folder comes before it.
std::vector<std::string> allBelow(const std::string& folder) {
    std::vector<std::string> paths;
    std::error_code error;
    for (fs::recursive_directory_iterator entry(folder, error), end; !error && entry != end; entry.increment(error))
        paths.push_back(entry->path().string().substr(folder.size()));
    std::ranges::sort(paths, std::greater());
    return paths;
}

void dropForeign(const std::string& folder, const PackPlace& place) {
    for (auto& path : allBelow(folder)) {
        auto fits = [&](const std::string& pattern) { return fnmatch(pattern.c_str(), path.c_str(), 0) == 0; };
        if (files::isFolder(folder + path)) rmdir((folder + path).c_str());   // if nothing is left in it
        else if (std::ranges::none_of(place.owns, fits)) {
            log("A pack brought {}, which isn't its own", path);
            files::remove(folder + path);
        }
    }
}

// "mirel/en/game1_1/" for all that lies there; nothing for what lies higher up.
std::string packFolderOf(const std::string& path) {
    size_t length = 0;
    for (int depth = 0; depth < 3; depth++)
        if (length = path.find('/', length) + 1; length == 0) return "";
    return path.substr(0, length);
}

// Waits until the file is on the disk: it has to outlast a power cut, as the store's "present" will.
bool sync(const std::string& path) {
    int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    if (file < 0) return false;
    bool done = fsync(file) == 0 || errno == EINVAL;   // not every file system can
    close(file);
    return done;
}

bool syncAll(const std::string& folder) {
    return std::ranges::all_of(allBelow(folder), [&](auto& path) { return sync(folder + path); }) && sync(folder);
}

// Folders join those that are there. Only a game or a story takes its old version's place as a whole, so that nothing
// of the old one stays; in a playground lies who lives there, as the child has chosen.
bool moveOver(const std::string& from, const std::string& to) {
    bool all = true;
    for (auto& name : files::list(from)) {
        auto here = from + name, there = to + name;
        bool isPack = files::exists(here + "/version.dat") && files::exists(there + "/version.dat") && !files::exists(there + "/theme_data.json");
        if (isPack) files::move(there, replaced() + newName());
        bool joins = files::isFolder(here) && files::isFolder(there);
        all &= joins ? moveOver(here + "/", there + "/") : files::move(here, there);
    }
    return sync(to) && all;
}

// Whatever can't move doesn't stay in the way of the next one.
bool moveIn(const std::string& pack) {
    bool all = moveOver(pack, files::writable());
    files::remove(pack);
    return all;
}

Outcome unpack(const std::string& zip, const std::string& name, const PackPlace& place) {
    auto aside = halfDone() + name, folder = aside + place.folder;
    if (auto unpacked = zip::unpack(zip, folder); !unpacked) return unpacked.isDiskToBlame ? Outcome::NotSaved : Outcome::Damaged;
    files::remove(zip);
    dropForeign(folder, place);
    if (!files::exists(folder + place.brings)) return Outcome::Damaged;
    bool isSaved = noteSizes(folder, place) && syncAll(aside) && files::move(aside, whole() + name) && moveIn(whole() + name);
    return isSaved ? Outcome::Installed : Outcome::NotSaved;
}
}

std::vector<std::string> inBothLanguages(Theme theme, const std::string& path) {
    return {fmt::format("{}/kr/{}", themeWord(theme), path), fmt::format("{}/en/{}", themeWord(theme), path)};
}

std::string placeForZip(const std::string& name) { return fmt::format("{}{}-{}", halfDone(), newName(), name); }

Outcome install(const std::string& zip, const PackPlace& place) {
    auto name = newName() + "/";
    auto outcome = unpack(zip, name, place);
    files::remove(zip);
    for (auto& rubbish : {halfDone() + name, replaced()}) files::remove(rubbish);
    return outcome;
}

bool noteSizes(const std::string& folder, const PackPlace& place) {
    std::map<std::string, std::string> notes;
    for (auto& path : allBelow(folder)) {
        std::error_code isNoFile;
        auto size = fs::file_size(folder + path, isNoFile);
        auto owner = packFolderOf(path), name = path.substr(owner.size());
        if (!isNoFile && name != sizesFile && (!owner.empty() || place.furnishesHome)) notes[owner] += fmt::format("{} {}\n", size, name);
    }
    return std::ranges::all_of(notes, [&](auto& note) { return files::write(folder + note.first + sizesFile, note.second); });
}

bool isWhole(const std::string& folder) {
    std::istringstream note(files::readText(folder + sizesFile));
    std::string name;
    std::error_code error;
    for (uintmax_t size; note >> size && std::getline(note.ignore(), name);)
        if (fs::file_size(folder + name, error) != size) return false;
    return !name.empty();
}

// A pack that comes damaged is fetched once, not for ever. What no pack has brought, like a child's face, is none of its.
void distrust(const std::string& path) {
    auto home = files::writable(), full = files::find(path);
    if (!full.starts_with(home)) return;
    auto name = full.substr(home.size()), owner = packFolderOf(name), note = home + owner + sizesFile;
    if (files::readText(note).find(fmt::format(" {}\n", name.substr(owner.size()))) == std::string::npos) return;
    std::lock_guard lock(guard);
    if (!distrusted.insert(note).second) return;
    log("{} is damaged, so its pack will be fetched again", name);
    files::remove(note);
}

// Every running app holds a shared lock on its home. What lies about there is rubbish only when no other one does.
void tidyUp() {
    std::unique_lock lock(guard);
    distrusted.clear();
    lock.unlock();

    static int home = -1;
    if (home >= 0) close(home);
    home = open(files::writable().c_str(), O_RDONLY | O_CLOEXEC);
    bool isAlone = flock(home, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK;
    if (isAlone) {
        for (int twice = 0; twice < 2; twice++)   // the next game's pack may only come to lie there in the first round
            for (auto& pack : files::list(whole())) moveIn(whole() + pack + "/");
        files::remove(halfDone());
    }
    flock(home, LOCK_SH);
}
}

std::string ContentPack::address() const { return fmt::format("{}mibe/{}/{}/{}.zip", RPC::contentHost, themeWord(theme), shelf, name); }

PackPlace ContentPack::place() const {
    return {.owns = packs::inBothLanguages(theme, name + "/*"), .brings = fmt::format("{}/{}/{}/", themeWord(theme), languageFolder(), name)};
}

int ContentPack::state() const { return store::get(key, 0); }

void ContentPack::setState(int state) const {
    store::set(key, state);
    store::flush();
}

bool ContentPack::isPresent() const { return state() == present && packs::isWhole(files::writable() + place().brings); }
bool ContentPack::isFresh() const { return std::ranges::count(Util::freshPacks, key); }
int ContentPack::version() const { return integer(files::readText(files::writable() + place().brings + "version.dat")); }

void ContentPack::checkVersion(Node* asker, std::function<void(bool)> answer) const {
    enum { Games, Stories, Playgrounds } kind = shelf == "game" ? Games : shelf == "storyTTS" ? Stories : Playgrounds;
    auto number = numbers(name);
    number.resize(2);
    RPC::checkVersion(kind, int(number[0]), int(number[1]), version(), asker,
                      [=](const HttpReply& reply) { answer(reply.ok() && reply.body == "1"); });
}

namespace {
// Among what is whole: if the app ends before its turn, the next start moves it in. Another running app has another one.
std::string placeOfNext() { return fmt::format("packs/whole/next-{}/", getpid()); }

struct NextPack : MyDownloaderDelegate {
    ContentPack pack{};
    Ref<MyDownloader> downloader;

    void fetch(const ContentPack& next) {
        pack = next;
        auto place = pack.place();
        place.folder = placeOfNext();
        downloader = MyDownloader::download(pack.address() + "?ahead", this, place);
    }
    void letGo(const ContentPack& unwanted) {
        if (downloader && pack.key == unwanted.key) downloader->pause();
    }
    void onError(MyDownloader::ErrorCode) override {}
    void onProgress(int) override {}
    void onSuccess() override {            // the child may have deleted it meanwhile
        pack.state() == ContentPack::present ? Util::freshPacks.push_back(pack.key) : pack.remove();
    }
};
auto& coming = *new NextPack;              // never destroyed: its download may outlast the network's thread
}

void ContentPack::remove() const {
    coming.letGo(*this);
    setState(0);                           // first: half a pack must never count as present
    for (auto& home : {files::writable(), files::writable() + placeOfNext()})   // there its new version may wait
        for (auto& folder : packs::inBothLanguages(theme, name)) Util::destroyDirectory(home + folder);
}

void packs::lookAhead(const ContentPack& now, const ContentPack& next) {
    if (next.key == now.key || next.isFresh() || !Util::mayDownload()) return;
    next.checkVersion(nullptr, [next](bool isOutdated) { if (isOutdated) coming.fetch(next); });
}

void packs::moveInNext() {
    auto next = files::writable() + placeOfNext();
    if (files::isFolder(next) && !MyDownloader::unpacking()) moveIn(next);
}
