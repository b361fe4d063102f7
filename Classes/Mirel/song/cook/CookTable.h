#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// Three friends ask for a piece of one of two cakes, or for water, and the child brings it, until both plates are empty.
class CookTable : public OneFingerStage {
public:
    void build() override;

    enum Wish { LeftCake, RightCake, Water, Nothing };
    struct Guest {
        int who = 0;
        Ref<Skeleton> figure;
        Wish wish = Nothing;
        Ref<Sprite> bubble;
        int requestDue = 0;                    // 0: not yet drawn
        float requestTimer = 0;
    };
    std::array<Guest, 3> friendList;           // by seat
    std::array<std::vector<Ref<Sprite>>, 2> plates;   // the pieces that lie on each
    bool stageTwoWon = false;

private:
    enum Move { Sit = 1, Ask = 3, Eat = 5, Cheer };

    void SetObject();
    void CreateCharacter();
    void randWaterTime();
    void ask(int seat);
    void forgetWish(Guest&);

    void touchBegan(Point) override;
    void touchMoved(Point) override;
    void touchEnded(Point) override;
    bool pickPiece(Point);
    void eatCheck(Point finger);
    bool offer(Guest&, Wish what);
    void clearPlate(int plate);
    void celebrate();

    Ref<Sprite> heldPiece, cup, cupSpot, hand, wrongMark;
    Wish held = Nothing;
    Point heldHome;
    std::array<bool, 2> plateDone{};
};
