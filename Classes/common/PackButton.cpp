#include "common/PackButton.h"
#include "common/BlingBling.h"

namespace {
constexpr int pale = 150;
constexpr float gaugeBelowMiddle = 35, signAboveMiddle = 12;
enum Tag { Moving = 1, Signalling };

Action aHop() { return sequence(scaleTo(0.1f, {1.12f, 0.9f}), scaleTo(0.12f, {0.94f, 1.12f}), scaleTo(0.18f, 1).backOut()); }
}

PackButton::PackButton(ContentPack pack, const std::string& picture, Pressed pressed) : pack(std::move(pack)) {
    wear(picture, std::move(pressed));
    gaugeBack = add(Sprite::frame("g_down_back.png"), middle() - Point(0, gaugeBelowMiddle), 2);
    gauge = gaugeBack->add(ProgressBar::create(sheets::find("g_down_gage.png")));
    gauge->anchor = {};
    badge = add(Sprite::frame("g_delete.png"), {size.width - 5, size.height - 5}, 3);
    fetchSign = add(Sprite::frame("g_fetch.png"), {size.width - 18, 20}, 2);
    comingSign = add(Sprite::frame("g_coming.png"), middle() + Point(0, signAboveMiddle), 2);
    pauseSign = add(Sprite::frame("g_paused.png"), comingSign->position, 2);
    pauseSign->name = "paused";
    showPack();
}

void PackButton::showPack() {
    bool isReady = shown == Idle && pack.isPresent();
    for (auto picture : {normalPicture(), pressedPicture()})
        if (picture) picture->opacity = isReady ? 255 : pale;
    fetchSign->visible = shown == Idle && !isReady && !isDeleting;
    comingSign->visible = shown == Coming;
    pauseSign->visible = shown == Paused;
    gaugeBack->visible = isExpected();
    badge->visible = isDeleting && hasSomething() && shown != Coming;
}

void PackButton::show(State state) {
    shown = state;
    if (shown == Idle) showProgress(0);
    showPack();
    hop();
    // The wheel turns even while the bar stands still: the line is slow, or the pack is still being made.
    comingSign->stop(Signalling);
    if (shown == Coming) comingSign->run(rotateBy(1.2f, 360).forever(), Signalling);
}

bool PackButton::hasSomething() const { return pack.state() != 0 || shown == Paused; }

void PackButton::showBadge(bool deleting) {
    isDeleting = deleting;
    showPack();
}

void PackButton::move(const Action& action) {
    stop(Moving);
    scale = 1;
    rotation = 0;
    run(action, Moving);
}

void PackButton::hop(int times) { move(aHop().times(times)); }
void PackButton::hopOn() { move(aHop().forever()); }
void PackButton::shake() { move(sequence(rotateTo(0.06f, 8), rotateTo(0.12f, -8), rotateTo(0.12f, 5), rotateTo(0.08f, 0))); }

void PackButton::celebrate() {
    hop(2);
    auto stars = add(BlingBling::create(size, BlingBling::Stars, 1, 0, true), middle(), 4);
    stars->anchor = {0.5f, 0.5f};
}
