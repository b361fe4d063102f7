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
    Point uv;      // 0 to 1 in the texture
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

// A fragment program of a sprite's own, with named numbers.
class Shader : public Counted {
public:
    static Ref<Shader> file(const std::string& fragment);  // null when it can't be built, which the log tells
    static Ref<Shader> source(const std::string& fragment);
    void set(const std::string& uniform, float value) { values[uniform] = value; }

    std::map<std::string, float> values;
    unsigned program = 0;
    ~Shader() override;
};

// Draws triangles in the order they come, many at a time. One that draws the window, one for each canvas.
class Painter {
public:
    Painter();
    ~Painter();

    void begin(Size points, int pixelWidth, int pixelHeight, Rect window, unsigned framebuffer = 0);  // window: in pixels, what the view fills
    void clear(Color);
    void end();                            // all that was drawn is on its way to the screen

    void quad(const Frame&, const Affine&, Color, Blend = Blend::Over, bool flipX = false, bool flipY = false, Shader* = nullptr);
    void fill(const Rect&, const Affine&, Color, Blend = Blend::Over);
    void triangles(Texture*, std::span<const Vertex>, std::span<const uint16_t>, Blend = Blend::Over, Shader* = nullptr);

    // Until `unclip`, only what lies on the stencil shows (or beside it). Clips lie inside each other.
    void clip(const std::function<void(Painter&)>& stencil, float threshold, bool inverted);
    void clip(const Rect& world);          // an upright rectangle
    void unclip();

    Image read();                          // what is drawn so far, upright

private:
    struct Batch;
    std::unique_ptr<Batch> batch;
};
