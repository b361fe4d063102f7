#include "story/LayerStory.h"
#include "Sounds.h"
#include "base/Text.h"
#include "common/Home.h"
#include "story/Story.h"
#include "story/StoryMainScene.h"

namespace {
constexpr float cell = 170;
constexpr Point firstCell{172, -199};
constexpr float plankBelowMiddle = 83;

std::vector<std::string> shelves() {
    if (currentTheme() == Theme::Bexa) return {"bexa_popular", "bexa_personality"};
    std::vector<std::string> keys{"mirel_story", "mirel_personality", "mirel_tal", "mirel_world1", "mirel_world2", "mirel_earth"};
    if (isKorean()) keys.insert(keys.end(), {"mirel_hero1", "mirel_hero2"});
    return keys;
}

std::string categorySheet() { return RSC(RSC::Plist).getThemeLangPath("story/story_category.plist"); }
}

LayerStory::LayerStory(Home* hub)
    : PackList(Stories, {.backdrop = "story/back.jpg", .headerBar = "story_header_bar.png", .sheet = commonSheet("story/common_story"),
                         .middle = 512, .width = 904, .rowHeight = cell, .margin = 32}),
      hub(hub), categoryKeys(shelves()), storyCounts(categoryKeys.size()) {
    sheets::load(categorySheet());
    findStoryThumb();
    makeTabs(Util::storyCategoryOrder, int(categoryKeys.size()), Util::newStoryCategory);
    addSwitch("connect.png", 860, [this](MenuItem* item) { menuAutoPlayCallback(item); }, Util::isStoryAutoPlay);

    int category = Util::reopenList == Util::StoryList ? Util::listCategory : Util::defaultStoryCategory;
    auto tab = std::ranges::find(tabs, category, &Tab::category);
    show(tab == tabs.end() ? tabs.front() : *tab);
    everyStep([this](float) { if (!visible && !queue.coming()) close(); });
}

// A shelf has as many stories as there are covers for it: "story2_0.png", "story2_1.png".
void LayerStory::findStoryThumb() {
    auto folder = files::writable() + RSC(RSC::Pack).getThemeLangPath("story_thumb/");
    for (auto& name : files::list(folder)) {
        if (!name.starts_with("story") || !name.ends_with(".png") || name.find("event") != name.npos) continue;
        auto category = size_t(integer(name.substr(5), -1));
        if (category >= storyCounts.size()) continue;
        storyCounts[category]++;
        sheets::add(name, Frame::file(folder + name));
    }
}

void LayerStory::fill(Tab& tab) {
    int count = storyCounts[tab.category];
    tab.rows = std::max(1, (count + inARow - 1) / inARow);
    for (int i = 0; i < tab.rows * inARow; i++) {
        auto place = firstCell + Point(i % inARow, -(i / inARow)) * cell;
        if (i >= count) {
            tab.list->add(Sprite::frame("category_empty.png"), place);
            continue;
        }
        auto pack = story::pack(tab.category, i);
        auto open = [this](MenuItem* item) { menuStoryCallback(static_cast<PackButton*>(item)); };
        tab.packs.push_back(tab.list->add(make<PackButton>(pack, pack.name + ".png", open), place));
        tab.packs.back()->tag = i;
    }
    for (int row = 0; row < std::max(tab.rows, fewestRows); row++) {
        Point middle{size.width / 2, firstCell.y - row * cell};
        tab.list->add(Sprite::frame("story_shelf.png"), middle - Point(0, plankBelowMiddle), -1);
        if (row >= tab.rows) addReaders(tab.list, middle - Point(0, 5));
    }
}

// Friends with their books, where no story stands yet. A tap makes them hop.
void LayerStory::addReaders(Menu* list, Point at) {
    auto picture = Sprite::file(RSC(RSC::Image).getThemeCommonPath("story/reading.png"));
    auto readers = list->add(MenuItem::area(picture->size, [](MenuItem* item) {
        playThemeEffect("snd_jump.mp3");
        auto friends = item->children().front();
        friends->stopActions();
        friends->position = item->middle();
        friends->run(jumpBy(0.4f, {}, 14, 1));
    }), at);
    readers->add(picture, readers->middle());
}

void LayerStory::showIcon(const Tab& tab, bool chosen) { tab.icon->showFrame("{}_{}.png", categoryKeys[tab.category], chosen ? "sel" : "nor"); }

void LayerStory::menuStoryCallback(PackButton* book) { tapPack(book, shown->category, book->tag); }
void LayerStory::menuAutoPlayCallback(MenuItem* button) { flip(button, Util::isStoryAutoPlay, "isStoryAutoPlay"); }

void LayerStory::launch(PackButton* book) {
    Util::isStoryDirectStart = true;
    Util::reopenList = Util::StoryList;
    Util::listCategory = Util::storyCategory = shown->category;
    Util::storyIndex = book->tag;
    Util::storyCount = storyCounts[shown->category];
    sayTitle(book->pack);
    engine().replace(StoryMainScene::createScene(), story::fadeSeconds);
}

void LayerStory::menuHomeCallback(MenuItem* item) {
    BaseLayer::menuHomeCallback(item);
    hub->setPause();
    visible = false;
    if (!queue.coming()) close();
}

void LayerStory::close() {
    sheets::unload(categorySheet());
    remove();
}
