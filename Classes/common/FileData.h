#pragma once
#include <cstdint>
#include <functional>
#include <string>
#include <vector>

// Something that the child owns, found by lying in its folder: clothes, a playground.
struct FileData {
    int64_t time = 0;
    std::string name;
    bool current = false;                  // it is the one in use
};

// The files whose names, before and after the first dot, are wanted; the newest first.
std::vector<FileData> findFiles(const std::string& folder, const std::string& current,
                                const std::function<bool(const std::string& stem, const std::string& ending)>& isWanted);
int indexOfCurrent(const std::vector<FileData>&);   // -1: none is
