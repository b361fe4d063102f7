#include "Bexa/repair/GameRepair.h"

void GameRepair::gameBegin() {
    rows = stages();
    stageIndex = cardsWon = 0;
    auto first = makeBg();
    after(1, [first] { first->open(); });
}

// Below the stage before it, which hides it until it fades.
RepairStage* GameRepair::makeBg() {
    auto next = stage->add(rows[stageIndex].stage, {}, -stageIndex);
    next->gamePath = gamePath;
    next->number = stageIndex + 1;
    next->over = [this] { cardAnimationNew(); };
    next->makeBg();
    return next;
}

void GameRepair::nextStage() {
    auto old = std::exchange(rows[stageIndex++].stage, nullptr);
    old->close();
    auto next = makeBg();
    next->visible = false;
    after(1, [=, this] {
        next->visible = true;
        fadeAll(old, true, 2);
        fadeAll(next, false, 2);
    });
    after(2, [this, music = rows[stageIndex].music] {
        if (music.empty()) return;
        effects::stopAll();
        playBackground(pack(music));
    });
    after(3, [=] {
        old->remove();
        next->open();
    });
}

void GameRepair::cardAnimationNew() {
    auto& row = rows[stageIndex];
    if (row.reward & Sparkle) sparkle(row.stage, middle(), visibleSize * 0.8f, BlingBling::Twinkles, 1.5f, 999);
    if (row.reward & Card) {
        after(0.5f, [this] { playSoundRepairGame(); });
        after(1.5f, [this, won = cardsWon++] { showGetItemPopup(sheets::find("card_{}.png", won + 1), won + firstCardVoice); });
    }
    if (&row == &rows.back()) after(5, [this] { initEndingScene(); });
    else after(row.reward & Card ? 3 : 1.5f, [this] { nextStage(); });
}
