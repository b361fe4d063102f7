#pragma once
#include <functional>
#include <string>

class Image;

// The window that the app plays in: hands the engine 60 steps a second whatever the screen's rate, its
// touches and keys, and shows each picture. The mouse is finger 0.
namespace window {
struct Options { std::string title; int width = 1024, height = 614; bool fullScreen = false; };
bool open(const Options&);                 // false when there is no screen
void run();                                // until the engine has quit
extern std::function<void()> onBackground, onForeground;

// Without a window: pictures into memory, for tests and previews.
bool openHidden(int width = 1024, int height = 614);
}
