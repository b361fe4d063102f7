#pragma once
#include "Bexa/BexaGame.h"
#include "Bexa/job/ResidentWindow.h"
#include "task/Spray.h"
#include <deque>

// Four windows catch fire in turn, and ten residents wait to be rescued: by the hose, or all at once by the helicopter.
class GameFireTruck : public VehicleJob {
public:
    GameFireTruck() { customs.music = {"intro.mp3", "play.mp3", "end.mp3"}; }
    bool init() override { return BexaGame::init({.itemSlots = 10, .sheets = {"data_card"}}); }

private:
    enum Fire { Idle, Smoking, Burning, BurntOut };   // burnt out: its resident has withdrawn, and the flames stay as they were
    struct Flat {
        Ref<ResidentWindow> window;
        Ref<Skeleton> flame;
        Fire fire = Idle;
        int strength = 0;
        char resident = 0;                            // the letter of who can be rescued now
    };
    enum Jet { Unused, Spraying, Suspended };         // by the present touch

    void initGame() override;
    void makeBg() override;
    void makeJet();
    bool touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    void touchEnded(const Touch&) override;
    void switchJet(bool on);

    void startFire();
    void action1(Flat&);                              // a resident comes up,
    void action2(Flat&);                              // withdraws,
    void action3(Flat&, char resident);               // and leaves
    bool waterCheck(Point drop);
    void smoulder(Flat&);
    char rescue(Flat&);
    void showCard(char resident);
    bool isEverybodySafe() const;
    void finishAfter(float seconds);

    void callHelicopter(float seconds);               // until it comes
    void sendHelicopter();
    void rescueFromTheAir();

    int rescuedCount = 0;
    int jetSoundId = effects::none, fireSoundId = effects::none;
    std::deque<char> residentQueue;
    std::array<Flat, 4> flats;
    Ref<Sprite> background, nozzle;
    Ref<Skeleton> truck, hose, helicopter;
    Ref<Spray> spray;
    Jet jet = Unused;
    bool isHovering = false;
};
