#pragma once
#include "play/GameFrame.h"

// What every song stands on: the way on to the next song, the black between stages, the endings with the child's face, and
// a strip for cards. Most songs don't stand on it directly, but on SongStageGame.
class SongGameScene : public GameFrame {
public:
    template <class Song, class... Arguments> static Ref<Scene> createScene(Arguments... arguments) {
        auto song = make<Song>(arguments...);
        if (!song->init()) return nullptr;
        auto scene = Scene::with(song);
        song->startSongGame();
        return scene;
    }
    virtual bool init();
    void startSongGame();
    virtual void gameBegin() {}                // the song is in its scene by now
    virtual void skipCallReturn() {}

    // From stage to stage. Each black fade tells the song of three moments.
    enum Phase { Leaving, InTheDark, Arrived };
    virtual void endingCall(int /*phase*/) {}
    void endIntroEnding(Node* stageLayer);
    void showGameEnding(Node* stageLayer, const std::string& endingImage, int songNo, const std::string& textDir, int type);
    void showGameEnding(Node* stageLayer, const std::string& endingImage, const std::string& overlayImage, int songNo,
                        const std::string& textDir, int type);
    void endGameEnding(MenuItem* sender);
    Ref<Label> makeLabel(const std::string& textDir, int type);
    Ref<Sprite> makeFaceSprite(int face);      // where the last label's strings.json has it

    // The ways out
    void endSongGame();                        // to the hub
    void endGame();                            // to the next song that is there
    void beginAgain(float fadeSeconds);        // from the concert
    bool ending = false;
    bool isWaiting() const override { return isPaused || ending; }

    // The child's face
    void makeFaceTexture(int = 0);
    void makeFaceList(const std::vector<int>& indices);
    void wearFaces(Skeleton*);                 // the face of its track whenever a move starts, and those that its events tell
    int heroId = 0;
    std::vector<int> faceList;                 // track 1 first

    // Cards
    void makeCardLayer(int count, int sizeClass, int layout);
    void showGetItemPopup(Ref<Frame> card, int slot);
    Ref<Layer> cardStrip;                      // slots have tags from 0, their cards from 10

    void playBackgroundMusic(const std::string& path);   // softly, round and round

protected:
    int heroSlot() const override { return heroId; }
    bool mayPause() const override { return GameFrame::mayPause() && engine().scene() == scene(); }   // not while it leaves
    void askForATap(Node* ending, bool isLast);         // it breathes, for who has only listened
    std::string edText1, edText2;

private:
    ColorLayer* addBlack();
    MenuItem* addEnding(Node* stageLayer, const std::string& image, int songNo, const std::string& textDir, int type);
    void setItemAnimation(Sprite* popupCard, int slot);
    FacePlace edFace;                          // in the ending
    int _gameNo = 0;                           // the strip's layout, and from the ending on the song's number
    int cardSizeClass = 0;
};

// The songs' figures know their moves by number, and do each on the track of that number.
inline void startMove(Skeleton* figure, int number, bool loop = false) { figure->playAfresh(std::to_string(number), loop, number); }
inline void loopMove(Skeleton* figure, int number) { startMove(figure, number, true); }
