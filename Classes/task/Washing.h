#pragma once
#include "base/Random.h"
#include "draw/Sprite.h"
#include "task/InSight.h"
#include <array>

// Water, lather and a tool to rub with: what the washing games and songs are made of. Points are the view's.

// A drop in the air.
class WaterDropSprite : public Sprite {
public:
    static Ref<WaterDropSprite> createWithSpriteFrameName(const std::string& frame);
    Point force;                                      // points a step
    int landsAt = 0;                                  // a height, where the game asks for it
};

// What is being washed, or a layer that lies on it. Its children with the tag 1 are lather.
class Lather : public Layer {
public:
    struct Look {
        std::array<std::string, 3> latherFrames;
        int latherOpacity = 255;
        float latherScale = 1;
    };
    static Ref<Lather> create(Look look) { return make<Lather>(std::move(look)); }
    explicit Lather(Look look) : look(std::move(look)) {}

    int latherLayer(Point finger);                    // one more there, unless one is within 30 points; how many there are
    int latherFace(Point finger);                     // the same, but never into the mouth or the eyes
    bool hasLatherAt(Point finger) const;             // within those 30 points
    Sprite* addLather(Point at);
    Node* latherNear(Point, const std::function<float()>& reach) const;   // the first; `reach` is asked anew for each
    int count() const;
    // A drop that meets lather is used up, and the third one takes it away. Hands back how many there were.
    int removeBubbleByWaterDrop(WaterDropSprite*, float reach = 30);

private:
    Look look;
};

// A shower head that turns to the finger, and its drops. The game calls for both every step:
//
//     shower.createWaterDrops("drop.png", landingHeight, 24);
//     for (auto& drop : shower.drops()) { shower.updateWaterDropBasicFunction(drop); face->removeBubbleByWaterDrop(drop); }
struct Shower {
    Ref<Node> showerHead, dropLayer;
    float showerRestRotation = 0;
    float showerAngleOffset = 0;                      // 0 for a head whose picture sprays upwards, 180 for one that sprays down
    std::array<float, 3> nozzleDistance{}, nozzleAngle{};
    float aimTurn = 0, nozzleTurn = 0;                // degrees more, for a head that is drawn at another angle
    Point nozzleShift;
    std::function<float()> spread = [] { return float(dice(40) - 20); };   // degrees beside the spray's direction, for each drop
    float gravity = 0.5f;                             // points a step, every step
    float floor = 40;                                 // below it a drop is gone

    bool showerOn = false;
    int nozzleIndex = 0;

    void startUsingShower(const Touch&);
    void useShower(const Touch&);
    void stopUsingShower();
    WaterDropSprite* createWaterDrops(const std::string& frameName, int landsAt, float power);   // one, from the next nozzle; none while off
    void updateWaterDropBasicFunction(WaterDropSprite*) const;
    std::vector<Ref<WaterDropSprite>> drops() const;
};

void callForWater(const std::vector<Ref<Node>>& washed, bool on = true);   // they swell until the water runs

// A soap, a sponge or a towel has two pictures: one lies at its place, the other follows the finger.
struct WashTool {
    Ref<Sprite> atRest, inHand;
    static WashTool lay(Node* on, const std::string& atRest, const std::string& inHand, Point at);

    bool isHeld() const { return inHand->visible; }
    void take(Point finger);
    void putBack();
    void putAway();                                   // back for good: it calls no longer
};
