#pragma once
#include <fmt/core.h>
#include <functional>
#include <string_view>

// The platform's log. Lines wait in memory and are written by a thread of their own, so that hundreds
// a second slow nothing.
void logLine(std::string_view line);
template <class... Args> void log(fmt::format_string<Args...> format, Args&&... args) {
    logLine(fmt::format(format, std::forward<Args>(args)...));
}

// Hears each line for as long as it lives, on whichever thread: for tests that check the log.
struct LogListener {
    explicit LogListener(std::function<void(std::string_view)> heard);
    ~LogListener();
    LogListener(const LogListener&) = delete;
    const std::function<void(std::string_view)> heard;
};
