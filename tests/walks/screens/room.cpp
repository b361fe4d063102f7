#include "App.h"
#include "Walk.h"
#include "device/Store.h"
#include "engine/Folder.h"
#include "header.h"
#include "common/CardRow.h"
#include "room/CustomFaceLayer.h"
#include "room/LayerMyRoomTheme.h"
#include "room/LayerMyStatus.h"
#include "common/Slots.h"
#include "start/LoginReply.h"
#include "widget/EditBox.h"
#include <chrono>
#include <filesystem>

namespace {
using enum Theme;
constexpr Point headerButton{969, 559}, roomDoor{194, 565}, home{60, 566}, themesTab{380, 560}, beside{20, 300};
constexpr Point firstFace{330, 360}, visibility{150, 210}, nameButton{150, 145}, gradeButton{150, 80};

std::string inHome(const std::string& name) { return files::writable() + name; }
std::string text(const char* key, const char* file = "strings_theme_myroom.xml") { return Dictionary::read(file)[key]; }
std::string popupText(const char* key) { return text(key, "strings_popup.xml"); }

// A host with a camera, a microphone and a voice. Its photos are the laughing sample face.
struct Studio : ScriptedHost {
    std::vector<std::pair<std::string, bool>> names;

    void makeFaceData(int slot, int face, Answer<bool> done) override {
        for (int number = 0; number < 14; number++)
            if (face == 0 || (number < 10 && number % 5 == face))
                for (auto& path : {Util::facePath(slot, number), faces::originPath(slot, number)}) files::copy(inHome("sample14.png"), path);
        answer(done, true);
    }
    void makeNameSound(const std::string& name, bool endsInConsonant, int, Answer<int, int> lengths) override {
        names.emplace_back(name, endsInConsonant);
        answer(lengths, 500, 600);
    }
    void makeVoice(int slot, int voice, Answer<bool> done) override {
        answer(done, files::copy(inHome(themeWord() + "/sample_v0.wav"), slots::voicePath(slot, voice)));
    }
    bool isSpecialCode(const std::string& name) override { return name.find('/') != name.npos; }
} studio;

void settle(Theme theme, Language language = Language::English) {
    settleIn(theme, language);
    Util::slotCount = 1;
    host = &(studio = {});
}

Theme themeFor(Child& child) { return child.language == Language::Korean ? Bexa : Mirel; }   // so that a walk sees both

Driver& enterRoom(Driver& child) {
    play(ThemeScene::createScene());
    return enterBy(child.wait(0.2f), "header_room.png");
}

Driver& tapCard(Driver& child, int index) { return child.tap(child.first<CardRow>()->table->cellAt(index)).wait(0.3f); }

Driver& type(Driver& child, const std::string& name) {
    auto box = child.tap(nameButton).first<EditBox>();
    EXPECT_TRUE(box->isOpen());
    box->setText("");
    box->type(name);
    box->onDone(box);
    return child.wait(0.7f);
}

void own(const std::string& from, const std::string& to) { std::filesystem::copy(from, to, std::filesystem::copy_options::recursive); }
void ownClothes(const std::string& like, const std::string& id) {
    for (std::string ending : {".json", ".atlas", "s.png"}) own(slots::bodyFolder() + like + ending, slots::bodyFolder() + id + ending);
}

void restart() {
    App::prepare();
    LoginReply(R"({"mode": 3, "slot": 0})").keep();
    Util::initFaceData();
}

int childrenOnHub(Driver& child) {
    return int(std::ranges::count_if(child.first<Playground>()->walkers, [](auto& walker) { return walker->listIndex >= 0; }));
}

// From the first hello to a character with a photo, a name and a place in the family
void guide(Child& child) {
    settle(themeFor(child), child.language);
    Util::isTutorial = true;
    play(ThemeScene::createScene());
    auto say = [&](const char* key) -> Driver& { return child.wait(0.5f).press(text(key, "strings_theme.xml")); };
    say("confirm").wait(0.5f).look("the offer");
    say("like").look("the header's button").tap(headerButton).wait(0.5f).look("the door").tap(roomDoor).wait(0.3f).look("a friend");
    child.back().tap(home).tap(themesTab).tap(417, 277);
    tapCard(child, 1).look("a photo").back().tap(home).tap(nameButton).tap(firstFace).wait(1).look("a name");
    type(child, "하늘").look("the family").tap(gradeButton).wait(0.3f).look("who it is").press(text("grade_1")).wait(0.5f).look("done");
    say("like").wait(1).look("on the hub");

    EXPECT_FALSE(Util::isTutorial || child.first<LayerMyRoom>() || child.first<ThemeScene>()->paused);
    EXPECT_TRUE(child.back().shows(text("confirm_exit", "strings_theme.xml")));
    restart();
    ASSERT_EQ(Util::faceDataList.size(), 1);
    EXPECT_EQ(Util::faceDataList[0].name, "하늘");
    EXPECT_EQ(Util::faceDataList[0].grade, 1);
}

// A second character from nothing, with clothes and voices; then the playgrounds
void room(Child& child, Theme theme) {
    settle(theme, child.language);
    for (int i = 1; i < 6; i++) ownClothes(i % 2 ? "c_0" : "a_0", fmt::format("b_{}", i));
    enterRoom(child).look("my room");
    tapCard(child, 0).look("a new character").tap(firstFace).wait(2).look("it has a face");
    child.tap("cloth_icon2.png").tap(490, 120).wait(1).tap(visibility).look("other clothes, and hiding");
    child.tap("icon_voice.png").tap(512, 317).look("it listens").wait(1).tap("s_trashcan.png").look("voices").back();
    child.tap("icon_help.png").look("help").tap(beside).tap(nameButton).look("typing").back();
    type(child, "Zoë Маша").back();
    for (int i = 0; i < 3; i++) tapCard(child, 0).back();
    child.wait(0.5f).look("five slots").tap("arrow_r.png").wait(0.3f);
    EXPECT_TRUE(!child.first<LayerMyStatus>() && child.first<CardRow>()->table->offset().x < -100) << "an arrow pushes the row along";
    child.tap(themesTab).wait(0.5f).look("playgrounds");
    child.tap("option.png").wait(0.3f).tap(512, 110).wait(0.5f).look("who lives there").back().back().wait(0.5f);
    EXPECT_EQ(child.first<Playground>()->walkers.size(), 5) << "four friends, and the child that doesn't hide";
}

void faceEditor(Child& child) {
    settle(themeFor(child), child.language);
    auto texts = Dictionary::readFile(RSC(RSC::Xml).getCommonAllLangPath("strings_custom.xml"));
    tapCard(enterRoom(child), 1).tap("*magicstick.png").look("as it opens");
    for (int face = 1; auto colour : {"yellow", "blue", "red", "green"})
        child.tap(187 + 162.f * float(face++), 397).tap(fmt::format("*select_{}.png", colour));
    child.wait(0.5f).look("colours").press(texts["top"]);
    for (int face = 0; face < 5; face++) child.tap(187 + 162.f * float(face), 397).tap(258 + 127.f * float(face), 110);
    child.wait(0.5f).look("foreheads").press(texts["bottom"]).tap(512, 565).tap("*select_flower.png").wait(0.5f).look("all cheeks");
    child.tap(512, 565).press(texts["expression"]).tap("*select_a.png").wait(0.5f).look("an expression");
    child.tap("*save.png").wait(0.4f).press(texts["yes"]).wait(0.4f).look("saved").press(texts["confirm"]).wait(0.5f).look("on the sheet");
    child.back().back().wait(1).look("on the hub");
}

const Walk walks[] = {
    {"guide", guide},
    {"mirelRoom", [](Child& child) { room(child, Mirel); }, {.patientLooks = 6}},
    {"bexaRoom", [](Child& child) { room(child, Bexa); }},
    {"faceEditor", faceEditor},
};

struct Room : testing::Test {
    Driver app;
    Room() { settle(Mirel); }
    Driver& openSheet(int card = 1) { return tapCard(enterRoom(app), card); }
    Driver& confirm() { return app.wait(0.4f).press("OK").wait(0.3f); }
    void addCharacter() { tapCard(app, 0).tap(firstFace).wait(2).back(); }
};
}

TEST_F(Room, CharactersTakeTheLowestEmptySlotAndOutliveARestart) {
    enterRoom(app);
    addCharacter();
    addCharacter();
    EXPECT_EQ(studio.names.size(), 2);
    EXPECT_EQ(app.things("box_3.png").size(), Util::faceDataList.size()) << "each has a card";
    store::set("mainFace", 1);
    store::set("1_sad_upper", 3);
    tapCard(app, 2).tap("icon_voice.png").tap(352, 317).wait(1).back();
    ASSERT_TRUE(files::exists(slots::voicePath(1, 0)));
    app.tap("icon_trash.png");
    confirm();
    EXPECT_TRUE(files::exists(slots::voicePath(1, 0))) << "no child throws it away alone";
    app.unlock();
    EXPECT_FALSE(files::exists(slots::voicePath(1, 0)) || store::has("1_sad_upper") || app.first<LayerMyStatus>());
    EXPECT_EQ(store::get("name_1", "?"), "");
    EXPECT_EQ(store::get("mainFace", 0), -1);

    tapCard(app, 0).back();                // given up before it had a face
    addCharacter();
    app.back();
    EXPECT_EQ(childrenOnHub(app), 3);
    restart();
    std::vector<int> order;
    for (auto& who : Util::faceDataList) order.push_back(who.slot);
    EXPECT_EQ(order, (std::vector{1, 2, 0}));
    EXPECT_EQ(Util::slotCount, 5);

    store::set("name_3", "Juno");          // who was removed by an older version
    slots::tidyUp();
    EXPECT_EQ(store::get("name_3", "?"), "");
}

TEST_F(Room, RestoredFacesBecomeCharactersAndDeletedOnesStayAway) {
    openSheet().back();
    for (int slot : {1, 3}) files::copy(inHome("sample0.png"), Util::facePath(slot, 0));
    slots::remove(0);
    Util::initResData("Raza");             // the other theme's resources come
    LoginReply(R"({"mode": 3, "slot": 3})").keep();
    slots::welcomeBack();
    Util::initFaceData();
    std::vector<int> order;
    for (auto& who : Util::faceDataList) order.push_back(who.slot);
    EXPECT_EQ(order, (std::vector{3, 1}));
    EXPECT_TRUE(files::exists(inHome("mirel/name3_1.wav")));
}

TEST_F(Room, TheOnlyCharacterBecomesTheSampleAgain) {
    openSheet().tap(firstFace).wait(1).tap("cloth_icon3.png").tap(490, 120);
    ASSERT_EQ(store::get("body_0", ""), "c_0");
    ASSERT_NE(files::read(Util::facePath(0, 2)), files::read(inHome("sample2.png")));
    app.tap("icon_trash.png");
    confirm();
    app.unlock();
    restart();
    auto& who = Util::faceDataList.at(0);
    EXPECT_EQ(std::tuple(who.name, who.body, who.grade), std::tuple("Robin", "a_0", 0));
    EXPECT_EQ(files::read(Util::facePath(0, 2)), files::read(inHome("sample2.png")));
}

TEST_F(Room, ANameCountsOnceItCanBeSaid) {
    openSheet();
    for (auto [name, refusal] : {std::pair{"", "cannot_name"}, {"../x", "special_character"}}) {
        EXPECT_TRUE(type(app, name).shows(popupText(refusal)));
        confirm();
    }
    EXPECT_TRUE(studio.names.empty() && app.shows("Raza"));
    for (auto name : {"하늘", "나무", "sky", "a늘", "A늘", "空", "Ana-Sofia Maria"}) type(app, name);
    decltype(studio.names) said{{"하늘", true}, {"나무", false}, {"sky", false}, {"a늘", true}, {"A늘", false}, {"空", false},
                                {"Ana-Sofia", false}};
    EXPECT_EQ(studio.names, said);
    EXPECT_EQ(store::get("dur1_0", 0), 600);
    for (auto [ends, name] : {std::pair{false, "Ana-Sofia"}, {true, "Mia"}}) {
        auto box = app.tap(nameButton).first<EditBox>();
        box->setText("Mia");
        ends ? app.tap(home) : app.back();
        EXPECT_TRUE(app.wait(0.7f).shows(name)) << "a tap beside it ends typing, and the back key gives it up";
    }
    EXPECT_GT(Label::create("Ж", 30)->size.width, Label::create("ï", 30)->size.width) << "letters that our font lacks aren't all one box";
}

TEST_F(Room, AHostThatCanDoNothingHoldsNobody) {
    static Host noHost;
    host = &noHost;
    openSheet().tap(firstFace).back().wait(1);
    EXPECT_TRUE(app.first<LayerMyStatus>()) << "the back key waits for the host";
    EXPECT_TRUE(music::isPlaying() && !engine().isPaused() && !Util::isCharChanged);
    EXPECT_TRUE(type(app, "Noa").shows(popupText("cannot_name")));
    confirm().tap("icon_voice.png").tap(512, 317).wait(1).tap(beside);
    EXPECT_TRUE(!app.sees("voice_box.png") && app.shows("Raza") && !engine().isPaused());

    Util::isTutorial = true;
    play(ThemeScene::createScene());
    app.wait(0.5f).press("OK").wait(0.5f).press("Sure!").tap(headerButton).wait(0.5f).tap(roomDoor);
    tapCard(app, 1).tap(firstFace).wait(1);
    type(app, "Noa");
    confirm().tap(gradeButton).tap(beside).wait(0.5f).press("Later").tap("icon_help.png").back().back().back();
    EXPECT_FALSE(Util::isTutorial || app.first<LayerMyRoom>());
}

TEST_F(Room, AFigureWithoutAVoiceAsksForOneAndThenSpeaks) {
    play(ThemeScene::createScene());
    auto hub = app.step().first<ThemeScene>();
    auto tapChild = [&]() -> FriendSprite& {
        auto& figure = **std::ranges::find_if(hub->playground->walkers, [](auto& walker) { return walker->listIndex == 0; });
        for (auto& walker : hub->playground->walkers) walker->container->position.x = walker.get() == &figure ? 820 : 300;   // so that nobody stands before it
        figure.container->position.y = float(figure.minY);
        app.step().tap(figure.body);
        return figure;
    };
    tapChild();
    auto voice = std::filesystem::path(slots::voicePath(0, 2)).filename().string();
    EXPECT_TRUE(app.wait(0.4f).press("Sure!").tap(672, 317).wait(1).tap(672, 207).hears(voice));
    EXPECT_FALSE(app.tap(672, 317).hears(voice)) << "the microphone would hear it";
    app.wait(1).back().back().back();
    ASSERT_FALSE(hub->paused);
    EXPECT_TRUE(effects::isPlaying(tapChild().soundId));

    openSheet().tap("icon_voice.png").tap("s_trashcan.png").tap(352, 317).wait(1).tap(672, 317);
    EXPECT_FALSE(files::exists(slots::voicePath(0, 0)) || files::exists(slots::voicePath(0, 2)));
}

TEST_F(Room, APlaygroundIsChosenAndDeleted) {
    own(themeFolderOf("theme0"), themeFolderOf("theme1"));
    files::write(themeFolderOf("theme1") + "chardata.dat", std::string(3, '\0'));
    files::write(inHome("mirel/en/theme2.zip"), "no playground");
    chooseTheme("theme1");
    enterRoom(app).tap(themesTab).wait(0.5f);
    EXPECT_EQ(app.first<Playground>()->walkers.size(), 3);
    auto row = dynamic_cast<CardRow*>(app.first<LayerMyRoomTheme>()->children().front().get());
    EXPECT_EQ(row->table->content()->size.width, 3 * 490) << "the shop's card, and two";

    auto chosen = app.thing("box_3.png");
    app.tap(chosen->toWorld(chosen->middle() + Point(180, 92))).tap("trash.png");
    confirm().back();
    EXPECT_FALSE(files::exists(themeFolderOf("theme1")));
    EXPECT_EQ(chosenTheme(), "theme0");
    EXPECT_EQ(app.first<Playground>()->walkers.size(), 6);
}

TEST_F(Room, OnlyWholeEntriesOfAPlaygroundsListCount) {
    files::write(themeFolderOf("theme9") + "theme_char.json", R"({"char": ["a", "A", 1, 7, "B", 1, "c", "C", 0.5, "d"]})");
    files::write(themeFolderOf("theme9") + "chardata.dat", std::string(1, '\0'));
    auto list = LayerMyRoomTheme::getThemeData("theme9");
    ASSERT_EQ(list.size(), 2);
    EXPECT_TRUE(!list[0].placed && list[1].placed && list[1].label == "C" && list[1].scale == 0.5f);
}

TEST_F(Room, TheEditorSavesWhatItShowsAndNothingElse) {
    auto pixels = [](const std::string& name) { return Image::read(inHome(name)); };
    auto worn = Texture::file(Util::facePath(0, 2));
    openSheet().tap("*magicstick.png").tap("*select_red.png").back().wait(0.4f).press("Yes");
    EXPECT_FALSE(app.first<CustomFaceLayer>() || store::has("0_smile_color"));

    app.tap("*magicstick.png").tap(512, 565).tap("*select_green.png").tap("*reset.png").wait(0.4f).press("Yes");
    confirm().tap(513, 397).tap("*select_blue.png").press("Expression").tap("*select_b.png").tap("*save.png").wait(0.4f);
    auto start = std::chrono::steady_clock::now();
    app.press("Yes");
    fmt::print("The save took {} ms\n", (std::chrono::steady_clock::now() - start) / std::chrono::milliseconds(1));
    confirm();

    EXPECT_EQ(std::tuple(store::get("0_sad_color", -1), store::get("0_sad_emotion", -1), store::get("0_smile_color", -1)), std::tuple(3, 2, 0));
    EXPECT_EQ(pixels("face0_0.png").at(128, 110), pixels("sample0.png").at(128, 110));
    EXPECT_GT(worn->read().at(128, 110).b, worn->read().at(128, 110).r) << "who wears it is blue at once";
    EXPECT_EQ(pixels("b_face0_2.png").at(128, 200), pixels("face0_2.png").at(128, 200)) << "the stories have the new mouth, too";
    EXPECT_EQ(files::read(faces::originPath(0, 2)), files::read(inHome("sample2.png")));
    EXPECT_EQ(Util::faceOffset(0, 2), 0);
    app.tap("*magicstick.png").back();
    EXPECT_FALSE(app.first<CustomFaceLayer>()) << "it opened with what was saved";
    app.tap(firstFace).wait(1);
    EXPECT_FALSE(store::has("0_sad_color") || store::has("0_smile_color")) << "new photos are plain";
}

TEST_F(Room, AFullDiskLeavesTheOldFaceAndSaysSo) {
    openSheet().tap("*magicstick.png").tap("*select_blue.png").tap("*save.png").wait(0.4f);
    EXPECT_TRUE((FullDisk(), app.press("Yes")).shows("could not be saved"));
    EXPECT_TRUE(confirm().first<CustomFaceLayer>());
    EXPECT_EQ(files::read(Util::facePath(0, 0)), files::read(inHome("sample0.png")));
    EXPECT_FALSE(store::has("0_smile_color") || files::exists(inHome("y_face0_0.png")));
}

TEST_F(Room, AFullDiskIsBlamedOnNoPhotoAndNoName) {
    static Host refusing;
    host = &refusing;
    openSheet();
    FullDisk disk;
    EXPECT_TRUE(app.tap(firstFace).wait(1).shows("could not be saved"));
    EXPECT_TRUE(type(confirm(), "Noa").shows("could not be saved"));
}
