#pragma once
#include <vector>

// Items come along, five of each card; five of one card taken in a row win it, and ten won cards end the play.
// Cards are counted from 0 here: which letter or picture each stands for is the game's own business.
class LetterRun {
public:
    // Once ten cards have come by, those that aren't won yet come round again.
    enum SecondRound { FromTheFirstCard, FromTheEleventh };
    explicit LetterRun(int cards = 11, SecondRound = FromTheFirstCard);

    int getNextItem();                            // the card of the next item to lay
    bool take(int card);                          // true: that wins it
    bool isOver() const { return won == 10; }

private:
    static constexpr int inARow = 5, firstRound = 50;
    std::vector<bool> collected;
    int cardIndex, cardItemCount = 0;
    int currentCard = 0, hitsLeft = inARow, won = 0;
};
