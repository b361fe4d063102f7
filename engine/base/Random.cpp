#include "base/Random.h"
#include <ctime>
#include <optional>

namespace {
std::optional<unsigned> fixedSeed;
}

void seedRandom() { srand(fixedSeed ? *fixedSeed : unsigned(time(nullptr))); }

void fixRandomSeed(unsigned seed) {
    fixedSeed = seed;
    srand(seed);
}

std::mt19937& shuffler() {
    static std::mt19937 one;
    return one;
}
