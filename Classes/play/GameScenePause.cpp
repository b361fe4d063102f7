#include "play/GameScene.h"
#include "Host.h"
#include "device/Http.h"
#include "hub/ThemeScene.h"

// The way out of a game, and back into it.

namespace {
ToastBox::Contents shallWeLeave(const Dictionary& texts, const char* key) {
    return {.message = texts[key], .first = texts["no"], .second = texts["yes"], .leadsHome = true};
}
}

void GameScene::menuStopCallback() {
    if (isPaused) return;
    engine().letGoNow();                   // what a lifted finger sets going must freeze with the rest
    if (isPaused || isEnding || Util::isExitGame) return;   // lifting it was the last thing to do
    playThemeEffect("ui_base_2.mp3");
    isPaused = Util::isGamePaused = true;
    wasHomeShown = homeMenu->visible;
    showHomeButton(false);

    auto question = shallWeLeave(textDict, "return_main");
    question.popsIn = false;
    auto dim = add(ColorLayer::create({0, 0, 0, 150}), {}, 101);
    dim->add(ToastBox::create(question,
                              [this, dim](ToastBox*, int index) {
                                  if (index == 1) return exitGame();
                                  menuResumeCallback();
                                  dim->remove();
                              }),
             {}, 100);

    music::pause();
    effects::pauseAll();
    host->pauseMusic();
    scene()->freeze();
}

void GameScene::menuResumeCallback() {
    playThemeEffect("ui_base_2.mp3");
    isPaused = Util::isGamePaused = false;
    scene()->unfreeze();
    music::resume();
    effects::resumeAll();
    host->resumeMusic();
    showHomeButton(wasHomeShown);
}

void GameScene::menuConfirmExitCallback() {
    if (isExitAsked) return;
    isExitAsked = true;
    playThemeEffect("ui_base_2.mp3");
    add(ToastBox::create(shallWeLeave(textDict, "ask_exit"), this), {}, 100);
}

void GameScene::clickedButtonAtIndex(ToastBox*, int index) {
    if (index != 1) {
        isExitAsked = false;
    } else if (!isPaused) {
        isPaused = Util::isGamePaused = true;
        exitGame();
    }
}

void GameScene::exitGame() {
    Util::isExitGame = true;
    scene()->freeze();                     // it stands still while it fades
    Util::gameScene = nullptr;
    if (Util::isGameAutoPlay) Util::storyRunList.clear();
    http::dropAll();
    stopEffect();
    leaveFor(ThemeScene::createScene);
    playThemeEffect("ui_base_10.mp3");
}

void GameScene::backKey() {
    if (isStartingOver) return;
    if (ToastBox::replyOpenBox(this)) return;
    if (isEnding) menuConfirmExitCallback();
    else if (isPaused) menuResumeCallback();
    else menuStopCallback();
}
