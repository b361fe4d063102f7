#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// One friend's whole morning: waking up, washing, breakfast, teeth and toilet. Each routine fades away over the next.
class GameHabitCharacter : public EverydayGame, public HabitFormatDelegate {
public:
    bool init() override;
    void gameBegin() override;
    void endFormat(HabitFormat*) override;
    void cardFormat(Ref<Frame> card, int number) override;

private:
    void makeBg();
    void showSlots();
    void startInGame() { routine->startGame(); }

    int habitStep = 0;
    Ref<HabitFormat> routine;
};
