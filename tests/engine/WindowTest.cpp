#include "device/Window.h"
#include "scene/Engine.h"
#include <SDL.h>
#include <filesystem>
#include <gtest/gtest.h>

// A window stays open as long as its process, so this test runs in a process of its own, with SDL's offscreen driver.
TEST(Window, FillsTheScreenAsLongAsTheViewStretches) {
    if (!SDL_getenv("SDL_VIDEODRIVER")) {
        auto program = std::filesystem::read_symlink("/proc/self/exe").string();
        EXPECT_EQ(std::system(fmt::format("SDL_VIDEODRIVER=offscreen '{}' --gtest_brief=1 --gtest_filter=Window.Fills*", program).c_str()), 0);
        return;
    }
    auto fills = [](Engine::Fit fit) {
        engine().fit = fit;
        window::run([passes = 0]() mutable { return passes++ == 3; });
        SDL_Rect screen{}, window{};
        SDL_GetDisplayBounds(0, &screen);
        SDL_GetWindowSize(SDL_GL_GetCurrentWindow(), &window.w, &window.h);
        return SDL_RectEquals(&window, &screen);
    };
    ASSERT_TRUE(window::open({}));
    for (auto fit : {Engine::Fit::Stretch, Engine::Fit::Letterbox, Engine::Fit::Stretch}) EXPECT_EQ(fills(fit), fit == Engine::Fit::Stretch);
}
