#pragma once
#include <algorithm>
#include <cstdlib>
#include <random>

// Games draw with the C library's rand(). They seed it through `seedRandom`, which takes the clock,
// or always the same number once a test has fixed it.
void seedRandom();
void fixRandomSeed(unsigned seed);

inline bool coin() { return rand() & 1; }
inline int dice(int sides) { return rand() % sides; }  // 0 to sides - 1

// All shuffles of the process share one generator that is never seeded: orders repeat from launch
// to launch, and go on between games.
std::mt19937& shuffler();
template <class List> void shuffle(List& list) { std::shuffle(std::begin(list), std::end(list), shuffler()); }
