#include "device/Pace.h"
#include <gtest/gtest.h>

// How large the view is that a processor paints.

namespace {
constexpr Size screen{1920, 1080}, points{1024, 614};
const int garden = 1, game = 2;

struct Machine {
    float seconds;   // that it takes for all of the screen
    Pace pace{};

    // The view after ten seconds of a scene. Meanwhile others may slow down most of the pictures.
    Size after(const int* scene, float slowedDown = 1) {
        auto view = pace.viewOn(screen, points);
        for (int i = 0; i < 600; i++, view = pace.viewOn(screen, points)) {
            float part = view.width * view.height / (screen.width * screen.height);
            pace.painted(view, seconds * part * (i % 10 ? slowedDown : 1), scene);
        }
        return view;
    }
};
}

TEST(Pace, PaintsAsManyPixelsAsThereIsTimeFor) {
    EXPECT_EQ(Machine{0.004f}.after(&garden), screen);
    EXPECT_EQ(Machine{0.010f}.after(&garden), Size(1536, 921));
    EXPECT_EQ(Machine{0.100f}.after(&garden), points);
    EXPECT_EQ(Machine{0.004f}.after(&garden, 9), screen) << "others were busy for a moment";
    EXPECT_EQ(Pace().viewOn({7680, 4320}, points), Size(7680, 4320)) << "a graphics card tells no times";
}

TEST(Pace, GivesPixelsBackOnlyWithTheNextScene) {
    Machine machine{0.018f};
    EXPECT_EQ(machine.after(&garden), points);
    machine.seconds = 0.004f;
    EXPECT_EQ(machine.after(&garden), points);
    EXPECT_EQ(machine.after(nullptr), points) << "while the scenes change";
    EXPECT_EQ(machine.after(&game), screen);
}
