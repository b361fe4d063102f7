#include "device/Window.h"
#include "base/Log.h"
#include "draw/Canvas.h"
#include "scene/Engine.h"
#include <EGL/egl.h>
#include <EGL/eglext.h>
#include <SDL.h>
#include <chrono>
#include <optional>
#include <thread>

std::function<void()> window::onBackground, window::onForeground;

namespace {
SDL_Window* frame = nullptr;
bool hasContext = false;
std::optional<window::Typing> typing;

// What the view fills of the window, in pixels.
Rect shownIn(Size pixels) {
    auto view = engine().view;
    if (engine().fit == Engine::Fit::Stretch) return {{}, pixels};
    float scale = std::min(pixels.width / view.width, pixels.height / view.height);
    Size shown(std::round(view.width * scale), std::round(view.height * scale));
    return {std::floor((pixels.width - shown.width) / 2), std::floor((pixels.height - shown.height) / 2), shown.width, shown.height};
}

// A place in the window, from 0 to 1 and from the top left, as a point of the view.
Point toView(float x, float y) {
    int width, height;
    SDL_GetWindowSize(frame, &width, &height);
    auto shown = shownIn({width, height});
    auto view = engine().view;
    return {(x * width - shown.x) / shown.width * view.width, ((1 - y) * height - shown.y) / shown.height * view.height};
}

Point mouse(int x, int y) {
    int width, height;
    SDL_GetWindowSize(frame, &width, &height);
    return toView((x + 0.5f) / width, (y + 0.5f) / height);
}

Key keyOf(SDL_Keycode code) {
    switch (code) {
    case SDLK_ESCAPE: case SDLK_AC_BACK: return Key::Back;
    case SDLK_RETURN: case SDLK_KP_ENTER: return Key::Enter;
    case SDLK_LEFT: return Key::Left;
    case SDLK_RIGHT: return Key::Right;
    case SDLK_UP: return Key::Up;
    case SDLK_DOWN: return Key::Down;
    case SDLK_SPACE: return Key::Space;
    default: return Key::Other;
    }
}

constexpr long mouseFinger = -1;   // no touch screen counts so

void handle(const SDL_Event& e) {
    auto& stage = engine();
    bool isTouch = e.type == SDL_MOUSEBUTTONDOWN || e.type == SDL_MOUSEBUTTONUP ? e.button.which == SDL_TOUCH_MOUSEID
                                                                              : e.motion.which == SDL_TOUCH_MOUSEID;
    switch (e.type) {
    case SDL_QUIT: return stage.quit();
    case SDL_MOUSEBUTTONDOWN:
        if (!isTouch && e.button.button == SDL_BUTTON_LEFT) stage.touchBegan(mouseFinger, mouse(e.button.x, e.button.y));
        return;
    case SDL_MOUSEMOTION:
        if (!isTouch && e.motion.state & SDL_BUTTON_LMASK) stage.touchMoved(mouseFinger, mouse(e.motion.x, e.motion.y));
        return;
    case SDL_MOUSEBUTTONUP:
        if (!isTouch && e.button.button == SDL_BUTTON_LEFT) stage.touchEnded(mouseFinger, mouse(e.button.x, e.button.y));
        return;
    case SDL_FINGERDOWN: return stage.touchBegan(long(e.tfinger.fingerId), toView(e.tfinger.x, e.tfinger.y));
    case SDL_FINGERMOTION: return stage.touchMoved(long(e.tfinger.fingerId), toView(e.tfinger.x, e.tfinger.y));
    case SDL_FINGERUP: return stage.touchEnded(long(e.tfinger.fingerId), toView(e.tfinger.x, e.tfinger.y));
    case SDL_KEYDOWN:
        if (typing && e.key.keysym.sym == SDLK_BACKSPACE && typing->erase) typing->erase();
        return;
    case SDL_KEYUP:
        if (typing && keyOf(e.key.keysym.sym) == Key::Enter && typing->done) return typing->done();
        if (!typing || keyOf(e.key.keysym.sym) == Key::Back) stage.keyReleased(keyOf(e.key.keysym.sym));
        return;
    case SDL_TEXTINPUT:
        if (typing && typing->typed) typing->typed(e.text.text);
        return;
    case SDL_TEXTEDITING:
        if (typing && typing->composing) typing->composing(e.edit.text);
        return;
    case SDL_APP_WILLENTERBACKGROUND:
        if (window::onBackground) window::onBackground();
        return;
    case SDL_APP_DIDENTERFOREGROUND:
        if (window::onForeground) window::onForeground();
        return;
    }
}

void show(Painter& painter) {
    int width, height;
    SDL_GL_GetDrawableSize(frame, &width, &height);
    painter.begin(engine().view, width, height, shownIn({width, height}));
    painter.clear(black);
    engine().draw(painter);
    painter.end();
    SDL_GL_SwapWindow(frame);
}
}

bool window::open(const Options& options) {
    if (SDL_InitSubSystem(SDL_INIT_VIDEO)) return false;
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    SDL_GL_SetAttribute(SDL_GL_STENCIL_SIZE, 8);
    SDL_SetHint(SDL_HINT_IME_SHOW_UI, "1");
    frame = SDL_CreateWindow(options.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, options.width, options.height,
                             SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI | (options.fullScreen ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0));
    hasContext = frame && SDL_GL_CreateContext(frame);
    if (!hasContext) {
        log("No window: {}", SDL_GetError());
        return false;
    }
    SDL_GL_SetSwapInterval(1);
    SDL_StopTextInput();
    return true;
}

bool window::isOpen() { return frame; }

void window::run() {
    using Clock = std::chrono::steady_clock;
    const std::chrono::duration<double> step(1.0 / 60);
    constexpr int mostSteps = 4;   // for one picture: what took longer was a pause or a load, and is forgotten
    Painter painter;
    auto next = Clock::now();
    while (!engine().hasQuit()) {
        for (SDL_Event e; SDL_PollEvent(&e);) handle(e);
        int steps = 0;
        for (; next <= Clock::now() && steps < mostSteps; steps++) {
            engine().step();
            next += std::chrono::duration_cast<Clock::duration>(step);
        }
        if (steps == mostSteps) next = Clock::now();
        if (steps) show(painter);
        std::this_thread::sleep_until(next);
    }
}

void window::startTyping(Typing hooks) {
    typing = std::move(hooks);
    if (frame) SDL_StartTextInput();
}

void window::stopTyping() {
    typing.reset();
    if (frame) SDL_StopTextInput();
}

bool window::openHidden() {
    if (hasContext) return true;
    auto display = eglGetPlatformDisplay(EGL_PLATFORM_SURFACELESS_MESA, EGL_DEFAULT_DISPLAY, nullptr);
    if (!display || !eglInitialize(display, nullptr, nullptr)) return false;
    eglBindAPI(EGL_OPENGL_ES_API);
    const EGLint wanted[] = {EGL_RENDERABLE_TYPE, EGL_OPENGL_ES2_BIT, EGL_SURFACE_TYPE, EGL_PBUFFER_BIT, EGL_NONE};
    const EGLint version[] = {EGL_CONTEXT_CLIENT_VERSION, 2, EGL_NONE};
    EGLConfig config;
    EGLint found = 0;
    eglChooseConfig(display, wanted, &config, 1, &found);
    auto context = found ? eglCreateContext(display, config, EGL_NO_CONTEXT, version) : EGL_NO_CONTEXT;
    hasContext = context && eglMakeCurrent(display, EGL_NO_SURFACE, EGL_NO_SURFACE, context);
    if (!hasContext) log("No OpenGL: {:#x}", eglGetError());
    return hasContext;
}

void window::needContext() {
    if (!hasContext && !openHidden()) throw std::runtime_error("Pictures can't be drawn: there is no OpenGL ES 2");
}

Image window::picture() {
    auto view = engine().view;
    auto canvas = Texture::canvas(int(view.width), int(view.height));
    Painter painter;
    painter.begin(*canvas);
    painter.clear(black);
    engine().draw(painter);
    painter.end();
    return canvas->read();
}
