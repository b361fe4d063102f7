#pragma once
#include "base/Text.h"

// Korean words that follow a name take their form from its last syllable: 하늘아, but 무아야.
inline bool endsInConsonant(std::string_view name) {
    constexpr char32_t firstSyllable = U'가', lastSyllable = U'힣', endings = 28;   // the first of them is none
    auto all = letters(name);
    return !all.empty() && all.back() >= firstSyllable && all.back() <= lastSyllable && (all.back() - firstSyllable) % endings > 0;
}
