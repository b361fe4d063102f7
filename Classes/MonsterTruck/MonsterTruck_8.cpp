#include "MonsterTruck/MonsterTruck_8.h"
#include "task/Drag.h"
#include "task/Hold.h"
#include "task/Motions.h"
#include "task/WhileHeld.h"

using namespace workshop;

const InMenu<MonsterTruck_8> inMenu{Theme::Bexa, 5, 7};

namespace {
// A belt brings the harvest, three at a time. It is dropped into the tipper, which then tips while a finger holds it.
class TipperJob : public Job {
    static constexpr int batch = 3, fullLoad = 6;
    static constexpr float tipped = -15, ramAtRest = 0.25f;

    void build() override {
        explain(2);
        add(backdrop("source/4/png/4_back.jpg"));
        _oilFriend = addFigure(this, "json/4_a", {180, H - 485}, 11);
        _rail = add(Sprite::frame("4_d_2.png"), {211, H - 298}, 10);
        wayHint = add(ProgressBar::create(sheets::find("4_e_1.png")), {539, H - 83}, 1);
        canHint = add(Sprite::frame("4_f_1.png"), {753, H - 58}, 1);
        canHint->run(beckon());
        wayHint->visible = canHint->visible = false;

        auto ram = add(Sprite::frame("4_b_2.png"));
        ram->anchor = {0.5f, 0};
        ram->position = {885, H - 484 - ram->size.height / 2};
        ram->scale = {1, ramAtRest};
        _oilCan = add(Sprite::frame("4_b_1.png"), {593, H - 501});
        _oilCan->anchor = {68 / _oilCan->size.width, 26 / _oilCan->size.height};
        tipping = Hold(_oilCan, {.what = Hold::Rotation, .from = 0, .to = tipped,
                                 .moved = [ram](float angle) { ram->scale = {1, std::lerp(ramAtRest, 1.0f, angle / tipped)}; },
                                 .done = [this] { rejoice(_oilFriend, "3", 2); finish(); }});
    }
    void open() override { after(1.5f, [this] { rollIn(); }); }

    bool isOverCan(Point at) const { return (at.x > W / 2 && at.y > H / 2) || _oilCan->box().has(at); }

    void rollIn() {
        constexpr float seconds = 2.4f;
        _oilFriend->playAfresh("2", true);
        playWork("snd_rail.mp3");
        _rail->run(animate(FrameAnimation::named({"4_d_1.png", "4_d_2.png"}, 0.2f)).times(6));
        std::array kinds{1, 2, 3};
        shuffle(kinds);
        _railPieces.clear();
        for (int i = 0; i < batch; i++)
            _railPieces.emplace_back(add(Sprite::frame("4_c_{}.png", kinds[i]), {-63 - 125 * i, H - 194}, 1))->run(moveBy(seconds, {400, 0}));
        after(seconds, [this] { offerBatch(); });
    }

    void offerBatch() {
        stopWork();
        _oilFriend->playAfresh("1", true);
        wayHint->percent = 0;
        wayHint->visible = touchOn = true;
        wayHint->run(sequence(progressFromTo(0.5f, 0, 100), wait(4)).forever());
        drag = Drag({.beckons = 1.1f, .picked = [this](int) { playThemeEffect("snd_click.mp3"); hideWay(); },
                     .hover = [this](int, Point at) { return isOverCan(at); },
                     .drop = [this](int i, Point at) { return isOverCan(at) && dropIn(_railPieces[i]); }});
        for (auto& piece : _railPieces) drag.add(piece);
    }

    void hideWay() {
        wayHint->stopActions();
        wayHint->visible = false;
    }

    bool dropIn(Sprite* piece) {
        Point above(119 + 109 * (_counter % batch), _oilCan->size.height - 94 + 109 * (_counter / batch) + 120);
        _oilCan->add(piece, above, -1)->run(moveBy(0.8f, {0, -70}).bounceOut());
        sparkle(_oilCan, above, {80, 80}, BlingBling::Coloured, 1.5f, 100);
        if (++_counter % batch) return true;
        touchOn = false;
        after(1, [this] { _counter < fullLoad ? rollIn() : offerCan(); });
        return true;
    }

    void offerCan() {
        canHint->visible = true;
        playNarration(pack("narr_3_2_1.mp3"));
        after(1, [this] { touchOn = true; });
        whilePressed(this, [this](const Touch& touch) { return touchOn && tip(touch); }, [this] { stopTipping(); });
    }

    bool tip(const Touch& touch) {
        if (!isOn(_oilCan, touch.at) && !(canHint->visible && canHint->box().has(touch.at))) return false;
        canHint->visible = false;
        _oilFriend->playAfresh("2", true);
        playPack("snd_rotate.mp3");
        tipping.press();
        return true;
    }

    void stopTipping() {
        if (!touchOn) return;                         // all is out, and he is glad
        _oilFriend->playAfresh("1", true);
        tipping.release();
    }

    bool began(const Touch& touch) override { return _counter < fullLoad && drag.began(touch); }
    void moved(const Touch& touch) override { drag.moved(touch); }
    void ended(const Touch& touch) override { drag.ended(touch); }

    Ref<Skeleton> _oilFriend;
    Ref<Sprite> _rail, _oilCan, canHint;
    Ref<ProgressBar> wayHint;
    std::vector<Ref<Sprite>> _railPieces;
    Drag drag;
    Hold tipping;
    int _counter = 0;
};
}

bool MonsterTruck_8::init() {
    return GameScene::init({.itemSlots = 5, .sheets = {"card/monsterTruck_8_card", "source/monsterTruck_8_source_1",
                                                       "source/monsterTruck_8_source_2", "source/monsterTruck_8_source_3", "1111"}});
}

RepairRunGame::Stages MonsterTruck_8::jobs() {
    Scanning scan{.truckAt = {1023, H - 319}, .stopX = 512, .hintAt = {926, H - 108}, .resultAt = {504, H - 297}};
    Bodywork body{
        .arrows = row({141, 513, 888}, 168),
        .parts = bodyParts(row({293, 512, 759}), {{131, H - 306}, {511, H - 314}, {886, H - 305}}), .platesAt = {495, H - 315},
        .bolts = {{147, H - 237}, {445, H - 91}, {556, H - 208}, {667, H - 91}, {931, H - 119}}};
    EngineWork motor{
        .junkAt = {{352, H - 248}, {364, H - 364}, {526, H - 316}, {696, H - 218}, {696, H - 364}},
        .marks = {{{287, H - 177}, 1}, {{287, H - 328}, 1}, {{464, H - 177}, 1}, {{785, H - 135}, 2}, {{785, H - 302}, 2}},
        .parts = engineParts(row({217, 383, 525, 663, 818}), {{335, H - 222}, {341, H - 370}, {517, H - 299}, {694, H - 190}, {701, H - 372}},
                             {1, 2, 3, 5, 4}),
        .runningAt = {511, H - 267}};
    Decorating finery{
        .truckAt = {511, H - 278},
        .stickers = stickers(row({218, 396, 570, 778}), {{311, H - 396}, {462, H - 396}, {657, H - 396}, {404, H - 206}}), .alike = 3};

    return {{{scanning(scan)}, {bodywork(body), wheels({})}, {engineWork(motor), make<TipperJob>()}, {decorating(finery)}, {testRun(70)}}};
}
