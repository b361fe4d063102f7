#include "Mirel/job/GameCarpenter.h"
#include "draw/Clip.h"
#include "task/Motions.h"
#include "task/Stars.h"

const InMenu<GameCarpenter> inMenu{Theme::Mirel, 2, 3};

struct GameCarpenter::Build {
    Point paintedAt;
    float firstColumn;                            // of the four by four check points
    std::vector<Point> moreCheckPoints;
    struct Slot { int picture; Point at, inTray; int z = 0, twin = -1; float aside = 0; };   // a twin's piece fits, too
    std::vector<Slot> slots;
    struct { const char* skeleton; Point at; } customers[2];
    const char* speaker;
};

namespace {
constexpr int strokesToCut = 30;
constexpr Point sawAt{514, H - 299}, gaugeAt{W / 2, H - 155};
constexpr Rect nailArea{456, 0, 350, 460};
constexpr float brushRadius = 30;
constexpr int arriving = 2, swinging = 21, rejoicing = 22, cheering = 41;   // tracks
}

const GameCarpenter::Build& GameCarpenter::plan() const {
    static const Build builds[] = {
        {{516, H - 276}, 300, {{176, 464}, {180, 390}, {570, 426}, {758, 425}},
         {{.picture = 4, .at = {407, H - 170}, .inTray = {106, H - 545}, .aside = -7},
          {.picture = 1, .at = {512, H - 388}, .inTray = {294, H - 539}},
          {.picture = 5, .at = {234, H - 274}, .inTray = {441, H - 551}, .twin = 6},
          {.picture = 7, .at = {669, H - 301}, .inTray = {550, H - 542}, .z = 1},
          {.picture = 2, .at = {342, H - 338}, .inTray = {667, H - 546}},
          {.picture = 3, .at = {512, H - 220}, .inTray = {828, H - 544}},
          {.picture = 6, .at = {790, H - 274}, .inTray = {971, H - 551}, .twin = 2}},
         {{"job_carpenter_4_dabu", {113, H - 331}}, {"job_carpenter_4_mirel", {923, H - 323}}}, "mirel"},
        {{560, H - 281}, 304, {{381, 370}, {563, 370}, {744, 370}, {890, 340}},
         {{.picture = 6, .at = {368, H - 286}, .inTray = {89, H - 533}, .z = 1},
          {.picture = 1, .at = {614, H - 399}, .inTray = {255, H - 546}},
          {.picture = 4, .at = {790, H - 318}, .inTray = {415, H - 545}},
          {.picture = 3, .at = {512, H - 220}, .inTray = {602, H - 544}},
          {.picture = 2, .at = {667, H - 158}, .inTray = {841, H - 541}},
          {.picture = 5, .at = {234, H - 274}, .inTray = {965, H - 533}}},
         {{"job_carpenter_4-2_sisel", {97, H - 312}}, {"job_carpenter_4-2_gavi", {924, H - 319}}}, "sisel"},
    };
    return builds[build - 1];
}

bool GameCarpenter::init() {
    if (!GameScene::init({.itemSlots = 4})) return false;
    build = dice(2) + 1;
    return true;
}

void GameCarpenter::gameBegin() {
    build = 3 - build;
    stepIndex = Saw;
    makeStep();
}

void GameCarpenter::makeStep() {
    if (stepIndex == Done) return initEndingScene();
    stage->removeChildren();
    playLayer = stage->add(Layer::create());
    stepCount = 0;
    touchOn = true;
    playPack("narr_0{}.mp3", stepIndex + 1);
    switch (stepIndex) {
        case Saw: return makeSaw();
        case Hammer: return makeHammer();
        case Paint: return makePaint();
        default: return makeAssembly();
    }
}

void GameCarpenter::finishStep() {
    touchOn = false;
    showGetItemPopup(sheets::find("{}{}.png", stepIndex + 1, stepIndex >= Paint && build == 2 ? "_2" : ""), stepIndex);
    stepIndex = Step(stepIndex + 1);
    if (stepIndex == Done) playPack("snd_{}2.mp3", plan().speaker);
    stage->after(stepIndex == Done ? 3.5f : 2, [this] { makeStep(); });
}

void GameCarpenter::listen(std::function<void(Point)> down, std::function<void(Point)> moved, std::function<void()> lifted) {
    onFinger(playLayer, [=, this](const Touch& touch) { if (touchOn) down(touch.at); return true; },
             [=, this](const Touch& touch) { if (touchOn && moved) moved(touch.at); },
             [=, this](const Touch&) { if (touchOn && lifted) lifted(); });
}

// Sawing

void GameCarpenter::makeSaw() {
    addBackground("1_bg.jpg");
    auto plank = playLayer->add(Sprite::frame("1_4_1.png"), gaugeAt);
    cutLine = plank->add(Sprite::frame("1_4_2.png"));
    cutLine->anchor = {0, 0.5f};
    cutLine->position = plank->middle() - Point(cutLine->size.width / 2, 0);
    cutLine->scale.x = 0;
    playLayer->add(Sprite::frame("1_4_3.png"), {480, gaugeAt.y});
    playLayer->add(Sprite::frame("1_4_4.png"), gaugeAt - Point(plank->size.width / 2, 0));
    sawSprite = playLayer->add(Sprite::frame("1_1.png"), sawAt);
    sawSprite->run(sequence(shake({20, 0}, 0.25f, 2), wait(1)).forever());   // it shows how, until the child saws
    plankEnd = playLayer->add(Sprite::frame("1_2.png"), {511, H - 464});
    sawSide = 0;
    listen([this](Point finger) { saw(finger); }, [this](Point finger) { saw(finger); }, [this] { sawSide = 0; });
}

void GameCarpenter::saw(Point finger) {
    int side = finger.x > W / 2 ? 1 : -1;
    if (std::exchange(sawSide, side) == side) return;
    playPack(side < 0 ? "snd_tob1.mp3" : "snd_tob2.mp3");
    sawSprite->stopActions();
    sawSprite->run(sequence(moveTo(0.2f, sawAt + Point(70 * side, 0)).expoOut(), moveTo(0.3f, sawAt)));
    if (!sawdust || !sawdust->isRunning()) {
        sawdust = playLayer->add(Sprite::create(), {519, H - 442}, 1);
        sawdust->run(animate(FrameAnimation::numbered("1_3_{}.png", {1, 2, 3}, 0.1f)));
        sawdust->run(sequence(fadeOut(0.2f), removeSelf()));
    }
    cutLine->scale.x = float(++stepCount) / strokesToCut;
    if (stepCount < strokesToCut) return;
    touchOn = false;
    plankEnd->run(sequence(moveBy(1, {0, -80}), [this] { finishStep(); }));
    playPack("snd_tob3.mp3");
}

// Hammering: three blows for each of three nails, and after each nail one move that plays by itself.

void GameCarpenter::makeHammer() {
    addBackground("2_bg.jpg");
    carpenter = playLayer->add(packSkeleton("job_carpenter_2"), middle());
    wearFace(carpenter, "face0", 0);
    touchOn = false;
    carpenter->play("1", false, arriving);
    afterLoops(carpenter, arriving, 1, [this] { touchOn = true; });
    listen([this](Point finger) {
        if (!nailArea.has(finger)) return;
        playPack("snd_hammer.mp3");
        swing();
    });
}

void GameCarpenter::swing() {
    touchOn = false;
    carpenter->play(std::to_string(stepCount + 2), false, swinging);
    afterLoops(carpenter, swinging, 1, [this] { swung(); });
}

void GameCarpenter::swung() {
    touchOn = ++stepCount % 4 != 3;
    if (touchOn) return;
    playThemeEffect("ui_base_4.mp3");
    auto sparkles = burstStars(playLayer, {271, 337}, {100, 100}, 199, BlingBling::Twinkles);
    if (stepCount < 11) {
        sparkles->run(moveBy(1, {0, 230}));
        swing();
    } else {
        carpenter->play("13", false, rejoicing);
        afterLoops(carpenter, rejoicing, 1, [this] { finishStep(); });
    }
}

// Painting

void GameCarpenter::makePaint() {
    addBackground("3_bg.jpg");
    playLayer->add(Sprite::frame("3_{}_1.png", build), plan().paintedAt);
    stencilTexture = Canvas::create(int(W), int(H));
    stencilTexture->position = middle();
    playLayer->add(Clip::create(stencilTexture, 0))->add(Sprite::frame("3_{}_2.png", build), plan().paintedAt);
    checkPoints = plan().moreCheckPoints;
    for (int column = 0; column < 4; column++)
        for (int y : {470, 390, 310, 230}) checkPoints.push_back({plan().firstColumn + 180 * column, y});
    listen([this](Point finger) {
        playPack("snd_brush.mp3");
        brushLast = finger + Point(0.1f, 0.1f);
        drawBrush(finger);
    }, [this](Point finger) { drawBrush(finger); });
}

void GameCarpenter::drawBrush(Point finger) {
    Point from = std::exchange(brushLast, finger);
    stencilTexture->stroke(from, finger, 2 * brushRadius, white);
    int samples = int(from.distance(finger) / brushRadius + 1);
    for (int i = 1; i <= samples; i++)
        std::erase_if(checkPoints, [&](Point point) { return point.distance(from + (finger - from) * i / samples) <= brushRadius; });
    if (!checkPoints.empty()) return;
    playLayer->add(Sprite::frame("3_{}_2.png", build), plan().paintedAt, 1);
    stencilTexture->wipe();
    finishStep();
}

// Putting it together

void GameCarpenter::makeAssembly() {
    addBackground(fmt::format("4_bg_{}.jpg", build));
    trayPieces.clear();
    slotSprites.clear();
    customers.clear();
    heldPiece = nullptr;
    for (int number = 1; auto& slot : plan().slots) {
        trayPieces.push_back(playLayer->add(Sprite::frame("4_4_{}_{}.png", number, build), slot.inTray));
        trayPieces.back()->run(pulseInTurn(number++));
        playLayer->add(Sprite::frame("4_1_{}_{}.png", slot.picture, build), slot.at, slot.z);
        slotSprites.push_back(playLayer->add(Sprite::frame("4_2_{}_{}.png", slot.picture, build), slot.at + Point(slot.aside, 0), slot.z));
    }
    for (auto& [skeleton, at] : plan().customers) {
        customers.push_back(playLayer->add(packSkeleton(skeleton), at));
        customers.back()->play("1", true);
    }
    listen([this](Point finger) { pickPiece(finger); }, [this](Point finger) { carryPiece(finger); }, [this] { putPieceBack(); });
}

void GameCarpenter::pickPiece(Point finger) {
    auto piece = std::ranges::find_if(trayPieces, [&](auto& one) { return one->visible && one->box().has(finger); });
    if (piece == trayPieces.end()) return;
    playPack("snd_pickup.mp3");
    (*piece)->visible = false;
    int slot = piece - trayPieces.begin();
    heldPiece = playLayer->add(Sprite::frame("4_3_{}_{}.png", plan().slots[slot].picture, build), finger, 3);
    heldPiece->tag = slot;
}

void GameCarpenter::carryPiece(Point finger) {
    if (!heldPiece) return;
    auto waitsHere = [&](int slot) { return slot >= 0 && slotSprites[slot]->visible && slotSprites[slot]->box().has(finger); };
    int own = heldPiece->tag, twin = plan().slots[own].twin;
    if (waitsHere(own)) {
        playThemeEffect("ui_base_4.mp3");
        playPack("snd_{}1.mp3", plan().speaker);
        placePiece(own);
    } else if (waitsHere(twin)) {
        placePiece(twin);
    } else {
        heldPiece->position = finger;
    }
}

void GameCarpenter::placePiece(int index) {
    auto& slot = plan().slots[index];
    slotSprites[index]->visible = false;
    playLayer->add(Sprite::frame("4_3_{}_{}.png", slot.picture, build), slot.at, slot.z + 1);
    std::exchange(heldPiece, nullptr)->remove();
    for (Skeleton* customer : customers) {
        customer->playAfresh("2", true, cheering);
        afterLoops(customer, cheering, 1, [=] { customer->playAfresh("1", true); });
    }
    if (++stepCount == int(plan().slots.size())) finishStep();
    else burstStars(playLayer, slot.at, {100, 100});
}

void GameCarpenter::putPieceBack() {
    if (!heldPiece) return;
    trayPieces[heldPiece->tag]->visible = true;
    std::exchange(heldPiece, nullptr)->remove();
}
