#include "MonsterTruck/MonsterTruck_4.h"

const InMenu<MonsterTruck_4> inMenu{Theme::Bexa, 5, 3};

bool MonsterTruck_4::init() {
    seedRandom();
    return GameScene::init({.itemSlots = 4, .sheets = {"source/monsterTruck_4_source1", "source/monsterTruck_4_source2",
                                                       "source/monsterTruck_4_score", "source/monsterTruck_4_card"}});
}

void MonsterTruck_4::gameBegin() {
    playBackground(pack("game_back.mp3"));
    choices.truckVariant = dice(2) + 1;
    stageLayers = {make<WornTyresStage>(), make<NewTyresStage>(), make<DecoratingStage>(), make<FuelStage>(), make<OilStage>(),
                   make<LongJumpStage>()};
    auto first = makeBg();
    after(1, [first] { first->open(); });
    after(0.5f, [this] { playNarration(pack("narr_1_0.mp3")); });
}

// Below the stage before it, which hides it until it fades.
PitStage* MonsterTruck_4::makeBg() {
    auto next = stage->add(stageLayers[stageIndex], {}, 6 - stageIndex);
    next->gamePath = gamePath;
    next->choices = &choices;
    next->goOn = [this] { nextStage(); };
    next->winCard = [this] { cardAnimation(); };
    next->makeBg();
    return next;
}

void MonsterTruck_4::nextStage() {
    auto old = std::exchange(stageLayers[stageIndex++], nullptr);
    auto next = makeBg();
    next->visible = false;
    after(1, [=, this] {
        next->visible = true;
        fadeAll(old, true, 2);
    });
    after(1.5f, [this] { playNarration(pack("narr_{}_0.mp3", stageIndex + 1)); });
    after(3, [=] {
        old->remove();
        next->open();
    });
}

void MonsterTruck_4::cardAnimation() {
    after(1.5f, [this, card = ++cardsWon] { showGetItemPopup(sheets::find(fmt::format("card_{}.png", card)), 0); });
    if (stageIndex + 1 == int(stageLayers.size())) after(5, [this] { initEndingScene(); });
    else after(3, [this] { nextStage(); });
}
