#pragma once
#include "play/GameScene.h"
#include <deque>

// The child drives a train past animals and birds. Those who hold up a ticket hop aboard at a tap, until all eight seats are taken.
class GameTrain : public GameScene {
public:
    bool init() override { return GameScene::init({.itemSlots = 8}); }
    void gameBegin() override;
    void decorateEnding(Sprite*) override;

private:
    void initGame();
    void makeBg();
    void addStrip(int layer, const std::vector<std::string>& tiles);
    void characterSchedule();
    void makeBird(bool marked);
    void makeAnimal(bool marked);
    Sprite* addCharacter(const std::string& frames, float frameSeconds, int number, Point at, int z);
    void removeCharacter(Sprite*);
    void tapCharacter(Sprite*);
    void enterTrain(Sprite*);
    void cardAnimation(Sprite* passenger);
    void makeRepeatSound();

    int whistleCounter = -1, ticketCountdown = 0, boardedCount = 0;
    std::vector<int> passengers;                   // by seat
    std::deque<int> birdQueue, animalQueue;        // still to come
    std::vector<Ref<Sprite>> characters;           // passing by, the oldest first; a tag is the number of its card
    Ref<Layer> trainLayer;
};
