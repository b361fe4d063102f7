#include "MonsterTruck/MonsterTruck_4Stages.h"
#include "run/RidingStickers.h"
#include "task/Motions.h"
#include "task/Nearest.h"
#include "task/WhileHeld.h"

namespace {
constexpr float barY = H - 557;
constexpr int stickerCount = 8;
const Point truckStart{-100, H - 369};
enum Track { Waits = 1, Expects, Likes, Admires };            // of the truck that is decorated
enum RobotTrack { RaisesCan = 2, Pours, LowersCan };
}

ProgressBar* PitStage::addGauge(Node* on, const std::string& frame, Point at, float fromSide) {
    auto gauge = on->add(ProgressBar::create(sheets::find(frame)), at, 1);
    gauge->midpoint = {fromSide, 0};
    return gauge;
}

// ---- worn tyres ----

void WornTyresStage::build() {
    add(backdrop("source/1/4_1_back{}.jpg", choices.truckVariant));
    truck = add(packSkeleton("json/1_{}", letter()), middle());
    truck->play("1", true);
    oldTyres = {add(Sprite::frame("1_a_1.png"), {255, 320}), add(Sprite::frame("1_a_2.png"), {780, 327})};
    auto wheeze = sequence([this] { playPack("s4_tire.mp3"); }, scaleTo(0.35f, 1.1f), scaleTo(0.25f, 1));
    for (auto& tyre : oldTyres) tyre->run(sequence(wheeze, wheeze, wait(1.5f)).forever());
}

bool WornTyresStage::began(const Touch& touch) {
    auto hit = std::ranges::find_if(oldTyres, [&](auto& tyre) { return tyre->box().has(touch.at); });
    if (hit == oldTyres.end()) return false;
    auto tyre = *hit;
    oldTyres.erase(hit);
    tyre->stopActions();
    confetti(tyre->position);
    tyre->run(sequence(shake({10, 0}, 0.03f, 3), moveBy(0.7f, {0, -500}), removeSelf()));
    playPack("snd_tire1.mp3");
    truck->playAfresh("2");
    truck->queue(oldTyres.empty() ? "3" : "1", true);
    if (!oldTyres.empty()) return false;
    after(1.5f, [this] { laugh(); });
    finish(1.5f);
    return false;
}

// ---- new tyres ----

void NewTyresStage::build() {
    StickerLayer::Task task{.background = packSprite("source/2/4_2_back.jpg"), .barFrame = "2_e_1.png"};
    for (int type = 1; float x : {150, 390, 636, 879}) {
        Sticker tyre{Sprite::frame("2_f_{}.png", type), Sprite::frame("2_d_{}.png", type), Sprite::frame("2_d_{}.png", type),
                     {x, barY}, {463, H - 366}};
        tyre.moving->tag = type++;
        tyre.target->tag = StickerLayer2::CommonPlace;
        task.stickers.push_back(tyre);
    }
    tyres = add(StickerLayer2::create(std::move(task), {.skeletonName = pack("json/2_{}", letter()), .barLingers = false}));
    tyres->over = [this] { mounted(); };
}

void NewTyresStage::mounted() {
    choices.tyreType = tyres->chosen;
    playPack("snd_sticker_success.mp3");
    laugh();
    finish();
}

// ---- stickers ----

void DecoratingStage::build() {
    add(backdrop("source/3/4_3_back.jpg"));
    truckSpine = add(packSkeleton("json/3_{}", letter()), {514, H - 302});
    truckSpine->play("1", true, Waits);
    truckSpine->onComplete([this](const TrackTime& time) { if (time.track == Likes) truckSpine->playAfresh("1", true, Waits); });
    add(Sprite::frame("3_tire_{}.png", choices.tyreType), {428, H - 544});

    stickerBar = Sprite::frame("3_d_1.png");
    auto raise = [this, by = stickerBar->size.height](Ref<Sprite> thing, float x) {
        add(thing, {x, barY - by}, 1)->run(sequence(wait(3), moveBy(1, {0, by})));
    };
    raise(stickerBar, 512);
    for (int i = 0; i < stickerCount; i++) {
        auto piece = barStickers.emplace_back(Sprite::frame("3_f_{}.png", i + 1));
        raise(piece, 100 + 120 * i);
        after(4 + 0.25f * i, [piece] { piece->run(sequence(scaleTo(0.25f, 1.15f), scaleTo(0.25f, 1), wait(4)).forever()); });
        auto sticker = stickers.emplace_back(add(Sprite::frame("3_e_{}.png", i + 1), {}, 10));
        sticker->visible = false;
        sticker->tag = i;
    }
}

bool DecoratingStage::began(const Touch& touch) {
    auto piece = nearest(barStickers, [&](auto& one) { return one->visible ? within(80, one->position, touch.at) : INFINITY; });
    if (draggedSticker || piece == barStickers.end()) return false;
    playThemeEffect("snd_click.mp3");
    truckSpine->playAfresh("2", false, Expects);
    (*piece)->visible = false;
    draggedSticker = stickers[piece - barStickers.begin()];
    draggedSticker->visible = true;
    moved(touch);
    return true;
}

void DecoratingStage::moved(const Touch& touch) { draggedSticker->position = touch.at; }

void DecoratingStage::ended(const Touch& touch) {
    if (float y = draggedSticker->position.y; y < stickerBar->size.height || y > H - 50) return putBack();
    confetti(touch.at);
    truckSpine->playAfresh("3", false, Likes);
    choices.stickerPlaces.emplace(draggedSticker->tag, touch.at);
    std::exchange(draggedSticker, nullptr)->z = 0;
    if (choices.stickerPlaces.size() == stickerCount) admire();
}

void DecoratingStage::putBack() {
    int i = draggedSticker->tag;
    draggedSticker->run(sequence(moveTo(0.05f, {120 + 120 * i, barY}), hide(), [this, i] {
        barStickers[i]->visible = true;
        draggedSticker = nullptr;
    }));
    truckSpine->playAfresh("1", true, Waits);
}

void DecoratingStage::admire() {
    truckSpine->playAfresh("4", true, Admires);
    laugh();
    stickerBar->run(fadeOut(1));
    finish(0);
}

// ---- fuel ----

void FuelStage::build() {
    touchOn = true;                              // even while it fades in
    add(backdrop("source/4/fuel_1_back.jpg"));
    add(Sprite::frame("4_d.png"), {512, H - 293}, 1);
    add(Sprite::frame("4_c_1.png"), {530, H - 461}, 1);
    gauge = addGauge(this, "4_c_2.png", add(Sprite::frame("4_c_3.png"), {868, H - 383}, 1)->position, 1);
    fuelLine = add(Sprite::frame("4_{}_line.png", letter()), {454, H - 369});
    truckSpine = add(packSkeleton("json/4_1_{}", letter()), truckStart);
    stopCarAction();
    stickOn(truckSpine, choices.stickerPlaces,
            {.bone = choices.truckVariant == 1 ? "4_a_7" : "4_b_1", .origin = {512, 241}, .spread = {0.558f, 0.5f}, .size = 0.558f});
    driveHint = add(Sprite::frame("4_e.png"), {89, H - 93}, 5);
    driveHint->run(beckon());
}

bool FuelStage::began(const Touch& touch) {
    if (!truckSpine->box().has(touch.at)) return true;
    confetti({touch.at.x, truckSpine->position.y}, 1);
    playPack("snd_{}_smile.mp3", choices.truckVariant == 1 ? "jorb" : "valo");
    playWork("snd_in.mp3", false);
    driveHint->visible = false;
    truckSpine->playAfresh(std::to_string(2 * choices.tyreType), true);
    isDriving = true;
    float goal = fuelLine->position.x, seconds = 3 * (goal - truckSpine->position.x) / (goal - truckStart.x);
    gauge->run(progressTo(seconds, 100));
    truckSpine->run(sequence(moveTo(seconds, fuelLine->position), [this] { arrive(); }));
    return true;
}

void FuelStage::ended(const Touch&) {
    if (isDriving) stopCarAction();
}

void FuelStage::stopCarAction() {
    isDriving = false;
    stopWork();
    truckSpine->playAfresh(std::to_string(2 * choices.tyreType - 1), true);
    truckSpine->stopActions();
    gauge->stopActions();
}

void FuelStage::arrive() {
    stopCarAction();
    gauge->percent = 100;
    fuelLine->remove();
    auto badge = add(Sprite::frame("4_c_4.png"), gauge->position, 10);
    badge->scale = 0;
    badge->run(sequence(scaleTo(0.5f, 3), scaleTo(0.2f, 1)));
    laugh();
    glitter();
    finish();
}

// ---- oil ----

void OilStage::build() {
    auto background = add(backdrop("source/4_2/4_4_back.jpg"));
    add(Sprite::frame("4_a_1.png"), {512, H - 291}, 1);
    oilRobot = add(packSkeleton("json/4_2_b"), {811, H - 426});
    oilRobot->play("1", true);
    oilRobot->onComplete([this](const TrackTime& time) {
        if (time.track == RaisesCan) pour();
        if (time.track == LowersCan) oilRobot->playAfresh("1", true);
    });
    hand = background->add(packSprite("source/1_c.png"), {816, H - 316});
    hand->run(bob({0, -10}, 0.25f, 0.25f));
    auto gauge = addGauge(this, "4_f_1.png", add(Sprite::frame("4_f_3.png"), {261, H - 353}, 1)->position, 0);
    oilTruck = add(packSkeleton("json/4_2_{}", letter('c')), choices.truckVariant == 1 ? Point(508, H - 354) : Point(509, H - 356));
    showTruck(Waiting);

    auto panel = add(Sprite::frame("4_e_1.png"), {523, H - 137}, 1);
    auto knob = panel->add(Sprite::frame("4_e_3.png"), {0, panel->size.height / 2}, 2);
    knob->add(Sprite::frame("4_e_4.png"), knob->middle());
    filling = Hold(addGauge(panel, "4_e_2.png", panel->middle(), 0),
                   {.what = Hold::Percent, .seconds = 5, .moved = [gauge](float full) { gauge->percent = full; }, .done = [this] { filled(); }});
    whilePressed(this, [this](const Touch& touch) { return touchOn && start(touch); }, [this] { if (touchOn) stop(); });
}

bool OilStage::start(const Touch& touch) {
    if (!oilRobot->box().has(touch.at) && !(hand->visible && hand->box().has(touch.at))) return false;
    hand->visible = false;
    robot = Robot::Starting;
    oilRobot->playAfresh("2", false, RaisesCan);
    playPack("snd_robot_start.mp3");
    playPack("snd_laugh_{}.mp3", choices.truckVariant);
    return true;
}

void OilStage::pour() {
    robot = Robot::Pouring;
    oilRobot->play("3", true, Pours);
    playWork("snd_oil.mp3");
    filling.press();
    showTruck(Drinking);
}

void OilStage::stop() {
    if (robot != Robot::Idle) playPack("snd_oil_end.mp3");
    stopPouring();
    showTruck(Waiting);
}

void OilStage::stopPouring() {
    stopWork();
    filling.release();
    if (robot == Robot::Pouring) oilRobot->playAfresh("4", false, LowersCan);
    if (robot == Robot::Starting) oilRobot->playAfresh("1", true);
    robot = Robot::Idle;
}

void OilStage::filled() {
    stopPouring();
    playPack("snd_success.mp3");
    laugh();
    showTruck(Full);
    glitter();
    finish(0.5f);
}

// ---- the jump ----

void LongJumpStage::build() {
    auto jump = add(built<JumpGameLayer>(gamePath));
    jump->over = [this] { finish(0); };
    jump->Carinformation(choices.truckVariant - 1, choices.tyreType - 1, choices.stickerPlaces);
    after(1, [jump] { jump->open(); });
}
