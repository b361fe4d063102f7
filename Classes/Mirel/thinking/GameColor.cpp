#include "Mirel/thinking/GameColor.h"
#include "task/Motions.h"
#include "task/Stars.h"

const InMenu<GameColor> inMenu{Theme::Mirel, 4, 5};

using enum GameColorInfo::Kind;

namespace {
constexpr int stages = 4, wanted = 4;
constexpr float landedScale = 0.7f;
constexpr Point fall{0, 100};

std::vector<Point> columns(std::initializer_list<float> xs, std::initializer_list<float> belowTop) {
    std::vector<Point> spots;
    for (float x : xs)
        for (float y : belowTop) spots.push_back({x, H - y});
    return spots;
}

const std::vector<GameColorInfo> allPictures = {
    {1, Vessel, {80, H - 456}, {445, H - 459}, {{250, H - 482}}, {"blue", "green", "red"},
     columns({586, 744, 901}, {191, 345, 502}), {{210, H - 477}, {300, H - 482}, {210, H - 420}, {300, H - 420}}},
    {2, Plate, {83, H - 455}, {445, H - 459}, {{274, H - 485}}, {"pink", "yellow", "red"},
     columns({604, 733, 861}, {112, 234, 352}), {{250, H - 476}, {280, H - 476}, {310, H - 476}, {340, H - 476}}},
    {3, Vessel, {73, H - 455}, {445, H - 459}, {{250, H - 481}}, {"pink", "yellow", "blue"},
     columns({595, 733, 872}, {179, 335, 490}), {{216, H - 464}, {304, H - 464}, {216, H - 400}, {304, H - 400}}},
    {4, Bunch, {91, H - 491}, {529, H - 459}, {{288, H - 520}, {715, H - 505}}, {"pink", "yellow", "green", "blue"},
     {{571, H - 100}, {681, H - 100}, {795, H - 100}, {904, H - 100}, {628, H - 230}, {736, H - 230}, {845, H - 230},
      {664, H - 360}, {797, H - 360}},
     {{226, H - 365}, {245, H - 240}, {365, H - 234}, {383, H - 358}}},
};
constexpr Point stringPlaces[wanted] = {{265, H - 448}, {275, H - 386}, {334, H - 384}, {343, H - 446}};
constexpr std::string_view cardColours[] = {"blue", "green", "pink", "red"};   // cards 1 to 4; any other is 5

Action floating(float pause) { return sequence(wait(pause), moveBy(0.4f, {0, 10}), moveBy(0.3f, {0, -10})).forever(); }
Action falling() { return moveBy(1, -fall).bounceOut(); }
}

bool GameColor::init() {
    pictures = allPictures;
    return ThinkingGame::init(stages);
}

void GameColor::gameBegin() {
    initGame();
    makeBg();
    isReady = true;
}

void GameColor::initGame() {
    stageIndex = 0;
    askedColours.clear();
    auto beforeTheBalloons = std::span(pictures).first(stages - 1);
    shuffle(beforeTheBalloons);
    stageLayer = stage->add(Layer::create(), {}, stages);
    onFinger(stage, [this](auto& t) { return touchBegan(t); }, [this](auto& t) { drag.moved(t); }, [this](auto& t) { drag.ended(t); });
}

void GameColor::makeBg() {
    int n = info().number;
    rightDrops = placed = 0;
    mood = AtRest;
    after(stageIndex == 0 ? 0 : 5, [=, this] { say("narr_{}.mp3", n); });

    auto back = stageLayer->add(backdrop("{}_back.jpg", n));
    refusalMark = stageLayer->add(Sprite::frame("x.png"), {}, 100);
    refusalMark->scale = 0.7f;
    refusalMark->visible = false;
    character = addFigure(back, fmt::format("{}_{}", n, n == 1 ? 'b' : 'a'), info().character);
    hero = addHero(back, "1_a", "face0", info().child);
    makeTarget(back);
    chooseColour();
    back->add(Sprite::frame("bubble.png"), {130, H - 274});
    back->add(Sprite::frame("{}_s.png", askedColours.back()), {128, H - 255});
    makeBubbles(back);

    strings.clear();
    for (int i = 0; info().kind == Bunch && i < wanted; i++) {
        strings.push_back(back->add(Sprite::frame("4_a_{}.png", i + 1), stringPlaces[i]));
        strings.back()->opacity = 0;
    }
}

void GameColor::makeTarget(Node* on) {
    auto kind = info().kind;
    Point at = info().targets[0];
    target = on->add(kind == Bunch ? Sprite::frame("4_a_5.png") : Sprite::frame("{}_a.png", info().number), at, kind == Plate ? 0 : 1);
    auto [width, height] = target->size;
    if (kind == Bunch) on->add(Sprite::frame("4_c_10.png"), info().targets[1]);
    if (kind == Vessel) {                      // it squashes from its foot
        target->anchor = {0.5f, 0};
        target->position.y -= height / 2;
    }
    dropZone = {at.x - width / 2 - 60, 0, width + 120, height + (kind == Bunch ? 500 : 300)};
}

void GameColor::chooseColour() {
    shuffle(info().colours);
    auto candidates = info().colours;
    for (auto& colour : askedColours) std::erase(candidates, colour);
    askedColours.push_back(candidates[dice(candidates.size())]);
}

void GameColor::makeBubbles(Node* on) {
    auto asked = askedColours.back();
    auto others = info().colours;
    std::erase(others, asked);
    std::string colours[] = {asked, asked, asked, asked, others[0], others[0], others[1], others[1], others[1]};
    shuffle(colours);

    drag = Drag({
        .jumpsToFinger = false,
        .heldScale = 1,
        .beckons = 1.1f,
        .picked = [this](int i) {
            auto& bubble = bubbles[i].sprite;
            bubble->z = 2;
            bubble->scale = 0.9f;
            bubble->run(scaleTo(0.1f, 1));
            playPack("snd_click.mp3");
        },
        .hover = [this](int, Point at) { return isGiven(at); },
        .drop = [this](int i, Point at) { return drop(i, isGiven(at)); },
        .home = [this](int i) {
            isReady = true;
            if (info().kind == Bunch) bubbles[i].sprite->run(floating(0));
        },
    });
    bubbles.clear();
    for (auto& colour : colours) {
        auto bubble = on->add(Sprite::frame("{}_{}_{}.png", info().number, dice(3) + 1, colour), info().bubbleSpots[bubbles.size()]);
        bubble->scale = 0.9f;
        if (info().kind == Bunch) bubble->run(floating(dice(10) * 0.1f));
        bubbles.push_back({bubble, colour == asked});
        drag.add(bubble);
    }
}

bool GameColor::touchBegan(const Touch& touch) {
    if (!isReady) return false;
    if (drag.began(touch)) showEffect(touch.at);
    else answerTouch(touch.at);
    return true;
}

bool GameColor::drop(int index, bool isOverTarget) {
    hero->stopActions();
    if (!effects::isPlaying(praiseId)) hush();
    if (isOverTarget) {
        if (bubbles[index].isAsked) {
            accept(bubbles[index].sprite);
            return true;
        }
        refuse();
    }
    isReady = false;                           // until it is home
    if (mood != AtRest) hero->run(sequence(wait(2), [this] { calmDown(); }));
    return false;
}

void GameColor::refuse() {
    mood = Reacting;
    hero->playAfresh("3", true, 2);
    character->playAfresh("3", true);
    say("{}_cry.mp3", info().number);
    playThemeEffect("game_base_6.mp3");
    auto kind = info().kind;
    refusalMark->position = target->position + (kind == Vessel ? Point(0, target->size.height / 2) : Point(kind == Plate ? 10 : 13, 10));
    refusalMark->stopActions();
    refusalMark->opacity = 0;
    refusalMark->visible = true;
    refusalMark->run(sequence(fadeIn(0.5f), fadeOut(0.5f), hide()));
}

void GameColor::accept(Sprite* bubble) {
    hero->playAfresh("2", true, 1);
    character->playAfresh("2", true);
    if (!effects::isPlaying(praiseId)) praiseId = say("{}_yaho.mp3", info().number);   // it is heard out
    Point spot = info().dropSpots[rightDrops];
    Action landed = [this] { land(); };
    bubble->scale = landedScale;
    switch (info().kind) {
        case Vessel: {                         // behind the glass
            bubble->visible = false;
            target->stopActions();
            target->scale = 1;
            Point foot = target->toLocal(spot) + fall - Point(0, landedScale / 2 * bubble->size.height);
            auto piece = target->add(Sprite::of(Ref<Frame>(bubble->picture())), foot, -1);
            piece->anchor = {0.5f, 0};
            piece->scale = landedScale;
            piece->run(sequence(falling(), landed));
            target->run(sequence(scaleTo(0.1f, {1, 0.9f}), scaleTo(1, 1).bounceOut()));
            break;
        }
        case Plate:
            bubble->position = spot + fall;
            bubble->run(sequence(falling(), landed));
            break;
        case Bunch:
            strings[rightDrops]->run(fadeIn(1));
            bubble->position = spot;
            bubble->opacity = 0;
            bubble->run(sequence(fadeIn(1), landed));
            break;
    }
    burstStars(stageLayer, spot, {70, 70}, 100);
    playPack("twinkle.mp3");

    mood = ++rightDrops == wanted ? Complete : Reacting;
    if (mood == Complete) isReady = false;
}

void GameColor::land() {
    if (++placed == wanted) {
        for (auto& left : bubbles) left.sprite->stop(inviting);
        after(1, [this] { winCard(); });
    } else if (mood != Complete) hero->run(sequence(wait(1), [this] { calmDown(); }));
}

void GameColor::calmDown() {
    mood = AtRest;
    hero->playAfresh("1", true);
    character->playAfresh("1", true);
}

void GameColor::winCard() {
    auto& colour = askedColours.back();
    showGetItemPopup(sheets::find("{}_card.png", colour), std::ranges::find(cardColours, colour) - cardColours + 1);
    if (++stageIndex == stages) {
        after(4, [this] { initEndingScene(); });
        return;
    }

    // The next stage waits in the dark, below this one and the card.
    stageLayer->run(sequence(wait(4), removeSelf()));
    stageLayer = stage->add(Layer::create(), {}, stages - stageIndex);
    auto dark = stageLayer->add(ColorLayer::create(black), {}, 10000);
    dark->run(sequence(wait(4), fadeOut(2), [this] { isReady = true; }, removeSelf()));
    after(1, [this] { makeBg(); });
}
