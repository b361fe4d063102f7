#pragma once
#include "draw/Canvas.h"
#include "play/GameScene.h"

// The child saws, hammers and paints, and then puts a bed together for two friends. The next play builds the other bed.
class GameCarpenter : public GameScene {
public:
    bool init() override;
    void gameBegin() override;

private:
    enum Step { Saw, Hammer, Paint, Assemble, Done };
    struct Build;
    const Build& plan() const;

    void makeStep();
    void finishStep();
    void listen(std::function<void(Point)> down, std::function<void(Point)> moved = {}, std::function<void()> lifted = {});
    void addBackground(const std::string& file) { playLayer->add(packSprite(file), middle()); }

    void makeSaw();
    void saw(Point finger);

    void makeHammer();
    void swing();
    void swung();

    void makePaint();
    void drawBrush(Point finger);

    void makeAssembly();
    void pickPiece(Point finger);
    void carryPiece(Point finger);
    void placePiece(int slot);
    void putPieceBack();

    int build = 1;                                 // or 2
    Step stepIndex = Saw;
    int stepCount = 0;                             // strokes, swings or pieces so far
    bool touchOn = false;
    Ref<Layer> playLayer;                          // of this step

    int sawSide = 0;                               // of the last stroke: -1 or 1; 0 once the finger has lifted
    Ref<Sprite> sawSprite, cutLine, plankEnd, sawdust;
    Ref<Skeleton> carpenter;
    Ref<Canvas> stencilTexture;
    Point brushLast;
    std::vector<Point> checkPoints;                // not yet painted over
    std::vector<Ref<Sprite>> trayPieces, slotSprites;
    Ref<Sprite> heldPiece;                         // its tag is its slot
    std::vector<Ref<Skeleton>> customers;
};
