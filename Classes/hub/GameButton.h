#pragma once
#include "play/Games.h"
#include "common/MyMenuItem.h"

// A game in the menu: bright when its pack is here, pale when it must be fetched first, with a bar that fills
// while it comes.
class GameButton : public MyMenuItem {
public:
    GameButton(const GameId&, const std::string& picture, std::function<void(GameButton*)> pressed);
    const GameId id;

    // The pack. What is expected waits in line, or comes.
    void expect(int percent = 0);
    void forget();
    void showProgress(int percent);
    void showComing();                     // alive even while the line is slow
    void showPause();
    bool isExpected() const { return gaugeBack->visible; }
    int percent() const { return int(gauge->percent); }

    bool hasSomething() const;             // to delete
    void showBadge(bool deleting);
    void hop(int times = 1);               // here I am!
    void hopOn();                          // until the next hop
    void shake();                          // that went wrong
    void celebrate();

private:
    void showPack();
    void move(const Action&);
    Sprite* gaugeBack;
    ProgressBar* gauge;
    Sprite *badge, *fetchSign;
};
