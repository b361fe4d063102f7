#include "Mirel/thinking/GameWeather.h"
#include "common/Weather.h"
#include "task/Draws.h"

const InMenu<GameWeather> inMenu{Theme::Mirel, 4, 4};

namespace {
constexpr int stages = 5;
const std::vector<WeatherInfo> allWeathers = {
    {"cloud", {{"cloud", {512, H - 168}}}},
    {"rain", {{"rain_a", {291, H - 373}}, {"rain_b", {512, H - 65}, 0}}},
    {"rainbow", {{"rainbow", {547, H - 237}}}},
    {"snow", {{"snow", {290, H - 373}, 0}}},
    {"storm", {{"storm", {512, H - 281}}}},
    {"sunny", {{"sunny", {468, H - 238}}}},
    {"tornado", {{"tornado", {512, H - 255}}}},
};
constexpr Point homes[stages] = {{769, H - 340}, {769, H - 340}, {800, H - 338}, {767, H - 343}, {805, H - 336}};   // of friends b to f
constexpr float buttonX[] = {273, 511, 747};
}

bool GameWeather::init() { return ThinkingGame::init(stages); }

void GameWeather::initGame() {
    friendOrder = shuffledNumbers(0, stages);
    weathers = allWeathers;
    shuffle(weathers);
    onFinger(stage, [this](const Touch& touch) {
        if (bar->menu->enabled) answerTouch(touch.at);
        return true;
    });
}

void GameWeather::makeBg() {
    weatherSoundId = effects::none;
    stageLayer = stage->add(Layer::create(), {}, stages - 1 - stageIndex);
    stageLayer->run(sequence(wait(stageIndex == 0 ? 3 : 0), [this] { say("narr_{}.mp3", key()); }, wait(1.5f),
                             [this] { weatherSoundId = playEffect(pack("snd_{}.mp3", key()), true); }));

    auto back = stageLayer->add(backdrop("{}_back.jpg", key()));
    if (key() == "rain") makeRain(back);
    if (key() == "snow") makeSnow(back);
    for (auto& figure : weathers[stageIndex].figures) addFigure(back, figure.name, figure.position, figure.z);
    back->add(Sprite::frame("{}_1.png", friendLetter()), homes[friendOrder[stageIndex]], 2);
    hero = addHero(back, "a", "face0", {816, H - 381}, 3);
    companion = addFigure(back, std::string(1, friendLetter()), {945, H - 371}, 4);
    makeChoices(back);
}

// Behind, and before it
void GameWeather::makeRain(Node* on) {
    for (float scale : {0.7f, 1.0f}) on->add(rain({W, H}, 0, scale), {}, 1);
}

void GameWeather::makeSnow(Node* on) {
    auto far = on->add(snow({W, H}, 100, 25, {100, 50})), near = on->add(snow({W, H}, 50, 30, {100, 50}));
    far->z = near->z = 1;
    far->rate = far->count / 45.0f;
}

void GameWeather::makeChoices(Node* on) {
    std::vector<std::string> choices;
    for (auto& weather : allWeathers) choices.push_back(weather.key);
    shuffle(choices);
    std::erase(choices, key());
    choices = {key(), choices[0], choices[1]};
    shuffle(choices);

    bar = on->add(make<AnswerBar>(Color{255, 98, 134}), {}, 5);
    for (int i : {0, 1, 2}) {
        auto answer = [this, isRight = choices[i] == key()](MenuItem* button) { bottomMenuCallBack(button, isRight); };
        bar->offer(fmt::format("{}_b.png", choices[i]), buttonX[i], answer);
    }
    bar->appear(stageIndex == 0 ? 1 : 2);
}

void GameWeather::bottomMenuCallBack(MenuItem* button, bool isRight) {
    react(isRight);
    if (isRight) {
        playThemeEffect("ui_base_4.mp3");
        bar->menu->enabled = false;
        bar->after(1, [this] { bar->fadeAway(1); });
        after(3, [this] { winCard(); });
    } else {
        playThemeEffect("game_base_6.mp3");
        bar->crossOut(button);
        hero->run(sequence(wait(2), [this] { calmDown(); }));
    }
}

void GameWeather::react(bool isGlad) {
    hero->stopActions();
    hero->playAfresh(isGlad ? "2" : "3", true, isGlad ? 1 : 2);
    companion->playAfresh(isGlad ? "2" : "3", true);
    say("{}_{}.mp3", friendLetter(), isGlad ? "yaho" : "cry");
}

void GameWeather::calmDown() {
    hero->playAfresh("1", true);
    companion->playAfresh("1", true);
}

void GameWeather::winCard() {
    showGetItemPopup(sheets::find("{}_c.png", key()), 0);
    effects::stop(weatherSoundId);
    if (stageIndex + 1 == stages) after(4, [this] { initEndingScene(); });
    else after(3, [this] { nextStage(); });
}

// The next weather comes out of the dark.
void GameWeather::nextStage() {
    stageLayer->run(sequence(wait(0.1f), removeSelf()));
    stageIndex++;
    makeBg();
    stageLayer->add(ColorLayer::create(black), {}, 999)->run(sequence(fadeOut(2), removeSelf()));
}
