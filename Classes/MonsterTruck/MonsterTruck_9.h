#pragma once
#include "Bexa/Town.h"
#include <deque>
#include <map>

// A truck bounces up a tower of belts, towards the side where a finger is held. Four of a kind make a new part for it;
// with all six it flies to the moon.
class MonsterTruck_9 : public GameScene {
public:
    MonsterTruck_9() { customs = truckCustoms(); }
    bool init() override;
    void gameBegin() override;

    enum State { Falling, Rising, Thrown, Flying, Leaving } state = Rising;

private:
    struct Belt {
        Ref<Sprite> sprite, item;                 // the item's tag is the number of its part, or `spring`
        float height = 0;                         // in the world: where the truck lands, however the belt bobs
    };
    struct Section {
        Ref<Node> picture;
        std::vector<Belt> belts;
    };

    void SetObject();
    void CreateCharacter();
    void perform(int animation, bool loop, int track);
    void hideMissingParts();
    void steer(int direction);
    void update(float dt);

    // The field
    void makeBg(int number);
    Ref<Node> sectionPicture(int number);
    Ref<Node> stacked(std::initializer_list<const char*> pictures);
    Ref<Sprite> nextItem();
    void nextBeltAnimation(Sprite* belt, Ref<Sprite> item);
    void stream();
    int newestSection() const { return sections.rbegin()->first; }

    // The climb
    void jumpAnimation();
    void checkBelt();
    void land(const Belt&);
    void take(Ref<Sprite> item);
    void pullIn(Ref<Sprite> item);
    bool completes(int part, int sparkleKind);
    void showCard(int part);
    void throwUp();
    void flightGoesOn(const TrackTime&);
    void soar(Point truckBy, float worldBy);

    // To the moon
    void finishAnimation();
    void flyOff();

    Ref<Layer> _beltLayer;                        // the world, which sinks as the truck climbs
    std::map<int, Section> sections;              // by their numbers, from the ground up
    Ref<Skeleton> _truck;
    Ref<Sprite> _arrowLeft, _arrowRight;
    int _truckIdx = 0, _moveDir = 0;
    bool _isTouchEnable = false;

    std::deque<int> _partOrder;
    std::array<int, 7> _pickCnt{};                // by the part's number
    int _placeCnt = 0, _springCnt = 0, _completeCnt = 0;
    int roofSection = INT_MAX;                    // where the factory ends and the sky begins
};
