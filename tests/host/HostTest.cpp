// The real library in a real JVM, both ways: each call reaches the desktop's activity, is done for real, and its answer
// comes back on the engine's thread. tests/host/run sets the desktop up.
#include "Guest.h"
#include "Host.h"
#include "Util.h"
#include "base/Log.h"
#include "device/Files.h"
#include "draw/Texture.h"
#include "sound/Sound.h"
#include <chrono>
#include <cmath>
#include <filesystem>
#include <gtest/gtest.h>
#include <set>
#include <thread>

using namespace std::chrono_literals;

namespace {
const std::string desk = std::string(std::getenv("HOME")) + "/";
std::string home(const std::string& name) { return files::writable() + name; }

// Waits in real time, since the activity works in real time.
bool happens(const std::function<bool()>& holds, std::chrono::milliseconds patience = 30s) {
    for (auto end = std::chrono::steady_clock::now() + patience; !holds(); engine().runPosted()) {
        if (std::chrono::steady_clock::now() > end) return false;
        std::this_thread::sleep_for(2ms);
    }
    return true;
}

// A callback that keeps its answer. It must come once, and on the engine's thread.
template <class... What> struct Reply {
    using Values = std::tuple<What...>;
    std::shared_ptr<std::vector<Values>> heard = std::make_shared<std::vector<Values>>();

    void operator()(What... what) const {
        EXPECT_EQ(std::this_thread::get_id(), engineThread);
        heard->emplace_back(what...);
        EXPECT_EQ(heard->size(), 1u);
    }
    bool comes(std::chrono::milliseconds patience = 30s) const { return happens([this] { return !heard->empty(); }, patience); }
    template <int which = 0> auto get() const { return std::get<which>(comes() ? heard->front() : throw std::runtime_error("no answer")); }
    std::thread::id engineThread = std::this_thread::get_id();
};

bool makeFace(int slot, int mood) {
    Reply<bool> isMade;
    host->makeFaceData(slot, mood, isMade);
    return isMade.get();
}

bool makeVoice(int slot, int number) {
    Reply<bool> isMade;
    host->makeVoice(slot, number, isMade);
    return isMade.get();
}

int restore(int slots) {
    Reply<int> found;
    host->getBackupData(slots, found);
    return found.get();
}

// A wide JPEG: `top` above, white below, black at the sides where no face is.
void layPhoto(Color top, const std::string& exif = "") {
    Image photo(900, 600, black);
    for (int y = 0; y < 600; y++)
        for (int x = 150; x < 750; x++) photo.set(x, y, y < 300 ? top : white);
    photo.saveJpeg(desk + "photo");
    files::write(desk + "photo", files::readText(desk + "photo").insert(2, exif));
}

bool isLike(Color a, Color b) { return std::abs(a.r - b.r) + std::abs(a.g - b.g) + std::abs(a.b - b.b) + std::abs(a.a - b.a) < 24; }
constexpr Color rose{230, 90, 120}, sky{90, 160, 240};

// For as long as this lives, the machine has a loudspeaker that plays into a file, and a microphone that hears another.
struct SoundCard {
    const std::string played = desk + "played";
    explicit SoundCard(const std::vector<int16_t>& heard = {}) {
        files::write(desk + "heard", heard.data(), 2 * heard.size());
        files::write(played, "");
        plugIn(fmt::format(R"(pcm.default {{ type asym
            playback.pcm {{ type file format raw file "{}" slave.pcm.type null }}
            capture.pcm {{ type file format raw file "/dev/null" infile "{}heard" slave.pcm.type null }} }})", played, desk));
    }
    ~SoundCard() { plugIn(""); }
    static void plugIn(const std::string& card) {   // ALSA notices a change by the file's time, in whole seconds
        static auto time = std::filesystem::file_time_type::clock::now();
        files::write(desk + "sound-card", card);
        std::filesystem::last_write_time(desk + "sound-card", time += 1s);
    }
};

constexpr int rate = 44100;
const std::vector<int16_t> quietRoom(5 * rate, 20);

std::vector<int16_t> aCall() {
    auto heard = quietRoom;
    for (int i = rate; i < 2.7 * rate; i++) heard[i] = int16_t(4000 * std::sin(i * 0.06));
    return heard;
}
}

TEST(Activity, KnowsTheDevice) {
    auto id = host->getNewDeviceId();
    EXPECT_EQ(id.size(), 36u);
    Reply<std::string> token;
    host->getFirebaseToken(token);
    EXPECT_EQ(token.get(), "") << "nobody can send it messages";
    files::remove(files::writable());
    EXPECT_EQ(host->getNewDeviceId(), id);

    EXPECT_EQ(host->getLanguage() + host->getLocal() + host->getDeviceVer(), "koKR1.0.0");
    for (auto [name, isSpecial] : {std::pair{"하늘", false}, {"Zoë-Ann", false}, {"𠮷", false}, {"a/b", true}, {"Mia😀", true}})
        EXPECT_EQ(host->isSpecialCode(name), isSpecial) << name;
}

TEST(Activity, TellsMobileDataByTheWayOut) {
    const std::pair<const char*, bool> routes[] = {
        {"Iface Destination Gateway Flags RefCnt Use Metric", false},
        {"wwan0 00000000 0100A8C0 0003 0 0 700\nwlan0 00000000 0100A8C0 0003 0 0 600", false},
        {"docker0 000011AC 00000000 0001 0 0 0\nwwan0 00000000 0100A8C0 0003 0 0 700", true},
    };
    for (auto [table, isMobile] : routes) EXPECT_EQ(guest::call("isMobile", "(Ljava/lang/String;)Z", table), isMobile) << table;
}

TEST(Activity, CutsAFaceRoundAndUpright) {
    layPhoto(rose);
    ASSERT_TRUE(makeFace(1, 0));
    for (int n = 0; n < 14; n++) {
        EXPECT_TRUE(files::exists(home(fmt::format("face1_{}.png", n)))) << n;
        EXPECT_EQ(files::exists(home(fmt::format("origin_face1_{}.png", n))), n < 5 || n >= 10) << n;
    }
    auto face = Image::read(home("face1_0.png"));
    ASSERT_EQ(Size(face.width, face.height), Size(256, 256));
    EXPECT_TRUE(isLike(face.at(128, 60), rose) && isLike(face.at(12, 150), white));
    EXPECT_EQ(face.at(20, 20).a, 0);
    EXPECT_EQ(files::read(home("face1_0.png"))->back(), 0);
    std::set<std::string> expressions;
    for (int n : {0, 10, 11, 12, 13}) expressions.insert(files::readText(home(fmt::format("origin_face1_{}.png", n))));
    EXPECT_EQ(expressions.size(), 5);

    // One mood, from a phone that was held upright: its EXIF data say that the top is to the right.
    using namespace std::string_literals;
    files::write(home("y_face1_0.png"), "the old face, tinted");
    layPhoto(sky, "\xFF\xE1\0\x22" "Exif\0\0MM\0*\0\0\0\x08\0\x01\x01\x12\0\x03\0\0\0\x01\0\x06\0\0\0\0\0\0"s);
    ASSERT_TRUE(makeFace(1, 3));
    for (auto name : {"face1_3.png", "face1_8.png", "origin_face1_3.png"}) EXPECT_TRUE(isLike(Image::read(home(name)).at(200, 170), sky)) << name;
    EXPECT_TRUE(isLike(Image::read(home("face1_2.png")).at(128, 60), rose));
    EXPECT_FALSE(files::exists(home("y_face1_0.png")));

    files::write(desk + "photo", "no picture");
    EXPECT_FALSE(makeFace(1, 0));
    EXPECT_TRUE(isLike(Image::read(home("face1_0.png")).at(128, 60), rose));
    host->removeFaceData(1, false);
}

TEST(Activity, LetsAParentPlaceTheFaceOfAPhoto) {
    Image photo(900, 600, white);
    for (int y = 60; y < 240; y++)
        for (int x = 110; x < 290; x++) photo.set(x, y, rose);
    photo.saveJpeg(desk + "photo");
    for (auto [hand, at] : {std::pair{"-14 633 380", rose}, {"0 9999 9999", white}, {"99 0 0", white}}) {
        guest::call("placeFace", "(Ljava/lang/String;)V", hand);
        auto face = Image::read(desk + "face.png");
        for (Point edge : {Point(128, 6), {128, 250}, {6, 128}, {250, 128}}) EXPECT_TRUE(isLike(face.at(int(edge.x), int(edge.y)), at)) << hand;
    }
}

TEST(Activity, TakesAPhotoWithTheCameraThatSees) {
    EXPECT_FALSE(guest::call("takePhoto", "(Ljava/lang/String;)Z", "taken asleep unplugged"));
    EXPECT_TRUE(isLike(Image::read(desk + "face.png").at(128, 128), {165, 165, 165}));
}

TEST(Activity, BringsBackWhatWasNotRemoved) {
    SoundCard card(aCall());
    layPhoto(rose);
    for (int slot : {0, 1, 10}) ASSERT_TRUE(makeFace(slot, 0) && makeVoice(slot, 0) && makeVoice(slot, 1));
    files::write(home("y_face1_0.png"), "tinted by the app");
    EXPECT_TRUE(host->removeFaceData(1, false) && host->removeVoice(0, 1));
    EXPECT_FALSE(files::exists(home("y_face1_0.png")) || files::exists(home("origin_face1_13.png")));
    EXPECT_TRUE(files::exists(home("face10_0.png")));

    files::remove(files::writable());
    EXPECT_EQ(restore(10), 1);
    for (auto [name, isBack] : {std::pair{"face0_9.png", true}, {"voiceData0_0.wav", true}, {"voiceData0_1.wav", false},
                                {"face1_0.png", false}, {"voiceData1_0.wav", false}, {"face10_0.png", false}})
        EXPECT_EQ(files::exists(home(name)), isBack) << name;

    // After that, only files that a power cut has emptied or deleted
    Image(256, 256, sky).savePng(home("face0_0.png"));
    for (auto emptied : {"face0_1.png", "b_face0_0.png"}) files::write(home(emptied), "");
    files::remove(home("origin_face0_2.png"));
    EXPECT_EQ(restore(10), 0);
    EXPECT_TRUE(isLike(Image::read(home("face0_0.png")).at(128, 60), sky)) << "decorated by the child";
    for (auto name : {"face0_1.png", "origin_face0_2.png"}) EXPECT_TRUE(isLike(Image::read(home(name)).at(128, 60), rose)) << name;
    EXPECT_FALSE(files::exists(home("b_face0_0.png")));
}

// If the app is killed while it saves faces, a complete set is put in place at the next start, and an incomplete one deleted.
TEST(Activity, FinishesAtTheNextStartWhatWasCutShort) {
    for (int face : {0, 1}) files::write(home(fmt::format("face2_{}.png", face)), "old");
    files::write(home(".coming/face2_0.png"), "half");
    restore(10);
    EXPECT_EQ(files::readText(home("face2_0.png")), "old");
    for (int face : {0, 1}) files::write(home(fmt::format(".arrived/face2_{}.png", face)), "new");
    restore(10);
    for (int face : {0, 1}) EXPECT_EQ(files::readText(home(fmt::format("face2_{}.png", face))), "new");
    for (auto name : {".coming", ".arrived"}) EXPECT_FALSE(files::exists(home(name))) << name;
    host->removeFaceData(2, false);
}

// Else the photo of a child that was never saved would stay in the backup, and come back in a new home.
TEST(Activity, BacksUpNoFaceThatTheHomeRefuses) {
    files::write(home(".coming/in the/way"), "");
    layPhoto(rose);
    EXPECT_FALSE(makeFace(2, 0));
    for (auto name : {"face2_0.png", ".coming"}) EXPECT_FALSE(files::exists(desk + ".local/state/mirel-bexa/backup/" + name)) << name;
    files::remove(home(".coming"));
    EXPECT_TRUE(makeFace(2, 0) && files::exists(desk + ".local/state/mirel-bexa/backup/face2_0.png"));
    host->removeFaceData(2, false);
}

TEST(Activity, SaysNamesAndAnswersEachInItsTurn) {
    Reply<int, int> korean, mute, english;
    host->makeNameSound("하늘", true, 2, korean);
    host->makeNameSound(" ", false, 2, mute);
    host->makeNameSound("--help", false, 3, english);
    EXPECT_GT(english.get(), 200);
    EXPECT_EQ(mute.get<0>() + mute.get<1>(), 0);
    EXPECT_GT(korean.get(), 200);
    for (std::string theme : {"mirel", "bexa"}) {
        EXPECT_NEAR(effects::length(home(theme + "/name2_0.wav")) * 1000, korean.get<0>(), 2);
        EXPECT_NEAR(effects::length(home(theme + "/name2_1.wav")) * 1000, korean.get<1>(), 2);
    }
    EXPECT_NE(files::read(home("mirel/name2_0.wav")), files::read(home("mirel/name2_1.wav")));
    EXPECT_NEAR(korean.get<0>(), effects::length(files::find("names/하늘아.mp3")) * 1000, 100);   // the narrator's own, without its silence
    for (auto name : {"Маша", "さくら", "小明", "ليلى", "ნინო"}) {
        Reply<int, int> lengths;
        host->makeNameSound(name, false, 3, lengths);
        EXPECT_GT(lengths.get(), 200) << name;
    }
    auto said = [](const char* name) {
        Reply<int, int> lengths;
        host->makeNameSound(name, false, 3, lengths);
        lengths.get();
        return files::read(home("mirel/name3_0.wav"));
    };
    for (auto [name, plain] : {std::pair{"Søren", "Soren"}, {"Łukasz", "Lukasz"}, {"Işıl", "Isil"}, {"Tæssa", "Taessa"}})
        EXPECT_TRUE(said(name) == said(plain)) << name;
    EXPECT_FALSE(said("Emma 2") == said("Emma"));
    host->removeFaceData(3, false);
    for (auto theme : {"mirel", "bexa"}) EXPECT_TRUE(!files::exists(home(theme) + "/name3_0.wav") && files::exists(home(theme) + "/name2_0.wav")) << theme;
}

TEST(Activity, RecordsOnlyWhatWasSaid) {
    EXPECT_FALSE(makeVoice(4, 1)) << "without a microphone";
    {
        SoundCard card(aCall());
        ASSERT_TRUE(makeVoice(4, 1));
        EXPECT_NEAR(effects::length(home("voiceData4_1.wav")), 1.8f, 0.01f);
    }
    auto recorded = files::read(home("voiceData4_1.wav"));
    SoundCard card(quietRoom);
    EXPECT_FALSE(makeVoice(4, 1));
    EXPECT_EQ(files::read(home("voiceData4_1.wav")), recorded);
}

TEST(Activity, PlaysANarration) {
    auto narration = files::find("sound/main_intro.mp3");
    SoundCard card;
    ASSERT_TRUE(host->playMusic(narration));
    auto seconds = [&] { return std::filesystem::file_size(card.played) / (2 * 44100.0f); };
    EXPECT_TRUE(happens([&] { return seconds() > effects::length(narration) - 0.1f; })) << seconds();
    EXPECT_LT(seconds(), effects::length(narration) + 0.1f);
    EXPECT_NE(files::readText(card.played).find_first_not_of('\0'), std::string::npos);
}

TEST(Activity, SpeaksPausesAndStops) {
    Reply<> stopped, held, hidden;
    host->speakTTS("Hello!", "girl", 1, 0, 200, stopped);
    host->stopMusic();
    host->speakTTS("안녕!", "girl", 1, 1, 200, held);
    host->pauseMusic();
    EXPECT_FALSE(held.comes(1500ms));
    host->resumeMusic();
    EXPECT_FALSE(held.comes(200ms));
    EXPECT_TRUE(held.comes());
    EXPECT_FALSE(stopped.comes(0s));

    java::tell("onPause");
    host->speakTTS("", "", 2, 0, 0, hidden);
    host->resumeMusic();
    EXPECT_FALSE(hidden.comes(200ms));
    java::tell("onResume");
    EXPECT_TRUE(hidden.comes());

    host->pauseMusic();                    // a game is left from its pause
    host->stopMusic();
    Reply<> next;
    host->speakTTS("Hi!", "girl", 1, 0, 200, next);
    EXPECT_TRUE(next.comes());
}

TEST(Activity, OpensPagesAndFilms) {
    auto opens = [](bool isTaken, const std::string& what) {
        EXPECT_TRUE(isTaken) << what;
        EXPECT_TRUE(happens([&] { return files::readText(desk + "opened").ends_with(what + "\n"); })) << what;
    };
    engine().pause(Engine::Page);
    opens(host->showBoard(2), "https://service.example/board/3.html#terms");   // in the device's language
    EXPECT_TRUE(happens([] { return !engine().isPaused(); }));
    Reply<> settled;
    host->showPermission(settled);
    EXPECT_TRUE(settled.comes());
    opens(host->showBoard(2), "https://service.example/board/2.html#help");
    opens(host->moveGoogleStore(), "https://service.example/board/store.html");
    opens(host->goMoreApps("a&b"), "https://service.example/board/store.html?app=a%26b");
    opens(host->sendMail(), "https://service.example/board/contact.html");   // no address is set
    opens(host->showLink("https://friends.example/봄?a=1&b=$x"), "https://friends.example/%EB%B4%84?a=1&b=$x");
    for (auto address : {"file:///etc/passwd", "--help", "", "https://a.example/\"\n"}) EXPECT_FALSE(host->showLink(address)) << address;

    Reply<> shown, missing;
    Util::isBackSound = true;
    files::write(home("movie"), "a film");
    host->makeVideoView(home("movie"), shown);
    host->makeVideoView(home("no-movie"), missing);
    opens(shown.comes() && missing.comes(), home("movie"));
    EXPECT_EQ(files::readText(desk + "opened").find(" -an "), std::string::npos);

    Reply<> silent;
    Util::isBackSound = false;
    host->makeVideoView(home("movie"), silent);
    Util::isBackSound = true;
    opens(silent.comes(), "-an " + home("movie"));
}

TEST(Activity, SavesPicturesBesideThoseThatAreThere) {
    for (auto drawing : {"first", "second"}) {
        files::write(home("photo.jpg"), drawing);
        EXPECT_TRUE(host->savePhotoZoneImage("photo.jpg"));
    }
    EXPECT_EQ(files::readText(desk + "Album/Mirel & Bexa/photo.jpg"), "first");
    EXPECT_EQ(files::readText(desk + "Album/Mirel & Bexa/photo-2.jpg"), "second");
    EXPECT_FALSE(files::exists(home("photo.jpg")));
    EXPECT_FALSE(host->savePhotoZoneImage("missing.jpg"));
    EXPECT_FALSE(host->savePhotoZoneImage("../../../sound-card"));
}

TEST(Bridge, SkipsWhatTheActivityLacksAndSaysSo) {
    for (auto standIn : {"a stranger", "nothing"}) {
        guest::call("replaceActivity", "(Ljava/lang/String;)V", standIn);
        std::string said;
        LogListener listener([&](std::string_view line) { said += line; });
        EXPECT_FALSE(host->isWifiConnected() || host->showBoard(0) || host->playMusic("a.mp3") || makeFace(0, 0));
        EXPECT_EQ(host->getNewDeviceId(), "");
        EXPECT_NE(said.find("showBoardJni is skipped"), said.npos);
        Reply<> settled, spoken;
        host->showPermission(settled);
        host->speakTTS("Hello!", "", 0, 0, 0, spoken);
        EXPECT_TRUE(settled.comes() && spoken.comes());
    }
    guest::call("replaceActivity", "(Ljava/lang/String;)V", "itself");
}

TEST(Bridge, LetsAnswersGoThatNobodyWaitsFor) {
    guest::call("answerUnasked", "()V");
    engine().runPosted();
    files::remove(desk + "photo");
    EXPECT_FALSE(makeFace(5, 0));          // its own answer, not one of those
}

int visit(std::vector<std::string> words) {
    std::vector<char*> arguments;
    for (auto& word : words) arguments.push_back(word.data());
    int count = int(arguments.size());
    arguments.push_back(nullptr);
    testing::InitGoogleTest(&count, arguments.data());
    return RUN_ALL_TESTS();
}
