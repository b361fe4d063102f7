#pragma once
#include <functional>
#include <string_view>

// The app asks for something that isn't there. This writes `what` and its name to the log, and a test fails over it.
//
//     missing("No picture", path);
void missing(std::string_view what, std::string_view name);

// Hears each of these lines, on whichever thread. An empty function ends it.
void onMissing(std::function<void(std::string_view line)>);
