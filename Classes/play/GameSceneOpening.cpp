#include "Host.h"
#include "common/Popup.h"
#include "play/GameScene.h"

// From the title to the first touch of the play.

namespace {
constexpr int openingWords = -2;           // the step that speaks them: a tap on the title is quicker
constexpr float titleAsks = 7;             // seconds until a hand shows what to do, for who has only listened
}

void GameScene::initOpeningScene() {
    Util::gameScene = this;
    log("____ GameScene [{}] initOpeningScene, GameSubject :: {}", __LINE__, Util::gameCategory);
    if (customs.opening == Customs::Film && !isVideoShown) {
        after(std::exchange(isFirstOpening, false) ? 2.5f : 0, [this] { Util::isGameMoviePlay ? showVideo() : endVideo(); });
        return;
    }

    isEnding = isPaused = isPlayBegun = Util::isGamePaused = false;
    isNarrationPending = customs.opening == Customs::Title;
    if (customs.opening == Customs::Title) return showTitle();
    if (customs.opening == Customs::Film) return startGame();
    showHomeButton(true);
    startMusic(customs.music.play);
    auto begin = [this] {
        isPlayBegun = true;
        directPlay();
    };
    if (std::exchange(isFirstOpening, false)) after(1, begin);
    else begin();
}

// The film before an episode game, shown by the host. The app stands still meanwhile.
void GameScene::showVideo() {
    engine().pause(Engine::Film);
    host->makeVideoView(pack("movie"), [self = Weak<GameScene>(this)] {
        engine().resume(Engine::Film);
        if (self) self->after(0, [self] { self->endVideo(); });   // never in a scene that has been left meanwhile
    });
}

void GameScene::endVideo() {
    log("endVideo");
    isVideoShown = true;
    initOpeningScene();
}

void GameScene::startNarration() {
    if (!isNarrationPending) return;
    if (openNarrCount < 1) playNarration(pack("narr_op.mp3"));
    else playNarrationNew("op");
}

void GameScene::showTitle() {
    startMusic(customs.music.opening);
    run(sequence(wait(2), [this] { startNarration(); }), openingWords);
    auto opening = add(ColorLayer::create(black), {}, 99);
    auto menu = opening->add(Menu::create());
    auto picture = packSprite(titlePicture()), pressed = packSprite(titlePicture());
    auto title = menu->add(MenuItem::create(picture, pressed, [this](MenuItem* item) { menuStartCallback(item); }), opening->middle());
    title->enabled = false;
    title->add(makeFace(opFace));
    if (files::exists(pack("op_hat.png"))) title->add(packSprite("op_hat.png"), opFace.at);   // unchecked: few wear one
    title->add(makeFace(opSubFace));
    comeOutOfTheDark(opening);

    opening->add(Label::create(opText, {.size = 36, .outline = 2, .shadow = black, .shadowOffset = {0, -3}, .lineHeight = 45}),
                 {visibleSize.width / 2, 80}, 1)->name = "text";

    log("____ GameScene [showTitle], enableDelay :: {}", customs.titleSeconds);
    title->after(customs.titleSeconds, [title] { title->enabled = true; });
    title->after(titleAsks, [title] {
        auto hand = title->add(Sprite::frame("tap_here.png"), title->middle() - Point(0, 117), 1);
        popIn(hand);
        hand->run(jumpBy(0.5f, {}, 10).forever());
    });
}

void GameScene::menuStartCallback(MenuItem* title) {
    if (!customs.isTitleQuick) playThemeEffect("game_base_5.mp3");
    auto menu = static_cast<Menu*>(title->parent());
    menu->enabled = false;
    auto opening = menu->parent();
    opening->child("text")->visible = false;
    auto veil = opening->add(ColorLayer::create(black), {}, 2);
    veil->opacity = 0;
    veil->run(sequence(fadeIn(customs.isTitleQuick ? 0 : 1), [this, veil] { startGame(veil); }));
    stop(openingWords);
    host->stopMusic();
}

void GameScene::startGame(Node* titleVeil) {
    if (isEnding) return;
    log("____ GameScene [{}] startGame, Start Game , Subject : {} , gameID : {}", __LINE__, Util::gameCategory, Util::gameIndex);
    stopEffect();
    startMusic(customs.music.play);
    setMusicVolume(musicVolume);
    isNarrationPending = false;
    if (titleVeil) titleVeil->parent()->remove();
    veil(0, 0.5f, 99);
    after(customs.homeSeconds, [this] { showHomeButton(true); });
    if (isCountDown) {
        playThemeEffect("game_base_1.mp3");
        setCountAnimation();
    }
    isPlayBegun = true;
    gameBegin();
}
