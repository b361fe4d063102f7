#include "service/RPC.h"
#include "Util.h"
#include "base/Log.h"
#include "service/RequestParam.h"

namespace {
std::string base() { return RPC::service + "mobile/mirel_bexa/"; }

void send(const http::Request& request, Node* owner, RPC::Answer answer) {
    log("____ RPC - setUrl :: {}", request.url);
    http::send(request, owner, std::move(answer));
}
}

std::string RPC::service = "http://localhost:8080/", RPC::contentHost = service;

RPC::RPC() : COMMON(Util::appVersion + "/common/") {
    auto common = base() + COMMON;
    login = common + "login_member.php";
    setPush = common + "set_push.php";
    storyVersion = common + "get_story_version.php";
    shopList = common + "get_shop_list.php";
    contentVersion = common + "consume_candy.php";
    sslVersion = contentHost + "ssl_version.html";
}

std::string RPC::promotion(const std::string& picture) {
    return fmt::format("{}scheme/{}.zip", base(), RequestParam::encoded(picture));
}

void RPC::get(const std::string& url, Node* owner, Answer answer, float patience) {
    send({.url = url, .seconds = patience}, owner, std::move(answer));
}

void RPC::post(const std::string& url, const RequestParam& parameters, Node* owner, Answer answer, float patience) {
    send({.url = url, .body = parameters.makeParameters(), .post = true, .seconds = patience}, owner, std::move(answer));
}

void RPC::checkVersion(int category, int subject, int sw, int ver, Node* owner, Answer answer) {
    RequestParam ask;
    ask.putData("category", category);
    ask.putData("subject", subject);
    ask.putData("sw", sw);
    ask.putData("ver", ver);
    post(RPC().contentVersion, ask, owner, std::move(answer), shortPatience);
}
