#include "Mirel/habit/routine/HabitFormat.h"

namespace {
constexpr const char* ownSheets[] = {"data_item", "data_card"};
}

HabitFormat::HabitFormat(const std::string& folder, Form form) : form(form) {
    gamePath = folder;
    for (auto sheet : ownSheets) sheets::load(pack("{}.plist", sheet));
}

void HabitFormat::endGame() {
    for (auto sheet : ownSheets) sheets::unload(pack("{}.plist", sheet));
    if (delegate) delegate->endFormat(this);
}

void HabitFormat::everyPlayStep(std::function<void(float)> step) {
    everyStep([this, step](float dt) { if (!Util::isExitGame && !isWaiting()) step(dt); });
}

void HabitFormat::onPlayTouch(std::function<void(const Touch&)> began, std::function<void(const Touch&)> moved,
                              std::function<void(const Touch&)> ended) {
    onFinger(this, [this, began](const Touch& touch) {
        showEffect(touch.at);
        began(touch);
        return true;
    }, std::move(moved), std::move(ended));
}

void HabitFormat::showEffect(Point at) {
    if (Util::gameScene) Util::gameScene->showEffect(at);
}

void HabitFormat::giveCard(const std::string& frame, int number) {
    if (delegate) delegate->cardFormat(sheets::find(frame), isOwnGame() ? number : anyCard);
}

void HabitFormat::playPackAfter(float seconds, const std::string& name) {
    after(seconds, [this, name] { playPack(name); });
}

void HabitFormat::holdPlay() {
    if (Util::gameScene) Util::gameScene->isNarrationPending = true;
}

void HabitFormat::endGameAfter(float seconds) {
    after(seconds, [this] { endGame(); });
}

void HabitGame::play(Ref<HabitFormat> routine) {
    stage->add(routine)->delegate = this;
    routine->startGame();
}
