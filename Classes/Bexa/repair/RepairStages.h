#pragma once
#include "layer/RepairStage.h"
#include "layer/SketchLayer.h"
#include "layer/StickerLayer.h"
#include "task/Grid.h"

// The stages that most repair games have, as rows for their tables. `back` is a file of the pack, and so are skeletons and sounds;
// other pictures are frames.
namespace repair {

struct Figure { std::string skeleton; Point at; };

// Bolts are drilled home.
struct Drilling {
    std::string back, bolt, drill, hint;
    Point hintAt;
    std::vector<Point> places;
};
Ref<RepairStage> drilling(Drilling);

// Nuts are tightened with the wrench.
struct Tightening {
    std::string back, nut, wrench, hint;
    std::vector<Point> places;
};
Ref<RepairStage> tightening(Tightening);

// Spots of dirt fade under a spray, which follows the finger. What has faded stays so when the finger lifts.
struct Spot { std::string frame; Point at; };
struct Spraying {
    std::string back, sprayer;
    std::vector<Spot> spots;
    float faster = 0;                                 // so much for each spot that is gone
    struct { std::string frame, mist; Point at; } can = {};   // one that stands by, and mists while the child sprays
};
Ref<RepairStage> spraying(Spraying);

// The vehicle gets its colour. `before` is its face meanwhile, and `after` all of it, in the picture's stead.
struct Painting {
    std::string back, picture, cover;
    Point at;
    std::vector<Point> points;
    int spare = 2;                                    // so many points may be missed
    Figure before, after;
    std::string animation = "1";
};
Ref<RepairStage> painting(Painting);

// Parts from a bar are put in their places, and then the `finale` takes the place of all.
struct Part { std::string piece, moving, target; Point inBar, at; };
struct Fitting {
    std::string back, bar;
    std::vector<Part> parts;
    Figure finale = {};                               // without one, the parts stay
    std::string animation = "animation";
    std::string sound = {};                           // at the finale
    bool soundsTwice = true;                          // and again after its first loop
    bool sparkles = true;
};
Ref<RepairStage> fitting(Fitting);

// Parts are put in their places, the vehicle hops twice, and then it is scanned.
struct Scanning {
    Fitting fitting;                                  // its sound comes once; without one, the common hop
    std::string scanner, result;
    std::string hop = "snd_jump.mp3";                 // of the theme
};
Ref<RepairStage> scanning(Scanning);

Ref<Stage> testDrive();

// For a game's own stage that is a painting or a fitting, or has one in it.
class FormatStage : public RepairStage {
protected:
    template <class Format> Format* host(const Ref<Format>& layer, std::function<void()> done) {   // it opens with the stage
        layer->over = std::move(done);
        format = layer;
        return add(layer);
    }
    Ref<StickerLayer> makeStickers(Ref<Node> background, const std::string& bar, const std::vector<Part>&, bool swallows = true);
    void open() override;

private:
    Ref<GameFormatLayer> format;
};
}
