#pragma once
#include "common/PackList.h"

class Home;

// The bookcase: a tab for each shelf, and on it the stories whose covers are on the device. While one is fetched, the
// list can be put away; it waits hidden until that is over.
class LayerStory : public PackList {
public:
    explicit LayerStory(Home*);
    void menuStoryCallback(PackButton*);
    void menuAutoPlayCallback(MenuItem*);
    void menuHomeCallback(MenuItem* = nullptr) override;

private:
    void findStoryThumb();
    void fill(Tab&) override;
    void addReaders(Menu*, Point);
    void showIcon(const Tab&, bool chosen) override;
    void launch(PackButton*) override;
    void close();

    Home* hub;
    std::vector<std::string> categoryKeys;
    std::vector<int> storyCounts;
};
