#include "Bexa/colour/ColorGame.h"
#include "layer/SketchLayer.h"
#include "layer/StickerLayer.h"

namespace {
std::vector<Point> checkPoints(const ColorTable::Vehicle& vehicle) {
    constexpr int cell = 56;
    std::vector<Point> points;
    for (int row = 0; row < int(vehicle.grid.size()); row++)
        for (int column = 0; column < int(vehicle.grid[row].size()); column++)
            if (vehicle.grid[row][column] == 'X') points.push_back(vehicle.gridCorner + Point(cell * column, -cell * row));
    return points;
}

void addShadow(Skeleton* car, const ColorTable::Shadow& look) {
    if (look.frame.empty()) return;
    car->advance(0);
    auto box = car->box();
    auto shadow = car->add(Sprite::frame(look.frame), Point(0, -box.height / 2) + look.offset, -1);
    if (look.isAsWide && shadow->size.width > 0) shadow->scale = box.width / shadow->size.width - look.narrower;
}
}

bool ColorGame::init() {
    if (!GameScene::init({.itemSlots = 4})) return false;
    variant = dice(2);
    return true;
}

// The way home stands on the first title, too. That of all colours but the first has another tune.
void ColorGame::buildPlay() {
    bool isFirst = std::exchange(isFirstTitle, false);
    customs.music.opening = isFirst && Util::gameIndex > 0 ? "play0.mp3" : "intro_color.mp3";
    showHomeButton(isFirst);
    homeMenu->z = 100;
}

void ColorGame::showGetItemPopup(Ref<Frame> card, int value) {
    playPack("card.mp3");
    GameScene::showGetItemPopup(card, value);
}

void ColorGame::gameBegin() {
    homeMenu->z = 98;
    initGame();
    makeBg();
    after(1, [this] { playNarration(pack("narr_1_0.mp3")); });
}

// Each stage lies below the one before it, and waits to the right of the screen for its turn.
void ColorGame::initGame() {
    stageIndex = Colouring;
    variant = 1 - variant;
    picking = nullptr;
    bubbleShow = nullptr;
    stageLayers.clear();
    for (int i = 0; i <= showStage(); i++) stageLayers.push_back(stage->add(Layer::create(), {i == Colouring ? 0 : W, 0}, showStage() - i));
}

void ColorGame::makeBg() {
    Layer* layer = stageLayers[stageIndex];
    if (stageIndex == Colouring) makeColouring(layer);
    else if (stageIndex == Stickers) makeStickers(layer);
    else if (stageIndex == showStage()) putUp(layer, bubbleShow = make<BubbleShow>(table.show), ShowDone);
    else makePicking(layer, table.pickings[stageIndex - FirstPicking]);
}

void ColorGame::makePicking(Layer* layer, const ColorTable::Picking& one) {
    putUp(layer, picking = one.stage ? one.stage(one) : make<PickingStage>(one), PickingDone);
}

void ColorGame::putUp(Layer* on, Stage* next, Step whenOver) {
    next->gamePath = gamePath;
    next->over = [=, this] { callBackWithNo(whenOver); };
    on->add(next)->build();
}

void ColorGame::callBackWithNo(int step) {
    Action build = [this] { makeBg(); };
    switch (step) {
        case Colour:
            format->open();
            break;
        case Drive: {
            driveThroughTheLand();
            after(6, [this] { winCard(1); });
            auto next = leaveStage(0);
            next->run(sequence(wait(6), build, fadeInStage(next), send(Stick)));
            break;
        }
        case Stick:
            format->open();
            playNarration(pack("narr_2_0.mp3"));
            break;
        case StickersDone: {
            winCard(2);
            auto next = leaveStage(3.5f);
            next->run(sequence(build, fadeInStage(next), send(Pick)));
            break;
        }
        case Pick:
            picking->open();
            playNarration(pack("narr_3_{}.mp3", stageIndex - FirstPicking));
            break;
        case PickingDone:
            if (stageIndex + 1 < showStage()) {
                leaveStage(2)->run(sequence(wait(2.5f), build, place({}), wait(1.5f), send(Pick)));
                break;
            }
            winCard(3);
            leaveStage(3.5f)->run(sequence(wait(table.showBuiltAfter), build, place({}), wait(5.5f - table.showBuiltAfter), send(ShowStands)));
            break;
        case ShowStands:
            run(sequence(wait(1), send(OpenShow)));
            break;
        case OpenShow:
            bubbleShow->open();
            break;
        case ShowDone:
            winCard(4);
            after(5, [this] { endGame(); });
            break;
    }
}

// The stage fades away after so many seconds. Hands back the next, which is still empty.
Layer* ColorGame::leaveStage(float after) {
    Layer* old = stageLayers[stageIndex];
    old->run(sequence(wait(after), fadeAway(old), removeSelf()));
    return stageLayers[++stageIndex];
}

Action ColorGame::fadeInStage(Layer* layer) {
    return sequence([=, this] { fadeAll(layer, true, 0); }, wait(3.5f), place({}), appear(layer));
}

void ColorGame::endGame() {
    initEndingScene();
    stageLayers.clear();
    format = nullptr;
    movingStrip = nullptr;
    picking = nullptr;
    bubbleShow = nullptr;
}

// Colouring

void ColorGame::makeColouring(Layer* layer) {
    auto& vehicle = table.vehicles[variant];
    auto points = checkPoints(vehicle);
    format = layer->add(SketchLayer::create({.background = packSprite("1_back_1.jpg"), .picture = packSprite(vehicle.picture),
                                             .cover = packSprite(vehicle.outline), .position = vehicle.at, .points = points,
                                             .needed = int(points.size()) - table.margin}));
    format->over = [this] { wakeVehicle(); };
    layer->add(packSprite("sub.png"), {W, 0}, 1)->anchor = {1, 0};
    run(sequence(wait(1), send(Colour)));
}

// The picture comes alive, jumps twice, and drives off.
void ColorGame::wakeVehicle() {
    auto& vehicle = table.vehicles[variant];
    format->child(SketchLayer::PictureTag)->remove();
    auto car = format->add(packSkeleton(vehicle.skeleton), vehicle.at + vehicle.skeletonOffset, 5);
    auto play = [car, &vehicle](const std::string& animation, int track) {
        car->playAfresh(animation, true, track);
        if (!vehicle.hiddenSlot.empty()) car->setSlotAlpha(vehicle.hiddenSlot, 0);
    };
    play(table.jumping, 1);
    playPack(vehicle.cheer);
    makeMoveBg();
    car->onComplete([=, this](const TrackTime& time) {
        if (time.track != 1) return;
        if (time.loops != 2) return void(playThemeEffect("snd_jump.mp3"));
        playPack("snd_car_start.mp3");
        play(table.driving, 0);
        car->run(sequence(moveTo(2, {1300, car->position.y}), send(Drive), removeSelf()));
    });
}

void ColorGame::makeMoveBg() {
    movingStrip = stage->add(packSprite("1_back_2.jpg"), {W, 0}, stageLayers[Colouring]->z);
    movingStrip->anchor = {};
    movingStrip->add(packSprite("1_back_2.jpg"), {movingStrip->size.width, 0})->anchor = {};
    fadeAll(movingStrip, true, 0);
}

void ColorGame::driveThroughTheLand() {
    movingStrip->position = {};
    movingStrip->run(moveBy(11.5f, {-2500, 0}));
    movingStrip->run(sequence(appear(movingStrip), wait(7.5f), fadeAway(movingStrip), removeSelf()));

    auto& vehicle = table.vehicles[variant];
    auto car = stage->add(packSkeleton(vehicle.skeleton), {-200, 200}, 5);
    addShadow(car, vehicle.shadow);
    car->scale = 0.5f;
    car->play(table.driving, true);
    car->run(sequence(wait(2.5f), [this] { playPack("snd_car_start.mp3"); }, moveTo(3.5f, {W / 2, 200}), wait(3.5f), fadeAway(car), removeSelf()));
}

// Stickers

void ColorGame::makeStickers(Layer* layer) {
    auto& sheet = table.stickerSheets[sheetVariant()];
    std::vector<Sticker> stickers;
    for (auto& one : sheet.stickers)
        stickers.push_back({Sprite::frame(one.piece), Sprite::frame(one.moving), Sprite::frame(one.target), one.inBar, one.at});
    format = layer->add(StickerLayer::create({.background = packSprite("2_back_{}.jpg", sheetVariant() + 1), .barFrame = sheet.bar,
                                              .stickers = stickers}));
    format->over = [this] { wakeStickers(); };
}

void ColorGame::wakeStickers() {
    auto& sheet = table.stickerSheets[sheetVariant()];
    playPack(table.vehicles[sheetVariant()].cheer);
    auto placed = static_cast<StickerLayer&>(*format).getMoveItemList();
    for (int i = 0; i < int(placed.size()); i++) {
        auto& one = sheet.stickers[i];
        auto name = fmt::format(fmt::runtime(table.stickerSkeleton), sheetVariant() + 1, one.letter);
        auto alive = format->add(packSkeleton(name), placed[i]->position + one.skeletonOffset, 5);
        placed[i]->remove();
        alive->play(table.stickerAnimation, true);
        if (i == sheet.lead) hearHops(alive, 2, 0);
    }
    run(sequence(wait(2.5f), send(StickersDone)));
}
