#include "Mirel/habit/routine/HabitFormat.h"
#include "base/Tell.h"

namespace {
constexpr const char* ownSheets[] = {"data_item", "data_card"};
}

HabitFormat::HabitFormat(const std::string& folder, Form form) : form(form) {
    hearsOut = true;
    gamePath = folder;
    for (auto sheet : ownSheets) sheets::load(pack("{}.plist", sheet));
}

void HabitFormat::endGame() {
    for (auto sheet : ownSheets) sheets::unload(pack("{}.plist", sheet));
    finish(0);
}

void HabitFormat::startPlay() {
    touchOn = true;
    everyStep([this](float dt) { if (!Util::isExitGame && !isWaiting()) update(dt); });
}

bool HabitFormat::began(const Touch& touch) {
    if (!touchStart()) return false;
    showEffect(touch.at);
    touchBegan(touch);
    return true;
}

void HabitFormat::showEffect(Point at) {
    if (Util::gameScene) Util::gameScene->showEffect(at);
}

void HabitFormat::instruct(int number, float seconds) {
    after(seconds, [=, this] { say("narr_{:02}.mp3", number); });
}

void HabitFormat::giveCard(const std::string& frame, int number) {
    hush();
    tell(cardFormat, sheets::find(frame), isOwnGame() ? number : anyCard);
}

void HabitFormat::holdPlay() {
    if (Util::gameScene) Util::gameScene->isNarrationPending = true;
}

void HabitFormat::endGameAfter(float seconds) {
    after(seconds, [this] { endGame(); });
}

void HabitGame::play(Ref<HabitFormat> routine) {
    stage->add(routine);
    routine->cardFormat = [this](Ref<Frame> card, int number) { showGetItemPopup(card, number); };
    routine->over = [this] { initEndingScene(); };
    routine->open();
}

HabitFormat::Friend HabitGame::takeTurns(HabitFormat::Friend one, HabitFormat::Friend other) {
    characterToggle = characterToggle < 0 ? dice(2) : 1 - characterToggle;
    return characterToggle ? other : one;
}
