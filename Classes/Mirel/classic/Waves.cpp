#include "Mirel/classic/Waves.h"
#include <algorithm>

void Waves::send(int toCatch, int others) {
    uncaught = std::max(1, toCatch - forgiven);
    stillOut = toCatch + others;
}

bool Waves::catchOne() {
    if (--uncaught != 0) return false;
    won.set(atStake);
    if (forgiven > 0) forgiven--;
    return true;
}

bool Waves::oneIsGone() {
    if (--stillOut > 0) return false;
    if (areAllWon()) return true;
    if (!won[atStake]) forgiven++;
    do atStake = (atStake + 1) % int(won.size());
    while (won[atStake]);
    return true;
}
