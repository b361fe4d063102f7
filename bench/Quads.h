#pragma once
#include <cstdint>
#include <functional>
#include <string>
#include <vector>

// What all contenders draw: pictures from one sheet, all over the view, moving from frame to frame.
struct Quads {
    int count, size;
    bool turned;                                   // else they stand upright on whole pixels
    static constexpr int width = 1024, height = 614, sheet = 1024;

    struct One { float x, y; int column, row; };   // its middle, from the lower left; its place in the sheet
    std::vector<One> at(int frame) const;
    float degrees(int i) const { return turned ? float(i % 360) + 0.5f : 0; }
    static std::vector<uint8_t> pixels();          // round dots with soft edges, not premultiplied
};

// Gets ready, and returns a function that draws a frame and waits until it is finished.
using Contender = std::function<std::function<void(int frame)>(const Quads&)>;
std::function<void(int)> ours(const Quads&), bare(const Quads&), sdlCopies(const Quads&), sdlGeometry(const Quads&), sdlSoftware(const Quads&);
std::function<void(int)> friends(const std::string& skeleton, int count);
