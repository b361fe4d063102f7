#pragma once
#include "common/LayerSelect.h"
#include "common/PackList.h"
#include "hub/GameButton.h"

class ThemeScene;

// The game menu: a tab for each category, its games below, and beside them who plays.
class LayerGame : public PackList, public LayerSelectDelegate {
public:
    explicit LayerGame(ThemeScene* hub);

    void menuGameCallback(GameButton*);
    void menuHomeCallback(MenuItem* = nullptr) override;

    // How it is played, and by whom: LayerGameOptions.cpp
    void menuAutoPlayCallback(MenuItem*);
    void menuMoviePlayCallback(MenuItem*);
    void menuChangeHeroCallback(MenuItem*);
    void selectedAtIndex(LayerSelect*, int index) override;

private:
    void fill(Tab&) override;
    Tab& tabFor(int category);
    void showIcon(const Tab&, bool chosen) override;
    void show(Tab&) override;
    void launch(PackButton*) override;

    void makeOptions();
    void chooseHero();
    void keepHero();
    void showHero();

    ThemeScene* hub;
    MenuItem *autoPlayButton, *moviePlayButton, *heroBox;
    int heroIndex = 0;                     // in Util::faceDataList
    Ref<Skeleton> hero;
    Label* heroName;
};
