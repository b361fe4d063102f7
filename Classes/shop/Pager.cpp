#include "shop/Pager.h"
#include "Sounds.h"
#include "base/Log.h"
#include "common/MyMenuItem.h"
#include "common/ServiceAnswer.h"
#include "service/RPC.h"
#include "service/RequestParam.h"
#include <algorithm>

namespace {
constexpr int pale = 90;
}

bool isPlainName(const std::string& name) {
    constexpr auto allowed = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789_-.";
    return !name.empty() && name != "." && name.find_first_not_of(allowed) == name.npos && name.find("..") == name.npos;
}

Pager::Pager(Plan given) : plan(std::move(given)) {
    pageLabel = add(Label::create("", 38, {114, 69, 69}), {size.width / 2, 40});
    arrows = add(Menu::create());
    auto frame = [this](const char* side) { return fmt::format(fmt::runtime(plan.arrows), side); };
    arrows->add(MyMenuItem::create(frame("l"), [this](MenuItem*) { menuLeftCallback(); }), {75, 50});
    arrows->add(MyMenuItem::create(frame("r"), [this](MenuItem*) { menuRightCallback(); }), {size.width - 75, 50});
}

void Pager::menuLeftCallback() {
    playThemeEffect("ui_base_2.mp3");
    requestShopData(subject, page > 0 ? page - 1 : std::max(pages, 1) - 1);
}

void Pager::menuRightCallback() {
    playThemeEffect("ui_base_2.mp3");
    requestShopData(subject, page + 1 < pages ? page + 1 : 0);
}

void Pager::requestShopData(int newSubject, int newPage) {
    RequestParam ask;
    ask.putData("sw", plan.catalogue);
    ask.putData("subject", subject = newSubject);
    ask.putData("page", page = newPage);
    plan.onAsk();
    RPC::post(RPC().shopList, ask, this, [this, number = ++requests](const HttpReply& reply) {
        if (number == requests) onHttpRequestCompleted(reply);   // two fingers can ask twice at once
    });
}

void Pager::onHttpRequestCompleted(const HttpReply& reply) {
    if (reply.ok()) {
        auto result = resultOf(reply.body);
        log("____ onHttpRequestCompleted, RPC RESULT :: {}", result);
        if (auto parsed = Json::parse(result)) take(parsed);
    }
    plan.onAnswer(reply.ok());
}

void Pager::take(const Json& result) {
    pages = result["total"].integer();
    arrows->enabled = pages >= 2;
    arrows->opacity = arrows->enabled ? 255 : pale;
    pageLabel->setText(fmt::format("{}/{}", page + 1, pages));

    items.clear();
    auto list = result["list"];
    for (int i = 0; pages >= 1 && i < std::min(list.size(), plan.perPage); i++) {
        auto item = make<ShopItem>();
        item->about = list[i];
        item->id = item->about[0].text();
        if (!isPlainName(item->id)) continue;
        items.push_back(item);
        RPC::get(plan.thumbnailAddress(item->id), this, [this, item](const HttpReply& reply) { onRequestImageCompleted(item, reply); });
    }
}

void Pager::onRequestImageCompleted(ShopItem* item, const HttpReply& reply) {
    auto place = std::ranges::find(items, item, &Ref<ShopItem>::get);
    if (place == items.end()) return;      // its page has been turned
    item->thumbnail = pictureIn(reply);
    if (item->thumbnail) plan.onThumbnail(int(place - items.begin()));
}
