#pragma once
#include "draw/Texture.h"
#include <functional>
#include <future>
#include <string>

// The window that the app plays in: hands the engine 60 steps a second whatever the screen's rate, its
// touches and keys, and shows each picture. The mouse is finger 0. A view that stretches gets the whole screen.
namespace window {
struct Options {
    std::string title;
    int width = 1024, height = 614;            // where it doesn't fill the screen
    std::string icon;
    bool mayFill = true;                       // the screen
};
bool open(const Options&);                 // false when there is no screen; throws when nothing can draw on it
bool isOpen();
void run(const std::function<bool()>& isOver = {});   // until the engine has quit, or `isOver`
extern std::function<void()> onBackground, onForeground;

// While somebody types, letters come here; one that is still being composed (Korean) comes to `composing`.
struct Typing {
    std::function<void(const std::string& text)> typed, composing;
    std::function<void()> erase, done;     // the keys for it
};
void startTyping(Typing, Rect place = {});  // in the view: the keyboard leaves it free
void stopTyping();

// To be called before OpenGL is: without a window, it makes a context that draws into memory.
void needContext();
std::future<void> wakeDriver();            // loads the graphics driver on another thread: the first context and shader take long. To be awaited
Image picture();                           // what the engine shows now
}
