#pragma once
#include "Bexa/Town.h"
#include "MonsterTruck/MonsterTruck_4Stages.h"
#include "play/StagedGame.h"

// A truck is made ready for a long jump: old tyres off, new ones on, stickers, fuel and oil. Then it jumps, as the child has made it.
class MonsterTruck_4 : public StagedGame {
public:
    MonsterTruck_4() { customs = truckCustoms(); }
    bool init() override;
    void gameBegin() override;

private:
    std::vector<Row> stages() override;
    void comes(Stage&) override;
    void opens(Stage&) override;
    void winCard(int number) override;

    TruckChoices choices;
};
