#pragma once
#include "Bexa/Town.h"
#include "Bexa/colour/BubbleShow.h"
#include "Bexa/colour/PickingStage.h"
#include "layer/GameFormatLayer.h"

// A game about one colour, in four stages with a card each: the child colours a vehicle, sticks stickers, picks the things
// of the colour from others, and pops bubbles on a stage. Each colour is a ColorTable, and now and then a PickingStage of its own.
class ColorGame : public GameScene {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;
    void showGetItemPopup(Ref<Frame> card, int value) override;

    const ColorTable& table;

protected:
    explicit ColorGame(const ColorTable& table) : table(table) {
        customs = townCustoms("color");
        customs.isTitleQuick = true;
    }

private:
    enum { Colouring, Stickers, FirstPicking };   // the bubble show follows the last picking
    enum Step { Colour = -10, Drive = 0, Stick = 1, StickersDone = 10, Pick = 11, PickingDone = 20, ShowStands = 30, OpenShow = 31, ShowDone = 36 };

    void initGame();
    void makeBg();
    void makePicking(Layer*, const ColorTable::Picking&);
    void putUp(Layer*, Stage*, Step whenOver);
    void callBackWithNo(int step);
    Action send(Step step) { return [this, step] { callBackWithNo(step); }; }
    Action fadeAway(Node* node) { return sequence([=, this] { fadeAll(node, true, 2); }, wait(2)); }
    Action appear(Node* node) { return sequence([=, this] { fadeAll(node, false, 2); }, wait(2)); }
    Layer* leaveStage(float after);
    Action fadeInStage(Layer*);
    void winCard(int number) { showGetItemPopup(sheets::find(fmt::format("card_{}.png", number)), number); }
    void endGame();

    void makeColouring(Layer*);
    void wakeVehicle();
    void makeMoveBg();
    void driveThroughTheLand();
    void makeStickers(Layer*);
    void wakeStickers();

    int showStage() const { return FirstPicking + int(table.pickings.size()); }
    int sheetVariant() const { return table.takesOtherSheet ? 1 - variant : variant; }

    int stageIndex = 0, variant = 0;
    bool isFirstTitle = true;
    std::vector<Ref<Layer>> stageLayers;
    Ref<GameFormatLayer> format;               // of the colouring, then of the stickers
    Ref<Sprite> movingStrip;
    Ref<PickingStage> picking;
    Ref<BubbleShow> bubbleShow;
};
