#include "Mirel/song/bedtime/BedtimeDoors.h"
#include "Mirel/song/bedtime/BedtimeClock.h"
#include "common/Paint.h"
#include "task/Motions.h"

namespace {
enum Side { Left, Right };
constexpr struct {
    float outX, inX, inwards, arrowX;
    const char* handle;
} doors[] = {{-57, 178, 1, 245, "source/1_1/png/1_1_2.png"}, {1081, 845, -1, 776, "source/1_1/png/1_1_4.png"}};
constexpr float doorY = H - 307, pullToOpen = 100, handleReach = 100, thingReach = 130;
constexpr int pyjamas = 1, hoverPulse = 111;
}

void BedtimeDoors::build() {
    SetObject();
    CreateCharacter();
}

void BedtimeDoors::SetObject() {
    sheets::load(pack("source/1_1/songGame_15_1_1_source.plist"));
    add(backdrop("source/1_1/{}_back.jpg", friendName()));
    for (int side : {Left, Right}) {
        auto& [door, handle, arrow, isIn] = doorList[side];
        door = add(Sprite::frame("1_1_a_{}.png", side + 1), {doors[side].outX, doorY}, 1);
        handle = door->add(packSprite(doors[side].handle), {side == Left ? door->size.width - 50 : 50, door->middle().y});
        arrow = add(Sprite::frame("1_1_a_{}.png", side + 3));
        arrow->anchor = {side, 0.5f};
        arrow->position = {doors[side].arrowX - doors[side].inwards * arrow->middle().x, H - 320};
        arrow->scale = 0.5f;
        arrow->run(pulse(1, 1, 0.5f));
    }
    std::array numbers{1, 2, 3, 4};
    shuffle(numbers);
    for (int i = 0; i < 4; i++) {
        thingList[i] = Sprite::frame("{}_a_{}.png", friendName(), numbers[i]);
        thingList[i]->tag = numbers[i];
        for (auto& part : {Sprite::frame("1_1_b.png"), thingList[i]}) {
            auto [w, h] = part->size;
            doorList[i / 2].sprite->add(part, {i < 2 ? w / 2 : w + 50, (i % 2 ? H / 2 : H) - h / 2});
        }
    }
}

void BedtimeDoors::CreateCharacter() {
    character = add(packSkeleton("json/{}", friendName()), {509, H - 300});
    loopMove(character, Yawn);
    whenDone(character, Refuse, [this] { loopMove(character, Yawn); });
    whenDone(character, Glad, [this] {
        playPack("sound/s15_g1_door.mp3");
        for (int side : {Left, Right}) doorList[side].sprite->run(moveTo(0.5f, {doors[side].outX, doorY}));
        startMove(character, Ready);
    });
    whenDone(character, Ready, [this] {
        leaveFor<BedtimeClock>("sound/s15_g1_narr2.mp3");
        after(2.2f, [this] { stop(steps); });
    });
}

void BedtimeDoors::touchBegan(Point at) {
    for (int i = 0; i < 4; i++) {
        auto& [door, handle, arrow, isIn] = doorList[i / 2];
        auto home = thingList[i]->position;
        if (!isIn || door->toWorld(home).distance(at) >= thingReach) continue;
        playThemeEffect("ui_button_clicked.mp3");
        thingList[i]->stopActions();
        thingList[i]->scale = 1.1f;
        thingHome = home;
        heldThing = i;
    }
    for (int side : {Left, Right}) {
        auto& [door, handle, arrow, isIn] = doorList[side];
        float x = side == Left ? handle->position.x - handle->size.width : door->position.x;
        bool isOnIt = door->box().has(at) || (arrow->visible && arrow->worldBox().has(at));   // who pulls the arrow pulls the door
        if (isIn || (at.distance({x - 100, handle->position.y}) >= handleReach && !isOnIt)) continue;
        playThemeEffect("ui_base_1.mp3");
        doorGrabOffset = door->position.x - at.x;
        doorGrabX = at.x;
        heldDoor = side;
    }
}

void BedtimeDoors::touchMoved(Point at) {
    if (heldThing != none) carry(at);
    if (heldDoor == none) return;
    auto& door = doorList[heldDoor];
    float pulled = (at.x - doorGrabX) * doors[heldDoor].inwards;
    door.arrow->visible = false;
    if (pulled <= pullToOpen) {
        door.sprite->position.x = at.x + doorGrabOffset;
    } else {
        door.isIn = true;
        slide(heldDoor, doors[heldDoor].inX, pulled);
        for (int i : {0, 1}) thingList[2 * heldDoor + i]->run(pulseInTurn(i, 1.1f));
        heldDoor = none;                       // it stays in, wherever the finger goes now
    }
}

void BedtimeDoors::touchEnded(Point at) {
    if (heldThing != none) drop();
    if (heldDoor != none) {
        doorList[heldDoor].arrow->visible = true;
        slide(heldDoor, doors[heldDoor].outX, std::abs(at.x - doorGrabX));
    }
    heldThing = heldDoor = none;
}

void BedtimeDoors::slide(int side, float toX, float pulled) {
    float seconds = pulled / 400;
    playPack("sound/s15_g1_door.mp3");
    doorList[side].sprite->run(moveTo(seconds, {toX, doorY}));
    blockFor(seconds);
}

void BedtimeDoors::carry(Point at) {
    auto& thing = thingList[heldThing];
    thing->position = doorList[heldThing / 2].sprite->toLocal(at);
    thing->z = 1000;
    if (thing->tag != pyjamas || !isOnFriend(thing)) thing->stop(hoverPulse);
    else if (!thing->action(hoverPulse)) thing->run(pulse(), hoverPulse);
}

// Before its tummy, or over any other part of it.
bool BedtimeDoors::isOnFriend(const Ref<Sprite>& thing) const {
    auto box = thing->worldBox();
    return box.has(character->position - Point(0, 100)) || isPaintedAt(character, box.middle(), 100);
}

void BedtimeDoors::drop() {
    auto& thing = thingList[heldThing];
    bool isGiven = isOnFriend(thing);
    thing->stopActions();
    thing->scale = 1;
    if (isGiven && thing->tag == pyjamas) {
        touchOn = false;
        murmur("no_sleep");
        for (auto& door : doorList) door.arrow->visible = false;
        thing->run(fadeOut(0.5f));
        return startMove(character, Glad);
    }
    if (isGiven) {
        murmur("sleep");
        startMove(character, Refuse);
        thing->z = 1;
    }
    thing->run(moveTo(0.1f, thingHome));
    blockFor(0.1f);
}
