#pragma once
#include "Bexa/job/StagedJob.h"
#include "layer/SketchLayer.h"

// A day on the farm: clear the field, plough it, sow it, shoo the birds, and load the harvest.
class GameTractor : public StagedJob {
public:
    bool init() override { return BexaGame::init({.itemSlots = 5}); }

private:
    enum { Clearing, Ploughing, Sowing, Guarding, Loading };
    void makeBg() override;
    void cardAnimation();
    void work(const char* animation, int face, int track = 0);
    void restAtHome(const char* animation);
    void finishField(int z);
    void twinkle(Node* on, Point at, Size area, int kind, float scale, int z, float size = 1);
    void listenForTaps(std::function<Node*(Point)> find, std::function<void(Node*)> tapped);

    void makeClearing();
    void saw(Node* stump);
    void makePloughing();
    void ploughed();
    void makeSowing();
    void sow(Point finger);
    void raiseSun();
    void callBirds();
    void chase(Skeleton* bird);
    void makeLoading();
    int pickable() const;
    bool pick(Point finger);
    void carry(Point finger);
    void drop();
    void hintPile();
    void driveOff();

    int progressCount = 0;
    Ref<Skeleton> tractor, chaser, truck;
    Ref<SketchLayer> soil;
    std::vector<Ref<Sprite>> pieces;   // the stumps, and later the pile
    std::vector<Ref<Skeleton>> actors; // the plants, and later the birds
    Ref<Node> held, loadNode, dragHint;
    bool isOver = false;               // the finger is over what it means
    bool bringsTractor = false;
};
