#include "device/Window.h"
#include "draw/Clip.h"
#include "scene/Engine.h"
#include <GLES2/gl2.h>
#include <SDL.h>
#include <filesystem>
#include <gtest/gtest.h>

namespace {
// A window stays open as long as its process, so each test runs in a process of its own, with SDL's offscreen driver.
bool isAlone() {
    if (getenv("ALONE")) return true;
    auto program = std::filesystem::read_symlink("/proc/self/exe").string();
    auto test = testing::UnitTest::GetInstance()->current_test_info()->name();
    constexpr auto command = "ALONE=1 SDL_VIDEODRIVER=offscreen timeout --foreground 300 '{}' --gtest_brief=1 --gtest_filter=*.{}";
    EXPECT_EQ(std::system(fmt::format(command, program, test).c_str()), 0);
    return false;
}
}

TEST(Window, FillsTheScreenAsLongAsTheViewStretches) {
    if (!isAlone()) return;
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

// The view stands between two bars. Only one that is clipped by a stencil comes there by way of a canvas.
TEST(Window, ShowsTheSameWithAStencilAndWithout) {
    if (!isAlone()) return;
    engine().view = {100, 50};
    engine().fit = Engine::Fit::Letterbox;
    ASSERT_TRUE(window::open({.width = 300, .height = 300}));
    auto scene = Scene::create();
    engine().play(scene);
    auto corner = scene->add(Clip::create(ColorLayer::create(white, {50, 20})));   // the lower left one
    corner->add(ColorLayer::create({255, 0, 0}, {300, 300}), {-100, -100});
    int width, height;
    SDL_GetWindowSize(SDL_GL_GetCurrentWindow(), &width, &height);
    auto shown = [&] {
        window::run([passes = 0]() mutable { return passes++ == 3; });
        std::vector<uint32_t> pixels(size_t(width) * height);
        glBindFramebuffer(GL_FRAMEBUFFER, 0);
        glReadPixels(0, 0, width, height, GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());
        return pixels;
    };
    auto before = shown();
    std::string column;                            // from the bottom, eight places in the left half
    for (int i = 0; i < 8; i++) column += before[size_t(width) * (height * (2 * i + 1) / 16) + width / 4] == 0xff0000ff ? 'r' : '.';
    EXPECT_EQ(column, "..rr....");
    auto hole = scene->add(Clip::create(ColorLayer::create(white, {10, 10})));
    hole->inverted = true;
    hole->add(ColorLayer::create(white, {10, 10}));   // all of it is clipped away
    EXPECT_EQ(shown(), before);
}

// What comes from the keyboard, and what an input method makes of it.
struct WindowTyping : testing::Test {
    void SetUp() override {
        SDL_version version;
        SDL_GetVersion(&version);
        if (version.patch >= 50) GTEST_SKIP() << "SDL 3, in the guise of SDL 2, crashes when a program sends itself text";
    }
    static void key(uint32_t type) {
        SDL_Event event{.key = {.type = type}};
        event.key.keysym.sym = SDLK_RETURN;
        SDL_PushEvent(&event);
    }
    static void text(const char* text) {
        SDL_Event event{.text = {.type = SDL_TEXTINPUT}};
        SDL_strlcpy(event.text.text, text, sizeof event.text.text);
        SDL_PushEvent(&event);
    }
    static void composing(const char* text) {
        SDL_Event event{.edit = {.type = SDL_TEXTEDITING}};
        SDL_strlcpy(event.edit.text, text, sizeof event.edit.text);
        SDL_PushEvent(&event);
    }
    static void handle() { window::run([passes = 0]() mutable { return passes++ == 1; }); }
};

// An input method may keep the last syllable of one name until somebody types the next.
TEST_F(WindowTyping, BringsNothingThatIsLeftFromBefore) {
    if (!isAlone()) return;
    ASSERT_TRUE(window::open({}));
    std::string typed;
    text("연");
    window::startTyping({.typed = [&](auto& text) { typed += text; }});
    text("하");
    handle();
    EXPECT_EQ(typed, "하");
}

// SDL tells of each touch a second time, as the mouse's.
TEST(Window, HearsAFingerOnce) {
    if (!isAlone()) return;
    ASSERT_TRUE(window::open({}));
    auto scene = Scene::create();
    engine().play(scene);
    std::string heard;
    scene->onTouch([&](auto&) { return heard += "down ", true; }, [&](auto&) { heard += "moved "; }, [&](auto&) { heard += "up "; });
    struct { uint32_t finger, mouse; float x; } strokes[] = {
        {SDL_FINGERDOWN, SDL_MOUSEBUTTONDOWN, 0.4f}, {SDL_FINGERMOTION, SDL_MOUSEMOTION, 0.6f}, {SDL_FINGERUP, SDL_MOUSEBUTTONUP, 0.6f}};
    for (auto [finger, mouse, x] : strokes) {
        SDL_Event touch{.tfinger = {.type = finger, .fingerId = 5, .x = x, .y = 0.5f}}, echo{};
        if (mouse == SDL_MOUSEMOTION) echo.motion = {.type = mouse, .which = SDL_TOUCH_MOUSEID, .x = 300, .y = 300};
        else echo.button = {.type = mouse, .which = SDL_TOUCH_MOUSEID, .button = SDL_BUTTON_LEFT, .x = 200, .y = 300};
        SDL_PushEvent(&touch);
        SDL_PushEvent(&echo);
        window::run([passes = 0]() mutable { return passes++ == 2; });
    }
    EXPECT_EQ(heard, "down moved up ");
}

// Between two of these pictures come four steps, and a finger that draws a stair: to the right, up, to the right, up.
TEST(Window, TellsEachStepOfAFingersWayHoweverSlowThePicturesAre) {
    if (!isAlone()) return;
    ASSERT_TRUE(window::open({}));
    struct Slow : Node { void draw(Painter&, const Affine&, Color) override { usleep(70'000); } };
    auto scene = Scene::create();
    scene->add(make<Slow>());
    engine().view = {10, 10};
    engine().play(scene);
    std::vector<Point> way;
    bool isOver = false;
    scene->onTouch([](auto&) { return true; }, [&](auto& touch) { way.push_back(touch.at); }, [&](auto&) { isOver = true; });
    auto push = [](uint32_t type, int right, int up) {
        SDL_Event touch{.tfinger = {.type = type, .fingerId = 5, .x = right / 10.0f, .y = 1 - up / 10.0f}};
        SDL_PushEvent(&touch);
    };
    push(SDL_FINGERDOWN, 0, 0);
    window::run([&, at = 0]() mutable {
        for (int i = 0; i < 2 && at < 10; i++, at++) {
            push(SDL_FINGERMOTION, at + 1, at);
            push(SDL_FINGERMOTION, at + 1, at + 1);
        }
        if (at == 10) push(SDL_FINGERUP, 10, 10);
        return isOver;
    });
    EXPECT_GT(way.size(), 15);
    EXPECT_EQ(way.back(), Point(10, 10));
    for (auto [x, y] : way) EXPECT_TRUE(std::abs(x - std::round(x)) < 0.01f || std::abs(y - std::round(y)) < 0.01f) << x << ' ' << y;
}

TEST_F(WindowTyping, EndsWithEnterUnlessThatOnlyAcceptsAWord) {
    if (!isAlone()) return;
    ASSERT_TRUE(window::open({}));
    int ends = 0;
    window::startTyping({.done = [&] { ends++; }});
    const struct { const char *composed, *accepted; bool isEnd; } cases[] = {
        {"やま", "やま", false}, {"", "", true}, {"우", "우", true}, {"한", "漢", false}, {"", "", true},
    };
    for (auto& [composed, accepted, isEnd] : cases) {
        ends = 0;
        composing(composed);
        key(SDL_KEYDOWN);
        if (*accepted) text(accepted);
        key(SDL_KEYUP);
        handle();
        EXPECT_EQ(ends, isEnd) << composed;
    }
}
