#pragma once
#include <cstdint>
#include <cstdio>
#include <ctime>
#include <optional>
#include <string>
#include <vector>

// Files of the app package (found along search paths, read-only, perhaps no plain files) and of the
// writable folder. Paths that begin with "/" are taken as they are; others are read from the package and
// written to the writable folder.
namespace files {
std::string writable();                              // ends in "/"
void setWritable(const std::string& folder);
void setPackage(const std::string& folder);          // where the app's own resources lie
void addSearchPath(const std::string& folder);       // asked before the package, the latest first
void clearSearchPaths();

bool exists(const std::string& path);
std::string find(const std::string& path);           // the full path, or nothing
std::optional<std::vector<uint8_t>> read(const std::string& path);
std::string readText(const std::string& path);       // empty when it can't be read
bool write(const std::string& path, const void* data, size_t size);   // whole or not at all; makes its folder
bool write(const std::string& path, const std::string& text);
bool copy(const std::string& from, const std::string& to);
bool move(const std::string& from, const std::string& to);
bool remove(const std::string& path);                // a folder with all that is in it, too
bool makeFolder(const std::string& path);
bool isFolder(const std::string& path);
std::vector<std::string> list(const std::string& folder);             // names, sorted; hidden ones left out
std::time_t changed(const std::string& path);                         // 0 when there is none
bool hasRoom();                                      // whether the writable folder takes ten more megabytes
bool isInside(const std::string& path, const std::string& folder);    // with every ".." and link followed

// Writes a file piece by piece. It gets its name only once it is whole.
class Writer {
public:
    explicit Writer(const std::string& path);        // makes its folder
    ~Writer();                                       // drops what was not finished
    Writer(const Writer&) = delete;
    bool add(const void* data, size_t size);
    bool finish();                                   // false when any of it could not be written

private:
    std::string path, unfinished;
    std::FILE* file = nullptr;
};
}
