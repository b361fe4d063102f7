#pragma once
#include "Bexa/BexaGame.h"
#include "Bexa/colour/BubbleShow.h"
#include "Bexa/colour/PickingStage.h"

// A game about one colour, in four stages with a card each: the child colours a vehicle, sticks stickers, picks the things
// of the colour from others, and pops bubbles on a stage. Each colour is a ColorTable, and now and then a PickingStage of its own.
class ColorGame : public BexaGame {
public:
    bool init() override;
    void buildPlay() override;
    void showGetItemPopup(Ref<Frame> card, int value) override;

    const ColorTable& table;

protected:
    explicit ColorGame(const ColorTable& table) : BexaGame("color"), table(table) { customs.isTitleQuick = true; }

private:
    enum { Colouring, Stickers, FirstPicking };   // the bubble show follows the last picking

    void initGame() override;
    void makeBg() override;
    void forgetStages();
    Action buildStage();
    Ref<PickingStage> makePicking(const ColorTable::Picking&);
    void putUp(Ref<Stage>, void (ColorGame::*whenOver)());

    // The course of a play
    void driveOn();
    void openStickers();
    void endStickers();
    void openPicking();
    void endPicking();
    void endShow();
    Action fadeAway(Node* node) { return sequence([=, this] { fadeAll(node, true, 2); }, wait(2)); }
    Action appear(Node* node) { return sequence([=, this] { fadeAll(node, false, 2); }, wait(2)); }
    Layer* leaveStage(float after);
    Action fadeInStage(Layer*);
    void winCard(int number) { showGetItemPopup(sheets::find(fmt::format("card_{}.png", number)), number); }

    void makeColouring();
    void wakeVehicle();
    void makeMoveBg();
    void driveThroughTheLand();
    void makeStickers();
    void wakeStickers();

    int showStage() const { return FirstPicking + int(table.pickings.size()); }
    int sheetVariant() const { return table.takesOtherSheet ? 1 - variant : variant; }

    int stageIndex = 0;
    bool isFirstTitle = true;
    std::vector<Ref<Layer>> stageLayers;
    Ref<Stage> now;                            // the one that was built last
    Ref<Sprite> movingStrip;
};
