#pragma once
#include "play/StagedGame.h"

// The child saws, hammers and paints, and then puts a bed together for two friends. The next play builds the other bed.
class GameCarpenter : public StagedGame {
public:
    bool init() override;
    void gameBegin() override;
    void decorateEnding(Sprite*) override;

private:
    std::vector<Row> stages() override;
    void opens(Stage&) override;
    void endFormat() override;
    void change(Stage& from, Stage& to) override;
    int bed = 1;                                   // or 2
};
