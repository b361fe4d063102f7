#include "MonsterTruck/MonsterTruck_7.h"
#include "task/Motions.h"

using namespace workshop;

const InMenu<MonsterTruck_7> inMenu{Theme::Bexa, 5, 6};

namespace {
// While a finger holds, anywhere, the mixer pours and the pit fills.
class PourJob : public Job {
    static constexpr Point pit{781, H - 521};
    static constexpr float risesBy = 30;              // points a second
    enum Track { Starting = 1, Pouring, Stopping };
    enum { Rise = 112 };

    void build() override {
        explain(2);
        add(backdrop("source/4/png/4_back.jpg"));
        add(backdrop("4_d_1.png"), {}, 5);
        _oilPump = addFigure(this, "json/4_b", {422, H - 253}, 1);
        _oilFriend = addFigure(this, "json/4_a", {109, H - 369}, 1);
        _oilPump->onComplete([this](const TrackTime& time) {
            if (time.track == Starting) pour();
            if (time.track != Stopping) return;
            _oilPump->playAfresh("1", true);
            if (touchOn) _oilFriend->playAfresh("1", true);
            else _oilPump->setSlotAlpha("hint", 0);
        });

        auto oilMask = Sprite::frame("4_c_1.png");
        oilMask->position = pit;
        _oilFill = add(Clip::create(oilMask, 0))->add(Sprite::create(), pit - Point(0, oilMask->size.height));
        _oilFill->run(flipBook({"4_c_2.png", "4_c_3.png"}, 0.3f));
        _oilFill->pause();
    }

    bool began(const Touch&) override {
        _oilFriend->playAfresh("2", true);
        _oilPump->playAfresh("2", false, Starting);
        playWork("snd_concrete.mp3");
        return true;
    }

    void pour() {
        _oilPump->playAfresh("3", true, Pouring);
        _oilFill->resume();
        _oilFill->run(sequence(moveTo((pit.y - _oilFill->position.y) / risesBy, pit), [this] { full(); }), Rise);
    }

    void stopPouring() {
        stopWork();
        _oilPump->playAfresh("4", false, Stopping);
    }

    void ended(const Touch&) override {
        stopPouring();
        confetti({764, H - 495}, 100, 10, 1);
        _oilFill->stop(Rise);
        _oilFill->pause();
    }

    void full() {
        stopPouring();
        _oilFill->stopActions();
        _oilFill->showFrame("4_c_1.png");
        rejoice(_oilFriend, "3", 1);
        finish(2);
    }

    Ref<Skeleton> _oilFriend, _oilPump;
    Ref<Sprite> _oilFill;
};
}

bool MonsterTruck_7::init() {
    return GameScene::init({.itemSlots = 5, .sheets = {"card/monsterTruck_7_card", "source/monsterTruck_7_source_1",
                                                       "source/monsterTruck_7_source_2", "source/monsterTruck_7_source_3"}});
}

RepairRunGame::Stages MonsterTruck_7::jobs() {
    Scanning scan{.truckAt = {1030, H - 307}, .stopX = 513, .hintAt = {926, H - 105}, .resultAt = {505, H - 293}};
    Bodywork body{
        .arrows = {{270, H - 169}, {765, H - 118}, {691, H - 289}},
        .parts = bodyParts(row({262, 512, 759}), {{270, H - 305}, {757, H - 221}, {710, H - 396}}), .platesAt = {521, H - 276},
        .bolts = {{160, H - 178}, {466, H - 178}, {659, H - 70}, {873, H - 179}, {973, H - 70}}};
    EngineWork motor{
        .junkAt = {{349, H - 220}, {533, H - 371}, {567, H - 288}, {744, H - 354}},
        .marks = {{{254, H - 173}, 1}, {{264, H - 372}, 1}, {{693, H - 140}, 2}, {{840, H - 290}, 2}},
        .parts = engineParts(row({222, 442, 661, 806}), {{349, H - 207}, {533, H - 370}, {576, H - 287}, {744, H - 357}}),
        .runningAt = {524, H - 264}};
    Decorating finery{
        .truckAt = {529, H - 270},
        .stickers = stickers(row({449, 610, 763, 272}), {{317, H - 401}, {454, H - 401}, {674, H - 401}, {456, H - 216}}), .alike = 3};

    return {{{scanning(scan)}, {bodywork(body), wheels({.tyre = "2-2_b-{}.png"})}, {engineWork(motor), make<PourJob>()},
             {decorating(finery)}, {testRun(65)}}};
}
