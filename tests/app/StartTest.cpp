#include "driver/Driver.h"
#include "driver/Server.h"
#include "App.h"
#include "Host.h"
#include "Util.h"
#include "device/Files.h"
#include "device/Http.h"
#include "device/Store.h"
#include "hub/ThemeScene.h"
#include "start/LoginReply.h"
#include "hub/SelectCharacterLayer.h"
#include <gtest/gtest.h>
#include <thread>

// The road from the first start to the hub, with the real server.
struct Start : testing::Test {
    Server server;
    Driver app;
    static constexpr Point terms{256, 320}, acceptLeft{256, 120}, acceptRight{768, 120}, mirel{344, 391}, bexa{679, 391};

    Start() { moveIn(); }

    // As after a first start up to the login
    void settle(Theme theme = Theme::Mirel) {
        store::set("check_privacy", true);
        store::set("isPolicy", true);
        store::set("current_theme_key", int(theme));
    }
    void expectHub() {
        app.until([] { return !engine().isChanging() && engine().scene()->children().size() && !Util::faceDataList.empty(); });
    }
    int logins() { return int(server.asked("login_member").size()); }

    // Waits in real time for what comes from outside. The app makes no steps meanwhile.
    static bool soon(const std::function<bool()>& holds) {
        for (int ms = 0; ms < 10000 && !holds(); ms++) {
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
            engine().runPosted();
        }
        return holds();
    }
};

struct FirstStart : Start, testing::WithParamInterface<std::tuple<Theme, const char*>> {};

TEST_P(FirstStart, LeadsFromConsentToTheHubAndTheSecondStraightThere) {
    auto [theme, language] = GetParam();
    bool korean = std::string(language) == "ko";
    auto picture = [&, theme = theme](const char* name) { app.picture(fmt::format("start/{}-{}-{}.png", name, themeWord(theme), korean ? "kr" : "en")); };

    moveIn(language);
    launch().wait(0.5f);
    picture("1-privacy");
    for (auto place : {terms, acceptLeft, acceptRight}) app.tap(place).wait(0.5f).back();   // a child alone
    EXPECT_TRUE(scriptedHost.pages.empty() && !engine().hasQuit());
    app.tap(acceptLeft).unlock().tap(acceptLeft).wait(1);
    EXPECT_FALSE(store::get("check_privacy", false));
    app.tap(acceptRight).wait(1);
    EXPECT_TRUE(store::get("check_privacy", false));

    auto confirm = korean ? "확인" : "OK";
    app.press(confirm).wait(0.5f);
    picture("2-choose-first");
    EXPECT_TRUE(app.shows(korean ? "골라 주세요" : "Please choose"));
    app.press(confirm).wait(0.5f);
    app.tap(theme == Theme::Mirel ? bexa : mirel).wait(0.5f).tap(theme == Theme::Mirel ? mirel : bexa).wait(0.5f);
    picture("3-theme");
    app.press(confirm).wait(2);
    picture("4-terms");
    EXPECT_EQ(currentTheme(), theme);
    EXPECT_EQ(logins(), 0);

    if (korean) {                                            // its parent has left the app here, and a child opens it again
        launch().wait(2).press("동의").wait(0.4f).back();
        EXPECT_FALSE(store::get("isPolicy", false) || engine().hasQuit()) << "a child has said it";
        app.wait(0.4f).press("동의").unlock();
    } else {
        app.press("I agree");
    }
    picture("5-road");
    expectHub();
    EXPECT_EQ(logins(), 2);                                  // a new device is told to ask again
    EXPECT_TRUE(files::exists(Util::facePath(0, 0)));
    for (auto thumbnail : {std::string("video_thumb.png"), "mirel/" + languageFolder() + "/story_thumb/story0_0.png"})
        EXPECT_TRUE(files::exists(files::writable() + thumbnail)) << thumbnail;

    int questions = int(server.asked("").size());
    launch().step();
    EXPECT_TRUE(app.shows(korean ? "부르고" : "Calling"));
    picture("6-second");
    app.wait(2);                                             // 1.5 s of them are for the host's answers
    EXPECT_TRUE(engine().isChanging());
    EXPECT_EQ(server.asked("").size(), questions + 4);       // login, playground, stories, push
}

INSTANTIATE_TEST_SUITE_P(, FirstStart, testing::Values(std::tuple(Theme::Mirel, "ko"), std::tuple(Theme::Bexa, "en")));

TEST_F(Start, AsksAgainEveryFiveSecondsWhileNoAnswerComes) {
    settle();
    server.trouble(R"({"slow": {"login": 600000}})");
    app.waitsForAnswers = false;
    launch().step();
    for (int sent = 1; sent <= 3; sent++) {
        soon([&] { return logins() == sent; });              // on its way
        app.wait(2.5f);
        EXPECT_EQ(logins(), sent);
        EXPECT_TRUE(app.shows("Calling"));
        if (sent == 3) server.trouble(R"({"slow": {}})");
        app.wait(2.5f);
    }
    app.waitsForAnswers = true;
    expectHub();
}

TEST_F(Start, GreetsAFamilyOnlyOnceThoughTheServiceForgetsIt) {
    settle();
    launch();
    expectHub();
    EXPECT_TRUE(Util::isTutorial);
    Server other;
    launch();
    expectHub();
    EXPECT_FALSE(Util::isTutorial);
}

TEST_F(Start, TakesALateAnswerToAnEarlierLogin) {
    settle();
    launch();
    expectHub();                                             // the service knows this device now
    server.calm();
    server.trouble(R"({"slow": {"login": 1500}})");
    app.waitsForAnswers = false;
    launch().step();
    soon([&] { return logins() == 1; });
    server.trouble(R"({"slow": {"login": 600000}})");        // only the first one is ever answered
    app.wait(6);
    ASSERT_TRUE(soon([&] { return !app.shows("Calling"); }));
    app.waitsForAnswers = true;
    app.until([&] { return app.first<ThemeScene>(); });
}

TEST_F(Start, DoesNotGiveUpForAnEarlierLoginThatFails) {
    settle();
    auto address = RPC::service;
    auto first = std::make_unique<Server>();                 // takes only the first login
    for (auto one : {&server, first.get()}) one->trouble(R"({"slow": {"login": 600000}})");
    app.waitsForAnswers = false;
    launch().step();
    RPC::service = RPC::contentHost = address;
    app.wait(6);
    ASSERT_EQ(http::waiting(), 2);
    first.reset();
    ASSERT_TRUE(soon([] { return http::waiting() < 2; }));
    EXPECT_FALSE(app.wait(1).shows("no connection"));
    server.calm();
    app.wait(4);                                             // it is asked once more
    app.waitsForAnswers = true;
    expectHub();
}

TEST_F(Start, GivesUpALoginThatLeadsNowhere) {
    settle();
    server.trouble(R"({"answer": {"login": "1"}})");
    launch();
    app.untilShown("no connection", 31).wait(10);
    EXPECT_EQ(http::waiting(), 0);
}

TEST_F(Start, SaysWhatFailedAndEndsSoThatTheNextStartTriesAgain) {
    settle();
    const std::tuple<const char*, const char*> table[] = {
        {"login_member", "no connection"}, {"default_resource", "no connection"}, {"story_version", "no connection"}, {"set_push", "no connection"}};
    for (auto& [path, message] : table) {
        server.trouble(fmt::format(R"({{"closed": ["{}"]}})", path));
        launch();
        app.untilShown(message, 10);
        app.wait(10);
        EXPECT_TRUE(app.shows(message)) << path;
    }
    app.picture("start/failed.png");
    EXPECT_FALSE(engine().hasQuit());
    server.trouble(R"({"closed": []})");
    launch();
    expectHub();

    server.trouble(R"({"active": 3})");
    launch();
    app.untilShown("tidying up").wait(1).picture("start/pause.png");
    EXPECT_FALSE(app.shows("no connection"));
    app.press("Confirm").step();
    EXPECT_TRUE(engine().hasQuit());
}

TEST_F(Start, IsNotHeldLongByAServiceThatFallsSilent) {
    settle();
    for (auto silent : {R"("video_thumb": 600000, "story_version": 600000)", R"("set_push": 600000)"}) {
        server.trouble(fmt::format(R"({{"slow": {{{}}}}})", silent));
        auto begun = std::chrono::steady_clock::now();
        launch();
        app.untilShown("no connection");
        EXPECT_LT(std::chrono::steady_clock::now() - begun, std::chrono::seconds(20)) << silent;
    }
}

TEST_F(Start, EndsWhenTheTermsAreDeclined) {
    settle();
    store::set("isPolicy", false);
    launch().wait(0.5f);
    app.press("No").step();
    EXPECT_TRUE(engine().hasQuit());
    EXPECT_FALSE(store::get("isPolicy", false));
    EXPECT_EQ(server.asked("").size(), 0u);
}

// Who doesn't agree, or only wanted to look, isn't caught.
TEST_F(Start, EndsWithTheBackKeyUnlessABoxIsOpen) {
    auto ends = [&] {
        app.wait(0.5f).back().step();
        bool hasQuit = engine().hasQuit();
        engine().quit(false);
        return hasQuit;
    };
    launch();
    EXPECT_TRUE(ends()) << "the consents";
    store::set("check_privacy", true);
    launch().wait(0.5f).press("OK");
    EXPECT_FALSE(ends() || app.shows("Please choose"));
    EXPECT_TRUE(ends()) << "the choice of friends";
    store::set("current_theme_key", 0);
    launch();
    EXPECT_TRUE(ends() && !store::get("isPolicy", false)) << "the terms";
}

TEST_F(Start, GoesOnWithAHostThatCanDoNothing) {
    static Host noHost;
    host = &noHost;
    launch().wait(0.5f).tap(terms).unlock().tap(acceptLeft).tap(acceptRight).wait(1);
    EXPECT_TRUE(store::get("check_privacy", false)) << "it waits for terms that nobody shows";
    settle();
    launch();
    expectHub();
}

TEST(Launch, TakesTheDevicesLanguageOnlyOnce) {
    for (auto& [device, language] : {std::pair{"ko", 1}, {"en", 2}, {"fr", 2}}) {
        moveIn(device);
        EXPECT_EQ(store::get("langSw", 0), language) << device;
        EXPECT_EQ(store::get("langReal", 0), language) << device;
    }
    store::set("langSw", 1);
    store::set("isFullScreen", false);
    App::prepare();
    EXPECT_EQ(store::get("langSw", 0), 1);
    EXPECT_EQ(engine().fit, Engine::Fit::Letterbox);
}

struct Logins : testing::Test {
    void SetUp() override { moveIn(); }
};

TEST_F(Logins, HaveAnswersOfManyKinds) {
    const std::pair<const char*, LoginReply::Kind> table[] = {
        {"1", LoginReply::NewPlayer}, {"0", LoginReply::NewPlayer}, {"", LoginReply::Broken}, {"<html>", LoginReply::Broken},
        {R"({"mode": -100})", LoginReply::Welcome}, {R"({"mode": 3})", LoginReply::Welcome},
        {R"({"mode": 2})", LoginReply::NewVersionOffered}, {R"({"mode": 1})", LoginReply::NewVersionRequired},
        {R"({"mode": 0, "msg": "Closed"})", LoginReply::Message}, {R"({"msg": "Closed"})", LoginReply::Message}, {R"({"mode": -1})", LoginReply::Message},
    };
    for (auto& [result, kind] : table) EXPECT_EQ(LoginReply(result).kind, kind) << result;
}

TEST_F(Logins, AreKeptForTheScreens) {
    Util::deviceId = "old";
    Util::popupList.resize(2);
    LoginReply(R"({"mode": -100, "slot": 2, "att": "Hello", "milliseconds": 4000, "new_game": 3, "new_story": 4, "id": "new",
        "youtube_info": {"youtube_key": "k", "youtube_kind": 1, "youtube_thumb": "http://a/b.png"},
        "order_game_list": ["3", "1", "2"], "order_story_list": ["5"], "scheme": {"imgName": "spring", "packageName": "p"},
        "popup": [{"seq": 7, "move_point": 12, "duration": 5.9, "kr_img_path": "k.png", "en_img_path": "e.png", "package": "q"}]})").keep();
    EXPECT_EQ(Util::slotCount, 3);
    EXPECT_EQ(Util::noticeText, "Hello");
    EXPECT_EQ(Util::popupMilliseconds, 4000);
    EXPECT_EQ(Util::newGameCategory, 3);
    EXPECT_EQ(Util::defaultStoryCategory, 4);
    EXPECT_EQ(Util::deviceId, "new");
    EXPECT_EQ(store::get("youtube_info_key", ""), "k");
    EXPECT_EQ(store::get("youtube_info_kind", 0), 1);
    EXPECT_EQ(store::get("youtube_info_url", ""), "http://a/b.png");
    EXPECT_EQ(Util::gameCategoryOrder, std::vector({3, 1, 2}));
    EXPECT_EQ(Util::storyCategoryOrder, std::vector({5}));
    EXPECT_EQ(Util::schemeData->imgName, "spring");
    ASSERT_EQ(Util::popupList.size(), 1u);
    EXPECT_EQ(Util::popupList[0].seq, 7);
    EXPECT_EQ(Util::popupList[0].duration, 5);
    EXPECT_EQ(Util::popupList[0].en_img_path, "e.png");

    Util::schemeData.reset();
    for (auto name : {"../face0_0", "/etc/passwd", "..", ""}) LoginReply(fmt::format(R"({{"mode": -100, "scheme": {{"imgName": "{}"}}}})", name)).keep();
    EXPECT_FALSE(Util::schemeData);
    EXPECT_EQ(Util::slotCount, 1);
    EXPECT_EQ(Util::deviceId, "new");
    EXPECT_TRUE(Util::gameCategoryOrder.empty());

    for (auto [slot, count] : {std::pair{"-5", 1}, {"2147483647", 1000}, {"1e300", 1000}, {"[]", 1}}) {
        LoginReply(fmt::format(R"({{"mode": 3, "slot": {}}})", slot)).keep();
        EXPECT_EQ(Util::slotCount, count) << slot;
    }
    store::set("slotCount", 2'000'000'000);
    LoginReply(R"({"mode": 3})").keep();
    EXPECT_EQ(Util::slotCount, 1000);
}

TEST_F(Logins, NamePicturesThatStayInTheirFolder) {
    const std::pair<const char*, const char*> table[] = {
        {"http://a/thumbs/abc.png", "abc.png"}, {"http://a/thumbs/abc.png?v=2", "abc.png?v=2"}, {"http://a/abc.jpg", ""}, {"abc.png", ""}, {"", ""},
        {"http://a/x.png/../../store.db", ""}, {"http://a/..png", ""}, {"http://a/.png", ""}, {R"(http://a/x\y.png)", ""},
    };
    for (auto& [link, name] : table) EXPECT_EQ(LoginReply::getImageName(link), name) << link;
    EXPECT_EQ(LoginReply::getImageName(std::string("http://a/mirel") + '\0' + ".png"), "");
}

// The hub's question whether to visit the other theme
TEST_F(Logins, ThemesChangeOnlyWhenConfirmed) {
    struct Hub : Layer, SelectCharacterLayerDelegate {
        int answer = 0;
        void characterLayerCallback(SelectCharacterLayer* layer) override {
            answer = layer->tag;
            layer->remove();
        }
    };
    auto hub = make<Hub>();
    auto app = play(Scene::with(hub));
    for (auto [theme, button, answer, after] : {std::tuple{0, "Cancel", 102, 0}, {0, "OK", 101, 1}, {1, "Cancel", 102, 1}, {1, "OK", 101, 0}}) {
        store::set("current_theme_key", theme);
        hub->add(SelectCharacterLayer::create(true, hub));
        app.picture(fmt::format("start/visit{}.png", theme)).press(button);
        EXPECT_EQ(hub->answer, answer);
        EXPECT_EQ(store::get("current_theme_key", -1), after);
    }
}
