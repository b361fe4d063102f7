#include "Mirel/thinking/GameCup.h"
#include "common/MyMenuItem.h"
#include "task/Draws.h"
#include "task/Motions.h"

const InMenu<GameCup> inMenu{Theme::Mirel, 4, 3};

namespace {
struct Spot {
    Point cup, character;
};
constexpr Spot spots[] = {{{233, H - 341}, {233, H - 382}}, {{511, H - 405}, {514, H - 445}}, {{793, H - 341}, {795, H - 365}}};
constexpr int stages = 4, swaps = 7;
constexpr Point lift{0, 250};
constexpr float swapSeconds = 0.7f;

const Spot& spotOf(const Node* cup) { return spots[cup->position.x < 500 ? 0 : cup->position.x > 520 ? 2 : 1]; }
Action rise() { return sequence(moveBy(0.5f, lift), hide()); }
Action comeDown() { return sequence(show(), moveBy(0.5f, -lift)); }
Action curve(Point by, Point to) { return bezierTo(swapSeconds, {by, by, to}); }
}

bool GameCup::init() { return ThinkingGame::init(stages); }

void GameCup::gameBegin() {
    stageIndex = 0;
    cupPictures = shuffledNumbers(1, stages);
    characters = shuffledNumbers(0, stages);
    makeBg();
}

void GameCup::makeBg() {
    bool isFirst = stageIndex == 0;
    stageLayer = stage->add(Layer::create());
    after(isFirst ? 0 : 3, [this] { playPack("narr_{}.mp3", characterNumber()); });
    auto table = stageLayer->add(backdrop("1_back.jpg"));
    character = addFigure(table, std::string(1, 'a' + characters[stageIndex]), spots[1].character);
    cupMenu = table->add(AnswerMenu::create(), {}, 1);
    cupMenu->enabled = false;
    auto frame = fmt::format("e_{}.png", cupPictures[stageIndex]);
    for (int i : {0, 1, 2}) cups[i] = cupMenu->add(MyMenuItem::create(frame, [this](MenuItem* cup) { cupClick(cup); }), spots[i].cup);

    hidingCup = cups[1];
    hidingCup->position += lift;
    hidingCup->run(sequence(wait(isFirst ? 2 : 4), [this] { playPack("snd_cup_down.mp3"); }, moveTo(1, spots[1].cup),
        [this] { startMixing(); }));
}

void GameCup::startMixing() {
    character->visible = false;
    swapCount = 0;
    cupMenu->everyStep([this](float) {
        for (auto& cup : cups) cup->z = int(H - cup->position.y);      // the lower one passes in front
    });
    after(1, [this] { mixCup(); });
}

void GameCup::mixCup() {
    if (swapCount == swaps) {
        cupMenu->enabled = true;
        cupMenu->stopEveryStep();
        return invite(cups, true, 1.08f);
    }
    auto order = shuffledNumbers(0, cups.size());
    mixAnimation(cups[order[0]], cups[order[1]]);
    swapCount++;
    after(1, [this] { mixCup(); });
}

void GameCup::mixAnimation(Node* a, Node* b) {
    playPack("snd_mix.mp3");
    Point from = a->position, to = b->position, between = (from + to) / 2;
    if (std::pow(from.y - to.y, 2) < 10) {     // the two outer ones
        a->run(curve(between + Point(0, 100), to));
        b->run(moveTo(swapSeconds, from));
    } else {
        Point aside = Point(1, -(from.x - between.x) / (from.y - between.y)) * 15;
        a->run(curve(between + aside, to));
        b->run(curve(between - aside, from));
    }
}

void GameCup::cupClick(MenuItem* cup) {
    cupMenu->enabled = false;
    invite(cups, false);
    cup->run(rise());
    character->position = spotOf(hidingCup).character;
    if (cup != hidingCup) return showWhereItWas(cup);
    character->visible = true;
    character->playAfresh("2", true);
    playPack("snd_cup_up.mp3");
    playPack("snd_success.mp3");
    after(1, [this] { playPack("{}_yaho.mp3", characterNumber()); });
    after(2, [this] { giveCard(); });
}

void GameCup::showWhereItWas(MenuItem* tapped) {
    playPack("snd_fail.mp3");
    after(1, [this] {
        character->visible = true;
        character->playAfresh("3", true);
        playPack("{}_cry.mp3", characterNumber());
    });
    hidingCup->run(sequence(wait(1), rise(), wait(2), comeDown(), [this] { startMixing(); }));
    tapped->run(sequence(wait(3.5f), [this] { playPack("snd_cup_down.mp3"); }, comeDown()));
}

void GameCup::giveCard() {
    showGetItemPopup(sheets::find("{}.png", cupPictures[stageIndex]), 0);
    if (stageIndex + 1 == stages) after(3, [this] { initEndingScene(); });
    else after(1, [this] { slideOn(2); });
}
