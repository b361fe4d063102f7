#pragma once
#include "widget/Menu.h"

// A picture button made of one picture, which grows a little under the finger.
class MyMenuItem : public MenuItem {
public:
    static Ref<MyMenuItem> create(const std::string& picture, Pressed callback);   // a frame of the sheets, or else a file
    static Ref<MyMenuItem> create(const std::string& frame, Pressed callback, Point anchor);  // the pressed picture's; its y is always 0.45

protected:
    void wear(const std::string& picture, Pressed callback);
};

// A menu within a list that scrolls: a finger that has moved further than a fingertip scrolls the list and
// presses nothing.
class ScrollMenu : public Menu {
public:
    static Ref<ScrollMenu> create() { return make<ScrollMenu>(); }
    static Ref<ScrollMenu> createWithArray(const std::vector<Ref<MenuItem>>& items);
    ScrollMenu();

protected:
    void ended(const Touch&) override;
};

// A menu of answers. Who carries one up to what asks for it has chosen it, too; a finger that slides off
// sideways or downwards has changed its mind.
class AnswerMenu : public Menu {
public:
    static Ref<AnswerMenu> create() { return make<AnswerMenu>(); }
    Rect question;                         // where it is, unless it is above the answers

protected:
    void moved(const Touch& touch) override { Menu::moved(onAnswer(touch)); }
    void ended(const Touch& touch) override { Menu::ended(onAnswer(touch)); }

private:
    Touch onAnswer(Touch) const;           // a finger at the question counts as one on what it carries
};
