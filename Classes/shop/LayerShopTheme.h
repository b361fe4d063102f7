#pragma once
#include "shop/LayerShop.h"

// The shop's playgrounds, three to a page. A tap shows one large, and asks whether to fetch it.
class LayerShopTheme : public ShopTab {
public:
    explicit LayerShopTheme(LayerShop*);
    void menuCancelCallback();
    void menuConfirmCallback();

private:
    void reload();
    void fill(Node* card, int index);
    void showPreview(const ShopItem&);
    void downloadItem();
    int cellCount = 2;
    std::string selected;
    Weak<Node> preview;
};
