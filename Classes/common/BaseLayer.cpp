#include "common/BaseLayer.h"
#include "RSC.h"
#include "Sounds.h"
#include "Util.h"
#include "common/Loading.h"
#include "common/MyMenuItem.h"
#include "service/RPC.h"
#include "widget/Blocker.h"

namespace {
constexpr int blockTag = 256, inFront = 100;

struct Message {
    const char* key;
    bool isQuestion;                       // with a button to cancel
    Sign leadsTo = Sign::Yes;
};
const std::map<BaseLayer::POPUP_MESSAGE, Message> messages{
    {BaseLayer::WarningAddSlot, {"warning_add_slot", true}},
    {BaseLayer::CannotDelete, {"cannot_delete", false}},
    {BaseLayer::ConfirmDeleteChar, {"confirm_delete_char", true, Sign::Bin}},
    {BaseLayer::ConfirmDeleteTheme, {"confirm_delete_theme", true, Sign::Bin}},
    {BaseLayer::AtLeastOne, {"atleast_one", true, Sign::Bin}},
    {BaseLayer::DownloadComplete, {"download_complete", false}},
    {BaseLayer::FailedNetwork, {"failed_network", false}},
    {BaseLayer::FailedFile, {"failed_file", false}},
    {BaseLayer::DamagedPack, {"damaged_pack", false}},
    {BaseLayer::NotYet, {"notyet", false}},
    {BaseLayer::ConfirmExit, {"confirm_exit", true}},
    {BaseLayer::FailedSave, {"failed_save", false}},
    {BaseLayer::CannotExecute, {"cannot_execute", false}},
    {BaseLayer::CannotName, {"cannot_name", false}},
    {BaseLayer::ConfirmAutoplay, {"confirm_autoplay", true}},
    {BaseLayer::SpecialCharacter, {"special_character", false}},
    {BaseLayer::ConfirmMovieplay, {"confirm_movieplay", false}},
};
}

BaseLayer::BaseLayer() : popupDict(Dictionary::read("strings_popup.xml")) {
    onKey([this](Key key) { if (key == Key::Back && !dynamic_cast<BaseLayer*>(parent())) backKey(); });
    sheets::load(commonSheet("common_data"));
    add(ColorLayer::create(white));
    buttonMenu = add(Menu::create(), {}, 5);
    buttonMenu->add(MyMenuItem::create("home.png", [this](MenuItem* item) { menuHomeCallback(item); }), {60, size.height - 48});
}

void BaseLayer::showPopup(POPUP_MESSAGE message) {
    auto& [key, isQuestion, leadsTo] = messages.at(message);
    if (isQuestion) showPopup(popupDict[key], message);
    else addBox({.message = popupDict[key], .first = popupDict["confirm"], .asksToWait = message == CannotExecute}, message);
}

void BaseLayer::showPopup(const std::string& question, POPUP_MESSAGE tag) {
    addBox({.message = question, .first = popupDict["cancel"], .second = popupDict["confirm"], .leadsTo = messages.at(tag).leadsTo}, tag);
}

void BaseLayer::addBox(const ToastBox::Contents& contents, POPUP_MESSAGE tag) {
    if (visible) add(ToastBox::create(contents, this), {}, inFront)->tag = tag;
    else parent()->add(ToastBox::create(contents, [](ToastBox*, int) {}), {}, inFront);   // a screen that is put away speaks on the hub
}

void BaseLayer::menuHelpCallback(MenuItem*) { playThemeEffect("ui_base_1.mp3"); }
void BaseLayer::menuHomeCallback(MenuItem*) { playThemeEffect("ui_base_2.mp3"); }

Node* BaseLayer::block(Color dim) {
    auto blocker = add(Blocker::create(dim), {}, inFront);
    blocker->tag = blockTag;
    return blocker;
}

void BaseLayer::showLoading() { addLoading(this)->tag = blockTag; }

void BaseLayer::stopLoading() {
    while (auto blocker = child(blockTag)) blocker->remove();
}

void BaseLayer::checkVersion(int category, int subject, int sw, int ver) {
    RPC::checkVersion(category, subject, sw, ver, block(clear), [this](const HttpReply& reply) { onHttpVersionCompleted(reply); });
}

// A screen that another one has opened is handed the key by that one, so that a press closes only one of them.
void BaseLayer::backKey() {
    for (auto& node : children())
        if (auto screen = dynamic_cast<BaseLayer*>(node.get()); screen && screen->visible) return screen->backKey();
    if (!visible || child(blockTag)) return;
    if (auto list = child("selectLayer")) return list->remove();
    if (ToastBox::replyOpenBox(this)) return;
    Util::isBackKeyClosed = true;
    menuHomeCallback();
}
