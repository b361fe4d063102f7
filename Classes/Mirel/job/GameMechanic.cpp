#include "Mirel/job/GameMechanic.h"
#include "Mirel/job/MechanicStages.h"

const InMenu<GameMechanic> inMenu{Theme::Mirel, 2, 8};

bool GameMechanic::init() { return GameScene::init({.itemSlots = 5, .sheets = {"data_card", "data_item1", "data_item2"}}); }

std::vector<StagedGame::Row> GameMechanic::stages() {
    return {{make<VanInspection>()}, {make<VanMotor>()}, {make<VanOil>()}, {make<VanWheels>()}, {make<VanWash>()}};
}

void GameMechanic::gameBegin() {
    say("narr_01.mp3");
    stage->after(1, [this] { playPack("snd_tired.mp3"); });
}

void GameMechanic::opens(Stage& next) {
    next.add(packSprite("{}_bg.jpg", next.number), middle(), -1);
    next.open();
}

void GameMechanic::endFormat() {
    showGetItemPopup(sheets::find("{}.png", stageIndex + 1), stageIndex);
    after(isLast() ? 3 : 2, [this] { nextStage(); });
}

void GameMechanic::change(Stage& from, Stage& to) {
    from.remove();
    opens(to);
}
