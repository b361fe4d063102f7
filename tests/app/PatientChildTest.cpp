#include "App.h"
#include "play/GameScene.h"
#include "driver/Driver.h"
#include "hub/LayerGame.h"
#include "hub/ThemeScene.h"
#include <gtest/gtest.h>
#include <random>

// One patient child opens the hub and every game and touches everything, for some minutes of its time in each
// language (PLAY_MINUTES; 2 by default). Nothing may crash, hang, or speak of a missing file (see Missing.h).
namespace {
class PatientChild : public testing::Test {
protected:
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
    template <class Place> void playIn(const std::function<Driver(Language)>& begin) {
        auto minutes = std::getenv("PLAY_MINUTES");
        for (auto language : {Language::English, Language::Korean})
            for (int steps = int((minutes ? std::atof(minutes) : 2) * 3600); steps > 0;) {
                Driver driver = begin(language);
                ASSERT_TRUE(driver.first<Place>());
                int from = engine().steps();
                while (steps - (engine().steps() - from) > 0 && driver.first<Place>() && !engine().hasQuit()) touchSomething(driver);
                steps -= engine().steps() - from;
            }
    }

    std::mt19937 whim{7};
};

struct PatientChildInAGame : PatientChild, testing::WithParamInterface<GameId> {};
struct PatientChildOnTheHub : PatientChild, testing::WithParamInterface<Theme> {};
}

TEST_P(PatientChildInAGame, FindsNothingWrong) {
    playIn<GameScene>([](Language language) { return play(GetParam(), language).wait(3.5f).tap(512, 300); });
}

TEST_P(PatientChildOnTheHub, FindsNothingWrong) {
    playIn<ThemeScene>([](Language language) {
        settleIn(GetParam(), language);
        return play(ThemeScene::createScene()).wait(1);
    });
}

TEST_P(PatientChildOnTheHub, FindsNothingWrongInTheMenu) {
    playIn<LayerGame>([](Language language) {
        settleIn(GetParam(), language);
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
