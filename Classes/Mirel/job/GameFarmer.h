#pragma once
#include "play/GameScene.h"

// A season on nine plots: the child sows, waters and feeds them, the sun ripens the crop, crows are shooed off, and the basket fills.
// Tomatoes and corn take turns.
class GameFarmer : public GameScene {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override { say("narr_01.mp3"); }
    void decorateEnding(Sprite*) override;
    struct Crop;

private:
    enum Step { Sowing, Watering, Fertilising, Sunshine, Crows, Harvest, End };
    struct Farm {                                      // one plot
        Ref<Skeleton> plant;
        Ref<Sprite> mark;                              // while it waits for a tap
        int water = 0;                                 // drops that have reached it
        bool bearsFruit = false;
    };
    const Crop& crop() const;
    void initGame();
    void makeBg();
    void makeStep();
    void playGame();
    void count(int needed);
    void endStep();
    void farmerDoes(const std::string& animation, int face, std::function<void()> then = {});
    void setFaceSlot(int face);
    void markPlots(const std::array<Point, 9>& points);
    int takePlot(const std::array<Point, 9>& points, Size reach);
    void leaveLastPlot();
    void praisePlot(int plot);

    void sow();
    void sprout(int plot);
    void takeCan();
    void pour(bool on);
    void waterAnimation();
    void checkWater(Sprite* drop);
    void bearFruit(int plot);
    void fertilise();
    void shine();
    void ripen();
    void callCrows();
    void chase();
    void bringBasket();
    void pick();
    void drop(Sprite* fruit);

    bool cropIsTomato = false, inputEnabled = false, watering = false;
    int step = Sowing, stepProgress = 0;
    int touchedIn = Sowing;                            // the step in which the finger came down
    Point touchPoint;
    std::array<Farm, 9> farms;
    std::vector<Ref<Skeleton>> crows;                  // that have landed, and are still to be chased
    std::vector<Ref<Sprite>> fruits, picked;           // on the plants; and on their way to the basket, one after the other
    Ref<Skeleton> farmerSkeleton;
    Ref<Sprite> ground1, ground2, ground3, wateringCan, spout, basketBack;
    Ref<Node> drops, basket;
};
