#pragma once
#include "layer/RepairStage.h"

// Can Bodo carry cars again? Traffic goes by; the six small ones are lifted onto his decks, and the three big ones are too heavy.
class BodoTest : public RepairStage {
    struct Vehicle {
        Skeleton* figure;                             // the stage's child; its own actions hold copies of this
        int small;                                    // which of the small ones, from 0; a big one has -1
        bool isBig() const { return small < 0; }
    };

    void build() override;
    void open() override;
    bool began(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;

    void carAnimation(const Vehicle&);
    auto driveOn(Vehicle vehicle) { return [=, this] { carAnimation(vehicle); }; }
    void refuse(Skeleton* big);
    void setLifted(bool);
    void load(const Vehicle&);

    Ref<Skeleton> carrier;
    Ref<Sprite> hint;
    std::vector<Vehicle> vehicles;                    // those still on the road
    int draggedVehicle = -1, loaded = 0;
    bool vehicleLifted = false, liftSoundPending = false;
};
