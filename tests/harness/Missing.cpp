/*
 * Collects the lines that onMissing reports during a test, each once, and fails the test for those
 * that contain no allowed piece.
 */
#include "Missing.h"
#include "base/Missing.h"
#include <algorithm>
#include <gtest/gtest.h>
#include <set>

namespace {
std::vector<std::string> allowed;

class Missing : public testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo&) override {
        allowed.clear();
        onMissing([this](std::string_view line) { lines.emplace(line); });
    }
    void OnTestEnd(const testing::TestInfo&) override {
        onMissing({});
        // The exchange leaves the set empty for the next test.
        for (auto& line : std::exchange(lines, {}))
            if (std::ranges::none_of(allowed, [&](auto& piece) { return line.find(piece) != line.npos; })) ADD_FAILURE() << line;
    }
    std::set<std::string> lines;
};

// Googletest owns the listener from here on.
[[maybe_unused]] bool listens = (testing::UnitTest::GetInstance()->listeners().Append(new Missing), true);
}

void allowMissing(const std::string& piece) { allowed.push_back(piece); }
