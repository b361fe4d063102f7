#pragma once
#include "widget/Blocker.h"

class MenuItem;
class ThemeScene;

// The options: a board over the dimmed hub. A tap beside it closes it.
class OptionBoard : public Blocker {
public:
    explicit OptionBoard(ThemeScene* hub);

private:
    void menuNoticeCallback();
    void menuLangCallback();
    void menuMailCallback();
    void menuScreenCallback();
    void menuHelpCallback();
    void visitPage(int page);
    void fitScreen();
    ThemeScene* const hub;
    MenuItem* screenOption;
};
