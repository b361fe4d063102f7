#pragma once
#include "Mirel/classic/ClassicGame.h"

// Things lie all over the place. Friends come to the window, each thinking of one, and the child finds it.
// The plays take turns between Mirel's playroom and Fennic's beach.
class GamePuzzle : public ClassicGame {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;
    void decorateEnding(Sprite*) override;

private:
    void makeItems();
    void makePositions();
    void makeCharacters(float hintSeconds);
    void questItems();
    bool touchItem(Point finger);
    void callCard();
    void nextNumber();
    Sprite* character() const { return characterSprites[characterOrder[currentItem % characterOrder.size()]]; }

    int variant = 0;
    std::vector<int> itemNumbers;                 // the first ten are asked for
    std::vector<Ref<Sprite>> itemSprites;         // and these are they; null once found
    std::array<Ref<Sprite>, 8> characterSprites;
    std::vector<int> characterOrder;
    Ref<Sprite> kidSprite, thinkBubble, questPicture;
    int currentItem = 0;
};
