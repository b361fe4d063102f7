#include "task/WhileHeld.h"
#include "base/Tell.h"
#include <algorithm>

void whileHeld(Node* on, std::function<bool(const Touch&)> holds, std::function<void()> letGo) {
    auto fingers = std::make_shared<std::vector<Touch>>();     // the newest first
    auto find = [=](const Touch& touch) { return std::ranges::find(*fingers, touch.id, &Touch::id); };
    on->onTouch([=](const Touch& touch) {
        fingers->insert(fingers->begin(), touch);
        return true;
    }, [=](const Touch& touch) { find(touch)->at = touch.at; }, [=](const Touch& touch) { fingers->erase(find(touch)); })->hearsAll = true;

    on->everyStep([=, isHeld = false](float) mutable {
        auto now = *fingers;                                   // an answer may lift them all
        for (auto& finger : *fingers) finger.before = finger.at;
        if (std::exchange(isHeld, std::ranges::any_of(now, holds)) && !isHeld) tell(letGo);
    }, "held");
}

void whilePressed(Node* on, std::function<bool(const Touch&)> begins, std::function<void()> letGo) {
    auto finger = std::make_shared<std::optional<int>>();
    whileHeld(on, [=](const Touch& touch) {
        if (!*finger && begins(touch)) *finger = touch.id;
        return *finger == touch.id;
    }, [=] {
        finger->reset();
        letGo();
    });
}
