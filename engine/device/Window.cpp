#include "device/Window.h"
#include "base/Log.h"
#include "base/Tell.h"
#include "base/Text.h"
#include "device/Pace.h"
#include "draw/Batch.h"
#include "scene/Engine.h"
#include <EGL/egl.h>
#include <EGL/eglext.h>
#include <GLES2/gl2.h>
#include <SDL.h>
#include <SDL_syswm.h>
#ifdef SDL_VIDEO_DRIVER_X11
#include <X11/keysym.h>
#endif
#include <algorithm>
#include <chrono>
#include <map>
#include <optional>
#include <poll.h>
#include <sched.h>
#include <stdexcept>
#include <thread>
#include <unistd.h>

std::function<void()> window::onBackground, window::onForeground;

namespace {
using Clock = std::chrono::steady_clock;
SDL_Window* frame = nullptr;
window::Options wanted;
bool isFilling = false;           // the screen
bool hasContext = false;
std::optional<window::Typing> typing;
std::optional<size_t> onScreen;   // the fingerprint of what the window shows
int touched = 0, shownAt = 0;     // in which step

// In the window's own units, which needn't be pixels.
Size windowSize(void (*measure)(SDL_Window*, int*, int*) = SDL_GetWindowSize) {
    int width, height;
    measure(frame, &width, &height);
    return {width, height};
}
Size windowPixels() { return windowSize(SDL_GL_GetDrawableSize); }

// Only a screen that can show sharp pictures gets them. Where the processor draws, they cost it twice the time: so it needs many cores, and
// a screen that isn't so large that most of the time goes into copying the view there.
void chooseSharpness() {
    cpu_set_t cores;
    bool hasTime = !Painter::Batch::isByProcessor() ||
                   (sched_getaffinity(0, sizeof cores, &cores) == 0 && CPU_COUNT(&cores) >= 8 && Pace::secondsOn(windowPixels()) > 0.003f);
    Texture::sharpness = hasTime && windowPixels().width > wanted.width ? 2 : 1;
}

// The part of the window that the view fills, in pixels.
Rect shownIn(Size pixels) {
    auto view = engine().view;
    if (engine().fit == Engine::Fit::Stretch) return {{}, pixels};
    float scale = std::min(pixels.width / view.width, pixels.height / view.height);
    Size shown(std::round(view.width * scale), std::round(view.height * scale));
    return {std::floor((pixels.width - shown.width) / 2), std::floor((pixels.height - shown.height) / 2), shown.width, shown.height};
}

// A place in the window, from 0 to 1 and from the top left, as a point of the view.
Point toView(float x, float y) {
    auto pixels = windowPixels(), view = engine().view;
    auto shown = shownIn(pixels);
    return {(x * pixels.width - shown.x) / shown.width * view.width, ((1 - y) * pixels.height - shown.y) / shown.height * view.height};
}

Point mouse(int x, int y) {
    auto size = windowSize();
    return toView((x + 0.5f) / size.width, (y + 0.5f) / size.height);
}

constexpr long mouseFinger = -1;   // no touch screen uses this number
std::map<long, Point> fingersDown; // and where each is

// What they have done since the last picture, in order.
struct Deed { long finger; Point from, to; bool isEnd; };
std::vector<Deed> deeds;

// When pictures are slow, several steps come between two of them, and each hears its share of a finger's way, along the places where it was.
// So a letter keeps its corners, and rubbing, which counts moves, takes no longer than elsewhere.
void tellDeeds(int step = 1, int steps = 1) {
    float until = float(deeds.size() * step) / steps;
    for (size_t i = deeds.size() * (step - 1) / steps; i < until; i++) {
        auto& [finger, from, to, isEnd] = deeds[i];
        float left = std::max(0.0f, i + 1 - until);   // of this one, for the next step
        if (!isEnd) engine().touchMoved(finger, to - (to - from) * left);
        else if (left == 0) engine().touchEnded(finger, to);
    }
    if (step == steps) deeds.clear();
}

// A child touches what it sees, so a touch begins before any step moves that on.
void touch(uint32_t event, long finger, Point at) {
    touched = engine().steps();
    SDL_ShowCursor(finger == mouseFinger);
    if (event == SDL_FINGERDOWN || event == SDL_MOUSEBUTTONDOWN) {
        tellDeeds();
        fingersDown[finger] = at;
        engine().touchBegan(finger, at);
    } else if (auto down = fingersDown.find(finger); down != fingersDown.end()) {
        bool isEnd = event == SDL_FINGERUP || event == SDL_MOUSEBUTTONUP;
        deeds.push_back({finger, std::exchange(down->second, at), at, isEnd});
        if (isEnd) fingersDown.erase(down);
    }
}

// Another app, or a call, comes in front.
void toBackground() {
    tellDeeds();
    for (auto& [finger, _] : std::exchange(fingersDown, {})) engine().touchCancelled(finger);
    if (window::onBackground) window::onBackground();
}

void toForeground() {
    onScreen.reset();
    if (window::onForeground) window::onForeground();
}

Key keyOf(SDL_Keycode code) {
    switch (code) {
    case SDLK_ESCAPE: case SDLK_AC_BACK: return Key::Back;
    case SDLK_MENU: case SDLK_APPLICATION: return Key::Menu;
    case SDLK_RETURN: case SDLK_KP_ENTER: return Key::Enter;
    default: return Key::Other;
    }
}

// Enter ends a name, together with its last Korean syllable. But where an input method composes whole words (やま), or offers Chinese
// characters for a syllable, it accepts one of them, and the name goes on.
std::string composed, accepted;   // what is being composed; what Enter has found there, or brought
bool isEnterDown = false;

bool isKorean(const std::string& text) {
    return std::ranges::all_of(letters(text), [](char32_t c) { return (c >= U'가' && c <= U'힣') || (c >= U'ㄱ' && c <= U'ㆎ'); });
}

void press(uint32_t event, SDL_Keycode code) {
    auto key = keyOf(code);
    if (key == Key::Enter) {
        if (event == SDL_KEYDOWN && !isEnterDown) accepted = composed;
        isEnterDown = event == SDL_KEYDOWN;
    }
    if (event == SDL_KEYDOWN) {
        if (typing && code == SDLK_BACKSPACE) tell(typing->erase);
    } else if (code == SDLK_F12) {
        log("{}", engine().outline());
    } else if (!typing || key == Key::Back) {
        engine().keyReleased(key);
    } else if (key == Key::Enter && isKorean(accepted)) {
        tell(typing->done);
    }
}

// Some input methods keep even the keys that they don't use. So Enter and Backspace are heard before them, from the X server, and what SDL
// says of the two is left out.
bool hearsServer = false;
bool isFromServer(SDL_Keycode code) { return hearsServer && (code == SDLK_BACKSPACE || keyOf(code) == Key::Enter); }

void hearServer([[maybe_unused]] const SDL_SysWMmsg& message) {
#ifdef SDL_VIDEO_DRIVER_X11
    auto key = message.msg.x11.event.xkey;
    if (message.subsystem != SDL_SYSWM_X11 || (key.type != KeyPress && key.type != KeyRelease)) return;
    hearsServer = true;
    auto event = key.type == KeyPress ? SDL_KEYDOWN : SDL_KEYUP;
    switch (XLookupKeysym(&key, 0)) {
    case XK_BackSpace: return press(event, SDLK_BACKSPACE);
    case XK_Return: case XK_KP_Enter: return press(event, SDLK_RETURN);
    }
#endif
}

// From patch 50 on, SDL 2 is a layer over SDL 3, which misses no key, but tells some of the server's twice.
bool missesKeys() {
    SDL_version sdl;
    SDL_GetVersion(&sdl);
    return sdl.patch < 50;
}

void handle(const SDL_Event& e) {
    switch (e.type) {
    case SDL_QUIT: return engine().quit();
    case SDL_MOUSEBUTTONDOWN:
    case SDL_MOUSEBUTTONUP:
        if (e.button.which != SDL_TOUCH_MOUSEID && e.button.button == SDL_BUTTON_LEFT) touch(e.type, mouseFinger, mouse(e.button.x, e.button.y));
        return;
    case SDL_MOUSEMOTION:
        if (e.motion.which != SDL_TOUCH_MOUSEID) touch(e.type, mouseFinger, mouse(e.motion.x, e.motion.y));
        return;
    case SDL_FINGERDOWN:
    case SDL_FINGERMOTION:
    case SDL_FINGERUP: return touch(e.type, long(e.tfinger.fingerId), toView(e.tfinger.x, e.tfinger.y));
    case SDL_KEYDOWN:
    case SDL_KEYUP:
        if (!isFromServer(e.key.keysym.sym)) press(e.type, e.key.keysym.sym);
        return;
    case SDL_SYSWMEVENT: return hearServer(*e.syswm.msg);
    case SDL_TEXTINPUT:
        accepted = e.text.text;
        composed.clear();
        if (typing) tell(typing->typed, e.text.text);
        return;
    case SDL_TEXTEDITING:
        composed = e.edit.text;
        if (typing) tell(typing->composing, e.edit.text);
        return;
    case SDL_APP_WILLENTERBACKGROUND: return toBackground();
    case SDL_APP_DIDENTERFOREGROUND: return toForeground();
    case SDL_WINDOWEVENT:
        onScreen.reset();
        if (e.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) chooseSharpness();
        if (e.window.event == SDL_WINDOWEVENT_MINIMIZED) toBackground();
        if (e.window.event == SDL_WINDOWEVENT_RESTORED) toForeground();
        return;
    }
}

// What the engine shows now, where the painter has begun.
void paint(Painter& painter) {
    painter.clear(black);
    engine().draw(painter);
    painter.end();
}

// Where the processor draws, every second picture is left out to spare it, once nobody has touched the screen for a while.
bool isPictureDue() {
    constexpr int aWhile = 10 * 60;
    bool isWatching = fingersDown.empty() && engine().steps() - touched > aWhile && Painter::Batch::isByProcessor();
    return engine().steps() - shownAt >= (isWatching ? 2 : 1);
}

// A still screen isn't drawn again. The view is painted where it is seen; only one that has fewer pixels, or is clipped by a stencil,
// comes there by way of a canvas: the screen has no stencil, as it is quicker to draw on without.
void show(Painter& painter, Ref<Texture>& view, Pace& pace) {
    auto pixels = windowPixels();
    auto shown = shownIn(pixels);
    auto size = pace.viewOn(shown.size(), engine().view);
    if (!view || view->size() != size) view = Texture::canvas(int(size.width), int(size.height));
    shownAt = engine().steps();
    auto now = painter.fingerprint(*view, engine().view, [&] { engine().draw(painter); });
    if (std::exchange(onScreen, now) == now) return;
    bool isDirect = size == shown.size() && !painter.needsStencil;
    auto begun = Clock::now();
    isDirect ? painter.begin(engine().view, shown) : painter.begin(*view, engine().view);
    paint(painter);
    if (Painter::Batch::isByProcessor()) {
        glFinish();
        pace.painted(size, std::chrono::duration<float>(Clock::now() - begun).count());
    }
    if (!isDirect) {
        painter.begin(size, shown);
        painter.clear(black);
        painter.quad(*Frame::whole(view), {}, white, Blend::Copy);
        painter.end();
    }
    SDL_GL_SwapWindow(frame);
}

bool shallFill() { return wanted.mayFill && engine().fit == Engine::Fit::Stretch; }

// All of the screen; or a window that keeps the aspect ratio: at least two thirds of a large screen, and never more than fits a small one.
Size sizeOn(int screen) {
    Size size(wanted.width, wanted.height);
    SDL_Rect room;
    if ((isFilling ? SDL_GetDisplayBounds : SDL_GetDisplayUsableBounds)(screen, &room)) return size;
    if (isFilling) return {room.w, room.h};
    float most = 0.95f * std::min(room.w / size.width, room.h / size.height);   // the window's own frame needs some, too
    return size * std::clamp(1.0f, most * 2 / 3, most);
}

// The option can change while the app runs. Without a window manager nobody makes it fill the screen, so its size is set, too.
void followFit() {
    if (isFilling == shallFill()) return;
    isFilling = !isFilling;
    int screen = std::max(0, SDL_GetWindowDisplayIndex(frame)), middle = SDL_WINDOWPOS_CENTERED_DISPLAY(screen);
    auto size = sizeOn(screen);
    if (!isFilling) SDL_SetWindowFullscreen(frame, 0);
    SDL_SetWindowSize(frame, int(size.width), int(size.height));
    SDL_SetWindowPosition(frame, middle, middle);
    if (isFilling) SDL_SetWindowFullscreen(frame, SDL_WINDOW_FULLSCREEN_DESKTOP);
}

// When the display server ends, all that counts is stored already. But the graphics driver may hang, or several threads end
// the program at once, and crash: so it ends here, without cleaning up.
void endWithScreen() {
#ifdef SDL_VIDEO_DRIVER_X11
    SDL_SysWMinfo info;
    SDL_VERSION(&info.version);
    if (!SDL_GetWindowWMInfo(frame, &info) || info.subsystem != SDL_SYSWM_X11) return;
    std::thread([server = pollfd{ConnectionNumber(info.info.x11.display), POLLRDHUP, 0}]() mutable {
        while (poll(&server, 1, -1) < 0);
        fputs("The screen is gone.\n", stderr);
        _exit(1);
    }).detach();
#endif
}

bool createFrame() {
    auto size = sizeOn(0);
    frame = SDL_CreateWindow(wanted.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, int(size.width), int(size.height),
                             SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI | (isFilling ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0));
    return frame && SDL_GL_CreateContext(frame);
}

void setIcon(Image icon) {
    if (icon.empty()) return;
    auto surface = SDL_CreateRGBSurfaceWithFormatFrom(icon.pixels.data(), icon.width, icon.height, 32, icon.width * 4, SDL_PIXELFORMAT_RGBA32);
    SDL_SetWindowIcon(frame, surface);
    SDL_FreeSurface(surface);
}
}

bool window::open(const Options& options) {
    SDL_SetHint(SDL_HINT_VIDEO_X11_FORCE_EGL, "1");   // ready sooner than by GLX
    SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");   // a click that gives the window the focus counts as a tap, too
    if (SDL_InitSubSystem(SDL_INIT_VIDEO)) return false;
    // Without a screen, SDL falls back to a driver that shows nothing.
    if (std::string_view(SDL_GetCurrentVideoDriver()) == "offscreen" && !SDL_GetHint(SDL_HINT_VIDEODRIVER)) return false;
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);
    SDL_SetHint(SDL_HINT_IME_SHOW_UI, "1");
    wanted = options;
    isFilling = shallFill();
    hasContext = createFrame();
    if (!hasContext) {
        log("The graphics driver fails, so the processor draws: {}", SDL_GetError());
        setenv("LIBGL_ALWAYS_SOFTWARE", "1", true);
        unsetenv("MESA_LOADER_DRIVER_OVERRIDE");   // or it would win
        if (frame) SDL_DestroyWindow(frame);
        hasContext = createFrame();
    }
    if (!hasContext) throw std::runtime_error(fmt::format("No window opens: {}", SDL_GetError()));
    endWithScreen();
    SDL_GL_SetSwapInterval(1);
    SDL_StopTextInput();
    if (missesKeys()) SDL_EventState(SDL_SYSWMEVENT, SDL_ENABLE);
    Texture::decodeBeside();
    chooseSharpness();
    if (!options.icon.empty()) setIcon(Image::read(options.icon));
    return true;
}

bool window::isOpen() { return frame; }

// Steps have a fixed length, so when pictures are slow, several come between two of them. Any other delay, a pause or a
// load, counts as a step or two at most, or the game would rush to catch up.
void window::run(const std::function<bool()>& isOver) {
    const auto step = std::chrono::duration_cast<Clock::duration>(std::chrono::duration<double>(1.0 / 60));
    constexpr int most = 6;
    Painter painter;
    Ref<Texture> view;
    Pace pace;
    auto counted = Clock::now();
    auto owed = step;
    auto count = [&](int steps) {
        auto now = Clock::now();
        owed += std::min(now - counted, steps * step);
        counted = now;
    };
    while (!engine().hasQuit() && !(isOver && isOver())) {
        for (SDL_Event e; SDL_PollEvent(&e);) handle(e);
        count(2);
        int steps = std::min(int(owed / step), most);
        for (int i = 1; i <= steps; i++) {
            tellDeeds(i, steps);
            engine().step();
            owed -= step;
            count(1);
        }
        if (steps == most) owed = std::min(owed, step);
        followFit();
        if (steps && isPictureDue() && !(SDL_GetWindowFlags(frame) & SDL_WINDOW_MINIMIZED)) show(painter, view, pace);
        count(most);
        Texture::readyAhead();
        if (owed < step) std::this_thread::sleep_for(step - owed);
    }
}

void window::startTyping(Typing hooks, Rect place) {
    typing = std::move(hooks);
    composed.clear();
    if (!frame) return;
    auto shown = shownIn(windowSize());
    float x = shown.width / engine().view.width, y = shown.height / engine().view.height;
    SDL_Rect box{int(shown.x + place.x * x), int(shown.top() - place.top() * y), int(place.width * x), int(place.height * y)};
    SDL_SetTextInputRect(&box);
    SDL_StartTextInput();
    SDL_PumpEvents();
    SDL_FlushEvents(SDL_TEXTEDITING, SDL_TEXTINPUT);   // the last syllable of what was typed before
}

void window::stopTyping() {
    typing.reset();
    if (frame) SDL_StopTextInput();
}

namespace {
// An OpenGL context without a window, for this thread.
bool makeContext() {
    auto display = eglGetPlatformDisplay(EGL_PLATFORM_SURFACELESS_MESA, EGL_DEFAULT_DISPLAY, nullptr);
    eglInitialize(display, nullptr, nullptr);
    eglBindAPI(EGL_OPENGL_ES_API);
    const EGLint wanted[] = {EGL_RENDERABLE_TYPE, EGL_OPENGL_ES2_BIT, EGL_SURFACE_TYPE, EGL_PBUFFER_BIT, EGL_NONE};
    const EGLint version[] = {EGL_CONTEXT_CLIENT_VERSION, 2, EGL_NONE};
    EGLConfig config;
    EGLint found = 0;
    eglChooseConfig(display, wanted, &config, 1, &found);
    auto context = found ? eglCreateContext(display, config, EGL_NO_CONTEXT, version) : EGL_NO_CONTEXT;
    return context && eglMakeCurrent(display, EGL_NO_SURFACE, EGL_NO_SURFACE, context);
}
}

void window::needContext() {
    if (hasContext) return;
    hasContext = makeContext();
    if (!hasContext) throw std::runtime_error(fmt::format("Pictures can't be drawn: no OpenGL ES 2, error {:#x}", eglGetError()));
}

std::future<void> window::wakeDriver() {
    return std::async(std::launch::async, [] {
        if (!makeContext()) return;
        const char* any = "void main() { gl_FragColor = vec4(1.0); }";
        auto shader = glCreateShader(GL_FRAGMENT_SHADER);
        glShaderSource(shader, 1, &any, nullptr);
        glCompileShader(shader);
    });
}

Image window::picture() {
    Painter painter;
    auto view = Texture::canvas(int(engine().view.width), int(engine().view.height));
    painter.begin(*view, engine().view);
    paint(painter);
    return view->read();
}
