#pragma once
#include "Mirel/habit/routine/BodyWash.h"
#include "task/Lately.h"

// Mirel stands under the shower. The child hangs up her dress, wets her, lathers her with a sponge, rinses her and dries her.
class ShowerLayer : public BodyWash {
public:
    explicit ShowerLayer(const std::string& folder);
    void open() override;

private:
    enum Mood { Dressed = 1, Undressed, Sponged, Soapy, Tickled, Wet, Fresh };   // the skeleton's animations
    void takeClothes(Point finger);
    void pullClothes(Point finger);
    void touchBegan(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;
    std::string voice(const char* cry) const override { return fmt::format("snd_mirel_{}.mp3", cry); }
    void wet() override;
    void lather(Point finger) override;
    void feelTowel(bool isFirstRub) override;
    void laugh();

    bool clothesHeld = false;
    Lately isDried;
    Ref<Sprite> hint, puddle, dirt, clothes;
};
