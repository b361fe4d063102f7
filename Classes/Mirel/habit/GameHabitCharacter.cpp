#include "Mirel/habit/GameHabitCharacter.h"
#include "Mirel/habit/routine/BrushTeethLayer.h"
#include "Mirel/habit/routine/EatLayer.h"
#include "Mirel/habit/routine/PoopooLayer.h"
#include "Mirel/habit/routine/WakeupLayer.h"
#include "Mirel/habit/routine/WashFaceLayer.h"

const InMenu<GameHabitCharacter> inMenu{Theme::Mirel, 5, {0, 1, 2, 3, 4, 5, 6, 7}};

namespace {
constexpr int slotCounts[] = {4, 4, 6, 3, 4};  // for waking up, washing, breakfast, teeth and toilet
}

std::vector<StagedGame::Row> GameHabitCharacter::stages() {
    return {
        {.make = [this] { return WakeupLayer::createLayer(pack("1/")); }},
        {.make = [this] { return WashFaceLayer::createLayer(pack("2/")); }},
        {.make = [this] { return EatLayer::createLayer(pack("3/")); }},
        {.make = [this] { return BrushTeethLayer::createLayer(pack("4/")); }},
        {.make = [this] { return PoopooLayer::createLayer(pack("5/")); }},
    };
}

void GameHabitCharacter::gameBegin() {
    auto& wakeup = firstStage();
    showSlots();
    wakeup.open();
}

void GameHabitCharacter::showSlots() {
    setVisibleCardLayer(false, itemSlotCount);
    setVisibleCardLayer(true, slotCounts[stageIndex]);
    setInitCardLayer();
}

void GameHabitCharacter::endFormat() {
    isNarrationPending = false;                // a routine stops the play when it is done
    if (isLast()) setInitCardLayer();
    nextStage();
}
