#pragma once
#include "widget/Menu.h"

// Photo frames are sorted by how many fit into them: one, two, or a whole family.
class FrameTabs : public Node {
public:
    FrameTabs(int first, std::function<void(int tab)> chosen);
    int current = 0;

private:
    void show(int tab);
    std::vector<MenuItem*> items;
};

// What the photo zone and its catalogue have in common
std::vector<std::string> filesOfFrame(const std::string& name);   // its holes, its picture, its thumbnail
std::string frameFolder();                 // where they lie, below the writable one
Point framePlace(int index);               // three in a row, the first row at the top
Ref<Sprite> rimmed(Ref<Texture> thumbnail);
Ref<MenuItem> frameCell(const std::function<Ref<Sprite>()>& picture, float underFinger, float delay);   // it pops up after the delay
void addPhotoTitle(Node* screen, const char* icon);   // in the header; the icon is a file of the theme and language
