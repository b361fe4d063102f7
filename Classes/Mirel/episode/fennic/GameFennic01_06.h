#pragma once
#include "Mirel/episode/Episode.h"

// Heavy and long, in the playground: friends climb on the seesaw until it is level with Mirel and Hulm, and then Fennic measures
// three toys with blocks, shoes and spades.
class GameFennic01_06 : public Episode {
public:
    void gameBegin() override;

private:
    struct Friend {
        const char* name;
        int weight;
        Point home;
        Skeleton *figure, *onPlank;            // of which one is seen
        Sprite* shadow;
        float height;
        int seat = -1;
    };
    void initGame();

    void makeFirstBg();
    Skeleton* addRider(const char* name, Point at, int z);
    Point onLevelPlank(Point at);
    void pickFriend(Point at);
    void carryFriend(Point at);
    void dropFriend(Point at);
    void seat(Friend&);
    void unseat(Friend&);
    void sendHome(Friend&);
    void levelled();

    void makeSecondBg();
    void restUnit();
    void pickUnit(Point at);
    void dropUnit(Point at);
    void count(Sprite* marker);
    void measured();
    char setLetter() const { return char('a' + measureOrder[measureRound]); }

    bool isPlayEnabled = false, seesawActive = true;
    Ref<Layer> balanceLayer, measureLayer;
    Ref<Node> hint;

    std::array<const char*, 6> nameKeys;
    std::vector<Friend> friends;
    Friend* draggedItem = nullptr;
    Ref<Sprite> plank;
    Ref<Skeleton> mirelSpine, hulmSpine;
    int plankWeight = 0;

    std::array<int, 3> measureOrder;
    Ref<Skeleton> presenterSpine;
    Ref<Node> bar, toy;
    Ref<Sprite> unitItem;
    std::vector<Ref<Sprite>> markerSprites, unitCopies;   // a marker leaves its list when it is counted
    int measureRound = 0;
    bool isUnitHeld = false;
};
