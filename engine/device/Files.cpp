/*
 * Finds, reads and writes files by path. Relative paths are read through find, from the search
 * paths and then the package folder, but written below the writable folder through toWrite. Writer
 * fills a hidden file beside the target and renames it in finish, so the target changes only once
 * everything is written.
 */
#include "device/Files.h"
#include <SDL.h>
#include <sys/stat.h>
#include <algorithm>
#include <atomic>
#include <filesystem>
#include <list>
#include <mutex>
#include <utility>

namespace fs = std::filesystem;

namespace files {
namespace {
// Guards the three folders and lists below. It is not recursive, so whoever holds it must not call
// writable, nor toWrite or find with a relative path.
std::mutex guard;  // packs are unpacked on threads of their own
std::string writableFolder, packageFolder;
std::vector<std::string> searchPaths;

// An empty path stays empty, as a slash alone would make it the root.
std::string folder(const std::string& path) { return path.empty() || path.back() == '/' ? path : path + '/'; }

// Opens plain files, and on Android those inside the package.
SDL_RWops* open(const std::string& full) { return SDL_RWFromFile(full.c_str(), "rb"); }

bool isThere(const std::string& full) {
    if (full.empty()) return false;
    struct stat found;
    if (stat(full.c_str(), &found) == 0) return true;
#ifdef __ANDROID__
    // stat sees only the file system, so a file inside the package shows itself only by being
    // opened.
    if (auto file = open(full)) return SDL_RWclose(file), true;
#endif
    return false;
}

std::string toWrite(const std::string& path) { return path.starts_with('/') ? path : writable() + path; }

// The path with every link followed, also one that leads to something not yet there. Empty when links go
// round in circles.
fs::path followed(const fs::path& path) {
    auto whole = fs::absolute(path);
    std::list<fs::path> ahead(whole.begin(), whole.end());
    fs::path way;
    for (int links = 0; !ahead.empty();) {
        auto next = ahead.front();
        ahead.pop_front();
        if (next.empty() || next == ".") continue;
        // Taken after links are followed, so it leaves the target's folder, not the link's: if
        // /a/l leads to b/c, then /a/l/../x becomes /a/b/x.
        if (next == "..") { way = way.parent_path(); continue; }
        std::error_code error;
        if (fs::is_symlink(fs::symlink_status(way / next, error))) {
            if (++links > 40) return {};
            auto target = fs::read_symlink(way / next, error);
            // The target's parts are walked next, as they may be links too. A relative target goes
            // on from the link's own folder, since way does not yet contain the link.
            ahead.insert(ahead.begin(), target.begin(), target.end());
            if (target.is_absolute()) way.clear();
        } else way /= next;
    }
    return way;
}
}

std::string writable() {
    std::lock_guard lock(guard);
    if (writableFolder.empty())
        if (char* chosen = SDL_GetPrefPath("mirel", "mirel-bexa")) {
            writableFolder = folder(chosen);
            SDL_free(chosen);
        }
    return writableFolder;
}

void setWritable(const std::string& path) {
    makeFolder(fs::absolute(path));
    std::lock_guard lock(guard);
    writableFolder = folder(fs::absolute(path));
}

void setPackage(const std::string& path) {
    std::lock_guard lock(guard);
    packageFolder = folder(path.empty() ? path : fs::absolute(path).string());   // so that `find` also takes the paths that it returns
}

void addSearchPath(const std::string& path) {
    std::lock_guard lock(guard);
    // The path added last is searched first.
    searchPaths.insert(searchPaths.begin(), folder(path));
}

void clearSearchPaths() {
    std::lock_guard lock(guard);
    searchPaths.clear();
}

std::string find(const std::string& path) {
    if (path.empty()) return {};
    if (path[0] == '/') return isThere(path) ? path : "";
    std::lock_guard lock(guard);
    for (auto& place : searchPaths) {
        // With package folder /app/ and search path hd/, a.png is looked for as /app/hd/a.png and
        // at last as /app/a.png.
        auto full = (place.starts_with('/') ? "" : packageFolder) + place + path;
        if (isThere(full)) return full;
    }
    auto full = packageFolder + path;
    return isThere(full) ? full : "";
}

bool exists(const std::string& path) { return !find(path).empty(); }

std::optional<std::vector<uint8_t>> read(const std::string& path) {
    auto full = find(path);
    std::error_code error;
    auto file = full.empty() || fs::is_directory(full, error) ? nullptr : open(full);
    if (!file) return {};
    // A negative size means that SDL could not tell it; as a size_t it would become huge.
    std::vector<uint8_t> bytes(size_t(std::max<Sint64>(SDL_RWsize(file), 0)));
    size_t have = 0;
    while (have < bytes.size())
        if (auto got = SDL_RWread(file, bytes.data() + have, 1, bytes.size() - have)) have += got;
        else break;
    SDL_RWclose(file);
    // A file cut short counts as unreadable, while an empty file gives an empty vector.
    if (have < bytes.size()) return {};
    return bytes;
}

std::string readText(const std::string& path) {
    auto bytes = read(path);
    return bytes ? std::string(reinterpret_cast<const char*>(bytes->data()), bytes->size()) : "";
}

bool write(const std::string& path, const void* data, size_t size) {
    Writer file(path);
    return file.add(data, size) && file.finish();
}

bool write(const std::string& path, const std::string& text) { return write(path, text.data(), text.size()); }

bool copy(const std::string& from, const std::string& to) {
    auto bytes = read(from);
    return bytes && write(to, bytes->data(), bytes->size());
}

bool move(const std::string& from, const std::string& to) {
    std::error_code error;
    makeFolder(fs::path(toWrite(to)).parent_path());
    fs::rename(toWrite(from), toWrite(to), error);
    return !error;
}

bool remove(const std::string& path) {
    std::error_code error;
    // An empty path would stand for the whole writable folder, so it is refused. Removing what is
    // not there gives false.
    return !path.empty() && fs::remove_all(toWrite(path), error) > 0 && !error;
}

bool makeFolder(const std::string& path) {
    std::error_code error;
    fs::create_directories(toWrite(path), error);
    // Asks afresh, because create_directories also returns false for a folder that was there
    // before.
    return isFolder(toWrite(path));
}

bool isFolder(const std::string& path) {
    std::error_code error;
    return fs::is_directory(find(path), error);
}

std::vector<std::string> list(const std::string& path) {
    std::vector<std::string> names;
    std::error_code error;
    // Names with a leading dot are left out, among them the unfinished files of Writer. A missing
    // folder gives an empty list.
    for (fs::directory_iterator entry(find(path), error), end; !error && entry != end; entry.increment(error))
        if (auto name = entry->path().filename().string(); name[0] != '.') names.push_back(name);
    std::ranges::sort(names);
    return names;
}

std::time_t changed(const std::string& path) {
    struct stat found;
    return stat(find(path).c_str(), &found) == 0 ? found.st_mtime : 0;
}

bool isInside(const std::string& path, const std::string& folder) {
    auto inner = followed(toWrite(path)), outer = followed(toWrite(folder));
    // Without this, an empty outer path would count as containing everything.
    if (inner.empty() || outer.empty()) return false;
    // Compares whole parts, so /a/bc is not inside /a/b, but a folder is inside itself.
    return std::mismatch(outer.begin(), outer.end(), inner.begin(), inner.end()).first == outer.end();
}

// Tries it: free space alone tells nothing of quotas, limits and read-only disks.
bool hasRoom() {
    std::string some(10 << 20, 0);
    // finish is never called, so the destructor removes the trial file.
    return Writer("room").add(some.data(), some.size());
}

Writer::Writer(const std::string& wanted) : path(toWrite(wanted)) {
    static std::atomic<int> count;
    fs::path place(path);
    makeFolder(place.parent_path());
    // In the target's own folder, so that the rename stays on one file system. The count keeps
    // writers of the same path apart: a.txt may become .a.txt.part0.
    unfinished = place.parent_path() / fs::path("." + place.filename().string() + ".part" + std::to_string(count++));
    file = std::fopen(unfinished.c_str(), "wb");
}

Writer::~Writer() {
    if (!file) return;
    std::fclose(file);
    std::remove(unfinished.c_str());
}

bool Writer::add(const void* data, size_t size) { return file && (!size || std::fwrite(data, 1, size, file) == size); }

bool Writer::finish() {
    if (!file) return false;
    bool whole = !std::ferror(file);
    // Closing writes out what is still buffered and can fail on a full disk, so it counts too. It
    // happens even after an earlier error, and the null left in file keeps the destructor from
    // closing it again.
    whole &= std::fclose(std::exchange(file, nullptr)) == 0;
    if (whole && std::rename(unfinished.c_str(), path.c_str()) == 0) return true;
    std::remove(unfinished.c_str());
    return false;
}
}
