#pragma once
#include <functional>
#include <string>
#include <vector>

namespace zip {
struct Outcome {
    bool isDone = false;
    bool isDiskToBlame = false;            // when it isn't done; else the archive is to blame
    explicit operator bool() const { return isDone; }
};

// Unpacks everything below the folder. False when the archive is broken, the disk is full, or an entry
// would leave the folder. May run on any thread.
Outcome unpack(const std::string& archive, const std::string& folder, const std::function<void(float done)>& progress = {});
bool pack(const std::string& archive, const std::string& folder, const std::vector<std::string>& files);
}
