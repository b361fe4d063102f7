#pragma once
#include "Mirel/habit/routine/HabitFormat.h"
#include "layer/FoodTable.h"

// A friend is hungry: the child feeds them from six dishes with a spoon.
class EatLayer : public HabitFormat {
public:
    static Ref<EatLayer> createLayer(const std::string& folder) { return make<EatLayer>(folder, InTheMorning, morningFriend()); }
    EatLayer(const std::string& folder, Form, int eater);
    void open() override;

private:
    void eatFood(const Food&, bool emptied);
    std::string voice(const char* cry) const;

    const int eater;
    Ref<Skeleton> character;
    Ref<FoodTable> food;
};
