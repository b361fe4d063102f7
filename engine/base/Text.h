#pragma once
#include <string>
#include <string_view>

// Texts are UTF-8. As letters they can be counted, cut and laid out; what is broken becomes U+FFFD.
std::u32string letters(std::string_view text);
std::string utf8(std::u32string_view letters);
