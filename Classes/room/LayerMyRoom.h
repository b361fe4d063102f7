#pragma once
#include "common/BaseLayer.h"
#include "room/Guide.h"

class CardRow;
class Home;
class LayerMyRoomChar;
class LayerMyRoomTheme;

// My room, in front of the hub: one tab with the child's characters, one with its playgrounds. When it closes, it tells
// the hub what has changed.
class LayerMyRoom : public BaseLayer {
public:
    explicit LayerMyRoom(Home*);

    // What is open in front of a tab's screen, and so the first to be closed by the back key
    enum BackType { Nothing = -1, VoicePanel = 1, Help = 2, ClothesShop = 3, GradePanel = 4, ThemeShop = 11 };
    BackType backType = Nothing;
    bool isShopping() const { return backType == ClothesShop || backType == ThemeShop; }
    const Dictionary texts;                // "strings_theme_myroom.xml"
    static constexpr int pale = 150;       // the opacity of what isn't there yet

    void menuHomeCallback(MenuItem* = nullptr) override;
    void clickedButtonAtIndex(ToastBox*, int button) override;
    void enableMenus(bool);
    void addBackdrop(Node* to, const char* picture, Color header, const char* awning) const;

    void enterShop(int character, int subject);
    void refreshData();                    // the shop has brought something
    void setCharStatus(int listIndex);     // straight to that character's voices
    void showTutorial(int step);
    void endTutorial();

private:
    void showTab(bool characters);
    void close();
    Home* hub;
    LayerMyRoomChar* characterTab = nullptr;
    LayerMyRoomTheme* themeTab = nullptr;  // once it has been chosen
    bool isCharacterTab = true;
    std::string themeAtOpen;
    Menu* tabMenu;
};

// A tab of my room: a row of cards, each of which can open a screen in front of it.
class RoomTab : public Layer {
public:
    LayerMyRoom* const room;
    void setPause();                       // when such a screen opens, and when it closes

protected:
    explicit RoomTab(LayerMyRoom* room) : room(room) {}
    CardRow* row = nullptr;
    static constexpr Point leftArrow{45, 279.5f}, rightArrow{979, 279.5f};
};
