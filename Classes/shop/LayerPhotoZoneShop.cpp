#include "shop/LayerPhotoZoneShop.h"
#include "service/RPC.h"
#include "shop/LayerPhotoZone.h"
#include "shop/Pager.h"
#include "shop/PhotoFrames.h"

namespace {
constexpr int perPage = 6;

std::string address(const std::string& file) { return fmt::format("{}mibe/{}/shop/photo/{}", RPC::contentHost, themeWord(), file); }
PackPlace placeOf(const std::string& name) { return {.owns = filesOfFrame(name), .folder = frameFolder(), .brings = filesOfFrame(name).front()}; }   // unchecked
}

LayerPhotoZoneShop::LayerPhotoZoneShop(LayerPhotoZone* zone, int tab) : zone(zone), zoneTab(tab) {
    addWalls(this, "photozone/back.jpg", "p_down_photo_bar.png");
    add(Sprite::frame("p_down_under.png"), {}, 1)->anchor = {};
    addPhotoTitle(this, "photozone/p_icon_down.png");
    slots = add(Menu::create(), {}, 4);
    pager = add(make<Pager>(Pager::Plan{
        .catalogue = Pager::PhotoFrames,
        .perPage = perPage,
        .arrows = "p_under_arrow_{}.png",
        .thumbnailAddress = [](auto& name) { return address(name + "s.jpg"); },   // unchecked
        .onAsk = [this] { showLoading(); },
        .onAnswer = [this](bool hasCome) {
            if (!isDownloading()) stopLoading();   // a second finger has turned the page: the pop-up and its bar must stay
            if (!hasCome) return showPopup(FailedNetwork);
            for (int index = pager->count(); index < perPage; index++) clearSlot(index);
        },
        .onThumbnail = [this](int index) { showSlot(index); },
    }), {}, 3);
    add(make<FrameTabs>(tab, [this](int chosen) { pager->requestShopData(chosen, 0); }), {size.width / 2, 450}, 3);
    pager->requestShopData(tab, 0);
}

// Until then the frame of the page before stays in its place, and a child gets what it sees.
void LayerPhotoZoneShop::showSlot(int index) {
    auto item = pager->item(index);
    clearSlot(index);
    auto slot = slots->add(frameCell([=] { return rimmed(item->thumbnail); }, 1.05f, 0), framePlace(index));
    slot->tag = index;
    slot->onPress = [this, name = item->id](MenuItem*) { menuSelectedCallback(name); };
    addFetchSign(slot, {slot->size.width - 24, 24}, placeOf(item->id), 2);
}

void LayerPhotoZoneShop::clearSlot(int index) {
    if (auto slot = slots->child(index)) slot->remove();
}

void LayerPhotoZoneShop::menuSelectedCallback(const std::string& name) {
    download(address(name + ".zip"), placeOf(name));   // unchecked
}

void LayerPhotoZoneShop::onSuccess() {
    ShopScreen::onSuccess();
    if (pager->subject == zoneTab) hasNewFrame = true;
}

void LayerPhotoZoneShop::menuHomeCallback(MenuItem* sender) {
    BaseLayer::menuHomeCallback(sender);
    zone->enableGrid(true);
    if (hasNewFrame) zone->findPhotoItem(zoneTab);
    remove();
}
