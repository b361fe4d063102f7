#pragma once
#include "Mirel/thinking/ThinkingGame.h"
#include "task/Drag.h"

struct GameColorInfo {
    enum Kind { Vessel, Plate, Bunch };    // things fall into it, fall onto it, or are tied to it
    int number;
    Kind kind;
    Point character, child;
    std::vector<Point> targets;
    std::vector<std::string> colours;
    std::vector<Point> bubbleSpots, dropSpots;
};

// A friend wishes for one colour. Four of nine things have it, and the child carries those over.
class GameColor : public ThinkingGame {
public:
    GameColor() { customs.cardsSpeakAgain = true; }
    bool init() override;
    void gameBegin() override;

private:
    enum Mood { AtRest, Reacting, Complete };

    GameColorInfo& info() { return pictures[stageIndex]; }
    void initGame() override;
    void makeBg() override;
    void makeTarget(Node* on);
    void chooseColour();
    void makeBubbles(Node* on);

    bool touchBegan(const Touch&);
    bool isGiven(Point at) const { return dropZone.has(at) || character->box().has(at); }   // to the friend itself, too
    bool drop(int bubble, bool isOverTarget);
    void refuse();
    void accept(Sprite* bubble);
    void land();
    void winCard();
    void calmDown();

    struct Bubble {
        Ref<Sprite> sprite;
        bool isAsked;
    };
    std::vector<GameColorInfo> pictures;
    std::vector<std::string> askedColours;     // in this play; the last is asked now
    std::vector<Bubble> bubbles;
    std::vector<Ref<Sprite>> strings;          // of the bunch
    Ref<Sprite> target, refusalMark;
    Ref<Skeleton> character, hero;
    Drag drag;
    Rect dropZone;
    Mood mood = AtRest;
    int rightDrops = 0, placed = 0;
    int praiseId = effects::none;
    bool isReady = false;
};
