#pragma once
#include "Mirel/art/ArtGame.h"
#include "Mirel/art/Cheer.h"

// A place in a picture that waits to be found.
struct ItemData {
    Point at;
    float radius = 0;
    bool has(Point p) const { return at.distance(p) < radius; }
};

// What searching for hidden things and for differences has in common: pictures that come round without end, a list of
// places for each, a cross where nothing is, and a cheer when all is found.
class SearchGame : public ArtGame {
public:
    std::vector<int> order;                    // of the pictures' ids
    int pictureNumber = 0;
    int pictureId() const { return order[pictureNumber]; }
    std::vector<ItemData> toFind;
    bool playEnabled = false;

protected:
    void shufflePictures(int firstId, int count);   // one in which nothing can be found is left out
    std::vector<ItemData> readPlaces(int id) const;
    void addMissMark(Node* on, const std::string& frame);
    void miss(Point at, const char* sound);
    void dim(Node* on, Size, int z);
    void nextPictureAfter(float seconds);
    Ref<Layer> pictureLayer;

private:
    Ref<Sprite> missMark;
};
