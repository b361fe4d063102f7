#include "MonsterTruck/MonsterTruck_2.h"

const InMenu<MonsterTruck_2> inMenu{Theme::Bexa, 5, 1};

void MonsterTruck_2::gameBegin() {
    playBackground(pack("game_back.mp3"));
    auto chase = stage->add(RunGameLayer2::createWithInfo(gamePath, "car_b"));
    chase->delegate = this;
    after(1, [this] { playNarration(pack("narr_1.mp3")); });
    chase->startRunGame();
}

void MonsterTruck_2::endRunGame(RunGameLayer2*) {
    after(2.5f, [this] { initEndingScene(); });
}
