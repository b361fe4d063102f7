#pragma once
#include "layer/StickerLayer.h"

// The truck games' stickers: the bar slides in, a friend watches, and several stickers may share their places.
class StickerLayer2 : public StickerLayer {
public:
    struct Extras {
        Ref<Skeleton> hostCharacter = {};      // cheers at every landing
        std::string skeletonName = {};         // one of the layer's own, that looks on
        int barX = 0;
        bool barLingers = true;                // for a second, when all is placed
    };
    static Ref<StickerLayer2> create(Task task) { return create(std::move(task), {}); }
    static Ref<StickerLayer2> create(Task task, Extras extras) { return make<StickerLayer2>(std::move(task), std::move(extras)); }
    StickerLayer2(Task, Extras);
    void SetCollect(int count) { collect = count; }        // the first so many fit on any of the first so many places
    int chosen = 0;                                        // the tag of the sticker that was placed last
    enum { CommonPlace = 6666 };                           // the tag of a target where every sticker fits

protected:
    Ref<BlingBling> makeSparkle(Size area, int kind, float scale, float delay) const override;   // more colourful
    void pickUp(const Touch&) override;
    void hover(Point at) override;
    void drop(Point at) override;
    void allPlaced() override;

private:
    Sprite* placeFor(int sticker, Point at) const;         // free, and near enough; or nothing
    void react(const std::string& animation, int track);
    Ref<Skeleton> hostCharacter, onlooker;
    const bool barLingers;
    std::vector<Sprite*> taken;
    int collect = 0;
};
