#include "Album.h"
#include "Engine.h"
#include "device/Window.h"
#include "driver/Sight.h"
#include <filesystem>

namespace {
constexpr Size cell{660, 396};
constexpr float gap = 6, caption = 34;
constexpr int columns = 3;
constexpr float newShare = 0.06f;          // of a picture's pixels: less is only a breath or a blink
constexpr size_t mostStrokes = 12;         // the last ones; more would hide the picture

Ref<Node> fingersWay(const Album::Strokes& strokes) {
    auto way = Drawing::create();
    for (auto [colour, width] : {std::pair{Color(255, 255, 255, 150), 5.0f}, {Color(220, 0, 120), 2.0f}})
        for (size_t i = strokes.size() - std::min(strokes.size(), mostStrokes); i < strokes.size(); i++) {
            way->circle(strokes[i].front(), 13, colour, width + 1);
            for (size_t j = 1; j < strokes[i].size(); j++) way->line(strokes[i][j - 1], strokes[i][j], colour, width);
        }
    return way;
}

// If nobody will look at the picture, it is enough to test that all can be drawn.
void drawNothing() {
    static auto view = Texture::canvas(int(engine().view.width), int(engine().view.height));
    Painter painter;
    painter.fingerprint(*view, engine().view, [&] { engine().draw(painter); });
}
}

Album::Album(std::string path) : folder(std::filesystem::absolute(path)) {
    std::filesystem::remove_all(folder);
    std::filesystem::create_directories(folder);
}

void Album::keep(Look look) {
    auto file = look.name;
    std::ranges::replace_if(file, [](char letter) { return letter == ' ' || letter == '/'; }, '-');
    look.picture.saveJpeg(fmt::format("{}/{:02}-{}.jpg", folder, looks.size() + 1, file), 95);
    looks.push_back(std::move(look));
}

void Album::take(const std::string& name, const std::string& remark, Strokes strokes, bool onlyIfNew) {
    if (!isWanted) return drawNothing();
    auto picture = window::picture();
    auto isAlike = [&](const Look& old) {
        return old.name == name && sight::differingPixels(old.picture, picture) < newShare * picture.width * picture.height;
    };
    if (!onlyIfNew || std::ranges::none_of(looks, isAlike)) keep({name, remark, std::move(picture), std::move(strokes)});
}

void Album::addTile(const GameId& id) {
    sheets::load(RSC(RSC::Plist).getThemeLangPath("game/game_category.plist"));
    auto board = ColorLayer::create({255, 246, 224});
    board->add(Sprite::frame(tileOf(id)), {400, 307})->scale = 3;
    board->add(Sprite::frame(tileOf(id)), {780, 307});
    if (isWanted) keep({"tile", "", Canvas::snapshot(board, board->size), {}});
}

std::string Album::writeSheet() const {
    int rows = std::max(1, (int(looks.size()) + columns - 1) / columns);
    Image sheet(int(columns * (cell.width + gap)), int(rows * (cell.height + caption)), {40, 40, 48});
    for (int i = 0; i < int(looks.size()); i++) {
        auto& look = looks[i];
        auto page = ColorLayer::create({40, 40, 48}, {cell.width, cell.height + caption});
        auto picture = page->add(Sprite::of(Texture::from(look.picture)));
        picture->anchor = {};
        picture->scale = std::min(cell.width / picture->size.width, cell.height / picture->size.height);
        picture->add(fingersWay(look.strokes));
        auto words = fmt::format("{}  {}   {}", i + 1, look.name, look.remark);
        page->add(Label::create(words, 24), {4, cell.height + caption / 2 - 2})->anchor = {0, 0.5f};

        auto drawn = Canvas::snapshot(page, page->size);
        int left = int(i % columns * (cell.width + gap)), top = i / columns * drawn.height;
        for (int y = 0; y < drawn.height; y++)
            std::copy_n(&drawn.pixels[4 * y * drawn.width], 4 * drawn.width, &sheet.pixels[4 * ((top + y) * sheet.width + left)]);
    }
    auto path = folder + "/sheet.png";
    if (!sheet.savePng(path)) throw std::runtime_error(path + " can't be written");
    return path;
}
