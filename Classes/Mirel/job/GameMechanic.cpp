#include "Mirel/job/GameMechanic.h"
#include "Mirel/job/MechanicStages.h"

const InMenu<GameMechanic> inMenu{Theme::Mirel, 2, 8};

bool GameMechanic::init() { return GameScene::init({.itemSlots = 5, .sheets = {"data_card", "data_item1", "data_item2"}}); }

void GameMechanic::buildPlay() {
    steps = {make<VanInspection>(), make<VanMotor>(), make<VanOil>(), make<VanWheels>(), make<VanWash>()};
    makeStep();
}

void GameMechanic::gameBegin() {
    say("narr_01.mp3");
    stage->after(1, [this] { playPack("snd_tired.mp3"); });
}

void GameMechanic::makeStep() {
    stage->removeChildren();
    int number = 6 - int(steps.size());
    stage->add(packSprite("{}_bg.jpg", number), middle());
    auto step = stage->add(steps.front());
    steps.erase(steps.begin());
    step->gamePath = gamePath;
    step->build();
    step->over = [=, this] {
        showGetItemPopup(sheets::find("{}.png", number), number - 1);
        if (steps.empty()) stage->after(3, [this] { initEndingScene(); });
        else stage->after(2, [this] { makeStep(); });
    };
    step->open();
}
