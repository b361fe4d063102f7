#pragma once
#include <vector>

// More cards than a play needs. Each play is dealt the next ones, so that a child meets them all before any comes again.
class Deck {
public:
    Deck(int size, int hand, int lowest = 0);     // the numbers from `lowest` on, shuffled
    std::vector<int> deal();                      // when too few are left, those that have been played are shuffled and follow them

protected:
    std::vector<int> cards;
    int hand, position = 0;
};

// Eleven letters for each play; 0 is "a".
class Alphabet : Deck {
public:
    Alphabet() : Deck(26, 11) {}
    std::vector<int> deal();

private:
    int playCount = 0;
};
