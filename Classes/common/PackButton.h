#pragma once
#include "common/MyMenuItem.h"
#include "service/Packs.h"

// A game or a story in its list: bright when its pack is here, pale when it must be fetched first, with a bar that
// fills while it comes.
class PackButton : public MyMenuItem {
public:
    PackButton(ContentPack, const std::string& picture, Pressed);
    const ContentPack pack;

    enum State { Idle, Waiting, Coming, Paused };
    void show(State);
    State state() const { return shown; }
    bool isExpected() const { return shown != Idle; }
    void showProgress(int percent) { gauge->percent = float(percent); }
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
    State shown = Idle;
    bool isDeleting = false;
    Sprite* gaugeBack;
    ProgressBar* gauge;
    Sprite *badge, *fetchSign, *comingSign, *pauseSign;
};
