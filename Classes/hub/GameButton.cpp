#include "hub/GameButton.h"
#include "common/BlingBling.h"
#include "device/Store.h"

namespace {
constexpr int pale = 150;
constexpr float gaugeBelowMiddle = 35;
enum Tag { Moving = 1, Blinking };

Action aHop() { return sequence(scaleTo(0.1f, {1.12f, 0.9f}), scaleTo(0.12f, {0.94f, 1.12f}), scaleTo(0.18f, 1).backOut()); }
}

GameButton::GameButton(const GameId& id, const std::string& picture, std::function<void(GameButton*)> pressed) : id(id) {
    wear(picture, [this, pressed](MenuItem*) { pressed(this); });
    gaugeBack = add(Sprite::frame("g_down_back.png"), middle() - Point(0, gaugeBelowMiddle), 2);
    gauge = gaugeBack->add(ProgressBar::create(sheets::find("g_down_gage.png")));
    gauge->midpoint = gauge->anchor = {0, 0};
    gauge->rate = {1, 0};
    badge = add(Sprite::frame("g_delete.png"), {size.width - 5, size.height - 5}, 3);
    fetchSign = add(Sprite::frame("g_fetch.png"), {size.width - 18, 20}, 2);
    badge->visible = gaugeBack->visible = false;
    showPack();
}

void GameButton::showPack() {
    for (auto picture : {normalPicture(), pressedPicture()})
        if (picture) picture->opacity = isPackPresent(id) && !isExpected() ? 255 : pale;
    fetchSign->visible = !isPackPresent(id) && !isExpected();
}

void GameButton::expect(int percent) {
    gaugeBack->visible = true;
    gauge->percent = float(percent);
    showPack();
}

void GameButton::forget() {
    gaugeBack->visible = false;
    gauge->percent = 0;
    gauge->opacity = 255;
    gauge->stop(Blinking);
    move(aHop());
    showPack();
}

void GameButton::showProgress(int percent) { gauge->percent = float(percent); }

void GameButton::showComing() {
    gauge->stop(Blinking);
    gauge->opacity = 255;
    move(sequence(aHop(), sequence(scaleTo(0.5f, 1.05f).sineInOut(), scaleTo(0.5f, 1).sineInOut()).forever()));
}

void GameButton::showPause() {
    move(aHop());
    gauge->stop(Blinking);
    gauge->run(sequence(fadeTo(0.5f, 60), fadeTo(0.5f, 255)).forever(), Blinking);
}

bool GameButton::hasSomething() const { return store::get(packKey(id), 0) != 0; }
void GameButton::showBadge(bool deleting) { badge->visible = deleting && hasSomething(); }

void GameButton::move(const Action& action) {
    stop(Moving);
    scale = 1;
    rotation = 0;
    run(action, Moving);
}

void GameButton::hop(int times) { move(aHop().times(times)); }
void GameButton::hopOn() { move(aHop().forever()); }
void GameButton::shake() { move(sequence(rotateTo(0.06f, 8), rotateTo(0.12f, -8), rotateTo(0.12f, 5), rotateTo(0.08f, 0))); }

void GameButton::celebrate() {
    hop(2);
    auto stars = add(BlingBling::create(size, BlingBling::Stars, 1, 0, true), middle(), 4);
    stars->anchor = {0.5f, 0.5f};
}
