#pragma once
#include "Mirel/episode/Episode.h"
#include "task/Drag.h"

// On Christmas Eve, Fennic is Santa for four friends. At each home four taps wake things up, the last of them the present,
// and then three stickers finish that friend's Christmas picture.
class GameChristmasFennic : public Episode {
public:
    GameChristmasFennic() { customs.music = {"", "bgm_main.mp3", "bgm_ed.mp3"}; }
    bool init() override { return Episode::init({.itemSlots = 4}); }
    void gameBegin() override;

private:
    int character() const { return characterOrder[roundNumber - 1]; }
    void crossFade(Layer* from, Layer* to);

    void makeFirstBg();
    void pointAtNext();
    void tapped();
    void pieceDone();

    void makeSecondBg();
    bool isOverOutline(int sticker, Point at) const;
    void stick(int sticker);

    std::array<int, 4> characterOrder;
    Ref<Layer> santaLayer, stickerSceneLayer;
    Ref<Sprite> arrowSprite;
    std::array<Ref<Skeleton>, 4> pieceSpines;  // in the order of the taps
    std::array<Ref<Sprite>, 3> placedSprites, outlineSprites;
    Drag drag;
    int roundNumber = 1, stepNumber = 1, placedCount = 0;
    bool playEnabled = false, santaScene = true;
};
