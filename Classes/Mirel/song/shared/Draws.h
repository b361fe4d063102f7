#pragma once
#include "base/Random.h"
#include <vector>

// Throws a die until it has shown `count` different numbers, those that were there `already` among them.
inline std::vector<int> drawDifferent(size_t count, int sides, std::vector<int> already = {}) {
    while (already.size() < count)
        if (int drawn = dice(sides); std::ranges::find(already, drawn) == already.end()) already.push_back(drawn);
    return already;
}

template <class List> void swapAtRandom(List& list, int times) {
    for (int size = int(std::size(list)); times-- > 0;) {
        int one = dice(size), other = dice(size);
        std::swap(list[one], list[other]);
    }
}
