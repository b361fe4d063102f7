#include "shop/LayerShopTheme.h"
#include "Engine.h"
#include "common/CardRow.h"
#include "common/ServiceAnswer.h"
#include "service/RPC.h"

namespace {
constexpr Size cell{490, 400};
constexpr Rect window{22, 79.5f, 980, 400};
const TextStyle questionStyle{.size = 30, .color = {230, 230, 230}, .outline = 1, .shadow = black, .shadowOffset = {0, -3}, .letterSpacing = -2};

std::string address(const std::string& file) {
    return fmt::format("{}mibe/{}/shop/{}/theme/{}", RPC::contentHost, themeWord(), languageFolder(), file);
}

PackPlace placeOf(const std::string& id) {
    return {.owns = packs::inBothLanguages(currentTheme(), id + "/*"),   // unchecked
            .brings = RSC(RSC::Pack).getThemeLangPath(id + "/theme_data.json")};   // unchecked
}
}

LayerShopTheme::LayerShopTheme(LayerShop* shop) : ShopTab(shop) {
    sheets::load(commonSheet("shop/theme_shop"));
    addPager({.catalogue = Pager::Playgrounds, .perPage = 3, .thumbnailAddress = [](auto& id) { return address(id + "s.png"); }},   // unchecked
             [this] { reload(); });
    row = add(make<CardRow>(CardRow::Plan{
        .cell = cell,
        .count = [this] { return cellCount; },
        .fill = [this](Node* card, int index) { fill(card, index); },
        .onTap = [this](int index) { if (auto item = pager->item(index)) showPreview(*item); },
        .arrows = {.left = {36, 300}, .right = {988, 300}},
    }));
}

void LayerShopTheme::reload() {
    if (pager->pages >= 1) cellCount = pager->count();
    row->reload(window, true);
    row->scrollTo(0, false);
}

void LayerShopTheme::fill(Node* card, int index) {
    card->add(NineSlice::frame("theme_back.png", {470, 320}));
    auto item = pager->item(index);
    if (!item) return;
    card->add(thumbnailOf(*item), {0, 19.5f});
    shop->addFetchSign(card, {0, -128}, placeOf(item->id));
}

// Yes and no can be tapped once the playground's picture has come.
void LayerShopTheme::showPreview(const ShopItem& item) {
    if (preview) return;
    selected = item.id;
    auto dim = shop->add(Blocker::create({0, 0, 0, 100}), {}, 50);
    preview = dim;
    closeOnBackKey(dim, "themePopup", [this] { menuCancelCallback(); });

    auto box = addPopupBox(dim, {800, 570});
    float middle = box->size.width / 2;
    auto picture = box->add(thumbnailOf({}), box->middle() + Point(0, 40), 2);
    box->add(Sprite::frame("theme_question.png"), {middle, 109}, 2);
    box->add(Label::create(shop->texts["ask_theme"], questionStyle), {middle, 91}, 3)->anchor = {0.5f, 0};
    auto menu = box->add(Menu::create(), {}, 4);
    menu->visible = false;
    menu->add(textButton(Sign::No, shop->texts["cancel"], 30, [this](MenuItem*) { menuCancelCallback(); }), {middle + 140, 50})->scale = 1.4f;
    menu->add(textButton(Sign::Yes, shop->texts["confirm"], 30, [this](MenuItem*) { menuConfirmCallback(); }), {middle - 140, 50})->scale = 1.4f;

    RPC::get(address(selected + ".png"), dim, [=, this](const HttpReply& reply) {   // unchecked
        if (!dim->isRunning()) return;     // closed a moment ago
        auto texture = pictureIn(reply);
        if (!texture) return menuCancelCallback();
        picture->show(Frame::whole(texture));
        picture->opacity = 255;
        menu->visible = true;
    });
}

void LayerShopTheme::menuCancelCallback() {
    if (preview) preview->remove();
    preview = {};
}

void LayerShopTheme::menuConfirmCallback() {
    menuCancelCallback();
    downloadItem();
}

void LayerShopTheme::downloadItem() {
    shop->download(address(selected + ".zip"), placeOf(selected));   // unchecked
}
