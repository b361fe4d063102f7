/*
 * Lays text out in lines at once, but paints it into a texture only when it is drawn. A change of
 * text, style or fit runs layOut, which sets the lines and the size and marks the picture as
 * stale. Draw works out how many pixels a point needs and calls paint if that differs from the
 * last time. Paint gathers the cover of all letters, mixes shadow, outline and letter for each
 * pixel, and remembers where the picture lies.
 */
#include "draw/Label.h"
#include "base/Text.h"
#include "draw/Typeface.h"

Ref<Label> Label::create(const std::string& text, TextStyle style) {
    auto label = make<Label>();
    label->words = text;
    label->look = std::move(style);
    label->layOut();
    return label;
}

Ref<Label> Label::create(const std::string& text, float size, Color color) {
    return create(text, {.size = size, .color = color});
}

void Label::setText(const std::string& text) {
    if (text == words) return;
    words = text;
    layOut();
}

void Label::setStyle(TextStyle style) {
    if (style == look) return;
    look = std::move(style);
    layOut();
}

// Starts from the width of the last layout and rounds down to a whole size: 24 at a width of 300,
// fitted to 200, becomes 16. It stops at 1.
void Label::fit(float width) {
    if (size.width <= width) return;
    look.size = std::max(1.0f, std::floor(look.size * width / size.width));
    layOut();
}

// These are dropped before anything is measured, so they take no room and leave no mark. Of a
// carriage return and line feed only the latter stays, and breaks the line once.
static bool isUnseen(char32_t c) { return (c < ' ' && c != '\n') || c == 0x200B || c == 0xFEFF || (c >= 0xFE00 && c <= 0xFE0F); }
static bool closes(char32_t c) { return std::u32string_view(U".,!?:;)]}'\"…~”’、。").find(c) != std::u32string_view::npos; }

// The style gives points, the typeface a factor of the letter size.
float Label::lineHeight() const { return look.lineHeight > 0 ? look.lineHeight : Typeface::of(look.font).lineHeight * look.size; }

void Label::layOut() {
    breakLines();
    float widest = 0;
    for (auto& line : lines) widest = std::max(widest, line.width);
    // A wrapped label keeps its full wrap width even if its lines are shorter, and aligns them
    // within it.
    size = {look.wrap > 0 ? look.wrap : widest, lineHeight() * lines.size()};
    // Draw never asks for a sharpness of 0, so the next one paints anew.
    painted = 0;
}

void Label::breakLines() {
    auto& font = Typeface::of(look.font);
    auto advance = [&](char32_t c) { return font.advance(c) * look.size + look.letterSpacing; };
    auto finish = [&](std::u32string_view line) {
        while (look.wrap > 0 && !line.empty() && line.back() == ' ') line.remove_suffix(1);
        // Every letter brings its spacing, but the last needs none: three letters of 10 with a
        // spacing of 2 make 34.
        float width = line.empty() ? 0 : -look.letterSpacing;
        for (char32_t c : line) width += advance(c);
        lines.push_back({std::u32string(line), width});
    };

    lines.clear();
    constexpr size_t most = 4000;          // nobody reads more, and no memory holds every text that a damaged file may have
    std::u32string all = letters(words);
    std::erase_if(all, isUnseen);
    if (all.size() > most) all.resize(most);
    size_t start = 0, word = 0;            // of the present line, and of its last word
    float width = 0;
    for (size_t i = 0; i < all.size(); i++) {
        if (all[i] == '\n') {
            finish({&all[start], i - start});
            start = word = i + 1;
            width = 0;
            continue;
        }
        // A word begins after a space; this is where the line may break.
        if (i > start && all[i - 1] == ' ') word = i;
        width += advance(all[i]);
        // Spaces may hang over the end, as finish cuts them off. A letter that is alone on its
        // line stays however wide it is, or the loop would never get past it.
        if (look.wrap <= 0 || all[i] == ' ' || width - look.letterSpacing <= look.wrap || i == start) continue;

        // Breaks before the last word, or inside it if it fills the line. With letters of 10 and a
        // wrap of 40, "aa bb" goes over at its last letter and breaks at 3. A closing mark takes
        // the letter before it along: "abcd." becomes "abc" and "d.".
        size_t next = word > start ? word : i;
        while (next == i && next > start + 1 && closes(all[next])) next--;  // no line begins with a full stop
        finish({&all[start], next - start});
        start = word = next;
        width = 0;
        // The loop's own step then lands on next, and the letters carried over are measured again
        // for the new line.
        i = next - 1;
    }
    // Runs for empty text too, so there is always at least one line, and a height.
    finish({all.data() + start, all.size() - start});
}

namespace {
// Where the pen stands for a letter, in pixels, y downwards.
struct Placed { char32_t letter; int x, y; };

// How far letters cover each pixel, 0 to 255.
struct Ink {
    int left = 0, right = 0, top = 0, bottom = 0;
    std::vector<uint8_t> cover;

    // Goes over the letters twice: first for the bounds of all their ink, then to put them into a
    // field of just that size.
    Ink(Typeface& font, const std::vector<Placed>& letters, int pixels, int outline) {
        if (letters.empty()) return;
        left = top = INT_MAX, right = bottom = INT_MIN;
        for (auto [letter, x, y] : letters) {
            auto& ink = font.ink(letter, pixels, outline);
            left = std::min(left, x + ink.left), right = std::max(right, x + ink.left + ink.width);
            top = std::min(top, y - ink.top), bottom = std::max(bottom, y - ink.top + ink.height);
        }
        cover.resize(size_t(right - left) * size_t(bottom - top));
        for (auto [letter, x, y] : letters) put(font.ink(letter, pixels, outline), x, y);
    }
    void put(const Typeface::Ink& ink, int x, int y) {
        auto from = ink.cover.begin();
        for (int row = 0; row < ink.height; row++) {
            auto to = cover.begin() + long(y - ink.top + row - top) * (right - left) + (x + ink.left - left);
            // The stronger cover wins; a sum could run past 255 where neighbours overlap.
            for (int i = 0; i < ink.width; i++, to++, from++) *to = std::max(*to, *from);
        }
    }
    // Outside its bounds there is no ink, so fields of different bounds can be asked for the same
    // pixel.
    int at(int x, int y) const { return x < left || y < top || x >= right || y >= bottom ? 0 : cover[size_t(y - top) * (right - left) + x - left]; }
};

// Colours that lie over each other.
struct Mix {
    float r = 0, g = 0, b = 0, a = 0;      // premultiplied
    void add(Color c, int cover) {
        // Alpha and cover both run to 255, hence 255 * 255: a solid colour with a cover of 51
        // counts 0.2.
        float over = c.a * cover / 65025.0f;
        r = r * (1 - over) + c.r * over;
        g = g * (1 - over) + c.g * over;
        b = b * (1 - over) + c.b * over;
        a = a * (1 - over) + over;
    }
    Color color() const { return a > 0 ? Color(int(r / a + 0.5f), int(g / a + 0.5f), int(b / a + 0.5f), int(a * 255 + 0.5f)) : clear; }
};
}

void Label::paint(float sharpness) {
    // Set before the early return below, so that a text without ink is not tried again at every
    // draw.
    painted = sharpness;
    shown = nullptr;
    auto toPixels = [sharpness](float points) { return int(std::lround(points * sharpness)); };
    auto& font = Typeface::of(look.font);
    Point foot{anchor.x * size.width, anchor.y * size.height};

    // Letters stand on whole pixels, counted from the point that the label stands by: so it is sharp wherever
    // it has a whole position, and glides when it moves.
    std::vector<Placed> placed;
    // The baseline that puts the font's middle on the middle of the first line; y points upwards
    // here and is turned round for the letters.
    float y = size.height - lineHeight() / 2 - font.middle * look.size;
    for (auto& line : lines) {
        float room = size.width - line.width;
        float x = look.align == Align::Left ? 0 : look.align == Align::Right ? room : room / 2;
        for (char32_t c : line.letters) {
            // Each place is rounded from the exact pen position, so errors don't add up along the
            // line.
            if (c != ' ') placed.push_back({c, toPixels(x - foot.x), toPixels(foot.y - y)});
            x += font.advance(c) * look.size + look.letterSpacing;
        }
        y -= lineHeight();
    }

    int pixels = std::max(1, toPixels(look.size)), outline = look.outline > 0 ? std::max(1, toPixels(look.outline)) : 0;
    Ink inner(font, placed, pixels, 0), outer = outline ? Ink(font, placed, pixels, outline) : inner;
    // Pixels count downwards: an offset of -2 points at a sharpness of 2 puts the shadow 4 pixels
    // lower.
    int shadowX = look.shadow.a ? toPixels(look.shadowOffset.x) : 0, shadowY = look.shadow.a ? -toPixels(look.shadowOffset.y) : 0;
    int left = outer.left + std::min(0, shadowX), right = outer.right + std::max(0, shadowX);
    int top = outer.top + std::min(0, shadowY), bottom = outer.bottom + std::max(0, shadowY);
    if (left == right || top == bottom) return;

    // Letter and outline together cast the shadow, and the outline's colour lies under the
    // letter's soft edge as well.
    auto whole = [&](int x, int y) { return std::max(inner.at(x, y), outer.at(x, y)); };
    Image image(right - left, bottom - top);
    for (int y = top; y < bottom; y++)
        for (int x = left; x < right; x++) {
            int edge = whole(x, y), shade = look.shadow.a ? whole(x - shadowX, y - shadowY) : 0;
            if (!edge && !shade) continue;
            Mix mix;
            mix.add(look.shadow, shade);
            if (outline) mix.add(look.outlineColor, edge);
            mix.add(look.color, inner.at(x, y));
            image.set(x - left, y - top, mix.color());
        }
    shown = Frame::whole(Texture::from(image));
    // Back to points, y upwards: the picture's lower-left corner as seen from the label's.
    corner = foot + Point(left, -bottom) / sharpness;
}

void Label::draw(Painter& painter, const Affine& world, Color tint) {
    // Sharp on any screen, and when enlarged; a little breathing does not paint it anew.
    float scale = std::sqrt(std::abs(world.a * world.d - world.b * world.c));
    float sharpness = painter.density() * std::clamp(std::round(scale * 2) / 2, 1.0f, 4.0f);
    if (sharpness != painted) paint(sharpness);
    if (!shown) return;
    Affine place = world * Affine{1 / sharpness, 0, 0, 1 / sharpness, corner.x, corner.y};
    painter.quad(*shown, place, tint, blend, shader);
}
