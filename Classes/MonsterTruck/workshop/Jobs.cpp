#include "MonsterTruck/workshop/Jobs.h"
#include "layer/StickerLayer2.h"
#include "run/RunGameLayer3.h"
#include "task/Drill.h"
#include "task/Hold.h"
#include "task/Motions.h"
#include "task/Wrench.h"

namespace workshop {
namespace {
Ref<Sprite> numbered(const std::string& frames, int number) { return Sprite::frame(fmt::format(fmt::runtime(frames), number)); }

class ScannerJob : public Job {
public:
    explicit ScannerJob(Scanning plan) : plan(std::move(plan)) {}

private:
    static constexpr float speed = 150, buttonReach = 100;
    static constexpr int beckoning = 1;

    void build() override {
        add(backdrop("source/1/1_back.jpg"));
        _startHint = add(Sprite::frame("1_c.png"), plan.hintAt, 1);
        _startHint->run(bob({0, -10}, 0.25f, 0.25f));
        _charB = addFigure(this, "json/1_b", {78, H - 387});
        _charA = addFigure(this, "json/1_a", plan.truckAt);
    }

    bool began(const Touch& touch) override {
        _startHint->visible = false;
        if (phase == Driving) drive();
        if (phase != UnderScanner) return true;
        if (!scanBtn->covers(touch.at) && scanBtn->toWorld(scanBtn->middle()).distance(touch.at) > buttonReach) return false;
        scanBtn->stop(beckoning);
        scanBtn->scale = 1;
        scanBtn->showFrame("1_f_2.png");
        playWork("snd_scanner_down.mp3");
        sinking.press();
        return isPressed = true;
    }

    void ended(const Touch&) override {
        if (phase == Driving) halt();
        if (!std::exchange(isPressed, false)) return;
        letGo();
        sinking.release();
        scanBtn->run(pulse(1.08f, 0.4f), beckoning);
        _scanBar->run(moveBy(0.1f, {0, 5}));
    }

    void drive() {
        _loopSoundId = playThemeEffect("snd_move.mp3");
        for (auto& one : {_charA, _charB}) one->playAfresh("2", true);
        _charA->run(sequence(moveTo((_charA->position.x - plan.stopX) / speed, {plan.stopX, plan.truckAt.y}), [this] { arrive(); }));
    }

    void halt() {
        stopSound(_loopSoundId);
        _charA->stopActions();
        for (auto& one : {_charA, _charB}) one->playAfresh("1", true);
    }

    // The friend hops twice, and walks off.
    void arrive() {
        halt();
        phase = FriendLeaving;
        rejoice(_charB, "3", 1);
        afterLoops(_charB, 0, 2, [this] {
            _charB->onComplete({}, "hops");
            _charB->playAfresh("4", true);
            _charB->scale = {-1, 1};
            _charB->run(sequence(moveTo(2, {-100, _charB->position.y}), [this] { makeScanner(); }, removeSelf()));
        });
    }

    void makeScanner() {
        phase = UnderScanner;
        explain(1);
        _charA->clear();
        _charA->toSetupPose();
        _scanBar = add(Sprite::frame(plan.scanner), {}, 1);
        _scanBar->position = {512, H + _scanBar->size.height / 2};
        sinking = Hold(_scanBar, {.from = _scanBar->position.y - 80, .to = H - 260, .done = [this] { showResult(); }});

        auto glass = add(Clip::create(Sprite::frame(plan.stencil), 0), {}, 1);
        glass->add(Sprite::frame("1_e_1.png"), _charA->position);
        auto follow = [=, this](float) { glass->stencil->position = _scanBar->position + Point(0, 8); };
        follow(0);
        glass->everyStep(follow);

        scanBtn = add(Sprite::frame("1_f_1.png"), {512, H - 659}, 2);
        scanBtn->run(moveBy(0.5f, {0, 90}));
        scanBtn->run(pulse(1.08f, 0.4f), beckoning);
    }

    void letGo() {
        stopWork();
        scanBtn->showFrame("1_f_1.png");
    }

    void showResult() {
        touchOn = false;
        letGo();
        scanBtn->run(sequence(fadeOut(0.5f), removeSelf()));
        playPack("snd_scanner_good.mp3");
        auto scanResult = add(packSkeleton("json/1_e"), plan.resultAt, 10);
        scanResult->play("1", false, 1);
        afterLoops(scanResult, 1, 1, [=, this] {
            scanResult->playAfresh("2", true);
            playPack("snd_scanner_good2.mp3");
            finish();
        });
    }

    Scanning plan;
    enum { Driving, FriendLeaving, UnderScanner } phase = Driving;
    Ref<Skeleton> _charA, _charB;                     // the truck, and the friend who waves it in
    Ref<Sprite> _startHint, _scanBar, scanBtn;
    Hold sinking;
    int _loopSoundId = effects::none;
    bool isPressed = false;
};

// A job in which parts from a bar are put in their places.
class StickerJob : public Job {
protected:
    void offer(Ref<Node> background, const Parts& parts, StickerLayer2::Extras extras) {
        std::vector<Sticker> all;
        for (int i = 0; i < int(parts.places.size()); i++)
            all.push_back({numbered(parts.piece, parts.pieceNumbers[i]), numbered(parts.moving, i + 1), numbered(parts.target, i + 1),
                           parts.inBar[i], parts.places[i]});
        _partsLayer = add(StickerLayer2::create({.background = background, .barFrame = parts.bar, .stickers = all}, extras));
        _partsLayer->actionFormat = [this](Node*) { if (patient) react("glad"); };
        _partsLayer->over = [this] {
            laugh();
            fitted();
        };
        _partsLayer->open();
    }
    void takeStickersOff() {
        for (auto& sticker : _partsLayer->getMoveItemList()) sticker->remove();
    }
    Ref<StickerLayer2> _partsLayer;

private:
    virtual void fitted() = 0;
};

class BodyJob : public StickerJob {
public:
    explicit BodyJob(Bodywork given) : plan(std::move(given)) {
        if (plan.wornAt.empty()) plan.wornAt = plan.parts.places;
    }

private:
    struct Worn { Ref<Sprite> part, gap, arrow; };

    void build() override {
        _repairBack = add(backdrop(plan.back));
        addWatcher(_repairBack, "json/body_watcher");
        for (int i = 0; i < int(plan.wornAt.size()); i++) {
            auto& one = _brokenParts.emplace_back(Worn{add(numbered(plan.worn, i + 1), plan.wornAt[i]),
                                                       _repairBack->add(numbered(plan.parts.target, i + 1), plan.parts.places[i]),
                                                      add(Sprite::file(commonImage("all_arrow.png")), plan.arrows[i], 1)});
            one.gap->visible = false;
            one.arrow->run(bob({0, 50}, 0.35f, 0.45f));
        }
    }

    bool began(const Touch& touch) override {
        if (drill) return drill->began(touch);
        auto hit = std::ranges::find_if(_brokenParts, [&](auto& one) {
            return one.part->opacity == 255 && !one.gap->visible && (one.part->box().has(touch.at) || one.arrow->box().has(touch.at));
        });
        if (hit == _brokenParts.end()) return false;
        playThemeEffect("snd_click.mp3");
        hit->part->run(sequence(moveBy(0.5f, {0, 100}), fadeOut(0.5f), removeSelf()));
        hit->gap->visible = true;
        hit->arrow->visible = false;
        confetti(touch.at, 100);
        react("glad");
        if (++_fixedCount == _brokenParts.size()) bringNewParts();
        return true;
    }
    void moved(const Touch& touch) override { if (drill) drill->moved(touch); }
    void ended(const Touch& touch) override { if (drill) drill->ended(touch); }

    void bringNewParts() {
        after(1, [this] { cheer(); });
        after(2.75f, [this] {
            explain(1);
            offer(_repairBack, plan.parts, {});
        });
        after(5, [this] { for (auto& one : _brokenParts) one.gap->visible = false; });   // by now the bar's own places show
    }

    void fitted() override { after(2, [this] { makeBolts(); }); }

    void makeBolts() {
        explain(2);
        add(Sprite::frame(plan.plates), plan.platesAt);
        auto drilled = [this](Point at) {
            playWork("snd_drill.mp3", false);
            sparkleAfter(2, this, at, {110, 110}, BlingBling::Twinkles, 1.5f, 9999);
            react("wince");
        };
        auto done = [this] {
            after(2, [this] { laugh(); react("glad"); });
            finishInTheDark(plan.lighten);
        };
        drill = add(Drill::create({.bolt = "2_h_1.png", .places = plan.bolts, .drill = pack("json/2-1_h"), .animation = "1",
                                   .hint = plan.drill, .hintAt = {911, H - 588}, .drilled = drilled, .done = done}));
    }

    Bodywork plan;
    Ref<Sprite> _repairBack;
    std::vector<Worn> _brokenParts;
    size_t _fixedCount = 0;
    Ref<Drill> drill;
};

class WheelJob : public Job {
public:
    explicit WheelJob(Wheels plan) : plan(std::move(plan)) {}

private:
    void build() override {
        explain(3);
        addWatcher(add(backdrop("source/2-2/2-2_back.jpg")), "json/wheel_watcher");
        add(Sprite::frame("2-2_a.png"), {512, H - 229});
        std::vector<Point> nuts;
        for (auto& wheel : plan.wheels) {
            _tyres.push_back(add(numbered(plan.tyre, _tyres.size() + 1), wheel.hub));
            nuts.push_back(wheel.nut);
        }
        _wrench = add(Wrench::create({.nut = "2-2_c.png", .wrench = "2-2_d.png", .hint = "2-2_e.png", .places = nuts,
                                     .jaws = plan.jaws, .tip = plan.tip, .besideNut = {-10, -101}, .loosens = true,
                                     .gripped = [this] { playThemeEffect("snd_click.mp3"); react("wince"); },
                                     .tightened = [this](Point at) { confetti(at, 80, 9999); react("glad"); },
                                     .done = [this] { after(2, [this] { markTyres(); }); }}));
        _wrench->offer();
    }

    void markTyres() {
        explain(4);
        for (auto& wheel : plan.wheels)
            _tyreSpots.emplace_back(add(Sprite::frame("2-2_f.png"), wheel.mark, 1))->run(bob({-12, 0}, 0.35f, 0.45f));
        after(0.5f, [this] {
            for (size_t i = 0; i < _tyres.size(); i++)
                turns.push_back(Turn(_tyres[i], {.way = Turn::Anticlockwise, .done = [=, this] { rollOff(i); }}));
        });
    }

    void rollOff(size_t i) {
        auto tyre = _tyres[i];
        tyre->z = 1;                                  // it rolls away before the new ones
        float x = tyre->position.x;
        tyre->run(sequence(wait(0.25f), rotateBy(0.8f, -360).times(5).sineIn()));
        tyre->run(sequence(wait(0.4f), moveBy(x / 500, {-150 - x, 0})));
        tyre->run(jumpBy(0.8f, {0, -100}, 85).bounceOut());
        for (float bounce : {0.3f, 0.5f}) after(bounce, [this] { playPack("snd_tire4.mp3"); });
        confetti(plan.wheels[i].gleam, 100);
        _tyreSpots[i]->visible = false;
        playThemeEffect("ui_base_4.mp3");
        react("glad");
        after(0.6f, [=, this] { putNewOn(plan.wheels[i].hub); });
        if (++counter == _tyres.size()) finish(1.5f);
    }

    void putNewOn(Point hub) {
        auto fresh = add(Sprite::frame("2-2_g.png"), hub);
        fresh->scale = 1.4f;
        fresh->opacity = 0;
        fresh->run(fadeIn(0.15f));
        fresh->run(scaleTo(0.5f, 1).bounceOut());
    }

    bool began(const Touch& touch) override {
        return _wrench->began(touch) || std::ranges::any_of(turns, [&](Turn& turn) { return turn.began(touch); });
    }
    void moved(const Touch& touch) override {
        _wrench->moved(touch);
        for (auto& turn : turns) turn.moved(touch);
    }
    void ended(const Touch& touch) override {
        _wrench->ended(touch);
        for (auto& turn : turns) turn.ended(touch);
    }

    Wheels plan;
    Ref<Wrench> _wrench;
    std::vector<Ref<Sprite>> _tyres, _tyreSpots;
    std::vector<Turn> turns;
    size_t counter = 0;
};

class EngineJob : public StickerJob {
public:
    explicit EngineJob(EngineWork given) : plan(std::move(given)) {
        if (plan.junkAt.empty()) plan.junkAt = plan.parts.places;
    }

private:
    struct Junk { Ref<Sprite> part, mark; };

    void build() override {
        back = add(backdrop(plan.back));
        addWatcher(back, "json/engine_watcher");
        for (int i = 0; i < int(plan.junkAt.size()); i++) {
            auto& one = _junkParts.emplace_back(Junk{add(numbered(plan.junk, i + 1), plan.junkAt[i]),
                                                     add(numbered(plan.mark, plan.marks[i].look), plan.marks[i].at, 1)});
            // The arrow points at its part, and glides up to it, wherever that stands.
            constexpr float beside = 98;
            Point way = one.part->position - one.mark->position;
            float share = std::max(0.15f, 1 - beside / way.length()), seconds = share * way.length() / 250;
            one.mark->rotation = degrees(std::atan2(-way.x, -way.y));
            one.mark->run(bob(way * share, std::max(seconds, 0.35f), std::max(seconds, 0.45f)));
        }
    }

    bool began(const Touch& touch) override {
        auto hit = met(_junkParts, touch.at, &Junk::part);
        if (hit == _junkParts.end()) hit = met(_junkParts, touch.at, &Junk::mark);   // who takes the arrow takes what it points at
        if (hit == _junkParts.end()) return false;
        playThemeEffect("snd_click.mp3");
        hit->mark->remove();
        inHand = hit->part;
        _junkParts.erase(hit);
        inHand->z = 100;
        inHand->scale = 1.15f;
        _dragOffset = touch.at - inHand->position;
        react("wince");
        return true;
    }

    void moved(const Touch& touch) override { inHand->position = touch.at - _dragOffset; }

    // Wherever it is let go, it falls out of the picture.
    void ended(const Touch&) override {
        playThemeEffect("game_base_2.mp3");
        float y = inHand->position.y;
        inHand->scale = 1;
        inHand->run(sequence(moveBy(std::max(y, 0.0f) / 700, {0, -y - 150}).sineIn(), removeSelf()));
        react("glad");
        if (!_junkParts.empty()) return;
        cheer();
        after(2.75f, [this] {
            explain(1);
            offer(back, plan.parts, {.barX = 30});
        });
    }

    void fitted() override {
        takeStickersOff();
        patient->playAfresh("glad", true);
        addFigure(back, plan.running, plan.runningAt)->onComplete([this](const TrackTime& time) {
            if (time.loops <= 3) playPack("snd_sticker_success.mp3");
        });
        finishInTheDark();
    }

    EngineWork plan;
    Ref<Sprite> back, inHand;
    std::vector<Junk> _junkParts;
    Point _dragOffset;
};

class DecorationJob : public StickerJob {
public:
    explicit DecorationJob(Decorating plan) : plan(std::move(plan)) {}

private:
    void build() override {
        auto back = backdrop(plan.back);
        _stickerTruck = back->add(packSkeleton(plan.truck), plan.truckAt);
        _stickerTruck->play("wait", true);
        offer(back, plan.stickers, {.hostCharacter = _stickerTruck, .barX = 1});
        _partsLayer->SetCollect(plan.alike);
    }

    void fitted() override {
        takeStickersOff();                            // from now on they are part of the truck
        _stickerTruck->playAfresh("2", true);
        _stickerTruck->advance(0);
        _stickerTruck->onComplete([](const TrackTime& time) { if (time.loops <= 3) playThemeEffect("snd_jump.mp3"); });
        playPack("snd_sticker_success.mp3");
        finish();
    }

    Decorating plan;
    Ref<Skeleton> _stickerTruck;
};
}

Ref<Job> scanning(Scanning plan) { return make<ScannerJob>(std::move(plan)); }
Ref<Job> bodywork(Bodywork plan) { return make<BodyJob>(std::move(plan)); }
Ref<Job> wheels(Wheels plan) { return make<WheelJob>(std::move(plan)); }
Ref<Job> engineWork(EngineWork plan) { return make<EngineJob>(std::move(plan)); }
Ref<Job> decorating(Decorating plan) { return make<DecorationJob>(std::move(plan)); }
Ref<Stage> testRun(float finishY) { return make<RunGameLayer3>(finishY); }
}
