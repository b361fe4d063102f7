#include "play/StagedGame.h"

void StagedGame::gameBegin() {
    rows = stages();
    stageIndex = cardsWon = 0;
    after(1, [this, first = makeBg()] { opens(*first); });
}

// Below the stage before it, which hides it until it fades.
Stage* StagedGame::makeBg() {
    auto next = stage->add(rows[stageIndex].stage, {}, -stageIndex);
    next->gamePath = gamePath;
    next->number = stageIndex + 1;
    next->over = [this] { cardAnimationNew(); };
    next->build();
    return next;
}

void StagedGame::nextStage() {
    auto old = std::exchange(rows[stageIndex++].stage, nullptr);
    old->close();
    auto next = makeBg();
    next->visible = false;
    after(1, [=, this] {
        next->visible = true;
        fadeAll(old, true, 2);
        comes(*next);
    });
    after(2, [this, music = rows[stageIndex].music] {
        if (music.empty()) return;
        effects::stopAll();
        playBackground(pack(music));
    });
    after(3, [=, this] {
        old->remove();
        opens(*next);
    });
}

void StagedGame::cardAnimationNew() {
    auto& row = rows[stageIndex];
    if (row.reward & Sparkle) sparkle(row.stage, middle(), visibleSize * 0.8f, BlingBling::Twinkles, 1.5f, 999);
    if (row.reward & Card) winCard(++cardsWon);
    if (&row == &rows.back()) after(5, [this] { initEndingScene(); });
    else after(row.reward & Card ? 3 : 1.5f, [this] { nextStage(); });
}
