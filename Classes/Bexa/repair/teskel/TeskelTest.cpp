#include "Bexa/repair/teskel/TeskelTest.h"
#include "task/Motions.h"
#include "task/WhileHeld.h"

namespace {
constexpr Point home{187, H - 340}, overZone{456, H - 222};
constexpr float depotX = 600, trayY = H - 557;
constexpr Rect dropZone{300, H - 490, 330, 300};       // with the platform
constexpr Point loadPlaces[] = {{400, H - 406}, {523, H - 406}, {400, H - 318}, {523, H - 318}, {442, H - 296}};
constexpr float onTray[] = {231, 419, 609, 801};
constexpr int crates = 4, all = 5;
constexpr int behindDepot = 1, depotZ = 2, inFront = 3;
}

void TeskelTest::build() {
    add(backdrop("6_back.jpg"));
    truck = add(packSkeleton("test_a"), home);
    truck->play("1", true);
    tray = add(backdrop("sticker_1.png"));
    tray->position.y = -tray->size.height;
    loadNode = add(Node::create(), {}, inFront);
    add(Sprite::frame("test_b_8.png"), {867, H - 289}, depotZ);
    arrow = add(Sprite::frame("test_b_7.png"), overZone, inFront);
    arrow->visible = false;

    drag = Drag({.beckons = 1.15f, .backSeconds = 0,
                 .picked = [this](int) { hideArrow(); playThemeEffect("snd_click.mp3"); },
                 .hover = [](int, Point at) { return dropZone.has(at); },
                 .drop = [this](int part, Point at) { return load(part, at); }});
    std::array<std::pair<int, int>, crates> kinds{{{2, 3}, {3, 4}, {4, 5}, {5, 2}}};   // on the tray, and on the ground
    shuffle(kinds);
    for (int i = 0; i < crates; i++)
        putOnTray(fmt::format("sticker_{}.png", kinds[i].first), fmt::format("test_b_{}.png", kinds[i].second), onTray[i]);
}

void TeskelTest::putOnTray(const std::string& part, const std::string& load, float x) {
    auto carried = loads.emplace_back(loadNode->add(Sprite::frame(load)));
    carried->visible = false;
    drag.add(tray->add(Sprite::frame(part), {x, trayY}), carried);
}

void TeskelTest::raiseTray(float seconds) {
    loadNode->z = inFront;
    tray->run(sequence(moveTo(seconds, {}), [this] {
        touchOn = true;
        showArrow(overZone);
    }));
}

void TeskelTest::showArrow(Point at) {
    arrow->position = at;
    arrow->visible = true;
    arrow->run(beckon());
}

void TeskelTest::hideArrow() {
    arrow->stopActions();
    arrow->visible = false;
}

bool TeskelTest::load(int part, Point at) {
    if (!dropZone.has(at)) return false;
    auto thing = loads[part];
    thing->position = loadPlaces[loaded++] + Point(0, 70);
    thing->run(moveBy(0.5f, {0, -70}).bounceOut());
    burst(thing->position);
    if (loaded < crates) return true;

    loadNode->z = behindDepot;
    touchOn = false;
    auto untilDelivered = loadNode->add(Node::create());
    whilePressed(untilDelivered, [this](const Touch& touch) { return touchOn && push(touch); }, [this] { halt(); });
    tray->run(sequence(wait(1), moveBy(0.5f, {0, -tray->size.height}), [this] {
        if (loaded == crates) narrate(1);
        touchOn = true;
        showArrow(truck->position + Point(0, 100));
    }));
    return true;
}

// The tyre is heavier than the crates, and rolls.
bool TeskelTest::push(const Touch& touch) {
    if (!isOn(loadNode, touch.at) && truck->position.distance(touch.at) > 200) return false;
    playWork("snd_rail.mp3");
    hideArrow();
    truck->playAfresh("2", true);
    float way = depotX - truck->position.x, seconds = (loaded == all ? 5 : 3) * way / (depotX - home.x);
    if (loaded == all) loads.back()->run(rotateBy(seconds, way));
    loadNode->run(moveBy(seconds, {way, 0}));
    truck->run(sequence(moveBy(seconds, {way, 0}), [this] { arrive(); }));
    return true;
}

void TeskelTest::halt() {
    stopWork();
    truck->playAfresh("1", true);
    for (Node* one : std::initializer_list<Node*>{truck, loadNode, loads.back()}) one->stopActions();
}

void TeskelTest::arrive() {
    touchOn = false;
    loadNode->removeChildren();
    if (loaded == all) {
        truck->run(sequence(wait(0.5f), moveTo(1, {512, home.y}), [this] {
            halt();
            finish();
        }));
        return;
    }
    sparkle(this, {880, H - 300}, {300, 300}, BlingBling::Twinkles, 1.5f);
    putOnTray("sticker_6.png", "test_b_6.png", 511);
    truck->run(sequence(wait(0.5f), moveTo(3, home), [this] {
        halt();
        loadNode->position = {};
        raiseTray(0.5f);
    }));
}
