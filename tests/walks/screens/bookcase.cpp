#include "../stories/story.h"
#include "Faces.h"
#include "driver/Server.h"
#include "header.h"
#include "story/LayerStory.h"
#include <filesystem>

namespace {
using enum Theme;
constexpr Point home{60, 566}, bin{290, 450}, goOn{860, 450}, pagesButton{974, 564};
constexpr Point autoReading{964, 559};
Point tab(int place) { return {144 + 83 * place, 559}; }
Point book(int place) { return {172 + 170 * (place % 5), 315 - 170 * (place / 5)}; }

void openList(Driver& child) {
    store::set("isReview", true);
    store::set("isVoicePopup", true);
    play(ThemeScene::createScene());
    enterBy(child.wait(0.5f), "header_story.png");
}

void addCharacter(int slot, const char* name, int grade) {
    store::set(fmt::format("grade_{}", slot), grade);
    store::set(fmt::format("name_{}", slot), name);
    for (int face = 0; face < faces::firstExpression; face++)   // the hub asks for them all
        files::copy(Util::facePath(0, (face + slot) % faces::moods), Util::facePath(slot, face));
    Util::initFaceData();
}

// From the hub into the first story and back, by every door on the way
void firstStory(Child& child) {
    settleIn(Mirel, child.language);
    unpackHost("mibe/story_thumb210914.zip");
    addCharacter(1, "Ina", 3);
    openList(child);
    child.look(isKorean() ? "with eight shelves" : "the bookcase").tap(bin).wait(0.5f).look("the bin").tap(bin).tap(book(0));
    untilTitle(child, 10);
    child.look("who plays").tap(657, 340).wait(0.6f).look("another player").back().tap(home).wait(0.6f).look("the way out").back();
    untilPage(child.tap(startButton), 1);
    child.look("how to read").wait(4.5f);
    auto isOpen = [&](int page) { return child.first<StoryScene>() && child.first<StoryScene>()->pageNo == page; };
    while (!isOpen(5))                     // a stray touch puts the list of pages away, or chooses another
        child.tap(pagesButton).wait(0.5f).look("all pages").tap(676, 564).wait(1.5f).look("a page turns");
    untilTitle(child.back());
    child.back().wait(0.5f).press(Dictionary::read("strings_popup.xml")["confirm"]).wait(3.5f);
    EXPECT_TRUE(child.first<LayerStory>());
    EXPECT_FALSE(child.back().first<LayerStory>() || child.step().first<ToastBox>());
}

void townShelves(Child& child) {
    settleIn(Bexa, child.language);
    unpackHost("mibe/story_thumb210914.zip");
    openList(child);
    auto readers = child.look("the bookcase").thing("reading.png");
    float before = readers->worldBox().y;
    child.tap(readers).wait(0.15f);
    EXPECT_GT(readers->worldBox().y, before + 5) << "they hop";
    child.tap(tab(1)).tap(goOn).wait(0.6f).look("another shelf");
}

const Walk walks[] = {
    {"gardenBooks", firstStory, {.patientLooks = 8}},
    {"townBooks", townShelves, {.patientLooks = 1}},
};

// With the true books: the second is fetched, the first reads itself, and the second follows without a touch.
TEST(Books, GoOnFromTheFirstOfAShelfToItsSecond) {
    for (auto theme : {Mirel, Bexa}) {
        Server server;
        Driver child;
        settleIn(theme);
        unpackHost("mibe/story_thumb210914.zip");
        openList(child);
        child.tap(goOn).tap(book(1)).until([] { return story::pack(0, 1).isPresent(); }).wait(1).tap(book(0));
        untilTitle(child, 10);
        EXPECT_TRUE(child.wait(8).first<StoryMainScene>()) << "the first one waits for its cast";
        untilPage(child.tap(autoReading).tap(startButton), 1);
        untilTitle(child, 300);
        EXPECT_EQ(Util::storyIndex, 1);
        child.picture(fmt::format("screens/next-book-{}.png", themeWord()));
        untilPage(child, 2, 60);
        EXPECT_FALSE(child.first<ToastBox>());
    }
}

// Seven made-up stories on Mirel's second shelf, none of them here yet
struct Bookcase : testing::Test {
    std::filesystem::path folder = std::filesystem::temp_directory_path() / fmt::format("stories-{}", getpid());
    Server server{folder};
    Driver child;

    Bookcase() {
        settleIn(Mirel);
        auto cover = [](const std::string& name) { Image(150, 150, white).savePng(files::writable() + "mirel/en/story_thumb/" + name); };
        files::makeFolder(files::writable() + "mirel/en/story_thumb");
        for (int i = 0; i < 7; i++) cover(fmt::format("story1_{}.png", i)), publish(i, "1");
        for (auto noStory : {"story1_7.jpg", "story1_event.png", "story9_0.png"}) cover(noStory);
        Util::defaultStoryCategory = 1;
    }
    ~Bookcase() override { std::filesystem::remove_all(folder); }

    std::filesystem::path zip(int i) { return folder / fmt::format("mibe/mirel/storyTTS/story1_{}.zip", i); }
    void publish(int i, const char* version) { makePack(zip(i), {fmt::format("mirel/en/story1_{}/version.dat", i)}, version); }
    std::string version(int i) { return files::readText(fmt::format("{}mirel/en/story1_{}/version.dat", files::writable(), i)); }
    int state(int i) { return store::get(fmt::format("mirel_story1_{}_tts", i), 0); }
    void finish() {
        child.waitsForAnswers = true;
        child.until([] { return !Util::isDownloading; }).wait(0.5f);
    }
};

TEST_F(Bookcase, TakesTheLoginsOrderWithCareAndCountsItsCovers) {
    Util::storyCategoryOrder = {5, 7, -1, 5, 1, 99};
    openList(child);
    EXPECT_EQ(child.things("story1_*").size(), 7);
    EXPECT_EQ(child.things("category_empty.png").size(), 3);
    std::vector<int> order;
    for (int place = 0; place < 7; place++) order.push_back((child.tap(tab(place)), Util::defaultStoryCategory));
    EXPECT_EQ(order, std::vector({5, 1, 0, 2, 3, 4, 4}));   // six in English
}

TEST_F(Bookcase, OpensAfterAStoryAtItsShelf) {
    allowMissing();                        // there is nothing in the story
    openList(child);
    child.tap(book(2));
    finish();
    untilTitle(child.tap(book(2)));
    child.back().until([&] { return child.first<LayerStory>(); }, 5);
    EXPECT_EQ(child.things("story1_*").size(), 7);
}

TEST_F(Bookcase, WaitsHiddenWhileAStoryComes) {
    openList(child);
    auto hub = child.first<ThemeScene>();
    server.trouble(R"({"slow": {"story1_0": 1500}})");
    child.waitsForAnswers = false;
    child.tap(book(0)).tap(book(6)).tap(home).step();
    ASSERT_TRUE(hub->storyList);
    EXPECT_FALSE(hub->storyList->visible || hub->paused);
    EXPECT_TRUE(child.back().step().shows("Stop playing?")) << "the back key is the hub's";
    child.back().step().tap("header_story.png").step();
    EXPECT_TRUE(hub->storyList->visible && hub->paused);
    EXPECT_FALSE(child.back().step().first<ToastBox>());
    EXPECT_TRUE(child.tap("header_game.png").step().shows("Something is downloading"));
    finish();
    EXPECT_FALSE(hub->storyList || hub->paused);
    EXPECT_FALSE(child.first<ToastBox>()) << "the wait is over";
    EXPECT_EQ(state(0), ContentPack::present);
    EXPECT_EQ(state(6), ContentPack::present);
}

TEST_F(Bookcase, AStoryOnItsWaySurvivesAnotherPlayground) {
    openList(child);
    server.trouble(R"({"slow": {"story1_0": 1500}})");
    child.waitsForAnswers = false;
    child.tap(book(0)).tap(home).step().first<ThemeScene>()->refreshTheme();
    finish();
    EXPECT_EQ(state(0), ContentPack::present);
    EXPECT_FALSE(child.first<LayerStory>());
}

TEST_F(Bookcase, AsksBeforeItUsesMobileData) {
    scriptedHost.hasWifi = false;
    openList(child);
    child.tap(book(0)).press("Cancel");
    EXPECT_FALSE(Util::isDownloading);
    child.tap(book(0)).press("OK");
    finish();
    EXPECT_EQ(state(0), ContentPack::present);
}

TEST_F(Bookcase, AFailureIsToldEvenWhileHiddenAndTheNextStoryComes) {
    std::filesystem::remove(zip(0));
    openList(child);
    server.trouble(R"({"slow": {"story1_0": 700}})");
    child.waitsForAnswers = false;
    child.tap(book(0)).tap(book(1)).tap(home);
    finish();
    EXPECT_TRUE(child.first<ToastBox>() && child.first<ToastBox>()->isShown());
    EXPECT_FALSE(child.back().step().first<ToastBox>());
    EXPECT_EQ(state(0), 0);
    EXPECT_EQ(state(1), ContentPack::present);
}

TEST_F(Bookcase, AnOutdatedStoryStaysUntilTheNewOneIsWholeAndTheBinTakesIt) {
    openList(child);
    child.tap(book(2));
    finish();
    for (bool isWhole : {false, true}) {
        isWhole ? publish(2, "2") : void(files::write(zip(2), "no zip"));
        Util::freshPacks.clear();
        server.trouble(R"({"outdated": ["story1_2"]})");
        child.tap(book(2)).wait(0.2f);
        finish();
        if (!isWhole) child.back();
        EXPECT_EQ(version(2), isWhole ? "2" : "1");
        EXPECT_EQ(state(2), ContentPack::present);
    }
    EXPECT_NE(server.asked("consume_candy").at(0).find("category=1&subject=1&sw=2&ver=1"), std::string::npos);
    child.tap(bin).tap(book(2));
    EXPECT_EQ(state(2), 0);
    EXPECT_FALSE(files::isFolder(files::writable() + "mirel/en/story1_2"));
}
}
