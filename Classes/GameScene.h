#pragma once
#include "Games.h"
#include "PlayLayer.h"
#include "common/Dictionary.h"
#include "common/ToastBox.h"

// The base of every mini-game: its title, item slots and cards, narration, pause, ending and replay.
//
// A game says what it needs in `init`, builds what shall be there when the curtain rises in `buildPlay`, and
// starts its play in `gameBegin`:
//
//     bool GameBalloon::init() { return GameScene::init({.itemSlots = 5}); }
//
//     void GameBalloon::gameBegin() {
//         stage->add(packSprite("sky.jpg"), stage->middle());
//         stage->onTouch([this](const Touch& touch) { return pop(touch.at); });
//         after(1, [this] { playNarration(pack("narr_1.mp3")); });
//     }
//
// Each success is a card: showGetItemPopup(sheets::find("1.png"), 1). After the last one: initEndingScene().
// Every replay starts on an empty stage: nodes, timers and delayed steps of the last play are gone, only fields
// stay.
class GameScene : public PlayLayer, public ToastBoxDelegate {
public:
    struct Needs {
        int itemSlots = 0;
        std::vector<std::string> sheets = {"data_item", "data_card"};   // of the pack
        int itemPopupClass = 1;               // how large cards are: a row of the table in GameSceneCards.cpp
        bool countDown = false;               // 3, 2, 1 (second theme; the first theme's classic games always have it)
        int openNarrations = -1, endNarrations = -1;   // how many files; -1: the single one
    };
    template <class Game> static Ref<Scene> createScene() {
        auto game = make<Game>();
        if (!game->init()) return nullptr;
        auto scene = Scene::with(game);
        game->startOver();
        return scene;
    }
    ~GameScene() override;

    virtual bool init() = 0;
    virtual void buildPlay() {}               // behind the title
    virtual void gameBegin() {}
    virtual void directPlay() { gameBegin(); }   // games without a title start here

    // Cards
    void showGetItemPopup(Ref<Frame> card, int value);   // a negative value shows the card of slot -value - 1 again
    void showGetItem(Ref<Frame> card, int value, float seconds);   // quietly, without a pop-up
    void setItemAnimation(Sprite* popupCard, int value);
    void setItemOtherAnimation(Ref<Frame> card, int value);
    void endItemAnimation(Sprite* popupCard);
    void setInitCardLayer();                  // empties the slots
    void setVisibleCardLayer(bool visible, int count);

    // Voices and music
    void playEffects(const std::vector<std::string>& list);
    void playEffectsDelayed(const std::vector<std::string>& list, float seconds);
    void playNarrationNew(const std::string& name);                      // "op" or "ed"
    void playNarrationNew(const std::vector<std::string>& list, int index = 0);   // one after the other
    void playSoundRepairGame();               // the next word of praise
    void resumeBackgroundMusic();
    void setOriginSoundVolum();

    // The way through a game
    void startOver();                         // a new play, from its title
    void initOpeningScene(Node* black = nullptr);   // the node's parent goes
    void startGame(Node* veil = nullptr);
    void setCountAnimation();
    void initEndingScene();
    void menuReStartCallback(MenuItem* sender = nullptr);
    virtual void menuStopCallback();          // the pause box
    virtual void menuResumeCallback();
    void menuExitCallback();
    void menuConfirmExitCallback();
    void exitGame();
    void tempExitGame() { exitGame(); }
    void clickedButtonAtIndex(ToastBox* box, int index) override;

    // Touches
    bool touchStart();                        // false within 0.1 s of the last one
    void setTouchStart() { isTouchLocked = false; }
    void progressGameStateDone(float seconds);   // sets isStateDone after six of them
    void restoreFace();

    // What games read and write
    Ref<Layer> stage;                         // the play's own: empty at the start of each
    Dictionary textDict;                      // "strings_game.xml"
    int cardCount = 0;
    int itemPopupClass = 1;
    int itemSlotCount = 0;
    int heroIndex = 0;
    int playStep = 0;
    float touchValue = 0;
    bool isPaused = false;
    bool isEnding = false;
    bool isNarrationPending = false;          // the title, or the ending, is on the screen
    bool isPlayBegun = false;
    bool isCountDown = false;
    bool isExitAsked = false;
    bool isStateDone = false;
    Ref<Node> endingDrawing;                  // what the child drew, for the ending
    Ref<Sprite> heroFace;
    float heroFaceY = 0;

    // For the host, after the film before an episode game
    void endVideo();

protected:
    bool init(const Needs&);
    int heroSlot() const override { return heroIndex; }
    bool isWaiting() const { return isPaused || isNarrationPending; }

private:
    struct FacePlace {                        // where the child's face stands in a picture
        Point at;
        int size = 0, angle = 0, index = -1;  // a negative size mirrors; index -1: no face
    };
    static FacePlace readFace(const class Json&, float height);
    Sprite* addFace(Node* picture, const FacePlace&);
    void readTexts();
    void makeAnimations();
    void makeItemSlots();
    void makeHomeButton();
    void showHomeButton(bool);

    void showVideo();
    void startNarration();
    void showTitle();
    void makePopupLayer();
    void fillRepairSoundQueue();
    void menuStartCallback(MenuItem* title);
    void beginWhenReady();

    void endingNarration();
    void addSketchBookExtras(Node* picture);
    void showCollectedCards(Node* ending, Menu* cards, Node* slots);
    void menuItemClickCallback(MenuItem* item);
    void backKey();
    void replace(Ref<Scene>);

    std::string opText, edText;
    FacePlace opFace, opSubFace, edFace;
    std::vector<int> repairSoundQueue;
    std::vector<std::string> narrPath;
    std::vector<int> cardValues;              // the number of each collected card
    Ref<Menu> homeMenu;
    Ref<Layer> itemSlotLayer, popupLayer;
    Ref<Sprite> popupCard;
    int openNarrCount = -1, endNarrCount = -1;
    float stateDoneTime = 0;
    bool isTouchLocked = false;
    bool isFirstOpening = true, isFirstEntry = true;
    bool isVideoShown = false, isVideoDone = false;
};
