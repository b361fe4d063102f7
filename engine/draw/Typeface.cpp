/*
 * Measures and draws single letters with SDL_ttf. Widths come from one large cut and are kept as
 * fractions of the font size; pictures come from a cut for each pixel size and outline, and are
 * kept until a limit is passed. Both ways first ask lenderOf, which may name a device font for a
 * letter that this one lacks.
 */
#include "draw/Typeface.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "device/Files.h"
#include <SDL_ttf.h>
#include <algorithm>

constexpr int measuredAt = 1000;   // pixels: fine enough that widths scale to any size
constexpr int cutsKept = 48;
// Bytes of cover, one for each pixel.
constexpr size_t inkKept = 16 << 20;
constexpr const char* deviceFonts[] = {
    "/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf", "/usr/share/fonts/opentype/noto/NotoSansCJK-Bold.ttc",
    "/system/fonts/Roboto-Regular.ttf", "/system/fonts/NotoSansCJK-Regular.ttc",
};

struct Typeface::Cut {
    std::shared_ptr<TTF_Font> font;
    int outline = 0;
    std::unordered_map<char32_t, Ink> inks;
    Ink draw(char32_t letter) const;
};

Typeface& Typeface::of(const std::string& file) {
    static auto& all = *new std::map<std::string, std::unique_ptr<Typeface>>;  // as long as the process
    auto& face = all[file];
    // A file that can't be read gets a face too, so it is tried and reported only once.
    if (!face) face.reset(new Typeface(file));
    return *face;
}

Typeface::Typeface(const std::string& file) {
    if (!TTF_WasInit()) TTF_Init();
    if (auto read = files::read(file)) bytes = std::move(*read);
    measure = cut(measuredAt, 0);
    if (!measure->font) {
        missing("No font", file);
        return;
    }
    auto font = measure->font.get();
    lineHeight = TTF_FontLineSkip(font) / float(measuredAt);
    int bottom = 0, top = 0;
    // As a fraction of the font size: an H from 0 to 730 gives 365 / 1000 = 0.365.
    if (TTF_GlyphMetrics32(font, 'H', nullptr, nullptr, &bottom, &top, nullptr) == 0) middle = (bottom + top) / 2.0f / measuredAt;
}

std::shared_ptr<Typeface::Cut> Typeface::cut(int pixels, int outline) const {
    auto made = std::make_shared<Cut>();
    made->outline = outline;
    if (bytes.empty()) return made;
    // SDL reads from these bytes without copying them, so they must stay unchanged while any cut
    // is open. The 1 leaves closing the stream to SDL_ttf. The deleter also runs for a null font,
    // hence its check.
    made->font = {TTF_OpenFontRW(SDL_RWFromConstMem(bytes.data(), int(bytes.size())), 1, pixels), [](TTF_Font* f) { if (f) TTF_CloseFont(f); }};
    if (!made->font) return made;
    // Hinting would fit letters to the pixel grid, and widths measured at 1000 pixels would no
    // longer scale to small sizes.
    TTF_SetFontHinting(made->font.get(), TTF_HINTING_NONE);
    TTF_SetFontOutline(made->font.get(), outline);
    return made;
}

bool Typeface::has(char32_t letter) const { return measure->font && TTF_GlyphIsProvided32(measure->font.get(), letter); }

Typeface& Typeface::lenderOf(char32_t letter) {
    if (letter > '~' && !has(letter))
        for (auto file : deviceFonts)
            if (files::exists(file) && of(file).has(letter)) return of(file);
    return *this;
}

float Typeface::advance(char32_t letter) {
    // Goes one step at most: a lender has the letter, so its own lenderOf returns itself.
    if (auto& lender = lenderOf(letter); &lender != this) return lender.advance(letter);
    // The 0.5 stays for a letter that can't be measured, and it isn't tried again.
    auto [found, isNew] = advances.try_emplace(letter, 0.5f);
    int pixels = 0;
    if (isNew && measure->font && TTF_GlyphMetrics32(measure->font.get(), letter, nullptr, nullptr, nullptr, nullptr, &pixels) == 0)
        found->second = pixels / float(measuredAt);
    return found->second;
}

const Typeface::Ink& Typeface::ink(char32_t letter, int pixels, int outline) {
    if (auto& lender = lenderOf(letter); &lender != this) return lender.ink(letter, pixels, outline);
    auto sized = cuts.find({pixels, outline});
    if (sized != cuts.end())
        if (auto found = sized->second->inks.find(letter); found != sized->second->inks.end()) return found->second;

    // Clearing ends the life of inks returned earlier, so a caller must be done with one before
    // asking for the next. The measuring cut is held apart and survives.
    if (cuts.size() > cutsKept || inked > inkKept) {
        cuts.clear();
        inked = 0;
    }
    auto& into = cuts[{pixels, outline}];
    if (!into) into = cut(pixels, outline);
    // An empty ink is kept as well, so a letter that can't be drawn is not tried at each call.
    auto& ink = into->inks[letter] = into->draw(letter);
    inked += ink.cover.size();
    return ink;
}

Typeface::Ink Typeface::Cut::draw(char32_t letter) const {
    int left = 0, top = 0;
    if (!font || TTF_GlyphMetrics32(font.get(), letter, &left, nullptr, nullptr, &top, nullptr) != 0) return {};
    std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)> drawn(TTF_RenderGlyph32_Blended(font.get(), letter, {255, 255, 255, 255}), SDL_FreeSurface);
    if (!drawn) return {};
    // SDL's picture begins at the pen, or further left for letters that reach there; its rows begin at the
    // font's top, or higher for letters that reach there. An outline widens both.
    Ink ink{.left = std::min(left, 0) - outline, .top = std::max(TTF_FontAscent(font.get()), top) - outline,
            .width = drawn->w, .height = drawn->h, .cover = std::vector<uint8_t>(size_t(drawn->w) * drawn->h)};
    // The letter is drawn in white, so its shape is in the alpha, the top byte of each pixel. Rows
    // are found by pitch, as they may be longer than the width.
    for (int y = 0; y < ink.height; y++) {
        auto row = reinterpret_cast<const uint32_t*>(static_cast<const char*>(drawn->pixels) + y * drawn->pitch);
        for (int x = 0; x < ink.width; x++) ink.cover[size_t(y) * ink.width + x] = row[x] >> 24;
    }
    return ink;
}
