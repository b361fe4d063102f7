#pragma once
#include <functional>
#include <string>

// Whoever finds a damaged file calls this, from any thread, so that the app can download it again.
namespace files {
inline std::function<void(const std::string& path)> onDamage = [](auto&) {};
}
