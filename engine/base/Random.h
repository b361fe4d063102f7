#pragma once
#include <algorithm>
#include <cstdint>
#include <cstdlib>
#include <iterator>

// Games take their random numbers from the C library's rand(). They seed it through `seedRandom`: from the
// clock, or with the number that a test has fixed.
void seedRandom();
void fixRandomSeed(unsigned seed);

inline bool coin() { return rand() & 1; }
inline int dice(int sides) { return rand() % sides; }  // 0 to sides - 1

// All shuffles of the process share one generator that is never seeded: orders repeat from launch
// to launch, and go on between games.
struct Shuffler {
    using result_type = uint32_t;
    static constexpr result_type min() { return 0; }
    static constexpr result_type max() { return ~0u; }
    result_type operator()();
};
template <class List> void shuffle(List& list) { std::shuffle(std::begin(list), std::end(list), Shuffler()); }
