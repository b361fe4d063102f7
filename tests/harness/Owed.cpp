/*
 * Looks a walk up in a table by suite and test name, such as "Walk/bexa/job.bus".
 */
#include "Owed.h"
#include <map>
#include <string>

namespace {
const std::map<std::string, const char*> faults{
};

std::string nameOf(const testing::TestInfo* walk) { return std::string(walk->test_suite_name()) + "." + walk->name(); }
}

const char* owed(const testing::TestInfo* walk) {
    auto found = faults.find(nameOf(walk));
    return found == faults.end() ? nullptr : found->second;
}
