#pragma once
#include "Mirel/song/shared/HabitGameScene_WashType_songGame.h"
#include "task/Lately.h"

// Two friends sleep side by side, with smudges on their faces. The child wets, soaps, rinses and dries both, and each answers
// by itself: it stirs at the water, wakes when it is rinsed, and cheers when it is dry. The layer begins by itself.
class WashFaceLayer_songGame : public HabitGameScene_WashType_2_songGame {
public:
    struct Sleeper {
        int characterIndex;                    // Sisel, Fennic, Mirel, Gavi
        int variant;                           // which of its two smudges
    };
    static Ref<WashFaceLayer_songGame> createLayer(Sleeper left, Sleeper right) { return make<WashFaceLayer_songGame>(left, right); }
    WashFaceLayer_songGame(Sleeper left, Sleeper right);
    void open() override;

    enum Step { Waiting, Wetting, Lathering, Rinsing, Drying, Finished };
    enum Mood { Asleep = 1, Stirring, Wet, Soaped, Awake, Towelled, Fresh };   // the skeletons' moves
    struct Face {
        int characterIndex = 0;
        bool isRight = false;
        Mood faceState = Asleep;
        float wetness = 0;
        Lately isFelt;                         // a drop or a rub
        int latherCount = 0;                   // as it was when there was enough; 0 again when a drop finds none
        bool faceWet = false, latherDone = false, faceDried = false;
        int sleepSoundId = effects::none;
        Ref<Skeleton> character;
        Ref<Sprite> facePicture, wetOverlay;
        Ref<Lather> faceLayer;
    };
    Step playStep = Waiting;
    std::array<Face, 2> faces;

private:
    void initEnvironment(Sleeper left, Sleeper right);
    void addFace(Face&, Sleeper, Point at);
    void update();
    void nextStep(const char* narration);
    void beckon();
    void updateWaterDrops();
    void wetFace(Face&);
    void latherFace(Face&, Point finger);
    void dryFace(Point finger);
    void cheerIfDry();
    bool began(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;
    void putToolsDown();

    void show(Face&, Mood);
    void moveDone(Face&, int move);
    void hum(Face&, const char* sleep, bool loop);
    void bigSparkle(const Face&);
    bool both(bool Face::* flag) const { return faces[0].*flag && faces[1].*flag; }

    WashTool soap, towel;
    Point aim;                                 // the finger's
    bool isDropDue = true, rubSoundArmed = true, towelHeld = false, isTowelDone = false;
};
