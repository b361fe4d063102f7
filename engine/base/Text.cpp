/*
 * Converts between UTF-8 and code points and reads numbers out of text. number(), integer() and
 * numbers() all rest on take(), which cuts a number off the front of the view, so numbers() can go
 * on from where it stopped.
 */
#include "base/Text.h"
#include <algorithm>
#include <charconv>
#include <climits>
#include <cmath>
#include <cstdint>
#include <optional>

constexpr char32_t broken = 0xFFFD;

std::u32string letters(std::string_view text) {
    std::u32string all;
    all.reserve(text.size());
    for (size_t i = 0; i < text.size();) {
        uint8_t first = text[i++];
        if (first < 0x80) {
            all += first;
            continue;
        }
        // The count of bytes that must follow. Bytes that can't begin a letter, such as 0x80 or
        // 0xC0, get 0 and become broken.
        int more = first >= 0xF0 && first < 0xF5 ? 3 : first >= 0xE0 && first < 0xF0 ? 2 : first >= 0xC2 && first < 0xE0 ? 1 : 0;
        // Keeps the payload bits of the first byte: 0xC3 0xA9 gives 3, then 3 << 6 | 0x29 = 0xE9.
        char32_t letter = more ? first & (0x3F >> more) : broken;
        for (int left = more; left > 0; left--) {
            // The byte that doesn't fit isn't consumed, so it begins the next letter.
            if (i == text.size() || (text[i] & 0xC0) != 0x80) {
                letter = broken;
                break;
            }
            letter = letter << 6 | (text[i++] & 0x3F);
        }
        constexpr char32_t smallest[]{0, 0x80, 0x800, 0x10000};
        bool surrogate = letter >= 0xD800 && letter < 0xE000;
        // Refuses letters written with more bytes than they need: 0xE0 0x80 0x80 gives 0, below
        // the 0x800 that three bytes start at.
        all += letter < smallest[more] || letter > 0x10FFFF || surrogate ? broken : letter;
    }
    return all;
}

std::string utf8(std::u32string_view letters) {
    std::string text;
    for (char32_t c : letters) {
        if (c < 0x80) {
            text += char(c);
            continue;
        }
        int more = c < 0x800 ? 1 : c < 0x10000 ? 2 : 3;
        constexpr uint8_t first[]{0, 0xC0, 0xE0, 0xF0};
        text += char(first[more] | c >> 6 * more);
        while (more-- > 0) text += char(0x80 | (c >> 6 * more & 0x3F));
    }
    return text;
}

// Cuts off the number that the text begins with.
static std::optional<double> take(std::string_view& text) {
    // from_chars accepts a minus but no plus.
    if (text.starts_with('+')) text.remove_prefix(1);
    double number = 0;
    auto [rest, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || !std::isfinite(number)) return {};
    text.remove_prefix(size_t(rest - text.data()));
    return number;
}

double number(std::string_view text, double otherwise) {
    // A text of blanks alone finds npos, which min() cuts down to the text's size.
    text.remove_prefix(std::min(text.find_first_not_of(" \t\r\n"), text.size()));
    return take(text).value_or(otherwise);
}

int integer(std::string_view text, int otherwise) { return int(std::clamp<double>(number(text, otherwise), INT_MIN, INT_MAX)); }

std::vector<float> numbers(std::string_view text) {
    std::vector<float> all;
    for (size_t at; (at = text.find_first_of("-+.0123456789")) != text.npos;) {
        text.remove_prefix(at);
        auto next = take(text);
        // A sign without digits ends the list: "1 - 2" gives just 1, while "1-2" gives 1 and -2.
        if (!next) break;
        all.push_back(float(*next));
    }
    return all;
}
