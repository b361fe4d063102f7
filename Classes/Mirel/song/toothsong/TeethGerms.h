#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// Twelve germs hide behind the teeth of a wide open mouth. One that crosses from row to row is stunned by a tap, and gone by another.
class TeethGerms : public OneFingerStage {
public:
    void build() override;
    static bool isInTheOpen(const Node* germ) { return germ->position.y > 150 && germ->position.y < 450; }
    std::vector<Skeleton*> germList;

private:
    void SetObject();
    void CreateCharacter();
    void EnemyAction();
    void gameSchedule();
    void cross(Skeleton*);
    void touchBegan(Point) override;
    void win();

    Skeleton* eyes = nullptr;                  // of the one whose mouth it is
    int teethVariant = 0, germLaughSoundId = effects::none;
};
