#include "App.h"
#include "Faces.h"
#include "Host.h"
#include "Util.h"
#include "device/Damage.h"
#include "device/Store.h"
#include "scene/Engine.h"
#include "service/Packs.h"
#include "sound/Sound.h"
#include "start/LogoScene.h"

namespace {
enum Language { Korean = 1, English = 2 };

void chooseLanguageOnce() {
    if (store::get("langSw", 0) != 0) return;
    int language = host->getLanguage() == "ko" ? Korean : English;
    store::set("langReal", language);
    store::set("langSw", language);
    store::flush();
}
}

void App::prepare() {
    packs::tidyUp();
    files::onDamage = packs::distrust;
    faces::finishSaving();
    Util::init();
    fitView();
    chooseLanguageOnce();
}

void App::launch() {
    prepare();
    engine().play(LogoScene::createScene());
}

void App::startAgain() { engine().replace(LogoScene::createScene(), 0); }

void App::fitView() {
    engine().view = {viewWidth, viewHeight};
    engine().fit = Util::isFullScreen ? Engine::Fit::Stretch : Engine::Fit::Letterbox;
}

void App::toBackground() {
    engine().pause(Engine::Background);
    music::pause();
    effects::pauseAll();
}

void App::toForeground() {
    for (auto over : {Engine::Background, Engine::Page}) engine().resume(over);
    if (engine().isPaused() || (Util::isGamePaused && !Util::isExitGame)) return;   // behind a film, or in a pause, it stays silent
    music::resume();
    effects::resumeAll();
}
