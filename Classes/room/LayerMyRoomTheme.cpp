/*
 * Lists the playground folders on disk as a row of cards, marks the chosen one and stores a new
 * choice as soon as a card is tapped. Card 0 leads to the shop, so card n stands for themes[n -
 * 1]. findThemeItem() reads the folder again and lays out the row; it has to run after anything
 * that adds or removes a playground. The option button on a card opens a LayerMyThemeStatus, and
 * getThemeData() reads who can live in a playground.
 */
#include "room/LayerMyRoomTheme.h"
#include "Engine.h"
#include "RSC.h"
#include "Sounds.h"
#include "base/Json.h"
#include "common/CardRow.h"
#include "common/MyMenuItem.h"
#include "device/Store.h"
#include "room/LayerMyThemeStatus.h"

namespace {
constexpr Size cell{490, 400};
}

std::string allThemes() { return files::writable() + RSC(RSC::Pack).getThemeLangPath(""); }
std::string chosenTheme() { return store::get("theme", firstTheme); }
std::string themeFolderOf(const std::string& name) { return allThemes() + name + "/"; }

void chooseTheme(const std::string& name) {
    store::set("theme", name);
    store::flush();
}

LayerMyRoomTheme::LayerMyRoomTheme(LayerMyRoom* room) : RoomTab(room) {
    row = add(make<CardRow>(CardRow::Plan{
        .cell = cell,
        .count = [this] { return int(themes.size()) + 1; },
        .fill = [this](Node* card, int index) { fill(card, index); },
        .onTap = [this](int index) { tableCellTouched(index); },
        .arrows = {.left = leftArrow, .right = rightArrow},
    }));
    findThemeItem();
    scrollToSelection();
}

void LayerMyRoomTheme::findThemeItem() {
    // Names without an ending count as folders, and "theme" must occur in them; the chosen one
    // comes back marked as current.
    themes = findFiles(allThemes(), chosenTheme(), [](auto& stem, auto& ending) { return ending.empty() && stem.find("theme") != stem.npos; });
    // If the chosen one isn't found, selectedCell keeps its former value.
    if (int current = indexOfCurrent(themes); current >= 0) selectedCell = current + 1;
    bool scrolls = themes.size() > 1;
    // One playground and the adding card fill 2 * 490 = 980, which needs no scrolling.
    float width = scrolls ? 1269 : 980;
    row->reload({389.5f - width / 2, 79.5f, width, cell.height}, scrolls);
}

void LayerMyRoomTheme::scrollToSelection() {
    // The size is unsigned: with fewer than two, size() - 2 below would wrap round to a huge
    // number. Such a row doesn't scroll anyway.
    if (themes.size() < 2) return;
    // With three playgrounds low is -211 - 490 = -701. Card 2 wants 22 - 490 = -468 and gets it,
    // card 3 wants -958 and stops at -701, card 1 wants 22 and stops at 0.
    float low = -211 - float(themes.size() - 2) * cell.width, wanted = 22 - float(selectedCell - 1) * cell.width;
    row->scrollTo(std::clamp(wanted, low, 0.0f), true);
}

void LayerMyRoomTheme::fill(Node* card, int index) {
    if (index == 0) {
        card->position.x = cell.width / 4;
        card->add(NineSlice::frame("box_4.png", {225, 290}));
        card->add(Sprite::frame("add.png"));
        return;
    }
    auto& theme = themes[index - 1];
    card->add(NineSlice::frame(theme.current ? "box_3.png" : "box_1.png", {470, 290}));
    card->add(Sprite::file(themeFolderOf(theme.name) + "theme_thumb.png"));
    card->add(Menu::create())->add(MyMenuItem::create("option.png", [this, index](MenuItem*) { menuCheckCallback(index - 1); }), {180, 92});
}

void LayerMyRoomTheme::tableCellTouched(int index) {
    playThemeEffect("ui_base_1.mp3");
    if (index == 0) {
        room->backType = LayerMyRoom::ThemeShop;
        return room->enterShop(0, 0);
    }
    // The marks must be right before the two refills, because fill() picks the frame by them:
    // first the card that loses the mark is drawn again, then the one that gains it.
    for (auto& theme : themes) theme.current = &theme == &themes[index - 1];
    row->refill(std::exchange(selectedCell, index));
    row->refill(index);
    chooseTheme(themes[index - 1].name);
    scrollToSelection();
}

void LayerMyRoomTheme::menuCheckCallback(int theme) {
    playThemeEffect("ui_base_2.mp3");
    setPause();
    placement = add(make<LayerMyThemeStatus>(this, themes[theme].name), {}, 20);
}

void LayerMyRoomTheme::deleteTheme() {
    // The folder is read after this, so that the row shows what is left.
    if (placement) placement->deleteTheme();
    findThemeItem();
}

// "char" lists file name, caption and scale of each; "chardata.dat" has a byte for each, 0 for those who stay away.
std::vector<ThemeJsonData> LayerMyRoomTheme::getThemeData(const std::string& name) {
    auto folder = themeFolderOf(name), flags = files::readText(folder + "chardata.dat");
    auto list = Json::parse(files::readText(folder + "theme_char.json"))["char"];
    std::vector<ThemeJsonData> characters;
    // Three entries make one character; an incomplete group at the end is dropped, so seven
    // entries give two.
    for (int i = 0; i + 2 < list.size(); i += 3) {
        // A real text is the same whichever fallback is offered; anything else would give "a" and
        // then "b".
        auto isText = [&](int at) { return list[at].text("a") == list[at].text("b"); };
        if (!isText(i) || !isText(i + 1) || !list[i + 2].isNumber()) continue;
        // Counts the characters accepted so far, not the groups: if the second of three groups is
        // skipped, the third goes by byte 1. Whoever has no byte is placed.
        auto place = characters.size();
        characters.push_back({list[i].text(), list[i + 1].text(), list[i + 2].number(), place >= flags.size() || flags[place]});
    }
    return characters;
}
