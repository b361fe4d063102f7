#pragma once
#include "Engine.h"
#include "RSC.h"
#include "Sounds.h"
#include "Util.h"
#include "common/BlingBling.h"
#include "common/Dictionary.h"

constexpr float W = 1024, H = 614;   // the view, for tables of places: {512, H - 120} is 120 points below its top

// What games, habit layers and song games do again and again, each as one short call.
class PlayLayer : public Layer {
public:
    std::string gamePath;      // the pack's folder, ending in "/"
    Size visibleSize = engine().view;

    // Files of the pack, by a name or by a format and what fills it: pack(friend.voice), pack("snd_{}.mp3", n)
    std::string pack(const std::string& name) const { return gamePath + name; }
    Ref<Sprite> packSprite(const std::string& name) const { return Sprite::file(pack(name)); }
    Ref<Sprite> picture(const std::string& name) const;                // a frame of the sheets, or else a file of the pack
    Ref<Sprite> backdrop(const std::string& name) const;               // the same, standing by its lower-left corner
    Ref<Skeleton> packSkeleton(const std::string& name) const { return Skeleton::create(pack(name)); }
    int playPack(const std::string& name) { return playEffect(pack(name)); }
    void playPackAfter(float seconds, const std::string& name) { after(seconds, [this, name] { playPack(name); }); }
    template <class... A> requires (sizeof...(A) > 0) std::string pack(fmt::format_string<A...> name, A&&... args) const {
        return pack(fmt::format(name, std::forward<A>(args)...));
    }
    template <class... A> requires (sizeof...(A) > 0) Ref<Sprite> packSprite(fmt::format_string<A...> name, A&&... args) const {
        return packSprite(fmt::format(name, std::forward<A>(args)...));
    }
    template <class... A> requires (sizeof...(A) > 0) Ref<Sprite> backdrop(fmt::format_string<A...> name, A&&... args) const {
        return backdrop(fmt::format(name, std::forward<A>(args)...));
    }
    template <class... A> requires (sizeof...(A) > 0) Ref<Skeleton> packSkeleton(fmt::format_string<A...> name, A&&... args) const {
        return packSkeleton(fmt::format(name, std::forward<A>(args)...));
    }
    template <class... A> requires (sizeof...(A) > 0) int playPack(fmt::format_string<A...> name, A&&... args) {
        return playPack(fmt::format(name, std::forward<A>(args)...));
    }

    // Sounds. Effects play only while sound is on, and only files that are there. The theme's own: playThemeEffect("snd_jump.mp3").
    int playEffect(const std::string& path, bool loop = false);
    int playEffectGetId(const std::string& path, bool loop = false);   // instead of the one before
    void playNarration(const std::string& path);                       // stops and pauses with the game
    void stopEffect();                                                 // everything, narration too
    int effectSoundId = effects::none;
    static void stopSound(int& id) { effects::stop(std::exchange(id, effects::none)); }   // one whose id was kept

    // The narrator. A new voice ends the last, and so does hush(): who does it already needn't be told any more.
    int say(const std::string& name, bool loop = false);               // a file of the pack
    template <class... A> requires (sizeof...(A) > 0) int say(fmt::format_string<A...> name, A&&... args) {
        return say(fmt::format(name, std::forward<A>(args)...));
    }
    void hush();

    // Voices one after the other: all, or the first `count`. They are the narrator's, too.
    void playEffects(const std::vector<std::string>& list, int count = INT_MAX);
    void playEffectsDelayed(const std::vector<std::string>& list, int count, float seconds);
    void playEffectsDelayed(const std::vector<std::string>& list, float seconds) { playEffectsDelayed(list, INT_MAX, seconds); }
    void playNarrationNew(const std::vector<std::string>& list, int index = 0);   // from that one on

    // Touches. The gate lets through the first finger, while it is time to play, once in 0.1 s.
    bool acceptsTouch(const Touch& touch) { return touch.id == 0 && !isWaiting() && touchStart(); }
    TouchListener* onFinger(Node* on, std::function<bool(const Touch&)> began, std::function<void(const Touch&)> moved = {},
                            std::function<void(const Touch&)> ended = {}, bool swallows = true);   // `onTouch` behind that gate
    virtual bool isWaiting() const;                                    // no time to play; a layer asks the running game
    bool touchStart();                                                 // false within 0.1 s of the last one

    // Sparkles, around a point of the node that they are added to
    BlingBling* sparkle(Node* on, Point at, Size area = {100, 100}, int kind = BlingBling::Stars, float scale = 1, int z = 10) {
        return sparkleAfter(0, on, at, area, kind, scale, z);
    }
    BlingBling* sparkleAfter(float delay, Node* on, Point at, Size area = {100, 100}, int kind = BlingBling::Stars, float scale = 1, int z = 10);
    virtual Ref<BlingBling> makeSparkle(Size area, int kind, float scale, float delay) const;   // how the family's look and sound
    virtual void showEffect(Point at);                                 // under the finger

    // Signs over the play
    void setCountAnimation();                                          // 3, 2, 1, go: only the pictures

    // Looks
    void fadeAll(Node*, bool fadeOut, float seconds);                  // with all that is below it; 0 seconds: at once
    void playAniamtion(Node*, const std::string& style);               // "Jump", "Pulse", "Bounce", "Shake", "Shine", for ever
    ColorLayer* veil(float fadeIn, float fadeOut, int z, std::function<void()> whileBlack = {});
    void removeSprite(Ref<Node>);

    // Skeletons. All leave the game's own listeners alone, and outlast them.
    void afterLoops(Skeleton*, int track, int loops, std::function<void()> then);  // once, when the track has done so many
    static void hearHops(Skeleton*, int hops = 2, int track = -1);     // the ends of so many loops, on this track or on any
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

    // A clock for what only takes its time
    void progressGameStateDone(float seconds);                         // sets isStateDone after six of them
    bool isStateDone = false;

protected:
    virtual int heroSlot() const { return Util::gameHero; }
    float stateDoneTime = 0;

private:
    int voiceId = effects::none;                                       // of the list that is being spoken
    int touchLockEnd = 0, gateStep = -1;                               // steps of the engine
};
