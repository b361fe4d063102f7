#include "Mirel/song/rascal/RascalTorch.h"
#include "common/Paint.h"
#include "task/Draws.h"
#include "task/Motions.h"

namespace {
constexpr struct {
    const char* cry;               // of the friend, when it is found
    Point hidingPlaces[3], objects[4];
} hideTable[] = {
    {"fail_0.mp3", {{86.5, H - 257.5}, {662.5, H - 234.5}, {312.5, H - 431.5}},
     {{232, H - 278}, {636.5, H - 304}, {255, H - 481}, {878.5, H - 387.5}}},
    {"fail_2.mp3", {{151, H - 270}, {928, H - 224}, {297, H - 374}},
     {{819, H - 233.5}, {80, H - 341}, {305.5, H - 455.5}, {863.5, H - 464.5}}},
    {"fail_3.mp3", {{315, H - 202}, {818, H - 246}, {167.5, H - 417}},
     {{336.5, H - 265}, {880.5, H - 211.5}, {105.5, H - 460.5}, {105.5, H - 460.5}}},
    {"fail_5.mp3", {{158, H - 215.5}, {660, H - 192}, {132, H - 477.5}},
     {{103.5, H - 278}, {517, H - 241.5}, {768, H - 454.5}, {128, H - 476.5}}},
};
constexpr int pictures = std::size(hideTable);
constexpr Point arrowWays[] = {{0, 1}, {1, 0}, {0, -1}, {-1, 0}};
constexpr float arrowsAway = 150;
constexpr float hintReach = 190, findReach = 70, gaugeSpeed = 80, gaugeFull = 103;
}

void RascalTorch::build() {
    seedRandom();
    pictureOrder = drawDifferent(pictures, pictures);
    for (int n = 1; n <= pictures; n++) sheets::load(pack("3_{0}/songGame_3_2_{0}_source.plist", n));
    cheerSkeleton = add(packSkeleton("json/3_1_d"), {722, H - 411}, 5);
    SetObject();
    CreateCharacter();
}

void RascalTorch::SetObject() {
    cheerSkeleton->visible = false;
    pictureBack = add(backdrop("3_{0}/rascal_3_{0}_back1.jpg", pictureNumber()));
    torchStencil = Sprite::frame("rascal_3_1_e_2.png");
    torchStencil->position = middle();
    darkOverlay = add(Clip::create(torchStencil, 0.5f), {}, 10);
    darkOverlay->inverted = true;
    darkOverlay->add(ColorLayer::create({0, 0, 0, 200}));
    torchRim = darkOverlay->add(Sprite::frame("1_5.png"), middle());
    SetArrow();
}

void RascalTorch::SetArrow() {
    arrows = add(Node::create(), middle(), 10);
    for (int i = 0; Point way : arrowWays) {
        auto arrow = arrows->add(Sprite::frame("1_6.png"), way * arrowsAway);
        arrow->rotation = 90 * i++;
        arrow->run(bob(way * 30, 0.3f, 0.3f));
    }
}

void RascalTorch::CreateCharacter() {
    auto& room = hideTable[pictureNumber() - 1];
    seedRandom();
    int hideSpot = dice(3);
    hiddenFriend = pictureBack->add(packSkeleton("json/3_{}_b", pictureNumber()), room.hidingPlaces[hideSpot], hideSpot);
    foundFriend = pictureBack->add(packSkeleton("json/3_{}_c", pictureNumber()), hiddenFriend->position, 10);
    loopMove(hiddenFriend, 1);
    hiddenFriend->visible = foundFriend->visible = false;
    for (int j = 1; j <= 4; j++) pictureBack->add(Sprite::frame("rascal_3_{}_a_{}.png", pictureNumber(), j), room.objects[j - 1], j);
}

bool RascalTorch::began(const Touch& touch) {
    touchBusy = true;
    torchRim->stopActions();
    auto isTouched = [&](auto& arrow) { return isPaintedAt(arrow, touch.at); };
    isArrowTouched = arrows->parent() && std::ranges::any_of(arrows->children(), isTouched);
    arrows->remove();
    startedNear = distance() < hintReach;
    if (!startedNear) removeGauge();
    return true;
}

void RascalTorch::moved(const Touch& touch) {
    if (touchBusy) moveLight(torchCentre() + touch.at - touch.before);
}

void RascalTorch::moveLight(Point to) {
    if (to.x > 0 && to.x < W && to.y > 0 && to.y < H) torchStencil->position = torchRim->position = to;

    hiddenFriend->visible = distance() < hintReach;
    if (!hiddenFriend->visible) return stopSound(hintSoundId);
    if (hintSoundId == effects::none) hintSoundId = playPack("sound/s3_g2_hint.mp3");
    if (distance() < findReach) {
        if (std::exchange(gaugeSoundPlayed, true)) return;
        playPack("sound/gage_0.mp3");
        everyStep([this](float dt) { ticktock(dt); });
    } else {
        gaugeSoundPlayed = startedNear = false;
        gaugeValue = 0;
        stopEveryStep();
        removeGauge();
    }
}

void RascalTorch::ended(const Touch& touch) {
    showEffect(touch.at);
    if ((startedNear && distance() < findReach) || isSeenAt(touch.at)) reveal(false);
    else if (isArrowTouched && touch.isTap()) torchRim->run(onValue(0.3f, torchCentre(), touch.at, [this](Point to) { moveLight(to); }));
    touchBusy = startedNear = false;
}

// Whether the friend shows there, in the light and behind nothing.
bool RascalTorch::isSeenAt(Point finger) const {
    if (!hiddenFriend->visible || finger.distance(torchCentre()) > torchStencil->size.width / 2) return false;
    auto things = pictureBack->children();
    auto front = frontAt(things, finger, [](auto& it) { return it->visible ? it.get() : nullptr; });
    return front && *front == hiddenFriend;
}

void RascalTorch::ticktock(float dt) {
    if ((gaugeValue += gaugeSpeed * dt) >= gaugeFull) return reveal(true);
    if (!gaugeRing) gaugeRing = add(ProgressBar::create(sheets::find("1_5_1.png"), ProgressBar::Kind::Radial), {}, 100);
    gaugeRing->position = torchCentre();
    gaugeRing->percent = gaugeValue;
}

void RascalTorch::removeGauge() { removeSprite(std::exchange(gaugeRing, nullptr)); }

// The light goes on, and the friend jumps out.
void RascalTorch::reveal(bool byGauge) {
    touchOn = touchBusy = startedNear = false;
    stopEveryStep();
    removeGauge();
    playThemeEffect("game_base_2.mp3");
    song->say("sound/s3_g2_dabu_play.mp3");
    playThemeEffect(hideTable[pictureNumber() - 1].cry);

    torchStencil->run(byGauge ? scaleTo(1, 15) : scaleTo(1.5f, 20));
    pictureBack->add(backdrop("3_{0}/rascal_3_{0}_back2.jpg", pictureNumber()), {}, byGauge ? 10 : 0);
    hiddenFriend->visible = false;
    foundFriend->z = 11;
    for (auto& figure : {cheerSkeleton, foundFriend}) {
        figure->visible = true;
        loopMove(figure, 1);
    }
    foundFriend->run(jumpTo(1.5f, {570, H - 428.5f}, 100));
    whenDone(foundFriend, 1, [this, byGauge] { goOn(byGauge); }, 3);
}

void RascalTorch::goOn(bool byGauge) {
    if (pictureStep == pictures - 1) {
        auto softly = [this] { song->playBackgroundMusic(pack("sound/ending_2.mp3")); };
        return song->finishStage(byGauge ? Finish{.music = softly} : Finish{});
    }
    pictureStep++;
    touchOn = true;
    gaugeSoundPlayed = false;
    gaugeValue = 0;
    hintSoundId = effects::none;
    pictureBack->remove();
    darkOverlay->remove();
    SetObject();
    CreateCharacter();
}
