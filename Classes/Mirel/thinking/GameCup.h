#pragma once
#include "Mirel/thinking/ThinkingGame.h"

// A friend hides under one of three cups, the cups change places seven times, and the child says where the friend is.
class GameCup : public ThinkingGame {
public:
    bool init() override;
    void gameBegin() override;

private:
    void makeBg() override;
    void startMixing();
    void mixCup();
    void mixAnimation(Node* a, Node* b);
    void cupClick(MenuItem* cup);
    void showWhereItWas(MenuItem* tapped);
    void giveCard();
    int characterNumber() const { return characters[stageIndex] + 1; }

    std::vector<int> cupPictures, characters;
    std::array<Ref<MenuItem>, 3> cups;
    Ref<MenuItem> hidingCup;
    Ref<Menu> cupMenu;
    Ref<Skeleton> character;
    int swapCount = 0;
};
