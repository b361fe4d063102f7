#pragma once
#include "Bexa/play/HoseGame.h"

struct ZooAnimalInfo {
    int card;
    const char* key;                   // its skeleton, and its call
    int house;
    Point place;                       // y from the top
    bool hasCall;
};

// Eight houses of the zoo are on fire, one after the other. The water cannon frees who lives there.
class GameZoo : public HoseGame {
public:
    bool init() override { return HoseGame::init({.itemSlots = 8}); }

private:
    enum Pose { Driving = 1, Spraying, Alarmed, Cheering };   // the hero's animations
    void initGame() override;
    void makeBg() override;
    void decorateEnding(Sprite*) override;
    void makeEnclosure();
    void pose(Pose);
    void raiseAlarm();
    void playCall();
    void hoseSwitched(bool on) override { pose(on ? Spraying : Alarmed); }
    bool waterCheck(Point drop) override;
    void rescueAnimal();
    void moveOn();

    std::vector<ZooAnimalInfo> animals;
    int current = 0;
    bool isRescued = false;
    int fireLeft = 255;                // of 255
    int fireSound = effects::none;
    Ref<Node> strip;                   // panels by their tags, with two enclosures on each
    Ref<Skeleton> animal, fire;
};
