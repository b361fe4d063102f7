/*
 * Runs a tap game against twelve germs in two rows. Every half second a random one is sent over to
 * the other row, and on its way through the open middle it can be hit. The first hit dims it, the
 * second takes it off the list; when the list is empty, win() stops the timers and finishes the
 * stage.
 */
#include "Mirel/song/toothsong/TeethGerms.h"

namespace {
constexpr int germsInRow = 6, stunned = 165;   // an opacity
enum Move { Wriggle = 1, KnockedOut };
enum EyesMove { Watch = 1, Wince, Glad };
}

void TeethGerms::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    everyStep([this](float) { gameSchedule(); });
    every(0.5f, [this](float) { cross(germList[dice(germList.size())]); });
}

void TeethGerms::SetObject() {
    add(backdrop("source/1_1/teeth_1_1_back.jpg"));
    teethVariant = dice(2);
    add(packSprite("source/1_1/teeth_1_1_{}.png", "ac"[teethVariant]), {522.5f, H - 315}, 2);
    eyes = add(packSkeleton("json/1_eyes_{}", teethVariant + 1), {512, H - 120}, 2);
    loopMove(eyes, Watch);
    whenDone(eyes, Wince, [this] { loopMove(eyes, Watch); });
    add(packSprite("source/1_1/teeth_1_1_{}.png", "bd"[teethVariant]), {512, H - 307}, 2);
    germLaughSoundId = playEffect(pack("sound/s17_g1_germ_laugh.mp3"), true);
}

void TeethGerms::CreateCharacter() {
    std::string letters = "efghijefghij";
    shuffle(letters);
    for (int i = 0; i < 2 * germsInRow; i++) {
        // The lower row stands at heights of 100 to 129, the upper at 470 to 509, both outside the
        // open band between 150 and 450.
        int x = i % germsInRow * (dice(20) + 140) + 100, y = i < germsInRow ? dice(30) + 100 : dice(40) + 470;
        loopMove(germList.emplace_back(add(packSkeleton("json/1_{}", letters[i]), {x, y})), Wriggle);
    }
    EnemyAction();
}

// The first germ patrols from side to side, at whatever height it is.
void TeethGerms::EnemyAction() {
    auto germ = germList.front();
    auto walk = [y = germ->position.y](bool toLeft) {
        int seconds = dice(3) + 3, fromSide = dice(250);
        return sequence(moveTo(seconds, {toLeft ? 100 + fromSide : 900 - fromSide, y}), wait(dice(3)));
    };
    bool leftFirst = !coin();
    germ->stopActions();
    germ->run(sequence({walk(leftFirst), walk(!leftFirst)}).forever());
}

void TeethGerms::gameSchedule() {
    for (auto germ : germList) {
        Point fromMiddle = germ->position - middle();
        // With x before y the angle is measured from the vertical: a germ straight above the
        // middle is turned by 180 degrees, one straight below by 360, which is upright.
        germ->rotation = degrees(std::atan2(fromMiddle.x, fromMiddle.y)) + 180;
    }
}

void TeethGerms::cross(Skeleton* germ) {
    int seconds = dice(2) + 1;
    Point to(dice(800) + 100, germ->position.y <= 200 ? 460 : 110);
    germ->stopActions();
    // Whichever germ arrives, it is the first of the list that gets a new patrol. The others stay
    // where they landed.
    germ->run(sequence(coin() ? moveTo(seconds, to) : jumpTo(seconds, to, 100, 2), [this] { EnemyAction(); }));
}

void TeethGerms::touchBegan(Point finger) {
    auto hit = nearest(germList, [finger](auto& germ) { return isInTheOpen(germ) ? within(100, germ->position, finger) : INFINITY; });
    if (hit == germList.end()) return;
    auto germ = *hit;
    playThemeEffect("ui_base_4.mp3");
    playThemeEffect("crash.mp3");
    burst(germ->position);
    startMove(eyes, Wince);
    // The opacity is the memory of the first hit: a fresh germ is dimmed to 165 and spins, one
    // that had 165 already is knocked out.
    if (std::exchange(germ->opacity, stunned) != stunned) return void(germ->run(rotateBy(0.2f, 360)));

    // Off the list before its last move, the germ can't be hit, turned or sent across any more.
    germList.erase(hit);
    germ->stopActions();
    startMove(germ, KnockedOut);
    whenDone(germ, KnockedOut, [germ] { germ->run(sequence(fadeOut(0.5f), removeSelf())); });
    if (germList.empty()) win();
}

void TeethGerms::win() {
    effects::stop(germLaughSoundId);
    playThemeEffect(teethVariant == 0 ? "smile_1.mp3" : "smile_5.mp3");
    playThemeEffect("game_base_10.mp3");
    sparkle(this, middle(), {800, 500}, BlingBling::Twinkles, 2, 100);
    loopMove(eyes, Glad);
    // The half-second timer draws from germList, which is empty by now, so it must not go on.
    stopTimer();
    after(3.5f, [this] { song->finishStage({.playsOnce = true}); });
}
