#pragma once
#include "Bexa/Town.h"
#include "task/RoadAhead.h"

// The child drives a bus: steers, plays with the dashboard, and stops for six friends who wait by the road.
// Then all sit inside, and each wants to be looked after.
class GameBus : public GameScene {
public:
    GameBus() { customs = townCustoms("job"); }
    bool init() override;
    void buildPlay() override;
    void gameBegin() override;

private:
    enum Driver { Bexa, Valo };
    using Side = RoadAhead::Side;
    using enum RoadAhead::Side;
    enum Toy { Radio, Tv, TurnSignal, NoToy };
    enum class Step { EnableInput, FirstWords, DriverSpeaks, ShowHorn, Board, Drive, ChangeStage, GiveCard, GiveUp };
    struct Passenger {
        enum State { Free, Waiting, Calling, Served };
        Ref<Skeleton> body;
        int number = 0;            // of its cards and its voice
        State state = Free;
        Side side = Left;
    };

    void makeBg();
    void makeRoad();
    void makeInside();
    void callBackWithNo(Step);
    void next(float seconds, Step);
    void endGame();

    // What comes along the road
    void startScenery();
    void makeCharacter();
    void addBump();
    void addAnimal();
    void addScenery(Side, bool busStop);
    void addPassenger(Side);
    void haltRoad(bool);

    // Driving
    void drive(float dt);
    void passBump();
    void watchPassenger();
    void stopBus();
    void handleClickCallBack();    // the horn
    void flipStick();
    void offerHorn(bool);

    // Toys on the dashboard, and the animals outside
    void playWith(Toy);
    void toyRests(Toy);
    void greetAnimal();

    // Inside
    Passenger& nextPassenger();
    void characterAnimation();
    void serve(Passenger&);

    bool touchBegan(const Touch&);
    void touchMoved(const Touch&);
    void touchEnded(const Touch&);

    int driver = Bexa;
    bool firstScenery = true;
    bool isInside = false;
    bool inputEnabled = false;
    bool playRunning = false;
    int boarded = 0;               // or served, inside
    int voiceNo = 1;

    Ref<Layer> roadLayer, insideLayer;
    Ref<Sprite> road, stick, downStick, wheel, hornHint, bump, inside;
    Ref<MenuItem> horn;
    Ref<Skeleton> toys[3];
    bool isToyBusy[3] = {};
    Toy touchedToy = NoToy;
    bool holdsStick = false, holdsWheel = false;
    bool stickUp = true;

    std::vector<Passenger> passengers;
    int passengerIndex = 0;
    bool passengerWaiting = false, hornPressed = false;
    float sincePassenger = 0, sinceTick = 0;
    int callSoundId = effects::none;

    RoadAhead ahead;
    struct {
        Ref<Node> place;           // comes along the road, or stands with it
        Ref<Skeleton> body;        // moves all the while
        Side side = Left;
        char letter = 'a';
        bool reacts = false;
    } animal;
};
