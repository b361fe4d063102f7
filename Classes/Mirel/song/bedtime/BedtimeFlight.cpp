#include "Mirel/song/bedtime/BedtimeFlight.h"
#include "task/Motions.h"

namespace {
constexpr struct {
    const char *atBigStar, *atLanding;
} flyers[] = {{"smile_3.mp3", "yaho_3.mp3"}, {"smile_2.mp3", "yaho_2.mp3"}, {"smile_0.mp3", "yaho_4.mp3"}, {"smile_4.mp3", "yaho_5.mp3"}};

constexpr int glowLevels[] = {0, 2, 3, 5, 6}, starsForALevel = 30, rainbowGlow = 7;
constexpr int markPulse = 100;                 // an action's tag
}

void BedtimeFlight::build() {
    SetObject();
    CreateCharacter();
    after(3.5f, [this] { startGame(); });
}

void BedtimeFlight::SetObject() {
    sheets::load(pack("source/2/songGame_15_2_source.plist"));
    sky = add(MoveBackGround::passing(pack("source/2/2_back.jpg"), 200));
    sky->pace = 0;
    add(Sprite::frame("bar.png"), {516, H - 92}, 1);
    progressIcon = add(Sprite::frame("character_{}.png", friendIndex + 1), {334, H - 89}, 2);
    add(Sprite::frame("finish.png"), {731, H - 76}, 1);
}

void BedtimeFlight::CreateCharacter() {
    character = add(packSkeleton("json/2_character_{}", char('a' + friendIndex)), {156, -100}, 2);
    loopMove(character, Catch);
    whenDone(character, Catch, [this] { loopMove(character, Fly); }, 3);
    glow = character->add(packSkeleton("json/2_star_a"), {-5, -85}, -1);
    loopMove(glow, 1);
    after(1.6f, [this] { playPack("sound/s15_g2_appear.mp3"); });
    character->run(sequence(wait(1.5f), bezierTo(2, {{500, H - 100}, {-100, H - 300}, {156, H - 315}})));
}

// What flies past

void BedtimeFlight::startGame() {
    sky->pace = 1;
    invite(std::array{character}, true, 1.1f);
    every(tick, [this](float) { gameSchedule(); });
    progressIcon->run(sequence(moveBy(51.36f, {365, 0}), [this] { bringMoon(); }, moveBy(2, {14, 0})));
    auto spawn = [this](const char* name, float seconds, std::function<void()> send) {
        send();
        every(seconds, [=](float) { send(); }, name);
    };
    spawn("stars", 0.25f, [this] { sendStar(); });
    spawn("signs", 1.5f, [this] { sendScenery("sign", {1164, dice(280) + 200}, -100, 4); });
    spawn("planets", 4, [this] { sendScenery("planet", {1464, 20}, -400, 8); });
    spawn("visitors", 3.5f, [this] { sendScenery("friend", {1464, dice(100) + 100}, -400, 6, 1); });
}

void BedtimeFlight::sendStar() {
    std::erase_if(starList, [](auto& star) { return !star.sprite->parent() && star.state != Star::Caught; });
    bool isBig = starsSpawned == 20;
    starsSpawned = isBig ? 1 : starsSpawned + 1;
    auto star = add(Sprite::frame(isBig ? "bigstar.png" : "star_1.png"), {1124, dice(384) + 50}, 1);
    star->run(pulse());
    star->run(sequence(moveTo(3, {-100, star->position.y}), removeSelf()));
    starList.push_back({isBig ? Star::Big : Star::Plain, star});
}

void BedtimeFlight::sendScenery(const char* kind, Point from, float toX, float seconds, int z) {
    auto thing = add(packSkeleton("json/2_{}_{}", kind, char('a' + dice(5))), from, z);
    loopMove(thing, 1);
    thing->run(sequence(moveTo(seconds, {toX, from.y}), removeSelf()));
    scenery.emplace_back(thing);
}

void BedtimeFlight::touchMoved(Point at) {
    auto before = std::exchange(lastTouch, at);
    if (!before || !touchOn) return;
    if (character->action(inviting)) invite(std::array{character}, false);
    auto to = character->position + at - *before;
    character->position = {std::clamp(to.x, 100.0f, W - 100.0f), std::clamp(to.y, 0.0f, H - 200.0f)};
}

// Stars

void BedtimeFlight::gameSchedule() {
    for (auto& star : starList) {
        if (isMagnet) attract(star);
        if (star.sprite->position.distance(character->position) < 100) touch(star);
    }
}

void BedtimeFlight::attract(Star& star) {
    auto at = star.sprite->position;
    if (star.state < Star::Marked && at.x <= W) {
        star.state = Star::Marked;
        star.sprite->run(pulse(1.2f), markPulse);
    }
    if (star.state < Star::Pulled && at.x > 0 && at.distance(character->position) < 550) {
        star.state = Star::Pulled;
        star.sprite->run(rotateBy(0.05f, 360).forever());
        pull(star.sprite, 1);
    }
}

void BedtimeFlight::pull(Sprite* star, int attempt) {
    star->run(sequence(moveTo(attempt == 1 ? 0.2f : 0.1f, character->position), [=, this] {
        if (attempt < 3) pull(star, attempt + 1);
    }));
}

// Where a star was caught, the dreamer reaches out again whenever it passes.
void BedtimeFlight::touch(Star& star) {
    if (!std::exchange(isCatching, true)) {
        startMove(character, Catch);
        whenDone(character, Catch, [this] {
            isCatching = false;
            loopMove(character, Fly);
        });
    }
    if (star.state == Star::Big) {
        startMagnet();
    } else if (std::exchange(star.state, Star::Caught) != Star::Caught) {
        starsEaten++;
        playThemeEffect("ui_base_1.mp3");
        star.sprite->stopActions();
        star.sprite->run(sequence(together(fadeOut(0.5f), jumpBy(0.5f, {-100, 0}, 100)), removeSelf()));
    }
    updateGlow();
}

void BedtimeFlight::startMagnet() {
    playPack("sound/s15_g2_rainbowstar.mp3");
    playThemeEffect(flyers[friendIndex].atBigStar);
    isMagnet = true;
    loopMove(character, Magnet);
    loopMove(glow, rainbowGlow);
    after(5, [this] { endMagnet(); });
}

void BedtimeFlight::endMagnet() {
    isMagnet = isCatching = false;
    if (!moon) loopMove(character, Fly);
    for (auto& star : starList) {
        star.sprite->stop(markPulse);
        star.sprite->scale = 1;
    }
    loopMove(glow, std::max(glowLevel, 1));
}

void BedtimeFlight::updateGlow() {
    int level = glowLevels[std::min(starsEaten / starsForALevel, 4)];
    if (isMagnet || level == glowLevel) return;
    loopMove(glow, glowLevel = level);
    glow->scale *= 1.15f;
}

// The moon

void BedtimeFlight::bringMoon() {
    touchOn = false;
    character->stop(inviting);
    moon = add(packSkeleton("json/2_moon"), {1164, H - 321}, 1);   // no constellation comes to rest on its face
    loopMove(moon, 1);
    moon->run(moveTo(2, {W - 164, H - 321}));
    character->run(sequence(wait(2.15f), scaleTo(2, 0.65f)));
    character->run(sequence(moveTo(2, {200, H / 2}), [this] { stopFlight(); }, moveBy(2, {400, 0}), [this] { land(); }));
}

void BedtimeFlight::stopFlight() {
    stopTimers();
    sky->pace = 0;
    for (auto& star : starList) star.sprite->run(fadeOut(0.5f));
    for (auto& thing : scenery)
        if (thing.get()) thing.get()->stopActions();
}

void BedtimeFlight::land() {
    updateGlow();
    loopMove(character, Land);
    playThemeEffect("snd_jump.mp3");
    whenDone(character, Land, [hops = 0]() mutable { if (++hops <= 2) playThemeEffect("snd_jump.mp3"); });
    playThemeEffect(flyers[friendIndex].atLanding);
    after(3, [this] { song->finishStage(); });
}
