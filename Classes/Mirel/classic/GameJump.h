#pragma once
#include "Mirel/classic/ClassicGame.h"
#include "Mirel/classic/Deck.h"
#include "Mirel/classic/LetterRun.h"

// Nemt bounces up a tower of clouds with the child inside, towards the side where a finger is held. Letters wait on the clouds.
class GameJump : public ClassicGame {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override { initGame(); }

    bool isStarted = false;                       // it has hopped in
    bool isFever = false, isGameOver = false;
    float baseHeight = 0;                         // where this bounce began; in a fever, where the rocket is

private:
    enum Direction { Left = -1, Straight, Right };
    struct Item : Sprite { bool isPulled = false; };   // a letter on its way to the rocket

    void initGame();
    bool steer(Point finger);
    void letGo();
    void holdButtonsStill();

    void layTower();
    void makeBackCloud();
    void makeCloud(int first);
    Item* makeItem(Point on);
    void nextCloudAnimation(Sprite* cloud, Ref<Item> item);

    void gameSchedule(float dt);
    void bounce(float dt);
    void land();
    void soar(float dt);
    void follow();
    bool isFarBelow(const Node*) const;
    bool isUnderFoot(const Node*) const;
    void checkCloud(Node*);
    void checkItems(float dt);
    bool checkItem(Sprite*);
    void pull(Item* item, float dt);

    void takeLetter(Sprite*);
    void takeFever(Sprite*);
    void becomeRocket(float height, float crouchSeconds, int shakes);
    void becomeRobot();
    void endFever();
    void flyToTheMoon(float from);

    Ref<Layer> worldLayer, backCloudLayer, cloudLayer, itemLayer;
    Ref<Sprite> topBack, robotNode, robotSprite, leftButton, rightButton;
    Ref<Node> standingCloud;
    Direction direction = Straight;
    Point steeredFrom;                            // where the finger was then
    float jumpPhase = 0;                          // 0 at take-off, 12 at the top; below 0 it rests
    float feverTime = 0;
    int landingLevel = 0;                         // 0: nothing is under its feet yet
    int nextCloudY = 0, nextBackCloudY = 0, itemsToFever = 0;

    Alphabet alphabet;
    std::vector<int> letters;                     // of this play, by card
    LetterRun letterRun;
};
