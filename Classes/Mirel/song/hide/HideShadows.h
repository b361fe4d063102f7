#pragma once
#include "Mirel/song/hide/HideStage.h"
#include "widget/Menu.h"

// Three friends come by, and each thinks of where to hide. The child picks what has that shadow, and the friend hides there.
class HideShadows : public HideStage {
public:
    void setGameBg() override;
    void setCharacter() override;
    void startGame() override;
    int roundIndex = 0;

private:
    struct SeekerMove { enum { Idle = 1, Wrong, Right, Count }; };
    struct FriendMove { enum { Walk = 1, Wait, Sorry, Think }; };
    struct Friend {
        int friendKind, friendCount;
        Ref<Skeleton> friendSkel;
    };
    void appearCharacter();
    void setExampleBox();
    void touchScene(MenuItem*);
    void setAnswer();
    void endStep();

    std::vector<Friend> friends;
    std::vector<Ref<MenuItem>> choices;
    Ref<Skeleton> seekerSkel;
    Ref<Sprite> tBox, shadow, eBox;            // the thought, the shadow in it, and the box with the choices
};
