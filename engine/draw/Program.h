#pragma once
#include <string>

// An OpenGL program with the locations of its uniforms and vertex attributes.
struct Program {
    unsigned id = 0;
    int view = -1, threshold = -1;
    static constexpr unsigned at = 0, uv = 1, color = 2;   // of vertex attributes

    // With the engine's own vertex shader. Null, and a line in the log, when it can't be built.
    static const Program* build(const std::string& fragment);   // built once for each text
};
