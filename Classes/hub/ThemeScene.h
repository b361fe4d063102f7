#pragma once
#include "Util.h"
#include "common/Dictionary.h"
#include "common/Home.h"
#include "common/ToastBox.h"
#include "device/Http.h"
#include "hub/HeaderBar.h"
#include "hub/OptionBoard.h"
#include "hub/SelectCharacterLayer.h"

class LayerGame;
class LayerMyRoom;
class LayerStory;
class Playground;

// The hub of the chosen theme: where the child comes back to. Friends wander over a playground and can be lifted,
// thrown and tapped; a bar that slides in from the top leads to all other screens.
class ThemeScene : public Home, public SelectCharacterLayerDelegate {
public:
    static Ref<Scene> createScene();

    void setPause() override;
    void refreshChar() override;
    void refreshTheme() override;
    void showTutorial(int step) override;
    void showMessage(const char* text);
    void showCannotExecutePopup();         // something downloads
    void leaveForStart();                  // the theme or the language has changed
    void showKidsLock(std::function<bool()> visit);   // only grown-ups leave the app for a page; `visit`: whether it rests meanwhile
    Weak<OptionBoard> options;             // while they are open
    Weak<LayerGame> gameList;
    Weak<LayerStory> storyList;            // and while it waits, hidden, for a download
    Dictionary texts;                      // "strings_theme.xml"

    void characterLayerCallback(SelectCharacterLayer*) override;

    // The header's doors: ThemeSceneDoors.cpp
    void menuOptionCallback(MenuItem*);
    void menuCharacterChangeCallback(MenuItem*);
    void menuMyRoomCallback(MenuItem*);
    void menuShopCallback(MenuItem*);
    void menuGameCallback(MenuItem* = nullptr);    // no item: not the child, but the program opens it
    void menuStoryCallback(MenuItem* = nullptr);
    void menuPhotoCallback(MenuItem*);
    void menuChangeThemeCallback(MenuItem*);

    HeaderBar* header = nullptr;
    Playground* playground = nullptr;
    bool paused = false;

private:
    void init();
    void initTheme();
    void offer(const char* text, std::function<void()> accepted);
    MenuItem* addPageButton(Menu*, Sign, const char* text, float x, std::function<void()> then);   // it takes the page and its dim away
    void keyReleased(Key);

    // Behind the doors
    void openList(Util::List, int category);
    bool mayOpen(MenuItem* sender);
    void openShop(bool clothesTab);
    std::string findThemeList();
    void askForReview();
    LayerMyRoom* openRoom();
    void askForVoice(int who);
    Weak<LayerMyRoom> room;

    // The first run: ThemeSceneTutorial.cpp
    void showTutorialPage(int number);
    void menuTutoConfirmCallback(int number);
    void menuTutoCancelCallback(int number);

    // Notices of the service: ThemeSceneNotices.cpp
    void readyPopup();
    void showPopup();
    void callPopupDownload();
    void onRequestImageCompleted(const PopupData&, const HttpReply&);
    void showNotice(const PopupData&, Ref<Texture>);
    void menuPopupConfirmCallback(const PopupData&);
    void menuPopupCancelCallback(const PopupData&);
};
