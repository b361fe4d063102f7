/*
 * Turns pictures, rectangles and meshes into corners and indices in one shared Batch, telling it
 * with `join` which texture, shader, blend and needs they have before adding them. Drawing goes
 * between a `begin` and an `end`. Clearing, ending and changing a clip flush first, since corners
 * gathered so far belong to the state before. Clips are a stack in the batch: an entry starts as a
 * copy of the one around it and narrows it, so each `clip` needs its `unclip`.
 */
#include "draw/Batch.h"
#include "base/Log.h"
#include <GLES2/gl2.h>

namespace {
using Look = Painter::Batch::Look;

bool isWhole(float f) { return std::abs(f - std::round(f)) < 0.01f; }
}

Painter::Painter() : batch(std::make_unique<Batch>()) {}

Painter::~Painter() = default;

void Painter::begin(Texture& canvas) {
    // Counted in this overload but not in the next, which `fingerprint` uses: redrawing a picture
    // changes later fingerprints, while taking a fingerprint doesn't by itself.
    Batch::picturesChanged++;
    begin(canvas, canvas.size());
}

void Painter::begin(Texture& canvas, Size points) {
    canvas.ready();
    canvas.opaque = false;
    batch->begin(&canvas, points, {{}, canvas.room});
}

void Painter::begin(Size points, Rect place) { batch->begin(nullptr, points, place); }

void Painter::clear(Color color) {
    // Corners still waiting must reach the target before it is wiped, or they would appear on top
    // of the new colour.
    batch->flush();
    batch->bind();
    auto c = premultiplied(color);
    glClearColor(c.r / 255.0f, c.g / 255.0f, c.b / 255.0f, c.a / 255.0f);
    glClear(GL_COLOR_BUFFER_BIT);
}

void Painter::end() {
    batch->flush();
    batch->begin(nullptr, {1, 1}, {0, 0, 1, 1});
}

size_t Painter::fingerprint(Texture& canvas, Size points, const std::function<void()>& draw) {
    begin(canvas, points);
    // While this is set, drawing is hashed. `end` runs before the exchange empties it, so that the
    // last flush still falls under it.
    batch->fingerprint = 0;
    needsStencil = false;
    draw();
    end();
    return *std::exchange(batch->fingerprint, {}) + Batch::picturesChanged;
}

// What is drawn for this colour and blend; false when it can't be seen. A stencil counts whatever its opacity.
bool Painter::settle(Color& color, Blend& blend) const {
    if (batch->clips.back().write) color.a = 255;
    if (blend == Blend::Over) blend = over;
    return color.a > 0 || blend == Blend::Copy;
}

bool Painter::sees(const Rect& box) const { return box.meets({{}, batch->points}); }
float Painter::density() const { return batch->scale.x; }

void Painter::quad(const Frame& picture, const Affine& m, Color color, Blend blend, Shader* shader) {
    auto box = picture.trimmed();
    if (picture.triangles.empty()) return part(picture, box, box, m, color, blend, shader);
    if (!settle(color, blend)) return;
    std::vector<Vertex> corners;
    for (Point p : picture.outline) corners.push_back({m * p, picture.uv(p), color});
    triangles(picture.texture, corners, picture.triangles, blend, shader);
}

void Painter::part(const Frame& picture, Rect from, Rect to, const Affine& m, Color color, Blend blend, Shader* shader) {
    auto texture = picture.texture.get();
    if (!texture || from.width <= 0 || from.height <= 0 || !settle(color, blend)) return;

    // Only what is left of a trimmed picture has pixels.
    auto box = picture.trimmed();
    if (from != box) {
        // If 100 points of `from` are drawn 200 wide, the scale is 2: a kept box that begins 10 in
        // and is 50 wide moves `to` by 20 and makes it 100 wide.
        Point scale(to.width / from.width, to.height / from.height);
        auto left = from.overlap(box);
        if (left.width == 0 || left.height == 0) return;
        to = {to.x + (left.x - from.x) * scale.x, to.y + (left.y - from.y) * scale.y, left.width * scale.x, left.height * scale.y};
        from = left;
    }

    auto at = m.corners(to);
    auto seen = boxAround(at);
    if (!sees(seen)) return;
    texture->ready();

    Point a = picture.uv({from.x, from.y}), b = picture.uv({from.right(), from.top()});
    std::array<Point, 4> uv{a, {b.x, a.y}, {a.x, b.y}, b};
    // In a turned picture u runs along the height, so the two corners between `a` and `b` trade
    // places.
    if (picture.turned) std::swap(uv[1], uv[2]);

    auto pixels = batch->toPixels(seen);
    Size room = texture->room, own(from.width * room.width / picture.sheet.width, from.height * room.height / picture.sheet.height);
    // Upright, at one texel for each pixel and on whole pixels and texels, a picture needs no
    // smoothing even if its texture asks for it. The 0.01 leaves room for float errors.
    bool ownSize = m.b == 0 && m.c == 0 && std::abs(pixels.width - own.width) < 0.01f && std::abs(pixels.height - own.height) < 0.01f &&
                   isWhole(pixels.x) && isWhole(pixels.y) && isWhole(a.x * room.width) && isWhole(a.y * room.height);
    unsigned needs = (texture->smooth && !ownSize ? Look::smoothing : 0) | (!texture->opaque || color.a < 255 || shader ? Look::blending : 0) |
                     (color != white ? Look::tint : 0);
    batch->join({texture, shader, blend, needs, pixels.width * pixels.height}, 4);
    batch->addQuad(at, uv, color);
}

void Painter::fill(const Rect& rectangle, const Affine& m, Color color, Blend blend) {
    if (!settle(color, blend)) return;
    auto at = m.corners(rectangle);
    auto seen = boxAround(at);
    if (!sees(seen)) return;
    auto pixels = batch->toPixels(seen);
    batch->join({nullptr, nullptr, blend, color.a < 255 ? Look::blending : 0, pixels.width * pixels.height}, 4);
    batch->addQuad(at, {}, color);
}

void Painter::triangles(Texture* texture, std::span<const Vertex> corners, std::span<const uint16_t> order, Blend blend, Shader* shader) {
    // Indices have 16 bits, so a mesh with more corners can't be addressed and is dropped whole.
    if (order.empty() || corners.size() > 65535) return;
    if (blend == Blend::Over) blend = over;
    if (texture) texture->ready();
    bool isPlain = std::all_of(corners.begin(), corners.end(), [](auto& c) { return c.color == white; });
    auto& b = *batch;
    b.join({texture, shader, blend, Look::blending | (texture && texture->smooth ? Look::smoothing : 0) | (isPlain ? 0 : Look::tint)}, corners.size());
    // Taken after `join`, just before the corners go in: with 8 corners already there, index 2 of
    // this mesh becomes 10.
    auto first = b.corners.size();
    for (auto& c : corners) b.add(c.at, c.uv, c.color);
    for (auto i : order) b.order.push_back(uint16_t(first + i));
}

void Painter::clip(const std::function<void()>& drawStencil, float threshold, bool inverted) {
    auto& b = *batch;
    b.flush();
    auto clip = b.clips.back();
    // Pushed before the test for failure, so that the caller's `unclip` has an entry to pop even
    // when the clip is refused.
    b.clips.push_back(clip);
    if (b.bits == 8 || !b.canvas) return log("Too many clips inside each other");
    // Each nested stencil has a bit of its own: the third gets 1 << 2 = 4, and what is drawn
    // inside it tests 1 | 2 | 4 = 7.
    auto bit = uint8_t(1 << b.bits++);

    auto& drawing = b.clips.back();
    drawing.write = bit;
    drawing.erases = inverted;
    drawing.threshold = threshold;
    b.clipChanged = true;
    if (b.fingerprint) {
        *b.fingerprint += 1 + inverted;           // counts even when its stencil is empty
        needsStencil = true;
    } else {
        b.bind();
        // An inverted clip starts with its bit set everywhere, and the stencil's shapes erase it.
        glClearStencil(inverted ? bit : 0);
        if (!clip.test) glStencilMask(0xff);      // wiping it whole is quicker
        glClear(GL_STENCIL_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        glStencilMask(bit);
    }
    drawStencil();
    b.flush();

    clip.test |= bit;
    b.clips.back() = clip;
    b.clipChanged = true;
}

void Painter::clip(const Rect& world) {
    auto& b = *batch;
    b.flush();
    auto clip = b.clips.back();
    auto r = b.toPixels(world);
    // The edges are rounded, not the width, so that neighbours still meet: 10.4 to 20.6 becomes 10
    // to 21, 11 pixels wide.
    Point corner{std::round(r.x), std::round(r.y)};
    Rect frame(corner, Size(std::round(r.right()) - corner.x, std::round(r.top()) - corner.y));
    clip.frame = clip.framed ? frame.overlap(clip.frame) : frame;
    clip.framed = true;
    b.clips.push_back(clip);
    b.clipChanged = true;
}

void Painter::unclip() {
    auto& b = *batch;
    b.flush();
    // The bottom entry stays, as other methods read `clips.back()` without asking.
    if (b.clips.size() < 2) return;
    auto inner = b.clips.back().test;
    b.clips.pop_back();
    // Only a stencil clip that got its bit changed `test`. Rectangles and refused stencils took
    // none, so they give none back.
    if (inner != b.clips.back().test) b.bits--;
    b.clipChanged = true;
}
