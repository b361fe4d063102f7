#include "Mirel/thinking/GameMagicWall.h"
#include "task/Draws.h"

const InMenu<GameMagicWall> inMenu{Theme::Mirel, 4, 9};

namespace {
constexpr int walls = 4, highest = 10;
constexpr Point brickPlaces[] = {{512, H - 238}, {407, H - 328}, {617, H - 328}, {302, H - 419}, {511, H - 419}, {721, H - 419}};
constexpr std::array<float, 4> answerXs = {244, 420, 603, 779};
constexpr Color blue{3, 158, 255}, golden{251, 222, 0};
constexpr auto litBrick = "wall_e_2.png", plainBrick = "wall_e_3.png";

Ref<Sprite> numeral(int number) { return Sprite::frame("no_{}.png", number); }
}

GameMagicWall::Question GameMagicWall::Question::draw() {
    bool isMinus = dice(100) <= 50;
    int first = 1 + dice(9);
    if (isMinus && first == 1) first = 2 + dice(8);
    return {first, shuffledNumbers(1, isMinus ? first - 1 : highest - first)[0], isMinus};
}

bool GameMagicWall::init() { return ThinkingGame::init(walls); }

void GameMagicWall::initGame() {
    letters = "abcd";
    shuffle(letters);
}

void GameMagicWall::makeBg() {
    brickIndex = 0;
    stageLayer = stage->add(Layer::create());
    auto picture = stageLayer->add(backdrop("wall_back.jpg"));
    captive = addFigure(picture, fmt::format("wall_{}", letters[stageIndex]), {514, H - 282});
    cover = picture->add(Sprite::frame("wall_e_1.png"), {512, H - 290});
    for (size_t i = 0; i < bricks.size(); i++) bricks[i] = picture->add(Sprite::frame(i == 0 ? litBrick : plainBrick), brickPlaces[i]);
    bar = picture->add(make<AnswerBar>(blue));
    makeQuestion();
}

void GameMagicWall::makeQuestion() {
    auto question = Question::draw();
    auto& brick = bricks[brickIndex];
    brick->removeChildren();
    brick->add(numeral(question.first), brick->middle() - Point(60, 0));
    brick->add(numeral(question.second), brick->middle() + Point(60, 0));
    brick->add(Sprite::frame(question.isMinus ? "wall_minus.png" : "wall_plus.png"), brick->middle());
    makeAnswer(question.result());
}

void GameMagicWall::makeAnswer(int result) {
    answer = result;
    bar->menu->removeChildren();
    bar->menu->enabled = true;
    auto choices = shuffledNumbers(1, highest);
    std::erase(choices, result);
    choices.insert(choices.begin(), result);
    auto xs = answerXs;
    shuffle(xs);
    for (size_t i = 0; i < xs.size(); i++) {
        auto button = bar->offer("wall_g.png", xs[i], [this, number = choices[i]](MenuItem* it) { bottomCallBack(it, number); });
        button->add(numeral(choices[i]), button->middle(), 1);
    }
}

void GameMagicWall::bottomCallBack(MenuItem* button, int number) {
    hush();
    bar->menu->enabled = false;
    if (number == answer) return showResult();
    playThemeEffect("game_base_6.mp3");
    bar->crossOut(button);
    say("{}_cry.mp3", letters[stageIndex]);
    after(1.5f, [this] { makeQuestion(); });
}

void GameMagicWall::showResult() {
    auto& brick = bricks[brickIndex];
    for (auto& sign : brick->children()) sign->run(sequence(fadeOut(0.3f), removeSelf()));
    playPack("44_{}.mp3", answer);
    auto result = brick->add(numeral(answer), brick->middle());
    result->opacity = 0;
    result->scale = 3;
    result->run(together(fadeIn(0.7f), scaleTo(0.7f, 1).bounceOut()));
    after(0.7f, [this] { burstBrick(); });
}

void GameMagicWall::burstBrick() {
    auto& brick = bricks[brickIndex++];
    auto stars = starBurst(brick);
    stars->visible = false;
    stars->run(sequence(wait(0.5f), show()));
    brick->run(sequence(wait(0.5f), [] { playThemeEffect("ui_base_4.mp3"); }, hide()));
    if (brickIndex == bricks.size()) cover->run(sequence(wait(2), fadeOut(0.5f), [this] { openWall(); }));
    else after(3, [this] {
        bricks[brickIndex]->showFrame(litBrick);
        makeQuestion();
    });
}

Node* GameMagicWall::starBurst(const Node* over) {
    auto stars = stageLayer->add(Particles::flower(3000), over->position, 10);
    stars->picture = sheets::find("stars.png");
    stars->startLook = stars->endLook = {golden};
    stars->startSize = {15, 20};
    stars->endSize = {0, 5};
    stars->life.mean = 1.5f;
    stars->duration = 1;
    stars->rate = Particles::allAtOnce;
    stars->emitterVary = over->middle();
    stars->speed = {20, 30};
    stars->radialPull = stars->sidePull = {};
    stars->removeWhenDone = true;
    return stars;
}

void GameMagicWall::openWall() {
    captive->playAfresh("2", true);
    playPack("{}_yaho.mp3", letters[stageIndex]);
    playPack("snd_success.mp3");
    starBurst(cover);
    after(1, [this] {
        showGetItemPopup(sheets::find("{}_card.png", letters[stageIndex]), 0);
        after(2.5f, [this] { nextWall(); });
    });
}

void GameMagicWall::nextWall() {
    bar->fadeAway(1);
    if (stageIndex + 1 == walls) {
        after(2, [this] { endGame(); });
        return;
    }
    slideOn(1.5f);
    bar->menu->enabled = false;        // or a brick that is answered on the way in could be answered twice
    bar->after(2.5f, [this] { bar->menu->enabled = true; });
}
