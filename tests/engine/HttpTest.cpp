#include "Folder.h"
#include "TinyServer.h"
#include "device/Http.h"
#include "scene/Engine.h"
#include <gtest/gtest.h>

namespace {
// Steps until only so many requests are left.
void await(int left = 0) {
    for (int i = 0; i < 2000 && http::waiting() > left; i++) {
        engine().step();
        std::this_thread::sleep_for(std::chrono::milliseconds(5));
    }
    EXPECT_EQ(http::waiting(), left);
}

void pass(int milliseconds) {
    for (int i = 0; i < milliseconds / 10; i++) {
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
        engine().step();
    }
}
}

TEST(Http, AsksAndIsAnsweredOnTheEnginesThread) {
    std::string heard;
    TinyServer server([&](const std::string& question) {
        heard = question;
        return TinyServer::reply("네", question.starts_with("GET /gone") ? "404 Not Found" : "200 OK");
    });
    struct { http::Request request; std::string line, end; int status; } cases[] = {
        {{.url = server / "a?b=1"}, "GET /a?b=1 HTTP", "\r\n\r\n", 200},
        {{.url = server / "a", .body = "id=1&ver=2"}, "POST /a HTTP", "\r\n\r\nid=1&ver=2", 200},
        {{.url = server / "a", .post = true}, "POST /a HTTP", "\r\n\r\n", 200},
        {{.url = server / "gone"}, "GET /gone HTTP", "\r\n\r\n", 404},
    };
    for (auto& [request, line, end, status] : cases) {
        HttpReply reply;
        std::thread::id thread;
        http::send(request, nullptr, [&](auto& r) { reply = r; thread = std::this_thread::get_id(); });
        EXPECT_EQ(http::waiting(), 1);
        await();
        EXPECT_EQ(thread, std::this_thread::get_id());
        EXPECT_EQ(reply.status, status);
        EXPECT_EQ(reply.body, "네");
        EXPECT_TRUE(heard.starts_with(line)) << heard;
        EXPECT_TRUE(heard.ends_with(end)) << heard;
    }
}

TEST(Http, FailuresAreAnswersToo) {
    TinyServer slow([](auto&) {
        std::this_thread::sleep_for(std::chrono::milliseconds(500));
        return TinyServer::reply("late");
    });
    TinyServer halved([](auto&) { return TinyServer::reply("whole").erase(60); });
    for (auto& request : std::vector<http::Request>{
             {.url = slow / "", .seconds = 0.1f}, {.url = halved / ""}, {.url = "http://127.0.0.1:1/"},
             {.url = "file:///etc/passwd"}, {.url = "no address"}, {.url = ""}}) {
        HttpReply reply{200, "", ""};
        http::send(request, nullptr, [&](auto& r) { reply = r; });
        await();
        EXPECT_EQ(reply.status, 0) << request.url;
        EXPECT_NE(reply.error, "") << request.url;
    }
}

TEST(Http, OnlyThisMachineIsAskedInTheOpenAndWithoutAProxy) {
    TinyServer server([](auto&) { return TinyServer::reply("here"); }), proxy([](auto&) { return TinyServer::reply("overheard"); });
    TinyServer guide([&](auto&) { return TinyServer::reply("", "302 Found\r\nLocation: " + server / ""); });
    auto port = server / "";
    port = port.substr(port.rfind(':'));
    setenv("ALL_PROXY", (proxy / "").c_str(), 1);
    for (std::string host : {"127.0.0.1", "localhost", "127.0.0.1.example"}) {
        HttpReply reply;
        http::send({.url = "http://" + host + port}, nullptr, [&](auto& r) { reply = r; });
        await();
        EXPECT_EQ(reply.body, host.ends_with("example") ? "" : "here") << host << reply.error;
    }
    HttpReply led{.body = "?"};
    http::send({.url = guide / ""}, nullptr, [&](auto& r) { led = r; });
    await();
    EXPECT_EQ(led.body, "") << "nobody is led elsewhere in the open";
    unsetenv("ALL_PROXY");
}

TEST(Http, NobodyIsAnsweredWhoIsGone) {
    TinyServer server([](auto&) { return TinyServer::reply("x"); });
    int answers = 0;
    auto owner = Node::create(), other = Node::create();
    http::send({.url = server / ""}, owner, [&](auto&) { answers += 100; });
    http::send({.url = server / ""}, other, [&](auto&) { answers++; });
    EXPECT_EQ(http::waiting(), 2);
    owner = nullptr;
    EXPECT_EQ(http::waiting(), 1);
    await();
    pass(50);
    EXPECT_EQ(answers, 1);
    http::send({.url = server / ""}, other, [&](auto&) { answers++; });
    http::dropAll();
    EXPECT_EQ(http::waiting(), 0);
    pass(100);
    EXPECT_EQ(answers, 1);
}

TEST(Download, StandsThereOnlyWhenWhole) {
    Folder folder;
    std::string pack(3'000'000, 'p');
    TinyServer server([&](const std::string& question) {
        if (question.find("GET /gone") == 0) return TinyServer::reply("no such pack", "404 Not Found");
        auto reply = TinyServer::reply(pack);
        return question.find("GET /half") == 0 ? reply.substr(0, 1'000'000) : reply;
    });
    auto path = folder / "packs/game.zip";
    int64_t have = 0, all = 0;
    std::string outcome;
    auto fetch = [&](const std::string& name) {
        outcome.clear();
        auto download = Download::start(server / name, path, nullptr);
        download->onProgress = [&](int64_t h, int64_t a) {
            EXPECT_TRUE(!files::exists(path) || files::readText(path) == pack);  // the file may be there before the last report
            EXPECT_GE(h, have);
            have = h, all = a;
        };
        download->onDone = [&] { outcome = "done"; };
        download->onFail = [&](auto& error) { outcome = "failed: " + error; };
    };
    for (auto name : {"gone", "half"}) {
        fetch(name);
        await();
        EXPECT_TRUE(outcome.starts_with("failed: ")) << name;
        EXPECT_TRUE(std::filesystem::is_empty(folder / "packs")) << name;
        have = 0;
    }
    fetch("game.zip");
    await();
    EXPECT_EQ(outcome, "done");
    EXPECT_EQ(have, 3'000'000);
    EXPECT_EQ(all, 3'000'000);
    EXPECT_EQ(files::readText(path), pack);
}

TEST(Http, WaitsForAServerAtWorkButNotForASilentOne) {
    Folder folder;
    for (std::string sign : {"HTTP/1.1 102 Processing\r\n\r\n", ""}) {
        TinyServer server([&](auto&) {
            for (int i = 0; i < 20; i++) {
                server.say(sign);
                std::this_thread::sleep_for(std::chrono::milliseconds(50));
            }
            return TinyServer::reply("at last");
        });
        auto path = folder / std::to_string(sign.size());
        Download::start(server / "", path, nullptr, 0.5f);
        await();
        std::string body;
        http::send({.url = server / "", .seconds = 0.5f}, nullptr, [&](auto& reply) { body = reply.body; });
        await();
        for (auto& came : {files::readText(path), body}) EXPECT_EQ(came, sign.empty() ? "" : "at last");
    }
}

TEST(Http, WhatHasNoEndFails) {
    Folder folder;
    const std::string head = "HTTP/1.1 200 OK\r\n\r\n", megabyte(1 << 20, '0');
    struct { bool isDownload; std::string head, again; int times, pause; float patience; } cases[] = {
        {false, head, megabyte, 40, 0, 30},
        {true, head, megabyte, 270, 0, 30},
        {true, head, "0", 40, 25, 0.3f},
        {true, "", "HTTP/1.1 102 Processing\r\n\r\n", 80, 25, 0.1f},
    };
    for (auto& one : cases) {
        TinyServer server([&](auto&) {
            server.say(one.head);
            for (int i = 0; i < one.times; i++) {
                server.say(one.again);
                std::this_thread::sleep_for(std::chrono::milliseconds(one.pause));
            }
            return TinyServer::reply("at last");
        });
        bool failed = false;
        if (one.isDownload) Download::start(server / "", folder / "in/a", nullptr, one.patience)->onFail = [&](auto&&...) { failed = true; };
        else http::send({.url = server / ""}, nullptr, [&](auto& reply) { failed = !reply.ok(); });
        await();
        EXPECT_TRUE(failed) << &one - cases;
        EXPECT_FALSE(files::exists(folder / "in/a"));
    }
}

TEST(Download, ACancelledOneLeavesNothingAndIsSilent) {
    Folder folder;
    std::atomic<bool> asked = false;
    TinyServer server([&](auto&) {
        asked = true;
        std::this_thread::sleep_for(std::chrono::milliseconds(200));
        return TinyServer::reply("x");
    });
    bool told = false;
    auto owner = Node::create();
    auto download = Download::start(server / "", folder / "in/a", owner);
    download->onDone = [&] { told = true; };
    download->onFail = [&](auto&) { told = true; };
    while (!asked) std::this_thread::yield();
    download->cancel();
    download->cancel();
    EXPECT_EQ(http::waiting(), 0);
    pass(400);
    EXPECT_FALSE(told);
    EXPECT_TRUE(std::filesystem::is_empty(folder / "in"));
}
