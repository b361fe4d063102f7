#include "hub/LayerGame.h"
#include "Sounds.h"
#include "Util.h"
#include "hub/ThemeScene.h"

namespace {
using enum Theme;

constexpr float headerHeight = 100;
constexpr int inARow = 5;
constexpr float cell = 130;
constexpr Point firstCell{155, -189}, listCorner{415, -104};
constexpr float listWidth = 700, aroundRows = 40;
constexpr float answerPatience = 4;        // seconds: no child waits longer to play

// The pictures on the tabs, by category
const std::vector<const char*> iconNames[] = {
    {"english", "habit", "job", "popular", "science", "", "video", "song", "song2", "kor"},
    {"job", "habit", "english", "color", "repair", "monster"},
};
constexpr int habits = 1, art = 3, habitCharacters = 5, episodes = 6, korean = 9;
constexpr int fewestRows = 2;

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
    return {{0, category, 0, gamesInCategory(currentTheme(), category)}};
}

std::string tabIcon(int category, bool chosen) {
    return RSC(RSC::Image).getThemeLangPath(fmt::format("game/icon/game_{}_{}.png", iconNames[int(currentTheme())][category], chosen ? "sel" : "nor"));
}

std::string categorySheet() { return RSC(RSC::Plist).getThemeLangPath("game/game_category.plist"); }

int packVersion(const GameId& id) { return std::atoi(files::readText(packFolder(id) + "version.dat").c_str()); }
}

LayerGame::LayerGame(ThemeScene* hub) : hub(hub) {
    loadSheets();
    makeListArea();
    makeTabs();
    makeOptions();
    if (tabs.empty()) return;
    int category = Util::reopenList == Util::GameList ? Util::listCategory : Util::defaultGameCategory;
    if (auto button = static_cast<GameButton*>(queue.coming())) category = button->id.category;   // its pack comes: the child shall see that
    show(tabFor(category));
}

void LayerGame::loadSheets() {
    for (auto name : {"connect.png", "watch_video.png"})
        sheets::add(name, Frame::file(RSC(RSC::Image).getCommonAllLangPath(std::string("game/") + name)));
    for (auto name : {"common_data", "game/common_game"}) sheets::load(commonSheet(name));
    sheets::load(categorySheet());
}

void LayerGame::makeListArea() {
    add(Sprite::fileNamed(RSC(RSC::Image).getThemeCommonPath("game/back.jpg")), middle());
    scroll = add(ScrollView::create({size.width, size.height - headerHeight}, Node::create(), ScrollView::Way::Vertical));
    scroll->bounces = false;
    scroll->content()->add(Sprite::frame("g_under.png"))->anchor = {0, 0};
    page = scroll->content()->add(Node::create());
    listBox = page->add(NineSlice::frame("box_5.png", {}), listCorner);
    listBox->anchor = {0.5f, 1};
    auto bin = MenuItem::create(nullptr, nullptr, [this](MenuItem* item) { menuDeleteCallback(item); });
    deleteButton = page->add(Menu::create())->add(bin, {290, -buttonsBelowTop});
    showBin();
}

// In the service's order; what it forgot stands at the end.
void LayerGame::makeTabs() {
    header = add(Menu::create(), {}, 1);
    header->add(Sprite::frame("game_header_bar.png"), {0, size.height + 5})->anchor = {0, 1};
    auto order = Util::gameCategoryOrder;
    int count = int(iconNames[int(currentTheme())].size());
    for (int category = 0; category < count; category++) order.push_back(category);
    for (int category : order) {
        bool isThere = std::ranges::find(tabs, category, &Tab::category) != tabs.end();
        if (category >= 0 && category < count && hasTab(category) && !isThere) makeTab(category);
    }
}

void LayerGame::makeTab(int category) {
    Tab tab{category};
    makeGameList(tab);
    if (tab.games.empty()) return;
    auto picture = [] { return Sprite::fileNamed(commonImage("g_icon_basic_n.png")); };
    tab.item = header->add(MenuItem::create(picture(), picture(), [this](MenuItem* item) { menuListCallback(item); }),
                           {144 + 83 * tabs.size(), size.height - 55});
    tab.item->tag = category;
    tab.marker = tab.item->add(Sprite::fileNamed(commonImage("g_icon_pick_n.png")), tab.item->middle());
    tab.icon = tab.item->add(Sprite::create(), tab.item->middle() + Point(0, 3), 2);
    choose(tab, false);
    tabs.push_back(tab);

    if (category != Util::newGameCategory) return;
    tab.icon->add(Sprite::frame("new.png"), {24, tab.icon->size.height - 12}, 2)->run(jumpBy(0.5f, {}, 10).forever());
}

// The games that are there, without gaps. Below a heading its column stays clear while there is room.
void LayerGame::makeGameList(Tab& tab) {
    tab.list = page->add(ScrollMenu::create());
    int place = 0, number = 0;
    auto put = [&](const Ref<Node>& item) {
        tab.list->add(item, firstCell + Point(place % inARow, -(place / inARow)) * cell);
        place++;
    };
    auto keepFree = [&] { put(Sprite::frame("g_empty.png")); };   // as in an album that waits for its stickers
    for (auto& [heading, category, first, count] : sections(tab.category)) {
        std::vector<Ref<GameButton>> buttons;
        for (int i = 0; i < count; i++, number++) {
            GameId id{currentTheme(), category, first + i};
            if (isBuilt(id)) buttons.push_back(make<GameButton>(id, fmt::format("game{}_{}.png", tab.category, number), [this](GameButton* button) { menuGameCallback(button); }));
        }
        if (buttons.empty()) continue;
        while (place % inARow) keepFree();
        if (heading) {
            auto title = MyMenuItem::create(fmt::format("game_category{}_{}.png", tab.category, heading), {});
            title->enabled = false;
            put(title);
        }
        bool isRoomy = heading && int(buttons.size()) <= 2 * (inARow - 1);
        for (auto& button : buttons) {
            if (isRoomy && place % inARow == 0) place++;
            put(button);
            tab.games.push_back(button);
            queue.goOnWith(button);
        }
    }
    if (tab.games.empty()) return;
    while (place % inARow || place < fewestRows * inARow) keepFree();
    tab.rows = place / inARow;
}

LayerGame::Tab& LayerGame::tabFor(int category) {
    if (currentTheme() == Mirel && category == habitCharacters) category = habits;
    auto best = &tabs.front();
    for (auto& tab : tabs)
        if (tab.category <= category && (tab.category > best->category || best->category > category)) best = &tab;
    return *best;
}

void LayerGame::choose(Tab& tab, bool chosen) {
    tab.list->visible = tab.marker->visible = chosen;
    tab.icon->showFile(tabIcon(tab.category, chosen));
    tab.icon->opacity = chosen ? 255 : 150;
    tab.item->z = chosen ? 5 : 2;
}

// All that lies in the list area hangs from its top; it is as high as the games need.
void LayerGame::show(Tab& tab) {
    if (shown) choose(*shown, false);
    shown = &tab;
    choose(tab, true);
    int more = tab.rows - fewestRows;
    listBox->size = {listWidth, aroundRows + (fewestRows + more) * cell};
    scroll->setContentSize({size.width, scroll->size.height + more * cell});
    scroll->scrollTo(scroll->minOffset());
    scroll->enabled = more > 0;
    page->position.y = scroll->content()->size.height;
    showBadges();
    for (auto button : tab.games)
        if (!button->isExpected()) button->hop();
    autoPlayButton->visible = currentTheme() == Bexa || tab.category != art;
    moviePlayButton->visible = currentTheme() == Mirel && tab.category == episodes;
}

void LayerGame::menuListCallback(MenuItem* item) {
    if (item == shown->item || queue.saysBusy()) return;
    log("____ LayerGame [menuListCallback], Item Tag :: {}", item->tag);
    playThemeEffect("ui_base_1.mp3");
    auto& tab = tabFor(item->tag);
    show(tab);
    tab.icon->run(sequence(scaleTo(0.1f, 1.2f), scaleTo(0.2f, 1).backOut()));
    Util::defaultGameCategory = tab.category;
}

void LayerGame::showBin() {
    auto picture = [](bool open) { return Sprite::frame("{}", open ? "g_trashcan_ampty.png" : "g_trashcan.png"); };
    deleteButton->setNormal(picture(isDeleting));
    deleteButton->setPressed(picture(!isDeleting));
}

void LayerGame::showBadges() {
    for (auto button : shown->games) button->showBadge(isDeleting);
}

void LayerGame::menuDeleteCallback(MenuItem*) {
    isDeleting = !isDeleting;
    playThemeEffect(isDeleting ? "ui_base_1.mp3" : "ui_base_2.mp3");
    showBin();
    if (shown) showBadges();
}

void LayerGame::menuGameCallback(GameButton* button) {
    if (isDeleting) queue.deletePack(button);
    else if (!queue.tap(button)) play(button);
}

bool LayerGame::mayDownload() {
    if (Util::allowMobileData || Util::isWifiConnected()) return true;
    auto texts = Dictionary::read("strings_theme.xml");
    add(ToastBox::create({.message = texts["wifi_download"], .first = texts["cancel"], .second = texts["confirm"]}, this), {}, 10)->tag = MobileData;
    return false;
}

void LayerGame::play(GameButton* button) {
    if (queue.saysBusy()) return;
    auto& id = button->id;
    Util::gameCategory = id.category;
    Util::gameIndex = id.index;
    asked = button;
    button->hopOn();
    checkVersion(GamePack, id.category, id.index, packVersion(id));
    run(sequence(wait(answerPatience), [this] { onHttpVersionCompleted({}); }), Waiting);
}

// Without an answer the game starts, too. So it does when the service isn't content with what it has just sent.
void LayerGame::onHttpVersionCompleted(const HttpReply& reply) {
    auto button = std::exchange(asked, nullptr);
    if (!button) return;                   // too late
    stopLoading();
    stop(Waiting);
    button->hop();
    bool isOutdated = reply.ok() && reply.body == "1" && !button->pack.isFresh();
    log("____ LayerGame [onHttpVersionCompleted], GameSubject :: {} / GameId :: {}, outdated: {}", button->id.category, button->id.index, isOutdated);
    isOutdated ? queue.fetch(button) : launch(button);
}

void LayerGame::launch(GameButton* button) {
    auto id = button->id;
    Util::emptyCaches();
    stopAllSound();
    playThemeEffect("ui_base_4.mp3");
    playEffect(packFolder(id) + "title.mp3");

    Util::reopenList = Util::GameList;
    Util::listCategory = Util::defaultGameCategory = shown->category;
    if (auto scene = createGameScene(id)) return engine().replace(scene, 3);

    // Its files are broken: they will be fetched again.
    Util::reopenList = Util::NoList;
    loadSheets();
    button->pack.setState(0);
    button->show(PackButton::Idle);
    showPopup(DamagedPack);
}

void LayerGame::menuHomeCallback(MenuItem* item) {
    if (queue.saysBusy()) return;
    BaseLayer::menuHomeCallback(item);
    sheets::unload(categorySheet());
    hub->setPause();
    remove();
}

void LayerGame::clickedButtonAtIndex(ToastBox* box, int index) {
    if (box->tag != MobileData) return;
    Util::allowMobileData = index == 1;
    Util::allowMobileData ? queue.download() : queue.giveUpAll();   // a no holds for all that wait: they would only ask the same
}
