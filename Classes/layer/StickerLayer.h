#pragma once
#include "layer/GameFormatLayer.h"

// What the child places: a piece in the bar, the picture that follows the finger and stays, and where it belongs.
struct Sticker {
    Ref<Sprite> piece, moving, target;
    Point inBar, at;                           // where piece and target stand
    bool placed = false;
};

// Stickers in a bar along the bottom are dragged to their places in the picture. Near its place a sticker
// pulses; dropped there it snaps on, elsewhere it flies back.
class StickerLayer : public GameFormatLayer {
public:
    struct Task {
        Ref<Node> background = {};             // may be left out
        std::string barFrame = {};             // a picture for the bar; else a plain one of this colour:
        Color barColour = white;
        std::vector<Sticker> stickers;
        bool swallows = true;
    };
    static Ref<StickerLayer> create(Task task) { return make<StickerLayer>(std::move(task)); }
    explicit StickerLayer(Task);

    void setType2() { anywhere = true; }       // pieces may lie, and be taken, anywhere
    std::vector<Ref<Sprite>> getMoveItemList() const;
    enum { AllPlaced = 8888 };                 // the tag of the node that is reported at last

protected:
    StickerLayer(Node* background, std::vector<Sticker>, bool swallows);   // without a bar
    bool began(const Touch& touch) override { return pickUp(touch), true; }
    void moved(const Touch& touch) override { if (selected >= 0) hover(toLocal(touch.at)); }
    void ended(const Touch& touch) override { if (selected >= 0) drop(toLocal(touch.at)); }
    virtual void pickUp(const Touch&);
    virtual void hover(Point at);
    virtual void drop(Point at);
    virtual void allPlaced();
    void take(int sticker, Point at);
    bool isNear(const Sticker&, Point at) const;
    bool isDrawnAt(Node* place, Point at) const;     // or close beside
    void pulse(bool on);                       // the sticker in hand
    void flyBack(Point from);
    void land(Sprite* target, bool isEnough = false);      // enough: the others needn't be placed any more
    void hint(bool quick = false);             // the pieces left pulse one after the other

    static constexpr float barHeight = 120, snap = 100;
    float outlineFade = 0;                     // how long a place is still seen below its sticker
    int placedZ = 0, returnedZ = 5;            // of a sticker on its place, and of a piece that has flown back
    std::vector<Sticker> stickers;
    Ref<Node> bar;
    int selected = -1;
    bool near = false;
    bool anywhere = false;
};
