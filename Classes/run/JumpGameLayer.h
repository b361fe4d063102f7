#pragma once
#include "physics/ShapeFile.h"
#include "play/Stage.h"

// A long jump. Taps make the truck faster; at the ramp time stands almost still; then it flies in four arcs, and a board tells how far.
// As in a run, the truck stays where it is while the ground rolls by, and Box2D finds how it stands.
class JumpGameLayer : public Stage {
public:
    void build() override;
    void Carinformation(int stageNum, int carVariant, const std::map<int, Point>& stickers);   // which truck, and on which tyres
    void open() override;                             // it sets off four seconds later
    int score() const { return _scoreNum; }

private:
    void makeScenery();
    void makeGround(Node* segment);
    void perform(int animation, int track);
    bool hears(const Touch&) const override { return true; }   // any finger
    bool began(const Touch&) override;
    void speedUp(float target, bool up);
    void showBand(int band);
    void update(float dt);
    void scroll(float step);
    void stepWorld(float dt, float step);
    bool closeUp();                                   // false once it is over
    void launch();
    void endJump();
    void setEnableJumpCheck();
    void setScore();
    void setFirework();

    std::unique_ptr<b2World> _world{new b2World({0, -50})};
    ShapeFile shapes;
    std::vector<b2Body*> grounds;
    b2Body* carBody = nullptr;
    struct Scenery { Ref<Node> node; float share, period; };
    std::vector<Scenery> scenery;
    Ref<Node> _scaleNode, _groundNode;
    Ref<Skeleton> _car, starter;
    std::array<Ref<Skeleton>, 4> _speedEffect;
    Ref<Sprite> _progressMarker;
    int _stageNum = 0, _aniBase = 1, _speedBand = 1, _zoomInY = 0, _scoreNum = 0;
    float _targetSpeed = 1, _speedFactor = 0, _takeoffSpeed = 0, _zoomScale = 1, _distance = 0;
    bool _takeoffStarted = false, _tookOff = false, _noseUp = false, _jumping = false;
};
