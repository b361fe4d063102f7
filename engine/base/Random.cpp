#include "base/Random.h"
#include <random>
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

uint32_t Shuffler::operator()() {
    static std::mt19937 numbers;
    return uint32_t(numbers());
}
