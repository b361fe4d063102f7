#pragma once
#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

// The letters of a font file. How wide they are is known for any size at once; how they look is kept for
// each size in pixels. Those that it lacks come from the device's fonts: a name may be in any script.
class Typeface {
public:
    static Typeface& of(const std::string& file);

    // In parts of the letters' size.
    float advance(char32_t letter);
    float lineHeight = 1.25f;
    float middle = 0.35f;      // of a capital, above the baseline

    // Coverage from 0 to 255, row by row. The pen stands at the letter's left, on the baseline.
    struct Ink {
        int left = 0, top = 0;  // from the pen; top upwards
        int width = 0, height = 0;
        std::vector<uint8_t> cover;
    };
    const Ink& ink(char32_t letter, int pixels, int outline = 0);  // good until the next call

private:
    explicit Typeface(const std::string& file);
    bool has(char32_t letter) const;
    Typeface& lenderOf(char32_t letter);   // itself, if it has it or nobody does
    struct Cut;                // the font at one size
    std::shared_ptr<Cut> cut(int pixels, int outline) const;
    std::vector<uint8_t> bytes;
    std::shared_ptr<Cut> measure;
    std::unordered_map<char32_t, float> advances;
    std::map<std::pair<int, int>, std::shared_ptr<Cut>> cuts;
    size_t inked = 0;          // bytes of all letters kept
};
