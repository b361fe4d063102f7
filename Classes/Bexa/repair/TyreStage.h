#pragma once
#include "layer/RepairStage.h"
#include "task/Tyres.h"

// A vehicle gets two new tyres. The game gives their pictures and places.
class TyreStage : public RepairStage {
public:
    TyreStage(std::string back, Tyres::Settings plan, std::string tightSound = {})   // of the theme
        : back(std::move(back)), tightSound(std::move(tightSound)), plan(std::move(plan)) {}

private:
    void build() override;
    bool began(const Touch& touch) override { return tyres->began(touch); }
    void moved(const Touch& touch) override { tyres->moved(touch); }
    void ended(const Touch& touch) override { tyres->ended(touch); }

    std::string back, tightSound;
    Tyres::Settings plan;
    Ref<Tyres> tyres;
};
