#include "Bexa/repair/GameRepair.h"

// What is transparent now fades in with the stage.
void GameRepair::comes(Stage& next) { fadeAll(&next, false, 2); }

void GameRepair::opens(Stage& next) {
    next.narrate(0);
    next.open();
}

void GameRepair::winCard(int number) {
    after(0.5f, [this] { playSoundRepairGame(); });
    after(1.5f, [=, this] { showGetItemPopup(sheets::find("card_{}.png", number), number - 1 + firstCardVoice); });
}

// Praise comes in threes, and no word follows itself.
void GameRepair::playSoundRepairGame() {
    if (repairSoundQueue.empty()) {
        repairSoundQueue = {1, 2, 3};
        do shuffle(repairSoundQueue);
        while (repairSoundQueue.front() == lastPraise);
    }
    lastPraise = repairSoundQueue.front();
    repairSoundQueue.erase(repairSoundQueue.begin());
    ::playEffect(fmt::format("sound/snd_good_{}.mp3", lastPraise));
}
