#pragma once
#include "physics/ShapeFile.h"
#include "play/Stage.h"

// What all runs have in common: a vehicle stays where it is while a land rolls by below it, and a tap makes it jump.
// The land comes in segments of three tiles, two segments at a time. Box2D finds how the vehicle stands on it; all else is ours.
//
// A run builds its scene after that of the base, from the pieces below, starts `update` as a timer, and says in the hooks what lies on its way.
// It sets off when it is opened; until then touches pass through.
// Places are those of `worldNode`, whose scale is the zoom.
class RunStageBase : public Stage, private b2ContactListener {
public:
    ~RunStageBase() override;

protected:
    struct Land {
        std::vector<std::string> shapeFiles;          // of the pack, as all files here
        std::string tile, tileShape;                  // formats of a letter, and of 1 to 3
        std::string endTile, endShape;
        std::string groundLetters = "abcd";           // the looks of the segments, which take turns in a shuffled order
        int groundZ = 1;
        float zoomMin = 0.4f, zoomNormal = 0.8f;
        float jumpHeight = 270;
        float widestTilt = 40;                        // degrees
    };
    explicit RunStageBase(Land);
    void build() override;

    // The scene
    void makeBackground(const std::string& low, const std::string& high, const std::string& far);   // `high` may be empty
    void makeSun(const std::string& skeleton);
    void makeCloud(const std::string& picture, int lowest, int z);
    void makeBird(const std::string& skeleton, int z);
    void hurrySky(float seconds);                          // the first cloud and the first bird get this time for their way
    void repeat(float seconds, std::function<void()>);     // now, and again for ever
    void layFirstSegments();
    void layTiles(Node* segment);
    Sprite* layEnd(Node* segment);                         // the tile on which the goal stands
    void addVehicle(Skeleton*, const std::string& shape);  // the first is `car`; others go along with it, unseen until `use`d
    void use(Skeleton*);

    // A heavy ball falls for a second below a thing, and so finds how high the ground is there.
    struct Ball { float radius = 4, density = 1, friction = 0; };
    void dropToGround(Node* thing, Ball, std::function<void(float ground)> found);

    // Items come in two rounds of three kinds. One lies down far ahead: a picture floats, a figure stands, so much higher.
    static std::vector<int> dealItems();
    Node* layItem(Ref<Node> look, float lift, float later = 0);

    // The way
    void update(float dt);
    void speedUp(float target, bool up);                   // by a tenth, ten times a second
    void leaveGround();                                    // from now on the car's actions move it
    void endJump();                                        // and now it falls again
    void setEnableJumpCheck() { landingCheck = true; }
    void forgetJump();
    void throwByBomb(std::function<void(bool second)> told);   // when it lies still, and when it sets off again
    void stopCourse();
    void destroyWorld();
    static float uprightHeight(Skeleton*);
    void showAtEnd(Ref<Skeleton> figure, const std::string& cheers, Skeleton* insteadOf, float lift = 0);   // its first hops are heard

    // A run's own
    virtual void makeGround(Node* segment) = 0;            // layTiles, layEnd, or after that the finish
    virtual void tileLaid(float /*left*/, float /*width*/, int /*number*/) {}   // not for the very first, where the car stands
    virtual void segmentSwapped() {}
    virtual void travel(float /*dt*/, float /*step*/) {}   // the land has moved by so many points: things on it go along
    virtual void jumped(Point /*finger*/) {}
    virtual void landedFromSpring() {}
    virtual void worldStepped() {}

    enum { EndLaid = -1, Over = -2 };                      // segmentCount at last
    static constexpr float meter = 32, segmentWidth = 3072;
    Land land;
    std::unique_ptr<b2World> world;
    ShapeFile shapes;
    Ref<Node> worldNode, backNode, groundNode;
    Ref<Skeleton> car, sun;
    int segmentCount = 0;
    float baseSpeed = 500, speedFactor = 0;
    enum class Flight { None, Tap, Spring, Bomb, Stunned } flight = Flight::None;   // after a bomb's, the car lies still for a moment
    bool nodeDrivesBody = false, landingCheck = false;     // in a jump: its actions move the car; the next touch of the ground ends it

private:
    bool hears(const Touch&) const override { return true; }   // any finger
    bool began(const Touch&) override;
    void BeginContact(b2Contact*) override;
    Sprite* layTile(Node* segment, int place, const std::string& file, const std::string& shape);
    void drift(Node*, float height, float toX, float seconds, int z);
    void setGravity(float scale);
    void guardGravity(float dt);
    void zoom();
    void scroll(float step);
    void stepWorld(float dt, float step);
    void placeVehicles();
    void swapSegments();

    struct Linked { Ref<Node> node; b2Body* body; };
    std::vector<Linked> vehicles, balls;
    std::vector<b2Body*> grounds;
    b2Body* edge = nullptr;
    b2Body* driven = nullptr;                              // of the vehicle in use
    Ref<Node> mountNode;
    std::array<Ref<Node>, 2> segments;                     // the older one first
    float segmentDistance = 0, farDistance = 0, floatTime = 0;
    bool firstTile = true;
};
