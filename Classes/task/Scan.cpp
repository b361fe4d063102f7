#include "task/Scan.h"
#include "base/Tell.h"
#include "scene/Engine.h"
#include "task/Motions.h"

namespace {
constexpr float buttonY = 87, buttonReach = 100, lookIn = 80;
Action bounceBack() { return moveBy(0.1f, {0, 5}); }
Action invite() { return sequence(wait(1.5f), moveBy(0.15f, {0, -26}), wait(0.8f), moveBy(0.15f, {0, 26})).forever(); }   // press, and hold
}

Scan::Scan(Settings given) : settings(std::move(given)) {
    auto [width, height] = engine().view;
    scanner = add(Sprite::frame(settings.scanner));
    scanner->position = {width / 2, height + scanner->size.height / 2};
    sinking = Hold(scanner, {.from = scanner->position.y - lookIn, .to = height - 260, .done = [this] { arrive(); }});

    glass = add(Clip::create(Sprite::file(settings.window)));
    glass->add(Sprite::frame(settings.inside), settings.insideAt);
    auto follow = [this](float) { glass->stencil->position = scanner->position + Point(0, 8); };
    follow(0);
    glass->everyStep(follow);

    scanPanel = add(Node::create(), {width / 2, 0}, 1);
    scanPanel->scale = 0.75f;
    scanPanel->sharesLook = true;
    scanPanel->visible = false;
    auto stand = [this](Ref<Sprite> piece) { scanPanel->add(piece, {0, piece->size.height / 2}); };
    stand(Sprite::frame(settings.panel.desk));
    button = scanPanel->add(Sprite::frame(settings.panel.button), {0, buttonY});
    stand(Sprite::frame(settings.panel.rim));
}

void Scan::offer() {
    scanPanel->visible = true;
    scanPanel->opacity = 0;
    scanPanel->run(fadeIn(1));
    scanner->run(sequence(moveBy(1, {0, -lookIn}), bounceBack(), [this] {
        isReady = true;
        if (isHeld) press();
        else button->run(invite());
    }));
}

bool Scan::began(const Touch& touch) {
    if (!scanPanel->visible || scanPanel->toWorld(button->position).distance(touch.at) > buttonReach) return false;
    isHeld = true;
    if (isReady) press();                             // else as soon as it is
    return true;
}

void Scan::press() {
    button->stopActions();
    button->position.y = buttonY;
    button->run(moveBy(0.1f, {0, -30}));
    sinking.press();
    tell(settings.switched, true);
}

void Scan::letGo() {
    isHeld = false;
    button->stopActions();
    button->run(sequence(moveTo(0.1f, {0, buttonY}), invite()));
    tell(settings.switched, false);
}

void Scan::ended(const Touch&) {
    if (!std::exchange(isHeld, false) || !isReady) return;
    letGo();
    sinking.release();
    scanner->run(bounceBack());
}

void Scan::arrive() {
    isReady = false;
    letGo();
    scanPanel->run(moveBy(1, {0, -250 * scanPanel->scale}));
    glass->remove();
    scanner->remove();
    tell(settings.done);
}
