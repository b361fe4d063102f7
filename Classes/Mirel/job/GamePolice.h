#pragma once
#include "Mirel/job/PoliceRoads.h"
#include "play/GameScene.h"

// Thieves and rabbits pop out of holes beside the roads. The child taps where its police car shall go, until eight thieves are caught.
class GamePolice : public GameScene {
public:
    bool init() override;
    void gameBegin() override;
    void decorateEnding(Sprite*) override;
    bool isSirenOn() const { return effects::isPlaying(sirenId); }

private:
    enum Direction { Left = 1, Up, Down, Right };
    enum Who { Thief, Rabbit };                    // a window's tag
    using Tile = PoliceRoads::Tile;

    void initGame();
    void makeBg();
    Node* layerAt(Point at) const { return at.y > H - 340 ? backLayer : frontLayer; }

    // Who comes out of the ground
    void thiefSchedule();
    void makeGround();
    void makeThief(Node* hole, Point at);
    void makeRabbit(Node* hole, Point at);
    Node* openWindow(Who, Ref<Sprite> picture, Point at);
    void removeThief(Node* window);

    // Catching
    bool carMeets(Rect window) const;
    void checkThief();
    void catchThief();
    void catchRabbit();
    void resumeCar();

    // Driving
    void moveCar(Point tap);
    void changeZOrder(int rowFrom, int rowTo);
    void carRotate(const Tile* from, const Tile* to);
    void finishMove();
    void haltCar();
    void animateCar();
    void bobFace(Point first, Point second);
    Point facePlace(int which) const;

    PoliceRoads roads;
    bool isForestMap = true, isCarStopped = false, isCarJumping = false;
    bool isPulled = false;                         // the car, to where it shall go
    bool isAfterThief = false;                     // he is meant: rabbits on the car's way are passed by
    Ref<Layer> backLayer, frontLayer;              // scenery above and below the middle road
    Ref<Sprite> carSprite, faceSprite;
    Direction direction = Left;
    std::optional<Point> haltedAt;                 // where it belongs while it jumps or shakes
    std::vector<Point> spawnPoints;
    std::vector<Ref<Node>> thiefList;              // windows that can be caught
    int appearanceCount = 0, thiefCount = 0, catchCount = 0, sirenId = effects::none;
};
