#pragma once
#include "Mirel/classic/ClassicGame.h"
#include "Mirel/classic/Waves.h"

// Cookies bake on a turning pan, and Mirel and Dabu wait for them. A batch that is taken out before any burns wins its card.
class GameCooking : public ClassicGame {
public:
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    enum State { Gone = -1, Raw, Baked, Done, Burnt };   // as in the pictures' names
    struct Cookie {
        Ref<Sprite> sprite;
        int kind = 0;
        State state = Gone;
    };
    struct Eater {
        Ref<Sprite> sprite, effect;               // the effect: its mouth waters while it waits
        bool isVoiced = true;
    };
    void gameSchedule(float dt);
    void makeCookies();
    void makeCookiePan(int kind, int n);
    void nextCookieStatus(Cookie&);
    void burn(Cookie&);
    void touchPan(Point finger);
    void serve(Cookie&);
    void throwAway(Cookie&);
    void makeCharMove(int eater);

    Ref<Sprite> panSprite;
    std::array<Cookie, 6> panCookies;
    std::array<Eater, 2> eaters;
    std::vector<int> panOrder, kindList;          // each cookie's place, and each batch's kind
    Waves batches;
    int cookiesPerBatch = 0, nextEater = 0;
    bool panTurning = false;
    std::optional<int> sizzling;
};
