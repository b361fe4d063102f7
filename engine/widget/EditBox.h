#pragma once
#include "draw/Label.h"

// One line of text, typed by a parent, Korean too.
class EditBox : public Node {
public:
    static Ref<EditBox> create(Size, Ref<Sprite> background = nullptr, TextStyle = {.size = 28, .color = {60, 60, 60}});
    ~EditBox() override;
    const std::string& text() const { return typed; }
    void setText(const std::string&);
    void open();                           // the keyboard comes up
    void close();
    bool isOpen() const;
    void type(const std::string& text);    // finished letters
    void compose(const std::string& text); // one that is still being composed; replaces the one before
    void eraseLast();
    int maxLetters = 0;                    // 0: any number
    std::function<void(EditBox*)> onChange, onDone;   // onDone: the return key
    void leave() override;
    void advance(float dt) override;
    void draw(Painter&, const Affine&, Color) override;

private:
    EditBox();
    template <class T, class... A> friend Ref<T> make(A&&...);
    std::string bounded(const std::string&) const;
    void layOut();
    std::string typed, composed, behind;   // in this order
    TextStyle style;
    Ref<Label> label;
    float blink = 0;
};
