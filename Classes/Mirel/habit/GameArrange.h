#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// Ten things lie on the floor of one of two rooms. Each snaps into its outline as soon as the child brings it there.
class GameArrange : public EverydayGame {
public:
    GameArrange() { customs.cardsSpeakAgain = true; }
    bool init() override;
    void gameBegin() override;

private:
    void pickUp(Point finger);
    void carry(Point finger);
    void letGo();
    void snapIn(Node* place);
    const char* suffix() const { return layout == 2 ? "s" : ""; }   // in the names of the room's frames

    int layout = 1;
    int placedCount = 0;
    std::array<char, 10> variant{};    // each object's look, 'a' or 'b'
    Ref<Layer> placeLayer, objectLayer;
    Ref<Node> selectedObject;
    Point grabOffset;
};
