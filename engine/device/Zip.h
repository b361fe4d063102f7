#pragma once
#include <functional>
#include <string>
#include <vector>

namespace zip {
// Unpacks everything below the folder. False when the archive is broken, the disk is full, or an entry
// would leave the folder. May run on any thread.
bool unpack(const std::string& archive, const std::string& folder, const std::function<void(float done)>& progress = {});
bool pack(const std::string& archive, const std::string& folder, const std::vector<std::string>& files);
}
