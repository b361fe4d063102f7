#pragma once
#include "Engine.h"
#include "RSC.h"
#include "Sounds.h"
#include "Util.h"
#include "common/BlingBling.h"

constexpr float W = 1024, H = 614;   // the view, for tables of places: {512, H - 120} is 120 points below its top

// What games, habit layers and song games do again and again, each as one short call.
class PlayLayer : public Layer {
public:
    std::string gamePath;      // the pack's folder, ending in "/"
    Size visibleSize = engine().view;

    // Files of the pack: pack("snd_{}.mp3", n)
    template <class... A> std::string pack(fmt::format_string<A...> name, A&&... args) const {
        return gamePath + fmt::format(name, std::forward<A>(args)...);
    }
    template <class... A> Ref<Sprite> packSprite(fmt::format_string<A...> name, A&&... args) const {
        return Sprite::fileNamed(pack(name, std::forward<A>(args)...));
    }
    template <class... A> Ref<Skeleton> packSkeleton(fmt::format_string<A...> name, A&&... args) const {
        return Skeleton::create(pack(name, std::forward<A>(args)...));
    }

    // Sounds. Effects play only while sound is on, and only files that are there.
    int playEffect(const std::string& path, bool loop = false);
    int playEffectGetId(const std::string& path, bool loop = false);   // instead of the one before
    void playNarration(const std::string& path);                       // stops and pauses with the game
    template <class... A> int playPack(fmt::format_string<A...> name, A&&... args) { return playEffect(pack(name, std::forward<A>(args)...)); }
    void stopEffect();                                                 // everything, narration too
    int effectSoundId = effects::none;

    // Sparkles, around a point of the node that they are added to
    BlingBling* sparkle(Node* on, Point at, Size area = {100, 100}, int kind = BlingBling::Stars, float scale = 1, int z = 10);
    void showEffect(Point at);                                         // under the finger

    // Looks
    void fadeAll(Node*, bool fadeOut, float seconds);                  // with all that is below it
    void playAniamtion(Node*, const std::string& style);               // "Jump", "Pulse", "Bounce", "Shake", "Shine", for ever
    ColorLayer* veil(float fadeIn, float fadeOut, int z, std::function<void()> whileBlack = {});
    void removeSprite(Node*);

    // Skeletons
    void afterLoops(Skeleton*, int track, int loops, std::function<void()> then);  // when the track has done so many
    void wearFace(Skeleton*, const std::string& slot, int face);       // the child's own; events of an animation change it

    // Places
    static float turnedBy(const Node*, const Touch&);                  // degrees that the finger has gone round the node
    bool isSpriteTouched(const Node*, const Touch&) const;
    static float getAngleOffset(Point from, Point to);                 // degrees clockwise from straight up, above 0
    static bool isCollidedAsPositionWithOffset(Point a, Point b, float limit);
    static bool isCollidedAsPositionWithOffset(Point a, Point b, float limitX, float limitY);
    Point touchOffset;                                                 // moves the box that isSpriteTouched tests

    // A gauge that fills. It shows once `gaugeLayer` is added to the stage.
    void initGageInterfaceLayer(const std::string& back, const std::string& bar, const std::string& iconOn, const std::string& iconOff, Point at);
    void showGageInterfaceLayer();
    void progressGageInterfaceLayer(float ratio);
    void clearAwayGageInterfaceLayer();
    Ref<Layer> gaugeLayer;
    Ref<Sprite> gaugeBack, gaugeIconOn, gaugeIconOff;
    Ref<ProgressBar> gaugeBar;

protected:
    virtual int heroSlot() const { return Util::gameHero; }
};
