#pragma once
#include "Mirel/job/Handiwork.h"
#include "play/GameScene.h"

// Dabu and Kukku take turns in the dentist's chair. The child treats the open mouth with one tool after the other.
class GameDentist : public GameScene {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    struct Treatment {
        void (GameDentist::*setUp)();
        const char* narration;
        int card;                                      // 0: none
    };
    struct Patient;                                    // what differs between the two
    static const Patient dabu, kukku;
    const Patient& patient() const { return isDabu ? dabu : kukku; }
    struct Place { Point at, tool; };                  // of a thing to treat, and where the tool stands for it
    using Targets = std::vector<Ref<Sprite>>;          // null once treated

    void initGame();
    void makeDabu();
    void makeKuk();
    void makeFace(const std::string& back, const std::string& eyes, const std::string& panel);
    void makeSpots(std::vector<Place>, int z);
    void makeStep();
    void touchTray(Point finger);
    void onTarget(Targets&, std::function<void(int index, Sprite*)> treat);
    void runTool(Point at, int loops, std::function<void()> then);
    void holdTool(const std::string& frame);
    Handiwork carrying(Node* tool, const std::string& sound);
    void count(int need);
    const char* side() const { return upperSide ? "top" : "bottom"; }

    void laser();
    void scrape();
    void numb();
    void stroke();
    void pullNext();
    void pull(int index, Sprite* piece);
    void whiten();
    void foam();
    void rinse();
    void washAway();
    void gleam();

    bool isDabu = false, upperSide = true, touchReady = false;
    int _successCnt = 0, stepIndex = 0;
    Handiwork work;
    Targets tools, spots, strokePieces, scalingPieces, pistonPoints, foamDots, blackTeeth;
    std::vector<Point> toolPoints;
    Point strokeStart;                                 // where a finger has begun to pull
    Ref<Sprite> background, teeth, stains, stepPanel, stepNumber, toolPicture;
    Ref<Skeleton> toolSkeleton, eyes;
};
