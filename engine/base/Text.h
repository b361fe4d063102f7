#pragma once
#include <string>
#include <string_view>
#include <vector>

// Texts are UTF-8. As letters (code points) they can be counted, cut and laid out; invalid bytes become U+FFFD.
std::u32string letters(std::string_view text);
std::string utf8(std::u32string_view letters);

// The number that a text begins with, after blanks or a "+". It has a decimal point whatever the locale.
double number(std::string_view text, double otherwise = 0);
int integer(std::string_view text, int otherwise = 0);   // without its fraction
std::vector<float> numbers(std::string_view text);       // all that it holds: "1 2 3", or "{{1,2},{3,4}}"
