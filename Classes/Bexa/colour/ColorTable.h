#pragma once
#include "play/PlayLayer.h"
#include <optional>

class PickingStage;

// All in which one colour game differs from the next. Places are on the screen, unless something else is said.
// Names with "{}" are filled in; skeletons are named without ".json".
struct ColorTable {
    // A vehicle to colour, and what is drawn below it while it drives through the land
    struct Shadow {
        std::string frame;                     // none: the vehicle brings its own
        Point offset;                          // from the middle of its lower edge
        bool isAsWide = true;                  // as the vehicle,
        float narrower = 0;                    // less so much of its scale
    };
    struct Vehicle {
        std::string picture, outline, skeleton;
        Point at;
        Point gridCorner;                      // the upper left check point
        std::vector<std::string> grid;         // rows from the top: an X for each point to be wiped
        std::string cheer;                     // also when this variant's stickers are done
        std::string hiddenSlot;                // while it stands in the paint shop
        Point skeletonOffset;
        Shadow shadow;
    };

    struct StickerPlace {
        std::string piece, moving, target;     // frames
        Point inBar, at;
        char letter;                           // of its skeleton,
        Point skeletonOffset;                  // which stands so far from it
    };
    struct StickerSheet {
        std::string bar;
        int lead;                              // the one that is heard jumping
        std::vector<StickerPlace> stickers;
    };

    struct Picking {
        struct Picker {
            std::string skeleton;
            Point at;
            int z = 0;
            bool jumps = false;                // is heard jumping at the end
        };
        struct Prop {
            std::string frame;                 // none: there is no such thing
            Point at;
            int z = 0;
        };
        struct Slot {
            Point at;
            int z = -1;
        };
        std::function<Ref<PickingStage>(const Picking&)> stage = {};   // its own, as<One>; else the plain one
        std::string back = "3_back.jpg";
        std::vector<Picker> pickers;
        Prop board;
        Prop basket;                           // without one, things are brought to the last picker
        std::optional<Rect> dropArea = Rect{-150, -90, 300, 250};   // from the basket's place; none: its picture and a margin
        Point wrongMark;
        float wrongMarkScale = 0.4f;

        std::string thing;                     // the frame of a kind
        std::vector<int> right, wrong;         // kinds to draw from: a right one for each slot, wrong ones for the other places
        std::vector<Point> places;
        bool arePlacesOnBoard = false;         // counted from its upper left corner
        int thingZ = 1;
        std::function<void(Node*, int kind)> adjust;   // a last touch to each thing where it lies
        float reach = 50;                      // from a thing's middle; 0: inside its picture
        float buried = 0;                      // so far below the leaves that a finger pulls lies that middle

        std::vector<Slot> slots;               // in the order in which they fill
        bool areSlotsInBasket = false;         // counted from its upper left corner
        Point dropFrom{0, 50};                 // of its slot, a thing appears
        float fall = 50;
        float scaleInBasket = 1;

        std::string cheer, smile, cry;         // right things are greeted with the first two in turn
        float endDelay = 1;
    };

    struct Show {
        std::array<Point, 2> miniCharacters;
        std::array<std::string, 2> cheers, cries;
        std::array<std::vector<int>, 3> waves{{{1, 2, 3}, {4, 5, 6}, {7, 8, 9}}};
        int copies = 3;                        // of each item, to draw a wave's nine from
        int finalItem = 10;
    };

    std::array<Vehicle, 2> vehicles;           // by variant
    int margin = 2;                            // check points that may stay unwiped
    std::string jumping = "1", driving = "2";  // the vehicle's animations

    std::array<StickerSheet, 2> stickerSheets; // by variant,
    bool takesOtherSheet = false;              // or by the other one
    std::string stickerSkeleton = "sticker/{}_{}", stickerAnimation = "1";

    std::vector<Picking> pickings;             // one after the other; only the last earns a card
    float showBuiltAfter = 4;                  // seconds after that card
    Show show;
};

// Each kind so many times: copiesOf({1, 2}, 3) is 1, 1, 1, 2, 2, 2.
inline std::vector<int> copiesOf(const std::vector<int>& kinds, int times) {
    std::vector<int> all;
    for (int kind : kinds) all.insert(all.end(), times, kind);
    return all;
}
