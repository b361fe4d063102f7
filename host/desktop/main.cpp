#include "App.h"
#include "DesktopHost.h"
#include "device/Files.h"
#include "device/Window.h"
#include "scene/Engine.h"
#include "service/RPC.h"
#include <SDL2/SDL_misc.h>
#include <cstdlib>
#include <fmt/core.h>
#include <malloc.h>

// The app on a desktop. In the environment may stand:
//   MIREL_BEXA_HOME      where the child's things are kept
//   MIREL_BEXA_PACKAGE   the app's own resources
//   MIREL_BEXA_SERVICE, MIREL_BEXA_CONTENT   the root addresses of the web service and of the content host,
//                        each with its "/" at the end
namespace {
std::string setting(const char* name, const std::string& otherwise) {
    auto value = std::getenv(name);
    return value && *value ? value : otherwise;
}

// Many threads load pictures by the megabyte. By itself the C library would hold on to what they leave, and grow with
// every game that is played.
void keepMemorySmall() {
    mallopt(M_MMAP_THRESHOLD, 256 << 10);
    mallopt(M_ARENA_MAX, 2);
}
}

int main() {
    keepMemorySmall();
    files::setPackage(setting("MIREL_BEXA_PACKAGE", "build/content/package/"));
    files::setWritable(setting("MIREL_BEXA_HOME", setting("HOME", ".") + "/.local/share/mirel-bexa/"));
    RPC::service = setting("MIREL_BEXA_SERVICE", RPC::service);
    RPC::contentHost = setting("MIREL_BEXA_CONTENT", RPC::contentHost);
    DesktopHost desktop;
    desktop.boards = RPC::contentHost + "board/";
    desktop.browse = [](const std::string& address) { SDL_OpenURL(address.c_str()); };
    host = &desktop;

    if (!window::open({.title = "Mirel & Bexa"})) {
        fmt::print(stderr, "There is no screen to play on.\n");
        return 1;
    }
    window::onBackground = App::toBackground;
    window::onForeground = App::toForeground;
    App::launch();
    window::run();
    return 0;
}
