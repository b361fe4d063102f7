#pragma once
#include "shop/ShopScreen.h"

class LayerPhotoZone;
class Pager;

// The photo frames that can be fetched, six to a page, in front of the photo zone.
class LayerPhotoZoneShop : public ShopScreen {
public:
    LayerPhotoZoneShop(LayerPhotoZone*, int tab);
    void menuHomeCallback(MenuItem* = nullptr) override;
    void onSuccess() override;

private:
    void showSlot(int index);
    void menuSelectedCallback(const std::string& name);
    LayerPhotoZone* zone;
    int comingTab = 0, zoneTab = -1;       // of the frame that is coming, and of the last that has come: the photo zone will show it
    Pager* pager;
    Menu* slots;
};
