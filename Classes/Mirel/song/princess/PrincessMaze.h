#pragma once
#include "task/DragBody.h"
#include "Mirel/song/SongStageGame.h"

// The picked friend follows the finger through two of ten mazes. Two of a maze's four presents open its gate.
// The second maze is dark, but for a circle of light, until its gate opens.
class PrincessMaze : public SongStage {
public:
    explicit PrincessMaze(int picked) : _selectedCharacter(picked) {}
    void build() override;
    int mapNumber() const { return _mapId[mapsLaid - 1] + 1; }
    Ref<Node> _characterNode;
    std::vector<Ref<Sprite>> _presents;        // those that are left
    int _mapIndex = 0;                         // 1 once it is dark
    bool _goalOpened = false;

private:
    enum Move { Stand = 1, Walk, Cheer, Collect };

    void SetObject();
    void CreateCharacter();
    void layNextMap();

    bool began(const Touch&) override;
    void moved(const Touch&) override;
    void ended(const Touch&) override;
    std::optional<Point> meant(Point at) const;

    void gameSchedule();
    void collect(Ref<Sprite> present);
    void openGoal();
    void reachGoal();
    void changeMap();
    void setPresent();
    void finishMaze();

    const int _selectedCharacter;
    std::vector<int> _mapId;                   // from 0
    int mapsLaid = 0;
    Ref<Sprite> _mazeBackground, _goalClosed, _goalOpen, _lightSprite;
    std::array<Ref<Sprite>, 2> _maps;
    Ref<Skeleton> _character;
    Ref<Pull> _dragJoint;
    Ref<Clip> _darkClip;
    Point _touchPos;
    int _presentCount = 0;
    bool isFree = true;                        // it neither collects nor cheers
    bool _moving = false, _allCollected = false;
};
