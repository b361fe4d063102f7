#include "Missing.h"
#include "base/Log.h"
#include <algorithm>
#include <gtest/gtest.h>
#include <optional>
#include <set>

namespace {
std::vector<std::string> allowed;

bool tellsOfSomethingMissing(std::string_view line) {
    constexpr std::string_view signs[] = {"FILE ERROR", "IMAGE IS NOT CONSIST", "has no animation", "finds no picture", "can't be read"};
    if (line.starts_with("No ")) return !line.starts_with("No sound device");
    return std::ranges::any_of(signs, [&](auto sign) { return line.find(sign) != line.npos; });
}

class Missing : public testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo&) override {
        allowed.clear();
        listener.emplace([this](std::string_view line) { if (tellsOfSomethingMissing(line)) lines.emplace(line); });
    }
    void OnTestEnd(const testing::TestInfo&) override {
        listener.reset();
        for (auto& line : std::exchange(lines, {}))
            if (std::ranges::none_of(allowed, [&](auto& piece) { return line.find(piece) != line.npos; })) ADD_FAILURE() << line;
    }
    std::optional<LogListener> listener;
    std::set<std::string> lines;
};

[[maybe_unused]] bool listens = (testing::UnitTest::GetInstance()->listeners().Append(new Missing), true);
}

void allowMissing(const std::string& piece) { allowed.push_back(piece); }
