#include "Mirel/episode/fennic/GameFennic01_02.h"
#include "task/Motions.h"

const InMenu<GameFennic01_02> inMenu{Theme::Mirel, 6, 1};

namespace {
constexpr int figures = 10;
constexpr float columns[] = {170, 345, 518, 673, 846}, rows[] = {H - 209, H - 373};
constexpr float cookieHomes[] = {81, 177, 272, 368, 465, 566, 663, 757, 853, 950};
constexpr float panelHeight = 120, reach = 100, flightSpeed = 400;

Point slot(int i) { return {columns[i % 5], rows[i / 5]}; }
bool isNear(int i, Point at) { return slot(i).distance(at) <= reach; }
}

void GameFennic01_02::gameBegin() {
    firstScene = true;
    isBoxPressed = false;
    countNo = 0;
    drag = {};
    firstLayer = addRound(0, 1);
    secondLayer = addRound();
    onFinger(stage, [this](auto& touch) { return began(touch); }, [this](auto& touch) { drag.moved(touch); },
             [this](auto& touch) { ended(touch); });
    makeFirstBg();
    playEnabled = true;
}

bool GameFennic01_02::began(const Touch& touch) {
    if (!playEnabled) return false;
    showEffect(touch.at);
    return firstScene ? pressBox(touch.at) : touch.at.y <= panelHeight && drag.began(touch);
}

void GameFennic01_02::ended(const Touch& touch) {
    if (!std::exchange(isBoxPressed, false)) return drag.ended(touch);
    playEnabled = false;
    boxSprite->stopActions();
    boxSprite->run(sequence(scaleTo(0.1f, 1), [this] { launch(); }));
}

// In front of the chicks, who hop.
void GameFennic01_02::addNumbers(char series) {
    numberSprites.clear();
    for (int i = 0; i < figures; i++) {
        numberSprites.push_back(stage->add(Sprite::frame("{}_{}.png", series, i + 1), slot(i) + Point(0, 75), 1));
        numberSprites.back()->opacity = 0;
    }
}

void GameFennic01_02::addArrow(Layer* on, Point at, int z) {
    arrowSprite = on->add(packSprite("arrow.png"), at, z);
    arrowSprite->rotation = 180;
    arrowSprite->run(beckon());
}

void GameFennic01_02::removeArrow() {
    if (arrowSprite) removeSprite(arrowSprite);
    arrowSprite = nullptr;
}

void GameFennic01_02::rejoice(Layer* scene, int hops) {
    playEnabled = false;
    celebrate(scene, 2);
    dismissHint(hint);
    for (auto& figure : figureSpines) {
        float late = dice(10) / 10.0f;
        figure->run(sequence(wait(late), jumpBy(0.5f, {}, 20 + dice(20)), wait(1 - late)).times(hops));
    }
}

// Out of the basket

void GameFennic01_02::makeFirstBg() {
    after(0, [this] { say("narr_1.mp3"); });
    hint = firstLayer->add(ToolTipNode::create(), {}, 10);
    hint->setString(ownTexts["tooltip1"]);
    firstLayer->add(backdrop("back_1.jpg"));
    firstLayer->add(Sprite::frame("b_1.png"), {514, H - 599});
    boxSprite = stage->add(Sprite::frame("b_2.png"), {}, 2);
    boxSprite->anchor = {0.5f, 0};
    boxSprite->position = {516, H - 510 - boxSprite->size.height / 2};
    boxSprite->run(pulseInTurn(0, 1.06f));
    addArrow(firstLayer, boxSprite->position + Point(0, boxSprite->size.height + 20), 2);

    std::array files{1, 2, 3, 4, 5, 6, 7, 8, 9, 10};
    shuffle(files);
    figureSpines.clear();
    for (int file : files) {
        figureSpines.push_back(stage->add(packSkeleton("a_{}", file), boxSprite->position + Point(0, 100), 1));
        figureSpines.back()->visible = false;
    }
    addNumbers('c');
}

bool GameFennic01_02::pressBox(Point at) {
    if (!boxSprite->box().has(at) && !(arrowSprite && arrowSprite->box().has(at))) return false;
    removeArrow();
    playPack("snd_click.mp3");
    boxSprite->stopActions();
    boxSprite->run(scaleTo(0.1f, {1.0f, 0.9f}));
    return isBoxPressed = true;
}

void GameFennic01_02::launch() {
    auto figure = figureSpines[countNo];
    Point to = slot(countNo), above{boxSprite->position.x, to.y + 100};
    figure->visible = true;
    figure->run(rotateBy(0.5f, 360).forever());
    figure->run(sequence(bezierTo(figure->position.distance(to) / flightSpeed, {above, above, to}), [this] { land(); }));
    moveSoundId = playEffect(pack("snd_move.mp3"), true);
}

void GameFennic01_02::land() {
    stopSound(moveSoundId);
    playPack("snd_stop.mp3");
    auto figure = figureSpines[countNo];
    figure->stopActions();
    figure->rotation = 0;
    figure->play("1", true);
    numberSprites[countNo]->run(fadeIn(0.5f));
    say("44_{}.mp3", ++countNo);
    if (countNo == figures) return changeScene();
    playEnabled = true;
    boxSprite->run(pulseInTurn(0, 1.06f));     // there are more in it
}

void GameFennic01_02::changeScene() {
    rejoice(firstLayer, 2);
    for (auto& figure : figureSpines) figure->run(sequence(wait(4), fadeOut(1), wait(1), fadeIn(1)));
    for (auto& number : numberSprites) number->run(sequence(wait(4), fadeOut(1), removeSelf()));
    boxSprite->run(sequence(wait(5), fadeOut(1), removeSelf()));
    firstLayer->run(sequence(wait(5), [this] { fadeAll(firstLayer, true, 1); }, wait(2), removeSelf()));
    after(1.5f, [this] { makeSecondBg(); });
    after(5, [this] { fadeAll(secondLayer, false, 1); });
    after(6, [this] { makePanel(); });
}

// A cookie for each

void GameFennic01_02::makeSecondBg() {
    firstScene = false;
    countNo = 0;
    secondLayer->add(backdrop("back_2.jpg"));
    fadeAll(secondLayer, true, 0);
}

void GameFennic01_02::makePanel() {
    say("narr_2.mp3");
    hint = addHint(secondLayer, "tooltip2");
    panel = stage->add(backdrop("e_back.png"), {}, 2);
    panel->opacity = 0;
    panel->run(sequence(fadeIn(1), [this] { playEnabled = true; }));
    wrongMark = panel->add(Sprite::frame("x.png"));
    wrongMark->visible = false;
    addNumbers('d');
    addArrow(secondLayer, numberSprites[0]->position, 1);
    arrowSprite->scale = 0.7f;

    drag = Drag({
        .jumpsToFinger = false, .heldScale = 1.2f, .beckons = 1.1f, .backSeconds = 0,
        .picked = [](int) { playThemeEffect("snd_click.mp3"); },
        .hover = [this](int, Point at) { return figureSpines[countNo]->scale = isNear(countNo, at) ? 1.2f : 1, false; },
        .drop = [this](int cookie, Point finger) { return feed(cookie, finger); },
    });
    cookieSprites.clear();
    for (int i = 0; i < figures; i++) {
        auto cookie = panel->add(Sprite::frame("e_cookie.png"), {cookieHomes[i], 60});
        cookie->opacity = 0;
        cookie->run(fadeIn(1));
        cookieSprites.push_back(cookie);
        drag.add(cookie);
    }
}

bool GameFennic01_02::feed(int cookie, Point finger) {
    auto figure = figureSpines[countNo];
    figure->scale = 1;
    if (!isNear(countNo, cookieSprites[cookie]->position)) {
        for (int later = countNo + 1; later < figures; later++) {
            if (!isNear(later, finger)) continue;
            playThemeEffect("game_base_6.mp3");
            wrongMark->position = slot(later);
            flashCross(wrongMark);
            break;
        }
        return false;
    }

    figure->playAfresh("2", true);
    numberSprites[countNo]->run(fadeIn(0.5f));
    removeSprite(cookieSprites[cookie]);
    starsAt(stage, slot(countNo));
    say("45_{}.mp3", ++countNo);
    if (countNo < figures) {
        arrowSprite->position += slot(countNo) - slot(countNo - 1);   // in the middle of its hop
        return true;
    }

    removeArrow();
    rejoice(secondLayer, 3);
    panel->run(sequence(wait(1), fadeOut(1)));
    after(6, [this] { endGame(); });
    return true;
}
