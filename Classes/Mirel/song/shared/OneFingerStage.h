#pragma once
#include "Mirel/song/SongStageGame.h"
#include "task/Nearest.h"

// A game of a song that follows one finger at a time, whichever it is.
class OneFingerStage : public SongStage {
protected:
    virtual void touchBegan(Point) {}
    virtual void touchMoved(Point) {}
    virtual void touchEnded(Point) {}

    void blockFor(float seconds) {
        touchOn = false;
        after(seconds, [this] { touchOn = true; });
    }
    void burst(Point at) { sparkleAfter(0.02f, this, at, {80, 80}, BlingBling::Stars, 0.5f, 100); }
    static Action sound(const char* ofTheme, float volume = 1) { return [=] { GameSongIntro::playAmidSong(ofTheme, volume); }; }
    static Action footsteps(const char* ofTheme, float volume = 1) { return sequence(sound(ofTheme, volume), wait(0.35f)).forever(); }
    static constexpr float underWords = 0.4f;  // for what is heard again and again, while the narrator speaks

    static constexpr float tick = 0.002f;
    bool touchActive = false;                  // cleared by the game, it ends the touch early
    bool isTap = false;                        // the touch that has just ended

private:
    bool hears(const Touch&) const override { return !touchActive; }
    bool began(const Touch& touch) override {
        touchActive = true;
        touchBegan(touch.at);
        return true;
    }
    void moved(const Touch& touch) override { if (touchActive) touchMoved(touch.at); }
    void ended(const Touch& touch) override {
        isTap = touch.isTap();
        if (std::exchange(touchActive, false)) touchEnded(touch.at);
    }
};
