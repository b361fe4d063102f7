#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// Five bedrooms, one after the other: the child puts out the lamp, and a friend falls asleep. Hulm and Wobin share a room.
class GameSleep : public EverydayGame {
public:
    GameSleep() { customs.music = {"intro.mp3", "play.mp3", "intro.mp3"}; }
    bool init() override { return GameScene::init({.itemSlots = 5}); }
    void gameBegin() override;

private:
    enum Character { Sisel, Mirel, Hulm, Gavi, Fennic, Wobin };
    struct Bed {
        Ref<Sprite> litRoom, lampOff, lampOn, propDark, propLit, extraLit;
        Ref<Skeleton> sleeper;
        bool lightOff = false, sleeping = false;
    };
    void makeSleepScene(int position);
    void makeBed(Layer*, int k, Ref<Sprite> darkRoom, Ref<Sprite> litRoom);
    void tryTurningOffLight(int k, const Touch&);
    void tryPlayingTouchReactionOfCharacter(Skeleton*);
    void turnOffLight(int k);
    void trySettingCharaterStateSleeping(int k);
    void moveViewToNextRoom();
    void movingViewCompleteCallback();
    void narrateRoom() { say("narr_char{}.mp3", roomOrder[currentRoom]); }
    const Bed& roommate(int k) const { return beds[k == Hulm ? Wobin : k == Wobin ? Hulm : k]; }   // their own, for who sleeps alone

    std::array<int, 5> roomOrder{Sisel, Mirel, Hulm, Gavi, Fennic};
    std::array<Ref<Layer>, 5> roomLayers;
    std::array<Bed, 6> beds;
    int currentRoom = 0;
    bool viewMoving = false;
};
