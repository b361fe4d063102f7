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

bool ColorGame::init() { return BexaGame::init({.itemSlots = 4}); }

// The first title shows the way home, too. In all colours but the first it has the tune of the play.
void ColorGame::buildPlay() {
    bool isFirst = std::exchange(isFirstTitle, false);
    customs.music.opening = isFirst && Util::gameIndex > 0 ? "play0.mp3" : "intro_color.mp3";
    showHomeButton(isFirst);
    homeMenu->z = 100;
}

void ColorGame::showGetItemPopup(Ref<Frame> card, int value) {
    playPack("card.mp3");
    BexaGame::showGetItemPopup(card, value);
}

// Each stage lies below the one before it, and waits to the right of the screen for its turn.
void ColorGame::initGame() {
    homeMenu->z = 98;
    forgetStages();
    stageIndex = Colouring;
    for (int i = 0; i <= showStage(); i++) stageLayers.push_back(stage->add(Layer::create(), {i == Colouring ? 0 : W, 0}, showStage() - i));
}

void ColorGame::forgetStages() {
    stageLayers.clear();
    now = nullptr;
    movingStrip = nullptr;
}

void ColorGame::makeBg() {
    makeColouring();
    now->open();
    after(1, [this] { playNarration(pack("narr_1_0.mp3")); });
}

// The course of a play

void ColorGame::driveOn() {
    driveThroughTheLand();
    after(6, [this] { winCard(1); });
    auto next = leaveStage(0);
    next->run(sequence(wait(6), buildStage(), fadeInStage(next), [this] { openStickers(); }));
}

void ColorGame::openStickers() {
    now->open();
    playNarration(pack("narr_2_0.mp3"));
}

void ColorGame::endStickers() {
    winCard(2);
    auto next = leaveStage(3.5f);
    next->run(sequence(buildStage(), fadeInStage(next), [this] { openPicking(); }));
}

void ColorGame::openPicking() {
    now->open();
    playNarration(pack("narr_3_{}.mp3", stageIndex - FirstPicking));
}

void ColorGame::endPicking() {
    if (stageIndex + 1 < showStage()) {
        leaveStage(2)->run(sequence(wait(2.5f), buildStage(), place({}), wait(1.5f), [this] { openPicking(); }));
        return;
    }
    winCard(3);
    leaveStage(3.5f)->run(sequence(wait(table.showBuiltAfter), buildStage(), place({}), wait(6.5f - table.showBuiltAfter),
                                   [this] { now->open(); }));
}

void ColorGame::endShow() {
    winCard(4);
    after(5, [this] {
        endGame();
        forgetStages();
    });
}

// From stage to stage

Action ColorGame::buildStage() {
    return [this] {
        if (stageIndex == Stickers) makeStickers();
        else if (stageIndex == showStage()) putUp(make<BubbleShow>(table.show), &ColorGame::endShow);
        else putUp(makePicking(table.pickings[stageIndex - FirstPicking]), &ColorGame::endPicking);
    };
}

Ref<PickingStage> ColorGame::makePicking(const ColorTable::Picking& one) { return one.stage ? one.stage(one) : make<PickingStage>(one); }

void ColorGame::putUp(Ref<Stage> next, void (ColorGame::*whenOver)()) {
    now = next;
    now->gamePath = gamePath;
    now->over = [=, this] { (this->*whenOver)(); };
    stageLayers[stageIndex]->add(now)->build();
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

// Colouring

void ColorGame::makeColouring() {
    auto& vehicle = table.vehicles[variant];
    auto points = checkPoints(vehicle);
    putUp(SketchLayer::create({.background = packSprite("1_back_1.jpg"), .picture = packSprite(vehicle.picture),
                               .cover = packSprite(vehicle.outline), .position = vehicle.at, .points = points,
                               .needed = int(points.size()) - table.margin}), &ColorGame::wakeVehicle);
    stageLayers[Colouring]->add(packSprite("sub.png"), {W, 0}, 1)->anchor = {1, 0};
}

// The picture comes alive, jumps twice, and drives off.
void ColorGame::wakeVehicle() {
    auto& vehicle = table.vehicles[variant];
    now->child(SketchLayer::PictureTag)->remove();
    auto car = now->add(packSkeleton(vehicle.skeleton), vehicle.at + vehicle.skeletonOffset, 5);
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
        car->run(sequence(moveTo(2, {1300, car->position.y}), [this] { driveOn(); }, removeSelf()));
    });
}

void ColorGame::makeMoveBg() {
    movingStrip = stage->add(backdrop("1_back_2.jpg"), {W, 0}, stageLayers[Colouring]->z);
    movingStrip->add(backdrop("1_back_2.jpg"), {movingStrip->size.width, 0});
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

void ColorGame::makeStickers() {
    auto& sheet = table.stickerSheets[sheetVariant()];
    std::vector<Sticker> stickers;
    for (auto& one : sheet.stickers)
        stickers.push_back({Sprite::frame(one.piece), Sprite::frame(one.moving), Sprite::frame(one.target), one.inBar, one.at});
    putUp(StickerLayer::create({.background = packSprite("2_back_{}.jpg", sheetVariant() + 1), .barFrame = sheet.bar,
                                .stickers = stickers}), &ColorGame::wakeStickers);
}

void ColorGame::wakeStickers() {
    auto& sheet = table.stickerSheets[sheetVariant()];
    playPack(table.vehicles[sheetVariant()].cheer);
    auto placed = static_cast<StickerLayer&>(*now).getMoveItemList();
    for (int i = 0; i < int(placed.size()); i++) {
        auto& one = sheet.stickers[i];
        auto name = fmt::format(fmt::runtime(table.stickerSkeleton), sheetVariant() + 1, one.letter);
        log("json === {}", pack(name + ".json"));
        auto alive = now->add(packSkeleton(name), placed[i]->position + one.skeletonOffset, 5);
        placed[i]->remove();
        alive->play(table.stickerAnimation, true);
        if (i == sheet.lead) hearHops(alive, 2, 0);
    }
    after(2.5f, [this] { endStickers(); });
}
