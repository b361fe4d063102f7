#pragma once
#include <string>
#include <string_view>
#include <vector>

// Texts are UTF-8. As letters they can be counted, cut and laid out; what is broken becomes U+FFFD.
std::u32string letters(std::string_view text);
std::string utf8(std::u32string_view letters);

// The number that a text begins with, after blanks or a "+". It has a decimal point in every country.
double number(std::string_view text, double otherwise = 0);
int integer(std::string_view text, int otherwise = 0);   // a real one is cut off
std::vector<float> numbers(std::string_view text);       // all that it holds: "1 2 3", or "{{1,2},{3,4}}"
