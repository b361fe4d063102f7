#pragma once
#include "GameScene.h"

// The child drives a bus: steers, plays with the dashboard, and stops for six friends who wait by the road.
// Then the six sit inside, and each wants to be looked after.
class GameBus : public GameScene {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    enum Driver { Bexa, Valo };
    enum Stage { Road, Inside };
    enum Side { Left, Right };
    enum Toy { Radio, Tv, TurnSignal };
    enum class Passenger { Free, Waiting, Calling, Served };
    enum class Step { Board, DriverSpeaks, Drive, EnterBus, TakeCard, GiveUp };

    void makeRoad();
    void makeInside();
    void callBackWithNo(Step);

    // On the road
    void drive(float dt);
    void makeCharacter();
    void addShadow();
    void addBump();
    void addAnimal();
    void addScenery(Side, bool busStop);
    void addPassenger(Side);
    void approach(Node*, Side, float size);
    void followTrack(Node*, Side);
    void haltRoad(bool);
    void steer(float dt);
    void brake(float dt);
    void missPassenger();
    void stopBus();
    void handleClickCallBack();
    void greetAnimal();
    void flipStick();
    void playToy(Toy);
    void toyIsIdle(Toy);

    // Inside
    void characterAnimation();
    void serve(Skeleton*);
    Skeleton* nextPassenger();

    bool touchBegan(const Touch&);
    void touchMoved(const Touch&);
    void touchEnded(const Touch&);
    void endGame();
};
