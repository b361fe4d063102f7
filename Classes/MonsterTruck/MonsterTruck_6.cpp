#include "MonsterTruck/MonsterTruck_6.h"
#include "task/Drag.h"
#include "task/Motions.h"
#include "task/Nearest.h"

using namespace workshop;

const InMenu<MonsterTruck_6> inMenu{Theme::Bexa, 5, 5};

namespace {
// Four screws are drilled out, and then the bent plough is pulled off.
class PloughJob : public Job {
    struct Spot { Ref<Sprite> screw, mark; };

    void build() override {
        explain(3);
        addWatcher(add(backdrop("source/2-2/2-2_back.jpg")), "json/wheel_watcher");
        add(Sprite::frame("2-2_a.png"), {512, H - 207});
        plough = add(Sprite::frame("2-2_b.png"), {510, H - 405});
        for (auto [x, markX] : {std::pair{397, 354}, {509, 466}, {622, 580}, {734, 692}}) {
            spots.push_back({add(Sprite::frame("2-2_c_1.png"), {x, H - 255}), add(Sprite::frame("2-2_d.png"), {markX, H - 282}, 1)});
            spots.back().mark->run(bob({0, -10}, 0.2f, 0.35f));
        }
        hint = add(Sprite::frame("2-2_e.png"), {575, H - 206});
        hint->opacity = 0;
        hint->run(bob({0, -12}, 0.3f, 0.4f));
    }

    bool began(const Touch& touch) override {
        if (!spots.empty()) return unscrew(touch.at), false;
        if (!plough->box().has(touch.at)) return false;
        hint->visible = false;
        playThemeEffect("snd_click.mp3");
        _dragOffset = touch.at - plough->position;
        plough->scale = 1.1f;
        return true;
    }

    void unscrew(Point finger) {
        auto hit = nearest(spots, [finger](auto& spot) { return within(100, spot.screw->position, finger); });
        if (hit == spots.end()) return;
        touchOn = false;
        playWork("snd_drill.mp3", false);
        add(packSkeleton("json/2-2_c"), hit->screw->position, 2)->play("1", false, 1);
        sparkleAfter(2, this, hit->screw->position, {110, 110}, BlingBling::Twinkles, 1.5f, 9999);
        hit->screw->run(sequence(wait(0.2f), removeSelf()));
        hit->mark->remove();
        spots.erase(hit);
        react("wince");
        if (!spots.empty()) after(2, [this] { open(); });
        else hint->run(sequence(wait(1.5f), [this] { narrate(4); }, fadeIn(0.5f), [this] { open(); }));
    }

    void moved(const Touch& touch) override { plough->position = touch.at - _dragOffset; }

    void ended(const Touch&) override {
        touchOn = false;
        playPack("snd_tire4.mp3");
        react("glad");
        auto [x, y] = plough->position;
        plough->run(sequence(jumpTo(std::max(y, 0.0f) / 500, {x, 120}, 100).bounceOut(), fadeOut(0.5f), [this] { finish(0); }));
    }

    std::vector<Spot> spots;
    Ref<Sprite> plough, hint;
    Point _dragOffset;
};

// Four blocks are stacked before the truck, which pushes them into the ice house while a finger holds it. Then the same with a snowball.
class RailJob : public Job {
    static constexpr Point mounts[] = {{389, H - 403}, {523, H - 403}, {389, H - 291}, {523, H - 291}, {442, H - 296}};
    static constexpr int blocks = 4;
    static constexpr float railY = H - 325, railStart = 187, railEnd = 600;
    enum Depth { BehindHouse = 1, House, BeforeHouse };

    void build() override {
        explain(2);
        add(backdrop("source/4/4_back.jpg"));
        _railTruck = addFigure(this, "json/4_b", {168, railY});
        _tyreTray = add(backdrop("4_e.png"));
        _tyreTray->position.y = -_tyreTray->size.height;
        load = add(Node::create(), {}, BeforeHouse);
        add(Sprite::frame("4_a.png"), {867, H - 299}, House);
        sign = add(Sprite::frame("4_h.png"), {}, BeforeHouse);
        sign->visible = false;
        drag = Drag({.beckons = 1.1f, .backSeconds = 0, .picked = [this](int) { hideSign(); playThemeEffect("snd_click.mp3"); },
                     .hover = [](int, Point at) { return isOnRail(at); },
                     .drop = [this](int i, Point at) { return isOnRail(at) && mount(i); }});
        for (int n = 1; auto at : row({214, 407, 615, 808})) {
            layOnTray(Sprite::frame("4_f_{}.png", n), Sprite::frame("4_c_{}.png", n), at);
            n++;
        }
    }
    void open() override { after(1, [this] { raiseTray(1); }); }

    static bool isOnRail(Point at) { return Rect({300, H - 490}, Size(330, 300)).has(at); }
    bool hasSnowball() const { return _counter > blocks; }

    void layOnTray(Ref<Sprite> piece, Ref<Sprite> carried, Point at) {
        _trayTyres.emplace_back(load->add(carried))->visible = false;
        drag.add(_tyreTray->add(piece, at), carried);
    }

    void raiseTray(float seconds) {
        _tyreTray->run(sequence(moveTo(seconds, {}), [this] { showSign({452, H - 175}); }));
    }

    void showSign(Point at) {
        sign->position = at;
        sign->visible = touchOn = true;
        sign->run(beckon());
    }

    void hideSign() {
        sign->stopActions();
        sign->visible = false;
    }

    bool mount(int i) {
        auto piece = _trayTyres[i];
        piece->position = mounts[_counter++] + Point(0, 70);
        piece->z--;
        piece->run(moveBy(0.5f, {0, -70}).bounceOut());
        confetti(piece->position, 80, 100);
        if (hasSnowball()) drift = load->add(Sprite::frame("4_d_1.png"), {450, H - 447});
        if (_counter < blocks) return true;
        load->z = BehindHouse;
        touchOn = false;
        _tyreTray->run(sequence(wait(1), moveBy(0.5f, {0, -_tyreTray->size.height}), [this] {
            playNarration(pack(hasSnowball() ? "narr_3_2_3.mp3" : "narr_3_2_1.mp3"));
            isLoaded = true;
            showSign(_railTruck->position + Point(0, 150));
        }));
        return true;
    }

    bool began(const Touch& touch) override {
        if (!isLoaded) return drag.began(touch);
        if (!isOn(load, touch.at) && !_railTruck->box().has(touch.at) && !(sign->visible && sign->box().has(touch.at))) return false;
        playWork("snd_rail.mp3");
        hideSign();
        _railTruck->playAfresh("2", true);
        float way = railEnd - _railTruck->position.x, seconds = way / (railEnd - railStart) * (hasSnowball() ? 5 : 3);
        if (hasSnowball()) {
            _trayTyres.back()->run(rotateBy(seconds, way));
            drift->run(moveBy(8 * seconds, {way / 4, 0}));
        }
        load->run(moveBy(seconds, {way, 0}));
        _railTruck->run(sequence(moveTo(seconds, {railEnd, railY}), [this] { delivered(); }));
        return isPushing = true;
    }

    void moved(const Touch& touch) override { drag.moved(touch); }

    void ended(const Touch& touch) override {
        drag.ended(touch);
        if (!std::exchange(isPushing, false)) return;
        rest();
        _railTruck->stopActions();
        load->stopActions();
        for (auto& piece : load->children()) piece->stopActions();
    }

    void rest() {
        stopWork();
        _railTruck->playAfresh("1", true);
    }

    void delivered() {
        touchOn = isPushing = isLoaded = false;
        load->stopActions();
        load->removeChildren();
        load->position = {};
        if (!hasSnowball()) {
            sparkle(this, {880, H - 300}, {300, 300}, BlingBling::Twinkles, 1.5f);
            _railTruck->run(sequence(wait(0.5f), moveTo(3, {railStart, railY}), [this] { bringSnowball(); }));
            return;
        }
        laugh();
        _railTruck->run(sequence(wait(0.5f), moveTo(1, {512, railY}), [this] {
            stopWork();
            rejoice(_railTruck, "3", 1);
            finish();
        }));
    }

    void bringSnowball() {
        rest();
        after(1, [this] { if (!hasSnowball()) playNarration(pack("narr_3_2_2.mp3")); });
        load->z = BeforeHouse;
        layOnTray(Sprite::frame("4_g.png"), Sprite::frame("4_d_2.png"), {511, H - 557});
        raiseTray(0.5f);
    }

    Ref<Skeleton> _railTruck;
    Ref<Sprite> _tyreTray, sign, drift;
    Ref<Node> load;
    std::vector<Ref<Sprite>> _trayTyres;
    Drag drag;
    int _counter = 0;
    bool isLoaded = false, isPushing = false;
};
}

bool MonsterTruck_6::init() {
    return GameScene::init({.itemSlots = 5,
                            .sheets = {"monsterTruck_6_source1", "monsterTruck_6_source2", "monsterTruck_6_source3", "monsterTruck_6_card"}});
}

RepairRunGame::Stages MonsterTruck_6::jobs() {
    Scanning scan{.truckAt = {958, H - 329}, .stopX = 507, .hintAt = {956, H - 136}, .resultAt = {514, H - 303},
                  .scanner = "1_d_1.png", .stencil = "1_d_2.png"};
    Bodywork body{
        .worn = "2-1_b_{}.png", .wornAt = {{139, H - 316}, {400, H - 313}, {770, H - 306}}, .arrows = row({131, 400, 780}, 185),
        .parts = {"2-1_e.png", "2-1_f_{}.png", "2-1_c_{}.png", "2-1_a_{}.png", row({282, 510, 736}, 556),
                  {{139, H - 316}, {400, H - 313}, {774, H - 306}}},
        .plates = "2-1_g.png", .platesAt = {488, H - 349}, .drill = "2-1_i.png",
        .bolts = {{176, H - 279}, {411, H - 117}, {479, H - 250}, {748, H - 174}, {889, H - 174}}, .lighten = 0};
    EngineWork motor{
        .back = "source/3/3_back.jpg", .junk = "3_a_{}.png", .mark = "3_g_{}.png",
        .marks = {{{812, H - 275}, 2}, {{629, H - 180}, 2}, {{226, H - 291}, 1}, {{421, H - 113}, 1}},
        .parts = {"3_e.png", "3_f_{}.png", "3_c_{}.png", "3_b_{}.png", row({215, 412, 610, 806}),
                  {{709, H - 304}, {616, H - 277}, {401, H - 313}, {371, H - 188}}},
        .running = "json/3_d", .runningAt = {510, H - 270}};
    Decorating finery{
        .back = "source/5/5_back.jpg", .truck = "json/5_a", .truckAt = {516, H - 266},
        .stickers = {"5_b.png", "5_e_{}.png", "5_d_{}.png", "5_c_{}.png", row({318, 512, 705}),
            {{631, H - 349}, {512, H - 397}, {360, H - 368}}}};

    return {{{scanning(scan)}, {bodywork(body), make<PloughJob>()}, {engineWork(motor), make<RailJob>()}, {decorating(finery)},
             {testRun(70)}}};
}
