#pragma once
#include "Mirel/song/notes/NoteStage.h"
#include "Mirel/song/shared/Panorama.h"

// A tune passes by, and twelve of its notes are empty. The key of their colour fills them; one that stays empty stops the tune.
class NoteStave : public NoteStage {
public:
    void build() override;
    int paintCount = 0;
    bool cracked = false;
    Ref<Sprite> heldBall;

private:
    void SetObject();
    void CreateCharacter();
    void gameSchedule();
    void CreateNote();
    void send(Node* note);
    bool hears(const Touch&) const override { return !touchActive; }   // any finger
    bool began(const Touch&) override;
    void ended(const Touch&) override { letGo(); }
    void letGo();
    void paint(Ref<Sprite> target);
    void raiseAFriend();
    void crack();
    bool isUp(int character) const;

    Ref<Panorama> background;
    Ref<Node> scrollLayer, tune;
    std::vector<Ref<Sprite>> decorations;
    std::vector<Ref<Sprite>> targets;          // those still empty, the earliest first. Their tag, and a ball's, is the colour
    Ref<Sprite> tray, crackMark, crackPicture;
    Ref<Running> creation;
    std::vector<int> risen, crackSounds;
    int patternCounter = 0;
    bool touchActive = false;
};
