#include "shop/LayerPhotoZone.h"
#include "Sounds.h"
#include "Util.h"
#include "common/Home.h"
#include "common/MyMenuItem.h"
#include "shop/LayerPhotoZoneShop.h"
#include "shop/PhotoFrames.h"

namespace {
constexpr Size thumbnail{245, 147};
constexpr float headerHeight = 100, rowHeight = 160;
constexpr int deleteMark = 3, pale = 150;

std::string pathOf(const std::string& file) { return files::writable() + frameFolder() + file; }

Ref<Sprite> plusCard() {
    auto card = NineSlice::frame("box_4.png", thumbnail);
    card->add(Sprite::frame("p_plus.png"), card->middle(), 2);
    return card;
}

// One that has lost its thumbnail is a blank card, and can still be opened or deleted.
Ref<Sprite> frameCard(const std::string& name) {
    auto path = pathOf(filesOfFrame(name).back());
    auto texture = files::exists(path) ? Texture::file(path) : nullptr;
    return texture ? rimmed(texture) : Ref<Sprite>(NineSlice::frame("box_4.png", thumbnail));
}
}

LayerPhotoZone::LayerPhotoZone(Home* hub) : hub(hub), texts(Dictionary::read("strings_photozone.xml")) {
    if (!Util::faceDataList.empty()) slot = Util::faceDataList.front().slot;
    sheets::load(commonSheet("photozone/common_photozone"));
    sheets::load(commonSheet("photozone/edit_photozone"));
    addWalls(this, "photozone/back.jpg", "p_photo_bar.png", 5);
    addPhotoTitle(this, "photozone/p_icon_nor.png");

    list = add(ScrollView::create({size.width, size.height - headerHeight}, Layer::create(), ScrollView::Way::Vertical));
    list->bounces = false;
    list->content()->add(Sprite::frame("p_under.png"))->anchor = {};
    header = list->content()->add(Layer::create());
    float y = size.height - 164;
    header->add(Sprite::frame("p_candyzone.png"), {79.5f, y})->anchor = {0, 0.5f};
    auto bin = MenuItem::create(Sprite::frame("p_trashcan.png"), Sprite::frame("p_trashcan_empty.png"),
                                [this](MenuItem*) { menuDeleteCallback(); });
    deleteButton = header->add(Menu::create())->add(bin, {290, y});
    tabs = header->add(make<FrameTabs>(0, [this](int tab) { findPhotoItem(tab); }), {size.width / 2, y});
    grid = list->content()->add(ScrollMenu::create());
    findPhotoItem(0);
}

void LayerPhotoZone::findPhotoItem(int tab) {
    for (auto& frame : frames) Texture::forget(pathOf(filesOfFrame(frame.name).back()));
    frames = findFiles(pathOf(""), "", [tab](auto& stem, auto& ending) { return stem[0] == '1' + tab && ending == ".json"; });

    int count = int(frames.size());
    float extra = count >= 6 ? rowHeight * float((count - 3) / 3) : 0;
    list->setContentSize({list->size.width, list->size.height + extra});
    list->scrollTo({0, -extra});
    header->position.y = extra;

    grid->removeChildren();
    for (int i = 0; i <= count; i++) {
        auto cell = frameCell([&] { return i == 0 ? plusCard() : frameCard(frames[i - 1].name); }, 1.1f, 0.02f * float(i));
        grid->add(cell, framePlace(i) + Point(0, extra))->tag = i;
        cell->onPress = [this, i](MenuItem*) { menuImgaeNumChangeCallback(i); };
        cell->add(Sprite::frame("delete.png"), {cell->size.width - 22, cell->size.height - 22}, 2)->tag = deleteMark;
    }
    showDeleteMode();
}

void LayerPhotoZone::menuDeleteCallback() {
    isDeleting = !isDeleting;
    playThemeEffect(isDeleting ? "ui_base_1.mp3" : "ui_base_2.mp3");
    showDeleteMode();
}

void LayerPhotoZone::showDeleteMode() {
    deleteButton->normalPicture()->showFrame(isDeleting ? "p_trashcan_empty.png" : "p_trashcan.png");
    deleteButton->pressedPicture()->showFrame(isDeleting ? "p_trashcan.png" : "p_trashcan_empty.png");
    for (auto& cell : grid->children()) cell->child(deleteMark)->visible = isDeleting && cell->tag > 0;
    grid->children().front()->opacity = isDeleting ? pale : 255;           // nothing can be added meanwhile
}

void LayerPhotoZone::menuImgaeNumChangeCallback(int cell) {
    if (cell > int(frames.size())) return;   // the other hand has just changed the tab
    if (isDeleting) {
        if (cell == 0) return;
        playThemeEffect("ui_base_2.mp3");
        for (auto& file : filesOfFrame(frames[cell - 1].name)) files::remove(pathOf(file));
        return findPhotoItem(tabs->current);
    }
    enableGrid(false);
    if (cell > 0) {
        after(0.8f, [this, name = frames[cell - 1].name] { showDetailWindow(pathOf(name)); });
    } else {
        playThemeEffect("ui_base_1.mp3");
        add(make<LayerPhotoZoneShop>(this, tabs->current), {}, 20);
    }
}

void LayerPhotoZone::menuHomeCallback(MenuItem* sender) {
    if (window) return menuBackCallback();
    BaseLayer::menuHomeCallback(sender);
    hub->setPause();
    hub->after(0.1f, Texture::forgetUnused);
    remove();
}
