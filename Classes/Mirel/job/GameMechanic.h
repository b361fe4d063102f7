#pragma once
#include "play/StagedGame.h"

// A tired van comes to the child's garage: it is scanned, its engine wiped and bolted, its oil filled, its tyres changed, and it is washed.
class GameMechanic : public StagedGame {
public:
    bool init() override;
    void buildPlay() override { opens(firstStage()); }
    void gameBegin() override;

private:
    std::vector<Row> stages() override;
    void opens(Stage&) override;
    void endFormat() override;
    void change(Stage& from, Stage& to) override;
};
