#pragma once
#include "play/GameScene.h"

// What Mirel's thinking games share: one stage after the other, each on a layer of its own, and a card for each.
//
// A play is `initGame` (what it starts with), then `makeBg` for each stage. The narrator tells the task with the first one.
class ThinkingGame : public GameScene {
public:
    void gameBegin() override;
    void showGetItemPopup(Ref<Frame> card, int value) override;

protected:
    ThinkingGame() { customs.homeSeconds = 1; }
    using GameScene::init;
    bool init(int stages);
    virtual void initGame() {}
    virtual void makeBg() = 0;                                      // on `stageLayer`
    void slideOn(float delay);                                      // the next stage comes in from the right, and this one goes

    Skeleton* addFigure(Node* on, const std::string& name, Point at, int z = 0);   // at rest: "1", over and over
    Skeleton* addHero(Node* on, const std::string& name, const std::string& faceSlot, Point at, int z = 0);   // with the child's face
    void answerTouch(Point at);                                     // a finger that met nothing still gets a sparkle and a sound

    int stageIndex = 0;
    Ref<Layer> stageLayer;
};
