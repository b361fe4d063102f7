#pragma once
#include "widget/Blocker.h"

class MenuItem;
class ThemeScene;

// The options: a board over the dimmed hub. A tap beside it closes it.
class OptionBoard : public Blocker {
public:
    explicit OptionBoard(ThemeScene* hub);
    void menuCancelLockCallback();         // closes the check for grown-ups, or else the options

private:
    void menuNoticeCallback();
    void menuLangCallback();
    void menuMailCallback();
    void menuScreenCallback();
    void menuHelpCallback();
    void visitPage(int page);
    void fitScreen();
    void showKidsLock();
    ThemeScene* const hub;
    MenuItem* screenOption;
    Weak<Node> kidsLayer;
};
