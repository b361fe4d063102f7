#pragma once
#include "play/GameScene.h"
#include "task/Motions.h"

// What Mirel's ten classic games share: ten cards to win, the child's own face on the hero, and a play that runs frame by frame.
//
// A game lays out its field in `buildPlay`, and in `gameBegin`, while 3, 2, 1 still counts over it, says what a frame and a tap do:
//
//     onFrame([this](float dt) { gameSchedule(dt); });
//     onTap([this](Point finger) { swingHammer(finger); });
//
// Beside this: Deck.h deals other cards for each play, and LetterRun.h counts five of a kind in a row.
class ClassicGame : public GameScene {
public:
    static constexpr int cardsToWin = 10;

protected:
    ClassicGame() { customs.cardsSpeakAgain = true; }
    using GameScene::init;
    bool init(std::vector<std::string> sheets, std::initializer_list<int> faces, float chin, float perOffset = 0);   // of makeHeroFaces

    // Neither comes while the play is held. A game with more guards before the sparkle under the finger takes `onFinger`.
    void onFrame(std::function<void(float dt)>);
    void onTap(std::function<void(Point)>);
    void endAfter(float seconds);                            // until then actions go on, but frames and touches don't

    // The face stands on its chin, at the height that `init` was given. A negative scale.x mirrors it.
    Sprite* addHeroFace(Node* on, float x, Axes scale, int z = 0);
    static Sprite* hooded(Sprite* face);                     // the costume's "hood.png" goes behind it, wherever it goes
    void showHeroFaceFor(int face, float seconds);           // stopping the face's actions keeps it

    static Sprite* stand(Sprite*, Point anchor = {0.5f, 0}); // stand(stage->add(...)): on its feet, or by another anchor
    void hopAway(const Sprite* taken, Point onScreen, float height = 200);   // a copy of it leaps for joy and fades

    // Small motions. The first two happen once: .forever() or .times(n).
    static Action wobble(float degrees, float seconds);      // a jerk to one side, so long, and one back
    static Action bobbing(float height, float seconds);      // a hop in place, and as far the other way; below 0 it dips first
    static Action breathing();
};
