#include "GameFair.h"
#include "Missing.h"
#include "OwnGames.h"
#include "Voices.h"
#include "App.h"
#include "driver/Driver.h"
#include "driver/Server.h"
#include "base/Json.h"
#include "device/Files.h"
#include "device/Store.h"
#include "device/Zip.h"
#include "service/Packs.h"
#include <filesystem>
#include <gtest/gtest.h>

namespace {
constexpr GameId fair{Theme::Bexa, 0, 0};      // in the bus's place, with its pack
constexpr int allReports = 3 + 1 + 9;          // stickers, the last one settled, pieces of the jigsaw

struct Fair : testing::Test {
    OwnGames own{{fair, GameScene::createScene<GameFair>}};
    Driver driver = play(fair);
    GameFair* game() { return driver.first<GameFair>(); }

    bool homeShown() {                         // the pause button in the upper right corner
        auto menus = game()->children();
        return std::any_of(menus.begin(), menus.end(), [](auto& node) { return node->z == 98 && node->visible && dynamic_cast<Menu*>(node.get()); });
    }
    void start() { driver.wait(3).tap(512, 300).wait(1.5f); }
    void playJigsaw() {
        constexpr Point middles[] = {{128, 104}, {273, 128.5f}, {418, 104}, {104, 273}, {273, 273}, {442.5f, 273}, {128, 442}, {273, 418}, {418, 442}};
        for (int piece = 0; game()->reported < allReports; piece++) {   // each is tried in every place
            auto middle = middles[piece % 9];
            driver.drag({200, 500}, {652 - 273 + middle.x, 307 + 273 - middle.y}, 0.1f).wait(0.2f);
        }
    }
    void playBooth() {
        auto spots = GameFair::spots;
        switch (game()->booth) {
            case GameFair::Wipe: driver.drag(spots[0], spots[1]).drag(spots[1], spots[2]); break;
            case GameFair::Stickers: for (int i = 0; i < 3; i++) driver.drag({200 + 300 * i, 60}, spots[i]).wait(0.6f); break;
            case GameFair::Jigsaw: playJigsaw(); break;
            default: for (int i = 0; i < 3; i++) driver.tap(spots[i]).wait(0.2f);
        }
    }
};
}

TEST_F(Fair, RunsThroughAllStagesToItsEndingAndAgain) {
    start();
    for (int booth = 0; booth < GameFair::Closed; booth++) {
        ASSERT_EQ(game()->booth, booth);
        driver.wait(1);
        playBooth();
        driver.until([&] { return game()->booth > booth; }, 12);
        EXPECT_EQ(game()->cardCount, booth + 1);
    }
    EXPECT_TRUE(game()->isEnding);
    EXPECT_EQ(game()->reported, allReports);
    driver.wait(4).tap(512, 400).wait(2);
    EXPECT_FALSE(game()->isEnding);
    EXPECT_EQ(game()->cardCount, 0);
    start();
    EXPECT_EQ(game()->booth, GameFair::Wipe);
}

TEST_F(Fair, BeginsWithoutTheNarratorWhoStillTellsOfIt) {
    driver.wait(3);
    EXPECT_TRUE(effects::isPlaying(scriptedHost.narration));
    driver.tap(512, 300);
    EXPECT_FALSE(effects::isPlaying(scriptedHost.narration));
}

TEST_F(Fair, StandsStillWhilePaused) {
    start();
    driver.back().wait(0.5f);
    ASSERT_TRUE(game()->isPaused);
    driver.drag(GameFair::spots[0], GameFair::spots[2]).wait(20);
    EXPECT_EQ(game()->cardCount, 0);
    driver.back().wait(0.1f);                  // the first button: back to the game
    EXPECT_FALSE(game()->isPaused);
    playBooth();
    driver.until([&] { return game()->cardCount == 1; }, 12);
}

TEST_F(Fair, IsStillSilentWhenTheAppComesBackToAPause) {
    start();
    auto visitAnotherApp = [] {
        App::toBackground();
        App::toForeground();
    };
    auto isNarrating = [] { return effects::isPlaying(scriptedHost.narration); };
    driver.until(isNarrating, 2);
    driver.back().wait(0.5f);
    visitAnotherApp();
    EXPECT_FALSE(music::isPlaying() || isNarrating());
    driver.back().wait(0.5f);
    EXPECT_TRUE(music::isPlaying());
    EXPECT_TRUE(isNarrating()) << "he goes on with what was cut short";
    driver.back().wait(0.5f).press("Yes").wait(4);
    visitAnotherApp();
    EXPECT_TRUE(music::isPlaying());           // the hub's
}

TEST_F(Fair, LeavesForTheHubOnlyWhenAsked) {
    start();
    driver.back().wait(0.5f).press("Yes").wait(4);
    EXPECT_EQ(game(), nullptr);
    EXPECT_NE(engine().scene(), nullptr);
}

TEST_F(Fair, GoesOnWithTheNextGameWhosePackIsThereAndBringsItUpToDateOnTheWay) {
    constexpr GameId next{Theme::Bexa, 0, 3};
    addGame({next, GameScene::createScene<GameFair>});
    store::set(packKey(next), ContentPack::present);
    std::filesystem::copy(packFolder(fair), packFolder(next));
    auto home = files::writable(), version = packFolder(next) + "version.dat";
    std::vector<std::string> entries;
    for (auto& name : files::list(packFolder(next))) entries.push_back(packFolder(next).substr(home.size()) + name);
    auto host = std::filesystem::temp_directory_path() / fmt::format("fair-{}", getpid()), shelf = host / "mibe/bexa/game";
    files::write(version, "2");
    ASSERT_TRUE(files::makeFolder(shelf) && zip::pack(shelf / "game0_3.zip", home, entries));
    files::write(version, "1");
    packs::noteSizes(home);

    Server server{host};
    Util::isGameAutoPlay = true;
    for (auto [trouble, played] : {std::pair{R"({"outdated": ["game0_3"], "closed": [".zip"]})", "1"}, {R"({"closed": []})", "2"}}) {
        server.trouble(trouble);
        Util::gameIndex = fair.index;
        driver = play(createGameScene(fair));
        start();
        EXPECT_EQ(files::readText(version), "1") << "nothing moves in while a child plays";
        game()->initEndingScene();
        driver.wait(4).tap(512, 400).wait(4);
        EXPECT_EQ(currentGame(), next);
        EXPECT_EQ(files::readText(version), played);
        EXPECT_TRUE(sheets::has("1-1.png"));
        EXPECT_EQ(nextGame(currentGame()), fair);
    }
    Util::isGameAutoPlay = false;
    files::remove(host);
}

TEST_F(Fair, KeepsItsPackWhileItFollowsItself) {
    Server server;
    Util::isGameAutoPlay = true;
    driver = play(createGameScene(fair)).wait(1);
    ASSERT_EQ(nextGame(fair), fair);
    EXPECT_TRUE(server.asked("consume").empty()) << "a new one would move in while the old one still fades";
}

TEST_F(Fair, HasAClockOfSixSeconds) {
    for (int step = 1; step <= 400; step++) {
        game()->progressGameStateDone(1 / 60.0f);
        EXPECT_EQ(game()->isStateDone, step >= 360) << step;
    }
}

TEST_F(Fair, TheBackKeyMayComeAtAnyMoment) {
    const float moments[] = {0.5f, 1.9f, 2.5f, 3.4f, 4.05f, 4.6f};   // title dark, closed, open; the tap; black; the play begins
    for (float moment : moments) {
        driver = play(fair);
        auto pause = [&](float since) {
            driver.wait(since);
            bool isHomeShown = homeShown();
            driver.back().wait(3).back();
            EXPECT_FALSE(game()->isPaused);
            EXPECT_EQ(homeShown(), isHomeShown) << moment;
        };
        if (moment < 3) pause(moment);
        driver.wait(3).tap(512, 300);
        if (moment > 3) pause(moment - 3);
        driver.until([&] { return game()->isPlayBegun; }, 3).wait(0.5f);
        EXPECT_TRUE(homeShown());
        playBooth();
        driver.until([&] { return game()->cardCount == 1; }, 12);
    }
}

TEST_F(Fair, TheEndingHasTheCardsThatWereStillOnTheirWay) {
    start();
    auto card = [](int i) { return sheets::find(fmt::format("1-{}.png", i)); };
    game()->showGetItemPopup(card(1), 1);
    driver.wait(1.5f);                         // on its way to the slot
    game()->showGetItemPopup(card(2), 2);
    game()->showGetItem(card(3), 3, 5);
    game()->after(6, [=, this] { game()->showGetItemPopup(card(4), 4); });
    driver.wait(0.3f);
    game()->initEndingScene();
    EXPECT_EQ(game()->cardCount, 3);
    driver.wait(2).tap(410, 60).wait(0.8f).picture("again.png").wait(10);   // the second one once more
    EXPECT_EQ(game()->cardCount, 3);
    driver.tap(512, 400).back().wait(2);       // the key doesn't stop the next play
    EXPECT_EQ(game()->cardCount, 0);
    start();
    driver.wait(7);
    EXPECT_EQ(game()->cardCount, 0);           // no step of the old play is left
    EXPECT_EQ(game()->booth, GameFair::Wipe);
}

TEST_F(Fair, AFingerLetsGoWhenABoxOpens) {
    start();
    int moved = 0, ended = 0;
    game()->stage->removeChildren();
    game()->stage->onTouch([](const Touch&) { return true; }, [&](const Touch&) { moved++; }, [&](const Touch&) { ended++; });
    driver.down({700, 500}).back().step().move({600, 500}).move({500, 500});
    EXPECT_EQ(moved, 0);
    EXPECT_EQ(ended, 1);
}

TEST_F(Fair, WhatALiftedFingerSetsGoingWaitsForThePauseToEnd) {
    start();
    game()->booth = GameFair::Stickers;
    game()->stage->removeChildren();
    auto picture = [] { return Sprite::frame("home.png"); };
    auto last = game()->stage->add(StickerLayer::create({.stickers = {{picture(), picture(), picture(), {200, 60}, {300, 300}}}}));
    last->over = [this] { game()->boothDone(); };
    last->open();
    driver.down({200, 60}).move({300, 300}).back().wait(20);
    ASSERT_TRUE(game()->isPaused);
    EXPECT_EQ(game()->cardCount, 0);
    driver.back().until([&] { return game()->cardCount == 1; }, 7);
}

TEST_F(Fair, APauseSwallowsNoCompletionAndNoListenerPushesAnotherOut) {
    start();
    auto bus = game()->stage->add(game()->packSkeleton("bus_1_b"));
    int own = 0, awaited = 0;
    game()->afterLoops(bus, 0, 1, [&] { awaited++; });
    bus->onComplete([&](const TrackTime&) { own++; EXPECT_FALSE(game()->isPaused); });
    bus->play("1");
    float length = bus->length("1");
    driver.wait(length / 2).back().wait(2 * length);
    EXPECT_EQ(own + awaited, 0);
    driver.back().wait(length);
    bus->play("1");
    driver.wait(2 * length);
    EXPECT_EQ(own, 2);
    EXPECT_EQ(awaited, 1);
}

TEST_F(Fair, TheGateLetsTheFirstFingerThroughOnceInATenthOfASecond) {
    start();
    int behind = 0;
    game()->stage->removeChildren();
    game()->onFinger(game()->stage, [&](const Touch&) { return ++behind; });
    game()->onFinger(game()->stage->add(Node::create()), [](const Touch&) { return false; });   // asked first, and passes it on
    Point at{500, 300};
    driver.down(at).up(at).down(at).up(at);
    EXPECT_EQ(behind, 1);
    game()->stopActions();
    driver.wait(0.1f).down(at).wait(1).down(at, 1);
    EXPECT_EQ(behind, 2);
}

TEST_F(Fair, ShowsACollectedCardAgainInEveryPlay) {
    for (int plays = 0; plays < 2; plays++) {
        start();
        game()->showGetItemPopup(sheets::find("1-{}.png", 1), -1);   // its slot is empty still
        EXPECT_FLOAT_EQ(music::volume(), musicVolume);
        game()->showGetItemPopup(sheets::find("1-1.png"), 1);
        driver.wait(3);
        game()->showGetItemPopup(sheets::find("1-1.png"), -1);
        driver.wait(3);
        EXPECT_EQ(game()->cardCount, 1);
        EXPECT_FLOAT_EQ(music::volume(), musicVolume);
        game()->initEndingScene();
        auto words = Json::file(game()->pack("strings.json"))["edText"].text();
        EXPECT_TRUE(driver.wait(4).shows(words));
        EXPECT_FALSE(driver.tap(512, 400).wait(0.1f).shows(words));
        driver.wait(2);
    }
}

TEST_F(Fair, ACardThatIsTappedOnTheEndingIsNamedBesideNobody) {
    start();
    game()->customs.cardsSpeakAgain = true;
    game()->showGetItemPopup(sheets::find("1-1.png"), 1);
    driver.wait(3);
    game()->initEndingScene();
    Voices voices;
    for (int step = 0; step < 300; step++) {
        if (step == 60 || step == 150) driver.tap(257, 60);   // before the narrator speaks, and while she does
        driver.wait(1 / 60.0f);
        voices.listen();
    }
    EXPECT_EQ(voices.together(), std::vector<std::string>());
}

TEST_F(Fair, TheChildsFaceRestsWhereItsPictureSays) {
    auto marked = *files::read(Util::facePath(0, 1));
    marked.back() = uint8_t(-20);
    files::write(Util::facePath(0, 1), marked.data(), marked.size());
    files::remove(Util::facePath(0, 2));
    game()->makeHeroFaces({0, 1, 2}, 268, -0.5f);
    game()->heroFace = Sprite::create();
    for (auto [face, height] : {std::pair{1, 278}, {2, 268}, {0, 268}}) {
        game()->showHeroFace(face);
        EXPECT_EQ(game()->heroFace->position.y, height);
        EXPECT_EQ(game()->heroFace->size.width, 256);
    }
}

TEST_F(Fair, IsSilentWhileSoundIsOff) {
    int heard = 0;
    LogListener listener([&](std::string_view line) { heard += line.find("PlayEffect") != line.npos; });
    Util::setIsBackground(false);
    start();
    playBooth();
    driver.until([&] { return game()->cardCount == 1; }, 12).back().wait(1).back().wait(1);
    game()->initEndingScene();
    driver.wait(4).tap(257, 60).wait(3);       // the card once more
    EXPECT_EQ(heard, 0);
    EXPECT_EQ(music::volume(), 0);
    Util::setIsBackground(true);
    EXPECT_FLOAT_EQ(music::volume(), musicVolume);
    EXPECT_TRUE(music::isPlaying());           // it had gone on, unheard
    driver.tap(257, 60);
    EXPECT_GT(heard, 0);
}

TEST_F(Fair, SpeaksItsSentencesOneAfterTheOther) {
    allowMissing("missing.mp3");
    std::vector<std::string> heard;
    LogListener listener([&](std::string_view line) {
        if (line.find("PlayEffect") != line.npos) heard.emplace_back(line.substr(line.rfind('/') + 1));
    });
    start();
    heard.clear();
    game()->playEffects({game()->pack("narr_1.mp3"), game()->pack("missing.mp3"), game()->pack("narr_2.mp3")});
    float first = effects::length(game()->pack("narr_1.mp3"));
    driver.wait(first - 0.2f);
    EXPECT_EQ(heard, std::vector<std::string>{"narr_1.mp3"});
    driver.back().wait(10).back().wait(0.5f);  // a pause holds the sentence
    EXPECT_EQ(heard.back(), "narr_2.mp3");

    heard.clear();
    game()->playEffects({game()->pack("narr_1.mp3"), game()->pack("narr_2.mp3")}, 2);
    game()->playEffects({game()->pack("card_1.mp3"), game()->pack("card_2.mp3"), game()->pack("card_3.mp3")}, 2);   // instead, and two of them
    driver.wait(15);
    EXPECT_EQ(heard, (std::vector<std::string>{"narr_1.mp3", "card_1.mp3", "card_2.mp3"}));
}

namespace {
struct Episode : GameScene {
    Episode() { customs.opening = Customs::Film; }
    bool init() override { return GameScene::init(Needs{}); }
    void gameBegin() override { begun++; }
    static inline int begun = 0;
};
}

TEST(ColourGames, CanBeLeftWhileTheTitleWaits) {
    auto driver = play({Theme::Bexa, 3, 1});
    driver.wait(3).tap(984, 574).wait(1);
    EXPECT_TRUE(driver.first<GameScene>()->isPaused);
    EXPECT_FALSE(driver.first<GameScene>()->isPlayBegun);
}

TEST(EpisodeGames, BeginWithAFilmThatMayEndLate) {
    constexpr GameId id{Theme::Mirel, 6, 0};
    auto driver = play({Theme::Mirel, 4, 0});
    std::filesystem::copy(packFolder({Theme::Mirel, 4, 0}), packFolder(id));
    auto& cinema = scriptedHost;
    OwnGames own{{id, GameScene::createScene<Episode>}};
    Util::gameCategory = id.category;
    driver = play(createGameScene(id));
    for (int plays = 1; plays <= 2; plays++) {
        driver.until([&] { return int(cinema.films.size()) == plays; }, 4).back().wait(5);
        EXPECT_EQ(cinema.films.back(), packFolder(id) + "movie");
        EXPECT_EQ(Episode::begun, plays - 1);
        cinema.endFilm();
        driver.wait(0.5f);
        EXPECT_EQ(Episode::begun, plays);
        driver.first<GameScene>()->initEndingScene();
        driver.wait(3.5f).tap(512, 400);
    }
    driver.until([&] { return cinema.films.size() == 3; }, 4);
    play(Scene::create());
    cinema.endFilm();                            // nobody is there any more
    driver.wait(1);
    EXPECT_EQ(Episode::begun, 2);
    Util::isGameMoviePlay = false;
    driver = play(createGameScene(id)).wait(3);
    EXPECT_EQ(Episode::begun, 3);
    EXPECT_EQ(cinema.films.size(), 3u);
}
