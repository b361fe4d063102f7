#include "story.h"
#include "common/Caption.h"
#include "driver/Server.h"
#include "hub/ThemeScene.h"
#include "sound/Heard.h"
#include <filesystem>

// The player's rules, on made-up pages.
namespace {
using Names = std::vector<std::string>;

struct Story : testing::Test {
    Driver child;
    Ref<StoryScene> page;
    Names heard;
    LogListener ear{[this](std::string_view line) {
        if (line.find("PlayEffect") != line.npos) heard.emplace_back(line.substr(line.rfind('/') + 1));
    }};

    // It has the first story's pictures and sounds, and a square figure "box" of 100 points whose animations take a second each.
    Story() {
        allowMissing("sum_p");
        chooseStory(Theme::Mirel, 0, 0);
        std::string moves;
        for (auto name : {"rest", "rest_2", "go", "go_2", "1", "2", "3", "4"})
            moves += fmt::format(R"({}"{}": {{"bones": {{"root": {{"rotate": [{{"time": 0}}, {{"time": 1}}]}}}}}})", moves.empty() ? "" : ",", name);
        write("box.json", R"({"skeleton": {"spine": "3.8.99"}, "bones": [{"name": "root"}],
            "slots": [{"name": "a", "bone": "root", "attachment": "a"}],
            "skins": [{"name": "default", "attachments": {"a": {"a": {"width": 100, "height": 100}}}}], "animations": {)" + moves + "}}");
        write("box.atlas", "\nbox.png\nsize: 100,100\nformat: RGBA8888\nfilter: Linear,Linear\nrepeat: none\n"
                           "a\n  rotate: false\n  xy: 0, 0\n  size: 100, 100\n  orig: 100, 100\n  offset: 0, 0\n  index: -1\n");
        Image(100, 100, white).savePng(story::folder() + "box.png");
    }

    static void write(const std::string& file, const std::string& text) { files::write(story::folder() + file, text); }
    static void writePage(int number, const std::string& more, int total = 1) {
        write(fmt::format("story{}_data.json", number), fmt::format(R"({{{}, "total": {}, "narrTime": [0], "back": "box.png"}})", more, total));
    }
    static std::string box(int number, int x, const std::string& more) {
        return fmt::format(R"("{}": {{{}, "name": "box", "x": {}, "y": 313,
            "first": "rest", "firstVar": -1, "second": "go", "effect": ""}})", number, more, x);
    }
    // Such a figure, but clear: "clear"
    static void writeClear() {
        write("clear.json", files::readText(story::folder() + "box.json"));
        auto atlas = files::readText(story::folder() + "box.atlas");
        write("clear.atlas", atlas.replace(atlas.find("box"), 3, "clear"));
        Image(100, 100, {0, 0, 0, 0}).savePng(story::folder() + "clear.png");
    }
    void start() {
        play(StoryMainScene::createScene());
        page = untilPage(child.step().tap(startButton), 1);
        heard.clear();
    }
    void open(const std::string& more) { writePage(1, more), start(); }
    void tap(float x) { child.wait(0.15f).tap(x, 300); }

    // What somebody plays in each of the next three seconds
    std::string follow(Actor* actor) {
        std::string moves = actor->body->playing(0);
        for (float seconds : {1.3f, 1.0f}) moves += " " + (child.wait(seconds), actor->body->playing(0));
        return moves;
    }
};

TEST_F(Story, ATapIsAnsweredByItsKind) {
    struct { const char* moves; bool answersAgain; } kinds[] = {
        {"go  ", true}, {"go  ", false}, {"go rest rest", true}, {"go go go", false}, {"go 3 3", false}, {"go rest rest", false},
        {"go 3 rest", true}, {"3 3 3", false}, {"go 3 3", true}, {"3 2 2", true}, {"2 3 3", false}, {"3 4 4", false}, {"2 3 1", true},
        {"rest rest rest", true},
    };
    for (int kind = 0; auto& [moves, answersAgain] : kinds) {
        SCOPED_TRACE(kind);
        open(R"("char": {)" + box(0, 200, fmt::format(R"("secondVar": {})", kind++)) + "}");
        auto actor = page->charList.at(0);
        tap(200);
        EXPECT_EQ(follow(actor), moves);
        tap(200);
        EXPECT_EQ(heard, Names({"snd_jump.mp3", answersAgain ? "snd_jump.mp3" : "game_base_5.mp3"}));
    }
}

TEST_F(Story, TheOneInFrontAnswersUnlessBusyAndATogglerHasTwoSounds) {
    open(R"("char": {)" + box(0, 200, R"("secondVar": 2)") + "," + box(1, 220, R"("secondVar": 8, "effect": "snd_001,snd_002")") + "," +
         box(2, 220, R"("second": "")") + "," + box(4, 220, R"("z": 9)") + "}");
    ASSERT_EQ(page->charList.size(), 3);
    tap(210), tap(210), tap(210), child.wait(1), tap(210);
    EXPECT_EQ(heard, Names({"snd_001.mp3", "snd_jump.mp3", "game_base_5.mp3", "snd_002.mp3"}));
    EXPECT_EQ(follow(page->charList[1]), "4 3 3");
}

TEST_F(Story, PaintAnswersBeforeAClearCorner) {
    writeClear();
    open(R"("char": {)" + box(0, 200, R"("secondVar": 2)") + "," + box(1, 240, R"("name": "clear", "secondVar": 2)") + "}");
    tap(220);
    EXPECT_EQ(page->charList[0]->body->playing(0) + page->charList[1]->body->playing(0), "gorest");
    tap(270);
    EXPECT_EQ(page->charList[1]->body->playing(0), "go");
}

TEST_F(Story, ARunnerSetsOthersOffByTheirPositionAtThatMoment) {
    open(R"("char": {)" + box(0, 100, R"("secondVar": 3, "a_runX": 300, "a_runY": 50, "a_runTime": 1, "a_runAfter": "1", "a_runVar": 6,
         "a_target": [1, "2", 3, 0, 2, "4", 9, 0, 40, "go", 0, 0])") + "," + box(1, 500, R"("z": 2, "effect": "snd_001")") + "," + box(2, 700, R"("z": 2)") + "," +
         box(3, 900, R"("z": 2, "effect": "snd_001")") + "}");
    auto all = page->charList;
    tap(100), child.wait(1.1f);
    EXPECT_NEAR(all[0]->body->position.distance({400, 350}), 0, 0.1);
    EXPECT_EQ(page->charList, std::vector({all[2], all[3]}));
    EXPECT_EQ(all[1]->body->playing(0) + all[2]->body->playing(0), "2rest");
    EXPECT_EQ(heard, Names({"snd_jump.mp3", "snd_001.mp3"})) << "two who answer alike are heard once";
    EXPECT_EQ(follow(all[3]), "4 3 rest");
}

TEST_F(Story, AThingGoesBackUnlessItIsDroppedOnItsTargetAndALightSwitchGoesBothWays) {
    open(R"("char": {)" + box(0, 800, R"("secondVar": 2)") + R"(}, "sprite": {
        "0": {"name": "box.png", "x": 200, "y": 313, "drag": {"targetRect": [500, 264, 100, 100], "target": -1, "charData": [1, 7],
              "removeData": [-1, -9, 0, 9], "action": "go", "actionVar": 6}},
        "1": {"name": "box.png", "x": 350, "y": 313, "drag": {"target": -1, "special": 1, "charData": [1]}}})");
    auto actor = page->charList[0];
    child.drag({200, 300}, {499, 300}).wait(0.2f);
    EXPECT_EQ(std::exchange(heard, {}), Names({"game_base_5.mp3"}));
    child.drag({200, 300}, {501, 300});
    EXPECT_EQ(follow(actor), "go 3 rest");
    EXPECT_EQ(child.things("box.png").size(), 2) << "background and switch";

    heard.clear();
    tap(350);
    EXPECT_EQ(heard, Names()) << "whoever is lit has answered";
    tap(800);
    EXPECT_TRUE(child.sees("dark_back.png"));
    EXPECT_EQ(follow(actor), "go_2 rest_2 rest_2");
    tap(350);
    EXPECT_FALSE(child.sees("dark_back.png"));
    EXPECT_EQ(actor->body->playing(0), "rest");
}

// The thing is 100 wide, as is its goal, which begins at 500.
TEST_F(Story, AThingArrivesHoweverItIsHeld) {
    auto inNumbers = R"("targetRect": [500, 264, 100, 100])", somebody = R"("target": 0)", rightBesideIt = R"("targetRect": [170, 264, 100, 100])";
    struct { const char* goal; float from, to; bool isThere; } drops[] = {
        {inNumbers, 160, 465, true}, {inNumbers, 160, 455, false}, {inNumbers, 240, 499, false}, {inNumbers, 240, 501, true},
        {somebody, 200, 480, true}, {somebody, 200, 470, false}, {somebody, 160, 440, true}, {somebody, 160, 430, false}, {somebody, 240, 480, true}, {somebody, 240, 470, false},
        {rightBesideIt, 160, 165, false},
    };
    for (auto& [goal, from, to, isThere] : drops) {
        SCOPED_TRACE(fmt::format("{}: held at {}, let go at {}", goal, from, to));
        open(R"("char": {)" + box(0, 550, R"("secondVar": 2)") + R"(}, "sprite": {
            "0": {"name": "box.png", "x": 200, "y": 313, "drag": {)" + goal + R"(, "charData": [1], "action": "go", "actionVar": 2}}})");
        child.drag({from, 300}, {to, 300}, 0.5f);
        EXPECT_EQ(heard, Names({isThere ? "snd_jump.mp3" : "game_base_5.mp3"}));
    }
}

TEST_F(Story, AHatIsSetOnTopOfAHead) {
    for (auto [height, sits] : {std::pair{390.0f, true}, {410.0f, false}, {210.0f, true}, {190.0f, false}}) {
        SCOPED_TRACE(height);
        open(R"("char": {)" + box(0, 550, R"("secondVar": 2)") + R"(}, "sprite": {
            "0": {"name": "box.png", "x": 200, "y": 313, "drag": {"target": 0, "charData": [1], "action": "go", "actionVar": 2}}})");
        child.drag({200, 300}, {550, height}, 0.5f);
        EXPECT_EQ(heard, Names({sits ? "snd_jump.mp3" : "game_base_5.mp3"}));
    }
}

TEST_F(Story, WhoIsPushedAnswersUnlessSomebodyIsThereWhereItEndsAndARunnerInAnyCase) {
    open(R"("char": {)" + box(0, 200, R"("secondVar": 2)") + "," + box(1, 600, R"("secondVar": 2, "effect": "snd_001")") + "," +
         box(2, 900, R"("secondVar": 3, "effect": "snd_007")") + "}");
    child.drag({200, 300}, {400, 300}, 1).wait(1.2f).drag({200, 300}, {600, 300}, 1).wait(1.2f).drag({400, 300}, {450, 300}, 1);
    child.wait(0.2f).drag({900, 300}, {600, 300}, 1);
    EXPECT_EQ(heard, Names({"snd_jump.mp3", "snd_001.mp3", "game_base_5.mp3", "snd_007.mp3"}));
}

TEST_F(Story, WhoStandsInFrontOfAThingAnswersATouchButNotOneBesideItsPaintNorFromBehind) {
    writeClear();
    struct { int z; const char *name, *answer; } cases[] = {{9, "box", "snd_jump.mp3"}, {9, "clear", "game_base_5.mp3"}, {2, "box", "game_base_5.mp3"}};
    for (auto& [z, name, answer] : cases) {
        open(R"("char": {)" + box(0, 200, fmt::format(R"("name": "{}", "secondVar": 2, "z": {})", name, z)) + R"(}, "sprite": {
            "0": {"name": "box.png", "x": 200, "y": 313, "z": 5, "drag": {"targetRect": [600, 264, 100, 100]}}})");
        tap(200);
        EXPECT_EQ(heard, Names({answer}));
    }
}

TEST_F(Story, WhoIsHiddenIsSilentAndWhoHasGivenTheLastAnswerWobbles) {
    open(R"("char": {)" + box(0, 200, R"("secondVar": 2)") + "," + box(1, 500, R"("secondVar": 1, "z": 2)") + R"(}, "sprite": {
        "0": {"name": "box.png", "x": 800, "y": 313, "drag": {"target": -1, "removeData": [1, -2]}},
        "1": {"name": "box.png", "x": 930, "y": 313, "drag": {"targetRect": [0, 0, 9, 9], "effect": ""}}})");
    auto leaver = page->charList[1];
    tap(800), heard.clear();
    tap(200), tap(930), tap(500), child.wait(2), tap(500), child.wait(0.05f);
    EXPECT_EQ(heard, Names({"game_base_5.mp3", "game_base_5.mp3", "snd_jump.mp3", "game_base_5.mp3"}));
    EXPECT_NE(leaver->body->rotation, 0);
}

TEST_F(Story, FriendsWhoHopTogetherAreHeardOnce) {
    open(R"("char": {)" + box(0, 500, R"("z": 2)") + "," + box(1, 700, R"("z": 2)") + R"(}, "sprite": {
        "0": {"name": "box.png", "x": 200, "y": 313, "drag": {"target": -1, "charData": [1, 2], "action": "go", "actionVar": 2}}})");
    tap(200);
    EXPECT_EQ(page->charList[0]->body->playing(0) + page->charList[1]->body->playing(0), "gogo");
    EXPECT_EQ(heard, Names({"snd_jump.mp3"}));
}

TEST_F(Story, ATouchEndsAllAnswersToTheOneBefore) {
    open(R"("char": {)" + box(0, 500, R"("secondVar": 2, "effect": "snd_001")") + "," + box(1, 700, R"("effect": "snd_007")") + R"(}, "sprite": {
        "0": {"name": "box.png", "x": 200, "y": 313, "drag": {"target": -1, "charData": [1, 2], "action": "go", "actionVar": 2}}})");
    auto answers = [] { return std::ranges::count_if(effects::heard(), [](auto& sound) { return sound.file.find("/snd_0") != std::string::npos; }); };
    tap(200);
    EXPECT_EQ(answers(), 2);
    child.wait(1.1f), tap(500);
    EXPECT_EQ(answers(), 1);
}

TEST_F(Story, WithTouchAreasOnlyTheyCount) {
    open(R"("char": {)" + box(0, 200, R"("z": 2)") + R"(},
        "touch": {"0": {"left": 600, "right": 700, "top": 300, "bottom": 400, "action": "2", "actionVar": 4}})");
    auto actor = page->charList[0];
    tap(200);
    child.wait(0.05f);
    EXPECT_NE(actor->body->rotation, 0) << "a friend without an answer wobbles";
    tap(650), tap(650);
    EXPECT_EQ(heard, Names({"game_base_5.mp3", "snd_jump.mp3", "game_base_5.mp3"}));
    EXPECT_EQ(follow(actor), "2 3 3");
}

TEST_F(Story, WhoWandersWalksForwardsAndWhoComesToItsPlace) {
    open(R"("char": {)" + box(0, 500, R"("move": [300, 213, 700, 413])") + "," + box(1, 800, R"("runX": 300, "runTime": 9)") + "}");
    auto body = page->charList[0]->body, coming = page->charList[1]->body;
    EXPECT_GT(coming->position.x, 850);
    for (int step = 0; step < 1200; step++) {
        float x = body->position.x, before = body->scale.x;
        child.step();
        bool looksLeft = before > 0, hasTurned = body->scale.x != before;
        if (!hasTurned) { ASSERT_EQ(looksLeft, body->position.x < x); }
    }
    EXPECT_EQ(coming->position.x, 800);
}

// A picture of 1200 x 800 is 176 wider and 186 taller than the screen. Its copies are told by their lower left corners, back to front.
TEST_F(Story, TheBackgroundLiesAndMovesByItsMode) {
    using Corners = std::vector<Point>;
    struct { int mode; Corners afterASecond, aSecondAfterATap; Theme theme = Theme::Mirel; } modes[] = {
        {-1, {{-88, -93}}, {{-88, -93}}},
        {1, {{-288, -93}, {912, -93}}, {{-488, -93}, {712, -93}}},
        {2, {{112, -93}, {-1088, -93}}, {{312, -93}, {-888, -93}}},
        {3, {{0, 0}, {-176, 0}}, {{0, 0}, {-246, 0}}},
        {4, {{0, -320}, {0, 480}}, {{0, -640}, {0, 160}}},
        {5, {{0, 320}, {0, -480}}, {{0, 640}, {0, -160}}},
        {6, {{0, 0}}, {{0, 0}}},
        {7, {{0, 0}, {0, -186}}, {{0, 0}, {0, -112}}},
        {8, {{0, 214}, {0, -586}}, {{0, -186}, {0, -986}}},   // in whole seconds, so it has come round
        {10, {{0, -112}}, {{0, -37}}},
        {11, {{0, 0}}, {{0, 0}}},
        {8, {{0, 0}}, {{0, 0}}, Theme::Bexa},
    };
    allowMissing("MyMenuItem");            // the title screen would have brought the bar's buttons
    for (auto& [mode, afterASecond, aSecondAfterATap, theme] : modes) {
        SCOPED_TRACE(mode);
        bool isMirel = theme == Theme::Mirel;
        if (!isMirel) chooseStory(theme, 0, 0), allowMissing("music_"), write("version.dat", "1");
        Image(1200, 800, white).savePng(story::folder() + "large.png");
        writePage(1, fmt::format(R"("back": "large.png", "backVar": {}, "backSpeed": 6, "backTime": 2.5, "char": {{{}}})",
                                 mode, isMirel ? box(0, 200, R"("z": 2)") : ""));
        play(StoryScene::open(page = make<StoryScene>(1)));
        auto expectAt = [&](const Corners& corners) {
            auto copies = child.thing("large.png")->parent()->children();
            ASSERT_EQ(copies.size(), corners.size());
            for (size_t i = 0; i < corners.size(); i++) EXPECT_LT(corners[i].distance({copies[i]->box().x, copies[i]->box().y}), 15) << "copy " << i;
        };
        child.wait(1), expectAt(afterASecond);
        page->myTouchEnded({200, 300});
        child.wait(1.02f), expectAt(aSecondAfterATap);
    }
}

TEST_F(Story, APictureScrollsEachWayWithItsCopyBehindIt) {
    Image(200, 100, white).savePng(story::folder() + "band.png");
    for (auto [way, by] : {std::pair(1, Point(-200, 0)), {2, {200, 0}}, {3, {0, -100}}, {4, {0, 100}}}) {
        open(fmt::format(R"("sprite": {{"0": {{"name": "band.png", "x": 500, "y": 300, "backVar": {}, "backSpeed": 20}}}})", way));
        auto both = child.things("band.png");
        ASSERT_EQ(both.size(), 2u);
        auto picture = both[both[0]->children().empty()];
        auto from = picture->worldBox().middle();
        child.wait(10);
        EXPECT_LT(picture->worldBox().middle().distance(from + by / 2), 1) << way;
        EXPECT_LT(picture->children().at(0)->worldBox().middle().distance(from - by / 2), 1) << way;
    }
}

TEST_F(Story, NarrationGoesFromItemToItemEvenWithoutAVoiceOrTheSoundSwitch) {
    Util::faceDataList[0].name = "Jo";
    Util::setIsBackground(false);
    files::copy(story::folder() + "narr3_0.mp3", story::folder() + "narr1_1.mp3");
    writePage(1, R"("narrTime": [4], "narrIndex": [1, -1, 0], "text1": "A", "text2": ", B",
        "ttsInfo": {"ttsType": "a", "text": "Hi ", "hasName": 1, "indexName": [1]})");
    static Host noHost;
    for (bool canSpeak : {true, false}) {
        host = canSpeak ? static_cast<Host*>(&storyteller) : &noHost;
        start();
        EXPECT_EQ(page->textLabel->text(), "Hi Jo, B");
        child.until([&] { return effects::isPlaying(page->narrSoundId); }, 3);
        EXPECT_GT(effects::volumeOfAll(), 0);
        untilTitle(child.back());
        EXPECT_FALSE(effects::isPlaying(page->narrSoundId) || music::isPlaying());
    }
    EXPECT_EQ(storyteller.said, Names({"Hi Jo"}));
    EXPECT_EQ(checkNarrationText("two\nlines")->text(), "two\nlines");
    auto tooLong = checkNarrationText("a\n" + std::string(60, 'm'));
    EXPECT_TRUE(tooLong->text().starts_with("a m"));
    EXPECT_EQ(tooLong->size.width, 1010);
}

TEST_F(Story, OnlyAQuickSwipeTurnsAndAShakyTapOnlyClosesTheBar) {
    for (int number : {1, 2}) writePage(number, R"("music": 0)", 2);
    start();
    child.drag({300, 100}, {600, 100}, 0.1f).wait(0.2f).drag({600, 100}, {300, 100}, 1).wait(0.2f);
    child.tap(900, 100).tap(974, 564).wait(0.3f).drag({200, 100}, {203, 100}, 0.05f).wait(0.3f);
    EXPECT_FALSE(page->leaving || child.sees("home.png"));
    auto prepared = page->nextPage;
    EXPECT_EQ(untilPage(swipeOn(child), 2), prepared.get());
    untilPage(child.drag({300, 100}, {600, 100}, 0.1f), 1);
}

TEST_F(Story, APageThatCantBeReadSaysSoAndLeadsToTheList) {
    Image(100, 100, white).savePng(story::folder() + "../outside.png");
    allowMissing("");
    for (auto damage : {R"("back": "none.png")", R"("back": "../outside.png")", R"("sprite": {"0": {"name": "../outside.png"}})",
                        R"("char": {"0": {"name": "../theme0/mirel"}})", "no JSON"}) {
        SCOPED_TRACE(damage);
        story::pack(0, 0).setState(ContentPack::present);
        writePage(1, R"("music": 0)", 2);
        writePage(2, damage, 2);
        start();
        untilPage(swipeOn(child), 2);
        EXPECT_TRUE(child.shows("damaged"));
        EXPECT_TRUE(child.back().first<ThemeScene>());
        EXPECT_FALSE(story::pack(0, 0).isPresent());
    }
}

TEST_F(Story, ContinuousPlayGoesToTheNextStoryThatIsHere) {
    writePage(1, R"("music": 0)");
    Server server{"tests"};
    server.trouble(R"({"outdated": ["story0_2"]})");   // and the new one doesn't come
    for (int other : {2, 3}) {
        std::filesystem::copy(story::folder(), fmt::format("{}../story0_{}", story::folder(), other));
        story::pack(0, other).setState(ContentPack::present);
    }
    packs::noteSizes(files::writable());
    Util::storyCount = 4;
    Util::isStoryAutoPlay = Util::isStoryDirectStart = true;
    start();
    for (int next : {2, 3, 0}) {
        untilTitle(swipeOn(child));
        EXPECT_FALSE(child.back().first<ToastBox>());
        untilPage(child, 1, 7);
        EXPECT_EQ(Util::storyIndex, next);
    }
    untilTitle(child.back());
    child.wait(7).back().wait(0.5f).press("OK");
    EXPECT_TRUE(child.first<ThemeScene>() && Util::storyRunList.empty());
}

TEST_F(Story, RolesGoByTheLastHeroThenByFamilyThenToWhoIsLeft) {
    Util::faceDataList = {{.slot = 0, .grade = 6}, {.slot = 1, .grade = 2}, {.slot = 2, .grade = 3}};
    allowMissing("_0.png");                // they have no faces
    write("main_data.json", R"({"0": {"name": "Hero", "type": 6}, "1": {"type": 2}, "2": {"type": 3}, "4": {}})");
    for (auto cast : {std::array{0, 1, 2, -1, -1}, {2, 1, 0, -1, -1}}) {
        StoryMainScene::createScene();
        EXPECT_EQ(Util::storyCast, cast);
    }
    Util::faceDataList.clear();            // nobody is there to play
    open(R"("narrIndex": [1], "ttsInfo": {"ttsType": "a", "text": "", "hasName": 1})");
    EXPECT_EQ(page->textLabel->text(), "Hero");
}

TEST_F(Story, AKoreanNameThatEndsInAConsonantGetsItsSyllable) {
    page = nullptr;
    chooseStory(Theme::Mirel, 0, 0, Language::Korean);
    for (auto [name, spoken] : {std::pair{"하늘", "하늘이"}, {"지우", "지우"}, {"Kim", "Kim"}}) {
        Util::faceDataList[0].name = name;
        start();
        EXPECT_EQ(Util::storyHeroName, spoken);
    }
}
}
