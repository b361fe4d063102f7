#pragma once
#include "Bexa/BexaGame.h"
#include "task/CarRide.h"
#include <deque>

// The child rides through the harbour town and jumps at a tap: up to the letters, and over what lies on the road.
// All four copies of a letter are its card. Oil starts a fever, in which nothing can go wrong.
class GameCarBexa : public Outing {
public:
    bool init() override;

    enum Mishap { None, Sliding, Bombed, Crashed };
    Mishap mishap = None;
    CarRide ride;
    bool isFever = false;
    int cardsEarned = 0;

private:
    enum Kind { Letter, Obstacle, Oil };          // an item's tag; its picture is named by its letter, or "banana", "bomb", "box"

    void initGame() override;
    void makeBg() override;
    bool touchBegan(const Touch&) override;
    void update(float dt);

    void startAnimation(int twentieths);
    void scroll(float pace);
    void scrollLayer(Node* layer, float pace);
    void halt();
    void park(Sprite* bystander);
    void swapBystanders();
    float hurry() const { return isFever ? 0.6f : 1; }

    void makeItem();
    Node* addItem(Kind, Ref<Node> picture, const std::string& name, float y);
    void aim(Node* item, float pace);
    void testItems();
    void itemCheck(Node* item);
    void endItemAnimation(Node* item);
    void unlist(Node* item);
    void countLetter(char letter, bool isCaught);
    void knockAway(Node* item);
    void burst(Node* item);

    void setJump();
    void setFever(bool on);
    void setSlide();
    void setBomb();
    void setCrashBox(Node* box);
    void crashAnimation(Ref<Node> box, int step);
    void suffer(Mishap);
    void slump(int face);
    void sitUp();
    void finishGame();

    int caught = 0, missed = 0, copiesSpawned = 0;
    bool isLetterNext = false;
    float spawnClock = 0, feverClock = 0, scrollFactor = 0;
    std::deque<char> letterPool;
    std::deque<int> vehicleNumbers;               // of the bystanders that aren't on the screen
    std::array<Ref<Sprite>, 2> bystanders;        // on the far layer, the nearer one first
    std::vector<Ref<Node>> items;                 // oldest first
    Ref<Node> farLayer, roadLayer;                // each as wide as one of its three pictures
    Ref<Sprite> vehicle, shadow;
};
