#pragma once
#include "Mirel/classic/ClassicGame.h"
#include <deque>

// Kukku the magician thinks of a wand. Wands float by in bubbles, and three balls pop one: the right wand changes his costume.
class GameMagic : public ClassicGame {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    struct Bubble {
        Ref<Sprite> picture;
        int wand, hitsLeft;
    };
    void gameSchedule(float dt);
    void nextKukItem();
    void dress(int costume);
    bool throwBall(const Touch&);
    void resetThrow();
    void resumeBodyAnimation(float lean);
    Node* bubbleUnder(Point finger) const;
    void checkWand(Point ball, const Node* aimedAt);
    void rightWand();
    void wrongWand();
    void pop(Node* bubble, float wandScale);

    Ref<Sprite> magician, magicianShadow, thoughtBubble, wantedPicture, kid;
    Ref<Layer> bubbleLayer;
    std::deque<Bubble> bubbles;                   // not yet popped, the oldest first
    std::vector<int> wantedOrder;
    std::vector<int> wandList;                    // for the bubbles: every wand once in ten
    std::optional<int> wantedWand;
    int costume = 0, rightWands = 0, spawnCount = 0;
    float spawnTimer = 0;
    bool isThrowAllowed = true;
};
