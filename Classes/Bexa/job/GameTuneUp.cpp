#include "Bexa/job/GameTuneUp.h"
#include "layer/SketchLayer.h"
#include "task/Motions.h"

const InMenu<GameTuneUp> inMenu{Theme::Bexa, 0, 9};

namespace {
constexpr float driveDistance = 1500;
constexpr Point scannerStop{729, H - 254};
constexpr Point troubles[2][3] = {{{812, H - 234}, {564, H - 435}, {884, H - 383}}, {{550, H - 254}, {761, H - 412}, {915, H - 295}}};
struct {
    char letter;
    const char* wiper;
    Point at, wiperAt, firstPoint;
    int rows;
} constexpr windscreens[] = {{'a', "2_b", {513, H - 278}, {515, H - 511}, {28, H - 446}, 7},
                             {'c', "2_d", {516, H - 272}, {517, H - 518}, {39, H - 436}, 6}};
constexpr Point dirtPlaces[] = {{215, H - 360}, {388, H - 485}, {542, H - 327}, {715, H - 514}, {936, H - 398}, {712, H - 342}, {887, H - 233}};
constexpr Point boltPlaces[] = {{176, H - 63}, {607, H - 63}, {937, H - 48}, {151, H - 202}, {607, H - 202}, {777, H - 313}, {974, H - 227}};
constexpr Point boltHead{-47, -60};                   // in its picture
}

void GameTuneUp::makeBg() {
    effectId = effects::none;
    switch (stageIndex) {
    case Inspection: return makeInspection();
    case Windscreen: return makeWindscreen();
    case Engine: return variant == 0 ? makeRubbing() : makeOiling();
    case Stickers: return makeStickers();
    case Foam: return makeWash();
    }
}

void GameTuneUp::cardAnimation(const std::string& frameName) {
    touchEnabled = false;
    showGetItemPopup(sheets::find(frameName), 0);
    if (stageIndex == Rinse) return void(after(4, [this] { endGame(); }));
    stopSound(effectId);
    nextField({.wait = 4, .lighten = 1, .z = 100, .buildAfter = 1, .done = [this] {
        touchEnabled = true;
        if (stageIndex == Windscreen) playPack("snd_2_{}_start.mp3", variant + 1);
        if (stageIndex == Foam) playPack("snd_4_{}_start.mp3", variant + 1);
    }});
}

void GameTuneUp::cardAfter(float seconds, const std::string& frameName) {
    after(seconds, [=, this] { cardAnimation(frameName); });
}

void GameTuneUp::sayAfter(float seconds, const std::string& file) {
    after(seconds, [=, this] { playNarration(pack(file)); });
}

void GameTuneUp::takeTool(bool inHand) {
    toolAtRest->visible = !inHand;
    toolInHand->visible = inHand;
}

void GameTuneUp::putToolsAway() {
    stopSound(effectId);
    touchEnabled = false;
    toolAtRest->remove();
    toolInHand->remove();
}

// ---- the inspection

void GameTuneUp::makeInspection() {
    field->add(backdrop("repair_1_back.png"));
    auto mechanic = addFigure("1_f", {-235, H - 455}, 2), desk = addFigure("1_g", {309, H - 462}, 2);
    auto arrow = field->add(Sprite::frame("arrow_pink.png"), {345, H - 360}, 1);
    arrow->visible = false;
    bus = addFigure(variant == 0 ? "1_a" : "1_b", {driveDistance + 722, H - 346});
    auto towTruck = addFigure("1_f2", {driveDistance + 455, H - 420}, 1);
    makeScanner(desk, mechanic, arrow);

    auto begin = [=, this] {
        narrateAfter(1, 1);
        arrow->visible = true;
        arrow->run(beckon());
        touchEnabled = true;
        mechanic->run(moveBy(1.5f, {300, 0}));
    };
    auto unhook = [=, this] {
        bus->clear();
        bus->toSetupPose();
        towTruck->playAfresh("2", false, 1);
        afterLoops(towTruck, 1, 1, [=] { towTruck->run(sequence(moveBy(2, {-1000, 0}), begin, removeSelf())); });
    };
    auto driveIn = sequence(wait(1), moveBy(3, {-driveDistance, 0}));
    bus->run(driveIn);
    towTruck->run(sequence(driveIn, unhook));
    sayAfter(2.4f, "snd_1_move.mp3");
}

void GameTuneUp::makeScanner(Skeleton* desk, Skeleton* mechanic, Sprite* arrow) {
    enum { Pressing = 2, Lifting = 4 };                // the desk's tracks
    scannerRest = scannerStop + Point(0, 700);
    auto scanner = field->add(Sprite::frame("repair_1_d_1.png"), scannerRest, 3);
    auto window = field->add(Clip::create(Sprite::frame("repair_1_d_1.png"), 0), {}, 4);
    window->add(Sprite::frame("repair_1_{}_2.png", "de"[variant]), {721, H - (variant == 0 ? 336 : 339)});
    auto cover = field->add(Sprite::frame("repair_1_d_6.png"), {}, 5);
    auto follow = [=](float) {
        window->stencil->position = scanner->position;
        cover->position = scanner->position - Point(0, 72);
    };
    follow(0);
    window->everyStep(follow);

    desk->onComplete([desk](const TrackTime& t) {
        if (t.track == Lifting) desk->playAfresh("1", true);
        if (t.track == Pressing) desk->playAfresh("3", true);
    });
    auto arrive = [=, this] {
        desk->playAfresh("5", true);
        mechanic->playAfresh("2", true);
        scanner->run(tremble({0, -5}, 0.1f, 3));
        showTroubles();
    };
    listen({.began = [=, this](Point) {
                scanner->stopActions();
                scanner->position = scannerRest;
                scanner->run(sequence(wait(0.3f), moveTo((scannerRest.y - scannerStop.y) / 200, scannerStop), arrive));
                desk->playAfresh("2", false, Pressing);
                playPack("snd_1_start.mp3");
                loopEffect("snd_1_down.mp3");
                arrow->visible = false;
                return true;
            },
            .ended = [=, this] {
                stopSound(effectId);
                desk->playAfresh("4", false, Lifting);
                scanner->stopActions();
                scannerRest = scanner->position;
                scanner->run(tremble({0, -10}, 0.1f, 1));
            }});
}

void GameTuneUp::showTroubles() {
    touchEnabled = false;
    stopSound(effectId);
    loopEffect("snd_1_success.mp3");
    sayAfter(4, "snd_exam2.mp3");
    for (int i = 0; int number : {5, 3, 4}) {
        auto mark = field->add(Sprite::frame("repair_1_{}_{}.png", "de"[variant], number), troubles[variant][i], 5);
        mark->visible = false;
        mark->run(sequence(wait(0.8f + 0.2f * i++), show()));
    }
    cardAfter(2, fmt::format("1_{}.png", variant + 1));
}

// ---- the windscreen

void GameTuneUp::makeWindscreen() {
    auto& screen = windscreens[variant];
    std::vector<Row> rows;
    for (int i = 0; i < screen.rows; i++) rows.push_back({screen.firstPoint.y + 56 * i, screen.firstPoint.x, 18});
    auto points = checkPoints(rows, 56);
    auto glass = host(field->add(SketchLayer::create({.background = packSprite("repair_2_back{}.png", variant + 1),
                                                      .picture = Sprite::frame("repair_2_{}_1.png", screen.letter),
                                                      .cover = Sprite::frame("repair_2_{}_2.png", screen.letter), .position = screen.at,
                                                      .points = points, .needed = int(points.size()) - 5, .swallows = false})));
    glass->setDrawEnable(false);
    glass->setBling(false);
    glass->over = [=, this] {
        sparkleAllOver(stage, 1, 999);
        playPack("snd_2_{}_end.mp3", variant + 1);
        touchEnabled = false;
        wiper->playAfresh("2", true);
        cardAfter(1, "2.png");
    };
    wiper = addFigure(screen.wiper, screen.wiperAt);
    narrateAfter(4, 2);
    auto soften = [=] { glass->setDrawEnable(true); };   // from now on the mud lets the street shine through, when left alone
    glass->after(4, soften);
    listen({.began = [=, this](Point) { return soften(), wiper->playAfresh("2", true), true; },
            .ended = [this] { wiper->playAfresh("1", true); }});
}

// ---- the engine: rag and bolts, or oil

void GameTuneUp::makeRubbing() {
    field->add(backdrop("repair_3_back.png"));
    dirtSpots.clear();
    for (Point at : dirtPlaces) dirtSpots.push_back(field->add(Sprite::frame("repair_3_a_{}.png", dirtSpots.size() + 1), at));
    invite(dirtSpots);
    toolAtRest = field->add(Sprite::frame("repair_3_b_1.png"), {94, H - 541});
    toolInHand = field->add(Sprite::frame("repair_3_b_2.png"));
    takeTool(false);
    sayAfter(4, "narr_3_a_1.mp3");
    listen({[this](Point at) {
                playPack("snd_3_up.mp3");
                loopEffect("snd_3_move.mp3");
                takeTool(true);
                rub(at, {});
                return true;
            },
            [this](Point at, Point by) { rub(at, by); },
            [this] {
                stopSound(effectId);
                takeTool(false);
            }});
}

void GameTuneUp::rub(Point at, Point by) {
    toolInHand->position = at;
    rubbed += by.length();                            // slow rubbing adds up
    std::erase_if(dirtSpots, [&](auto& spot) {
        if (rubbed > 0.1f * std::min(spot->size.width, spot->size.height) && spot->box().has(at)) spot->opacity -= 5, rubbed = 0;
        if (spot->opacity > 100) return false;
        sparkle(field, spot->position, spot->size, BlingBling::Twinkles);
        spot->remove();
        return true;
    });
    if (!dirtSpots.empty()) return;
    putToolsAway();
    after(2, [this] { makeBolts(); });
}

void GameTuneUp::makeBolts() {
    playPack("narr_3_a_2.mp3");
    field->add(Sprite::frame("repair_3_d_1.png"), {511, H - 346});
    spanner = field->add(Sprite::frame("repair_3_d_6.png"), {922, H - 600});
    bolts.clear();
    for (Point at : boltPlaces) bolts.push_back(field->add(Sprite::frame("2_4_2.png"), at));
    invite(bolts);
    listen({[this](Point at) { return turnBolt(fingertip = at), true; },
            [this](Point at, Point) { fingertip = at; },
            [this] { turnBolt(fingertip); }});         // the spanner can be dragged there, too
    touchEnabled = true;
}

void GameTuneUp::turnBolt(Point finger) {
    Point meant = std::ranges::min(boltPlaces, {}, [=](Point at) { return (at + boltHead).distance(finger); });   // it may be tight already
    auto found = std::ranges::find_if(bolts, [=](auto& bolt) { return bolt->position == meant && bolt->box().has(finger); });
    if (found == bolts.end()) return;
    auto bolt = *found;
    bolts.erase(found);
    touchEnabled = spanner->visible = false;
    playPack("snd_bolt.mp3");
    field->add(packSkeleton("3_d"), bolt->position, 1)->play("1");   // it stays, as the tight one
    bolt->run(sequence(wait(0.2f), removeSelf()));
    sparkleAfter(2, field, bolt->position + boltHead, {110, 110}, BlingBling::Twinkles, 0.8f, 9999);
    if (bolts.empty()) cardAfter(3, "3_1.png");
    else spanner->run(sequence(wait(2), show(), [this] { touchEnabled = true; }));
}

void GameTuneUp::makeOiling() {
    enum { Idle = 1, Lifting, Tipping, Pouring, Righting, Sinking };   // the can's tracks
    field->add(backdrop("repair_5_back.png"));
    auto tube = field->add(Sprite::frame("repair_5_b_1.png"), {300, H - 167});
    auto gauge = tube->add(makeBar("repair_5_b_2.png"), tube->middle());
    for (auto badge : {"repair_5_b_3.png", "repair_5_b_4.png"}) tube->add(Sprite::frame(badge), {0, tube->middle().y});
    auto can = addFigure("5_a", {463, H - 359}, 0, Idle);
    sayAfter(4, "narr_3_b_1.mp3");

    auto full = [=, this] {
        stopSound(effectId);
        touchEnabled = false;
        can->playAfresh("1", true);
        sparkleAfter(1, stage, {300, 200}, {600, 400}, BlingBling::Twinkles, 1.5f, 100);
        cardAfter(2, "3_2.png");
    };
    can->onComplete([=](const TrackTime& t) {
        switch (t.track) {
        case Lifting: return can->playAfresh("3", false, Tipping);
        case Tipping:
            gauge->run(sequence(progressTo((100 - gauge->percent) * 8 / 100, 100), full));
            return can->playAfresh("4", true, Pouring);
        case Righting: return can->playAfresh("6", false, Sinking);
        case Sinking: return can->playAfresh("1", true);
        }
    });
    listen({.began = [=, this](Point at) {
                if (!can->box().has(at)) return false;
                loopEffect("snd_3_oil.mp3");
                can->playAfresh("2", false, Lifting);
                return true;
            },
            .ended = [=, this] {
                gauge->stopActions();
                stopSound(effectId);
                can->playAfresh("5", false, Righting);
            }});
}
