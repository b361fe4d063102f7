#pragma once
#include "Mirel/art/ArtGame.h"

// A toy piano with a friend above each of its seven keys. It has three voices and a drum beat, and plays back what the child recorded.
class GameMusic : public ArtGame {
public:
    GameMusic() { customs.music.play = ""; }
    bool init() override;
    void directPlay() override;

    struct RecordData {
        float time;                            // since the recording began
        int note;
    };
    static constexpr int endMark = -1;         // the last note of every recording
    std::vector<RecordData> recorded;
    int instrument = 0;
    bool recording = false, playing = false, beatOn = false;

private:
    void makeBg();
    void makeButtons();
    void setTouchMotion(const Touch&);
    void release(const Touch&);
    void playMusic(int note);
    void gameSchedule(float dt) { elapsed += dt; }

    void menuRecordCallback();
    void menuPlayCallback();
    void menuBeatCallback();
    void menuInstrumentCallback(int chosen);
    void showInstrument();

    struct Key {
        Ref<Sprite> sprite;
        Ref<Skeleton> singer;
        std::optional<long> finger = {};       // that holds it
        bool isSinging = false;
    };
    std::vector<Key> keys;
    std::vector<Ref<Frame>> lights;            // the back picture of each note
    Ref<Sprite> back;
    Ref<MenuItem> recordButton, playButton, beatButton;
    std::vector<Ref<MenuItem>> instrumentButtons;
    float elapsed = 0;
};
