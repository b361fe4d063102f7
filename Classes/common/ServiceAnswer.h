#pragma once
#include "device/Http.h"
#include "draw/Texture.h"

// The result of the web service's answer. What it has to say instead, a message box says: that the app must be updated, or that it pauses.
std::string resultOf(const std::string& answer);

Ref<Texture> pictureIn(const HttpReply&);  // nothing when it failed, or is none
