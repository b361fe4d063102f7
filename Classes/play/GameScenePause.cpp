#include "play/GameScene.h"
#include "device/Http.h"
#include "hub/ThemeScene.h"

// The way out of a game, and back into it.

void GameScene::menuStopCallback() {
    if (isPaused) return;
    engine().letGoNow();                   // what a lifted finger sets going must freeze with the rest
    if (isPaused || isEnding || Util::isExitGame) return;   // lifting it was the last thing to do
    playThemeEffect("ui_base_2.mp3");
    isPaused = true;
    wasHomeShown = homeMenu->visible;
    showHomeButton(false);
    startPause(textDict, 101, [this] { menuResumeCallback(); }, [this] { menuExitCallback(); });
}

void GameScene::menuResumeCallback() {
    playThemeEffect("ui_base_2.mp3");
    isPaused = false;
    endPause();
    showHomeButton(wasHomeShown);
}

void GameScene::menuConfirmExitCallback() {
    if (isExitAsked) return;
    isExitAsked = true;
    playThemeEffect("ui_base_2.mp3");
    add(ToastBox::create({.message = textDict["ask_exit"], .first = textDict["no"], .second = textDict["yes"], .leadsHome = true}, this), {}, 100);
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
