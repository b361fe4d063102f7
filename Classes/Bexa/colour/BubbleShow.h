#pragma once
#include "Bexa/colour/ColorTable.h"
#include "play/Stage.h"

// The curtain opens, and things of the colour float in, in bubbles: three waves of nine that burst at the second tap, then a
// big one that takes ten. A wave that isn't cleared in time fades, and comes again.
class BubbleShow : public Stage {
public:
    explicit BubbleShow(const ColorTable::Show& table) : table(table) {}
    void build() override;
    void open() override;

private:
    bool began(const Touch&) override;
    void enterMiniCharacter();
    void makeBubble();
    void makeWave();
    void makeBigBubble();
    Sprite* addBubble(int item, Point at, float scale);
    void bubbleAction(Sprite* bubble);
    struct Bubble { Ref<Sprite> picture; bool isHit = false; };
    void hit(Bubble&);
    void hitBig(Sprite* bubble);
    void burst(Sprite* bubble);
    void celebrate();
    void nextWave();
    void timeOut();

    const ColorTable::Show& table;
    Ref<Skeleton> curtain, waveCurtain, miniCharacter;
    std::vector<Bubble> bubbles;
    int bubbleWave = 0, bigBubbleHits = 0;
    bool isWaveIn = false;                     // and can be popped
};
