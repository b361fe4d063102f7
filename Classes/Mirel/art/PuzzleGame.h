#pragma once
#include "Mirel/art/ArtGame.h"

// What the jigsaw and the sliding puzzle have in common: pictures that come round without end, each on one of ten
// backgrounds, and alive once it is whole.
class PuzzleGame : public ArtGame {
public:
    bool init() override;
    std::vector<std::string> pictureNames;
    int pictureNumber = 0;
    bool playEnabled = false;

protected:
    static constexpr Point boardMiddle{652, H - 307};
    void newBackground();
    Ref<Sprite> wholePicture() const { return packSprite("{}_full.jpg", pictureNames[pictureNumber]); }
    Ref<Skeleton> livingPicture() const { return packSkeleton(pictureNames[pictureNumber]); }
    void turnToNextPicture() { pictureNumber = (pictureNumber + 1) % int(pictureNames.size()); }
    void crossFade();                          // into a new puzzle
    Ref<Sprite> background;                    // all of a puzzle hangs below it
    Ref<Skeleton> pictureAnimation;

private:
    void addInfo();
    std::string backgroundPath;
};
