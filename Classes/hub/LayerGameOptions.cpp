#include "Sounds.h"
#include "common/Slots.h"
#include "hub/LayerGame.h"

// What stands beside the list of games: whether one follows another, whether films are shown, and who plays.

namespace {
constexpr Size heroBoxSize{171, 275};
constexpr Point heroBoxPlace{870, -104 - 275 / 2.0f};
constexpr float nameSize = 30;
}

void LayerGame::makeOptions() {
    autoPlayButton = addSwitch("connect.png", 660, [this](MenuItem* item) { menuAutoPlayCallback(item); }, Util::isGameAutoPlay);
    moviePlayButton = addSwitch("watch_video.png", 846, [this](MenuItem* item) { menuMoviePlayCallback(item); }, Util::isGameMoviePlay);

    auto menu = page->add(ScrollMenu::create());
    heroBox = menu->add(MenuItem::area(heroBoxSize, [this](MenuItem* item) { menuChangeHeroCallback(item); }), heroBoxPlace);
    heroBox->add(NineSlice::frame("box_1.png", heroBoxSize), heroBox->middle());
    heroBox->add(Sprite::frame("character_stage.png"), {85.5f, 155});
    heroBox->add(Sprite::file(RSC(RSC::Image).getCommonAllLangPath("character/character_main.png")), {0, heroBoxSize.height}, 4)->anchor = {0, 1};
    heroName = heroBox->add(Label::create("", nameSize), {heroBoxSize.width / 2, 23});
    chooseHero();
}

// The one of last time, unless it hides from the playground.
void LayerGame::chooseHero() {
    auto& all = Util::faceDataList;
    if (all.empty()) return;
    int slot = store::get("gameHero", 0);
    auto found = std::ranges::find_if(all, [slot](auto& one) { return one.visible && one.slot == slot; });
    bool isThere = found != all.end();
    heroIndex = isThere ? int(found - all.begin()) : 0;
    Util::gameHero = all[heroIndex].slot;
    if (!isThere) keepHero();
    showHero();
}

void LayerGame::keepHero() {
    store::set("gameHero", Util::gameHero);
    store::flush();
}

void LayerGame::showHero() {
    auto& who = Util::faceDataList[heroIndex];
    if (hero) hero->remove();
    if (hero = slots::figureOf(who); hero) heroBox->add(hero, {heroBoxSize.width / 2, 55}, 3)->play("stand", true);
    heroName->setStyle({.size = nameSize});
    heroName->setText(who.name);
    heroName->fit(heroBoxSize.width - 20);
}

void LayerGame::menuAutoPlayCallback(MenuItem*) { flip(autoPlayButton, Util::isGameAutoPlay, "isGameAutoPlay"); }
void LayerGame::menuMoviePlayCallback(MenuItem*) { flip(moviePlayButton, Util::isGameMoviePlay, "isGameMoviePlay"); }

void LayerGame::menuChangeHeroCallback(MenuItem*) {
    playThemeEffect("ui_base_1.mp3");
    add(LayerSelect::create(this), {}, 20);
}

void LayerGame::selectedAtIndex(LayerSelect*, int index) {
    if (index == heroIndex) return;
    heroIndex = index;
    Util::gameHero = Util::faceDataList[index].slot;
    keepHero();
    showHero();
}
