#include "Mirel/song/muddy/MuddySleeper.h"
#include "Mirel/song/hero/SongGame_1.h"
#include "Mirel/song/princess/SongGame_2.h"
#include "app/GameButtons.h"
#include "device/Store.h"
#include "driver/Server.h"
#include "hub/ThemeScene.h"
#include "song.h"

// What all songs have in common, tried on the first.

namespace {
struct ASong : testing::Test {
    Child child{{Theme::Mirel, 7, 0}};
    Ref<SongGame_1> song = child.first<SongGame_1>();
    Ref<GameSongIntro> intro = child.first<GameSongIntro>();

    void skipToGame() {
        song->skipCallReturn();
        child.wait(2.1f);
    }
    std::string counter() {
        std::string digits;
        for (auto& reel : child.thing("intro_p.png")->children())
            if (auto view = dynamic_cast<ScrollView*>(reel.get())) digits.insert(0, std::to_string(std::lround(-view->offset().y / 86)));
        return digits;
    }
};

TEST_F(ASong, OpensItsCurtainEvenWhereALampHangsBehindIt) {
    child.tap(740, 590).wait(2.2f);
    EXPECT_FALSE(child.sees("intro_d.jpg"));
    EXPECT_TRUE(music::isPlaying());
    EXPECT_FALSE(child.sees("intro_b_*"));
    child.tap("btnLampR").wait(0.1f);
    EXPECT_EQ(child.things("intro_b_*").size(), 2);
}

TEST_F(ASong, LetsWhomTheFingerMeansLaugh) {
    liftCurtain(child);
    auto singer = static_cast<Skeleton*>(child.thing("intro_f.json"));   // the child, before the dancers
    for (int i = 0; i < 12; i++) {
        child.tap(singer).wait(0.05f);
        EXPECT_TRUE(singer->isPlaying(5));
        child.until([&] { return !singer->isPlaying(5); });
    }
}

TEST_F(ASong, PaysForBubblesAndTheFeversBigOneButNotForBombs) {
    liftCurtain(child);
    child.until([&] { return child.sees("boom") && child.thing("boom")->position.y > 200; });
    child.thing("boom")->z = 1;
    child.tap("boom").wait(0.2f);
    EXPECT_TRUE(child.sees("*intro_s*"));
    EXPECT_EQ(intro->score, 0);

    while (!intro->isFever) popABubble(child);
    EXPECT_EQ(intro->score, 50);
    child.wait(0.3f).thing("feverBubble")->z = 1;
    for (int i = 0; i < 10; i++) child.tap("feverBubble");
    EXPECT_EQ(intro->score, 70);
    child.wait(6);
    EXPECT_FALSE(intro->isFever);
    EXPECT_FALSE(child.sees("intro_j_*"));
    EXPECT_EQ(child.things("intro_b_*").size(), 2);
}

TEST_F(ASong, RollsUpItsScoreAndHandsOverOnTime) {
    for (auto [score, shown] : {std::pair{205, "205"}, {1234, "999"}}) {
        child.id = Child(child.id).id;
        intro = child.first<GameSongIntro>();
        child.tap("title.png");
        intro->score = score;
        child.wait(2 + 39 + 6.6f);
        EXPECT_EQ(counter(), shown);
        child.wait(4.7f + 0.8f);
        EXPECT_TRUE(intro->isRunning());
        child.wait(0.4f);
        EXPECT_TRUE(child.first<HeroTown>());
    }
}

TEST_F(ASong, PausesAndGoesOnByTheBackKeyAndLeavesByItsBox) {
    liftCurtain(child);
    child.wait(1).back().wait(0.1f);
    auto bubble = child.thing("intro_[f-i]_1.png");
    auto at = bubble->position;
    child.wait(60);
    EXPECT_EQ(bubble->position, at);
    child.back().wait(0.2f);
    EXPECT_FALSE(child.first<ToastBox>() || child.first<ColorLayer>());
    EXPECT_NE(bubble->position, at);

    child.tap(W - 40, H - 40).wait(0.1f).first<ToastBox>()->reply(1);
    EXPECT_TRUE(child.wait(3.2f).first<ThemeScene>());
}

TEST_F(ASong, LeavesForTheHub) {
    song->endSongGame();
    EXPECT_TRUE(song->isWaiting());
    EXPECT_TRUE(child.wait(3.2f).first<ThemeScene>());
}

TEST_F(ASong, PausesAsSoonAsItsButtonIsSeen) {
    engine().replace(createGameScene(child.id), 3);
    child.wait(2).tap(W - 40, H - 40).wait(0.1f);
    EXPECT_TRUE(engine().isChanging() && child.first<ToastBox>());
}

TEST_F(ASong, DropsACardWhoseStripHasGoneAndPlaysOnWhenToldTo) {
    Util::isGameAutoPlay = true;
    skipToGame();
    song->finishStage();
    child.wait(0.5f);
    song->showGetItemPopup(sheets::find("0.png"), 0);
    child.tap(512, 400).wait(2);   // too early to count
    EXPECT_FALSE(child.sees("0.png"));
    EXPECT_TRUE(child.sees("1_ed.jpg") && child.sees("face0_1.png"));

    child.tap(512, 400).wait(2.1f);
    song->finishStage();
    child.wait(2.1f).tap(512, 400).wait(2.2f);
    EXPECT_FALSE(song->isRunning());
    EXPECT_TRUE(child.sees("title.png"));
}

TEST_F(ASong, CountsDownOneSignAtATime) {
    song->setCountAnimation();
    for (auto sign : {"icon_start_3.png", "icon_start_2.png", "icon_start_1.png", "icon_start_4.png"}) {
        child.wait(1);
        EXPECT_TRUE(child.sees(sign)) << sign;
        EXPECT_EQ(child.things("icon_start_*").size(), 1);
    }
    EXPECT_FALSE(child.wait(1.7f).sees("icon_start_*"));
}

TEST_F(ASong, PlacesTheFaceAsItsTextsSayAndFadesAnOverlayIn) {
    auto folder = files::writable(), face = Util::facePath(0, 1);
    files::write(folder + "strings.json", R"({"edText1": "One", "edText2": "Two", "OneVal": [1, 2, 3, 4], "TwoVal": [300, 200, -128.5, 0]})");
    auto bytes = *files::read(face);
    bytes.back() = 10;   // its offset
    files::write(face, bytes.data(), bytes.size());

    song->showGameEnding(nullptr, song->pack("source/1_ed/1_ed.jpg"), song->pack("source/intro/title.png"), 2, folder, 2);
    auto shown = child.wait(2.1f).thing("face0_1.png");
    EXPECT_LT(shown->position.distance({300, H - 210}), 0.01f);
    EXPECT_FLOAT_EQ(shown->scale.x * shown->size.width, -128);
    EXPECT_EQ(shown->scale.y, -shown->scale.x);
    EXPECT_EQ(child.thing("title.png")->position, Point(334, H - 266));
    EXPECT_TRUE(child.shows("Two"));
}

TEST(TheSongs, AreFetchedInTheMenuFollowEachOtherAndLeadBackToIt) {
    constexpr GameId hero{Theme::Mirel, 7, 0}, princess{Theme::Mirel, 7, 1};
    Server server;
    Child child(Language::English);
    settleIn(Theme::Mirel);
    store::set("isReview", true);
    Util::reopenList = Util::GameList;
    Util::listCategory = hero.category;
    play(ThemeScene::createScene()).wait(1);
    for (auto song : {hero, princess}) child.tap(buttonOf(song)).until([&] { return isPackPresent(song); }).wait(1);
    child.tap(660, 450);
    ASSERT_TRUE(Util::isGameAutoPlay);

    child.tap(buttonOf(hero)).wait(3.2f);
    for (auto song : {hero, princess, hero}) {   // after the last that is there, the first again
        ASSERT_EQ(currentGame(), song);
        EXPECT_FALSE(music::isPlaying());
        liftCurtain(child);
        EXPECT_TRUE(music::isPlaying());
        auto stages = child.first<SongStageGame>();
        EXPECT_EQ(child.first<SongGame_2>() != nullptr, song == princess);
        stages->skipCallReturn();
        for (int game = 0; game < 2; game++) {
            child.wait(2.1f);
            stages->finishStage();
            child.wait(2.1f).tap(512, 400);
        }
        child.wait(2.2f);
    }

    child.back().wait(0.1f).first<ToastBox>()->reply(1);
    child.wait(3.5f);
    EXPECT_TRUE(buttonOf(hero) && buttonOf(hero)->isShown());
    EXPECT_TRUE(music::isPlaying());
}

struct ASongsWipeLayer : ASong {
    int ends = 0;
};

TEST_F(ASongsWipeLayer, EndsEightPointsEarlyWithItsOwnBrush) {
    for (auto piece : {"wash_1", "cleaning", "sleep", "snd_towel", "missing skeleton"}) allowMissing(piece);
    for (int reach : {27, 40}) {
        ends = 0;
        auto cover = song->packSprite("source/1_ed/1_ed.jpg");
        std::vector<Point> points{{200, 300}, {400, 300}, {600, 300}};
        SketchLayer::Task task{.picture = song->packSprite("source/2/2_back.jpg"), .cover = cover, .position = song->middle(),
                               .points = points, .needed = 10};
        bool hasSleeper = reach == 27;
        Ref<SketchLayer_songGame> layer = hasSleeper ? MuddySleeper::create(task, MuddySleeper::Mirel) : SketchLayer_songGame::create(task);
        song->add(layer, {}, 300);
        layer->over = [this] { ends++; };
        child.hold({200, 300}, 0.1f).hold({400, 301 + reach}, 0.1f).wait(3);
        EXPECT_EQ(ends, 0);
        child.hold({400, 299 + reach}, 0.1f).wait(1.8f);
        EXPECT_EQ(ends, 0);
        child.wait(0.3f).tap(600, 300).wait(3);
        EXPECT_EQ(ends, 1);
        EXPECT_EQ(cover->parent() == layer, hasSleeper);
        layer->remove();
    }
}
}
