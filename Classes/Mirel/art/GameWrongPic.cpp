/*
 * Lets the child tap the differences between two pictures before a fuse burns down. gameBegin
 * opens a round: makeBg lays out the pictures, then makeBottomBg lights the fuse, reads the places
 * and allows taps. After that gameSchedule burns the fuse and touchBegan looks for hits. The round
 * ends in found or explode, and both go through holdStill and restartWrongPic to the next
 * gameBegin. Between rounds remainingTime is 0, which keeps gameSchedule idle.
 */
#include "Mirel/art/GameWrongPic.h"
#include "task/Motions.h"
#include "task/Stars.h"

const InMenu<GameWrongPic> inMenu{Theme::Mirel, 3, 4};

namespace {
constexpr float fuseSeconds = 120, warningSeconds = 10;
// The bar lies along the lower edge, so a tap below noMissBelow that finds nothing gets no cross.
constexpr float rightPictureX = 512, barHeight = 113, noMissBelow = 96;
constexpr int bombPulse = 0;                   // its action's tag

Action flipThrough(const std::vector<int>& frames, float seconds, int loops = FrameAnimation::endless) {
    return animate(FrameAnimation::numbered("wrong_b_{}.png", frames, seconds, loops));
}
}

bool GameWrongPic::init() {
    if (!GameScene::init({.sheets = {"game_wrongpic_img"}})) return false;
    addInfo();
    // With no usable picture the game must not start, as pictureId would read from an empty list.
    return !order.empty();
}

void GameWrongPic::directPlay() {
    addMissMark(stage, "wrong_c_2.png");
    onFinger(stage, [this](const Touch& touch) { return touchBegan(touch.at); }, {}, {}, false);
    playPackAfter(1, "narr_01.mp3");
    playPackAfter(3, "snd_mirel_smile.mp3");
    gameBegin();
    // Started once for all rounds. The first fuse already exists here, because gameBegin makes it
    // at once for picture 0.
    stage->everyStep([this](float dt) { gameSchedule(dt); });
}

void GameWrongPic::gameBegin() {
    // pictureNumber has already moved on, so the pair just played is the one before it.
    if (pictureNumber > 0)
        for (int side : {1, 2}) Texture::forget(pack("{}-{}.jpg", order[pictureNumber - 1], side));
    playEnabled = false;
    toFind.clear();
    makeBg();
}

void GameWrongPic::makeBg() {
    // Only the member is replaced: the former layer is still on the stage and removes itself a
    // second later.
    pictureLayer = stage->add(Layer::create());
    left = pictureLayer->add(backdrop("{}-1.jpg", pictureId()));
    right = pictureLayer->add(backdrop("{}-2.jpg", pictureId()), {rightPictureX, 0});
    if (pictureNumber == 0) return makeBottomBg();

    // Sets a picture aside by `from` and lets it travel back: the right one starts at 512 plus its
    // width and ends at 512.
    auto slideIn = [](Sprite* picture, float from) {
        picture->position.x += from;
        picture->run(moveBy(1, {-from, 0}).bounceOut());
    };
    slideIn(left, -left->size.width);
    slideIn(right, right->size.width);
    // Waits as long as the slide takes. Until then taps are refused and the old bar stays.
    after(1, [this] { makeBottomBg(); });
}

void GameWrongPic::makeBottomBg() {
    remainingTime = fuseSeconds;
    hasWarned = false;
    if (bar) bar->remove();
    bar = stage->add(backdrop("wrong_a.png"), {}, 1);

    auto fuseFrame = bar->add(Sprite::frame("wrong_b_1.png"), {636, visibleSize.height - 571});
    fuse = fuseFrame->add(ProgressBar::create(sheets::find("wrong_b_2.png")), {fuseFrame->size.width / 2, fuseFrame->size.height / 2});
    fuse->percent = 100;
    bomb = fuseFrame->add(Sprite::frame("wrong_b_3.png"), {0, 45});
    bomb->run(flipThrough({3, 4}, 0.4f));
    // Tagged, so that gameSchedule can exchange the pulse for a quicker one while the flame keeps
    // flickering.
    bomb->run(pulse(1.02f, 0.4f), bombPulse);
    fuseFigure = fuseFrame->add(Sprite::frame("wrong_b_7.png"), {fuseFrame->size.width, -7});
    fuseFigure->anchor = {0.5f, 0};
    fuseFigure->run(flipThrough({7, 8}, 0.4f));
    fuseFigure->run(sequence(scaleTo(0.2f, {1.0f, 0.98f}), scaleTo(0.2f, 1)).forever());

    toFind = readPlaces(pictureId());
    // The data counts y from the top, the picture from the bottom: at a height of 600, 100 becomes
    // 500.
    for (auto& difference : toFind) difference.at.y = left->size.height - difference.at.y;
    countLabel = bar->add(Label::create("", {.size = 80, .color = {232, 63, 130}, .outline = 5, .outlineColor = white}), {224, 58}, 4);
    countLabel->setText(std::to_string(toFind.size()));
    playEnabled = true;
}

void GameWrongPic::gameSchedule(float dt) {
    if (remainingTime <= 0) return;
    // Held at 0, so that the comparison below is exact and the guard above lets explode come only
    // once.
    remainingTime = std::max(0.0f, remainingTime - dt);
    fuse->percent = remainingTime / fuseSeconds * 100;
    // The figure walks left with the flame: at 60 of 120 seconds it stands at 0.5 * 591 + 20 =
    // 315.5, and at the end at 20.
    fuseFigure->position.x = remainingTime / fuseSeconds * 591 + 20;
    if (remainingTime <= warningSeconds && !std::exchange(hasWarned, true)) {
        playPack("snd_time.mp3");
        bomb->stop(bombPulse);
        bomb->run(pulse(1.1f, 0.2f));
    }
    if (remainingTime == 0) explode();
}

void GameWrongPic::holdStill() {
    playEnabled = false;
    fuseFigure->stopActions();
    bomb->stopActions();
    bomb->scale = 1;
}

void GameWrongPic::explode() {
    holdStill();
    fuseFigure->visible = false;
    // Must follow holdStill, which would stop this action too.
    bomb->run(sequence(flipThrough({5, 6}, 0.2f, 3), [this] { endGame(); }));
    playPack("snd_bomb.mp3");
    playPackAfter(0.5f, "snd_mirel_bomb.mp3");
    after(1, [this] { restartWrongPic(false); });
}

// Mirel comes out of the cloud, and shakes the confetti off.
void GameWrongPic::endGame() {
    fuseFigure->visible = true;
    fuseFigure->showFrame("wrong_b_9.png");
    // Each jump down is undone by one up, so after five rounds, half a second, the figure stands
    // where it began.
    fuseFigure->run(sequence(moveBy(0, {0, -1}), wait(0.05f), moveBy(0, {0, 1}), wait(0.05f)).times(5));
}

bool GameWrongPic::touchBegan(Point at) {
    if (!playEnabled) return false;
    showEffect(at);
    // The places are the same in both pictures, so the finger is measured in each, and a hit in
    // either counts.
    Point inLeft = left->toLocal(at), inRight = right->toLocal(at);
    auto difference = std::ranges::find_if(toFind, [&](auto& place) { return place.has(inLeft) || place.has(inRight); });
    if (difference != toFind.end()) {
        for (Point spot : {inLeft, inRight}) burstStars(pictureLayer, spot, {70, 70});
        found(difference);
    } else if (at.y >= noMissBelow) {
        miss(at, "ui_base_6.mp3");
    }
    return true;
}

void GameWrongPic::found(std::vector<ItemData>::iterator difference) {
    playThemeEffect("ui_base_4.mp3");
    for (auto& picture : {left, right}) picture->add(Sprite::frame("wrong_c_1.png"), difference->at);
    // Comes after the marks are set, since erasing makes the iterator invalid.
    toFind.erase(difference);
    countLabel->setText(std::to_string(toFind.size()));
    if (!toFind.empty()) return;

    holdStill();
    // Puts the fuse out without a bang: gameSchedule returns at 0 before it reaches explode.
    remainingTime = 0;
    after(1, [this] { restartWrongPic(true); });
}

void GameWrongPic::restartWrongPic(bool success) {
    if (success) {
        dim(pictureLayer, visibleSize, 100);
        dim(bar, {visibleSize.width, barHeight}, 5);
        cheer(this, stage, packSkeleton("ed_1"), 10);
    } else {
        playPackAfter(2, "snd_replay.mp3");
    }
    // Four seconds match the dimming, which takes 0.5 to darken, 3 to stay and 0.5 to clear.
    nextPictureAfter(success ? 4 : 2);
}
