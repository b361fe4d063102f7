#pragma once
#include "widget/ScrollView.h"

// A list of which only the visible cells exist; they are reused, and tagged with their index.
class TableView : public ScrollView {
public:
    struct Source {
        std::function<int()> count;
        std::function<Size(int index)> cellSize;
        std::function<Ref<Node>(TableView*, int index)> cell;                 // fills `reuse()` or a new node
        std::function<void(TableView*, Node* cell, Point at)> onPress;        // at: in the view
        std::function<void(TableView*, Node* cell, bool held)> onHold;        // a finger is on it, or no more
    };
    static Ref<TableView> create(Size window, Source, Way way = Way::Vertical);
    Ref<Node> reuse();                     // a cell that left the window, or nothing
    Node* cellAt(int index) const;         // null while it can't be seen
    void reload();                         // asks for everything anew, and stays where it is
    void leave() override;

protected:
    void scrolled() override;
    void touched(const Touch&) override;
    void released(const Touch&, bool) override;

private:
    Rect place(int index) const;
    void holdCell(Ref<Node> cell);
    Source source;
    std::vector<float> starts;             // where each cell begins, from the first one on, and where the last ends
    std::vector<Ref<Node>> cells, spare;
    Ref<Node> heldCell;
};
