#pragma once
#include "common/DownloadQueue.h"
#include "widget/ScrollView.h"

// What the game menu and the story list have in common: a tab for each category, its packs on a board below, and a bin.
// The first tap on a pack fetches it, the next one opens it, if the service has no newer one.
class PackList : public BaseLayer {
public:
    void menuListCallback(MenuItem* tab);
    void menuDeleteCallback(MenuItem*);
    void onHttpVersionCompleted(const HttpReply&) override;
    void clickedButtonAtIndex(ToastBox*, int index) override;

protected:
    enum Kind { Games, Stories };          // as the service counts them
    struct Tab {
        int category;
        MenuItem* item;
        Sprite *icon, *marker;
        Ref<ScrollMenu> list;
        std::vector<PackButton*> packs;
        int rows;                          // of its list; with none, there is no tab
    };
    struct Look {
        std::string backdrop, headerBar;
        std::string sheet;                 // what it needs beyond the game menu's pictures
        float middle, width, rowHeight, margin;   // of the board
    };
    PackList(Kind, const Look&);

    void makeTabs(std::vector<int> order, int count, int newest);
    virtual void fill(Tab&) = 0;
    virtual void showIcon(const Tab&, bool chosen) = 0;
    virtual void show(Tab&);
    virtual void launch(PackButton*) = 0;

    void tapPack(PackButton*, int category, int index);
    void sayTitle(const ContentPack&);     // the last that the list does before its pack's scene comes
    MenuItem* addSwitch(const std::string& picture, float x, MenuItem::Pressed, bool isOn);
    static void flip(MenuItem*, bool& setting, const char* key);

    static constexpr int inARow = 5, fewestRows = 2;
    Node* page;                            // what scrolls, from its upper left corner: lower is below 0
    std::vector<Tab> tabs;
    Tab* shown = nullptr;
    DownloadQueue queue{this, [this] { return mayDownload(); }};

private:
    enum { MobileData = 111 };             // a box's tag
    bool mayDownload();                    // without Wi-Fi, it asks first
    void makeTab(int category, bool isNewest);
    void markNewest(const Tab&);
    void choose(Tab&, bool chosen);
    void showBin();

    const Kind kind;
    const Look look;
    ScrollView* scroll;
    Menu* header;
    NineSlice* listBox;
    MenuItem* deleteButton;
    bool isDeleting = false;
    PackButton* asked = nullptr;           // the service is asked whether its pack is current
};
