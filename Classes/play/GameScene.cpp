#include "play/GameScene.h"
#include "Host.h"
#include "base/Json.h"
#include "common/Loading.h"
#include "common/MyMenuItem.h"
#include "hub/ThemeScene.h"

using enum Theme;

namespace {
constexpr float sceneFade = 3;
}

GameScene::~GameScene() {
    if (Util::gameScene == this) Util::gameScene = nullptr;
}

bool GameScene::init(const Needs& needs) {
    Util::isExitGame = false;
    seedRandom();
    itemSlotCount = needs.itemSlots;
    itemPopupClass = needs.itemPopupClass;
    isCountDown = needs.countDown;
    openNarrCount = needs.openNarrations;
    endNarrCount = needs.endNarrations;
    heroIndex = Util::gameHero;

    gamePath = packFolder(currentGame());
    log("____ GameScene [init], GAME PATH :: {}", gamePath);
    for (auto sheet : {"img_icon", "img_effect", "data_game", "common_data"}) sheets::load(commonSheet(sheet));
    for (auto& sheet : needs.sheets) sheets::load(pack("{}.plist", sheet));
    makeAnimations();
    readTexts();
    makeItemSlots();
    makeHomeButton();
    onKey([this](Key key) { if (key == Key::Back) backKey(); });
    return true;
}

void GameScene::makeAnimations() {
    loadingAnimation();
    animations::add("effect_anim", FrameAnimation::numbered("effectStar{}.png", {0, 1, 2, 3, 4, 5, 6, 7, 8, 9}, 0.05f));
}

void GameScene::readTexts() {
    textDict = Dictionary::read("strings_game.xml");
    auto texts = Json::file(pack("strings.json"));
    opText = texts["opText"].text();
    edText = texts["edText"].text();
    opFace = readFace(texts["opVal"], visibleSize.height);
    opSubFace = readFace(texts["opSubVal"], visibleSize.height);
    edFace = readFace(texts["edVal"], visibleSize.height);
}

GameScene::FacePlace GameScene::readFace(const Json& place, float height) {
    if (place.size() < 5) return {};
    return {{place[0].number(), height - place[1].number()}, place[2].integer(), place[3].integer(), place[4].integer()};
}

Sprite* GameScene::addFace(Node* picture, const FacePlace& place) {
    auto path = Util::facePath(heroIndex, place.index);
    if (place.index < 0 || !files::exists(path)) return nullptr;
    auto face = picture->add(Sprite::fileNamed(path), place.at);
    float scale = place.size / face->size.width;
    face->scale = {scale, std::abs(scale)};
    face->rotation = place.angle;
    return face;
}

void GameScene::makeItemSlots() {
    itemSlotLayer = add(Layer::create(), {}, 12);
    for (int i = 0; i < itemSlotCount; i++)
        itemSlotLayer->add(Sprite::frameNamed("item_slot.png"), {60 + 75 * i, visibleSize.height - 40})->tag = i;
}

void GameScene::makeHomeButton() {
    homeMenu = add(Menu::create(), {}, 98);
    homeMenu->add(MyMenuItem::create(commonImage("btn/home.png"), [this](MenuItem*) { menuStopCallback(); }, false),
                  {visibleSize.width - 40, visibleSize.height - 40});
    homeMenu->visible = false;
}

void GameScene::showHomeButton(bool on) { homeMenu->visible = homeMenu->enabled = on; }

// Each play starts on an empty stage, with nothing of the last one on its way.
void GameScene::startOver() {
    clearPlay();
    setInitCardLayer();
    stage = add(Layer::create());
    playStep = 0;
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

    auto id = currentGame();
    bool isArt = id.theme == Mirel && id.category == 3;
    bool isTruck = id.theme == Bexa && id.category == 5;
    if ((Util::isGameAutoPlay && !isArt) || isTruck) {
        if (Util::isGameAutoPlay) id = nextGame(id);
        Util::gameCategory = id.category;
        Util::gameIndex = id.index;
        return leaveFor([id] { return createGameScene(id); });
    }
    auto curtain = add(Blocker::create(black), {}, 200);
    curtain->opacity = 0;
    curtain->run(sequence(fadeIn(1), wait(0.5f), [this] { startOver(); }));
}

// A game that can't start leads to the hub.
void GameScene::leaveFor(const std::function<Ref<Scene>()>& create) {
    Util::emptyCaches();
    auto next = create();
    engine().replace(next ? next : ThemeScene::createScene(), sceneFade);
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

void GameScene::playSoundRepairGame() {
    if (repairSoundQueue.empty()) return;
    ::playEffect(fmt::format("sound/snd_good_{}.mp3", repairSoundQueue.front()));
    repairSoundQueue.erase(repairSoundQueue.begin());
}

void GameScene::resumeBackgroundMusic() { setMusicVolume(musicVolume); }
void GameScene::setOriginSoundVolum() { setMusicVolume(0.8f); }
