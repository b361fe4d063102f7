#pragma once
#include <cstdint>
#include <span>

// How long a wav or mp3 file sounds, in seconds, as it will be heard. 0 when it is neither.
double soundLength(std::span<const uint8_t> file);
