/*
 * Gives songs their common ground: the start, the ways out, the child's face and the card strip.
 * createScene calls init, which settles the face, before startSongGame lets gameBegin build the
 * song. ending joins isPaused in making the song wait, and each start clears both.
 */
#include "Mirel/song/SongGameScene.h"
#include "device/Store.h"

namespace {
struct CardScale {
    float popup, slot;
};
constexpr CardScale itemScales[] = {{2, 1}, {1, 0.12f}, {1, 0.1f}, {1, 0.2f}};
constexpr int unseenStrip = 9;   // the layout whose cards vanish when they arrive

// For example, i = 2 in layout 0 stands at x 39 + 156 = 195. A layout not listed puts its slots at
// the origin.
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
    initFrame(20);
    makeFaceTexture();
    return true;
}

void SongGameScene::startSongGame() {
    isPaused = ending = false;
    showHomeButton(true);
    gameBegin();
}

// The ways out

void SongGameScene::endSongGame() {
    ending = true;
    exitGame();
}

void SongGameScene::endGame() {
    stopAllSound();
    playThemeEffect("game_base_5.mp3");
    leaveFor(nextGame(currentGame()), 1);
}

void SongGameScene::beginAgain(float fadeSeconds) {
    if (auto again = createGameScene(currentGame())) engine().replace(again, fadeSeconds);
    else exitGame();
}

// The child's face

void SongGameScene::makeFaceTexture(int) {
    // Looks for the stored child, slot 0 if none is stored. If the list lacks it, heroId falls
    // back to gameHero and no face is made here.
    auto hero = std::ranges::find(Util::faceDataList, store::get("gameHero", 0), &IndexData::slot);
    bool isThere = hero != Util::faceDataList.end();
    heroId = isThere ? hero->slot : Util::gameHero;
    if (isThere) Util::makeFaceData(*hero);
}

void SongGameScene::makeFaceList(const std::vector<int>& indices) { faceList.insert(faceList.end(), indices.begin(), indices.end()); }

void SongGameScene::wearFaces(Skeleton* figure) {
    wearFace(figure, "face0_0", 0);
    figure->onStart([this, figure](const TrackTime& move) {
        // Track 1 takes faceList[0]; tracks beyond the list show face 0. The list is read when a
        // move starts, so it may be filled later.
        bool isListed = move.track >= 1 && move.track <= int(faceList.size());
        Util::changeSpineFace(figure, heroId, isListed ? faceList[move.track - 1] : 0, "face0_0");
    }, "face face0_0");   // instead of the one face for all moves
}

// Cards

void SongGameScene::makeCardLayer(int count, int sizeClass, int layout) {
    // addEnding later puts the song's number here.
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
    popUpCard(card, itemScales[cardSizeClass].popup, [=, this](Sprite* popup) { setItemAnimation(popup, slot); });
}

void SongGameScene::setItemAnimation(Sprite* popupCard, int slot) {
    auto place = cardStrip ? cardStrip->child(slot) : nullptr;
    // The strip may have gone while the card was on show; then the popup goes too, without a
    // flight.
    if (!place) return popupCard->parent()->remove();
    auto card = cardStrip->add(Sprite::of(Ref<Frame>(popupCard->picture())), place->position);
    card->tag = slot + 10;
    card->name = "card";
    flyToSlot(popupCard, card, itemScales[cardSizeClass].slot, [this, card] { card->visible = _gameNo != unseenStrip; });
}

void SongGameScene::playBackgroundMusic(const std::string& path) { effects::play(path, true, 0.15f); }
