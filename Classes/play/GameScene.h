#pragma once
#include "play/GameFrame.h"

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
// The frame never asks which game it holds: what isn't as usual, a game says in `customs`.
//
// What games do again and again (sounds, sparkles, skeletons, touches) is in PlayLayer.h; stages that play
// themselves (wiping, stickers, hidden things, differences, a jigsaw) are in layer/.
class GameScene : public GameFrame {
public:
    struct Needs {
        int itemSlots = 0;
        std::vector<std::string> sheets = {"data_item", "data_card"};   // of the pack
        int itemPopupClass = 1;               // how large cards are: a row of the table in GameSceneCards.cpp
        bool countDown = false;               // 3, 2, 1, while the play begins
        int openNarrations = -1, endNarrations = -1;   // narr_op.mp3, narr_op_2.mp3 ...: so many; -1: the first alone
    };

    // How the frame treats the game. A family's base says in its constructor what is its own way, and so does a game that differs.
    struct Customs {
        enum Opening { Title, Film, AtOnce } opening = Title;
        float titleSeconds = 1;               // until a tap on the title counts
        bool isTitleQuick = false;            // that tap neither sounds nor fades
        float homeSeconds = 0;                // until the play has its way home
        struct Music {                        // files of the pack, or else the theme's; "" is silence
            std::string opening = "game_intro.mp3", play = "play0.mp3", ending = "end.mp3";
        } music;
        bool cardsSpeakAgain = false;         // on the ending; or else all have the same sound:
        std::string cardSound = "game_base_4.mp3";
        bool hasEnding = true;                // false: the next play begins at once
        bool fadesOut = false;                // before the next play; else it is dark at once
        bool isMadeAnew = false;              // for each play, as a scene of its own
    } customs;

    // The game's own part
    virtual bool init() = 0;                  // false: it can't be played
    virtual void buildPlay() {}               // what already stands there when the title goes
    virtual void gameBegin() {}
    virtual void directPlay() { gameBegin(); }   // games that open at once start here
    virtual std::string titlePicture() const { return "op.jpg"; }
    virtual void decorateEnding(Sprite* /*picture*/) {}
    template <class Game> static Ref<Scene> createScene();

    // All that belongs to the play; empty at the start of each. Whatever the z of a thing on it, it lies below the slots (z 12)
    // and the home button (98); what must cover those is added to the game itself.
    Ref<Layer> stage;
    Ref<Layer> itemSlotLayer;                 // slots have tags from 0, their cards from 10

    // Cards
    virtual void showGetItemPopup(Ref<Frame> card, int value);   // with a light, and its voice "card_<value>.mp3"
    void showCardInTurn(Ref<Frame> card, int value);   // where two may be won at once; whoever speaks then is hushed
    void afterCardVoice(std::function<void()>);        // now, or when the last card has been named
    void showGetItem(Ref<Frame> card, int value, float seconds);   // quietly, into its slot
    void setInitCardLayer();                  // takes all cards out of their slots
    void setVisibleCardLayer(bool visible, int count);   // the first slots
    int cardCount = 0;                        // rises when a card starts to fly, a second after its pop-up: count successes yourself
    std::vector<int> cardValues;              // the number of each collected card
    int itemSlotCount = 0;
    int itemPopupClass = 1;

    // Voices, and the music behind them
    using PlayLayer::playNarrationNew;
    void playNarrationNew(const std::string& name);      // the pack's own: "op" or "ed"
    void resumeBackgroundMusic();
    void setOriginSoundVolum();

    // The end of a play, and the way out
    void initEndingScene();                   // with the cards; from there the child plays again
    void menuReStartCallback();
    void menuConfirmExitCallback();           // asks first
    void exitGame() override;
    void clickedButtonAtIndex(ToastBox* box, int index) override;
    bool isWaiting() const override { return isPaused || isNarrationPending; }   // no time to play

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
    bool mayPause() const override { return GameFrame::mayPause() && !isEnding; }
    void backKey() override;

private:
    void readTexts();
    void makeItemSlots();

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
    std::string musicPath(const std::string& file) const;
    void startMusic(const std::string& file);

    // Cards
    void replayCard(Ref<Frame> card, int slot);
    Sprite* fillSlot(Ref<Frame> card, int value);
    void setItemAnimation(Sprite* popupCard, int value);   // its last step: into the slot
    void endItemAnimation(Sprite* popupCard);              // or away again
    void setItemOtherAnimation(Ref<Frame> card, int value);

    // Ending, pause, and out
    void endingNarration();
    void showCollectedCards(Menu* cards, Node* slots);
    void menuItemClickCallback(MenuItem* card);

    std::string opText, edText;
    FacePlace opFace, opSubFace, edFace;
    using CardToCome = std::pair<Ref<Frame>, int>;
    std::vector<CardToCome> cardsToCome;      // shown, but not yet in a slot
    int cardVoiceId = effects::none;
    std::vector<Ref<Node>> endingTextAndCards;
    Ref<Sprite> popupCard;
    int openNarrCount = -1, endNarrCount = -1;
    bool isCountDown = false;
    bool isFirstOpening = true;
    bool isVideoShown = false;
    bool isStartingOver = false;
};

template <class Game> Ref<Scene> GameScene::createScene() {
    auto game = make<Game>();
    if (!game->init()) return nullptr;
    auto scene = Scene::with(game);
    static_cast<GameScene&>(*game).startOver();
    return scene;
}
