#pragma once
#include "Mirel/habit/routine/HabitFormat.h"

// A friend has to go. The child sits them on the toilet, helps to push, sees it plop, wipes and flushes.
class PoopooLayer : public HabitFormat {
public:
    static Ref<PoopooLayer> createLayer(const std::string& folder) { return make<PoopooLayer>(folder, InTheMorning, morningFriend()); }
    PoopooLayer(const std::string& folder, Form, int who);
    void open() override;

private:
    enum Step { Hurrying = 1, Pushing, Plopping, Wiping, Flushing, Finished };
    void initEnvironment();
    void init3ChainCharacterModel();
    Layer* addView(const char* background, Point at);
    Ref<Sprite> fitting(const char* name) const;
    Ref<Skeleton> character(const char* name) const;
    void update(float dt) override;
    void sitDown();
    void push(float dt);
    void fetchPaper();
    void flush();
    void slideViews(Layer* other, Point by);
    void touchBegan(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;

    const int who;
    Step playStep = Hurrying;
    Node* draggedNode = nullptr;
    float leverStartRotation = 0, touchStartAngle = 0;
    float pushProgress = 0;
    bool pushHeld = false, pushDone = false, lowerViewTapped = false, paperDropped = false;

    Ref<Layer> firstView, rightView, lowerView;
    Ref<Sprite> paperRoll, dragHint, paperHint, paperPiece, flushLever, leverHint;
    Ref<Skeleton> walkingCharacter, seatedCharacter, finishingCharacter, lowerViewAnimation, flushAnimation;
};
