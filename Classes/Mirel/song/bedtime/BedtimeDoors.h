#pragma once
#include "Mirel/song/bedtime/BedtimeScene.h"

// Two wardrobe doors are pulled in from the sides. Of the four things on them, the friend wants its pyjamas.
class BedtimeDoors : public BedtimeScene {
public:
    using BedtimeScene::BedtimeScene;
    void build() override;
    struct Door {
        Ref<Sprite> sprite, handle, arrow;
        bool isIn = false;
    };
    std::array<Door, 2> doorList;              // left, right

private:
    void SetObject();
    void CreateCharacter();
    void touchBegan(Point) override;
    void touchMoved(Point) override;
    void touchEnded(Point) override;
    void carry(Point);
    void drop();
    void slide(int side, float toX, float pulled);
    bool isOnFriend(const Ref<Sprite>& thing) const;

    static constexpr int none = -1;
    std::array<Ref<Sprite>, 4> thingList;      // two on each door; the tag is the number of the picture
    int heldThing = none, heldDoor = none;
    Point thingHome;
    float doorGrabX = 0, doorGrabOffset = 0;
};
