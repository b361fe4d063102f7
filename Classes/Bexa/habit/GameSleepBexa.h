#pragma once
#include "Bexa/BexaGame.h"

struct SleepInfo {
    struct Object {
        std::string name;              // of its frames: "1.png" follows while the light is on, "2.png" in the dark
        Point at;
    };
    int id, narration;
    std::string characterName;
    Point characterPos;
    std::vector<Object> objects;
    std::string roomName;
    Rect offArea, post;                // of the lamp
    int objectZ = 3;                   // the character's is 2
};

// Six vehicles are tired, each in a place of its own. The child puts out the light, and they fall asleep.
class GameSleepBexa : public DailyHabit {
public:
    GameSleepBexa() { customs.music = {"intro.mp3", "play.mp3", "end.mp3"}; }
    bool init() override;

private:
    void initGame() override;
    void makeBg() override;
    void addLit(Sprite* lit, Ref<Sprite> dark);
    bool touchBegan(const Touch&) override;
    void poke();
    void switchOff();
    void speak(int line);
    void showCard();
    void nextScene();
    const SleepInfo& info() const { return scenes[sceneIndex]; }

    std::vector<SleepInfo> scenes;
    int sceneIndex = 0;
    Ref<Layer> sceneLayer;
    Ref<Skeleton> sceneCharacter;
    Ref<Sprite> lamp;
    std::vector<Ref<Sprite>> litSprites;   // the room and its objects
};
