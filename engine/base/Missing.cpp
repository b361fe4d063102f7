/*
 * Logs what is missing and hands the same line to the one listener set.
 */
#include "base/Missing.h"
#include "base/Log.h"
#include <fmt/format.h>
#include <mutex>

namespace {
std::mutex hearing;
std::function<void(std::string_view)> listener;
}

void missing(std::string_view what, std::string_view name) {
    auto line = fmt::format("{} {}", what, name);
    logLine(line);
    std::lock_guard lock(hearing);
    // Runs under the lock, so the listener must not call missing() or onMissing().
    if (listener) listener(line);
}

void onMissing(std::function<void(std::string_view)> heard) {
    std::lock_guard lock(hearing);
    listener = std::move(heard);
}
