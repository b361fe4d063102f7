#pragma once
#include "Mirel/art/ArtGame.h"

// The colouring book: the child paints a page with its finger, rubs it free, goes back and forth, and puts it into
// the family's photos. Then comes the next page.
class GameSketchBook : public ArtGame {
public:
    GameSketchBook() { customs.hasEnding = true; }
    bool init() override;
    void directPlay() override;
    void gameBegin() override;
    void clickedButtonAtIndex(ToastBox* box, int index) override;
    void decorateEnding(Sprite*) override;

private:
    enum PageButton { Undo, Redo, Clear, Save };
    void makeBg();
    void makePalette();
    void makeButtons();
    void showSteps();

    bool touchBegan(const Touch&);
    void chooseCrayon(Point);
    void startStroke(Point);
    void paintTo(Point);
    void endStroke();

    void menuCallBack(PageButton);
    void remember();               // the page as it is now is one step of its history
    void showState(int index);
    void clearPage();

    void showPopup1();             // the question whether to save
    void savePage();
    void showPopup2(bool saved);
    void endGame();

    std::string order;             // of the pictures, by their letters
    int picture = 0;
    bool isFirstPage = true;
    bool playEnabled = false, strokeActive = false, lastStepWasClear = false, hasFailed = false;
    int colour = 0;                // 0 rubs out
    Point last;
    int paintSoundId = effects::none;

    Ref<Layer> page;
    Ref<Node> endingDrawing;       // what the child drew, for the ending
    Ref<Canvas> canvas;
    Ref<Sprite> palette, stamp;
    std::vector<Ref<Sprite>> crayons;
    Ref<MenuItem> buttons[4];      // by PageButton
    std::vector<Ref<Canvas>> history;
    int historyIndex = 0;
};
