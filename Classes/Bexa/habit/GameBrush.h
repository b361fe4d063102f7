#pragma once
#include "Bexa/BexaGame.h"

// Kelpo or Wemi cleans their teeth: the child squeezes the paste, brushes until the gauge is full, and rinses the foam away.
class GameBrush : public DailyHabit {
public:
    bool init() override { return BexaGame::init({.itemSlots = 3, .sheets = {}}); }

private:
    enum Step { Squeezing, Brushing, Rinsing };
    void initGame() override;
    void makeBg() override;
    void makeSecondScene();
    bool touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    void touchEnded(const Touch&) override;
    void squeeze();
    void brushAt(Point);
    void brushed();
    void rinseAt(Point);
    void stopRinsing();
    void rinsed();
    void atMouth(const char* sound);
    void awayFromMouth();
    void showCard();
    void nextScene();
    void beginRinsing();
    void endGame();
    const char* who() const { return variant ? "kelpo" : "girl"; }
    std::string own(const char* file) const { return pack("{}/{}", who(), file); }   // unchecked

    Step step = Squeezing;
    int squeezes = 0, strokes = 0;
    int soundId = effects::none;
    bool isAtMouth = false, isFoamFading = false;
    Ref<Layer> sceneLayer;
    Ref<Skeleton> character, cupAnimation;
    Ref<Sprite> brush, cup, gaugeFrame;
    Ref<ProgressBar> gauge;
    std::array<Ref<Sprite>, 2> foam;
};
