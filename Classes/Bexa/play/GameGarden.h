#pragma once
#include "Bexa/play/HoseGame.h"

// Six beds of five buds each. What is watered swells, and blooms.
class GameGarden : public HoseGame {
public:
    bool init() override { return HoseGame::init({.itemSlots = 6}); }

private:
    void initGame() override;
    void makeBg() override;
    void plantBed(Node* page, float x);
    bool waterCheck(Point drop) override;
    void bloom(Ref<Sprite> bud);
    void finishBed();
    void moveOn();

    std::vector<int> flowerIds;        // the kind of each bed. Every play adds all kinds once more, so later ones may repeat
    struct Bed {
        Ref<Sprite> fence;
        std::vector<Ref<Sprite>> buds;     // those not yet in bloom
    };
    std::vector<Bed> beds;
    int bed = 0, bloomed = 0;
    float pageWidth = 0;
    Ref<Node> garden;
};
