// Pictures of the screens and games at several moments, to look at side by side:
//
//   build/album [piece of a page's name] [--korean]      -> build/pictures/album/
#include "device/Files.h"
#include "device/Store.h"
#include "driver/GameWays.h"
#include "driver/Server.h"
#include "hub/GameButton.h"
#include "hub/ThemeScene.h"
#include "service/RPC.h"
#include <cstring>
#include <map>

namespace {
std::string wanted;
Language language = Language::English;

// Its pictures are numbered as they are taken.
struct Page {
    std::string name;
    int count = 0;
    bool isWanted() const { return name.find(wanted) != name.npos; }
    Driver& take(Driver& driver) { return driver.picture(fmt::format("album/{}-{:02}.png", name, ++count)); }
};

std::string text(const char* dictionary, const char* key) { return Dictionary::read(dictionary)[key]; }

// From the first launch to the guide on the hub, and a notice
void start() {
    Page page{"start"};
    if (!page.isWanted()) return;
    Server server;
    moveIn(language == Language::Korean ? "ko" : "en");
    auto driver = launch();
    auto notice = RPC::contentHost + "mibe/video_thumb.png";
    auto say = [&](const char* key) -> Driver& { return driver.press(text("strings_logo.xml", key)); };
    page.take(driver.wait(1).tap(256, 120).wait(0.5f));
    page.take(driver.tap(768, 120).wait(1).tap(344, 391).wait(1));
    page.take(say("confirm").wait(2.5f));
    page.take(say("agree").wait(0.3f));
    driver.until([&] { return !engine().isChanging() && driver.first<ThemeScene>(); });
    page.take(driver.wait(1));
    Util::popupList = {{.seq = 1, .move_point = 11, .kr_img_path = notice, .en_img_path = notice}};
    page.take(say("confirm").wait(4));
}

// The playground as it opens, at its ends and high up, each with its toys at play
void hub(Theme theme) {
    Page page{fmt::format("{}-hub", themeWord(theme))};
    if (!page.isWanted()) return;
    settleIn(theme, language);
    store::set("isVoicePopup", true);
    auto driver = play(ThemeScene::createScene());
    page.take(driver.wait(4));
    auto tapToys = [&]() -> Driver& {
        for (Point at : {Point(160, 330), {512, 370}, {860, 290}, {810, 430}}) driver.tap(at).step();
        return driver.wait(0.8f);
    };
    page.take(tapToys());
    driver.wait(3).drag({100, 480}, {700, 480});
    page.take(tapToys());
    driver.wait(3).drag({950, 480}, {10, 480});
    page.take(tapToys());
    page.take(driver.drag({400, 590}, {840, 90}).wait(1));
}

// The header, and the boards and boxes behind its buttons
void header(Theme theme) {
    Page page{fmt::format("{}-header", themeWord(theme))};
    if (!page.isWanted()) return;
    settleIn(theme, language);
    auto driver = play(ThemeScene::createScene());
    page.take(driver.wait(2).tap(969, 559).wait(1));
    page.take(driver.tap(69, 565).wait(1));
    page.take(driver.press(text("strings_logo.xml", "cancel")).wait(1).tap(510, 565).wait(1));
    page.take(driver.back().wait(1).tap(896, 565).wait(1));
    page.take(driver.tap(573, 407).wait(1));
    page.take(driver.press(text("strings_theme.xml", "email_request")).wait(1));
}

// The game menu as it is, and as it will be when all games are built
void menu(Theme theme) {
    Page page{fmt::format("{}-menu", themeWord(theme))};
    if (!page.isWanted()) return;
    settleIn(theme, language);
    auto open = [] {
        auto driver = play(ThemeScene::createScene());
        driver.step().first<ThemeScene>()->menuGameCallback();
        return driver.wait(1);
    };
    auto driver = open();
    page.take(driver);
    page.take(driver.tap(870, 272).wait(1));

    for (int category = 0; category < (theme == Theme::Mirel ? 10 : 6); category++)
        for (int i = 0; i < gamesInCategory(theme, category); i++) {
            GameId id{theme, category, i};
            if (!isBuilt(id)) addGame({id, [] { return Scene::create(); }});
            if (i % 4 == 0) continue;
            store::set(packKey(id), -1);
            files::write(packFolder(id) + "version.dat", "1");
        }
    driver = open().tap(144, 559).wait(1).tap(660, 450);
    driver.first<GameButton>()->show(PackButton::Coming);
    driver.first<GameButton>()->showProgress(60);
    page.take(driver.wait(1));
    page.take(driver.tap(227, 559).wait(1).tap(290, 450).wait(1));
}

void ride(Page& page, Driver& driver) {
    auto game = driver.first<GameScene>();
    page.take(driver.wait(15.5f));
    for (int cards : {1, 6}) {
        driver.until([&] { return driver.wait(0.5f).tap(bus::horn), game->cardCount == cards; }, 180);
        page.take(driver.wait(cards == 1 ? 0.1f : 11));
    }
    driver.until([&] {
        for (auto seat : bus::seats) driver.tap(seat);
        return game->isEnding;
    }, 180);
}

void feed(Page& page, Driver& driver, const Meal& meal) {
    page.take(driver.wait(4));
    for (int spoon = 0; spoon < 18; spoon++) {
        auto dish = meal.dishes[spoon % 6];
        if (spoon == 9) page.take(driver.wait(1).down(dish).move({700, 300})).up({700, 300}).wait(0.3f);
        driver.drag(dish, meal.mouth).wait(spoon < 12 ? 0.5f : 1.2f);
        if (spoon == 14) page.take(driver);
    }
}

void paint(Page& page, Driver& driver) {
    page.take(driver.wait(1));
    for (int line = 0; line < 24; line++) {   // the eraser on the left, three crayons on the right
        if (line >= 12 && line % 4 == 0) driver.tap(428 + 48 * (line - 12) / 2, 40).wait(0.3f);
        float x = line < 12 ? 200 + 24 * line : 400 + 16 * line;
        driver.drag({x, 150}, {x + 60, 560}).wait(0.2f);
    }
    page.take(driver).tap(309, 46).wait(0.5f).press(language == Language::Korean ? "네" : "Yes");
}

void wander(Page& page, Driver& driver) {
    auto game = driver.first<GameMaze>();
    for (int maze = 0; maze < 4; maze++) {
        page.take(driver.wait(3));
        MazeGuide guide(game);
        for (auto goal : game->goals()) guide.lead(driver, game->heroPosition(), goal);
        if (maze == 0) page.take(driver);
        driver.until([&] { return game->cardCount == maze + 1; }, 10).wait(0.7f);
        if (maze == 0) page.take(driver);
        driver.wait(1.3f);
    }
}

// The games that the album can play to their end; of the others it shows the first moments.
const std::map<std::string, void (*)(Page&, Driver&)> plays{
    {"bexa_game0_0", ride},
    {"bexa_game1_3", [](Page& page, Driver& driver) { feed(page, driver, bexasMeal); }},
    {"mirel_game1_1", [](Page& page, Driver& driver) { feed(page, driver, mirelsMeal); }},
    {"mirel_game3_1", paint},
    {"mirel_game4_0", wander},
};

// What all games have around them: the question whether to stop, and the slots for cards
void frame() {
    Page page{"frame"};
    if (!page.isWanted()) return;
    auto driver = play({Theme::Mirel, 1, 1}, language);
    page.take(driver.wait(3.5f).tap(512, 300).wait(4));
    page.take(driver.back().wait(1));
}

void game(const GameId& id) {
    Page page{packKey(id)};
    if (!page.isWanted()) return;
    auto driver = play(id, language);
    page.take(driver.wait(3.5f)).tap(512, 300);
    if (!plays.contains(page.name)) {
        for (int i = 0; i < 3; i++) page.take(driver.wait(5));
        return;
    }
    auto game = driver.first<GameScene>();
    for (int round = 0; round < 2; round++) {   // the second brings other friends and places
        plays.at(page.name)(page, driver);
        driver.until([&] { return game->isEnding; }).wait(4);
        if (round == 0) page.take(driver).tap(512, 400).wait(5).tap(512, 300);
    }
}
}

int main(int count, char** words) {
    for (int i = 1; i < count; i++) {
        if (std::strcmp(words[i], "--korean") == 0) language = Language::Korean;
        else wanted = words[i];
    }
    start();
    for (auto theme : {Theme::Mirel, Theme::Bexa})
        for (auto screen : {hub, header}) screen(theme);
    frame();
    for (auto& one : games()) game(one.id);
    for (auto theme : {Theme::Mirel, Theme::Bexa}) menu(theme);   // last: it makes up games
}
