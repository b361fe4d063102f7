#pragma once
#include "Util.h"
#include "common/Dictionary.h"
#include "common/Home.h"
#include "common/MyMenuItem.h"
#include "common/ToastBox.h"
#include "device/Http.h"
#include "hub/SelectCharacterLayer.h"

class LayerGame;
class LayerMyRoom;
class LayerStory;
class Playground;

// The hub of the chosen theme: where the child comes back to. Friends wander over a playground and can be lifted,
// thrown and tapped; a bar that slides in from the top leads to all other screens.
class ThemeScene : public Home, public ToastBoxDelegate, public SelectCharacterLayerDelegate {
public:
    static Ref<Scene> createScene();

    void setPause() override;
    void refreshChar() override;
    void refreshTheme() override;
    void showTutorial(int step) override;
    void showCannotExecutePopup();         // something downloads
    Weak<LayerGame> gameList;              // while it is open
    Weak<LayerStory> storyList;            // and while it waits, hidden, for a download
    Dictionary texts;                      // "strings_theme.xml"

    void clickedButtonAtIndex(ToastBox*, int button) override;
    void characterLayerCallback(SelectCharacterLayer*) override;

    // The header. No item: not the child, but the program opens it.
    void menuMenuCallback(MenuItem* = nullptr);
    void menuCancelCallback(MenuItem* = nullptr);
    void menuOptionCallback(MenuItem* = nullptr);
    void menuCharacterChangeCallback(MenuItem* = nullptr);
    void menuMyRoomCallback(MenuItem* = nullptr);
    void menuShopCallback(MenuItem* = nullptr);
    void menuGameCallback(MenuItem* = nullptr);
    void menuStoryCallback(MenuItem* = nullptr);
    void menuPhotoCallback(MenuItem* = nullptr);
    void menuChangeThemeCallback(MenuItem* = nullptr);

    Playground* playground = nullptr;
    bool headerOpen = false, paused = false, optionsOpen = false, lockOpen = false;

private:
    enum BoxTag { ConfirmExit = -1, Notice = 1, Review = 2, Voice = 3 };
    void init();
    void initTheme();
    void addBox(const std::string& text, const std::string& first, const std::string& second, BoxTag, int z = 103);
    MenuItem* addPageButton(Menu*, Sign, const char* text, float x, std::function<void()> then);   // it takes the page and its dim away
    void keyReleased(Key);
    void leaveForStart();                  // the theme or the language has changed

    // The header: ThemeSceneHeader.cpp
    void makeHeader();
    void enableHeader();
    void openList(Util::List, int category);
    bool mayOpen(MenuItem* sender);
    void openShop(bool clothesTab);
    std::string findThemeList();
    void askForReview();
    LayerMyRoom* openRoom();
    void askForVoice(int who);
    void showVoicePopup();
    int voicePromptIndex = 0;              // who has no voice yet, in the list of the child's characters
    Weak<LayerMyRoom> room;
    Layer* headerLayer = nullptr;
    Menu *upperMenu = nullptr, *headerMenu = nullptr, *cornerMenu = nullptr;
    Ref<MenuItem> headerMenuButton;

    // The options, and what only grown-ups may do: ThemeSceneOptions.cpp
    Node* addBoard(Size, std::function<void()> close);
    void showOptionPopup();
    void menuOptionSubCallback(MenuItem*);
    void menuCancelLockCallback();
    void closeOptions();
    void visitPage(int page);
    void menuNoticeCallback();
    void menuHelpCallback();
    void menuLangCallback();
    void menuScreenCallback();
    void fitScreen();
    void menuMailCallback();
    void showKidsLock();
    void menuLockCallback(int button);
    Ref<Node> optionLayer, kidsLayer;
    MenuItem* screenOption = nullptr;
    int lockHits = 0, lockTaps = 0, lockTarget = 0;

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
