#include "Quads.h"
#include <algorithm>
#include <array>
#include <chrono>
#include <cstring>
#include <ctime>
#include <fmt/format.h>
#include <fstream>
#include <sys/resource.h>

// Times frames on our engine, on SDL's own renderer and in a bare OpenGL ES program, side by side:
//
//     bench [a skeleton, without .json]
//
// Each contender runs in a process of its own, and they take turns, so that other load on the machine slows all of them.

namespace {
struct Task { const char* name; Quads quads; };
const Task tasks[] = {
    {"10,000 small", {10000, 32, false}},
    {"10,000 small, turned", {10000, 32, true}},
    {"200 large", {200, 512, false}},
    {"200 large, turned", {200, 512, true}},
};
struct Entry { const char* name; std::function<void(int)> (*begin)(const Quads&); };
const Entry contenders[] = {{"ours", ours}, {"bare GL", bare}, {"SDL copies", sdlCopies}, {"SDL geometry", sdlGeometry}, {"SDL software", sdlSoftware}};
constexpr int rounds = 7, frames = 15;

struct Result { double wall = 0, processor = 0, megabytes = 0; };

double milliseconds(clockid_t clock) {
    timespec t;
    clock_gettime(clock, &t);
    return double(t.tv_sec) * 1e3 + double(t.tv_nsec) / 1e6;
}

double median(std::vector<double> all) {
    std::sort(all.begin(), all.end());
    return all.empty() ? 0 : all[all.size() / 2];
}

// In the child process. The first frames don't count: they compile shaders and fill caches.
void measure(const std::function<void(int)>& draw) {
    std::vector<double> wall, processor;
    for (int frame = -3; frame < frames; frame++) {
        double w = milliseconds(CLOCK_MONOTONIC), p = milliseconds(CLOCK_PROCESS_CPUTIME_ID);
        draw(frame + 3);
        if (frame < 0) continue;
        wall.push_back(milliseconds(CLOCK_MONOTONIC) - w);
        processor.push_back(milliseconds(CLOCK_PROCESS_CPUTIME_ID) - p);
    }
    rusage usage;
    getrusage(RUSAGE_SELF, &usage);
    fmt::print("result {} {} {}\n", median(wall), median(processor), double(usage.ru_maxrss) / 1024);
}

Result inChild(const std::string& arguments) {
    Result result;
    auto child = popen(fmt::format("/proc/{}/exe {}", getpid(), arguments).c_str(), "r");
    char line[256];
    while (fgets(line, sizeof line, child)) sscanf(line, "result %lf %lf %lf", &result.wall, &result.processor, &result.megabytes);
    pclose(child);
    return result;
}

Result middle(const std::vector<Result>& all) {
    auto of = [&](double Result::*field) {
        std::vector<double> values;
        for (auto& r : all) values.push_back(r.*field);
        return median(values);
    };
    return {of(&Result::wall), of(&Result::processor), of(&Result::megabytes)};
}
}

int main(int count, char** arguments) {
    if (count == 4 && !strcmp(arguments[1], "-child")) {
        measure(contenders[atoi(arguments[3])].begin(tasks[atoi(arguments[2])].quads));
        return 0;
    }
    if (count == 3 && !strcmp(arguments[1], "-friends")) {
        measure(friends(arguments[2], 100));
        return 0;
    }
    fmt::print("Medians of {} rounds of {} frames: time for a frame, processor time, memory\n\n{:22}", rounds, frames, "");
    for (auto& c : contenders) fmt::print("{:>26}", c.name);
    fmt::print("\n");
    for (size_t task = 0; task < std::size(tasks); task++) {
        std::array<std::vector<Result>, std::size(contenders)> results;
        for (int round = 0; round < rounds; round++) {
            for (size_t c = 0; c < results.size(); c++) results[c].push_back(inChild(fmt::format("-child {} {}", task, c)));
        }
        fmt::print("{:22}", tasks[task].name);
        for (auto& all : results) {
            auto r = middle(all);
            fmt::print("{:>10.1f} ms{:>5.0f}{:>5.0f} MB", r.wall, r.processor, r.megabytes);
        }
        fmt::print("\n");
    }
    if (count > 1) {
        std::vector<Result> all;
        for (int round = 0; round < rounds; round++) all.push_back(inChild(fmt::format("-friends {}", arguments[1])));
        auto r = middle(all);
        fmt::print("{:22}{:>10.1f} ms{:>5.0f}{:>5.0f} MB\n", "100 friends moving", r.wall, r.processor, r.megabytes);
    }
}
