#pragma once
#include "draw/Canvas.h"
#include "play/GameScene.h"

// Five friends sit for their portraits. Where the child's brush passes, the sketch on the easel gives way to colours.
class GamePainter : public GameScene {
public:
    bool init() override { return GameScene::init({.itemSlots = 5, .sheets = {"data_card", "data_item1"}}); }
    void gameBegin() override;
    void decorateEnding(Sprite*) override;

private:
    void initGame();
    void makeBg();
    void makeStep();
    void makeRepeatSound();
    void putBrushDown(Point finger);
    void drawBrush(Point finger);
    void liftBrush();
    Point tipAt(Point finger) const;
    void finishPicture();
    void cardAnimation(const std::string& frame, int number);
    void stopSounds();
    std::string pictureName() const;

    std::array<int, 5> charOrder{0, 1, 2, 3, 4};
    std::array<int, 5> variants{};                 // by character, from 0
    int pictureIndex = 0, coveredCount = 0, paintSoundId = effects::none;
    bool isPlayEnabled = false, isPainting = false;
    Point lastPaintPoint;
    std::vector<Point> checkPoints;                // not yet painted over
    Ref<Sprite> backSprite, colorSprite, brushSprite;
    Ref<Canvas> paintTexture;
    Ref<Skeleton> charSpine;
};
