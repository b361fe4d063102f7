#include "Bexa/play/GameInsectCollection.h"
#include "common/Paint.h"
#include "task/Draws.h"
#include "task/Nearest.h"

const InMenu<GameInsectCollection> inMenu{Theme::Bexa, 2, 2};

namespace {
constexpr int kinds = 13, areaCount = 3, insectsInArea = 3;
struct Area {
    Point spots[5], leaves;
};
constexpr Area areas[][areaCount] = {
    {{{{290, H - 250}, {604, H - 148}, {819, H - 210}, {599, H - 273}, {679, H - 380}}, {572, H - 295}},
     {{{278, H - 151}, {579, H - 158}, {847, H - 224}, {600, H - 355}, {845, H - 368}}, {556, H - 268}},
     {{{60, H - 175}, {444, H - 227}, {902, H - 175}, {515, H - 463}, {760, H - 400}}, {490, H - 316}}},
    {{{{279, H - 120}, {623, H - 188}, {825, H - 198}, {445, H - 371}, {747, H - 459}}, {558, H - 295}},
     {{{300, H - 162}, {596, H - 187}, {812, H - 304}, {398, H - 410}, {656, H - 463}}, {563, H - 310}},
     {{{141, H - 201}, {443, H - 229}, {787, H - 167}, {477, H - 460}, {823, H - 315}}, {459, H - 306}}},
};
constexpr Point catcherPlaces[] = {{30, H - 436}, {36, H - 436}}, net{80, 190};
constexpr int faceInPose[] = {0, 4, 1};
constexpr float reach = 100;
}

bool GameInsectCollection::init() {
    if (!BexaGame::init({.itemSlots = areaCount * insectsInArea})) return false;
    catcher = dice(2) + 1;
    return true;
}

void GameInsectCollection::initGame() {
    catcher = 3 - catcher;
    area = caughtInArea = 0;
    touchEnabled = true;
    insectIds = shuffledNumbers<std::deque<int>>(1, kinds);
}

void GameInsectCollection::makeBg() {
    background = stage->add(backdrop("{}_back.jpg", variant + 1));
    insectLayer = stage->add(Layer::create(), {}, 2);
    character = stage->add(packSkeleton("b_{}", catcher), catcherPlaces[catcher - 1], 3);
    pose(Idle);
    makeInsect();
    narrateAfter(1, 1);
}

void GameInsectCollection::makeInsect() {
    Area here = areas[variant][area];
    shuffle(here.spots);
    insects.clear();
    for (int i = 0; i < insectsInArea; i++) {
        auto insect = insectLayer->add(packSkeleton("a_{}", insectIds.front()), here.spots[i]);
        insect->tag = insectIds.front();
        insectIds.pop_front();
        insect->scale = 0.65f;
        insect->play("1", true);
        insects.emplace_back(insect);
    }
    leaves = insectLayer->add(Sprite::frame("hide_{}_{}.png", variant + 1, area + 1), here.leaves);
}

void GameInsectCollection::pose(Pose pose, int track) {
    wearFace(character, "face0", faceInPose[pose - 1]);
    character->playAfresh(std::to_string(pose), true, track);
}

bool GameInsectCollection::touchBegan(const Touch& touch) {
    bool isCaught = catchAt(touch.at);
    if (!isCaught) showEffect(touch.at);
    hasNet = !isCaught && isPaintedAt(character, touch.at);
    return true;
}

// The net can be taken to an insect, too.
void GameInsectCollection::touchMoved(const Touch& touch) {
    if (hasNet && touchEnabled) hasNet = !catchAt(touch.at);
}

bool GameInsectCollection::catchAt(Point finger) {
    auto touched = nearest(insects, [&](auto& insect) { return within(reach, insect->position, finger); });
    if (touched == insects.end()) return false;
    catchInsect(*touched);
    return true;
}

void GameInsectCollection::catchInsect(Ref<Skeleton> insect) {
    std::erase(insects, insect);
    Point from = insect->position, bend{(from.x + net.x) / 2, from.y > 300 ? from.y + 100 : 400};
    float seconds = from.distance(net) * 0.0005f + 0.5f;
    sparkle(stage, from, {80, 80}, BlingBling::Stars, 1, 100);
    character->z = 1;
    insect->z = 10;
    insect->run(sequence(bezierTo(seconds, {bend, bend, net}), [this, id = insect->tag] { cardAnimation(id); }, removeSelf()));
    character->stopActions();
    character->after(seconds, [this] { jump(); });
}

void GameInsectCollection::jump() {
    if (area == areaCount) return;
    character->z = 3;
    pose(Jumping, 1);
    playThemeEffect("snd_jump.mp3");
    character->onComplete([this](const TrackTime& t) {
        if (t.track != 1) return;
        character->z = 1;
        pose(Idle);
    });
}

void GameInsectCollection::cardAnimation(int id) {
    showGetItemPopup(sheets::find("{}.png", id), id);
    if (++caughtInArea < insectsInArea) return;
    touchEnabled = false;
    caughtInArea = 0;
    if (area == areaCount - 1) rejoice();
    else after(2, [this] { nextArea(); });
}

void GameInsectCollection::nextArea() {
    area++;
    auto scroll = moveBy(3, {-W, 0});
    leaves->remove();
    stage->add(leaves)->run(sequence(scroll, removeSelf()));   // they stay behind with the old place
    pose(Walking);
    playPack("snd_move.mp3");
    insectLayer->position.x = W;
    makeInsect();
    insectLayer->run(scroll);
    background->run(sequence(scroll, [this] {
        touchEnabled = true;
        pose(Idle);
    }));
}

void GameInsectCollection::rejoice() {
    area = areaCount;
    character->z = 3;
    pose(Jumping, 10);
    character->onComplete([this](const TrackTime& t) {
        playThemeEffect("snd_jump.mp3");
        if (t.loops != 1) return;
        log("_kindIdx === {}", variant + 1);
        playPack("snd_good_{}.mp3", catcher);
    });
    after(4, [this] { endGame(); });
}
