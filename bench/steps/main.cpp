#include "../AllWalks.h"
#include "../Resident.h"
#include "desktop/Memory.h"
#include "draw/Painter.h"
#include <GLES2/gl2.h>
#include <algorithm>
#include <chrono>
#include <thread>

// Plays every walk once, one after the other, and prints how long its steps take with their drawing, and the memory after it.
//
//     GLIBC_TUNABLES=glibc.malloc.hugetlb=1 build/steps [bexa/job [5]]     only the walks with this in their names; drawing only every fifth step
//
// As in a window, threads decode the pictures: while some arrive, a step lasts a sixtieth of a second. Other steps don't wait.

namespace {
using Clock = std::chrono::steady_clock;

class TimedChild : public Child {
public:
    explicit TimedChild(int every) : Child(Language::English), every(every) {}
    std::vector<double> milliseconds;

private:
    // What the walk itself does between two steps is measured too, so the times are rather too long.
    void stepped() override {
        Child::stepped();
        bool isDrawn = engine().steps() % every == 0;
        if (isDrawn) draw();
        bool isMoreToCome = Texture::readyAhead();
        if (isDrawn && last) milliseconds.push_back(std::chrono::duration<double, std::milli>(Clock::now() - *last).count());
        if (isMoreToCome && last) std::this_thread::sleep_until(*last + std::chrono::microseconds(16'667));
        last = Clock::now();
    }

    void draw() {
        painter.begin(*view);
        painter.clear(black);
        engine().draw(painter);
        painter.end();
        glFinish();
    }

    int every;
    Ref<Texture> view = Texture::canvas(W, H);
    Painter painter;
    std::optional<Clock::time_point> last;
};
}

int main(int count, char** words) {
    keepMemorySmall();   // as the activity does
    Texture::decodeBeside();
    std::string chosen = count > 1 ? words[1] : "";
    int every = count > 2 ? std::max(1, std::atoi(words[2])) : 1, failures = 0;
    for (auto& [name, play] : allWalks()) {
        if (name.find(chosen) == name.npos) continue;
        TimedChild child(every);
        try {
            play(child);
        } catch (const std::exception& trouble) {
            fmt::print(stderr, "{:<34} FAILED: {}\n", name, trouble.what());
            failures++;
            continue;
        }
        auto& all = child.milliseconds;
        if (all.empty()) continue;
        std::ranges::sort(all);
        fmt::print(stderr, "{:<34} {:6} steps   half under {:4.1f} ms   99 % under {:4.1f}   slowest {:5.1f}   {} MB\n",
                   name, all.size(), all[all.size() / 2], all[all.size() * 99 / 100], all.back(), megabytes());
    }
    return failures > 0;
}
