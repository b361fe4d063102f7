#pragma once
#include <functional>
#include <string_view>

// The app asks for something that isn't there: a line in the log, `what` and its name, which a test minds.
//
//     missing("No picture", path);
void missing(std::string_view what, std::string_view name);

// Hears each of these lines, on whichever thread; an empty function hears no more.
void onMissing(std::function<void(std::string_view line)>);
