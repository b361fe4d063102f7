#include "shop/LayerShop.h"
#include "Faces.h"
#include "Util.h"
#include "common/CardRow.h"
#include "common/HeaderTab.h"
#include "common/Loading.h"
#include "shop/LayerShopBody.h"
#include "shop/LayerShopTheme.h"

namespace {
constexpr int tabZ = 10, loadingTag = 256;

Ref<Frame> faceOf(int character, int face) {
    bool isKnown = character >= 0 && character < int(Util::faceDataList.size());
    return isKnown ? Frame::file(Util::facePath(Util::faceDataList[character].slot, face)) : nullptr;
}
}

LayerShop::LayerShop(Visit given) : face0(faceOf(given.character, 0)), face1(faceOf(given.character, faces::moods)), visit(std::move(given)) {
    sheets::load(commonSheet("room/common_room"));
    addWalls(this, "shop/back.jpg", "s_shop_bar.png");
    add(Sprite::frame("s_under.png"), {}, 2)->anchor = {};

    auto tabMenu = add(Menu::create(), {}, 3);
    themeItem = addHeaderTab(tabMenu, 1, "shop/s_theme.png", [this] { showTab(false); });
    clothesItem = addHeaderTab(tabMenu, 0, "shop/s_char.png", [this] { showTab(true); });
    if (visit.isFromRoom) {
        tabMenu->enabled = false;
        (visit.isForClothes ? themeItem : clothesItem)->visible = false;
        themeItem->position = {220, size.height - 100.5f};
    }
    showTab(visit.isForClothes);
}

void LayerShop::showTab(bool clothes) {
    if (clothes && !clothesLayer) (clothesLayer = add(make<LayerShopBody>(this), {}, tabZ))->setSubject(visit.subject);
    if (!clothes && !themeLayer) (themeLayer = add(make<LayerShopTheme>(this), {}, tabZ))->pager->requestShopData(0, 0);
    if (clothesLayer) clothesLayer->visible = clothes;
    if (themeLayer) themeLayer->visible = !clothes;
    showHeaderTab(clothesItem, clothes);
    showHeaderTab(themeItem, !clothes);
}

void LayerShop::loadingPopup(Node* on) {
    if (!on->child(loadingTag)) addLoading(on)->tag = loadingTag;
}

void LayerShop::onSuccess() {
    ShopScreen::onSuccess();
    hasDownloaded = true;
}

void LayerShop::menuHomeCallback(MenuItem* sender) {
    BaseLayer::menuHomeCallback(sender);
    visit.closed(hasDownloaded);
    visible = false;
    removeChildren();                      // with them goes all that they have asked for
    parent()->after(2 * lingers, Texture::forgetUnused);
    run(sequence(wait(lingers), removeSelf()));
}

void ShopTab::addPager(Pager::Plan plan, std::function<void()> reload) {
    plan.arrows = "s_under_arrow_{}.png";
    plan.onAsk = [this] { shop->loadingPopup(this); };
    plan.onAnswer = [this, reload](bool hasCome) {
        child(loadingTag)->remove();
        row->visible = hasCome;
        hasCome ? reload() : shop->showPopup(BaseLayer::FailedNetwork);
    };
    plan.onThumbnail = [this](int index) { row->refill(index); };
    pager = add(make<Pager>(std::move(plan)), {}, 1);
}

Ref<Sprite> ShopTab::thumbnailOf(const ShopItem& item) {
    if (item.thumbnail) return Sprite::of(item.thumbnail);
    auto friendOnTheWay = Sprite::of(loadingAnimation()->frames.front());
    friendOnTheWay->opacity = 70;          // who isn't for sale
    return friendOnTheWay;
}
