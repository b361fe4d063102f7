#pragma once
#include "Mirel/habit/routine/HabitGameScene_WashType.h"

// A friend dozes at the basin. The child wets the face, soaps it, rinses it and dries it.
class WashFaceLayer : public HabitGameScene_WashType {
public:
    static Ref<WashFaceLayer> createLayer(const std::string& folder) { return make<WashFaceLayer>(folder, InTheMorning); }
    WashFaceLayer(const std::string& folder, Form);
    void open() override;

private:
    enum Step { Wetting = 1, Lathering, Rinsing, Drying, Finished };
    enum Mood { Asleep = 1, Splashed, Wet, Soaped, Soapy, Rinsed, Dripping, Towelled, Damp, Fresh };   // the skeleton's animations
    void update(float) override;
    void updateWaterDrops();
    void wetFace();
    void latherFace(Point finger);
    void dryFace();
    void touchBegan(const Touch&) override;
    void touchMoved(const Touch&) override;
    void touchEnded() override;
    void show(Mood);
    std::string voice(const char* cry) const;

    Step playStep = Wetting;
    float wetness = 0;
    bool isLathered = false;
    Ref<Skeleton> character;
    Ref<Lather> faceLayer;
    Ref<Sprite> wetOverlay;
};
