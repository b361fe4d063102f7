#pragma once
#include "common/TextButton.h"

class ToastBox;

class ToastBoxDelegate {
public:
    virtual ~ToastBoxDelegate() = default;
    virtual void clickedButtonAtIndex(ToastBox* box, int index) = 0;
};

// The one message box of the app: dims the screen, takes every touch, and tells which of its one or two
// buttons was pressed. Its tag is the caller's, to know which question was answered.
//
//     add(ToastBox::create({.message = text["ask_exit"], .first = text["no"], .second = text["yes"]}, this), {}, 100);
class ToastBox : public Layer {
public:
    struct Contents {
        std::string title;
        std::string message;
        std::string first;
        std::string second;       // empty: only one button
        bool popsIn = true;       // grows to its size when it opens
        Sign leadsTo = Sign::Yes; // what the second button shows. Beside "home" and the bin lies "play on", beside "yes" a "no"
        bool asksToWait = false;  // and goes by itself when the wait is over
    };
    using Answer = std::function<void(ToastBox*, int index)>;
    static Ref<ToastBox> create(const Contents&, Answer = {});
    static Ref<ToastBox> create(const Contents&, ToastBoxDelegate*);
    ~ToastBox() override;

    ToastBoxDelegate* delegate = nullptr;
    bool hasAnswer() const { return bool(answer); }
    void reply(int index);                 // as if the button had been pressed, without its sound
    static void endWait();
    static bool replyOpenBox(ToastBoxDelegate* orElse);  // the back key: the front box's first button; false when none is open

private:
    void setContents(const Contents&);
    void makeWay();                        // for a box beneath it
    void menuButtonCallback(int index);
    Ref<MenuItem> button(Sign, const std::string& text, int index);
    Answer answer;
    bool asksToWait = false;
};
