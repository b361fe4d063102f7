#include "Mirel/habit/GameBrushTeeth.h"
#include "Mirel/habit/routine/BrushTeethLayer.h"

const InMenu<GameBrushTeeth> inMenu{Theme::Mirel, 1, 2};

void GameBrushTeeth::gameBegin() {
    play(make<BrushTeethLayer>(gamePath, HabitFormat::OwnGame, takeTurns(HabitFormat::Mirel, HabitFormat::Dabu)));
}
