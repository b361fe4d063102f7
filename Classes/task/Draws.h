#pragma once
#include "base/Random.h"
#include <numeric>
#include <vector>

// So many numbers from `first` on, in an order of chance.
template <class List = std::vector<int>> List shuffledNumbers(typename List::value_type first, size_t count) {
    List numbers(count);
    std::iota(numbers.begin(), numbers.end(), first);
    shuffle(numbers);
    return numbers;
}

// As many rounds of such numbers, each in an order of its own.
inline std::vector<int> shuffledRounds(int rounds, int first, size_t count) {
    std::vector<int> all;
    while (rounds-- > 0) std::ranges::copy(shuffledNumbers(first, count), std::back_inserter(all));
    return all;
}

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
