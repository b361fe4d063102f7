#include "Mirel/job/GameTeacher.h"
#include "common/MyMenuItem.h"
#include "task/Motions.h"
#include <map>
#include <numeric>

const InMenu<GameTeacher> inMenu{Theme::Mirel, 2, 6};

struct GameTeacher::Pupil {
    const char* name;
    int topNumber;                                // of its sums; 0: it asks about colours and animals
    std::vector<const char*> words;               // what it counts
    Point arrival, question, departure;
};

namespace {
constexpr int questionCount = 8;
constexpr float buttonColumns[] = {216, 416, 613, 812};
constexpr int pupilGlad = 2, pupilPuzzled = 3, pupilLeaving = 4, teacherReacting = 10, idle = 999;   // tracks
constexpr auto plus = "c_symbol_1.png", minus = "c_symbol_2.png", equals = "c_symbol_3.png", belongsTo = "c_symbol_4.png",
               unknown = "c_symbol_5.png";

struct Mixture { std::array<std::string, 2> paints; std::string gives; int card; };
const Mixture mixtures[] = {{{"red", "yellow"}, "orange", 12}, {{"yellow", "blue"}, "green", 14}, {{"blue", "red"}, "purple", 16}};
const std::map<std::string, int> cardsBefore{{"butterfly", 16}, {"cock", 18}, {"frog", 20}, {"lion", 22}, {"deer", 24}};
}

const GameTeacher::Pupil& GameTeacher::pupil() const {
    static const Pupil pupils[] = {
        {"gavi", 10, {"number"}, {39, H - 314}, {178, H - 308}, {175, H - 314}},
        {"dabu", 5, {"apple", "orange"}, {33, H - 320}, {185, H - 316}, {167, H - 320}},
        {"mirel", 0, {}, {46, H - 313}, {179, H - 313}, {175, H - 313}},
        {"sisel", 5, {"bread", "cookie"}, {44, H - 298}, {184, H - 300}, {176, H - 298}},
    };
    return pupils[pupilOrder[turn]];
}

void GameTeacher::gameBegin() {
    initGame();
    makeBg();
    say("narr_01.mp3");
}

void GameTeacher::initGame() {
    turn = correctCount = 0;
    phase = Arrival;
    lastPick = -1;
    pupilOrder = {0, 1, 2, 3};
    shuffle(pupilOrder);
}

void GameTeacher::makeBg() {
    backSprite = stage->add(Sprite::frame("back.jpg"), middle());
    stage->add(packSprite("a_desk.png"), {217, H - 405}, 1);
    teacherSpine = stage->add(packSkeleton("teacher"), {880, H - 219.5f}, 1);
    wearFace(teacherSpine, "face0_0", 0);
    teacherSpine->play("1", true, idle);
    blackboard = stage->add(Sprite::frame("b.png"), {519, H - 237}, 1);
    tray = stage->add(packSprite("a_1.png"), {512, H - 526}, 1);
    blackboard->opacity = tray->opacity = 0;

    answerMenu = tray->add(AnswerMenu::create());
    answerMenu->visible = false;
    for (int tag = 0; float x : buttonColumns) {
        auto button = MenuItem::create(packSprite("a_2.png"), packSprite("a_2.png"), [this](MenuItem* item) { menuCallback(item); });
        answerMenu->add(button, {x, tray->size.height - 86})->tag = tag;
        button->run(pulseInTurn(tag++, 1.1f));
        auto pressed = button->pressedPicture();
        pressed->scale = 0.9f;
        for (auto picture : {button->normalPicture(), pressed}) picture->add(Sprite::create(), picture->middle())->tag = 0;
    }
    makeStep();
}

void GameTeacher::makeStep() {
    blackboard->removeChildren();
    switch (phase) {
        case Arrival: return arrive();
        case FirstQuestion:
        case SecondQuestion: return ask();
        case Departure: return depart();
    }
}

void GameTeacher::nextStep() {
    phase = Phase((phase + 1) % 4);
    if (phase == Arrival) turn++;
    makeStep();
}

void GameTeacher::arrive() {
    backSprite->removeChildren();
    auto coming = backSprite->add(packSkeleton("{}_1", pupil().name), pupil().arrival, 1);
    coming->play("animation");
    afterLoops(coming, 0, 1, [=, this] {
        coming->remove();
        pupilQuestionSpine = backSprite->add(packSkeleton("{}_2", pupil().name), pupil().question, 1);
        nextStep();
    });
    for (auto& thing : {blackboard, tray}) thing->run(sequence(wait(0.5f), fadeIn(0.8f)));
}

void GameTeacher::ask() {
    pupilQuestionSpine->playAfresh("2_1", true, idle);
    if (pupil().topNumber > 0) askSum();
    else if (phase == FirstQuestion) askColour();
    else askAnimal();
    answerMenu->visible = answerMenu->enabled = true;
    say("snd_{}{}.mp3", pupil().name, dice(2) + 1);
}

void GameTeacher::depart() {
    pupilQuestionSpine->remove();
    auto going = stage->add(packSkeleton("{}_3", pupil().name), pupil().departure, 1);
    going->play("animation", false, pupilLeaving);
    afterLoops(going, pupilLeaving, 1, [=] { going->remove(); });
    answerMenu->visible = false;
    for (auto& thing : {blackboard, tray}) thing->run(fadeOut(0.8f));
    stage->after(2, [this] { nextStep(); });
}

void GameTeacher::menuCallback(MenuItem* button) {
    playThemeEffect("ui_base_2.mp3");
    answerMenu->enabled = false;
    bool isRight = button->tag == correctTag;
    teacherSpine->playAfresh(isRight ? "2" : "3", !isRight, teacherReacting);
    afterLoops(teacherSpine, teacherReacting, 1, [this] { teacherSpine->playAfresh("1", true, idle); });
    if (isRight) return praise();
    pupilQuestionSpine->playAfresh("2_3", true, pupilPuzzled);
    afterLoops(pupilQuestionSpine, pupilPuzzled, 1, [this] { makeStep(); });
    say("snd_{}{}.mp3", pupil().name, dice(2) + 5);
}

void GameTeacher::praise() {
    questionMark->run(together(fadeOut(0.5f), scaleTo(0.5f, 0)));
    auto answer = write(answerFrameName, questionMark->position.x, 0);
    answer->opacity = 0;
    answer->run(together(fadeIn(1), scaleTo(1, 1)));
    say("snd_{}{}.mp3", pupil().name, correctCount % 2 + 3);
    playThemeEffect("snd_jump.mp3");
    pupilQuestionSpine->playAfresh("2_2", true, pupilGlad);
    afterLoops(pupilQuestionSpine, pupilGlad, 1, [this] {
        showGetItemPopup(sheets::find(cardFrameName), 0);
        if (++correctCount == questionCount) stage->after(4, [this] { initEndingScene(); });
        else stage->after(3, [this] { nextStep(); });
    });
}

// The lessons

Sprite* GameTeacher::write(const std::string& frame, float x, float scale) {
    auto picture = blackboard->add(Sprite::frame(frame), {x, blackboard->size.height - 113});
    picture->scale = scale;
    return picture;
}

void GameTeacher::writeEquation(const std::string& first, const char* sign, const std::string& second) {
    write(first, 89, 0.85f);
    write(sign, 178);
    write(second, 267, 0.85f);
    write(equals, 354);
    questionMark = write(unknown, 442);
}

// The answer and three of the other candidates, on the buttons in any order.
template <class Option, class Name> void GameTeacher::offer(Option answer, std::vector<Option> options, Name frameOf) {
    shuffle(options);
    std::erase(options, answer);
    options.resize(3);
    options.push_back(answer);
    shuffle(options);
    answerFrameName = frameOf(answer);
    for (int tag = 0; auto& option : options) {
        if (option == answer) correctTag = tag;
        MenuItem* button = answerMenu->child<MenuItem>(tag++);
        for (Sprite* picture : {button->normalPicture(), button->pressedPicture()}) picture->child<Sprite>(0)->showFrame(frameOf(option));
    }
}

void GameTeacher::askSum() {
    bool adds = phase == FirstQuestion;
    int top = pupil().topNumber, a;
    do a = dice(top - 1) + (adds ? 1 : 2);
    while (a == lastPick);
    lastPick = a;
    int b = dice(adds ? top - a : a - 1) + 1, result = adds ? a + b : a - b;
    cardFrameName = fmt::format("{}.png", result);
    auto word = pupil().words[dice(pupil().words.size())];
    writeEquation(fmt::format("d_{}_{}.png", word, a), adds ? plus : minus, fmt::format("d_{}_{}.png", word, b));
    std::vector<int> numbers(top);
    std::iota(numbers.begin(), numbers.end(), 1);
    offer(result, numbers, [](int number) { return fmt::format("d_number_{}.png", number); });
}

void GameTeacher::askColour() {
    Mixture mixture = mixtures[dice(3)];
    shuffle(mixture.paints);
    while (mixture.card == lastPick) mixture = mixtures[dice(3)];
    lastPick = mixture.card;
    cardFrameName = fmt::format("{}.png", mixture.card);
    auto frameOf = [](const std::string& colour) { return "d_color_" + colour + ".png"; };
    writeEquation(frameOf(mixture.paints[0]), plus, frameOf(mixture.paints[1]));
    offer(mixture.gives, {"red", "blue", "green", "yellow", "purple", "orange"}, frameOf);
}

// The young one stands on the left, the grown one on the right, and one of them is missing.
void GameTeacher::askAnimal() {
    constexpr float places[] = {143, 408};
    int shown = dice(2);
    if (shown == lastPick) shown = 1 - shown;
    lastPick = shown;
    int missing = 1 - shown;
    std::vector<std::string> animals{"butterfly", "cock", "deer", "frog", "lion"};
    shuffle(animals);
    auto frameOf = [](const std::string& animal, int age) { return fmt::format("e_animal_{}_{}.png", animal, age + 1); };
    write(frameOf(animals[0], shown), places[shown], 1.2f);
    write(belongsTo, 278);
    questionMark = write(unknown, places[missing]);
    cardFrameName = fmt::format("{}.png", cardsBefore.at(animals[0]) + missing + 1);
    offer(animals[0], animals, [&](const std::string& animal) { return frameOf(animal, missing); });
}
