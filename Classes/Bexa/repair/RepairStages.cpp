#include "Bexa/repair/RepairStages.h"
#include "run/RunGameLayer.h"
#include "task/Drill.h"
#include "task/Motions.h"
#include "task/Scan.h"
#include "task/Wrench.h"

namespace repair {

Ref<StickerLayer> FormatStage::makeStickers(Ref<Node> background, const std::string& bar, const std::vector<Part>& parts, bool swallows) {
    std::vector<Sticker> stickers;
    for (auto& part : parts) stickers.push_back({picture(part.piece), picture(part.moving), picture(part.target), part.inBar, part.at});
    return StickerLayer::create({.background = background, .barFrame = bar, .stickers = stickers, .swallows = swallows});
}

void FormatStage::open() {
    RepairStage::open();
    format->open();
}

namespace {
// Work with a tool, on a vehicle that watches.
class ToolStage : public RepairStage {
protected:
    void makeScene(const std::string& back) { addPatient(add(backdrop(back))); }
    void cheer() { patient->playAfresh("cheer", true); }
};

class DrillStage : public ToolStage {
public:
    explicit DrillStage(Drilling plan) : plan(std::move(plan)) {}

private:
    void build() override {
        makeScene(plan.back);
        auto drilled = [this](Point at) {
            playWork("snd_drill.mp3", false);
            sparkleAfter(2, this, at, {110, 110}, BlingBling::Twinkles, 1.5f, 9999);
            react("wince");
        };
        auto done = [this] {
            after(2, [this] { cheer(); });
            finish(3);
        };
        drill = add(Drill::create({.bolt = plan.bolt, .places = plan.places, .drill = pack(plan.drill), .hint = plan.hint, .hintAt = plan.hintAt,
                                   .drilled = drilled, .done = done}));
    }
    bool began(const Touch& touch) override { return drill->began(touch); }
    void moved(const Touch& touch) override { drill->moved(touch); }
    void ended(const Touch& touch) override { drill->ended(touch); }

    Drilling plan;
    Ref<Drill> drill;
};

class WrenchStage : public ToolStage {
public:
    explicit WrenchStage(Tightening plan) : plan(std::move(plan)) {}

private:
    void build() override {
        makeScene(plan.back);
        wrench = add(Wrench::create({.nut = plan.nut, .wrench = plan.wrench, .hint = plan.hint, .places = plan.places,
                                     .gripped = [this] { playThemeEffect("snd_click.mp3"); react("wince"); },
                                     .tightened = [this](Point at) { burst(at, 80, 9999); react("glad"); },
                                     .done = [this] { cheer(); finish(); }}));
    }
    void open() override {
        touchOn = true;
        if (number == 1) wrench->offer();             // in a later stage it has faded in with all else
    }
    bool began(const Touch& touch) override { return wrench->began(touch); }
    void moved(const Touch& touch) override { wrench->moved(touch); }
    void ended(const Touch& touch) override { wrench->ended(touch); }

    Tightening plan;
    Ref<Wrench> wrench;
};

class SprayStage : public ToolStage {
public:
    explicit SprayStage(Spraying plan) : plan(std::move(plan)) {}

private:
    void build() override {
        makeScene(plan.back);
        if (!plan.can.frame.empty()) {
            mist = add(picture(plan.can.frame), plan.can.at)->add(picture(plan.can.mist));
            mist->anchor = {};
            mist->visible = false;
        }
        for (auto& [frame, at] : plan.spots) spots.emplace_back(add(Sprite::frame(frame), at))->run(pulseInTurn(int(spots.size())));
        sprayer = add(packSkeleton(plan.sprayer), {}, 1);
        sprayer->visible = false;
    }
    bool began(const Touch& touch) override {
        sprayer->visible = true;
        sprayer->playAfresh("1", true);
        moved(touch);
        if (mist) mist->visible = true;
        playWork("snd_spray.mp3");
        react("wince");
        everyStep([this](float dt) { wash(dt); });
        return true;
    }
    void moved(const Touch& touch) override { sprayer->position = touch.at; }
    void ended(const Touch&) override { turnOff(); }
    void turnOff() {
        stopEveryStep();
        stopWork();
        sprayer->visible = false;
        if (mist) mist->visible = false;
    }
    void wash(float dt) {
        constexpr float reach = 150;
        constexpr int faint = 80;                     // no more than this is left of a spot when it goes
        float rate = 60 + plan.faster * (plan.spots.size() - spots.size());   // of 255 a second
        for (auto spot : spots) {
            if (spot->position.distance(sprayer->position) > reach) continue;
            spot->opacity = int(spot->opacity - rate * dt);
            if (spot->opacity > faint) continue;
            std::erase(spots, spot);
            spot->remove();
            sparkle(this, spot->position, spot->size, BlingBling::Twinkles, 2, 999);
            react("glad");
            if (!spots.empty()) return;               // one at a time
            turnOff();
            cheer();
            return finish();
        }
    }

    Spraying plan;
    std::vector<Ref<Sprite>> spots;
    Ref<Skeleton> sprayer;
    Ref<Sprite> mist;
};

class PaintStage : public FormatStage {
public:
    explicit PaintStage(Painting plan) : plan(std::move(plan)) {}

private:
    void build() override {
        sketch = host(SketchLayer::create({.background = backdrop(plan.back), .picture = picture(plan.picture), .cover = picture(plan.cover),
                                           .position = plan.at, .points = plan.points, .needed = int(plan.points.size()) - plan.spare}),
                      [this] { painted(); });
        painterSkel = show(plan.before);
    }
    void painted() {
        painterSkel->remove();
        sketch->picture->visible = false;
        show(plan.after);
        finish();
    }
    Skeleton* show(const Figure& figure) {
        auto one = add(packSkeleton(figure.skeleton), figure.at, 1);
        one->play(plan.animation, true);
        one->advance(0);
        return one;
    }

    Painting plan;
    Ref<SketchLayer> sketch;
    Ref<Skeleton> painterSkel;
};

class FitStage : public FormatStage {
public:
    explicit FitStage(Fitting plan) : plan(std::move(plan)) {}

protected:
    void build() override {
        auto back = backdrop(plan.back);
        addPatient(back);
        stickers = host(makeStickers(back, plan.bar, plan.parts), [this] { fitted(); });
        stickers->setBling(plan.sparkles);
        stickers->actionFormat = [this](Node*) { react("glad"); };
    }
    virtual void fitted() {
        if (!plan.finale.skeleton.empty()) {
            showFinale();
            playPack(plan.sound);
            if (plan.soundsTwice) afterLoops(stickerSkel, 0, 1, [this] { playPack(plan.sound); });
        }
        finish();
    }
    void showFinale() {
        for (auto& part : stickers->getMoveItemList()) part->remove();
        stickerSkel = patient->parent()->add(packSkeleton(plan.finale.skeleton), plan.finale.at);
        stickerSkel->play(plan.animation, true);
        stickerSkel->advance(0);
        patient->remove();
    }

    Fitting plan;
    Ref<StickerLayer> stickers;
    Ref<Skeleton> stickerSkel;
};

class ScanStage : public FitStage {
public:
    explicit ScanStage(Scanning given) : FitStage(given.fitting), scanning(std::move(given)) {}

private:
    void build() override {
        FitStage::build();
        scan = add(Scan::create({.scanner = scanning.scanner, .window = pack("scanner_stencil.png"), .inside = "5_e_3.png",
                                 .insideAt = plan.finale.at, .panel = {"2_1.png", "2_2.png", "2_3.png"},
                                 .switched = [this](bool on) { on ? playWork("snd_scanner_down.mp3") : stopWork(); },
                                 .done = [this] { showResult(); }}), {}, 2);
    }
    void fitted() override {
        showFinale();
        plan.sound.empty() ? playThemeEffect("snd_jump.mp3") : playPack(plan.sound);
        stickerSkel->onComplete([this](const TrackTime& time) {
            if (time.loops == 1) playThemeEffect(scanning.hop);
            if (time.loops != 2) return;
            stickerSkel->playAfresh("wait", true);
            stickerSkel->onComplete({});
            narrate(1);
            scan->offer();
        });
    }
    void showResult() {
        playPack("snd_scanner_good.mp3");
        stickerSkel->remove();                        // the result shows the vehicle
        auto scanSkel = add(packSkeleton(scanning.result), {512, H - 285}, 1);
        scanSkel->play("1", false, 1);
        scanSkel->advance(0);
        afterLoops(scanSkel, 1, 1, [=, this] {
            playPack("snd_scanner_good2.mp3");
            scanSkel->playAfresh("2", true);
            finish();
        });
    }
    bool began(const Touch& touch) override { return scan->began(touch); }
    void ended(const Touch& touch) override { scan->ended(touch); }

    Scanning scanning;
    Ref<Scan> scan;
};
}

Ref<RepairStage> drilling(Drilling plan) { return make<DrillStage>(std::move(plan)); }
Ref<RepairStage> tightening(Tightening plan) { return make<WrenchStage>(std::move(plan)); }
Ref<RepairStage> spraying(Spraying plan) { return make<SprayStage>(std::move(plan)); }
Ref<RepairStage> painting(Painting plan) { return make<PaintStage>(std::move(plan)); }
Ref<RepairStage> fitting(Fitting plan) { return make<FitStage>(std::move(plan)); }
Ref<RepairStage> scanning(Scanning plan) { return make<ScanStage>(std::move(plan)); }
Ref<Stage> testDrive() { return make<RunGameLayer>(); }
}
