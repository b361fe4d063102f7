#include "Whim.h"
#include "play/GameScene.h"
#include "driver/Driver.h"
#include "hub/LayerGame.h"
#include "hub/ThemeScene.h"
#include <gtest/gtest.h>

// A monkey test: a patient child touches things at random on the hub and in every game, for some minutes of the app's time in
// each language (PLAY_MINUTES; by default 2, and half of one in a game, whose walk does the same). Nothing may crash, hang, or
// miss a file (see Missing.h).
namespace {
class PatientChild : public testing::Test {
protected:
    // Begins again whenever it has left the place.
    template <class Place> void playIn(const std::function<Driver(Language)>& begin) {
        auto minutes = std::getenv("PLAY_MINUTES");
        for (auto language : {Language::English, Language::Korean})
            for (int steps = int((minutes ? std::atof(minutes) : std::is_same_v<Place, PlayLayer> ? 0.5 : 2) * 3600); steps > 0;) {
                Driver driver = begin(language);
                ASSERT_TRUE(driver.first<Place>());
                int from = engine().steps();
                while (steps - (engine().steps() - from) > 0 && driver.first<Place>() && !engine().hasQuit()) whim.touchSomething(driver);
                steps -= engine().steps() - from;
            }
    }

    Whim whim{7};
};

struct PatientChildInAGame : PatientChild, testing::WithParamInterface<GameId> {};
struct PatientChildOnTheHub : PatientChild, testing::WithParamInterface<Theme> {};
}

TEST_P(PatientChildInAGame, FindsNothingWrong) {
    playIn<PlayLayer>([](Language language) { return play(GetParam(), language).wait(3.5f).tap(512, 300); });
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
