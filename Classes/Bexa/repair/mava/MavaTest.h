#pragma once
#include "Bexa/repair/RepairStages.h"

// Can Mava clean again? The square is swept with her brush; then a racer drops litter on it, and each piece is tapped into the bin.
class MavaTest : public repair::FormatStage {
    void build() override;
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { if (!isSwept) toolSpine->position = touch.at; }
    void ended(const Touch&) override { if (!isSwept) putBrushBack(); }

    void swept();
    void putBrushBack();
    void bringThrower();
    void throwPiece(int);
    void collect(Point at);

    Ref<Skeleton> figureSpine, toolSpine, trashThrower;
    Ref<Sprite> collector, openCollector;
    std::vector<Ref<Sprite>> trashPieces;
    std::array<Point, 5> trashSpots{{{610, H - 200}, {872, H - 188}, {449, H - 301}, {651, H - 408}, {930, H - 427}}};
    std::array<int, 4> trashPictureNumbers{1, 2, 3, 4};
    bool isSwept = false;
};
