#pragma once
#include "common/DownloadQueue.h"
#include "hub/GameButton.h"
#include "hub/LayerSelect.h"

class ThemeScene;

// The game menu: a tab for each category, its games below, and beside them who plays. The first tap on a game
// fetches its pack, the next one plays it.
class LayerGame : public BaseLayer, public LayerSelectDelegate {
public:
    explicit LayerGame(ThemeScene* hub);

    void menuListCallback(MenuItem* tab);
    void menuGameCallback(GameButton*);
    void menuDeleteCallback(MenuItem*);
    void menuHomeCallback(MenuItem* = nullptr) override;
    void clickedButtonAtIndex(ToastBox*, int index) override;
    void onHttpVersionCompleted(const HttpReply&) override;

    // How it is played, and by whom: LayerGameOptions.cpp
    void menuAutoPlayCallback(MenuItem*);
    void menuMoviePlayCallback(MenuItem*);
    void menuChangeHeroCallback(MenuItem*);
    void selectedAtIndex(LayerSelect*, int index) override;

private:
    enum { MobileData = 111 };             // a box's tag
    enum { GamePack = 0 };                 // what the service is asked about
    enum { Waiting = 1 };                  // an action: for the service
    struct Tab {
        int category;
        MenuItem* item;
        Sprite *icon, *marker;
        Ref<ScrollMenu> list;
        std::vector<GameButton*> games;
        int rows;                          // of its list
    };

    void loadSheets();
    void makeListArea();
    void makeTabs();
    void makeTab(int category);
    void makeGameList(Tab&);
    Tab& tabFor(int category);
    void choose(Tab&, bool chosen);
    void show(Tab&);
    void showBin();
    void showBadges();
    bool mayDownload();
    void play(GameButton*);
    void launch(GameButton*);

    void makeOptions();
    void chooseHero();
    void keepHero();
    void showHero();

    static constexpr float buttonsBelowTop = 64;
    ThemeScene* hub;
    ScrollView* scroll;
    Node* page;                            // what scrolls, from its upper left corner: lower is below 0
    Menu* header;
    NineSlice* listBox;
    MenuItem* deleteButton;
    std::vector<Tab> tabs;
    Tab* shown = nullptr;                  // nothing when there are no games
    bool isDeleting = false;

    DownloadQueue queue{this, [this] { return mayDownload(); }};
    GameButton* asked = nullptr;           // the service is asked whether its pack is current

    MenuItem *autoPlayButton, *moviePlayButton, *heroBox;
    int heroIndex = 0;                     // in Util::faceDataList
    Ref<Skeleton> hero;
    Label* heroName;
};
