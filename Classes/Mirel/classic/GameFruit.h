#pragma once
#include "Mirel/classic/ClassicGame.h"
#include "Mirel/classic/Deck.h"
#include "Mirel/classic/Waves.h"

// Fennic tosses fruit into the air, and some things that are none. Whoever taps all the fruit of a wave into the basket wins its card.
class GameFruit : public ClassicGame {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;
    void decorateEnding(Sprite*) override;

private:
    enum class Kind { Right, Wrong, Taken };
    struct Fruit {
        Ref<Sprite> sprite;
        Kind kind = Kind::Taken;
    };
    void setFruit(bool first);
    void setFennicAnimation(const std::vector<int>& frames, float secondsEach);
    void touchFruit(Point finger);
    void refuse(Sprite*);
    void pick(Sprite*);
    void winCard();
    void countFruit();
    int item() const { return slotItems[waves.card()]; }

    Ref<Sprite> fennicSprite, backSprite, basketMarker;
    std::array<Fruit, 9> fruits;                  // one for each spot
    Deck itemList{14, cardsToWin, 1};
    std::vector<int> slotItems;
    Waves waves;
};
