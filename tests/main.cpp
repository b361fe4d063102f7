// The main program of all tests. Besides GoogleTest's flags it knows --on-call, for run.mjs: then it reads the name of one test
// after the other, and plays each when it comes.
#include <gtest/gtest.h>
#include <iostream>

int main(int count, char** words) {
    testing::InitGoogleTest(&count, words);
    if (count < 2 || std::string_view(words[1]) != "--on-call") return RUN_ALL_TESTS();
    for (std::string name; std::getline(std::cin, name);) {
        testing::GTEST_FLAG(filter) = name;
        bool hasFailed = RUN_ALL_TESTS(), wasSkipped = testing::UnitTest::GetInstance()->skipped_test_count();
        auto result = hasFailed ? "failed" : wasSkipped ? "skipped" : "passed";
        std::cout << "Done: " + name + " has " + result + '\n' << std::flush;   // in one go, as the app's log may speak at the same time
    }
}
