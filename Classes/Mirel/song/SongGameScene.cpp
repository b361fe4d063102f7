#include "Mirel/song/SongGameScene.h"
#include "common/MyMenuItem.h"
#include "device/Http.h"
#include "device/Store.h"
#include "hub/ThemeScene.h"

namespace {
struct CardScale {
    float popup, slot;
};
constexpr CardScale itemScales[] = {{2, 1}, {1, 0.12f}, {1, 0.1f}, {1, 0.2f}};
constexpr int unseenStrip = 9;   // the layout whose cards vanish when they arrive
constexpr int overAllBlack = 2000;   // a fade that stands still must not hide the question

Point slotPlace(int layout, int i) {
    switch (layout) {
        case 0: return {39 + 78 * i, H - 35};
        case 1: case 4: return {39 + 71 * i, H - 35};
        case unseenStrip: return {77 + 78 * i, H - 72};
        default: return {};
    }
}
}

bool SongGameScene::init() {
    Util::isExitGame = Util::isGamePaused = false;
    seedRandom();
    gamePath = packFolder(currentGame());
    loadCommonPictures();
    uiTexts = Dictionary::read("strings_game.xml");
    makeFaceTexture();

    homeMenu = add(Menu::create(), {}, 20);
    homeMenu->add(MyMenuItem::create(commonImage("btn/home.png"), [this](MenuItem*) { menuStopCallback(); }, false), {W - 40, H - 40});
    onKey([this](Key key) {
        if (key == Key::Back && !ToastBox::replyOpenBox(this)) paused ? menuResumeCallback() : menuStopCallback();
    });
    return true;
}

void SongGameScene::startSongGame() {
    paused = ending = false;
    homeMenu->enabled = true;
    gameBegin();
}

// The pause, and the ways out

void SongGameScene::menuStopCallback() {
    if (paused) return;
    engine().letGoNow();   // what a lifted finger sets going must freeze with the rest
    if (paused || Util::isExitGame || engine().isChanging()) return;
    playThemeEffect("ui_base_2.mp3");
    paused = true;
    homeMenu->enabled = false;
    startPause(uiTexts, overAllBlack, [this] { menuResumeCallback(); }, [this] { exitGame(); });
}

void SongGameScene::menuResumeCallback() {
    playThemeEffect("ui_base_2.mp3");
    paused = false;
    endPause();
    homeMenu->enabled = true;
}

void SongGameScene::clickedButtonAtIndex(ToastBox* box, int button) {
    if (button == 1 ? paused : box->tag != 1) return;
    paused = true;
    exitGame();
}

void SongGameScene::endSongGame() {
    ending = true;
    exitGame();
}

void SongGameScene::exitGame() {
    Util::isExitGame = true;
    scene()->freeze();
    stopAllSound();
    http::dropAll();
    Util::emptyCaches();
    engine().replace(ThemeScene::createScene(), 3);
}

void SongGameScene::endGame() {
    stopAllSound();
    playThemeEffect("game_base_5.mp3");
    Util::emptyCaches();
    auto next = nextGame(currentGame());
    Util::gameIndex = next.index;
    auto song = createGameScene(next);
    engine().replace(song ? song : ThemeScene::createScene(), 1);
}

void SongGameScene::beginAgain(float fadeSeconds) {
    if (auto again = createGameScene(currentGame())) engine().replace(again, fadeSeconds);
    else exitGame();
}

// The child's face

void SongGameScene::makeFaceTexture(int) {
    auto hero = std::ranges::find(Util::faceDataList, store::get("gameHero", 0), &IndexData::slot);
    bool isThere = hero != Util::faceDataList.end();
    heroId = isThere ? hero->slot : Util::gameHero;
    if (isThere) Util::makeFaceData(*hero);
}

void SongGameScene::makeFaceList(const std::vector<int>& indices) { faceList.insert(faceList.end(), indices.begin(), indices.end()); }

void SongGameScene::wearFaces(Skeleton* figure) {
    wearFace(figure, "face0_0", 0);
    figure->onStart([this, figure](const TrackTime& move) {
        bool isListed = move.track >= 1 && move.track <= int(faceList.size());
        Util::changeSpineFace(figure, heroId, isListed ? faceList[move.track - 1] : 0, "face0_0");
    }, "face face0_0");   // instead of the one face for all moves
}

// Cards

void SongGameScene::makeCardLayer(int count, int sizeClass, int layout) {
    _gameNo = layout;
    cardSizeClass = sizeClass;
    cardStrip = add(Layer::create(), {}, 20);
    for (int i = 0; i < count; i++) {
        auto slot = cardStrip->add(Sprite::frame("item_slot.png"), slotPlace(layout, i));
        slot->tag = i;
        if (layout == unseenStrip) slot->opacity = 0;
    }
}

void SongGameScene::showGetItemPopup(Ref<Frame> card, int slot) {
    if (!cardStrip) return;
    auto large = addCardLight()->add(Sprite::of(card), middle());
    large->scale = 0;
    large->run(sequence(scaleTo(1, itemScales[cardSizeClass].popup).elasticOut(), [=, this] { setItemAnimation(large, slot); }));
}

void SongGameScene::setItemAnimation(Sprite* popupCard, int slot) {
    if (auto place = cardStrip ? cardStrip->child(slot) : nullptr) {
        auto card = cardStrip->add(Sprite::of(Ref<Frame>(popupCard->picture())), popupCard->position);
        card->scale = popupCard->scale;
        card->tag = slot + 10;
        card->name = "card";
        card->run(scaleTo(1, itemScales[cardSizeClass].slot).expoIn());
        card->run(sequence(moveTo(1, place->position).expoIn(), [this, card] { card->visible = _gameNo != unseenStrip; }));
    }
    popupCard->parent()->remove();
}

void SongGameScene::playBackgroundMusic(const std::string& path) { effects::play(path, true, 0.15f); }
