#pragma once
#include "Mirel/song/GameSongIntro.h"
#include "play/Stage.h"

class SongStage;

// A song is a concert and two games, each game closed by a picture. It is written as a row, and a class for each game:
//
//     SongGame_1::SongGame_1() : SongStageGame({.number = 1, .concert = {...}, .games = {SongStage::of<Town>, SongStage::of<Battle>},
//                                               .endings = {"source/1_ed.jpg", "source/2_ed.jpg"}}) {}
//
// The rest comes by the song's number. Songs 1 to 10 speak "sound/s2_g2_narr1.mp3" as a game begins and "sound/s2_g1_narr_ed2.mp3"
// at its ending, over their own "sound/ending_2.mp3". Songs 11 to 20 begin to speak a second later, and end with
// "sound/s11_g2_narr_ed.mp3" over the theme's music.
struct Song {
    int number = 0;                            // 1 to 20
    Concert concert;
    std::array<Ref<SongStage> (*)(), 2> games{};   // unless the song overrides `makeStage`
    std::array<std::string, 2> endings;        // their pictures
    std::array<std::string, 2> narrations{};   // what a game begins with, where that has another name
    std::array<bool, 2> hasMusic{true, true};  // the song goes round under this game; else the game sees to its own music
    float musicVolume = 0.4f;                  // for songs 11 to 20
};

// Where an ending isn't the usual one.
struct Finish {
    std::string overlay;                       // a picture of the pack, over the child's face
    std::function<void()> music;               // starts another
    bool playsOnce = false;                    // the theme's tune doesn't go round
};

class SongStageGame : public SongGameScene, public GameSongLayerDelegate {
public:
    void finishStage(const Finish& = {});      // the game is won: silence, the ending's music, its picture and its voice; once
    void nextScene(Ref<SongStage>, float fade, const std::string& narration);   // of the same game, through the dark
    void endFormat(GameSongIntro*) override { endIntroEnding(stageLayer); }
    void skipCallReturn() override { endIntroEnding(stageLayer); }

    enum { Intro, FirstGame, SecondGame };
    int stageIndex = Intro;
    Ref<Node> stageLayer;                      // the concert, or the game that is played

protected:
    explicit SongStageGame(Song facts) : facts(std::move(facts)) {}
    virtual Ref<SongStage> makeStage(int stage);
    void gameBegin() override { makeGame(stageIndex); }
    void endingCall(int phase) override;
    virtual void makeGame(int stage);
    void playSong();

private:
    bool isOfFirstShelf() const { return facts.number <= 10; }
    void putUp(Ref<SongStage>);
    const Song facts;
};

// One game of a song. It is built in the dark, with `song` set, and opened there: one that isn't ready yet overrides `open`.
// All that it puts up or sets going goes with it, and its timers and touches end when it is over.
class SongStage : public Stage {
public:
    template <class Game, class... Arguments> static Ref<SongStage> of(Arguments&&... arguments) {
        return make<Game>(std::forward<Arguments>(arguments)...);
    }
    bool isWaiting() const override { return song->isWaiting(); }

protected:
    SongStage() { hearsOut = true; }
    // When a move has come to its end (each round of it, or only the `pass`th), unless the game is over. One for each figure and move.
    void whenDone(Skeleton*, int move, std::function<void()> then, int pass = 0);
    static void settle(Node* beckoning);       // where it began its pulse
    void countDown();                          // 3, 2, 1, go, to its tune
    int heroSlot() const override { return song->heroId; }
    SongStageGame* song = nullptr;             // finishStage(), say(), cards, faces

    friend class SongStageGame;
};
