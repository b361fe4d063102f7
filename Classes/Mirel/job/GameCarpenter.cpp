#include "Mirel/job/GameCarpenter.h"
#include "Mirel/job/CarpenterStages.h"

const InMenu<GameCarpenter> inMenu{Theme::Mirel, 2, 3};

bool GameCarpenter::init() {
    if (!GameScene::init({.itemSlots = 4})) return false;
    bed = dice(2) + 1;
    return true;
}

std::vector<StagedGame::Row> GameCarpenter::stages() { return {{make<Sawing>()}, {make<Hammering>()}, {make<Painting>(bed)}, {make<Assembly>(bed)}}; }

void GameCarpenter::gameBegin() {
    bed = 3 - bed;
    opens(firstStage());
}

void GameCarpenter::opens(Stage& step) {
    say("narr_0{}.mp3", step.number);
    step.add(packSprite("{}_bg{}.jpg", step.number, isLast() ? fmt::format("_{}", bed) : ""), middle(), -1);
    step.open();
}

void GameCarpenter::endFormat() {
    showGetItemPopup(sheets::find("{}{}.png", stageIndex + 1, stageIndex > 1 && bed == 2 ? "_2" : ""), stageIndex);
    if (isLast()) playPack("snd_{}2.mp3", BedPlan::of(bed).speaker);
    after(isLast() ? 3.5f : 2, [this] { nextStage(); });
}

void GameCarpenter::change(Stage& from, Stage& to) {
    from.remove();
    opens(to);
}

void GameCarpenter::decorateEnding(Sprite* picture) {
    if (bed == 2) picture->showFile(pack("ed_2.jpg"));
}
