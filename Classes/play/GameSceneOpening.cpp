#include "play/MusicTable.h"
#include "play/GameScene.h"
#include "Host.h"

// From the title to the first touch of the play.

using enum Theme;

namespace {
constexpr int openingWords = -2;           // the step that speaks them: a tap on the title is quicker
}

void GameScene::initOpeningScene() {
    Util::gameScene = this;
    auto id = currentGame();
    log("____ GameScene [{}] initOpeningScene, GameSubject :: {}", __LINE__, id.category);

    bool isEpisode = id.theme == Mirel && id.category == 6;
    if (isEpisode && !isVideoShown) {
        float delay = std::exchange(isFirstEntry, false) ? 2.5f : 0;
        after(delay, [this] { Util::isGameMoviePlay ? showVideo() : endVideo(); });
        return;
    }

    if (auto music = MusicTable::opening(id, gamePath); !music.empty()) playBackground(music);
    if (id.theme == Bexa && id.category == 4) fillRepairSoundQueue();
    isEnding = isPaused = isPlayBegun = false;
    isNarrationPending = true;
    Util::isGamePaused = false;
    run(sequence(wait(2), [this] { startNarration(); }), openingWords);
    showHomeButton(false);

    bool first = std::exchange(isFirstOpening, false);
    if (isEpisode) {
        startGame();
    } else if (id.theme == Mirel && id.category == 3) {   // art and puzzles start at once
        isNarrationPending = false;
        showHomeButton(true);
        if (!first || id.index != 0) playBackground(RSC(RSC::Sound).getThemeCommonPath("play0.mp3"));
        auto begin = [this] { isPlayBegun = true; directPlay(); };
        if (first) after(1, begin);
        else begin();
    } else {
        showTitle();
        if (id.theme == Bexa && id.category == 3 && first) {   // the way home is there while a colour game's title waits
            showHomeButton(true);
            homeMenu->z = 100;
            if (id.index != 0) playBackground(RSC(RSC::Sound).getThemeCommonPath("play0.mp3"));
        }
    }
}

// The film before an episode game, shown by the host. The app stands still meanwhile.
void GameScene::showVideo() {
    engine().pause();
    host->makeVideoView(pack("movie"), [self = Weak<GameScene>(this)] {
        engine().resume();
        if (self) self->endVideo();
    });
}

void GameScene::endVideo() {
    log("endVideo");
    isVideoShown = true;
    initOpeningScene();
}

// Praise in threes, so that no word follows itself.
void GameScene::fillRepairSoundQueue() {
    repairSoundQueue.clear();
    std::vector<int> three{1, 2, 3};
    for (int i = 0; i < itemSlotCount / 3 + 1; i++) {
        do shuffle(three);
        while (!repairSoundQueue.empty() && repairSoundQueue.back() == three.front());
        repairSoundQueue.insert(repairSoundQueue.end(), three.begin(), three.end());
    }
}

void GameScene::startNarration() {
    if (!isNarrationPending) return;
    if (openNarrCount < 1) playNarration(pack("narr_op.mp3"));
    else playNarrationNew("op");
}

void GameScene::showTitle() {
    auto opening = add(ColorLayer::create(black), {}, 99);
    auto menu = opening->add(Menu::create());
    auto picture = packSprite("op.jpg"), pressed = packSprite("op.jpg");
    auto title = menu->add(MenuItem::create(picture, pressed, [this](MenuItem* item) { menuStartCallback(item); }), opening->middle());
    title->enabled = false;
    addFace(title, opFace);
    addFace(title, opSubFace);
    menu->opacity = 0;
    menu->run(fadeIn(1));

    opening->add(Label::create(opText, {.size = 36, .outline = 2, .shadow = black, .shadowOffset = {0, -3}, .lineHeight = 45}),
                 {visibleSize.width / 2, 80}, 1)->name = "text";

    auto id = currentGame();
    float enableDelay = id.theme == Bexa ? 2 : id.category == 4 && id.index == 0 ? 3 : 1;
    log("____ GameScene [showTitle], enableDelay :: {}", enableDelay);
    title->after(enableDelay, [title] { title->enabled = true; });
}

void GameScene::menuStartCallback(MenuItem* title) {
    bool isColourOrArt = Util::gameCategory == 3;
    if (!isColourOrArt) playThemeEffect("game_base_5.mp3");
    auto menu = static_cast<Menu*>(title->parent());
    menu->enabled = false;
    auto opening = menu->parent();
    opening->child("text")->visible = false;
    auto veil = opening->add(ColorLayer::create(black), {}, 2);
    veil->opacity = 0;
    veil->run(sequence(fadeIn(isColourOrArt ? 0 : 1), [this, veil] { startGame(veil); }));
    stop(openingWords);
    host->stopMusic();
}

void GameScene::startGame(Node* titleVeil) {
    if (isEnding) return;
    auto id = currentGame();
    log("____ GameScene [{}] startGame, Start Game , Subject : {} , gameID : {}", __LINE__, id.category, id.index);
    stopEffect();
    if (auto music = MusicTable::play(id, gamePath); !music.empty()) playBackground(music);
    setMusicVolume(musicVolume);
    isNarrationPending = isPlayBegun = false;
    if (titleVeil) titleVeil->parent()->remove();
    homeMenu->z = 98;
    veil(0, 0.5f, 99);

    bool isThinking = id.theme == Mirel && id.category == 4;
    if (isThinking) after(1, [this] { showHomeButton(true); });
    else showHomeButton(true);

    bool isClassic = id.theme == Mirel && id.category == 0;
    if (isClassic || (id.theme == Bexa && isCountDown)) {
        playThemeEffect("game_base_1.mp3");
        setCountAnimation();
    }
    if (id.theme == Bexa) beginWhenReady();
    else everyStep([this](float) { beginWhenReady(); }, "begin");
}

void GameScene::beginWhenReady() {
    if (isPaused || isNarrationPending || isPlayBegun) return;
    stopTimer("begin");
    isPlayBegun = true;
    gameBegin();
}
