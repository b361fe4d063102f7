#include "common/PackList.h"
#include "Sounds.h"
#include "Util.h"
#include "base/Log.h"
#include "device/Files.h"
#include "service/RPC.h"

namespace {
constexpr float headerHeight = 100, buttonsBelowTop = 64, boardBelowTop = 104;
constexpr int waitingTag = 1;              // an action: for the service
constexpr int off = 100;                   // opacity
constexpr Point knobOff{30, 37}, knobOn{60, 37};   // the round ends of its slot in the picture

std::string folderOf(const ContentPack& pack) { return files::writable() + pack.place().brings; }

void showSetting(MenuItem* button, bool isOn) {
    for (auto picture : {button->normalPicture(), button->pressedPicture()}) picture->opacity = isOn ? 255 : off;
    auto knob = button->child("knob");
    knob->stopActions();
    knob->run(moveTo(0.12f, isOn ? knobOn : knobOff));
}
}

PackList::PackList(Kind kind, const Look& look) : kind(kind), look(look) {
    sheets::load(commonSheet("game/common_game"));
    if (!look.sheet.empty()) sheets::load(look.sheet);
    add(Sprite::file(RSC(RSC::Image).getThemeCommonPath(look.backdrop)), middle());
    scroll = add(ScrollView::create({size.width, size.height - headerHeight}, Node::create(), ScrollView::Way::Vertical));
    scroll->bounces = false;
    page = scroll->content()->add(Node::create());
    listBox = page->add(NineSlice::frame("box_5.png", {}), {look.middle, -boardBelowTop});
    listBox->anchor = {0.5f, 1};
    auto bin = MenuItem::create(nullptr, nullptr, [this](MenuItem* item) { menuDeleteCallback(item); });
    deleteButton = page->add(Menu::create())->add(bin, {290, -buttonsBelowTop});
    showBin();
    header = add(Menu::create(), {}, 1);
    header->add(Sprite::frame(look.headerBar), {0, size.height + 5})->anchor = {0, 1};
}

// In the service's order; what it forgot stands at the end, and what it made up is dropped.
void PackList::makeTabs(std::vector<int> order, int count, int newest) {
    for (int category = 0; category < count; category++) order.push_back(category);
    for (auto category = order.begin(); category != order.end(); category++)
        if (*category >= 0 && *category < count && std::ranges::find(order, *category) == category) makeTab(*category, *category == newest);
}

void PackList::makeTab(int category, bool isNewest) {
    Tab tab{.category = category, .list = page->add(ScrollMenu::create(), {}, 1)};
    fill(tab);
    if (tab.rows == 0) return tab.list->remove();
    for (auto button : tab.packs) queue.goOnWith(button);
    auto picture = [] { return Sprite::file(commonImage("g_icon_basic_n.png")); };
    tab.item = header->add(MenuItem::create(picture(), picture(), [this](MenuItem* item) { menuListCallback(item); }),
                           {144 + 83 * tabs.size(), size.height - 55.125f});
    tab.item->tag = category;
    tab.marker = tab.item->add(Sprite::file(commonImage("g_icon_pick_n.png")), tab.item->middle());
    tab.icon = tab.item->add(Sprite::create(), tab.item->middle() + Point(0, 3), 2);
    choose(tab, false);
    tabs.push_back(tab);
    if (isNewest) markNewest(tab);
}

// On its picture. In Bexa's game menu it hops higher up, on the tab's corner.
void PackList::markNewest(const Tab& tab) {
    auto badge = Sprite::frame("new.png");
    badge->run(jumpBy(0.5f, {}, 10).forever());
    if (kind == Games && currentTheme() == Theme::Bexa) add(badge, tab.item->position + Point(-30, 33), 1)->scale = 0.8f;
    else tab.icon->add(badge, {10, tab.icon->size.height - 20}, 2);
}

void PackList::choose(Tab& tab, bool chosen) {
    tab.list->visible = tab.marker->visible = chosen;
    showIcon(tab, chosen);
    tab.icon->opacity = chosen ? 255 : 150;
    tab.item->z = chosen ? 5 : 2;
}

// All that lies in the list area hangs from its top; it is as high as the packs need.
void PackList::show(Tab& tab) {
    if (shown) choose(*shown, false);
    shown = &tab;
    choose(tab, true);
    int more = std::max(0, tab.rows - fewestRows);
    listBox->size = {look.width, look.margin + (fewestRows + more) * look.rowHeight};
    scroll->setContentSize({size.width, scroll->size.height + more * look.rowHeight});
    scroll->scrollTo(scroll->minOffset());
    scroll->enabled = more > 0;
    page->position.y = scroll->content()->size.height;
    for (auto button : tab.packs) {
        button->showBadge(isDeleting);
        if (!button->isExpected()) button->hop();
    }
}

void PackList::menuListCallback(MenuItem* item) {
    if (item == shown->item || queue.saysBusy()) return;
    log("____ PackList [menuListCallback], Item Tag :: {}", item->tag);
    playThemeEffect("ui_base_1.mp3");
    show(*std::ranges::find(tabs, item, &Tab::item));
    shown->icon->run(sequence(scaleTo(0.1f, 1.2f), scaleTo(0.2f, 1).backOut()));
    (kind == Games ? Util::defaultGameCategory : Util::defaultStoryCategory) = shown->category;
}

void PackList::showBin() {
    auto picture = [](bool open) { return Sprite::frame("{}", open ? "g_trashcan_ampty.png" : "g_trashcan.png"); };
    deleteButton->setNormal(picture(isDeleting));
    deleteButton->setPressed(picture(!isDeleting));
}

void PackList::menuDeleteCallback(MenuItem*) {
    log("gameSubject === {}", shown->category);
    isDeleting = !isDeleting;
    playThemeEffect(isDeleting ? "ui_base_1.mp3" : "ui_base_2.mp3");
    showBin();
    for (auto button : shown->packs) button->showBadge(isDeleting);
}

MenuItem* PackList::addSwitch(const std::string& picture, float x, MenuItem::Pressed pressed, bool isOn) {
    auto button = page->add(ScrollMenu::create())->add(
        MyMenuItem::create(RSC(RSC::Image).getCommonAllLangPath("game/" + picture), pressed), {x, -buttonsBelowTop});
    button->add(NineSlice::frame("g_switch.png", button->size), button->middle(), -1);   // one that is off still looks like something to press
    button->add(Sprite::frame("{}", "knob_" + picture), isOn ? knobOn : knobOff, 1)->name = "knob";
    showSetting(button, isOn);
    return button;
}

void PackList::flip(MenuItem* button, bool& setting, const char* key) {
    playThemeEffect(setting ? "ui_base_2.mp3" : "ui_base_1.mp3");
    Util::change(setting, key, !setting);
    showSetting(button, setting);
}

bool PackList::mayDownload() {
    if (Util::mayDownload()) return true;
    auto texts = Dictionary::read("strings_theme.xml");
    add(ToastBox::create({.message = texts["wifi_download"], .first = texts["cancel"], .second = texts["confirm"]}, this), {}, 10)->tag = MobileData;
    return false;
}

void PackList::clickedButtonAtIndex(ToastBox* box, int index) {
    if (box->tag != MobileData) return;
    Util::allowMobileData = index == 1;
    Util::allowMobileData ? queue.download() : queue.giveUpAll();   // a no holds for all that wait: they would only ask the same
}

void PackList::tapPack(PackButton* button, int category, int index) {
    if (isDeleting) return queue.deletePack(button);
    if (queue.tap(button) || queue.saysBusy()) return;
    asked = button;
    button->hopOn();
    checkVersion(kind, category, index, button->pack.version());
    run(sequence(wait(RPC::shortPatience), [this] { onHttpVersionCompleted({}); }), waitingTag);
}

// Without an answer the pack opens, too. So it does when the service isn't content with what it has just sent.
void PackList::onHttpVersionCompleted(const HttpReply& reply) {
    auto button = asked;
    stopLoading();
    stop(waitingTag);
    button->hop();
    bool isOutdated = reply.ok() && reply.body == "1" && !button->pack.isFresh();
    log("____ PackList [onHttpVersionCompleted], {}, outdated: {}", button->pack.name, isOutdated);
    isOutdated ? queue.fetch(button) : launch(button);
}

void PackList::sayTitle(const ContentPack& pack) {
    Util::emptyCaches();
    stopAllSound();
    playThemeEffect("ui_base_4.mp3");
    playEffect(folderOf(pack) + "title.mp3");
}
