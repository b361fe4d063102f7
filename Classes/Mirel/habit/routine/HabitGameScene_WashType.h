#pragma once
#include "Mirel/habit/routine/HabitFormat.h"
#include "task/Washing.h"
#include <span>

// All that lies within reachX to either side of a point, and within reachY above and below it.
struct WashArea {
    Point at;
    float reachX, reachY;
    bool has(Point p) const { return PlayLayer::isCollidedAsPositionWithOffset(p, at, reachX, reachY); }
};
inline bool isInAny(std::span<const WashArea> areas, Point p) { return std::ranges::any_of(areas, [p](auto& area) { return area.has(p); }); }

// What the washing routines share: water from a shower, a soap and a towel, and after each step a card and the next words.
class HabitGameScene_WashType : public HabitFormat {
public:
    using HabitFormat::HabitFormat;

protected:
    static constexpr float soaked = 255;                 // wetness is also the opacity of the picture that shows it
    static constexpr float towelReach = 200, towelTakes = 1.5f;   // with each move

    // Its sprite stands upright while the head rests.
    void hangShowerHead(Node* on, const std::string& frame, Point anchor, Point at, float restRotation);
    void turnWaterOn(const Touch&);
    void followFinger(const Touch&);                     // the water, or the tool that it holds
    bool turnWaterOff();                                 // false: it wasn't running
    bool startRubbing(const std::string& sound);         // true for the first rub of a touch, with which the sound begins
    void stopRubbing();
    bool isTowelOn(const Node* wet) const { return isCollidedAsPositionWithOffset(towel.inHand->position, wet->position, towelReach); }
    void winStep(int number);                            // from 1: its card, and then the words of the next step
    void winLastStep(int number);

    Shower shower;
    std::vector<Ref<Node>> washed;                       // by the shower: they call for it
    WashTool soap, towel;

private:
    int waterSoundId = effects::none;
    bool rubSoundArmed = true;
};
