#pragma once
#include "Engine.h"
#include "base/Json.h"
#include "hub/FriendSprite.h"
#include <memory>

// The land below the hub's header: panels that scroll at their own pace, toys that answer a tap, the weather, and friends
// who wander about and can be lifted, thrown and tapped. All of it is told by a file, "theme_data.json"; what is wrong or
// missing there is left out.
class Playground : public Layer {
public:
    explicit Playground(std::function<void(int who)> askForVoice);   // a tapped figure of the child's has none
    void setPause(bool);
    void refreshChar();                    // the child's figures have changed

    std::vector<std::unique_ptr<FriendSprite>> walkers;   // those who live here first, then the child's
    FriendSprite* heldWalker = nullptr;
    Node* frontPanel = nullptr;

private:
    void initTheme();
    void addPanel(const Json&, int index);
    void addCharacters(Node* panel, const Json& list, bool isLast);
    std::string themeFolder;
    std::vector<Node*> panels;             // the farthest first
    std::vector<Node*> rains;              // behind all but the farthest panel, and in front
    Size themeSize;
    float scrollMinX = 0, scrollMinY = 0;  // how far the front panel can be pushed
    bool shadowsVisible = true;

    // The toys: PlaygroundItems.cpp
    struct Item {
        Ref<Skeleton> body;
        std::string idle, tap, sound;
        int reaction = 0;
    };
    void addItem(Node* panel, const Json&, int z);
    void giveLife(Skeleton*, const Json&);
    void nextMoveAnimation(Node* item, Rect area);
    void tapItem(Point at);
    Item* toyAt(Point, bool byPaint);      // the one in front that is ready for a tap
    std::vector<Item> tappableItems;

    // Who wanders here, and the child's fingers: PlaygroundWalkers.cpp
    void makeHuman();
    void settle(std::unique_ptr<FriendSprite>, Node* panel, const char* firstMove);
    Node* shadowsOn(Node* panel);
    void gameSchedule(float dt);
    void order(FriendSprite&, int place);
    bool touchBegan(const Touch&);
    void touchMoved(const Touch&);
    void touchEnded(const Touch&);
    void carryWalker(const Touch&);
    void tapWalker(FriendSprite&);
    void letGo();
    void pan(Point to);
    const std::function<void(int who)> askForVoice;
    bool walkerLifted = false, isPanning = false;
    int heldIndex = 0;
    Point panStartPosition, heldStartPosition;   // when the finger came down
    Point heldTouchOffset;                 // and where on the front panel
};
