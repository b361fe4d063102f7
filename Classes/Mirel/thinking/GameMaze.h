#pragma once
#include "Mirel/thinking/ThinkingGame.h"
#include "task/DragBody.h"

// A small figure with the child's own face follows the finger through a maze, stops at its walls, finds two friends
// and takes them to the door. Four mazes make a play.
class GameMaze : public ThinkingGame {
public:
    GameMaze() { customs.titleSeconds = 3; }
    bool init() override;

private:
    struct Walker {
        Ref<Node> node, figure;    // what walls stop, and what is seen of it
        Ref<Sprite> body;
        Ref<Pull> pull;            // the friends' stays slack: they hang on ropes
        int number = 0;            // its pictures
        char pose = 0;
        bool joined = false;       // the friends: is it in tow?
        float lastX = 0;
    };
    struct Poses {
        char stand, right, left, finish;
    };
    static const Poses& posesOf(const Walker&);

    void initGame() override;
    int mapNumber() const { return mapOrder[stageIndex]; }
    void makeBg() override;
    Walker makeWalker(int number, Point at, int z);
    void show(Walker&, char pose);
    void walk(Walker&);

    bool touchBegan(const Touch&);
    void touchMoved(const Touch&);
    void letGo();
    std::optional<Point> meant(Point at) const;
    void pull(bool on);
    bool pickUpFriends();
    void pickUp(int friendIndex);
    void stepOn(float dt);

    void arriveAtDoor();
    void cardAnimation();

    std::vector<int> mapOrder, pairOrder;
    int pair = 0;                  // of friends, in this maze

    Ref<Sprite> ground, door;
    Walker hero, friends[2];
    Ref<Node> lastInTow;

    bool touchEnabled = false, dragging = false, moving = false;
    int pickUps = 0;
    float idleTime = 0, walkSoundTime = 0;
    Point touchBegin, touchNow;
};
