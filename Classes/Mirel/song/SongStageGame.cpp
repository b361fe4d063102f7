#include "Mirel/song/SongStageGame.h"

void SongStageGame::makeGame(int stage) {
    isPaused = ending = false;
    if (stage == Intro) {
        auto intro = add(GameSongIntro::create(facts.number, facts.concert, heroId));
        intro->delegate = this;
        stageLayer = intro;
        return;
    }
    auto voice = facts.narrations[stage - 1];
    if (voice.empty()) voice = fmt::format("sound/s{}_g{}_narr1.mp3", facts.number, stage);   // unchecked
    if (isOfFirstShelf()) say(voice);
    else after(1, [this, voice] { say(voice); });
    putUp(makeStage(stage));
}

Ref<SongStage> SongStageGame::makeStage(int stage) { return facts.games.at(stage - 1)(); }

void SongStageGame::nextScene(Ref<SongStage> next, float fade, const std::string& narration) {
    veil(fade, fade, 10, [=, this] {
        stageLayer->remove();
        putUp(next);
        after(1, [=, this] { say(narration); });
    });
}

void SongStageGame::putUp(Ref<SongStage> game) {
    stageLayer = add(game);
    game->song = this;
    game->gamePath = gamePath;
    game->over = [this] { finishStage(); };
    game->build();
    game->open();
}

void SongStageGame::endingCall(int phase) {
    if (phase != InTheDark) return;
    stopAllSound();
    stageLayer = nullptr;
    if (++stageIndex > SecondGame) {
        stageIndex = Intro;
        return Util::isGameAutoPlay ? endGame() : beginAgain(1);
    }
    if (facts.hasMusic[stageIndex - 1]) playSong();
    makeGame(stageIndex);
}

void SongStageGame::playSong() {
    auto path = pack("sound/game_{}_back.mp3", facts.number);
    if (isOfFirstShelf()) return playBackground(path);
    after(0.1f, [this, sound = effects::play(path, true)] { effects::setVolume(sound, facts.musicVolume); });
}

void SongStageGame::finishStage(const Finish& finish) {
    if (ending) return;
    int type = stageIndex;
    if (stageLayer) {
        stageLayer->stopTimers();
        stageLayer->stopTouches();
    }
    stopAllSound();
    auto jingle = fmt::format("ending_{}.mp3", type);
    if (finish.music) finish.music();
    else if (finish.playsOnce) playThemeEffect(jingle);
    else playBackground(isOfFirstShelf() ? pack("sound/" + jingle) : RSC(RSC::Sound).getThemeCommonPath(jingle));

    auto picture = pack(facts.endings.at(type - 1));
    if (finish.overlay.empty()) showGameEnding(stageLayer, picture, facts.number, gamePath, type);
    else showGameEnding(stageLayer, picture, pack(finish.overlay), facts.number, gamePath, type);
    after(1, [this, type] {
        if (isOfFirstShelf()) playPack("sound/s{}_g1_narr_ed{}.mp3", facts.number, type);   // unchecked
        else playPack("sound/s{}_g{}_narr_ed.mp3", facts.number, type);                     // unchecked
    });
}

void SongStage::settle(Node* beckoning) {
    beckoning->stopActions();
    beckoning->scale = 1;
}

void SongStage::countDown() {
    song->setCountAnimation();
    playThemeEffect("game_base_1.mp3");
}

void SongStage::whenDone(Skeleton* figure, int move, std::function<void()> then, int pass) {
    figure->onComplete([=, this](const TrackTime& done) {
        if (done.track == move && (pass == 0 || done.loops == pass) && !song->ending) then();
    }, fmt::format("move {}", move));
}
