#pragma once
#include "Mirel/classic/ClassicGame.h"
#include "Mirel/classic/Deck.h"
#include "Mirel/classic/LetterRun.h"
#include "task/CarRide.h"

// The child drives through the village and jumps at a tap: up to the letters, and over what lies on the road.
class GameCar : public ClassicGame {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override { initGame(); }

    bool isStuck = false, isSkid = false, isFever = false, isGameOver = false;
    CarRide ride;

private:
    // Twenty places along the road, used again and again: one half is laid anew while the car passes the other.
    enum Kind { Nothing, FeverItem, Letter, LowHurdle, TallHurdle, PassedHurdle };
    struct Slot {
        Kind kind = Nothing;
        int x = 0, y = 0;                         // along the whole road
        int number = 0;                           // a letter's card, or which tall hurdle
        bool isPulled = false;
        Ref<Sprite> sprite, shadow;
    };

    void initGame();
    void gameSchedule(float dt);
    void scroll(float by);
    void nextHouse();
    void layHalf(int first, int x);
    void lay(Slot&, int x);
    void pull(Slot&, float dt);

    void takeLetter(Slot&);
    void takeFever(Slot&);
    void skidOn(Slot&);
    void crashInto(Slot&);
    void rideOver(Slot&);
    void knockAway(Slot&);
    void useUp(Slot&);

    void setJump();
    void knockDown(int face);
    void bounce();
    void sitUp();
    void endSlide();
    void stuckAnimation(int recoilStep = 0);
    void endStuck();
    void endFever();
    void finish();
    void endGame1();

    Ref<TiledSprite> farBack, nearBack;
    Ref<Sprite> carSprite, carShadow, houseSprite;
    std::array<Slot, 20> slots;
    float distance = 0;
    bool secondHalfNext = false;

    Alphabet alphabet;
    std::vector<int> letters;                     // of this play, by card
    LetterRun letterRun;
    std::array<int, 7> houseNumbers{10, 2, 3, 4, 5, 7, 8};
    int houseCount = 0;
};
