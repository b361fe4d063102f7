#pragma once
#include <string>

// Every test of the app fails, and names it, when the app has asked for a file, a frame or an animation that isn't
// there. A test that takes things away, or makes a game up, says so: by a piece of their names, or for all.
void allowMissing(const std::string& piece = "");
