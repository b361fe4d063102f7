#pragma once
#include "Mirel/song/shared/OneFingerStage.h"

// Eight foods tumble about in the tummy, and three taps make pieces of each, which slide on. A bomb among them gives it hiccups.
class PooTummy : public OneFingerStage {
public:
    void build() override;
    struct Food {
        char letter = 0;
        Ref<Sprite> sprite;                    // none once it is in pieces
        int bites = 0;
        bool hasArrived = false;
        std::array<bool, 7> zoneUsed{};
    };
    std::array<Food, 8> foodRows;
    Ref<Skeleton> bombSkeleton;

private:
    void SetObject();
    void CreateCharacter();
    void dropIn(Food&, float delay);
    void moveFood(Food&);
    void wander(Node*);
    static void bounce() { GameSongIntro::playAmidSong("bound_0.mp3", underWords); }
    void gameSchedule();

    void touchBegan(Point) override;
    void bite(Food&);
    void crumble(Food&);
    struct Piece { Ref<Sprite> picture; bool isOfTheLast; };
    void sendOut(const Piece&, Action first);
    void finishHalf();

    void boomMake(float delay);
    void explode();
    void smoke();

    Ref<Sprite> playfieldSprite;
    Ref<Skeleton> tapMarker;
    Ref<Running> heartbeat;
    std::vector<Piece> sinkingPieces;
    int eatenCount = 0;
    bool isHalfOver = false;
};
