#include "Folder.h"
#include "device/Store.h"
#include "device/Zip.h"
#include <gtest/gtest.h>
#include <sqlite3.h>
#include <sys/wait.h>
#include <algorithm>

namespace fs = std::filesystem;

TEST(Files, SearchPathsComeBeforeThePackage) {
    Folder folder;
    files::write("package/a.txt", "plain");
    files::write("package/sharp/a.txt", "sharp");
    files::write("update/a.txt", "new");
    files::setPackage(folder / "package");
    EXPECT_EQ(files::readText("a.txt"), "plain");
    files::addSearchPath("sharp");
    EXPECT_EQ(files::readText("a.txt"), "sharp");
    files::addSearchPath(folder / "update");
    EXPECT_EQ(files::readText("a.txt"), "new");
    EXPECT_EQ(files::find("a.txt"), folder / "update/a.txt");
    files::clearSearchPaths();
    EXPECT_EQ(files::readText("a.txt"), "plain");
    EXPECT_FALSE(files::exists("b.txt"));
    EXPECT_FALSE(files::read("b.txt"));
    EXPECT_FALSE(files::read("sharp"));  // a folder
    files::setPackage("");
}

TEST(Files, AWrittenFileIsWholeOrAsBefore) {
    Folder folder;
    auto path = folder / "photos/1.png";
    EXPECT_TRUE(files::write(path, "old"));
    {
        files::Writer half(path);
        half.add("ne", 2);
        EXPECT_EQ(files::readText(path), "old");
        EXPECT_EQ(files::list(folder / "photos"), std::vector<std::string>{"1.png"});
    }
    EXPECT_EQ(files::readText(path), "old");
    EXPECT_EQ(std::distance(fs::directory_iterator(folder / "photos"), {}), 1);  // nothing is left lying about
    EXPECT_FALSE(files::write(path + "/below-a-file", "x"));
    EXPECT_TRUE(files::move(path, folder / "kept/1.png"));
    EXPECT_TRUE(files::copy(folder / "kept/1.png", path));
    EXPECT_EQ(files::readText(path), "old");
    EXPECT_GT(files::changed(path), 0);
    EXPECT_TRUE(files::remove(folder / "photos"));
    EXPECT_FALSE(files::exists(path));
}

TEST(Files, NothingLeavesItsFolderByAnyTrick) {
    Folder folder;
    auto home = folder / "home";
    files::write(home + "/in/a.txt", "");
    files::makeFolder(folder / "home2");
    fs::create_symlink(folder.path, home + "/out");
    fs::create_symlink(folder / "not-there-yet", home + "/later");
    fs::create_symlink("in", home + "/within");
    fs::create_symlink("round", home + "/round");
    struct { const char* path; bool inside; } cases[] = {
        {"/in/a.txt", true}, {"/new/b.txt", true}, {"/in/../c", true}, {"/within/a.txt", true}, {"", true},
        {"/../home2/a", false}, {"2", false}, {"/new/../../x", false}, {"/out/x", false}, {"/out/home/in", true},
        {"/later", false}, {"/later/x", false}, {"/within/../../x", false}, {"/round/x", false}, {"/..", false},
    };
    for (auto& [path, inside] : cases) EXPECT_EQ(files::isInside(home + path, home), inside) << path;
    EXPECT_FALSE(files::isInside("/etc/passwd", home));
}

TEST(Store, ValuesReadBackAsAnyTypeTheyFit) {
    Folder folder;
    store::open(folder / "store.db");
    store::set("stars", 12);
    store::set("volume", 0.1f);
    store::set("sound", false);
    store::set("name", "미렐 'n' \"Bexa\"");
    for (bool reopened : {false, true}) {
        EXPECT_EQ(store::get("stars", 0), 12);
        EXPECT_EQ(store::get("stars", ""), "12");
        EXPECT_EQ(store::get("volume", 1.f), 0.1f);
        EXPECT_EQ(store::get("sound", true), false);
        EXPECT_EQ(store::get("name", ""), "미렐 'n' \"Bexa\"");
        EXPECT_EQ(store::get("name", 7), 7);
        EXPECT_EQ(store::get("none", true), true);
        EXPECT_FALSE(store::has("none"));
        if (!reopened) store::open(folder / "store.db");
    }
    store::remove("stars");
    store::open(folder / "store.db");
    EXPECT_FALSE(store::has("stars"));
    store::open(":memory:");
}

static void killedAfter(auto work) {
    auto child = fork();
    if (child == 0) {
        work();
        kill(getpid(), SIGKILL);
    }
    waitpid(child, nullptr, 0);
}

TEST(Store, WhatIsWrittenSurvivesAKill) {
    Folder folder;
    killedAfter([&] {
        store::open(folder / "store.db");
        for (int i = 1; i <= 100; i++) store::set("game", i);
    });
    store::open(folder / "store.db");
    EXPECT_EQ(store::get("game", 0), 100);
    store::open(":memory:");
}

TEST(Store, WhatWasReplacedIsNowhereOnTheDisk) {
    Folder folder;
    store::open(folder / "store.db");
    for (auto name : {"Juno", ""}) {
        store::set("name", name);
        store::flush();
    }
    for (auto file : {"store.db", "store.db-wal"}) EXPECT_EQ(files::readText(folder / file).find("Juno"), std::string::npos) << file;
    store::open(":memory:");
}

// A store of two pages with a hundred values, and how many of them can still be read.
static std::string storeOfHundred(const std::string& file) {
    store::open(file);
    for (int i = 0; i < 100; i++) store::set(fmt::format("key{}", i), fmt::format("value{}", i));
    store::open(":memory:");
    return files::readText(file);
}
static int kept() {
    int count = 0;
    for (int i = 0; i < 100; i++) count += store::get(fmt::format("key{}", i), "") == fmt::format("value{}", i);
    return count;
}

TEST(Store, ABrokenFileIsPutAsideAndWhatIsLeftOfItKept) {
    Folder folder;
    auto file = folder / "store.db", whole = storeOfHundred(file);
    ASSERT_EQ(whole.size(), 8192u);
    for (auto& broken : {std::string(5000, 'x'), whole.substr(0, 7000), whole.substr(0, 7000) + std::string(1192, '\0')}) {
        files::write(file, broken);
        for (int start : {0, 1}) {
            store::open(file);
            EXPECT_EQ(store::get("start", 0), start);
            store::set("start", start + 1);
            EXPECT_EQ(kept() > 20, broken[0] != 'x');
        }
        store::open(":memory:");
        EXPECT_EQ(files::readText(file + ".broken"), broken);
    }
}

TEST(Store, AWrongByteCostsNoMoreThanItsOwnValue) {
    Folder folder;
    auto file = folder / "store.db", whole = storeOfHundred(file);
    struct { size_t at; char wrong; const char* what; } cases[] = {
        {0, 'x', "no store"}, {18, 3, "only to be read"}, {47, 9, "an unknown format"}, {104, 0, "no table"},
        {4097, 1, "shows when something is written"}, {4207, 0, "a lost row, and others behind it"},
    };
    for (auto& [at, wrong, what] : cases) {
        auto broken = whole;
        broken[at] = wrong;
        files::write(file, broken);
        store::open(file);
        store::set("new", 1);
        store::open(file);
        EXPECT_EQ(store::get("new", 0), 1) << what;
        EXPECT_GE(kept(), 99) << what;
        store::open(":memory:");
    }
}

TEST(Store, OnAFullDiskIsReadAndCatchesUpWhenThereIsRoom) {
    Folder folder;
    auto file = folder / "100 %?/store.db";
    auto play = [&] {
        store::open(file);
        store::set("games", store::get("games", 0) + 1);
    };
    killedAfter(play);
    for (int games : {2, 3}) {           // before the third, the store was closed
        {
            FullDisk disk;
            play();
        }
        store::set("last", games);
        store::open(file);
        EXPECT_EQ(store::get("games", 0), games);
        EXPECT_EQ(store::get("last", 0), games);
        store::open(":memory:");
    }
}

TEST(Store, TakesOverWhatAnotherHasStoredWhoHadItAlone) {
    Folder folder;
    auto file = folder / "store.db";
    store::open(file);
    store::set("games", 1);
    store::open(":memory:");
    sqlite3* other;
    sqlite3_open(file.c_str(), &other);
    ASSERT_EQ(sqlite3_exec(other, "PRAGMA locking_mode = EXCLUSIVE; UPDATE store SET value = 7", nullptr, nullptr, nullptr), SQLITE_OK);
    store::open(file);
    EXPECT_EQ(store::get("games", 0), 1);
    auto begun = std::chrono::steady_clock::now();
    store::set("last", 1);
    EXPECT_LT(std::chrono::steady_clock::now() - begun, std::chrono::seconds(1)) << "only the opening waits for the other";
    sqlite3_close(other);
    store::set("last", 2);
    EXPECT_EQ(store::get("games", 0), 7);
    store::open(":memory:");
}

// A zip whose entries have exactly these names, even unsafe ones.
static void archive(const std::string& path, const std::vector<std::string>& names, const std::string& text = "x") {
    std::string source = path + ".source/";
    for (auto& name : names) files::write(source + name, text);
    ASSERT_TRUE(zip::pack(path, source, names));
    files::remove(source);
}

TEST(Zip, UnpacksWithTheFoldersThatNoEntryNames) {
    Folder folder;
    std::string large(300000, 'a');
    for (size_t i = 0; i < large.size(); i += 7) large[i] = char(rand());
    archive(folder / "pack.zip", {"a/b/c.png", "d.json"}, large);
    std::vector<float> told;
    files::write("to/d.json", "old");
    EXPECT_TRUE(zip::unpack(folder / "pack.zip", folder / "to", [&](float done) { told.push_back(done); }));
    EXPECT_EQ(files::readText(folder / "to/a/b/c.png"), large);
    EXPECT_EQ(files::readText(folder / "to/d.json"), large);
    EXPECT_TRUE(std::ranges::is_sorted(told));
    EXPECT_EQ(told.back(), 1);
}

TEST(Zip, RefusesWhatIsBrokenOrWouldLeaveTheFolder) {
    Folder folder;
    for (std::string name : {"../out.txt", "a/../../out.txt", "link/out.txt"}) {
        files::makeFolder(folder / "to/a");
        files::makeFolder(folder / "to.zip.source/a");
        if (name[0] == 'l') fs::create_directory_symlink(folder.path, folder / "to/link");
        archive(folder / "to.zip", {name});
        files::remove(folder / "out.txt");
        EXPECT_FALSE(zip::unpack(folder / "to.zip", folder / "to")) << name;
        EXPECT_FALSE(files::exists(folder / "out.txt")) << name;
    }
    // An absolute path, and names with a zero byte: the system ends a name there, so what follows mustn't make it look safe.
    using namespace std::string_literals;
    for (auto name : {folder / "out.txt", "../out.txt\0/../to/x"s, "..\0/x"s}) {
        std::string standIn(name.size(), 'n');
        archive(folder / "odd.zip", {standIn});
        auto odd = files::readText(folder / "odd.zip");
        for (size_t at; (at = odd.find(standIn)) != odd.npos;) odd.replace(at, name.size(), name);
        files::write("odd.zip", odd);
        EXPECT_FALSE(zip::unpack(folder / "odd.zip", folder / "to")) << name;
        EXPECT_FALSE(files::exists(folder / "out.txt")) << name;
    }
    std::string noise(1000, 0);              // can't be compressed, so only the checksum shows that a byte has changed
    for (char& byte : noise) byte = char(rand());
    archive(folder / "good.zip", {"a.txt", "b.txt"}, noise);
    auto bytes = files::readText(folder / "good.zip");
    files::write("cut.zip", bytes.substr(0, bytes.size() / 2));
    files::write("none.zip", "this is no archive");
    bytes.at(bytes.find(noise)) ^= 0x55;
    files::write("spoilt.zip", bytes);
    for (auto name : {"cut.zip", "none.zip", "spoilt.zip", "missing.zip"})
        EXPECT_FALSE(zip::unpack(folder / name, folder / "elsewhere")) << name;
    EXPECT_FALSE(files::exists(folder / "elsewhere/a.txt"));
}

TEST(Zip, WritesNothingOfWhatWouldFillTheDisk) {
    Folder folder;
    archive(folder / "zeros.zip", {"a", "b", "c"}, std::string(1000, 0));
    auto bytes = files::readText(folder / "zeros.zip");
    bytes[bytes.rfind("PK\1\2") + 27] = 0x20;   // the last entry claims to have half a gigabyte
    files::write("zeros.zip", bytes);
    zip::unpack(folder / "zeros.zip", folder / "to");
    EXPECT_FALSE(files::exists(folder / "to/a"));
}
