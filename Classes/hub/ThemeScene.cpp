#include "hub/ThemeScene.h"
#include "App.h"
#include "Host.h"
#include "Sounds.h"
#include "common/Loading.h"
#include "device/Store.h"
#include "hub/LayerGame.h"
#include "hub/Playground.h"
#include "room/LayerMyRoom.h"

namespace {
constexpr int headerZ = 21;
}

const bool isWayHome = (Home::create = ThemeScene::createScene);

Ref<Scene> ThemeScene::createScene() {
    auto hub = make<ThemeScene>();
    hub->init();
    return Scene::with(hub);
}

void ThemeScene::init() {
    seedRandom();
    Util::setIsBackground(Util::isBackSound);
    onKey([this](Key key) { keyReleased(key); });
    texts = Dictionary::read("strings_theme.xml");
    sheets::load(commonSheet("common_data"));
    sheets::load(commonSheet("main/theme_common"));
    sheets::load(RSC(RSC::Plist).getCommonAllLangPath("icon_theme_main.plist"));

    header = add(make<HeaderBar>(this), {}, headerZ);
    initTheme();

    if (Util::reopenList == Util::NoList) askForReview();
    else openList(Util::reopenList, Util::listCategory);
    if (Util::isTutorial) showTutorial(0);
    else readyPopup();
}

void ThemeScene::initTheme() {
    playground = add(make<Playground>([this](int who) { askForVoice(who); }));
}

// My room has changed it: both go.
void ThemeScene::refreshTheme() {
    if (paused) setPause();
    playground->remove();
    if (room) room->remove();
    initTheme();
    after(0.1f, Texture::forgetUnused);
}

void ThemeScene::refreshChar() { playground->refreshChar(); }

void ThemeScene::setPause() {
    if (options) options->remove();
    paused = !paused;
    header->enable();
    playground->setPause(paused);
}

void ThemeScene::showMessage(const char* text) {
    add(ToastBox::create({.message = texts[text], .first = texts["confirm"]}), {}, 100);
}

void ThemeScene::offer(const char* text, std::function<void()> accepted) {
    add(ToastBox::create({.message = texts[text], .first = texts["not_like"], .second = texts["like"]}, [=](ToastBox*, int button) {
        if (button == 1) accepted();
    }), {}, 103);
}

MenuItem* ThemeScene::addPageButton(Menu* menu, Sign sign, const char* text, float x, std::function<void()> then) {
    auto pressed = [dim = menu->parent()->parent(), then](MenuItem*) {
        playThemeEffect("ui_base_2.mp3");
        dim->remove();
        then();
    };
    return menu->add(textButton(sign, texts[text], 30, pressed), {x, -50});
}

// What stands in front has heard the key before.
void ThemeScene::keyReleased(Key key) {
    bool hasClosedScreen = std::exchange(Util::isBackKeyClosed, false);
    if (Util::isTutorial || child("photozone")) return;
    if (key == Key::Menu) header->headerOpen ? header->menuCancelCallback() : header->menuMenuCallback();
    if (key != Key::Back || hasClosedScreen) return;
    bool hasScreen = std::ranges::any_of(children(), [](auto& child) { return child->visible && dynamic_cast<BaseLayer*>(child.get()); });
    if (hasScreen || ToastBox::replyOpenBox(nullptr) || paused) return;
    if (options) return options->remove();
    if (auto question = child("themeChoice")) return question->remove();
    setPause();
    music::pause();
    add(ToastBox::create({.message = texts["confirm_exit"], .first = texts["cancel"], .second = texts["exit"]}, [this](ToastBox*, int button) {
        if (button == 1) return engine().quit();
        setPause();
        music::resume();
    }), {}, 100);
}

void ThemeScene::characterLayerCallback(SelectCharacterLayer* question) {
    question->remove();
    if (question->tag == SelectCharacterLayer::Confirmed) leaveForStart();
}

void ThemeScene::leaveForStart() {
    stopAllSound();
    animations::clear();
    sheets::clear();
    App::startAgain();
}
