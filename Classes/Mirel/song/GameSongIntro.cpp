/*
 * Builds the concert stage and runs it up to the moment the song is sung. create turns a Concert
 * into figures, the constructor stacks curtain, lamps and gauge around them, and a touch on the
 * curtain sets off a timed chain: startSong after 2 seconds, startGame 3 seconds later unless a
 * lamp was touched sooner. The flag started serves twice, first to keep the curtain from opening
 * again, then, cleared by startSong, to let startGame through once. Figures are known by their
 * slot, the index into characters, and a move's number is also its track.
 */
#include "Mirel/song/GameSongIntro.h"
#include "common/Paint.h"
#include "common/Popup.h"
#include "task/Stars.h"

namespace {
// From song 1 on: how long it is sung, and whose voices the two dancers and the child have.
constexpr struct {
    float seconds;
    // By slot minus LeftDancer; the number ends the name of a smile_ or fail_ sound.
    int voices[3];
} songs[20] = {
    {39, {0, 1, 4}}, {27, {4, 1, 0}}, {29, {0, 1, 4}}, {29, {1, 0, 4}}, {30, {2, 3, 4}},
    {28, {4, 8, 0}}, {28, {2, 3, 4}}, {28, {5, 2, 4}}, {28, {2, 0, 4}}, {28, {4, 2, 0}},
    {35, {0, 2, 4}}, {32, {1, 3, 0}}, {38, {4, 3, 0}}, {43, {1, 0, 4}}, {35, {0, 3, 4}},
    {36, {3, 2, 0}}, {32, {5, 1, 0}}, {36, {3, 2, 0}}, {33, {0, 1, 4}}, {37, {3, 5, 0}},
};
constexpr int rowingSong = 4, bearSong = 11;
constexpr float startDelay = 3;
constexpr int whileSung = 1;   // an action's tag
}

// The order of the cast decides the slots, so it needs at least five entries: setCharacter reads
// characters[Star], which is index 4.
Ref<GameSongIntro> GameSongIntro::create(int songNumber, const Concert& concert, int heroSlot) {
    auto folder = packFolder(currentGame());
    std::vector<Ref<Skeleton>> characters;
    for (auto& singer : concert.cast)
        characters.emplace_back(Skeleton::create(folder + concert.skeletons + singer.letter))->position = {singer.x, H - singer.belowTop};
    return make<GameSongIntro>(songNumber, folder + concert.backdrop + ".jpg", characters, heroSlot);
}

GameSongIntro::GameSongIntro(int songNumber, const std::string& backdropPath, const std::vector<Ref<Skeleton>>& characters, int heroSlot)
    : songNumber(songNumber), hero(heroSlot), backdropPath(backdropPath), characters(characters) {
    gamePath = packFolder(currentGame());
    onTouch([this](const Touch& touch) { return touched(toLocal(touch.at)), true; }, {}, {}, false);
    sheets::load(pack("intro/intro.plist"));
    seedRandom();
    setBg();
    setCharacter();
    setObject();
    setLight();
}

void GameSongIntro::setBg() {
    backdrop = add(Sprite::file(backdropPath));
    backdrop->anchor = {};
    // At 100 it lies above the curtain (70) and the score board (75), so the finale can put its
    // fireworks in it too.
    bubbleLayer = add(Layer::create(), {}, 100);
}

void GameSongIntro::setCharacter() {
    for (int slot = 0; slot < int(characters.size()); slot++) {
        auto& singer = characters[slot];
        homePositions.push_back(singer->position);
        // Slots 0 to 4 get 1 to 5 and a sixth gets 1. The party backdrop comes in at 2, so the
        // dancers (3 and 4) and the child (5) stay in front of it.
        add(singer)->z = slot == 5 ? 1 : slot + 1;
        if (slot >= LeftDancer) singer->onComplete([this, slot](const TrackTime& move) { moveDone(slot, move.track); });
        loopMove(singer, Sing);
    }
    wearFace(characters[Star], "face0_0", songNumber == bearSong ? 5 : 0);
}

// Party, track 3, is left alone and loops until offFever. Startle and Jump are treated alike, so
// the rowing song's swap of the two needs no case here.
void GameSongIntro::moveDone(int slot, int track) {
    if (track == 1 || track == 2) startMove(characters[slot], Sing);
    if (track == Startle || track == Jump) {
        isJumping[slot] = false;
        loopMove(characters[slot], Sing);
    }
}

void GameSongIntro::setObject() {
    add(Sprite::file(pack("intro/intro_c.png")), {512, H - 307}, 60);
    add(Sprite::frame("intro_e.png"), {512, H - 41}, 61);
    frontCurtain = add(Sprite::file(pack("intro/intro_d.jpg")), {}, 70);
    frontCurtain->anchor = {};
    title = frontCurtain->add(packSprite("source/intro/title.png"), {516, H - 266});
    breathe(title, 1.04f);                    // nothing else moves until it is touched

    gaugeFrame = add(Sprite::frame("intro_r_1.png"), {510, H - 54}, 65);
    gaugeFrame->opacity = 0;
    feverBar = gaugeFrame->add(ProgressBar::create(sheets::find("intro_r_2.png")), gaugeFrame->middle(), 1);
    gaugeLabel = feverBar->add(Sprite::frame("intro_r_4.png"), feverBar->middle(), 50);
    gaugeLabel->opacity = 0;

    std::vector<Ref<Frame>> party;
    // For i = 5 this is intro_back3-2.jpg. onFever fetches the finished animation by its name.
    for (int i = 0; i < 8; i++) party.push_back(Frame::file(pack("intro/intro_back{}-{}.jpg", i / 2 + 1, i % 2 + 1)));
    animations::add("layer_anim", FrameAnimation::create(party, 0.1f));
}

void GameSongIntro::setLight() {
    for (int i = 0; i < 2; i++) {
        auto lamp = lamps[i] = Button::create(sheets::find("intro_a_1.png"), sheets::find("intro_a_2.png"));
        add(lamp, {i ? 285 : 740, H + 50}, 50);
        lamp->name = i ? "btnLampL" : "btnLampR";
        lamp->anchor = {0.5f, 1};
        lamp->rotation = {0, i * 180};   // the left one is the mirror of the right
        lamp->enabled = false;           // behind the curtain, it would start a play that nobody sees
        lamp->onTouchEvent = [this](Button*, Button::Event event) { if (event == Button::Event::Began) startGame(); };
    }
}

void GameSongIntro::setBling(Point at) {
    burstStars(this, at, {90, 90}, 110);
    playThemeEffect("ui_base_4.mp3");
}

void GameSongIntro::touched(Point at) {
    if (!started && frontCurtain->box().has(at)) return openCurtain(at);
    // The child stands before both dancers. Those at the sides only sing.
    auto dancers = std::span(characters).subspan(LeftDancer, 3);
    auto singer = frontAt(dancers, toWorld(at));
    if (!singer) return;
    int slot = int(singer - characters.data());
    // A figure still jumping ignores the touch; moveDone clears the flag when the move ends.
    if (std::exchange(isJumping[slot], true)) return;
    setBling(at);
    playVoice(slot, true);
    playAmidSong("snd_jump.mp3", 0.35f);
    react(slot, Jump);
}

void GameSongIntro::openCurtain(Point at) {
    started = true;
    setBling(at);
    // The curtain is up after 0.5 + 1.3 = 1.8 seconds, before startSong clears started at 2.
    // Otherwise a touch could open it a second time.
    run(sequence(wait(2), [this] { startSong(); }, wait(startDelay), [this] { startGame(); }));
    playThemeEffect("crutain.mp3");
    frontCurtain->run(sequence(wait(0.5f), moveBy(1.3f, {0, 800})));
    title->stopActions();
    title->run(sequence(rotateBy(0.05f, 2), rotateBy(0.05f, -4), rotateBy(0.05f, 2)).times(4));
    for (auto& lamp : lamps)
        lamp->run(sequence(wait(1), moveBy(1, {0, -50}).backIn(), sequence(scaleTo(0.5f, {1.0f, 1.1f}), scaleTo(0.5f, 1)).times(50)));
    gaugeFrame->run(sequence(wait(1.5f), fadeIn(1.5f)));
}

void GameSongIntro::startSong() {
    started = false;
    for (auto& lamp : lamps) lamp->enabled = true;
    playEffect(RSC(RSC::Sound).getThemeLangPath("narr/intro_narr_1.mp3"));
    setMusicVolume(1);   // it is there to be listened to; the game behind it softens it again
    music::play(pack("sound/game_{}_back.mp3", songNumber), false);
    // Whichever comes first ends the concert. If the time runs out, the tagged action is gone and
    // the music's end does nothing; if the music ends first, it stops the action, so endGame isn't
    // called twice.
    run(sequence(wait(songs[songNumber - 1].seconds), [this] { endGame(); }), whileSung);
    music::onEnd(this, [this] {
        if (!action(whileSung)) return;
        stop(whileSung);
        endGame();
    });
}

// The rowing song's figures have these two moves the other way round.
void GameSongIntro::react(int slot, Move move) { startMove(characters[slot], songNumber == rowingSong ? Startle + Jump - move : move); }

// Takes slots 2 to 4. In song 1 the child, slot 4, has voices[2] = 4, so a glad one plays
// smile_4.mp3.
void GameSongIntro::playVoice(int slot, bool isGlad) {
    int voice = songs[songNumber - 1].voices[slot - LeftDancer];
    playAmidSong(fmt::format("{}_{}.mp3", isGlad ? "smile" : "fail", voice));
}

void GameSongIntro::playAmidSong(const std::string& file, float volume) { effects::setVolume(playThemeEffect(file), volume); }
