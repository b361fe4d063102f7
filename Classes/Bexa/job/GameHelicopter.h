/*
 * Holds the state that a touch game in two acts keeps between its callbacks. phase says which act
 * is on, and each act has its own queue of whose turn it is. Windows are handed round by
 * reference, so their vector must keep its size and order while actions run.
 */
#pragma once
#include "Bexa/BexaGame.h"
#include "Bexa/job/ResidentWindow.h"
#include <deque>

// The helicopter follows the finger to six friends, in a fire or in a flood. Then the child lets them down to the ambulance.
class GameHelicopter : public VehicleJob {
public:
    GameHelicopter() { customs.music = {"intro.mp3", "play.mp3", "end.mp3"}; }
    bool init() override { return BexaGame::init({.itemSlots = 6}); }

private:
    enum Phase { Rescuing, Landing };
    enum Seat { Free, Sliding, Waiting };
    struct Window {
        Ref<ResidentWindow> view;
        Seat seat = Free;
        int character = 0;                            // 1 to 6
    };
    struct Passenger {
        Ref<Skeleton> figure;
        int number;
    };

    void initGame() override;
    void makeBg() override;
    bool touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    void touchEnded(const Touch&) override;
    // Variant 0 is the fire, and other variants give the flood.
    bool isFire() const { return variant == 0; }

    void makeFireMap();
    void makeWaterMap();
    // Makes a new figure at each call, so none is shared between window and flight; 1 gives a and
    // 6 gives f.
    Ref<Skeleton> character(int number) const { return packSkeleton("air_1-2_{}", char('a' + number - 1)); }
    void makeCharacter();
    void scrollAction(Window&);
    void takeOff();
    void follow(float dt);
    void flyHome();
    void pickUp(Window&);
    void rescue(Window&);

    void makeEndingBg();
    void carry(Point);
    void letDown();
    void walkToAmbulance();
    void countBoarding();
    void takeBack();
    void showNextPassenger();
    void playFaceFigure(int face, const std::string& animation, bool loop, int track = 0);

    Phase phase = Rescuing;
    int doneCount = 0, windowCursor = 0, loopSoundId = effects::none;
    bool touching = false;                            // a finger leads the helicopter, or holds a passenger
    bool isResting = false, isOverTarget = false;
    Point fingerPos;
    Ref<Sprite> background, endingLayer;
    Ref<ProgressBar> hintBar;
    Ref<Skeleton> helicopter, ambulance, faceFigure, dropTarget;
    std::vector<Window> windows;
    std::deque<int> waitingChars;
    // The front is the one in hand; letting go in the wrong place moves it to the back.
    std::deque<Passenger> endingChars;
};
