#pragma once
#include "device/Files.h"
#include <sys/resource.h>
#include <unistd.h>
#include <csignal>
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

// As long as this lives, no file can grow.
struct FullDisk {
    rlimit usual;
    FullDisk() {
        getrlimit(RLIMIT_FSIZE, &usual);
        rlimit full{0, usual.rlim_max};
        std::signal(SIGXFSZ, SIG_IGN);
        setrlimit(RLIMIT_FSIZE, &full);
    }
    ~FullDisk() { setrlimit(RLIMIT_FSIZE, &usual); }
};
