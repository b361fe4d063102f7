#pragma once
#include "Mirel/art/ArtGame.h"

// The sticker book: each sticker of the strip goes onto its shadow. A full page comes alive and makes way for the next, without end.
class GameSticker : public ArtGame {
public:
    bool init() override;
    void directPlay() override;
    void gameBegin() override;

    struct StickerInfo {                       // a page
        struct Place {
            char letter;
            int stripX, x, depth;              // its shadow lies so far below the top
        };
        char letter;
        std::vector<Place> places;
    };
    std::vector<StickerInfo> scenes;           // in the order of their coming
    int sceneIndex = 0;
    bool inputEnabled = false;

private:
    struct Sticker {
        Ref<Sprite> inStrip, shadow;
        Ref<Skeleton> figure;                  // what follows the finger, and stays
        Point home;
        bool isPlaced = false;
    };

    void addInfo();
    void initGame(float x);
    void makeBg();
    void pulseStrip();

    void pickUp(Point at);
    void carry(Point at);
    void drop(Point at);
    void stick(Sticker&);
    void flyBack(Sticker&, Point from);

    void turnPage();
    void unload(char scene);
    std::string sheetOf(char scene) const { return pack("item/data_item_{}.plist", scene); }

    Ref<Sprite> background, strip;             // all of a page lies on its background
    std::vector<Sticker> stickers;
    Sticker* dragged = nullptr;
    bool hoverPulse = false;
};
