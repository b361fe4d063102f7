#include "MonsterTruck/workshop/RepairRunGame.h"

void RepairRunGame::gameBegin() {
    playBackground(pack("game_back.mp3"));
    jobs = stages();
    _stage = 0;
    stageLayer = stage->add(Layer::create());
    after(1, [first = makeBg()] { first->open(); });
}

Job* RepairRunGame::makeBg() {
    auto& toCome = jobs[_stage];
    auto job = stageLayer->add(toCome.front());
    toCome.erase(toCome.begin());
    job->gamePath = gamePath;
    job->number = _stage + 1;
    job->over = [this] { jobs[_stage].empty() ? cardAnimationNew() : makeBg()->start(); };
    job->makeBg();
    return job;
}

// The new stage lies below the old one, which hides it until it fades.
void RepairRunGame::nextStage() {
    auto old = std::exchange(stageLayer, stage->add(Layer::create(), {}, -++_stage));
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
    if (_stage != Run) sparkle(stageLayer, middle(), visibleSize * 0.8f, BlingBling::Twinkles, 1.5f, 999);
    if (_stage != Decoration) playPack("card_laugh_{}.mp3", dice(3));
    after(1.5f, [this] { showGetItemPopup(sheets::find("{}.png", _stage + 1), _stage); });
    if (_stage == Run) after(5, [this] { initEndingScene(); });
    else after(3, [this] { nextStage(); });
}
