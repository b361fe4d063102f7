#pragma once
#include "common/MyMenuItem.h"

// The coloured bar at the foot of a riddle: the pack's tray, answers to choose from, and a cross for a wrong one.
class AnswerBar : public ColorLayer {
public:
    static constexpr float height = 120;
    explicit AnswerBar(Color);

    MenuItem* offer(const std::string& frame, float x, MenuItem::Pressed);
    void crossOut(const Node* answer);
    void appear(float delay);      // and then it takes answers
    void fadeAway(float seconds);

    Ref<Menu> menu;                // disabled until the game asks

private:
    Ref<Sprite> tray, cross;
};
