#pragma once
#include "base/Color.h"
#include "base/Geometry.h"
#include "base/Ref.h"
#include "draw/Texture.h"
#include <functional>
#include <map>
#include <memory>
#include <span>

struct Vertex {
    Point at;      // in the view's points, or the canvas's
    Point uv;      // 0 to 1 in the texture, from its top left
    Color color;   // not premultiplied
};

enum class Blend {
    Over,          // the usual one
    Add,           // light
    Multiply,
    Screen,
    Erase,         // takes away what lies under it: (zero, 1 - alpha)
    Copy,          // replaces it, transparent parts too
};

// A fragment shader of a sprite's own, with uniforms that can be set. It is given
//
//     varying vec2 v_uv;            // the place in the picture
//     varying vec4 v_color;         // the sprite's colour and opacity, premultiplied
//     uniform sampler2D u_texture;  // the picture, premultiplied
//
// and writes a premultiplied colour. Each Shader has values of its own; its program is built once for all.
class Shader : public Counted {
public:
    static Ref<Shader> file(const std::string& fragment);  // null when it can't be built, which the log tells
    static Ref<Shader> source(const std::string& fragment);
    void set(const std::string& uniform, float value) { values[uniform] = value; }

    std::map<std::string, float> values;   // 0 when not set

private:
    friend class Painter;
    const struct Program* program = nullptr;
};

// Draws triangles in the order they come, many at a time.
class Painter {
public:
    Painter();
    ~Painter();

    void begin(Texture& canvas);           // on a picture, in its own points
    void begin(Texture& canvas, Size points);  // on a picture of so many points
    void begin(Size points, Rect place);   // on a part of the screen, in its pixels. Nothing can be clipped by a stencil there
    void clear(Color);
    void end();                            // all that was drawn is on its way

    // Draws nothing, and returns a hash of all that would be drawn: the same as long as the picture would be.
    size_t fingerprint(Texture& canvas, Size points, const std::function<void()>& draw);
    bool needsStencil = false;             // whether a stencil clips what the last fingerprint is of

    // The affine leads from the space of `picture` and `rectangle` to the view.
    void quad(const Frame& picture, const Affine&, Color, Blend = Blend::Over, Shader* = nullptr);
    void part(const Frame& picture, Rect from, Rect to, const Affine&, Color, Blend = Blend::Over, Shader* = nullptr);
    void fill(const Rect& rectangle, const Affine&, Color, Blend = Blend::Over);
    void triangles(Texture*, std::span<const Vertex>, std::span<const uint16_t>, Blend = Blend::Over, Shader* = nullptr);
    bool sees(const Rect& box) const;      // in the view's points: is any of it inside the picture
    float density() const;                 // pixels for a point

    // Until `unclip`, only what lies on the stencil shows (inverted: beside it). Clips can be nested.
    void clip(const std::function<void()>& drawStencil, float threshold, bool inverted);
    void clip(const Rect& world);          // an upright rectangle
    void unclip();

    Blend over = Blend::Over;              // what Blend::Over stands for: with Erase, any node is a rubber

    struct Batch;

private:
    bool settle(Color&, Blend&) const;
    std::unique_ptr<Batch> batch;
};
