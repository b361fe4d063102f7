#include "MonsterTruck/MonsterTruck_5.h"

using namespace workshop;

const InMenu<MonsterTruck_5> inMenu{Theme::Bexa, 5, 4};

namespace {
// Each tap, anywhere, is one stroke of the pump.
class PumpJob : public Job {
    static constexpr int strokes = 5;

    void build() override {
        explain(2);
        add(backdrop("source/4/png/4_back.jpg"));
        _oilFriend = addFigure(this, "json/4_a", {135, H - 320});
        _oilLevel = add(Sprite::frame("4_c_1.png"), {701, H - 497});
        _oilPump = addFigure(this, "json/4_b", {403, H - 291}, 1);
        add(backdrop("4_d_1.png"), {}, 1);
    }

    bool began(const Touch&) override {
        touchOn = false;
        confetti({594, H - 495}, 100, 10, 1);
        _oilLevel->run(sequence(wait(0.6f), moveBy(0.5f, {0, -_oilLevel->size.height / strokes})));
        after(0.5f, [this] { playPack("snd_lumio_land.mp3"); });
        _oilFriend->playAfresh("2");
        _oilFriend->queue("1", true);
        _oilPump->playAfresh("2", false, 1);
        afterLoops(_oilPump, 1, 1, [this] { pumped(); });
        return false;
    }

    void pumped() {
        _oilPump->playAfresh("1", true);
        if (++_counter < strokes) return open();
        _oilPump->setSlotAlpha("hint", 0);
        rejoice(_oilFriend, "3", 2);
        finish();
    }

    Ref<Skeleton> _oilFriend, _oilPump;
    Ref<Sprite> _oilLevel;
    int _counter = 0;
};
}

bool MonsterTruck_5::init() {
    narrationDelay = 1.5f;
    return GameScene::init({.itemSlots = 5,
                            .sheets = {"data_item", "data_card", "source/monsterTruck_5_source_1", "source/monsterTruck_5_source_2",
                                       "source/monsterTruck_5_source_3", "source/monsterTruck_5_source_4", "card/monsterTruck_5_card"}});
}

RepairRunGame::Stages MonsterTruck_5::jobs() {
    Scanning scan{.truckAt = {892, H - 298}, .stopX = 511, .hintAt = {956, H - 156}, .resultAt = {518, H - 285}};
    Bodywork body{
        .back = "source/2-1/png/2_back.jpg", .arrows = row({141, 513, 892}, 163),
        .parts = bodyParts(row({279, 511, 743}, 558), {{138, H - 303}, {511, H - 313}, {877, H - 262}}), .platesAt = {497, H - 308},
        .bolts = {{158, H - 211}, {460, H - 237}, {587, H - 96}, {777, H - 237}, {926, H - 77}}};
    Wheels twoWheels{
        .wheels = {{.hub = {226, H - 386}, .mark = {238, H - 206}, .nut = {225, H - 386}, .gleam = {219, H - 343}},
                   {.hub = {793, H - 386}, .mark = {783, H - 206}, .gleam = {813, H - 343}}},
        .jaws = {0.175f, 0.5925926f}, .tip = {235, 80}};
    EngineWork motor{
        .marks = {{{785, H - 135}, 2}, {{831, H - 305}, 2}, {{441, H - 155}, 1}, {{253, H - 291}, 1}},
        .parts = engineParts(row({228, 416, 607, 794}), {{718, H - 168}, {705, H - 322}, {548, H - 234}, {325, H - 389}}),
        .runningAt = {510, H - 255}};
    Decorating finery{
        .truckAt = {551, H - 250}, .stickers = stickers(row({317, 504, 691}), {{388, H - 393}, {638, H - 393}, {646, H - 152}}), .alike = 2};

    return {{{scanning(scan)}, {bodywork(body), wheels(twoWheels)}, {engineWork(motor), make<PumpJob>()}, {decorating(finery)},
             {testRun(60)}}};
}
