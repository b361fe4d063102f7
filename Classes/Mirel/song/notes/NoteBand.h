#pragma once
#include "Mirel/song/notes/NoteStage.h"

// A band dozes in five bubbles. Each note that is tapped flies to its player; ten wake one, whose instrument joins the music.
class NoteBand : public NoteStage {
public:
    void build() override;
    std::array<int, friends> gauges{100, 100, 100, 100, 100};   // the sleep that is left

private:
    void SetObject();
    void CreateCharacter();
    void SetRandNote();
    void drift(Node*);
    bool began(const Touch&) override;
    void explode();
    void CallBoundNote(Point touch, Ref<Sprite> note);
    void CallGageUp(int character);
    void allAwake();

    std::array<int, friends> instrumentSounds;
    std::vector<Ref<ProgressBar>> gaugeBars, gaugeOverlays;     // behind a player, and over it
    std::vector<Ref<Sprite>> notes;            // those that drift and can be tapped; a note's tag is its player
    Ref<Sprite> background;
    Ref<Node> field;
    Ref<Skeleton> bomb;
    std::optional<Point> blockedPoint;         // while it explodes
    int driftRate = 300;
};
