#include "device/Zip.h"
#include "base/Log.h"
#include "device/Files.h"
#include <minizip/unzip.h>
#include <minizip/zip.h>
#include <array>
#include <memory>

namespace zip {
namespace {
// Against zip bombs, and far more than any of our archives. No entry unpacks to more than the size it states.
constexpr uint64_t mostBytes = 512 << 20, mostEntries = 20'000;

using Archive = std::unique_ptr<void, decltype(&unzClose)>;
Archive open(const std::string& path) { return {unzOpen64(path.c_str()), unzClose}; }

struct Entry {
    std::string name;
    uint64_t size = 0;
    bool isFolder() const { return name.ends_with('/'); }
    // The system ends a name at a zero byte, so it would write to another file than the one that was checked.
    bool isPlain() const {
        return !name.empty() && name[0] != '/' && name.find('\0') == name.npos && ('/' + name + '/').find("/../") == name.npos;
    }
};

std::optional<Entry> current(void* archive) {
    unz_file_info64 info;
    if (unzGetCurrentFileInfo64(archive, &info, nullptr, 0, nullptr, 0, nullptr, 0) != UNZ_OK) return {};
    Entry entry{std::string(info.size_filename, 0), info.uncompressed_size};
    if (unzGetCurrentFileInfo64(archive, &info, entry.name.data(), entry.name.size(), nullptr, 0, nullptr, 0) != UNZ_OK) return {};
    return entry;
}

// Calls `each` for every entry until it says no. False when it did, or when the archive is broken.
template <class Each> bool walk(void* archive, Each each) {
    unz_global_info64 info;
    if (!archive || unzGetGlobalInfo64(archive, &info) != UNZ_OK) return false;
    if (info.number_entry == 0) return true;
    if (info.number_entry > mostEntries) return false;
    int state = unzGoToFirstFile(archive);
    for (; state == UNZ_OK; state = unzGoToNextFile(archive)) {
        auto entry = current(archive);
        if (!entry || !each(*entry)) return false;
    }
    return state == UNZ_END_OF_LIST_OF_FILE;
}
}

Outcome unpack(const std::string& path, const std::string& folder, const std::function<void(float)>& progress) {
    auto archive = open(path);
    uint64_t all = 0, done = 0;
    if (!walk(archive.get(), [&](const Entry& entry) { return entry.size <= mostBytes && (all += entry.size) <= mostBytes; })) return {};
    Outcome outcome;
    auto written = [&](bool isWritten) {
        outcome.isDiskToBlame = !isWritten;
        return isWritten;
    };
    std::string inside;   // the last folder that was checked: most entries go to the same. A link where a file goes is replaced, not followed
    outcome.isDone = walk(archive.get(), [&](const Entry& entry) {
        auto place = folder + '/' + entry.name, home = place.substr(0, place.rfind('/'));
        if (entry.isPlain() && home != inside && files::isInside(home, folder)) inside = home;
        if (!entry.isPlain() || home != inside) {
            log("{}: the entry {} would leave its folder", path, entry.name);
            return false;
        }
        if (entry.isFolder()) return written(files::makeFolder(place));
        files::Writer file(place);
        if (unzOpenCurrentFile(archive.get()) != UNZ_OK) return false;
        std::array<char, 65536> bytes;
        int got;
        while ((got = unzReadCurrentFile(archive.get(), bytes.data(), bytes.size())) > 0) {
            if (!written(file.add(bytes.data(), got))) break;
            done += got;
            if (progress) progress(float(done) / all);
        }
        bool intact = unzCloseCurrentFile(archive.get()) == UNZ_OK;  // its checksum was right
        return got == 0 && intact && written(file.finish());
    });
    return outcome;
}

bool pack(const std::string& path, const std::string& folder, const std::vector<std::string>& names) {
    auto archive = zipOpen64(path.c_str(), APPEND_STATUS_CREATE);
    if (!archive) return false;
    bool whole = true;
    for (auto& name : names) {
        auto bytes = files::read(folder + '/' + name);
        whole = bytes && zipOpenNewFileInZip64(archive, name.c_str(), nullptr, nullptr, 0, nullptr, 0, nullptr,
                                               Z_DEFLATED, Z_DEFAULT_COMPRESSION, 0) == ZIP_OK;
        whole = whole && zipWriteInFileInZip(archive, bytes->data(), bytes->size()) == ZIP_OK;
        whole = zipCloseFileInZip(archive) == ZIP_OK && whole;
        if (!whole) break;
    }
    whole = zipClose(archive, nullptr) == ZIP_OK && whole;
    if (!whole) files::remove(path);
    return whole;
}
}
