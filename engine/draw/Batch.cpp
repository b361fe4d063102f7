/*
 * Gathers corners and indices so that many shapes go to OpenGL in one draw. `begin` sets the
 * target; for each shape, `join` has to come first, as it decides whether the shape can share the
 * waiting draw, and then its corners are added. `flush` draws what waits, or only hashes it while
 * there is a fingerprint. OpenGL has one state for all batches, so `bound` tells whose it is, and
 * a batch that takes over makes the other draw first. Clips are read at the flush, so what waits
 * must be flushed before they change.
 */
#include "draw/Batch.h"
#include "device/Window.h"
#include "draw/Program.h"
#include <GLES2/gl2.h>
#include <cstring>

namespace {
constexpr float largePixels = 64 * 64;

// Mesa's software renderer has a fast path, four times as quick. It takes upright rectangles, in calls whose
// number of corners is a multiple of six, with shaders that only multiply, all in full precision; on pictures
// with blue first and without a stencil.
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

const Program* build(const char* main) { return Program::build(precise + "void main() {" + main + "}"); }

Painter::Batch* bound = nullptr;                  // the one that OpenGL draws for
}

Color premultiplied(Color c) {
    if (c.a == 255) return c;
    // Adding 127 rounds to the nearest: 3 at alpha 128 is 384 / 255, about 1.5, and becomes 511 /
    // 255 = 2, where plain division would give 1.
    return {(c.r * c.a + 127) / 255, (c.g * c.a + 127) / 255, (c.b * c.a + 127) / 255, c.a};
}

bool Painter::Batch::isByProcessor() {
    window::needContext();
    // Asked once, then kept. The context must exist by now: without one glGetString gives null,
    // which strstr can't take.
    static bool is = strstr(reinterpret_cast<const char*>(glGetString(GL_RENDERER)), "llvmpipe");
    return is;
}

Painter::Batch::~Batch() {
    // Otherwise the next batch to begin or bind would flush through a dangling pointer.
    if (bound == this) bound = nullptr;
}

void Painter::Batch::begin(Texture* on, Size onPoints, Rect place) {
    if (bound && bound != this) bound->flush();
    // Even if this batch was bound, its next draw then sets the viewport and clip again.
    bound = nullptr;
    canvas = on;
    points = onPoints;
    pixels = place.size();
    origin = {place.x, place.y};
    scale = {pixels.width / points.width, pixels.height / points.height};
    clips.assign(1, {});
    bits = 0;
}

void Painter::Batch::join(const Look& next, size_t count) {
    bool isLarge = next.pixels > largePixels;
    // Indices have 16 bits, hence the limit on corners. Shapes with a shader aren't joined, as its
    // values are set once for a draw.
    bool fits = !order.empty() && texture == next.texture && look.blend == next.blend && !shader && !next.shader && corners.size() + count <= 65535;
    // A large shape neither takes on needs from its neighbours nor gets them added later. An
    // opaque picture of 100 x 100 pixels after small tinted ones starts a new draw; one of 64 x 64
    // isn't large yet and joins.
    bool costs = (large && next.needs & ~look.needs) || (isLarge && look.needs & ~next.needs);
    if (!fits || costs) {
        flush();
        look = next;
        texture = next.texture;
        shader = next.shader;
        large = isLarge;
    }
    look.needs |= next.needs;
    large |= isLarge;
}

// Adds no index: the corner is drawn only once `order` names it.
void Painter::Batch::add(Point at, Point uv, Color color) { corners.push_back({at, uv, premultiplied(color)}); }

void Painter::Batch::addQuad(const std::array<Point, 4>& at, const std::array<Point, 4>& uv, Color color) {
    auto first = uint16_t(corners.size());
    auto c = premultiplied(color);
    corners.insert(corners.end(), {{at[0], uv[0], c}, {at[1], uv[1], c}, {at[2], uv[2], c}, {at[3], uv[3], c}});
    auto corner = [first](int i) { return uint16_t(first + i); };
    // Corners 1 and 2 are the shared diagonal, so `at` goes in a zigzag, not around the edge. With
    // first = 8 the indices are 8, 9, 10 and 10, 9, 11.
    order.insert(order.end(), {first, corner(1), corner(2), corner(2), corner(1), corner(3)});
}

// The view's y grows upwards, a picture's rows go down.
Rect Painter::Batch::toPixels(const Rect& r) const {
    Rect p(r.x * scale.x, r.y * scale.y, r.width * scale.x, r.height * scale.y);
    // In a picture 100 pixels high, a rectangle whose top is at 30 begins at row 70.
    if (canvas) p.y = pixels.height - p.top();
    return p;
}

void Painter::Batch::bind() {
    if (bound != this) {
        // This must precede the change of `bound`: the other batch still finds itself bound and
        // draws with its own viewport.
        if (bound) bound->flush();
        bound = this;
        glViewport(int(origin.x), int(origin.y), int(pixels.width), int(pixels.height));
        clipChanged = true;
    }
    if (std::exchange(clipChanged, false)) applyClip();
}

void Painter::Batch::applyClip() const {
    auto& clip = clips.back();
    glBindFramebuffer(GL_FRAMEBUFFER, canvas ? canvas->framebuffer(clip.needsStencil()) : 0);
    (clip.needsStencil() ? glEnable : glDisable)(GL_STENCIL_TEST);
    // The mask limits the comparison to `test`, while the whole reference is what gets written,
    // through the mask of `write`. With test 1 and write 2, pixels that have bit 1 get bit 2 as
    // well; when erasing, the reference is 1 and bit 2 is cleared.
    glStencilFunc(GL_EQUAL, clip.test | (clip.erases ? 0 : clip.write), clip.test);
    glStencilOp(GL_KEEP, GL_KEEP, GL_REPLACE);
    glStencilMask(clip.write);
    bool colors = !clip.write;
    glColorMask(colors, colors, colors, colors);
    (clip.framed ? glEnable : glDisable)(GL_SCISSOR_TEST);
    if (clip.framed) glScissor(int(origin.x + clip.frame.x), int(origin.y + clip.frame.y), int(clip.frame.width), int(clip.frame.height));
}

const Program* Painter::Batch::program() const {
    static auto picture = build("gl_FragColor = texture2D(u_texture, v_uv);");
    static auto tinted = build("gl_FragColor = texture2D(u_texture, v_uv) * v_color;");
    static auto plain = build("gl_FragColor = v_color;");
    static auto stencil = build("if (texture2D(u_texture, v_uv).a <= u_threshold) discard; gl_FragColor = vec4(1.0);");
    // At threshold 1 the stencil shader would discard every pixel, so the plain one marks the
    // whole shape instead.
    if (clips.back().write) return texture && clips.back().threshold < 1 ? stencil : plain;
    if (shader) return shader->program;
    return !texture ? plain : look.needs & Look::tint ? tinted : picture;
}

void Painter::Batch::setTexture() const {
    glBindTexture(GL_TEXTURE_2D, texture->id);
    bool soft = look.needs & Look::smoothing;
    // OpenGL keeps the filter with the texture, so it needs setting only when it differs from the
    // last use.
    if (texture->sampledSoft == soft) return;
    texture->sampledSoft = soft;
    for (auto filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) glTexParameteri(GL_TEXTURE_2D, filter, soft ? GL_LINEAR : GL_NEAREST);
}

void Painter::Batch::setBlend() const {
    // Over with nothing shining through equals a copy, and without blending the old pixels needn't
    // be read.
    bool covers = look.blend == Blend::Copy || (look.blend == Blend::Over && !(look.needs & Look::blending));
    (covers ? glDisable : glEnable)(GL_BLEND);
    switch (look.blend) {
    // The source factor is one because colours are already multiplied by their alpha.
    case Blend::Over: glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA); break;
    case Blend::Add: glBlendFunc(GL_ONE, GL_ONE); break;
    case Blend::Multiply: glBlendFunc(GL_DST_COLOR, GL_ONE_MINUS_SRC_ALPHA); break;
    case Blend::Screen: glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_COLOR); break;
    case Blend::Erase: glBlendFunc(GL_ZERO, GL_ONE_MINUS_SRC_ALPHA); break;
    case Blend::Copy: break;
    }
}

void Painter::Batch::flush() {
    if (order.empty()) return;
    fingerprint ? note() : draw();
    corners.clear();
    order.clear();
    texture = nullptr;
    shader = nullptr;
}

// All that `draw` depends on.
void Painter::Batch::note() {
    auto bytes = [this](const void* data, size_t size) {
        *fingerprint = *fingerprint * 1'000'003 + std::hash<std::string_view>()({static_cast<const char*>(data), size});
    };
    auto values = [&](const auto&... value) { (bytes(&value, sizeof value), ...); };
    auto& clip = clips.back();
    bytes(corners.data(), corners.size() * sizeof(Corner));
    bytes(order.data(), order.size() * sizeof(uint16_t));
    // Values go in one by one, so no padding bytes get hashed. The texture counts by address, not
    // by its pixels.
    values(texture.get(), program(), look.blend, look.needs, clip.test, clip.write, clip.erases, clip.threshold, clip.framed, clip.frame);
    if (shader) for (auto& [name, value] : shader->values) values(value);
}

void Painter::Batch::draw() {
    bind();
    auto used = program();
    glUseProgram(used->id);
    float up = canvas ? -1 : 1;
    // Maps points to OpenGL's -1 to 1: at a width of 1024, x = 512 becomes 0. On a canvas y is
    // flipped, as in `toPixels`.
    glUniform4f(used->view, 2 / points.width, up * 2 / points.height, -1, -up);
    if (used->threshold >= 0) glUniform1f(used->threshold, clips.back().threshold);
    if (shader) for (auto& [name, value] : shader->values) glUniform1f(glGetUniformLocation(used->id, name.c_str()), value);
    if (texture) setTexture();
    setBlend();

    auto data = corners.data();
    // These point into `corners` itself, which mustn't change until the last call below.
    glVertexAttribPointer(Program::at, 2, GL_FLOAT, false, sizeof(Corner), &data->at);
    glVertexAttribPointer(Program::uv, 2, GL_FLOAT, false, sizeof(Corner), &data->uv);
    glVertexAttribPointer(Program::color, 4, GL_UNSIGNED_BYTE, true, sizeof(Corner), &data->color);
    for (auto place : {Program::at, Program::uv, Program::color}) glEnableVertexAttribArray(place);
    // 400 quads make 2400 indices, sent as 1020, 1020 and 360; no triangle is split.
    for (size_t i = 0; i < order.size(); i += cornersInACall) {
        glDrawElements(GL_TRIANGLES, int(std::min(cornersInACall, order.size() - i)), GL_UNSIGNED_SHORT, &order[i]);
    }
}
