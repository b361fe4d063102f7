#include "App.h"
#include "GameScene.h"
#include "driver/Driver.h"
#include "hub/LayerGame.h"
#include "hub/ThemeScene.h"
#include <gtest/gtest.h>
#include <random>

// One patient child opens the hub and every game and touches everything, for some minutes of its time (PLAY_MINUTES;
// 2 by default). Nothing may crash, hang, or speak of a missing file.
namespace {
class PatientChild : public testing::Test {
protected:
    std::set<std::string> missing;
    LogListener listener{[this](std::string_view line) {
        bool isMissing = line.starts_with("No ") || line.find("FILE ERROR") != line.npos || line.find("has no animation") != line.npos;
        if (isMissing && line.find("sound device") == line.npos) missing.insert(std::string(line));
    }};

    int upTo(int most) { return std::uniform_int_distribution(0, most)(whim); }
    Point somewhere() { return {upTo(1023), upTo(613)}; }

    void touchSomething(Driver& driver) {
        if (engine().isPaused()) App::toForeground();   // back from a page outside
        switch (upTo(5)) {
            case 0: case 1: case 2: driver.tap(somewhere()); break;
            case 3: driver.drag(somewhere(), somewhere(), 0.2f + upTo(10) * 0.1f); break;
            case 4: {                              // with both hands
                auto left = somewhere(), right = somewhere();
                driver.down(left).down(right, 1).wait(0.2f).move(somewhere()).move(somewhere(), 1).wait(0.2f).up(left).up(right, 1);
                break;
            }
            default: driver.wait(upTo(20) * 0.1f);
        }
        if (upTo(300) == 0) driver.back();
    }

    // Begins again whenever it has left the place.
    template <class Place> void playIn(const std::function<Driver()>& begin) {
        auto minutes = std::getenv("PLAY_MINUTES");
        int steps = int((minutes ? std::atof(minutes) : 2) * 3600);
        while (steps > 0) {
            auto driver = begin();
            ASSERT_TRUE(driver.first<Place>());
            int from = engine().steps();
            while (steps - (engine().steps() - from) > 0 && driver.first<Place>() && !engine().hasQuit()) touchSomething(driver);
            steps -= engine().steps() - from;
        }
        EXPECT_EQ(missing, std::set<std::string>());
    }

    std::mt19937 whim{7};
};

struct PatientChildInAGame : PatientChild, testing::WithParamInterface<GameId> {};
struct PatientChildOnTheHub : PatientChild, testing::WithParamInterface<Theme> {};
}

TEST_P(PatientChildInAGame, FindsNothingWrong) {
    playIn<GameScene>([] { return play(GetParam()).wait(3.5f).tap(512, 300); });
}

TEST_P(PatientChildOnTheHub, FindsNothingWrong) {
    playIn<ThemeScene>([] {
        settleIn(GetParam());
        return play(ThemeScene::createScene()).wait(1);
    });
}

TEST_P(PatientChildOnTheHub, FindsNothingWrongInTheMenu) {
    playIn<LayerGame>([] {
        settleIn(GetParam());
        auto driver = play(ThemeScene::createScene());
        driver.first<ThemeScene>()->menuGameCallback();
        return driver;
    });
}

namespace {
std::vector<GameId> all() {
    std::vector<GameId> ids;
    for (auto& game : games()) ids.push_back(game.id);
    return ids;
}
}

INSTANTIATE_TEST_SUITE_P(Plays, PatientChildOnTheHub, testing::Values(Theme::Mirel, Theme::Bexa), [](auto& info) { return themeWord(info.param); });
INSTANTIATE_TEST_SUITE_P(Plays, PatientChildInAGame, testing::ValuesIn(all()), [](auto& info) {
    return fmt::format("{}_{}_{}", themeWord(info.param.theme), info.param.category, info.param.index);
});
