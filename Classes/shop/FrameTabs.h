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

std::string frameFolder();                 // below the writable one
Point framePlace(int index);               // three in a row, the first row at the top
void addPhotoTitle(Node* screen, const char* icon);   // in the header; the icon is a file of the theme and language
