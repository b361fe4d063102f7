#pragma once
#include "Mirel/song/SongStageGame.h"

// Six friends wait in the ballroom. The one that is tapped races three others to the palace: every tap makes it faster,
// every second slower. The race is over when it arrives, first or not.
class PrincessRace : public SongStage {
public:
    explicit PrincessRace(int& picked) : _selectedCharacter(picked) {}
    void build() override;
    int _speedLevel = 0;
    bool _raceStarted = false, _raceOver = false, _playerWon = false;

private:
    struct Racer {
        int _racerCharacter;
        Ref<Skeleton> figure;
        Ref<Sprite> marker;
        float slant;                           // how far to the right its lane is drawn
        float _characterPosX;                  // how far it has come
        float _characterSpeed = 0;             // a rival's, in points a tick
        bool _characterFinished = false;
    };
    enum Move { Ready = 1, Run, Arrive, Beaten = 5, Rest };

    bool began(const Touch&) override { return true; }
    void ended(const Touch&) override;
    void ChoiceCharacter(int index);

    void SetObject();
    void CreateCharacter();
    void startRace();
    void raceTap();
    void RunSound(bool fromTap);
    void gameSchedule_speed();
    void gameSchedule_check();
    void arrive(Racer&);
    void advanceRacers();
    void finishRace();

    std::span<Racer> rivals() { return std::span(_racers).subspan(1); }
    int& _selectedCharacter;                   // the song's: the maze is played with it, too
    Ref<Sprite> _pickBackground;
    std::vector<Ref<Skeleton>> _pickActors;
    Ref<Node> _raceBackground;
    Ref<Sprite> _progressBar;
    std::vector<Racer> _racers;                // the child's first
    int _footSoundId = effects::none;
    bool _playerRunning = false, _rivalFirst = false, _scrollPhase = false, _footLoop = false;
};
