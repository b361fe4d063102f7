#pragma once
#include <string>

// The result of the web service's answer. What it has to say instead, a message box says: that the app must be updated, or that it pauses.
std::string resultOf(const std::string& answer);
