#pragma once
#include "Mirel/song/shared/HabitGameScene_WashType_songGame.h"

// The first game of the hand-washing song: a friend's two paws are wetted, soaped, rubbed, rinsed and dried, at one of five taps.
// Each round is a scene, and after the second the song goes on.
class GameWashHands_songGame : public HabitGameScene_WashType_songGame {
public:
    static Ref<Scene> createScene() { return SongGameScene::createScene<GameWashHands_songGame>(); }
    bool init() override;
    void gameBegin() override { initGame(); }

    enum Step { Wetting = 1, Soaping, Rubbing, Rinsing, Drying, Finished };
    Step washStep = Wetting;
    int washVariant = 0;
    static inline int washRoundCounter = 0, lastWashVariant = -1;

    struct Hand {
        Ref<Lather> layer;
        Ref<Sprite> picture1, picture2, wetOverlay, cover;   // open, closed for rubbing, its drops, its dirt
        float wet = 0;
        float rub = 0.3f;                      // 0 again when a drop finds no lather on it
        bool isWetDone = false, isLathered = false;
    };
    enum { A, B };
    std::array<Hand, 2> hands;

private:
    void initEnvironment();
    void addHand(int hand);
    void addShower();
    void initGame();

    void update();
    bool isStepDone() const;
    void nextStep();
    void closeHand(bool);
    void celebrate();
    void twinkle(Point corner, float side = 300);

    bool touchBegan(const Touch&);
    void touchMoved(const Touch&);
    void putToolsDown();
    void showHow(bool on = true);
    void loopSound(const char* name);

    bool isOnPaw(int hand, Point) const;
    bool wantsWater(Point) const;
    Touch aimed(Touch) const;
    void updateWaterDrops();
    bool isOnSideOf(int hand, Node* drop) const;
    void wetHands(Node* drop);
    void soapHands(const Touch&);
    void rubHands(Point finger);
    void dryHands(Point finger);

    WashTool soap, towel;
    std::optional<Point> dragStart;            // while the hands are rubbed
    float latherWobble = 0.5f;
    bool soundArmed = true;
};
