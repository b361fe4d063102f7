#pragma once
#include "Mirel/art/ArtGame.h"

// Five pairs of cards stand with their backs to the child, who turns two at a time. Four such stages, a cheer, and all over again.
class GameSameCard : public ArtGame {
public:
    bool init() override { return GameScene::init({.itemSlots = 4}); }
    void directPlay() override;
    void gameBegin() override;

    struct Card {
        Ref<Sprite> back, face;
        int value = 0;
        bool isMatched = false;
    };
    int stageIndex = 0, pairsFound = 0;
    std::array<Card, 10> cards;
    Card *hovered = nullptr, *first = nullptr, *second = nullptr;
    bool inputEnabled = false;

private:
    void initGame();
    void makeBg();
    void hover(Point at);
    void turn(Card&, bool faceUp, float delay);
    void open();
    void compare();
    void match(Card&, Card&);
    void allowInput();
    void beckon(bool on);
    void endStage();
    void endGame();
    void endGame2();

    std::array<char, 4> stageNames{};
    std::array<Ref<Layer>, 4> stageLayers;
};
