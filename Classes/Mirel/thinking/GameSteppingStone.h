#pragma once
#include "Mirel/thinking/ThinkingGame.h"

// The child lays numbered stones on their numbers in a river, and a friend hops across as far as they lie without a gap.
// Four friends cross in a play.
class GameSteppingStone : public ThinkingGame {
public:
    bool init() override;
    void decorateEnding(Sprite*) override;

private:
    struct Slot {
        Ref<Sprite> picture;
        int number = 0;
        bool isFilled = false;
    };

    void initGame() override;
    void makeBg() override;
    void makeStonesAndSlots();

    bool pick(const Touch&);
    void carry(const Touch&);
    void drop();
    bool fits(const Slot* slot) const { return slot && !slot->isFilled && slot->number == inHand; }
    void lay(Slot&);

    void allowTouch(bool);
    void goOn();
    void showOnly(Skeleton*, bool loops);
    void arrive();
    void giveCard();
    void endGame() { initEndingScene(); }

    std::vector<int> friendNumbers;
    Ref<Sprite> river, carried;
    Ref<Skeleton> waiting, hopping, arrived;
    std::array<Ref<Sprite>, 5> stones;
    std::array<Slot, 6> slots;
    int inHand = 0;                    // the stone's number; 0: none
    Slot* below = nullptr;             // what it is held over
    size_t nextSlot = 0;               // where the friend hops to next; behind the last one lies the far bank
    bool isTouchAllowed = false;
    int riverSoundId = effects::none;
};
