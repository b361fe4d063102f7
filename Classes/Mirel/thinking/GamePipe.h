#pragma once
#include "Mirel/thinking/ThinkingGame.h"

// One of the sixteen pieces. Its states are its quarter turns, counted from 1.
class PipeNode : public Sprite {
public:
    enum Kind { Corner = 1, Straight = 2 };
    PipeNode(Kind, int solution);

    void turn();                   // its state and its colour; the picture is turned by the game
    bool isOnPath() const { return solution != 0; }
    bool isCorrect() const { return state == solution; }

    const Kind kind;
    const int solution;
    int state;

private:
    int states() const { return kind == Corner ? 4 : 2; }
    void showState();
};

// Somebody is thirsty. The child turns pipes until they lead from the tank to the shower, and the water runs.
class GamePipe : public ThinkingGame {
public:
    bool init() override;

private:
    int sceneNumber() const { return sceneNumbers[stageIndex]; }
    bool isSolved() const;
    void initGame() override;
    void makeBg() override;
    void layPipes(Node* on, std::string_view grid);
    void invitePieces(bool on = true);
    bool touchBegan(Point at);
    void turnPiece(PipeNode*);
    Action wayOfTheWater() const;
    void runWater();
    void waterArrives(Node* water);

    std::vector<int> sceneNumbers, gridOrder;
    std::vector<Ref<PipeNode>> pieces;     // row by row, from the lower left
    Ref<Skeleton> hero, thirsty, outlet;
    bool touchEnabled = false;
    int waterSoundId = effects::none;
};
