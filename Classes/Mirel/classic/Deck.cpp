/*
 * Deals hands from a shuffled pile, and when it runs short, mixes the played cards and goes on
 * from the front.
 */
#include "Mirel/classic/Deck.h"
#include "task/Draws.h"
#include <span>

Deck::Deck(int size, int hand, int lowest) : cards(shuffledNumbers(lowest, size)), hand(hand) {}

std::vector<int> Deck::deal() {
    int left = int(cards.size()) - position;
    std::vector<int> dealt(cards.begin() + position, cards.begin() + position + std::min(left, hand));
    if (left >= hand) {
        position += hand;
        return dealt;
    }
    // With 26 cards and hands of 10, the third deal takes the last 6, mixes the 20 played and adds
    // 4. The 6 are left out of the mixing, so none comes twice in that hand.
    auto played = std::span(cards).first(position);
    shuffle(played);
    position = hand - left;
    dealt.insert(dealt.end(), cards.begin(), cards.begin() + position);
    return dealt;
}

std::vector<int> Alphabet::deal() {
    auto letters = Deck::deal();
    if (++playCount == 2) position = 20;          // the third play begins with the last two letters of the second
    return letters;
}
