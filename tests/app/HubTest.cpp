#include "App.h"
#include "Missing.h"
#include "Util.h"
#include "common/Paint.h"
#include "base/Log.h"
#include "device/Store.h"
#include "driver/Driver.h"
#include "driver/Server.h"
#include "common/KidsLock.h"
#include "hub/LayerGame.h"
#include "hub/Playground.h"
#include "hub/ThemeScene.h"
#include "service/RPC.h"
#include "start/LogoScene.h"
#include <gtest/gtest.h>

namespace {
constexpr Point headerButton{969, 559}, cancel{972, 565}, options{896, 565}, gameDoor{406, 565}, shopDoors[] = {{281, 565}, {617, 565}};
constexpr Point decorationButton{974, 469}, ground{512, 300};
constexpr Point lockButtons[] = {{392, 257}, {512, 257}, {632, 257}};

struct Hub : testing::Test {
    Driver app;
    ThemeScene* hub = nullptr;

    Hub() { settleIn(Theme::Mirel); }

    void enter() {
        app = play(ThemeScene::createScene());
        hub = app.wait(0.5f).first<ThemeScene>();
    }
    int lockAsksFor() { return app.shows("red heart") ? 0 : app.shows("yellow star") ? 1 : 2; }
    void passLock() {
        app.wait(0.4f);
        for (int tap = 0; tap < 3; tap++) {
            EXPECT_TRUE(scriptedHost.pages.empty() && app.first<KidsLock>());
            app.tap(lockButtons[lockAsksFor()]);
        }
        app.wait(0.8f);
    }
    static Point on(const FriendSprite& walker) { return walker.container->toWorld({0, 100}); }

    // The one in front, on the screen's calm middle
    FriendSprite& someone() {
        FriendSprite* front = nullptr;
        auto isCalm = [](Point at) { return at.x > 250 && at.x < 770; };
        app.until([&] {
            for (auto& walker : hub->playground->walkers)
                if (isCalm(on(*walker)) && (!front || walker->container->z > front->container->z)) front = walker.get();
            return front;
        });
        return *front;
    }
    FriendSprite& lift() {
        auto& walker = someone();
        Point at = on(walker);
        app.down(at);
        for (int i = 1; i <= 25; i++) app.move(at + Point(0, 8 * i));
        EXPECT_EQ(hub->playground->heldWalker, &walker);
        return walker;
    }
};
}

TEST_F(Hub, FriendsAreLiftedAndFallBackToTheirGround) {
    enter();
    auto& walker = lift();
    float ground = walker.shadow->position.y;
    EXPECT_EQ(walker.body->playing(0), "reverse");
    EXPECT_GT(walker.container->position.y, ground + 120);

    app.up(on(walker));
    EXPECT_EQ(walker.state, FriendSprite::Falling);
    app.until([&] { return walker.state != FriendSprite::Falling; }, 3);
    EXPECT_EQ(walker.container->position.y, ground);
    app.step();
    EXPECT_NE(walker.body->playing(0), "reverse");
}

// Thrown against the end of their playground they bounce back, and stay in it.
TEST_F(Hub, ThrownFriendsStayInTheirPlayground) {
    enter();
    auto& walker = lift();
    Point at = on(walker);
    for (int i = 1; i <= 5; i++) app.move(at - Point(50 * i, 0));
    app.up(at - Point(250, 0));
    app.until([&] {
        EXPECT_GE(walker.container->position.x, walker.minX);
        EXPECT_EQ(walker.shadow->position.x, walker.container->position.x);
        return walker.state != FriendSprite::Falling;
    }, 3);
}

TEST_F(Hub, ACarriedFriendPushesTheGroundAtTheScreensEdge) {
    enter();
    Point at = on(someone());
    float from = hub->playground->frontPanel->position.x;
    app.down(at).move({100, at.y}).wait(1);
    EXPECT_FLOAT_EQ(hub->playground->frontPanel->position.x, from + 50);
}

TEST_F(Hub, ATapMakesAFriendReactAndWanderOn) {
    enter();
    auto& walker = someone();
    app.tap(on(walker));
    EXPECT_EQ(walker.state, FriendSprite::Reacting);
    EXPECT_EQ(walker.body->playing(0).substr(0, 4), "act_");
    app.until([&] { return walker.state != FriendSprite::Reacting; }, 3);
}

TEST_F(Hub, WhoStandsBehindIsDrawnBehind) {
    enter();
    for (int glance = 0; glance < 10; glance++) {
        app.wait(3);
        float last = 1e6f;
        for (auto& one : hub->playground->frontPanel->children())   // in drawing order
            if (std::ranges::any_of(hub->playground->walkers, [&](auto& walker) { return walker->container == one; })) {
                EXPECT_LT(one->position.y, std::exchange(last, one->position.y) + 1);
            }
    }
}

// The finger goes on, but holds nobody any more.
TEST_F(Hub, AHeldFriendIsLetGoWhenTheHubIsRebuilt) {
    for (bool whole : {false, true}) {
        enter();
        size_t friends = hub->playground->walkers.size();
        auto shadows = [&] { return hub->playground->frontPanel->child("shadows")->children().size(); };
        size_t shadowsBefore = shadows();
        Point at = on(lift());
        whole ? hub->refreshTheme() : hub->refreshChar();
        EXPECT_FALSE(hub->playground->heldWalker);
        EXPECT_EQ(hub->playground->walkers.size(), friends);
        EXPECT_EQ(shadows(), shadowsBefore);
        app.move(at + Point(30, 0)).wait(2).up(at);
        for (auto& walker : hub->playground->walkers) EXPECT_LE(walker->container->position.y, float(walker->maxY));
    }
}

TEST_F(Hub, TheGroundFollowsTheFingerToItsEnds) {
    enter();
    float from = hub->playground->frontPanel->position.x;
    Point sky{300, 500};
    app.down(sky).move(sky + Point(100, 0));
    EXPECT_FLOAT_EQ(hub->playground->frontPanel->position.x, from + 70);
    app.move(sky + Point(700, 0));
    EXPECT_EQ(hub->playground->frontPanel->position.x, 0);
}

TEST_F(Hub, DoorsOpenAndTheBackKeyClosesThem) {
    enter();
    app.tap(headerButton).wait(0.5f);
    EXPECT_TRUE(hub->header->headerOpen);
    for (auto door : shopDoors) {
        app.tap(door).wait(0.4f);
        EXPECT_TRUE(hub->paused) << door.x;
        if (Util::toastBox) app.back().step();   // no service answers here
        app.back().step();
        EXPECT_FALSE(hub->paused) << door.x;
    }
    app.tap(gameDoor).wait(0.4f);
    EXPECT_TRUE(hub->gameList && hub->paused);
    app.back().step();
    EXPECT_FALSE(hub->gameList || hub->paused || app.shows("Stop playing?"));

    Util::isDownloading = true;
    app.tap(gameDoor).wait(0.4f);
    EXPECT_TRUE(!hub->gameList && app.shows("downloading"));
    app.back().tap(ground).wait(0.5f);
    EXPECT_FALSE(hub->header->headerOpen);
}

TEST_F(Hub, TheBackKeyAsksBeforeTheEnd) {
    enter();
    app.back().step();
    EXPECT_TRUE(hub->paused && app.shows("Stop playing?"));
    auto places = [&] {
        std::vector<float> all;
        for (auto& walker : hub->playground->walkers) all.push_back(walker->container->position.x);
        return all;
    };
    auto before = places();
    app.wait(5);
    EXPECT_EQ(places(), before);
    app.back().step();
    EXPECT_FALSE(hub->paused || app.shows("Stop playing?"));
}

TEST_F(Hub, AToyAnswersForItselfThoughAnothersClearCornerLiesOverIt) {
    settleIn(Theme::Bexa);
    enter();
    std::vector<std::string> heard;
    LogListener listener([&](std::string_view line) {
        if (line.find("PlayEffect") != line.npos) heard.emplace_back(line.substr(line.rfind('/') + 1));
    });
    app.hold("sun.json", 0.1f);                    // a finger that rolls moves the ground
    EXPECT_EQ(heard, std::vector<std::string>{"sun.mp3"});
}

TEST_F(Hub, AFriendAnswersForItselfThoughAnothersClearCornerLiesOverIt) {
    settleIn(Theme::Bexa);
    store::set("isVoicePopup", true);
    enter();
    auto &child = *hub->playground->walkers.back(), &behind = *hub->playground->walkers[1];
    for (auto& walker : hub->playground->walkers) {
        walker->state = FriendSprite::Stand;
        walker->stateTimer = 100;
        walker->container->position = walker.get() == &child ? Point(700, 60) : walker.get() == &behind ? Point(610, 110) : Point(1400, 60);
    }
    auto isMeant = [&](Point at) { return behind.isAt(at, true) && child.isAt(at, false) && !isPaintedAt(child.shown(), at, 40); };
    std::vector<Point> places;
    for (float& x = child.container->position.x; places.empty() && x > 500; x -= 10) {   // nearer and nearer
        app.step();
        auto box = behind.shown()->worldBox();
        for (Point at{box.x, 0}; at.x < box.right(); at.x += 10)
            for (at.y = box.y; at.y < box.top(); at.y += 10) if (isMeant(at)) places.push_back(at);
    }
    ASSERT_FALSE(places.empty());
    app.tap(places[places.size() / 2]);
    EXPECT_EQ(behind.state, FriendSprite::Reacting);
}

TEST_F(Hub, AGameLeadsBackToItsList) {
    Util::reopenList = Util::GameList;
    store::set("reviewCnt", 5);
    enter();
    EXPECT_TRUE(hub->gameList && hub->paused);
    EXPECT_EQ(Util::reopenList, Util::NoList);
    EXPECT_EQ(store::get("reviewCnt", 0), 5);        // who comes back isn't asked for a review
    app.tap(headerButton);
    EXPECT_FALSE(hub->header->headerOpen);           // it lies behind the list
    app.back().wait(0.1f);
    EXPECT_FALSE(hub->gameList || hub->paused);
}

TEST_F(Hub, OnlyOneDecorationCantBeChangedAnotherCan) {
    allowMissing("theme1/");
    enter();
    app.tap(headerButton).wait(0.6f).tap(decorationButton).wait(0.4f);
    EXPECT_TRUE(app.shows("no other playground"));
    app.back();

    auto folder = files::writable() + "mirel/en/theme1/";
    files::write(folder + "theme_data.json", R"({"weather": 2, "0": {"width": 1200, "height": 960}})");
    app.tap(decorationButton).wait(0.1f);
    EXPECT_EQ(store::get("theme", ""), "theme1");
    app.wait(0.5f);
    EXPECT_EQ(hub->playground->frontPanel->size.width, 1200);
    EXPECT_EQ(hub->playground->walkers.size(), 1);               // the child's own
    app.tap(decorationButton).wait(0.6f);
    EXPECT_EQ(store::get("theme", ""), "theme0");
    EXPECT_GT(hub->playground->walkers.size(), 1);
}

// Options

struct Options : Hub {
    static constexpr Point news{339, 407}, language{456, 407}, letter{573, 407}, screen{339, 268}, help{573, 268}, board{740, 250}, beside{100, 300};

    void open() {
        enter();
        app.tap(headerButton).wait(0.5f).tap(options).wait(0.4f);
        ASSERT_TRUE(hub->options);
    }
    void comeBackFrom(const char* page) {
        EXPECT_EQ(std::exchange(scriptedHost.pages, {}), std::vector<std::string>{page});
        EXPECT_TRUE(engine().isPaused());
        App::toForeground();
    }
};

TEST_F(Options, LeadToPagesOutsideAndClose) {
    open();
    for (auto [button, page] : {std::pair{news, "board 0"}, {help, "board 2"}}) {
        app.tap(button);
        passLock();
        comeBackFrom(page);
    }
    app.back();
    EXPECT_FALSE(hub->options || hub->paused);
    app.tap(options).wait(0.4f).tap(board);
    EXPECT_TRUE(hub->options);
    app.tap(beside);
    EXPECT_FALSE(hub->options);
}

TEST_F(Options, ChangeTheScreenAtOnce) {
    open();
    for (bool full : {false, true}) {
        app.tap(screen);
        EXPECT_EQ(store::get("isFullScreen", !full), full);
        EXPECT_EQ(engine().fit, full ? Engine::Fit::Stretch : Engine::Fit::Letterbox);
    }
}

TEST_F(Options, TheOtherLanguageBeginsTheRoadAnew) {
    open();
    app.tap(language).wait(0.4f).press("Cancel").tap(language).wait(0.4f);
    EXPECT_FALSE(isKorean());
    app.press("OK").step();
    EXPECT_TRUE(isKorean());
    EXPECT_TRUE(app.first<LogoScene>());
}

// Three taps on the picture that the sentence names; which one it is differs from time to time.
TEST_F(Options, OnlyWhoReadsMayWriteLetters) {
    open();
    auto ask = [&] { app.tap(letter).wait(0.4f).press("Ask").wait(0.4f); };

    ask();
    app.back();
    EXPECT_TRUE(hub->options && !app.first<KidsLock>());

    ask();
    passLock();
    comeBackFrom("mail");

    for (auto& taps : std::vector<std::vector<int>>{{1, 0, 0}, {1, 0, 0, 0}, {0, 0, 0, 0}}) {   // so far beside the right picture
        ask();
        for (int beside : taps) app.tap(lockButtons[(lockAsksFor() + beside) % 3]);
        EXPECT_TRUE(app.wait(0.8f).shows("ask a grown-up")) << testing::PrintToString(taps);
        EXPECT_TRUE(scriptedHost.pages.empty());
        EXPECT_FALSE(hub->options || hub->header->headerOpen);
        open();
    }
}

// What the login brought

TEST_F(Hub, TheFirstRunsGuideCanBePutOff) {
    Util::isTutorial = true;
    enter();
    app.tap(headerButton).back();
    EXPECT_FALSE(hub->header->headerOpen || hub->paused);
    app.press("OK").wait(0.4f).press("Later").tap(headerButton).wait(0.4f);
    EXPECT_TRUE(!Util::isTutorial && hub->header->headerOpen);
}

TEST_F(Hub, EveryFifthStartAsksForAReviewUntilOneIsGiven) {
    auto asks = [&] {
        enter();
        return app.shows("leave a review");
    };
    for (int start = 1; start < 5; start++) EXPECT_FALSE(asks()) << start;
    EXPECT_TRUE(asks());
    app.press("Sure!").wait(0.4f).back();  // a child has said it
    EXPECT_FALSE(app.first<KidsLock>() || hub->paused);
    store::set("reviewCnt", 5);
    EXPECT_TRUE(asks());
    app.press("Sure!");
    passLock();
    EXPECT_EQ(scriptedHost.pages, std::vector<std::string>{"store"});
    App::toForeground();
    store::set("reviewCnt", 10);
    EXPECT_FALSE(asks());
}

TEST_F(Hub, BackClosesBoxesOneByOneFromTheFront) {
    store::set("reviewCnt", 5);
    Util::noticeText = "Hello";
    enter();
    app.back();
    EXPECT_TRUE(!app.shows("Hello") && app.shows("leave a review"));
    app.back();
    EXPECT_FALSE(app.first<ToastBox>() || hub->paused);

    hub->menuGameCallback();               // it hears the key, and so does the hub
    hub->showCannotExecutePopup();
    hub->add(ToastBox::create({.message = "Beneath", .first = "OK"}, ToastBox::Answer()), {}, 100);
    app.wait(1).back();
    EXPECT_TRUE(app.shows("Beneath"));
    app.back();
    EXPECT_TRUE(!app.first<ToastBox>() && hub->gameList);
}

TEST_F(Hub, AnAnnouncementOfAnyLengthLeavesItsButtonInReach) {
    struct { const char* piece; int times; bool isWhole; } cases[] = {{"Good news! ", 82, true}, {"새 소식! ", 150, true}, {"소식\n", 999, false}};
    for (auto [piece, times, isWhole] : cases) {
        for (int i = 0; i < times; i++) Util::noticeText += piece;
        Util::noticeText += "The end";
        enter();
        app.picture(fmt::format("announcement{}.png", times));
        EXPECT_EQ(app.shows("The end"), isWhole) << piece;
        EXPECT_GT(app.find("OK")->toWorld({}).y, 20);
        EXPECT_FALSE(app.press("OK").step().first<ToastBox>());
    }
}

// Some notices have no picture to show: the next one comes in their place.
TEST_F(Hub, NoticesWhosePicturesFailMakeWayForTheNext) {
    auto folder = files::writable() + "notices/";
    files::write(folder + "broken.png", "no picture");
    Image(1300, 900, {200, 80, 80}).savePng(folder + "good.png");   // larger than the screen
    Server server(folder);
    int seq = 0;
    for (auto name : {"missing.png", "broken.png", "good.png"}) Util::popupList.push_back({.seq = ++seq, .en_img_path = RPC::contentHost + name});
    Util::noticeText = "Hello from the service";
    enter();
    EXPECT_TRUE(app.shows("Hello from the service"));
    app.press("OK").wait(3);
    ASSERT_TRUE(Util::popupList.empty() && app.shows("OK"));
    EXPECT_GT(app.find("OK")->toWorld({}).y, 20);
    EXPECT_EQ(server.asked(".png").size(), 3);
    app.press("OK").wait(0.1f).tap(headerButton).wait(0.4f);
    EXPECT_TRUE(hub->header->headerOpen);
}

TEST_F(Hub, ANoticeHoldsTheChildUntilItsPictureIsThereButNotForLong) {
    auto folder = files::writable() + "notices/";
    Image(300, 200, {200, 80, 80}).savePng(folder + "slow.png");
    Server server(folder);
    auto begin = [&](const char* trouble) {
        server.trouble(trouble);
        Util::popupList = {{.seq = 1, .en_img_path = RPC::contentHost + "slow.png"}};
        Util::popupMilliseconds++;
        enter();
        app.waitsForAnswers = false;
        app.wait(2.5f).tap(headerButton).wait(0.4f);
        EXPECT_TRUE(Util::popupList.empty() && !hub->header->headerOpen);
    };
    begin(R"({"slow": {"slow.png": 3000}})");
    app.wait(4).tap(headerButton).wait(0.4f);
    EXPECT_TRUE(hub->header->headerOpen);
    EXPECT_FALSE(app.shows("OK"));
    app.waitsForAnswers = true;
    EXPECT_TRUE(app.wait(1).shows("OK"));  // late, but it comes

    begin(R"({"slow": {"slow.png": 1000}})");
    app.back();                            // shall we leave? The picture comes meanwhile
    app.waitsForAnswers = true;
    EXPECT_FALSE(app.wait(2).shows("OK"));
    EXPECT_TRUE(app.back().wait(1).shows("OK"));
}

TEST_F(Hub, TheSameNoticeComesAgainOnlyAfterItsTime) {
    struct { int seq; float now; bool shows; } cases[] = {{7, 4000, false}, {7, 5000, false}, {7, 6000, true}, {8, 4000, true}};
    for (auto& [seq, now, shows] : cases) {
        store::set("popup_seq", 7);
        store::set("popup_next", 5000.0f);
        Util::popupMilliseconds = now;
        Util::popupList = {{.seq = seq, .duration = 100, .en_img_path = "http://127.0.0.1:1/"}};
        enter();
        app.wait(2.5f);
        EXPECT_EQ(Util::popupList.empty(), shows) << seq << " at " << now;
        EXPECT_EQ(store::get("popup_next", 0.0f), shows ? now + 100 : 5000);
    }
}

TEST_F(Hub, OfSeveralNoticesEachKeepsItsTime) {
    Server server(files::writable() + "notices/");
    for (auto [now, asked] : {std::pair{4000.0f, 2}, {5000, 2}, {6000, 3}}) {
        Util::popupMilliseconds = now;
        Util::popupList = {{.seq = 1, .duration = 1000, .en_img_path = RPC::contentHost + "a.png"}, {.seq = 2, .duration = 9000, .en_img_path = RPC::contentHost + "b.png"}};
        enter();
        app.wait(5);
        EXPECT_EQ(server.asked(".png").size(), asked) << now;
    }
}

TEST_F(Hub, NoticesWaitForTheChild) {
    Util::popupList = {{.seq = 1, .en_img_path = "http://127.0.0.1:1/"}};
    enter();
    app.back().wait(3).back();             // shall we leave? No
    hub->menuGameCallback();
    app.wait(3);
    EXPECT_EQ(Util::popupList.size(), 1);
    app.back().wait(1);
    EXPECT_TRUE(Util::popupList.empty());
    EXPECT_FALSE(hub->paused);
}

// Whatever a decoration's file says, it shows what it can, the child's own figure is there, and touches do no harm.
struct Decoration : Hub, testing::WithParamInterface<std::pair<const char*, int>> {};

TEST_P(Decoration, ShowsWhatItCan) {
    allowMissing();
    auto [text, friends] = GetParam();
    files::write(files::writable() + "mirel/en/theme0/theme_data.json", text);
    enter();
    EXPECT_EQ(hub->playground->walkers.size(), friends + 1);
    app.tap(ground).drag(ground, {900, 100}).drag({900, 100}, {100, 500}).wait(5);
    for (auto& walker : hub->playground->walkers) EXPECT_TRUE(walker->minY >= 0 && walker->container->position.y >= 0);   // else nobody would see it
}

INSTANTIATE_TEST_SUITE_P(, Decoration, testing::Values(
    std::pair("", 0), std::pair("no JSON", 0), std::pair("[]", 0), std::pair("{}", 0), std::pair(R"({"0": 5})", 0),
    std::pair(R"({"0": {"name": "missing.png", "sub": 3}, "2": {"name": "sky.png"}})", 0),
    std::pair(R"({"0": {"width": 10, "height": 10, "item": [1, 2], "char": "mirel"}})", 0),
    std::pair(R"({"0": {"name": "sky.png", "item": {
        "0": {}, "1": {"type": 1.5, "name": "sun"}, "2": {"name": "missing", "second": "tap"}, "3": {"name": "sun", "x": "far", "first": "idle", "second": "nothing"},
        "4": {"name": "sun", "first": "idle", "firstVar": 3, "second": "tap", "secondVar": 9, "move": 3, "moveVar": [9, 9]},
        "5": {"type": 1, "name": "cloud0.png", "move": 1, "moveVar": 0}, "7": {"name": "sun"}}}})", 0),
    std::pair(R"({"weather": 1, "noshadow": false, "0": {"name": "sky.png", "char": {
        "0": {"name": "mirel"}, "1": {"name": "nobody", "move": [1, 2, 3, 4]}, "2": {"move": [1, 2, 3, 4]}, "3": {"name": "gavi", "move": [900, 930, 100, 850]}}}})", 3)));
