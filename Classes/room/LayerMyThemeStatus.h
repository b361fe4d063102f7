#pragma once
#include "room/LayerMyRoomTheme.h"
#include "widget/Blocker.h"

// One playground, and below it all who can live there: a tap sends one away, or calls it back.
class LayerMyThemeStatus : public Blocker {
public:
    LayerMyThemeStatus(LayerMyRoomTheme* themeList, const std::string& name);
    void menuHomeCallback();
    void deleteTheme();

private:
    void menuTrashCallback();
    void fill(Node* card, const ThemeJsonData&);
    void tableCellTouched(int index);
    LayerMyRoomTheme* themeList;
    std::string themeFolder;
    std::vector<ThemeJsonData> characters;
    CardRow* row;
};
