#include "hub/LayerGame.h"
#include "Sounds.h"
#include "Util.h"
#include "hub/ThemeScene.h"

namespace {
using enum Theme;

constexpr float cell = 130;
constexpr Point firstCell{155, -189};

// The pictures on the tabs, by category
const std::vector<const char*> iconNames[] = {
    {"english", "habit", "job", "popular", "science", "", "video", "song", "song2", "kor"},
    {"job", "habit", "english", "color", "repair", "monster"},
};
constexpr int habits = 1, habitCharacters = 5, episodes = 6, korean = 9;
constexpr int art = 3;                     // Bexa's colours, too
constexpr int mostGames = 30;              // on a shelf

bool hasTab(int category) {
    if (currentTheme() == Bexa) return true;
    return category != habitCharacters && (category != korean || isKorean());   // the characters stand among the habits
}

// A part of a list, with a heading of its own if it has one
struct Section {
    int heading, category, first, count;
};
std::vector<Section> sections(int category) {
    if (currentTheme() == Mirel && category == habits) return {{1, habits, 0, 9}, {2, habitCharacters, 0, 8}};
    if (currentTheme() == Mirel && category == episodes) return {{1, episodes, 0, 8}, {2, episodes, 8, 8}, {3, episodes, 16, 8}};
    return {{0, category, 0, mostGames}};
}

std::string tabIcon(int category, bool chosen) {
    return RSC(RSC::Image).getThemeLangPath(fmt::format("game/icon/game_{}_{}.png", iconNames[int(currentTheme())][category], chosen ? "sel" : "nor"));
}

std::string categorySheet() { return RSC(RSC::Plist).getThemeLangPath("game/game_category.plist"); }
}

LayerGame::LayerGame(ThemeScene* hub)
    : PackList(Games, {.backdrop = "game/back.jpg", .headerBar = "game_header_bar.png",
                       .middle = 415, .width = 700, .rowHeight = cell, .margin = 40}), hub(hub) {
    page->parent()->add(Sprite::frame("g_under.png"), {}, -1)->anchor = {0, 0};
    sheets::load(categorySheet());
    makeTabs(Util::gameCategoryOrder, int(iconNames[int(currentTheme())].size()), Util::newGameCategory);
    makeOptions();
    show(tabFor(Util::reopenList == Util::GameList ? Util::listCategory : Util::defaultGameCategory));
}

// Five in a row. A heading opens two rows, and the cell below it stays clear where the games leave room.
void LayerGame::fill(Tab& tab) {
    if (!hasTab(tab.category)) return;
    int place = 0;
    auto nextCell = [&] {
        int at = place++;
        return firstCell + Point(at % inARow, -(at / inARow)) * cell;
    };
    auto pressed = [this](GameButton* button) { menuGameCallback(button); };
    for (auto& [heading, category, first, count] : sections(tab.category)) {
        if (heading) {
            auto title = MyMenuItem::create(fmt::format("game_category{}_{}.png", tab.category, heading), {});
            tab.list->add(title, nextCell())->enabled = false;
        }
        bool isRoomy = heading && count <= 2 * (inARow - 1);
        for (int i = 0; i < count; i++) {
            GameId id{currentTheme(), category, first + i};
            if (!sheets::has(tileOf(id))) continue;
            if (isRoomy && place % inARow == 0) place++;
            tab.packs.push_back(tab.list->add(make<GameButton>(id, pressed), nextCell()));
        }
    }
    tab.rows = std::max(1, (place + inARow - 1) / inARow);
}

LayerGame::Tab& LayerGame::tabFor(int category) {
    if (currentTheme() == Mirel && category == habitCharacters) category = habits;
    auto best = &tabs.front();
    for (auto& tab : tabs)
        if (tab.category <= category && (tab.category > best->category || best->category > category)) best = &tab;
    return *best;
}

void LayerGame::showIcon(const Tab& tab, bool chosen) { tab.icon->showFile(tabIcon(tab.category, chosen)); }

void LayerGame::show(Tab& tab) {
    PackList::show(tab);
    autoPlayButton->visible = tab.category != art;
    moviePlayButton->visible = currentTheme() == Mirel && tab.category == episodes;
}

void LayerGame::menuGameCallback(GameButton* button) { tapPack(button, button->id.category, button->id.index); }

void LayerGame::launch(PackButton* button) {
    auto id = static_cast<GameButton*>(button)->id;
    Util::gameCategory = id.category;
    Util::gameIndex = id.index;
    sayTitle(button->pack);

    Util::reopenList = Util::GameList;
    Util::listCategory = Util::defaultGameCategory = shown->category;
    if (auto scene = createGameScene(id)) return engine().replace(scene, 3);

    // The game's files are broken: they will be fetched again.
    Util::reopenList = Util::NoList;
    for (auto& sheet : {commonSheet("common_data"), commonSheet("game/common_game"), categorySheet()}) sheets::load(sheet);
    button->pack.setState(0);
    button->show(PackButton::Idle);
    showPopup(DamagedPack);
}

// Who has had enough waits only for the pack that is just coming, not for those behind it.
void LayerGame::menuHomeCallback(MenuItem* item) {
    queue.postpone();
    if (queue.saysBusy()) return;
    BaseLayer::menuHomeCallback(item);
    sheets::unload(categorySheet());
    hub->setPause();
    remove();
}
