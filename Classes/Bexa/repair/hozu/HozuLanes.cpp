#include "Bexa/repair/hozu/HozuLanes.h"

namespace {
constexpr Size windowSize{137, 121};
constexpr float columns[] = {461, 658, 852}, floors[] = {H - 94, H - 264, H - 434};
constexpr int chick = 5, robbers = 10;                // kinds 0 to 4 are robbers, and each comes twice
constexpr int spawnerTag = 1000;

Action throb() { return sequence(scaleTo(0.25f, 1.1f), scaleTo(0.25f, 1)); }
}

void HozuLanes::build() {
    add(backdrop("5_back.jpg"));
    addPatient(this);
    watcherSpine = add(packSkeleton("5_a"), {95, H - 426});
    watcherSpine->play("2", true);
    for (int i = 0; i < int(lanes.size()); i++)
        lanes[i].window = add(Clip::create(ColorLayer::create(white, windowSize)), Point(columns[i % 3], floors[i / 3]) - windowSize.middle());
    hammer = add(Sprite::frame("5_h_2.png"), {}, 2);
    hammer->anchor = {1, 0};
    hammer->visible = false;
    for (int i = 0; i < robbers; i++) laneQueue.push_back(i / 2);
    shuffle(laneQueue);
}

void HozuLanes::open() {
    touchOn = true;
    after(0.5f, [this] { run(sequence(wait(0.4f), [this] { makeCharacter(); }).forever(), spawnerTag); });
}

void HozuLanes::makeCharacter() {
    int order[] = {0, 1, 2, 3, 4, 5, 6, 7, 8};
    shuffle(order);
    auto free = std::ranges::find_if(order, [this](int i) { return !lanes[i].character; });
    if (free == std::end(order) || laneQueue.empty()) return;
    auto& lane = lanes[*free];
    lane.kind = dice(100) > 30 ? laneQueue.front() : chick;
    showCharacter(lane, 1);
    if (lane.kind == chick) return popUp(lane);

    laneQueue.pop_front();
    Point peeking = lane.character->position += Point(0, -80);
    auto fidget = sequence(place(peeking + Point(0, 5)), wait(0.08f), place(peeking), wait(0.08f));
    lane.character->run(sequence(fidget.times(dice(4) + 3), [this, &lane] { dice(100) > 20 ? vacate(lane) : popUp(lane); }));
}

void HozuLanes::showCharacter(Lane& lane, int picture) {
    lane.window->removeChildren();
    lane.character = lane.window->add(Sprite::frame("5_{}_{}.png", char('a' + lane.kind), picture));
    lane.character->anchor = {0.5f, 0};
    lane.character->position = {lane.character->size.width / 2, 0};
}

void HozuLanes::popUp(Lane& lane) {
    playPack("snd_appear.mp3");
    lane.character->position.y = 0;
    lane.character->scale = {1, 0};
    lane.character->after(0.3f, [&lane] { lane.isUp = true; });
    lane.character->run(sequence(scaleTo(0.5f, 1).elasticOut(0.3f), wait(0.5f + dice(200) * 0.01f), [this, &lane] { goDown(lane); }));
}

void HozuLanes::goDown(Lane& lane) {
    lane.isUp = false;
    lane.character->run(sequence(moveBy(0.5f, {0, -windowSize.height}), [this, &lane] { vacate(lane); }));
}

void HozuLanes::vacate(Lane& lane) {
    if (!lane.isHit && lane.kind != chick) laneQueue.push_back(lane.kind);
    lane.window->removeChildren();
    lane = {lane.window};
}

bool HozuLanes::began(const Touch& touch) {
    playPack("snd_hammer.mp3");
    hammer->stopActions();
    hammer->position = touch.at + Point(100, -15);
    hammer->rotation = 0;
    hammer->visible = true;
    hammer->run(sequence(rotateTo(0.4f, 54).backOut(), hide()));

    auto middleOf = [](const Lane& lane) { return lane.window->position + lane.character->middle(); };
    auto struck = nearest(lanes, [&](auto& lane) { return lane.isUp ? within(120, middleOf(lane), touch.at) : INFINITY; });
    if (struck != lanes.end()) hit(*struck, middleOf(*struck));
    return false;
}

void HozuLanes::hit(Lane& lane, Point at) {
    lane.isUp = false;
    lane.isHit = true;
    lane.character->stopActions();
    lane.character->scale = 1;
    after(0.5f, [this, &lane] { goDown(lane); });
    if (lane.kind != chick) return catchRobber(lane, at);
    add(Sprite::frame("5_i_1.png"), at + Point(2, 53), 1)->run(sequence(throb(), removeSelf()));
    playPack("snd_fail.mp3");
    react("wince");
}

void HozuLanes::catchRobber(Lane& lane, Point at) {
    playPack("snd_cry_{}.mp3", lane.kind + 1);
    burst(at, 100, 1000);
    add(Sprite::frame("5_h_1.png"), at + Point(16, 24), 1)->run(sequence(wait(0.2f), fadeOut(0.1f), removeSelf()));
    showCharacter(lane, 2);
    lane.character->run(sequence(flipX(true), wait(0.1f), flipX(false), wait(0.1f)).times(20));
    add(Sprite::frame("5_g_{}.png", ++caught), at + Point(0, 43), 10)->run(sequence(throb(), wait(100), fadeOut(0.3f), removeSelf()));
    react("glad");
    if (caught < robbers) return;
    stop(spawnerTag);
    rejoice(watcherSpine, "3", 2);
    finish();
}
