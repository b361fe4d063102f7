/*
 * Dresses the character of one slot. `clothes` holds the files of the open tab; the row, the bare
 * hangers and the scroll position are all worked out from it, so showTab has to fill it before
 * scrollToWornItem looks for the worn item. A tap marks the item, stores it for the slot and
 * builds the figure anew. With nobody in the slot only the first tab is drawn, and who() must not
 * be called.
 */
#include "room/Wardrobe.h"
#include "Engine.h"
#include "Sounds.h"
#include "common/CardRow.h"
#include "common/Slots.h"
#include "room/LayerMyRoomChar.h"

// Clothes are whole skeletons. The first letter of the name is their tab.

namespace {
constexpr Point panelCorner{265, 52.5f};
constexpr Rect rail{436, 60, 500, 170};
constexpr Size cell{110, 126};
constexpr float tabRights[] = {546, 681.5f, 817, 953}, tabTop = 269.5f;
constexpr int inSight = 4;

std::string thumbnail(const FileData& item) { return slots::bodyFolder() + item.name + "s.png"; }

void fillCell(Node* card, const FileData& item) {
    card->scale = 0.9f;
    card->add(Sprite::frame("cloth_select.png"))->opacity = item.current ? 255 : 0;
    auto picture = card->add(Sprite::file(thumbnail(item)));
    // Fits the picture into 100 by 116 without distorting it: 200 by 174 gives the smaller of 0.5
    // and 0.67, so 0.5.
    if (picture->picture()) picture->scale = std::min(100 / picture->size.width, 116 / picture->size.height);
}
}

Wardrobe::Wardrobe(LayerMyRoom* room, int slot) : room(room), slot(slot) {
    panel = add(Sprite::file(RSC(RSC::Image).getCommonAllLangPath("room/cloth_back.png")), panelCorner);
    panel->anchor = {};
    menu = add(Menu::create(), {}, 1);
    menu->add(MenuItem::area({143, 232}, [this](MenuItem*) { menuShopCallback(); }), panelCorner)->anchor = {};
    for (int category = 0; auto& tab : clothesTabs) {
        // The callback copies the category before the icon's line raises it: the first tab opens
        // category 0 but wears icon 1.
        auto choose = [this, category](MenuItem*) { menuItemListCallback(category); };
        tab = menu->add(MenuItem::create(Sprite::frame("cloth_icon_select_s.png"), nullptr, choose), {tabRights[category], tabTop});
        tab->anchor = {1, 1};
        tab->add(Sprite::frame("cloth_icon{}.png", ++category), tab->middle(), 3);
    }
    bareHangers = add(Node::create(), {rail.x, rail.y});
    clothesRow = add(make<CardRow>(CardRow::Plan{
        .cell = cell,
        .count = [this] { return int(clothes.size()); },
        .fill = [this](Node* card, int index) { fillCell(card, clothes[index]); },
        .onTap = [this](int index) { tableCellTouched(index); },
        .arrows = {"cloth_arrow_{}.png", {438, 131}, {934, 131}},
    }));
    isEmpty() ? showTab(0) : openAtWornItem();
}

bool Wardrobe::isEmpty() const { return slots::place(slot) < 0; }
// A reference into the shared list, so writing to it changes the character everywhere. The slot
// must be occupied, or the index is negative.
IndexData& Wardrobe::who() const { return Util::faceDataList[slots::place(slot)]; }

void Wardrobe::enable(bool on) {
    menu->enabled = on && !isEmpty();
    menu->opacity = panel->opacity = isEmpty() ? LayerMyRoom::pale : 255;
}

void Wardrobe::findBodyItem(int category) {
    // Must come before the new search, which overwrites the names of the thumbnails to forget.
    for (auto& item : clothes) Texture::forget(thumbnail(item));
    // The letter follows the category: 0 keeps names with 'a', 2 those with 'c'.
    clothes = findFiles(slots::bodyFolder(), who().body, [=](auto& stem, auto& ending) { return stem[0] == 'a' + category && ending == ".json"; });
}

void Wardrobe::showTab(int category) {
    clothesTab = category;
    for (int i = 0; auto tab : clothesTabs) {
        // The last tab has a picture of its own: chosen it shows "r2", while the others show "s"
        // or, chosen, "s2".
        tab->normalPicture()->showFrame("cloth_icon_select_{}{}.png", tab == clothesTabs.back() ? "r" : "s", i == category ? "2" : "");
        i++;
    }
    if (!isEmpty()) findBodyItem(category);
    // The row asks for the length of `clothes`, so it is reloaded after the search.
    clothesRow->reload(rail, true);
    bareHangers->removeChildren();
    // One garment leaves places 1 to 3 for hangers; four or more leave none.
    for (auto place = clothes.size(); place < inSight; place++)
        bareHangers->add(Sprite::frame("cloth_hanger.png"), cell.middle() + Point(cell.width * float(place), 0));
}

void Wardrobe::openAtWornItem() {
    int category = who().body[0] - 'a';
    // A body whose name begins with 'c' opens tab 2. A letter beyond the four tabs, or a skeleton
    // that is not on disk, opens tab 0.
    bool isInstalled = category >= 0 && category < int(clothesTabs.size()) && files::exists(slots::bodyFolder() + who().body + ".json");
    showTab(isInstalled ? category : 0);
    scrollToWornItem(false);
    makeAvatar();
}

void Wardrobe::scrollToWornItem(bool glides) {
    // Puts the worn item's left edge at 195: the fourth gives 195 - 330 = -135. The first would
    // give 195, which the clamp cuts to 0 so that no gap opens on the left.
    clothesRow->scrollTo(std::clamp(195 - cell.width * float(indexOfCurrent(clothes)), clothesRow->table->minOffset().x, 0.0f), glides);
}

void Wardrobe::menuItemListCallback(int category) {
    if (category == clothesTab) return;
    playThemeEffect("ui_base_1.mp3");
    showTab(category);
    scrollToWornItem(false);
}

void Wardrobe::tableCellTouched(int index) {
    if (Util::isTutorial) return;
    playThemeEffect("ui_base_2.mp3");
    // Has to be read before the marks change, or the old card would keep its frame.
    int before = indexOfCurrent(clothes);
    for (auto& item : clothes) item.current = &item == &clothes[index];
    clothesRow->refill(before);
    clothesRow->refill(index);
    // One assignment feeds both the list in memory and the stored slot.
    slots::set(slot, "body", who().body = clothes[index].name);
    scrollToWornItem(true);
    makeAvatar();
    Util::isCharChanged = true;
}

void Wardrobe::menuShopCallback() {
    playThemeEffect("ui_base_1.mp3");
    room->backType = LayerMyRoom::ClothesShop;
    room->enterShop(slots::place(slot), clothesTab);
}

void Wardrobe::refreshData() { showTab(clothesTab); }

void Wardrobe::makeAvatar() {
    if (avatar) avatar->remove();
    // Runs once the old figure is off and the new one has been made.
    after(0.1f, Texture::forgetUnused);
    avatar = slots::figureOf(who());
    if (!avatar) return;
    auto figure = add(avatar, {150, 261.5f});
    figure->onComplete([figure](const TrackTime&) {
        // The next act starts a moment later, not from inside the callback of the one that is just
        // ending.
        if (figure->tag < LayerMyRoomChar::acts) figure->after(0.05f, [figure] { LayerMyRoomChar::nextAnimation(figure); });
    });
    figure->onEvent([figure, slot = slot](const SkeletonEvent& mood) { Util::changeSpineFace(figure, slot, mood.number, "face0"); });
    LayerMyRoomChar::nextAnimation(figure);
}
