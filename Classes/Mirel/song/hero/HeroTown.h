#pragma once
#include "Mirel/song/SongStageGame.h"
#include "layer/TileGame.h"

// Animals call for help from the windows of a town, one at a time, and the hero runs to wherever the child taps. Rascals
// cross the streets and bump into the hero, unless a star has given it wings. The eighth rescue is the last.
class HeroTown : public SongStage {
public:
    void build() override;
    int rescuedCount = 0;
    bool animalReady = false;                  // it has come up, and can be rescued
    bool isSuper = false;
    Node* walker() const { return walkers[isSuper]; }

private:
    void setObject();
    void CreateCharacter();
    void CreateEnemy();
    void sendFriend(int k);

    bool began(const Touch& touch) override { return (isSuper || !friendMeeting) && walkTo(touch.at); }
    bool walkTo(Point);
    bool setMotion(float toTheRight);
    void follow(const std::vector<const MyTile*>& path);
    void placeMarker(Point goal, Point tap, bool markerPulledDown);
    void removeMarker();
    void halt();

    void gameSchedule_check(float dt);
    void sortWalker();
    void showAnimal();
    void closeWindow();
    void showPowerItem();
    void catchPowerItem();
    void endSuperForm();
    void bump(int k);
    void friendLeaves(int k);
    void heroRecovers();
    bool isWithinReach(Node* window) const;
    void rescue();
    void finishTown();

    Skeleton* figure() const { return isSuper ? superHero : hero; }
    Ref<Sprite> townBackground, destinationMarker, shownAnimal;
    Ref<TileGame> townGrid;
    std::vector<Ref<Sprite>> townObjects;
    std::vector<Ref<ScrollView>> townWindows;
    Ref<ScrollView> openWindow;                // of the last animal, even when that has gone
    std::array<Ref<Node>, 2> walkers;          // they carry the hero on foot, and in the air
    Ref<Skeleton> hero, superHero, powerItem;
    std::array<Ref<Skeleton>, 3> friends;
    std::array<bool, 3> friendActive{};
    std::vector<int> animalPool{0, 1, 2, 3, 4, 5, 6, 7};
    float animalTimer = 0;
    int walkAnim = 0;
    bool walkAnimSet = false, nearTap = false;
    bool friendMeeting = false, heroBlinking = false;
};
