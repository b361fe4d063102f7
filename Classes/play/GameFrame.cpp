#include "play/GameFrame.h"
#include "Host.h"
#include "base/Json.h"
#include "common/Home.h"
#include "common/MyMenuItem.h"
#include "device/Http.h"
#include "service/Packs.h"

namespace {
constexpr int overAll = 2000;              // a dark that stands still must not hide the question
constexpr float sceneFade = 3;
}

void GameFrame::initFrame(int homeZ) {
    Util::isExitGame = Util::isGamePaused = false;
    seedRandom();
    gamePath = packFolder(currentGame());
    packs::moveInNext();
    if (Util::isGameAutoPlay) packs::lookAhead(packOf(currentGame()), packOf(nextGame(currentGame())));
    for (auto sheet : {"img_icon", "img_effect", "data_game", "common_data"}) sheets::load(commonSheet(sheet));
    textDict = Dictionary::read("strings_game.xml");
    homeMenu = add(Menu::create(), {}, homeZ);
    homeMenu->add(MyMenuItem::create(commonImage("btn/home.png"), [this](MenuItem*) { menuStopCallback(); }), {W - 40, H - 40});
    onKey([this](Key key) { if (key == Key::Back) backKey(); });
}

void GameFrame::showHomeButton(bool on) { homeMenu->visible = homeMenu->enabled = on; }

// The pause, and the way out

void GameFrame::menuStopCallback() {
    if (!mayPause()) return;
    engine().letGoNow();                   // what a lifted finger sets going must freeze with the rest
    if (!mayPause()) return;               // lifting it was the last thing to do
    playThemeEffect("ui_base_2.mp3");
    isPaused = Util::isGamePaused = true;
    wasHomeShown = homeMenu->visible;
    showHomeButton(false);

    auto dim = add(ColorLayer::create({0, 0, 0, 150}), {}, overAll);
    ToastBox::Contents question{.message = textDict["return_main"], .first = textDict["no"], .second = textDict["yes"],
                                .popsIn = false, .leadsTo = Sign::Home};
    dim->add(ToastBox::create(question, [=, this](ToastBox*, int index) {
        if (index == 1) return exitGame();
        menuResumeCallback();
        dim->remove();
    }), {}, 100);
    music::pause();
    effects::pauseAll();
    host->pauseMusic();
    scene()->freeze();
}

void GameFrame::menuResumeCallback() {
    playThemeEffect("ui_base_2.mp3");
    isPaused = Util::isGamePaused = false;
    scene()->unfreeze();
    music::resume();
    effects::resumeAll();
    host->resumeMusic();
    showHomeButton(wasHomeShown);
}

void GameFrame::clickedButtonAtIndex(ToastBox*, int index) {
    if (index != 1 || isPaused) return;
    isPaused = Util::isGamePaused = true;
    exitGame();
}

void GameFrame::backKey() {
    if (!ToastBox::replyOpenBox(this)) isPaused ? menuResumeCallback() : menuStopCallback();
}

void GameFrame::exitGame() {
    Util::isExitGame = true;
    scene()->freeze();                     // it stands still while it fades
    Util::gameScene = nullptr;
    if (Util::isGameAutoPlay) Util::storyRunList.clear();
    http::dropAll();
    stopEffect();
    Util::emptyCaches();
    engine().replace(Home::createScene(), sceneFade);
}

void GameFrame::leaveFor(const GameId& id, float fade) {
    Util::gameCategory = id.category;
    Util::gameIndex = id.index;
    Util::emptyCaches();
    auto next = createGameScene(id);
    engine().replace(next ? next : Home::createScene(), fade);
}

// The child's face

GameFrame::FacePlace GameFrame::readFace(const Json& place) {
    if (place.size() < 4) return {};
    return {{place[0].number(), H - place[1].number()}, place[2].integer(), place[3].integer(), place.size() > 4 ? place[4].integer() : -1};
}

void GameFrame::comeOutOfTheDark(Node* screen) {
    screen->add(ColorLayer::create(black))->run(sequence(fadeOut(1), removeSelf()));
}

Ref<Sprite> GameFrame::makeFace(const FacePlace& place) const {
    auto path = Util::facePath(heroSlot(), place.index);
    auto face = place.index >= 0 && files::exists(path) ? Sprite::file(path) : Sprite::create();
    if (!face->picture()) return face;
    float scale = place.size / face->size.width;
    face->scale = {scale, std::abs(scale)};
    face->rotation = place.angle;
    face->position = place.at;
    return face;
}

// Cards

Layer* GameFrame::addCardLight() {
    auto layer = add(Layer::create(), {}, 100);
    layer->add(Sprite::frame("light.png"), middle())->run(rotateBy(4, 360).forever());
    return layer;
}

Sprite* GameFrame::popUpCard(Ref<Frame> card, float scale, std::function<void(Sprite*)> then) {
    auto popup = addCardLight()->add(Sprite::of(card), middle());
    popup->scale = 0;
    popup->run(sequence(scaleTo(1, scale).elasticOut(), [=] { then(popup); }));
    return popup;
}

void GameFrame::flyToSlot(Sprite* popup, Sprite* card, float scale, Action landed) {
    auto slot = std::exchange(card->position, popup->position);
    card->scale = popup->scale;
    card->run(moveTo(1, slot).expoIn());
    card->run(sequence(scaleTo(1, scale).expoIn(), landed));
    if (popup->parent()) popup->parent()->remove();
}
