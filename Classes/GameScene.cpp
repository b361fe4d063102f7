/*
 * Carries a mini-game through set-up, each new play, its voices and its replay. A game's own init
 * passes its needs to the init here, which builds what outlives a play: texts, item slots and the
 * home button. Then startOver clears the rest and builds the play, first when createScene calls it
 * and again for a replay in the same scene. From the ending, menuReStartCallback either does that
 * behind a black fade or replaces the whole scene.
 */
#include "GameScene.h"
#include "GameMusic.h"
#include "Host.h"
#include "common/Json.h"
#include "common/Loading.h"
#include "common/MyMenuItem.h"

using enum Theme;

namespace {
GameScene* gameScene_ = nullptr;   // the one set up last: whose film plays
constexpr int sceneFade = 3;
}

GameScene::~GameScene() {
    // On a replay by replacement the next scene is set up while this one still lives, so by now
    // the pointer may belong to the new one and must then stay.
    if (gameScene_ == this) gameScene_ = nullptr;
    if (Util::gameScene == this) Util::gameScene = nullptr;
}

bool GameScene::init(const Needs& needs) {
    gameScene_ = this;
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
    std::vector<std::string> effect;
    for (int i = 0; i < 10; i++) effect.push_back(fmt::format("effectStar{}.png", i));
    loadingAnimation();
    animations::keep("effect_anim", FrameAnimation::named(effect, 0.05f));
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
    // A list that is too short gives the default place, whose index of -1 means no face. The file
    // counts y from the top: 200 in a height of 640 becomes 440.
    if (place.size() < 5) return {};
    return {{place[0].number(), height - place[1].number()}, place[2].integer(), place[3].integer(), place[4].integer()};
}

Sprite* GameScene::addFace(Node* picture, const FacePlace& place) {
    auto path = Util::facePath(heroIndex, place.index);
    if (place.index < 0 || !files::exists(path)) return nullptr;
    auto face = picture->add(Sprite::fileNamed(path), place.at);
    // The size is the width wanted on the screen. For a picture 240 wide, 120 gives a scale of
    // 0.5, and -120 gives -0.5 across but 0.5 upwards, so the face is mirrored and stays upright.
    float scale = place.size / face->size.width;
    face->scale = {scale, std::abs(scale)};
    face->rotation = place.angle;
    return face;
}

void GameScene::makeItemSlots() {
    itemSlotLayer = add(Layer::create(), {}, 12);
    // The slots carry the tags from 0, and the cards in this same layer those from 10, so the two
    // stay apart with up to ten slots.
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
    // Actions and timers go first, so that no delayed step of the last play can reach the nodes
    // removed below.
    stopActions();
    stopTimers();
    effects::stop(effectSoundId);
    // A copy, because removing a child changes the scene's own list during the walk.
    auto all = children();
    for (auto& child : all)
        if (child != itemSlotLayer && child != homeMenu) child->remove();
    setInitCardLayer();
    // The stage must stand before buildPlay, which may fill it, and buildPlay comes before the
    // title that is to cover it.
    stage = add(Layer::create());
    playStep = 0;
    isStateDone = false;
    isVideoShown = isVideoDone = false;
    buildPlay();
    initOpeningScene();
}

// From the ending: the same game once more, or the next one of its kind.
void GameScene::menuReStartCallback(MenuItem* sender) {
    if (isExitAsked) return;
    Util::isExitGame = false;
    Util::gameScene = nullptr;
    stopEffect();
    playThemeEffect("game_base_5.mp3");
    if (sender) sender->enabled = false;

    auto id = currentGame();
    bool isArt = id.theme == Mirel && id.category == 3;
    bool isTruck = id.theme == Bexa && id.category == 5;
    bool isKorean = id.theme == Mirel && id.category == 9;
    // Auto-play moves on to the next game, except from Mirel 3, which replays in place. Bexa 5 and
    // Mirel 9 get a fresh scene even without auto-play, and then for the same game, as the id is
    // unchanged.
    if ((Util::isGameAutoPlay && !isArt) || isTruck || isKorean) {
        if (Util::isGameAutoPlay) id = nextGame(id);
        Util::gameCategory = id.category;
        Util::gameIndex = id.index;
        replace(createGameScene(id));
        return;
    }
    auto black = add(ColorLayer::create(::black), {}, 200);
    black->opacity = 0;
    // The steps run on the black layer, not on the scene. It needs no clean-up here, since
    // startOver removes it with the other children.
    black->run(sequence(fadeIn(1), wait(0.5f), [this] { startOver(); }));
}

void GameScene::replace(Ref<Scene> next) {
    sheets::clear();
    Texture::forgetUnused();
    engine().replace(next, sceneFade);
}

bool GameScene::touchStart() {
    if (isTouchLocked) return false;
    isTouchLocked = true;
    after(0.1f, [this] { setTouchStart(); });
    return true;
}

void GameScene::progressGameStateDone(float seconds) {
    if (isStateDone) return;
    // The calls add up their seconds: with 0.5 each, the twelfth one sets isStateDone. Further
    // calls do nothing until startOver clears it.
    stateDoneTime += seconds;
    if (stateDoneTime < 6) return;
    stateDoneTime = 0;
    isStateDone = true;
}

void GameScene::restoreFace() {
    heroFace->showFrame("face0");
    heroFace->position.y = heroFaceY;
}

// Voices and music

void GameScene::playEffects(const std::vector<std::string>& list) {
    // The whole list is kept, but only its first file is started here.
    narrPath = list;
    if (!list.empty()) ::playEffect(list[0]);
}

void GameScene::playEffectsDelayed(const std::vector<std::string>& list, float seconds) {
    narrPath = list;
    // The list is read from the field when the delay ends, so a list set in the meantime is the
    // one that plays.
    after(seconds, [this] { playEffects(narrPath); });
}

void GameScene::playNarrationNew(const std::string& name) {
    if (!Util::isBackSound) return;
    // An unset count of -1 becomes one file. A count of 3 for "op" gives narr_op.mp3,
    // narr_op_2.mp3 and narr_op_3.mp3. Names other than "op" are taken as the ending.
    int count = std::max(1, name == "op" ? openNarrCount : endNarrCount);
    auto which = name == "op" ? "op" : "ed";
    std::vector<std::string> list{pack("narr_{}.mp3", which)};
    for (int i = 2; i <= count; i++) list.push_back(pack("narr_{}_{}.mp3", which, i));
    playEffects(list);
}

void GameScene::playNarrationNew(const std::vector<std::string>& list, int index) {
    // Ends the chain after the last file. The sound setting is asked again before each file, so
    // switching it off stops the chain at the next one.
    if (index >= int(list.size()) || !Util::isBackSound) return;
    int id = effects::play(list[index]);
    // The sound can outlast the scene, so the handler holds it weakly and does nothing once it is
    // gone.
    effects::onEnd(id, [self = Weak<GameScene>(this), list, index] {
        if (self) self->playNarrationNew(list, index + 1);
    });
}

void GameScene::playSoundRepairGame() {
    if (repairSoundQueue.empty()) return;
    ::playEffect(fmt::format("sound/snd_good_{}.mp3", repairSoundQueue.front()));
    repairSoundQueue.erase(repairSoundQueue.begin());
}

void GameScene::resumeBackgroundMusic() { setMusicVolume(musicVolume); }
void GameScene::setOriginSoundVolum() { setMusicVolume(0.8f); }
