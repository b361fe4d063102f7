#pragma once
#include "play/GameScene.h"
#include "play/Stage.h"

// A routine of the day (waking up, washing, eating...) as a layer. It is written once, and is played in two forms: as a game
// of its own, by a HabitGame, and as one of the five things of a friend's morning. WashFaceLayer and GameWashFace show how.
//
// Its constructor builds what is seen, which then stands still until `open`. Where the forms differ, it asks `isOwnGame()`.
class HabitFormat : public Stage {
public:
    enum Form { InTheMorning, OwnGame };
    HabitFormat(const std::string& folder, Form);        // pack(), playPack() and the sheets data_item and data_card are that folder's

    void endGame();

    // Whose morning it is: the game's index. Recipes know all eight (morning.friends.mjs).
    enum Friend { Mirel = 0, Dabu = 2, Fennic = 4, Friends = 8 };
    static int morningFriend() { return std::clamp(Util::gameIndex, 0, Friends - 1); }
    static constexpr int anyCard = 1000;                 // the number of a morning's cards that have no voice of their own

protected:
    bool isOwnGame() const { return form == OwnGame; }

    // `open` calls it. Then these come, and `moved` and `ended`, except while the game waits. A touch that counts sparkles.
    void startPlay();
    virtual void update(float /*dt*/) {}
    virtual void touchBegan(const Touch&) {}
    void setPlayEnable(bool on) { touchOn = on || isOwnGame(); }   // only a morning ever refuses touches
    void showEffect(Point at) override;                  // on the game, above all routines

    void instruct(int number, float seconds = 0);        // says "narr_01.mp3" and so on
    void giveCard(const std::string& frame, int number); // and hushes the narrator. In a morning its number is `anyCard`
    void holdPlay();                                     // no step and no touch counts any more, until the host goes on
    void endGameAfter(float seconds);

private:
    bool began(const Touch&) override;
    const Form form;
};

// What Mirel's habits have in common, whether they are routines or not
class EverydayGame : public GameScene {
protected:
    EverydayGame() { customs.music.play = "play1.mp3"; }
};

// A game that is one routine:
//
//     void GameWashFace::gameBegin() { play(make<WashFaceLayer>(gamePath, HabitFormat::OwnGame)); }
class HabitGame : public EverydayGame {
protected:
    void play(Ref<HabitFormat> routine);
    HabitFormat::Friend takeTurns(HabitFormat::Friend one, HabitFormat::Friend other);   // chance says who begins

private:
    int characterToggle = -1;
};
