#pragma once
#include "widget/Menu.h"

// Things to choose from. A child may tap one, or carry it to where it belongs: either way it is chosen.
class Choices : public Menu {
public:
    static Ref<Choices> create() { return make<Choices>(); }

private:
    void moved(const Touch&) override {}
    void ended(const Touch&) override {
        auto item = std::exchange(held, nullptr);
        if (!item) return;
        item->setHeld(false);
        if (enabled && isShown()) item->press();
    }
};
