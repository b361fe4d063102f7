/*
 * Six building-site scenes follow one another, and makeBg builds the one for stageIndex: digging,
 * loading, pumping, wiping, the arrival and the house. A scene puts its own figures into worker
 * and helper and moves on through nextStage when its work or its animation is done. taskCount and
 * touchEnabled are shared, so makeBg resets both before it builds, and startStage opens touch
 * again. The house is played twice: after the first pass built calls makeBg directly, without a
 * new stage, and after the second it ends the game.
 */
#include "Bexa/job/GameHeavyEquipment.h"
#include "layer/SketchLayer.h"
#include "layer/StickerLayer.h"
#include "task/Motions.h"

const InMenu<GameHeavyEquipment> inMenu{Theme::Bexa, 0, 3};

namespace {
constexpr int digs = 5, stickerCount = 6;
constexpr float reach = 200;
constexpr Point pileAt{595, H - 495}, truckAt{839, H - 311}, oilFull{311, H - 482};
constexpr Color barColour{0, 0, 0, 127};
constexpr float barSpots[] = {150, 322, 512, 691, 881};
constexpr Point truckSpots[] = {{678, H - 354}, {758, H - 390}, {645, H - 387}, {703, H - 396}, {803, H - 404}};

// The first pass builds a house of bare parts. These are the targets of the second, which paints them in another order.
struct Pass {
    // Letters of picture series. The first pass's placed letter comes back as the second's target,
    // c for house 6 and b for house 7, so a change to one needs the other.
    char inBar, placed, target;
    // By slot in the bar, the number of the part, from 1. In house 6 the second pass starts with
    // part 2, so its first sticker belongs at partAt[1], {293, H - 386}.
    int part[stickerCount];
    float barX[stickerCount];
};
struct {
    int number;
    Point workerAt, helperAt, partAt[stickerCount];
    Pass passes[2];
} constexpr houses[] = {
    {6, {917, H - 420}, {114, H - 390}, {{693, H - 202}, {293, H - 386}, {511, H - 386}, {342, H - 160}, {730, H - 386}, {512, H - 270}},
     {{'f', 'c', 'a', {1, 2, 3, 4, 5, 6}, {78, 185, 340, 516, 623, 843}}, {'g', 'b', 'c', {2, 6, 5, 4, 1, 3}, {52, 261, 474, 586, 739, 913}}}},
    {7, {123, H - 414}, {915, H - 412}, {{405, H - 400}, {272, H - 345}, {513, H - 165}, {619, H - 400}, {758, H - 345}, {512, H - 269}},
     {{'f', 'b', 'a', {1, 2, 3, 4, 5, 6}, {98, 205, 353, 546, 654, 851}}, {'g', 'c', 'b', {2, 1, 6, 5, 3, 4}, {64, 176, 407, 590, 733, 930}}}},
};
}

bool GameHeavyEquipment::init() {
    if (!BexaGame::init({.sheets = {"data_item"}})) return false;
    variant = 1;                                       // so the garage is built first
    return true;
}

void GameHeavyEquipment::initGame() {
    StagedJob::initGame();
    isSecondPass = false;
}

void GameHeavyEquipment::makeBg() {
    // Counts digs, loaded parts or placed stickers, depending on the stage. The second pass of the
    // house comes through here as well and needs it at 0, as built is called when it is exactly 6.
    taskCount = 0;
    oilSoundId = effects::none;
    touchEnabled = false;
    switch (stageIndex) {
    case Digging: return makeDigging();
    case Loading: return makeLoading();
    case Pumping: return makePumping();
    case Wiping: return makeWiping();
    case Arriving: return makeArriving();
    case Building: return makeBuilding();
    }
}

void GameHeavyEquipment::nextStage() { nextField({.wait = 3.5f, .lighten = 1.5f, .buildAfter = 0.5f, .swapped = [this] { startStage(); }}); }

void GameHeavyEquipment::startStage() {
    if (stageIndex != Wiping && stageIndex != Arriving) narrateAfter(1, stageIndex + 1);
    touchEnabled = true;
}

void GameHeavyEquipment::addChild(const char* name, Point at, int z) {
    helper = addFigure(name, at, z);
    wearFace(helper, "face0_0", 4);
}

void GameHeavyEquipment::endGame() {
    log("endGame");
    initEndingScene();
}

// ---- the digger empties the pit

void GameHeavyEquipment::makeDigging() {
    field->add(backdrop("heavy_1_back.png"));
    worker = addFigure("heavy_1_b", {231, H - 258}, 2);
    addChild("heavy_1_c", {905, H - 325}, 2);
    auto pile = field->add(Sprite::frame("heavy_1_a_1.png"), pileAt);
    pile->run(pulseInTurn(0, 1.06f));
    field->add(Sprite::frame("heavy_1_d_1.png"), {512, H - 511}, 2);
    // pit is a copy of the pile's box from before the first dig. The picture sinks with every dig,
    // but the place to touch stays the same.
    listen({[=, this, pit = pile->box()](Point at) {
        if (worker->box().has(at) || pit.has(at)) dig(pile);
        return true;
    }});
    after(1, [this] { startStage(); });
}

void GameHeavyEquipment::dig(Sprite* pile) {
    touchEnabled = false;
    playPack("snd_lumio_{}.mp3", dice(2) + 1);
    playPack("snd_dig.mp3");
    sparkle(field, pileAt, {100, 100}, BlingBling::Stars, 1, 100);
    // A fifth of the height at a time, so after five digs the pile has sunk by all of it.
    pile->run(sequence(wait(0.6f), moveBy(0.5f, {0, -pile->size.height / digs})));
    helper->playAfresh("2", false, 10);
    afterLoops(helper, 10, 1, [child = helper.get()] { child->play("1", true); });
    worker->playAfresh("2", false, 1);
    afterLoops(worker, 1, 1, [this] {
        // At the fifth dig this is 5 < 5, so touch stays off and a sixth can't start while the
        // stage changes.
        touchEnabled = ++taskCount < digs;
        if (touchEnabled) return worker->play("1", true);
        worker->play("3", true);
        helper->play("2", true);
        playPack("snd_lumio_success.mp3");
        sparkle(stage, pileAt, {490, 178}, BlingBling::Twinkles, 1, 100);
        nextStage();
    });
}

// ---- five parts go onto the truck, and with it to the lift

void GameHeavyEquipment::makeLoading() {
    field->add(backdrop("heavy_2_back.png"));
    addChild("heavy_2_e", {941, H - 371}, 0);            // stands back: the truck comes by
    worker = addFigure("heavy_2_a", truckAt);
    lift = field->add(Sprite::frame("heavy_2_c_1.png"), {224, H - 455}, 1);
    field->add(Sprite::frame("heavy_2_c_2.png"), {224, H - 241}, 2);
    auto arrow = field->add(Sprite::frame("arrow_pink.png"), {780, H - 240}, 4);
    arrow->visible = false;
    arrow->run(sequence(wait(4), show(), [arrow] { arrow->run(beckon()); }));
    partBar = field->add(ColorLayer::create(barColour, {W, 120}), {}, 4);
    loadNode = field->add(Node::create(), truckAt, 1);
    // The load isn't a child of the truck. At the end of each loop on track 0 its tremble starts
    // again from truckAt, which keeps the two in step and lets no drift add up.
    worker->onComplete([load = loadNode.get()](const TrackTime& t) {
        if (t.track != 0) return;
        load->stopActions();
        load->position = truckAt;
        load->run(tremble({0, 7.49f}, 0.5f, 1));
    });

    parts.clear();
    for (float x : barSpots) parts.push_back(partBar->add(Sprite::frame("heavy_2_d_{}.png", parts.size() + 1), {x, 60}));
    auto isNear = [truck = worker.get()](int, Point at) { return at.distance(truckAt) <= reach || truck->box().has(at); };
    drag = Drag({.picked = [=, this](int) {
                     playThemeEffect("snd_click.mp3");
                     for (auto& part : parts) part->stopActions(), part->scale = 1;
                     arrow->stopActions();
                     arrow->visible = false;
                 },
                 .hover = isNear,
                 .drop = [=, this, all = parts](int i, Point at) {
                     // Touch stays off while a rejected part is on its way, until .home switches
                     // it on again. For an accepted part, load decides.
                     touchEnabled = false;
                     if (!isNear(i, at)) return false;
                     playPackAfter(0.36f, fmt::format("snd_load_{}.mp3", i + 1));   // as it lands
                     // all keeps the five parts in their first order, while load takes them out of
                     // parts. Once the first is loaded, parts[1] is the third part, but all[1] is
                     // still the second, which i means.
                     return load(all[i]);
                 },
                 .home = [this](int) { touchEnabled = true, invite(parts); }});
    for (auto& part : parts) drag.add(part);
    invite(parts);
    listen(drag);
}

bool GameHeavyEquipment::load(Sprite* part) {
    Point spot = truckSpots[taskCount++];
    sparkle(stage, spot);
    // The spot is turned into the load's own coordinates, so the part moves with the load from now
    // on, and it starts 50 higher. With the load at truckAt, the first spot gives {678 - 839, -354
    // + 311 + 50} = {-161, 7}, and the part drops to {-161, -43}.
    loadNode->add(Sprite::of(part->picture()), spot - loadNode->position + Point(0, 50))->run(moveBy(1, {0, -50}).bounceOut());
    part->visible = false;
    std::erase_if(parts, [=](auto& one) { return one.get() == part; });
    invite(parts);
    touchEnabled = !parts.empty();
    if (parts.empty()) {
        partBar->run(sequence(wait(1), fadeOut(1), removeSelf()));
        after(2, [this] { driveToLift(); });
    }
    return true;
}

void GameHeavyEquipment::driveToLift() {
    playPack("snd_teskel_move.mp3");
    worker->playAfresh("2", true, 1);
    loadNode->stopActions();
    // The tremble may have stopped halfway, so the height is put back before load and truck go the
    // same distance in the same time.
    loadNode->position.y = truckAt.y;
    loadNode->run(moveBy(3, {-493, 0}));
    worker->run(sequence(moveBy(3, {-493, 0}), wait(0.3f), moveBy(1.8f, {300, 0}), [this] {
        sparkleAllOver(stage, 1.5f, 100);
        playPack("snd_teskel_success.mp3");
        worker->playAfresh("3", true, 1);
        helper->playAfresh("2", true);
        auto rise = sequence(wait(0.5f), moveBy(3, {0, 500}));
        lift->run(rise);
        loadNode->run(rise);
        after(1.5f, [this] { nextStage(); });
    }));
}

// ---- the tanker pumps while it is held

void GameHeavyEquipment::makePumping() {
    enum { Idle = 1, Starting, Running, Stopping };   // its tracks
    field->add(backdrop("heavy_3_back.png"));
    worker = addFigure("heavy_3_c", {692, H - 381}, 1, Idle);
    addChild("heavy_3_d", {392, H - 304}, 0);
    oil = field->add(Sprite::frame("heavy_3_a_1.png"), oilFull);
    // The oil starts one picture height below its full place and rises as the gauge fills.
    oil->position.y -= oil->size.height;
    field->add(Sprite::frame("heavy_3_b.png"), {512, H - 581}, 1);
    auto tube = field->add(Sprite::frame("heavy_3_e_1.png"), {488, H - 151}, 1);
    auto gauge = tube->add(makeBar("heavy_3_e_2.png"), tube->middle());
    for (auto badge : {"heavy_3_e_3.png", "heavy_3_e_4.png"}) tube->add(Sprite::frame(badge), {0, tube->middle().y}, 1);

    worker->onComplete([=, this, tanker = worker.get()](const TrackTime& t) {
        if (t.track == Stopping) tanker->playAfresh("1", true, Idle);
        if (t.track != Starting) return;
        tanker->playAfresh("3", true, Running);
        oilSoundId = playEffect(pack("snd_yarro_oil.mp3"), true);
        // What is left of the gauge sets the time for gauge and oil alike: a full run takes 8
        // seconds, and from 25 percent it is 75 * 8 / 100 = 6. As .ended stops both at once, the
        // next hold goes on from there and they still arrive together.
        float seconds = (100 - gauge->percent) * 8 / 100;
        gauge->run(sequence(progressTo(seconds, 100), [this] { finishPumping(); }));
        oil->run(moveTo(seconds, oilFull));
        oil->run(flipBook("heavy_3_a_{}.png", {1, 2}, 0.3f));
    });
    listen({.began = [this](Point at) {
                if (!worker->box().has(at)) return false;
                worker->playAfresh("2", false, Starting);
                return true;
            },
            .ended = [=, this] {
                // This also drops the finishPumping that waits behind the gauge's progress.
                gauge->stopActions();
                oil->stopActions();
                worker->playAfresh("4", false, Stopping);
                stopSound(oilSoundId);
            }});
}

void GameHeavyEquipment::finishPumping() {
    touchEnabled = false;
    // The flip between frames 1 and 2 has to stop first, or it could replace frame 3.
    oil->stopActions();
    oil->showFrame("heavy_3_a_3.png");
    stopSound(oilSoundId);
    worker->playAfresh("1", true);
    sparkleAfter(1, stage, oilFull, {560, 148}, BlingBling::Twinkles, 1.5f, 100);
    after(1, [this] {
        playPack("snd_yarro_success.mp3");
        worker->playAfresh("5", true);
        helper->playAfresh("3", true);
        after(1, [this] { nextStage(); });
    });
}

// ---- the bricks are rubbed free, and brought to the site

void GameHeavyEquipment::makeWiping() {
    auto back = packSprite("heavy_4_back.png");
    // Rows of height, first x and number of points, 66 apart: 10 + 8 + 6 + 4 = 28, and needed asks
    // for all of them. A row begins 66 further right than the one below and has two points fewer,
    // so it also ends 66 sooner: 778.5, then 712.5.
    auto points = checkPoints({{H - 386.5f, 184.5f, 10}, {H - 315.5f, 250.5f, 8}, {H - 248.5f, 316.5f, 6}, {H - 176.5f, 382.5f, 4}}, 66);
    auto wipe = host(field->add(SketchLayer::create({.background = back, .picture = Sprite::frame("heavy_4_c_1.png"),
                                                     .cover = Sprite::frame("heavy_4_c_2.png"), .position = {483, H - 279},
                                                     .points = points, .needed = int(points.size())}),
                                {W - back->size.width, 0}, 1), [this] { nextStage(); });
    // Nothing can be wiped while the layer is on its way. It starts shifted left by what the
    // background is wider than the screen, at -600 for 600 more than W, and slides to 0 after 6
    // seconds; drawing opens when it is there, 7.5 seconds in.
    wipe->setDrawEnable(false);
    wipe->add(Sprite::frame("heavy_4_b_1.png"), {482, H - 515}, 1);
    worker = wipe->add(packSkeleton("heavy_4_a"), {1216, H - 345});
    worker->play("1", true);
    wipe->run(sequence(wait(3), [this] { playPack("snd_dravo_power.mp3"); }, wait(3), moveTo(1.5f, {}), [=, this] {
        narrateAfter(1, 4);
        wipe->setDrawEnable(true);
        worker->clear();
        worker->toSetupPose();
    }));
}

void GameHeavyEquipment::makeArriving() {
    field->add(backdrop("heavy_5_back.png"));
    worker = field->add(packSkeleton("heavy_5_a"));
    worker->visible = false;
    // Poses the figure without moving time on, so that its box is worked out before the width is
    // read.
    worker->advance(0);
    float length = worker->box().width;
    // Placed half its length left of the edge and later moved by the whole length: a width of 600
    // goes from -300 to 300.
    worker->position = {-length / 2, H - 325};
    addChild("heavy_5_c", {836, H - 464}, 0);
    field->add(Sprite::frame("heavy_5_b.png"), {339, H - 511});
    auto setOff = [this] {
        playPack("snd_dravo_move.mp3");
        worker->play("1", true);
    };
    auto arrive = [this] {
        worker->playAfresh("2", true);
        playThemeEffect("twinkle.mp3");
        playPack("snd_dravo_good.mp3");
        helper->playAfresh("2", true);
    };
    worker->run(sequence(wait(4), setOff, show(), moveBy(2.6f, {length, 0}), arrive, wait(3.5f), [this] { nextStage(); }));
}

// ---- the house

void GameHeavyEquipment::makeBuilding() {
    auto& house = houses[variant];
    auto& pass = house.passes[isSecondPass];
    auto back = packSprite("heavy_{}_back.png", house.number);
    worker = back->add(packSkeleton("heavy_{}_d", house.number), house.workerAt);
    helper = back->add(packSkeleton("heavy_{}_e", house.number), house.helperAt);
    worker->play("1", true);
    helper->play("1", true);

    auto picture = [&](char letter, int n) { return Sprite::frame("heavy_{}_{}_{}.png", house.number, letter, n); };
    std::vector<Sticker> stickers;
    // In the bar and once placed, a sticker's picture is numbered by its slot, but its target and
    // its place go by the part number.
    for (int i = 0; i < stickerCount; i++)
        stickers.push_back({picture(pass.inBar, i + 1), picture(pass.placed, i + 1), picture(pass.target, pass.part[i]),
                            {pass.barX[i], 60}, house.partAt[pass.part[i] - 1]});
    auto layer = host(field->add(StickerLayer::create({.background = back, .barColour = barColour, .stickers = stickers})));
    layer->setBling(house.number == 7);
    layer->actionFormat = [this](Node*) { if (++taskCount == stickerCount) built(); };
}

void GameHeavyEquipment::built() {
    playPack("snd_sticker_1.mp3");
    worker->playAfresh("2", true, 2);
    helper->playAfresh("2", true);
    sparkleAllOver(stage, 1, 999);
    afterLoops(worker, 2, 2, [this] {
        if (isSecondPass) return void(after(1.5f, [this] { endGame(); }));
        worker->playAfresh("1", true);
        helper->playAfresh("1", true);
        after(1, [this] {
            // Has to be set before makeBg, as makeBuilding picks its pass by it. stageIndex is
            // unchanged, so makeBg comes back to the house.
            isSecondPass = true;
            field->removeChildren();
            makeBg();
        });
    });
}
