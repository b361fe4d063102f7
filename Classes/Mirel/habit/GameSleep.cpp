#include "Mirel/habit/GameSleep.h"

const InMenu<GameSleep> inMenu{Theme::Mirel, 1, 5};

namespace {
constexpr struct {
    const char *bones, *voice, *lampFrames;
    int card;
    Point lamp, at, prop = {};
    float poleFoot = H;                // below the lamp, if it stands on a pole
} sleepers[] = {
    {"habit_sisel", "snd_sisel2.mp3", "b0", 0, {938, H - 199}, {519, H - 324}, {269, H - 128}, H - 480},
    {"habit_mirel", "snd_mirel2.mp3", "b1", 1, {864, H - 113}, {428, H - 300}, {137, H - 210}},
    {"habit_hulm_hulm", "snd_hulm2.mp3", "b2", 2, {477, H - 234}, {802, H - 278}, {}, H - 480},
    {"habit_gavi", "snd_gavi2.mp3", "b3", 3, {90, H - 271}, {617, H - 326}, {798, H - 128}},
    {"habit_fennic", "snd_fennic2.mp3", "b4", 4, {177, H - 288}, {566, H - 381}, {288, H - 59}},
    {"habit_hulm_wobin", "snd_wobin2.mp3", "e2", 2, {58, H - 353}, {261, H - 380}, {}, H - 500},
};
constexpr Point wobinsTent{256, H - 307};
constexpr float crossFade = 1.5f;

Action twinkle(float seconds) { return sequence(fadeTo(seconds, 50), fadeTo(seconds, 255)); }
}

void GameSleep::gameBegin() {
    beds = {};
    shuffle(roomOrder);
    currentRoom = 0;
    viewMoving = false;
    makeSleepScene(0);
    makeSleepScene(1);
    narrateRoom();
    onFinger(stage, [this](const Touch& touch) {
        showEffect(touch.at);
        if (roomOrder[currentRoom] == Hulm) tryTurningOffLight(Wobin, touch);   // first: Hulm's lamp is near, and ends what a poke says
        tryTurningOffLight(roomOrder[currentRoom], touch);
        return true;
    });
}

// Rooms to come wait unseen: from beside the screen, their lamps would shine in.
void GameSleep::makeSleepScene(int position) {
    int k = roomOrder[position];
    auto room = roomLayers[position] = stage->add(Layer::create());
    room->visible = position == 0;
    makeBed(room, k, backdrop("bg{}_1.jpg", k), backdrop("bg{}_0.jpg", k));
    auto& bed = beds[k];
    bed.lampOff->visible = false;
    if (k == Hulm) {
        makeBed(room, Wobin, backdrop("c2_2.png"), backdrop("c2_1.png"));
        room->add(Sprite::frame("f2_2.png"), wobinsTent);
        beds[Wobin].extraLit = room->add(Sprite::frame("f2_1.png"), wobinsTent);
        return;
    }
    bed.propDark = room->add(Sprite::frame("c{}_2.png", k), sleepers[k].prop);
    bed.propLit = room->add(Sprite::frame("c{}_1.png", k), sleepers[k].prop);
    for (auto& prop : {bed.propDark, bed.propLit}) prop->run(twinkle(1).forever());
    bed.propDark->visible = false;
}

void GameSleep::makeBed(Layer* room, int k, Ref<Sprite> darkRoom, Ref<Sprite> litRoom) {
    auto& who = sleepers[k];
    auto& bed = beds[k];
    room->add(darkRoom);
    bed.litRoom = room->add(litRoom);
    bed.lampOff = room->add(Sprite::frame("{}_2.png", who.lampFrames), who.lamp);
    bed.lampOn = room->add(Sprite::frame("{}_1.png", who.lampFrames), who.lamp);
    bed.lampOn->anchor = {0.5f, 0};
    bed.lampOn->position.y -= bed.lampOn->size.height / 2;
    playAniamtion(bed.lampOn, "Pulse");
    bed.sleeper = room->add(packSkeleton(who.bones), who.at);
    bed.sleeper->tag = k;
    bed.sleeper->play("1", true);
    bed.sleeper->onComplete([=, this](const TrackTime&) { trySettingCharaterStateSleeping(k); });
}

void GameSleep::tryTurningOffLight(int k, const Touch& touch) {
    auto& bed = beds[k];
    if (bed.sleeping) return;
    auto prop = bed.lightOff ? bed.propDark : bed.propLit;
    if (prop && isCollidedAsPositionWithOffset(touch.at, prop->position, 120)) {
        prop->stopActions();
        prop->run(sequence(twinkle(0.1f).times(8), [prop = prop.get()] { prop->run(twinkle(1).forever()); }));
        playPack("snd_star.mp3");
    }
    if (bed.lightOff) return;
    bool isPoked = isCollidedAsPositionWithOffset(touch.at, bed.sleeper->position, 200) || bed.sleeper->box().has(touch.at);   // a bed is larger
    if (isPoked) tryPlayingTouchReactionOfCharacter(bed.sleeper);
    auto& who = sleepers[k];
    bool isOnPole = Rect(who.lamp.x - 36, who.poleFoot, 72, who.lamp.y - who.poleFoot).has(touch.at);
    if (isOnPole || isSpriteTouched(bed.lampOff, touch)) turnOffLight(k);
}

void GameSleep::tryPlayingTouchReactionOfCharacter(Skeleton* sleeper) {
    if (sleeper->playing(0) != "1") return;
    say("snd_char{}.mp3", sleeper->tag);
    sleeper->playAfresh("2");
    sleeper->queue("1", true);
}

void GameSleep::turnOffLight(int k) {
    auto& bed = beds[k];
    bed.lightOff = true;
    playPack("snd_btn.mp3");
    say(sleepers[k].voice);
    if (roommate(k).lightOff) showGetItem(sheets::find("{}.png", sleepers[k].card + 1), sleepers[k].card, 4);

    for (auto& lit : {bed.litRoom, bed.extraLit, bed.lampOn, bed.propLit}) if (lit) lit->visible = false;
    for (auto& dark : {bed.lampOff, bed.propDark}) if (dark) dark->visible = true;
    bed.sleeper->playAfresh("3");
    bed.sleeper->queue("4", true);
}

void GameSleep::trySettingCharaterStateSleeping(int k) {
    if (beds[k].sleeping || beds[k].sleeper->playing(0) != "4") return;
    beds[k].sleeping = true;
    if (roommate(k).sleeping) moveViewToNextRoom();
}

void GameSleep::moveViewToNextRoom() {
    if (std::exchange(viewMoving, true)) return;
    if (currentRoom + 1 == int(roomOrder.size())) {
        stage->stopTouches();
        after(2, [this] { initEndingScene(); });
        return;
    }
    auto room = roomLayers[++currentRoom];
    room->visible = true;
    fadeAll(room, true, 0);
    fadeAll(room, false, crossFade);
    after(crossFade, [this] { movingViewCompleteCallback(); });
}

void GameSleep::movingViewCompleteCallback() {
    narrateRoom();
    if (currentRoom + 1 < int(roomOrder.size())) makeSleepScene(currentRoom + 1);
    roomLayers[currentRoom - 1]->remove();
    viewMoving = false;
}
