/*
 * Runs an endless flight in which bubbles and bombs fall past a figure and have to be tapped.
 * launch is called at every step and sends the next thing down, while began sorts out what a touch
 * meant and hands it to pop or blowUp. Both change pace, and changeSpeed must follow, because each
 * moving node carries its own speed factor. When the last bubble is popped, success changes the
 * sky and makeFinish plays one of two endings before endGame.
 */
#include "Mirel/korean/KoreanGameD.h"

namespace {
constexpr int bubbleCount = 18;
constexpr float pacePerPop = 18, finishPace = 250;
constexpr float bombReach = 130, bubbleReach = 200;
constexpr int flight = 0;                      // the action that keeps the pace
constexpr int cheering = 2, hit = 3;           // the main character's tracks
int finishVariant = -1;                        // the two finishes take turns

// The throb is relative to the thing's own scale, so that large and small ones keep their size.
Action throb(float scale, float by) { return sequence(scaleTo(0.5f, scale * by), scaleTo(0.3f, scale)).forever(); }
}

void KoreanGameD::build() {
    log("gamePath === {}", gamePath);
    // The first variant is drawn by lot, since flipping the initial -1 would give 2. After that
    // each game flips between 0 and 1.
    if (finishVariant < 0) finishVariant = dice(2);
    variant = finishVariant = 1 - finishVariant;
    wasDabu = dice(100) > 50;
    loadSheets({"data_item", "data_common"});
    if (index == 5) sheets::add("t_icon6_10.png", Frame::file(gamePath + "t_icon6_10.png"));   // unchecked: it lies beside the sheet
    isLeft = dice(100) < 50;
    makeBg();
    makeBubbles();
}

// Two tiles, one above the other, sink by one height and jump back, so the sky has no end. The
// time is reckoned for firstPace and the action's speed does the rest. The minimum of 1 keeps the
// duration above zero if the picture has no height.
void KoreanGameD::makeBg() {
    background = add(Node::create());
    float height = background->add(backdrop("bg_1.jpg"))->size.height;
    background->add(backdrop("bg_1.jpg"), {0, height});
    background->run(sequence(moveTo(std::max(height, 1.0f) / firstPace, {0, -height}), place({})).forever(), flight);

    mainCharacter = add(packSkeleton("3_a"), {528, H - 21.5f});
    mainCharacter->play("1", true, 1);
    mainCharacter->run(jumpBy(1, {}, 5).forever(), flight);
    mainCharacter->onComplete([this](const TrackTime& time) {
        // Only these two tracks hand back to animation 1 and let the bobbing go on, which react
        // had halted.
        if (time.track != cheering && time.track != hit) return;
        mainCharacter->action(flight)->speed = 1;
        mainCharacter->playAfresh("1", true, 1);
        isCheering = false;
    });
}

void KoreanGameD::makeBubbles() {
    for (int n = 1; n <= bubbleCount; n++) {
        auto bubble = add(Sprite::frame("bubble_1.png"), {}, 2);
        float large = dice(21) * 0.01f + 0.9f;
        bubble->scale = large;
        // Unseen means waiting: moveBubble looks for bubbles that are not visible.
        bubble->visible = false;
        bubble->run(throb(large, 1.02f));
        bubble->add(Sprite::frame("icon{}_{}.png", index + 1, n), bubble->middle());
        bubble->add(Sprite::frame("t_icon{}_{}.png", index + 1, n), bubble->middle());
        bubbles.push_back({bubble, fmt::format("icon{}_{}.mp3", index + 1, n)});
    }
    shuffle(bubbles);
}

void KoreanGameD::open() {
    say("narr_game_d.mp3");
    after(1, [this] {
        everyStep([this](float dt) { launch(dt); });
        touchOn = true;
    });
}

// Every third may be a bomb.
void KoreanGameD::launch(float dt) {
    // The interval shrinks as the pace grows, so the gaps on the screen stay about the same: 1.5
    // seconds at pace 150 and 0.75 at 300 are both 225 points.
    if ((spawnClock += dt) < 1.5f / (pace / firstPace)) return;
    spawnClock = 0;
    spawnCounter = (spawnCounter + 1) % 3;
    spawnCounter == 0 && dice(100) < 60 ? moveBomb() : moveBubble();
}

// The first waiting bubble moves to the back of the queue, so one that was missed comes round
// again after the others. Its mark and its dimming are cleared: both taps must fall within one
// descent.
void KoreanGameD::moveBubble() {
    auto next = std::ranges::find(bubbles, false, &Bubble::isFalling);
    if (next == bubbles.end()) return;
    std::rotate(next, next + 1, bubbles.end());
    bubbles.back().isMarked = false;
    auto bubble = bubbles.back().sprite.get();
    fadeAll(bubble, false, 0);
    bubble->visible = true;
    fall(bubble, 120, 200, [bubble] { bubble->visible = false; });
    if (dice(100) < 80) isLeft = !isLeft;
}

void KoreanGameD::moveBomb() {
    // The steps go on until the finish flies off, and no bomb may come once the bubbles are gone.
    if (bubbles.empty()) return;
    auto bomb = bombs.emplace_back(add(Sprite::frame("bomb.png"), {}, 3)).get();
    float large = dice(21) * 0.01f + 1.2f;
    bomb->scale = large;
    fall(bomb, 80, 280, [this, bomb] {
        bomb->remove();
        std::erase_if(bombs, [bomb](auto& one) { return one.get() == bomb; });
    });
    if (dice(100) < 50) isLeft = !isLeft;
    bomb->run(throb(large, 1.1f));
    float turn = dice(100) > 50 ? 180 : -180;
    bomb->run(rotateBy(dice(10) + 20.0f, turn).forever());
}

// From above the screen to below it, on the side whose turn it is.
void KoreanGameD::fall(Sprite* thing, int margin, int spread, std::function<void()> gone) {
    // The same distance from the edge is mirrored for the right side. The duration is meant for
    // firstPace, and the factor scales it: a way of 900 points takes 6 seconds at 150 and 3 at
    // 300.
    float inwards = float(margin + dice(spread)), x = isLeft ? inwards : W - inwards;
    float beyond = thing->size.height * thing->scale.y / 2 + 10;
    thing->position = {x, H + beyond};
    thing->run(sequence(moveTo((H + 2 * beyond) / firstPace, {x, -beyond}), wait(0.5f), gone), flight)->speed = pace / firstPace;
}

void KoreanGameD::changeSpeed() {
    auto keepPace = [this](Node* node) { if (auto moving = node->action(flight)) moving->speed = pace / firstPace; };
    for (auto& bubble : bubbles) keepPace(bubble.sprite);
    for (auto& bomb : bombs) keepPace(bomb);
    keepPace(background);
}

// What the finger lies on answers; beside it, the nearest in reach, and a bomb first.
bool KoreanGameD::began(const Touch& touch) {
    // An unseen bubble counts as a million points away, which is beyond every reach.
    auto away = [&](const Ref<Sprite>& one) { return one->visible ? one->position.distance(touch.at) : 1e6f; };
    auto isUnder = [&](const Ref<Sprite>& one) { return away(one) <= one->size.width * one->scale.x / 2; };
    auto bubble = std::ranges::min_element(bubbles, {}, [&](auto& one) { return away(one.sprite); });
    auto bomb = std::ranges::min_element(bombs, {}, away);
    bool isBomb = bomb != bombs.end() && away(*bomb) <= bombReach;
    // A bomb within 130 goes off if the finger is on it or on no bubble. With a bomb 100 away and
    // a bubble 50 away but not under the finger, it is still the bomb.
    if (isBomb && (isUnder(*bomb) || bubble == bubbles.end() || !isUnder(bubble->sprite))) blowUp(*bomb);
    // This covers the bomb that went off just now as well as earlier ones: while a blast plays, no
    // bubble can be tapped.
    if (explosions > 0) return false;

    if (bubble == bubbles.end() || away(bubble->sprite) > bubbleReach) {
        showEffect(touch.at);
        return true;
    }
    playCommon("game_base_5.mp3");
    showBling(bubble->sprite->position);
    // The first tap marks and dims the bubble, the second pops it.
    if (std::exchange(bubble->isMarked, true)) pop(*bubble);
    else bubble->sprite->opacity = 180;
    return false;
}

// The bomb comes by value, because the caller's reference points into the very vector that is
// erased from here.
void KoreanGameD::blowUp(Ref<Sprite> bomb) {
    playEffect(pack("sound/snd_bomb.mp3"), false, 0.5f);
    react("3", false, hit, getSndKind(true));
    // A count and not a flag, since a second bomb can go off before the first blast is over.
    explosions++;
    auto blast = add(packSkeleton("bomb"), bomb->position, bomb->z + 1);
    blast->scale = bomb->scale;
    blast->rotation = bomb->rotation;
    blast->play("1", false, 1);
    blast->run(sequence(wait(blast->length("1")), [this] { explosions--; }, hide(), wait(0.1f), removeSelf()));
    std::erase(bombs, bomb);
    bomb->remove();
    pace = firstPace;
    changeSpeed();
}

// By value again, as the entry is erased at once. The sprite itself lives on for 0.3 seconds to
// show the burst, but is no longer in the list that changeSpeed walks.
void KoreanGameD::pop(Bubble popped) {
    auto& bubble = popped.sprite;
    std::erase_if(bubbles, [&](auto& one) { return one.sprite == bubble; });
    bubble->opacity = 0;
    say(popped.sound);
    auto burst = bubble->add(Sprite::frame("bubble_1.png"), bubble->middle());
    burst->opacity = 180;
    burst->run(animate(FrameAnimation::numbered("bubble_{}.png", {1, 2, 3}, 0.1f)));
    fadeAll(bubble, true, 0.3f);
    bubble->run(sequence(wait(0.3f), removeSelf()));
    pace += pacePerPop;
    changeSpeed();

    if (bubbles.empty()) {
        react("2", true, Idle, getSndKind(false));
        // A pop during a cheer doesn't start the cheer anew. The last pop loops on Idle instead,
        // which the completion handler ignores, so the figure keeps cheering.
        success();
    } else if (!isCheering) {
        react("2", false, cheering, getSndKind(false));
    }
}

void KoreanGameD::react(const std::string& animation, bool loop, int track, Voice voice) {
    mainCharacter->playAfresh(animation, loop, track);
    mainCharacter->action(flight)->speed = 0;
    isCheering = track != hit;
    playCharacterSnd(getCharacter(), voice);
}

// The assignment inside the condition is what makes the two voices alternate from call to call.
KoreanFormat::Character KoreanGameD::getCharacter() { return (wasDabu = !wasDabu) ? Character::Dabu : Character::Mirel; }

KoreanFormat::Voice KoreanGameD::getSndKind(bool bomb) { return bomb ? Voice::Cry : dice(100) <= 50 ? Voice::Yaho : Voice::Smile; }

void KoreanGameD::success() {
    for (auto& bomb : bombs) bomb->run(fadeOut(1));
    // makeFinish divides by this pace. If the last pop came right after a bomb, it is only 168 and
    // is raised to 250.
    pace = std::max(pace, finishPace);
    touchOn = false;
    for (auto& tile : background->children()) {
        // The new sky lies under each tile in the same holder, so it scrolls along while the old
        // one fades.
        auto sky = background->add(backdrop("bg_{}.jpg", variant + 2), tile->position, tile->z - 1);
        sky->opacity = 0;
        sky->run(fadeIn(2));
        tile->run(fadeOut(2));
    }
    after(2, [this] { makeFinish(); });
}

void KoreanGameD::makeFinish() {
    auto praise = [this] { say("ed.mp3"); };
    praise();
    after(2, praise);

    auto appear = [this](const char* name) {
        auto figure = add(packSkeleton(name), {512, H - 276}, 10);
        figure->opacity = 0;
        figure->play("1", true);
        return figure;
    };
    float seconds = 1.5f;
    if (variant == 1) {
        for (auto name : {"3_c", "3_c2"}) appear(name)->run(fadeIn(1));
    } else {
        constexpr Point goal{512, H - 313};
        auto figure = appear("3_b");
        figure->advance(0);
        // The figure starts just above the screen and sinks to its goal at the current pace. If it
        // is 374 high, the way is 187 + 313 = 500 points, or 2 seconds at pace 250. The other
        // ending keeps the fixed 1.5 seconds.
        figure->position.y = H + figure->box().height / 2;
        seconds = (figure->position.y - goal.y) / pace;
        figure->run(together(fadeIn(seconds), moveTo(seconds, goal)));
    }
    auto flyOff = [this] {
        // Until here launch was still being called, though with no bubbles left it had nothing to
        // send.
        stopEveryStep();
        playEffect(pack("sound/snd_finish.mp3"));
        mainCharacter->run(together(moveTo(1, {mainCharacter->position.x, H + 200}), scaleTo(1, 0.3f)));
    };
    run(sequence(wait(seconds), flyOff, wait(3), [this] { endGame(); }));
}
