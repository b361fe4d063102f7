#include "Mirel/job/GameCarpenter.h"
#include "Mirel/job/CarpenterStages.h"

const InMenu<GameCarpenter> inMenu{Theme::Mirel, 2, 3};

bool GameCarpenter::init() {
    if (!GameScene::init({.itemSlots = 4})) return false;
    bed = dice(2) + 1;
    return true;
}

void GameCarpenter::gameBegin() {
    bed = 3 - bed;
    steps = {make<Sawing>(), make<Hammering>(), make<Painting>(bed), make<Assembly>(bed)};
    makeStep();
}

void GameCarpenter::decorateEnding(Sprite* picture) {
    if (bed == 2) picture->showFile(pack("ed_2.jpg"));
}

void GameCarpenter::makeStep() {
    stage->removeChildren();
    int number = 5 - int(steps.size());
    say("narr_0{}.mp3", number);
    stage->add(packSprite("{}_bg{}.jpg", number, number == 4 ? fmt::format("_{}", bed) : ""), middle());
    auto step = stage->add(steps.front());
    steps.erase(steps.begin());
    step->gamePath = gamePath;
    step->build();
    step->over = [=, this] {
        showGetItemPopup(sheets::find("{}{}.png", number, number > 2 && bed == 2 ? "_2" : ""), number - 1);
        if (steps.empty()) {
            playPack("snd_{}2.mp3", BedPlan::of(bed).speaker);
            stage->after(3.5f, [this] { initEndingScene(); });
        } else {
            stage->after(2, [this] { makeStep(); });
        }
    };
    step->open();
}
