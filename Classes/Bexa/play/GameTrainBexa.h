#pragma once
#include "Bexa/BexaGame.h"
#include <deque>

// The child's train rolls past its passengers. Whoever holds a ticket may get on, even from a helicopter.
class GameTrainBexa : public Outing {
public:
    bool init() override { return BexaGame::init({.itemSlots = 10}); }

private:
    struct Passenger : Sprite {
        Passenger(int id, Ref<Frame> pose) : id(id) { show(pose); }
        int id;
        Ref<Sprite> ticket;
        bool isRefused = false;        // for as long as it hops about it
    };
    void initGame() override;
    void makeBg() override;
    void decorateEnding(Sprite*) override;
    void makeTrain();
    void bounceRiders();
    void makeCharacter();
    void sendWalker(int id);
    void removeCharacter(Ref<Passenger>);
    void sendHelicopter(int id);
    void endHelicopter();
    void giveTicket(Passenger*);
    bool touchBegan(const Touch&) override;
    void takeFromHelicopter();
    void ticketAnimation(Ref<Passenger>);
    void sitDown(Passenger*);
    void refuse(Passenger*);

    std::deque<int> waitingIds;        // neither on the screen nor seated
    std::vector<Ref<Passenger>> walkers;
    std::vector<int> riders;           // by their seats
    int seatedCount = 0;
    int ticketsLeft = 0;               // those on the screen come back if nobody taps them
    bool isTicketDue = false, isHelicopterDue = false;
    int helicopterSound = effects::none;
    Ref<Skeleton> train, helicopter;
    Ref<Passenger> flier;              // in the helicopter, if anybody is
};
