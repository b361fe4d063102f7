#pragma once
#include <bitset>

// Ten cards, each at stake in a wave of things: rabbits, fruits, cookies. Whoever catches all that count wins it.
// A card that is lost comes again when the others have had their turn.
class Waves {
public:
    void send(int toCatch, int others = 0);
    bool catchOne();                              // true: that has won the card
    bool oneIsGone();                             // caught or not. True: it was the last, and the next card is at stake

    int card() const { return atStake; }          // 0 to 9
    int cardsWon() const { return int(won.count()); }
    bool areAllWon() const { return won.all(); }

private:
    std::bitset<10> won;
    int atStake = 0, uncaught = 0, stillOut = 0;
};
