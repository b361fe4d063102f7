#pragma once
#include "Bexa/BexaGame.h"
#include <deque>

// The bus flies through space and fires by itself; the child steers. Each enemy carries a letter, which the beams fill.
// What the enemies do is in GameSpaceEnemies.cpp.
class GameSpace : public Outing {
public:
    GameSpace() { customs.music.play = "play.mp3"; }
    bool init() override { return BexaGame::init({.itemSlots = 10, .countDown = true}); }

protected:
    enum Beam { BexaBeam, QuonBeam, UpperBeam, LowerBeam };
    enum Item { Meteorite, Shield, Friend };
    enum EnemyState { Passing, Hittable, Defeated };
    static constexpr int enemies = 10;

    void initGame() override;
    void makeBg() override;
    void steer(Point by);
    void update(float dt);
    const char* busKey() const { return variant == 0 ? "bexa" : "quon"; }

    void makeBim(int kind);
    void removeBim(Sprite*);
    void testBeams();
    void cardAnimation();
    void takeLetter(Sprite* letter);

    void makeItem();
    void getItem();
    void endItem();
    void welcomeFriend();
    void dismissFriend();
    void raiseShield();
    void takeBlow(bool byMissile);
    void smashBusAnimation(bool byMissile);
    void flyOn(int fromTrack);

    bool isBoss() const { return defeatedCount == enemies - 1; }
    void enemyArrives();
    void planFlight();
    Action hover(float seconds);
    Action retreat(float y);
    void placeLetter();
    void missileAnimation();
    void removeMissile();

    int defeatedCount = 0, hitCount = 0, kindCursor = 0, letterNumber = 0;
    int mainBeamSoundId = effects::none, friendBeamSoundId = effects::none;
    float itemTimer = 0;
    EnemyState enemyState = Passing;
    const char* letterBone = "";                                    // of the enemy, where it carries its letter
    bool isCapturing = false;
    std::array<int, 3> kindOrder{};
    std::deque<int> letterQueue;
    std::vector<Ref<Sprite>> beams;
    Ref<Skeleton> bus, helper, shield, enemy, flash, missile;       // all but the bus: null while there is none
    Ref<Sprite> item, faintLetter;
    Ref<ProgressBar> letterBar;
};
