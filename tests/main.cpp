// The main program of all tests. Besides GoogleTest's flags it knows --on-call, for run.mjs: then it reads test names from its
// input, and runs each as it comes.
#include <gtest/gtest.h>
#include <iostream>

int main(int count, char** words) {
    testing::InitGoogleTest(&count, words);
    if (count < 2 || std::string_view(words[1]) != "--on-call") return RUN_ALL_TESTS();
    for (std::string name; std::getline(std::cin, name);) {
        testing::GTEST_FLAG(filter) = name;
        bool hasFailed = RUN_ALL_TESTS(), wasSkipped = testing::UnitTest::GetInstance()->skipped_test_count();
        auto result = hasFailed ? "failed" : wasSkipped ? "skipped" : "passed";
        std::cout << "Done: " + name + " has " + result + '\n' << std::flush;   // in one go, as other threads may be logging
    }
}
