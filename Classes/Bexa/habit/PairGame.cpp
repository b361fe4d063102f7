#include "Bexa/habit/PairGame.h"
#include "task/StageChange.h"

void PairGame::initGame() {
    vehicleIndex = 0;
    isFirstStage = true;
    field = stage->add(Layer::create());
    narrateAfter(1, 1);
    after(2, [this] { openStage(); });
}

void PairGame::toSecondStage(float opensAfter) {
    isFirstStage = false;
    changeField(0, 0.5f);
    if (vehicleIndex == 0) narrateAfter(opensAfter, 2);
    after(opensAfter, [this] { openStage(); });
}

void PairGame::showCard(float endsAfter) {
    int picture = (variant ? 1 : 3) + vehicleIndex;
    showGetItemPopup(sheets::find(fmt::format("{}.png", picture)), 1 + 2 * vehicleIndex);
    if (vehicleIndex == 1) {
        after(endsAfter, [this] { endGame(); });
        return;
    }
    vehicleIndex = 1;
    isFirstStage = true;
    changeField(3, 3);
    after(6, [this] { openStage(); });
}

void PairGame::changeField(float wait, float buildAfter) {
    auto old = std::exchange(field, stage->add(Layer::create()));
    changeStage(this, {.from = old, .to = field, .wait = wait, .darken = 1.5f, .lighten = 1.5f, .z = 9999, .buildAfter = buildAfter,
                       .build = [this] { makeBg(); }});
}
