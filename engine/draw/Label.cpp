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

void Label::fit(float width) {
    if (size.width <= width) return;
    look.size = std::max(1.0f, std::floor(look.size * width / size.width));
    layOut();
}

static bool closes(char32_t c) { return std::u32string_view(U".,!?:;)]}'\"…~”’、。").find(c) != std::u32string_view::npos; }

void Label::layOut() {
    auto& font = Typeface::of(look.font);
    auto advance = [&](char32_t c) { return font.advance(c) * look.size + look.letterSpacing; };
    auto finish = [&](std::u32string_view line) {
        while (look.wrap > 0 && !line.empty() && line.back() == ' ') line.remove_suffix(1);
        float width = line.empty() ? 0 : -look.letterSpacing;
        for (char32_t c : line) width += advance(c);
        lines.push_back({std::u32string(line), width});
    };

    lines.clear();
    std::u32string all = letters(words);
    std::erase_if(all, [](char32_t c) { return (c < ' ' && c != '\n') || c == 0x200B || c == 0xFEFF || (c >= 0xFE00 && c <= 0xFE0F); });
    size_t start = 0, word = 0;            // of the present line, and of its last word
    float width = 0;
    for (size_t i = 0; i < all.size(); i++) {
        if (all[i] == '\n') {
            finish({&all[start], i - start});
            start = word = i + 1;
            width = 0;
            continue;
        }
        if (i > start && all[i - 1] == ' ') word = i;
        width += advance(all[i]);
        if (look.wrap <= 0 || all[i] == ' ' || width - look.letterSpacing <= look.wrap || i == start) continue;

        size_t next = word > start ? word : i;
        while (next == i && next > start + 1 && closes(all[next])) next--;  // no line begins with a full stop
        finish({&all[start], next - start});
        start = word = next;
        width = 0;
        i = next - 1;
    }
    finish({all.data() + start, all.size() - start});

    float widest = 0;
    for (auto& line : lines) widest = std::max(widest, line.width);
    float lineHeight = look.lineHeight > 0 ? look.lineHeight : font.lineHeight * look.size;
    size = {look.wrap > 0 ? look.wrap : widest, look.height > 0 ? look.height : lineHeight * lines.size()};
    painted = 0;
}

namespace {
// A sheet of coverage that letters are put on.
struct Ink {
    int left, top, width, height;          // y downwards
    std::vector<uint8_t> cover = std::vector<uint8_t>(size_t(width) * height);

    void put(const Typeface::Ink& letter, int x, int y) {
        x += letter.left - left;
        y -= letter.top + top;
        for (int row = std::max(0, -y); row < letter.height && y + row < height; row++)
            for (int col = std::max(0, -x); col < letter.width && x + col < width; col++) {
                auto& to = cover[size_t(y + row) * width + x + col];
                to = std::max(to, letter.cover[size_t(row) * letter.width + col]);
            }
    }
    int at(int x, int y) const { return x < 0 || y < 0 || x >= width || y >= height ? 0 : cover[size_t(y) * width + x]; }
};

// Colours that lie over each other.
struct Mix {
    float r = 0, g = 0, b = 0, a = 0;      // premultiplied
    void add(Color c, int cover) {
        float over = c.a * cover / 65025.0f;
        r = r * (1 - over) + c.r * over;
        g = g * (1 - over) + c.g * over;
        b = b * (1 - over) + c.b * over;
        a = a * (1 - over) + over;
    }
    void write(uint8_t* to) const {
        if (a <= 0) return;
        to[0] = uint8_t(r / a + 0.5f);
        to[1] = uint8_t(g / a + 0.5f);
        to[2] = uint8_t(b / a + 0.5f);
        to[3] = uint8_t(a * 255 + 0.5f);
    }
};
}

// Letters stand on whole pixels, counted from the point that the label stands by: so it is sharp wherever
// it has a whole position, and glides when it moves.
void Label::paint(float sharpness) {
    painted = sharpness;
    shown = nullptr;
    auto& font = Typeface::of(look.font);
    int pixels = std::max(1, int(std::lround(look.size * sharpness)));
    int outline = look.outline > 0 ? std::max(1, int(std::lround(look.outline * sharpness))) : 0;
    int shadowX = int(std::lround(look.shadowOffset.x * sharpness)), shadowY = -int(std::lround(look.shadowOffset.y * sharpness));
    bool shadowed = look.shadow.a > 0;
    Point foot{anchor.x * size.width, anchor.y * size.height};

    struct Placed { char32_t letter; int x, y; };
    std::vector<Placed> placed;
    int left = INT_MAX, right = INT_MIN, top = INT_MAX, bottom = INT_MIN;
    float lineHeight = look.lineHeight > 0 ? look.lineHeight : font.lineHeight * look.size;
    float y = size.height - lineHeight / 2 - font.middle * look.size;
    for (auto& line : lines) {
        float room = size.width - line.width;
        float x = look.align == Align::Left ? 0 : look.align == Align::Right ? room : room / 2;
        for (char32_t c : line.letters) {
            Placed at{c, int(std::lround((x - foot.x) * sharpness)), int(std::lround((foot.y - y) * sharpness))};
            x += font.advance(c) * look.size + look.letterSpacing;
            if (c == ' ') continue;
            placed.push_back(at);
            auto& ink = font.ink(c, pixels, outline);
            left = std::min(left, at.x + ink.left);
            right = std::max(right, at.x + ink.left + ink.width);
            top = std::min(top, at.y - ink.top);
            bottom = std::max(bottom, at.y - ink.top + ink.height);
        }
        y -= lineHeight;
    }
    if (placed.empty()) return;
    if (shadowed) {
        left += std::min(0, shadowX);
        right += std::max(0, shadowX);
        top += std::min(0, shadowY);
        bottom += std::max(0, shadowY);
    }

    Ink inner{left, top, right - left, bottom - top};
    for (auto& p : placed) inner.put(font.ink(p.letter, pixels), p.x, p.y);
    Ink outer = inner;
    if (outline) for (auto& p : placed) outer.put(font.ink(p.letter, pixels, outline), p.x, p.y);

    Image image(inner.width, inner.height);
    for (int row = 0, i = 0; row < inner.height; row++)
        for (int col = 0; col < inner.width; col++, i++) {
            int shade = shadowed ? outer.at(col - shadowX, row - shadowY) : 0;
            if (!shade && !outer.cover[i]) continue;
            Mix mix;
            if (shade) mix.add(look.shadow, shade);
            if (outline) mix.add(look.outlineColor, outer.cover[i]);
            mix.add(look.color, inner.cover[i]);
            mix.write(&image.pixels[size_t(i) * 4]);
        }
    shown = Frame::whole(Texture::from(image));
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
