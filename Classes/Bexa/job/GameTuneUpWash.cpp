// The tune-up's second half: new parts, foam and water.
#include "Bexa/job/GameTuneUp.h"
#include "common/Paint.h"
#include "layer/StickerLayer.h"
#include "task/Motions.h"
#include "task/Spray.h"
#include <ranges>

namespace {
struct {
    const char* bus;
    Point busAt;
    char inBar, placed, target;
    float barX[6];
    Point at[6];
} constexpr fittings[] = {
    {"4_a", {518, H - 262}, 'd', 'c', 'b', {118, 258, 413, 582, 728, 901},
     {{311, H - 408}, {714, H - 277}, {588, H - 208}, {448, H - 277}, {605, H - 408}, {282, H - 208}}},
    {"4_e", {520, H - 273}, 'h', 'g', 'f', {133, 268, 422, 593, 718, 866},
     {{712, H - 279}, {320, H - 409}, {592, H - 213}, {605, H - 409}, {457, H - 279}, {297, H - 213}}},
};
constexpr Point foamPoints[] = {
    {415, H - 499}, {429, H - 438}, {478, H - 491}, {493, H - 430}, {429, H - 376}, {478, H - 386}, {463, H - 332},
    {429, H - 288}, {478, H - 277}, {444, H - 233}, {502, H - 233}, {464, H - 180}, {542, H - 491}, {561, H - 431},
    {542, H - 387}, {542, H - 341}, {542, H - 288}, {576, H - 233}, {542, H - 172}, {610, H - 499}, {625, H - 455},
    {625, H - 394}, {610, H - 343}, {625, H - 287}, {649, H - 233}, {683, H - 277}, {674, H - 343}, {732, H - 217},
    {698, H - 410}, {698, H - 476}, {732, H - 432}, {747, H - 350}, {760, H - 269},
};
constexpr int bubbleCount = 30, hitsToRinse = 101, sprayTag = 1000;
}

void GameTuneUp::makeStickers() {
    auto& fitting = fittings[variant];
    field->add(backdrop("repair_4_back.png"));
    bus = field->add(packSkeleton(fitting.bus), fitting.busAt);
    std::vector<Sticker> stickers;
    for (int i = 0; i < 6; i++) {
        auto picture = [i](char letter) { return Sprite::frame("repair_4_{}_{}.png", letter, i + 1); };
        stickers.push_back({picture(fitting.inBar), picture(fitting.placed), picture(fitting.target), {fitting.barX[i], 60}, fitting.at[i]});
    }
    auto parts = field->add(StickerLayer::create({.barFrame = "parts_tray.png", .stickers = stickers}));
    host(parts, [=, this] {
        sparkleAllOver(stage, 1, 999);
        playPack("snd_4_{}_success.mp3", variant + 1);
        parts->remove();
        bus->play("1", true);
        cardAfter(1, fmt::format("4_{}.png", variant + 1));
    })->setBling(false);
    narrateAfter(4, 4);
}

void GameTuneUp::makeWash() {
    counter = 0;
    spraying = false;
    drops.clear();
    bubbles.clear();
    field->add(backdrop("repair_6_back.png"));
    bus = addFigure(variant == 0 ? "6_a" : "6_b", {420, H - 344});
    grime = field->add(Sprite::frame("repair_6_c_{}.png", variant + 1), {559, H - 328});
    nozzle = field->add(Sprite::frame("repair_6_d_2.png"), {}, 10);
    nozzle->anchor.x = 105 / nozzle->size.width;
    nozzle->position = {823 + 105 - nozzle->size.width / 2, H - 106};
    nozzle->rotation = -30;
    toolAtRest = field->add(Sprite::frame("repair_6_c_7.png"), {882, H - 517});
    toolInHand = field->add(Sprite::frame("repair_6_c_6.png"), {}, 4);
    toolAtRest->run(pulseInTurn(0));
    takeTool(false);
    auto places = std::to_array(foamPoints);
    shuffle(places);
    auto isSoaped = [this](Point at) { return isPaintedAt(bus, field->toWorld(at)) || isPaintedAt(grime, field->toWorld(at)); };
    std::ranges::stable_partition(places, isSoaped);   // the air above the roof comes last
    for (int i = 0; i < bubbleCount; i++) {
        bubbles.push_back({field->add(Sprite::frame("repair_6_c_{}.png", dice(3) + 3), places[i], 2)});
        bubbles.back().picture->opacity = 0;
    }
    sayAfter(4, "narr_5_1.mp3");
    listen({[this](Point at) {
                playPack("snd_4_{}_first.mp3", variant + 1);
                loopEffect("snd_4_bubble.mp3");
                bus->playAfresh("2", true);
                takeTool(true);
                lather(at);
                return true;
            },
            [this](Point at, Point) { lather(at); },
            [this] {
                stopSound(effectId);
                bus->playAfresh("1", true);
                takeTool(false);
            }});
}

void GameTuneUp::lather(Point finger) {
    toolInHand->position = finger;
    for (auto& [picture, hits, state] : bubbles) {
        if (state != Bubble::Bare || picture->position.distance(finger) >= 50) continue;
        state = Bubble::Foamed;
        picture->z++;
        picture->run(fadeIn(0.1f));
        counter++;
    }
    if (counter < bubbleCount) return;
    putToolsAway();
    sparkleAllOver(field, 2, 100, 1);
    after(4, [this] { startRinse(); });
}

void GameTuneUp::startRinse() {
    playNarration(pack("narr_5_2.mp3"));
    bus->playAfresh("1", true);
    stageIndex = Rinse;
    counter = 0;
    invite(bubbles | std::views::transform(&Bubble::picture));
    field->everyStep([this](float) { moveWater(); });
    listen({[this](Point at) { return steer(at), true; }, [this](Point at, Point) { steer(at); }, [this] { spray(false); }});
    touchEnabled = true;
}

// At the finger, but no steeper than the hose can.
void GameTuneUp::aim(Point finger) {
    constexpr float steepest = 77;
    Point way = finger - nozzle->position;
    aimAngle = std::clamp(degrees(std::atan(way.y / way.x)), -steepest, steepest);
    nozzle->rotation = -aimAngle;
}

void GameTuneUp::steer(Point finger) {
    bool reaches = finger.x < nozzle->position.x;
    if (reaches) aim(finger);
    if (reaches != spraying) spray(reaches);
}

void GameTuneUp::spray(bool on) {
    spraying = on;
    bus->playAfresh(on ? "3" : "1", true);
    field->stop(sprayTag);
    stopSound(effectId);
    if (!on) return;
    loopEffect("snd_4_water.mp3");
    field->run(sequence([this] { makeWater(); }, wait(0.03f)).forever(), sprayTag);
}

void GameTuneUp::makeWater() {
    auto drop = field->add(Sprite::frame("repair_6_d_3.png"), nozzle->position + Point(0, 30 - 30 * dice(3)), 1);
    drop->rotation = 90 - aimAngle + dice(9) - 4;
    drop->visible = false;
    drop->run(sequence(wait(0.1f), show()));
    drops.push_back(drop);
}

void GameTuneUp::moveWater() {
    std::erase_if(drops, [this](auto& drop) {
        flyLeft(drop, 11);
        wash(drop->position);
        bool isGone = drop->position.x <= 0 || drop->position.y <= 0;
        if (isGone) drop->remove();
        return isGone;
    });
}

void GameTuneUp::wash(Point drop) {
    for (auto& [picture, hits, state] : bubbles) {
        if (state == Bubble::Gone || !picture->box().has(drop)) continue;
        if (hits++ % 15 == 0) picture->rotation -= 10;
        if (hits < hitsToRinse) continue;
        state = Bubble::Gone;
        picture->opacity = 0;
        grime->opacity = (bubbleCount - ++counter) * 255 / bubbleCount;
        if (counter < bubbleCount) continue;
        stopSound(effectId);
        field->stop(sprayTag);
        grime->remove();
        touchEnabled = false;
        after(1, [this] { finishRinse(); });
    }
}

void GameTuneUp::finishRinse() {
    playPack("snd_5_{}_success.mp3", variant + 1);
    playThemeEffect("snd_chime_1.mp3");
    bus->playAfresh("4", true);
    field->stopEveryStep();
    for (auto& drop : std::exchange(drops, {})) drop->run(sequence(fadeOut(0.3f + 0.1f * dice(4)), removeSelf()));
    for (int number : {1, 2}) {                        // two gleams take turns
        auto gleam = field->add(Sprite::frame("repair_6_e_{}.png", number), {430, H - 342}, 10);
        gleam->opacity = number == 1 ? 0 : 255;
        gleam->every(0.5f, [gleam](float) { gleam->opacity = 255 - gleam->opacity; });
    }
    cardAfter(2, "5.png");
}
