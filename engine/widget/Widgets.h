#pragma once
#include "widget/Menu.h"

// A picture that tells all that a finger does on it.
class Button : public Sprite {
public:
    enum class Event { Began, Moved, Ended, Cancelled };
    static Ref<Button> create(Ref<Frame> normal, Ref<Frame> pressed = nullptr, Ref<Frame> disabled = nullptr);
    Button();
    std::function<void(Button*, Event)> onTouchEvent;
    std::function<void(Button*)> onPress;  // the finger left it where it was
    bool enabled = true;
    bool swallows = true;
    float pressedZoom = 0;                 // grows by this share while pressed

private:
    Ref<Frame> normal, pressed, disabled;
};

// A window onto something larger that the finger drags. It claims a touch but lets it pass on, so that
// what lies in it can be pressed.
class ScrollView : public Layer {
public:
    enum class Way { Horizontal, Vertical, Both };
    static Ref<ScrollView> create(Size window, Ref<Node> content, Way way = Way::Both);
    ScrollView();
    Node* content() const { return inside; }
    void setContentSize(Size);
    Point offset() const;
    void scrollTo(Point offset, float seconds = 0);
    Point minOffset() const, maxOffset() const;
    bool bounces = true;
    bool enabled = true;
    bool isDragging() const { return dragging; }
    std::function<void(ScrollView*)> onScroll;
    Way way = Way::Both;
    void visit(Painter&, const Affine&, int, Color) override;
    void advance(float dt) override;

protected:
    Ref<Node> inside;
    bool dragging = false;
    Point speed;
    virtual void scrolled();
};

// A list of which only the visible cells exist; they are used again and tagged by their index.
class TableView : public ScrollView {
public:
    struct Source {
        std::function<int()> count;
        std::function<Size(int index)> cellSize;
        std::function<Ref<Node>(TableView*, int index)> cell;   // fills `reuse()` or a new node
        std::function<void(TableView*, Node* cell, Point at)> onPress;
    };
    static Ref<TableView> create(Size window, Source, Way way = Way::Vertical);
    Ref<Node> reuse();                     // a cell that left the window, or nothing
    Node* cellAt(int index) const;         // null while it can't be seen
    void reload();
    bool topFirst = true;

protected:
    void scrolled() override;

private:
    Source source;
    std::vector<Ref<Node>> spare;
};

class Slider : public Node {
public:
    static Ref<Slider> create(Ref<Sprite> track, Ref<Sprite> filled, Ref<Sprite> thumb);
    void set(float from, float to, float value);   // silently
    float value() const { return now; }
    std::function<void(float)> onChange;
    bool enabled = true;

private:
    void layOut();
    Ref<Sprite> track, filled, thumb;
    float from = 0, to = 1, now = 0;
};

// One line of text, typed by a parent, Korean too.
class EditBox : public Node {
public:
    static Ref<EditBox> create(Size, Ref<Sprite> background, TextStyle = {});
    std::string text() const { return typed; }
    void setText(const std::string&);
    void setHint(const std::string&, Color = {150, 150, 150});
    void open();                           // the keyboard comes up
    void close();
    void type(const std::string& text);    // committed letters, from the window or a test
    void eraseLast();
    int maxLetters = 0;                    // 0: any number
    std::function<void(EditBox*)> onChange, onDone;
    void leave() override;

private:
    void show();
    std::string typed, hint;
    Color hintColor;
    Ref<Label> label;
    TextStyle style;
};
