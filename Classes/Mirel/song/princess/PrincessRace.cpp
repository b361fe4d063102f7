#include "Mirel/song/princess/PrincessRace.h"
#include "Mirel/song/princess/PrincessCourt.h"
#include "task/Draws.h"
#include "task/Motions.h"

namespace {
// Under a lamp each; every other one stands in the front row.
constexpr struct {
    float lampX;
    Point at;
} pickPlaces[] = {{113, {113, H - 270}}, {267, {269, H - 391}}, {430, {431, H - 324}},
                  {600, {600, H - 397}}, {750, {745, H - 317}}, {911, {910, H - 385}}};

constexpr float startLine = 100, finishLine = 3584, pointsPerBarPoint = 8.1826f;
constexpr float stepPerLevel = 0.25f;
constexpr float firstLane = 140, laneSlant = 60;    // the track is seen from aslant, so that racers who are level don't hide each other
constexpr int trackPictures = 4, topLevel = 6;
constexpr float footstepSeconds[topLevel + 1] = {0.25f, 0.55f, 0.45f, 0.4f, 0.35f, 0.3f, 0.25f};

void hangLamp(Node* ballroom, int picture, float x) {
    ballroom->add(Sprite::frame("princess_1_1_a_{}.png", picture), {x, H})->anchor = {0.5f, 1};
}
}

// The pick

void PrincessRace::build() {
    sheets::load(pack("source/1_1/songGame_2_1_source.plist"));
    _pickBackground = add(packSprite("source/1_1/princess_1_1_back.jpg"), middle());
    for (int i = 0; auto& place : pickPlaces) {
        hangLamp(_pickBackground, 1, place.lampX);
        _pickActors.push_back(_pickBackground->add(packSkeleton("json/princess_1_1_{}", char('b' + i)), place.at, i % 2 ? 4 : 2));
        _pickActors[i]->run(sequence(wait(2 + 0.5f * i), jumpBy(0.4f, {}, 25), wait(3 - 0.5f * i)).forever());   // me, me!
        loopMove(_pickActors[i++], 1);
    }
}

void PrincessRace::ended(const Touch& touch) {
    if (!touchOn) return;
    showEffect(touch.at);
    if (_raceStarted) return raceTap();
    auto actor = std::ranges::find_if(_pickActors, [&touch](auto& one) { return one->box().has(touch.at); });
    if (actor != _pickActors.end()) ChoiceCharacter(int(actor - _pickActors.begin()));
}

void PrincessRace::ChoiceCharacter(int index) {
    touchOn = false;
    _selectedCharacter = index;
    for (int i = 0; auto& actor : _pickActors) {
        actor->stopActions();
        actor->position = pickPlaces[i++].at;
    }
    playThemeEffect("game_base_2.mp3");
    playThemeEffect(fmt::format("yaho_{}.mp3", court[index].cheer));
    loopMove(_pickActors[index], 2);

    float x = pickPlaces[index].lampX;
    bool isInFront = index % 2;
    hangLamp(_pickBackground, 2, x);
    _pickBackground->add(Sprite::frame("princess_1_1_a_{}.png", isInFront ? 4 : 3), {x, H - (isInFront ? 289 : 250)}, isInFront ? 3 : 1);
    after(2, [this] {
        veil(1.5f, 1.5f, 100, [this] {
            _pickActors.clear();
            removeSprite(std::exchange(_pickBackground, nullptr));
            playPack("sound/s2_g1_narr2.mp3");
            SetObject();
            CreateCharacter();
        });
    });
}

// The race

void PrincessRace::SetObject() {
    sheets::load(pack("source/1_2/songGame_2_2_source.plist"));
    _raceBackground = add(Node::create());
    for (int i = 0; i < trackPictures; i++)
        _raceBackground->add(backdrop("source/1_2/princess_1_2_back{}.jpg", i + 1), {W * i, 0});
    auto bar = Sprite::frame("princess_1_2_h_1.png");
    _progressBar = add(bar, {W / 2, H - 2 * bar->size.height}, 1);
    bar->add(Sprite::frame("princess_1_2_h_2.png"), {bar->size.width, bar->size.height + 5}, 5);
}

void PrincessRace::CreateCharacter() {
    seedRandom();
    for (int lane = 0; int character : drawDifferent(4, std::size(court), {_selectedCharacter})) {
        float slant = laneSlant * lane;
        auto figure = add(packSkeleton("json/princess_1_2_{}", char('a' + character)), {startLine + slant, firstLane + 90 * lane}, 5 - lane);
        auto marker = Sprite::frame("princess_1_2_h_{}-{}.png", character + 10, lane == 0 ? 2 : 1);
        _progressBar->add(marker, {startLine / pointsPerBarPoint, 25}, 13 - lane++);
        _racers.push_back({character, figure, marker, slant, startLine});
    }
    loopMove(_racers[0].figure, Ready);
    after(3, [this] { startRace(); });
}

void PrincessRace::startRace() {
    touchOn = _raceStarted = true;
    _racers[0].figure->run(beckon());          // off we go!
    for (auto& rival : rivals()) {
        rival._characterSpeed = (dice(15) + 1) / 10.0f;
        loopMove(rival.figure, Run);
    }
    every(1, [this](float) { gameSchedule_speed(); }, "speed");
    every(0.01f, [this](float) { gameSchedule_check(); }, "check");
}

void PrincessRace::raceTap() {
    if (auto& figure = _racers[0].figure; !std::exchange(_playerRunning, true)) {
        figure->stopActions();
        figure->position.y = firstLane;
        loopMove(figure, Run);
    }
    _speedLevel = std::min(_speedLevel + 1, topLevel);
    RunSound(true);
}

void PrincessRace::RunSound(bool fromTap) {
    if (_raceOver || (fromTap && _footLoop)) return;
    _footLoop = _speedLevel > 0;
    if (!_footLoop) return;
    _footSoundId = playPack("sound/se_foot_small_01.mp3");
    after(footstepSeconds[_speedLevel], [this] { RunSound(false); });
}

void PrincessRace::gameSchedule_speed() {
    for (auto& rival : rivals()) rival._characterSpeed = (dice(12) + 6) * 0.1f;
    if (_speedLevel > 0) _speedLevel--;
    else if (std::exchange(_playerRunning, false)) {
        loopMove(_racers[0].figure, Rest);
        _racers[0].figure->run(beckon());
    }
}

void PrincessRace::gameSchedule_check() {
    _racers[0].figure->timeScale = stepPerLevel * _speedLevel + 0.3f;
    for (auto& racer : _racers) {
        if (racer._characterFinished) continue;
        racer.marker->position.x = racer._characterPosX / pointsPerBarPoint;
        if (racer._characterPosX >= finishLine) arrive(racer);
    }
    if (_racers[0]._characterFinished) finishRace();
    else advanceRacers();
}

void PrincessRace::arrive(Racer& racer) {
    racer._characterFinished = true;
    if (&racer == &_racers[0]) _playerWon = !_rivalFirst;
    else _rivalFirst = true;
    loopMove(racer.figure, Arrive);
    playThemeEffect(fmt::format("smile_{}.mp3", court[racer._racerCharacter].voice));
}

// From the middle of the screen on, the child's racer stays there, and all else passes by.
void PrincessRace::advanceRacers() {
    auto& player = _racers[0];
    float step = stepPerLevel * _speedLevel;
    _scrollPhase |= player.figure->position.x > W / 2 + player.figure->size.width;
    player._characterPosX += step;
    if (_scrollPhase) _raceBackground->position.x = std::max(_raceBackground->position.x - step, -W * (trackPictures - 1));
    else player.figure->position.x = player._characterPosX;

    for (auto& rival : rivals()) {
        if (!rival._characterFinished) rival._characterPosX += rival._characterSpeed;
        if (!rival._characterFinished && !_scrollPhase) rival.figure->timeScale = rival._characterSpeed;
        rival.figure->position.x = player.figure->position.x + rival._characterPosX - player._characterPosX + rival.slant;
    }
}

void PrincessRace::finishRace() {
    _raceOver = true;
    touchOn = _playerRunning = false;
    stopTimers();
    effects::stop(_footSoundId);
    _racers[0].figure->timeScale = 1;
    for (auto& rival : rivals()) {
        if (_playerWon) rival.figure->timeScale = 1;
        if (!rival._characterFinished) loopMove(rival.figure, Beaten);
        float behind = _racers[0]._characterPosX - rival._characterPosX;
        if (behind > 3 && behind < W / 2) playThemeEffect(fmt::format("fail_{}.mp3", court[rival._racerCharacter].voice));
    }
    showBanner(this, 0.5f);
    after(3, [this] { song->finishStage({.overlay = fmt::format("source/1_ed/princess_1_ed_{}.png", char('a' + _selectedCharacter))}); });
}
