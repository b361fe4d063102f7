#pragma once
#include <string>

// Every test of the app fails, and names it, when the app has asked for a file, a frame or an animation that isn't
// there. Where that is meant, a test allows it: for names that contain `piece`, or for all.
void allowMissing(const std::string& piece = "");
