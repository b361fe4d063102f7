#pragma once
#include <fstream>
#include <unistd.h>

// What this process has in memory now, with its libraries.
inline long megabytes() {
    long all = 0, resident = 0;
    std::ifstream("/proc/self/statm") >> all >> resident;
    return resident * getpagesize() >> 20;
}
