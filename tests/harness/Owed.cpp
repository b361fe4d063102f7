#include "Owed.h"
#include <algorithm>
#include <fnmatch.h>
#include <map>
#include <string>

namespace {
const std::map<std::string, const char*> faults{
};

// A star stands for a whole shelf.
constexpr const char* talk[] = {
    "bexa/colour.*",
    "bexa/habit.carwash", "bexa/habit.facewash", "bexa/habit.fuel", "bexa/habit.goodnight", "bexa/habit.putaway", "bexa/habit.teeth",
    "bexa/job.site", "bexa/job.tuneup",
    "bexa/play.*",
    "mirel/art.hidden",
    "mirel/classic.cooking", "mirel/classic.puzzle",
    "mirel/habit.*_morning", "mirel/habit.bedtime", "mirel/habit.shower", "mirel/habit.wakeup", "mirel/habit.washface",
    "mirel/job.carpenter", "mirel/job.courier", "mirel/job.mechanic", "mirel/job.teacher",
    "mirel/song.bedtime", "mirel/song.cleaning", "mirel/song.cub", "mirel/song.fart", "mirel/song.friendship",
    "mirel/song.hero", "mirel/song.sleepy",
    "mirel/thinking.colours", "mirel/thinking.constellation", "mirel/thinking.magicwall", "mirel/thinking.maze",
    "mirel/thinking.shadow", "mirel/thinking.weather",
    "screens.*",
};

std::string nameOf(const testing::TestInfo* walk) { return std::string(walk->test_suite_name()) + "." + walk->name(); }
}

const char* owed(const testing::TestInfo* walk) {
    auto found = faults.find(nameOf(walk));
    return found == faults.end() ? nullptr : found->second;
}

bool mayTalkAtOnce(const testing::TestInfo* walk) {
    return std::ranges::any_of(talk, [name = nameOf(walk).substr(5)](auto pattern) { return !fnmatch(pattern, name.c_str(), 0); });
}
