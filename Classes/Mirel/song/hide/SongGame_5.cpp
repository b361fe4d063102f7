/*
 * Runs the song as a chain of fades: an intro, a first game, its ending, a second game and its
 * ending. stageIndex names the current part, and setStage builds whatever it names into
 * stageLayer. A won game fades on to setEnding, and a tap there either moves to Search or closes
 * the song, by endGame or by beginAgain.
 */
#include "Mirel/song/hide/SongGame_5.h"
#include "Mirel/song/hide/HideSearch.h"
#include "Mirel/song/hide/HideShadows.h"

const InMenu<SongGame_5> inMenu{Theme::Mirel, 7, 4};

namespace {
const Concert concert{"gameSong/game_5/hide_in_bg1", "gameSong/game_5/hide_in_",
                      {{'a', 188, 270.5f}, {'b', 871.5f, 298}, {'c', 380.5f, 311}, {'d', 648, 306.5f}, {'e', 511, 360.5f}}};

constexpr struct {
    const char *picture, *narration;
    Point faceAt;
    float faceTurn, faceScale;
} endings[] = {
    {"2_ed.jpg", "sound/narr1_ed.mp3", {621, H - 291}, 14, 0.7f},   // unchecked
    {"3_ed.jpg", "sound/narr2_ed.mp3", {694, H - 313}, -9, 0.6f},   // unchecked
};
}

bool SongGame_5::init() {
    if (!SongGameScene::init()) return false;
    packDir = pack("gameSong/game_5/");
    sheets::load(packDir + "data_item.plist");
    onTouch([](const Touch&) { return true; }, {}, [this](const Touch&) { endingTouched(); });
    setStage();
    return true;
}

void SongGame_5::setStage() {
    endingShown = false;
    removeSprite(stageLayer);
    if (stageIndex == Shadows) return setGameCommon(make<HideShadows>());
    if (stageIndex == Search) return setGameCommon(make<HideSearch>());
    auto intro = add(GameSongIntro::create(5, concert, heroId));
    intro->delegate = this;
    stageLayer = intro;
}

void SongGame_5::endFormat(GameSongIntro*) {
    stageIndex++;
    setBlackLayer(false);
}

void SongGame_5::setBlackLayer(bool toEnding) {
    // Raised when the fade starts, while endingShown stays false until setEnding runs, so a tap
    // during the fade towards an ending does not count.
    endingPending = toEnding;
    veil(1.5f, 1.5f, 10, [this, toEnding] { toEnding ? setEnding() : setStage(); });
}

void SongGame_5::setGameCommon(Ref<HideStage> game) {
    stageLayer = add(game);
    game->song = this;
    game->gamePath = packDir;
    game->won = [this] { setBlackLayer(true); };
    playBackground(RSC(RSC::Sound).getThemeCommonPath("play0.mp3"));
    seedRandom();
    game->setGameBg();
    game->setCharacter();
    game->after(2.5f, [it = game.get()] { it->startGame(); });
}

void SongGame_5::setEnding() {
    // Shadows gives entry 0 and Search entry 1. The table is static, so the delayed lambda below
    // may keep a reference to its entry.
    auto& end = endings[stageIndex - Shadows];
    endingShown = true;
    stopAllSound();
    after(0.1f, [this, &end] { endingVoiceId = playPack(end.narration); });

    stageLayer->remove();
    stageLayer = add(Sprite::file(packDir + end.picture), middle());
    auto firstFace = Util::facePath(0, 0);
    auto face = stageLayer->add(Sprite::file(files::exists(firstFace) ? firstFace : Util::facePath(heroId, 0)), end.faceAt);
    face->rotation = end.faceTurn;
    face->scale = end.faceScale;
    stageLayer->add(makeLabel(packDir, stageIndex));
    askForATap(stageLayer, stageIndex == Search);
}

void SongGame_5::endingTouched() {
    // Needs the ending on screen and takes one tap: exchange clears endingPending, so a second tap
    // during the pause or the next fade cannot start the change twice.
    if (!endingShown || !std::exchange(endingPending, false)) return;
    effects::stop(endingVoiceId);
    if (stageIndex == Shadows) {
        after(1, [this] {
            stageIndex = Search;
            setBlackLayer(false);
        });
    } else if (Util::isGameAutoPlay) {
        endGame();
    } else {
        after(2, [this] { beginAgain(3); });
    }
}
