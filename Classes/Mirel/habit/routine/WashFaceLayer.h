#pragma once
#include "Mirel/habit/routine/BodyWash.h"

// A friend dozes at the basin. The child wets the face, soaps it, rinses it and dries it.
class WashFaceLayer : public BodyWash {
public:
    static Ref<WashFaceLayer> createLayer(const std::string& folder) { return make<WashFaceLayer>(folder, InTheMorning); }
    WashFaceLayer(const std::string& folder, Form);
    void open() override;

private:
    enum Mood { Asleep = 1, Splashed, Wet, Soaped, Soapy, Rinsed, Dripping, Towelled, Damp, Fresh };   // the skeleton's animations
    std::string voice(const char* cry) const override;
    void lather(Point finger) override;
    void feelTowel(bool isFirstRub) override;
    void putTowelBack() override;
};
