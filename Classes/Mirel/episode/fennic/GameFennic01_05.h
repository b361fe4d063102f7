#pragma once
#include "Mirel/episode/Episode.h"
#include "task/Drag.h"

// A year of wishes. In each season two friends wish for opposites: one for the first thing of the shelf's series, one for the last.
class GameFennic01_05 : public Episode {
public:
    void gameBegin() override;

private:
    enum class Wish { Last, First, Other };
    struct Character {
        Ref<Skeleton> figure;
        const char* name;
        Wish wish;
        bool isServed = false;
    };
    struct Item {
        Ref<Sprite> picture;
        Wish fulfils;
    };
    void makeBg();
    void makeShelf(int scene, float delay);
    bool give(Item&, Point at);
    void winRound();

    std::array<int, 4> sceneOrder{0, 1, 2, 3};
    Ref<Layer> roundLayer;
    Ref<Node> hint, shelf;
    std::vector<Character> characters;
    std::vector<Item> items;
    Drag drag;
    int roundIndex = 0, giftCount = 0;
    bool isPlayEnabled = false;
};
