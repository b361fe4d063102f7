#pragma once
#include "device/Files.h"
#include <unistd.h>
#include <filesystem>

// An empty writable folder of the test's own, gone afterwards.
struct Folder {
    std::string before = files::writable();
    std::string path = std::filesystem::temp_directory_path() / ("engine-test-" + std::to_string(getpid())) / "";
    Folder() { files::setWritable(path); }
    ~Folder() {
        files::remove(path);
        files::setWritable(before);
    }
    std::string operator/(const std::string& name) const { return path + name; }
};
