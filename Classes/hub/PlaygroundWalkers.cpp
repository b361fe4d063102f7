#include "Sounds.h"
#include "common/Slots.h"
#include "hub/Playground.h"

// Those who wander over the hub, and the fingers that lift, throw and tap them or push the ground along.

namespace {
constexpr int leftmost = 20, rightmost = 1579;        // where the child's figures walk
constexpr int lowest = 20, band = 80;                 // and the ground's part that is theirs
constexpr int fromTop = 930, highest = 100;           // below the top of the sky
constexpr float liftHeight = 100;
constexpr float panShare = 0.7f;                      // of the finger's way, by which it pushes the ground
constexpr float tapReach = 10;
constexpr Rect calm{200, 150, 624, 314};              // beyond it, a carried friend pushes the ground along
constexpr float pushShare = 0.5f;                     // of the way beyond it, with each move

float beyond(float value, float low, float high) { return value < low ? value - low : value > high ? value - high : 0; }
}

void Playground::makeHuman() {
    float H = themeSize.height;
    for (int i = 0; i < int(Util::faceDataList.size()); i++) {
        auto& character = Util::faceDataList[i];
        if (!character.visible) continue;
        auto figure = slots::bodyFolder() + character.body;
        auto walker = std::make_unique<FriendSprite>(figure + ".json", figure + ".atlas", "", "", 1.0f);
        walker->listIndex = i;
        walker->airborne = character.body.find("fly") != std::string::npos || !shadowsVisible;
        walker->minX = leftmost;
        walker->maxX = rightmost;
        walker->minY = std::max(lowest, int(H) - fromTop);
        walker->maxY = std::max(walker->minY + band, walker->airborne ? int(H) - highest : 0);
        int voice = 0;
        for (auto& file : walker->voices) file = fmt::format("{}voiceData{}_{}.wav", files::writable(), character.slot, voice++);

        auto body = walker->body;
        auto wear = [body = body.get(), slot = character.slot, name = body->hasSlot("face0") ? "face0" : "face1"](int face) { Util::changeSpineFace(body, slot, face, name); };
        body->onStart([wear](const TrackTime&) { wear(0); });
        body->onEvent([wear](const SkeletonEvent& event) { wear(event.number); });
        settle(std::move(walker), frontPanel, "stand");
    }
}

// Somebody new finds a place in its area.
void Playground::settle(std::unique_ptr<FriendSprite> walker, Node* panel, const char* firstMove) {
    Point at{walker->minX + dice(std::max(1, walker->maxX - walker->minX)), walker->minY + dice(std::max(1, walker->maxY - walker->minY))};
    panel->add(walker->container, at, int(themeSize.height - at.y));
    walker->body->onComplete([one = walker.get()](const TrackTime&) { if (one->state == FriendSprite::Reacting) one->stateTimer = 0; });
    walker->play(firstMove, true);
    walker->stand(shadowsOn(panel));
    walkers.push_back(std::move(walker));
}

// They lie below all who wander on the panel.
Node* Playground::shadowsOn(Node* panel) {
    if (auto layer = panel->child("shadows")) return layer;
    auto layer = panel->add(Node::create());
    layer->name = "shadows";
    layer->visible = shadowsVisible;
    return layer;
}

void Playground::refreshChar() {
    letGo();
    std::erase_if(walkers, [](auto& walker) {
        bool isChild = walker->listIndex >= 0;
        if (isChild) walker->remove();
        return isChild;
    });
    makeHuman();
    Util::isCharChanged = false;
}

void Playground::gameSchedule(float dt) {
    for (int i = 0; i < int(walkers.size()); i++) {
        auto& walker = *walkers[i];
        bool isHeld = &walker == heldWalker;
        walker.swing(dt, isHeld && (walkerLifted || walker.airborne));
        if (isHeld) continue;
        walker.wander(dt);
        order(walker, i);
    }
}

// Who stands lower stands in front.
void Playground::order(FriendSprite& walker, int place) {
    walker.container->z = int((themeSize.height - walker.container->position.y) * float(walkers.size()) + float(place));
}

// Fingers

bool Playground::touchBegan(const Touch& touch) {
    if (Util::isTutorial || isPaused() || touch.id != 0) return false;
    std::stable_sort(walkers.begin(), walkers.end(), [](auto& a, auto& b) { return a->container->z > b->container->z; });
    auto inFront = [&](bool byPaint) { return std::ranges::find_if(walkers, [&](auto& walker) { return walker->isAt(touch.at, byPaint); }); };
    auto touched = inFront(true);
    if (touched == walkers.end() && !toyAt(touch.at, true)) touched = inFront(false);
    panStartPosition = frontPanel->position;
    isPanning = touched == walkers.end();
    if (isPanning) return true;
    heldWalker = touched->get();
    heldIndex = int(touched - walkers.begin());
    heldStartPosition = heldWalker->container->position;
    heldTouchOffset = touch.at - frontPanel->position;
    heldWalker->hold(touch.at);
    heldWalker->container->z = int((themeSize.height + 1) * float(walkers.size()));
    return true;
}

void Playground::touchMoved(const Touch& touch) {
    if (heldWalker) carryWalker(touch);
    else if (isPanning) pan((touch.at - touch.start) * panShare + panStartPosition);
}

// Under the finger, also while the ground moves on, but not out of its area.
void Playground::carryWalker(const Touch& touch) {
    auto& walker = *heldWalker;
    walker.velocity = touch.at - touch.before;
    pan(frontPanel->position - Point(beyond(touch.at.x, calm.x, calm.right()), beyond(touch.at.y, calm.y, calm.top())) * pushShare);

    Point way = touch.at - frontPanel->position - heldTouchOffset, to = heldStartPosition + way;
    bool lifts = !walkerLifted && !walker.airborne && way.y > liftHeight;
    walkerLifted |= lifts;
    float bottom = float(walker.minY), top = walkerLifted ? std::max(bottom, themeSize.height) : float(walker.maxY);
    to = {std::clamp(to.x, float(walker.minX), float(walker.maxX)), std::clamp(to.y, bottom, top)};
    if (lifts) walker.lift(to);
    walker.carry(to, walkerLifted);
}

void Playground::touchEnded(const Touch& touch) {
    if (heldWalker) {
        if (!walkerLifted) tapWalker(*heldWalker);
        letGo();
    } else if (isPanning && touch.at.distance(touch.start) < tapReach) {
        tapItem(touch.at);
    }
    isPanning = false;
}

void Playground::letGo() {
    auto walker = std::exchange(heldWalker, nullptr);
    if (!walker) return;
    order(*walker, heldIndex);
    if (std::exchange(walkerLifted, false)) walker->drop();
}

void Playground::tapWalker(FriendSprite& walker) {
    int number = dice(3);
    walker.react(number + 1);
    if (walker.listIndex < 0) return walker.say(walker.voices[number]);

    // A character of the child's own says what was recorded for it: for this move, or else for another one.
    auto sound = walker.voices[number];
    if (!files::exists(sound))
        for (auto& voice : walker.voices) if (files::exists(voice)) sound = voice;
    files::exists(sound) ? walker.say(sound) : askForVoice(walker.listIndex);
}

// The ground moves under the finger, and what lies behind follows at its own pace.
void Playground::pan(Point to) {
    frontPanel->position = {std::clamp(to.x, scrollMinX, 0.0f), std::clamp(to.y, scrollMinY, 0.0f)};
    float share = scrollMinX < 0 ? frontPanel->position.x / scrollMinX : 0.5f;
    for (auto panel : panels)
        if (panel != frontPanel) panel->position = {(size.width - panel->size.width) * share, frontPanel->position.y};
}
