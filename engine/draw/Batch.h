#pragma once
#include "draw/Painter.h"
#include <array>
#include <optional>

// What a painter hands to OpenGL: quads and triangles wait here until something comes that can't be drawn
// together with them.
struct Painter::Batch {
    // Where the processor draws, every pixel costs time: what is large gets the cheapest settings that show it right,
    // even if that takes a draw call of its own; what is small shares its neighbours'.
    struct Look {
        static constexpr unsigned smoothing = 1;  // isn't drawn at its own size on whole pixels
        static constexpr unsigned blending = 2;   // something shines through
        static constexpr unsigned tint = 4;       // has a colour, or is faint
        Texture* texture = nullptr;
        Shader* shader = nullptr;
        Blend blend = Blend::Over;
        unsigned needs = 0;
        float pixels = 0;                         // its size
    };

    // What may be drawn on: pixels whose stencil has all bits of `test`, inside the frame. While a stencil itself
    // is drawn, its bit is written in place of colours.
    struct Clip {
        uint8_t test = 0, write = 0;
        bool erases = false;
        float threshold = 1;
        bool framed = false;
        Rect frame;                               // in pixels
        bool needsStencil() const { return test || write; }
    };

    ~Batch();
    void begin(Texture* canvas, Size points, Rect place);   // no canvas: the screen
    void join(const Look&, size_t corners);
    void add(Point at, Point uv, Color);
    void addQuad(const std::array<Point, 4>& at, const std::array<Point, 4>& uv, Color);
    void bind();                                  // OpenGL draws here
    void flush();
    Rect toPixels(const Rect&) const;

    Ref<Texture> canvas;
    Size points, pixels;
    Point origin;                                 // the lower left corner of its place, in pixels
    Point scale;                                  // pixels for a point
    std::vector<Clip> clips{1};
    int bits = 0;
    bool clipChanged = true;                      // told to OpenGL only when something is drawn

    std::optional<size_t> fingerprint;            // while there is one, all goes into it and nothing to OpenGL
    static inline size_t picturesChanged = 0;     // how often any texture got other pixels
    static bool isByProcessor();                  // Mesa's software renderer draws, and every pixel counts

    struct Corner { Point at, uv; Color color; }; // the colour premultiplied
    std::vector<Corner> corners;
    std::vector<uint16_t> order;

private:
    void draw();
    void note();
    void applyClip() const;
    const struct Program* program() const;
    void setTexture() const;
    void setBlend() const;
    Ref<Texture> texture;
    Ref<Shader> shader;
    Look look;
    bool large = false;
};

Color premultiplied(Color);
