#include "Mirel/job/MechanicStages.h"
#include "task/Motions.h"
#include "task/Rattle.h"
#include "task/Spray.h"
#include "task/Stars.h"

namespace {
constexpr struct { Point worn, hub, mounted, onTray, marker; } wheels[] = {
    {{234, H - 314}, {237, H - 310}, {237, H - 309}, {418, H - 549}, {297, H - 529}},
    {{801, H - 311}, {806, H - 310}, {805, H - 309}, {602, H - 549}, {722, H - 529}}};
constexpr int bubbleCount = 31, hitsToRinse = 51;
constexpr float dropPace = 11;                         // points a step
constexpr float nozzleLength = 102;                    // from its mouth to where it turns
constexpr Rect face{210, 90, 290, 210};                // no soap there
}

void VanWheels::build() {
    say("narr_05.mp3");
    items = {put("4_1_1.png", wheels[0].worn), put("4_2_1.png", wheels[1].worn)};
    for (auto& tyre : items) tyre->run(pulse(1.05f, 0.5f));
    work.down = [this](Point finger) {
        int i = thingUnder(items, finger);
        if (i < 0) return;
        playPack("snd_tire1.mp3");
        auto fallen = [this] { if (++doneCount == 2) bringTyres(); };
        std::exchange(items[i], nullptr)->run(sequence(shake({10, 0}, 0.03f, 3), moveBy(0.7f, {0, -500}), fallen, removeSelf()));
    };
}

void VanWheels::bringTyres() {
    work = {};
    doneCount = 0;
    pickedIndex = -1;
    markers.clear();
    playPack("snd_exam1.mp3");
    auto slideIn = [this](const std::string& frame, Point to) {
        auto thing = put(frame, {to.x, -sheets::find("4_5_1.png")->size.height / 2});
        thing->run(moveTo(1, to));
        return thing;
    };
    tray = slideIn("4_5_1.png", {512, H - 548});
    for (int i : {0, 1}) {
        items[i] = put("4_5_2.png", wheels[i].hub);
        items[i]->opacity = 0;
        items[i]->run(fadeIn(1));
        newTyres.push_back(slideIn("4_5_5.png", wheels[i].onTray));
        newTyres.back()->run(pulseInTurn(i));
        markers.push_back(slideIn(fmt::format("4_5_{}.png", 3 + i), wheels[i].marker));
    }
    tyreInHand = put("4_1_2.png", {}, 2);
    tyreInHand->visible = false;
    Handiwork carrying{.down = [this](Point finger) {
        if ((pickedIndex = thingUnder(newTyres, finger)) < 0) return;
        playPack("snd_tire2.mp3");
        newTyres[pickedIndex]->visible = false;
        tyreInHand->visible = true;
        tyreInHand->position = finger;
    }, .move = [this](const Touch& touch) {
        if (pickedIndex < 0) return;
        tyreInHand->position = touch.at;
        for (int hub : {0, 1}) {
            if (!newTyres[hub] || items[hub]->position.distance(touch.at) > items[hub]->size.width / 2) continue;
            std::swap(newTyres[pickedIndex], newTyres[hub]);   // they are alike
            return mount(hub);
        }
    }, .up = [this] {
        tyreInHand->visible = false;
        if (pickedIndex >= 0) newTyres[std::exchange(pickedIndex, -1)]->visible = true;
    }};
    after(1.4f, [=, this] { work = carrying; });
}

void VanWheels::mount(int i) {
    playPack("snd_tire3.mp3");
    items[i]->showFrame("4_1_2.png");
    items[i]->position = wheels[i].mounted;
    items[i]->run(rattle(wheels[i].mounted));
    tyreInHand->visible = false;
    pickedIndex = -1;
    markers[i]->remove();
    std::exchange(newTyres[i], nullptr)->remove();
    if (++doneCount < 2) return;
    work = {};
    tray->run(sequence(wait(1.5f), [this] { playPack("snd_exam1.mp3"); }, moveTo(1, {tray->position.x, -tray->size.height / 2}),
                       [this] { turnWheels(); }, removeSelf()));
}

void VanWheels::turnWheels() {
    doneCount = 0;
    say("narr_06.mp3");
    for (int i : {0, 1}) {
        auto mark = put("4_3_1.png", wheels[i].mounted);
        mark->run(pulse(1, 0.5f, 0.9f));
        Sprite* wheel = items[i];
        turns[i] = Turn(wheel, {.way = Turn::Anticlockwise, .widestStep = 100, .needsGrip = false, .done = [=, this] {
            playThemeEffect("ui_base_4.mp3");
            mark->remove();
            wheel->add(Sprite::frame("4_4_1.png"), wheel->middle());
            blinkInTurn(wheel, wheel->middle(), "4_4_2.png", "4_4_3.png");
            if (++doneCount == 2) finish(1);
        }});
    }
    work.move = [this](const Touch& touch) { for (auto& turn : turns) turn.moved(touch); };
}

void VanWash::build() {
    after(1, [this] { playPack("snd_tired.mp3"); });
    say("narr_07.mp3");
    van = add(packSkeleton("job_mechanic_5"), {462, H - 347});
    van->play("1", true);
    dirt = put("5_2_1.png", {495, H - 341});
    nozzle = put("5_3_2.png", {856, H - 109}, 1);
    nozzle->anchor = {nozzleLength / nozzle->size.width, 0.5f};
    nozzle->rotation = aimAngle = -26;
    wetness = put("5_3_1.png", {466, H - 343});
    wetness->opacity = 0;

    work = rubbingWith("5_2_6.png", "5_2_5.png", {849, H - 516}, "snd_bubble.mp3");
    work.up = [this, putBack = work.up] {
        putBack();
        tickle(false);
    };
    work.move = [this](const Touch& touch) {
        tool.inHand->position = touch.at;
        if (!Rect(dirt->position - dirt->middle() + Point{20, 20}, {dirt->size.width - 45, dirt->size.height - 45}).has(touch.at)) return;
        tickle(!face.has(touch.at));
        if (isTickled) addBubble(touch.at);
    };
}

void VanWash::tickle(bool on) {
    if (std::exchange(isTickled, on) != on) van->playAfresh(on ? "2" : "1", true);
}

void VanWash::addBubble(Point at) {
    if (std::ranges::any_of(bubbles, [&](auto& bubble) { return bubble.picture->position.distance(at) < 40; })) return;
    bubbles.push_back({add(Sprite::frame("5_2_{}.png", dice(3) + 2), at)});
    bubbles.back().picture->scale = 0.7f;
    dirt->opacity = (bubbleCount - ++doneCount) * 255 / bubbleCount;
    if (doneCount < bubbleCount) return;
    std::exchange(work, {}).up();
    playThemeEffect("ui_base_4.mp3");
    burstStars(this, middle(), {400, 300}, 0, BlingBling::Twinkles)->run(sequence(wait(1), removeSelf()));
    after(2, [this] { hose(); });
}

void VanWash::hose() {
    doneCount = 0;
    say("narr_08.mp3");
    nozzle->run(pulse(1.1f, 0.5f));
    everyStep([this](float) {
        for (auto& drop : drops) {
            flyLeft(drop, dropPace);
            rinse(drop->position);
            if (drop->position.x <= 0 || drop->position.y <= 0) drop->remove();
        }
        std::erase_if(drops, [](auto& drop) { return !drop->parent(); });
    });
    work = {.down = [this](Point finger) {
        if (!std::exchange(surprisePlayed, true)) playPack("snd_surprise.mp3");
        nozzle->stopActions();
        nozzle->scale = 1;
        playEffectGetId(pack("snd_water.mp3"), true);
        sprayTouched = true;
        spray(aim(finger));
        if (isSpraying) van->playAfresh("3", true);
    }, .move = [this](const Touch& touch) {
        if (sprayTouched) spray(aim(touch.at));
    }, .up = [this] {
        if (!sprayTouched) return;
        stopSound(effectSoundId);
        spray(false);
        van->playAfresh("1", true);
    }};
}

// Above the finger, so that the water, which falls on its way, lands there. False beside the van, where the hose can't point.
bool VanWash::aim(Point finger) {
    constexpr float steepest = 80;
    Point way = nozzle->position - finger;
    float steps = std::max(0.0f, way.x - nozzleLength) / dropPace;
    way.y -= steps * steps / 10;
    float angle = -degrees(std::atan2(way.y, way.x));
    if (std::abs(angle) >= steepest) return false;
    nozzle->rotation = aimAngle = angle;
    return true;
}

void VanWash::spray(bool on) {
    if (std::exchange(isSpraying, on) == on) return;
    if (!on) return nozzle->stopActions();
    nozzle->run(sequence([this] {
        auto drop = drops.emplace_back(put("5_3_3.png", nozzle->toParent() * Point(0, nozzle->size.height / 2 + 30 - 30 * dice(3)), 1));
        drop->scale = 0.8f;
        drop->rotation = aimAngle + 90 + dice(9) - 4;
    }, wait(0.03f)).forever());
}

void VanWash::rinse(Point drop) {
    for (auto& [picture, hits] : bubbles) {
        if (hits == hitsToRinse || !picture->box().has(drop)) continue;
        if (hits++ % 15 == 0) picture->rotation -= 10;
        if (hits < hitsToRinse) continue;
        picture->remove();
        wetness->opacity = 255 * ++doneCount / bubbleCount;
        if (doneCount == bubbleCount) shine();
    }
}

void VanWash::shine() {
    playThemeEffect("ui_base_4.mp3");
    work = {};
    stopSound(effectSoundId);
    spray(false);
    put("5_4_1.png", {458, H - 330})->run(sequence(animate(FrameAnimation::numbered("5_4_{}.png", {1, 2}, 0.5f, 3)), removeSelf()));
    wetness->run(sequence(fadeOut(2), removeSelf()));
    after(3, [this] {
        for (auto& drop : std::exchange(drops, {})) drop->remove();
        van->playAfresh("4", true);
        playPack("snd_happy.mp3");
        finish(2);
    });
}
