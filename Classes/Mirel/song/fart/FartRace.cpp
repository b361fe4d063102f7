#include "Mirel/song/fart/FartRace.h"
#include "task/Motions.h"

namespace {
struct Pace { int least, spread; };
// A rival hurries while it is lower on the screen than `lagsBelow`. The last lane is the child's.
constexpr struct {
    float x, padX, lagsBelow = 0;
    Pace fast{}, slow{};
    const char* cheer = "";
} lanes[] = {
    {169, 165, 150, {16, 18}, {6, 8}, "yaho_6.mp3"}, {343, 341, 100, {14, 17}, {4, 7}, "yaho_1.mp3"},
    {680, 678, 190, {16, 19}, {6, 9}, "yaho_4.mp3"}, {855, 852, 50, {14, 16}, {4, 6}, "yaho_5.mp3"}, {510, 511},
};
constexpr float trackLength = 3684, endLine = H / 2 + trackLength;
constexpr float tapPace = 6, boostPace = 8, rivalBoostPace = 20;
constexpr int slowingDown = 222;
}

void FartRace::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    after(1.5f, [this] { countDown(); });
    after(6, [this] { start(); });
}

void FartRace::SetObject() {
    sheets::load(pack("source/2/songGame_13_2_source.plist"));
    trackNode = add(Node::create());
    playerNode = add(Node::create());
    for (int i = 0; i < 8; i++) trackNode->add(packSprite("source/2/fart_2_back{}.jpg", i + 1), middle() + Point(0, H * i));
    trackNode->add(Sprite::frame("fart_2_i.png"), {W / 2, endLine});
}

void FartRace::CreateCharacter() {
    for (int lane = 0; lane < int(racers.size()); lane++) addRacer(lane);
    song->makeFaceList({0, 0, 4, 2, 3, 1});
    song->wearFaces(player.figure);
    marker = player.figure->add(packSprite("source/2/1_c.png"), {0, 125});
    marker->scale = 0.75f;
    marker->run(bob({0, -10}, 0.3f, 0.3f));
}

void FartRace::addRacer(int lane) {
    auto& racer = racers[lane];
    auto ground = &racer == &player ? playerNode : trackNode;
    racer.lane = lane;
    racer.boostPad = ground->add(Sprite::frame("fart_2_h_{}.png", lane), {lanes[lane].padX, 564}, 1);
    racer.figure = ground->add(packSkeleton("json/fart_2_{}", char('b' + lane)), {lanes[lane].x, H - 464});
    racer.fxSkeleton = racer.figure->add(packSkeleton("json/fart_2_a"), {0, -20});
    loopMove(racer.figure, Stand);
    racer.fxSkeleton->play(std::to_string(5 * lane + Stand), true, Stand);
    whenDone(racer.figure, Boost, [this, &racer] { if (!racer.isDone) change(racer, Run + racer.padPhase); }, 1);
}

// Each lane has five kinds of puffs, in its own colour.
void FartRace::change(Racer& racer, int state) {
    racer.runState = state;
    startMove(racer.figure, state, state != Boost);
    racer.fxSkeleton->playAfresh(std::to_string(5 * racer.lane + state), true, state);
}

void FartRace::start() {
    for (auto& rival : rivals()) loopMove(rival.figure, rival.runState = Run);
    every(tick, [this](float) { gameSchedule(); });
}

void FartRace::touchBegan(Point finger) {
    playThemeEffect("ui_base_4.mp3");
    playThemeEffect("se_fart.mp3");
    burst(finger);
    if (int state = Run + player.padPhase; player.runState != Boost && player.runState != state) change(player, state);

    stop(slowingDown);
    run(sequence(wait(1), [this] { slowDown(); }), slowingDown);
    if (player.runState != Boost && player.pace == boostPace) player.pace = tapPace;
    else if (player.pace < tapPace) player.pace++;
}

void FartRace::slowDown() {
    if (player.pace > 0) player.pace--;
    else if (int state = Stand + player.padPhase; player.runState != state && !player.isDone) change(player, state);
    run(sequence(wait(0.5f), [this] { slowDown(); }), slowingDown);
}

void FartRace::gameSchedule() {
    if (std::ranges::all_of(racers, &Racer::isDone) && !std::exchange(raceEndPending, true)) after(4, [this] { song->finishStage(); });
    for (auto& rival : rivals()) runAlong(rival);
    for (auto& racer : racers) passPad(racer);
    if (player.figure->position.y < H / 2 && !player.isDone) player.figure->position.y += player.pace * 0.04f;
    else followPlayer();
}

void FartRace::runAlong(Racer& rival) {
    auto& lane = lanes[rival.lane];
    auto figure = rival.figure;
    if (rival.runState != Boost) {
        auto [least, spread] = figure->position.y + trackNode->position.y < lane.lagsBelow ? lane.fast : lane.slow;
        rival.pace = least + dice(spread);
    }
    if (figure->position.y <= endLine) {
        if (!player.isDone) figure->position.y += rival.pace * 0.015f;
    } else if (!std::exchange(rival.isDone, true)) {
        playPack("sound/snd_endLine.mp3");
        loopMove(figure, Boost);
        figure->run(sequence(moveBy(2, {0, H}), [figure, cheer = lane.cheer] {
            playThemeEffect(cheer);
            loopMove(figure, Cheer);
        }));
    }
}

void FartRace::passPad(Racer& racer) {
    float ahead = racer.boostPad->position.y - racer.figure->position.y;
    if (ahead > 0 && ahead < 200) {
        racer.padPhase = 2;
        if (racer.runState == Stand || racer.runState == Run) change(racer, racer.runState + 2);
    } else if (ahead > -10 && ahead < 0) {
        if (racer.runState != Boost) boost(racer);
    } else if (ahead <= -10) {
        racer.padPhase = 0;
        if (racer.runState == StandAtPad || racer.runState == RunAtPad) change(racer, racer.runState - 2);
    }
}

void FartRace::boost(Racer& racer) {
    racer.boostPad->run(sequence(moveBy(0.35f, {0, 30}).backOut(), moveBy(0.25f, {0, -30}), moveBy(0.25f, {0, 15}),
                                 moveBy(0.25f, {0, -15})));
    playPack("sound/snd_boost.mp3");
    racer.pace = &racer == &player ? boostPace : rivalBoostPace;
    change(racer, Boost);
}

void FartRace::followPlayer() {
    float step = player.pace * 0.04f;
    if (player.boostPad->position.y <= -player.boostPad->size.height / 2 && padRound <= 5) movePadsAhead();
    player.boostPad->position.y -= step;
    marker->visible = false;
    if (trackNode->position.y >= -trackLength) trackNode->position.y -= step;
    else if (!player.isDone) arrive();
}

void FartRace::movePadsAhead() {
    int round = ++padRound;
    float ahead = H * (round - 1) + 50 * round - 150 + (round - 2) * player.boostPad->size.height / 2;
    for (auto& rival : rivals()) rival.boostPad->position.y = ahead;
    player.boostPad->position.y = H + 50;
}

void FartRace::arrive() {
    player.pace = 0;
    player.isDone = true;
    touchOn = false;
    trackNode->run(sequence(moveBy(2, {0, -H}), [this] {
        loopMove(player.figure, Cheer);
        playThemeEffect("snd_crap.mp3");
    }));
    loopMove(player.figure, Boost);
    playPack("sound/snd_endLine.mp3");
    for (auto& rival : rivals()) {
        Point at = rival.figure->position;
        if (!rival.isDone) rival.figure->run(moveTo(std::max(0.0f, endLine - at.y) / 150, {at.x, endLine + 1}));
    }
}
