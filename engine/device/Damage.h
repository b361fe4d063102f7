#pragma once
#include <functional>
#include <string>

// A file that is there but makes no sense: whoever finds it says so, from any thread, and the app may have it brought anew.
namespace files {
inline std::function<void(const std::string& path)> onDamage = [](auto&) {};
}
