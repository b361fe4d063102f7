#pragma once
#include "Mirel/song/SongStageGame.h"
#include "task/Nearest.h"

// A game of a song that follows one finger at a time.
class OneFingerStage : public SongStage {
public:
    bool inputBlocked = false;                 // no new finger counts

protected:
    OneFingerStage() {
        onTouch([this](const Touch& touch) {
            if (inputBlocked || std::exchange(touchActive, true)) return false;
            touchBegan(touch.at);
            return true;
        }, [this](const Touch& touch) {
            if (touchActive) touchMoved(touch.at);
        }, [this](const Touch& touch) {
            if (std::exchange(touchActive, false)) touchEnded(touch.at);
        });
    }
    virtual void touchBegan(Point) {}
    virtual void touchMoved(Point) {}
    virtual void touchEnded(Point) {}

    void blockFor(float seconds) {
        inputBlocked = true;
        after(seconds, [this] { inputBlocked = false; });
    }
    Sprite* addBackdrop(const std::string& file) { return add(packSprite(file), middle()); }
    void burst(Point at) { sparkleAfter(0.02f, this, at, {80, 80}, BlingBling::Stars, 0.5f, 100); }
    static Action sound(const char* ofTheme) { return [=] { playThemeEffect(ofTheme); }; }
    static Action footsteps(const char* ofTheme) { return sequence(sound(ofTheme), wait(0.35f)).forever(); }

    static constexpr float tick = 0.002f;
    bool touchActive = false;                  // cleared by the game, it ends the touch early
};
