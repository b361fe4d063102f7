#pragma once
#include "common/FileData.h"
#include "room/LayerMyRoom.h"

class LayerMyThemeStatus;

std::string chosenTheme();                 // the hub's playground
void chooseTheme(const std::string& name);
std::string allThemes();                   // the folder of all that the child owns
std::string themeFolderOf(const std::string& name);
constexpr const char* firstTheme = "theme0";

// One who can live in a playground.
struct ThemeJsonData {
    std::string name, label;
    float scale = 1;
    bool placed = true;
};

// The playgrounds' tab: a card that leads to the shop, then all that the child owns, the newest first.
class LayerMyRoomTheme : public RoomTab {
public:
    explicit LayerMyRoomTheme(LayerMyRoom*);
    LayerMyThemeStatus* placement = nullptr;   // while the child chooses who lives in one

    void refreshData() { findThemeItem(); }
    void deleteTheme();
    static std::vector<ThemeJsonData> getThemeData(const std::string& name);

private:
    void findThemeItem();
    void fill(Node* card, int index);
    void tableCellTouched(int index);
    void menuCheckCallback(int theme);
    void scrollToSelection();
    std::vector<FileData> themes;
    int selectedCell = 1;
};
