#pragma once
#include "Mirel/thinking/AnswerBar.h"
#include "Mirel/thinking/ThinkingGame.h"

struct WeatherInfo {
    struct Figure {
        std::string name;
        Point position;
        int z = 2;                 // rain and snow fall at 1
    };
    std::string key;
    std::vector<Figure> figures;
};

// The child visits five friends, each in another weather, and picks that weather from three buttons.
class GameWeather : public ThinkingGame {
public:
    bool init() override;

private:
    const std::string& key() const { return weathers[stageIndex].key; }
    char friendLetter() const { return 'b' + friendOrder[stageIndex]; }
    void initGame() override;
    void makeBg() override;
    void makeRain(Node* on);
    void makeSnow(Node* on);
    void makeChoices(Node* on);
    void bottomMenuCallBack(MenuItem* button, bool isRight);
    void react(bool isGlad);
    void calmDown();
    void winCard();
    void nextStage();

    std::vector<WeatherInfo> weathers;     // the first five are played
    std::vector<int> friendOrder;
    Ref<Skeleton> hero, companion;
    Ref<AnswerBar> bar;
    int weatherSoundId = effects::none;
};
