#pragma once
#include "Mirel/episode/Episode.h"

// Mirel's apron shop. Five friends come in, one after the other, and each wishes for an apron from the table in exchange for
// the one it wears.
class GameMirel04_24 : public Episode {
public:
    bool init() override { return Episode::init({.itemSlots = 5, .sheets = {"data_item"}, .itemPopupClass = 0}); }
    void gameBegin() override;

private:
    struct Customer {
        char letter;                           // of its frames
        const char* name;
        Point inEnding;                        // the picture shows them all without an apron,
        float sizeInEnding;
        Ref<Frame> favourite = {};             // and each puts on the one that the child has found
    };
    enum Mood { Calm = 1, Glad, Sad };
    Sprite* addPiece(Node* on, Point at);
    void makeCharacter();
    void makeWish();
    void playSteps();
    void choose(Point);
    void showMood(Mood);
    void changeItem();
    void exitCharacter();
    void decorateEnding(Sprite*) override;

    std::vector<Customer> customers;
    std::vector<int> numbers;                  // of the pieces not yet seen
    std::vector<Ref<Sprite>> pieces;           // on the table; a piece's tag is its number
    Ref<Sprite> host, character, shadow, bubble, worn, wanted;
    int served = 0;
    bool isPlayEnabled = false;
};
