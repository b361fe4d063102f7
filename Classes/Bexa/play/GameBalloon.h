#pragma once
#include "Bexa/BexaGame.h"
#include <deque>

// Vehicles come to the child's balloon stall, and each hopes for a balloon of its own colour.
// Vehicles, colours, balloons and cards share the numbers 1 to 8; only four of them have a button.
class GameBalloon : public Outing {
public:
    bool init() override { return BexaGame::init({.itemSlots = 8}); }

private:
    enum Mood { Resting = 1, Happy, Sad };        // also the names of everybody's animations
    static constexpr int noColour = -1;

    void initGame() override;
    void makeBg() override;
    void queueVehicle(int number);
    void menuCallBack(MenuItem* button);

    void sendVehicle();
    void arrive(Skeleton* vehicle, float seconds);
    void rejoice(Skeleton* vehicle);
    void regret(Skeleton* vehicle);
    void vanish(Skeleton* vehicle);
    void feel(Mood, int track);

    int cardsWon = 0, chosenColour = noColour, regretId = effects::none;
    bool isEndNear = false;
    std::vector<int> colours;
    std::deque<Ref<Skeleton>> vehicleQueue;
    Ref<Sprite> background, balloon;
    Ref<Skeleton> companion, kid;
    Mood mood = Resting;                          // the kid's
};
