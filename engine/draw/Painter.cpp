#include "draw/Painter.h"
#include "base/Log.h"
#include "device/Window.h"
#include "draw/Program.h"
#include <GLES2/gl2.h>
#include <array>

namespace {
struct Corner { Point at, uv; Color color; };   // premultiplied

Color premultiplied(Color c) {
    if (c.a == 255) return c;
    return {(c.r * c.a + 127) / 255, (c.g * c.a + 127) / 255, (c.b * c.a + 127) / 255, c.a};
}

bool isWhole(float f) { return std::abs(f - std::round(f)) < 0.01f; }

// Where the processor draws, every pixel counts: what is large gets the cheapest way that shows it right, and
// what is small goes with its neighbours.
constexpr float largePixels = 64 * 64;
constexpr unsigned smoothing = 1;   // isn't drawn at its own size on whole pixels
constexpr unsigned blending = 2;    // something shines through
constexpr unsigned tint = 4;        // has a colour, or is faint

// Mesa's software renderer has a way to draw that is four times quicker. It takes upright rectangles, in calls
// whose number of corners can be parted by six, with programs that only multiply, all in full precision; on
// pictures with blue first and without a stencil.
constexpr size_t cornersInACall = 6 * 170;

const std::string precise = R"(
#ifdef GL_FRAGMENT_PRECISION_HIGH
precision highp float;
precision highp sampler2D;
#else
precision mediump float;
#endif
uniform sampler2D u_texture;
uniform float u_threshold;
varying vec4 v_color;
varying vec2 v_uv;
)";

const Program* program(const char* main) { return Program::build(precise + "void main() {" + main + "}"); }
}

struct Painter::Batch {
    // Where it goes
    Ref<Texture> canvas;                      // or the screen
    Size points, pixels;
    Point scale;                              // pixels for a point
    static inline Batch* bound = nullptr;

    // What waits to be drawn together
    std::vector<Corner> corners;
    std::vector<uint16_t> order;
    Ref<Texture> texture;
    Ref<Shader> shader;
    Blend blend = Blend::Over;
    unsigned needs = 0;
    bool large = false;

    // Who may be drawn: pixels whose stencil has all bits of `test`. While a stencil itself is drawn, its
    // bit is written in place of colours.
    struct Clip {
        uint8_t test = 0, write = 0;
        bool erases = false;
        float threshold = 1;
        bool framed = false;
        Rect frame;                           // in pixels
        bool needsStencil() const { return test || write; }
    };
    std::vector<Clip> clips{1};
    int bits = 0;

    void begin(Texture* on, Size onPoints, Size onPixels) {
        if (bound && bound != this) bound->flush();
        bound = nullptr;
        canvas = on;
        points = onPoints;
        pixels = onPixels;
        scale = {pixels.width / points.width, pixels.height / points.height};
        clips.assign(1, {});
        bits = 0;
    }

    // The view's y grows upwards, a picture's rows go down.
    Rect toPixels(const Rect& r) const {
        Rect p(r.x * scale.x, r.y * scale.y, r.width * scale.x, r.height * scale.y);
        if (canvas) p.y = pixels.height - p.top();
        return p;
    }

    void bind() {
        if (bound == this) return;
        if (bound) bound->flush();
        bound = this;
        glViewport(0, 0, int(pixels.width), int(pixels.height));
        applyClip();
    }

    void applyClip() {
        auto& clip = clips.back();
        glBindFramebuffer(GL_FRAMEBUFFER, canvas ? canvas->framebuffer(clip.needsStencil()) : 0);
        (clip.needsStencil() ? glEnable : glDisable)(GL_STENCIL_TEST);
        glStencilFunc(GL_EQUAL, clip.test | (clip.erases ? 0 : clip.write), clip.test);
        glStencilOp(GL_KEEP, GL_KEEP, GL_REPLACE);
        glStencilMask(clip.write);
        bool colors = !clip.write;
        glColorMask(colors, colors, colors, colors);
        (clip.framed ? glEnable : glDisable)(GL_SCISSOR_TEST);
        if (clip.framed) glScissor(int(clip.frame.x), int(clip.frame.y), int(clip.frame.width), int(clip.frame.height));
    }

    const Program* chosenProgram() const {
        static auto picture = program("gl_FragColor = texture2D(u_texture, v_uv);");
        static auto tinted = program("gl_FragColor = texture2D(u_texture, v_uv) * v_color;");
        static auto plain = program("gl_FragColor = v_color;");
        static auto stencil = program("if (texture2D(u_texture, v_uv).a <= u_threshold) discard; gl_FragColor = vec4(1.0);");
        if (clips.back().write) return texture && clips.back().threshold < 1 ? stencil : plain;
        if (shader) return shader->program;
        return !texture ? plain : needs & tint ? tinted : picture;
    }

    void setBlend() {
        bool covers = blend == Blend::Copy || (blend == Blend::Over && !(needs & blending));
        (covers ? glDisable : glEnable)(GL_BLEND);
        switch (blend) {
        case Blend::Over: glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA); break;
        case Blend::Add: glBlendFunc(GL_ONE, GL_ONE); break;
        case Blend::Multiply: glBlendFunc(GL_DST_COLOR, GL_ONE_MINUS_SRC_ALPHA); break;
        case Blend::Screen: glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_COLOR); break;
        case Blend::Erase: glBlendFunc(GL_ZERO, GL_ONE_MINUS_SRC_ALPHA); break;
        case Blend::Copy: break;
        }
    }

    void flush() {
        if (order.empty()) return;
        bind();
        auto used = chosenProgram();
        glUseProgram(used->id);
        float up = canvas ? -1 : 1;
        glUniform4f(used->view, 2 / points.width, up * 2 / points.height, -1, -up);
        if (used->threshold >= 0) glUniform1f(used->threshold, clips.back().threshold);
        if (shader) {
            for (auto& [name, value] : shader->values) glUniform1f(glGetUniformLocation(used->id, name.c_str()), value);
        }
        if (texture) {
            glBindTexture(GL_TEXTURE_2D, texture->id);
            bool soft = needs & smoothing;
            if (texture->sampledSoft != soft) {
                texture->sampledSoft = soft;
                for (auto filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) {
                    glTexParameteri(GL_TEXTURE_2D, filter, soft ? GL_LINEAR : GL_NEAREST);
                }
            }
        }
        setBlend();
        auto data = corners.data();
        glVertexAttribPointer(Program::at, 2, GL_FLOAT, false, sizeof(Corner), &data->at);
        glVertexAttribPointer(Program::uv, 2, GL_FLOAT, false, sizeof(Corner), &data->uv);
        glVertexAttribPointer(Program::color, 4, GL_UNSIGNED_BYTE, true, sizeof(Corner), &data->color);
        for (auto place : {Program::at, Program::uv, Program::color}) glEnableVertexAttribArray(place);
        for (size_t i = 0; i < order.size(); i += cornersInACall) {
            glDrawElements(GL_TRIANGLES, int(std::min(cornersInACall, order.size() - i)), GL_UNSIGNED_SHORT, &order[i]);
        }
        corners.clear();
        order.clear();
        texture = nullptr;
        shader = nullptr;
        large = false;
    }

    // Puts a look among what waits, or draws that first when the two can't go together.
    struct Look { Texture* texture; Shader* shader; Blend blend; unsigned needs; bool large; };
    void join(const Look& look, size_t count) {
        bool fits = !order.empty() && texture == look.texture && blend == look.blend && !shader && !look.shader &&
                    corners.size() + count <= 65535;
        bool costs = (large && look.needs & ~needs) || (look.large && needs & ~look.needs);
        if (!fits || costs) {
            flush();
            texture = look.texture;
            shader = look.shader;
            blend = look.blend;
            needs = 0;
        }
        needs |= look.needs;
        large |= look.large;
    }

    // What is drawn for this colour and blend; false when it can't be seen. A stencil counts whatever its opacity.
    bool settle(Color& color, Blend& blend, const Painter& painter) const {
        if (clips.back().write) color.a = 255;
        if (blend == Blend::Over) blend = painter.over;
        return color.a > 0 || blend == Blend::Copy;
    }

    void addQuad(const std::array<Point, 4>& at, const std::array<Point, 4>& uv, Color color) {
        auto first = uint16_t(corners.size());
        color = premultiplied(color);
        for (int i = 0; i < 4; i++) corners.push_back({at[i], uv[i], color});
        for (int i : {0, 1, 2, 2, 1, 3}) order.push_back(uint16_t(first + i));
    }
};

namespace {
// Lower left, lower right, upper left, upper right.
std::array<Point, 4> cornersOf(const Rect& r) {
    return {Point(r.x, r.y), Point(r.right(), r.y), Point(r.x, r.top()), Point(r.right(), r.top())};
}

Rect boxOf(const std::array<Point, 4>& p) {
    auto [left, right] = std::minmax({p[0].x, p[1].x, p[2].x, p[3].x});
    auto [bottom, top] = std::minmax({p[0].y, p[1].y, p[2].y, p[3].y});
    return {left, bottom, right - left, top - bottom};
}
}

Painter::Painter() : batch(std::make_unique<Batch>()) {}

Painter::~Painter() {
    if (Batch::bound == batch.get()) Batch::bound = nullptr;
}

void Painter::begin(Texture& canvas) { begin(canvas, canvas.size()); }

void Painter::begin(Texture& canvas, Size points) {
    canvas.ready();
    canvas.opaque = false;
    batch->begin(&canvas, points, canvas.size());
}

void Painter::begin(int width, int height) { batch->begin(nullptr, {width, height}, {width, height}); }

void Painter::clear(Color color) {
    batch->flush();
    batch->bind();
    auto c = premultiplied(color);
    glClearColor(c.r / 255.f, c.g / 255.f, c.b / 255.f, c.a / 255.f);
    glClear(GL_COLOR_BUFFER_BIT);
}

void Painter::end() {
    batch->flush();
    batch->canvas = nullptr;
    Batch::bound = nullptr;
}

bool Painter::sees(const Rect& box) const { return box.meets({{}, batch->points}); }
float Painter::density() const { return batch->scale.x; }

void Painter::quad(const Frame& picture, const Affine& m, Color color, Blend blend, Shader* shader) {
    auto box = picture.trimmed();
    part(picture, box, box, m, color, blend, shader);
}

void Painter::part(const Frame& picture, Rect from, Rect to, const Affine& m, Color color, Blend blend, Shader* shader) {
    auto& b = *batch;
    auto texture = picture.texture.get();
    if (!texture || from.width <= 0 || from.height <= 0 || !b.settle(color, blend, *this)) return;

    // Only what is left of a trimmed picture has pixels.
    auto box = picture.trimmed();
    if (from != box) {
        Point scale(to.width / from.width, to.height / from.height);
        float left = std::max(from.x, box.x), right = std::min(from.right(), box.right());
        float bottom = std::max(from.y, box.y), top = std::min(from.top(), box.top());
        if (left >= right || bottom >= top) return;
        to = {to.x + (left - from.x) * scale.x, to.y + (bottom - from.y) * scale.y, (right - left) * scale.x, (top - bottom) * scale.y};
        from = {left, bottom, right - left, top - bottom};
    }

    auto at = cornersOf(to);
    for (auto& p : at) p = m * p;
    auto seen = boxOf(at);
    if (!sees(seen)) return;
    texture->ready();

    auto uv = cornersOf(from);
    for (auto& p : uv) p = picture.uv(p);

    auto pixels = b.toPixels(seen);
    bool ownSize = m.b == 0 && m.c == 0 && std::abs(pixels.width - from.width) < 0.01f && std::abs(pixels.height - from.height) < 0.01f &&
                   isWhole(pixels.x) && isWhole(pixels.y) && isWhole(from.x - box.x) && isWhole(box.top() - from.top());
    unsigned needs = (texture->smooth && !ownSize ? smoothing : 0) | (!texture->opaque || color.a < 255 || shader ? blending : 0) |
                     (color != white ? tint : 0);
    b.join({texture, shader, blend, needs, pixels.width * pixels.height > largePixels}, 4);
    b.addQuad(at, uv, color);
}

void Painter::fill(const Rect& rectangle, const Affine& m, Color color, Blend blend) {
    if (!batch->settle(color, blend, *this)) return;
    auto at = cornersOf(rectangle);
    for (auto& p : at) p = m * p;
    auto seen = boxOf(at);
    if (!sees(seen)) return;
    auto pixels = batch->toPixels(seen);
    batch->join({nullptr, nullptr, blend, color.a < 255 ? blending : 0u, pixels.width * pixels.height > largePixels}, 4);
    batch->addQuad(at, {}, color);
}

void Painter::triangles(Texture* texture, std::span<const Vertex> corners, std::span<const uint16_t> order, Blend blend, Shader* shader) {
    if (order.empty() || corners.size() > 65535) return;
    if (blend == Blend::Over) blend = over;
    auto& b = *batch;
    if (texture) texture->ready();
    b.join({texture, shader, blend, blending | tint | (texture && texture->smooth ? smoothing : 0), false}, corners.size());
    auto first = uint16_t(b.corners.size());
    for (auto& c : corners) b.corners.push_back({c.at, c.uv, premultiplied(c.color)});
    for (auto i : order) b.order.push_back(uint16_t(first + i));
}

void Painter::clip(const std::function<void()>& drawStencil, float threshold, bool inverted) {
    auto& b = *batch;
    b.flush();
    b.bind();
    auto clip = b.clips.back();
    b.clips.push_back(clip);
    if (b.bits == 8 || !b.canvas) return log("Too many clips inside each other");
    auto bit = uint8_t(1 << b.bits++);

    auto& drawing = b.clips.back();
    drawing.write = bit;
    drawing.erases = inverted;
    drawing.threshold = threshold;
    b.applyClip();
    glClearStencil(inverted ? bit : 0);
    glClear(GL_STENCIL_BUFFER_BIT);
    drawStencil();
    b.flush();

    clip.test |= bit;
    b.clips.back() = clip;
    b.bind();
    b.applyClip();
}

void Painter::clip(const Rect& world) {
    auto& b = *batch;
    b.flush();
    auto clip = b.clips.back();
    auto r = b.toPixels(world);
    float left = std::round(r.x), bottom = std::round(r.y), right = std::round(r.right()), top = std::round(r.top());
    if (clip.framed) {
        left = std::max(left, clip.frame.x), right = std::min(right, clip.frame.right());
        bottom = std::max(bottom, clip.frame.y), top = std::min(top, clip.frame.top());
    }
    clip.framed = true;
    clip.frame = {left, bottom, std::max(0.f, right - left), std::max(0.f, top - bottom)};
    b.clips.push_back(clip);
    if (Batch::bound == &b) b.applyClip();
}

void Painter::unclip() {
    auto& b = *batch;
    b.flush();
    if (b.clips.size() < 2) return;
    auto inner = b.clips.back().test;
    b.clips.pop_back();
    if (inner != b.clips.back().test) b.bits--;
    if (Batch::bound == &b) b.applyClip();
}
