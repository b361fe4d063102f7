#pragma once
#include "play/Games.h"
#include "play/PlayLayer.h"
#include "common/Dictionary.h"
#include "common/ToastBox.h"

// The base of every mini-game: its title, item slots and cards, narration, pause, ending and replay.
//
// A game says what it needs in `init` and starts its play in `gameBegin`:
//
//     bool GameBalloon::init() { return GameScene::init({.itemSlots = 5}); }
//
//     void GameBalloon::gameBegin() {
//         stage->add(packSprite("sky.jpg"), middle());
//         onFinger(stage, [this](const Touch& touch) { return pop(touch.at); });
//         after(1, [this] { playNarration(pack("narr_1.mp3")); });
//     }
//
// Each success is a card: showGetItemPopup(sheets::find("1.png"), 1). After the last one: initEndingScene().
//
// The ending and every replay clear the stage away, and with it all nodes, timers, touches and delayed steps of the
// play. Only fields stay, so `gameBegin` sets those that a play starts with.
//
// A pause is the base's business. It lets go of every finger (their `ended` comes first), then freezes the whole scene
// with its actions, timers, skeletons and sounds. No listener of the play is called while `isPaused` is set, and none
// need ask: a pause never swallows a completion that the game waits for, it only comes later.
//
// What games do again and again (sounds, sparkles, skeletons, touches) is in PlayLayer.h; stages that play
// themselves (wiping, stickers, hidden things, differences, a jigsaw) are in layer/.
class GameScene : public PlayLayer, public ToastBoxDelegate {
public:
    struct Needs {
        int itemSlots = 0;
        std::vector<std::string> sheets = {"data_item", "data_card"};   // of the pack
        int itemPopupClass = 1;               // how large cards are: a row of the table in GameSceneCards.cpp
        bool countDown = false;               // 3, 2, 1 (second theme; the first theme's classic games always have it)
        int openNarrations = -1, endNarrations = -1;   // narr_op.mp3, narr_op_2.mp3 ...: so many; -1: the first alone
    };

    // The game's own part
    virtual bool init() = 0;                  // false: it can't be played
    virtual void buildPlay() {}               // what already stands there when the title goes
    virtual void gameBegin() {}
    virtual void directPlay() { gameBegin(); }   // games without a title start here
    template <class Game> static Ref<Scene> createScene();

    // All that belongs to the play; empty at the start of each. Whatever the z of a thing on it, it lies below the slots (z 12)
    // and the home button (98); what must cover those is added to the game itself.
    Ref<Layer> stage;
    Ref<Layer> itemSlotLayer;                 // slots have tags from 0, their cards from 10
    Ref<Menu> homeMenu;
    Dictionary textDict;                      // texts that games share: "strings_game.xml"

    // Cards
    void showGetItemPopup(Ref<Frame> card, int value);   // with a light, and its voice "card_<value>.mp3"
    void showGetItem(Ref<Frame> card, int value, float seconds);   // quietly, into its slot
    void setInitCardLayer();                  // takes all cards out of their slots
    void setVisibleCardLayer(bool visible, int count);   // the first slots
    int cardCount = 0;                        // rises when a card starts to fly, a second after its pop-up: count successes yourself
    std::vector<int> cardValues;              // the number of each collected card
    int itemSlotCount = 0;
    int itemPopupClass = 1;

    // For games with a pop-up of their own: the whole of it without a sound, or its pieces
    Sprite* popUpCard(Ref<Frame> card, int value);
    Layer* addCardLight();                    // turns in the middle of the screen; the card goes on this layer
    Action cardGrowth() const;                // from scale 0
    struct CardScale {
        float popup, slot, ending;
    };
    CardScale cardScale() const;              // as itemPopupClass says
    // Its last step. The card flies to its slot, appears there, or just goes.
    void setItemAnimation(Sprite* popupCard, int value);
    void setItemOtherAnimation(Ref<Frame> card, int value);
    void endItemAnimation(Sprite* popupCard);

    // Voices, and the music behind them
    using PlayLayer::playNarrationNew;
    void playNarrationNew(const std::string& name);      // the pack's own: "op" or "ed"
    void playSoundRepairGame();               // the next word of praise
    void resumeBackgroundMusic();
    void setOriginSoundVolum();

    // The end of a play, and the way out
    void initEndingScene();                   // with the cards; from there the child plays again
    void menuReStartCallback();
    void menuConfirmExitCallback();           // asks first
    void menuExitCallback() { exitGame(); }
    void exitGame();
    void tempExitGame() { exitGame(); }

    // Pause. A game that overrides these calls them, too.
    virtual void menuStopCallback();
    virtual void menuResumeCallback();
    void clickedButtonAtIndex(ToastBox* box, int index) override;
    void showHomeButton(bool);
    bool isPaused = false;
    bool isWaiting() const override { return isPaused || isNarrationPending; }   // no time to play

    // For games of a kind
    int playStep = 0;
    float touchValue = 0;
    Ref<Node> endingDrawing;                  // what the child drew, for the ending

    // The child's face as a sprite, which the game makes and places: heroFace = kid->add(Sprite::frame("face0"), {87, heroFaceY[0]})
    void makeHeroFaces(std::initializer_list<int> faces, float height = 0, float perOffset = 0);   // the frames "face0", "face1" ...
    void showHeroFace(int face);              // that frame, at its height
    void restoreFace() { showHeroFace(0); }
    Ref<Sprite> heroFace;
    std::array<float, 10> heroFaceY{};        // resting heights by face: height + perOffset * Util::faceOffset
    int heroIndex = 0;                        // the child's character: its slot

    // Where the base stands
    bool isNarrationPending = false;          // the title, or the ending, is on the screen
    bool isPlayBegun = false;
    bool isEnding = false;
    bool isExitAsked = false;

    ~GameScene() override;

protected:
    bool init(const Needs&);
    int heroSlot() const override { return heroIndex; }

private:
    void readTexts();
    void makeAnimations();
    void makeItemSlots();
    void makeHomeButton();
    struct FacePlace {                        // where the child's face stands in a picture
        Point at;
        int size = 0, angle = 0, index = -1;  // a negative size mirrors; index -1: no face
    };
    static FacePlace readFace(const class Json&, float height);
    Sprite* addFace(Node* picture, const FacePlace&);

    // From the title to the play
    void startOver();
    void clearPlay();
    void initOpeningScene();
    void showVideo();
    void endVideo();
    void showTitle();
    void startNarration();
    void menuStartCallback(MenuItem* title);
    void startGame(Node* titleVeil = nullptr);
    void beginWhenReady();
    void fillRepairSoundQueue();

    // Cards
    Sprite* fillSlot(Ref<Frame> card, int value);
    void replayCard(Ref<Frame> card, int slot);

    // Ending, pause, and out
    void endingNarration();
    void addSketchBookExtras(Node* picture);
    void showCollectedCards(Menu* cards, Node* slots);
    void menuItemClickCallback(MenuItem* card);
    void backKey();
    void leaveFor(const std::function<Ref<Scene>()>& create);

    std::string opText, edText;
    FacePlace opFace, opSubFace, edFace;
    std::vector<int> repairSoundQueue;
    using CardToCome = std::pair<Ref<Frame>, int>;
    std::vector<CardToCome> cardsToCome;      // shown, but not yet in a slot
    std::vector<Ref<Node>> endingTextAndCards;
    Ref<Sprite> popupCard;
    int openNarrCount = -1, endNarrCount = -1;
    bool isCountDown = false;
    bool isFirstOpening = true, isFirstEntry = true;
    bool isVideoShown = false;
    bool isStartingOver = false, wasHomeShown = false;
};

template <class Game> Ref<Scene> GameScene::createScene() {
    auto game = make<Game>();
    if (!game->init()) return nullptr;
    auto scene = Scene::with(game);
    static_cast<GameScene&>(*game).startOver();
    return scene;
}
