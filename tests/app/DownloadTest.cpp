/*
 * Fetches zip packs from a local server into a home folder that already holds a child's files, and
 * compares the folder before and after. The fixture is the downloader's delegate and gathers its
 * callbacks into one string, which fetch() clears, fills by stepping the app and returns. Further
 * tests cover packs fetched ahead, a second process, a full disk and what an earlier run left
 * behind. Their common rule is that a pack arrives whole or leaves the home as it was.
 */
#include "driver/Driver.h"
#include "driver/Server.h"
#include "device/Files.h"
#include "service/MyDownloader.h"
#include "service/RPC.h"
#include <csignal>
#include <fcntl.h>
#include <filesystem>
#include <gtest/gtest.h>
#include <set>
#include <sys/file.h>
#include <sys/resource.h>
#include <thread>

// Packs from a content host of the test's own, for a home that has a child's files.
struct Packs : testing::Test, MyDownloaderDelegate {
    // The process id keeps test runs at the same time out of each other's packs.
    std::filesystem::path folder = std::filesystem::temp_directory_path() / fmt::format("packs-{}", getpid());
    // Must stay below folder: members are built in the order of their declaration, and the server
    // takes the path.
    Server server{folder};
    Driver app;
    Ref<MyDownloader> downloader;
    std::string heard;                     // "50 100 done", "error 2"

    Packs() {
        moveIn();
        write("face0_0.png", "the child's face");
        write("mirel/en/game0_1/version.dat", "1");
        write("mirel/en/game0_1/old.png", "old");
    }
    ~Packs() override { std::filesystem::remove_all(folder); }

    void onError(MyDownloader::ErrorCode code) override { heard += fmt::format("error {}", int(code)); }
    // Assigns where the other two append, so a full transfer always reads "100 " and then its
    // outcome, however many steps came before.
    void onProgress(int percent) override { if (percent == 100) heard = "100 "; }
    void onSuccess() override { heard += "done"; }

    static void write(const std::string& name, const std::string& text) { files::write(files::writable() + name, text); }
    static std::string read(const std::string& name) { return files::readText(files::writable() + name); }

    // Every file below the home, but the store's
    static std::set<std::string> home() {
        std::set<std::string> all;
        std::filesystem::path root = files::writable();
        // Files whose name begins with "store.db" are left out, which covers companions with a
        // longer name too.
        for (auto& entry : std::filesystem::recursive_directory_iterator(root))
            if (entry.is_regular_file() && entry.path().filename().string().find("store.db") != 0) all.insert(entry.path().lexically_relative(root));
        return all;
    }

    void pack(const std::string& name, const std::vector<std::string>& entries) { makePack(folder / name, entries, "new"); }
    std::string fetch(const std::string& name, const PackPlace& place = ContentPack{Theme::Mirel, "game0_1"}.place()) {
        heard = "";
        // Kept in a member, so a test can still pause the download after fetch() has returned.
        downloader = MyDownloader::download(RPC::contentHost + name, this, place);
        app.step().step();
        return heard;
    }
};

TEST_F(Packs, JoinWhatIsThereAndReplaceTheirOldVersion) {
    pack("game0_1.zip", {"mirel/en/game0_1/version.dat", "mirel/en/game0_1/a/b/new.png", "mirel/kr/game0_1/version.dat"});
    EXPECT_EQ(fetch("game0_1.zip"), "100 done");
    EXPECT_EQ(read("mirel/en/game0_1/a/b/new.png"), "new");
    EXPECT_EQ(read("mirel/en/game0_1/old.png"), "");
    EXPECT_EQ(read("face0_0.png"), "the child's face");

    pack("spring.zip", {"spring.png"});
    // The folder is put before the entry's name: spring.png ends up as scheme/spring.png.
    EXPECT_EQ(fetch("spring.zip", {.owns = {"*.png"}, .folder = "scheme/"}), "100 done");
    EXPECT_EQ(read("scheme/spring.png"), "new");
    EXPECT_EQ(home(), std::set<std::string>({"face0_0.png", "mirel/en/game0_1/a/b/new.png", "mirel/en/game0_1/version.dat", "mirel/kr/game0_1/version.dat",
                                             "mirel/en/game0_1/sizes.txt", "mirel/kr/game0_1/sizes.txt", "scheme/spring.png"}));
}

TEST_F(Packs, ThatAreBrokenLeaveNothingBehind) {
    auto before = home();
    pack("whole.zip", {"face0_0.png", "mirel/en/game0_1/version.dat"});
    pack("leaves.zip", {"face0_0.png", "../escaped.txt"});
    files::write(folder / "text.zip", "This is no zip");
    // A zip is read from the directory at its end, whose last record takes at least 22 bytes, so
    // losing 30 makes the file unreadable.
    std::filesystem::resize_file(folder / "whole.zip", std::filesystem::file_size(folder / "whole.zip") - 30);
    // All three arrive completely, hence the "100", and fail only when unpacked. A single bad
    // entry spoils the whole pack: face0_0.png stays the child's, though it comes first in
    // leaves.zip.
    for (auto name : {"leaves.zip", "text.zip", "whole.zip"}) EXPECT_EQ(fetch(name), "100 error 2") << name;
    EXPECT_EQ(fetch("missing.zip"), "error 1");

    pack("cut.zip", {"face0_0.png"});
    server.trouble(R"({"cut": ["cut.zip"]})");
    EXPECT_EQ(fetch("cut.zip"), "error 1");
    EXPECT_EQ(home(), before);
    EXPECT_EQ(read("face0_0.png"), "the child's face");
}

TEST_F(Packs, WriteOnlyWhereTheyBelong) {
    // game0_10 begins with the pack's own name game0_1, so comparing beginnings without the slash
    // would let it through.
    const std::vector<std::string> others{"face0_0.png", "mirel/name0_0.wav", "mirel/en/theme0/theme_data.json", "mirel/en/game0_10/op.jpg"};
    for (auto& name : others) write(name, "not the pack's");
    auto expected = home();
    auto entries = others;
    entries.insert(entries.end(), {"store.db/x", ".hidden", "packs/whole/9/face0_0.png", "bexa/en/game0_1/op.jpg", "mirel/en/game0_1/old.png"});
    pack("greedy.zip", entries);
    EXPECT_EQ(fetch("greedy.zip"), "100 done");
    // Had packs/whole/9 been written, this call would move its face0_0.png over the child's.
    packs::tidyUp();
    for (auto& name : others) EXPECT_EQ(read(name), "not the pack's") << name;
    expected.insert("mirel/en/game0_1/sizes.txt");
    EXPECT_EQ(home(), expected);
    // home() leaves the store out, so that "store.db/x" did it no harm has to be checked here.
    EXPECT_TRUE(read("store.db").starts_with("SQLite"));
    EXPECT_EQ(read("mirel/en/game0_1/old.png"), "new");
}

TEST_F(Packs, TellWhenTheDiskIsFull) {
    makePack(folder / "large.zip", {"mirel/en/game0_1/version.dat"}, std::string(400'000, 'x'));
    auto before = home();
    rlimit usual;
    getrlimit(RLIMIT_FSIZE, &usual);
    // A write beyond the limit raises this signal, which would end the process; ignored, it lets
    // the write fail with an error instead.
    std::signal(SIGXFSZ, SIG_IGN);
    for (rlim_t room : {100, 100'000}) {     // too little for the zip; enough for it, but not for its content
        // Only the soft limit is lowered. The hard one stays, or the limit could not be raised
        // again without privileges.
        rlimit tight{room, usual.rlim_max};
        setrlimit(RLIMIT_FSIZE, &tight);
        fetch("large.zip");
        setrlimit(RLIMIT_FSIZE, &usual);
        EXPECT_TRUE(heard.ends_with("error 3")) << room << ": " << heard;
        EXPECT_EQ(home(), before);
    }
}

struct NextPack : Packs {
    const ContentPack now{Theme::Mirel, "game0_0", "mirel_game0_0", "game"}, next{Theme::Mirel, "game0_1", "mirel_game0_1", "game"};
    NextPack() {
        pack("mibe/mirel/game/game0_1.zip", {"mirel/en/game0_1/version.dat"});
        next.setState(ContentPack::present);
    }
};

TEST_F(NextPack, CostsNobodyMobileDataAndWaitsUntilItsGameBegins) {
    server.trouble(R"({"outdated": ["game0_1"]})");
    for (bool hasWifi : {false, true}) {
        scriptedHost.hasWifi = hasWifi;
        packs::lookAhead(now, next);
        app.step().step();
        // No request without wifi, and exactly one with it.
        EXPECT_EQ(server.asked(".zip").size(), size_t(hasWifi));
        EXPECT_EQ(read("mirel/en/game0_1/old.png"), "old");
    }
    // Until this call the fetched pack waits beside the old one; now the old version's files go,
    // so old.png reads as empty.
    packs::moveInNext();
    EXPECT_EQ(read("mirel/en/game0_1/version.dat") + read("mirel/en/game0_1/old.png"), "new");
    EXPECT_EQ(files::list(files::writable() + "packs/whole").size(), 0u);
}

TEST_F(NextPack, DoesNotComeBackOnceItIsDeleted) {
    server.trouble(R"({"outdated": ["game0_1"], "slow": {".zip": 300}})");
    // Lets the app step on while the answer is delayed, so the pack can be deleted after the
    // request went out but before it is finished.
    app.waitsForAnswers = false;
    packs::lookAhead(now, next);
    while (server.asked(".zip").empty()) app.step();
    next.remove();
    app.waitsForAnswers = true;
    app.step().step();
    packs::moveInNext();
    EXPECT_EQ(read("mirel/en/game0_1/version.dat"), "");
}

TEST_F(Packs, OfAnotherRunningAppAreLeftAlone) {
    // A second open() has a lock of its own, even in the same process, and so can stand for
    // another app.
    int other = open(files::writable().c_str(), O_RDONLY);
    ASSERT_NE(flock(other, LOCK_EX | LOCK_NB), 0);   // the app holds a lock, which another one would notice
    // Shared locks can be held side by side, so this one is granted while the exclusive one above
    // is not.
    flock(other, LOCK_SH);
    write("packs/half/1/op.jpg", "comes");
    packs::tidyUp();
    EXPECT_EQ(read("packs/half/1/op.jpg"), "comes");
    // Closing gives up the lock, after which the half-finished pack belongs to nobody and is
    // cleared away.
    close(other);
    packs::tidyUp();
    EXPECT_EQ(read("packs/half/1/op.jpg"), "");
}

TEST_F(Packs, ThatDontFitAreNotInTheWayOfOthers) {
    pack("odd.zip", {"mirel/en"});         // a file, where a folder is
    EXPECT_EQ(fetch("odd.zip", {.owns = {"mirel/*"}}), "100 error 3");
    // A pack that can't be moved in is not kept for another try.
    EXPECT_EQ(files::list(files::writable() + "packs/whole").size(), 0u);
    EXPECT_EQ(read("mirel/en/game0_1/old.png"), "old");
}

TEST_F(Packs, CanBeCalledOff) {
    pack("slow.zip", {"slow.png"});
    server.trouble(R"({"slow": {"slow.zip": 300}})");
    app.waitsForAnswers = false;
    EXPECT_EQ(fetch("slow.zip"), "");
    EXPECT_TRUE(downloader->pause());
    app.waitsForAnswers = true;
    app.wait(1);
    EXPECT_EQ(heard, "");
    EXPECT_EQ(read("slow.png"), "");
}

TEST_F(Packs, AreFinishedOrForgottenAtTheNextStart) {
    write("packs/whole/1/mirel/en/game0_1/version.dat", "2");
    write("packs/whole/1/sample0.png", "whole");
    // Holds a waiting pack within a waiting pack: moving in the outer one puts next-7 into
    // packs/whole, and the same tidyUp() has to move that in as well.
    write("packs/whole/3/packs/whole/next-7/mirel/en/game0_2/version.dat", "2");
    write("packs/half/2/face0_0.png", "half");
    pack("slow.zip", {"slow.png"});
    server.trouble(R"({"slow": {"slow.zip": 2000}})");
    app.waitsForAnswers = false;
    auto before = home();
    fetch("slow.zip");
    // The download goes on by itself while this thread sleeps, so the loop looks again each
    // millisecond until a new file appears, up to 2000 times.
    for (int ms = 0; ms < 2000 && home() == before; ms++) std::this_thread::sleep_for(std::chrono::milliseconds(1));
    ASSERT_NE(home(), before);             // the download has begun, and the app ends
    packs::tidyUp();
    // Whole packs have moved in and old.png went with the version they replaced; nothing of the
    // half pack or the running download is left.
    EXPECT_EQ(home(), std::set<std::string>({"face0_0.png", "mirel/en/game0_1/version.dat", "mirel/en/game0_2/version.dat", "sample0.png"}));
    EXPECT_EQ(read("mirel/en/game0_1/version.dat"), "2");
    EXPECT_EQ(read("face0_0.png"), "the child's face");
}
