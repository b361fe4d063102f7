#pragma once
#include "common/BaseLayer.h"
#include "hub/GameButton.h"
#include "hub/LayerSelect.h"
#include "service/MyDownloader.h"

class ThemeScene;

// The game menu: a tab for each category, its games below, and beside them who plays. The first tap on a game
// fetches its pack, the next one plays it. One pack comes at a time; others wait in line.
class LayerGame : public BaseLayer, public LayerSelectDelegate, public MyDownloaderDelegate {
public:
    explicit LayerGame(ThemeScene* hub);
    ~LayerGame() override;

    void menuListCallback(MenuItem* tab);
    void menuGameCallback(GameButton*);
    void menuDeleteCallback(MenuItem*);
    void menuHomeCallback(MenuItem* = nullptr) override;
    void clickedButtonAtIndex(ToastBox*, int index) override;
    void onHttpVersionCompleted(const HttpReply&) override;

    // Packs: LayerGameDownloads.cpp
    void download(const GameId&);
    void onProgress(int percent) override;
    void onSuccess() override;
    void onError(MyDownloader::ErrorCode) override;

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
    void sayBusy();
    void play(GameButton*);
    void launch(GameButton*);

    bool isComing(const GameButton* button) const { return !queue.empty() && queue.front() == button; }
    void setPack(GameButton*, int state);
    void fetch(GameButton*);
    void enqueue(GameButton*, int percent = 0);
    void leaveQueue(GameButton*);
    void giveUp(GameButton*);
    void startNext();
    void answerMobileData(bool allowed);
    void pauseOrResume();
    void deletePack(GameButton*);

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

    std::vector<GameButton*> queue;        // whose packs are expected; the first one's comes
    Ref<MyDownloader> downloader;
    bool isDownloadPaused = false;
    GameButton* asked = nullptr;           // the service is asked whether its pack is current

    MenuItem *autoPlayButton, *moviePlayButton, *heroBox;
    int heroIndex = 0;                     // in Util::faceDataList
    Ref<Skeleton> hero;
    Label* heroName;
};
