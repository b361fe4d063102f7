#include "Bexa/repair/mava/MavaWash.h"
#include "task/Motions.h"
#include "task/Turn.h"

namespace {
struct Block { std::vector<float> xs, depths; };      // a bubble at each x for each depth below the top, row by row

std::vector<Point> placesIn(const std::vector<Block>& blocks) {
    std::vector<Point> places;
    for (auto& [xs, depths] : blocks)
        for (float depth : depths)
            for (float x : xs) places.push_back({x, H - depth});
    return places;
}

const std::vector<Point> foamPlaces[] = {
    placesIn({{{413, 462, 511}, {62, 103, 148}}, {{453}, {186}}}),
    placesIn({{{298, 347, 396}, {273, 315}}, {{298, 347, 396, 445}, {359}}, {{503, 543, 578, 614, 641, 676}, {264}},
              {{578, 614, 641}, {307}}, {{641}, {350}}}),
    placesIn({{{450, 500, 550, 600, 650}, {420}}, {{450, 500, 550, 600, 650, 700}, {500}}, {{550, 600, 650}, {460}},
              {{550, 600, 650, 700}, {540}}}),
    placesIn({{{298}, {509, 466, 423}}, {{347}, {509, 466, 423}}, {{396}, {509, 466, 423}}, {{445}, {509, 466, 423}}}),
};
constexpr Point patchPlaces[] = {{503, H - 188}, {502, H - 315}, {525, H - 464}};
constexpr int enoughFoam = 56, streamTag = 1000;
}

void MavaWash::build() {
    add(backdrop("2_back.jpg"));
    cannonBg = add(Sprite::frame("2_a_1.png"), {51, H - 162});
    nozzle = add(Sprite::frame("2_a_2.png"), {}, 2);
    nozzle->position = {158 - nozzle->size.width / 2, H - 160};
    nozzle->anchor = {0, 0.5f};
    add(Sprite::frame("2_b_1.png"), {638, H - 276});
    addPatient(this);
    foamGroups.resize(std::size(foamPlaces));
    for (size_t i = 0; i < std::size(patchPlaces); i++) foamGroups[i].patch = add(Sprite::frame("2_c_{}.png", i + 1), patchPlaces[i]);
    for (size_t i = 0; i < foamGroups.size(); i++)
        for (int turn = 0; Point place : foamPlaces[i]) {
            Point at = place + Point{dice(20) - 10.0f, dice(15) - 7.0f};
            // No neighbour's foam hides a smudge: what is still to do is seen.
            Bubble bubble{add(Sprite::frame("2_e_{}.png", 1 + dice(3)), at, 1), add(Sprite::frame("smudge.png"), at, 2)};
            bubble.sprite->opacity = 0;
            bubble.smudge->rotation = place.x - place.y;
            bubble.smudge->run(pulseInTurn(turn++, 1.15f));
            foamGroups[i].bubbles.push_back(bubble);
        }
    scrubberIdle = add(Sprite::frame("2_d_1.png"), {904, H - 551});
    scrubberIdle->run(rock(-20));
    scrubberHeld = add(Sprite::frame("2_d_2.png"), {}, 10);
    cannonBg->visible = nozzle->visible = scrubberHeld->visible = false;
}

bool MavaWash::began(const Touch& touch) {
    if (!isRinsing) holdScrubber(true);
    moved(touch);
    return true;
}

void MavaWash::ended(const Touch&) {
    if (!isRinsing) return holdScrubber(false);
    if (action(streamTag)) nozzle->rotation = 0;
    turnOff();
}

void MavaWash::holdScrubber(bool isHeld) {
    scrubberHeld->visible = isHeld;
    scrubberIdle->visible = !isHeld;
    if (!isHeld) return stopWork();
    playWork("snd_bubble.mp3");
    react("glad");
}

void MavaWash::scrub(Point at) {
    scrubberHeld->position = at;
    for (auto& [bubbles, patch] : foamGroups) {
        auto next = std::ranges::find_if(bubbles, [&](auto& one) { return !one.isRaised && one.sprite->position.distance(at) <= 50; });
        if (next == bubbles.end()) continue;
        next->isRaised = true;
        next->sprite->run(fadeIn(0.05f));
        next->smudge->remove();
        foam++;
        if (patch && std::ranges::count(bubbles, false, &Bubble::isRaised) <= 5) patch->opacity = 0;
    }
    if (foam < enoughFoam) return;
    touchOn = false;
    for (auto& group : foamGroups)
        for (auto& bubble : group.bubbles) bubble.smudge->remove();
    sparkle(this, middle(), {400, 500}, BlingBling::Twinkles, 1.5f);
    holdScrubber(false);
    after(2, [this] { bringCannon(); });
}

void MavaWash::bringCannon() {
    for (auto& part : {cannonBg, nozzle}) {
        part->opacity = 0;
        part->run(sequence(show(), fadeIn(1)));
    }
    scrubberIdle->stopActions();                      // now the foam beckons
    narrate(1);
    after(1, [this] {
        isRinsing = touchOn = true;
        for (auto& group : foamGroups)
            for (int i = 0; auto& bubble : group.bubbles) bubble.sprite->run(pulseInTurn(i++));
        everyStep([this](float) { moveWater(); });
    });
}

// A finger behind the cannon aims like its mirror image.
void MavaWash::aim(Point at) {
    Point way = at - nozzle->position;
    nozzleAngle = degrees(std::atan(way.y / way.x));
    bool isUsable = std::abs(nozzleAngle) < 85;
    if (!isUsable) return turnOff();
    nozzle->rotation = -nozzleAngle;
    if (action(streamTag)) return;
    playWork("snd_water.mp3");
    react("wince");
    run(sequence([this] { makeWater(); }, wait(0.05f)).forever(), streamTag);
}

void MavaWash::turnOff() {
    stopWork();
    stop(streamTag);
}

void MavaWash::makeWater() {
    for (int drops = dice(10) < 8 ? 2 : 1; drops > 0; drops--) {
        auto drop = waterDrops.emplace_back(add(Sprite::frame("2_e_4.png"), nozzle->position + Point(0, 40 - 40 * dice(3)), 2));
        drop->rotation = -90 - nozzleAngle + dice(21) - 10;
        drop->visible = false;
    }
}

// A drop keeps its way in its rotation, and bends down a little with each step. One hit ends a step's work.
void MavaWash::moveWater() {
    for (auto drop : std::vector(waterDrops)) {
        Point step{15, -15 * std::tan(radians(drop->rotation - 90)) - 0.05f}, at = drop->position += step;
        drop->rotation = 90 - degrees(std::atan2(-step.y, -step.x));
        if (at.distance(nozzle->position) >= 135) drop->visible = true;
        bool hasHit = rinse(at);
        if (hasHit || at.x >= W || at.y <= 0) {
            drop->remove();
            std::erase(waterDrops, drop);
        }
        if (hasHit) return;
    }
}

bool MavaWash::rinse(Point at) {
    for (auto& group : foamGroups) {
        auto bubble = std::ranges::find_if(group.bubbles, [&](auto& one) { return one.isRaised && one.sprite->box().has(at); });
        if (bubble == group.bubbles.end()) continue;
        bubble->sprite->rotation = 20 * bubble->hits++;
        bubble->sprite->opacity = 255 - 30 * bubble->hits;
        if (bubble->hits < 3) return true;
        bubble->sprite->remove();
        group.bubbles.erase(bubble);
        if (--foam > 0) return true;
        turnOff();
        patient->playAfresh("glad", true);
        finish();
        return true;
    }
    return false;
}
