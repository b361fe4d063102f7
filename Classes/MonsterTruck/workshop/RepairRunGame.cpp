#include "MonsterTruck/workshop/RepairRunGame.h"

void RepairRunGame::gameBegin() {
    playBackground(pack("game_back.mp3"));
    jobs = stages();
    stageIndex = 0;
    stageLayer = stage->add(Layer::create());
    after(1, [first = makeBg()] { first->open(); });
}

Job* RepairRunGame::makeBg() {
    auto& toCome = jobs[stageIndex];
    auto job = stageLayer->add(toCome.front());
    toCome.erase(toCome.begin());
    job->gamePath = gamePath;
    job->number = stageIndex + 1;
    job->over = [this] { jobs[stageIndex].empty() ? cardAnimationNew() : makeBg()->start(); };
    job->makeBg();
    return job;
}

// The new stage lies below the old one, which hides it until it fades.
void RepairRunGame::nextStage() {
    auto old = std::exchange(stageLayer, stage->add(Layer::create(), {}, -++stageIndex));
    auto job = makeBg();
    stageLayer->visible = false;
    after(1, [=, this] {
        stageLayer->visible = true;
        fadeAll(old, true, 2);
    });
    after(narrationDelay, [job] { job->narrate(0); });
    after(3, [=] {
        old->remove();
        job->start();
    });
}

void RepairRunGame::cardAnimationNew() {
    if (stageIndex != Run) sparkle(stageLayer, middle(), visibleSize * 0.8f, BlingBling::Twinkles, 1.5f, 999);
    if (stageIndex != Decoration) playPack("card_laugh_{}.mp3", dice(3));
    after(1.5f, [this] { showGetItemPopup(sheets::find("{}.png", stageIndex + 1), stageIndex); });
    if (stageIndex == Run) after(5, [this] { initEndingScene(); });
    else after(3, [this] { nextStage(); });
}
