#pragma once
#include "Mirel/song/SongGameScene.h"

class GameSongIntro;

class GameSongLayerDelegate {
public:
    virtual ~GameSongLayerDelegate() = default;
    virtual void endFormat(GameSongIntro* intro) = 0;   // once, when the fireworks are over
};

// Who sings a song, and in front of what. Names are those of its pack.
struct Concert {
    struct Singer {
        char letter;
        float x, belowTop;
    };
    std::string backdrop;                      // without ".jpg"
    std::string skeletons;                     // without the letter: "json/intro_"
    std::vector<Singer> cast;                  // five or six: two at the sides, the two dancers, the child
};

// The concert with which every song begins. A touch lifts the curtain; while the friends sing, bubbles rise to be popped,
// fifty of them bring a fever, and at the end the score rolls up under fireworks.
class GameSongIntro : public PlayLayer {
public:
    static Ref<GameSongIntro> create(int songNumber, const Concert&, int heroSlot);
    GameSongIntro(int songNumber, const std::string& backdropPath, const std::vector<Ref<Skeleton>>& characters, int heroSlot);
    static void playAmidSong(const std::string& file, float volume = 0.5f);   // it leaves the song its words
    GameSongLayerDelegate* delegate = nullptr;
    int score = 0;
    bool isFever = false;

private:
    enum Slot { LeftDancer = 2, RightDancer, Star };   // those who answer a touch
    enum Move { Sing = 1, Party = 3, Startle, Jump };
    int heroSlot() const override { return hero; }

    // The stage, and its opening
    void setBg();
    void setCharacter();
    void setObject();
    void setLight();
    void setBling(Point);
    void moveDone(int slot, int track);
    void touched(Point);
    void openCurtain(Point);
    void startSong();
    void react(int slot, Move);
    void playVoice(int slot, bool isGlad);

    // Bubbles, bombs and the fever
    void startGame();
    void gameSchedule(float dt);
    Button* addBubble(Point at, void (GameSongIntro::*touch)(Button*));
    void dress(Button*, char kind);
    void setBubble(char kind, bool rightSide);
    void setBoom();
    void UpAction(Node*);
    void pop(Button*);
    void explode(Button*);
    void addLight(const std::string& kind);
    void onFever();
    void offFever();
    void setFeverBuble();
    void swell(Button*);
    void changeBubble();

    // The finale
    void endGame();
    void setScore();
    void setFirework();

    const int songNumber, hero;
    const std::string backdropPath;
    std::vector<Ref<Skeleton>> characters;
    std::vector<Point> homePositions;
    std::array<bool, 6> isJumping{};
    Ref<Sprite> backdrop, frontCurtain, title, gaugeFrame, gaugeLabel;
    Ref<ProgressBar> feverBar;
    Ref<Layer> bubbleLayer;
    std::array<Ref<Button>, 2> lamps;
    std::string lightPattern;
    int lightStep = 0;
    int feverPops = 0, popTarget = 50, feverBubbleTaps = 0;
    float bombClock = 0;
    bool started = false, bubblePhase = false;
};
