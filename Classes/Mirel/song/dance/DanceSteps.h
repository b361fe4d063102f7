#pragma once
#include "Mirel/song/dance/DanceStage.h"

// Mirel dances a few steps, each with a shape of its own, and the child taps the shapes in that order. Three levels.
class DanceSteps : public DanceStage {
public:
    void build() override;
    int level = 0;

private:
    enum Move { Idle = 1, Wrong = 7, Right, Victory };   // between them the steps: their shape + 1
    void SetObject();
    void CreateCharacter();
    void CreateShape();
    void gameSchedule();

    // Mirel shows
    void showNextStep();
    void showStep();

    // The child's turn
    void childsTurn();
    void ActionCall();
    void hint();
    void menuCallback(int slot);
    void SuccessCall();
    void ResetStage();

    int buttonCount() const { return level + 3; }
    int stepCount() const { return std::min(level + 2, 3); }
    int shapeOf(int step) const { return randShapeNum[mCollectNumList[step]]; }
    Sprite* addPicture(int step, int z = 0);
    Action farewell(int step) const;
    void playColour(int shape, bool loop);

    std::vector<int> randShapeNum;             // the shape of each button, 1 to 5
    std::vector<int> mCollectNumList;          // the buttons, in the order of the dance
    int stepsShown = 0, _collectCount = 0, pulseTicks = 0;
    int colourSound = effects::none, hintSound = effects::none;
    bool isTapped = false, isTurnPrepared = false, isWon = false;
    bool keepsStep = false;                    // who knows the dance may tap it faster than it is danced
    Ref<Skeleton> dancer, kid;
    Ref<Sprite> background, panel, stepPicture, middleLamp, hintPicture;
    Ref<Node> lights;
    Ref<Menu> menu;
    std::vector<Ref<MenuItem>> buttons;
};
