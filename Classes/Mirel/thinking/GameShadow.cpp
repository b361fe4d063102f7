#include "Mirel/thinking/GameShadow.h"

const InMenu<GameShadow> inMenu{Theme::Mirel, 4, 6};

namespace {
const std::array<std::string, 6> names = {"sisel", "mirel", "fennic", "dabu", "hulm", "kukku"};
constexpr Point kidPlace{192, H - 270}, hidingPlace{746, H - 244};
constexpr std::array<float, 4> answerXs = {215, 412, 610, 807};
constexpr Color purple{138, 98, 255};
}

bool GameShadow::init() { return ThinkingGame::init(names.size()); }

void GameShadow::initGame() {
    order = names;
    shuffle(order);
}

void GameShadow::makeBg() {
    stageLayer = stage->add(Layer::create());
    auto background = stageLayer->add(backdrop("all_back.jpg"));
    kid = addHero(background, "kid_a", "face1", kidPlace);

    char variant = 'a' + dice(3);
    hidden = background->add(packSkeleton("{}_{}", order[stageIndex], variant), hidingPlace);
    hangBlind(background, variant);

    bar = background->add(make<AnswerBar>(purple), {}, 5);
    offerFriends();
    after(stageIndex == 0 ? 0 : 2, [this] { bar->menu->enabled = true; });
}

void GameShadow::hangBlind(Node* background, char variant) {
    auto rail = Sprite::frame("blind_2.png");
    background->add(rail, Point(W, H) - rail->middle(), 1);
    blind = background->add(Sprite::frame("blind_1.png"), rail->position);
    curtain = Sprite::frame("remove_curtain.png");
    curtain->position = blind->position;
    curtain->anchor = blind->anchor = {0.5f, 1};
    background->add(Clip::create(curtain, 0), {}, 100)->add(Sprite::frame("blind_{}_{}.png", order[stageIndex], variant), hidingPlace);
}

void GameShadow::offerFriends() {
    std::vector<std::string> choices(names.begin(), names.end());
    std::erase(choices, order[stageIndex]);
    shuffle(choices);
    choices.insert(choices.begin(), order[stageIndex]);
    auto xs = answerXs;
    shuffle(xs);
    for (size_t i = 0; i < xs.size(); i++)
        bar->offer(fmt::format("icon_{}.png", choices[i]), xs[i], [this, i](MenuItem* answer) { bottomCallBack(answer, i == 0); });
}

void GameShadow::bottomCallBack(MenuItem* answer, bool isRight) {
    if (!isRight) {
        speak("cry");
        playThemeEffect("game_base_6.mp3");
        return bar->crossOut(answer);
    }
    playThemeEffect("ui_base_4.mp3");
    bar->menu->enabled = false;
    auto aside = sequence(wait(0.5f), moveBy(1, {blind->size.width, 0}));
    blind->run(aside);
    curtain->run(sequence(aside, [this] { reveal(); }));
}

void GameShadow::reveal() {
    kid->playAfresh("2", true, 1);
    hidden->play("1", true);
    playPack("snd_success.mp3");
    speak("yaho");
    showGetItemPopup(sheets::find("{}.png", order[stageIndex]), 0);
    after(2.5f, [this] { nextStage(); });
}

void GameShadow::nextStage() {
    bar->fadeAway(1);
    if (stageIndex + 1 == int(order.size())) initEndingScene();
    else slideOn(1);
}

void GameShadow::speak(const char* how) { say("{}_{}.mp3", order[stageIndex], how); }
