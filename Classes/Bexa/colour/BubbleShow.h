#pragma once
#include "Bexa/colour/ColorTable.h"
#include "play/GameScene.h"

// The curtain opens, and things of the colour float in, in bubbles: three waves of nine that burst at the second tap, then a
// big one that takes ten. A wave that isn't cleared in time fades, and comes again.
class BubbleShow : public Layer {
public:
    BubbleShow(GameScene&, const ColorTable::Show&, std::function<void()> done);
    void open();
    void tap(Point);

private:
    void enterMiniCharacter();
    void makeBubble();
    void makeWave();
    void makeBigBubble();
    Sprite* addBubble(int item, Point at, float scale);
    void bubbleAction(Sprite* bubble);
    void hit(Sprite* bubble);
    void hitBig(Sprite* bubble);
    void burst(Sprite* bubble);
    void celebrate();
    void nextWave();
    void timeOut();

    GameScene& game;
    const ColorTable::Show& table;
    std::function<void()> done;
    Ref<Skeleton> curtain, waveCurtain, miniCharacter;
    std::vector<Ref<Sprite>> bubbles;          // a bubble's tag counts its hits
    int bubbleWave = 0;
    bool touchEnabled = false;
};
