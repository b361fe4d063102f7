#include "Owed.h"
#include <map>
#include <string>

namespace {
const std::map<std::string, const char*> faults{
    {"Walk/bexa/colour.black", "an animal that is brought to its host flies home: only a part of his rug takes it"},
    {"Walk/mirel/song.bedtime", "half of the blanket doesn't answer a tap"},
    {"Walk/mirel/song.cleaning", "all that is seen of the dust is wiped away, and nobody comes out"},
};
}

const char* owed(const testing::TestInfo* walk) {
    auto found = faults.find(std::string(walk->test_suite_name()) + "." + walk->name());
    return found == faults.end() ? nullptr : found->second;
}
