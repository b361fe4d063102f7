#pragma once
#include "Mirel/classic/ClassicGame.h"
#include "Mirel/classic/Waves.h"

// Rabbits pop out of nine holes with what they have dug up. Whoever bops all of a wave wins that vegetable.
class GameRabbit : public ClassicGame {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    enum class State { Hidden, PeekedOnce, PeekedTwice, Out };
    struct Rabbit {
        Ref<Sprite> sprite;
        State state = State::Hidden;
    };
    void setRabbit(bool first);
    void nextRabbitAnimation(Rabbit&);
    void popOut(Rabbit&);
    Action sinkAfter(float seconds, Rabbit&);
    void countRabbit();
    Rabbit* rabbitAt(Point finger);
    void swingHammer(Point finger);
    void hit(Rabbit&, Point finger);
    int item() const { return itemOrder[waves.card()]; }

    Ref<Sprite> kid;
    std::array<Rabbit, 9> rabbits;                // row by row, from the back
    std::vector<int> itemOrder;                   // by card
    Waves waves;
};
