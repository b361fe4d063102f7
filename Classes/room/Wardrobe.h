#pragma once
#include "Util.h"
#include "common/FileData.h"
#include "draw/Sprite.h"

class CardRow;
class LayerMyRoom;
class Menu;
class MenuItem;

// The clothes of one character, and the figure that tries them on. It is pale and bare as long as nobody is in the slot.
class Wardrobe : public Layer {
public:
    Wardrobe(LayerMyRoom*, int slot);
    void openAtWornItem();
    void refreshData();
    void enable(bool on);

private:
    bool isEmpty() const;                  // nobody to dress
    IndexData& who() const;
    void findBodyItem(int category);
    void showTab(int category);
    void scrollToWornItem(bool glides);
    void menuItemListCallback(int category);
    void tableCellTouched(int index);
    void menuShopCallback();
    void makeAvatar();
    LayerMyRoom* const room;
    const int slot;
    Sprite* panel;
    Menu* menu;
    std::array<MenuItem*, 4> clothesTabs;
    CardRow* clothesRow;
    Node* bareHangers;
    std::vector<FileData> clothes;
    int clothesTab = 0;
    Ref<Skeleton> avatar;
};
