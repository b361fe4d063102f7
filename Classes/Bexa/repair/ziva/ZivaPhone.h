#pragma once
#include "layer/RepairStage.h"

// Does Ziva's telephone work? It shows a number, and the child dials it. After a wrong call there is another number.
class ZivaPhone : public RepairStage {
    void build() override;
    void open() override { dealNumber(); }

    MenuItem* addKey(const std::string& normal, const std::string& pressed, Point at, std::function<void()> press);
    void dealNumber();
    void type(int key);
    void erase();
    void call();

    Ref<Menu> keypad;
    Ref<MenuItem> callKey, clearKey;
    Ref<Label> targetNumber, typedNumber;
};
