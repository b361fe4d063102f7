#include "Host.h"
#include "base/Log.h"
#include "common/Loading.h"
#include "common/Popup.h"
#include "common/ServiceAnswer.h"
#include "device/Store.h"
#include "hub/ThemeScene.h"
#include "widget/Blocker.h"
#include <ctime>

// Notices that came with the login: first a line of text, then pictures, one after the other.

namespace {
constexpr int noticeZ = 100;
constexpr float patience = 5;               // seconds, with a picture
constexpr Size largest{980, 500};           // picture: the buttons below must stay in reach
constexpr Color pressedText{114, 69, 69};

// What a notice leads to
enum MovePoint { Next = 0, Clothes = 2, Themes = 3, OtherApp = 4, Games = 5, Stories = 50, Link = 100 };
constexpr int firstGames = 10;             // categories begin there

const char* buttonText(int movePoint) {
    if (movePoint == Next || movePoint == Link) return "confirm";
    return movePoint < OtherApp ? "go_shop" : movePoint == OtherApp ? "go_download" : movePoint < Stories ? "go_game" : "go_story";
}

// "popup_next" is only the last one's: of several, all would come at every start.
std::string ownNext(const PopupData& notice) { return fmt::format("popup_next{}", notice.seq); }
}

void ThemeScene::readyPopup() {
    if (auto text = std::exchange(Util::noticeText, ""); !text.empty())
        add(ToastBox::create({.message = text, .first = texts["confirm"]}), {}, 103);
    after(2, [this] { showPopup(); });
}

// The same notice comes again only after its time. None comes while another screen is in front, or the question whether
// to leave: they wait for the child.
void ThemeScene::showPopup() {
    std::erase_if(Util::popupList, [](auto& notice) { return store::get(ownNext(notice), -1.0f) >= Util::popupMilliseconds; });
    if (Util::popupList.empty()) return;
    if (paused) {
        after(0.5f, [this] { showPopup(); });
        return;
    }
    auto& notice = Util::popupList.front();
    if (store::get("popup_seq", -1) == notice.seq && store::get("popup_next", 0.0f) >= Util::popupMilliseconds) return;
    store::set("popup_seq", notice.seq);
    for (auto& key : {std::string("popup_next"), ownNext(notice)}) store::set(key, Util::popupMilliseconds + float(notice.duration));
    store::flush();
    callPopupDownload();
}

// Nothing can be touched until the picture is there; but a silent host doesn't hold the playground, and a late picture still comes.
void ThemeScene::callPopupDownload() {
    auto notice = Util::popupList.front();
    Util::popupList.erase(Util::popupList.begin());
    auto address = isKorean() ? notice.kr_img_path : notice.en_img_path;
    log("____ RPC - setUrl :: {}", address);
    Weak<Node> veil = addLoading(this);
    veil->run(sequence(wait(patience), removeSelf()));
    http::send({.url = address}, this, [=, this](const HttpReply& reply) {
        if (veil) veil->remove();
        onRequestImageCompleted(notice, reply);
    });
}

void ThemeScene::onRequestImageCompleted(const PopupData& notice, const HttpReply& reply) {
    auto image = pictureIn(reply);
    image ? showNotice(notice, image) : showPopup();
}

void ThemeScene::showNotice(const PopupData& notice, Ref<Texture> image) {
    if (paused) {
        after(0.5f, [=, this] { showNotice(notice, image); });
        return;
    }
    auto dim = add(Blocker::create({0, 0, 0, 100}), {}, noticeZ);
    auto picture = dim->add(Sprite::of(image), dim->middle() + Point(0, 44.25f));
    float fit = std::min({1.0f, largest.width / picture->size.width, largest.height / picture->size.height});
    popIn(picture, fit);

    auto menu = picture->add(Menu::create());
    menu->anchor = {};
    menu->scale = 1 / fit;
    auto addButton = [&](Sign sign, const char* text, float x, void (ThemeScene::*call)(const PopupData&)) {
        auto button = addPageButton(menu, sign, text, x, [this, notice, call] { (this->*call)(notice); });
        button->scale = 1.4f;
        button->pressedPicture()->children().front()->color = pressedText;
    };
    float middle = picture->size.width * fit / 2, apart = notice.move_point == Next ? 0 : 140;
    addButton(Sign::Yes, buttonText(notice.move_point), middle - apart, &ThemeScene::menuPopupConfirmCallback);
    if (apart) addButton(Sign::No, "not_like", middle + apart, &ThemeScene::menuPopupCancelCallback);
}

void ThemeScene::menuPopupConfirmCallback(const PopupData& notice) {
    store::set(fmt::format("popup{}", notice.seq), -1);
    store::flush();
    int to = notice.move_point;
    if (to == Next) return showPopup();
    if (to == Clothes || to == Themes) return openShop(to == Clothes);
    if (to == OtherApp) showKidsLock([=] { return host->goMoreApps(notice.package); });
    if (to == Link) showKidsLock([=] { return host->showLink(notice.package), false; });
    if (to >= Games && to < Stories) openList(Util::GameList, to - firstGames);
    if (to >= Stories && to < Link) openList(Util::StoryList, to - Stories);
}

void ThemeScene::menuPopupCancelCallback(const PopupData& notice) {
    store::set(fmt::format("popup{}", notice.seq), int(std::time(nullptr)));
    store::flush();
    showPopup();
}
