/*
 * Deals out cards five items at a time and counts unbroken runs of them: taking another card
 * starts the count afresh.
 */
#include "Mirel/classic/LetterRun.h"

LetterRun::LetterRun(int cards, SecondRound second) : collected(cards), cardIndex(second == FromTheEleventh ? 9 : -1) {}

int LetterRun::getNextItem() {
    int n = cardItemCount++, cards = int(collected.size());
    if (n < firstRound) return n / inARow;
    // Every fifth item moves on to the next unwon card, wrapping round: from -1 the search starts
    // at 0, from 9 at 10.
    if (n % inARow == 0)
        for (int ahead = 1; ahead <= cards; ahead++)
            if (int card = (cardIndex + ahead) % cards; !collected[card]) return cardIndex = card;
    return cardIndex;
}

bool LetterRun::take(int card) {
    if (card != currentCard) {
        currentCard = card;
        hitsLeft = inARow;
    }
    if (--hitsLeft > 0) return false;
    won++;
    hitsLeft = inARow;
    collected[card] = true;
    return true;
}
