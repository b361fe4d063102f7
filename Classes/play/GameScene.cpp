#include "play/GameScene.h"
#include "base/Json.h"

namespace {
constexpr float sceneFade = 3;
}

GameScene::~GameScene() {
    if (Util::gameScene == this) Util::gameScene = nullptr;
}

bool GameScene::init(const Needs& needs) {
    initFrame(98);
    itemSlotCount = needs.itemSlots;
    itemPopupClass = needs.itemPopupClass;
    isCountDown = needs.countDown;
    openNarrCount = needs.openNarrations;
    endNarrCount = needs.endNarrations;
    heroIndex = Util::gameHero;

    log("____ GameScene [init], GAME PATH :: {}", gamePath);
    for (auto& sheet : needs.sheets) sheets::load(pack("{}.plist", sheet));
    if (customs.opening == Customs::Title || customs.hasEnding) readTexts();
    makeItemSlots();
    showHomeButton(false);
    return true;
}

void GameScene::readTexts() {
    auto texts = Json::file(pack("strings.json"));
    opText = texts["opText"].text();
    edText = texts["edText"].text();
    opFace = readFace(texts["opVal"]);
    opSubFace = readFace(texts["opSubVal"]);
    edFace = readFace(texts["edVal"]);
}

void GameScene::makeItemSlots() {
    itemSlotLayer = add(Layer::create(), {}, 12);
    for (int i = 0; i < itemSlotCount; i++)
        itemSlotLayer->add(Sprite::frame("item_slot.png"), {60 + 75 * i, visibleSize.height - 40})->tag = i;
}

// Each play starts on an empty stage, with nothing of the last one on its way.
void GameScene::startOver() {
    clearPlay();
    setInitCardLayer();
    stage = add(Layer::create());
    stateDoneTime = 0;
    isStateDone = isExitAsked = isStartingOver = isVideoShown = false;
    buildPlay();
    initOpeningScene();
}

// Whatever the play put up or set going goes with it. Only the slots and their cards stay.
void GameScene::clearPlay() {
    stopActions();
    stopTimers();
    stopTouches();
    engine().timeScale = 1;
    popupCard = nullptr;
    for (auto& child : children())
        if (child != itemSlotLayer && child != homeMenu) child->remove();
}

// From the ending: the same game once more, or the next one of its kind.
void GameScene::menuReStartCallback() {
    if (isExitAsked || std::exchange(isStartingOver, true)) return;
    Util::isExitGame = false;
    Util::gameScene = nullptr;
    stopEffect();
    playThemeEffect("game_base_5.mp3");
    for (auto& node : std::exchange(endingTextAndCards, {})) node->visible = false;
    if (popupCard) std::exchange(popupCard, nullptr)->parent()->remove();

    bool goesOn = Util::isGameAutoPlay && customs.opening != Customs::AtOnce;
    if (goesOn || customs.isMadeAnew) return leaveFor(goesOn ? nextGame(currentGame()) : currentGame(), sceneFade);
    auto curtain = add(Blocker::create(black), {}, 200);
    if (customs.fadesOut) {
        curtain->opacity = 0;
        curtain->run(fadeIn(1));
    }
    curtain->after(1.5f, [this] { startOver(); });
}

void GameScene::makeHeroFaces(std::initializer_list<int> faces, float height, float perOffset) {
    for (int face : faces) {
        auto path = Util::facePath(heroIndex, face);
        auto picture = files::exists(path) ? Frame::file(path) : nullptr;
        sheets::add(fmt::format("face{}", face), picture ? picture : Frame::file("face.png"));   // any smile is better than no head
        heroFaceY.at(face) = height + perOffset * Util::faceOffset(heroIndex, face);
    }
}

void GameScene::showHeroFace(int face) {
    if (!heroFace) return;
    heroFace->showFrame(fmt::format("face{}", face));
    heroFace->position.y = heroFaceY.at(face);
}

// Voices and music

void GameScene::playNarrationNew(const std::string& name) {
    int count = name == "op" ? openNarrCount : endNarrCount;
    auto which = name == "op" ? "op" : "ed";
    std::vector<std::string> list{pack("narr_{}.mp3", which)};
    for (int i = 2; i <= count; i++) list.push_back(pack("narr_{}_{}.mp3", which, i));
    playEffects(list);
}

std::string GameScene::musicPath(const std::string& file) const {
    return files::exists(pack(file)) ? pack(file) : RSC(RSC::Sound).getThemeCommonPath(file);
}

void GameScene::startMusic(const std::string& file) {
    if (!file.empty()) playBackground(musicPath(file));
}

void GameScene::resumeBackgroundMusic() { setMusicVolume(musicVolume); }
void GameScene::setOriginSoundVolum() { setMusicVolume(0.8f); }
