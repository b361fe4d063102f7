#pragma once
#include "Bexa/BexaGame.h"
#include "Bexa/job/RoadMap.h"
#include <deque>

// Cars break down all over a map. The tow truck drives where the child taps, picks them up, and brings them to its garage.
class GameWrecker : public VehicleJob {
public:
    bool init() override { return BexaGame::init({.itemSlots = 8}); }
    struct Landscape;
    struct Spot {
        int column, row;
        bool operator==(const Spot&) const = default;
    };

private:
    enum Heading { West, North, South, East };
    struct Car {
        Ref<Sprite> picture;
        int kind;
    };

    void initGame() override;
    void makeBg() override;
    void makeTruck();
    void makeLandscape();
    bool isCity() const { return variant == 0; }
    const Landscape& landscape() const;

    bool touchBegan(const Touch&) override;
    void touchEnded(const Touch&) override;
    void moveCar(Point);
    void changeZOrder(int fromRow, int toRow);
    void carRotate(const PoliceTile* from, const PoliceTile* to);
    void animateTruck();
    void finishMove();
    void checkRoad();

    void makeCar();
    void setCarPosition();
    void removeCar(int kind);
    void pickUp(Car);
    void hitch();
    void deliver();

    RoadMap map;
    Heading heading = West;
    bool moveReady = true, isPulled = false;
    int driveSoundId = effects::none, deliveredCount = 0;
    std::deque<Spot> carSpots;
    std::deque<int> carKinds;                         // neither delivered, nor on the map
    std::vector<Car> cars;
    std::optional<Car> towed;
    Ref<Sprite> truck, garage, garageSign, bridge;
    Ref<Layer> backLayer, frontLayer;
};
