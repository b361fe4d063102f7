#include "play/StagedGame.h"

void StagedGame::gameBegin() {
    after(1, [this, &first = firstStage()] { opens(first); });
}

Stage& StagedGame::firstStage() {
    rows = stages();
    stageIndex = cardsWon = 0;
    return makeBg();
}

// Below the stage before it, which hides it until it fades.
Stage& StagedGame::makeBg() {
    log("____ StagedGame [makeBg] , Step :: {}", stageIndex);
    auto& row = rows[stageIndex];
    if (row.make) row.stage = row.make();
    auto next = stage->add(row.stage, {}, -stageIndex);
    if (next->gamePath.empty()) next->gamePath = gamePath;   // or its own part of the pack
    next->number = stageIndex + 1;
    next->cardFormat = [this](Ref<Frame> card, int number) { log("cardFormat"); showGetItemPopup(card, number); };
    next->over = [this] { log("endFormat"); endFormat(); };
    next->build();
    return *next;
}

void StagedGame::cardAnimationNew() {
    auto& row = rows[stageIndex];
    if (row.reward & Sparkle) sparkle(row.stage, middle(), visibleSize * 0.8f, BlingBling::Twinkles, 1.5f, 999);
    if (row.reward & Card) winCard(++cardsWon);
    after(isLast() ? 5 : row.reward & Card ? 3 : 1.5f, [this] { nextStage(); });
}

void StagedGame::nextStage() {
    if (isLast()) return initEndingScene();
    auto old = std::exchange(rows[stageIndex++].stage, nullptr);
    old->close();
    change(*old, makeBg());
}

void StagedGame::change(Stage& from, Stage& to) {
    to.visible = false;
    after(1, [&, this] {
        to.visible = true;
        fadeAll(&from, true, 2);
        comes(to);
    });
    after(2, [this, music = rows[stageIndex].music] {
        if (music.empty()) return;
        effects::stopAll();
        playBackground(pack(music));
    });
    after(3, [&, this] {
        from.remove();
        opens(to);
    });
}
