/*
 * Feeds invented drawing times to Pace and checks which view size it settles on. Machine plays the
 * graphics processor: it asks for the view, works out how long that many pixels take, reports the
 * time and counts how often the answer changes. The state of Pace carries over from one call of
 * `after` to the next.
 */
#include "device/Pace.h"
#include <gtest/gtest.h>

// The resolution at which a processor draws the view.

namespace {
constexpr Size fullHd{1920, 1080}, larger{2560, 1440}, points{1024, 614};

struct Machine {
    float seconds;          // for a picture in full resolution, when nothing else runs
    Size screen = fullHd;
    Pace pace{};
    int changes = 0;        // of the view's size

    // Other programs may slow down nine pictures of ten, and drawing times vary.
    Size after(int pictures, float slowedDown = 1) {
        for (int i = 0; i < pictures; i++) {
            auto view = pace.viewOn(screen, points);
            float part = view.width * view.height / (screen.width * screen.height);
            constexpr float shapes = 0.0024f;
            // The time has a fixed part and one that grows with the pixels. Nine of ten pictures
            // are slowed down, and every other hundred takes a tenth longer, which must not make
            // the size jump to and fro.
            pace.painted(view, (shapes + seconds * part) * (i % 10 ? slowedDown : 1) * (1 + 0.1f * float(i / 100 % 2)));
            changes += pace.viewOn(screen, points) != view;
        }
        return pace.viewOn(screen, points);
    }
};
}

TEST(Pace, PaintsAsManyPixelsAsThereIsTimeFor) {
    // Sizes in between are multiples of the points: 1.25 times gives 1280 x 768, 1.5 times 1536 x
    // 921. At 0.008 s full HD would take 0.0104 s, but 1536 x 921 has 68 % of the pixels and takes
    // 0.0079 s.
    struct { float seconds; Size screen, view; } cases[] = {
        {0.004f, fullHd, fullHd}, {0.007f, fullHd, fullHd}, {0.008f, fullHd, {1536, 921}}, {0.012f, fullHd, {1280, 768}}, {0.100f, fullHd, points},
        {0.012f, larger, {1536, 921}},
    };
    for (auto [seconds, screen, view] : cases) {
        Machine machine{seconds, screen};
        EXPECT_EQ(machine.after(60), view) << seconds;
        machine.after(36'000);
        EXPECT_LE(machine.changes, 1) << seconds << ": it flickers";
    }
    EXPECT_EQ(Pace().viewOn({7680, 4320}, points), Size(7680, 4320)) << "a graphics card tells no times";
}

TEST(Pace, ABusyMomentLeavesNothingBlurred) {
    Machine machine{0.004f};
    // Each tenth picture isn't slowed down and takes 0.0064 s, which shows that the processor
    // itself is fast enough.
    EXPECT_EQ(machine.after(600, 9), fullHd) << "some pictures were quick all the same";
    machine.seconds = 0.018f;
    EXPECT_EQ(machine.after(600), points) << "none was";
    machine.seconds = 0.004f;
    EXPECT_EQ(machine.after(60), points) << "at once it would flicker";
    EXPECT_EQ(machine.after(3600), fullHd);
}
