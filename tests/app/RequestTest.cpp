#include "driver/Driver.h"
#include "App.h"
#include "Util.h"
#include "base/Log.h"
#include "common/ToastBox.h"
#include "device/Store.h"
#include "common/ServiceAnswer.h"
#include "service/RPC.h"
#include "service/RequestParam.h"
#include <gtest/gtest.h>

struct Requests : testing::Test {
    void SetUp() override {
        moveIn();
        Util::deviceId = "123456789";
        Util::appVersion = "2.1";
        Util::country = "KR";
        store::set("langSw", 1);
    }
};

TEST_F(Requests, TellWhatIsAskedAndWho) {
    using Values = std::vector<std::pair<const char*, const char*>>;
    const std::string tail = "id=123456789&os=aos&ver=2.1&theme=mirel&lang=kr&country=KR";
    const std::pair<Values, std::string> table[] = {
        {{}, tail},
        {{{"subject", "3"}, {"category", "0"}}, "category=0&subject=3&" + tail},
        {{{"push", "first"}, {"push", "second"}}, "push=first&" + tail},
        {{{"mail", "a b&c=d@e.f"}, {"phone", "+82"}}, "mail=a+b%26c%3Dd%40e.f&phone=%2B82&" + tail},
        {{{"name", "하늘"}}, "name=%ED%95%98%EB%8A%98&" + tail},
    };
    for (auto& [values, body] : table) {
        RequestParam ask;
        for (auto& [key, value] : values) ask.putData(key, value);
        EXPECT_EQ(ask.makeParameters(), body);
    }
    store::set("current_theme_key", 1);
    store::set("langSw", 0);
    EXPECT_EQ(RequestParam().makeParameters(), "id=123456789&os=aos&ver=2.1&theme=bexa&lang=en&country=KR");
}

TEST_F(Requests, GoToAddressesWithTheAppsVersion) {
    RPC::service = "http://web/";
    RPC::contentHost = "http://packs/";
    RPC rpc;
    EXPECT_EQ(rpc.login, "http://web/mobile/mirel_bexa/2.1/common/login_member.php");
    EXPECT_EQ(rpc.contentVersion, "http://web/mobile/mirel_bexa/2.1/common/consume_candy.php");
    EXPECT_EQ(rpc.setPush, "http://web/mobile/mirel_bexa/2.1/common/set_push.php");
    EXPECT_EQ(rpc.storyVersion, "http://web/mobile/mirel_bexa/2.1/common/get_story_version.php");
    EXPECT_EQ(rpc.shopList, "http://web/mobile/mirel_bexa/2.1/common/get_shop_list.php");
    EXPECT_EQ(rpc.sslVersion, "http://packs/ssl_version.html");
    EXPECT_EQ(RPC::promotion("spring"), "http://web/mobile/mirel_bexa/scheme/spring.zip");
}

TEST_F(Requests, AnswersComeOutOfTheirEnvelope) {
    const std::pair<const char*, const char*> table[] = {
        {R"({"common": {"status_info": {"active": 1}}, "result": {"a": 1}})", R"({"a":1})"},
        {R"({"common": {"status_info": {"active": 1}}, "result": 1})", "1"},
        {R"({"common": {"status_info": {"active": 1}}})", "null"},
        {R"({"common": {"status_info": {"active": 7}}, "result": 1})", ""},
        {R"({"common": {"status_info": {"active": "1"}}, "result": 1})", ""},
        {R"({"common": {}, "result": 1})", ""},
        {R"({"common": 5})", ""},
        {R"({"common": null})", R"({"common": null})"},
        {R"({"a": 1})", R"({"a": 1})"},
        {"[1, 2]", "[1, 2]"},
        {"17", "17"},
        {"<html>", ""},
        {"", ""},
    };
    for (auto& [reply, result] : table) EXPECT_EQ(resultOf(reply), result) << reply;
    EXPECT_EQ(resultOf(std::string(1'000'000, '[')), "");
    EXPECT_FALSE(Util::toastBox);
}

TEST_F(Requests, AnAnswerMaySayThatTheServicePauses) {
    sheets::load(commonSheet("common_data"));
    auto app = play(Scene::create());
    const std::string reply = R"({"common": {"status_info": {"active": 3, "pause_msg_kor": "쉬어요", "pause_msg_eng": "We rest"}}, "result": 1})";
    for (auto& [language, message, button] : {std::tuple{1, "쉬어요", "확인"}, {2, "We rest", "Confirm"}}) {
        store::set("langReal", language);
        EXPECT_EQ(resultOf(reply), "");
        EXPECT_TRUE(app.shows(message));
        EXPECT_FALSE(engine().hasQuit());
        if (language == 1) Util::toastBox->remove();
        else app.wait(0.4f).press(button);
    }
    EXPECT_TRUE(engine().hasQuit());
}

TEST_F(Requests, TheLogTellsNobodyWhoPlays) {
    EXPECT_EQ(RequestParam::masked(R"({"result":{"id":"secret","slot":0,"list":[{"phone":82,"seq":3}]}})"),
              R"({"result":{"id":"***","slot":0,"list":[{"phone":"***","seq":3}]}})");
    std::string written;
    LogListener listener([&](std::string_view line) { written += line; });
    RequestParam who;
    for (auto key : {"nid", "mail", "phone", "push"}) who.putData(key, "secret");
    Util::deviceId = "secret";
    who.makeParameters();
    RequestParam::resultParser(R"({"id": "secret"})");
    EXPECT_NE(written.find("PARSER RESULT"), std::string::npos);
    EXPECT_EQ(written.find("secret"), std::string::npos) << written;
}
