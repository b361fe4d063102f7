#include "base/Random.h"
#include <random>
#include <ctime>
#include <optional>

namespace {
std::optional<unsigned> fixedSeed;
std::mt19937 shuffles;
}

void seedRandom() { srand(fixedSeed ? *fixedSeed : unsigned(time(nullptr))); }

// Shuffles begin anew, too, or they would depend on the tests before.
void fixRandomSeed(unsigned seed) {
    fixedSeed = seed;
    srand(seed);
    shuffles = {};
}

uint32_t Shuffler::operator()() { return uint32_t(shuffles()); }
