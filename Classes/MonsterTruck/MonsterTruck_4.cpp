#include "MonsterTruck/MonsterTruck_4.h"

const InMenu<MonsterTruck_4> inMenu{Theme::Bexa, 5, 3};

bool MonsterTruck_4::init() {
    seedRandom();
    return GameScene::init({.itemSlots = 4, .sheets = {"source/monsterTruck_4_source1", "source/monsterTruck_4_source2",
                                                       "source/monsterTruck_4_score", "source/monsterTruck_4_card"}});
}

void MonsterTruck_4::gameBegin() {
    StagedGame::gameBegin();
    after(0.5f, [this] { playNarration(pack("narr_1_0.mp3")); });
}

std::vector<StagedGame::Row> MonsterTruck_4::stages() {
    choices = {.truckVariant = dice(2) + 1};
    return {
        {make<WornTyresStage>(choices), Sparkle},
        {make<NewTyresStage>(choices), Sparkle | Card},
        {make<DecoratingStage>(choices), Sparkle | Card},
        {make<FuelStage>(choices)},
        {make<OilStage>(choices), Sparkle | Card},
        {make<LongJumpStage>(choices), Card},
    };
}

void MonsterTruck_4::comes(Stage& next) {
    next.after(0.5f, [&next] { next.narrate(0); });
}

// The truck jumps as high as the card slots, so they are away until it has landed.
void MonsterTruck_4::opens(Stage& next) {
    StagedGame::opens(next);
    if (isLast()) fadeAll(itemSlotLayer, true, 0.5f);
}

void MonsterTruck_4::winCard(int number) {
    if (isLast()) fadeAll(itemSlotLayer, false, 0.5f);
    after(1.5f, [=, this] { showGetItemPopup(sheets::find("card_{}.png", number), 0); });
}
