#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// One friend's whole morning: waking up, washing, breakfast, teeth and toilet. Each routine fades away over the next.
class GameHabitCharacter : public EverydayGame {
public:
    bool init() override;
    void gameBegin() override;

private:
    void makeBg();
    void showSlots();
    void startInGame() { routine->open(); }
    void nextRoutine();

    int habitStep = 0;
    Ref<HabitFormat> routine;
};
