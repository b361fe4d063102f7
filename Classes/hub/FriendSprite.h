#pragma once
#include "Engine.h"

// One who wanders over the hub: a friend who lives there, or the child's own figure. It walks inside its own area,
// and can be lifted, thrown and tapped. The hub owns it and moves it with each step.
class FriendSprite {
public:
    enum State { Stand, Left, Right, LeftDown, RightDown, LeftUp, RightUp, Falling, Reacting };

    // A second skeleton is for those who look different when they walk to the right.
    FriendSprite(const std::string& json, const std::string& atlas, const std::string& json2, const std::string& atlas2, float scale);
    void stand(Node* shadows);             // where the container is; its shadow falls there
    void remove();                         // from the stage
    Skeleton* shown() const { return bodyRight && bodyRight->visible ? bodyRight : body; }
    bool isAt(Point world, bool byPaint) const;   // or within its box, much of which is clear

    void wander(float dt);                 // chooses what to do, walks, or falls
    void wait();                           // where it is, breathing
    void play(const std::string& animation, bool loop);
    void say(const std::string& sound);    // instead of what it said before

    // In a hand
    void hold(Point world);                // where the finger has hold of it
    void lift(Point to);                   // off the ground, with a jump
    void carry(Point to, bool lifted);
    void drop();                           // flies on as the hand moved
    void react(int number);                // 1 to 3
    void swing(float dt, bool hangs);      // from the hand; then it comes to rest

    void castShadow(bool followsFeet = true);
    void stretch(float wider);             // for a moment; below 0: taller

    Ref<Node> container;
    Ref<Skeleton> body, bodyRight;
    Ref<Sprite> shadow;
    Axes shadowSize = 1;                   // on the ground
    Point velocity;                        // points in a step
    State state = Reacting;
    float stateTimer = 0;                  // seconds left; in the air: less than 0, since it was let go
    float groundY = 0;                     // where it falls to
    int minX = 0, maxX = 0, minY = 0, maxY = 0;
    int listIndex = -1;                    // in the list of the child's characters
    bool airborne = false;                 // may roam high: its shadow stays below
    std::string voices[3], liftSound;
    int soundId = effects::none;

private:
    void decide();
    void walk(float dt);
    void fall(float dt);
    void head(State);
    void raiseDust();
    std::vector<Skeleton*> bodies() const;
    Point grip, behind, before;            // the hand's place in it; how far it is behind the hand; where it was
    float angle = 0, turning = 0;
};
