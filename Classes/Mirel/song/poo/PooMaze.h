#pragma once
#include "task/DragBody.h"
#include "Mirel/song/shared/OneFingerStage.h"

// A little poo follows the finger through one of three windings of the gut. With both its friends in tow, the toilet opens.
class PooMaze : public OneFingerStage {
public:
    void build() override;
    void open() override { blockFor(2); }
    struct Item {
        Ref<Node> node;
        Ref<Skeleton> figure;
        bool isInTow = false;
    };
    int mazeLayout = 0;                        // from 1
    Ref<Node> holder;
    std::array<Item, 2> items;
    Ref<Skeleton> goalSkeleton;
    bool pickupPause = false;

private:
    enum Move { Stand = 1, Walk, Cheer, Greet };
    enum ItemMove { Wait = 1, Follow, Join, Rejoice };

    void SetObject();
    void CreateCharacter();
    void touchBegan(Point) override;
    void touchMoved(Point at) override { finger = at; }
    void touchEnded(Point) override;
    void follow();
    void pickUp(Item&, const Item& other);
    void win();

    Ref<Skeleton> character;
    Ref<Pull> dragJoint;
    Point finger;
};
