#pragma once
#include "play/GameScene.h"

// Four pupils come to the blackboard, each with two questions. The child is their teacher, and taps the answer among four.
class GameTeacher : public GameScene {
public:
    bool init() override { return GameScene::init({.itemSlots = 8}); }
    void gameBegin() override;

private:
    enum Phase { Arrival, FirstQuestion, SecondQuestion, Departure };
    struct Pupil;
    const Pupil& pupil() const;

    void initGame();
    void makeBg();
    void makeStep();
    void nextStep();
    void arrive();
    void ask();
    void depart();
    void menuCallback(MenuItem* button);
    void praise();

    // The lessons
    void askSum();
    void askColour();
    void askAnimal();
    void writeEquation(const std::string& first, const char* sign, const std::string& second);
    Sprite* write(const std::string& frame, float x, float scale = 1);
    template <class Option, class Name> void offer(Option answer, std::vector<Option> candidates, Name frameOf);

    std::array<int, 4> pupilOrder{};
    int turn = 0, correctCount = 0, correctTag = 0;
    int lastPick = -1;                             // of whatever lesson: the next question is another
    Phase phase = Arrival;
    std::string cardFrameName, answerFrameName;
    Ref<Sprite> backSprite, blackboard, tray, questionMark;
    Ref<Skeleton> teacherSpine, pupilQuestionSpine;
    Ref<Menu> answerMenu;
};
