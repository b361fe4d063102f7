#pragma once
#include "common/Dictionary.h"
#include "common/ToastBox.h"
#include "play/Games.h"
#include "play/PlayLayer.h"

// What stands around every game and every song: the pause, the way home, the cards' flight, and the child's face in a picture.
//
// A pause lets go of every finger (their `ended` comes first), then freezes the whole scene with its actions, timers,
// skeletons and sounds. No listener of the play is called while `isPaused` is set, and none need ask: a pause never
// swallows a completion that the game waits for, it only comes later.
class GameFrame : public PlayLayer, public ToastBoxDelegate {
public:
    Ref<Menu> homeMenu;
    void showHomeButton(bool);
    Dictionary textDict;                      // texts that games share: "strings_game.xml"

    // A game that overrides these calls them, too.
    virtual void menuStopCallback();
    virtual void menuResumeCallback();
    void clickedButtonAtIndex(ToastBox* box, int index) override;   // whether to go home
    bool isPaused = false;

    virtual void exitGame();                  // to the hub
    void leaveFor(const GameId&, float fade); // or to the hub, when it can't start

protected:
    void initFrame(int homeZ);
    virtual bool mayPause() const { return !isPaused && !Util::isExitGame; }
    virtual void backKey();

    struct FacePlace {                        // where the child's face stands in a picture
        Point at;
        int size = 0, angle = 0, index = -1;  // a negative size mirrors; index -1: no face
    };
    static FacePlace readFace(const class Json&);
    Ref<Sprite> makeFace(const FacePlace&) const;   // empty when the child has no such face
    static void comeOutOfTheDark(Node* screen);     // faded one by one, the face that is drawn there would shine through the child's own

    // A card grows in the middle of the screen, over a turning light, and then flies into its slot
    Layer* addCardLight();
    Sprite* popUpCard(Ref<Frame>, float scale, std::function<void(Sprite* popup)> then);
    static void flyToSlot(Sprite* popup, Sprite* card, float scale, Action landed);   // `card` lies in its slot already

private:
    bool wasHomeShown = false;
};
