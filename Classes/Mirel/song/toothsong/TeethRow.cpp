/*
 * Leads through three teeth, each in three steps kept in _subStep: tapping the spots, brushing,
 * rinsing. The touch methods branch on that step. Brushing lays foam bubbles, each of which fades
 * the dirt a little, until checkBrushed() turns to rinsing; the water then pops the bubbles one by
 * one. The timer sees when none is visible any more and celebrates, after which the whole row
 * slides on by one tooth and the tapping begins again.
 */
#include "Mirel/song/toothsong/TeethRow.h"
#include "task/Motions.h"

namespace {
constexpr Point centre{492, H - 341.5f};   // of the tooth whose turn it is
constexpr float spacing = 800, overTooth = 280, offTooth = 250, foamReach = 25;
// The points are those of the stage while the tooth stands at the centre, so they hold for its
// turn only and need no shift for the second and third tooth.
constexpr struct {
    int tooth, picture;
    Point at;
    float radius;
} spotTable[] = {
    {0, 7, {404, H - 168}, 100}, {0, 8, {650, H - 198}, 60}, {0, 9, {662, H - 489}, 70},
    {1, 7, {391, H - 168}, 80}, {1, 8, {662, H - 489}, 70},
    {2, 7, {325, H - 194}, 90}, {2, 8, {617, H - 161}, 50}, {2, 9, {662, H - 489}, 65},
};
enum Move { Idle = 1, Tickled, Brushed, Gleam };                   // of a tooth
enum FriendsMove { WatchBrushing = 2, WatchRinsing };              // Idle and Gleam are theirs too

// Twelve rows of ten, narrower at the top and the bottom.
Point bubblePoint(int index) {
    // Index 25 is row 2, column 5: x is 326 + 200 = 526, and y is 60 below the first row.
    int line = index / 10, column = index % 10;
    return {line < 2 || line > 9 ? 356 + 30 * column : 326 + 40 * column, H - 195 - 30 * line};
}

// Columns 3 to 6 of the two lowest rows stay without foam, which leaves 112 of the 120 points.
bool isBetweenRoots(int index) { return index >= 100 && index % 10 > 2 && index % 10 < 7; }
}

void TeethRow::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    every(tick, [this](float dt) { gameSchedule(dt); });
}

void TeethRow::SetObject() {
    sheets::load(pack("source/2_1/songGame_17_2_source.plist"));
    add(backdrop("source/2_1/teeth_2_1_back.jpg"));
    teethRow = add(Node::create());
    auto gums = teethRow->add(backdrop("source/2_1/teeth_2_1_a.png"));
    gums->position.x = gums->size.width * 0.3f - 808.5f;
    brushSprite = add(Sprite::frame("teeth_2_1_e_1.png"), {}, 100);
    brushSprite->add(Sprite::frame("teeth_2_1_e_2.png"), {50, 0});
    waterJetAnim = add(packSkeleton("json/2_g"), {}, 2);
    brushSprite->visible = waterJetAnim->visible = false;
}

void TeethRow::CreateCharacter() {
    for (int i = 0; i < int(teeth.size()); i++) addTooth(i);
    friendAnimList = {add(packSkeleton("json/2_i"), {101.5f, H - 496}), add(packSkeleton("json/2_j"), {910, H - 450.5f})};
    act(Idle, Idle);
}

void TeethRow::addTooth(int index) {
    char letter = 'b' + index;
    Point at = centre + Point(spacing * index, 0);
    auto layer = [&](int number) { return teethRow->add(Sprite::frame("teeth_2_1_{}_{}.png", letter, number), at); };
    auto& one = teeth[index];
    // The order of adding is the order of drawing: this picture lies under the dirt and shows
    // through as the dirt fades, and the spots come on top.
    layer(2);
    one.dirt = layer(1);
    one.dirt->opacity = 250;
    for (auto& spot : spotTable)
        if (spot.tooth == index) {
            one.spots.push_back({layer(spot.picture), spot.at, spot.radius});
            one.spots.back().picture->run(sequence(rotateTo(0.5f, 2.5f), rotateTo(0.5f, -2.5f)).forever());   // it creeps along the rim
        }
    one.face = teethRow->add(packSkeleton("json/2_{}", letter), at);
    loopMove(one.face, Idle);
    whenDone(one.face, Tickled, [face = one.face] { loopMove(face, Idle); });
}

void TeethRow::act(int toothMove, int friendsMove) {
    loopMove(tooth().face, toothMove);
    for (auto figure : friendAnimList) loopMove(figure, friendsMove);
}

void TeethRow::loopWhile(bool isOn, int& soundId, const char* file) {
    // The id tells whether the loop is playing already, so that a call at each move of the finger
    // doesn't start a second one.
    if (!isOn) stopSound(soundId);
    else if (soundId == effects::none) soundId = playEffect(pack(file), true);
}

// The finger

void TeethRow::touchBegan(Point finger) {
    showEffect(finger);
    switch (_subStep) {
        case Spots: tapSpot(finger); break;
        case Brushing:
            brushSprite->visible = true;
            inviteBrush(false);
            brush(finger);
            break;
        case Rinsing:
            // The jet appears only for a touch that starts within 100 points of a bubble.
            if (std::ranges::none_of(bubbleList, [&](auto& one) { return one.picture->position.distance(finger) < 100; })) break;
            waterJetAnim->visible = true;
            waterJetAnim->play("2", true, 2);
            rinse(finger);
    }
}

void TeethRow::touchMoved(Point finger) {
    if (toothDone()) return;
    if (_subStep == Brushing) brush(finger);
    if (_subStep == Rinsing) rinse(finger);
}

void TeethRow::touchEnded(Point) {
    stopSound(brushSoundId);
    stopSound(waterSoundId);
    moveCount = 0;
    brushSprite->visible = waterJetAnim->visible = false;
    if (toothDone() || _subStep == Spots) return;
    if (_subStep == Brushing) inviteBrush(true);
    // Each step has its own flag for the finger being over the tooth. The figures are sent back to
    // Idle only if they had been reacting.
    if (std::exchange(_subStep == Brushing ? brushOverTeeth : waterOverTeeth, false)) act(Idle, Idle);
}

void TeethRow::gameSchedule(float dt) {
    // An empty list would count as rinsed too, but this step is reached only through brushing,
    // which has filled it. Popped bubbles stay in the list, hidden.
    if (_subStep == Rinsing && !toothDone() && std::ranges::none_of(bubbleList, [](auto& one) { return one.picture->visible; })) celebrate();
    if (_subStep == Spots && (tickTimer += dt) >= 4) hint();
}

// The germs

void TeethRow::tapSpot(Point finger) {
    auto spot = std::ranges::find_if(tooth().spots, [&](auto& one) { return !one.isTapped && one.at.distance(finger) < one.radius; });
    if (spot == tooth().spots.end()) return;
    playThemeEffect("ui_button_clicked_1.mp3");
    tickTimer = 0;
    // Marked at once, although the spot takes a second to vanish, so that another tap meanwhile
    // can't count it twice.
    spot->isTapped = true;
    startMove(tooth().face, Tickled);
    auto vanish = [this, at = spot->at] {
        playThemeEffect("ui_base_4.mp3");
        sparkleAfter(0.02f, this, at, {100, 100}, BlingBling::Stars, 0.5f, 100);
    };
    spot->picture->stopActions();
    spot->picture->run(sequence(scaleTo(0.5f, 1.2f).sineOut(), vanish, fadeOut(0.5f), hide(), [this] { spotCleared(); }));
}

void TeethRow::spotCleared() {
    // Counted when a spot has faded, not when it is tapped, so brushing starts after the last one
    // is out of sight.
    if (++spotsCleared < tooth().spots.size()) return;
    playThemeEffect("ui_base_4.mp3");
    sparkle(this, middle(), {350, 350}, BlingBling::Twinkles, 2);
    spotsCleared = 0;
    _subStep = Brushing;
    inviteBrush(true);
    song->say("sound/s17_g2_narr2.mp3");
}

void TeethRow::hint() {
    tickTimer = 0;
    // The blinking takes 3 seconds, less than the 4 that gameSchedule() waits, so hints don't
    // overlap. The reset at its end makes the next one wait another 4 seconds.
    auto blinking = sequence(sound("ui_base_1_1.mp3"), fadeTo(0.5f, 125), fadeTo(0.5f, 255)).times(3);
    for (auto& one : teeth)
        for (auto& spot : one.spots)
            if (!spot.isTapped) spot.picture->run(sequence(blinking, [this] { tickTimer = 0; }));
}

// The brush is held by the end of its handle, so the finger doesn't hide the foam

// What is yellow wants to come off.
void TeethRow::inviteBrush(bool on) {
    // Only the pulse is stopped, by its tag, since the fades from makeBubble() run on the same
    // picture. The scale is put back because the pulse may be cut off halfway.
    tooth().dirt->stop(inviting);
    tooth().dirt->scale = 1;
    if (on) tooth().dirt->run(pulse(1.04f, 0.5f), inviting);
}

void TeethRow::brush(Point finger) {
    brushSprite->position = finger - Point(100, 0);
    if (finger.y >= H / 2 - 60) brushSprite->flippedY = true;
    Point head = finger - Point(200, 0);
    // The nearer of brush head and finger decides. With the finger 200 points to the right of the
    // centre, the head is right on it and the distance is 0.
    float away = std::min(head.distance(centre), finger.distance(centre));
    if (brushSprite->visible) loopWhile(away < overTooth, brushSoundId, "sound/snd_brush.mp3");
    // One move in ten makes foam, counted anew for each touch. The figures are told only when the
    // flag changes, so their loops don't start over at each bubble.
    if (++moveCount % 10 == 0 && away < overTooth) {
        makeBubble(head, finger);
        if (!std::exchange(brushOverTeeth, true)) act(Brushed, WatchBrushing);
    } else if (away > offTooth && std::exchange(brushOverTeeth, false)) {
        act(Idle, Idle);
    }
}

// Under the brush, or where there is foam already, under the finger: who rubs the tooth itself cleans it, too.
void TeethRow::makeBubble(Point head, Point finger) {
    int points = int(bubbleMadeFlags.size());
    auto firstFree = [&](Point near) {
        // Takes the first free point by index within 25 points, not the nearest, and gives the
        // number of points if there is none.
        int i = 0;
        while (i < points && (bubbleMadeFlags[i] || isBetweenRoots(i) || bubblePoint(i).distance(near) >= foamReach)) i++;
        return i;
    };
    int free = firstFree(head);
    if (free == points) free = firstFree(finger);
    if (free == points) return;
    bubbleMadeFlags.set(free);
    // This sound goes on when the finger lifts and through the rinsing, until celebrate() stops
    // it.
    loopWhile(true, bubbleSoundId, "sound/snd_bubble.mp3");
    auto bubble = add(packSkeleton(coin() ? "json/2_f_" : "json/2_f"), bubblePoint(free), 1);
    bubbleList.push_back({bubble});
    bubble->rotation = dice(180);
    bubble->scale = 0.4f;
    loopMove(bubble, 1);
    auto dirt = tooth().dirt;
    // Each bubble takes 5 off the dirt's opacity. From 250 it needs 48 of them, if no fades
    // overlap, to get down to the 10 at which checkBrushed() is content.
    dirt->run(sequence(fadeTo(0.05f, std::max(0, dirt->opacity - 5)), [this] { checkBrushed(); }));
}

void TeethRow::checkBrushed() {
    // Several fades may still be under way when the limit is reached. The first to end changes the
    // step, and the later ones leave here.
    if (_subStep != Brushing || tooth().dirt->opacity > 10) return;
    tooth().dirt->visible = false;
    // Ends the touch while the step is still Brushing, because touchEnded() picks the flag to
    // clear by the step. With touchActive cleared, the real lift of the finger doesn't end it a
    // second time.
    if (std::exchange(touchActive, false)) touchEnded({});
    _subStep = Rinsing;
    song->say("sound/s17_g2_narr3.mp3");
}

// The water

void TeethRow::rinse(Point finger) {
    waterJetAnim->position = finger + Point(100, 0);
    // The sound goes by the jet, which is 100 points to the right of the finger; the tooth's
    // reaction goes by the finger itself.
    loopWhile(waterJetAnim->position.distance(centre) < overTooth, waterSoundId, "sound/snd_water.mp3");
    if (finger.distance(centre) < overTooth) {
        if (!std::exchange(waterOverTeeth, true)) act(Tickled, WatchRinsing);
    } else if (std::exchange(waterOverTeeth, false)) {
        act(Idle, Idle);
    }
    auto wet = std::ranges::find_if(bubbleList, [&](auto& one) { return !one.isHit && one.picture->worldBox().has(finger); });
    if (wet == bubbleList.end()) return;
    // A bubble stays visible for another quarter of a second, so without this mark the next moves
    // would pop it again.
    wet->isHit = true;
    pop(wet->picture);
}

void TeethRow::pop(Skeleton* bubble) {
    // One sign serves both the sideways push of 3 to 7 points and the turn of 5 to 9 degrees, so
    // the bubble leans the way it is pushed.
    int right = coin() ? 1 : -1, up = coin() ? 1 : -1;
    auto shiver = together(moveBy(0.05f, {right * (dice(5) + 3), up * (dice(5) + 3)}), rotateBy(0.05f, right * (dice(5) + 5)),
                           fadeTo(0.25f, 245), scaleTo(0.25f, 0.3f));
    bubble->run(sequence(shiver, hide(), [this, bubble] {
        playThemeEffect("ui_base_4.mp3");
        sparkleAfter(0.02f, this, bubble->position, {150, 150}, BlingBling::Coloured, 0.5f, 100);
    }));
}

// Clean

void TeethRow::celebrate() {
    touchOn = false;
    waterJetAnim->visible = waterOverTeeth = false;
    // Frees the points for the foam on the next tooth. The hidden bubbles themselves are removed
    // after the slide.
    bubbleMadeFlags.reset();
    act(Gleam, Gleam);
    stopSound(bubbleSoundId);
    playThemeEffect("smile_1.mp3");
    playThemeEffect("smile_5.mp3");
    whenDone(tooth().face, Gleam, [this] { nextTooth(); }, 2);
}

void TeethRow::nextTooth() {
    // Counted first, so after the third tooth the index equals the number of teeth and the stage
    // ends without another slide.
    if (++toothIndex == int(teeth.size())) return void(after(2, [this] { song->finishStage(); }));
    teethRow->run(sequence(moveBy(2, {-spacing, 0}), [this] {
        song->say("sound/s17_g2_narr1.mp3");
        for (auto figure : friendAnimList) loopMove(figure, Idle);
        for (auto& bubble : std::exchange(bubbleList, {})) bubble.picture->remove();
        // Touch and step come back only after the slide, when the new tooth stands at the centre
        // and the points of its spots hold.
        touchOn = true;
        _subStep = Spots;
    }));
}
