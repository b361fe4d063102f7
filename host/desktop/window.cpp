// What the desktop's activity needs of the library besides the bridge: a window, and the app in it.
#include "App.h"
#include "RSC.h"
#include "Util.h"
#include "bridge/Java.h"
#include "desktop/Memory.h"
#include "device/Files.h"
#include "device/Store.h"
#include "device/Window.h"
#include "scene/Engine.h"
#include "service/RPC.h"
#include <SDL.h>
#include <execinfo.h>
#include <unistd.h>

namespace {
std::future<void> driver;

// The JVM prints the stack of a crash such as a segmentation fault, but not that of an uncaught C++ exception.
void traceUncaught() {
    static const auto abort = std::get_terminate();
    std::set_terminate([] {
        void* stack[64];
        backtrace_symbols_fd(stack, backtrace(stack, std::size(stack)), STDERR_FILENO);
        abort();
    });
}
}

// With -agentpath the JVM calls this first, so the graphics driver loads while the JVM starts.
extern "C" JNIEXPORT jint JNICALL Agent_OnLoad(JavaVM*, char*, void*) {
    driver = window::wakeDriver();
    return JNI_OK;
}

NATIVE(void, nativeSettle)(JNIEnv* env, jclass, jstring package, jstring home) {
    keepMemorySmall();
    traceUncaught();
    files::setPackage(java::text(env, package));
    files::setWritable(java::text(env, home));
}

NATIVE(jboolean, nativeOpen)(JNIEnv* env, jclass, jboolean mayFill) try {
    auto waking = std::move(driver);   // its destructor waits for the thread: the process must not exit while the driver loads
    Util::isFullScreen = store::get("isFullScreen", true);   // before the window opens, so that the first frame has the right size
    App::fitView();
    if (!window::open({.title = "Mirel & Bexa", .icon = "icon.png", .mayFill = bool(mayFill)})) return false;
    window::onBackground = [] {
        App::toBackground();
        java::tell("onPause");
    };
    window::onForeground = [] {
        App::toForeground();
        java::tell("onResume");
    };
    return true;
} catch (const std::runtime_error& failure) {
    env->ThrowNew(env->FindClass("java/lang/IllegalStateException"), failure.what());
    return false;
}

NATIVE(void, nativeLaunch)(JNIEnv* env, jclass, jstring service, jstring content) {
    RPC::service = java::text(env, service);
    RPC::contentHost = java::text(env, content);
    App::launch();
}

NATIVE(void, nativeRun)(JNIEnv*, jclass) { window::run(); }

NATIVE(void, nativeResume)(JNIEnv*, jclass) { engine().post([] { engine().resume(Engine::Page); }); }

// The app's own choice, which the options can change
NATIVE(jboolean, nativeIsKorean)(JNIEnv*, jclass) { return isKorean(); }

// Left, top, width and height on the screen, and the screen's own height; or nothing without a window. Only the engine's thread can tell.
NATIVE(jintArray, nativeWindowPlace)(JNIEnv* env, jclass) {
    auto frame = window::isOpen() ? SDL_GL_GetCurrentWindow() : nullptr;
    if (!frame) return nullptr;
    jint place[5];
    SDL_GetWindowPosition(frame, &place[0], &place[1]);
    SDL_GetWindowSize(frame, &place[2], &place[3]);
    SDL_Rect screen{};
    SDL_GetDisplayBounds(SDL_GetWindowDisplayIndex(frame), &screen);
    place[4] = screen.h;
    auto numbers = env->NewIntArray(5);
    env->SetIntArrayRegion(numbers, 0, 5, place);
    return numbers;
}

NATIVE(jboolean, nativeHasKeys)(JNIEnv*, jclass) { return SDL_GetKeyboardFocus() != nullptr; }

// Without a window manager, nobody gives the keyboard back to the app after a film.
NATIVE(void, nativeTakeKeys)(JNIEnv*, jclass) {
    engine().post([] {
        if (window::isOpen()) SDL_SetWindowInputFocus(SDL_GL_GetCurrentWindow());
    });
}
