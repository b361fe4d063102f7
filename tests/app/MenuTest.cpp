#include "Bexa/job/GameBus.h"
#include "GameButtons.h"
#include "Missing.h"
#include "OwnGames.h"
#include "Util.h"
#include "base/Plist.h"
#include "bones/SkeletonData.h"
#include "device/Files.h"
#include "device/Store.h"
#include "driver/Driver.h"
#include "driver/Server.h"
#include "hub/LayerGame.h"
#include "hub/ThemeScene.h"
#include "service/Packs.h"
#include <filesystem>
#include <gtest/gtest.h>
#include <regex>
#include <thread>

namespace {
using enum Theme;
constexpr int garden = 1, lake = 2, forest = 3;   // three made-up games of the second theme

// The menu of a child who has none of these games yet; their packs lie on a content host.
struct GameMenu : testing::Test {
    std::filesystem::path folder = std::filesystem::temp_directory_path() / fmt::format("games-{}", getpid());
    Server server{folder};
    Driver driver;
    OwnGames own;

    GameMenu() {
        allowMissing("title.mp3");
        settleIn(Bexa);
        store::set("isReview", true);
        for (int game : {garden, lake, forest}) {
            addGame({id(game), [] { auto scene = Scene::create(); scene->name = "a game"; return scene; }});
            publish(game, 1);
        }
        open();
    }
    ~GameMenu() override { std::filesystem::remove_all(folder); }

    static GameId id(int game) { return {Bexa, 0, game}; }

    void publish(int game, int version, std::vector<std::string> entries = {}) {
        if (entries.empty()) entries = {fmt::format("bexa/en/game0_{}/version.dat", game)};
        makePack(folder / fmt::format("mibe/bexa/game/game0_{}.zip", game), entries, std::to_string(version));
    }

    void open() {
        driver = play(ThemeScene::createScene()).step();
        auto hub = driver.first<ThemeScene>();
        if (!hub->gameList) hub->menuGameCallback();   // after a game it is open already
    }

    GameButton* button(int game) { return buttonOf(id(game)); }
    void tap(int game) { driver.tap(Aim(button(game)).box().middle()); }   // it may be hopping, so not by its edge
    std::string version(int game) { return files::readText(packFolder(id(game)) + "version.dat"); }
    bool plays() { return engine().scene()->name == "a game"; }

    // In real time, as a child sees it
    void watch(const std::function<bool()>& until) {
        for (int left = 5000; !until(); left--) {
            if (left == 0) throw std::runtime_error("waited in vain");
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
            driver.step();
        }
    }
};
}

TEST_F(GameMenu, FetchesAPackAndThenPlaysIt) {
    server.trouble(R"({"slow": {"game0_1.zip": 300}})");
    driver.waitsForAnswers = false;
    tap(garden);
    std::vector<int> seen{0};
    watch([&] {
        if (int percent = button(garden)->percent(); percent != seen.back() && button(garden)->isExpected()) seen.push_back(percent);
        return isPackPresent(id(garden));
    });
    EXPECT_TRUE(std::ranges::is_sorted(seen));
    EXPECT_GT(seen.size(), 5u);
    EXPECT_FALSE(plays());

    driver.waitsForAnswers = true;
    tap(garden);
    driver.wait(1);
    EXPECT_TRUE(plays());
    EXPECT_EQ(currentGame(), id(garden));
    EXPECT_EQ(Util::reopenList, Util::GameList);
    EXPECT_EQ(server.asked("consume_candy").back().substr(0, 31), "category=0&subject=0&sw=1&ver=1");
}

TEST_F(GameMenu, ServesOneAfterTheOtherAndSaysWhatFails) {
    server.trouble(R"({"slow": {".zip": 100}, "fail": ["game0_2.zip"]})");
    driver.waitsForAnswers = false;
    for (int game : {garden, lake, forest}) tap(game);
    EXPECT_TRUE(Util::isDownloading);
    watch([&] { return driver.shows("There is no connection."); });
    driver.press("OK");
    watch([&] { return !Util::isDownloading; });
    EXPECT_TRUE(isPackPresent(id(garden)));
    EXPECT_FALSE(isPackPresent(id(lake)));
    EXPECT_FALSE(button(lake)->isExpected());
    EXPECT_TRUE(isPackPresent(id(forest)));

    server.trouble(R"({"fail": []})");
    tap(lake);
    watch([&] { return isPackPresent(id(lake)); });
}

TEST_F(GameMenu, HoldsAChildWhoLeavesOnlyForWhatComesNow) {
    server.trouble(R"({"slow": {".zip": 200}})");
    driver.waitsForAnswers = false;
    for (int game : {garden, lake, forest}) tap(game);
    driver.back();
    EXPECT_TRUE(driver.shows("Something is downloading"));
    watch([&] { return !Util::isDownloading; });
    EXPECT_TRUE(isPackPresent(id(garden)));
    EXPECT_FALSE(isPackPresent(id(lake)) || isPackPresent(id(forest)));
    EXPECT_FALSE(driver.step().shows("Something is downloading")) << "the wait is over";
    driver.back();
    EXPECT_FALSE(driver.first<LayerGame>());

    open();                                // what the child has wished for isn't forgotten
    watch([&] { return isPackPresent(id(lake)) && isPackPresent(id(forest)); });
}

TEST_F(GameMenu, LetsTheChildChangeItsMind) {
    server.trouble(R"({"slow": {".zip": 1500}})");
    driver.waitsForAnswers = false;
    tap(garden);
    tap(lake);
    tap(lake);                             // no longer
    EXPECT_FALSE(button(lake)->isExpected());

    watch([&] { return button(garden)->percent() > 20; });
    driver.back();                         // the menu stays while something comes
    EXPECT_TRUE(driver.shows("Something is downloading"));
    driver.press("OK");
    tap(garden);                           // not now
    int percent = button(garden)->percent();
    EXPECT_EQ(store::get(packKey(id(garden)), 0), percent);
    driver.back();
    EXPECT_FALSE(driver.first<LayerGame>());

    open();                                // as after a new start: it goes on by itself
    driver.waitsForAnswers = false;
    EXPECT_EQ(button(garden)->percent(), percent);
    watch([&] { return isPackPresent(id(garden)); });
    EXPECT_EQ(server.asked("game0_2.zip").size(), 0u);
}

TEST_F(GameMenu, ShowsAPauseThatHoldsNobody) {
    server.trouble(R"({"slow": {"game0_1.zip": 600000, "game0_3.zip": 600000}})");
    driver.waitsForAnswers = false;
    for (int game : {garden, lake, garden}) tap(game);
    EXPECT_TRUE(button(garden)->child("paused")->isShown());
    watch([&] { return !Util::isDownloading; });
    EXPECT_TRUE(isPackPresent(id(lake)));
    tap(forest);
    driver.wait(2).picture("menu/paused-and-coming.png");
    tap(forest);

    server.calm();
    tap(garden);
    EXPECT_FALSE(button(garden)->child("paused")->isShown());
    watch([&] { return !Util::isDownloading; });
    EXPECT_TRUE(isPackPresent(id(garden)));
    driver.back();                         // the forest is still paused
    EXPECT_FALSE(driver.first<LayerGame>());
}

TEST_F(GameMenu, FetchesADamagedPackAgain) {
    publish(garden, 1234, {"bexa/en/game0_1/version.dat", "bexa/en/game0_1/op.jpg", "bexa/en/game0_1/deep/a b.png"});
    auto pack = packFolder(id(garden));
    allowMissing("game0_1/");
    const std::function<void()> damages[] = {
        [] {},                             // the first fetch
        [&] { files::write(pack + "deep/a b.png", "12"); },
        [&] { files::remove(pack + "op.jpg"); },
        [&] { files::remove(pack + "version.dat"); },
        [&] { files::write(pack + "sizes.txt", ""); },
        [&] { files::remove(pack + "sizes.txt"); },
        [&] { Texture::file(pack + "op.jpg"); },                            // of the right size, but no picture
        [&] { packs::tidyUp(), Plist::file(pack + "deep/a b.png"); },       // after a new start: no sheet
        [&] { packs::tidyUp(), SkeletonData::file(pack + "op.jpg", pack + "version.dat"); },
        [&] { for (auto& name : files::list(pack)) files::remove(pack + name); },
    };
    for (auto& damage : damages) {
        SCOPED_TRACE(&damage - damages);
        damage();
        EXPECT_FALSE(isPackPresent(id(garden)));
        tap(garden);
        driver.wait(0.5f);
        ASSERT_FALSE(plays());
        EXPECT_TRUE(isPackPresent(id(garden)));
        for (auto name : {"version.dat", "op.jpg", "deep/a b.png"}) EXPECT_EQ(files::readText(pack + name), "1234") << name;
    }
}

TEST_F(GameMenu, PlaysWhateverTheServiceSaysOfThePack) {
    struct { const char* trouble; bool fetches; } cases[] = {
        {"{}", false},
        {R"({"fail": ["consume_candy"]})", false},
        {R"({"closed": ["consume_candy"]})", false},
        {R"({"cut": ["consume_candy"], "outdated": ["game0_1"]})", false},
        {R"({"answer": {"consume_candy": "10 <html>"}})", false},
        {R"({"active": 2})", false},
        {R"({"active": 3})", false},
        {R"({"outdated": ["game0_1"]})", true},
    };
    for (auto& [trouble, fetches] : cases) {
        SCOPED_TRACE(trouble);
        server.calm();
        tap(garden);
        driver.until([&] { return isPackPresent(id(garden)); });
        Util::freshPacks.clear();          // as after a new start
        server.trouble(trouble);
        tap(garden);
        driver.wait(0.5f);
        EXPECT_EQ(plays(), !fetches);
        if (fetches) tap(garden);          // "outdated" once more, right after the new one
        driver.wait(0.5f);
        EXPECT_TRUE(plays());
        Util::destroyDirectory(packFolder(id(garden)));
        open();
    }

    tap(garden);
    driver.until([&] { return isPackPresent(id(garden)); });
    server.trouble(R"({"slow": {"consume_candy": 60000}})");
    driver.waitsForAnswers = false;
    tap(garden);
    driver.wait(5);
    EXPECT_TRUE(plays());
}

TEST_F(GameMenu, TakesALateAnswerOnlyForThePackThatItIsAbout) {
    for (int game : {garden, lake}) {
        tap(game);
        driver.until([&] { return isPackPresent(id(game)); });
    }
    Util::freshPacks.clear();
    addGame({id(garden), [] { return Ref<Scene>(); }});   // it can't be played, and the menu stays
    server.trouble(R"({"slow": {"consume_candy": 400}, "outdated": ["game0_1"]})");
    driver.waitsForAnswers = false;
    tap(garden);
    watch([&] { return !server.asked("consume_candy").empty(); });
    driver.wait(5).press("OK");

    server.trouble(R"({"slow": {"consume_candy": 600000}})");
    tap(lake);
    std::this_thread::sleep_for(std::chrono::milliseconds(600));
    driver.wait(5);
    EXPECT_TRUE(plays());
}

TEST_F(GameMenu, KeepsAnOldPackUntilTheNewOneIsWhole) {
    constexpr auto noNet = "There is no connection.", damaged = "is damaged";
    const struct { const char *trouble, *says; std::vector<std::string> entries; } cases[] = {
        {R"({"cut": ["game0_1.zip"]})", noNet},
        {R"({"closed": ["game0_1.zip"]})", noNet},
        {R"({"fail": ["game0_1.zip"]})", noNet},
        {R"({"answer": {"game0_1.zip": "<html>Welcome to our hotel</html>"}})", damaged},
        {R"({"garbled": ["game0_1.zip"]})", damaged},
        {R"({"outdated": ["game0_1"]})", damaged, {"bexa/en/game0_1/version.dat", "../out.txt"}},
        {R"({"outdated": ["game0_1"]})", damaged, {"bexa/en/game0_2/version.dat"}},
    };
    tap(garden);
    driver.until([&] { return isPackPresent(id(garden)); });
    auto startAnew = [&](const char* trouble) {
        Util::freshPacks.clear();
        open();
        server.calm();
        server.trouble(trouble);
    };
    for (auto& [trouble, says, entries] : cases) {
        SCOPED_TRACE(trouble);
        publish(garden, 2, entries);
        startAnew(trouble);
        tap(garden);
        driver.untilShown(says, 1).press("OK");
        EXPECT_EQ(version(garden), "1");
        tap(garden);
        driver.wait(0.5f);
        EXPECT_TRUE(plays());
    }

    publish(garden, 2);
    startAnew("{}");
    tap(garden);
    driver.wait(0.5f);
    EXPECT_EQ(version(garden), "2");
    EXPECT_FALSE(plays());
}

TEST_F(GameMenu, AsksBeforeItUsesMobileData) {
    scriptedHost.hasWifi = false;
    tap(garden);
    driver.press("Cancel");
    EXPECT_FALSE(button(garden)->isExpected());
    EXPECT_FALSE(Util::isDownloading);
    tap(garden);
    driver.press("OK").wait(0.5f);
    EXPECT_TRUE(isPackPresent(id(garden)));
    tap(lake);                             // asked once for all
    driver.wait(0.5f);
    EXPECT_TRUE(isPackPresent(id(lake)));
}

TEST_F(GameMenu, DeletesPacks) {
    publish(garden, 1, {"bexa/en/game0_1/version.dat", "bexa/kr/game0_1/version.dat"});
    tap(garden);
    driver.until([&] { return isPackPresent(id(garden)); });
    Point bin{290, 450};
    driver.tap(bin);
    tap(garden);
    EXPECT_EQ(version(garden), "");
    EXPECT_FALSE(files::exists(files::writable() + "bexa/kr/game0_1"));
    tap(garden);                           // nothing is left to delete
    driver.wait(0.5f);
    EXPECT_EQ(version(garden), "");
}

TEST_F(GameMenu, OffersContinuousPlayButAmongTheColours) {
    Util::defaultGameCategory = 3;
    open();
    ASSERT_TRUE(buttonOf({Bexa, 3, 0})->isShown());
    Point autoPlay{660, 450}, firstTab{144, 559};
    EXPECT_FALSE((driver.tap(autoPlay), Util::isGameAutoPlay));
    EXPECT_TRUE((driver.tap(firstTab).tap(autoPlay), Util::isGameAutoPlay));
}

namespace {
struct MenuOfMirel : testing::Test {
    Driver driver;
    MenuOfMirel() { settleIn(Mirel); }
    LayerGame* open(int category) {
        Util::reopenList = Util::GameList;
        Util::listCategory = category;
        driver = play(ThemeScene::createScene());
        return driver.wait(1).first<LayerGame>();
    }
    std::vector<GameId> shown() {
        std::vector<GameId> games;
        for (auto button : buttons())
            if (button->isShown()) games.push_back(button->id);
        return games;
    }
};
}

TEST(TheMenu, HasAGameForEveryPlaceAndAPlaceForEveryGame) {
    std::vector<std::string> places, linked, alone;
    for (auto theme : {Mirel, Bexa}) {
        settleIn(theme, Language::Korean);     // the letters have no tab in English
        play(ThemeScene::createScene()).step().first<ThemeScene>()->menuGameCallback();
        for (auto button : buttons()) places.push_back(packKey(button->id));
    }
    for (auto& game : games()) linked.push_back(packKey(game.id));
    std::ranges::sort(places);
    std::ranges::sort(linked);
    std::ranges::set_symmetric_difference(places, linked, std::back_inserter(alone));
    EXPECT_EQ(alone, std::vector<std::string>());
}

TEST(TheMenu, LacksOnlyTheGamesWhoseTilesAreMissing) {
    settleIn(Bexa);
    auto path = RSC(RSC::Plist).getThemeLangPath("game/game_category.plist"), tiles = files::readText(path), update = files::writable() + "update/";
    struct { const char* missing; std::vector<GameId> left; } cases[] = {{"game0_1.png", {{Bexa, 0, 0}, {Bexa, 0, 2}}}, {"game", {}}};
    for (auto& [missing, left] : cases) {
        files::write(update + path, std::regex_replace(tiles, std::regex(fmt::format("<key>{}", missing)), "<key>gone"));
        files::addSearchPath(update);
        sheets::clear();
        auto driver = play(ThemeScene::createScene()).step();
        driver.first<ThemeScene>()->menuGameCallback();
        files::clearSearchPaths();
        EXPECT_EQ(buttonOf({Bexa, 0, 1}), nullptr);
        for (auto& id : left) EXPECT_TRUE(buttonOf(id)->isShown());
        EXPECT_TRUE(driver.wait(1).first<LayerGame>());
        EXPECT_FALSE(driver.back().wait(0.1f).first<LayerGame>());
    }
}

TEST_F(MenuOfMirel, LaysItsLongListsOutUnderHeadings) {
    struct { GameId id; int cell; } cases[] = {
        {{Mirel, 1, 0}, 1}, {{Mirel, 1, 4}, 5}, {{Mirel, 5, 0}, 11}, {{Mirel, 5, 4}, 16}, {{Mirel, 3, 7}, 7},
        {{Mirel, 6, 4}, 6}, {{Mirel, 6, 8}, 11}, {{Mirel, 6, 23}, 29},
    };
    open(0);
    for (auto& [id, cell] : cases) EXPECT_EQ(buttonOf(id)->position, Point(155 + cell % 5 * 130, -189 - cell / 5 * 130)) << packKey(id);
}

TEST(ContinuousPlay, GoesRoundTheShelfOverWhatIsMissing) {
    struct { GameId now; std::vector<GameId> others; GameId next; } cases[] = {
        {{Mirel, 0, 9}, {{Mirel, 0, 0}, {Mirel, 0, 1}}, {Mirel, 0, 0}},
        {{Mirel, 4, 3}, {{Mirel, 4, 1}, {Mirel, 4, 7}}, {Mirel, 4, 7}},
        {{Mirel, 7, 9}, {{Mirel, 8, 0}}, {Mirel, 7, 9}},
        {{Mirel, 1, 3}, {{Mirel, 1, 0}, {Mirel, 5, 2}}, {Mirel, 5, 2}},   // the two kinds of habits are one round
        {{Mirel, 5, 7}, {{Mirel, 5, 0}, {Mirel, 1, 8}}, {Mirel, 1, 8}},
        {{Mirel, 1, 3}, {{Mirel, 1, 0}}, {Mirel, 1, 0}},
        {{Bexa, 1, 7}, {{Bexa, 5, 0}, {Bexa, 1, 2}}, {Bexa, 1, 2}},
    };
    for (auto& [now, others, next] : cases) {
        settleIn(now.theme);
        others.push_back(now);
        for (auto& id : others) {
            store::set(packKey(id), ContentPack::present);
            files::write(packFolder(id) + "version.dat", "1");
        }
        packs::noteSizes(files::writable());
        EXPECT_EQ(nextGame(now), next) << packKey(now);
    }
}

TEST_F(MenuOfMirel, OpensWhereTheChildWasOrAsNearAsCanBe) {
    struct { int category; Language language; GameId first; } cases[] = {
        {0, Language::English, {Mirel, 0, 0}}, {5, Language::English, {Mirel, 1, 0}}, {9, Language::English, {Mirel, 8, 0}},
        {9, Language::Korean, {Mirel, 9, 0}}, {77, Language::English, {Mirel, 8, 0}},
    };
    for (auto& [category, language, first] : cases) {
        SCOPED_TRACE(category);
        store::set("langSw", int(language));
        open(category);
        ASSERT_FALSE(shown().empty());
        EXPECT_EQ(shown().front(), first);
    }
}

TEST_F(MenuOfMirel, KeepsWhetherOneGameFollowsAnother) {
    open(0);
    for (bool on : {true, false}) {
        driver.tap(660, 450);
        EXPECT_EQ(Util::isGameAutoPlay, on);
        EXPECT_EQ(store::get("isGameAutoPlay", !on), on);
    }
    auto knob = driver.wait(0.3f).thing("knob_connect.png");
    float off = knob->position.x;
    for (int tap = 0; tap < 2; tap++) driver.down({660, 450}).up({660, 450});
    driver.wait(0.3f);
    EXPECT_NEAR(knob->position.x, off, 0.01f) << "two quick taps";
}

TEST_F(MenuOfMirel, KeepsWhoPlays) {
    allowMissing("/face");
    for (int slot : {1, 2}) {
        store::set(fmt::format("grade_{}", slot), 5);
        store::set(fmt::format("name_{}", slot), fmt::format("Friend {}", slot));
    }
    Util::initFaceData();
    store::set("gameHero", 7);             // who has moved out
    open(0);
    EXPECT_EQ(Util::gameHero, 0);
    EXPECT_EQ(store::get("gameHero", 7), 0);

    Point heroBox{870, 270}, beside{100, 100};
    driver.tap(heroBox).wait(0.5f).tap(beside).wait(0.1f);
    EXPECT_FALSE(driver.first<LayerSelect>());
    driver.tap(heroBox).wait(0.5f).press("Friend 2").wait(0.1f);
    EXPECT_FALSE(driver.first<LayerSelect>());
    EXPECT_EQ(store::get("gameHero", 0), 2);
    EXPECT_TRUE(driver.shows("Friend 2"));

    store::set("visible_2", false);        // who hides from the playground rests
    Util::initFaceData();
    open(0);
    EXPECT_EQ(Util::gameHero, 0);
}

TEST(TheBus, IsPlayedFromTheMenuAndLeadsBackToIt) {
    Server server;
    settleIn(Bexa);
    auto driver = play(ThemeScene::createScene());
    driver.first<ThemeScene>()->menuGameCallback();
    driver.wait(0.5f).tap(buttons().front()).wait(4);
    EXPECT_TRUE(driver.first<GameBus>());
    driver.tap(512, 300).wait(2).back().press("Yes").wait(4);
    ASSERT_TRUE(driver.first<LayerGame>());
    EXPECT_TRUE(buttons().front()->isShown());
    driver.back().wait(0.1f);
    EXPECT_FALSE(driver.first<LayerGame>() || driver.first<ThemeScene>()->paused);
}
