#pragma once
#include "Mirel/song/dance/DanceStage.h"

// The child lays twelve colours in a row, and dances each as it is laid. Nothing can be wrong.
class DanceColours : public DanceStage {
public:
    void build() override;
    int slotCount = 0;                         // the colours that lie

private:
    void SetObject();
    void CreateCharacter();
    void ItemCall(int colour);
    void danceDone();
    Sprite* addTile(int colour);

    int lastColour = 0, colourSound = effects::none;
    bool isDancing = false, isQueued = false;
    std::vector<Ref<Sprite>> backdrops;
    Ref<Node> row;
    Ref<Menu> menu;
    Ref<Sprite> marker, preview;
    Ref<Skeleton> kid, partner;
};
