/*
 * Holds a colour as four bytes, opaque white by default, and multiplies colours channel by
 * channel.
 */
#pragma once
#include <cstdint>

struct Color {
    uint8_t r = 255, g = 255, b = 255, a = 255;
    constexpr Color() = default;
    constexpr Color(int r, int g, int b, int a = 255) : r(uint8_t(r)), g(uint8_t(g)), b(uint8_t(b)), a(uint8_t(a)) {}
    // White changes nothing, as 200 * 255 / 255 is 200; two halves give 128 * 128 / 255 = 64.
    constexpr Color operator*(Color c) const { return {r * c.r / 255, g * c.g / 255, b * c.b / 255, a * c.a / 255}; }  // as through stained glass
    constexpr bool operator==(const Color&) const = default;
};

constexpr Color white{255, 255, 255}, black{0, 0, 0}, clear{0, 0, 0, 0};
