#pragma once
#include "draw/Sprite.h"

struct SkeletonData;   // what a file says; read once, shared by all who show it

// What a listener is told about the track it hears of.
struct TrackTime {
    int track = 0;
    std::string animation;
    float time = 0;        // since it began, over all loops
    float length = 0;      // of one loop
    int loops = 0;         // done so far, this one included
};

struct SkeletonEvent {
    std::string name, text;
    int number = 0;
    float value = 0;
    TrackTime track;
};

// A figure with bones. It plays named animations on tracks: higher ones win over lower ones.
//
//     bear->play("walk", true);
//     bear->onComplete([this](const TrackTime& t) { if (t.loops == 3) sitDown(); });
class Skeleton : public Node {
public:
    static Ref<Skeleton> create(const std::string& name, float scale = 1);  // reads name.json and name.atlas
    static Ref<Skeleton> create(const std::string& json, const std::string& atlas, float scale);
    static Ref<Skeleton> of(std::shared_ptr<const SkeletonData>, float scale = 1);
    static void forgetFiles();             // read anew at the next create
    ~Skeleton() override;

    // Tracks have any number up to 1000. A played-once animation completes, ends and frees its track;
    // its last pose stays until something moves the skeleton again. An animation that it doesn't know changes
    // nothing but the log.
    void play(const std::string& animation, bool loop = false, int track = 0);
    // Plays after the one before: at the end of its loop, or `delay` seconds from its start (below 0: before its end).
    void queue(const std::string& animation, bool loop = false, int track = 0, float delay = 0);
    void playAfresh(const std::string& animation, bool loop = false, int track = 0);  // from the setup pose, all other tracks cleared
    void play(const std::string&, int) = delete;         // a track alone would be taken for `loop`
    void queue(const std::string&, int) = delete;
    void playAfresh(const std::string&, int) = delete;
    void clear(int track);
    void clear();
    void toSetupPose();
    void mix(const std::string& from, const std::string& to, float seconds);
    void mixAll(float seconds);
    float timeScale = 1;
    void setTrackSpeed(int track, float speed);
    bool isPlaying(int track) const;
    std::string playing(int track) const;  // the animation's name, or nothing
    TrackTime at(int track) const;
    bool hasAnimation(const std::string&) const;
    float length(const std::string& animation) const;

    // A new listener replaces the old one of its kind and name; an empty one only removes that. Helpers give theirs
    // a name, or they would replace the game's own, which has none and is called last.
    void onStart(std::function<void(const TrackTime&)>, const std::string& name = "");      // told inside the call that plays
    void onEnd(std::function<void(const TrackTime&)>, const std::string& name = "");
    void onComplete(std::function<void(const TrackTime&)>, const std::string& name = "");   // at the end of every loop, none is skipped
    void onEvent(std::function<void(const SkeletonEvent&)>, const std::string& name = "");

    // Parts
    bool setPicture(const std::string& slot, const std::string& file);   // false when the slot is missing or empty
    bool setPicture(const std::string& slot, Ref<Frame>);
    bool hasSlot(const std::string&) const;
    float slotAlpha(const std::string& slot) const;
    void setSlotAlpha(const std::string& slot, float alpha);
    struct BonePlace { Point at; float rotation = 0; Axes scale = 1; };   // anticlockwise, as in the file
    BonePlace bone(const std::string&) const;                 // in its parent bone, as it stands now
    void setBone(const std::string&, const BonePlace&);       // until an animation keys it, or the setup pose
    Point bonePosition(const std::string&) const;             // in the skeleton's space

    Rect box() const override;             // around the present pose, in the parent's space
    void advance(float dt) override;       // 0 applies the pose now
    void draw(Painter&, const Affine&, Color) override;

private:
    Skeleton(std::shared_ptr<const SkeletonData>, float scale);
    template <class T, class... A> friend Ref<T> make(A&&...);
    struct Figure;                         // its pose, its tracks, its own pictures
    std::unique_ptr<Figure> figure;
};
