#include "Mirel/habit/GameHabitCharacter.h"
#include "Mirel/habit/routine/BrushTeethLayer.h"
#include "Mirel/habit/routine/EatLayer.h"
#include "Mirel/habit/routine/PoopooLayer.h"
#include "Mirel/habit/routine/WakeupLayer.h"
#include "Mirel/habit/routine/WashFaceLayer.h"

const InMenu<GameHabitCharacter> inMenu{Theme::Mirel, 5, {0, 1, 2, 3, 4, 5, 6, 7}};

namespace {
template <class Routine> Ref<HabitFormat> layerOf(const std::string& folder) { return Routine::createLayer(folder); }

// Their files lie in the folders "1/" to "5/".
struct {
    Ref<HabitFormat> (*create)(const std::string& folder);
    int slotCount;
} constexpr morning[] = {
    {layerOf<WakeupLayer>, 4}, {layerOf<WashFaceLayer>, 4}, {layerOf<EatLayer>, 6}, {layerOf<BrushTeethLayer>, 3}, {layerOf<PoopooLayer>, 4},
};
constexpr int lastStep = std::size(morning) - 1;
}

bool GameHabitCharacter::init() { return GameScene::init({.itemSlots = 10, .sheets = {}}); }

void GameHabitCharacter::gameBegin() {
    habitStep = 0;
    makeBg();
    showSlots();
    startInGame();
}

void GameHabitCharacter::makeBg() {
    routine = morning[habitStep].create(fmt::format("{}{}/", gamePath, habitStep + 1));
    stage->add(routine, {}, lastStep - habitStep);
    routine->cardFormat = [this](Ref<Frame> card, int number) {
        log("cardFormat");
        showGetItemPopup(card, number);
    };
    routine->over = [this] { nextRoutine(); };
}

void GameHabitCharacter::showSlots() {
    setVisibleCardLayer(false, itemSlotCount);
    setVisibleCardLayer(true, morning[habitStep].slotCount);
    setInitCardLayer();
}

void GameHabitCharacter::nextRoutine() {
    log("endFormat");
    if (habitStep == lastStep) {
        routine = nullptr;
        setInitCardLayer();
        return initEndingScene();
    }
    routine->run(sequence(wait(1), [this, over = routine.get()] { fadeAll(over, true, 2); }, wait(2), removeSelf()));
    habitStep++;
    makeBg();
    routine->position = {W, 0};
    isNarrationPending = false;
    after(1, [this] {
        routine->position = {0, 0};
        showSlots();
    });
    after(3, [this] { startInGame(); });
}
