#include "MonsterTruck/MonsterTruck_2.h"

const InMenu<MonsterTruck_2> inMenu{Theme::Bexa, 5, 1};

void MonsterTruck_2::gameBegin() {
    auto chase = stage->add(built<RunGameLayer2>(gamePath));
    chase->over = [this] { after(2.5f, [this] { initEndingScene(); }); };
    after(1, [this] { playNarration(pack("narr_1.mp3")); });
    chase->open();
}
