#pragma once
#include "play/PlayLayer.h"

// One stage of a repair game. It builds itself in `makeBg`, is started when it has come into view, and says when it is finished.
// A game's own test is such a class; TeskelTest is one to learn from.
class RepairStage : public PlayLayer {
public:
    // For the frame
    int number = 0;                                   // from 1, as in the names of its files
    std::function<void()> over;
    virtual void makeBg() = 0;                        // unseen yet. What is transparent now fades in with the stage
    void open();                                      // its narration, and `start`
    void close();

protected:
    RepairStage();
    virtual void start() { touchOn = true; }
    virtual bool began(const Touch&) { return false; }   // the first finger's, and only while touchOn
    virtual void moved(const Touch&) {}
    virtual void ended(const Touch&) {}
    void finish(float seconds = 1);                   // no more touches; after so long the reward, and the next stage
    bool touchOn = false;
    void leave() override;

    Ref<Sprite> backdrop(const std::string& file) const;           // by its lower-left corner
    Ref<Sprite> picture(const std::string& name) const;            // a frame, or else a file of the pack
    void narrate(int part);                                        // "narr_<number>_<part>.mp3"
    void burst(Point at, float side = 80, int z = 100) { sparkle(this, at, {side, side}, BlingBling::Stars, 1.5f, z); }

    // The sound of the work at hand; a new one takes the place of the last.
    void playWork(const std::string& file, bool loop = true);
    void stopWork() { effects::stop(std::exchange(loopSoundId, effects::none)); }

    // The test is passed: the vehicle shouts for joy, and so many loops of its animation end with the sound of a hop.
    void rejoice(Skeleton*, const std::string& animation, int hops);

    // The vehicle that is being mended, where the stage has no other figure of it: "patient_<number>", drawn for the screen's middle.
    // It has the animations "wait", "wince", "glad" and "cheer".
    Skeleton* addPatient(Node* on);
    void react(const std::string& animation);         // once, and then it waits again
    Ref<Skeleton> patient;

private:
    int loopSoundId = effects::none;
};
