#pragma once
#include "shop/LayerShop.h"

// The shop's clothes, five to a page, each with the child's own face in it. A tap fetches one into the wardrobe.
class LayerShopBody : public ShopTab {
public:
    explicit LayerShopBody(LayerShop*);
    void setSubject(int subject);          // as the wardrobe's tabs: 0 to 3
    void menuItemListCallback(int subject);

private:
    void fill(Node* card, int index);
    void downloadItem(const ShopItem&);
    std::vector<MenuItem*> subjectButtons;
};
