#pragma once
#include "room/LayerMyRoom.h"

class LayerMyStatus;
class Skeleton;

// The characters' tab: a card that adds a slot, then everybody, the newest first, then the empty slots.
class LayerMyRoomChar : public RoomTab {
public:
    explicit LayerMyRoomChar(LayerMyRoom*);
    LayerMyStatus* status = nullptr;       // while a character's sheet is open

    void reload();
    void addSlot();
    void setCharStatus(int listIndex);
    void refreshData();
    void deleteCharacter(bool onlyCharacter);
    static void nextAnimation(Skeleton*);  // stands for a while, or does something once; its tag remembers which
    static constexpr int acts = 3;         // tags below this are such acts

private:
    void fill(Node* card, int index);
    void tableCellTouched(int index);
    void open(int listIndex);
};
