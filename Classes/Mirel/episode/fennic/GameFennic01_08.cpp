#include "Mirel/episode/fennic/GameFennic01_08.h"
#include "task/Motions.h"

const InMenu<GameFennic01_08> inMenu{Theme::Mirel, 6, 7};

namespace {
constexpr float stripHeight = 114;
constexpr int stripOpacity = 100, helloTag = 654;

// From a plate's upper left corner, for two, three and four cookies each.
const std::vector<Point> platePlaces[] = {
    {{88, 56}, {147, 56}}, {{58, 56}, {117, 56}, {176, 56}}, {{103, 33}, {75, 80}, {163, 33}, {134, 80}},
};
constexpr struct { int a, b; } sums[] = {
    {1, 1}, {1, 2}, {1, 3}, {1, 4}, {1, 5}, {2, 1}, {2, 2}, {2, 3}, {2, 4}, {3, 1}, {3, 2}, {3, 3}, {4, 1}, {4, 2}, {5, 1},
};
constexpr float termXs[] = {380, 618, 849};

Node* addStrip(Node* on, int opacity) {
    auto strip = on->add(ColorLayer::create({0, 0, 0}, {W, stripHeight}), {}, 2);
    strip->opacity = opacity;
    return strip;
}
}

void GameFennic01_08::gameBegin() {
    rightAnswers = 0;
    pressedCard = nullptr;
    dragCookie = nullptr;
    kindOrder = {1, 2, 3};
    shuffle(kindOrder);
    toolTip = stage->add(ToolTipNode::create(), {}, 2);
    toolTip->setString(ownTexts["tooltip1"]);
    makeQuiz();
    makeTable();
    playMode = Mode::Sharing;
    say("narr_1.mp3");

    onFinger(stage, [this](const Touch& touch) {
        showEffect(touch.at);
        return playMode == Mode::Sharing ? pickCookie(touch.at) : playMode == Mode::Quiz && pressCard(touch.at);
    }, [this](const Touch& touch) {
        if (dragCookie) dragCookie->position = pickedCookie->position + touch.at - touchStart;
        if (pressedCard) pressedCard->paper->scale = isChoosing(touch.at) ? 1.1f : 1;
    }, [this](const Touch& touch) {
        if (dragCookie) dropCookie();
        if (pressedCard) releaseCard(touch.at);
    }, false);
}

Skeleton* GameFennic01_08::addFigure(Layer* on, const char* name, Point at, int z) {
    auto figure = on->add(packSkeleton(name), at, z);
    figure->onComplete([figure](const TrackTime&) { figure->toSetupPose(); });
    figure->play("1", true);
    return figure;
}

void GameFennic01_08::react(const char* who, Skeleton* figure, bool isGlad) {
    playVoice(who, isGlad ? "smile" : "cry");
    figure->playAfresh(isGlad ? "2" : "3");
    figure->queue("1", true);
}

// Sharing

void GameFennic01_08::makeTable() {
    shareLayer = addRound();
    shareLayer->add(packSprite("1_back.jpg"), middle());
    shareLayer->add(Sprite::frame("1_c.png"), {512, H - 491}, 2);
    auto plate = [this](const char* frame, float x) { return shareLayer->add(Sprite::frame(frame), {x, H - 416}, 2); };
    guests = {
        {"mirel", {200, 150, 240, 350}, addFigure(shareLayer, "1_a", {319, H - 269}, 1), plate("1_d_1.png", 321)},
        {"dabu", {590, 150, 240, 350}, addFigure(shareLayer, "1_b", {710, H - 271}, 1), plate("1_d_2.png", 717)},
    };
    shareStrip = addStrip(shareLayer, stripOpacity);

    cookiesEach = dice(3) + 2;
    cookieSprites.clear();
    for (int i = 0; i < 2 * cookiesEach; i++) {
        auto cookie = shareLayer->add(Sprite::frame("1_f_1.png"), {569 - 107 * cookiesEach + 107 * i, 57}, 3);
        cookie->run(sequence(wait(0.1f * i), scaleTo(0.2f, 1.2f), scaleTo(0.2f, 1), wait(2 - 0.1f * i)).forever());
        cookieSprites.push_back(cookie);
    }
}

bool GameFennic01_08::pickCookie(Point at) {
    auto cookie = std::ranges::find_if(cookieSprites, [at](auto& one) { return one->box().has(at); });
    if (cookie == cookieSprites.end()) return false;
    pickedCookie = *cookie;
    pickedCookie->visible = false;
    dragCookie = shareLayer->add(Sprite::frame("1_f_1.png"), pickedCookie->position, 4);
    dragCookie->scale = 1.4f;
    touchStart = at;
    playPack("snd_pickup.mp3");
    return true;
}

void GameFennic01_08::dropCookie() {
    Point at = dragCookie->position;
    std::exchange(dragCookie, nullptr)->remove();
    pickedCookie->visible = true;
    for (int i : {0, 1}) {
        auto &guest = guests[i], &other = guests[1 - i];
        if (!guest.zone.has(at) && !guest.plate->box().grown(20).has(at)) continue;
        if (guest.count < cookiesEach) serve(guest);
        else react(other.name, other.figure, false);   // that one was meant for me!
    }
    if (cookieSprites.empty()) shared();
}

void GameFennic01_08::serve(Guest& guest) {
    react(guest.name, guest.figure, true);
    pickedCookie->remove();
    std::erase(cookieSprites, pickedCookie);
    Point place = platePlaces[cookiesEach - 2][guest.count++];
    auto cookie = guest.plate->add(Sprite::frame("1_f_1.png"), {place.x, guest.plate->size.height - place.y});
    cookie->scale = 0.7f;
    cookie->run(scaleTo(0.4f, 0.55f).elasticOut(0.3f));
}

void GameFennic01_08::shared() {
    playMode = Mode::Locked;
    for (auto& guest : guests) {
        playVoice(guest.name, "thanks");
        guest.figure->playAfresh("2", true);
        guest.plate->run(hops({{20, 0.5f}, {10, 0.3f}}));
    }
    fadeAll(toolTip, true, 0.5f);
    shareStrip->run(fadeOut(0.5f));
    celebrate(shareLayer, 1);
    shareLayer->run(sequence(wait(4), slideLeft(), removeSelf()));
    quizLayer->run(sequence(wait(4), slideLeft(), [this] { nextScene(); }));
}

// Sums

void GameFennic01_08::makeQuiz() {
    quizLayer = addRound(W, 1);
    quizLayer->add(packSprite("2_back.jpg"), middle());
    for (int i = 0; auto& term : terms) {
        float x = termXs[i++];
        term = {quizLayer->add(Sprite::create(), {x, H - 221}, 1), quizLayer->add(Sprite::create(), {x, H - 354}, 1)};
        term.number->scale = 1.5f;
    }
    quizStrip = addStrip(quizLayer, 0);
    for (int i = 0; auto& card : answerCards) {
        card.paper = quizLayer->add(Sprite::frame("2_b_2.png"), {315 + 136 * i, 57}, 2);
        card.paper->run(pulseInTurn(i++, 1.08f));
        card.picture = card.paper->add(Sprite::create(), card.paper->middle(), 2);
        card.picture->scale = 0.6f;
        fadeAll(card.paper, true, 0);
    }
    fennicSpine = addFigure(quizLayer, "2_a", {135, H - 280}, 2);
    wrongMark = quizLayer->add(Sprite::frame("x.png"), {}, 3);
    wrongMark->opacity = 0;
    wrongMark->scale = 0.6f;
    makeQuestion();
}

void GameFennic01_08::nextScene() {
    playMode = Mode::Quiz;
    toolTip->setString(ownTexts["tooltip2"]);
    fadeAll(toolTip, true, 0);
    fadeChoices(false);
    say("narr_2.mp3");
    stage->run(sequence(wait(2.5f), [this] { say("snd_fennic_hello.mp3"); }), helloTag);
}

void GameFennic01_08::fadeChoices(bool out) {
    fadeAll(toolTip, out, 0.5f);
    quizStrip->run(fadeTo(0.5f, out ? 0 : stripOpacity));
    for (auto& card : answerCards) fadeAll(card.paper, out, 0.5f);
}

// The first sum waits off the screen, and `nextScene` asks it.
void GameFennic01_08::makeQuestion() {
    questionKind = kindOrder[rightAnswers];
    auto [a, b] = sums[dice(std::size(sums))];
    sum = a + b;
    for (int i = 0; int value : {a, b, sum}) {
        terms[i].picture->showFrame("2_c_{}_{}.png", questionKind, value);
        terms[i++].number->showFrame("2_d_{}.png", value);
    }
    terms.back().picture->showFrame("2_c_4.png");
    terms.back().number->opacity = 0;
    makeAnswer();
    if (rightAnswers == 0) return;
    fadeChoices(false);
    say("snd_fennic_hello.mp3");
}

void GameFennic01_08::makeAnswer() {
    playMode = Mode::Quiz;
    int right = dice(answerCards.size());
    std::vector values{1, 2, 3, 4, 5, 6};
    shuffle(values);
    std::erase(values, sum);
    values.insert(values.begin() + right, sum);
    for (int i = 0; auto& card : answerCards) {
        card.value = values[i++];
        card.picture->showFrame("2_c_{}_{}.png", questionKind, card.value);
    }
}

bool GameFennic01_08::pressCard(Point at) {
    auto card = std::ranges::find_if(answerCards, [at](auto& one) { return one.paper->box().has(at); });
    if (card == answerCards.end()) return false;
    pressedCard = &*card;
    card->paper->scale = 1.1f;
    return true;
}

// On the card, or above it: who carries it up to the question has chosen it, too.
bool GameFennic01_08::isChoosing(Point at) const {
    Rect card = pressedCard->paper->box();
    return card.has(at) || at.y > card.top();
}

void GameFennic01_08::releaseCard(Point at) {
    bool isChosen = isChoosing(at);
    auto card = std::exchange(pressedCard, nullptr);
    card->paper->scale = 1;
    if (!isChosen) return;
    playMode = Mode::Locked;
    card->value == sum ? answeredRight() : answeredWrong(card->paper->position);
}

void GameFennic01_08::answeredRight() {
    stage->stop(helloTag);
    say("85_{}.mp3", sum);
    playVoice("fennic", "smile");
    auto twinkles = twinkleOver(quizLayer, 1);
    fadeChoices(true);
    auto [picture, number] = terms.back();
    picture->showFrame("2_c_{}_{}.png", questionKind, sum);
    picture->opacity = 0;
    picture->run(fadeIn(1));

    if (++rightAnswers == int(kindOrder.size())) {
        stage->after(1, [this] { playVoice("mirel", "yaho"); });
        fennicSpine->playAfresh("2", true);
        number->run(sequence(fadeIn(1), wait(4), [this] { endGame(); }));
        return;
    }
    twinkles->run(sequence(wait(4), removeSelf()));
    fennicSpine->playAfresh("2");
    for (int again = 0; again < 2; again++) fennicSpine->queue("2");
    fennicSpine->queue("1", true);
    number->run(sequence(fadeIn(1), wait(3), [this] { makeQuestion(); }));
}

void GameFennic01_08::answeredWrong(Point at) {
    playThemeEffect("game_base_10.mp3");
    react("fennic", fennicSpine, false);
    wrongMark->stopActions();
    wrongMark->position = at;
    wrongMark->opacity = 255;
    wrongMark->run(sequence(wait(1), [this] { makeAnswer(); }, fadeOut(0.2f)));
    for (auto& card : answerCards)                 // they are seen to be dealt anew
        card.paper->run(sequence(tremble({0, -5}, 0.05f, 5), wait(0.3f), scaleTo(0.2f, 0), wait(0.05f), scaleTo(0.2f, 1)));
}
