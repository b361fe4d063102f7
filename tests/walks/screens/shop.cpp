#include "Walk.h"
#include "device/Store.h"
#include "driver/Server.h"
#include "header.h"
#include "common/CardRow.h"
#include "common/Slots.h"
#include "common/KidsLock.h"
#include "service/RPC.h"
#include "shop/LayerPhotoZone.h"
#include "shop/LayerPhotoZoneShop.h"
#include "shop/LayerShopBody.h"
#include "shop/LayerShopTheme.h"
#include "shop/PhotoFrames.h"
#include <thread>

namespace {
using enum Theme;
constexpr Point home{60, 566}, themesTab{380, 560};
constexpr Point firstClothes{132, 250}, lastClothes{892, 250}, firstPlayground{267, 280}, leftArrow{75, 50}, rightArrow{949, 50}, wardrobesShop{335, 160};

std::string inHome(const std::string& name) { return files::writable() + name; }

Driver& enter(Driver& child, const std::string& door = "") {
    store::set("isVoicePopup", true);
    store::set("isReview", true);
    play(ThemeScene::createScene());
    child.wait(0.7f);
    return door.empty() ? child : enterBy(child, door);
}

Driver& yes(Driver& child) { return child.until([&] { return child.sees("sign_yes.png"); }).wait(0.4f).tap("sign_yes.png").wait(0.4f); }
Driver& tapCard(Driver& child, int index) { return child.tap(child.first<CardRow>()->table->cellAt(index)).wait(0.4f); }

// Bexa's walks begin in Korean, so that the sheets show both languages.
void settle(Child& child, Theme theme) {
    settleIn(theme, (child.language == Language::English) == (theme == Mirel) ? Language::English : Language::Korean);
    Util::slotCount = 1;
}

void addCharacter() {
    slots::add();
    for (int face = 0; face < 10; face++) files::copy(inHome(fmt::format("sample{}.png", 10 + face % 5)), Util::facePath(1, face));
    slots::fill({.slot = 1, .name = "Noa"});
}

// The child's, in the upper half of all clothes
void expectFaces(Child& child) {
    auto faces = child.things("face0_*.png");
    EXPECT_FALSE(faces.empty());
    for (auto& face : faces)
        for (auto& clothes : face->parent()->children())
            if (clothes->z == 2) { EXPECT_GT(face->worldBox().middle().y, clothes->worldBox().middle().y); }
}

// From the hub to the shop and back, with something new to wear and a new place to wear it in
void shopping(Child& child, Theme theme) {
    Server server;
    settle(child, theme);
    enter(child, "header_shop.png").look("clothes").tap(leftArrow).wait(0.3f).look("the last page");
    expectFaces(child);
    child.tap("s_clothicon02_woman.png").wait(0.3f).look("dresses").tap("s_clothicon04_vehicle.png").wait(0.3f).look("to ride in");
    expectFaces(child);
    auto toFetch = [&] { return child.things("s_fetch.png").size(); };
    auto before = toFetch();
    child.tap(firstClothes).wait(0.5f).look("it has come");
    yes(child);
    EXPECT_EQ(toFetch(), before - 1);
    child.tap(themesTab).wait(0.3f).look("playgrounds").tap(firstPlayground).wait(0.5f).look("a preview");
    yes(yes(child)).tap(home).wait(0.6f);

    tapCard(enterBy(child, "header_room.png"), 1).tap("cloth_icon4.png").tap("d_1s.png").wait(0.3f).look("in the wardrobe");
    child.tap(wardrobesShop).wait(0.3f).look("the shop, from the wardrobe").tap(firstClothes + Point(190, 0));
    yes(child).back().wait(0.6f);
    EXPECT_TRUE(child.sees("d_2s.png")) << "the sheet is still open, and has the new piece";
    child.back().tap(themesTab).wait(0.3f);
    for (auto& thumb : child.things("theme_thumb.png"))
        if (static_cast<Sprite*>(thumb.get())->picture()->texture->path.find("theme1") != std::string::npos)
            child.tap(thumb->toWorld({100, 100}));
    child.wait(0.3f).back().wait(3).look("the new playground");
    EXPECT_EQ(store::get("theme", ""), "theme1");
    EXPECT_FALSE(child.first<ThemeScene>()->paused);
    EXPECT_EQ(store::get("body_0", ""), "d_1");
    EXPECT_TRUE(child.first<Playground>()->walkers.back()->body->hasSlot("hull")) << "the child rides its car";
}

void photos(Child& child, Theme theme) {
    Server server;
    settle(child, theme);
    addCharacter();
    enter(child, "header_photo.png").look("no frame yet").tap("p_plus.png").wait(0.5f).look("frames");
    for (auto& frame : child.things("p_rim.png")) EXPECT_GT(frame->worldBox().y, 0);
    auto before = child.things("s_fetch.png").size();
    yes(child.tap(framePlace(2)));
    EXPECT_EQ(child.things("s_fetch.png").size(), before - 1);
    child.tap(framePlace(0));
    yes(child).tap("p_peopleicon03_basic.png").wait(0.5f).look("for a family").tap(framePlace(2));
    yes(child).back().wait(0.5f);
    child.tap("p_trashcan.png").look("to delete").tap("p_trashcan_empty.png");

    child.tap("p_peopleicon03_basic.png").wait(0.4f).tap(framePlace(1)).wait(1).look("a frame");
    EXPECT_GE(Aim("???.jpg").box().y, 80) << "its lower edge is seen above the buttons";
    auto& holes = child.first<LayerPhotoZone>()->holes;
    child.tap(holes.at(1).item).look("which face").tap("e_change_char.png").wait(0.4f).look("whose");
    for (auto& who : Util::faceDataList)
        EXPECT_FALSE(child.thing(fmt::format("face{}_0.png", who.slot))->worldBox().meets(child.find(who.name)->worldBox())) << who.name;
    child.tap(592, 320).wait(0.2f).tap(367, 342);
    child.drag("p_rotate.png", {230, 40}).drag("p_size.png", {510, 40}).tap("e_photo_btn1.png").tap("e_photo_btn3.png").look("changed");
    child.tap("e_photo_save.png").wait(0.7f).look("saved");
    EXPECT_EQ(scriptedHost.savedPictures.size(), 1u);
    yes(yes(child).back()).back().wait(0.2f);
    EXPECT_FALSE(child.first<LayerPhotoZone>() || child.first<ThemeScene>()->paused);
}

// Mirel's in English and Bexa's in Korean: each with its toys at play, and at both its ends
void playgrounds(Child& child) {
    auto theme = child.language == Language::Korean ? Bexa : Mirel;
    for (auto name : {"theme1", "theme2", "theme3", "theme4"}) {
        settleIn(theme, child.language);
        unpackHost(fmt::format("mibe/{}/shop/en/theme/{}.zip", themeWord(), name));
        store::set("theme", name);
        enter(child);
        for (auto& figure : child.things("*.json")) {
            child.wait(2);                               // it hears the last one out
            if (auto at = figure->worldBox().middle(); at.y > 190 && at.y < 560 && at.x > 0 && at.x < 900) child.tap(at);
        }
        child.wait(0.3f).look(themeWord() + " " + name);
        child.wait(2).drag({100, 590}, {700, 590}).wait(0.2f).look(themeWord() + " " + name + " left");
        child.drag({900, 600}, {10, 600}).wait(0.2f).look(themeWord() + " " + name + " right");
        EXPECT_EQ(store::get("theme", ""), name);
    }
}

const Walk walks[] = {
    {"mirelShop", [](Child& child) { shopping(child, Mirel); }, {.plays = 1}},
    {"bexaShop", [](Child& child) { shopping(child, Bexa); }, {.plays = 1, .patientLooks = 0}},
    {"mirelPhotos", [](Child& child) { photos(child, Mirel); }, {.plays = 1, .patientLooks = 0}},
    {"bexaPhotos", [](Child& child) { photos(child, Bexa); }, {.plays = 1, .patientLooks = 4}},
    {"playgrounds", playgrounds, {.plays = 1, .patientLooks = 0}},
};

struct Shop : testing::Test {
    Shop() { settleIn(Mirel); }
    Server server;
    Driver app;
    void answerWith(std::string list) {
        for (size_t at = 0; (at = list.find('"', at)) != list.npos; at += 2) list.insert(at, "\\");
        server.trouble(R"({"answer": {"get_shop_list": ")" + list + R"("}})");
    }
    void ownFrame(const std::string& name, const std::string& data) {
        files::write(inHome(frameFolder() + name + ".json"), data);
        Image(1024, 614, {0, 90, 200}).saveJpeg(inHome(frameFolder() + name + ".jpg"));
        Image(245, 147, white).saveJpeg(inHome(frameFolder() + name + "s.jpg"));
    }
    LayerPhotoZone* openFrame(const std::string& data) {
        ownFrame("1a", data);
        return enter(app, "header_photo.png").tap(framePlace(1)).wait(1).first<LayerPhotoZone>();
    }
};

TEST_F(Shop, PagesWrapAroundAndAnotherSubjectBeginsAtItsFirst) {
    enter(app, "header_shop.png");
    EXPECT_TRUE(app.shows("1/2"));
    EXPECT_TRUE(app.tap(leftArrow).step().shows("2/2"));
    ASSERT_LT(app.first<Pager>()->count(), 5);
    EXPECT_TRUE(app.tap(lastClothes).step().shows("2/2")) << "nothing lies there";
    EXPECT_TRUE(app.tap(rightArrow).step().shows("1/2"));
    EXPECT_TRUE(app.tap(rightArrow).step().tap("s_clothicon02_woman.png").step().shows("1/1"));
    app.tap(rightArrow).tap("s_clothicon02_woman_s.png").tap(themesTab).step().tap(220, 560).step();
    auto asked = server.asked("get_shop_list");
    ASSERT_EQ(asked.size(), 6u) << "none for a single page, the same subject, or a tab that was open before";
    EXPECT_TRUE(asked[1].starts_with("page=1&subject=0&sw=0&")) << asked[1];
    EXPECT_TRUE(asked[5].starts_with("page=0&subject=0&sw=1&")) << asked[5];
    app.tap(themesTab).tap(988, 300).wait(0.3f).tap(750, 280).step();
    EXPECT_EQ(server.asked("theme3.png").size(), 1u) << "the arrow brings the third playground into sight";
}

TEST_F(Shop, TakesOnlyAPageOfPlainNames) {
    struct { const char* list; int items; const char* label; } cases[] = {
        {R"({"total": 1, "list": [["a_1"], ["a_2"], ["a_3"], ["a_4"], ["a_5"], ["a_6"]]})", 5, "1/1"},
        {R"({"total": 3, "list": [["../a_1"], ["a*"], ["a..b"], [7], ["a-1.b"]]})", 1, "1/3"},
        {R"({"list": [["a_1"]]})", 0, "1/0"},
        {R"({"total": 2})", 0, "1/2"},
    };
    for (auto [list, items, label] : cases) {
        answerWith(list);
        EXPECT_EQ(enter(app, "header_shop.png").first<Pager>()->count(), items) << list;
        EXPECT_TRUE(app.shows(label)) << list;
    }
}

TEST_F(Shop, LateAnswersGoNowhere) {
    server.trouble(R"({"slow": {"get_shop_list": 300, "a_1s.png": 400, "theme1.png": 400}})");
    app.waitsForAnswers = false;
    EXPECT_FALSE(enter(app, "header_shop.png").sees("arrow_?.png")) << "there is nothing to push along";
    app.until([&] { return app.shows("1/2"); }, 3000);
    server.trouble(R"({"fail": ["b_1s.png"]})");
    app.tap("s_clothicon02_woman.png").waitsForAnswers = true;
    auto item = app.wait(0.2f).first<Pager>()->item(0);
    EXPECT_TRUE(item->id == "b_1" && !item->thumbnail && app.sees("load_mi1.png"));

    app.tap(themesTab).step().waitsForAnswers = false;
    EXPECT_FALSE(app.tap(firstPlayground).sees("sign_yes.png")) << "no buttons before the picture";
    app.back().step().waitsForAnswers = true;
    EXPECT_FALSE(app.wait(0.2f).shows("Would you like"));
    EXPECT_TRUE(app.first<LayerShop>()->visible);
    EXPECT_FALSE(app.back().wait(0.6f).first<LayerShop>() || app.shows("Stop playing?"));
}

TEST_F(Shop, TroubleIsToldAndLeavesNothing) {
    server.trouble(R"({"closed": ["get_shop_list"]})");
    EXPECT_TRUE(enter(app, "header_shop.png").shows("no connection"));
    server.calm();
    EXPECT_TRUE(yes(app).tap(leftArrow).step().shows("1/2")) << "an arrow asks again";
    for (auto [kind, message] : {std::pair("cut", "no connection"), {"fail", "no connection"}, {"garbled", "damaged"}}) {
        server.calm();
        server.trouble(fmt::format(R"({{"{}": ["a_1.zip"]}})", kind));
        EXPECT_TRUE(app.tap(firstClothes).wait(0.4f).shows(message)) << kind;
        EXPECT_FALSE(files::exists(slots::bodyFolder() + "a_1.json")) << kind;
        app.back().step();
    }
}

TEST_F(Shop, NothingClosesWhileAFrameComes) {
    server.trouble(R"({"slow": {"101.zip": 1500}})");
    enter(app, "header_photo.png").tap("p_plus.png").wait(0.4f).waitsForAnswers = false;
    app.tap(framePlace(0)).back().back().tap(home).wait(0.3f).picture("screens/download.png");
    EXPECT_TRUE(app.shows("Downloading") && app.first<LayerPhotoZoneShop>());
    app.waitsForAnswers = true;
    app.untilShown("yours now").back().step().back().wait(0.3f);
    EXPECT_TRUE(!app.first<LayerPhotoZoneShop>() && app.sees("101s.jpg"));
    EXPECT_TRUE(app.tap(home).back().step().shows("Stop playing?")) << "the hub hears the next back key";
}

TEST_F(Shop, APageThatASecondFingerTurnsLeavesTheDownloadAlone) {
    server.trouble(R"({"slow": {"101.zip": 3000}, "fail": ["107s.jpg"]})");
    enter(app, "header_photo.png").tap("p_plus.png").wait(0.4f).waitsForAnswers = false;
    app.tap(framePlace(0)).first<Pager>()->menuRightCallback();
    app.until([&] { return std::this_thread::sleep_for(std::chrono::milliseconds(5)), app.shows("2/2"); });
    ASSERT_TRUE(app.shows("Downloading"));
    app.waitsForAnswers = true;
    app.untilShown("yours now").back().step();
    EXPECT_GT(app.thing("p_rim.png")->size.width, 100) << "a frame stays until the next one's picture is there";
    app.back().wait(0.3f);
    EXPECT_TRUE(app.sees("101s.jpg"));
}

TEST_F(Shop, TwoHandsThatAreLiftedAtOnceDontCloseItWhileSomethingComes) {
    enter(app, "header_shop.png").wait(0.5f).down(firstClothes, 1).down(home, 2);
    engine().touchEnded(1, firstClothes);
    app.up(home, 2);
    EXPECT_TRUE(app.untilShown("yours now").first<LayerShop>()->visible);
}

TEST_F(Shop, ANoticeLeadsToItsTabAndOnlyGrownUpsOutOfTheApp) {
    for (int to : {2, 3, 4, 100}) {
        Util::popupList = {{.seq = to, .move_point = to, .en_img_path = RPC::contentHost + "mibe/video_thumb.png"}};
        enter(app).until([&] { return app.sees("sign_yes.png"); }).wait(0.4f).picture("screens/notice.png").tap("sign_yes.png").step();
        EXPECT_EQ(bool(app.first<LayerShopBody>()), to == 2);
        EXPECT_EQ(bool(app.first<LayerShopTheme>()), to == 3);
        EXPECT_EQ(bool(app.first<KidsLock>()), to > 3);
    }
}

TEST_F(Shop, FramesAreListedByTabAndDeletedAtOnce) {
    for (auto name : {"1a", "1b", "1c", "1d", "1e", "1f", "2a", "1g.x"}) ownFrame(name, "{}");
    auto list = enter(app, "header_photo.png").first<ScrollView>();
    EXPECT_EQ(list->content()->size.height, 514 + 160);
    app.tap("p_trashcan.png");
    EXPECT_EQ(app.things("delete.png").size(), 6u);
    app.tap("delete.png").wait(0.4f);
    EXPECT_EQ(files::list(inHome(frameFolder())).size(), 7u * 3);
    EXPECT_EQ(list->content()->size.height, 514);
    EXPECT_EQ(app.tap("p_peopleicon02_basic.png").wait(0.4f).things("delete.png").size(), 1u);
}

TEST_F(Shop, SlidersBelongToTheSelectedHole) {
    auto& holes = openFrame(R"({"data": [200, 200, 256, 30, 700, 300, 128, 0, 5]})")->holes;
    ASSERT_EQ(holes.size(), 2u);
    EXPECT_EQ(holes[0].item->position, Point(200, 413));
    app.drag("p_rotate.png", {300, 40});
    EXPECT_FLOAT_EQ(holes[0].rotation, 30 - 45);
    app.tap(holes[1].item).back().step().drag("p_rotate.png", {10, 40}).drag("p_size.png", {560, 40});
    EXPECT_FLOAT_EQ(holes[1].rotation, 20);
    EXPECT_FLOAT_EQ(holes[1].item->scale.x, 0.6f);
    EXPECT_FLOAT_EQ(holes[0].rotation, 30 - 45);
}

TEST_F(Shop, ThePhotoIsTheFrameWithItsFacesAndAFailureIsTold) {
    openFrame(R"({"data": [500, 300, 256, 0]})");
    EXPECT_FALSE(app.tap("e_photo_save.png").back().wait(0.5f).shows("saved photos"));
    ASSERT_EQ(scriptedHost.savedPictures.size(), 1u);
    auto photo = Image::read(inHome(scriptedHost.savedPictures[0]));
    int dots = Texture::sharpness;                           // to a point
    ASSERT_EQ(Size(photo.width, photo.height), Size(1024 * dots, 614 * dots));
    for (auto [x, y] : {std::pair(60, 48), {956, 574}, {376, 186}}) EXPECT_LT(photo.at(x * dots, y * dots).r, 20) << "a button or a mark at " << x;
    EXPECT_GT(photo.at(500 * dots, 310 * dots).r, 200) << "the face";

    static Host withoutGallery;
    host = &withoutGallery;
    EXPECT_TRUE(yes(app).tap("e_photo_save.png").wait(0.5f).shows("could not be saved"));
    EXPECT_TRUE(yes(app).back().wait(0.5f).picture("screens/leave-frame.png").shows("saved photos"));
}

TEST_F(Shop, ABrokenFrameHasNoSlidersOrSaysSo) {
    for (auto data : {"nonsense", R"({"data": [1, 2, 3]})"}) {
        openFrame(data);
        EXPECT_TRUE(app.sees("e_photo_save.png") && !app.sees("p_rotate.png") && !app.sees("e_photo_btn1.png")) << data;
    }
    files::remove(inHome(frameFolder() + "1a.jpg"));
    files::remove(inHome(frameFolder() + "1as.jpg"));
    EXPECT_TRUE(enter(app, "header_photo.png").tap(framePlace(1)).wait(1).shows("damaged"));
    EXPECT_TRUE(yes(app).tap("p_plus.png").first<LayerPhotoZoneShop>());
}
}
