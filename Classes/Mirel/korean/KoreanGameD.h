#pragma once
#include "Mirel/korean/KoreanFormat.h"

// Letter bubbles: Mirel and Dabu rise through the sky, past all the lesson's words. Two taps pop a bubble, and the flight gets
// faster; a tap on a bomb slows it again.
class KoreanGameD : public KoreanFormat {
public:
    explicit KoreanGameD(int index) : index(index) {}
    void open() override;
    void startBgm() override { playBackGround(packFolder + "music_4.mp3", 0.8f); }

    static constexpr float firstPace = 150;
    float pace = firstPace;                    // points a second

private:
    struct Bubble {
        Ref<Sprite> sprite;
        std::string sound;
        bool isMarked = false;
        bool isFalling() const { return sprite->visible; }
    };
    void build() override;
    void makeBg();
    void makeBubbles();
    void launch(float dt);
    void moveBubble();
    void moveBomb();
    void fall(Sprite*, int margin, int spread, std::function<void()> gone);
    void changeSpeed();
    bool began(const Touch&) override;
    void blowUp(Ref<Sprite> bomb);
    void pop(Bubble);
    void react(const std::string& animation, bool loop, int track, Voice);
    Character getCharacter();
    static Voice getSndKind(bool bomb);
    void success();
    void makeFinish();

    int index, variant = 0;
    Ref<Node> background;
    Ref<Skeleton> mainCharacter;
    std::vector<Bubble> bubbles;               // not yet popped, the next to come first
    std::vector<Ref<Sprite>> bombs;
    float spawnClock = 0;
    int spawnCounter = 0, explosions = 0;
    bool isCheering = false, isLeft = false, wasDabu = false;
};
