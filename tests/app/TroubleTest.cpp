#include "Missing.h"
#include "Util.h"
#include "device/Files.h"
#include "device/Store.h"
#include "driver/Driver.h"
#include "driver/Server.h"
#include "engine/Folder.h"
#include "hub/LayerGame.h"
#include "hub/Playground.h"
#include "hub/ThemeScene.h"
#include "service/RPC.h"
#include <clocale>
#include <filesystem>
#include <gtest/gtest.h>

// Every kind of trouble at every step of the road to the hub. (For the game menu, see MenuTest.)
namespace {
enum Outcome { Hub, NoNet, Damaged, NoRoom, Update, Pause };
const char* boxes[] = {"", "There is no connection.", "is damaged", "could not be saved", "Please update", "tidying up"};

std::string answer(const std::string& quoted) { return R"({"answer": {"@": ")" + quoted + R"("}})"; }
std::string envelope(const std::string& status, const std::string& result = "0") {
    return answer(R"({\"common\": {\"status_info\": {)" + status + R"(}}, \"result\": )" + result + "}");
}

// "@" stands for the step's address.
const std::string troubles[] = {
    R"({"slow": {"@": 100}})",
    R"({"cut": ["@"]})",
    R"({"closed": ["@"]})",
    R"({"fail": ["@"]})",
    answer("<html>Welcome to our hotel</html>"),
    envelope(R"(\"active\": 1)", R"([{\"mode\": \"3\"}, null])"),
    envelope(R"(\"active\": 2, \"update_msg_eng\": \"Please update\")"),
    envelope(R"(\"active\": 3, \"pause_msg_eng\": \"We are tidying up\")"),
};

struct Step {
    const char* address;
    Outcome outcomes[std::size(troubles)];
    const char* brings = nullptr;          // a file in the home, which isn't fetched again
};
const Step road[] = {
    //                    slow cut    down   error  garbage  shape    update   pause
    {"ssl_version",      {Hub, NoNet, NoNet, NoNet, Hub,     Hub,     Hub,     Hub}},
    {"ssl.zip",          {Hub, NoNet, NoNet, NoNet, Damaged, Damaged, Damaged, Damaged}},
    {"login_member",     {Hub, NoNet, NoNet, NoNet, NoNet,   NoNet,   Update,  Pause}},
    {"video.png",        {Hub, Hub,   Hub,   Hub,   Hub,     Hub,     Hub,     Hub},     "video.png"},
    {"default_resource", {Hub, NoNet, NoNet, NoNet, Damaged, Damaged, Damaged, Damaged}, "mirel/en/theme0/theme_data.json"},
    {"story_version",    {Hub, NoNet, NoNet, NoNet, Hub,     NoNet,   Update,  Pause}},
    {"story_thumb",      {Hub, NoNet, NoNet, NoNet, Damaged, Damaged, Damaged, Damaged}, "mirel/en/story_thumb/story0_0.png"},
    {"spring.zip",       {Hub, NoNet, NoNet, NoNet, Damaged, Damaged, Damaged, Damaged}, "scheme/spring.png"},
    {"set_push",         {Hub, NoNet, NoNet, NoNet, Hub,     Hub,     Hub,     Hub}},
};

// A service that has something for each step, and a home with a character that mustn't get lost.
struct Road : testing::Test {
    std::string folder = std::filesystem::temp_directory_path() / fmt::format("trouble-{}/", getpid());
    std::string resources = "mibe/mirel/default_resource_v2.zip";
    std::optional<Server> server;
    Driver app;

    void open(std::vector<std::string> options = {}) {
        publishResources();
        makePack(folder + "ssl.zip", {"ssl/version.dat"}, "2");
        makePack(folder + "mibe/story_thumb210914.zip", {"mirel/en/story_thumb/story0_0.png"}, "a story");
        makePack(folder + "scheme/spring.zip", {"spring.png"}, "spring");
        files::write(folder + "video.png", "a video");
        files::write(folder + "news.json", R"({"new_game": {}, "new_story": {}, "games": [], "stories": {"mirel": []}, "notices": [],
                                               "video": {"picture": "video.png"}, "promotion": {"picture": "spring"}})");
        options.insert(options.end(), {"--news", folder + "news.json"});
        server.emplace(folder, options);
    }
    void publishResources() { files::copy(std::filesystem::absolute("build/content/host/" + resources), folder + resources); }
    ~Road() override {
        std::setlocale(LC_ALL, "C");
        files::remove(folder);
    }

    static std::string inHome(const std::string& name) { return files::readText(files::writable() + name); }

    Outcome firstStart() {
        allowMissing("face0_");            // Juno's face is no picture, and she has only one
        moveIn();
        for (auto key : {"langSw", "langReal"}) store::set(key, int(Language::English));
        store::set("check_privacy", true);
        store::set("current_theme_key", int(Theme::Mirel));
        store::set("name_0", "Juno");
        store::set("grade_0", 6);
        files::write(Util::facePath(0, 0), "Juno's face");
        launch().wait(0.5f).press("I agree").unlock();
        return outcome();
    }

    Outcome outcome() {
        app.until([&] { return Util::toastBox || app.first<ThemeScene>(); });
        for (auto box : {NoNet, Damaged, NoRoom, Update, Pause})
            if (app.shows(boxes[box])) return box;
        EXPECT_TRUE(app.first<ThemeScene>());
        return Hub;
    }

    // What is there isn't fetched again, and the rest is fetched now.
    void expectTheNextStartToGoOn() {
        std::vector<const char*> there;
        for (auto& step : road)
            if (step.brings && !inHome(step.brings).empty()) there.push_back(step.address);
        server->calm();
        launch();
        EXPECT_EQ(outcome(), Hub);
        for (auto address : there) EXPECT_EQ(server->asked(address).size(), 0u) << address;
        for (auto& step : road) EXPECT_TRUE(!step.brings || !inHome(step.brings).empty()) << step.address;
        EXPECT_EQ(inHome("face0_0.png"), "Juno's face");
        EXPECT_EQ(Util::faceDataList.at(0).name, "Juno");
    }
};

struct TroubleOnTheRoad : Road, testing::WithParamInterface<int> {};
}

TEST_P(TroubleOnTheRoad, IsToldAndTheNextStartGoesOn) {
    open();
    auto& step = road[GetParam()];
    for (size_t i = 0; i < std::size(troubles); i++) {
        auto trouble = troubles[i];
        SCOPED_TRACE(trouble.replace(trouble.find('@'), 1, step.address));
        server->trouble(trouble);
        auto found = firstStart();
        EXPECT_EQ(found, step.outcomes[i]);
        if (found != Hub) {
            app.wait(6);                   // the box stays, and nothing is asked again
            EXPECT_FALSE(engine().hasQuit());
            app.press(found < Update ? "OK" : "Confirm");
            if (found == Update) app.unlock();
            app.step();
            EXPECT_TRUE(engine().hasQuit());
            engine().quit(false);
        }
        expectTheNextStartToGoOn();
    }
}

INSTANTIATE_TEST_SUITE_P(, TroubleOnTheRoad, testing::Range(0, int(std::size(road))), [](auto& info) {
    std::string name = road[info.param].address;
    std::ranges::replace(name, '.', '_');
    return name;
});

TEST_F(Road, TakesNoResourcesThatAreSpoiltHostileOrOthers) {
    open();
    server->trouble(R"({"garbled": ["default_resource"]})");
    EXPECT_EQ(firstStart(), Damaged);
    expectTheNextStartToGoOn();

    const std::vector<std::string> packs[] = {{"mirel/en/theme0/theme_data.json", "../out.txt"}, {"bexa/en/theme0/theme_data.json"}, {}};
    for (auto& entries : packs) {
        makePack(folder + resources, entries, "{}");
        EXPECT_EQ(firstStart(), Damaged);
        publishResources();
        expectTheNextStartToGoOn();
    }
}

TEST_F(Road, TakesNothingWithoutBounds) {
    open();
    auto zeros = [](const std::string& path, uintmax_t megabytes) {
        files::write(path, "");
        std::filesystem::resize_file(path, megabytes << 20);
    };
    zeros(folder + resources, 300);        // a download that doesn't end
    EXPECT_EQ(firstStart(), NoNet);

    files::remove(folder + resources);     // a small zip that would fill the disk
    zeros(folder + "mirel/en/theme0/theme_data.json", 600);
    ASSERT_EQ(std::system(fmt::format("cd '{}' && zip -q1 {} mirel/en/theme0/theme_data.json", folder, resources).c_str()), 0);
    EXPECT_EQ(firstStart(), Damaged);

    publishResources();
    zeros(folder + "video.png", 40);       // a reply that doesn't end
    EXPECT_EQ(firstStart(), Hub);
    EXPECT_EQ(inHome("video.png").size(), 0u);
    files::write(folder + "video.png", "a video");
    expectTheNextStartToGoOn();
}

TEST_F(Road, FetchesAgainWhatIsNoLongerWhole) {
    open();
    ASSERT_EQ(firstStart(), Hub);
    const struct { const char *path, *pack; bool isHalved; } cases[] = {
        {"mirel/en/theme0/theme_data.json", "default_resource", true}, {"mirel/en/theme0", "default_resource"},
        {"body/a_0.png", "default_resource"}, {"sample3.png", "default_resource", true},
        {"mirel/en/story_thumb/story0_0.png", "story_thumb", true},
    };
    for (auto [path, pack, isHalved] : cases) {
        SCOPED_TRACE(path);
        auto whole = inHome(path);
        if (isHalved) files::write(path, whole.substr(0, whole.size() / 2));
        else files::remove(path);
        server->calm();
        launch();
        EXPECT_EQ(outcome(), Hub);
        EXPECT_EQ(server->asked(".zip").size(), 1u);
        EXPECT_EQ(server->asked(pack).size(), 1u);
        EXPECT_TRUE(files::exists(files::writable() + path) && inHome(path) == whole);
    }
    expectTheNextStartToGoOn();
}

TEST_F(Road, BringsANewPlaygroundToThoseWhoLiveThere) {
    const std::string pack = "mibe/mirel/playground/theme0.zip", version = "mirel/en/theme0/version.dat", residents = "mirel/en/theme0/chardata.dat";
    files::copy(std::filesystem::absolute("build/content/host/" + pack), folder + pack);
    open();
    ASSERT_EQ(firstStart(), Hub);
    auto current = inHome(version), old = std::string(current.size(), '1');
    files::write(files::writable() + version, old);
    files::write(files::writable() + residents, "all but Mirel");
    const struct { const char* trouble; std::string version; size_t downloads; } starts[] = {
        {R"({"closed": ["consume"]})", old, 0}, {R"({"slow": {"consume": 600000}})", old, 0}, {R"({"fail": ["theme0"]})", old, 1},
        {"{}", current, 1}, {"{}", current, 0}};
    for (auto& [trouble, expected, downloads] : starts) {
        server->calm();
        server->trouble(trouble);
        auto begun = std::chrono::steady_clock::now();
        launch();
        EXPECT_EQ(outcome(), Hub);
        EXPECT_LT(std::chrono::steady_clock::now() - begun, std::chrono::seconds(20)) << trouble;
        EXPECT_EQ(inHome(version), expected) << trouble;
        EXPECT_EQ(server->asked(".zip").size(), downloads) << trouble;
    }
    EXPECT_EQ(inHome(residents), "all but Mirel");

    makePack(folder + "mibe/mirel/shop/en/theme/theme3.zip", {"mirel/en/theme3/version.dat"}, "2");
    allowMissing("theme3");
    store::set("theme", "theme3");         // chosen at Bexa's
    launch();
    EXPECT_EQ(outcome(), Hub);
    EXPECT_FALSE(files::exists(files::writable() + "mirel/en/theme3"));
}

// The app was killed while characters left or were named, while one was photographed, and while faces came.
TEST_F(Road, FinishesWhatWasBegunWithACharacter) {
    static struct : ScriptedHost {
        std::vector<std::string> asked;
        bool removeFaceData(int slot, bool) override {
            for (int face : {0, 1}) files::remove(Util::facePath(slot, face));
            asked.push_back(fmt::format("remove {}", slot));
            return true;
        }
        void makeNameSound(const std::string& name, bool, int slot, Answer<int, int> lengths) override {
            asked.push_back(fmt::format("say {} {}", name, slot));
            answer(lengths, 500, 600);
        }
    } studio;
    open();
    allowMissing("face3_0");
    ASSERT_EQ(firstStart(), Hub);
    host = &studio;
    store::set("slotCount", 4);
    for (auto [slot, grade] : {std::pair{1, -1}, {2, -1}, {3, 4}}) {
        store::set(fmt::format("grade_{}", slot), grade);
        store::set(fmt::format("name_{}", slot), "Bo");
        files::write(Util::facePath(slot, 1), "a face");
    }
    files::write(Util::facePath(2, 0), "a face");
    files::write(Util::facePath(3, 0), "Bo's face");
    store::set("leavingSlot", 1);
    store::set("namedSlot", 3);
    auto begin = [&] {
        launch();
        EXPECT_EQ(outcome(), Hub);
        return std::exchange(studio.asked, {});
    };
    EXPECT_EQ(begin(), (std::vector<std::string>{"remove 1", "remove 2", "say Bo 3"}));
    EXPECT_EQ(Util::faceDataList.size(), 2u);
    EXPECT_EQ(inHome("face3_1.png") + inHome("face3_2.png"), "a faceBo's face");
    EXPECT_EQ(store::get("dur0_3", 0), 500);

    store::set("resetSlot", 3);
    EXPECT_EQ(begin(), std::vector<std::string>{"remove 3"});
    EXPECT_EQ(inHome("face3_0.png"), inHome("sample0.png"));
    EXPECT_EQ(begin(), std::vector<std::string>());
}

// Java sets the process's locale to the desktop's. Turkish has a decimal comma, and another capital of i.
TEST_F(Road, LeadsToTheSamePlaygroundInTurkish) {
    files::makeFolder(folder);
    ASSERT_EQ(std::system(fmt::format("localedef -i tr_TR -f UTF-8 '{}tr_TR.UTF-8'", folder).c_str()), 0);
    setenv("LOCPATH", folder.c_str(), 1);
    ASSERT_TRUE(std::setlocale(LC_ALL, "tr_TR.UTF-8"));
    open();
    EXPECT_EQ(firstStart(), Hub);
    auto hub = app.wait(2).first<ThemeScene>();
    EXPECT_GT(hub->playground->walkers.size(), 1u);
    app.tap("header_menu_mi.png").wait(0.5f).tap("header_game.png").wait(0.4f);
    EXPECT_TRUE(hub->gameList);
}

TEST_F(Road, TellsOfADiskThatTakesNothing) {
    open();
    ASSERT_EQ(firstStart(), Hub);
    for (auto folder : {"mirel/en/theme0", "packs"}) files::remove(folder);
    files::write("packs", "no folder can be made here");
    launch();
    EXPECT_EQ(outcome(), NoRoom);
    files::remove("packs");
    expectTheNextStartToGoOn();
}

TEST_F(Road, LeadsToTheHubOnAFullDisk) {
    open();
    ASSERT_EQ(firstStart(), Hub);
    store::open(":memory:");               // closes the store, as when the app ends
    FullDisk disk;
    store::open(files::writable() + "store.db");
    launch();
    EXPECT_EQ(outcome(), Hub);
}

TEST_F(Road, LeadsOverTlsOnlyToWhomItTrusts) {
    auto certify = [&](const std::string& name, const char* address) {
        auto command = fmt::format("openssl req -x509 -newkey ec -pkeyopt ec_paramgen_curve:P-256 -nodes -subj /CN={} "
                                   "-addext subjectAltName={} -keyout - -out - >'{}' 2>/dev/null", name, address, folder + name);
        ASSERT_TRUE(files::makeFolder(folder) && std::system(command.c_str()) == 0);
    };
    certify("ours", "IP:127.0.0.1");
    certify("strangers", "IP:127.0.0.1");
    certify("elsewhere", "DNS:elsewhere.test");
    files::write(folder + "certificates.pem", files::readText(folder + "ours") + files::readText(folder + "elsewhere"));

    const struct { const char* certificate; bool hasOwnList; Outcome outcome; } cases[] = {
        {"ours", false, NoNet},            // the system doesn't know it
        {"ours", true, Hub},
        {"strangers", true, NoNet},
        {"elsewhere", true, NoNet},        // trusted, but for another name
    };
    for (auto [certificate, hasOwnList, outcome] : cases) {
        open({"--certificate", folder + certificate});
        ASSERT_TRUE(RPC::service.starts_with("https://"));
        if (hasOwnList) files::addSearchPath(folder);
        EXPECT_EQ(firstStart(), outcome) << certificate;
        EXPECT_EQ(inHome("video.png").empty(), outcome != Hub);
        files::clearSearchPaths();
    }
}
