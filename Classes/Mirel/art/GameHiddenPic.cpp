/*
 * Shows one picture after another in which the child taps hidden things. makeBg lays out a picture
 * with its places and the icons of the things below it, touchBegan sorts each touch into a find or
 * a miss, and found crosses the thing off. When none is left, play is locked, a cheer follows and
 * the next picture is asked for.
 */
#include "Mirel/art/GameHiddenPic.h"
#include "layer/Tray.h"
#include "task/Stars.h"

const InMenu<GameHiddenPic> inMenu{Theme::Mirel, 3, 3};

namespace {
constexpr float barHeight = 114;
constexpr Color barColour{114, 69, 69};
}

bool GameHiddenPic::init() {
    if (!GameScene::init({.sheets = {"data_item"}})) return false;
    addInfo();
    // With no pictures the game reports failure, and createScene then gives no scene.
    return !order.empty();
}

void GameHiddenPic::directPlay() {
    onFinger(stage, [this](const Touch& touch) { return touchBegan(touch.at); }, {}, {}, false);
    playPackAfter(1, "narr_01.mp3");
    gameBegin();
}

void GameHiddenPic::gameBegin() {
    if (pictureNumber > 0) Texture::forget(pack("hidden_{}_bg.jpg", order[pictureNumber - 1]));
    icons.clear();
    makeBg();
}

void GameHiddenPic::makeBg() {
    pictureLayer = stage->add(Layer::create());
    pictureLayer->add(backdrop("hidden_{}_bg.jpg", pictureId()));
    auto bar = pictureLayer->add(ColorLayer::create(barColour, {visibleSize.width, barHeight}));
    addMissMark(pictureLayer, "hidden_c_2.png");
    toFind = readPlaces(pictureId());
    // Files count from 1 but lists from 0: icons[0] is file 1 and belongs to toFind[0]. Both lists
    // must keep the same order and length.
    for (size_t n = 1; n <= toFind.size(); n++) icons.push_back(Sprite::frame("hidden_{}_{}.png", pictureId(), n));
    layOnTray(bar, icons);
    if (pictureNumber == 0) return setPlayEnable(true);

    // Later pictures drop in from one screen height above within a second, and touches count only
    // after two.
    pictureLayer->position.y += visibleSize.height;
    pictureLayer->run(moveBy(1, {0, -visibleSize.height}).bounceOut());
    after(2, [this] { setPlayEnable(true); });
}

bool GameHiddenPic::touchBegan(Point at) {
    if (!playEnabled) return false;
    showEffect(at);
    // A touch that hits nothing counts as a miss only above the bar, from y = 114 upwards.
    auto thing = std::ranges::find_if(toFind, [&](auto& place) { return place.has(at); });
    if (thing != toFind.end()) found(int(thing - toFind.begin()));
    else if (at.y >= barHeight) miss(at, "game_base_6.mp3");
    return true;
}

void GameHiddenPic::found(int which) {
    playThemeEffect("ui_base_4.mp3");
    burstStars(pictureLayer, toFind[which].at, {70, 70});
    pictureLayer->add(Sprite::frame("hidden_c_1.png"), toFind[which].at);
    auto inBar = pictureLayer->add(Sprite::frame("hidden_c_1.png"), icons[which]->position + Point(icons[which]->size.width / 2, 0));
    inBar->opacity = 0;
    inBar->run(fadeIn(0.5f));
    // Erased from both lists together and only after their last use, so the remaining things keep
    // their icons.
    toFind.erase(toFind.begin() + which);
    icons.erase(icons.begin() + which);
    if (!toFind.empty()) return;

    // Locks play at once, so taps during the half second before the cheer do nothing.
    setPlayEnable(false);
    after(0.5f, [this] { restartHiddenPic(); });
}

void GameHiddenPic::restartHiddenPic() {
    dim(pictureLayer, visibleSize, 100);
    cheer(this, pictureLayer, packSkeleton("ed_2"), 101);
    // The cheer takes 0.5 and 3 seconds, so it is gone before the change at 4.
    nextPictureAfter(4);
}
