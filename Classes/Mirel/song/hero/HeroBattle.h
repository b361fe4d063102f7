#pragma once
#include "Mirel/song/SongStageGame.h"

// Rascals creep up on a hero, and a panel shows a shape for each. Its button sends an attack that beats the nearest; a wrong one
// lets them come closer. Mirel, Dabu and the child take turns, through six waves; one that is lost is played again.
class HeroBattle : public SongStage {
public:
    void build() override;
    int battleWave = 0;
    bool awaitsAnswer() const { return !answerLock && !defeatLock; }

private:
    void startWave();
    void ResetStage(int wave);
    void CreateRandNum();
    void SetRandShape();
    void CreateRandShape();
    void CreateCharacter();
    Point targetPlace(int i) const;
    void callForTarget();
    void hint();
    void gameSchedule_check();

    void touchScene(Button*, Button::Event);
    void answer(Button*);
    void takeAnswers(bool);

    // A right answer
    void CollectShape();
    void CreateEffect();
    void CreateMeteo();
    void ObjCrash_actor();
    void enemyBeaten(Skeleton*);

    // A wrong one
    void enemiesTurn();
    void MoveStartEnemy();
    void ObjCrash_enemy();
    void playPounceVoices();

    int fallen() const { return int(enemies.size()) - enemyCount; }   // which is also the foremost of the rest
    Ref<Sprite> battleBackground, targetPanel;
    Ref<ColorLayer> buttonRow;
    std::vector<Ref<Button>> shapeButtons;
    std::vector<Ref<Sprite>> targetShapes;     // on the panel
    std::vector<int> offeredShapes, targets;   // by their numbers, 1 to 10
    Ref<Skeleton> hero, attackEffect;
    std::vector<Ref<Skeleton>> enemies;
    int targetIndex = 0, enemyCount = 0, meteorTicks = 0;
    bool wrong_flag = false;                   // they are so near that a wrong answer makes them charge
    bool answerLock = false, defeatLock = false, touchedShape = false;
};
