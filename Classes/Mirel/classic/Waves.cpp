/*
 * Counts each wave down twice: catches decide whether its card is won, departures when the next
 * unwon card is staked.
 */
#include "Mirel/classic/Waves.h"

void Waves::send(int toCatch, int others) {
    uncaught = toCatch;
    stillOut = toCatch + others;
}

bool Waves::catchOne() {
    if (--uncaught == 0) won.set(atStake);
    return uncaught == 0;
}

bool Waves::oneIsGone() {
    if (--stillOut > 0) return false;
    // Without this the search below would never end.
    if (areAllWon()) return true;
    do atStake = (atStake + 1) % int(won.size());
    while (won[atStake]);
    return true;
}
