/*
 * Runs a flight in which the bus shoots at one enemy at a time and collects its letter. A
 * repeating action on the stage makes the beams; update then compares positions, first for the
 * missile and the floating item, then for beams against the enemy. Enough hits lead to
 * cardAnimation, which sends the letter to the bus, and takeLetter counts it and either lets the
 * next enemy come or ends the game at ten. A null enemy, missile, item, shield or helper means
 * there is none, and much of the control flow rests on that.
 */
#include "Bexa/play/GameSpace.h"
#include "task/Draws.h"
#include "task/Motions.h"
#include "task/MoveBackGround.h"
#include "task/WhileHeld.h"

const InMenu<GameSpace> inMenu{Theme::Bexa, 2, 7};

namespace {
// The index is a Beam, so the rows must keep the order of that enum. makeBim leaves the index in
// the beam's tag, where testBeams finds it again for the colour of the spark.
constexpr struct {
    const char* frame;
    Point muzzle;
    Color spark;
} beamKinds[] = {
    {"main_bexa_24.png", {5, 30}, {68, 128, 255}},
    {"main_quon_g_24.png", {5, 30}, {255, 200, 74}},
    {"effect_friend_27.png", {-40, 165}, {255, 90, 76}},
    {"effect_friend_28.png", {-40, -95}, {51, 169, 54}},
};
constexpr const char* itemFrames[] = {"meteorite.png", "item_shield.png", "item_friend.png"};
// Separate tags let a smashed bus lose its own fire while the friend's two volleys go on.
enum { autoFire = 10, upperFire, lowerFire };     // the stage's actions
enum { smashed = 2, shielded };                   // the bus's tracks

float itemPause() { return 10 + dice(500) / 100.0f; }
}

void GameSpace::initGame() {
    mainBeamSoundId = friendBeamSoundId = effects::none;
    itemTimer = 10;
    isCapturing = false;
    defeatedCount = kindCursor = hitCount = 0;
    helper = shield = enemy = missile = nullptr;
    item = nullptr;
    beams.clear();
    kindOrder = {0, 1, 2};
    shuffle(kindOrder);
    letterQueue = shuffledNumbers<std::deque<int>>(1, 26);
}

void GameSpace::makeBg() {
    for (auto file : {"space_back1.jpg", "space_back2.png"}) stage->add(MoveBackGround::passing(pack(file), 300));
    bus = stage->add(packSkeleton("main_{}", busKey()), {200, H / 2});
    wearFace(bus, "face0_0", 0);
    bus->play("1", true);
    after(3, [this] { stage->run(sequence(wait(0.3f), [this] { makeBim(variant); }).forever(), autoFire); });
    after(3.5f, [this] { enemyArrives(); });
    touchEnabled = true;
    whileHeld(stage, [this](const Touch& touch) {
        if (touchEnabled) steer(touch.at - touch.before);
        return touchEnabled;
    });
    narrateAfter(1, 1);
}

void GameSpace::steer(Point by) {
    Point to = bus->position + by;
    bus->position = {std::clamp(to.x, 100.0f, 400.0f), std::clamp(to.y, 50.0f, H - 50)};
}

void GameSpace::update(float dt) {
    if (missile && bus->position.distance(missile->position) <= 70) {
        // The blow has to come before the removal, as smashBusAnimation reads the missile's
        // position for the blast.
        takeBlow(true);
        removeMissile();
    }
    // The clock runs only while nothing floats by, so two items are never out at once.
    if (!item && (itemTimer -= dt) <= 0) makeItem();
    if (item && bus->position.distance(item->position) <= 100) getItem();
    if (!enemy) return;
    placeLetter();
    if (!isCapturing && enemyState == Hittable) testBeams();
}

// Beams and letters

void GameSpace::makeBim(int kind) {
    auto beam = stage->add(Sprite::frame(beamKinds[kind].frame), bus->position + beamKinds[kind].muzzle, 1);
    beam->anchor = {0, 0.5f};
    beam->tag = kind;
    Point end{W + 10, beam->position.y};
    // Dividing the distance by 700 gives each beam the same speed wherever the bus is: 350 points
    // take half a second.
    beam->run(sequence(moveTo(beam->position.distance(end) / 700, end), [=, this] { removeBim(beam); }));
    beams.push_back(beam);
    // The sound loops, so only the first beam starts it, and later ones find the id already set.
    // LowerBeam starts none, as it flies together with UpperBeam.
    if (kind <= QuonBeam && mainBeamSoundId == effects::none) mainBeamSoundId = playEffect(pack("snd_bim_main.mp3"), true);
    if (kind == UpperBeam && friendBeamSoundId == effects::none) friendBeamSoundId = playEffect(pack("snd_bim_sub.mp3"), true);
}

void GameSpace::removeBim(Sprite* beam) {
    beam->remove();
    std::erase_if(beams, [=](auto& it) { return it.get() == beam; });
}

void GameSpace::testBeams() {
    auto hit = std::ranges::find_if(beams, [this](auto& beam) {
        // A beam is anchored at its left edge, so half its width is added to measure from its
        // middle.
        return enemy->position.distance(beam->position + Point(beam->size.width / 2, 0)) <= (isBoss() ? 110 : 70);
    });
    if (hit == beams.end()) return;

    if (!flash->isActing()) flash->run(sequence(fadeIn(0.1f), fadeOut(0.1f), wait(0.2f)));   // at each hit it would hurt the eyes
    auto spark = enemy->add(Particles::sun(), {20 - dice(41), 20 - dice(41)}, 3);
    spark->startLook.mean = beamKinds[(*hit)->tag].spark;
    spark->run(sequence(wait(0.2f), removeSelf()));
    // This erases from beams and invalidates hit, so the tag had to be read before.
    removeBim(*hit);

    // The first three enemies need 6 hits, the next three 7, the three after them 8, and the boss
    // 15. The count can't change in mid-fight, because defeatedCount grows only in takeLetter.
    int needed = isBoss() ? 15 : defeatedCount / 3 + 6;
    letterBar->percent = 100.0f * ++hitCount / needed;
    if (hitCount == needed) cardAnimation();
}

void GameSpace::cardAnimation() {
    enemy->play("2", true);
    // This also cancels the retreat waiting at the end of the flight plan, which would set enemy
    // to null while the blast still needs it. From here on isCapturing keeps further beams from
    // counting.
    enemy->stopActions();
    isCapturing = true;
    if (isBoss()) playPack("snd_end.mp3");
    playPack("snd_bomb.mp3");

    auto blast = stage->add(packSkeleton("effect_blast"), enemy->position, 1);
    blast->scale = isBoss() ? 1 : 0.6f;
    blast->play("animation");
    blast->onComplete([=, this](auto&) {
        enemy->visible = false;
        auto letter = stage->add(Sprite::frame("alphabet_{}.png", letterNumber), enemy->position, 10);
        // Both control points are the same, halfway across and 200 above the bus, which makes a
        // high arc. With the bus at (200, 300) and the enemy at (850, 400) it is (525, 500).
        Point above{(bus->position.x + enemy->position.x) / 2, bus->position.y + 200};
        letter->run(sequence(bezierTo(0.3f, {above, above, bus->position}), [=, this] { takeLetter(letter); }));
        blast->run(sequence(fadeOut(0.5f), removeSelf()));
    });
}

void GameSpace::takeLetter(Sprite* letter) {
    isCapturing = false;
    letter->run(sequence(fadeOut(0.3f), removeSelf()));
    showGetItemPopup(sheets::find("{:c}.png", 'a' + letterNumber - 1), letterNumber - 1);
    if (++defeatedCount < enemies) {
        // Defeated keeps retreat from putting the letter back into the queue. The enemy is
        // invisible by now, but its retreat must still run, because the end of it brings the next
        // one, 0.5 + 1 + 2 seconds from here.
        enemyState = Defeated;
        enemy->run(sequence(wait(0.5f), retreat(enemy->position.y)));
        return;
    }

    // Nothing fires again: not a bus that was just recovering, nor a friend who was just arriving.
    bus->playAfresh("3", true);
    stage->stopEveryStep();
    for (int fire : {autoFire, upperFire, lowerFire}) stage->stop(fire);
    stopSound(mainBeamSoundId);
    stopSound(friendBeamSoundId);
    after(4, [this] { endGame(); });
}

// What floats by

void GameSpace::makeItem() {
    int kind = dice(3);
    // With both already there only a meteorite is left to send. With just one of them, the roll
    // below is repeated until it gives something else.
    if (shield && helper) kind = Meteorite;
    while ((kind == Shield && shield) || (kind == Friend && helper)) kind = dice(3);
    if (kind == Meteorite) playPack("snd_stone.mp3");

    item = stage->add(Sprite::frame(itemFrames[kind]), {1200, dice(int(H) - 300) + 150}, 1);
    item->tag = kind;
    item->run(rotateBy(3, 360));
    // The way is 1400 points long and the speed 300 to 499 a second, so the crossing takes between
    // 2.8 and 4.7 seconds.
    item->run(sequence(moveTo(1400.0f / (dice(200) + 300), {-200, item->position.y}), [this] { endItem(); }));
}

void GameSpace::endItem() {
    std::exchange(item, nullptr)->remove();
    itemTimer = itemPause();
}

void GameSpace::getItem() {
    if (item->tag == Meteorite) {
        takeBlow(false);
        return endItem();
    }
    item->tag == Friend ? welcomeFriend() : raiseShield();
    // The crossing must be stopped, or its end would call endItem later, when item is null or
    // already the next one.
    item->stopActions();
    item->run(leapAway(100, 0.4f));
    item = nullptr;
    itemTimer = itemPause();
}

void GameSpace::welcomeFriend() {
    playThemeEffect("game_base_2.mp3");
    playPack("snd_{}_thanks.mp3", busKey());
    bus->play("3", true);
    helper = bus->add(packSkeleton("effect_friend"), {-150, 0});
    helper->play("1", true);
    helper->run(sequence(moveTo(0.5f, {}), [this] {
        if (defeatedCount == enemies) return;
        // Twenty shots at 0.4 seconds last 8 seconds. Both volleys are equally long, and the upper
        // one alone sends the friend away at its end.
        auto volley = [this](Beam kind) { return sequence(wait(0.4f), [=, this] { makeBim(kind); }).times(20); };
        stage->run(sequence(volley(UpperBeam), [this] { dismissFriend(); }), upperFire);
        stage->run(volley(LowerBeam), lowerFire);
    }));
}

void GameSpace::dismissFriend() {
    stopSound(friendBeamSoundId);
    std::exchange(helper, nullptr)->run(sequence(together(moveBy(0.5f, {-150, 0}), fadeOut(0.5f)), removeSelf()));
    bus->toSetupPose();
    bus->play("1", true);
}

void GameSpace::raiseShield() {
    playPack("snd_sheild.mp3");
    playPack("snd_{}_yaho.mp3", busKey());
    touchEnabled = true;
    bus->play("3", true, shielded);
    afterLoops(bus, shielded, 2, [this] { flyOn(shielded); });
    shield = bus->add(packSkeleton("effect_shield"), {}, 1);
    shield->play("animation", true);
}

void GameSpace::takeBlow(bool byMissile) {
    if (shield) std::exchange(shield, nullptr)->run(sequence(fadeOut(0.5f), removeSelf()));
    else smashBusAnimation(byMissile);
}

void GameSpace::smashBusAnimation(bool byMissile) {
    playPack("snd_{}_cry.mp3", busKey());
    after(0.3f, [this] { playPack("snd_bomb.mp3"); });
    touchEnabled = false;
    stage->stop(autoFire);
    stopSound(mainBeamSoundId);

    // The caller must not have removed the missile or item yet, since the one that struck gives
    // the blast its place.
    auto blast = stage->add(packSkeleton("effect_blast"), byMissile ? missile->position : item->position, 10);
    blast->play("animation");
    blast->onComplete([=](auto&) { blast->run(sequence(wait(0.05f), removeSelf())); });

    bus->play("2", true, smashed);
    afterLoops(bus, smashed, 2, [this] {
        flyOn(smashed);
        touchEnabled = true;
        stage->run(sequence([this] { makeBim(variant); }, wait(0.3f)).forever(), autoFire);
    });
}

// Only that track ends, so that the joy of a shield never cuts a recovery short.
void GameSpace::flyOn(int fromTrack) {
    bus->clear(fromTrack);
    bus->toSetupPose();
    bus->play("1", true);
}
