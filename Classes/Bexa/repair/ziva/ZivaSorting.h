#pragma once
#include "layer/RepairStage.h"

// Ziva's things lie all over the floor: eighteen of three kinds, and each kind has its bin.
class ZivaSorting : public RepairStage {
    struct Piece {
        Ref<Sprite> sprite;
        int kind;
        Point rest;
        bool isSorted = false;
    };

    void build() override;
    bool began(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;

    std::vector<Piece> pieces;
    Piece* draggedPiece = nullptr;
    bool isOverBin = false;
    std::array<int, 3> inBin{};
};
