#pragma once
#include "Bexa/BexaGame.h"
#include <deque>

// The child's train rolls past its passengers. Whoever holds a ticket may get on, even from a helicopter.
class GameTrainBexa : public Outing {
public:
    bool init() override { return BexaGame::init({.itemSlots = 10}); }

private:
    void initGame() override;
    void makeBg() override;
    void decorateEnding(Sprite*) override;
    void makeTrain();
    void bounceRiders();
    void makeCharacter();
    void sendWalker(int id);
    void removeCharacter(Ref<Sprite> walker);
    void sendHelicopter(int id);
    void endHelicopter();
    void giveTicket(Sprite* passenger);
    bool touchBegan(const Touch&) override;
    void takeFromHelicopter();
    void ticketAnimation(Ref<Sprite> passenger);
    void sitDown(Sprite* passenger);
    void refuse(Sprite* walker);

    std::deque<int> waitingIds;        // neither on the screen nor seated
    std::vector<Ref<Sprite>> walkers;  // tagged with their ids, and named "ticket", "wrong" or not at all
    std::vector<int> riders;           // by their seats
    int seatedCount = 0;
    int ticketsLeft = 0;               // those on the screen come back if nobody taps them
    bool isTicketDue = false, isHelicopterDue = false;
    int helicopterSound = effects::none;
    Ref<Skeleton> train, helicopter;
    Ref<Sprite> flier;                 // in the helicopter, if anybody is
};
