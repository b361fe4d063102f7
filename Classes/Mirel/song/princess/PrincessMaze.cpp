#include "Mirel/song/princess/PrincessMaze.h"
#include "Mirel/song/princess/PrincessCourt.h"
#include "task/Draws.h"
#include "task/Motions.h"

namespace {
// From each map's upper left corner, downwards.
constexpr struct {
    Point start, presents[4], goal;
} _mapPos[] = {
    {{37.5, 299.5}, {{833.5, 419.5}, {367.5, 46.5}, {501.5, 412.5}, {369.5, 416.5}}, {834, 39}},
    {{37.5, 299.5}, {{175.5, 437.5}, {838.5, 439.5}, {703.5, 51.5}, {699.5, 432.5}}, {834, 30}},
    {{36.5, 45.5}, {{240.5, 300.5}, {366.5, 41.5}, {701.5, 169.5}, {501.5, 434.5}}, {829, 408}},
    {{36.5, 45.5}, {{37.5, 434.5}, {496.5, 125.5}, {501.5, 434.5}, {836.5, 35.5}}, {829, 230}},
    {{36.5, 39.5}, {{371.5, 39.5}, {36.5, 164.5}, {501.5, 375.5}, {835.5, 35.5}}, {828, 408}},
    {{64.5, 49.5}, {{296.5, 319.5}, {560.5, 53.5}, {698.5, 313.5}, {686.5, 412.5}}, {814, 346}},
    {{73.5, 373.5}, {{380.5, 412.5}, {58.5, 41.5}, {716.5, 172.5}, {520.5, 296.5}}, {813, 50}},
    {{45.5, 412.5}, {{328.5, 275.5}, {328.5, 171.5}, {476.5, 54.5}, {647.5, 315.5}}, {814, 50}},
    {{58.5, 48.5}, {{146.5, 284.5}, {452.5, 46.5}, {162.5, 416.5}, {447.5, 177.5}}, {815, 377}},
    {{46.5, 420.5}, {{47.5, 46.5}, {722.5, 171.5}, {702.5, 400.5}, {502.5, 300.5}}, {819, 387}},
};
Point onScreen(Point inMap, float right, float down) { return {inMap.x + right, H - inMap.y - down}; }

constexpr Point mapMiddle{W / 2, H / 2 - 50};
constexpr float _dragForce = 2000000, lightReach = 125, presentReach = 40, goalReach = 20;
constexpr int presentsToOpen = 2, footsteps = 100;   // the tag of their action
constexpr Point onItsNode{0, 35}, atGoal{0, 40};
constexpr int hulm = 0;                              // he has no laugh, and cheers instead
}

void PrincessMaze::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    layNextMap();
    everyStep([this](float) { gameSchedule(); });
}

void PrincessMaze::SetObject() {
    _mapId = drawDifferent(2, std::size(_mapPos));
    sheets::load(pack("source/2/songGame_2_3_source.plist"));
    _mazeBackground = add(backdrop("source/2/princess_2_back.jpg"));
    for (int i : {1, 0}) {
        int number = _mapId[i] + 1;
        _maps[i] = _mazeBackground->add(packSprite("source/2/{}_back.png", number), mapMiddle + Point(W * i, 0));
        makeWalls(_maps[i], pack("source/2/{}.json", number), std::to_string(number));
    }
    makeBorder(this, mapMiddle, {870, 469});
}

void PrincessMaze::CreateCharacter() {
    _characterNode = _mazeBackground->add(Node::create(), {}, 11);
    _character = _characterNode->add(packSkeleton("json/princess_2_{}", char('d' + _selectedCharacter)), onItsNode);
    _dragJoint = makeDragBody(_characterNode, 20);
    whenDone(_character, Collect, [this] {
        isFree = true;
        loopMove(_character, _moving ? Walk : Stand);
    });
    whenDone(_character, Cheer, [this] { _mapIndex == 0 ? changeMap() : finishMaze(); }, 2);

    _lightSprite = packSprite("source/2/rascal_3_1_e_2.png");
    _darkClip = add(Clip::create(_lightSprite, 0.1f), {}, 10);
    _darkClip->inverted = true;
}

// The character at its start, the presents, and the goal.
void PrincessMaze::layNextMap() {
    auto& map = _mapPos[_mapId[mapsLaid++]];
    _characterNode->position = onScreen(map.start, 75, 120);
    _character->run(beckon());
    loopMove(_character, Stand);
    for (int i = 0; int kind : drawDifferent(4, 6)) {
        auto present = Sprite::frame("princess_2_c_{}.png", kind + 1);
        _presents.push_back(_mazeBackground->add(present, onScreen(map.presents[i++], present->size.width, present->size.height + 50), 5));
    }
    _goalClosed = _mazeBackground->add(Sprite::frame("princess_2_b_1.png"), onScreen(map.goal, 80, 120), 10);
    _goalOpen = _mazeBackground->add(Sprite::frame("princess_2_b_2.png"), _goalClosed->position, 10);
}

// The drag

bool PrincessMaze::began(const Touch& touch) {
    _character->stopActions();
    _character->position = onItsNode;
    run(sequence([this] { playPack("sound/se_foot_small_01.mp3"); }, wait(0.35f)).forever(), footsteps);
    moved(touch);
    if (isFree) loopMove(_character, Walk);
    return true;
}

void PrincessMaze::moved(const Touch& touch) {
    if (!touchOn) return;
    _moving = true;
    _touchPos = touch.at;
    _dragJoint->target = meant(touch.at).value_or(touch.at);
    _dragJoint->force = _dragForce;
}

void PrincessMaze::ended(const Touch& touch) {
    showEffect(touch.at);
    stop(footsteps);
    _dragJoint->force = 0;
    _moving = false;
    if (isFree) loopMove(_character, Stand);
}

// A finger on a present, or on the gate, means the place where that stands.
std::optional<Point> PrincessMaze::meant(Point at) const {
    for (auto& present : _presents)
        if (present->box().has(at)) return present->position;
    return _goalClosed->box().has(at) ? std::optional(_goalClosed->position - atGoal) : std::nullopt;
}

// What it meets on its way

void PrincessMaze::gameSchedule() {
    auto at = _characterNode->position;
    _characterNode->z = at.y + 20 > _goalClosed->position.y ? 9 : 11;
    _character->scale.x = _touchPos.x > at.x ? 1 : -1;
    _darkClip->position = at + Point(0, 20);

    for (auto present : std::vector(_presents)) {
        float distance = present->position.distance(at);
        if (distance <= lightReach) present->opacity = 255;
        else if (_mapIndex == 1 && !_goalOpened) present->opacity = 0;
        if (distance <= presentReach) collect(present);
    }
    if (_presentCount == 4 && !std::exchange(_allCollected, true)) showBanner(this, 1);
    if (_presentCount < presentsToOpen) return;
    if (!_goalOpened) openGoal();
    if (touchOn && _goalClosed->position.distance(at + atGoal) <= goalReach) reachGoal();
}

void PrincessMaze::collect(Ref<Sprite> present) {
    playThemeEffect("se_item_get.mp3");
    playThemeEffect(fmt::format("se_{}_{}.mp3", court[_selectedCharacter].name, _selectedCharacter == hulm ? "yaho" : "laugh"));
    _presentCount++;
    std::erase(_presents, present);
    present->z = 20;
    present->run(sequence(jumpTo(0.5f, _characterNode->position + Point(15, 10), 80), fadeOut(1), removeSelf()));
    isFree = false;
    startMove(_character, Collect);
}

void PrincessMaze::openGoal() {
    if (_mapIndex == 1) {
        _lightSprite->run(scaleBy(2, 20));
        for (auto& present : _presents) present->run(fadeIn(1));
    }
    _goalOpened = true;
    playThemeEffect("se_chime_1.mp3");
    auto bling = _mazeBackground->add(Sprite::frame("princess_2_j_1.png"), _goalClosed->position, 10);
    bling->run(sequence(animate(FrameAnimation::numbered("princess_2_j_{}.png", {1, 2}, 0.2f, 2)),
                        [doors = _goalClosed] { doors->run(fadeOut(1)); }, removeSelf()));
}

void PrincessMaze::reachGoal() {
    stop(footsteps);
    playThemeEffect(fmt::format("se_{}_yaho.mp3", court[_selectedCharacter].name));
    touchOn = isFree = false;
    _dragJoint->force = 0;
    loopMove(_character, Cheer);
}

void PrincessMaze::changeMap() {
    for (auto& present : std::exchange(_presents, {})) present->run(sequence(fadeOut(1), removeSelf()));
    _character->run(fadeOut(1));
    isFree = true;
    auto slideIn = [this] { _maps[1]->run(sequence(moveTo(1.5f, mapMiddle).elasticOut(2), [this] { setPresent(); })); };
    auto slideOut = [this, slideIn] {
        playPack("sound/s2_g2_map_change.mp3");
        _maps[0]->run(sequence(moveTo(1.5f, {-W / 2, mapMiddle.y}).elasticIn(2), slideIn));
    };
    _goalOpen->run(sequence(fadeOut(1), slideOut, removeSelf()));
}

// The second map: its presents show for a moment, while night falls.
void PrincessMaze::setPresent() {
    playThemeEffect("se_close_down.mp3");
    auto darkLayer = _darkClip->add(ColorLayer::create(black, {4 * W, 4 * H}), {-W, -H});
    darkLayer->opacity = 0;
    darkLayer->run(sequence(fadeTo(1.5f, 200), [this] { _mapIndex++; }));
    layNextMap();
    for (auto& present : _presents) present->run(sequence(wait(0.5f), fadeOut(1)));
    _character->run(sequence(fadeIn(1), [this] {
        _goalOpened = _allCollected = false;
        _presentCount = 0;
        touchOn = true;
    }));
}

void PrincessMaze::finishMaze() {
    _darkClip->remove();
    _characterNode->setBody(nullptr);
    song->finishStage({.overlay = fmt::format("source/2_ed/princess_2_ed_{}.png", char('a' + _selectedCharacter))});
}
