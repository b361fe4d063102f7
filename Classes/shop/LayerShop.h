#pragma once
#include "shop/Pager.h"
#include "shop/ShopScreen.h"

class CardRow;
class LayerShopBody;
class LayerShopTheme;

// The shop, in front of the hub or of my room: one tab with clothes, one with playgrounds. From my room, only one of them.
class LayerShop : public ShopScreen {
public:
    struct Visit {
        bool isForClothes, isFromRoom;
        int character, subject;            // who tries them on, a place in Util's list; and the clothes that it begins with
        std::function<void(bool hasDownloaded)> closed;
    };
    explicit LayerShop(Visit);
    static constexpr float lingers = 0.5f; // once it is closed, so that a second tap on "home" doesn't close my room, too

    void menuHomeCallback(MenuItem* = nullptr) override;
    void onSuccess() override;
    void loadingPopup(Node* on);           // unlike `showLoading`, it lets the back key through
    Ref<Frame> face0, face1;               // the character's: worn in front of the clothes, or behind them

private:
    void showTab(bool clothes);
    const Visit visit;
    bool hasDownloaded = false;
    LayerShopBody* clothesLayer = nullptr;   // once their tabs have been chosen
    LayerShopTheme* themeLayer = nullptr;
    MenuItem *clothesItem, *themeItem;
};

// A tab of the shop: a page of cards, which stays until the next one has come.
class ShopTab : public Layer {
public:
    Pager* pager = nullptr;

protected:
    explicit ShopTab(LayerShop* shop) : shop(shop) {}
    void addPager(Pager::Plan, std::function<void()> reload);
    static Ref<Sprite> thumbnailOf(const ShopItem&);   // the theme's friend stands in until it has come
    LayerShop* const shop;
    CardRow* row = nullptr;
};
