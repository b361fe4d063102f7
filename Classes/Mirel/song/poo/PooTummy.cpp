#include "Mirel/song/poo/PooTummy.h"
#include "Mirel/song/poo/PooMaze.h"

namespace {
constexpr std::string_view menu = "cdefgcdg";
constexpr Point gullet{700, H + 100};
constexpr int curve = 77, bitesToCrumble = 3;

// The tummy's wall, strip by strip: a food bounces off it once in each.
constexpr struct {
    float from, to, top, bottom;
} zones[] = {{100, 200, H - 220, H - 440}, {200, 350, H - 220, H - 540}, {350, 500, H - 220, H - 570}, {500, 600, H - 150, H - 570},
             {600, 750, H - 100, H - 570}, {750, 880, H - 100, H - 480}, {880, 950, H - 150, H - 380}};

bool meetsRightWall(Point at) { return at.x >= 700 && at.y <= H - (at.x <= 800 ? 500 : at.x <= 900 ? 420 : 310); }

// To the other side of the tummy.
Bezier drawLeg(float fromX) {
    Point to = fromX < 450 ? Point(dice(200) + 740, H - dice(380) + 50) : Point(dice(300) + 150, H - dice(380) - 100);
    Bezier leg{{0.55f * to.x, 0.35f * to.y}, {to.x, 0.7f * to.y}, to};
    if (!coin()) leg.control1.x = to.x, leg.control2.x = 0.35f * to.x;
    if (!coin()) std::swap(leg.control1.y, leg.control2.y);
    return leg;
}
}

void PooTummy::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    everyStep([this](float) { gameSchedule(); });
}

void PooTummy::SetObject() {
    sheets::load(pack("source/1_1/songGame_14_1_source.plist"));
    add(backdrop("source/1_1/poo_1_1_back.jpg"));
    playfieldSprite = add(Sprite::frame("poo_1_1_a.png"), middle());
    heartbeat = playfieldSprite->run(sequence(scaleTo(1, 1.075f).sineIn(), scaleTo(1, 1).sineIn()).forever());
    for (int row = 0; auto& food : foodRows) {
        food.letter = menu[row];
        food.sprite = playfieldSprite->add(Sprite::frame("poo_1_1_{}_1.png", food.letter), gullet, 1);
        dropIn(food, row++ + 2);
    }
}

void PooTummy::CreateCharacter() {
    boomMake(8);
    tapMarker = add(packSkeleton("json/1_1_h"));
    tapMarker->visible = false;
    whenDone(tapMarker, 1, [this] { tapMarker->visible = false; });
}

// The foods' flight

void PooTummy::dropIn(Food& food, float delay) {
    float x = dice(500) + 400, y = dice(350) + 200;
    food.sprite->run(sequence(wait(delay), [this] { playPack("sound/snd_jump_0.mp3"); },
                              bezierTo(2, {{1.15f * x, 0.35f * y}, {0.75f * x, 0.35f * y}, {x, y}}), bounce, [this, &food] {
        food.hasArrived = true;
        moveFood(food);
    }));
}

void PooTummy::moveFood(Food& food) {
    food.zoneUsed[0] = false;
    wander(food.sprite);
}

void PooTummy::wander(Node* flyer) {
    flyer->stopActions();
    flyer->run(sequence([=] {
        flyer->run(bezierTo(4, drawLeg(flyer->position.x)), curve);
        flyer->run(rotateBy(8, dice(200) + 50).expoOut());
    }, wait(3.5f), bounce, [=] { flyer->stop(curve); }).forever());
}

void PooTummy::gameSchedule() {
    for (auto& food : foodRows) {
        if (!food.sprite || !food.hasArrived) continue;
        auto [x, y] = food.sprite->position;
        auto zone = std::ranges::find_if(zones, [=](auto& strip) { return x >= strip.from && x < strip.to; });
        if (zone == std::end(zones) || (y < zone->top && y > zone->bottom) || std::exchange(food.zoneUsed[zone - zones], true)) continue;
        bounce();
        wander(food.sprite);
    }
    std::erase_if(sinkingPieces, [this](auto& piece) {
        if (!meetsRightWall(piece.picture->position)) return false;
        sendOut(piece, [] {});
        return true;
    });
}

// Taps

void PooTummy::touchBegan(Point at) {
    tapMarker->position = at + Point(75, 75);
    tapMarker->visible = true;
    startMove(tapMarker, 1);
    // Food and bomb tumble over each other: the one is meant whose middle is nearest.
    auto away = [at](Node* thing) { return thing ? within(thing->worldBox(), at) : INFINITY; };
    auto& food = *std::ranges::min_element(foodRows, {}, [&](auto& one) { return away(one.sprite); });
    if (away(bombSkeleton) < away(food.sprite)) return explode();
    if (away(food.sprite) < INFINITY) return bite(food);
    playThemeEffect("ui_base_1.mp3");
    showEffect(at);
}

void PooTummy::bite(Food& food) {
    burst(food.sprite->worldBox().middle());
    playThemeEffect("crash.mp3");
    if (++food.bites == bitesToCrumble) return crumble(food);
    food.sprite->showFrame("poo_1_1_{}_{}.png", food.letter, food.bites + 1);
    food.sprite->rotation = food.sprite->z = 0;
    moveFood(food);
}

void PooTummy::crumble(Food& food) {
    auto at = food.sprite->position;
    removeSprite(std::exchange(food.sprite, nullptr));
    bool isLast = ++eatenCount == std::ssize(foodRows);
    if (isLast) {
        touchOn = false;
        bombSkeleton->stopActions();
        bombSkeleton->run(fadeOut(1));
    }
    for (int i = 0; i < (food.letter == 'g' ? 4 : 3); i++) {
        sinkingPieces.push_back({playfieldSprite->add(Sprite::frame("poo_1_1_{}_{}.png", food.letter, i + 4), at), isLast});
        sendOut(sinkingPieces.back(), moveBy(1.5f, {150 * i, 80 - at.y}));
    }
}

void PooTummy::sendOut(const Piece& piece, Action first) {
    piece.picture->stopActions();
    piece.picture->run(sequence(wait(2), rotateBy(8, 150)));
    piece.picture->run(sequence(first, jumpTo(2, {154, H - 500}, 2, 2), moveTo(1, {100, -200}), [this, isOfTheLast = piece.isOfTheLast] {
        if (isOfTheLast && !std::exchange(isHalfOver, true)) finishHalf();
    }));
}

void PooTummy::finishHalf() {
    sparkle(this, middle(), {900, 500}, BlingBling::Twinkles, 2, 100);
    playThemeEffect("chime.mp3");
    stopEveryStep();
    after(4, [this] { song->nextScene(SongStage::of<PooMaze>(), 2, "sound/s14_g1_narr2.mp3"); });
}

// The bomb

void PooTummy::boomMake(float delay) {
    bombSkeleton = playfieldSprite->add(packSkeleton("json/1_1_b"), gullet, 1);
    loopMove(bombSkeleton, 1);
    whenDone(bombSkeleton, 2, [this] { smoke(); });
    bombSkeleton->run(sequence(wait(delay + 1), [this] { playPack("sound/snd_jump_0.mp3"); }, moveBy(1, {0, -600}),
                               [this] { wander(bombSkeleton); }));
}

void PooTummy::explode() {
    playThemeEffect("game_base_9.mp3");
    playThemeEffect("fail_0.mp3");
    touchOn = false;
    bombSkeleton->stopActions();
    startMove(bombSkeleton, 2);
    heartbeat->speed = 20;
}

void PooTummy::smoke() {
    heartbeat->speed = 1;
    bombSkeleton->remove();
    auto cloud = playfieldSprite->add(Sprite::frame("poo_1_1_b_6.png"), bombSkeleton->position, 1);
    cloud->run(sequence(animate(FrameAnimation::numbered("poo_1_1_b_{}.png", {6, 7}, 0.15f, 3)), [this] {
        touchOn = true;
        boomMake(3);
    }, removeSelf()));
}
