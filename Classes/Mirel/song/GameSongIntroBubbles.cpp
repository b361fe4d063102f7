/*
 * Runs the play during the song: a tick every quarter second raises bubbles, popping them scores
 * and fills the gauge, and a full gauge brings the fever, which lasts as long as the gauge takes
 * to drain. isFever steers the schedule, the light beams and the dressing of bubbles, so onFever
 * and offFever do their work with it already switched. An ordinary bubble carries its kind as its
 * name, which picks its burst picture and the colour of the beams.
 */
#include "Mirel/song/GameSongIntro.h"

// What there is to play while the song is sung.

namespace {
constexpr char feverKind = 'j';
constexpr float bombEvery = 2.5f;
constexpr int tapsToBurst = 10;

char anyKind() { return "hgfi"[dice(4)]; }

// Any other kind, such as "first" or the empty one, gets a random picture from 1 to 4.
int lightOf(const std::string& kind) { return kind == "f" ? 1 : kind == "h" ? 2 : kind == "i" ? 3 : kind == "g" ? 4 : dice(4) + 1; }

// The turns add up to zero (20 - 40 + 20), so it can repeat without drifting off.
Action swing(float degrees) { return sequence(rotateBy(0.25f, degrees), rotateBy(0.5f, -2 * degrees), rotateBy(0.25f, degrees)); }

Action throb(float from) {
    return together(sequence(scaleTo(0.4f, from), scaleTo(0.4f, from + 0.1f)),
                    sequence(moveBy(0.4f, {0, 15}), moveBy(0.4f, {0, -13}))).forever();
}

// Eight steps, each a little unlike the last time, in the dancer's own order.
Action dance(std::initializer_list<int> order) {
    struct { float seconds; Point by; } steps[] = {
        {0.15f, {-150, 80}}, {0.25f, {-100, -100}}, {0.15f, {50, -80}}, {0.25f, {150, 80}},
        {0.15f, {-50, 80}}, {0.35f, {-50, -80}}, {0.15f, {50, -80}}, {0.45f, {50, 80}},
    };
    // Drawn once per call, so the three rounds repeat the same steps. A round takes 1.9 seconds of
    // moves and 1.6 of waits, 10.5 for all three, so the fever's 6 seconds cut it short, and
    // offFever has to bring the dancers home.
    for (auto& step : steps) step.by = step.by + Point{dice(10), dice(5)};
    std::vector<Action> all;
    for (int number : order) all.push_back(sequence(moveBy(steps[number - 1].seconds, steps[number - 1].by), wait(0.2f)));
    return sequence(all).times(3);
}

void burst(Button* bubble, char kind) {
    bubble->enabled = false;
    bubble->pressed = nullptr;
    bubble->showFrame("intro_{}_3.png", kind);
}

auto onBegan(std::function<void(Button*)> touch) {
    return [touch](Button* button, Button::Event event) { if (event == Button::Event::Began) touch(button); };
}
}

void GameSongIntro::startGame() {
    if (std::exchange(started, true)) return;
    playThemeEffect("game_base_3.mp3");
    for (auto& lamp : lamps) {
        lamp->stopActions();
        // The drop or the pulse may have been cut short, so place and size are set outright.
        lamp->position.y = H;
        lamp->scale = 1;
        lamp->show(lamp->pressed);
        lamp->run(swing(5).forever());
    }
    addLight("first");
    every(0.25f, [this](float dt) { gameSchedule(dt); });
}

void GameSongIntro::gameSchedule(float dt) {
    bubblePhase = !bubblePhase;
    if (isFever) {
        // Three on one side and two on the other, swapped at the next tick: when bubblePhase is
        // true, i = 0, 2 and 4 go right.
        for (int i = 0; i < 5; i++) setBubble(feverKind, bubblePhase != (i % 2 == 1));
        return;
    }
    setBubble(anyKind(), bubblePhase);
    if ((bombClock += dt) <= bombEvery) return;
    // Keeps the remainder. With ticks of exactly 0.25 the eleventh reaches 2.75 and leaves 0.25,
    // so the next bomb needs ten more. The clock stands still in a fever.
    bombClock -= bombEvery;
    setBoom();
}

Button* GameSongIntro::addBubble(Point at, void (GameSongIntro::*touch)(Button*)) {
    auto bubble = bubbleLayer->add(Button::create(nullptr), at);
    bubble->onTouchEvent = onBegan(std::bind_front(touch, this));
    return bubble;
}

void GameSongIntro::dress(Button* bubble, char kind) {
    bubble->name = kind;
    bubble->showFrame("intro_{}_1.png", kind);
    bubble->pressed = sheets::find("intro_{}_2.png", kind);
}

void GameSongIntro::setBubble(char kind, bool rightSide) {
    // Starts below the screen, at x 50 to 309 or 700 to 959, which leaves the middle free.
    auto bubble = addBubble({dice(260) + (rightSide ? 700 : 50), dice(50) - 100}, &GameSongIntro::pop);
    dress(bubble, kind);
    bubble->scale = (dice(3) + 9) * 0.1f;
    UpAction(bubble);
}

void GameSongIntro::setBoom() {
    char kind = anyKind();
    int across = dice(520);
    auto bubble = addBubble({across + (across <= 250 ? 50 : 450), -50}, &GameSongIntro::explode);
    dress(bubble, kind);
    bubble->name = "boom";
    auto fuse = FrameAnimation::numbered("intro_k_{}.png", {1, 2}, 0.2f);
    bubble->add(Sprite::frame("intro_k_1.png"), bubble->middle(), 1)->run(animate(fuse).forever());
    UpAction(bubble);
}

void GameSongIntro::UpAction(Node* bubble) {
    // 900 points in 2.5 seconds, or 1.8 in a fever. The wobble below would last 6.4, but goes with
    // the bubble.
    bubble->run(sequence(moveBy(isFever ? 1 : 1.5f, {0.2f, 450}), moveBy(isFever ? 0.8f : 1, {-0.1f, 450}), removeSelf()));
    bubble->run(sequence(scaleBy(0.4f, 1.05f), scaleBy(0.4f, 0.95f)).times(8));
}

void GameSongIntro::pop(Button* bubble) {
    playThemeEffect("game_base_8.mp3");
    score++;
    Action last = removeSelf();
    if (!isFever) {
        setBling(bubble->position);
        feverPops++;
        addLight(bubble->name);
        // Ten pops of 50 make 20 percent. The division is whole: 0.5 seconds for a target of 50, 1
        // for 100.
        feverBar->run(progressTo(popTarget / 10 * 0.1f, 100.0f * feverPops / popTarget));
        // Switched at once, 0.2 seconds before onFever, so that pops in between don't count
        // towards the gauge. The bubble that fills it isn't removed here: changeBubble dresses it
        // anew.
        isFever = feverPops >= popTarget;
        if (isFever) last = [this] { onFever(); };
    }
    bubble->run(sequence(wait(0.1f), [bubble] { burst(bubble, bubble->name[0]); }, wait(0.1f), last));
}

void GameSongIntro::explode(Button* bomb) {
    playThemeEffect("game_base_9.mp3");
    bomb->stopActions();
    bomb->removeChildren();
    bomb->z = 100;
    bomb->scale = 0;
    bomb->name = "boom_";
    bomb->onTouchEvent = {};
    // It lives 1.5 seconds, just as long as the smoke inside it needs (0.3 + 0.5 + 0.7).
    bomb->run(sequence(together(scaleTo(0.3f, 2.7f), fadeOut(0.3f)), wait(1.2f), removeSelf()));

    auto smoke = bomb->add(Skeleton::create(pack("intro/intro_s")), bomb->middle());
    smoke->play("1");
    smoke->run(sequence(scaleTo(0.3f, 0.3f), wait(0.5f), fadeOut(0.7f)));
    for (int slot : {LeftDancer, RightDancer, Star}) {
        playVoice(slot, false);
        react(slot, Startle);
    }
}

// Bubbles of one kind in a row light up to three beams of their colour, spread like a fan.
void GameSongIntro::addLight(const std::string& kind) {
    bool isSameKind = kind == lightPattern;
    if (!isSameKind) {
        lightStep = 0;
        for (auto& lamp : lamps) lamp->removeChildren();
    }
    if (!isFever && lightStep > 2) return;

    int picture = lightOf(isFever ? "" : kind);
    auto addBeam = [picture](Node* lamp, int tag) {
        auto beam = lamp->add(Sprite::frame("intro_b_{}.png", picture), {lamp->size.width / 2, 40});
        beam->anchor = {0.5f, 1};
        beam->opacity = 100;
        beam->tag = tag;
        return beam;
    };
    for (auto& lamp : lamps) {
        if (isFever) {
            for (int k = 0; k < 3; k++) {
                auto beam = addBeam(lamp, k);
                beam->rotation = 20 * k - 20;
                beam->run(sequence(wait(0.1f * (k + 1)), swing(20).times(6)));
            }
        } else {
            addBeam(lamp, lightStep)->run(swing(20).forever());
            // Recentres the fan: the second beam gives -10 and 10 degrees, the third -20, 0 and
            // 20.
            if (isSameKind) for (auto& beam : lamp->children()) beam->rotation = 20 * beam->tag - 10 * lightStep;
        }
    }
    if (isFever) return;
    lightStep++;
    lightPattern = kind;
}

void GameSongIntro::onFever() {
    playThemeEffect("se_game_base_2.mp3");
    // 50 pops for the first fever, 100 for the second, 200 for the third.
    popTarget *= 2;
    changeBubble();
    auto lights = animations::find("layer_anim");
    backdrop->remove();
    backdrop->show(lights->frames.front());
    add(backdrop, {}, 2)->run(animate(lights).forever());   // in front of those at the sides

    feverBar->showFrame("intro_r_3.png");
    gaugeLabel->opacity = 255;
    gaugeLabel->run(fadeOut(6));
    // The draining gauge is the clock of the fever.
    feverBar->run(sequence(progressTo(6, 0), [this] { offFever(); }));
    addLight("fever");

    for (int slot = 0; slot <= Star; slot++) {
        playAmidSong(fmt::format("smile_{}.mp3", slot));
        characters[slot]->playAfresh(std::to_string(Party), true);
    }
    characters[LeftDancer]->run(dance({1, 2, 3, 5, 8, 7, 6, 4}));
    characters[RightDancer]->run(dance({4, 3, 2, 7, 5, 8, 6, 1}));
    characters[Star]->scale = 1.5f;
    setFeverBuble();
}

// endGame calls this too, fever or not, so it resets everything outright and stops the gauge,
// whose drain would otherwise call it again.
void GameSongIntro::offFever() {
    isFever = false;
    feverPops = feverBubbleTaps = 0;
    backdrop->stopActions();
    backdrop->z = 0;
    backdrop->showFile(backdropPath);
    removeSprite(bubbleLayer->child("feverBubble"));
    changeBubble();
    lightPattern = "fever";   // its beams go, whichever were lit before it
    addLight("");

    feverBar->stopActions();
    feverBar->percent = 0;
    feverBar->showFrame("intro_r_2.png");
    gaugeLabel->stopActions();
    gaugeLabel->opacity = 0;

    // The singing loop may cut a jump short, so the flags aren't left to moveDone; one still set
    // would leave a figure deaf to touches.
    isJumping = {};
    for (int slot = 0; slot <= Star; slot++) {
        characters[slot]->stopActions();
        characters[slot]->rotation = 0;
        loopMove(characters[slot], Sing);
    }
    for (int slot : {LeftDancer, RightDancer}) characters[slot]->run(moveTo(0.9f, homePositions[slot]));
    characters[Star]->scale = 1;
}

void GameSongIntro::setFeverBuble() {
    auto bubble = addBubble(middle(), &GameSongIntro::swell);
    bubble->name = "feverBubble";
    bubble->showFrame("intro_l_1.png");
    bubble->scale = 0.5f;
    bubble->run(throb(0.5f));
}

void GameSongIntro::swell(Button* bubble) {
    setBling(bubble->position);
    // Nine taps swell it from 0.5 to 0.95, the tenth bursts it for 20 points.
    if (++feverBubbleTaps < tapsToBurst) {
        bubble->stopActions();
        bubble->run(throb(0.5f + feverBubbleTaps * 0.05f));
        return;
    }
    playThemeEffect("se_magic_1.mp3");
    score += 20;
    bubble->run(sequence(wait(0.2f), [bubble] { burst(bubble, 'l'); }, wait(0.2f), removeSelf()));
}

// Turns the bubbles on the layer, bombs included, into ones to pop, and sends them up afresh from
// where they are. The cast holds because the layer has nothing but buttons until the finale fills
// it, after endGame's offFever.
void GameSongIntro::changeBubble() {
    for (auto& child : bubbleLayer->children()) {
        if (child->name == "feverBubble") continue;
        auto bubble = static_cast<Button*>(child.get());
        if (isFever) bubble->removeChildren();
        dress(bubble, isFever ? feverKind : anyKind());
        bubble->onTouchEvent = onBegan([this](Button* it) { pop(it); });
        bubble->enabled = true;
        bubble->stopActions();
        UpAction(bubble);
    }
}
