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
    void showSlot(int index);              // once its picture has come
    void clearSlot(int index);
    void menuSelectedCallback(const std::string& name);
    LayerPhotoZone* const zone;
    const int zoneTab;                     // which it shows behind this
    bool hasNewFrame = false;
    Pager* pager;
    Menu* slots;
};
