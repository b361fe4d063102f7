#include "Owed.h"
#include <map>
#include <string>

namespace {
const std::map<std::string, const char*> faults{
};
}

const char* owed(const testing::TestInfo* walk) {
    auto found = faults.find(std::string(walk->test_suite_name()) + "." + walk->name());
    return found == faults.end() ? nullptr : found->second;
}
