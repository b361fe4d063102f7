#include "Faces.h"
#include "GameButtons.h"
#include "Util.h"
#include "device/Files.h"
#include "device/Store.h"
#include "driver/Driver.h"
#include "driver/Server.h"
#include "hub/ThemeScene.h"
#include "service/RPC.h"
#include <atomic>
#include <csignal>
#include <cstring>
#include <fcntl.h>
#include <filesystem>
#include <future>
#include <gtest/gtest.h>
#include <spawn.h>
#include <sys/wait.h>
#include <thread>

// The app, in a process of its own, or the service is killed while packs come. After the next start, the home must be
// as if nothing had happened. KILL_MOMENTS tells how many moments are tried; 12 by default.
namespace fs = std::filesystem;

namespace {
std::atomic<int> renames, fatalRename;

int setting(const char* name, int otherwise) { return std::getenv(name) ? std::atoi(std::getenv(name)) : otherwise; }

Driver startIn(const std::string& home) {
    moveIn();
    files::setWritable(home);
    store::open(files::writable() + "store.db");
    for (auto consent : {"check_privacy", "isPolicy"}) store::set(consent, true);
    store::set("current_theme_key", int(Theme::Mirel));
    store::set("langSw", int(Language::English));
    return launch();
}

// Starts the app, waits for the hub, and fetches a game in the menu.
void fetchAllInto(const std::string& home) {
    constexpr GameId game{Theme::Mirel, 1, 1};
    auto app = startIn(home);
    app.until([&] { return app.first<ThemeScene>(); });
    Util::isTutorial = false;
    Util::reopenList = Util::GameList;
    Util::listCategory = game.category;
    play(ThemeScene::createScene()).wait(1);
    if (!isPackPresent(game)) app.tap(buttonOf(game)).until([&] { return isPackPresent(game); });
}

// Two blue faces, and a key that says so
void saveFacesIn(const std::string& home) {
    startIn(home);
    faces::Saving saving;
    for (int face : {0, 1}) saving.add(Util::facePath(0, face), faces::originPath(0, face), {faces::Blue});
    saving.set("isBlue", 1);
    saving.finish();
}

// This program, started again to be killed, runs no tests.
struct Victim : testing::Environment {
    void SetUp() override {
        auto home = std::getenv("VICTIM_HOME");
        if (!home) return;
        RPC::service = RPC::contentHost = std::getenv("VICTIM_SERVICE");
        fatalRename = setting("VICTIM_RENAME", 0);
        std::getenv("VICTIM_SAVES_FACES") ? saveFacesIn(home) : fetchAllInto(home);
        _exit(0);
    }
};
[[maybe_unused]] auto victim = testing::AddGlobalTestEnvironment(new Victim);

struct Killing : testing::Test {
    std::string folder = fs::temp_directory_path() / fmt::format("killing-{}/", getpid()), home = folder + "home/";
    std::optional<Server> server{std::in_place};
    int moments = setting("KILL_MOMENTS", 12), allRenames = 0;
    std::set<std::string> undisturbed;

    Killing() {
        renames = 0;
        fetchAllInto(home);
        allRenames = renames;
        undisturbed = moveOut();
    }
    ~Killing() override { fs::remove_all(folder); }

    // Empties the home, and returns what was in it: its files and characters.
    std::set<std::string> moveOut() {
        std::set<std::string> all;
        for (auto& entry : fs::recursive_directory_iterator(home))
            if (auto name = entry.path().filename().string(); entry.is_regular_file() && name[0] != '.' && !name.starts_with("store.db"))
                all.insert(fmt::format("{} {:x}", entry.path().string(), std::hash<std::string>()(files::readText(entry.path()))));
        for (auto& child : Util::faceDataList) all.insert(fmt::format("{} {} {} {}", child.name, child.body, child.grade, child.visible));
        moveIn();
        fs::remove_all(home);
        return all;
    }

    void expectAllWellAfterAStart() {
        fetchAllInto(home);
        std::vector<std::string> differences;
        std::ranges::set_symmetric_difference(moveOut(), undisturbed, std::back_inserter(differences));
        EXPECT_EQ(differences, std::vector<std::string>());
    }

    pid_t startVictim(int rename = 0) {
        std::vector<std::string> words{"env", "TMPDIR=" + folder, "VICTIM_HOME=" + home, "VICTIM_SERVICE=" + RPC::service,
                                       fmt::format("VICTIM_RENAME={}", rename), fs::read_symlink("/proc/self/exe"), "--gtest_brief=1"};
        std::vector<char*> command;
        for (auto& word : words) command.push_back(word.data());
        command.push_back(nullptr);
        pid_t process = 0;
        if (posix_spawnp(&process, "env", nullptr, nullptr, command.data(), environ)) throw std::runtime_error("no victim");
        return process;
    }

    static bool wasKilled(pid_t process) {
        int status = 0;
        return waitpid(process, &status, 0) == process && WIFSIGNALED(status) && WTERMSIG(status) == SIGKILL;
    }

    void waitForBytesOf(const std::string& zip) {
        for (int ms = 0; ms < 30'000; ms++, std::this_thread::sleep_for(std::chrono::milliseconds(1))) {
            std::error_code gone;
            for (auto& entry : fs::directory_iterator(home + "packs/half", gone))
                if (entry.path().string().find(zip) != std::string::npos && entry.file_size(gone) > 0 && !gone) return;
        }
        throw std::runtime_error(zip + " doesn't come");
    }
};
}

// Replaces the C library's rename(), which puts every file and folder in place, to kill the app at a chosen call. OpenGL's cache uses it, too.
extern "C" int rename(const char* from, const char* to) noexcept {
    bool isOurs = std::strstr(to, "killing-");
    if (isOurs && ++renames == fatalRename) kill(getpid(), SIGKILL);
    return renameat(AT_FDCWD, from, AT_FDCWD, to);
}

TEST_F(Killing, TheAppWhileItUnpacksLosesNothing) {
    ASSERT_GT(allRenames, 100);
    for (int rename = allRenames; rename > 0; rename -= std::max(1, allRenames / moments)) {
        SCOPED_TRACE(rename);
        ASSERT_TRUE(wasKilled(startVictim(rename)));
        expectAllWellAfterAStart();
    }
}

TEST_F(Killing, TheAppWhileItDownloadsLosesNothing) {
    for (auto zip : {"default_resource_v2.zip", "game1_1.zip"}) {
        server->trouble(fmt::format(R"({{"slow": {{"{}": 5000}}}})", zip));
        auto process = startVictim();
        waitForBytesOf(zip);
        kill(process, SIGKILL);
        ASSERT_TRUE(wasKilled(process));
        server->calm();
        expectAllWellAfterAStart();
    }
}

TEST_F(Killing, TheAppWhileItSavesFacesLeavesTheOldOrTheNew) {
    fetchAllInto(home);
    setenv("VICTIM_SAVES_FACES", "1", 1);
    std::set<int> outcomes;
    for (int rename = 1;; rename++) {
        startIn(home);
        store::set("isBlue", 0);
        for (int face : {0, 1}) files::copy(faces::originPath(0, face), Util::facePath(0, face));
        moveIn();
        if (!wasKilled(startVictim(rename))) break;
        startIn(home);
        outcomes.insert(store::get("isBlue", 0));
        for (int face : {0, 1})
            EXPECT_EQ(files::read(Util::facePath(0, face)) != files::read(faces::originPath(0, face)), store::get("isBlue", 0)) << rename;
    }
    unsetenv("VICTIM_SAVES_FACES");
    EXPECT_EQ(outcomes, (std::set{0, 1}));
}

TEST_F(Killing, TheServiceWhileItSendsLosesNothing) {
    server->trouble(R"({"slow": {"default_resource": 5000}})");
    auto app = startIn(home);
    auto killer = std::async(std::launch::async, [&] {
        waitForBytesOf("default_resource");
        server.reset();
    });
    app.untilShown("There is no connection.", 1);
    killer.get();
    startIn(home).untilShown("There is no connection.", 1);   // it is still down
    server.emplace();
    expectAllWellAfterAStart();
}
